import { synthesizeAs, type Voice } from './synthesizer';

/** A word as it is read, or two little ones: "of the". */
export interface ReadWord {
  /** Of phonetics. */
  signs: string[];
  /** How it is written, where that is known: of sounds it isn't. */
  letters: string;
  /** Whether a pause follows. */
  rests: boolean;
}

/** In words a minute. Nobody listens. */
const FASTEST = 450;
/** Sounds that are written instead of a word. */
const SOUNDS = /\[\[.*?\]\]/g;
const PAUSE = /[-,.;:?!–—]\W*\s/;

/** A lesson first looks whether a text is read as it teaches, and then has it said. */
let lastRead: { text: string; voice: Voice; words: ReadWord[] } | undefined;

/** How a voice reads a text. */
export async function read(text: string, voice: Voice) {
  if (lastRead?.text !== text || lastRead.voice !== voice)
    lastRead = { text, voice, words: await readAnew(text, voice) };
  return lastRead.words;
}

async function readAnew(text: string, voice: Voice): Promise<ReadWord[]> {
  const written = text.toLowerCase().replace(SOUNDS, (sounds) => ' '.repeat(sounds.length));
  const words = await soundsOf(text, voice);
  return words
    .map(({ at, signs }, i) => ({
      signs,
      letters: lettersAt(written, at, words[i + 1]?.at),
      rests: PAUSE.test(written.slice(at, words[i + 1]?.at)),
    }))
    .filter(({ signs }) => signs.length);
}

/** Where each word begins, and its sounds. */
const soundsOf = (text: string, voice: Voice) =>
  synthesizeAs(voice, (speaker) => {
    speaker.set_rate(FASTEST);
    const words: { at: number; signs: string[] }[] = [];
    speaker.synthesize(text, (_, events) => {
      for (const { type, id, text_position: at } of events) {
        if (type === 'word') words.push({ at: at - 1, signs: [] });
        // A long sign is followed by what lies behind it in the memory.
        const [sign] = type === 'phoneme' ? (/[\p{L}\p{M}]+/u.exec(`${id}`) ?? []) : [];
        if (sign) words.at(-1)?.signs.push(sign);
      }
      return false;
    });
    return words;
  });

function lettersAt(written: string, from: number, to?: number) {
  // Of "too much", the second word is told to begin within the first.
  if (/[a-z]/.test(written.charAt(from - 1))) return '';
  const [letters] = /^[a-z' ]*/.exec(written.slice(from, to)) ?? [''];
  return letters.trim();
}

/** How a voice says a text: words stand apart, and their sounds between "_". */
export const transcribe = async (text: string, voice: Voice) =>
  (await read(text, voice)).map(({ signs }) => signs.join('_')).join(' ');
