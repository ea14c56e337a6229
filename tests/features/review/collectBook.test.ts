import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { overlap, type Place } from '../../../src/engine/place';
import { screens } from '../../../src/engine/stack';
import { CollectBook } from '../../../src/features/review/lists/CollectBook';
import { ImgUtil } from '../../../src/figures/ImgUtil';
import { MessageManager } from '../../../src/net/MessageManager';
import { openLine } from '../../service/line';
import { whatCalls } from '../../support/child';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;
const word = (Word: string, more = {}) => ({ Word, Cn: `${Word}!`, Symbol: `/${Word}/`, ...more });
/**
 * Waits a step after the answer, so the rows can be read as soon as this returns. The frame adds
 * fields such as Code and Msg for a refusal.
 */
const answer = async (Data: unknown, frame = {}) => {
  line.answer({ Data, ...frame });
  await step();
};
const open = (...args: ConstructorParameters<typeof CollectBook>) => {
  const book = new CollectBook(...args);
  book.popup();
  return book;
};
/**
 * Headings and words share one list: a cell with a visible itemBox is a word, any other shows its
 * heading.
 */
const rows = ({ itemViewList }: CollectBook) =>
  itemViewList.shownCells.map(({ itemBox, itemTitleTxt, wordTxt }) =>
    itemBox.visible ? wordTxt.text : itemTitleTxt.text,
  );

beforeEach(() => {
  line = openLine();
  setScreens(standIns('ListenAndPick', 'SpellWordView', 'ExportPreviewDialog'));
});
afterEach(() => leaveGame(line));

it('sorts the words of an island by level and by letter, from both ends', async () => {
  const at = (SmallId: number, MicroId: number) => ({ SmallId, MicroId });
  const words = [word('pig', at(1, 1)), word('cat', at(1, 1)), word('Bob', at(2, 1))];
  const book = open(4, { title: '单词大冒险-魔法森林', bigId: 1 });
  await answer(words);
  expect(rows(book)).toEqual(['关卡1-1', 'pig', 'cat', '关卡2-1', 'Bob']);
  tap(book.dxTab);
  await answer(words);
  // The descending order turns round the levels and also the words inside each level.
  expect(rows(book)).toEqual(['关卡2-1', 'Bob', '关卡1-1', 'cat', 'pig']);
  tap(book.zmDxTab);
  await answer(words);
  // Only five rows are in sight, so Bob himself is missing below his heading, while the index
  // lists all three letters.
  expect(rows(book)).toEqual(['P（共1词）', 'pig', 'C（共1词）', 'cat', 'B（共1词）']);
  expect(book.indexList.shownCells.map(({ letterTxt }) => letterTxt.text)).toEqual(['P', 'C', 'B']);
});

it.each([
  [true, '/kæt us/'],
  [false, '/cat/'],
])('writes the sounds in the accent that is spoken (American: %s)', async (useUS, symbol) => {
  GameData.useUS = useUS;
  const book = open(2);
  await answer({ C: [word('cat', { SymbolUs: '/kæt us/' })] });
  expect(book.itemViewList.shownCells[1].usSymbolTxt.text).toBe(symbol);
  // The accent lives in GameData, which other tests share, so it is set back to American.
  GameData.useUS = true;
});

it('writes long words and their sounds large enough for a phone, beside their pictures', async () => {
  // Every word is said to have a picture, so the texts must keep clear of the picture box in each
  // row.
  vi.spyOn(ImgUtil, 'hasWordImg').mockReturnValue(true);
  const book = open(2);
  const long = word('do morning exercises', { Cn: '做早操', Symbol: '/duː ˈmɔːnɪŋ ˈeksəsaɪzɪz/' });
  await answer({ D: [long, word('documentary')] });
  // The first cell is a heading and is skipped.
  for (const { wordTxt, usSymbolTxt, cnTxt, imgBox } of book.itemViewList.shownCells.slice(1)) {
    const [written, sounds] = [wordTxt.box(), usSymbolTxt.box()];
    // The size that counts is the font size after scaling, since long texts may be shrunk to fit.
    expect(
      Math.min(wordTxt.fontSize * wordTxt.scaleX, usSymbolTxt.fontSize * usSymbolTxt.scaleX),
    ).toBeGreaterThan(21.6);
    expect(Math.max(written.x + written.width, sounds.x + sounds.width)).toBeLessThan(imgBox.x);
    expect([overlap(written, sounds), sounds.x > cnTxt.x + cnTxt.textWidth / 2]).toEqual([false, true]);
  }
});

it('hides all that tells what a word means', async () => {
  const book = open(2);
  await answer({ C: [word('cat')] });
  const clues = () => {
    const { cnTxt, imgBox } = book.itemViewList.shownCells[1];
    return [cnTxt.visible, imgBox.visible];
  };
  expect(clues()).toEqual([true, true]);
  tap(book.cnSwitch);
  expect(clues()).toEqual([false, false]);
});

it('leaves the order that was tapped last in sight, and the old words where the server refuses', async () => {
  const book = open(2);
  await answer({ '2026-03-02': [word('old')], '2026-03-01': [word('older')] });
  expect([rows(book), book.needReviewTxt.text]).toEqual([
    ['2026-03-02（共1词）', 'old', '2026-03-01（共1词）', 'older'],
    '错词总数：2',
  ]);
  tap(book.zmZxTab);
  // Two orders are now asked for. The first answer belongs to the tab that was left and is
  // dropped; the second is a refusal, so the old rows stay.
  tap(book.dxTab);
  await answer({ O: [word('late')] });
  expect(rows(book)).not.toContain('late');
  await answer(undefined, { Code: 500, Msg: '稍后再试' });
  expect([rows(book)[1], line.tips]).toEqual(['old', ['稍后再试']]);
});

it('takes a word out of the error book only when the server agrees', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const book = open(2);
  await answer({ C: [word('cat')] });
  const remove = async (frame: Record<string, unknown>) => {
    tap(book.itemViewList.shownCells[1].delIcon);
    await step(500);
    // In this question it is the cancel button that goes through with the removal, and the request
    // is sent after it.
    tap((screens.find('ConfirmDialog') as unknown as { cancelBtn: never }).cancelBtn);
    await step(500);
    line.answer(frame, 'WordGame.ErrorWordsSubmit');
    await step();
  };
  // After the refusal the word is still in row 1, so the same steps can be run again with an
  // answer that agrees.
  await remove({ Code: 500, Msg: '稍后再试' });
  await remove({});
  // The refusal shows the server's own message, and success shows the book's. The list is asked
  // for again after the success.
  expect([line.tips, tip.mock.calls]).toEqual([['稍后再试'], [['已移除错词本']]]);
  expect(line.sent().slice(-2)).toEqual([
    { Path: 'WordGame.ErrorWordsSubmit', Word: 'cat', Flag: 1, GameMode: 7 },
    { Path: 'WordGame.ListSortCompress', SortBY: 0 },
  ]);
});

it.each([
  [[2] as const, 0, '错词本', { CardName: 2 }],
  [[3] as const, -2, '收藏本', { CardName: 3 }],
  [
    [5, { title: '教材单词-一年级', TypeName: 't', BookName: 'b', Grade: 'g' }] as const,
    ...([-2, '教材单词-一年级', { CardName: 5, CardCustom: '教材单词-一年级' }] as const),
  ],
])('practises picked words of book %o, and takes them along', async (args, source, title, target) => {
  const book = open(...(args as never as ConstructorParameters<typeof CollectBook>));
  const cat = word('cat', { Unit: 'Unit 1' });
  // Book 5 gets its words as a plain array, the others get them grouped under a key.
  await answer(args[0] === 5 ? [cat] : { C: [cat] });
  tap(book.allSelect);
  for (const button of [book.meanBtn, book.spellBtn, book.exportBtn]) {
    tap(button);
    await step(500);
    screens.screens.at(-1)?.close();
    await step(500);
  }
  // The title is recorded after each of the two practices but not after the export. Book 5 also
  // passes its title on as CardCustom.
  expect(openings).toEqual([
    ['ListenAndPick', source, -1, [cat], -1],
    [title],
    ['SpellWordView', { word: 'cat', wordCn: 'cat!' }, '', -1, -1, 666, args[0]],
    [title],
    ['ExportPreviewDialog', [cat], title, target],
  ]);
});

it('asks who has picked nothing to pick words first, and calls to that', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const book = open(3);
  await answer({ C: [word('cat')] });
  // The buttons look gray but still take the tap: each one gives the hint and opens nothing.
  for (const button of [book.meanBtn, book.spellBtn, book.exportBtn]) tap(button);
  await step(500);
  expect([tip.mock.calls, openings]).toEqual([Array(3).fill(['请先选择单词']), []]);
  const look = () => [book.selectCountTxt.text, book.meanBtn.gray];
  expect(look()).toEqual(['已选0词', true]);
  // Taps whatever the book calls to; one word is picked by it and the buttons lose their gray.
  tap(whatCalls() as Place);
  expect(look()).toEqual(['已选1词', false]);
});

it('scrolls through 5,000 words as through 50', async () => {
  const book = open(3);
  await answer({ all: Array.from({ length: 5000 }, (_, i) => word(`w${i}`)) });
  tap(book.allSelect);
  expect(book.selectCountTxt.text).toBe('已选5000词');
  // All 5000 words are picked, but cells exist only for the rows in sight, so their number doesn't
  // grow with the list.
  expect(book.itemViewList.shownCells.length).toBeLessThan(12);
});

it('is glad when the last mistake is mended, however often the list is loaded again', async () => {
  const book = open(2);
  await answer({ C: [word('cat')] });
  for (let i = 0; i < 2; i++) {
    // Makes the book load its words again. The first round goes from one word to none, the second
    // from none to none, and the glad text must outlast both.
    MessageManager.sendMessage('Memo_Nums', {} as never);
    await answer({});
  }
  expect([book.noWordsBox.visible, book.noWordsTxt.text]).toEqual([true, '错词都学会啦！']);
});
