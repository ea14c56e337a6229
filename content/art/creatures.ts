import { creatures } from '../tables/monsters';
import { type Drawing, drawing, fade, group, tag } from './drawing';
import { emoji, type Look } from './emoji';
import { shade } from './scenery';
import { thing } from './things';

/** What the air of each island does to a creature, and the sign of its power there. */
export const COATS: { look: Look; power: string }[] = [
  { look: { glass: ['#7fd04a', 0.35] }, power: 'leafy-green' },
  { look: { glass: ['#8fa0b4', 0.6] }, power: 'gear' },
  { look: { glass: ['#8fd6ff', 0.62] }, power: 'snowflake' },
  { look: { glass: ['#ffc02e', 0.6] }, power: 'star' },
  { look: { glass: ['#35c3c9', 0.55] }, power: 'droplet' },
  { look: { glass: ['#6a55e0', 0.6] }, power: 'trident-emblem' },
];

/** Who guards an island, and where its crown sits. */
const GUARDIANS: { pic: string; crown: [x: number, y: number]; horned?: boolean; face?: [number, number] }[] =
  [
    { pic: 'deciduous-tree', crown: [120, 34], horned: true, face: [120, 112] },
    { pic: 'robot', crown: [120, 40] },
    { pic: 'gorilla', crown: [82, 26] },
    { pic: 'ogre', crown: [120, 40] },
    { pic: 't-rex', crown: [86, 24] },
    { pic: 'octopus', crown: [120, 34], horned: true },
  ];

const horns = (x: number, y: number, width: number) =>
  group(
    { x, y, scale: width / 100 },
    ...[-1, 1].map((side) =>
      tag('path', {
        d: 'M18 10 Q40 6 44 -26 Q62 4 34 24 Z',
        fill: fade(['#fff3d0', '#e0a04e']),
        stroke: '#8a4f1d',
        'stroke-width': 3,
        'stroke-linejoin': 'round',
        transform: `scale(${side} 1)`,
      }),
    ),
  );

/** Eyes and a mouth for what has none. */
const face = (x: number, y: number) =>
  group(
    { x, y },
    ...[-26, 26].map(
      (at) =>
        tag('circle', { cx: at, cy: 0, r: 17, fill: '#fff' }) +
        tag('circle', { cx: at * 0.85, cy: 3, r: 9, fill: '#2b1d12' }) +
        tag('path', {
          d: `M${at - 17} ${at < 0 ? -26 : -14} L${at + 17} ${at < 0 ? -14 : -26}`,
          stroke: '#2f5a1f',
          'stroke-width': 8,
          'stroke-linecap': 'round',
        }),
    ),
    tag('path', {
      d: 'M-28 28 Q0 54 28 28 Q0 38 -28 28 Z',
      fill: '#5a1f2a',
      stroke: '#5a1f2a',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
  );

/** The monster of a level: one of 36 kinds, in the colours of its island. */
export function monster(island: number, kind: number): Drawing {
  const { look, power } = COATS[island - 1];
  return {
    ...drawing(
      200,
      200,
      shade(100, 176, 150),
      emoji(creatures[kind].pic, 98, 94, 164, look),
      tag('circle', { cx: 166, cy: 166, r: 25, fill: '#fff' }),
      tag('circle', { cx: 166, cy: 166, r: 21, fill: look.glass?.[0] }),
      emoji(power, 166, 166, 32),
    ),
    alone: true,
  };
}

/** The one that guards the last level of an island. */
export function guardian(island: number): Drawing {
  const { pic, crown, horned, face: at } = GUARDIANS[island - 1];
  return {
    ...drawing(
      240,
      240,
      shade(120, 216, 190),
      horned ? horns(120, 66, 170) : '',
      emoji(pic, 120, 130, 184, COATS[island - 1].look),
      at ? face(...at) : '',
      emoji('crown', ...crown, 64),
    ),
    alone: true,
  };
}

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

interface Pet {
  head: string;
  look?: Look;
  /** Light and full colour of the body, and of the belly. */
  fur: [string, string];
  belly: string;
  /** Colour of its lids, and where the eyes are: half their distance, height, middle. */
  lids: string;
  eyes: [apart: number, y: number, x: number];
  /** Sign of its power. */
  power: string;
}

/** The three friends, by the role that they belong to. */
export const PETS: Record<string, Pet> = {
  101: {
    head: 'tiger-face',
    look: { glass: ['#ffd23a', 0.45] },
    fur: ['#ffe27a', '#f5a623'],
    belly: '#fff6d0',
    lids: '#ee9a2c',
    eyes: [20, -122, 0],
    power: 'high-voltage',
  },
  102: {
    head: 'fox',
    look: { glass: ['#ff9ac4', 0.5] },
    fur: ['#ffc1da', '#f2769f'],
    belly: '#fff1f6',
    lids: '#e87f70',
    eyes: [21, -112, 0],
    power: 'cherry-blossom',
  },
  103: {
    head: 'dragon-face',
    look: { glass: ['#4ab4ff', 0.5] },
    fur: ['#9fe0ff', '#3f94e6'],
    belly: '#eafaff',
    lids: '#3fa0b5',
    eyes: [0, -128, -6],
    power: 'droplet',
  },
};

/** A pet 220 wide and high. With each of its six stages it grows and is better equipped. */
export function pet(model: string, stage: number, asleep = false): Drawing {
  const { head, look, fur, belly, power, lids, eyes } = PETS[model];
  const size = 0.7 + stage * 0.05;
  const paw = (x: number, y: number) => tag('ellipse', { cx: x, cy: y, rx: 14, ry: 10, fill: fade(fur) });
  return drawing(
    220,
    220,
    shade(110, 206, 150 * size),
    group(
      { x: 110, y: 206, scale: size },
      stage >= 5 ? wings(stage) : '',
      stage >= 4
        ? tag('path', {
            d: 'M-38 -78 Q0 -92 38 -78 L58 -10 Q0 10 -58 -10 Z',
            fill: fade(['#ff7a6a', '#c22f3f']),
          })
        : '',
      tag('path', { d: 'M36 -30 Q84 -34 74 -76 Q66 -58 34 -56 Z', fill: fade(fur) }),
      tag('ellipse', { cx: 0, cy: -42, rx: 44, ry: 42, fill: fade(fur) }),
      tag('ellipse', { cx: 0, cy: -36, rx: 27, ry: 30, fill: belly }),
      paw(-24, -5),
      paw(24, -5),
      paw(-38, -50),
      paw(38, -50),
      stage >= 2 ? emoji(power, 0, -36, 32) : '',
      emoji(head, 0, -118, 116, look),
      asleep ? closedEyes(lids, eyes) : '',
      ...wornBy(stage),
    ),
  );
}

export const wings = (stage: number) =>
  [-1, 1]
    .map((side) =>
      tag('path', {
        d: 'M20 -70 C60 -150 112 -150 122 -112 C118 -94 112 -86 100 -78 C104 -66 92 -56 80 -56 C76 -44 56 -40 20 -48 Z',
        fill: fade(stage === 6 ? ['#fff6c0', '#ffc02e'] : ['#ffffff', '#bfe0ff']),
        stroke: stage === 6 ? '#c98a1a' : '#7fb0e0',
        'stroke-width': 4,
        'stroke-linejoin': 'round',
        transform: `scale(${side} 1)`,
      }),
    )
    .join('');

const wornBy = (stage: number) => [
  stage === 1 ? emoji('seedling', 0, -178, 34) : '',
  stage >= 3 ? emoji('shield', -50, -44, 42) : '',
  stage >= 4 ? emoji('magic-wand', 58, -56, 58) : '',
  stage === 5 ? emoji('glowing-star', 0, -176, 52) : '',
  stage === 6 ? emoji('crown', 0, -178, 62) : '',
];

const closedEyes = (lids: string, [apart, y, x]: Pet['eyes']) =>
  [...new Set([x - apart, x + apart])]
    .map(
      (at) =>
        tag('ellipse', { cx: at, cy: y, rx: 8, ry: 10, fill: lids }) +
        tag('path', {
          d: `M${at - 10} ${y} q10 10 20 0`,
          fill: 'none',
          stroke: '#3a2412',
          'stroke-width': 4.5,
          'stroke-linecap': 'round',
        }),
    )
    .join('');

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
