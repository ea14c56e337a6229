/*
 * Brings one mini game after another to the goal of its first stage and leaves at once, to check
 * that the star counts before the celebration is over. A table holds, for each game, what the
 * lesson asks and how to reach the goal, often by setting private state to just before the last
 * answer. One shared test loads the game, runs that step and closes. A game whose private fields
 * change needs its entry here changed too.
 */
import { expect, it } from 'vitest';
import type { CourseGame } from '../../../src/core/courseRecords';
import { type GameName, type GameScreen, gameRecords } from '../../../src/core/tables/miniGames';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { screens as games } from '../../../src/features/miniGames/screens';
import { step } from '../../support/engine';
import { lift, move, press, tap } from '../../support/player';
import { type Asked, lesson, playMiniGames, result } from './play';

playMiniGames();

// biome-ignore lint/suspicious/noExplicitAny: each game is brought to its last answer by what it keeps to itself.
type Inside = any;
type Choice = GameNode & { word: string };

const parts: Asked = ['ig', 'in,it', '听音选组合'];
const find = (choices: Choice[], isRight: (word: string) => boolean) =>
  choices.find(({ word }) => isRight(word)) as Inside;

/**
 * Steps the clock by 50 ms at a time. The limit of 30 seconds turns a state that never comes into
 * a clear error instead of an endless loop.
 */
async function until(isSo: () => boolean) {
  for (let waited = 0; !isSo(); waited += 50) {
    if (waited > 30_000) throw new Error('It never came');
    await step(50);
  }
}

/** What the first stage asks, and how the player reaches its goal. Only the whale's guest can't leave while it eats. */
const GOALS: Partial<Record<GameName, [asked: Asked, reach: (game: Inside) => Promise<void> | void]>> = {
  飞船探险: [
    parts,
    async (game) => {
      const planet = find(game.planetList, game.asked.isRight);
      tap(planet);
      await step(350);
      tap(planet.sureBtn);
    },
  ],
  炮击怪兽: [
    ['G,H,I', '*[A-Z]', '听音选字母'],
    async (game) => {
      // Four volleys count as passed, so a single right hit is enough.
      game.volleys.passed = 4;
      tap(find(game.standing, (word) => word === game.row.right));
      await step(1500);
    },
  ],
  Bingo: [
    ['a,b,c,d,e,f,g,h,i'],
    (game) => {
      // Cells 0 and 1 are open and the word of cell 2 is called, so one tap fills the top row of
      // the 3 by 3 board.
      for (const open of [0, 1]) game.opened.add(open);
      game.calls = [game.words[2]];
      tap(game.cellList.cellAt(2));
    },
  ],
  恐龙蛋: [
    parts,
    async (game) => {
      tap(find(game.eggs, game.round.asked.isRight));
      await step(250);
      tap(game.climbBtn);
    },
  ],
  海钓王: [
    ['at', 'cat'],
    (game) => {
      // Four words are caught already, and landing the hooked fish makes five. The method is
      // called directly to spare the wait for a bite.
      game.caught = ['', '', '', ''];
      game.hooked = game.fishBox.children[0];
      game.land();
    },
  ],
  跳格子: [
    ['Dd,Ee,Ff', '*[Aa-Zz]', '听音选字母'],
    async (game) => {
      // Rows count from 0, so this is the seventh and last. It has to be asked again after the
      // jump ahead, or the row read below would be an old one. The star at the end is not tapped:
      // landing here is enough.
      game.currentRow = 6;
      game.ask();
      tap(find(game.cellsOf(6), (word) => word === game.row.right));
      await step(2000);
    },
  ],
  怪物开窗: [
    ['A|a,B|b,C|c', '', '匹配大写和小写字母'],
    async (game) => {
      // Two of the three pairs count as found. The letters lie in random places, so each is looked
      // up before its window is tapped.
      game.found = 2;
      for (const letter of 'Aa') {
        tap(game.winList.cellAt(game.hidden.findIndex(({ item }: { item: string }) => item === letter)));
        await step(600);
      }
    },
  ],
  字母排序: [
    ['A'],
    async (game) => {
      // The letters fall first and a dialog explains the game; until it is closed, the block can't
      // be dragged to its hole.
      tap(game.startBtn);
      await step(5200);
      screens.find<Inside>('AlertDialog').okBtn.emit('click', {});
      await step(400);
      press(game.blocks.find('A'));
      const hole = game.holes.get('A').toStage(0, 0);
      move(hole);
      await step(1000);
      lift(hole);
    },
  ],
  听音选字母: [['J'], (game) => tap(game.singers[9])],
  降落伞: [
    parts,
    async (game) => {
      tap(find(game.drops, game.round.asked.isRight));
      await step(300);
      tap(game.sureBtn);
    },
  ],
  疯狂赛车: [
    ['cat', 'dog', '找出有 at 的单词'],
    async (game) => {
      // Sets the distance far ahead, then waits for the star to show on the road, which is the
      // goal here.
      game.run.distance = 25_000;
      await until(() => game.roadStar.visible);
    },
  ],
  UFO: [
    ['c'],
    async (game) => {
      const [crate] = game.goodsList;
      game.catchedGoods = crate;
      crate.x = 1300;
      game.land(crate);
    },
  ],
  山洞探险: [
    ['a', 'b,c', '找出元音字母'],
    async (game) => {
      await until(() => !!screens.find('RunningHowToPlay'));
      await step(500);
      tap(screens.find<Inside>('RunningHowToPlay').playBtn);
      await until(() => game.targetBox.visible);
      await step(400);
      tap(game.playBtn);
      const { track } = game;
      // Only the last two things on the track stay, and the start moves by the first one's place,
      // so the long way before them is skipped.
      track.ahead = track.ahead.slice(-2);
      track.start -= track.ahead[0].x;
      await until(() => track.ahead.length === 1);
    },
  ],
  动物园: [
    ['a,b'],
    async (game) => {
      // Two are found already, and the star is the one still to be uncovered.
      game.found = 2;
      tap(game.gridList.cellAt(game.hidden.findIndex(({ kind }: { kind: string }) => kind === 'star')));
    },
  ],
};

// The names are the keys of the table, so a new entry there is tested without more code.
it.each(Object.entries(GOALS))(
  'gives the star to whoever leaves as soon as its goal is reached: %s',
  async (name, [asked, reach]) => {
    const screen = gameRecords.find((record) => record.name === name)?.screen as GameScreen;
    const Game = (await games[screen].load()) as new (lesson: CourseGame) => Inside;
    // The same task three times makes three stages. One star in the end shows that only the first
    // of them counted.
    const game = new Game(lesson(name as GameName, [asked], [asked], [asked]));
    game.popup();
    await step(3200);
    await reach(game);
    // Just long enough for the game to notice its goal, but too short for the next stage to begin.
    await step(100);
    tap(game.closeBtn);
    expect((await result()).stars).toBe(1);
  },
);
