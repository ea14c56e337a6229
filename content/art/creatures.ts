import { bosses } from '../skeletons/creatures/bosses';
import { monsterOf } from '../skeletons/creatures/monsters';
import { pets } from '../skeletons/creatures/pets';
import { type Figure, portrait } from '../skeletons/figure';
import { creatures } from '../tables/monsters';
import { COATS } from './coats';
import { type Drawing, drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { thing } from './things';

/** The monster of a level: one of 36 kinds, in the colours of its island. */
function monster(island: number, kind: number): Drawing {
  const { color, power } = COATS[island - 1];
  return {
    ...drawing(
      200,
      200,
      group({ x: 98, y: 176, scale: 0.93 }, portrait(monsterOf(island, creatures[kind].pic))),
      tag('circle', { cx: 166, cy: 166, r: 25, fill: '#fff' }),
      tag('circle', { cx: 166, cy: 166, r: 21, fill: color }),
      emoji(power, 166, 166, 32),
    ),
    alone: true,
  };
}

/** The guardian of an island's last level. It stands 400 beneath its place. */
const guardian = (island: number): Drawing => ({
  ...drawing(
    240,
    240,
    group({ x: 120, y: 222 - 400 * 0.4, scale: 0.4 }, portrait(Object.values(bosses())[island - 1])),
  ),
  alone: true,
});

/** All monsters by the number that the game knows them by. */
export const monsters = (): Record<string, () => Drawing> => {
  const all: Record<string, () => Drawing> = { 100: () => monster(1, 0) };
  for (let island = 1; island <= 6; island++) {
    creatures.forEach((_, kind) => {
      all[101 + (island - 1) * creatures.length + kind] = () => monster(island, kind);
    });
    all[10_000 + island] = () => guardian(island);
  }
  return all;
};

/** The three friends, by the role that they belong to: their colours, and the sign of their power. */
export const PETS: Record<string, { name: string; fur: [string, string]; power: string }> = {
  101: { name: 'leidian', fur: ['#ffe27a', '#f5a623'], power: 'high-voltage' },
  102: { name: 'huli', fur: ['#ffc1da', '#f2769f'], power: 'cherry-blossom' },
  103: { name: 'long', fur: ['#9fe0ff', '#3f94e6'], power: 'droplet' },
};

let friends: Record<string, Figure> | undefined;

/** With their wings the last stages need more room; the first ones are small. */
const ROOM = [0.9, 0.9, 0.88, 0.82, 0.77, 0.72];

/** Where a pet of that stage stands on its picture, 220 wide and high. */
export const petPlace = (stage: number) => ({ x: 110, y: 208, scale: ROOM[stage - 1] });

/** A pet 220 wide and high, as it stands in the game. With each of its six stages it is better equipped. */
export function pet(model: string, stage: number, eyes: 'open' | 'glad' | 'hurt' = 'open'): Drawing {
  friends ??= pets();
  const figure = friends[`${PETS[model].name}0${stage}`];
  return drawing(220, 220, group(petPlace(stage), portrait(figure, { eyes: `eyes-${eyes}` })));
}

/** One picture of the blow that a pet's attack leaves: it bursts and fades. */
export function blow(model: string, stage: number, step: number, steps: number): Drawing {
  const { fur, power } = PETS[model];
  const part = step / steps;
  const reach = 40 + 70 * part;
  const count = 5 + stage;
  const rays = Array.from({ length: count }, (_, i) => {
    const turn = (i * 360) / count + step * 9;
    return group(
      { turn },
      tag('path', { d: `M-7 -24 L0 ${-reach - 14} L7 -24 Z`, fill: fur[i % 2] }),
      thing(power, 0, -reach, 26),
    );
  });
  return drawing(
    240,
    240,
    group(
      { x: 120, y: 120, opacity: part > 0.7 ? 1.7 - part : 1 },
      tag('circle', { r: reach * 0.62, fill: '#fff', opacity: 0.8 - part * 0.5 }),
      ...rays,
      emoji('collision', 0, 0, 60 + 50 * Math.sin(part * Math.PI)),
    ),
  );
}

/** What a pet throws at a monster, with the trail that it leaves to the left. */
export function missile(model: string, step: number): Drawing {
  const { fur, power } = PETS[model];
  const trail = (reach: number, half: number, opacity: number) =>
    tag('path', {
      d: `M0 ${-half} C${-reach * 0.5} ${-half} ${-reach * 0.8} ${-half * 0.3} ${-reach} ${step % 2 ? 8 : -8} C${-reach * 0.8} ${half * 0.3} ${-reach * 0.5} ${half} 0 ${half} Z`,
      fill: fade([`${fur[1]}/0`, `${fur[1]}/${opacity}`], 'right'),
    });
  return drawing(
    170,
    100,
    group(
      { x: 118, y: 50 },
      trail(110, 34, 0.7),
      trail(80, 20, 1),
      tag('circle', { r: 46, fill: glow([`${fur[0]}/1`, `${fur[0]}/0.6`, `${fur[0]}/0`]) }),
      group({ turn: step * 72 }, thing(power, 0, 0, 58)),
    ),
  );
}
