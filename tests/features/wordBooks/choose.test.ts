/*
 * Covers the dialogs in which a player chooses, searches, adds and removes word books.
 * `SelectBookDialog` goes from the kind to the edition to the grade, `SearchBookDialog` looks
 * through the whole catalogue, and `AddBookDialog` shows plain lists. The small helpers below
 * answer one request at a time, so a test decides which answer comes late, is refused or finds its
 * dialog closed. Much of it turns on one rule: what was tapped last is shown, and older answers
 * are dropped. The screens that a book leads to are replaced by empty dialogs that note their
 * arguments.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { Dialog } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import type { Label } from '../../../src/engine/text/label';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { MessageManager } from '../../../src/net/MessageManager';
import { isCalled } from '../../support/isCalled';
import '../../../src/service/PbServiceManager';
import { AddBookDialog } from '../../../src/features/wordBooks/choose/AddBookDialog';
import { SearchBookDialog } from '../../../src/features/wordBooks/choose/SearchBookDialog';
import { SelectBookDialog } from '../../../src/features/wordBooks/choose/SelectBookDialog';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';

GameConfig.init();

let line: ReturnType<typeof openLine>;
const opened: unknown[][] = [];
const C = (name: string) => `Classification.${name}`;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  line = openLine();
  hearSounds();
  useFiles({});
  opened.length = 0;
  // Each screen becomes an empty dialog that records its name and its arguments, so a row of
  // `opened` reads [name, first argument, second argument].
  const standIn = (name: string) => ({
    load: async () =>
      class extends Dialog {
        constructor(...args: unknown[]) {
          super();
          this.name = name;
          opened.push([name, ...args]);
        }
      },
  });
  setScreens(
    Object.fromEntries(['BookDetailDialog', 'IslandConfirmDialog'].map((name) => [name, standIn(name)])),
  );
  vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  GameData.userInfoModule = { accountId: 7, coin: 1, diamond: 2 } as typeof GameData.userInfoModule;
  GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as typeof GameData.StaminaRecovery;
  // The catalogue is kept in GameData beyond a single dialog. Without this reset a test could find
  // the books of an earlier one and ask the server for nothing.
  GameData.allBooksData = undefined;
});
afterEach(() => leaveGame(line));

const TYPES = ['小学', '初中', '高中'].map((Name) => ({ Name, TypeName: Name }));
/**
 * The studied 50 words exceed the total of 40, and the book with id 3 has a total of 0. Both edges
 * are needed for the progress bars further down.
 */
const own = (id: number, Grade: string, is_current = 0) => ({
  id,
  TypeName: '小学',
  BookName: '词屿分级|2',
  Grade,
  is_current,
  Score: 3,
  TotalScore: 18,
  StudyWordNum: 50,
  TotalWordNum: id === 3 ? 0 : 40,
});

async function open(books: object[] = []) {
  const dialog = new SelectBookDialog();
  dialog.popup();
  line.answer({ Data: TYPES }, C('List'));
  line.answer({ Data: books }, C('BookStatusAllCompress'));
  await step(500);
  return dialog;
}
/**
 * The lists that the choosing dialogs have in common, so that the readers below work for both.
 */
type Chooser = Pick<SelectBookDialog, 'typeList' | 'editionList' | 'gradeList'>;
const texts = (dialog: Chooser, list: 'typeList' | 'editionList') =>
  dialog[list].shownCells.map((cell) => cell.child<Label>(list === 'typeList' ? 'tabTxt' : 'nameTxt')?.text);
const grades = ({ gradeList }: Chooser) => gradeList.shownCells.map(({ gradeTxt }) => gradeTxt.text);
const asked = (name: string) => line.sent(C(name));
/**
 * Answers one request for editions. Where several are open, one call is needed for each, the stale
 * ones included.
 */
const answerEditions = async (...names: string[]) => {
  line.answer({ Data: names.map((Name) => ({ Name })) }, C('SchoolBookAll'));
  await step();
};
const answerGrades = async (...names: string[]) => {
  line.answer({ Data: names.map((Name) => ({ Name, Num: 40 })) }, C('SchoolGrade'));
  await step();
};
/**
 * The labels stand for the two buttons of the question: adding without learning and deleting sit
 * on `cancelBtn`, the other two on `okBtn`.
 */
const press = (label: '仅添加' | '马上学习' | '确定' | '删除') => {
  const question = screens.find('ConfirmDialog') as unknown as Record<'okBtn' | 'cancelBtn', Dialog>;
  question[['仅添加', '删除'].includes(label) ? 'cancelBtn' : 'okBtn'].emit('click');
};

// A hand shows up just when the current book is done. It prefers another book of the player's own
// and otherwise points at the kind of the finished one.
it.each([
  ['another own book', [{ ...own(1, '一年级上', 1), IsDone: true }, own(2, '一年级下')], '一年级下'],
  ['more books of its kind', [{ ...own(1, '一年级上', 1), IsDone: true }], '小学'],
  ['no other one, as long as words are left', [own(1, '一年级上', 1), own(2, '一年级下')], undefined],
])('from the book that is learnt a hand leads to %s', async (_, books, to) => {
  const { myBookList, typeList } = await open(books);
  const called = [
    ...myBookList.shownCells.filter(isCalled).map(({ nameTxt }) => nameTxt.text.split(' ').at(-1)),
    ...typeList.shownCells.filter(isCalled).map((tab) => tab.child<Label>('tabTxt')?.text),
  ];
  // An undefined target becomes an empty list, a text becomes a list of one, so the last row
  // expects no hand at all.
  expect(called).toEqual([to ?? []].flat());
});

it('shows what was tapped last, whatever comes when', async () => {
  const dialog = await open();
  // Tab 0 holds the player's own books, so the kinds begin at 1. Three taps leave three requests
  // open, and the first two answers belong to tabs that were left again.
  for (const kind of [1, 2, 3]) dialog.typeList.onCellTap?.(kind, '');
  for (const name of ['小学版', '初中版']) await answerEditions(name);
  expect(texts(dialog, 'editionList')).toEqual([]);
  await answerEditions('词屿分级', '词屿主题', '词屿故事');
  expect(dialog.typeList.selectedIndex).toBe(3);
  for (const edition of [1, 2]) dialog.editionList.onCellTap?.(edition, '');
  // Two editions were tapped, yet three answers are given: the first edition is asked for by
  // itself as soon as the list appears. Only the answer for the last tap may fill the grades.
  await answerGrades('分级一');
  await answerGrades('主题一');
  expect(grades(dialog)).toEqual([]);
  await answerGrades('故事一', '故事二');
  expect(grades(dialog)).toEqual(['故事一', '故事二']);
  expect(asked('SchoolGrade').at(-1)).toMatchObject({ TypeName: '高中', BookName: '词屿故事' });
});

it.each([
  ['empty', { Data: [] }],
  ['refused', { Code: 500, Msg: '稍后再试' }],
])('an edition list that is %s leaves the other tabs alive', async (_, reply) => {
  const dialog = await open();
  dialog.typeList.onCellTap?.(1, '');
  line.answer(reply, C('SchoolBookAll'));
  await step();
  expect(dialog.noBooksTxt.visible).toBe(true);
  dialog.typeList.onCellTap?.(2, '');
  await answerEditions('词屿分级');
  line.answer(reply, C('SchoolGrade'));
  await step();
  // The grades of the first edition failed to arrive, and a tap on that same edition has to ask
  // once more. When they come, the note about missing books must vanish.
  dialog.editionList.onCellTap?.(0, '');
  await answerGrades('七年级上');
  expect([grades(dialog), dialog.noBooksTxt.visible]).toEqual([['七年级上'], false]);
});

it('adds a book to be learnt at once, also when the player has left', async () => {
  const dialog = await open();
  dialog.addFirstBtn.emit('click');
  await step();
  await answerEditions('词屿分级', '词屿分级|2');
  await answerGrades('一年级上');
  // The two editions differ only in the ending that is not displayed, so they show as one. The
  // request below still carries the name with the ending.
  expect(texts(dialog, 'editionList')).toEqual(['词屿分级']);
  dialog.gradeList.onCellTap?.(0, 'addBtn');
  press('马上学习');
  const book = { TypeName: '小学', BookName: '词屿分级|2', Grade: '一年级上' };
  expect(asked('BookAdd')).toEqual([{ Path: C('BookAdd'), ...book }]);
  // The dialog is gone before the book has been added. Making it the current one follows from the
  // answer and must not depend on the dialog being open.
  dialog.close();
  line.answer({}, C('BookAdd'));
  await step(400);
  expect(asked('SetCurrentLearn')).toEqual([{ Path: C('SetCurrentLearn'), ...book }]);
});

it('a refused book changes nothing, one that is only added stays on its shelf', async () => {
  const dialog = await open();
  dialog.typeList.onCellTap?.(1, '');
  await answerEditions('词屿分级|2');
  await answerGrades('一年级上', '一年级下');
  // The children of the add button tell whether a hand lies on it: at first one on the upper grade
  // and none on the lower.
  const hands = () => dialog.gradeList.shownCells.map(({ addBtn }) => addBtn.children.length);
  expect(hands()).toEqual([1, 0]);
  dialog.gradeList.onCellTap?.(0, 'addBtn');
  press('仅添加');
  line.answer({ Code: 500, Msg: '书架满了' }, C('BookAdd'));
  await step(600);
  // A refusal shows the server's own words and leaves the current book alone, so nothing is asked
  // about it.
  expect([line.tips, asked('GetCurrentLearn').length]).toEqual([['书架满了'], 0]);
  dialog.gradeList.onCellTap?.(0, 'addBtn');
  press('仅添加');
  line.answer({}, C('BookAdd'));
  await step(600);
  // The first answer lacks the new book and the second has it. The later state must win, or the
  // button would still offer to add.
  line.answer({ Data: [] }, C('BookStatusAllCompress'));
  line.answer({ Data: [own(1, '一年级上')] }, C('BookStatusAllCompress'));
  await step();
  expect([asked('GetCurrentLearn').length, asked('SetCurrentLearn').length, dialog.isClose]).toEqual([
    1,
    0,
    false,
  ]);
  expect(dialog.gradeList.cellAt(0)?.addBtn.skin).toBe('img/myword/reducebtn.png');
  expect(hands()).toEqual([0, 0]);
  // The same button now removes: once the book is on the shelf, a tap asks about deleting it.
  dialog.gradeList.onCellTap?.(0, 'addBtn');
  press('删除');
  expect(asked('BookDel')).toMatchObject([{ BookName: '词屿分级|2', Grade: '一年级上' }]);
});

it('shows the book that is learnt first, and asks once, for the last tap, whether to change', async () => {
  // The book that is being learnt is the second of the list and must move to the front, while the
  // one of the kind `expire` is left out.
  const dialog = await open([
    own(1, '一上'),
    own(2, '一下', 1),
    own(3, '二上'),
    { ...own(4, '旧'), TypeName: 'expire' },
  ]);
  const cells = dialog.myBookList.shownCells;
  expect(cells.map(({ nameTxt }) => nameTxt.text)).toEqual([
    '词屿分级 一下',
    '词屿分级 一上',
    '词屿分级 二上',
  ]);
  // 50 of 40 words would make a bar of 375, so it is held at the full 300. A total of 0 gives a
  // width of 1 instead of a division by zero.
  expect(cells.map(({ barMask }) => barMask.width)).toEqual([300, 300, 1]);
  expect([dialog.startTxt.text, dialog.startBtn.takesInput]).toEqual(['继续学习', true]);
  // Index 1 is 一上 after the sorting. Three quick taps end on it, and one question is opened, for
  // that last choice.
  for (const index of [1, 2, 1]) dialog.myBookList.onCellTap?.(index, '');
  await step(100);
  expect(opened.map(([name, book]) => [name, (book as { Grade: string }).Grade])).toEqual([
    ['IslandConfirmDialog', '一上'],
  ]);
  expect(dialog.startTxt.text).toBe('切换教材');
  const shown = vi.fn();
  MessageManager.addMessage('Classification_GetCurrentLearn', {}, shown);
  // The second argument of the confirm dialog is what it calls when the player agrees. The test
  // calls it directly.
  (opened[0][2] as () => void)();
  expect([asked('SetCurrentLearn'), dialog.isClose]).toMatchObject([[{ Grade: '一上' }], true]);
  // The change is announced before the server has answered, and with the plain numbers 50 and 40.
  // The refusal below therefore makes the dialog ask which book is really current.
  expect(shown).toHaveBeenCalledWith(expect.objectContaining({ Grade: '一上', Study: 50, Total: 40 }));
  line.answer({ Code: 500 }, C('SetCurrentLearn'));
  await step();
  expect(asked('GetCurrentLearn')).toHaveLength(1);
});

it('asks for the progress again when the book that it has opened closes', async () => {
  const dialog = await open([own(1, '一上', 1)]);
  dialog.startBtn.emit('click');
  await step(100);
  // What was asked while the dialog opened is forgotten, so that the one request counted below
  // must come from the closing.
  line.forget();
  screens.find('BookDetailDialog')?.close();
  await step(500);
  expect(asked('BookStatusAllCompress')).toHaveLength(1);
});

it('without books it offers to choose one, also when the kinds got lost', async () => {
  const dialog = new SelectBookDialog();
  dialog.popup();
  line.answer({ Code: 500 }, C('List'));
  line.answer({ Data: [] }, C('BookStatusAllCompress'));
  await step(300);
  expect([dialog.noBookBox.visible, dialog.startBtn.disabled]).toEqual([true, true]);
  // The kinds were refused when the dialog opened, so this button has to ask for them again before
  // the tabs can appear. The own books take the first tab.
  dialog.addFirstBtn.emit('click');
  line.answer({ Data: TYPES }, C('List'));
  await step();
  expect([dialog.schoolBox.visible, texts(dialog, 'typeList')]).toEqual([
    true,
    ['我的词书', '小学', '初中', '高中'],
  ]);
});

it('a refused catalogue opens no search, and the next tap asks again', async () => {
  const dialog = await open();
  for (const reply of [{ Code: 500, Msg: '稍后再试' }, { Data: [] }]) {
    // Checked at the start of each round: the second time it shows that the refusal opened nothing
    // and left the button usable. The empty catalogue of that round does open the search.
    expect([dialog.searchBtn.disabled, screens.find('SearchBookDialog')]).toEqual([false, undefined]);
    dialog.searchBtn.emit('click');
    await step();
    line.answer(reply, C('GetAllBooksCompress'));
    await step(100);
  }
  expect(screens.find('SearchBookDialog')).toBeDefined();
});

/**
 * Books alternate between two kinds, even numbers 小学 and odd ones 初中, so a tab holds half of them.
 */
const catalogue = (count: number) =>
  Array.from({ length: count }, (_, i) => ({
    typename: i % 2 ? '初中' : '小学',
    bookname: `词屿第${i}辑`,
    grade: '一年级上',
    num: i,
  }));

async function openSearch(count: number) {
  // With the catalogue already in GameData the search opens without a request. The one dinosaur
  // book is a hit that exists in a single kind.
  GameData.allBooksData = [
    ...catalogue(count),
    { typename: '小学', bookname: '恐龙', grade: '一册', num: 3 },
  ];
  const dialog = new SearchBookDialog(TYPES, []);
  dialog.popup();
  await step(300);
  return dialog;
}

it('a long search that was given up shows nothing any more', async () => {
  const dialog = await openSearch(20_000);
  const shown = vi.spyOn(dialog.bookList, 'show');
  dialog.keyInput.write('词屿');
  // The extra 40 milliseconds let the long search begin, so that the new word breaks it off
  // midway. The list must then be filled once, with the single dinosaur book.
  await step(300 + 40);
  dialog.keyInput.write('恐龙');
  await step(1500);
  expect(shown.mock.calls.map(([found]) => found.length)).toEqual([1]);
  dialog.keyInput.write('词屿');
  await step(300 + 40);
  // Clearing the field must also stop a search that is under way; otherwise its hits would fill
  // the list after the hint has come back.
  dialog.clearBtn.emit('click');
  await step(1500);
  expect([dialog.bookList.length, dialog.hintBox.visible]).toEqual([0, true]);
});

it('turns to the kind of books that was found, unless the player looks at another one', async () => {
  const { typeList, keyInput, resultTxt, hintTxt } = await openSearch(10);
  typeList.onCellTap?.(1, '');
  keyInput.write('恐龙');
  await step(400);
  // The search has no tab for own books, so index 0 is 小学. The dialog turns there because the
  // chosen kind has no hit, but a later tap by the player stays, even on an empty result.
  expect([typeList.selectedIndex, resultTxt.text]).toEqual([0, '共搜索到1本词书']);
  typeList.onCellTap?.(1, '');
  await step(400);
  expect([typeList.selectedIndex, hintTxt.text]).toEqual([1, '未搜索到匹配的词书，请换一个关键词试试吧~']);
});

it('fetches no covers of books that only flit by', async () => {
  const covers = new Set<string>();
  // Notes each cover that is asked for and gives no file back. The set counts a path once, however
  // often it is requested.
  useFiles((path) => void (path.includes('bookcover') && covers.add(path)));
  const { keyInput, bookList } = await openSearch(4000);
  keyInput.write('词屿');
  await step(2000);
  expect(bookList.length).toBe(2000);
  // Thirty stops run through the 2000 books of the first tab. Fetching at each stop would ask for
  // about thirty screens of covers, while the limit below allows less than four.
  for (let at = 0; at < 90_000; at += 3000) {
    bookList.scrollValue = at;
    await step();
  }
  await step(300);
  const shown = bookList.shownCells.filter(({ coverImg }) => coverImg.skin).length;
  expect(shown).toBe(bookList.shownCells.length);
  expect(covers.size).toBeLessThan(4 * shown);
});

it('adds what was found, and leads back to the study entry', async () => {
  const chooser = await open();
  const dialog = await openSearch(10);
  // The keyword is not a connected piece of 词屿第3辑, and still finds it. Number 3 is odd, so the
  // book lies under the second tab.
  dialog.keyInput.write('词屿3');
  dialog.typeList.onCellTap?.(1, '');
  await step(400);
  expect(dialog.resultTxt.text).toBe('共搜索到1本词书');
  dialog.bookList.onCellTap?.(0, 'addBtn');
  press('马上学习');
  line.answer({}, C('BookAdd'));
  await step(400);
  expect(asked('SetCurrentLearn')).toMatchObject([{ TypeName: '初中', BookName: '词屿第3辑' }]);
  // Learning at once closes the search and also the chooser beneath it.
  expect([dialog.isClose, chooser.isClose]).toEqual([true, true]);
});

it('adds from the plain lists with their whole names', async () => {
  const dialog = new AddBookDialog();
  dialog.popup();
  line.answer({ Data: TYPES }, C('List'));
  await step();
  await answerEditions('词屿分级', '词屿分级|2');
  dialog.editionList.onCellTap?.(1, '');
  // The first grades belong to the edition that was chosen by itself before the tap, so they are
  // dropped. This dialog shows both editions with their endings, and the request carries the
  // tapped one unchanged.
  await answerGrades('旧');
  await answerGrades('一年级上');
  expect([texts(dialog, 'editionList'), grades(dialog)]).toEqual([['词屿分级', '词屿分级|2'], ['一年级上']]);
  dialog.gradeList.onCellTap?.(0, 'addBtn');
  press('确定');
  expect(asked('BookAdd')).toMatchObject([{ TypeName: '小学', BookName: '词屿分级|2', Grade: '一年级上' }]);
});
