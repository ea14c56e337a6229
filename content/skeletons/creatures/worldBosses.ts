/*
 * Describes nine bosses and turns them into figures with the moves of a fight. WORLD holds each as
 * a Creature from `beast` or `withHead`, in part with fields replaced: the ball of `boss_sn` comes
 * from `inHand` but sits on the head, because `on`, `x` and `y` follow the spread. `worldBosses`
 * sets size and facing after the boss's own fields, so these come from there whatever the creature
 * holds. It also names the clips: idle, attack, hit, die and lie for each boss, and then either
 * `run` or `escape`, not both.
 */
import type { Figure } from '../figure';
import { type Creature, creature } from '../rigs/creature';
import { die, flee, float, hurt, idle, lie, run, stomp } from '../rigs/creatureMoves';
import { carpet, feelers, fluff, fork, frill, horns, plates, turban, tusks, wisp } from './bossDress';
import { clownHead, dragonHead, rexHead } from './heads';
import { beast, LAVA, STEEL, withHead } from './rivals';
import { curl, noTail } from './tails';
import { armour, cape, inHand, onHead, skinWings } from './wardrobe';

/**
 * The settings beside `creature` aren't handed to the rig; `worldBosses` uses them up to work out
 * the size and choose the clips.
 */
interface Boss {
  /**
   * Divides the size, so a smaller scale makes a larger figure: 1.65 / 0.5 = 3.3 and 1.65 / 0.6 =
   * 2.75. Shown at its scale, either comes back to 1.65. It must not be zero.
   */
  scale: number;
  /** How the boss leaves when the player's tries are used up; the others escape with their arms in the air. */
  runs?: boolean;
  /**
   * Puts `float` in place of `idle` under the same clip name. The two bosses that set it also give
   * their creature a `feetAt`, -34 and -30.
   */
  floats?: boolean;
  /** The height, where it isn't that of the other bosses. */
  size?: number;
  /**
   * Built once as the module loads, then spread into a new object at each call of `worldBosses`.
   */
  creature: Creature;
}

/** The nine bosses that all players fight together. */
const WORLD: Record<string, Boss> = {
  boss_ztfs: {
    scale: 0.5,
    runs: true,
    creature: beast(
      'pig-face',
      ['#c98060', '#7f432f'],
      '#ffd8c0',
      { tail: curl('#a85a40'), worn: [tusks, fork, armour(STEEL, '#5f7896', '#e0492f')] },
      { glass: ['#b8705a', 0.6] },
    ),
  },
  boss_dx: {
    scale: 0.6,
    creature: beast('cupcake', ['#ffd0e4', '#f27fb0'], '#fff6e0', {
      sign: 'candy',
      worn: [
        onHead('cherries', 50, 0, -46),
        inHand('lollipop', 84, 102, 30, 9),
        frill(['#fff3c0', '#a8e8f5']),
      ],
    }),
  },
  boss_my: {
    scale: 0.5,
    size: 1.4,
    floats: true,
    creature: beast(
      'bear',
      ['#d8b8ff', '#9a6be0'],
      '#f4e8ff',
      { feetAt: -34, worn: [carpet, fluff(['#ead6ff', '#a87ae8']), turban] },
      { light: 1.3, glass: ['#b48cf0', 0.65] },
    ),
  },
  boss_wg: {
    scale: 0.6,
    runs: true,
    creature: withHead(rexHead(LAVA, ['#6a4f5a', '#3f2f3a']), ['#8a5a62', '#4a323e'], '#ffb13a', '#ffd23a', [
      onHead('fire', 62, 0, -50),
      plates(['#ffe27a', '#f0562f'], '#5a2a30'),
    ]),
  },
  boss_hyl: {
    scale: 0.5,
    creature: withHead(
      dragonHead(['#ff9a6a', '#d93a2f'], ['#fff3c9', '#f0b64a'], ['#ffd76a', '#ff8a2e']),
      LAVA,
      '#fff0c0',
      '#ffb02e',
      [
        skinWings({ fill: ['#ffb14a', '#e0492f'], edge: '#8f2418' }, 1.1),
        onHead('crown', 64, 0, -48),
        inHand('fire', 66),
      ],
    ),
  },
  boss_xc: {
    scale: 0.5,
    creature: {
      ...withHead(clownHead(['#ffb04a', '#ff6f61']), ['#ff9ac4', '#8a5cf0'], '#fff6c0', '#8a5cf0', [
        onHead('party-popper', 50, 30, -40),
        inHand('balloon', 84),
        frill(['#ffd24a', '#5cc4f0']),
      ]),
      sign: 'balloon',
      tail: noTail,
    },
  },
  boss_bsz: {
    scale: 0.6,
    creature: beast(
      'alien',
      ['#9fd8ff', '#3f7fd0'],
      '#e6f6ff',
      {
        sign: 'ringed-planet',
        worn: [feelers('#ffe25a'), inHand('water-pistol', 70), armour(STEEL, '#4f6fb0', '#5ad8ff')],
      },
      { glass: ['#5fa8f5', 0.8] },
    ),
  },
  boss_sn: {
    scale: 0.5,
    floats: true,
    creature: beast(
      'ghost',
      ['#a8d4ff', '#3f74e0'],
      '#cfe6ff',
      {
        feetAt: -30,
        limbs: { body: wisp(['#b8dcff', '#3f74e0']), foot: noTail },
        // The arms of this face reach out beside it.
        worn: [
          cape(['#5a8af0', '#2a3fa8'], '#a8f0ff'),
          { ...inHand('crystal-ball', 64, 0, 0, 24), on: 'head', x: 63, y: -32 },
        ],
      },
      { glass: ['#6fa4f8', 0.75] },
    ),
  },
  boss_stg: {
    scale: 0.5,
    creature: beast(
      'lion',
      ['#5f5878', '#2a2440'],
      '#ffd76a',
      {
        worn: [
          horns,
          cape(['#ffd76a', '#b8780f']),
          armour(['#fff0a8', '#ffb62e'], '#8a5a14', '#e0492f'),
          onHead('crown', 62, 0, -46),
        ],
      },
      { light: 1.05, glass: ['#6a6088', 0.7] },
    ),
  },
};

/** All bosses look at the pet, which stands at the left. */
export const worldBosses = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(WORLD).map(([name, { scale, runs, floats, size = 1.65, creature: boss }]) => [
      name,
      creature(
        { ...boss, size: size / scale, facing: 'left' },
        {
          idle: floats ? float : idle,
          attack: stomp,
          hit: hurt,
          die,
          lie,
          ...(runs ? { run } : { escape: flee }),
        },
      ),
    ]),
  );
