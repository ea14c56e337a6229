import type { SkeletonAnimation, SkeletonBone, SkeletonKey } from '../../../src/engine/formats';
import type { Figure, Part } from '../figure';

/** One piece of a thing, with a joint of its own. */
export interface Piece {
  /** Without a part the piece is empty until a clip fills it. */
  part?: Part;
  /** The piece that carries this one. */
  on?: string;
  at?: [x: number, y: number];
  turn?: number;
  scale?: number | [x: number, y: number];
}

/** How a piece moves: what is added to its place, and how much of it is seen. `scale` goes both ways. */
export type Moves = Partial<
  Record<'x' | 'y' | 'rotation' | 'scale' | 'scaleX' | 'scaleY' | 'alpha', SkeletonKey[]>
> & { show?: [time: number, part: string | null][] };

export interface Clip {
  lasts: number;
  moves?: Record<string, Moves>;
  sounds?: [time: number, path: string][];
}

/** A thing that is no creature: pieces, from back to front, and clips that loop or play once. */
export interface Thing {
  /** The scale that the game shows it at: everything here is written in the sizes seen there. */
  shownAt: number;
  /** Where the thing stands from its place on the screen. */
  at?: [x: number, y: number];
  pieces: Record<string, Piece>;
  /** Parts that clips put into pieces. */
  more?: Record<string, Part>;
  clips: Record<string, Clip>;
  scale?: 1 | 2;
  quality?: number;
  /** The detail of all parts that don't have their own. */
  detail?: number;
}

export function thing({
  shownAt,
  at: [x, y] = [0, 0],
  pieces,
  more,
  clips,
  scale,
  quality,
  detail,
}: Thing): Figure {
  const names = new Map<Part, string>();
  for (const [name, { part }] of Object.entries(pieces)) if (part && !names.has(part)) names.set(part, name);
  const grown = 1 / shownAt;
  const bones: SkeletonBone[] = [{ name: 'stage', x: x * grown, y: y * grown, scaleX: grown, scaleY: grown }];
  const add = (name: string) => {
    if (bones.some((bone) => bone.name === name)) return;
    const { on = 'stage', at = [0, 0], turn, scale = 1 } = pieces[name];
    if (on !== 'stage') add(on);
    const [scaleX, scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
    bones.push({ name, parent: on, x: at[0], y: at[1], rotation: turn, scaleX, scaleY });
  };
  Object.keys(pieces).forEach(add);
  const extra = Object.keys(more ?? {})[0];
  const parts = { ...Object.fromEntries([...names].map(([part, name]) => [name, part])), ...more };
  return {
    parts: Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, { detail, ...part }])),
    bones,
    places: Object.entries(pieces)
      .filter(([name, { part }]) => part || Object.values(clips).some(({ moves }) => moves?.[name]?.show))
      .map(([name, { part }]) =>
        part ? { name, part: names.get(part) } : { name, part: null, like: extra },
      ),
    animations: Object.fromEntries(Object.entries(clips).map(([name, clip]) => [name, animation(clip)])),
    scale,
    quality,
  };
}

function animation({ lasts, moves = {}, sounds }: Clip): SkeletonAnimation {
  const bones: NonNullable<SkeletonAnimation['bones']> = {};
  const slots: NonNullable<SkeletonAnimation['slots']> = {};
  for (const [name, { alpha, show, scale, ...tracks }] of Object.entries(moves)) {
    const all = scale ? { scaleX: scale, scaleY: scale, ...tracks } : tracks;
    if (Object.keys(all).length) bones[name] = all;
    if (alpha || show) slots[name] = { alpha, part: show };
  }
  return { duration: lasts, bones, slots, sounds };
}
