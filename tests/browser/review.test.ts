import { afterAll, expect, test } from 'vitest';
import { click, knowScreens, openGame, shows } from './player';

const DAY = 86_400_000;
/** The server's day is far from its end, and not the one of the browser's clock. */
const NOON = Date.UTC(2026, 2, 2, 4);

const start = Date.now();
let daysLater = 0;
const now = () => NOON + Date.now() - start + daysLater * DAY;

const { address, page, complaints, close } = await openGame([], { now });
afterAll(close);

/** The exercise, as far as a player sees it. */
interface Game {
  isOpen?: boolean;
  right?: { Cn: string };
  answerList?: { shownCells: { optionTxt: { text: string } }[] };
}

async function visit(screen: string) {
  await page.goto(`${address}/?screen=${screen}`);
  await knowScreens(page);
}

/** The row of the right meaning, once the word can be answered; none when the result is there. */
async function rightRow(result: string) {
  const row = await page.waitForFunction((result) => {
    if (screens.find(result)) return 'over';
    const { isOpen, right, answerList } = (screens.find('ListenAndPick') ?? {}) as unknown as Game;
    const row = answerList?.shownCells.findIndex(({ optionTxt }) => optionTxt.text === right?.Cn) ?? -1;
    return isOpen && row >= 0 && `${row}`;
  }, result);
  const found = await row.jsonValue();
  return found === 'over' ? undefined : found;
}

/** Gives how many words were answered. */
async function pickMeanings(result: string) {
  let count = 0;
  for (let row = await rightRow(result); row; row = await rightRow(result)) {
    await click(page, 'ListenAndPick', `answerList.shownCells.${row}`);
    await page.waitForFunction(() => !(screens.find('ListenAndPick') as unknown as Game | undefined)?.isOpen);
    count++;
  }
  return count;
}

test('what was learnt waits the next day, brings tickets when it is known, and then rests', async () => {
  await visit('WorldIsland');
  await click(page, 'WorldIsland', 'chain.viewList.0.tiles.0');
  await click(page, 'WorldIsland', 'chosen.panel.meanList.shownCells.1');
  const learnt = await pickMeanings('MywordResult');
  expect(learnt).toBeGreaterThan(1);

  daysLater = 1;
  await visit('study');
  await click(page, 'StudyEntryDialog', 'lotBtn');
  await shows(page, 'ReviewMain', 'reviewNumTxt', `${learnt}`);
  await click(page, 'ReviewMain', 'reviewBtn');
  await click(page, 'ReviewPreviewView', 'startBtn');
  await click(page, 'ConfirmDialog', 'okBtn');
  expect(await pickMeanings('NewResultDialog')).toBe(learnt);
  await click(page, 'NewResultDialog', 'middleBtn');
  await page.waitForFunction(() => screens.find('ReviewPreviewView')?.noWordTip.visible);
  await click(page, 'ReviewPreviewView', 'closeBtn');
  await shows(page, 'ReviewMain', 'stoneTxt', `${learnt}`);
  await page.waitForFunction(() => !screens.find('ReviewMain')?.reviewPoint.visible);
  expect(complaints).toEqual([]);
});
