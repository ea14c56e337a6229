import type { LevelWord, MeaningOption, Meant, WordChunks, WordDetail } from '../../src/core/wordRecords';
import type { DictionaryEntry } from '../../src/net/protocol/dictionary';
import { words } from '.';
import { composeTiles } from './compose';
import { familiesOf, treesOf } from './families';
import { findWord } from './findWord';
import { allMeanings, nearWords } from './near';
import { splitSymbols } from './phonetics';
import { relatedGroups } from './related';
import { type Sentence, sensesOf, type Word } from './Word';

/** The records in which the game server tells of words. The odd mix of capitals is what the screens read. */

/** Thousands of words are told at once. A record is made the first time, and frozen: it is the same for all. */
function once<Told extends object>(tell: (word: Word) => Told) {
  const told = new Map<Word, Told>();
  return (word: Word): Told => {
    const before = told.get(word);
    if (before) return before;
    const record = Object.freeze(tell(word));
    told.set(word, record);
    return record;
  };
}

const bracket = (symbol: string): string => `[${symbol}]`;
const parts = (word: Word): string => word.parts.join('·');

/** The meanings that meaning mode offers beside the right one. */
const optionsOf = (word: Word): MeaningOption[] =>
  nearWords(word).map(({ cn: Cn, word: En }) => ({ Cn, En }));

/** What a word means, and what would be right as well. */
export function meant(word: Word): Meant {
  const [Cn, ...Also] = allMeanings(word);
  return { Cn, ...(Also.length && { Also }) };
}

/** A word of a unit. */
export const unitWord = once(
  (word) =>
    ({
      word: word.word,
      ...meant(word),
      Symbol: bracket(word.uk),
      SymbolUs: bracket(word.us),
      Phonic: parts(word),
      Syllable: parts(word),
      options: optionsOf(word),
    }) satisfies LevelWord,
);

/** The head of the word page; an unknown word is told by an empty `Word`. */
export function wordPage(text: string) {
  const word = findWord(text);
  return {
    Word: word?.word ?? '',
    Cn: word?.cn ?? '',
    Phonic: word ? parts(word) : '',
    Symbol: word ? bracket(word.uk) : '',
    SymbolUs: word ? bracket(word.us) : '',
    Sentences: word ? sentencesOf(word).map(lineOf) : [],
    Phrases: word?.more.phrases?.map(lineOf) ?? [],
    Ancillary: word?.more.aid ?? '',
    Speech: JSON.stringify(word ? sensesOf(word).map(({ pos, cn }) => ({ sp: pos, tr: cn })) : []),
    Similars: word ? relatedRows(word, 'like') : [],
    Opposites: word ? relatedRows(word, 'opposite') : [],
    Structure: word?.more.root ? { Roots: [{ Name: word.more.root }] } : {},
  } satisfies WordDetail;
}

const lineOf = ({ en: En, cn: Cn }: Sentence) => ({ En, Cn });

const relatedRows = (word: Word, kind: 'like' | 'opposite') =>
  relatedGroups(word, kind).flatMap(({ cn: Of, word: named, meanings }) =>
    named.map((Word, i) => ({ Word, Cn: meanings[i], Of })),
  );

const sentencesOf = ({ say, more }: Word): Sentence[] => (more.apart ? [...say, more.apart] : say);

/** The dictionary boxes of the word page; a box without content stays away. */
export function dictionary(text: string) {
  const word = findWord(text);
  if (!word) return undefined;
  const { forms, phrases, meaning, lookalike, root } = word.more;
  const synonyms = relatedGroups(word, 'like');
  const antonyms = relatedGroups(word, 'opposite');
  return {
    cn: sensesOf(word)
      .map(({ pos, cn }) => `${pos} ${cn}`)
      .join(' '),
    symbol: word.uk,
    symbolus: word.us,
    phonetic_us: word.us,
    symbol_split: word.sounds.flatMap(({ us }) => splitSymbols(us) ?? []).map((symbol) => `/${symbol}/`),
    phonetics: JSON.stringify(
      JSON.stringify(word.sounds.map((sound) => ({ sound: sound.us, position: sound.at }))),
    ),
    ...(root && { cigenzhuji: { explain: root } }),
    wisdom: familiesOf(word, words),
    derivative_tree: treesOf(word, words),
    ...(forms && { word_transform: Object.entries(forms).map(([pos, form]) => ({ pos, word: form })) }),
    ...(phrases && { phrase: { phrases: [{ items: phrases.map((phrase) => markWord(word, phrase)) }] } }),
    ...(meaning && { english_explan: { [word.pos.replace('.', '')]: [meaning] } }),
    ...(synonyms.length && { synonyms }),
    ...(antonyms.length && { antonyms }),
    ...(lookalike && {
      similar_words: known(lookalike).map((each) => ({
        word: each.word,
        character: each.pos,
        meaningCn: each.cn,
      })),
    }),
  } satisfies DictionaryEntry;
}

const known = (list: string[]): Word[] => list.map(findWord).filter((word) => word !== undefined);

const markWord = ({ word }: Word, { en, cn }: Sentence) => ({
  enLabel: en.replace(word, `<b>${word}</b>`),
  meanCn: cn,
});

export const wordChunks = once((word) => {
  const [Opt1, Opt2, Opt3, Opt4] = composeTiles(word);
  const { en, cn } = word.more.apart ?? word.say[0];
  return {
    Word: word.word,
    Opt1,
    Opt2,
    Opt3,
    Opt4,
    OptNum: word.chunks.length,
    Sentence: en,
    SentenceCn: cn,
  } satisfies WordChunks;
});

/** Word and meaning alone, as quizzes, reviews and collections list them. */
export const listedWord = once((word) => ({
  Word: word.word,
  ...meant(word),
  Symbol: bracket(word.uk),
  SymbolUs: bracket(word.us),
}));

/** A word for lists that are practised: sometimes a single word is left. */
export const practisedWord = once((word) => ({ ...listedWord(word), options: optionsOf(word) }));

export const exampleSentence = (word: Word) => ({ Sentence: word.say[0].en, Cn: word.say[0].cn });
