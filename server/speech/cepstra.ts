import { BANDS, LIFTER, SIZE } from './model';

/** What makes the numbers of a spectrum's shape: the first is its loudness. */
const shapes = Array.from({ length: SIZE }, (_, k) =>
  Float32Array.from(
    { length: BANDS },
    (_, band) =>
      Math.cos((Math.PI * k * (band + 0.5)) / BANDS) *
      Math.sqrt((k ? 2 : 1) / BANDS) *
      (1 + (LIFTER / 2) * Math.sin((Math.PI * k) / LIFTER)),
  ),
);

/**
 * How voices sound on the whole; the loudness is told from the loud moments. A short word holds too few sounds to tell
 * from it alone what belongs to the microphone.
 */
const USUAL_VOICE = [-22.5, 0.2, 3, 16.3, -0.4, -0.4, 1.7, -8.2, -2.4, -2.8, 7.6, -1.5, 1.7];
/** How much the usual sound counts, in frames. */
const TRUST = 60;

const mean = (frames: Float32Array[], k: number) =>
  frames.reduce((sum, frame) => sum + frame[k], 0) / frames.length;

/**
 * What the phones are told by: the shape of each frame less that of the whole, how it changes, and how that change
 * changes.
 */
export function cepstra(bands: Float32Array[]) {
  const frames = bands.map((frame) => {
    const levels = frame.map(Math.log);
    return Float32Array.from(shapes, (shape) => shape.reduce((sum, value, i) => sum + value * levels[i], 0));
  });
  const [loud] = frames
    .map(([loudness]) => loudness)
    .sort((a, b) => b - a)
    .slice(frames.length / 10);
  const whole = USUAL_VOICE.map((usual, k) => {
    const expected = k ? usual : usual + loud;
    return (frames.length * mean(frames, k) + TRUST * expected) / (frames.length + TRUST);
  });
  const at = (i: number) => frames[Math.min(Math.max(i, 0), frames.length - 1)];
  return frames.map((frame, t) => {
    const all = new Float32Array(3 * SIZE);
    for (let k = 0; k < SIZE; k++) {
      all[k] = frame[k] - whole[k];
      all[SIZE + k] = at(t + 2)[k] - at(t - 2)[k];
      all[2 * SIZE + k] = at(t + 3)[k] - at(t - 1)[k] - at(t + 1)[k] + at(t - 3)[k];
    }
    return all;
  });
}
