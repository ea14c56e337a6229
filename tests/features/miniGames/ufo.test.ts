/*
 * Flies the saucer with held arrows and carries crates by tapping, comparing the private flight's
 * `below` with the place of a crate. `fetch` lifts a crate, `drop` lets it go, and `bring` does
 * both with the way to the tower between them. Each waits for the movement to end before the next
 * tap. `open` puts a new game in the shared variable, and the last test needs no game, just a
 * flight.
 */
import { expect, it } from 'vitest';
import type { GameNode } from '../../../src/engine/node';
import type { Crate } from '../../../src/features/miniGames/ufo/Crate';
import { Flight } from '../../../src/features/miniGames/ufo/Flight';
import { UfoGame } from '../../../src/features/miniGames/ufo/UfoGame';
import { setRandom, step } from '../../support/engine';
import { lift, press, tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

const parts = lesson('UFO', [['c,at']], [['sh,i,p']], [['r,ai,n,y']]);

let game: UfoGame;
const open = () => {
  game = new UfoGame(parts);
  game.popup();
};
const flight = () => (game as unknown as { flight: Flight }).flight;
const crates = () => game.goodsBox.children as Crate[];
/**
 * Looked up for each use, because crates change their place and each stage has its own.
 */
const crate = (part: string) => crates().find((one) => one.part === part && one.visible) as Crate;

/** Holds an arrow until the saucer is above this place of the world. */
async function flyTo(x: number) {
  const isRight = x > flight().below;
  const arrow: GameNode = isRight ? game.rightArrow : game.leftArrow;
  press(arrow);
  // Goes on while the saucer is still on the side it started from, so it stops just past x. The
  // 600 steps are a limit in case it never gets there.
  for (let i = 0; i < 600 && flight().below < x === isRight; i++) await step();
  lift(arrow);
}
async function fetch(part: string) {
  await flyTo(crate(part).x);
  tap(crate(part));
  await step(1100);
}
async function drop() {
  tap(game.dropArea);
  await step(1100);
}
async function bring(part: string) {
  await fetch(part);
  // The tower is built at 1300, so what is dropped here is placed in it.
  await flyTo(1300);
  await drop();
}

it('is won with three stars when each tower stands in its order', async () => {
  open();
  for (const { Details } of parts.Stars) {
    for (const part of Details[0].Answer.split(',')) await bring(part);
    await step(1700);
  }
  expect((await result()).stars).toBe(3);
});

it('takes a life for the wrong order, sends all crates elsewhere, and ends with the third', async () => {
  open();
  await bring('c');
  await bring('at');
  await step(1700);
  await bring('sh');
  // The part i belongs between sh and p, so this is the first of three mistakes. The two further
  // on begin with i and with p, where sh must be first.
  await bring('p');
  expect(game.heart3.skin).toContain('_g');
  await step(2700);
  // Three loose crates on the ground at 462: sh, which was placed rightly, has to be brought again
  // too.
  expect(crates().filter(({ visible, isPlaced, y }) => visible && !isPlaced && y === 462)).toHaveLength(3);
  await bring('i');
  await step(2700);
  await bring('p');
  expect((await result()).stars).toBe(1);
});

it('has the crate that is needed first in sight at the start', () => {
  // Four chances from lowest to nearly highest, each with a new game, stand for the places a crate
  // may get.
  const places = [0, 0.3, 0.6, 0.99].map((next) => {
    setRandom(() => next);
    open();
    return crate('c').toStage(0, 0).x;
  });
  expect(places.filter((x) => x < 100 || x > 1200)).toEqual([]);
});

it('lifts only what the saucer is above and has said, and from a pile only what lies on top', async () => {
  open();
  // The saucer isn't above c yet, so the crate stays in `goodsBox`; a lifted one would have left
  // it.
  tap(crate('c'));
  await step(1200);
  expect(crate('c').parent).toBe(game.goodsBox);
  await fetch('c');
  expect(heard.map(({ path }) => path)).toContainEqual(expect.stringContaining('words/c.wav'));
  const { x } = crate('at');
  await flyTo(x);
  await drop();
  // Heights grow downwards: c lies on at, 71 above the ground at 462.
  expect(crate('c').y).toBe(462 - 71);
  // Flies off and returns, so the pile is come upon anew with c on top; at lies beneath and can't
  // be lifted.
  await flyTo(x - 200);
  await flyTo(x);
  tap(crate('at'));
  await step(1200);
  expect(crate('at').parent).toBe(game.goodsBox);
  await fetch('c');
  await flyTo(1300);
  await drop();
  expect(crate('c').isPlaced).toBe(true);
});

it('comes back to the crate that it said when the arrow is let go late', async () => {
  open();
  press(game.rightArrow);
  const said = () => heard.find(({ path }) => path.includes('/words/'));
  for (let i = 0; i < 600 && !said(); i++) await step();
  // The arrow is held for 600 milliseconds after the word was said, which carries the saucer past
  // the crate.
  await step(600);
  lift(game.rightArrow);
  await step(600);
  // Takes the part from the path of its sound: words/at.wav gives at.
  const [part] = /[^/]+(?=\.wav)/.exec(said()?.path ?? '') ?? [''];
  expect(Math.abs(flight().below - crate(part).x)).toBeLessThan(10);
});

it('shows all of the tower from above it, and gets to both ends of the world', () => {
  const one = new Flight();
  const go = (direction: number, isThere: () => boolean) => {
    for (let i = 0; i < 1000 && !isThere(); i++) one.step(direction);
    return isThere();
  };
  // The steps build on one flight: first above the tower, then on to the right end, then all the
  // way back to the left.
  expect(go(1, () => one.below >= 1300)).toBe(true);
  expect(one.zoom).toBeCloseTo(0.8, 1);
  expect(one.y).toBeLessThan(32);
  expect(go(1, () => one.x >= 1300)).toBe(true);
  expect(go(-1, () => one.x <= 0)).toBe(true);
});
