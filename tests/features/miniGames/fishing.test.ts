/*
 * Plays the fishing game with baits and the fish that fit them, then checks the line and the bait
 * words on their own. A test starts the game with one list of baits per stage and casts, pulls or
 * just lets time pass. Some tests overwrite the words of the swimming fish, which takes chance out
 * of what can bite.
 */
import { expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { landedWord, partsOf } from '../../../src/features/miniGames/fishing/baits';
import type { Fish } from '../../../src/features/miniGames/fishing/Fish';
import { FishingGame } from '../../../src/features/miniGames/fishing/FishingGame';
import { Line, type News, REST } from '../../../src/features/miniGames/fishing/Line';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { type Asked, lesson, lives, playMiniGames, result } from './play';

playMiniGames();

let game: FishingGame;
const start = (...stages: Asked[][]) => {
  game = new FishingGame(lesson('海钓王', ...stages));
  game.popup();
};

/** The word in the bubble, as long as it is there. */
const shownWord = () => game.wordBox.visible && game.wordTxt.runs.map(({ text }) => text).join('');

it('who casts half a second late, and taps on and on, wins all stars with all lives', async () => {
  const others: Asked = ['an', 'man,plan,van'];
  start([['at', 'cat'], others], [['at', 'cat'], others], [['at', 'c__'], others]);
  // Fish count as near within 70 of a point 200 to the right of the whale. The words with c are
  // the ones that the first bait, at, can catch.
  const isNear = () =>
    (game.fishBox.children as Fish[]).some(
      ({ word, x, isGone }) => !isGone && word.startsWith('c') && Math.abs(x - game.whale.x - 200) < 70,
    );
  const words = new Set();
  let tapsLeft = 0;
  while (lives(game) && !game.star3.skin.endsWith('star.png')) {
    // Refilled as long as the pull button shows, so about 15 taps go on to the cast button after
    // it has gone. They must cost no life.
    if (game.pullBtn.visible) tapsLeft = 16;
    if (tapsLeft || isNear()) {
      const pause = tapsLeft ? 150 : 500;
      await step(pause);
      tap(game.pullBtn.visible ? game.pullBtn : game.putBtn, pause);
      tapsLeft = Math.max(tapsLeft - 1, 0);
    } else await step(100);
    // Gathers what the bubble shows in the last stage. The lesson has c__ there, yet only the full
    // cat may appear, or false while the bubble is hidden.
    if (game.levelTxt.text === '3/3' && game.putBtn.disabled) words.add(shownWord());
  }
  expect([lives(game), ...words]).toEqual([3, false, 'cat']);
  expect((await result()).stars).toBe(3);
});

it('nothing bites on a bait without fish: the first time it is only funny, then it costs a life', async () => {
  start([
    ['at', 'cat'],
    ['an', 'none'],
  ]);
  tap(game.baitListSp.shownCells[1]);
  // The first cast leaves all 3 lives, the next three take one each. The words are set again every
  // round so that new fish can't fit the bait either.
  for (const left of [3, 2, 1, 0]) {
    for (const fish of game.fishBox.children as Fish[]) fish.word = 'cat';
    tap(game.putBtn);
    await step(5000);
    expect(lives(game)).toBe(left);
  }
  expect((await result()).dialog).toBeDefined();
});

it('who lets fish after fish swim by is shown the bait that the next one likes', async () => {
  start([
    ['at', 'cat'],
    ['an', 'man'],
  ]);
  const swollen = async () => {
    for (const fish of game.fishBox.children as Fish[]) fish.word = 'man';
    await step(300);
    return game.baitListSp.shownCells.findIndex(({ baitBtn }) => baitBtn.scaleX > 1);
  };
  const seen = [];
  // Samples every 300 ms for 9 seconds. An index above 10 means that no bait swells in the first
  // 3.3 seconds, and the set shows that the first bait never does.
  for (let i = 0; i < 30; i++) seen.push(await swollen());
  expect([seen.indexOf(1) > 10, new Set(seen)]).toEqual([true, new Set([-1, 1])]);
});

it('the line waits while the help is read', async () => {
  GameData.helpData = { 海钓王: '把鱼钓上来！' };
  start([['at', 'none']]);
  tap(game.putBtn);
  await step(200);
  tap(game.explainBtn);
  await step(100);
  const { height } = game.rodLine;
  await step(5000);
  expect(game.rodLine.height).toBe(height);
});

it('a fish that nobody pulls up drags the line down, and never gets away', () => {
  const line = new Line();
  // Stops at the first news, so a result of undefined means that nothing happened in all those
  // steps.
  const run = (steps: number) => {
    let news: News;
    for (let i = 0; i < steps && !news; i++) news = line.step();
    return news;
  };
  line.cast();
  expect([run(20), line.length]).toEqual([undefined, REST + 100]);
  line.bite();
  // Far more steps than a landing needs, all without a pull: the fish must still be on the line,
  // and deeper than before.
  run(600);
  expect([line.state, line.length > REST + 200]).toEqual(['fights', true]);
  for (let i = 0; i < 12; i++) line.pull();
  expect(run(300)).toBe('landed');
});

// Parts are what stands before the bait, the bait's letters and what follows. The gap in c__ is
// filled to cat, Grape matches gr despite its capital, and the hyphen of -er is no letter.
it.each([
  ['at', 'c__', ['c', 'at', '']],
  ['gr', 'Grape', ['', 'gr', 'ape']],
  ['-er', 'farmer', ['farm', 'er', '']],
])('the bait %s makes a whole word of %s, and its letters are found there', (letters, fish, parts) => {
  const bait = { letters, fish: [] };
  expect(partsOf(landedWord(fish, bait), bait)).toEqual(parts);
});
