import { GameDataController } from '../../../core/controller/GameDataController';
import type { WordDetail } from '../../../core/wordRecords';
import type { SoundChunk } from '../../../net/protocol/dictionary';

/** One spelling part of a word. Equal parts are counted, as they may sound different: 2 for the second one. */
export interface SpellingPart {
  word: string;
  extraIdx?: number;
}

/** Letters that make one sound. */
export interface LetterSound {
  /** The letters as children read them; "a_e" when they stand apart. */
  letter: string;
  /** Without slashes; empty for silent letters. */
  symbol: string;
  /** Places of the letters in the word. */
  position: number[];
  colorData?: ReturnType<typeof GameDataController.getPhonicsColorData> & { isdouble?: 0 | 1 };
}

/** What one letter tile of the word shows. */
export interface WordRun {
  word: string;
  symbol: string;
  letter?: string;
  colorType: number;
  /** The place in the word of its last letter. */
  charIdx?: number;
}

export const PLAIN = '#434343';
/** Letters whose sound nobody knows, and blanks. */
const UNKNOWN = 99;

export const withoutSlashes = (symbol: string) => symbol.replaceAll('/', '');

export function spellingParts({ Word, Phonic }: Pick<WordDetail, 'Word' | 'Phonic'>): SpellingPart[] {
  const seen = new Map<string, number>();
  return (Phonic || Word).split('·').map((word) => {
    const count = (seen.get(word) ?? 0) + 1;
    seen.set(word, count);
    return count > 1 ? { word, extraIdx: count } : { word };
  });
}

/** Blanks belong to no sound. */
export function letterSounds(word: string, chunks: readonly SoundChunk[]): LetterSound[] {
  return chunks.map(({ sound, position: places }) => {
    const symbol = withoutSlashes(sound.split('_')[0]);
    const together = places.every((place, i) => !i || place === places[i - 1] + 1);
    const position = places.filter((place) => word[place] && word[place] !== ' ');
    const letter = position.map((place) => word[place]).join(together ? '' : '_');
    return { letter, symbol, position, colorData: GameDataController.getPhonicsColorData(letter, symbol) };
  });
}

/** The tiles of each part: one for each sound, so that every sound has letters of its own to light up. */
export function coloredRuns(parts: readonly SpellingPart[], sounds: readonly LetterSound[]): WordRun[][] {
  const soundAt = new Map(sounds.flatMap((sound) => sound.position.map((place) => [place, sound])));
  let at = 0;
  return parts.map(({ word }) => {
    const runs: (WordRun & { sound?: LetterSound })[] = [];
    for (const char of word) {
      const sound = soundAt.get(at);
      const last = runs[runs.length - 1];
      if (last && last.sound === sound && (char === ' ') === (last.word === ' ')) {
        last.word += char;
        last.charIdx = at;
      } else
        runs.push({
          word: char,
          symbol: sound?.symbol ?? ' ',
          letter: sound?.letter ?? ' ',
          colorType: sound?.colorData?.colorType ?? UNKNOWN,
          charIdx: at,
          sound,
        });
      at++;
    }
    return runs.map(({ sound: _, ...run }) => run);
  });
}
