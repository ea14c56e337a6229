import { pieceOf, SLOTS, type Slot } from '../../../src/core/rules/equipment';
import { BUILDS } from '../../skeletons/creatures/pets';
import { PETS, petPlace } from '../creatures';
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';

interface Metal {
  fill: [string, string];
  edge: string;
}

/** What the pieces of each stage are made of: leaves first, crystal at last. */
const METALS: Metal[] = [
  { fill: ['#c8f08a', '#6fb83a'], edge: '#3f7d24' },
  { fill: ['#f0b98a', '#b8693a'], edge: '#7a4020' },
  { fill: ['#ffffff', '#a9bdd2'], edge: '#5f7896' },
  { fill: ['#fff0a0', '#f5aa20'], edge: '#a86a0f' },
  { fill: ['#e0c8ff', '#8a5cf0'], edge: '#5330a8' },
  { fill: ['#d8fbff', '#4fc0f0'], edge: '#1f78b8' },
];

interface Piece {
  /** Draws the piece around its middle. */
  draw: (metal: Metal, power: string) => string;
  /** Its places on a pet that stands at 0. */
  at: [x: number, y: number, turn?: number][];
  /** Its scale as an icon, 100 wide and high. */
  scale: number;
}

const rim = ({ edge }: Metal) => ({ stroke: edge, 'stroke-width': 2.5, 'stroke-linejoin': 'round' });

const PIECES: Record<Slot, Piece> = {
  // A collar with a bell.
  1: {
    at: [[0, -68]],
    scale: 1.35,
    draw: (metal) =>
      tag('path', {
        d: 'M-31 -8 Q0 12 31 -8 L33 0 Q0 22 -33 0 Z',
        fill: fade(metal.fill),
        ...rim(metal),
      }) +
      tag('circle', { cy: 12, r: 9, fill: glow(['#fffbe0', '#ffc83a']), ...rim(metal) }) +
      tag('path', { d: 'M0 12 v7 M-6 11 h12', stroke: metal.edge, 'stroke-width': 2 }),
  },
  // A belt with the sign of its power.
  2: {
    at: [[0, -24]],
    scale: 1.15,
    draw: (metal, power) =>
      tag('path', {
        d: 'M-38 -8 Q0 8 38 -8 L39 4 Q0 20 -39 4 Z',
        fill: fade(metal.fill),
        ...rim(metal),
      }) +
      tag('circle', { cy: 5, r: 12, fill: '#fffaf0', ...rim(metal) }) +
      emoji(power, 0, 5, 17),
  },
  // Rings around both wrists.
  3: {
    at: [
      [-40, -41, 28],
      [40, -41, -28],
    ],
    scale: 1.3,
    draw: (metal) =>
      tag('path', {
        d: 'M-15 0 A15 12 0 1 0 15 0 A15 12 0 1 0 -15 0 Z M-10 -3 A10 6 0 1 0 10 -3 A10 6 0 1 0 -10 -3 Z',
        fill: fade(metal.fill),
        'fill-rule': 'evenodd',
        ...rim(metal),
      }) + tag('circle', { cy: 7.5, r: 2.6, fill: '#fff' }),
  },
  // Boots.
  4: {
    at: [
      [-20, -4],
      [20, -4],
    ],
    scale: 1.2,
    draw: (metal) =>
      tag('path', {
        d: 'M-12 -13 H9 Q16 -6 16 5 Q16 8 12 8 H-12 Q-15 8 -15 4 Q-15 -6 -12 -13 Z',
        fill: fade(metal.fill),
        ...rim(metal),
      }) + tag('rect', { x: -14, y: -18, width: 26, height: 8, rx: 4, fill: '#fffaf0', ...rim(metal) }),
  },
  // A medal on the chest.
  5: {
    at: [[20, -48]],
    scale: 2.2,
    draw: (metal) =>
      tag('path', { d: 'M-7 2 L-9 19 L0 14 L9 19 L7 2 Z', fill: '#ff6a7a', ...rim(metal) }) +
      tag('circle', { r: 11, fill: glow([metal.fill[0], metal.fill[1]]), ...rim(metal) }) +
      emoji('star', 0, 0, 14),
  },
  // Sparks that fly around the pet.
  6: {
    at: [
      [-62, -118],
      [66, -96],
      [-66, -34],
      [58, -150],
    ],
    scale: 1.3,
    draw: (metal) =>
      tag('path', {
        d: 'M0 -14 Q3 -3 14 0 Q3 3 0 14 Q-3 3 -14 0 Q-3 -3 0 -14 Z',
        fill: fade(metal.fill),
        ...rim(metal),
      }),
  },
};

const worn = (model: string, stage: number, slot: Slot): Drawing => {
  const { at, draw } = PIECES[slot];
  const place = petPlace(stage);
  const { size, tall } = BUILDS[stage - 1];
  const pieces = at.map(([x, y, turn]) =>
    group({ x, y: y * tall, turn }, draw(METALS[stage - 1], PETS[model].power)),
  );
  // Nobody sees more than six sparks at a time.
  return {
    ...drawing(220, 220, group({ ...place, scale: place.scale * size }, ...pieces)),
    alone: true,
  };
};

/** The icon of a won piece; a pair lies side by side. */
const icon = (model: string, stage: number, slot: Slot): Drawing => {
  const { at, draw, scale } = PIECES[slot];
  const piece = draw(METALS[stage - 1], PETS[model].power);
  const pair = at.length > 1 ? [-19, 19].map((x) => group({ x }, piece)) : [piece];
  return drawing(100, 100, group({ x: 50, y: 48, scale }, ...pair));
};

/** The six pieces of each stage: over the picture of the pet, and as icons. */
export const equip: Pictures = Object.fromEntries(
  Object.keys(PETS).flatMap((model) =>
    METALS.flatMap((_, i) =>
      SLOTS.flatMap((slot) => [
        [`${model}_${pieceOf(i + 1, slot)}.png`, () => worn(model, i + 1, slot)],
        [`equip_${model}_${pieceOf(i + 1, slot)}_f.png`, () => icon(model, i + 1, slot)],
      ]),
    ),
  ),
);
