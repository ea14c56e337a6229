import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Pose } from '../../src/engine/skeleton/pose';
import type { Speech } from '../sounds/speaker';

/** Where the mouth of each pet begins, below the middle of its head, and how wide it is. */
const MOUTHS: [name: string, top: number, half: number][] = [
  ['huli', 37, 9],
  ['leidian', 36, 9],
  ['long', 43, 10],
];

const MOMENT = 0.06;

/** How loud the voice is now, from 0 to 1. */
function loudness({ samples, rate }: Speech, time: number) {
  const from = Math.max(Math.floor((time - MOMENT / 2) * rate), 0);
  const part = samples.subarray(from, from + Math.floor(MOMENT * rate));
  const power = part.reduce((sum, value) => sum + value * value, 0) / (part.length || 1);
  return Math.min(Math.sqrt(power) * 6, 1);
}

/** Opens the mouth of a pet as far as its voice is loud. */
export function speakingMouth(
  pen: SKRSContext2D,
  pet: string,
  bones: Map<string, Pose>,
  voice: Speech,
  time: number,
) {
  const head = bones.get('head');
  const [, top, half] = MOUTHS.find(([name]) => pet.startsWith(name)) ?? [];
  if (!head || !top || !half) return;
  const deep = 5 + 17 * loudness(voice, time);
  pen.save();
  pen.transform(head.a, head.b, head.c, head.d, head.tx, head.ty);
  pen.beginPath();
  pen.moveTo(-half, top);
  pen.quadraticCurveTo(0, top + 3.5, half, top);
  pen.bezierCurveTo(half, top + deep * 0.8, half * 0.5, top + deep, 0, top + deep);
  pen.bezierCurveTo(-half * 0.5, top + deep, -half, top + deep * 0.8, -half, top);
  pen.fillStyle = '#a8324e';
  pen.fill();
  pen.clip();
  pen.beginPath();
  pen.ellipse(0, top + deep, half * 0.7, deep * 0.36, 0, 0, 7);
  pen.fillStyle = '#ff8fa0';
  pen.fill();
  pen.restore();
}
