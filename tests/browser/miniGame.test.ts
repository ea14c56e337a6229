/*
 * Wins the last missing stars of a mini game and collects the medal for them. The pairs are not
 * guessed: the test reads from the running game which monsters are hidden behind the windows, and
 * taps two that belong together until the result appears. The menu must then show the full number
 * of stars and hand out the prize once.
 */
import { afterAll, expect, test } from 'vitest';
import type { MatchGameView } from '../../src/features/miniGames/match/MatchGameView';
import type { Hidden } from '../../src/features/miniGames/match/windows';
import { click, openGame, shows } from './player';
import { preparedFor } from './preparedFor';

const MONSTERS = 2;
const ALL = 6;

/** "demo" with all stars of this game but two. */
const folder = await preparedFor(({ course }) => {
  // These make 1 + 3 + 3 + 3 + 3 = 13 of 15 stars, so the two that are missing must come from the
  // game played here.
  Object.assign(course.stars, { 1: 1, 6: 3, 9: 3, 28: 3, 61: 3 });
});

const { page, visit, complaints, close } = await openGame([], { folder });
afterAll(close);

interface Playing extends Pick<MatchGameView, 'winList'> {
  hidden: Hidden[];
  canClick: boolean;
  found: number;
}

/** Two closed windows whose monsters belong together, once the game takes a tap. False: all stages are won. */
async function friends() {
  const found = await page.waitForFunction(() => {
    if (screens.find('SmallgameResult')) return 'won';
    const game = screens.find('MatchGameView') as unknown as Playing | undefined;
    // With three pairs found the stage is over, and its windows must not be read while the next
    // one is being prepared.
    if (!game?.canClick || game.found === 3) return false;
    const closed = game.winList.shownCells.filter(({ monsterImg }) => !monsterImg.visible);
    for (const { index } of closed)
      for (const { index: other } of closed)
        if (other > index && game.hidden[index].partners.includes(game.hidden[other].item))
          return [index, other];
    return false;
  });
  const pair = (await found.jsonValue()) as 'won' | number[];
  // The word "won" becomes false, which ends the loop of the test; a pair is always truthy.
  return pair !== 'won' && pair;
}

test('the last stars of a game are won by playing it, and bring its medal', async () => {
  await visit('GameMenuView');
  await click(page, 'GameMenuView', `gameList.shownCells.${MONSTERS}`);
  await click(page, 'LessonSelectDialog', 'lessonList.shownCells.0.startBtn');
  for (let pair = await friends(); pair; pair = await friends())
    for (const window of pair) await click(page, 'MatchGameView', `winList.shownCells.${window}`);
  await click(page, 'SmallgameResult', 'rightBtn');

  await click(page, 'GameMenuView', `tabList.shownCells.${ALL}`);
  await click(page, 'GameMenuView', `allList.shownCells.${MONSTERS}`);
  await shows(page, 'GameMenuView', 'starTxt', '15/15');
  await click(page, 'GameMenuView', 'getBtn');
  await page.waitForFunction(() => screens.find('RewardDialog'));
  await shows(page, 'GameMenuView', 'getTxt', '已领取');
  expect(complaints).toEqual([]);
});
