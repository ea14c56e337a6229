/*
 * Drives the race by its buttons and by what is seen on the road, with time passing in small
 * steps. `meet` waits for a word and smashes it with the boost or takes it; `fuel` and `win` build
 * on that road to reach a can or a star. Where real driving would take too long, a test sets the
 * distance or the power of the private `run`. A test calls `start` first, as the helpers share
 * `game`.
 */
import { expect, it } from 'vitest';
import { clock } from '../../../src/engine/time/clock';
import { RaceGame } from '../../../src/features/miniGames/race/RaceGame';
import type { Run } from '../../../src/features/miniGames/race/Run';
import { Words } from '../../../src/features/miniGames/race/words';
import { step } from '../../support/engine';
import { lift, press, tap } from '../../support/player';
import { heard, lesson, lives, playMiniGames, result } from './play';

playMiniGames();

const shorts = lesson(
  '疯狂赛车',
  [['cat,hat', 'cat,dog,pig', '找出有 at 的单词']],
  [['bus', 'sun,cup', '找出有 us 的单词']],
  [['cake', 'cat', '找出有 ake 的单词']],
);
const RIGHT = ['cat', 'hat', 'bus', 'cake'];

let game: RaceGame;
async function start() {
  game = new RaceGame(shorts);
  game.popup();
  await step(2100);
}
const run = () => (game as unknown as { run: Run }).run;
const seconds = (passed: number) => step(passed * 1000);
/** Lets time pass until it is so, and says whether it came. */
async function until(isSo: () => boolean, longest = 12) {
  // Time goes on in steps of 0.05 seconds, so what shows for less than that can be missed. Giving
  // up isn't an error here: the caller gets false.
  for (let waited = 0; waited < longest && !isSo(); waited += 0.05) await seconds(0.05);
  return isSo();
}
/**
 * A band of 100 rather than one exact x, because the bubble moves on between two looks.
 */
const isNear = () => {
  const { visible, x, y } = game.wordBubble;
  return visible && y === 374 && x < 640 && x > 540;
};

/** Meets the next word, with the boost or without. */
async function meet(how: (isRight: boolean) => boolean) {
  expect(await until(isNear)).toBe(true);
  // The word is read before the boost, since the bubble may carry another one by the time this
  // returns.
  const word = game.wordTxt.text;
  const boosts = how(RIGHT.includes(word));
  if (boosts) press(game.speedBtn);
  await seconds(0.5);
  if (boosts) lift(game.speedBtn);
  await seconds(0.3);
  return word;
}
/** The next can that a right word brings. */
async function fuel() {
  // Takes right words and smashes wrong ones, which costs no life, until a can shows within a
  // second of the last word.
  do await meet((isRight) => !isRight);
  while (!(await until(() => game.fuelImg.visible, 1)));
}
/** The road to the next star is as good as driven. */
async function win() {
  // Puts the car 10 short of the next multiple of 25000, which is 500 metres: at 120 metres that
  // is 1 × 25000 − 10 = 24990, at 620 it is 49990.
  run().distance = Math.floor(run().metres / 500 + 1) * 25_000 - 10;
  // Read before the star is passed, as the text then moves on to the next stage.
  const won = game.levelTxt.text;
  await until(() => game.roadStar.visible);
  await until(() => !game.roadStar.visible);
  await seconds(1.6);
  return won;
}

it('wins a star every 500 metres, and goes on for fun until the fuel is used up', async () => {
  await start();
  expect(heard.map(({ path }) => path.split('/').at(-1))).toContain('at.wav');
  await meet((isRight) => !isRight);
  expect([await win(), await win(), await win()]).toEqual(['1/3', '2/3', '3/3']);
  expect(lives(game)).toBe(3);
  expect(await until(isNear)).toBe(true);
  run().powerRemain = 10;
  const { dialog, stars } = await result();
  expect(stars).toBe(3);
  dialog?.leftBtn.emit('click', {} as never);
  await seconds(0.1);
  // The new race has run for a tenth of a second already, so one or two metres are both right.
  expect([game.levelTxt.text, game.distanceTxt.text, game.star1.skin]).toEqual([
    '1/3',
    expect.stringMatching(/^距离：[12]米$/),
    'img/common/star_g.png',
  ]);
});

it.each([1, 3])('gives the stars won so far to whoever leaves: %i', async (stars) => {
  await start();
  for (let stage = 0; stage < stars; stage++) await win();
  tap(game.closeBtn);
  expect((await result()).stars).toBe(stars);
  // Leaving in the middle brings the result first, and the game stays open beneath it.
  expect(game.isClose).toBe(false);
});

it('is over after three misses: right words smashed, or wrong ones taken', async () => {
  await start();
  // Boosting at right words and not at wrong ones makes a miss of whatever comes.
  const missed = [await meet((isRight) => isRight), await meet((isRight) => isRight)];
  expect(lives(game)).toBe(1);
  expect(game.bubbleImg.skin).toContain(RIGHT.includes(missed[1]) ? 'bubble_right' : 'bubble_wrong');
  await meet((isRight) => isRight);
  expect((await result()).dialog).toBeDefined();
  expect(lives(game)).toBe(0);
});

it('brings fuel for a right word, which only a jump can catch', async () => {
  await start();
  for (const jumps of [false, true]) {
    await fuel();
    const before = run().powerRemain;
    await until(() => game.fuelImg.x < 640);
    if (jumps) tap(game.jumpBtn);
    await until(() => !game.fuelImg.visible);
    // Without a jump the can passes by and power doesn't rise; the second can is caught in the
    // air.
    expect(run().powerRemain > before).toBe(jumps);
  }
});

it('sends no word twice in a row', () => {
  const words = new Words(shorts.Stars[0].Details[0]);
  const sent = Array.from({ length: 50 }, () => words.next());
  // For the first word `sent[i - 1]` is undefined, which equals no word.
  expect(sent.filter((word, i) => word === sent[i - 1])).toEqual([]);
});

it('still brings fuel for a word that was taken just before the star came', async () => {
  await start();
  // Smashes wrong words until a right one is near, and stops before meeting it. `meet` gives back
  // the word, which counts as true and keeps the loop going.
  do await until(isNear);
  while (!RIGHT.includes(game.wordTxt.text) && (await meet(() => true)));
  // The bubble leaves its row at 374 when it is taken; the star may come just after that, not
  // before.
  await until(() => game.wordBubble.y < 374);
  run().distance = 25_000;
  await until(() => game.roadStar.visible);
  expect(await until(() => game.fuelImg.visible, 1)).toBe(true);
});

it('leaves nothing of the old race on the road when it starts anew', async () => {
  await start();
  await fuel();
  run().powerRemain = 0;
  const { dialog } = await result();
  dialog?.leftBtn.emit('click', {} as never);
  await seconds(0.1);
  expect([game.fuelImg.visible, game.wordBubble.visible, run().fuel > 0.9]).toEqual([false, false, true]);
});

it('is silent and still once it has closed', async () => {
  await start();
  tap(game.jumpBtn);
  tap(game.closeBtn);
  const sounds = heard.length;
  await seconds(5);
  // The music is left out, so what remains would be sounds of the race, such as those of the jump
  // begun just before.
  expect(heard.slice(sounds).filter(({ path }) => !path.includes('bgm'))).toEqual([]);
  expect(clock.frameLength).toBeCloseTo(1000 / 30);
});
