/*
 * Takes the export preview from looking up words to handing over the finished file. `open` answers
 * the lookups for two words, then tests order a file and feed in history answers one at a time
 * while the dialog counts down. One server line is shared by the whole module, so each test clears
 * its records before and closes its screens after. Without that, requests or screens of one test
 * would show up in the next.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { WordList } from '../../../src/core/rules/wordList';
import { page } from '../../../src/engine/page';
import { screens } from '../../../src/engine/stack';
import { WordCardView } from '../../../src/features/paper/cards/WordCardView';
import { ExportPreviewDialog } from '../../../src/features/paper/preview/ExportPreviewDialog';
import { PAGE } from '../../../src/features/paper/sheets/paper';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { insideApp, insideBrowser } from '../../support/phoneApp';
import { lift, press, tap } from '../../support/player';

const line = openLine();
GameConfig.init();
useFiles({});

const WORDS = [
  { Word: 'cat', Cn: '猫' },
  { Word: 'dog', Cn: '狗' },
];
const BOOK = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上', Unit: 'Unit 1' };
const ISLAND = { BigId: 1, SmallId: 2, MicroId: 1 };
const FILE = {
  Id: 7,
  CardName: '魔法森林',
  CardType: 1,
  Status: 1,
  CreateTime: '',
  FileUrl: 'https://a/7.pdf',
  QRCode: 'AA',
};

beforeEach(() => line.forget());
// Screens are closed from the end of the list. The 500 lets closing animations run out before the
// next test, and the browser surroundings come back for tests that had put the dialog inside an
// app.
afterEach(async () => {
  line.end();
  for (const screen of screens.screens.reverse()) screen.close();
  await step(500);
  insideBrowser();
});

/**
 * Each word causes two requests, one for the word and one for its dictionary entry. Both are
 * answered before time moves on, so the next word's lookup can start during `step`.
 */
async function lookedUp(Data: object, entry: Record<string, unknown> = { Data: {} }) {
  line.answer({ Data }, 'Classification.Word');
  line.answer(entry, 'Vocabulary.GetWordThirdLibInfoCompress');
  await step();
}

/**
 * WORDS has two entries, so exactly two rounds of answers are given. The second round has an empty
 * word and a refused entry, which makes every test that uses `open` also pass through a failed
 * lookup.
 */
async function open(target: ConstructorParameters<typeof ExportPreviewDialog>[2] = ISLAND) {
  const dialog = new ExportPreviewDialog(WORDS, '魔法森林', target);
  dialog.popup();
  await lookedUp({ Word: 'cat', Cn: '猫', Phonic: 'c·at' });
  // Nothing is known of the second word.
  await lookedUp({ Word: '' }, { Code: 500 });
  await step(500);
  return dialog;
}

const history = async (...Data: object[]) => {
  line.answer({ Data }, 'Account.WordCardHistory');
  await step();
};
const ORDER = 'WordGame.ExportWordTable';
const order = async (PredictTime: number) => {
  line.answer({ Data: { Id: 7, PredictTime } }, ORDER);
  await step();
};

/** Which sheet the server would be asked for. */
function chosen(dialog: ExportPreviewDialog) {
  // Tapping offline afterwards frees the dialog from the order just sent. If no order went out,
  // the empty object makes the result three undefined values instead of an exception.
  tap(dialog.exportBtn);
  const { CardType, hasCn, hasPhrase } = line.sent(ORDER).at(-1) ?? {};
  tap(dialog.offlineBtn);
  return [CardType, hasCn, hasPhrase];
}

it('turns the sheets once the cards are there, by taps and by swipes', async () => {
  const early = new ExportPreviewDialog(WORDS, '', ISLAND);
  early.popup();
  await step(500);
  const swipe = (by: number) => {
    press({ x: 400, y: 300 });
    lift({ x: 400 + by, y: 300 });
  };
  // The cards are not filled yet because no lookup was answered, so a swipe far longer than needed
  // still leaves the second point green.
  swipe(200);
  expect(early.point2.skin).toContain('green');
  early.close();
  await step(500);
  line.end();
  const dialog = await open();
  // Gives the number of the green point counted from 1, or 0 if none is green.
  const lit = () =>
    [dialog.point1, dialog.point2, dialog.point3, dialog.point4].findIndex(({ skin }) =>
      skin.includes('green'),
    ) + 1;
  // A swipe of 49 is too short and 50 is enough. From sheet 2, +50 goes back to 1, then twice -50
  // goes on to 3. A tap at x 1100 turns to 4, while one at x 650, in the middle, turns nothing.
  swipe(49);
  expect(lit()).toBe(2);
  swipe(50);
  expect(lit()).toBe(1);
  await step(600);
  expect([dialog.meanTestBox.x, dialog.meanTestBox.scaleX, dialog.wordCardBox.x]).toEqual([650, 1, 951]);
  swipe(-50);
  swipe(-50);
  expect(lit()).toBe(3);
  await step(600);
  tap({ x: 1100, y: 500 });
  expect(lit()).toBe(4);
  await step(600);
  tap({ x: 650, y: 500 });
  expect(lit()).toBe(4);
});

it('shows on every sheet what was found out, and goes on after a word that nobody knows', async () => {
  const dialog = await open();
  const [sheet] = dialog.wordReviewBox.children as unknown as {
    wordList: { shownCells: { wordTxt: { text: string } }[] };
  }[];
  expect(sheet.wordList.shownCells.slice(0, 2).map(({ wordTxt }) => wordTxt.text)).toEqual(['c·at', 'dog']);
});

it('looks up no more words than the sheets show, and cuts no card off', async () => {
  const many = Array.from({ length: 60 }, (_, i) => ({ Word: `w${i}`, Cn: '词' }));
  const cards = new WordCardView(many, '');
  const filled = cards.fill();
  const known = { Cn: '词', Sentences: [{ En: 'A word.', Cn: '一个词。' }] };
  const lookups = () => line.sent('Classification.Word').length;
  // Answering one word may send the next lookup, so the limit is read anew on each pass. The loop
  // ends when an answer brings no further request, which happens after 18 of the 60 words.
  for (let answered = 0; answered < lookups(); answered++) await lookedUp({ Word: 'w', ...known });
  await filled;
  const all = cards.contentBox.children;
  // Cards with a sentence are taller, so fewer than 18 fit and the rest are made but hidden. The
  // lowest visible foot has to lie between 120 above the page's end and 20 below it: the page is
  // well filled and nothing runs over.
  const feet = all.filter(({ visible }) => visible).map(({ y, height }) => y + height);
  expect([lookups(), all.length, feet.length < 18]).toEqual([18, 18, true]);
  const { y } = cards.contentBox;
  expect(y + Math.max(...feet)).toBeLessThan(PAGE.height + 20);
  expect(y + Math.max(...feet)).toBeGreaterThan(PAGE.height - 120);
});

// The target decides both the path and the fields. An island goes out unchanged, a book loses
// `isTotal` and has its unit emptied when the whole book is meant, and the mistakes list sends its
// words along.
it.each([
  [ISLAND, ORDER, ISLAND],
  [{ ...BOOK, isTotal: false }, 'Classification.ExportWordTable', BOOK],
  [{ ...BOOK, isTotal: true }, 'Classification.ExportWordTable', { ...BOOK, Unit: '' }],
  [{ CardName: WordList.Mistakes }, 'Memo.ExportMemoTable', { CardName: 2, Word: ['cat', 'dog'] }],
])('orders the file of %j once, with what the cards show', async (target, path, fields) => {
  const dialog = await open(target);
  tap(dialog.exportBtn);
  tap(dialog.exportBtn);
  const shown = { hasSymbol: 1, hasCn: 1, hasExamples: 1, hasCiGen: 0, hasTransform: 0 };
  const more = { hasPhrase: 0, hasSynonym: 0, hasEnglishExplain: 0 };
  expect(line.sent(path)).toEqual([{ Path: path, CardType: 1, UseUS: 1, ...fields, ...shown, ...more }]);
});

it('sends the switches with the cards alone', async () => {
  const dialog = await open();
  const [cards] = dialog.wordCardBox.children as unknown as { btnBox: { shownCells: never[] } }[];
  // Button 1 turns the meaning off (hasCn from 1 to 0) and button 5 turns phrases on (hasPhrase
  // from 0 to 1).
  tap(cards.btnBox.shownCells[1]);
  tap(cards.btnBox.shownCells[5]);
  expect(chosen(dialog)).toEqual([1, 0, 1]);
});

it('counts down, shows the file with its code, and goes back from there before it closes', async () => {
  const dialog = await open();
  const opens = vi.spyOn(page, 'open');
  tap(dialog.exportBtn);
  await order(3);
  expect(dialog.yujiTxt.text).toBe('(预计3秒后生成)');
  await step(1000);
  // Status 0 means the file is not ready, so the countdown goes from 3 to 2 and the waiting box
  // stays.
  await history({ ...FILE, Status: 0 });
  expect([dialog.yujiTxt.text, dialog.exportingBox.visible]).toEqual(['(预计2秒后生成)', true]);
  await step(1000);
  // File 6 comes first and is finished too, but the order was for 7. The dialog has to pick the
  // file by its Id, not by its place in the answer.
  await history({ ...FILE, Id: 6 }, FILE);
  expect(dialog.exportingBox.visible).toBe(false);
  expect(dialog.qcodeImg.skin).toBe('data:image/png;base64,AA');
  tap(dialog.sentPdfBtn);
  expect(opens.mock.calls).toEqual([['https://a/7.pdf']]);
  // The first tap on close leaves the finished file and returns to the sheets; the second one
  // closes the dialog.
  tap(dialog.closeBtn);
  expect([dialog.isClose, dialog.exportBtn.visible, dialog.qcodeBox.visible]).toEqual([false, true, false]);
  tap(dialog.closeBtn);
  expect(dialog.isClose).toBe(true);
});

it('shows no code for a file that only this device can open', async () => {
  const dialog = await open();
  tap(dialog.exportBtn);
  await order(1);
  await step(1000);
  // An address on localhost means nothing to another phone that scans the code, so the button
  // stays and the code is hidden.
  await history({ ...FILE, FileUrl: 'http://localhost:8701/7.pdf' });
  expect([dialog.sentPdfBtn.visible, dialog.qcodeBox.visible]).toEqual([true, false]);
});

it.each([
  ['is refused', '今天的次数用完了', () => line.answer({ Code: 500, Msg: '今天的次数用完了' }, ORDER)],
  ['is refused without a word', '导出PDF失败，请重试', () => line.answer({ Code: 500 }, ORDER)],
])('frees the screen when the file %s', async (_, text, refuse) => {
  const dialog = await open();
  tap(dialog.exportBtn);
  refuse();
  await step();
  expect([dialog.exportingBox.visible, line.tips]).toEqual([false, [text]]);
});

it.each([
  ['takes longer than thought', 0],
  ['has failed', 2],
])('frees the screen when the file %s', async (_, Status) => {
  const dialog = await open();
  tap(dialog.exportBtn);
  // A predicted time of 0 leaves no time to wait. After one look at the history the dialog gives
  // up, whether the file is still in the making (0) or has failed (2), and the further 2000 bring
  // no second request.
  await order(0);
  await step(1000);
  await history({ ...FILE, Status });
  await step(2000);
  expect([dialog.exportingBox.visible, dialog.exportBtn.visible]).toEqual([false, true]);
  expect(line.sent('Account.WordCardHistory').length).toBe(1);
});

it('changes nothing for late answers once the player has left the file to the server', async () => {
  const dialog = await open();
  tap(dialog.exportBtn);
  tap(dialog.offlineBtn);
  // The order's answer comes after the player chose to leave. It must not start the countdown,
  // which would ask for the history and bring the waiting box back.
  await order(3);
  await step(2000);
  expect(line.sent('Account.WordCardHistory')).toEqual([]);
  expect([dialog.exportingBox.visible, dialog.newIcon.visible]).toEqual([false, true]);
});

// 3.9.15 is the first of the two versions that gets the call. The neighbouring 3.9.14 shows where
// the limit lies.
it.each([
  ['3.9.15', [['downloadAndSend', 'https://a/7.pdf', '魔法森林.pdf']]],
  ['3.9.14', []],
])('gives the file to an app of version %s if that can pass it on', async (appVersion, calls) => {
  const app = insideApp('android');
  Object.assign(GameData, { environment: 'android', appVersion });
  const dialog = await open();
  tap(dialog.exportBtn);
  await order(1);
  await step(1000);
  await history(FILE);
  // Calls made before this point are dropped, so the comparison covers what the button itself
  // triggers.
  app.calls.length = 0;
  tap(dialog.sentPdfBtn);
  expect(app.calls).toEqual(calls);
});
