/*
 * Exports word lists for a level or a book and checks what reaches ExportPreviewDialog: the words,
 * a title and the place they belong to. exportUnit opens the preview with the words it is given,
 * while exportBook first asks the server for them.
 */
import { afterAll, expect, it } from 'vitest';
import { setScreens } from '../../src/app/openScreen';
import { screens } from '../../src/engine/stack';
import { exportBook, exportUnit } from '../../src/widgets/exportWords';
import { levelsOf, setOut } from '../features/adventure/levels';
import { openLine } from '../service/line';
import { step, useFiles } from '../support/engine';
import { opened, standIns } from '../support/standIn';

const line = openLine();
useFiles({});
setOut(1, 0);
setScreens(standIns('ExportPreviewDialog'));
afterAll(() => {
  screens.closeAll();
  line.end();
});

const words = [{ Word: 'cat', Cn: '猫' }];
const level = (smallId: number, MicroId?: number) => ({
  bigId: 1,
  smallId,
  MicroId,
  levelData: levelsOf(1)[smallId - 1],
});
const place = (SmallId: number, MicroId?: number) => ({ BigId: 1, SmallId, MicroId });
const book = { TypeName: 'primaryschool', BookName: '词屿分级|2', Grade: '一年级上' };
const unit = { typename: book.TypeName, bookname: book.BookName, grade: book.Grade, unit: 'Unit 1' };

// Level 25 has no number in its title, and its target gets MicroId 1 though none was passed in. Of
// BookName only the part before the bar reaches the title.
it.each([
  ['魔法森林 2-1', level(2, 1), place(2, 1)],
  ['魔法森林 4', level(4), place(4)],
  ['魔法森林', level(25), place(25, 1)],
  ['词屿分级 一年级上 Unit 1', unit, { ...book, Unit: 'Unit 1', isTotal: false }],
])('puts a unit on paper as "%s"', async (title, unit, target) => {
  exportUnit(unit, words);
  await step(100);
  expect(opened()?.given).toEqual([words, title, target]);
});

it('puts a whole book on paper', async () => {
  exportBook(screens.screens[0] as never, { ...book, id: 7 } as typeof book, 'Unit 1');
  line.answer({ Data: words });
  await step(100);
  // The id stays out of the target, and the title names no unit although the target does.
  expect(opened()?.given).toEqual([words, '词屿分级 一年级上 ', { ...book, Unit: 'Unit 1', isTotal: true }]);
});
