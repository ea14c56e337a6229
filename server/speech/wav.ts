/** Sound as 16-bit samples of one channel. */
export interface Sound {
  rate: number;
  samples: Int16Array;
}

/**
 * In seconds: so much of a recording is listened to. The game records words and single sounds for three seconds, and
 * sentences for ten.
 */
export const LONGEST = { word: 4, sentence: 11 };

const HEAD = 44;

export function writeWav({ rate, samples }: Sound) {
  const file = Buffer.alloc(HEAD + samples.length * 2);
  file.write('RIFF', 0, 'latin1');
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8, 'latin1');
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36, 'latin1');
  file.writeUInt32LE(samples.length * 2, 40);
  for (const [i, sample] of samples.entries()) file.writeInt16LE(sample, HEAD + i * 2);
  return file;
}

const FASTEST = 48_000;

/** The page sends no more samples a second. */
const RECORDED = 16_000;

/** A copy of what a file of the page recorder holds for its first seconds. */
export function beginningOf(file: Buffer, seconds: number) {
  if (file.length < HEAD) return Buffer.from(file);
  const samples = seconds * Math.min(file.readUInt32LE(24), RECORDED);
  const beginning = Buffer.from(file.subarray(0, HEAD + 2 * samples));
  if (beginning.length < file.length) {
    beginning.writeUInt32LE(beginning.length - 8, 4);
    beginning.writeUInt32LE(beginning.length - HEAD, 40);
  }
  return beginning;
}

/** Reads what the page recorder makes. Anything else gives nothing. */
export function readWav(file: Buffer): Sound | undefined {
  if (file.length < HEAD || file.toString('latin1', 0, 4) !== 'RIFF') return;
  if (file.toString('latin1', 8, 16) !== 'WAVEfmt ' || file.toString('latin1', 36, 40) !== 'data') return;
  const plain = file.readUInt16LE(20) === 1 && file.readUInt16LE(22) === 1 && file.readUInt16LE(34) === 16;
  const rate = file.readUInt32LE(24);
  const length = file.readUInt32LE(40);
  if (!plain || rate < 8000 || rate > FASTEST || length > file.length - HEAD) return;
  // The file has the samples as the memory has: the lower byte first.
  const samples = new Int16Array(new Uint8Array(file.subarray(HEAD, HEAD + length - (length % 2))).buffer);
  return { rate, samples };
}
