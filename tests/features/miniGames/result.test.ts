/*
 * Opens the result panel by itself and plays the server's part with `line.answer`. The panel waits
 * for two answers, the experience and the stars, and shows the prize when both are there. If the
 * stars are refused, a message takes its place.
 */
import { expect, it } from 'vitest';
import { SmallgameResult } from '../../../src/features/miniGames/frame/SmallgameResult';
import { step } from '../../support/engine';
import { lesson, line, playMiniGames } from './play';

playMiniGames();

async function win() {
  const result = new SmallgameResult(lesson('怪物开窗'), 3, 60_000);
  result.popup();
  await step(1000);
  // These are functions because the panel changes with each answer; values taken here would stay
  // as they were.
  return {
    /** What the panel says in place of a prize. */
    said: () => result.settlingTxt.visible && result.settlingTxt.text,
    praised: () => result.extraBox.visible,
    shown: () => result.expBox.visible,
  };
}

it('shows the prize once all of it is known, and until then that it is on its way', async () => {
  const { said, praised, shown } = await win();
  expect([said(), shown()]).toEqual(['正在结算，请稍候…', false]);
  // One of the two answers has come, which isn't enough to show the prize.
  line.answer({ Data: { AddExp: 30 } }, 'Account.AddExp');
  expect(shown()).toBe(false);
  line.answer({ Data: { Coin: 100, Exp: 30 } }, 'CourseGame.Submit');
  await step(100);
  expect([said(), praised(), shown()]).toEqual([false, true, true]);
});

it('says that the stars were not saved when the server refuses them', async () => {
  const { said, praised, shown } = await win();
  line.answer({ Code: 500, Msg: '没有这节课' }, 'CourseGame.Submit');
  await step(100);
  expect([said(), praised(), shown()]).toEqual(['这一次的成绩没有保存下来，请再练习一次。', false, false]);
});
