import type { Image, SKRSContext2D } from '@napi-rs/canvas';
import type { SkeletonAnimation, SkeletonFile } from '../../src/engine/formats';
import { type Pose, poseBones, valueAt } from '../../src/engine/skeleton/pose';

/** A figure with its picture. */
export interface Drawn {
  file: SkeletonFile;
  sheet: Image;
  /** Pixels a unit. */
  scale: number;
}

/** A part as it lies at a moment: where it is on the picture of the figure, and where on its bone. */
interface Piece {
  from: [left: number, top: number, width: number, height: number];
  to: [left: number, top: number, width: number, height: number];
  on: Pose;
  alpha: number;
}

interface Moment {
  pieces: Piece[];
  bones: Map<string, Pose>;
}

/**
 * The figure at a time of an animation, around 0, 0. Everything stands on the same line, wherever its feet are.
 */
export function momentOf(
  { file, scale }: Drawn,
  moves: SkeletonAnimation,
  time: number,
  isSeen: (slot: string) => boolean = () => true,
): Moment {
  const bones = new Map<string, Pose>();
  const [ground, ...others] = file.bones;
  poseBones([{ ...ground, y: 0 }, ...others], moves, time, bones);
  const pieces = file.slots.flatMap(({ name, bone, part, x = 0, y = 0, scaleX = 1, scaleY = 1 }): Piece[] => {
    const track = moves.slots?.[name];
    const change = track?.part?.findLast(([from]) => from <= time);
    const shown = isSeen(name) && (change ? change[1] : part);
    const on = bones.get(bone);
    const alpha = valueAt(track?.alpha, time, 1);
    if (!shown || !on || !alpha) return [];
    const from = file.parts[shown];
    const [width, height] = [(from[2] / scale) * scaleX, (from[3] / scale) * scaleY];
    return [{ from, to: [x - width / 2, y - height / 2, width, height], on, alpha }];
  });
  return { pieces, bones };
}

export function paintMoment(pen: SKRSContext2D, { sheet }: Drawn, { pieces }: Moment) {
  for (const { from, to, on, alpha } of pieces) {
    pen.save();
    pen.globalAlpha *= alpha;
    pen.transform(on.a, on.b, on.c, on.d, on.tx, on.ty);
    pen.drawImage(sheet, ...from, ...to);
    pen.restore();
  }
}

/** What the figure covers at that moment: left, top, right and bottom. */
export function boundsOf({ pieces }: Moment) {
  const corners = pieces.flatMap(({ to: [left, top, width, height], on }) =>
    [left, left + width].flatMap((x) =>
      [top, top + height].map((y) => [on.a * x + on.c * y + on.tx, on.b * x + on.d * y + on.ty]),
    ),
  );
  const [xs, ys] = [0, 1].map((axis) => corners.map((corner) => corner[axis]));
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}
