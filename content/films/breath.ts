import type { SKRSContext2D } from '@napi-rs/canvas';
import { between } from './faceSide';
import type { Mouth } from './mouths';
import type { Point } from './strokes';

/** The way that the air takes through the head of `faceSide`, and the voice in it. */
export function breath(pen: SKRSContext2D, { open, nose, voice }: Mouth, time: number) {
  const lips = 38 + open * 22;
  const throat: Point[] = [
    [82, 180],
    [82, 60],
  ];
  air(
    pen,
    nose > 0.5
      ? [...throat, [78, 0], [10, -22], [-80, -16], [-128, -6], [-160, 34]]
      : [...throat, [40, 14], [-20, 12], [-70, 30], [-120, lips], [-180, lips + 4]],
    time,
  );
  if (voice > 0.5) sound(pen, time);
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
