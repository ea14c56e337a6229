/**
 * How letters are written: their strokes in order, as lines of an SVG path. They stand on the four lines of an exercise
 * book, at 0, 100, 200 and 300: capitals reach from the first to the third, small letters stand on the third as well.
 */
const WAYS: Record<string, string> = Object.fromEntries(
  `
A: M62 6 L6 200 / M62 6 L118 200 / M27 132 L97 132
B: M12 6 L12 200 / M12 6 L48 6 C100 6 100 98 46 98 C116 98 116 200 50 200 L12 200
C: M110 46 C92 -4 10 -6 10 104 C10 212 94 212 112 160
D: M12 6 L12 200 / M12 6 L40 6 C134 6 134 200 40 200 L12 200
E: M14 6 L14 200 / M14 6 L96 6 / M14 102 L82 102 / M14 200 L98 200
F: M14 6 L14 200 / M14 6 L96 6 / M14 102 L82 102
G: M110 44 C90 -4 10 -6 10 104 C10 214 112 212 112 128 / M70 128 L112 128
H: M12 6 L12 200 / M108 6 L108 200 / M12 102 L108 102
I: M50 6 L50 200 / M20 6 L80 6 / M20 200 L80 200
J: M72 6 L72 145 C72 212 14 214 12 158 / M40 6 L104 6
K: M14 6 L14 200 / M104 6 L16 122 / M44 90 L108 200
L: M14 6 L14 200 L98 200
M: M10 6 L10 200 / M10 6 L70 150 L130 6 / M130 6 L130 200
N: M12 6 L12 200 / M12 6 L110 200 / M110 6 L110 200
O: M64 5 C-12 5 -12 203 64 203 C138 203 138 5 64 5
P: M14 6 L14 200 / M14 6 L50 6 C112 6 112 108 50 108 L14 108
Q: M64 5 C-12 5 -12 203 64 203 C138 203 138 5 64 5 / M78 150 L122 210
R: M14 6 L14 200 / M14 6 L50 6 C110 6 110 104 50 104 L14 104 / M52 104 L108 200
S: M100 38 C84 -6 12 0 14 52 C16 106 106 92 106 148 C106 214 20 214 8 160
T: M8 6 L112 6 / M60 6 L60 200
U: M12 6 L12 130 C12 226 108 226 108 130 L108 6
V: M8 6 L60 200 L112 6
W: M5 6 L42 200 L80 24 L118 200 L155 6
X: M12 6 L108 200 / M108 6 L12 200
Y: M10 6 L60 102 / M110 6 L60 102 L60 200
Z: M12 6 L106 6 L10 200 L110 200
a: M92 150 C92 88 8 88 8 150 C8 212 92 212 92 150 / M92 104 L92 200
b: M14 6 L14 200 / M14 150 C14 88 98 88 98 150 C98 212 14 212 14 150
c: M90 122 C74 90 8 92 8 150 C8 210 76 210 92 180
d: M92 150 C92 88 8 88 8 150 C8 212 92 212 92 150 / M92 6 L92 200
e: M10 150 L92 150 C92 86 8 86 8 150 C8 212 78 212 92 180
f: M82 24 C62 -6 36 4 36 46 L36 200 / M8 102 L72 102
g: M92 150 C92 88 8 88 8 150 C8 212 92 212 92 150 / M92 104 L92 250 C92 306 18 306 10 270
h: M14 6 L14 200 / M14 150 C18 90 88 88 88 146 L88 200
i: M20 104 L20 200 / M20 60 L20 62
j: M52 104 L52 252 C52 302 14 302 6 278 / M52 60 L52 62
k: M14 6 L14 200 / M82 106 L16 160 / M42 140 L88 200
l: M20 6 L20 200
m: M12 104 L12 200 / M12 150 C16 90 68 90 68 146 L68 200 / M68 150 C72 90 124 90 124 146 L124 200
n: M12 104 L12 200 / M12 150 C16 90 88 88 88 146 L88 200
o: M50 102 C-5 102 -5 202 50 202 C105 202 105 102 50 102
p: M14 104 L14 298 / M14 150 C14 88 98 88 98 150 C98 212 14 212 14 150
q: M92 150 C92 88 8 88 8 150 C8 212 92 212 92 150 / M92 104 L92 298
r: M14 104 L14 200 / M14 150 C18 108 46 98 72 108
s: M78 118 C66 94 12 96 14 126 C16 156 82 142 82 174 C82 210 18 210 8 182
t: M38 40 L38 168 C38 204 60 206 76 194 / M8 102 L72 102
u: M12 104 L12 154 C12 214 84 214 88 154 / M88 104 L88 200
v: M8 104 L48 200 L88 104
w: M5 104 L34 200 L64 114 L94 200 L122 104
x: M10 104 L86 200 / M86 104 L10 200
y: M8 104 L50 198 / M90 104 L50 198 L18 290
z: M10 104 L82 104 L8 200 L88 200
`
    .trim()
    .split('\n')
    .map((line) => [line[0], line.slice(3)]),
);

export type Point = [x: number, y: number];

/**
 * Curves are cut evenly in t, not in length, so the points of one curve may lie at unequal
 * distances.
 */
const STEPS = 24;

/** The points along a stroke, close together where it bends. */
function pointsOf(way: string): Point[] {
  const points: Point[] = [];
  // A match is one command letter with all that stands before the next. Other commands of SVG, and
  // small letters for relative ones, are not understood here.
  for (const [, kind, values] of way.matchAll(/([MLC])([^MLC]+)/g)) {
    // The numbers must be parted by single blanks. M and L fill a and b alone; C fills all six:
    // two control points, then the end.
    const [a, b, c, d, e, f] = values.trim().split(' ').map(Number);
    // A curve begins where the last command ended. The zeros serve a path's first command, an M,
    // which doesn't use them.
    const [x, y] = points.at(-1) ?? [0, 0];
    if (kind !== 'C') {
      points.push([a, b]);
      continue;
    }
    // Counting starts at 1 because the point for t = 0 is already in the list; the last step, t =
    // 1, lands exactly on e and f.
    for (let i = 1; i <= STEPS; i++) {
      const t = i / STEPS;
      const s = 1 - t;
      // The weights of a cubic Bézier curve, which add up to 1. Halfway they are 0.125, 0.375,
      // 0.375 and 0.125, so the first curve of O, from 64 5 to 64 203, passes through 7 104.
      const parts = [s ** 3, 3 * s * s * t, 3 * s * t * t, t ** 3];
      points.push([
        parts[0] * x + parts[1] * a + parts[2] * c + parts[3] * e,
        parts[0] * y + parts[1] * b + parts[2] * d + parts[3] * f,
      ]);
    }
  }
  return points;
}

/**
 * Gives one list of points for each stroke, in writing order; " / " is where the pen is lifted. A
 * letter that `WAYS` doesn't have throws, so callers must pass a single letter from A to Z or a to
 * z.
 */
export const strokesOf = (letter: string) => WAYS[letter].split(' / ').map(pointsOf);

const way = ([x, y]: Point, [toX, toY]: Point) => Math.hypot(toX - x, toY - y);

/**
 * Because of `slice(1)`, `points[i]` is the point before `point`. A single point has the length 0.
 */
export const lengthOfStroke = (points: Point[]) =>
  points.slice(1).reduce((sum, point, i) => sum + way(points[i], point), 0);

/** The beginning of a stroke, of so many units. */
export function startOf(points: Point[], length: number): Point[] {
  const start = [points[0]];
  // What is still to be written shrinks by each whole piece, until the end falls within one. For
  // 236 units of L, the first line takes 194, and the 42 left are half of the second line's 84:
  // the result ends at 56 200.
  let left = length;
  for (const [i, point] of points.slice(1).entries()) {
    const [from, next] = [points[i], way(points[i], point)];
    // With a length of 0 or more, this also keeps the division below from meaning 0 / 0, as a
    // piece without length is never longer than what is left.
    if (left < next) {
      // A length below 0 counts as 0 here, so the stroke stays at its first point.
      const part = Math.max(left, 0) / next;
      return [...start, [from[0] + (point[0] - from[0]) * part, from[1] + (point[1] - from[1]) * part]];
    }
    start.push(point);
    left -= next;
  }
  // Reached when the length is that of the whole stroke or more: all points come back, and nothing
  // is drawn beyond the end.
  return start;
}
