/*
 * Crosses the grid of seven rows and checks traps, ignored taps, sounds and how a lesson is turned
 * into rows. The tests read the private row to learn which word is right, then tap the cell that
 * carries it. A jump has to land before the next cell is tapped, as taps in between are ignored.
 * After the seventh row the star at the end is still to be fetched.
 */
import { expect, it } from 'vitest';
import type { Title } from '../../../src/core/courseRecords';
import { START } from '../../../src/features/miniGames/jumpGrid/board';
import type { GridView } from '../../../src/features/miniGames/jumpGrid/GridView';
import { JumpGridGame } from '../../../src/features/miniGames/jumpGrid/JumpGridGame';
import { rowsOf, tapSound } from '../../../src/features/miniGames/jumpGrid/rows';
import type { Row } from '../../../src/features/miniGames/record/row';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { type Asked, heard, lesson, playMiniGames, result } from './play';

playMiniGames();

/**
 * Seven entries, one for each row, so no question of the first stage has to be repeated.
 */
const otherCase = [...'DEFDEFD'].map(
  (letter): Asked => [letter, '*[A-Z]', `${letter.toLowerCase()} 的大写字母是哪个？`],
);
const letters = lesson(
  '跳格子',
  otherCase,
  [['Dd,Ee,Ff', '*[Aa-Zz]', '听音选字母']],
  [['dog,duck,egg,fish', 'dog,duck,egg,fish,cat', '听音选单词/图片']],
);

let game: JumpGridGame;
const open = (record = letters) => {
  game = new JumpGridGame(record);
  game.popup();
};
const cells = () => game.gridBox.children as GridView[];
/** The cells that are asked now, the right one first. */
function asked() {
  const { row } = game as unknown as { row?: Row };
  // Before the first row is asked there is none, and the list of cells then comes out empty
  // instead of failing.
  const [right, ...wrong] = row ? [row.right, ...row.choices.filter((word) => word !== row.right)] : [];
  return [right, ...wrong].flatMap((choice) => cells().filter(({ word }) => word && word === choice));
}
/** Lands, and what comes up next has come. */
const jump = async (cell: GridView) => {
  tap(cell);
  await step(1500);
};
async function winStage() {
  for (let row = 0; row < 7; row++) await jump(asked()[0]);
  // The last jump has landed by now. The caller waits, so it decides how much of the celebration
  // passes.
  tap(game.endStar);
}

it('is won with three stars when all rows are crossed and each star is fetched', async () => {
  open();
  for (const next of ['2/3', '3/3', '3/3']) {
    await winStage();
    await step(6500);
    expect(game.levelTxt.text).toBe(next);
  }
  const { dialog, stars } = await result();
  expect(stars).toBe(3);
  dialog?.leftBtn.emit('click', {} as never);
  await step(500);
  // Playing again has to start from nothing: first stage, grey star, and three cells to choose
  // from.
  expect([game.levelTxt.text, game.star1.skin, asked().length]).toEqual(['1/3', 'img/common/star_g.png', 3]);
});

it('is over at the first trap, which in the first stage opens before the jump', async () => {
  open();
  await winStage();
  await step(6500);
  // In the second stage the trap stays hidden at the tap, since it opens only after the jump.
  tap(asked()[1]);
  expect(game.mineImg.visible).toBe(false);
  expect((await result()).stars).toBe(1);
  game.close();
  open();
  tap(asked()[1]);
  expect(game.mineImg.visible).toBe(true);
  // The trap is already open, so even the right cell must not move the player from the start.
  tap(asked()[0]);
  await step(900);
  expect(game.roleBox.x).toBe(START.x);
  // No stage was won in this second game, yet one star is still expected, as after the first.
  const { dialog, stars } = await result();
  expect([!!dialog, stars]).toEqual([true, 1]);
});

it('takes no tap on another row, on the star before the last row, or during a jump', async () => {
  open();
  tap(game.endStar);
  tap(cells()[4]);
  await step(600);
  expect(game.roleBox.x).toBe(START.x);
  const [right, wrong] = asked();
  tap(right);
  // Comes in the same moment as the right tap. If it counted, the player would end on the wrong
  // cell.
  tap(wrong);
  await step(1500);
  expect([game.roleBox.x, game.roleBox.y]).toEqual([right.x, right.y]);
});

it('says the task, then what to find twice, and letters by their sound from the second stage on', async () => {
  open(lesson('跳格子', [['Dd,Ee,Ff', '*[Aa-Zz]', '听音选字母']]));
  expect(heard.at(-1)?.path).toBe('sound/aside/games/hear.wav');
  await step(100);
  const [right] = asked();
  // The cell reads Dd, and its second character gives the small letter for the file name:
  // dLetter.wav.
  const path = `sound/smallgame/lettergame/${right.word.charAt(1)}Letter.wav`;
  expect(heard.at(-1)).toMatchObject({ path, loops: 2 });
  const { Details } = lesson('跳格子', [['Dd', '*[Aa-Zz]', '听音选字母']]).Stars[0];
  expect(rowsOf(Details, 'Sound')[0].sound).toBe('sound/smallgame/lettergame/dSound.wav');
});

it('asks the answers in turn, begins anew, and mixes them only where one is heard', () => {
  const rows = (title: Title) =>
    rowsOf(
      lesson('跳格子', [['dog,egg,fish,cat', 'dog,egg,fish,cat,sun,ten', title]]).Stars[0].Details,
      'Sound',
    );
  const heardRows = rows('听音选单词/图片');
  const rights = heardRows.map(({ right }) => right);
  expect([...rights.slice(0, 4)].sort()).toEqual(['cat', 'dog', 'egg', 'fish']);
  // Four answers have to fill seven rows, so rows 5 to 7 repeat the first three in the same order,
  // even when they were mixed.
  expect(rights.slice(4)).toEqual(rights.slice(0, 3));
  expect(heardRows.map(({ pictured }) => pictured)).toEqual([false, true, false, true, false, true, false]);
  // All four answers are among the options too, but would be right as well. Only sun and ten are
  // left as wrong choices.
  for (const { right, choices } of rows('找出有 t 的单词'))
    expect([...choices].sort()).toEqual([right, 'sun', 'ten'].sort());
});

// What a tapped cell says depends on the title: ie says ee under the long e, because the sound is
// asked there. Where undefined is expected, a tap says nothing.
it.each([
  ['d 的大写字母是哪个？', 'D', /dLetter/],
  ['听单词，选组合', 'ee', /words\/ee\.wav/],
  ['听长音e的组合', 'ie', /words\/ee\.wav/],
  ['听音选字母', 'D', undefined],
])('under "%s" the cell "%s" says %s', (title, word, sound) => {
  if (sound) expect(tapSound(title, word)).toMatch(sound);
  else expect(tapSound(title, word)).toBeUndefined();
});
