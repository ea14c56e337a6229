import type { SoundSplit } from '../../src/core/state/LoadedTables';
import { tryOutWords, words } from '../words';
import { composeTiles } from '../words/compose';
import { isVowel, splitSymbols } from '../words/phonetics';
import { partSounds } from '../words/sounds';
import type { Sound, Word } from '../words/Word';

const all = (): Word[] => [...words, ...tryOutWords];

const byWord = <T>(list: Word[], tell: (word: Word) => T): Record<string, T> =>
  Object.fromEntries(list.map((word) => [word.word, tell(word)]));

/** The four pieces of the chunk quiz: the word's own in order, then pieces that lead nowhere. */
export const chunkTiles = () => byWord(all(), composeTiles);

/** Letters to paint: red for vowels, amber for consonants that run into each other, as in "fri" of Africa. */
export const letterMarks = () =>
  byWord(all(), (word) => [
    placesOf(word.sounds.filter((sound) => isVowel(sound.uk))),
    placesOf(blends(word)),
  ]);

const placesOf = (sounds: Sound[]): number[] => sounds.flatMap((sound) => sound.at).sort((a, b) => a - b);

function blends(word: Word): Sound[] {
  const partEnds = word.parts.map((_, index) => word.parts.slice(0, index + 1).join('').length);
  const partOf = (sound: Sound) => partEnds.findIndex((end) => sound.at[0] < end);
  const isConsonant = (sound: Sound | undefined) => sound?.uk && !isVowel(sound.uk);
  const spoken = word.sounds.filter((sound) => sound.uk);
  return spoken.filter((sound, index) =>
    [spoken[index - 1], spoken[index + 1]].some(
      (next) => isConsonant(sound) && isConsonant(next) && partOf(next) === partOf(sound),
    ),
  );
}

/** Sound type of the letters and symbols of a word, in the names that the word search colours. */
function typeOf(letters: string, symbol: string): string {
  if (letters === ' ') return '空';
  if (!symbol) return '省略音';
  if (letters.length > 1) return '组合音';
  return isVowel(symbol) ? '元音' : '辅音';
}

/** Letter groups from left to right; the later letter of a split vowel stands alone and silent. */
function letterGroups(word: Word, accent: 'uk' | 'us'): { letters: string; symbol: string }[] {
  const groups = word.sounds.flatMap((sound) => {
    const apart = sound.letters.includes('_');
    const first = apart ? [sound.at[0]] : sound.at;
    const rest = apart ? sound.at.slice(1).map((at) => ({ at, letters: word.word[at], symbol: '' })) : [];
    return [
      { at: first[0], letters: first.map((at) => word.word[at]).join(''), symbol: sound[accent] },
      ...rest,
    ];
  });
  const blanks = [...word.word].flatMap((letter, at) =>
    letter === ' ' ? [{ at, letters: ' ', symbol: '' }] : [],
  );
  return [...groups, ...blanks].sort((a, b) => a.at - b.at);
}

/** Letters and symbols of a word with their sound types, for both accents. */
export const soundColours = (): Record<string, SoundSplit> =>
  byWord(all(), (word) => {
    const [uk, us] = [accentColours(word, 'uk'), accentColours(word, 'us')];
    return {
      word: word.word,
      split_spell_en: uk.letters,
      split_type_en: uk.letterTypes,
      symbol_spell_en: uk.symbols,
      symbol_type_en: uk.symbolTypes,
      split_spell_us: us.letters,
      split_type_us: us.letterTypes,
      symbol_spell_us: us.symbols,
      symbol_type_us: us.symbolTypes,
    };
  });

function accentColours(word: Word, accent: 'uk' | 'us') {
  const groups = letterGroups(word, accent);
  const symbols = groups.flatMap(({ symbol }) => splitSymbols(symbol) ?? []);
  return {
    letters: groups.map(({ letters }) => letters).join('+'),
    letterTypes: groups.map(({ letters, symbol }) => typeOf(letters, symbol)).join('+'),
    symbols: symbols.join('+'),
    symbolTypes: symbols.map((symbol) => (isVowel(symbol) ? '元音' : '辅音')).join('+'),
  };
}

/** Names of the part voices of a word, joined by "-"; a phrase is spoken whole. */
export const partVoices = (): Record<string, string> => ({
  ...byWord(
    all().filter((word) => word.word.includes(' ')),
    (word) => word.word,
  ),
  ...Object.fromEntries(
    [...partSounds()].map(([word, parts]) => [word.word, parts.map((part) => part.name).join('-')]),
  ),
});
