/*
 * Plays the fishing game through its one button and a stepped clock, then tries the line and the
 * bait's rule without a game. The helper makes a whole cast: it puts a fish of the wanted word at
 * the hook, gives it time to bite and taps while the line fights. The game tests share one
 * variable, so a game has to be started before the first cast.
 */
import { expect, it } from 'vitest';
import { landedWord } from '../../src/miniGames/fishing/baits';
import type { Fish } from '../../src/miniGames/fishing/Fish';
import { FishingGame } from '../../src/miniGames/fishing/FishingGame';
import { type Ending, Line, REST } from '../../src/miniGames/fishing/Line';
import { step } from '../support/engine';
import { tap } from '../support/player';
import { lesson, playMiniGames, result } from './play';

playMiniGames();

const sea = lesson(
  '海钓王',
  [
    ['at', 'cat'],
    ['an', 'man'],
  ],
  [['at', 'cat']],
  [['at', 'c__']],
);
let game: FishingGame;
const inside = () => game as unknown as { fish: Fish[]; line: Line; hook: { x: number; y: number } };
const start = () => {
  game = new FishingGame(sea);
  game.popup();
};

/** Casts the line, with a fish of this word right before the hook, and pulls until it is up. */
async function fish(word: string) {
  tap(game.putBtn);
  await step(600);
  const [one] = inside().fish;
  // The first fish of the list serves each cast, so it is brought back with isGone false, whatever
  // became of it before, and laid on the hook's own coordinates.
  Object.assign(one, { word, isGone: false, ...inside().hook });
  await step(50);
  // Sixty taps at most, so a fight without an end can't keep the loop running.
  for (let i = 0; i < 60 && inside().line.state === 'fights'; i++) {
    tap(game.putBtn);
    await step(120);
  }
  await step(2500);
}

it('is won with five catches in each stage', async () => {
  start();
  for (const [word, next] of [
    ['cat', '2/3'],
    ['cat', '3/3'],
    ['c__', '3/3'],
  ]) {
    // Catches 5 and 10 move the text on to 2/3 and 3/3; after catch 15 it stays, since no stage
    // follows.
    for (let i = 0; i < 5; i++) await fish(word);
    expect(game.levelTxt.text).toBe(next);
  }
  expect((await result()).stars).toBe(3);
});

it('a fish of another bait passes by, and the third empty line ends the game', async () => {
  start();
  for (let i = 0; i < 3; i++) await fish('man');
  expect((await result()).dialog).toBeDefined();
});

it('a fish that nobody pulls up drags the line down, and never gets away', () => {
  const line = new Line();
  const run = (steps: number) => {
    let ending: Ending;
    for (let i = 0; i < steps && !ending; i++) ending = line.step();
    return ending;
  };
  line.cast();
  expect([run(40), line.length]).toEqual([undefined, REST + 200]);
  line.bite();
  run(600);
  expect([line.state, line.length > 400]).toEqual(['fights', true]);
  for (let i = 0; i < 12; i++) line.pull();
  expect(run(300)).toBe('landed');
});

it('a fish with a gap is the word that its bait makes of it', () => {
  const bait = { letters: 'at', fish: [] };
  expect([landedWord('c__', bait), landedWord('Cat', bait)]).toEqual(['cat', 'cat']);
});
