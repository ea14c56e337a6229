import type { SKRSContext2D } from '@napi-rs/canvas';
import { namesIn, type Sheet } from './Film';
import type { Look } from './look';
import { lengthOfStroke, type Point, startOf, strokesOf } from './strokes';
import type { Timed } from './timetable';

/** Room above the first line and below the last, and between letters. */
const RIM = 44;
const GAP = 46;
const HIGH = 300 + 2 * RIM;

/** So long the pencil is in the air between two strokes, as if it had written this far. */
const LIFT = 60;

const widthOf = (strokes: Point[][]) => Math.max(...strokes.flat().map(([x]) => x));

/** Strokes as far as they are written when a part of the time is over, and whether the pencil is on the paper. */
function written(strokes: Point[][], part: number) {
  const lengths = strokes.map((stroke) => lengthOfStroke(stroke) + LIFT);
  let left = part * (lengths.reduce((sum, length) => sum + length, 0) - LIFT);
  const done: Point[][] = [];
  for (const [i, stroke] of strokes.entries()) {
    if (left <= 0) break;
    done.push(startOf(stroke, left));
    left -= lengths[i];
  }
  return done;
}

/** A page of an exercise book on which the letters are written, one in each of its steps. */
export function sheetOnStage(name: string, { writes, x, y, size }: Sheet, steps: Timed[]) {
  const own = steps.filter(({ who }) => namesIn(who).includes(name));
  const letters = [...writes].map(strokesOf);
  const widths = letters.map(widthOf);
  const wide = widths.reduce((sum, width) => sum + width + GAP, GAP) + 2 * RIM;
  const scale = size / HIGH;
  const [left, top] = [x - (wide / 2) * scale, y - size / 2];
  // The pencil reaches beyond the page.
  const above = 150 * scale;
  const box: Look['box'] = [left, top - above, wide * scale + above, size + above];
  return (time: number): Look => {
    const parts = letters.map((_, i) => {
      const { from, to } = own[i] ?? { from: Number.POSITIVE_INFINITY, to: Number.POSITIVE_INFINITY };
      return Math.min(Math.max((time - from - 0.4) / (to - from - 1), 0), 1);
    });
    return {
      state: parts.join(),
      box,
      paint(pen) {
        pen.translate(left, top);
        pen.scale(scale, scale);
        page(pen, wide);
        pen.translate(RIM + GAP, RIM);
        for (const [i, strokes] of letters.entries()) {
          const done = written(strokes, parts[i]);
          draw(pen, strokes, '#d9e6f5');
          draw(pen, done, '#2f6fd6');
          const end = done.at(-1)?.at(-1);
          if (end && parts[i] < 1) pencil(pen, end);
          pen.translate(widths[i] + GAP, 0);
        }
      },
    };
  };
}

function page(pen: SKRSContext2D, wide: number) {
  pen.fillStyle = '#fffdf6';
  pen.beginPath();
  pen.roundRect(0, 0, wide, HIGH, 28);
  pen.fill();
  for (const line of [0, 1, 2, 3]) {
    pen.fillStyle = line === 2 ? '#f39a9a' : '#a9cdf0';
    pen.fillRect(RIM / 2, RIM + line * 100 - 1.5, wide - RIM, 3);
  }
}

function draw(pen: SKRSContext2D, strokes: Point[][], color: string) {
  pen.strokeStyle = color;
  pen.lineWidth = 15;
  pen.lineCap = 'round';
  pen.lineJoin = 'round';
  for (const stroke of strokes) {
    pen.beginPath();
    for (const point of stroke) pen.lineTo(...point);
    pen.stroke();
  }
}

/** The point of the pencil is where it writes. */
function pencil(pen: SKRSContext2D, [x, y]: Point) {
  pen.save();
  pen.translate(x, y);
  pen.rotate(0.6);
  for (const [color, top, high, half] of [
    ['#ff8fa6', -150, 22, 13],
    ['#ffb52e', -130, 96, 13],
  ] as const) {
    pen.fillStyle = color;
    pen.fillRect(-half, top, half * 2, high);
  }
  for (const [color, half, high] of [
    ['#ffe3bd', 13, 34],
    ['#4a3a50', 5, 13],
  ] as const) {
    pen.fillStyle = color;
    pen.beginPath();
    pen.moveTo(0, 0);
    pen.lineTo(-half, -high);
    pen.lineTo(half, -high);
    pen.fill();
  }
  pen.restore();
}
