export interface Point {
  x: number;
  y: number;
}

/** Where the palm has gone to, and the tips of its fingers, from the index finger to the little one. */
export interface Pose {
  palm: Point;
  tips: readonly Point[];
}

/** From one key to the next. */
const PITCH = 78;
/** A left hand over its keys. All places are seen from the tip of its index finger. */
export const AT_REST: Pose = {
  palm: { x: 0, y: 0 },
  tips: [0, 1, 2, 3].map((place) => ({ x: -PITCH * place, y: 0 })),
};

const KNUCKLES: Point[] = [
  { x: -46, y: 138 },
  { x: -94, y: 128 },
  { x: -143, y: 132 },
  { x: -190, y: 150 },
];
const THUMB = { from: { x: -46, y: 226 }, to: { x: 42, y: 166 } };
/** The palm on both sides, down to the wrist. */
const OUTSIDE: Point[] = [
  { x: -176, y: 380 },
  { x: -182, y: 310 },
  { x: -218, y: 240 },
];
const INSIDE: Point[] = [
  { x: -48, y: 290 },
  { x: -64, y: 330 },
  { x: -64, y: 380 },
];
/** Half as wide as a finger is at its knuckle, and at its tip. */
const [WIDE, SLIM] = [23, 19];

/** Part of the way from one point to another. */
export const between = (from: Point, to: Point, x: number, y = x): Point => ({
  x: from.x + x * (to.x - from.x),
  y: from.y + y * (to.y - from.y),
});

/** A point beside `at`, as seen on the way between the two others. */
function beside(at: Point, from: Point, to: Point, distance: number): Point {
  const length = Math.hypot(to.x - from.x, to.y - from.y) || 1;
  const unit = distance / length;
  return { x: at.x - unit * (to.y - from.y), y: at.y + unit * (to.x - from.x) };
}

/** A finger leaves the palm straight and bends towards its key, as real ones do. */
function finger(from: Point, to: Point): Point[] {
  const joint = between(from, to, 0.3, 0.55);
  const nail = between(joint, to, 0.7);
  const side = (way: -1 | 1) => [
    beside(from, from, joint, way * WIDE),
    beside(joint, from, to, way * WIDE),
    beside(nail, joint, to, way * SLIM),
    beside(to, joint, to, way * SLIM * 0.7),
  ];
  return [...side(-1), ...side(1).reverse()];
}

/** Cuts the corners of an outline until it is round. */
function round(outline: Point[], times = 3): Point[] {
  if (!times) return outline;
  const cut = outline.flatMap((point, i) => {
    const next = outline[(i + 1) % outline.length];
    return [between(point, next, 0.25), between(point, next, 0.75)];
  });
  return round(cut, times - 1);
}

const numbers = (outline: Point[]) => round(outline).flatMap(({ x, y }) => [x, y]);

const fingerAt = ({ palm, tips }: Pose, index: number) => {
  const { x, y } = KNUCKLES[index];
  return finger({ x: x + palm.x, y: y + palm.y }, tips[index]);
};

/** From the joint on: the rest of the finger may lie over other keys. */
export const fingertipShape = (pose: Pose, index: number) => numbers(fingerAt(pose, index).slice(1, -1));

export function handShape(pose: Pose) {
  const { palm } = pose;
  const moved = ({ x, y }: Point) => ({ x: x + palm.x, y: y + palm.y });
  return numbers([
    ...OUTSIDE.map(moved),
    ...[3, 2, 1, 0].flatMap((index) => fingerAt(pose, index)),
    ...finger(moved(THUMB.from), moved(THUMB.to)),
    ...INSIDE.map(moved),
  ]);
}
