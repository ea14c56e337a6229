import { Matrix } from 'pixi.js';
import type { SkeletonAnimation, SkeletonBone, SkeletonKey } from '../formats';

const RADIANS = Math.PI / 180;

/** The value of a track at a time: smooth between its keys, held before the first and after the last. */
export function valueAt(keys: readonly SkeletonKey[] | undefined, time: number, rest: number): number {
  if (!keys?.length) return rest;
  const next = keys.findIndex((key) => key[0] > time);
  if (next === 0) return keys[0][1];
  if (next < 0) return keys[keys.length - 1][1];
  const [from, a, way] = keys[next - 1];
  const [to, b] = keys[next];
  if (way === 'jump') return a;
  const part = (time - from) / (to - from);
  return a + (b - a) * (way === 'linear' ? part : part * part * (3 - 2 * part));
}

/** Where every bone is at a time of an animation, in the units of the skeleton. */
export function poseBones(
  bones: readonly SkeletonBone[],
  animation: SkeletonAnimation | undefined,
  time: number,
  into: Map<string, Matrix>,
) {
  for (const { name, parent, x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } of bones) {
    const moves = animation?.bones?.[name];
    const matrix = into.get(name) ?? new Matrix();
    const angle = (rotation + valueAt(moves?.rotation, time, 0)) * RADIANS;
    matrix
      .identity()
      .scale(scaleX * valueAt(moves?.scaleX, time, 1), scaleY * valueAt(moves?.scaleY, time, 1))
      .rotate(angle)
      .translate(x + valueAt(moves?.x, time, 0), y + valueAt(moves?.y, time, 0));
    const above = parent && into.get(parent);
    if (above) matrix.prepend(above);
    into.set(name, matrix);
  }
}
