import type { SkeletonAnimation, SkeletonBone } from '../../../src/engine/formats';
import { fade, glow, group, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { type Eyes, eyeParts, eyePlace } from '../faces';
import type { Figure, Part, Place } from '../figure';

export interface Creature {
  /** Without eyes, 128 wide and high, with its middle at 0. */
  head: Part;
  eyes: Eyes;
  /** Light and full colour. */
  fur: [string, string];
  belly: string;
  /** On the belly. */
  sign?: string;
  /** One tail, or a fan of them. */
  tail: Part;
  tails?: number;
  /** 1 is 185 high. */
  size?: number;
  build?: Build;
  /** What the creature wears: a part and the bone that carries it. */
  worn?: Worn[];
  /** Limbs in place of the soft ones that all creatures have. */
  limbs?: Partial<Record<'body' | 'arm' | 'foot', Part>>;
  /** Where the head sits on the neck. */
  headAt?: [x: number, y: number];
  facing?: 'right' | 'left';
  /** Where the feet of the creature are. */
  feetAt?: number;
}

/** How grown the creature is: the young are nearly all head, and reach out for everything. */
export interface Build {
  /** Length of the body, and size of the head. */
  tall: number;
  head: number;
  /** Degrees by which the arms stand off. */
  arms: number;
}

const GROWN: Build = { tall: 1, head: 1, arms: 28 };

export interface Worn {
  name: string;
  part: Part;
  on: 'head' | 'head2' | 'body' | 'armL' | 'armR' | 'back';
  x?: number;
  y?: number;
  rotation?: number;
  /** Behind everything else. */
  behind?: boolean;
  /** The part is as long as the body is. */
  fits?: boolean;
}

export const HEAD = 128;

const trunk = (fur: [string, string], belly: string) =>
  tag('path', {
    d: 'M0 -76 Q26 -76 35 -46 Q44 -16 34 -5 Q24 3 0 3 Q-24 3 -34 -5 Q-44 -16 -35 -46 Q-26 -76 0 -76 Z',
    fill: fade(fur),
  }) +
  tag('ellipse', { cx: 6, cy: -48, rx: 26, ry: 26, fill: glow(['#fff/.4', '#fff/0']) }) +
  tag('ellipse', { cx: 2, cy: -28, rx: 25, ry: 27, fill: belly });

/** How a fan of tails spreads: the first one is the tail itself. */
const FAN = [0, 34, -26, 62, -48];

/** A chibi figure: large head, small body. It stands at 0 and looks to the right of the screen. */
export function creature(from: Creature, animations: Record<string, SkeletonAnimation>): Figure {
  const { fur, belly, sign, tail, tails = 1, size = 1, worn = [], eyes, limbs } = from;
  const { tall, head, arms } = from.build ?? GROWN;
  const [headX, headY] = from.headAt ?? [0, -44];
  const fan = FAN.slice(1, tails);
  const parts: Record<string, Part> = {
    shadow: {
      box: [-62, -13, 124, 26],
      draw: () => tag('ellipse', { rx: 60, ry: 11, fill: glow(['#0b3550/.34', '#0b3550/.26', '#0b3550/0']) }),
    },
    tail,
    foot: {
      box: [-19, -15, 38, 22],
      draw: () =>
        tag('ellipse', { cx: 1, cy: -4, rx: 17, ry: 10.5, fill: fade(fur) }) +
        tag('path', {
          d: 'M7 -8 v6 M13 -7 v5',
          stroke: '#00000030',
          'stroke-width': 2,
          'stroke-linecap': 'round',
        }),
    },
    arm: {
      box: [-13, -9, 26, 42],
      draw: () =>
        tag('path', {
          d: 'M-9 0 Q-9 -8 0 -8 Q9 -8 10 2 L11 20 Q11 32 0 32 Q-11 32 -11 20 Z',
          fill: fade(fur),
        }),
    },
    body: {
      box: [-44, -78 * tall, 88, 82 * tall],
      draw: () =>
        group({ scaleX: 1, scale: tall }, trunk(fur, belly)) + (sign ? emoji(sign, 2, -28 * tall, 28) : ''),
    },
    head: from.head,
    ...eyeParts(eyes, HEAD),
    ...limbs,
  };
  for (const { name, part } of worn) parts[name] = part;

  const bones: SkeletonBone[] = [
    { name: 'ground', y: from.feetAt, scaleX: from.facing === 'left' ? -size : size, scaleY: size },
    { name: 'shadow', parent: 'ground' },
    { name: 'root', parent: 'ground' },
    { name: 'footL', parent: 'root', x: -20, y: 0 },
    { name: 'footR', parent: 'root', x: 20, y: 0 },
    { name: 'body', parent: 'root', y: -7 },
    { name: 'back', parent: 'body', y: -52 * tall },
    { name: 'tail', parent: 'body', x: -24, y: -18 * tall },
    ...fan.map((rotation, i) => ({ name: `tail${i + 2}`, parent: 'tail', rotation })),
    { name: 'armL', parent: 'body', x: -29, y: -54 * tall, rotation: arms },
    { name: 'armR', parent: 'body', x: 29, y: -54 * tall, rotation: -arms },
    { name: 'neck', parent: 'body', y: -66 * tall },
    { name: 'head', parent: 'neck', x: headX * head, y: headY * head, scaleX: head, scaleY: head },
    { name: 'eyes', parent: 'head', ...eyePlace(eyes, HEAD) },
    ...worn.map(({ name, on, x, y = 0, rotation, fits }) => ({
      name,
      parent: on,
      x,
      y: on === 'body' ? y * tall : y,
      rotation,
      ...(fits ? { scaleY: tall } : {}),
    })),
  ];
  const wear = (behind: boolean, ...on: Worn['on'][]): Place[] =>
    worn.filter((one) => !!one.behind === behind && on.includes(one.on)).map(({ name }) => ({ name }));
  const places: Place[] = [
    { name: 'shadow' },
    ...wear(true, 'back', 'body', 'head', 'head2', 'armL', 'armR'),
    ...fan.map((_, i) => ({ name: `tail${i + 2}`, part: 'tail' })).reverse(),
    { name: 'tail' },
    { name: 'armL', part: 'arm' },
    { name: 'footL', part: 'foot' },
    { name: 'footR', part: 'foot' },
    { name: 'body' },
    ...wear(false, 'back', 'body'),
    { name: 'armR', part: 'arm' },
    { name: 'head' },
    { name: 'eyes', part: 'eyes-open' },
    ...wear(false, 'head', 'head2', 'armL', 'armR'),
  ];
  return { parts, bones, places, animations };
}
