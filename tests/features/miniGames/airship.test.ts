/*
 * Plays the airship game from planet to planet: light chooses one by asking the current question
 * whether its word is right, and answer confirms it. The waits in the helpers follow the
 * animations, so a later step finds the game ready for the next tap. Sounds are checked through
 * heard, mostly from a length noted before the action.
 */
import { expect, it } from 'vitest';
import type { PartAsked } from '../../../src/core/rules/courseQuestions/partsAsked';
import { AirshipGame } from '../../../src/features/miniGames/airship/AirshipGame';
import type { PlanetView } from '../../../src/features/miniGames/airship/PlanetView';
import { step } from '../../support/engine';
import { lift, move, press, tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

/**
 * The first stage has two questions and the others one each, so four right answers win. Each
 * question puts up three planets, the right one and two wrong ones.
 */
const groups = lesson(
  '飞船探险',
  [
    ['ai', 'ee,oo', '听音选组合'],
    ['ee', 'ai,oo', '听音选组合'],
  ],
  [['ai', 'ee,oo', '看组合听选']],
  [['ai', 'ee,oo', '听音填空:r__n']],
);

let game: AirshipGame;
/**
 * Reaches fields that the type doesn't offer. It reads them anew at each call, since asked and
 * planetList change with the question.
 */
const inside = () => game as unknown as { asked: PartAsked; planetList: PlanetView[]; coinCount: number };
async function start() {
  game = new AirshipGame(groups);
  game.popup();
  await step(3200);
}
function light(isRight: boolean) {
  const { asked, planetList } = inside();
  const planet = planetList.find(({ word }) => asked.isRight(word) === isRight) as PlanetView;
  tap(planet);
  return planet;
}
async function answer(isRight: boolean) {
  const planet = light(isRight);
  await step(350);
  tap(planet.sureBtn);
  // The second tap comes at once on purpose: a confirmation must count only once.
  tap(planet.sureBtn);
  await step(2600);
}
/** The star flies, then the coins. */
const goOn = () => step(1500 + 5000 + 1100);
const voices = () => heard.map(({ path }) => path.split('/').at(-1));

it('is won through the right planets, with coins on the way', async () => {
  await start();
  // Answers the first of the two questions in stage one, so that each answer in the loop completes
  // a stage. After the last there is no further stage, and the text stays at 3/3.
  await answer(true);
  for (const next of ['2/3', '3/3', '3/3']) {
    await answer(true);
    await goOn();
    expect(game.levelTxt.text).toBe(next);
  }
  expect((await result()).stars).toBe(3);
  // 'rain.wav' is the whole word that 'ai' makes of r__n.
  expect(voices()).toEqual(expect.arrayContaining(['ai.wav', 'ee.wav', 'rain.wav']));
});

it('lets nobody confirm before a planet was tapped', async () => {
  await start();
  const offered = () => inside().planetList.filter(({ sureBtn }) => sureBtn.visible).length;
  expect(offered()).toBe(0);
  light(true);
  expect(offered()).toBe(1);
});

it('takes one life for a wrong planet, however fast it is tapped, and keeps the question', async () => {
  await start();
  // Kept to show that a wrong answer leaves the same question standing.
  const { asked } = inside();
  await answer(false);
  // One grey heart after the double tap; two more wrong answers then use up the rest, and the
  // result has no stars.
  expect([inside().asked, game.heart3.skin, game.heart2.skin]).toEqual([
    ...[asked, 'img/common/heart_g.png', 'img/common/heart.png'],
  ]);
  await answer(false);
  await answer(false);
  expect((await result()).stars).toBeUndefined();
});

it('flies to the planet that is lit, which says what it stands for where only letters are shown', async () => {
  await start();
  await answer(true);
  await answer(true);
  await goOn();
  expect(inside().planetList.map(({ wordTxt }) => wordTxt.text)).toEqual(['', '', '']);
  const before = heard.length;
  const planet = light(true);
  await step(300);
  expect(game.roleBox.y).toBe(planet.y);
  expect(voices().slice(before)).toContain('ai.wav');
});

it('is silent once it was left, also while its star flies', async () => {
  await start();
  await answer(true);
  await answer(true);
  tap(game.closeBtn);
  const before = heard.length;
  // Longer than the flight of the star, so a sound still planned for its end would be heard.
  await step(3000);
  expect(voices().slice(before)).not.toContain('speed.wav');
});

it('collects coins where the finger steers it, each of them once', async () => {
  await start();
  await answer(true);
  await answer(true);
  await step(1600);
  const { coinBox, roleBox } = game;
  press(game.toStage(300, 395));
  // Goes through a copy, because the list of children may change while coins are collected.
  for (const coin of [...coinBox.children]) {
    // Both x values are needed, as the coins move with their box. The finger keeps to the height
    // of this coin until it is within 100 of the ship, one frame of about 17 ms at a time.
    while (coinBox.x + coin.x > roleBox.x + 100) {
      move(game.toStage(300, coinBox.y + coin.y));
      await step(17);
    }
  }
  lift(game.toStage(300, 395));
  const coins = voices().filter((voice) => voice === 'coin.wav').length;
  // Sounds, counter and text must agree, so a coin that counted twice would show. The next check
  // rules out that they agree on next to nothing.
  expect([coins, game.coinTxt.text]).toEqual([inside().coinCount, `x${coins}`]);
  expect(coins).toBeGreaterThan(5);
});
