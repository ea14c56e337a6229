/*
 * Checks that the lists of books, units and rankings ask the server neither too seldom nor too
 * often. A lost answer must not block the next tap, and a tap repeated while a question is open
 * must not open a screen twice. The cases answer or lose the questions by hand.
 */
import { expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { WordEntrance } from '../../../src/core/PbConst';
import { screens } from '../../../src/engine/stack';
import { TextWordLevelView } from '../../../src/features/classTraining/lists/TextWordLevelView';
import { TextWordView } from '../../../src/features/classTraining/lists/TextWordView';
import { WordRecordDialog } from '../../../src/features/classTraining/records/WordRecordDialog';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { line, playWordModes, requests } from '../wordModes/play';

playWordModes();

it('asks again for the books of a grade whose answer was lost', async () => {
  const view = new TextWordView();
  view.popup();
  line.answer({ Data: { List: [{ Id: 1, Name: '一年级上' }] } }, 'WordGrade.List');
  await step(500);
  // The books were asked for without a tap once the grades were there. That question is lost, so
  // the tap on the same grade makes the second one.
  line.lose();
  await step();
  const grade = view.gradeList.cellAt(0);
  if (grade) tap(grade);
  expect(requests('WordBook.List')).toHaveLength(2);
});

it('asks again for a ranking whose answer was lost', async () => {
  const dialog = new WordRecordDialog(WordEntrance.typeword, 1);
  dialog.popup();
  await step(500);
  line.lose();
  await step();
  tap(dialog.monthBtn);
  expect(requests('WordTGame.Rank')).toHaveLength(2);
});

const answer = async (path: string, Data: object) => {
  line.answer({ Data }, path);
  await step(50);
};

it('a book and a unit that are tapped again while the server thinks open once', async () => {
  setScreens({ TextWordLevelView: { load: async () => TextWordLevelView } });
  const view = new TextWordView();
  view.show();
  await answer('WordGrade.List', { List: [{ Id: 1, Name: '三年级' }] });
  await answer('WordBook.List', { List: [{ Id: 2, Name: '词屿分级', num: 1 }] });
  // Both taps come before the units are answered. The handler is called directly, so nothing in
  // the list itself can hold back the second tap.
  for (let taps = 0; taps < 2; taps++) view.bookList.onCellTap?.(0, '');
  const units = { List: [{ Id: 3, Name: 'Unit 1' }] };
  // The answer is offered twice, so a second question, had there been one, would open a second
  // screen.
  for (let taps = 0; taps < 2; taps++) await answer('WordCurriculum.List', units);
  const books = screens.screens.filter(({ name }) => name === 'TextWordLevelView') as TextWordLevelView[];
  expect(books).toHaveLength(1);

  const [{ unitList, chooseBox, commonBox }] = books;
  for (let taps = 0; taps < 2; taps++) unitList.onCellTap?.(0, '');
  await answer('WordGame.Prize', {});
  expect(chooseBox.visible).toBe(true);
  commonBox.emit('click');
  // If the two taps on the unit had asked twice, this second answer would bring the box back after
  // the choice was made.
  await answer('WordGame.Prize', {});
  expect(chooseBox.visible).toBe(false);
});
