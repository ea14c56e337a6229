/**
 * Turns recorded samples into a WAV file in memory. `resample` thins them out first, then
 * `encodeWav` writes a head of 44 bytes and behind it the samples, made whole numbers by
 * `wholeOf`.
 */
const HEAD = 44;

interface WavFormat {
  /** Samples a second. */
  rate: number;
  bits: 8 | 16;
}

/** Leaves out samples until there are so few a second. A slower recording stays as it is. */
export function resample(samples: Float32Array, from: number, to: number) {
  if (from <= to) return samples;
  // From 44100 to 16000 the ratio is about 2.76, so samples 0, 2, 5 and 8 are kept.
  const ratio = from / to;
  return Float32Array.from(
    { length: Math.floor(samples.length / ratio) },
    (_, i) => samples[Math.floor(i * ratio)],
  );
}

/** A WAV file of one channel; samples lie between -1 and 1. */
export function encodeWav(samples: Float32Array, { rate, bits }: WavFormat): ArrayBuffer {
  const size = bits / 8;
  const length = samples.length * size;
  const file = new DataView(new ArrayBuffer(HEAD + length));
  const write = (at: number, text: string) => {
    for (let i = 0; i < 4; i++) file.setUint8(at + i, text.charCodeAt(i));
  };
  write(0, 'RIFF');
  // This size leaves out the 8 bytes up to its own end.
  file.setUint32(4, HEAD - 8 + length, true);
  write(8, 'WAVE');
  write(12, 'fmt ');
  file.setUint32(16, 16, true);
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, rate, true);
  file.setUint32(28, rate * size, true);
  file.setUint16(32, size, true);
  file.setUint16(34, bits, true);
  write(36, 'data');
  file.setUint32(40, length, true);
  for (let i = 0; i < samples.length; i++) {
    const sample = wholeOf(samples[i]);
    // WAV keeps 16 bits signed but 8 bits unsigned: -32768 becomes 0, silence 127 and 32767
    // becomes 255.
    if (bits === 16) file.setInt16(HEAD + i * 2, sample, true);
    else file.setUint8(HEAD + i, ((sample + 32768) * 255) / 65535);
  }
  return file.buffer;
}

function wholeOf(sample: number) {
  const inside = Math.max(-1, Math.min(1, sample));
  // 1 must end at 32767, as 32768 would wrap round to -32768 in 16 bits.
  return Math.trunc(inside * (inside < 0 ? 32768 : 32767));
}
