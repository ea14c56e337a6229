/*
 * Plays the cage game through taps and checks how stages are won, tries run out and a left game
 * starts over. The helpers share one `game`, so `start` has to run before them. They read its
 * private `hidden` list to learn which cage holds an item.
 */
import { expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { arePair, type Hidden } from '../../../src/features/miniGames/zoo/cages';
import { ZooGame } from '../../../src/features/miniGames/zoo/ZooGame';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';
import { lesson, playMiniGames, result } from './play';

playMiniGames();

/**
 * Three stages of two, three and four items. Each item is a single letter, so `clear` can walk a
 * string such as 'abc' letter by letter.
 */
const zoo = lesson('动物园', [['a,b']], [['a,b,c']], [['a,b,c,d']]);
let game: ZooGame;
const start = () => {
  game = new ZooGame(zoo);
  game.popup();
};
const hidden = () => (game as unknown as { hidden: Hidden[] }).hidden;
async function open(index: number) {
  const cage = game.gridList.cellAt(index);
  if (cage) tap(cage);
  await step(1600);
}
const at = (item: string, kind: Hidden['kind']) =>
  hidden().findIndex((each) => each.item === item && each.kind === kind);

async function clear(items: string) {
  for (const item of items) for (const kind of ['word', 'sound'] as const) await open(at(item, kind));
}

it('is won when all animals are back and the star is found, three times', async () => {
  start();
  for (const items of ['ab', 'abc', 'abcd']) {
    await clear(items);
    await open(at('', 'star'));
    await step(2000);
  }
  expect((await result()).stars).toBe(3);
});

it('is over after fifty tries in all; a star that is found too early is covered again', async () => {
  start();
  // A star and a lone word make one missed try, so 49 rounds of two taps leave 1 of 50. Finding
  // the star again each round works because it was covered in between.
  for (let i = 0; i < 49; i++) {
    await open(at('', 'star'));
    await open(at('a', 'word'));
  }
  expect([game.remianTxt.text, game.levelTxt.text]).toEqual(['剩余次数：1', '1/3']);
  await open(at('a', 'word'));
  await open(at('b', 'word'));
  expect((await result()).dialog).toBeDefined();
});

it('takes two taps within a frame for one heap', async () => {
  start();
  const [cage] = game.gridList.shownCells;
  tap(cage);
  await open(cage.index);
  // Both taps hit the same cage. Had the second counted as another cage, a try would be gone and
  // the text would read 49.
  expect(game.remianTxt.text).toBe('剩余次数：50');
});

it('begins on a screen of its own after a stage that was left, which nothing ends any more', async () => {
  setScreens(standIns('ZooGame'));
  start();
  await clear('ab');
  await open(at('', 'star'));
  await step(2000);
  tap(game.closeBtn);
  const { dialog, stars } = await result();
  dialog?.leftBtn.emit('click', {} as never);
  await step(500);
  expect([stars, game.isClose, openings]).toEqual([1, true, [['ZooGame', zoo]]]);
});

it.each([
  ['word', 'sound', 'a', 'a', true],
  ['sound', 'word', 'ai', 'ay', true],
  ['sound', 'sound', 'ai', 'ay', false],
  ['word', 'sound', 'a', 'ay', false],
] as const)('%s and %s: %s and %s', (one, other, item, second, areRight) => {
  expect(arePair({ item, kind: one }, { item: second, kind: other }, 'ai,ay|')).toBe(areRight);
});
