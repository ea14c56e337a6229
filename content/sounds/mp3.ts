import { createMp3Encoder } from 'wasm-media-encoders';

const SAMPLES = 576;
/** Samples of silence that the encoder puts before the sound. */
const DELAY = 576;
const KILOBITS = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

/** One channel at 22050 or 24000 samples a second. `quality` goes from 0, the best, to 9, the smallest. */
export async function encode(sound: Float32Array, rate: number, quality = 4) {
  encoder ??= createMp3Encoder();
  const mp3 = await encoder;
  mp3.configure({ sampleRate: rate, channels: 1, vbrQuality: quality });
  // The encoder reuses its memory.
  const pieces = [Buffer.from(mp3.encode([sound])), Buffer.from(mp3.finalize())];
  const file = Buffer.concat(pieces);
  return Buffer.concat([header(file, sound.length, rate), file]);
}

/** A first frame that says how much silence surrounds the sound: players cut it off, so that loops have no gap. */
function header(file: Buffer, samples: number, rate: number) {
  const frames = countFrames(file, rate);
  const frame = Buffer.alloc(frameLength(32, rate));
  file.copy(frame, 0, 0, 4);
  frame[2] = (KILOBITS.indexOf(32) << 4) | (file[2] & 0x0c);
  frame.write('Info', 13, 'latin1');
  frame.writeUInt32BE(3, 17);
  frame.writeUInt32BE(frames, 21);
  frame.writeUInt32BE(file.length + frame.length, 25);
  frame.write('LAME3.100', 29, 'latin1');
  const padding = frames * SAMPLES - DELAY - samples;
  frame.writeUIntBE((DELAY << 12) | padding, 50, 3);
  return frame;
}

const frameLength = (kilobits: number, rate: number) => Math.floor((72_000 * kilobits) / rate);

function countFrames(file: Buffer, rate: number) {
  let count = 0;
  for (let at = 0; at < file.length; count++) {
    const padded = (file[at + 2] >> 1) & 1;
    at += frameLength(KILOBITS[file[at + 2] >> 4], rate) + padded;
  }
  return count;
}
