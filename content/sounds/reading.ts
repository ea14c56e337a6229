import { synthesizeAs, type Voice } from './synthesizer';

/** A word as it is read, or two little ones: "of the". */
export interface ReadWord {
  /** Of phonetics, most of them as lessons have them. */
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
/** Signs of the synthesiser that lessons write in another way, whatever the accent. It runs some sounds together. */
const AS_IN_LESSONS: Record<string, string> = {
  ɹ: 'r',
  ɛ: 'e',
  ɐ: 'ə',
  ᵻ: 'ɪ',
  oʊ: 'əʊ',
  ɾ: 't',
  ʔ: 't',
  əl: 'ə l',
  n̩: 'ə n',
  aɪə: 'aɪ ə',
  aɪɚ: 'aɪ ɚ',
  aʊə: 'aʊ ə',
  ɑːɹ: 'ɑː r',
  ɔːɹ: 'ɔː r',
  ɛɹ: 'e r',
  ʊɹ: 'ʊ r',
};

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
    .map(({ at, signs }, i) => {
      const letters = lettersAt(written, at, words[i + 1]?.at);
      const rests = PAUSE.test(written.slice(at, words[i + 1]?.at));
      return { signs: withoutLinks(signs, letters), letters, rests };
    })
    .filter(({ signs }) => signs.length);
}

/** Britons link vowels with an r even where nobody writes one: "drawing", "Mia is", "see-saw is". Lessons don't. */
function withoutLinks(signs: string[], letters: string) {
  const hasAw = /aw[^r]*$/.test(letters);
  // The letters of a number aren't known, so it keeps what it has.
  const endsInR = /(^|rh?e?)$/.test(letters);
  return signs.filter((sign, i) => {
    const isLink = i === signs.length - 1 ? !endsInR : hasAw && signs[i - 1]?.endsWith('ɔː');
    return sign !== 'r' || !isLink;
  });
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
        if (sign) words.at(-1)?.signs.push(...asInLessons(sign));
      }
      return false;
    });
    return words;
  });

/** The stress stays before the first of several. */
const asInLessons = (sign: string) =>
  sign.replace(/[^ˈˌ]+/, (plain) => AS_IN_LESSONS[plain] ?? plain).split(' ');

function lettersAt(written: string, from: number, to?: number) {
  // Of "too much" and "it is.", the second word is told to begin within the first.
  if ([from, to ?? 0].some((at) => /[a-z]/.test(written.charAt(at - 1)))) return '';
  const [letters] = /^([\p{Script=Latin}' ]|\b-\b)*/u.exec(written.slice(from, to)) ?? [''];
  return letters.trim();
}

/** How a voice says a text: words stand apart, and their sounds between "_". */
export const transcribe = async (text: string, voice: Voice) =>
  (await read(text, voice)).map(({ signs }) => signs.join('_')).join(' ');
