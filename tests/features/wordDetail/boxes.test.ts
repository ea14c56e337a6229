/*
 * Checks the pure functions that fill the boxes of a word's details: cutting meanings, marking the
 * taught word in a sentence, limiting word families, and storing the order of the boxes. The
 * marking reads a sentence table from GameData, while the order goes through storage and has to
 * survive broken content there.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { gapSentences } from '../../../content/tables/sentences';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { parseMeanings } from '../../../src/features/wordDetail/boxes/parseMeanings';
import { TAUGHT } from '../../../src/features/wordDetail/boxes/rows';
import { sentenceRuns } from '../../../src/features/wordDetail/boxes/sentenceRuns';
import { firstFamilies } from '../../../src/features/wordDetail/column/boxes';
import { loadOrder, saveOrder } from '../../../src/features/wordDetail/column/boxOrder';

it.each([
  ['n. 书 v. 预订', ['n. 书', 'v. 预订']],
  ['跑；adv. 快 adj. 快的', ['跑；', 'adv. 快', 'adj. 快的']],
  ['vt. 使合群 vi. 成群地游', ['vt. 使合群', 'vi. 成群地游']],
  ['prep. 在……里 num. 一 pron. 我', ['prep. 在……里', 'num. 一', 'pron. 我']],
  ['aux. 能 aux. 可以 n. 罐头', ['aux. 能', 'aux. 可以', 'n. 罐头']],
])('cuts "%s" before each part of speech', (text, meanings) => {
  // Longer abbreviations must stay whole although they end like shorter ones: 'adv. 快' is not cut
  // at its 'v.', nor 'pron. 我' at its 'n.'.
  expect(parseMeanings(text)).toEqual(meanings);
});

describe('the taught word in its sentence', () => {
  // Puts the runs in the taught colour between angle brackets, so that a row can show them as
  // text.
  const marked = (word: string, sentence: string) =>
    sentenceRuns(word, sentence)
      .map(({ str, color }) => (color === TAUGHT ? `<${str}>` : str))
      .join('');

  it.each([
    ['cat', 'Cats are soft.', '<Cats> are soft.'],
    ['cat', 'I see a cat.', 'I see a <cat>.'],
    ['go', 'Where did he run?', 'Where did he run?'],
  ])('%s: %s', (word, sentence, text) => {
    expect(marked(word, sentence)).toBe(text);
  });

  it('is marked in both places where it stands apart, but only in that very sentence', () => {
    GameData.SentenceDigConfig = gapSentences();
    const [word, { En }] = Object.entries(GameData.SentenceDigConfig)[0];
    expect(
      marked(word, En)
        .match(/<[^>]+>/g)
        ?.map((part) => part.replace(/[<> ]/g, '').toLowerCase()),
    ).toEqual(word.split(' '));
    // Without the brackets the sentence must be unchanged, so no letter or space was lost in
    // cutting it.
    expect(marked(word, En).replace(/[<>]/g, '')).toBe(En);
    // In any other sentence the same entry is marked as one piece.
    expect(marked(word, `Please ${word} now.`)).toBe(`Please <${word}> now.`);
    // An English word, but no entry of the table.
    expect(marked('constructor', 'A constructor builds.')).toBe('A <constructor> builds.');
  });
});

it.each([
  [[3, 2, 5], 2],
  [[1, 1], 2],
  [[6, 1], 1],
])('of families with %j words it takes %i', (sizes, taken) => {
  // Only the number of words counts. Families of 3 and 2 fit together but 5 more do not, and a
  // family of 6 leaves no room even for one.
  const families = sizes.map((length) => ({ meanCnGroup: '', wordAffixInfoList: Array(length).fill({}) }));
  expect(firstFamilies(families)).toHaveLength(taken);
});

describe('the order of boxes', () => {
  afterEach(() => storage.removeItem('sortListData'));

  it('is kept, with what is hidden', () => {
    // Both the order and a hidden box differ from the default, so a load that ignored storage
    // would fail.
    const order = loadOrder().reverse();
    order[0].iconState = false;
    saveOrder(order);
    expect(loadOrder()).toEqual(order);
  });

  it.each([
    '{"a":1}',
    'no JSON',
    '[]',
    JSON.stringify(Array(12).fill({ label: '例句', index: 2, iconState: 1 })),
  ])('begins anew after %s', (stored) => {
    storage.setItem('sortListData', stored);
    // The twelve equal entries have the right length but repeat index 2, so counting them is not
    // enough. Unusable content is also removed from storage.
    expect(loadOrder().map(({ index }) => index)).toEqual([...Array(12).keys()]);
    expect(storage.getItem('sortListData')).toBeNull();
  });
});
