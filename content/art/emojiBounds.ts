import { Path2D } from '@napi-rs/canvas';
import { emoji } from './emoji';

/** Left, top, right and bottom. */
export type Bounds = [x0: number, y0: number, x1: number, y1: number];

export const SHAPES = /<(path|circle|ellipse|rect)\b[^>]*\/>/g;

const attribute = (element: string, name: string) =>
  Number(new RegExp(` ${name}="([^"]+)"`).exec(element)?.[1] ?? 0);

/** The bounds of one shape in an SVG, by its own numbers. */
export function shapeBounds(element: string): Bounds {
  const path = / d="([^"]+)"/.exec(element)?.[1];
  if (path) return new Path2D(path).getBounds() as Bounds;
  const [x, y, r] = [attribute(element, 'cx'), attribute(element, 'cy'), attribute(element, 'r')];
  const [rx, ry] = [attribute(element, 'rx') || r, attribute(element, 'ry') || r];
  if (!element.startsWith('<rect')) return [x - rx, y - ry, x + rx, y + ry];
  const [left, top] = [attribute(element, 'x'), attribute(element, 'y')];
  return [left, top, left + attribute(element, 'width'), top + attribute(element, 'height')];
}

/** The bounds of a shape where it is turned to. */
function turnedBounds(element: string): Bounds {
  const [x0, y0, x1, y1] = shapeBounds(element);
  const [, way, values] = / transform="(\w+)\(([^)]+)\)"/.exec(element) ?? [];
  if (!way) return [x0, y0, x1, y1];
  const given = values.split(/[ ,]+/).map(Number);
  if (way === 'translate') {
    const [right, down = 0] = given;
    return [x0 + right, y0 + down, x1 + right, y1 + down];
  }
  const turn = (given[0] * Math.PI) / 180;
  const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
  const [cx = 0, cy = 0] = given.slice(1);
  const [a, b, c, d, e, f] =
    way === 'rotate' ? [cos, sin, -sin, cos, cx - cos * cx + sin * cy, cy - sin * cx - cos * cy] : given;
  const corners = [x0, x1].flatMap((x) =>
    [y0, y1].map((y): Bounds => {
      const [left, top] = [a * x + c * y + e, b * x + d * y + f];
      return [left, top, left, top];
    }),
  );
  return around(corners);
}

export const around = (all: Bounds[]): Bounds => [
  Math.min(...all.map(([x0]) => x0)),
  Math.min(...all.map(([, y0]) => y0)),
  Math.max(...all.map(([, , x1]) => x1)),
  Math.max(...all.map(([, , , y1]) => y1)),
];

/** The bounds of everything that is drawn, each shape where its own numbers put it. */
export const drawnBounds = (svg: string) =>
  around([...svg.matchAll(SHAPES)].map(([shape]) => turnedBounds(shape)));

/** Everything in the set keeps this far from the rim of its 32 units. */
const RIM = 2;

/** Where a drawing of the set lies in its 32 units, from the middle; rather too much than too little. */
export function emojiBounds(name: string): Bounds {
  const far = 16 - RIM;
  const all: Bounds = [-far, -far, far, far];
  const [shapes] = emoji(name, 0, 0, 32).split('<defs>');
  const [x0, y0, x1, y1] = drawnBounds(shapes);
  if (x0 > x1) return all;
  return [Math.max(x0 - 16, -far), Math.max(y0 - 16, -far), Math.min(x1 - 16, far), Math.min(y1 - 16, far)];
}
