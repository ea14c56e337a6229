/*
 * Takes one grammar lesson from failure to success. The right answers are read from the question
 * cards in the page: one helper scrolls to a question and returns the taps and texts it needs, the
 * other carries them out until no question is left. The order counts, since the lesson handed in
 * empty fills the error book, which is then worked off before the lesson is tried again.
 */
import { afterAll, expect, test } from 'vitest';
import type { GrammarErrorBookView } from '../../src/features/grammar/errors/GrammarErrorBookView';
import type { QuestionCard } from '../../src/features/grammar/questions/QuestionCard';
import { asInOldest } from './olderBrowser';
import { click, openGame, shows } from './player';
import { preparedFor } from './preparedFor';

/** "demo" before the first lesson. */
const folder = await preparedFor(({ grammar }) => {
  grammar.steps = {};
});
const { page, visit, complaints, close } = await openGame([], { folder });
afterAll(close);
// Also the pages that the server makes.
await asInOldest(page);

/** The chapter to go on with is open; its first lesson comes after the preview. */
const NEXT_LESSON = 'entryList.shownCells.1';

/** What the player does to answer a question rightly: taps an option, or writes into fields. */
interface Step {
  place: string;
  text?: string;
}

/** Scrolls a sheet to its next question, and tells how that is answered. None: it stands at the end. */
async function bring(screen: string, index: number) {
  const steps = await page.waitForFunction(
    ([screen, index]) => {
      const view = screens.find(screen);
      const cards = view?.titleSp.children as QuestionCard[] | undefined;
      // Children without a question are skipped, but the others keep their place among all
      // children, because the click path needs it. With a heading in front, question 0 has the
      // path titleSp.children.1.
      const all = cards?.flatMap((card, at) => (card.question ? [{ card, at }] : []));
      // False lets the wait go on until the cards are there. The empty list returned further down
      // is truthy and ends it.
      if (!all?.length) return false;
      const next = all[index];
      const panel = view?.titlePanel as unknown as { scrollTo(x: number, y: number): void };
      panel.scrollTo(0, next ? next.card.y : 1e5);
      if (!next) return [];
      const card = `titleSp.children.${next.at}`;
      const { Type, Answer, Opt1, Opt2, Opt3, Opt4 } = next.card.question;
      if (Type === 1) {
        // Empty options are dropped, so the index counts the filled ones: with "a", "", "b" and
        // the answer "b" it is 1, not 2.
        const options = [Opt1, Opt2, Opt3, Opt4].filter((text) => text);
        return [{ place: `${card}.rows.children.1.children.${options.indexOf(Answer)}` }];
      }
      // Type 2 has one field per part between semicolons, and a bar separates ways to write the
      // same part. "is|was;go" gives two fields, filled with "is" and "go". Other types have one
      // field, and a semicolon stays in its text.
      const answers = Type === 2 ? Answer.split(';') : [Answer];
      return answers.map((ways, i) => ({ place: `${card}.fields.${i}.inputTxt`, text: ways.split('|')[0] }));
    },
    [screen, index] as const,
  );
  return (await steps.jsonValue()) as Step[];
}

async function answerAll(screen: string) {
  // The index is raised before the next question is fetched. Past the last one the steps are
  // empty, which ends the loop with the sheet scrolled to its end, where it is handed in.
  for (let i = 0, steps = await bring(screen, 0); steps.length; steps = await bring(screen, ++i))
    for (const { place, text } of steps) {
      await click(page, screen, place);
      // An option is answered by the tap alone; a field has the focus from the tap and takes the
      // keys.
      if (text) await page.keyboard.type(text);
    }
}

test('a lesson is failed, mended in the error book, and passed', async () => {
  await visit('GrammarTrainMainView');
  await click(page, 'GrammarTrainMainView', 'wordsBtn');
  await click(page, 'GrammarTrainInnerView', NEXT_LESSON);
  await click(page, 'GrammarLearnView', 'startBtn');
  // Index 99 lies beyond the questions, so the sheet is scrolled to its end and nothing is
  // answered.
  await bring('GrammarTitleView', 99);
  await click(page, 'GrammarTitleView', 'submitBtn');
  // In this dialog it is cancelBtn that leads on to the result.
  await click(page, 'ConfirmDialog', 'cancelBtn');
  await shows(page, 'GrammarResultDialog', 'comfortTxt', '看看哪里答错了');
  await click(page, 'GrammarResultDialog', 'continueBtn');

  await visit('GrammarTrainMainView');
  await click(page, 'GrammarTrainMainView', 'errorBtn');
  await click(page, 'GrammarErrorBookView', 'wordsList.shownCells.0');
  await answerAll('GrammarErrorDetailView');
  await click(page, 'GrammarErrorDetailView', 'submitBtn');
  await shows(page, 'GrammarResultDialog', 'scheduleTxt', '100%');
  await click(page, 'GrammarResultDialog', 'continueBtn');
  await click(page, 'GrammarErrorDetailView', 'backBtn');
  // The count is read from the book itself, which may take a moment to show the mended questions;
  // until then the wait tries again.
  await page.waitForFunction(() => {
    const book = screens.find('GrammarErrorBookView') as unknown as GrammarErrorBookView;
    return book?.wordsList.shownCells[0].countTxt.text === '0';
  });

  await visit('GrammarTrainMainView');
  await click(page, 'GrammarTrainMainView', 'wordsBtn');
  await click(page, 'GrammarTrainInnerView', NEXT_LESSON);
  await click(page, 'GrammarLearnView', 'startBtn');
  await answerAll('GrammarTitleView');
  await click(page, 'GrammarTitleView', 'submitBtn');
  await shows(page, 'GrammarResultDialog', 'scheduleTxt', '100%');
  expect(complaints).toEqual([]);
});
