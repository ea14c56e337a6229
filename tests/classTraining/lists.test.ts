/*
 * Checks that a lost answer doesn't block a list for good. Each test opens a dialog, loses the
 * connection while a request is unanswered, taps again, and counts the requests of that kind.
 */
import { expect, it } from 'vitest';
import { TextWordView } from '../../src/classTraining/lists/TextWordView';
import { WordRecordDialog } from '../../src/classTraining/records/WordRecordDialog';
import { WordEntrance } from '../../src/core/PbConst';
import { step } from '../support/engine';
import { tap } from '../support/player';
import { line, playWordModes, requests } from '../wordModes/play';

playWordModes();

it('asks again for the books of a grade whose answer was lost', async () => {
  const view = new TextWordView();
  view.popup();
  // Only the grades are answered; the books asked for next stay open until the line is lost.
  line.answer({ Data: { List: [{ Id: 1, Name: '一年级上' }] } }, 'WordGrade.List');
  await step(500);
  line.lose();
  await step();
  const grade = view.gradeList.cellAt(0);
  if (grade) tap(grade);
  // Without a cell there is no tap, and the count would stay at one.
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
