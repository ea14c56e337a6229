/*
 * Follows the vocabulary test from the choice of a level to the estimate. The questions are first
 * checked as plain data, then the entry screen and the test itself are played against a line whose
 * answers the tests give. All of them draw on one word list, from whose numbering the right
 * meaning of a word can be worked out. Each test gets a fresh line and leaves the game at its end.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { PreEnterWordTestView } from '../../../src/features/vocabulary/PreEnterWordTestView';
import { askedWords, optionsFor } from '../../../src/features/vocabulary/questions';
import { judgementOf } from '../../../src/features/vocabulary/stages';
import { VocabularyTestView } from '../../../src/features/vocabulary/VocabularyTestView';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  line = openLine();
  GameData.userInfoModule = { accountId: 7, roleId: 101 } as typeof GameData.userInfoModule;
  setScreens(standIns('VocabularyTestView', 'VocabularyTestResult'));
});
afterEach(() => leaveGame(line));

/** Every second word means the same as the one before. */
const LIST = {
  Word: Array.from({ length: 60 }, (_, i) => `w${i}`),
  Cn: Array.from({ length: 60 }, (_, i) => `c${i >> 1}`),
};

it('asks forty different words, each with four different meanings', () => {
  const asked = askedWords(LIST) ?? [];
  expect(new Set(asked.map(({ word }) => word)).size).toBe(40);
  for (const question of asked) {
    const options = optionsFor(question, LIST);
    expect([new Set(options.map(({ Cn }) => Cn)).size, options]).toEqual([
      4,
      expect.arrayContaining([question]),
    ]);
  }
});

// The rows fail for different reasons: 39 words are too few for forty questions, 60 words come
// with 59 meanings, three meanings cannot fill four options, and the last answer has no lists at
// all.
it.each([
  [{ Word: LIST.Word.slice(0, 39), Cn: LIST.Cn.slice(0, 39) }],
  [{ Word: LIST.Word, Cn: LIST.Cn.slice(1) }],
  [{ Word: LIST.Word, Cn: LIST.Cn.map((_, i) => `c${i % 3}`) }],
  [{}],
])('starts no test that could not end (%#)', async (list) => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const home = new PreEnterWordTestView();
  home.show();
  tap(home.startBtn);
  // The second tap comes while the first request is still open and must not send another. After
  // the bad list the button has to work again.
  tap(home.startBtn);
  expect(line.sent()).toEqual([{ Path: 'VocabularySub.Title', Difficulty: 1 }]);
  line.answer(list);
  await step(200);
  expect([openings, tip.mock.calls.length, home.startBtn.disabled]).toEqual([[], 1, false]);
});

it('turns the wheel ever on to the chosen level', async () => {
  const home = new PreEnterWordTestView();
  home.show();
  const turns: number[] = [];
  // The levels rest at 240, 120 and 0 degrees, but the wheel does not turn back: from 240 it goes
  // to 480, which is 360 + 120, and then to 720. A tap on the level already chosen adds nothing.
  for (const disc of [home.levelCb3, home.levelCb2, home.levelCb2, home.levelCb1]) {
    disc.emit('click', undefined as never);
    await step(600);
    turns.push(Math.round(home.circle.rotation));
  }
  expect([turns, home.textSelect.text]).toEqual([[240, 480, 480, 720], '简单']);
});

async function startTest() {
  const test = new VocabularyTestView(LIST, 2);
  test.show();
  await step();
  return test;
}
/** Picks an option for each of so many questions: the right one, or one that is wrong. */
async function answer(test: VocabularyTestView, count: number, right = true) {
  for (let i = 0; i < count; i++) {
    // The number of the word gives its meaning: w7 becomes 7 >> 1 = 3, so c3.
    const meaning = `c${Number(test.wordTxt.text.slice(1)) >> 1}`;
    const options = test.optionList.shownCells.map(({ optionTxt }) => optionTxt.text);
    const place = options.findIndex((option) => (option === meaning) === right);
    test.optionList.onCellTap?.(place, '');
    // The second tap falls on a question that is already answered. If it counted, the numbers of
    // answers expected below would not come out.
    test.optionList.onCellTap?.(place, '');
    await step(1100);
  }
}

it('sends forty answers once, asks again where the server refuses, and shows the result', async () => {
  const test = await startTest();
  await answer(test, 1, false);
  expect(test.processTxt.text).toBe('当前进度:1/40');
  await answer(test, 39);
  // Answers are sent as words, not as meanings. The four options differ in meaning, so the right
  // one is the asked word itself, and the two lists agree everywhere but in the first place.
  const [{ SubWords, Answer }] = line.sent() as { SubWords: string[]; Answer: string[] }[];
  expect([line.sent().length, Answer.length, Answer[0] === SubWords[0]]).toEqual([1, 40, false]);
  expect(Answer.slice(1)).toEqual(SubWords.slice(1));
  const tryAgain = async () => {
    tap((screens.find('ConfirmDialog') as unknown as { okBtn: never }).okBtn);
    await step(500);
    return line.sent().length;
  };
  // While the request is merely slow, agreeing in the dialog sends nothing new, and the count
  // stays at 1. After a refusal the same button sends the answers a second time.
  await step(23_000);
  expect(await tryAgain()).toBe(1);
  line.answer({ Code: 500, Msg: '稍后再试' });
  await step(500);
  expect(await tryAgain()).toBe(2);
  line.answer({ Data: { EstimateNum: 900 } });
  await step(500);
  expect([openings, test.isClose]).toEqual([[['VocabularyTestResult', { EstimateNum: 900 }]], true]);
});

it('counts what was answered when the five minutes are over', async () => {
  const test = await startTest();
  await answer(test, 25);
  // 25 answers of 1.1 seconds take 27.5 seconds, and the 272.5 that are left show as 04:33. The
  // 273 seconds below run just past the end.
  expect(test.timeTxt.text).toBe('04:33');
  await step(273_000);
  const question = screens.find('ConfirmDialog') as unknown as { cancelBtn: never };
  tap(question.cancelBtn);
  await step();
  expect(line.sent()).toMatchObject([{ SubWords: { length: 40 }, Answer: { length: 25 } }]);
});

it('judges an estimate', () => {
  // The values lie on both sides of the borders 180, 800 and 1900. Four different judgements, with
  // the inner pairs equal, leave no border free to shift by one.
  const limits = [179, 180, 799, 800, 1899, 1900].map(judgementOf);
  expect(new Set(limits).size).toBe(4);
  expect([limits[1] === limits[2], limits[3] === limits[4]]).toEqual([true, true]);
});
