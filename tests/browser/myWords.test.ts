/*
 * Learns a unit from the player's own book and looks up one of its words. For each word the right
 * row is found by comparing the offered meanings with the one the screen holds, then tapped, and
 * the counter is awaited before the next word. The second test opens a word's card from the list
 * and goes through its parts until it closes again.
 */
import { afterAll, expect, test } from 'vitest';
import type { WordLearnView } from '../../src/features/wordBooks/mine/WordLearnView';
import { click, openGame, shows } from './player';

const { page, complaints, visit, close } = await openGame();
afterAll(close);

/** The place of the right meaning, once the answers are open; "none of them" stands last. */
async function findAnswer() {
  const place = await page.waitForFunction(() => {
    const { answerList, wordCnTxt } = (screens.find('WordLearnView') ??
      {}) as unknown as Partial<WordLearnView>;
    if (!answerList?.visible) return undefined;
    const meanings = answerList.shownCells.map(({ optionTxt }) => optionTxt.text);
    // If the word's meaning isn't offered, the index is -1 and the last row is right. With four
    // rows that is row 3.
    const own = meanings.indexOf(wordCnTxt?.text ?? '');
    // The row is wrapped in an object because a bare 0 is falsy and would keep the wait going
    // forever when the first row is right.
    return { row: own < 0 ? meanings.length - 1 : own };
  });
  return (await place.jsonValue())?.row;
}

/** The first four units of the book that is being learnt are known, so this one is studied first. */
const UNIT = 5;

test('a player learns a unit of an own book to its result, and goes on with its meanings', async () => {
  await visit('studyNoBook');
  await click(page, 'StudyEntryDialog', 'unitTrainingBtn');
  // The cells count from 0, so unit 5 is cell 4.
  await click(page, 'MyWordDialog', `unitList.shownCells.${UNIT - 1}`);
  // The wait ends when the counter begins with two zeros: "0/0/12" gives "12", the number of words
  // in the unit.
  const begun = await page.waitForFunction(
    () => /^0\/0\/(\d+)/.exec(screens.find('WordLearnView')?.newLearnTxt.text ?? '')?.[1],
  );
  const words = Number(await begun.jsonValue());
  for (let learnt = 1; learnt <= words; learnt++) {
    await click(page, 'WordLearnView', 'areaBg');
    await click(page, 'WordLearnView', `answerList.shownCells.${await findAnswer()}`);
    await click(page, 'WordLearnView', 'continueBtn');
    // The next word may be tapped only after this one is counted. Having 0 in the middle after
    // each word shows that the chosen row was the expected one.
    await shows(page, 'WordLearnView', 'newLearnTxt', `${learnt}/0/${words}`);
  }
  await click(page, 'MywordResult', 'meanBtn');
  await page.waitForFunction(() => screens.find('ListenAndPick'));
  expect(complaints).toEqual([]);
});

test('a word in the list of a unit opens its card, with all that is known of it', async () => {
  await visit('BookDetailDialog');
  await click(page, 'BookDetailDialog', 'unitList.shownCells.0');
  await click(page, 'BookDetailDialog', 'chosen.panel.tabBtn');
  await click(page, 'BookDetailDialog', 'chosen.panel.wordList.shownCells.1');
  await click(page, 'WordSearchView', 'sencenSoundBtn');
  // The details open over the card and are closed before its tabs are used, since the following
  // taps are meant for the card below.
  await click(page, 'WordSearchView', 'moreBtn');
  await click(page, 'WordDetailsDialog', 'page.closeBtn');
  await click(page, 'WordSearchView', 'card.sheet.tab2');
  await click(page, 'WordSearchView', 'card.sheet.hideBtn');
  await click(page, 'WordSearchView', 'closeBtn');
  await page.waitForFunction(() => !screens.find('WordSearchView'));
  expect(complaints).toEqual([]);
});
