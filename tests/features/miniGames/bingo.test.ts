/*
 * Plays Bingo on boards of 9, 16 and 25 words and checks stars, mistakes, sounds and the rule for
 * a full line. The helpers compare the word that the game calls with the cells still closed, so a
 * test can answer right or wrong without knowing how the words were dealt. They read the shared
 * `game`, so a test has to open one before it uses them.
 */
import { expect, it } from 'vitest';
import { BingoGame } from '../../../src/features/miniGames/bingo/BingoGame';
import { bingoOf } from '../../../src/features/miniGames/bingo/lines';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { heard, lesson, playMiniGames, result } from './play';

playMiniGames();

const words = (count: number) => Array.from({ length: count }, (_, i) => `w${i}`).join();
const board = lesson('Bingo', [[words(9)]], [[words(16)]], [[words(25)]]);

let game: BingoGame;
const start = async () => {
  game = new BingoGame(board);
  game.popup();
  await step(100);
};
/**
 * The queue is private, hence the cast. Its head is the word being called, and it is read afresh
 * each time because a right answer moves the queue on.
 */
const called = () => (game as unknown as { calls: string[] }).calls[0];
const cells = () => game.cellList.shownCells;
const closed = (isRight: boolean) =>
  cells().find(({ wordTxt }) => wordTxt.visible && (wordTxt.text === called()) === isRight);
async function answer(isRight: boolean) {
  const cell = closed(isRight);
  if (cell) tap(cell);
  await step(2400);
}

it('is won when each board has a line of the called words', async () => {
  await start();
  for (const level of ['1/3', '2/3', '3/3']) {
    expect(game.levelTxt.text).toBe(level);
    // Bounded by the 25 cells of the largest board, so that a line nobody notices fails the test
    // instead of looping for ever.
    for (let i = 0; i < 25 && !game.bingoBox.visible; i++) await answer(true);
    await step(4800);
  }
  expect((await result()).stars).toBe(3);
});

it('gives its star to whoever leaves while the line still dances, and is silent behind the result', async () => {
  await start();
  for (let i = 0; i < 25 && !game.bingoBox.visible; i++) await answer(true);
  tap(game.closeBtn);
  expect((await result()).stars).toBe(1);
  const { length } = heard;
  await step(10_000);
  expect([game.levelTxt.text, heard.slice(length).filter(({ path }) => path.includes('words/'))]).toEqual([
    '1/3',
    [],
  ]);
});

it('is over after five mistakes in all, and calls a missed word again', async () => {
  await start();
  const missed = called();
  for (let i = 0; i < 4; i++) await answer(false);
  expect([called(), game.remianTxt.text]).toEqual([missed, '剩余机会：1']);
  const wrong = closed(false);
  if (wrong) tap(wrong);
  await step(1000);
  expect([game.panelTxt.text, game.calledTxt.text]).toEqual(['正确答案：', missed]);
  expect((await result()).dialog).toBeDefined();
});

it('shows a card that sounds like the called word when its own one is open', async () => {
  game = new BingoGame(lesson('Bingo', [['c,k,a,b,d,e,f,g,h', 'c,k']]));
  game.popup();
  await step(100);
  // With c called, k is taken for it because they sound alike. Then k is called while its own card
  // is open, so the miss on a has to enlarge c.
  Object.assign(game, { calls: ['c', 'k'] });
  const card = (word: string) => cells().find(({ wordTxt }) => wordTxt.text === word) ?? game;
  tap(card('k'));
  await step(2400);
  tap(card('a'));
  await step(1600);
  expect([called(), card('c').scaleX > 1]).toEqual(['k', true]);
});

it('takes no second tap while the found word is shown, and its horn still says that one', async () => {
  await start();
  const cell = closed(true);
  if (cell) tap(cell);
  const other = closed(false);
  if (other) tap(other);
  expect(game.remianTxt.text).toBe('剩余机会：5');
  const found = game.calledTxt.text;
  game.reSoundBtn.emit('click', {} as never);
  expect(heard.at(-1)?.path).toMatch(`words/${found}.wav`);
});

// Cells count row by row from 0. With 3, 4, 5, 2, 8 open on a board of 3, both row 3-4-5 and
// column 2-5-8 are full, and the column is expected.
it.each([
  [3, [0, 1, 2, 3, 6], [0, 1, 2]],
  [3, [3, 4, 5, 2, 8], [2, 5, 8]],
  [4, [0, 5, 10, 15], [0, 5, 10, 15]],
  [4, [3, 6, 9, 12], [3, 6, 9, 12]],
  [4, [0, 1, 2, 4], undefined],
])('on a board of %i, %j give %j', (size, open, line) => {
  expect(bingoOf(new Set(open), size)).toEqual(line);
});
