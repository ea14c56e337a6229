/*
 * Plays the dragon egg game through right and wrong climbs, then checks how lesson entries turn
 * into questions. A climb looks up the question in the game's private round, picks an egg that
 * fits or doesn't, and confirms it. The game must have been open for a moment by then, because the
 * eggs are read from the running game.
 */
import { expect, it } from 'vitest';
import type { Title } from '../../../src/core/courseRecords';
import { type PartAsked, partsAsked } from '../../../src/core/rules/courseQuestions/partsAsked';
import { DragonEggGame } from '../../../src/features/miniGames/dragonEgg/DragonEggGame';
import type { IslandView } from '../../../src/features/miniGames/dragonEgg/IslandView';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

const question = (Title: Title, Answer: string, Option: string) =>
  partsAsked([{ Id: 1, Title, Answer, Option }]);
/**
 * The three stages ask 2, 1 and 2 questions: the last has one entry, but p and ig are asked one
 * after the other.
 */
const eggs = lesson(
  '恐龙蛋',
  [
    ['ig', 'in,it', '听音选组合'],
    ['in', 'ig,it', '听音选组合'],
  ],
  [['ig', 'in,it', '听音填空:p__']],
  [['p,ig', '辅音|in,it', '看词听选']],
);

let game: DragonEggGame;
const inside = () => {
  const { round, eggs } = game as unknown as { round: { asked: PartAsked }; eggs: IslandView[] };
  return { asked: round.asked, eggs };
};
/**
 * A heard question is confirmed by the climb button, a read one by a second tap on the egg. The
 * closing tap on the button is one too many on purpose: a climb must still cost one heart at most.
 */
async function climb(isRight: boolean) {
  const { asked, eggs } = inside();
  const egg = eggs.find(({ word }) => asked.isRight(word) === isRight);
  if (egg) tap(egg);
  await step(250);
  // What is heard may be heard again; what is read is meant at the second tap.
  tap(asked.areHeard ? game.climbBtn : (egg as IslandView));
  tap(game.climbBtn);
  await step(2500);
}

const voices = () => heard.map(({ path }) => path.split('/').at(-1));

it('is won when all eggs were found, and each has its voice', async () => {
  game = new DragonEggGame(eggs);
  game.popup();
  await step(300);
  for (const [questions, next] of [
    [2, '2/3'],
    [1, '3/3'],
    [2, '3/3'],
  ] as const) {
    for (let i = 0; i < questions; i++) await climb(true);
    await step(2500);
    expect(game.levelTxt.text).toBe(next);
  }
  expect((await result()).stars).toBe(3);
  for (const voice of ['ig.wav', 'pig.wav', 'pSound.wav']) expect(voices()).toContain(voice);
});

it('lets nobody climb before an egg was tapped, nor after a miss before the next choice', async () => {
  game = new DragonEggGame(eggs);
  game.popup();
  await step(300);
  tap(game.climbBtn);
  await step(2500);
  expect(game.heart3.skin).toBe('img/common/heart.png');
  await climb(false);
  // No new egg has been chosen since the miss, so this tap must not take the second heart.
  tap(game.climbBtn);
  await step(2500);
  expect([game.heart3.skin, game.heart2.skin]).toEqual(['img/common/heart_g.png', 'img/common/heart.png']);
});

it('says what was right after a wrong egg, keeps the question, and ends with the third', async () => {
  game = new DragonEggGame(eggs);
  game.popup();
  await step(300);
  const { target } = inside().asked;
  await climb(false);
  // The sound of failure comes first and the right answer last, so the player hears what to look
  // for when the question stays.
  expect(voices().slice(-2)).toEqual(['incorrect.wav', `${target}.wav`]);
  await climb(false);
  expect([inside().asked.target, game.heart1.skin, game.heart2.skin]).toEqual([
    ...[target, 'img/common/heart.png', 'img/common/heart_g.png'],
  ]);
  await climb(false);
  expect((await result()).dialog).toBeDefined();
});

it('asks five groups by ear at most, and gaps with their whole word', () => {
  // Six groups are given and f, the sixth, is dropped.
  expect(question('听音选组合', 'a,b,c,d,e,f', '').map(({ target }) => target)).toEqual([...'abcde']);
  expect(question('听音填空:r__n', 'ai', 'ee,oo')[0]).toMatchObject({
    said: 'rain',
    shown: ['r__n'],
    wrong: ['ee', 'oo'],
  });
  // The bar parts the wrong choices of the consonant from those of the rhyme. A k beside c would
  // be a second right answer by ear, so it must not be offered.
  const [consonant, rhyme] = question('听音选词', 'c,at', '辅音|an,ap');
  expect([consonant.wrong.includes('k'), consonant.isLast, rhyme.wrong, rhyme.isLast, rhyme.said]).toEqual([
    ...[false, false, ['an', 'ap'], true, 'cat'],
  ]);
});
