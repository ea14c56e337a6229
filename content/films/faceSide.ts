import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Mouth } from './mouths';

type Point = [x: number, y: number];

/** A smooth line from the first point through all others. */
function through(pen: SKRSContext2D, points: Point[]) {
  pen.moveTo(...points[0]);
  for (const [i, [x, y]] of points.slice(0, -1).entries()) {
    const before = points[i - 1] ?? points[i];
    const next = points[i + 1];
    const after = points[i + 2] ?? next;
    pen.bezierCurveTo(
      ...[x + (next[0] - before[0]) / 6, y + (next[1] - before[1]) / 6],
      ...([next[0] - (after[0] - x) / 6, next[1] - (after[1] - y) / 6, ...next] as [
        number,
        number,
        number,
        number,
      ]),
    );
  }
}

const between = (low: number, high: number, part: number) => low + (high - low) * part;

/**
 * The head cut in half, looking to the left, 400 wide and high around its middle: it shows where the tongue is, which
 * way the air takes, and whether the voice sounds. `time` moves the air.
 */
export function faceSide(pen: SKRSContext2D, mouth: Mouth, isHeard: boolean, time: number) {
  const { open, wide, back, middle, front, tip, out, bite, nose, voice } = mouth;
  const jaw = open * 44;
  const pout = Math.max(1 - wide, 0) * 26;

  // The head, and the chin that goes down with the jaw.
  pen.fillStyle = '#ffd9bd';
  pen.beginPath();
  pen.moveTo(150, -130);
  pen.bezierCurveTo(110, -196, -40, -196, -84, -120);
  pen.bezierCurveTo(-96, -96, -92, -74, -100, -56);
  pen.quadraticCurveTo(-118, -30, -136, -8);
  pen.quadraticCurveTo(-138, 8, -112, 10);
  pen.lineTo(-112, 52 + jaw);
  pen.quadraticCurveTo(-104, 66 + jaw, -108, 84 + jaw);
  pen.quadraticCurveTo(-104, 116 + jaw, -62, 116 + jaw);
  pen.quadraticCurveTo(0, 118 + jaw * 0.6, 6, 138);
  pen.lineTo(10, 196);
  pen.lineTo(150, 196);
  pen.closePath();
  pen.fill();
  pen.fillStyle = '#7a4a2e';
  pen.beginPath();
  pen.moveTo(150, -140);
  pen.bezierCurveTo(110, -206, -46, -206, -90, -122);
  pen.bezierCurveTo(-50, -130, 20, -140, 60, -96);
  pen.quadraticCurveTo(96, -60, 150, -50);
  pen.closePath();
  pen.fill();

  // A closed eye: the child listens.
  pen.strokeStyle = '#7a4a2e';
  pen.lineCap = 'round';
  pen.lineWidth = 6;
  pen.beginPath();
  pen.arc(-72, -72, 13, 0.3, 2.6);
  pen.stroke();

  // The way of the air through nose, mouth and throat.
  pen.fillStyle = '#a8485f';
  pen.beginPath();
  pen.moveTo(-120, 2);
  pen.bezierCurveTo(-90, -34, -20, -44, 40, -34);
  pen.quadraticCurveTo(92, -20, 92, 40);
  pen.lineTo(70, 30);
  pen.quadraticCurveTo(56, -8, 0, -12);
  pen.quadraticCurveTo(-70, -8, -108, 6);
  pen.closePath();
  pen.fill();
  pen.fillStyle = '#7d2036';
  pen.beginPath();
  pen.moveTo(-116 - pout, 32);
  pen.lineTo(-84, 26);
  pen.quadraticCurveTo(-60, 2, -10, 2);
  pen.quadraticCurveTo(40, 2, 62, 26);
  pen.lineTo(92, 34);
  pen.lineTo(92, 196);
  pen.lineTo(46, 196);
  pen.lineTo(30, 116);
  pen.lineTo(-70, 78 + jaw);
  pen.lineTo(-116 - pout, 36 + jaw);
  pen.closePath();
  pen.fill();

  // The soft end of the palate hangs down when the air goes through the nose.
  pen.strokeStyle = '#ffb39c';
  pen.lineWidth = 13;
  pen.beginPath();
  pen.moveTo(44, 4);
  pen.quadraticCurveTo(66, 10, between(86, 66, nose), between(18, 44, nose));
  pen.stroke();

  const floor = 74 + jaw * 0.7;
  const height = (x: number, roof: number, part: number): Point => [x, between(floor, roof, part)];
  const end: Point =
    out > 0 ? [between(-66, -118, out), between(44, 38 + jaw * 0.45, out)] : height(-74, 26, tip);
  pen.fillStyle = '#ff92a6';
  pen.strokeStyle = '#e0607c';
  pen.lineWidth = 4;
  pen.beginPath();
  through(pen, [
    ...([
      [74, 196],
      [80, 110],
      height(50, 16, back),
      height(4, 2, middle),
      height(-40, 10, front),
    ] as Point[]),
    ...([
      end,
      [end[0] - 2, end[1] + 13],
      [-50, floor + 10],
      [-14, floor + 26],
      [34, 150],
      [40, 196],
    ] as Point[]),
  ]);
  pen.closePath();
  pen.fill();
  pen.stroke();

  tooth(pen, -92, 18, 24);
  tooth(pen, -90, 72 + jaw - 22, 22);

  pen.fillStyle = '#f0718a';
  lip(pen, -110 - pout, 22, 15);
  lip(pen, between(-108 - pout, -98, bite), between(50 + jaw, 48, bite), 16);

  if (!isHeard) return;
  const way: Point[] =
    nose > 0.5
      ? [
          [82, 180],
          [84, 60],
          [78, 0],
          [10, -28],
          [-80, -14],
          [-120, 6],
          [-150, 40],
        ]
      : [
          [82, 180],
          [80, 60],
          [40, 14],
          [-20, 12],
          [-70, 30],
          [-120, 36 + jaw / 2],
          [-180, 40 + jaw / 2],
        ];
  air(pen, way, time);
  if (voice > 0.5) sound(pen, time);
}

function tooth(pen: SKRSContext2D, x: number, y: number, high: number) {
  pen.fillStyle = '#ffffff';
  pen.beginPath();
  pen.roundRect(x - 6, y, 13, high, 5);
  pen.fill();
}

function lip(pen: SKRSContext2D, x: number, y: number, r: number) {
  pen.beginPath();
  pen.ellipse(x, y, r * 0.9, r, 0, 0, 7);
  pen.fill();
}

/** Bubbles on their way out. */
function air(pen: SKRSContext2D, way: Point[], time: number) {
  pen.fillStyle = '#d9f6ff';
  for (let i = 0; i < 7; i++) {
    const at = ((i / 7 + time * 0.9) % 1) * (way.length - 1);
    const [[x, y], [nextX, nextY]] = [way[Math.floor(at)], way[Math.floor(at) + 1]];
    pen.beginPath();
    pen.arc(between(x, nextX, at % 1), between(y, nextY, at % 1), 6, 0, 7);
    pen.fill();
  }
}

/** The voice trembles in the throat. */
function sound(pen: SKRSContext2D, time: number) {
  pen.strokeStyle = '#ff9a1f';
  pen.lineWidth = 5;
  for (const i of [0, 1, 2]) {
    pen.globalAlpha = 1 - ((time * 2 + i / 3) % 1);
    pen.beginPath();
    pen.arc(66, 172, 12 + 34 * ((time * 2 + i / 3) % 1), 0, 7);
    pen.stroke();
  }
  pen.globalAlpha = 1;
}
