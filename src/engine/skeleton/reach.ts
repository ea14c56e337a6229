import type { SkeletonAnimation, SkeletonFile } from '../formats';

type Track = keyof NonNullable<SkeletonAnimation['bones']>[string];

const known = new WeakMap<SkeletonAnimation, number>();

/** How far a figure reaches from its place at most while it plays this; `detail` is the resolution of its picture. */
export function reachOf(file: SkeletonFile, animation: SkeletonAnimation, detail: number) {
  const reach = known.get(animation) ?? measure(file, animation, detail);
  known.set(animation, reach);
  return reach;
}

function measure({ parts, bones, slots }: SkeletonFile, animation: SkeletonAnimation, detail: number) {
  const most = (bone: string, track: Track, rest = 0) =>
    Math.max(rest, ...(animation.bones?.[bone]?.[track] ?? []).map(([, value]) => Math.abs(value)));
  const sizes = Object.values(parts).map(([, , width, height]) => Math.hypot(width, height) / 2 / detail);
  const largest = Math.max(0, ...sizes);

  // What lies at a distance d from a joint is at most far + scale * d away from the figure's place.
  const joints = new Map<string | undefined, { far: number; scale: number }>();
  const place = { far: 0, scale: 1 };
  for (const { name, parent, x = 0, y = 0, scaleX = 1, scaleY = 1 } of bones) {
    const { far, scale } = joints.get(parent) ?? place;
    const way = Math.hypot(Math.abs(x) + most(name, 'x'), Math.abs(y) + most(name, 'y'));
    const wide = Math.abs(scaleX) * most(name, 'scaleX', 1);
    const high = Math.abs(scaleY) * most(name, 'scaleY', 1);
    joints.set(name, { far: far + scale * way, scale: scale * Math.max(wide, high) });
  }
  const reaches = slots.map(({ bone, x = 0, y = 0, scaleX = 1, scaleY = 1 }) => {
    const { far, scale } = joints.get(bone) ?? place;
    return far + scale * (Math.hypot(x, y) + largest * Math.max(Math.abs(scaleX), Math.abs(scaleY)));
  });
  return Math.max(0, ...reaches);
}
