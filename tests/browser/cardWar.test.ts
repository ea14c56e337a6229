/*
 * Lets two browser pages play a card war against each other through the server, including a lost
 * connection and a surrender. nextTap reads the state of the game in the page and names the next
 * thing to tap, and playUntil repeats that up to a given round. The server's waiting times are
 * changed for one part of the test and put back before the match.
 */
import type { Page, WebSocketRoute } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import { WAR } from '../../server/cardWar/settings';
import type { MeaningOption } from '../../src/core/wordRecords';
import type { GameNode } from '../../src/engine/node';
import type { CardView } from '../../src/features/cardWar/cards/CardView';
import { newPage } from './newPage';
import { click, knowScreens, openGame, shows } from './player';
import { preparedFor } from './preparedFor';

/** Both fight with the cards that everybody has: these ask for meanings. */
const folder = await preparedFor((player) => {
  player.cards = [];
});
const { browser, address, page: first, complaints, close } = await openGame([], { folder });
const second = await newPage(browser, { viewport: { width: 1300, height: 700 } });
afterAll(close);

const HOME = 'CardWarHomeView';
const GAME = 'CardWarGameView';

/** What a player sees of the game. */
interface Game {
  scene: {
    hand: { cards: CardView[]; selected: CardView[] };
    quiz: { meaning: GameNode & { open: boolean; answer: MeaningOption; options: MeaningOption[] } };
  };
}

/** What a player taps next who knows all words and plays the first card. */
const nextTap = async (page: Page) => {
  // The function runs inside the page and is repeated until it returns something truthy, so false
  // means "wait". The order matters: the result ends everything, and an open question comes before
  // the buttons. The answer is a path that click can follow from the screen.
  const next = await page.waitForFunction((game) => {
    if (screens.find('CardGameResult')) return 'over';
    const view = screens.find(game);
    if (!view) return false;
    const { hand, quiz } = (view as unknown as Game).scene;
    const { open, visible, y, options, answer } = quiz.meaning;
    // The question counts when it is open and stands at its place, y = 0; a tap while it still
    // moves could miss.
    if (visible && y === 0 && open)
      return `scene.quiz.meaning.answerList.shownCells.${options.findIndex(({ En }) => En === answer.En)}`;
    if (view.skipBtn.visible) return 'skipBtn';
    if (!view.outCardBtn.visible) return false;
    // Playing takes two rounds of this function: with nothing selected it names the first card
    // whose cardNO is above 1000, and the next time the button that plays it.
    return hand.selected.length
      ? 'outCardBtn'
      : `scene.hand.cards.${hand.cards.findIndex(({ cardNO }) => cardNO > 1000)}`;
  }, GAME);
  return `${await next.jsonValue()}`;
};

/** Plays until the screen says so. */
async function playUntil(page: Page, round: string) {
  const isThere = () =>
    page.evaluate(([game, round]) => screens.find(game)?.roundTxt.text === round, [GAME, round]);
  // The round is read before each tap, so no tap is made once the text has been reached.
  while (!(await isThere())) await click(page, GAME, await nextTap(page));
}

async function enter(page: Page, player: string) {
  await page.goto(`${address}/?screen=${HOME}&as=${player}`);
  await knowScreens(page);
  await click(page, HOME, 'matchBtn');
}

/** The player looks at another page, or comes back. */
const look = (page: Page, away: boolean) =>
  page.evaluate((hidden) => {
    // An own property hides the browser's read-only one. It must be configurable, or the second
    // call, which brings the player back, would throw. Setting it fires no event, so that is sent
    // by hand.
    Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, away);

async function throwTwoAway(page: Page) {
  for (const card of [0, 1]) await click(page, GAME, `scene.dealt.cards.${card}`);
  await click(page, GAME, 'sureCardBtn');
}

test('two players are matched when both are there; one loses the line and plays on, the other gives up and has lost', async () => {
  const lines: WebSocketRoute[] = [];
  // Has to be in place before the page opens its connection. Messages pass through to the server,
  // and the lines are kept so that one can be cut later.
  await first.routeWebSocket(/.*/, (line) => {
    lines.push(line);
    line.connectToServer();
  });
  const waits = (page: Page) => page.waitForFunction(() => screens.find('CardMatchView'));
  await enter(second, 'player');
  await waits(second);
  const { seconds } = WAR;
  // The second player already waits. With these short times the first, who is matched but looks
  // elsewhere, is soon given up, and the second is told that the search goes on.
  WAR.seconds = { ...seconds, versus: 0, grace: 1 };
  await enter(first, 'demo');
  await look(first, true);
  await shows(second, 'TipDialog', 'msgTxt', '继续帮你找');
  // The usual times must be back before the first player returns, or the real match would end just
  // as fast.
  WAR.seconds = seconds;
  await waits(first);
  await look(first, false);
  await Promise.all([throwTwoAway(first), throwTwoAway(second)]);
  // The tap is not made: this waits until the first player has something to do, so the line is cut
  // in the middle of the game.
  await nextTap(first);
  lines.at(-1)?.close();
  await Promise.all([playUntil(first, '第2回合'), playUntil(second, '第2回合')]);

  await click(second, GAME, 'closeBtn');
  // In this dialog it is cancelBtn that confirms the surrender, as the win of the other player
  // shows.
  await click(second, 'ConfirmDialog', 'cancelBtn');
  await shows(first, 'CardGameResult', 'changTxt', '+25');
  await click(first, 'CardGameResult', 'exitBtn');
  await first.waitForFunction(([home, game]) => screens.find(home) && !screens.find(game), [HOME, GAME]);
  // More than one line proves that the page connected again after the cut.
  expect(lines.length).toBeGreaterThan(1);
  expect(complaints).toEqual([]);
});
