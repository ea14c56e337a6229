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

/** How what lies on a bone is turned, scaled and moved: the six numbers of a matrix. */
export interface Pose {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

const ROOT: Pose = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

/** Where every bone is at a time of an animation, in the units of the skeleton. */
export function poseBones(
  bones: readonly SkeletonBone[],
  animation: SkeletonAnimation | undefined,
  time: number,
  into: Map<string, Pose>,
) {
  for (const { name, parent, x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } of bones) {
    const moves = animation?.bones?.[name];
    const angle = (rotation + valueAt(moves?.rotation, time, 0)) * RADIANS;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const wide = scaleX * valueAt(moves?.scaleX, time, 1);
    const high = scaleY * valueAt(moves?.scaleY, time, 1);
    const right = x + valueAt(moves?.x, time, 0);
    const down = y + valueAt(moves?.y, time, 0);
    const above = (parent && into.get(parent)) || ROOT;
    const pose = into.get(name) ?? { ...ROOT };
    pose.a = (above.a * cos + above.c * sin) * wide;
    pose.b = (above.b * cos + above.d * sin) * wide;
    pose.c = (above.c * cos - above.a * sin) * high;
    pose.d = (above.d * cos - above.b * sin) * high;
    pose.tx = above.a * right + above.c * down + above.tx;
    pose.ty = above.b * right + above.d * down + above.ty;
    into.set(name, pose);
  }
}
