import { powerOf } from './spectrum';

/** So much of the noise stays: nothing at all sounds like no room. */
const REST = 0.1;
/** The share of the time without the reader in which nobody else makes a noise either. */
const QUIET = 0.7;
/** A tenth of a second, at least, tells how a room sounds. */
const FEWEST = 10;

/** The spoken part of a recording without the noise of the room, band by band, as it sounds before and after that part. */
export function withoutNoise(bands: Float32Array[], [from, to]: [number, number]) {
  const around = bands.filter((_, i) => i < from || i >= to);
  const room = around.length < FEWEST ? bands : around;
  const quiet = room.toSorted((a, b) => powerOf(a) - powerOf(b)).slice(0, Math.ceil(QUIET * room.length));
  const noise = bands[0].map((_, band) => quiet.reduce((sum, frame) => sum + frame[band], 0) / quiet.length);
  return bands.slice(from, to).map((frame, i) => {
    // Noise flickers, and what is left of it would sound like a voice.
    const [before, after] = [bands[from + i - 1] ?? frame, bands[from + i + 1] ?? frame];
    return frame.map((value, band) =>
      Math.max((before[band] + value + after[band]) / 3 - noise[band], REST * noise[band]),
    );
  });
}
