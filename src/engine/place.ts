import { type Container, Matrix } from 'pixi.js';
import { settleAll } from './settle';

export interface Place {
  x: number;
  y: number;
}

export interface Box extends Place {
  width: number;
  height: number;
}

export const inside = (box: Box, { x, y }: Place) =>
  x >= box.x && y >= box.y && x <= box.x + box.width && y <= box.y + box.height;

export const overlap = (a: Box, b: Box) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/** The smallest box around both. */
export function union(a: Box, b: Box): Box {
  const [x, y] = [Math.min(a.x, b.x), Math.min(a.y, b.y)];
  const [right, low] = [Math.max(a.x + a.width, b.x + b.width), Math.max(a.y + a.height, b.y + b.height)];
  return { x, y, width: right - x, height: low - y };
}

/** The root of the stage; what lies above it (the page turned upright) is no matter of the game. */
let root: Container | undefined;

export function setRoot(display: Container) {
  root = display;
}

/** Whether the display is on the stage, and neither it nor anything above it is hidden. */
export function isSeen(display: Container) {
  let at: Container | null = display;
  while (at?.visible && at.renderable && at !== root) at = at.parent;
  return at === root;
}

/** From a display's own units to the stage's, right in the same call as a change, also off the stage. */
function toRoot(display: Container): Matrix {
  settleAll();
  const matrix = new Matrix();
  for (let at: Container | null = display; at && at !== root; at = at.parent) {
    at.updateLocalTransform();
    matrix.prepend(at.localTransform);
  }
  return matrix;
}

/** From one display's units to another's, or to the stage's. */
export function matrixTo(display: Container, other?: Container): Matrix {
  const matrix = toRoot(display);
  return other ? matrix.prepend(toRoot(other).invert()) : matrix;
}

export function fromLocal(display: Container, other: Container | undefined, x: number, y: number): Place {
  const { x: px, y: py } = matrixTo(display, other).apply({ x, y });
  return { x: px, y: py };
}

export function toLocal(display: Container, x: number, y: number): Place {
  const { x: px, y: py } = toRoot(display).applyInverse({ x, y });
  return { x: px, y: py };
}

/** The upright rectangle around a turned and scaled one. */
export function rectOf({ a, b, c, d, tx, ty }: Matrix, { x, y, width, height }: Box): Box {
  const xs = [0, a * width, c * height, a * width + c * height];
  const ys = [0, b * width, d * height, b * width + d * height];
  const left = Math.min(...xs);
  const top = Math.min(...ys);
  return {
    x: a * x + c * y + tx + left,
    y: b * x + d * y + ty + top,
    width: Math.max(...xs) - left,
    height: Math.max(...ys) - top,
  };
}

/** What to set on a node so that it lies as the matrix says. Mirrored stays mirrored on the same axis. */
export function transform(matrix: Matrix, pivot: Place, scale: Place) {
  const mirror = matrix.a * matrix.d - matrix.b * matrix.c < 0;
  const flipX = mirror ? scale.x < 0 : scale.x < 0 && scale.y < 0;
  const sx = flipX ? -1 : 1;
  const sy = mirror === flipX ? 1 : -1;
  const at = matrix.apply(pivot);
  return {
    x: at.x,
    y: at.y,
    scaleX: sx * Math.hypot(matrix.a, matrix.b),
    scaleY: sy * Math.hypot(matrix.c, matrix.d),
    rotation: (Math.atan2(sx * matrix.b, sx * matrix.a) * 180) / Math.PI,
  };
}
