import { expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { WordMode } from '../../../src/core/rules/wordMode';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { lastUnit } from '../../../src/features/wordBooks/lastUnit';
import { openUnitMode, wordsOf } from '../../../src/features/wordBooks/modeLauncher';
import { step, useFiles } from '../../support/engine';
import { opened, standIns } from '../../support/standIn';

GameConfig.init();
useFiles(() => undefined);

const WORDS = [
  {
    Word: 'cat',
    Cn: '猫',
    Symbol: '[kæt]',
    Phonic: 'c·a·t',
    Syllable: 'cat',
    options: [{ En: 'dog', Cn: '狗' }],
  },
  { Word: 'tiger', Cn: '老虎', Symbol: '[ˈtaɪɡə]', Phonic: 'ti·ger', Syllable: 'ti·ger' },
  { Word: 'ice cream', Cn: '冰淇淋', Symbol: '', Phonic: '', Syllable: '' },
];
const UNIT = {
  TypeName: '小学',
  BookName: '词屿分级|1',
  Grade: '一年级上',
  Unit: '小动物 Unit 2',
  GameMode: 0,
};
/**
 * The player has answered two words, of which only 'cat' was right. Dictation therefore starts at
 * lastIndex 2 with an errorCount of 2 - 1 = 1.
 */
const status = { ...UNIT, Idx: 2, RightWords: 'cat', Data: JSON.stringify(WORDS) };

const Words = ['cat', 'tiger', 'ice cream'];
const playing = { unitData: status };

it.each([
  [
    WordMode.Study,
    'WordStudyModeDialog',
    [{ ...status, bigId: 999, smallId: -1, score: 2 }, { Words }, 10009],
  ],
  [
    WordMode.Meaning,
    'ListenAndPick',
    // Each list of options belongs to the word in its place.
    [999, -1, { ...playing, Words, options: [WORDS[0].options, [], []], score: 2 }, 10009, -1],
  ],
  [WordMode.Copy, 'CopyModeView', [999, -1, 10009, { ...playing, wordData: { Words }, score: 2 }, -1]],
  [
    WordMode.Compose,
    'NewComposeWordView',
    [999, -1, 10009, { ...playing, wordData: { Words }, score: 2 }, -1],
  ],
  [WordMode.Reading, 'WordPronunceGameDemo', [999, -1, { ...playing, wordData: { Words } }, 10009, false]],
  [
    WordMode.Dictation,
    'SpellWordView',
    [{ ...playing, word: 'cat|tiger|ice cream', lastIndex: 2, errorCount: 1 }, '', 10009, -1, 999, -1],
  ],
])('plays mode %i in %s, where the player left it', async (mode, name, args) => {
  setScreens(standIns(name));
  openUnitMode(mode, status, { score: 2, monster: 10009 });
  await step(100);
  expect(opened()).toMatchObject({ standsFor: name, given: args, source: '词屿分级 一年级上 小动物 Unit 2' });
  // Opening a unit also remembers it as the last one of its book.
  expect(lastUnit.of(UNIT)).toBe(UNIT.Unit);
});

// Text that does not parse, JSON that holds no list and a missing value must all end in an empty
// list instead of an exception.
it.each(['', '{', '{}', 'null', undefined])('finds no words in %j', (Data) => {
  expect(wordsOf({ Data: Data as string })).toEqual([]);
});
