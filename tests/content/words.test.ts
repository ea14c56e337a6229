/*
 * Checks the word lists, the levels cut from them and the pages made from the dictionary against
 * the real content, so a change to the content can fail here without any change to code. Many
 * tests gather the words or levels that break a rule and expect that list to be empty, so a
 * failure names them. Several compare words as objects, by `===`, `Set` or `indexOf`, and so need
 * lists, levels and `findWord` to hand out the same objects, not equal copies. The first test
 * replaces the random source that all code shares and resets it before it judges.
 */
import { describe, expect, it } from 'vitest';
import { lessonUnits, tryOutWords, type Word, words } from '../../content/words';
import { exerciseSlips } from '../../content/words/exerciseSlips';
import { findWord } from '../../content/words/findWord';
import { islandWords, levelCount, levelTheme, levelType, levelUnits } from '../../content/words/levels';
import { nearWords } from '../../content/words/near';
import { dictionary, unitWord, wordPage } from '../../content/words/records';
import { lastLevelOf } from '../../src/core/rules/islandProgress';
import { meaningOptions } from '../../src/features/wordModes/meaning/meaningOptions';
import { chance } from '../support/chance';
import { setRandom } from '../support/engine';
import { inEnglish } from '../support/slips';

/**
 * The try-out words join in only where transcriptions are checked; the other tests look at `words`
 * or at what is built from it.
 */
const all = [...words, ...tryOutWords];
/** The words for which a rule does not hold: a failure names them. */
const failing = (list: Word[], holds: (word: Word) => boolean) =>
  list.filter((word) => !holds(word)).map(({ word }) => word);

describe('word list', () => {
  // Whoever has met just one of the offered meanings can pick it without knowing the word. The
  // test walks through the lessons in order and counts the questions where this happens.
  it('gives no answer away to who has only seen the meanings before', () => {
    setRandom(chance(1));
    // `met` grows from unit to unit, so the order of `lessonUnits` matters. The meanings of a unit
    // go in before its questions are built, so they count as met too.
    const met = new Set<string>();
    const givenAway = lessonUnits.flatMap(({ words: unit }) => {
      for (const { cn } of unit) met.add(cn);
      return unit.map(unitWord).filter(({ word, Cn, options }) => {
        const offer = meaningOptions({ word, meaning: Cn, symbol: '' }, options);
        return offer.options.filter((option) => met.has(option.Cn)).length === 1;
      });
    });
    // The reset comes before the expectation: a failed limit throws, and later tests would
    // otherwise go on with the replaced source.
    setRandom();
    // One word in twenty may slip through: with 1000 words, 50 such questions pass and 51 fail.
    expect(givenAway.length / words.length).toBeLessThanOrEqual(0.05);
  });

  it('offers no meaning that fits as well', () => {
    const beside = ['finally', 'evidence', 'pipe'].map((text) =>
      nearWords(words.find(({ word }) => word === text) as Word).map(({ cn }) => cn),
    );
    // The class in brackets matches any one of the three characters, and the meanings of all three
    // words lie in one flat list. So each character is banned beside each of the words, not just
    // beside its own.
    expect(beside.flat().filter((meaning) => /[最证管]/.test(meaning))).toEqual([]);
  });

  it.each([
    ['a word can be composed in more than one way', { word: 'mmm', chunks: ['m', 'mm'] }, 'its pieces m+mm'],
    ['a word has a capital that its sentence lacks', { word: 'Hat' }, 'is "hat" in its sentence'],
  ])('has a slip where %s', (_, change, fault) => {
    // `change` is spread last, so a row can override what the first word of the list brings along.
    // The sentence holds "hat" in small letters, which is what the row with "Hat" trips over;
    // "mmm" can be laid as m+mm or as mm+m.
    const word = { ...words[0], say: [{ en: 'A hat!', cn: '一顶帽子！' }], ...change };
    const slips = exerciseSlips([{ file: 'a.txt', line: 1, name: word.word, word }]);
    // The expected list has one entry, so a second slip in the same word would fail the test as
    // well.
    expect(slips.map(inEnglish)).toEqual([expect.stringContaining(`${word.word}: ${fault}`)]);
  });

  it('fills every level of every island and book', () => {
    // Islands and levels count from 1, the indexes of `Array.from` from 0, hence the added ones.
    // The result is a flat list of pairs from [1, 1] up to the last level of place 10.
    const places = Array.from({ length: 10 }, (_, island) =>
      Array.from({ length: levelCount(island + 1) }, (_, level) => [island + 1, level + 1]),
    ).flat();
    // Smallest unit by level type: three options, six pairs, and ten words for the card of the last level.
    const thin = places.filter(([island, level]) =>
      levelUnits(island, level).some((unit) => new Set(unit).size < [3, 6, 10][levelType(island, level)]),
    );
    // The `Set` counts a word once however often it stands in a unit, so repeats cannot fill a
    // unit up. The level type picks the minimum: a unit of type 1 with seven entries but five
    // different words is too thin.
    expect(thin).toEqual([]);
    const ends = Array.from({ length: 10 }, (_, i) => i + 1);
    // The rule in `src` and the word content each tell how many levels a place has. They must
    // agree for all ten.
    expect(ends.map(lastLevelOf)).toEqual(ends.map(levelCount));
    const taught = [1, 2, 3, 4, 5, 6].flatMap(islandWords);
    // No word may be taught twice on islands 1 to 6: a repeat would make the set smaller than the
    // list.
    expect(new Set(taught).size).toBe(taught.length);
    expect(levelUnits(1, 1).map((unit) => unit.length)).toEqual([4, 4]);
  });

  it('keeps to one theme in each level of the deep sea', () => {
    const levels = [7, 8, 9, 10].flatMap((book) =>
      Array.from({ length: levelCount(book) }, (_, i) => [book, i + 1] as const),
    );
    // Fixes the sum of the four books, 196 levels, not the size of each. It also keeps the next
    // check from passing on an empty list.
    expect(levels).toHaveLength(39 + 69 + 40 + 48);
    // A size other than 1 also catches a level without words, whose set of themes is empty.
    const mixed = levels.filter(
      ([book, level]) =>
        new Set(levelUnits(book, level).flatMap((unit) => unit.map(({ group }) => group))).size !== 1,
    );
    expect(mixed).toEqual([]);
    expect(levelTheme(7, 1)).toBe('动物');
  });

  it('grows harder from book to book of the deep sea, and is never as easy as the first islands', () => {
    // For each book, the places its words have in `words`. `flat(2)` takes away levels and units.
    // The list is read as going from easy to hard, so a place stands for difficulty.
    const asked = [7, 8, 9, 10].map((book) =>
      Array.from({ length: levelCount(book) }, (_, i) => levelUnits(book, i + 1))
        .flat(2)
        .map((word) => words.indexOf(word)),
    );
    const spans = asked.flatMap((places) => [Math.min(...places), Math.max(...places)]);
    // The spans lie in a row as first and last place of each book, so being sorted means that no
    // book begins before the one before it ends. 700, 900, 901, 1200 passes; 700, 900, 850, 1200
    // does not.
    expect(spans).toEqual(spans.toSorted((a, b) => a - b));
    expect(spans[0]).toBeGreaterThanOrEqual([1, 2, 3].flatMap(islandWords).length);
  });

  it('is large enough for tests and classes', () => {
    const sizesBy = (key: 'stage' | 'group') => {
      const kinds = new Set(words.map((word) => word[key]));
      return [...kinds].map((kind) => words.filter((word) => word[key] === kind).length);
    };
    expect(sizesBy('stage')).toHaveLength(3);
    expect(Math.min(...sizesBy('stage'))).toBeGreaterThanOrEqual(80);
    expect(Math.min(...sizesBy('group'))).toBeGreaterThanOrEqual(8);
  });
});

describe('word page', () => {
  it('finds the sounds of a word in its transcription, one after the other', () => {
    // What the symbol line leaves over as plain characters may only be stress marks and blanks.
    const isReadable = ({ word }: Word) => {
      // `phonetics` is JSON inside a JSON text and needs two passes. For a word without a record
      // the fallback gives the text [] first, then an empty list, which equals the empty
      // transcription.
      const { phonetics, phonetic_us } = dictionary(word) ?? { phonetics: '"[]"', phonetic_us: '' };
      const sounds: { sound: string }[] = JSON.parse(JSON.parse(phonetics));
      return phonetic_us.replace(/[ˈ ]/g, '') === sounds.map(({ sound }) => sound).join('');
    };
    expect(failing(all, isReadable)).toEqual([]);
  });

  it('shows only boxes that have something to tell', () => {
    expect(dictionary('mouse')).toMatchObject({
      cn: 'n. 老鼠 n. 鼠标',
      word_transform: [{ pos: '复数', word: 'mice' }],
    });
    expect(dictionary('mouse')).not.toHaveProperty('antonyms');
    // An unknown word still gets a page, with an empty `Word`, so a caller can read it without a
    // check.
    expect(wordPage('nosuchword').Word).toBe('');
  });

  it('tells of each word as in its lesson', () => {
    // Compares the object itself. Of two entries with the same spelling, only one could be found,
    // and the other would be named here.
    expect(failing(words, (word) => findWord(word.word) === word)).toEqual([]);
  });

  it.each(['synonyms', 'antonyms'] as const)('leads from a word to its %s, and back', (kind) => {
    const named = new Map(
      words.map(({ word }) => [word, (dictionary(word)?.[kind] ?? []).flatMap((group) => group.word)]),
    );
    // `=== false` is deliberate: for a related word that has no entry in `words` the lookup gives
    // undefined, and no way back is asked of it.
    const oneWay = [...named].flatMap(([word, others]) =>
      others.filter((other) => named.get(other)?.includes(word) === false).map((other) => [word, other]),
    );
    expect(oneWay).toEqual([]);
  });

  it('tells what opposites mean', () => {
    expect(dictionary('agree')?.antonyms).toEqual([{ cn: '同意', word: ['disagree'], meanings: ['不同意'] }]);
    expect(dictionary('disagree')?.antonyms).toEqual([{ cn: '不同意', word: ['agree'], meanings: ['同意'] }]);
  });

  it('tells related words by the meaning that they share', () => {
    expect(dictionary('angry')?.synonyms).toEqual([{ cn: '生气的', word: ['mad'], meanings: ['恼火的'] }]);
    expect(dictionary('rubber')?.synonyms).toEqual([{ cn: '橡皮', word: ['eraser'], meanings: ['橡皮'] }]);
    expect(dictionary('mend')?.synonyms).toMatchObject([{ word: ['fix'], meanings: ['修理'] }]);
    // Each sense of a word has its own group: "new" is the opposite of one meaning of "old",
    // "young" of the other.
    expect(dictionary('old')?.antonyms).toEqual([
      { cn: '旧的', word: ['new'], meanings: ['新的'] },
      { cn: '老的', word: ['young'], meanings: ['年轻的'] },
    ]);
  });

  it('joins words by parts of the same sense, not of the same letters', () => {
    // With the defaults, a missing record shows as a failed expectation below instead of an error
    // while reading.
    const { wisdom = [], derivative_tree: trees = [] } = dictionary('visitor') ?? {};
    const family = wisdom.flatMap(({ wordAffixInfoList }) => wordAffixInfoList.map(({ word }) => word));
    // "actor" ends in the same part as "visitor", with the same sense; "sensor" shares only the
    // letters.
    expect(family).toContain('actor');
    expect(family).not.toContain('sensor');
    expect(trees.map(({ word }) => word)).toEqual(['<b>visit</b>']);
    // An empty list is asked for, not undefined, so both parts must have a record of their own.
    for (const part of ['or', 'phone']) expect(dictionary(part)?.derivative_tree).toEqual([]);
    // A heading is the meaning of a part, not its spelling: "timetable" leads to the 表格 of "table"
    // and leaves out 桌子.
    const headings = (word: string) => dictionary(word)?.derivative_tree.map(({ meanCn }) => meanCn);
    expect(headings('table')).toEqual(['桌子', '表格']);
    expect(headings('timetable')).toEqual(['时间', '表格']);
    expect(dictionary('training')?.derivative_tree[0]).toMatchObject({ character: 'v.', meanCn: '训练' });
    expect(dictionary('sun')?.derivative_tree[0].child?.map(({ word }) => word)).toContain('<b>Sun</b>day');
  });
});
