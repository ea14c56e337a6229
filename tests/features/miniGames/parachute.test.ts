/*
 * Answers by bubble and button: `choose` lets the question itself say which word is right, taps
 * such a bubble and confirms. Question and bubbles are private, and are looked up anew for each
 * answer because they change as the game goes on. The waits give the landing or the tumble time to
 * end.
 */
import { expect, it } from 'vitest';
import type { PartAsked } from '../../../src/core/rules/courseQuestions/partsAsked';
import { ParachuteGame } from '../../../src/features/miniGames/parachute/ParachuteGame';
import type { WaterView } from '../../../src/features/miniGames/parachute/WaterView';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { lesson, playMiniGames, result } from './play';

playMiniGames();

const flight = lesson(
  '降落伞',
  [['ig,in,it', '', '听音选组合']],
  [['p,ig', '辅音|in,it', '听音选词']],
  [['p,ig', '辅音|in,it', '看词听选']],
);
let game: ParachuteGame;
const inside = () => {
  const { round, drops } = game as unknown as { round: { asked: PartAsked }; drops: WaterView[] };
  return { asked: round.asked, drops };
};
async function choose(isRight: boolean) {
  const { asked, drops } = inside();
  // With `false` this finds the first bubble whose word is wrong, so one helper serves both
  // landing and tumble.
  const drop = drops.find(({ word }) => asked.isRight(word) === isRight);
  if (drop) tap(drop);
  await step(300);
  tap(game.sureBtn);
  await step(2600);
}
const start = async () => {
  game = new ParachuteGame(flight);
  game.popup();
  await step(3000);
};

const partsShown = () => game.partList.shownCells.map(({ partTxt }) => (partTxt.visible ? partTxt.text : ''));

it('is won when every stage was asked through, and the player has landed', async () => {
  await start();
  // Three answers make three questions in the first stage; later the parts p and ig make two.
  for (const [questions, shown] of [
    [3, []],
    [2, ['', '']],
    [2, ['p', 'ig']],
  ] as const) {
    // What is only said isn't written there.
    expect(partsShown()).toEqual(shown);
    for (let i = 0; i < questions; i++) await choose(true);
    await step(2500);
  }
  expect((await result()).stars).toBe(3);
});

it('lets nobody confirm before a bubble was tapped', async () => {
  await start();
  expect(game.sureBtn.visible).toBe(false);
  tap(inside().drops[0]);
  expect(game.sureBtn.visible).toBe(true);
});

it('asks the same again after a tumble, and ends with the third one', async () => {
  await start();
  const { target } = inside().asked;
  await choose(false);
  // The same target again shows that a tumble doesn't lead on to the next question.
  expect(inside().asked.target).toBe(target);
  await choose(false);
  await choose(false);
  expect((await result()).dialog).toBeDefined();
});
