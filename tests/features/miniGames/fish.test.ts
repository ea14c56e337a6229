/*
 * Feeds the whale with fish that carry words and checks stages, hearts, hints and what is called.
 * The helpers take the called word from the path of the last word sound, then pick a hanging fish
 * that does or doesn't match. Each call therefore has to be heard before the next tap, which is
 * why feeding and missing end with a wait.
 */
import { expect, it } from 'vitest';
import { callOf } from '../../../src/features/miniGames/fish/calls';
import { FishGame } from '../../../src/features/miniGames/fish/FishGame';
import type { FishView } from '../../../src/features/miniGames/fish/FishView';
import { SkeletonBox } from '../../../src/figures/SkeletonBox';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

const words = lesson(
  '喂鲸鱼',
  [['pig,pin,sit,lip,kid', '', '听音选图片']],
  [['big,win,hit,zip,lid']],
  [['pin,win,thin,chin,skin']],
);

let game: FishGame;
const open = async (record = words) => {
  game = new FishGame(record);
  game.popup();
  await step(1200);
};
/**
 * Eaten fish may still be children of the box, so those that have faded to alpha 0 are left out.
 */
const hanging = () => (game.fishBox.children as FishView[]).filter(({ alpha }) => alpha > 0);
/** The word that was said last. */
const called = () => heard.findLast(({ path }) => path.includes('/words/'))?.path.match(/(\w+)\.wav/)?.[1];
const find = (isRight: boolean) => hanging().find(({ word }) => (word === called()) === isRight) as FishView;
/** Until the whale is back and has called again. */
const feed = async () => {
  tap(find(true));
  await step(4800);
};
/** With a finger that taps twice. */
const miss = async () => {
  // The fish is kept for the second tap, which must not cost another heart.
  const fish = find(false);
  tap(fish);
  await step(300);
  tap(fish);
  await step(900);
};

it('is won with three stars when the whale has eaten all fish of each stage', async () => {
  await open();
  for (const [fish, next] of [
    [3, '2/3'],
    [4, '3/3'],
    [5, '3/3'],
  ] as const) {
    // Each stage has five words to draw from, but hangs up only 3, 4 and then 5 fish.
    expect(hanging()).toHaveLength(fish);
    for (let eaten = 0; eaten < fish; eaten++) await feed();
    await step(1600);
    expect(game.levelTxt.text).toBe(next);
  }
  const { dialog, stars } = await result();
  expect(stars).toBe(3);
  dialog?.leftBtn.emit('click', {} as never);
  await step(500);
  expect([game.levelTxt.text, hanging().length]).toEqual(['1/3', 3]);
  await feed();
  expect(hanging()).toHaveLength(2);
});

it('shows which fish was called only the first time', async () => {
  await open();
  // The hint is a skeleton figure inside the fish. It outlasts a miss, but once the first fish is
  // eaten the next call comes without one.
  const shown = () =>
    hanging().flatMap(({ word, children }) => (children.some((at) => at instanceof SkeletonBox) ? word : []));
  expect(shown()).toEqual([called()]);
  await miss();
  expect(shown()).toEqual([called()]);
  await feed();
  expect(shown()).toEqual([]);
});

it('says the word again after a miss, and is over after the third of the whole game', async () => {
  await open();
  const word = called();
  const before = heard.length;
  await miss();
  expect(heard.slice(before).at(-1)?.path).toContain(`/${word}.wav`);
  for (let eaten = 0; eaten < 3; eaten++) await feed();
  await step(1600);
  // One heart went in the first stage, so two misses here make three: hearts are not refilled
  // between stages. The star of the first stage is kept.
  await miss();
  await miss();
  expect((await result()).stars).toBe(1);
});

it('takes no tap while something moves, nor lets anyone leave then', async () => {
  await open();
  const right = find(true);
  tap(right);
  // Both taps come while the fish is on its way to the whale, so neither may count: no heart is
  // lost and the game stays open.
  tap(find(false));
  tap(game.closeBtn);
  await step(4800);
  expect([game.isClose, hanging().length, game.heart3.skin]).toEqual([false, 2, 'img/common/heart.png']);
  tap(game.closeBtn);
  expect(game.isClose).toBe(true);
});

it('takes a fish for another that sounds like it', async () => {
  await open(lesson('喂鲸鱼', [['ai,ay,ee', 'ai,ay|ee']]));
  // Feeds ee first if it is called, so that ai or ay is called while both still hang. The bar in
  // the lesson parts groups of the same sound.
  while (called() === 'ee') await feed();
  const twin = hanging().find(({ word }) => ['ai', 'ay'].includes(word) && word !== called());
  tap(twin as FishView);
  await step(4800);
  expect(hanging().map(({ word }) => word)).not.toContain(twin?.word);
  expect(game.heart3.skin).toBe('img/common/heart.png');
});

// The first stage says the case before the letter, later ones the letter alone. File names have
// the small letter, so B is also bLetter.
it.each([
  ['b', 1, ['small', 'bLetter']],
  ['B', 1, ['big', 'bLetter']],
  ['B', 2, ['bLetter']],
])('calls the letter %s in stage %i by %s', (letter, level, names) => {
  expect(callOf('听音选字母', letter, level).map((path) => path.match(/(\w+)\.wav/)?.[1])).toEqual(names);
});
