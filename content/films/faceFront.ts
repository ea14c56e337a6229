/*
 * Draws a child's face from the front in two parts: a fixed drawing without a mouth, and a mouth
 * painted over it from numbers that change with the sounds. The mouth is built in layers, where
 * the order matters: lips, dark opening, tongue and teeth clipped to it, then whatever sticks out.
 * The colours and the line style are shared with the head seen from the side.
 */
import type { SKRSContext2D } from '@napi-rs/canvas';
import { both, type Drawing, drawing, fade, glow, group, tag } from '../art/drawing';
import { EYE } from '../skeletons/faces';
import type { Mouth } from './mouths';

export const SKIN = ['#ffeadb', '#ffd0b0'];
export const HAIR = ['#a8704a', '#7a4a2e'];
export const line = (width: number, stroke: string) => ({
  fill: 'none',
  stroke,
  'stroke-width': width,
  'stroke-linecap': 'round',
});

/** How wide and high faces are drawn. */
export const FACE = 400;

/** A child's face without its mouth. */
export const faceFront = (): Drawing =>
  drawing(
    FACE,
    FACE,
    group(
      { x: 200, y: 206 },
      both((side) => tag('circle', { cx: side * 158, cy: -92, r: 40, fill: fade(HAIR) })),
      both((side) => tag('circle', { cx: side * 132, cy: -106, r: 15, fill: '#ff6f8e' })),
      tag('ellipse', { cy: -40, rx: 160, ry: 148, fill: HAIR[1] }),
      both((side) => tag('ellipse', { cx: side * 162, cy: 6, rx: 20, ry: 27, fill: SKIN[1] })),
      tag('path', {
        d: 'M0 -150 C100 -150 158 -92 160 -6 C164 96 104 178 0 178 C-104 178 -164 96 -160 -6 C-158 -92 -100 -150 0 -150 Z',
        fill: fade(SKIN),
      }),
      both((side) =>
        tag('ellipse', { cx: side * 116, cy: 42, rx: 36, ry: 26, fill: glow(['#ff7f8c/.6', '#ff7f8c/0']) }),
      ),
      tag('path', {
        d: 'M-162 0 C-172 -130 -84 -186 0 -186 C84 -186 172 -130 162 0 C150 -52 128 -84 98 -100 C50 -78 -14 -82 -50 -118 C-78 -96 -140 -76 -162 0 Z',
        fill: fade(HAIR),
      }),
      both((side) => group({ x: side * 66, y: -30, scale: 30 }, EYE.open('#8a5a30', side))),
      both((side) =>
        tag('path', { d: `M${side * 46} -76 Q${side * 66} -88 ${side * 88} -74`, ...line(7, HAIR[1]) }),
      ),
      tag('path', { d: 'M-8 12 Q0 20 8 12', ...line(6, '#e79d80') }),
    ),
  );

const HALF = 72;
const HIGH = 100;

/** The mouth of that face, from the front. */
export function mouthFront(pen: SKRSContext2D, { open, wide, upper, lower, front, tip, out, bite }: Mouth) {
  // The pen has to start at the centre of the face. It is moved here and not moved back, so the
  // mouth comes last.
  const half = HALF * wide;
  const high = open * HIGH;
  // Lips get thicker only when narrower than usual: `wide` 1 gives 9, 0.5 gives 12.5.
  const lips = 9 + 7 * Math.max(1 - wide, 0);
  // At rest it smiles a little.
  const corner = -8 * wide * (1 - open);
  // The mouth rises as it opens: its origin is 92 below the centre when shut and 64 when `open` is
  // 1.
  pen.translate(0, 92 - high * 0.28);
  // Round lips make a circle.
  const arch = high * (0.42 + 0.7 * Math.max(0.8 - wide, 0));
  const opening = () => {
    pen.beginPath();
    pen.moveTo(-half, corner);
    pen.bezierCurveTo(-half * 0.6, -arch, half * 0.6, -arch, half, corner);
    pen.bezierCurveTo(half * 0.85, high * 1.05, -half * 0.85, high * 1.05, -half, corner);
    pen.closePath();
  };
  opening();
  pen.lineJoin = 'round';
  // Half of the stroke falls inside the outline and is covered by the dark fill, so twice the
  // width leaves `lips` to be seen.
  pen.lineWidth = lips * 2;
  pen.strokeStyle = '#f0718a';
  pen.stroke();
  pen.save();
  opening();
  pen.fillStyle = '#7d2036';
  pen.fill();
  pen.clip();
  const top = -high * 0.4;
  const bottom = high * 0.82;
  // A tongue that is far out is drawn only after the clip ends. Inside, it rises only if tip and
  // front are both above 0.5: with `high` 100 and `tip` 1 its top is at 12 instead of 62.
  if (out < 0.5)
    tongue(
      pen,
      half * 0.66,
      bottom - high * (0.2 + 0.5 * Math.max(tip - 0.5, 0) * 2 * (front > 0.5 ? 1 : 0)),
      bottom + 20,
    );
  // The teeth begin 8 higher and are 8 longer, so their lower edge depends only on `upper`, the
  // opening and `bite`.
  teeth(pen, half, top - 8, upper * Math.min(10 + high * 0.24, 26) + 8 + bite * 12);
  teeth(pen, half * 0.86, bottom + 6 - lower * Math.min(7 + high * 0.3, 20), 40);
  pen.restore();
  // A shut mouth has no opening to see, so a line parts the lips.
  if (!high) {
    pen.beginPath();
    pen.moveTo(-half, corner);
    pen.quadraticCurveTo(0, 9, half, corner);
    pen.lineWidth = 4;
    pen.strokeStyle = '#b33a58';
    pen.stroke();
  }
  // After `restore` nothing is clipped, so this tongue can lie over the lower lip.
  if (out > 0.05) tongue(pen, half * 0.46, top + 18, top + 18 + 40 * out);
}

function tongue(pen: SKRSContext2D, half: number, top: number, bottom: number) {
  pen.beginPath();
  // At least 1 high, however little of the tongue is out.
  pen.roundRect(-half, top, half * 2, Math.max(bottom - top, 1), [
    half * 0.7,
    half * 0.7,
    half * 0.5,
    half * 0.5,
  ]);
  pen.fillStyle = '#ff92a6';
  pen.fill();
  pen.beginPath();
  pen.moveTo(0, top + 8);
  pen.lineTo(0, bottom - 6);
  pen.lineWidth = 3;
  pen.lineCap = 'round';
  pen.strokeStyle = '#e8708a';
  pen.stroke();
}

function teeth(pen: SKRSContext2D, half: number, top: number, high: number) {
  pen.fillStyle = '#ffffff';
  pen.fillRect(-half, top, half * 2, high);
  pen.fillStyle = '#dfe6f2';
  for (const x of [-3, -2, -1, 0, 1, 2, 3]) pen.fillRect(x * 20 - 1, top, 2, high);
}
