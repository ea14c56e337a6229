import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { ReviewPreviewView } from '../../../src/features/review/preview/ReviewPreviewView';
import { SoundUtil } from '../../../src/sound/SoundUtil';
import { openLine } from '../../service/line';
import { setRandom, step } from '../../support/engine';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

const line = openLine();
/**
 * The texts are derived from the name (`cat`, `cat!`, `/cat/`), so a word can be recognised in
 * whatever arguments it ends up in.
 */
const due = (name: string, day: string) => ({
  Word: name,
  Cn: `${name}!`,
  Symbol: `/${name}/`,
  NextTime: day,
});
const many = (count: number, day: string) => Array.from({ length: count }, (_, i) => due(`w${i}`, day));
/**
 * Answers the list request that has waited longest, then gives the screen a step to show the
 * result.
 */
const plan = async (Data: unknown[]) => {
  line.answer({ Data }, 'Memo.GetMemoPlanCompress');
  await step();
};

async function open(words: unknown[]) {
  const screen = new ReviewPreviewView();
  screen.popup();
  await plan(words);
  return screen;
}
/**
 * Headings and words share one kind of cell, and `itemBox` is visible in those that hold a word.
 * Rows outside the shown part of the list are missing from the result.
 */
const names = ({ itemViewList }: ReviewPreviewView) =>
  itemViewList.shownCells.map(({ itemBox, itemTitleTxt, wordTxt }) =>
    itemBox.visible ? wordTxt.text : itemTitleTxt.text,
  );

beforeEach(() => {
  line.forget();
  // One test below leaves a mode in storage, which would otherwise decide what the start button
  // opens in the next.
  storage.removeItem('reviewMode');
  // Half an hour before midnight at +08:00, so 2026-03-10 is today and 2026-03-11 is tomorrow.
  Object.assign(GameData, { ServerTime: '2026-03-10T23:30:00+08:00', serverTimeHeard: wallClock.now() });
  setScreens(standIns('ListenAndPick', 'NewComposeWordView', 'SpellWordView', 'ExportPreviewDialog'));
});
afterEach(async () => {
  setRandom();
  for (const screen of screens.screens.reverse()) screen.close();
  await step(500);
  line.end();
});

it('lists words under their days, the latest first, and only counts those of tomorrow', async () => {
  const words = [due('old', '2026-03-02'), due('new', '2026-03-10'), due('older', '2026-03-02')];
  const screen = await open([...words, due('next', '2026-03-11')]);
  // The second heading counts two words though only `old` follows: `older` is not among the shown
  // cells. `next` gets no heading, being due tomorrow.
  expect(names(screen)).toEqual(['2026-03-10(共1词)', 'new', '2026-03-02(共2词)', 'old']);
  expect(screen.noWordTip.visible).toBe(false);
  tap(screen.jcdcTab);
  await plan([due('next', '2026-03-11')]);
  expect(line.sent('Memo.GetMemoPlanCompress').at(-1)).toMatchObject({ SourceType: 1, Tomorrow: 1 });
  expect([names(screen), screen.noWordTip.visible, screen.tomorrowTxt.text]).toEqual([
    [],
    true,
    '明天有1个单词等你复习',
  ]);
});

it('says nothing of tomorrow when none of these words come then', async () => {
  const screen = await open([]);
  expect([screen.noWordTip.visible, screen.tomorrowTxt.text]).toEqual([true, '']);
});

it('leads on to the other plan while words are due there, and then to new words', async () => {
  const screen = await open([]);
  // Nothing is left in this plan but 4 words are in the other, so the text speaks of the words
  // here, and the button moves on to source type 1.
  line.answer({ Data: { GameNeed: 0, ClassificationNeed: 4 } }, 'Memo.TodayProgress');
  await step();
  expect(screen.doneTxt.text).toBe('这里的单词都复习完啦！');
  tap(screen.learnBtn);
  await plan([]);
  line.answer({ Data: { GameNeed: 0, ClassificationNeed: 0 } }, 'Memo.TodayProgress');
  await step();
  expect([screen.doneTxt.text, line.sent('Memo.GetMemoPlanCompress').at(-1)]).toMatchObject([
    '今天的单词都复习完啦！',
    { SourceType: 1 },
  ]);
});

it('shows the words of the tab that was tapped last, whichever answer is late', async () => {
  const screen = await open([]);
  tap(screen.jcdcTab);
  tap(screen.dmxTab);
  // Belongs to the first tab tapped, which has been left since, so its word must not appear. The
  // second answer is the one for the open tab.
  await plan([due('book', '2026-03-10')]);
  expect(names(screen)).toEqual([]);
  await plan([due('island', '2026-03-10')]);
  expect(names(screen)).toEqual(['2026-03-10(共1词)', 'island']);
});

it('picks words one by one, ten in order, ten at random, and all', async () => {
  const screen = await open(many(25, '2026-03-10'));
  const picked = () => screen.selectWordTxt.text;
  // Cell 0 is the day's heading, so words begin at 1. Tapping a word twice takes it off again,
  // which leaves one of the two.
  tap(screen.itemViewList.shownCells[1].wordTxt);
  tap(screen.itemViewList.shownCells[2].wordTxt);
  tap(screen.itemViewList.shownCells[1].wordTxt);
  expect(picked()).toBe('已选1词');
  // What else is answered meanwhile takes no pick away.
  line.answer({ Data: [] }, 'Memo.Nums');
  await plan(many(25, '2026-03-10'));
  expect(picked()).toBe('已选1词');
  tap(screen.allSelect);
  expect(picked()).toBe('已选25词');
  // Replaces the 25 picks with ten instead of adding to them.
  tap(screen.randomSelect);
  expect(picked()).toBe('已选10词');
  // The 20th word stands at the top: too few follow it.
  screen.itemViewList.scrollToIndex(20);
  // Row 20 is `w19`, because the heading takes row 0. From there only six words remain, so the ten
  // are the last of the list: 25 - 10 = 15, hence `w15` to `w24`.
  tap(screen.orderSelect);
  tap(screen.startBtn);
  await step(100);
  expect((openings[0][3] as { Word: string }[]).map(({ Word }) => Word)).toEqual(
    Array.from({ length: 10 }, (_, i) => `w${i + 15}`),
  );
});

it('offers a set in order to who has picked nothing, in the mode that the device remembers', async () => {
  const screen = await open(many(3, '2026-03-10'));
  tap(screen.tingxieTab);
  // With nothing picked, the start button asks first, and a yes takes the three listed words.
  tap(screen.startBtn);
  await step(500);
  const question = screens.find('ConfirmDialog') as unknown as { msgTxt: { text: string }; okBtn: never };
  expect(question.msgTxt.text).toContain('（3词）');
  tap(question.okBtn);
  await step(500);
  expect(openings).toEqual([
    ['SpellWordView', { word: 'w0|w1|w2', wordCn: 'w0!|w1!|w2!' }, '', -1, -1, 666, 1],
    ['单词大冒险'],
  ]);
  expect(storage.getItem('reviewMode')).toBe('3');
});

it('puts picked words on paper, and says so when there are none or too many', async () => {
  const tip = vi.spyOn(Tool, 'tip');
  // One word above the limit of 2000. Taking a single pick off below gives exactly 2000, which
  // must still pass.
  const screen = await open(many(2001, '2026-03-10'));
  tap(screen.exportBtn);
  tap(screen.allSelect);
  tap(screen.exportBtn);
  await step();
  expect([tip.mock.calls, openings]).toEqual([[['请先选择单词'], ['单词数量不能超过2000']], []]);
  tap(screen.itemViewList.shownCells[1].wordTxt);
  tap(screen.exportBtn);
  await step(100);
  // Skips the screen's name, then parts the word list from the other arguments, so that only its
  // length is compared.
  const [[, words, ...rest]] = openings as [string, unknown[], ...unknown[]][];
  expect([words.length, rest]).toEqual([
    2000,
    ['复习本-单词大冒险', { CardName: 1, CardCustom: '复习本-单词大冒险' }],
  ]);
});

it('says a word aloud at a tap on its horn, and picks it at one beside that', async () => {
  const voices = vi.spyOn(SoundUtil, 'playSound').mockImplementation(() => {});
  const screen = await open([due('cat', '2026-03-10')]);
  const [, cell] = screen.itemViewList.shownCells;
  // The horn lies inside the cell, so its tap must not also count as a pick; the tap after it must
  // pick without another sound.
  tap(cell.soundBtn);
  expect([voices.mock.calls.length, screen.selectWordTxt.text]).toEqual([1, '已选0词']);
  tap(cell.wordTxt);
  expect([voices.mock.calls.length, screen.selectWordTxt.text]).toEqual([1, '已选1词']);
});
