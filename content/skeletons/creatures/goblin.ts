/*
 * Draws two goblins, one with an axe and one with a stolen bag, from a shared set of parts. A look
 * with skin, blush and cloth colours runs through the head, body and arm builders, and goblin()
 * adds the grin and whatever the goblin wears. The moves refer to worn pieces by name, so those
 * names must match the ones in goblinMoves. goblins() builds the figures and then adds what the
 * moves need beyond that: a second place for the axe and the wailing mouth.
 */
import { both, fade, glow, group, line, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import type { Eyes } from '../faces';
import type { Figure, Part } from '../figure';
import { type Creature, creature, type Worn } from '../rigs/creature';
import { idle, stomp } from '../rigs/creatureMoves';
import { beaten, stand, strike, wailing } from './goblinMoves';
import { noTail } from './tails';
import { onHead } from './wardrobe';

type Colors = [string, string];

interface Goblin {
  /**
   * The second shade also gets an opacity added to it as text for the shadow of the nose, so it
   * must be a plain colour without one. The same goes for rosy.
   */
  skin: Colors;
  /** Of the nose, the cheeks and the inner ears. */
  rosy: string;
  cloth: Colors;
}

const LEATHER: Colors = ['#b9794a', '#7d4528'];
const GOLD: Colors = ['#ffd65e', '#e8912a'];
const STEEL: Colors = ['#f4f9ff', '#8b9fc2'];

/**
 * The pair is centred on 16.3, slightly right of 16, on the side where the nose points.
 */
const eyes: Eyes = {
  at: [
    [12, 13.4],
    [20.6, 13.4],
  ],
  size: 3.5,
  kind: 'cheeky',
};

/** All ears and nose, and up to something. */
const head = ({ skin, rosy }: Goblin): Part => ({
  box: [-84, -54, 168, 114],
  // The ears go behind the skull, which covers their roots. The nose is painted last because it
  // lies over its own shadow and part of the right cheek; it points right, so the head is not
  // symmetrical.
  draw: () =>
    both((side) =>
      group(
        { scaleX: side },
        tag('path', {
          d: 'M34 -22 C46 -38 62 -46 77 -44 Q82 -43 81 -38 C78 -15 64 10 40 18 Z',
          fill: fade(skin),
        }),
        tag('path', {
          d: 'M44 -14 C52 -26 62 -33 72 -34 C69 -18 60 -1 46 7 Z',
          fill: fade([rosy, `${rosy}/.4`]),
        }),
      ),
    ) +
    tag('path', {
      d: 'M0 -50 C30 -50 48 -32 50 -6 C57 4 56 20 46 28 C38 46 20 57 1 57 C-20 57 -37 46 -46 28 C-56 20 -57 4 -50 -6 C-48 -32 -30 -50 0 -50 Z',
      fill: fade(skin),
    }) +
    tag('ellipse', { cx: 6, cy: -26, rx: 38, ry: 24, fill: glow(['#fff/.5', '#fff/0']) }) +
    both((side) => tag('ellipse', { cx: side * 40, cy: 15, rx: 10, ry: 7, fill: rosy, opacity: 0.75 })) +
    // The shadow of the nose, and the nose.
    tag('ellipse', { cx: 26, cy: 23, rx: 30, ry: 9, fill: glow([`${skin[1]}/.9`, `${skin[1]}/0`]) }) +
    tag('path', {
      d: 'M2 -6 C14 -11 32 -4 52 -2 C72 0 76 24 57 27 C38 30 14 27 2 20 C-8 14 -8 -2 2 -6 Z',
      fill: fade([skin[0], skin[0], rosy], 'right'),
    }) +
    tag('ellipse', { cx: 52, cy: 5, rx: 9, ry: 3.6, fill: '#fff', opacity: 0.6 }),
});

/**
 * Shared by the grin and the wail, which take turns in one slot.
 */
const MOUTH: Part['box'] = [-36, 18, 74, 38];

/** One tooth in a crooked grin. */
const grin: Part = {
  box: MOUTH,
  draw: () =>
    tag('path', { d: 'M-32 22 Q-2 38 34 29 Q27 50 2 50 Q-24 49 -32 22 Z', fill: '#7c2140' }) +
    tag('path', { d: 'M-15 44 Q2 33 20 44 Q12 50 2 50 Q-8 50 -15 44 Z', fill: '#ff8fa0' }) +
    tag('path', { d: 'M-21 28 Q-14 31.5 -7 33 Q-7 43 -13 43 Q-19 41 -21 28 Z', fill: '#fff' }),
};

const wail: Part = {
  box: MOUTH,
  draw: () =>
    tag('path', { d: 'M-21 48 C-20 28 24 28 25 48 Q14 44 2 45 Q-10 45 -21 48 Z', fill: '#7c2140' }) +
    tag('path', { d: 'M-11 36 Q-7 33.5 -2 33 Q-2 41 -7 41.5 Q-11 41 -11 36 Z', fill: '#fff' }),
};

const body = ({ cloth }: Goblin): Part => ({
  box: [-46, -80, 92, 88],
  // The trousers come first so that they show through the ragged hem of the tunic, whose points
  // lie between -8 and 0. The belt then covers the tunic, and the buckle the belt.
  draw: () =>
    tag('path', { d: 'M-34 -22 H34 Q40 4 20 4 H-20 Q-40 4 -34 -22 Z', fill: '#5a3526' }) +
    tag('path', {
      d: 'M0 -76 Q26 -76 35 -46 Q42 -22 42 -7 L30 -2 L21 -8 L11 0 L0 -7 L-11 0 L-21 -8 L-30 -2 L-42 -7 Q-42 -22 -35 -46 Q-26 -76 0 -76 Z',
      fill: fade(cloth),
    }) +
    tag('ellipse', { cx: 6, cy: -48, rx: 26, ry: 24, fill: glow(['#fff/.35', '#fff/0']) }) +
    tag('path', { d: 'M-40 -28 Q0 -18 40 -28 L41 -18 Q0 -8 -41 -18 Z', fill: fade(LEATHER) }) +
    tag('rect', { x: -6, y: -25, width: 18, height: 14, rx: 4, fill: fade(GOLD) }) +
    tag('rect', { x: -1.5, y: -21, width: 9, height: 6, rx: 2, fill: LEATHER[1] }),
});

/** As far as the wrist. */
const arm = ({ skin, cloth }: Goblin): Part => ({
  box: [-17, -11, 34, 48],
  // The sleeve is painted over the top of the bare arm. The arm ends at 34 and the hand is placed
  // at 38, but the palm and the fist reach up past that, so no gap shows at the wrist.
  draw: () =>
    tag('path', { d: 'M-8 6 H8 L7 34 H-7 Z', fill: fade([skin[1], skin[0]]) }) +
    tag('path', { d: 'M-9 0 Q-9 -9 0 -9 Q9 -9 10 2 L14 13 Q0 21 -14 13 Z', fill: fade(cloth) }) +
    line('M-12 12 Q0 19 12 12', 5, cloth[0]),
});

const boot: Part = {
  box: [-20, -20, 44, 28],
  draw: () =>
    tag('path', {
      d: 'M-14 -18 H8 Q8 -10 14 -9 Q23 -7 22 2 Q21 6 16 6 H-12 Q-17 6 -16 -2 Z',
      fill: fade(LEATHER),
    }) + tag('path', { d: 'M-16 1 H22 Q22 6 16 6 H-12 Q-16 6 -16 1 Z', fill: '#5a3220' }),
};

/** Too small for such a head. */
const helmet: Worn = {
  name: 'hat',
  on: 'head',
  x: -2,
  y: -45,
  rotation: -6,
  part: {
    box: [-58, -60, 116, 74],
    // The horns are painted before the dome, which hides where they start. The gold bands come
    // last, and the thin light line on the thick one makes the rim look round.
    draw: () =>
      both((side) =>
        tag('path', {
          d: 'M20 -24 C33 -22 41 -30 39 -50 Q39 -58 45 -54 C59 -38 55 -10 28 -5 Z',
          fill: fade(['#fffaf0', '#f3c58a']),
          transform: `scale(${side} 1)`,
        }),
      ) +
      tag('path', {
        d: 'M-32 2 C-34 -27 -18 -42 0 -42 C18 -42 34 -27 32 2 Q0 12 -32 2 Z',
        fill: fade(STEEL),
      }) +
      tag('ellipse', { cx: 12, cy: -25, rx: 15, ry: 12, fill: glow(['#fff/.9', '#fff/0']) }) +
      line('M0 -40 V4', 8, GOLD[0]) +
      line('M-31 1 Q0 11 31 1', 9, GOLD[1]) +
      line('M-30 -1 Q0 9 30 -1', 4, GOLD[0]),
  },
};

/** From the shoulder. */
const HAND = { x: 0, y: 38 };

/** The thumb is on the side of the body. */
const openHand = (on: 'armL' | 'armR', skin: Colors): Worn => ({
  name: 'hand',
  on,
  ...HAND,
  part: {
    box: [-22, -14, 44, 42],
    // The drawing has its thumb at negative x, which suits the right arm; the left arm flips the
    // whole hand. The fingers are thick round strokes, and the two thin dark lines part them.
    draw: () =>
      group(
        { scaleX: on === 'armL' ? -1 : 1 },
        line('M-6 -1 Q-12 1 -15 7', 8, skin[0]),
        line('M-5 7 L-6.5 17 M2.5 8 L2.5 20 M9.5 5 L11.5 15.5', 8.4, skin[0]),
        tag('path', { d: 'M-7 -9 Q0 -11 7 -9 Q13.5 -3 13.5 6 Q2 13 -9 8 Q-11 -3 -7 -9 Z', fill: skin[0] }),
        line('M-1.6 10 L-2 17 M6 9.5 L7 16', 1.7, skin[1]),
      ),
  },
});

/** Larger than its owner's head, behind which it stays when it strikes. */
const axe: Worn = {
  name: 'axe',
  on: 'armL',
  ...HAND,
  rotation: -44,
  behind: true,
  part: {
    box: [-80, -200, 96, 242],
    // The hand holds the axe at 0, 0, with the shaft running from 34 below to 181 above, so the
    // axe turns about the grip. The blade lies on the negative side; the strike turns it over by
    // changing the sign of scaleX.
    draw: () =>
      line('M0 34 V-181', 12, '#a86a3c') +
      line('M-2 32 V-179', 3, '#d99a62') +
      tag('path', {
        d: 'M4 -162 C-14 -160 -36 -170 -50 -192 C-80 -156 -80 -100 -50 -64 C-36 -86 -14 -96 4 -94 Z',
        fill: fade(STEEL),
      }) +
      tag('path', {
        d: 'M-50 -192 C-80 -156 -80 -100 -50 -64 C-64 -102 -64 -154 -50 -192 Z',
        fill: '#fff',
      }) +
      tag('rect', { x: -11, y: -167, width: 22, height: 78, rx: 8, fill: fade(['#e8607a', '#a52c58']) }) +
      line('M-9 -155 H9 M-9 -101 H9', 6, GOLD[0]),
  },
};

/**
 * The rotation has to equal that of the thing it holds: -44 for the axe and 58 for the bag. The
 * grip() moves likewise give the axe and the fist the same turn. A different value would set the
 * fingers askew on the shaft.
 */
const fist = (on: 'armL' | 'armR', skin: Colors, rotation: number): Worn => ({
  name: 'fist',
  on,
  ...HAND,
  rotation,
  part: {
    box: [-16, -18, 32, 36],
    draw: () =>
      tag('circle', { r: 14.5, fill: skin[1] }) + line('M-7 -9 H8 M-9 0 H10 M-7 9 H8', 7.6, skin[0]),
  },
});

/** What it stole hangs from its fist. The star looks the same when the game mirrors the goblin. */
const loot: Worn = {
  name: 'tool',
  on: 'armR',
  ...HAND,
  rotation: 58,
  part: {
    box: [-30, -3, 60, 53],
    // The neck of the bag is at 0, 0, where the fist closes, and the bag widens below it. The
    // emoji goes on last, over the light and the string.
    draw: () =>
      tag('path', {
        d: 'M-6 0 H6 C12 7 27 16 27 32 C27 44 16 47 0 47 C-16 47 -27 44 -27 32 C-27 16 -12 7 -6 0 Z',
        fill: fade(['#ffcf7a', '#d9823a']),
      }) +
      tag('ellipse', { cx: 9, cy: 20, rx: 12, ry: 10, fill: glow(['#fff/.6', '#fff/0']) }) +
      line('M-8 14 Q0 17 8 14', 5, '#a8324e') +
      emoji('star', 0, 31, 23),
  },
};

/**
 * The grin is put before the goblin's own pieces, under the name 'mouth' that the wail replaces.
 * In the lists below, the held thing comes before its fist, so that the fingers close over it.
 */
const goblin = (look: Goblin, arms: number, worn: Worn[]): Creature => ({
  head: head(look),
  eyes,
  fur: look.skin,
  belly: '',
  tail: noTail,
  size: 2.1,
  worn: [{ name: 'mouth', on: 'head', part: grin }, ...worn],
  limbs: { body: body(look), arm: arm(look), foot: boot },
  build: { tall: 1, head: 1, arms },
});

const GREEN: Colors = ['#aef09a', '#2f9e78'];
const BLUE: Colors = ['#c4dcff', '#6f96ee'];

/**
 * The axe and the left fist must both be here, since the strike moves bones with those names.
 */
const warrior: Creature = {
  ...goblin({ skin: GREEN, rosy: '#ffa49a', cloth: ['#c07ad8', '#7a3f9c'] }, 40, [
    axe,
    fist('armL', GREEN, -44),
    openHand('armR', GREEN),
    helmet,
  ]),
  facing: 'left',
};

/**
 * The 58 of the arms is also the turn of the bag and the fist.
 */
const thief = goblin({ skin: BLUE, rosy: '#ff9ac0', cloth: ['#e8607a', '#a52c58'] }, 58, [
  loot,
  onHead('top-hat', 84, -3, -48, -8),
  fist('armR', BLUE, 58),
  openHand('armL', BLUE),
]);

/** Those of the word books. */
export function goblins(): Record<string, Figure> {
  const axeman = creature(warrior, { idle: stand, atk1: strike, hit: beaten });
  const robber = creature(thief, { idle, atk1: stomp, hit: wailing });
  // Inside this function the name hides the fist() builder above. If no place had this name, the
  // result would be -1 and the splice would insert before the last place instead.
  const fist = axeman.places.findIndex(({ name }) => name === 'fist');
  // A second place on the same bone, just before the fist, so that the hand still covers the
  // shaft. It starts empty; from 570 to 1040 the strike fills it and empties the usual axe place,
  // so the blade passes in front of the head and is not shown twice.
  axeman.places.splice(fist, 0, { name: 'axeInFront', bone: 'axe', part: null, like: 'axe' });
  // Neither goblin wears the wail, so it is registered by hand for the moves that switch to it.
  for (const { parts } of [axeman, robber]) parts.wail = wail;
  return { 10009: axeman, 10121: robber };
}
