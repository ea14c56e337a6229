import type { CanvasGradient, SKRSContext2D } from '@napi-rs/canvas';
import { PALATE, SKIN_SIDE } from './headSide';
import type { Mouth } from './mouths';
import type { Point } from './strokes';

export const between = (low: number, high: number, part: number) => low + (high - low) * part;

/** One step from a point towards another. */
function towards([x, y]: Point, [toX, toY]: Point): Point {
  const far = Math.hypot(toX - x, toY - y);
  return [(toX - x) / far, (toY - y) / far];
}

/** Fills a soft shape whose rim goes through all points. */
function shape(pen: SKRSContext2D, color: string | CanvasGradient, points: Point[]) {
  pen.fillStyle = color;
  pen.beginPath();
  pen.moveTo(...points[0]);
  for (const [i, here] of points.entries()) {
    const [before, next, after] = [-1, 1, 2].map((step) => points.at((i + step) % points.length) as Point);
    const far = Math.hypot(next[0] - here[0], next[1] - here[1]) / 3;
    const [leave, arrive] = [towards(before, next), towards(here, after)];
    pen.bezierCurveTo(
      ...[here[0] + leave[0] * far, here[1] + leave[1] * far, next[0] - arrive[0] * far],
      ...[next[1] - arrive[1] * far, ...next],
    );
  }
  pen.fill();
}

type Move = (x: number, y: number, part?: number) => Point;

/** How far the jaw goes down. */
const JAW = 44;

/** Where points of the lower jaw and of both lips are now. Of the lips, those near the face follow only in part. */
function movesOf({ open, wide, bite }: Mouth): Record<'jaw' | 'upper' | 'lower', Move> {
  // Round lips come forward, a smile draws them back; those that aren't round show the teeth.
  const pout = (1 - wide) * (wide < 1 ? 20 : 14);
  const bare = Math.min(open * 4, 1) * Math.min(Math.max(wide - 0.5, 0) * 2, 1) * 5;
  // The jaw hangs below the ear, so the chin goes down farthest.
  const jaw: Move = (x, y) => [x + open * 4, y + (open * JAW * (100 - x)) / 210];
  return {
    jaw,
    upper: (x, y, part = 1) => [x - pout * part, y - bare * part],
    lower(x, y, part = 1) {
      const [right, down] = jaw(x - pout * part, y + bare * 0.6 * part);
      return [right + 22 * bite * part, down - 2 * bite * part];
    },
  };
}

/** What moves in the head of `headSide`, which is cut in half: it shows where lips, teeth and tongue are. */
export function faceSide(pen: SKRSContext2D, mouth: Mouth) {
  const { open, wide, nose } = mouth;
  const { jaw, upper, lower } = movesOf(mouth);
  const lowerLip = [
    lower(-101, 45, 0.7),
    lower(-113, 41),
    lower(-128, 42),
    lower(-132, 55),
    lower(-125, 73, 0.7),
  ];
  const chin = [jaw(-127, 102), jaw(-108, 122), jaw(-50, 126), jaw(20, 108)];
  shape(pen, SKIN_SIDE, [...lowerLip, ...chin, [60, 70]]);

  /** From lip to lip, round the far corner of the mouth. */
  const corner = () => {
    pen.beginPath();
    pen.moveTo(...upper(-112, 36));
    const x = -92 - Math.max(1 - wide, 0) * 30 + open * 14;
    pen.quadraticCurveTo(x, 38 + open * 20, ...lower(-112, 46));
  };
  corner();
  for (const point of [jaw(-101, 56), jaw(-90, 70), jaw(-40, 84)]) pen.lineTo(...point);
  for (const [x, y] of THROAT) pen.lineTo(x, y);
  pen.bezierCurveTo(30, -6, -50, -6, -84, 26);
  pen.lineTo(-100, 10);
  pen.fillStyle = '#7d2036';
  pen.fill();
  corner();
  pen.lineCap = 'round';
  pen.lineWidth = 14;
  pen.strokeStyle = '#dc5873';
  pen.stroke();

  // The soft end of the palate hangs down when the air goes through the nose.
  pen.beginPath();
  pen.moveTo(36, -3);
  pen.quadraticCurveTo(62, 1, between(86, 66, nose), between(18, 44, nose));
  pen.lineWidth = 13;
  pen.strokeStyle = PALATE;
  pen.stroke();

  // Behind the teeth in front are those of the other half.
  for (const [color, places] of [
    ['#e9c9d2', [-85, -71, -57, -43, -29, -15]],
    ['#ffffff', [-99]],
  ] as const) {
    pen.beginPath();
    for (const x of places) {
      pen.roundRect(x, 20, 13, 22, 4);
      pen.roundRect(...jaw(x, 45), 13, 22, 4);
    }
    pen.fillStyle = color;
    pen.fill();
  }
  tongue(pen, mouth);

  const upperLip = [
    upper(-127, 13, 0.7),
    upper(-133, 28),
    upper(-128, 40),
    upper(-113, 42),
    upper(-101, 39, 0.7),
  ];
  shape(pen, red(pen, '#ea6680', upper(-124, 39)), [[-98, 4], [-119, 1], ...upperLip]);
  shape(pen, red(pen, '#f67f97', lower(-124, 46)), [...lowerLip, jaw(-98, 96)]);
}

const THROAT: Point[] = [
  [34, 130],
  [44, 220],
  [92, 220],
  [92, 20],
  [62, 14],
];

/** The skin turns into a lip around this place. */
function red(pen: SKRSContext2D, color: string, [x, y]: Point) {
  const soft = pen.createRadialGradient(x, y, 19, x, y, 25);
  soft.addColorStop(0, color);
  soft.addColorStop(1, SKIN_SIDE);
  return soft;
}

function tongue(pen: SKRSContext2D, { open, back, middle, front, tip, out }: Mouth) {
  const floor = 74 + open * JAW * 0.75;
  const height = (x: number, roof: number, part: number): Point => [x, between(floor, roof, part)];
  const x = between(-78, -130, out);
  const y = between(between(floor, 18, tip), 38 + open * 20, out);
  shape(pen, '#ff92a6', [
    ...([
      [74, 220],
      [80, 110],
      height(50, 10, back),
      height(4, 2, middle),
      height(-40, 10, front),
    ] as Point[]),
    ...([
      [x, y],
      [x - 4, y + 7],
      [x, y + 15],
      [-50, floor + 10],
      [-14, floor + 26],
      [34, 150],
      [40, 220],
    ] as Point[]),
  ]);
  pen.lineWidth = 4;
  pen.strokeStyle = '#e0607c';
  pen.stroke();
}
