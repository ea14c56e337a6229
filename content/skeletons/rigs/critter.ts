import type { SkeletonAnimation } from '../../../src/engine/formats';
import { inLook, type Look } from '../../art/emoji';
import { pic as drawn, shadow } from '../drawings';
import { type Eyes, eyeParts, eyePlace, head } from '../faces';
import type { Figure, Part } from '../figure';
import { beats, type Moves, sway } from '../motion';
import { bodyWithout, flung, type Limb, limbBone, limbPart, resting } from './limb';

export interface Critter {
  pic: string;
  look?: Look;
  /** 1 is about 170 high. */
  size?: number;
  /** A hat on the head, in the 32 units of the drawing. */
  hat?: { pic: string; size: number; at: [x: number, y: number] };
  /** Without eyes here, the drawing keeps its own. */
  eyes?: Eyes;
  limbs?: Limb[];
  /** The lowest point of the drawing, in its 32 units. */
  foot?: number;
  flight?: Flight;
}

/** Of what flies: how high above its shadow, and how far a drawing that leans is turned upright. */
export interface Flight {
  high: number;
  turn: number;
}

const SIZE = 176;
const placeOf = ([x, y]: [number, number]) => ({ x: ((x - 16) * SIZE) / 32, y: ((y - 16) * SIZE) / 32 });

/** An animal that squashes and stretches, moves its limbs, and rolls its eyes. It stands at 0 and looks to the left. */
export function critter({ pic, look, eyes, hat, limbs = [], size = 1, foot = 30, flight }: Critter): Figure {
  const known = eyes ?? { at: [], size: 1 };
  const { high = 0, turn = 0 } = flight ?? {};
  const middle = -((foot - 16) * SIZE) / 32 - high;
  const whole = head(pic, SIZE, known, look);
  const named = limbs.map((limb, i) => ({ limb, name: `limb${i}` }));
  const moving = (moves: (limb: Limb) => Moves[string]): Moves =>
    Object.fromEntries(named.map(({ limb, name }) => [name, moves(limb)]));
  return {
    parts: {
      shadow: shadow(150, 26),
      body: limbs.length ? bodyWithout(limbs, whole) : whole,
      ...Object.fromEntries(named.map(({ limb, name }) => [name, partOf(limb, whole, look)])),
      ...(eyes ? eyeParts(eyes, SIZE) : {}),
      ...(hat ? { hat: drawn(hat.pic, hat.size) } : {}),
    },
    bones: [
      { name: 'ground', scaleX: size, scaleY: size },
      { name: 'shadow', parent: 'ground' },
      { name: 'root', parent: 'ground' },
      { name: 'body', parent: 'root', y: middle, rotation: turn },
      ...named.map(({ limb, name }) => limbBone(limb, name, SIZE)),
      ...(eyes ? [{ ...eyesBone(eyes, named), rotation: -turn }] : []),
      ...(hat ? [{ name: 'hat', parent: 'body', ...placeOf(hat.at) }] : []),
    ],
    places: [
      { name: 'shadow' },
      ...named.map(({ name }) => ({ name })),
      { name: 'body' },
      ...(eyes ? [{ name: 'eyes', part: 'eyes-open' }] : []),
      ...(hat ? [{ name: 'hat' }] : []),
    ],
    animations: {
      idle: withMoves(
        idle,
        moving((limb) => resting(limb, idle.duration)),
      ),
      attack: withMoves(
        attack,
        moving((limb) => flung(limb, [0, 260, 430, 650, 900])),
      ),
      injury: withMoves(
        eyes ? injury : { ...injury, slots: {} },
        moving((limb) => flung(limb, [0, 100, 240, 420, 700])),
      ),
    },
  };
}

const partOf = (limb: Limb, whole: Part, look: Look = {}): Part => {
  const { part } = limb;
  return part ? { ...part, draw: () => inLook(look, part.draw()) } : limbPart(limb, whole);
};

/** The eyes move with the head, where that moves by itself. */
function eyesBone(eyes: Eyes, limbs: { limb: Limb; name: string }[]) {
  const { x, y } = eyePlace(eyes, SIZE);
  const on = limbs.find(({ limb }) => limb.hasEyes);
  if (!on) return { name: 'eyes', parent: 'body', x, y };
  const joint = placeOf(on.limb.joint);
  return { name: 'eyes', parent: on.name, x: x - joint.x, y: y - joint.y };
}

const withMoves = (animation: SkeletonAnimation, moves: Moves): SkeletonAnimation => ({
  ...animation,
  bones: { ...animation.bones, ...moves },
});

/** Breathes, hops once in a while, and blinks. */
const idle: SkeletonAnimation = {
  duration: 3000,
  bones: {
    root: {
      scaleY: [
        ...sway(1800, 0.03, { around: 1 }),
        [2050, 0.88],
        [2250, 1.08],
        [2430, 0.93],
        [2600, 1.02],
        [3000, 1],
      ],
      scaleX: [...sway(1800, -0.02, { around: 1 }), [2050, 1.08], [2250, 0.95], [2430, 1.05], [2600, 1]],
      y: beats([2050, 2250, 2430], { y: [0, -20, 0] }).y,
      rotation: sway(3000, 2),
    },
    shadow: beats([2050, 2250, 2430], { scaleX: [1.05, 0.84, 1] }),
    eyes: {
      scaleY: beats([800, 860, 940], { y: [1, 0.08, 1] }).y,
      x: beats([1200, 1350, 1800, 1950], { x: [0, -2, -2, 0] }).x,
    },
  },
};

/** Draws back, snaps forward, and lands with a wobble. */
const attack: SkeletonAnimation = {
  duration: 900,
  bones: {
    shadow: beats([0, 260, 420, 600, 900], { x: [0, 16, -50, -30, 0] }),
    root: beats([0, 260, 420, 500, 640, 760, 900], {
      x: [0, 20, -56, -50, -24, -6, 0],
      y: [0, 0, -26, 0, 0, 0, 0],
      rotation: [0, 13, -18, -10, 4, -2, 0],
      scaleX: [1, 0.88, 1.2, 1.1, 0.96, 1.03, 1],
      scaleY: [1, 1.08, 0.9, 0.86, 1.06, 0.98, 1],
    }),
  },
};

/** Sees stars for a moment. */
const injury: SkeletonAnimation = {
  duration: 700,
  bones: {
    shadow: beats([0, 120, 500, 700], { x: [0, 30, 12, 0] }),
    root: beats([0, 80, 180, 260, 340, 420, 540, 700], {
      x: [0, 22, 36, 26, 34, 24, 10, 0],
      y: [0, -12, 0, 0, 0, 0, 0, 0],
      rotation: [0, 16, 12, 5, 10, 4, -3, 0],
      scaleX: [1, 0.86, 1.12, 1.02, 1.06, 1, 0.98, 1],
      scaleY: [1, 1.1, 0.84, 0.98, 0.94, 1, 1.03, 1],
    }),
  },
  slots: {
    eyes: {
      part: [
        [0, 'eyes-hurt'],
        [480, 'eyes-open'],
      ],
    },
  },
};
