import { BANDS, HIGHEST, HOP, LOWEST, WINDOW } from './model';
import type { Sound } from './wav';

const mel = (hertz: number) => 1127 * Math.log(1 + hertz / 700);
const hertz = (mels: number) => 700 * (Math.exp(mels / 1127) - 1);

type Turns = Record<'cos' | 'sin', Float64Array>;

/** What the transform of so many values turns them by: the same for all frames. */
const turnsOf = (length: number): Turns => {
  const angles = Float64Array.from({ length: length / 2 }, (_, k) => (-2 * Math.PI * k) / length);
  return { cos: angles.map(Math.cos), sin: angles.map(Math.sin) };
};

/** The Fourier transform, in place; the length is a power of two. */
function transform(re: Float64Array, im: Float64Array, turns: Turns) {
  const { length } = re;
  for (let i = 1, j = 0; i < length; i++) {
    let bit = length >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) [re[i], re[j]] = [re[j], re[i]];
  }
  for (let size = 2; size <= length; size *= 2) {
    const half = size / 2;
    for (let k = 0; k < half; k++) {
      const turn = (k * length) / size;
      const [cos, sin] = [turns.cos[turn], turns.sin[turn]];
      for (let at = k; at < length; at += size) {
        const other = at + half;
        const x = re[other] * cos - im[other] * sin;
        const y = re[other] * sin + im[other] * cos;
        re[other] = re[at] - x;
        im[other] = im[at] - y;
        re[at] += x;
        im[at] += y;
      }
    }
  }
}

export interface Spectrum {
  /** The power of each frequency, frame by frame. */
  frames: Float64Array[];
  /** Hertz from one frequency to the next. */
  step: number;
}

export function spectrum({ rate, samples }: Sound): Spectrum {
  const window = Math.round(rate * WINDOW);
  const size = 2 ** Math.ceil(Math.log2(window));
  const shape = Float64Array.from(
    { length: window },
    (_, i) => 0.54 - 0.46 * Math.cos((2 * Math.PI * i) / (window - 1)),
  );
  const turns = turnsOf(size);
  const frames: Float64Array[] = [];
  for (let at = 1; at + window <= samples.length; at = 1 + Math.round(frames.length * HOP * rate)) {
    const re = new Float64Array(size);
    const im = new Float64Array(size);
    for (let i = 0; i < window; i++) re[i] = (samples[at + i] - 0.97 * samples[at + i - 1]) * shape[i];
    transform(re, im, turns);
    frames.push(re.subarray(0, size / 2 + 1).map((x, i) => x * x + im[i] * im[i]));
  }
  return { frames, step: rate / size };
}

/** Whether the highest bands lie beyond what was recorded. */
export const isNarrow = ({ frames, step }: Spectrum) => step * (frames[0]?.length ?? 0) < HIGHEST;

export const powerOf = (frame: Float32Array) => frame.reduce((sum, value) => sum + value);

/**
 * The power in bands as the ear has them. A warp above 1 hears a short throat as if it were longer; its highest bands lie
 * beyond what was recorded, and can be filled like the last one that doesn't.
 */
export function bands({ frames, step }: Spectrum, warp = 1, isFilled = false) {
  const edges = Array.from({ length: BANDS + 2 }, (_, i) => {
    const share = i / (BANDS + 1);
    return (hertz(mel(LOWEST) + share * (mel(HIGHEST) - mel(LOWEST))) * warp) / step;
  });
  const beyond = isFilled ? edges.findIndex((edge) => edge > (frames[0]?.length ?? 0)) : -1;
  const within = beyond < 0 ? BANDS : beyond - 2;
  const filters = Array.from({ length: BANDS }, (_, band) => {
    const [from, middle, to] = edges.slice(band, band + 3);
    const first = Math.ceil(from);
    const shares = Float64Array.from({ length: Math.ceil(to) - first }, (_, i) => {
      const bin = first + i;
      return bin < middle ? (bin - from) / (middle - from) : (to - bin) / (to - middle);
    });
    return { first, shares, width: to - from };
  });
  return frames.map((frame) => {
    const found = Float32Array.from(filters, ({ first, shares, width }) => {
      let sum = 0;
      for (let i = 0; i < shares.length && first + i < frame.length; i++) sum += frame[first + i] * shares[i];
      return (sum * 2) / width / step + 1;
    });
    return within < BANDS ? found.fill(found[within - 1], within) : found;
  });
}
