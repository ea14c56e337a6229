/*
 * Plays the dialog of one word book: its units, the chests along the way and the panel from which
 * a mode is started. `open` brings up a book with its first answers, and the tests then tap,
 * answer the requests by path and look at where the hand points or what was opened. Closing a mode
 * makes the book ask for its units and chests anew, and many checks lie in the time before those
 * answers. One line serves all the tests, so it is cleared after each of them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { TipDialog } from '../../../src/app/dialogs/TipDialog';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { LADDER, WordMode } from '../../../src/core/rules/wordMode';
import { storage } from '../../../src/core/storage';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { isCalled } from '../../support/isCalled';
import '../../../src/service/PbServiceManager';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { BookDetailDialog } from '../../../src/features/wordBooks/detail/BookDetailDialog';
import { lastUnit } from '../../../src/features/wordBooks/lastUnit';
import { openLine } from '../../service/line';
import { png, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { opened, standIns } from '../../support/standIn';

const line = openLine();
GameConfig.init();
useFiles((path) => (/png|jpg/.test(path) ? png(60, 60) : undefined));
vi.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * The name has an ending that the title leaves out, while the requests must carry it whole.
 */
const BOOK = { TypeName: 'primaryschool', BookName: '词屿分级|2', Grade: '一年级上' };
const unit = (name: string, GameModes = '') => ({
  typename: BOOK.TypeName,
  bookname: BOOK.BookName,
  grade: BOOK.Grade,
  unit: name,
  GameModes,
});
const UNITS = [unit('Unit 1 动物', '0,7'), unit('Unit 2 食物'), unit('Unit 3 家', '0,7,3,1')];
/**
 * The words travel as JSON text inside the answer, not as a list.
 */
const WORDS = JSON.stringify(
  ['cat', 'dog'].map((Word) => ({ Word, Cn: '', Symbol: '', Phonic: Word, Syllable: Word })),
);
const status = (Unit: string, GameMode = 0) => ({
  Data: { ...BOOK, Unit, GameMode, Idx: 0, RightWords: '', Data: WORDS },
});
/**
 * Chests stand at 10, 20, 30 percent and so on, one for each flag. A chest with flag 1 can be
 * opened, one with 0 is still closed. Thus `awards(20, 2, 1)` means half of 40 words learnt and
 * the chest at 20 percent ready.
 */
const awards = (StudyNum: number, ...flags: number[]) => ({
  Data: { StudyNum, TotalNum: 40, AwardList: flags.map((RecFlag, i) => ({ Num: 10 * i + 10, RecFlag })) },
});

const STATUS = 'Classification.UnitStatus';
function press(part?: GameNode) {
  // A cell that is missing must fail the test at once; otherwise a check that nothing was sent
  // could pass because nothing was tapped.
  if (!part) throw new Error('There is nothing to tap');
  tap(part);
}

beforeEach(() => {
  storage.clear();
  GameData.StaminaRecovery = { Stamina: 60, StaminaLimit: 70 } as never;
  GameData.userInfoModule = { roleId: 102, coin: 5, diamond: 1 } as never;
  setScreens(standIns('ListenAndPick', 'CopyModeView', 'RewardDialog', 'WordSearchView'));
});
// The screens close first and get a second to finish, and then the line is ended and its record
// dropped. Requests left over would otherwise count in the next test, since the line is shared.
afterEach(async () => {
  screens.closeAll();
  await step(1000);
  line.end();
  line.forget();
});

async function open(units: object[] = UNITS, chests = awards(20, 2, 1)) {
  // `TotalWordNum` is 0 here, so the 64 words in the title come from `Total`.
  const book = new BookDetailDialog({ ...BOOK, TotalWordNum: 0, Total: 64 });
  book.popup();
  // The id in this answer comes back later as the third argument of an opened mode.
  line.answer({ Data: { Id: 10018 } }, 'Classification.TypeNameStatus');
  line.answer(chests, 'Classification.BookAwardList');
  line.answer({ Data: units }, 'Classification.UnitListStatusCompress');
  await step(1200);
  line.answer(status('Unit 1 动物'), STATUS);
  await step();
  return book;
}

it('shows the way through the book, and sends its whole name', async () => {
  const book = await open();
  expect([book.titleTxt.text, book.totalWordTxt.text]).toEqual(['词屿分级 一年级上', '(64词)']);
  // 20 of 40 words fill half of the way, whose full width is 900. Of the points, numbers 0 to 5
  // are yellow: the start and the steps up to 50 percent.
  expect([book.yellowLine.width, book.posFlag.x]).toEqual([451, 650]);
  const points = book.pointList.shownCells.map(({ bg }) => bg.skin.includes('yellow'));
  expect(points.lastIndexOf(true)).toBe(5);
  for (const request of line.sent().slice(1)) expect(request).toMatchObject({ TypeName: 'primaryschool' });
  expect(line.sent('Classification.BookAwardList')).toMatchObject([{ BookName: BOOK.BookName }]);
});

it('goes on with the unit that was played last, and with the first one where that is gone', async () => {
  lastUnit.note({ ...BOOK, Unit: 'Unit 3 家' });
  expect((await open()).chosen.unit?.unit).toBe('Unit 3 家');
  // The noted unit is not among the two that are left, so the choice falls back to the first.
  expect((await open(UNITS.slice(0, 2))).chosen.unit?.unit).toBe('Unit 1 动物');
});

/** The units and chests at which a hand points. */
function called({ unitList, pointList, closeBtn }: BookDetailDialog) {
  return [
    ...(isCalled(closeBtn) ? ['返回'] : []),
    ...unitList.shownCells.filter(isCalled).map(({ unitTxt }) => unitTxt.text),
    ...pointList.shownCells.filter(isCalled).map(({ shareTxt }) => shareTxt.text),
  ];
}

it('calls to the next unit with new words, until its panel calls to a mode', async () => {
  lastUnit.note({ ...BOOK, Unit: 'Unit 3 家' });
  const book = await open(UNITS, awards(3, 0));
  // Unit 3, noted as the last one, has all its modes, so the search goes round to unit 1. Once
  // unit 2 has been opened and closed again, the hand stays with it, as it is still new. No chest
  // is ready that could draw the hand away.
  expect(called(book)).toEqual(['动物']);
  press(book.unitList.cellAt(1));
  await step(300);
  expect(called(book)).toEqual([]);
  press(book.chosen.panel.closeBtn);
  expect(called(book)).toEqual(['食物']);
});

it('calls back from a book that is learnt', async () => {
  const book = await open(
    UNITS.map((unit) => ({ ...unit, GameModes: '0,7,3,1' })),
    awards(3, 0),
  );
  expect(called(book)).toEqual(['返回']);
});

it('opens a mode once, also after a refusal, and shows what was won in it', async () => {
  const book = await open();
  press(book.unitList.cellAt(0));
  await step(300);
  // Forgetting what was sent while the book opened lets the next check count the taps on the mode
  // alone.
  line.forget();
  const { panel } = book.chosen;
  const copy = panel.meanList.cellAt(LADDER.indexOf(WordMode.Copy));
  press(copy);
  // The second tap meets an open request and is dropped. The refusal has to lift that hold, or the
  // third tap would open nothing.
  press(copy);
  expect(line.sent(STATUS)).toMatchObject([{ Unit: 'Unit 1 动物', GameMode: WordMode.Copy }]);
  line.answer({ Code: 500, Msg: '稍后再试' }, STATUS);
  await step(100);
  press(copy);
  line.answer(status('Unit 1 动物', WordMode.Copy), STATUS);
  await step(300);
  const mode = opened();
  expect(mode?.given.slice(0, 3)).toEqual([999, -1, 10018]);

  // Closing the mode brings new units and chests. The added 3 unlocks the Compose mode, and 40 of
  // 40 words fill the line, all without another status request.
  line.forget();
  mode?.close();
  line.answer(
    { Data: [unit('Unit 1 动物', '0,7,3'), ...UNITS.slice(1)] },
    'Classification.UnitListStatusCompress',
  );
  line.answer(awards(40, 2, 1, 1), 'Classification.BookAwardList');
  await step(1200);
  expect([
    panel.meanList.cellAt(LADDER.indexOf(WordMode.Compose))?.lockImg.visible,
    book.yellowLine.width,
  ]).toEqual([false, 900]);
  expect(line.sent(STATUS)).toEqual([]);
});

it('calls from a unit that was won to the chest that it brought, and then to the next unit', async () => {
  const book = await open(UNITS, awards(3, 0));
  press(book.unitList.cellAt(0));
  await step(300);
  press(book.chosen.panel.meanList.cellAt(LADDER.indexOf(WordMode.Copy)));
  line.answer(status('Unit 1 动物', WordMode.Copy), STATUS);
  await step(300);
  opened()?.close();
  const units = [unit('Unit 1 动物', '0,7,3,1'), ...UNITS.slice(1)];
  line.answer({ Data: units }, 'Classification.UnitListStatusCompress');
  line.answer(awards(4, 1), 'Classification.BookAwardList');
  await step(300);
  // With four of 40 words the chest at 10 percent is ready. It goes before the next unit, and the
  // panel closes so that it can be seen.
  expect([book.levelDetailBox.visible, called(book)]).toEqual([false, ['10%']]);
  // Cell 0 is the start of the way, so the chest at 10 percent sits in cell 1.
  press(book.pointList.cellAt(1)?.rewardBox);
  line.answer({ Data: { Coin: 50 } }, 'Classification.RecBookAward');
  await step(300);
  expect(called(book)).toEqual(['食物']);
});

it('starts the mode to which a result leads', async () => {
  const book = await open();
  press(book.unitList.cellAt(0));
  await step(300);
  press(book.chosen.panel.meanList.cellAt(1));
  line.answer(status('Unit 1 动物', WordMode.Meaning), STATUS);
  await step(300);
  const mode = opened();
  // The mode notes what should follow before it closes; the book then asks for the status of that
  // mode without a tap.
  if (mode) mode.goesOnWith = WordMode.Copy;
  line.forget();
  mode?.close();
  expect(line.sent(STATUS)).toMatchObject([{ GameMode: WordMode.Copy }]);
});

it('opens a chest once, however often it is tapped', async () => {
  const book = await open();
  const chest = book.pointList.cellAt(2)?.rewardBox;
  line.forget();
  press(chest);
  press(chest);
  // While one chest is being opened, neither a second tap on it nor a tap on another sends a
  // request.
  press(book.pointList.cellAt(1)?.rewardBox);
  expect(line.sent()).toEqual([
    { Path: 'Classification.RecBookAward', TypeName: 'primaryschool', BookName: BOOK.BookName, Num: 20 },
  ]);
  line.answer({ Data: { Coin: 50 } });
  await step(300);
  expect([opened()?.given, chest?.visible]).toEqual([[{ Coin: 50 }], false]);
});

it('shows what was in a chest also to a player who has left meanwhile', async () => {
  const book = await open();
  press(book.pointList.cellAt(2)?.rewardBox);
  // The book closes before the answer arrives, and the reward must still appear.
  book.close();
  await step(500);
  line.answer({ Data: { Coin: 50 } }, 'Classification.RecBookAward');
  await step(300);
  expect(opened()?.given).toEqual([{ Coin: 50 }]);
});

it('taps hold while the book is asked anew: on another unit, and on the chest that was just earned', async () => {
  const book = await open(UNITS, awards(3, 0));
  press(book.unitList.cellAt(0));
  await step(300);
  press(book.chosen.panel.meanList.cellAt(1));
  line.answer(status('Unit 1 动物', WordMode.Meaning), STATUS);
  await step(300);
  opened()?.close();
  // Both taps come after the mode has closed and before the new lists arrive. The old list has the
  // chest at flag 0, so its request can go out only after the answer with flag 1. The tapped unit
  // must not be replaced by the one that was just played.
  press(book.unitList.cellAt(1));
  press(book.pointList.cellAt(1)?.rewardBox);
  line.answer({ Data: UNITS }, 'Classification.UnitListStatusCompress');
  line.answer(awards(4, 1), 'Classification.BookAwardList');
  await step(300);
  expect(book.chosen.unit?.unit).toBe('Unit 2 食物');
  expect(line.sent('Classification.RecBookAward')).toMatchObject([{ Num: 10 }]);
});

it('tells how far away a closed chest is', async () => {
  const book = await open();
  // Cell 10 stands for 100 percent, which is 40 words; 20 are learnt, so 20 are missing.
  press(book.pointList.cellAt(10)?.rewardBox);
  await step(100);
  expect(screens.find<TipDialog>('TipDialog')?.msgTxt.text).toBe('再学20个单词就能打开宝箱！');
});

it('shows that a word of the list is on its way, and opens the one that was tapped last', async () => {
  const book = await open();
  press(book.unitList.cellAt(0));
  await step(300);
  const { panel } = book.chosen;
  press(panel.tabBtn);
  // Both words are asked for, and the answers come in the order of the taps. The one for cat is
  // dropped, since dog was tapped later.
  for (const row of [0, 1]) press(panel.wordList.cellAt(row));
  await step(700);
  expect(screens.find('SmallLoading')).toBeDefined();
  for (const Word of ['cat', 'dog']) line.answer({ Data: { Word } }, 'Classification.Word');
  await step(300);
  expect([opened()?.given, screens.find('SmallLoading')]).toEqual([[{ Word: 'dog' }], undefined]);
});
