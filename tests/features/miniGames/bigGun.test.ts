/*
 * Plays the monster shooting game by tapping monsters, which find picks by comparing their word
 * with the right answer of the current row. open starts a game and waits for the first monsters,
 * and shoot taps one and waits until the field is ready again. Hits, misses and plain waiting are
 * then judged by hearts, sounds and the monsters still standing.
 */
import { expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { BigGunGame } from '../../../src/features/miniGames/bigGun/BigGunGame';
import type { MonsterView } from '../../../src/features/miniGames/bigGun/MonsterView';
import type { Row } from '../../../src/features/miniGames/record/row';
import { SkeletonBox } from '../../../src/figures/SkeletonBox';
import { step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { type Asked, heard, lesson, lives, playMiniGames, result } from './play';

playMiniGames();

const names: Asked = ['G,H,I', '*[A-Z]', '听音选字母'];
/**
 * One entry for each of the three stages. A question lists its right answers, then the choices for
 * the monsters, then its kind.
 */
const letters = lesson(
  '炮击怪兽',
  [names],
  [['Gg,Hh,Ii', '*[Aa-Zz]', '听音选字母']],
  [['goat,hat,girl,horse', 'goat,hat,girl,horse,cat', '听音选图片/单词']],
);

let game: BigGunGame;
const open = async (record = letters) => {
  game = new BigGunGame(record);
  game.popup();
  await step(2100);
};
/**
 * Read anew at each call, because the right answer changes after a hit.
 */
const row = () => (game as unknown as { row: Row }).row;
/**
 * Monsters that are hit or run away can still be children of the field, so isGone decides who
 * counts.
 */
const standing = () => (game.field.children as MonsterView[]).filter(({ isGone }) => !isGone);
const find = (isRight: boolean) =>
  standing().find(({ word }) => (word === row().right) === isRight) as MonsterView;
/** Fires, and waits until the next monsters have come or this one has rammed the wall. */
async function shoot(isRight: boolean) {
  tap(find(isRight));
  await step(isRight ? 4500 : 3600);
}

it('is won with three stars when every monster with the right answer was hit', async () => {
  await open();
  for (const stage of ['1/3', '2/3', '3/3']) {
    expect(game.levelTxt.text).toBe(stage);
    // Five hits finish a stage, and the longer wait after them covers the change to the next one.
    for (let hit = 0; hit < 5; hit++) await shoot(true);
    await step(2500);
  }
  expect((await result()).stars).toBe(3);
});

it('takes a tap on a monster once it stands apart from the others, and shows the right one then', async () => {
  game = new BigGunGame(letters);
  game.popup();
  const seen: unknown[] = [];
  // The waits add up, so the taps fall at 300 ms and 1200 ms after the start.
  for (const passed of [300, 900]) {
    await step(passed);
    const before = heard.length;
    // Looked up before the tap, so that the tap itself can't be what reveals the right monster.
    const isShown = find(true).children.some((part) => part instanceof SkeletonBox);
    tap(find(true));
    seen.push([heard.length - before, isShown]);
  }
  expect(seen).toEqual([
    [0, false],
    [1, true],
  ]);
});

it('is lost after three misses, and begins anew with fresh monsters', async () => {
  await open();
  for (let missed = 0; missed < 3; missed++) {
    expect([lives(game), standing().length]).toEqual([3 - missed, 3]);
    await shoot(false);
  }
  const { dialog, stars } = await result();
  expect(stars).toBeUndefined();
  // The left button of the result dialog begins anew, and all three hearts must be back.
  dialog?.leftBtn.emit('click', {} as never);
  await step(2500);
  expect([lives(game), standing().length]).toEqual([3, 3]);
  await shoot(true);
  expect(lives(game)).toBe(3);
});

it('loses a life to a monster that reaches the wall, and asks another answer of the same question', async () => {
  await open(lesson('炮击怪兽', [names, ['J', '*[A-Z]', '听音选字母']]));
  const { right } = row();
  // Nothing is lost after 13.5 seconds, but 4.5 more bring a monster to the wall.
  await step(13_500);
  expect(lives(game)).toBe(3);
  await step(4500);
  expect(lives(game)).toBe(2);
  // If G was asked, 'HI' is left, and the new answer must be one of these: the question stays, the
  // letter changes.
  expect('GHI'.replace(right, '')).toContain(row().right);
  await shoot(true);
  expect(row().right).toBe('J');
});

it('lets the monsters wait while the help is read', async () => {
  GameData.helpData = { 炮击怪兽: '点中正确的怪兽！' };
  await open();
  tap(game.explainBtn);
  // Well beyond the 18 seconds in which an unhindered monster costs a life.
  await step(30_000);
  expect(lives(game)).toBe(3);
});

it('fires once, however fast the taps, and monsters that run away are no targets', async () => {
  await open();
  // Both are picked before the shot, so the later taps go to the very monster that is running
  // away.
  const [right, wrong] = [find(true), find(false)];
  tap(right);
  tap(wrong);
  const shots = () => heard.filter(({ path }) => path.endsWith('shot.wav')).length;
  // The taps after 1.9 and 2.2 seconds meet a monster on the run. They must neither fire nor cost
  // a heart, which leaves one shot in all.
  await step(1900);
  tap(wrong);
  await step(300);
  tap(wrong);
  await step(3000);
  expect([shots(), lives(game)]).toEqual([1, 3]);
});

it('says letters by name in the first stage, by sound later, and words as they are', async () => {
  // The same letters fill the first two stages, so only the stage can make the difference between
  // the Letter and the Sound file.
  await open(lesson('炮击怪兽', [names], [names], [['goat,hat,girl', 'goat,hat,girl', '听音选单词']]));
  // Takes the latest question heard, passing over shots and other sounds.
  const asked = () => heard.findLast(({ path }) => /Letter|Sound|words/.test(path))?.path;
  expect(asked()).toMatch(/lettergame\/[ghi]Letter\.wav$/);
  for (let hit = 0; hit < 5; hit++) await shoot(true);
  await step(2000);
  expect(asked()).toMatch(/lettergame\/[ghi]Sound\.wav$/);
});

it('has the pictures of a stage before monsters carry them', async () => {
  const asked: string[] = [];
  // Set before open, so that requests made while the game loads are noted too.
  useFiles((path) => void asked.push(path));
  await open(lesson('炮击怪兽', [['goat,hat', 'goat,hat,cat,pig', '听音选图片/单词']]));
  const words = asked.map((path) => /words\/(\w+)\.png$/.exec(path)?.[1]).filter(Boolean);
  // 'cat' and 'pig' are only wrong choices, yet their pictures are needed as well. The exact list
  // also shows that no picture is asked for twice.
  expect(words.sort()).toEqual(['cat', 'goat', 'hat', 'pig']);
});
