/*
 * Takes words through their first review: they are learnt on one day, are due on the next, and are
 * gone from the list once they are known. The server asks `now` for the time, so raising
 * `daysLater` moves the running game to another day without a restart. The number of words learnt
 * at the start is what the later screens are compared with.
 */
import { afterAll, expect, test } from 'vitest';
import { newRaffle } from '../../server/rules/raffle';
import type { List } from '../../src/engine/list/list';
import { pickMeanings } from './pickMeanings';
import { click, openGame, shows } from './player';
import { preparedFor } from './preparedFor';

const DAY = 86_400_000;
/** The server's day is far from its end, and not the one of the browser's clock. */
const NOON = Date.UTC(2026, 2, 2, 4);

const start = Date.now();
let daysLater = 0;
/**
 * Time runs on as usual from NOON: five seconds into the test with `daysLater` at 1, it is NOON
 * plus a day and five seconds.
 */
const now = () => NOON + Date.now() - start + daysLater * DAY;

/** "demo" with nothing to review yet. */
const folder = await preparedFor((player) => {
  // With older reviews left in, the number that is due would not equal the number learnt here.
  Object.assign(player, { review: {}, raffle: newRaffle() });
});
const { page, visit, complaints, close } = await openGame([], { now, folder });
afterAll(close);

test('what was learnt waits the next day, brings tickets when it is known, and then rests', async () => {
  await visit('WorldIsland');
  await click(page, 'WorldIsland', 'chain.viewList.0.tiles.0');
  await click(page, 'WorldIsland', 'chosen.panel.meanList.shownCells.1');
  const learnt = await pickMeanings(page, 'MywordResult');
  expect(learnt).toBeGreaterThan(1);

  daysLater = 1;
  await visit('study');
  await click(page, 'StudyEntryDialog', 'lotBtn');
  await shows(page, 'ReviewMain', 'reviewNumTxt', `${learnt}`);
  await click(page, 'ReviewMain', 'reviewBtn');
  // An absent screen and an empty list both count as not ready, so the start is tapped only when
  // words are there.
  await page.waitForFunction(
    () => (screens.find('ReviewPreviewView')?.itemViewList as List | undefined)?.length,
  );
  await click(page, 'ReviewPreviewView', 'startBtn');
  await click(page, 'ConfirmDialog', 'okBtn');
  expect(await pickMeanings(page, 'NewResultDialog')).toBe(learnt);
  await click(page, 'NewResultDialog', 'middleBtn');
  await page.waitForFunction(() => screens.find('ReviewPreviewView')?.noWordTip.visible);
  await click(page, 'ReviewPreviewView', 'closeBtn');
  await shows(page, 'ReviewMain', 'stoneTxt', `${learnt}`);
  await page.waitForFunction(() => !screens.find('ReviewMain')?.reviewPoint.visible);
  expect(complaints).toEqual([]);
});
