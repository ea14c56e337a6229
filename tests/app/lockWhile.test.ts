/*
 * Checks two ways to hold back taps while a promise is open: lockWhile on one button, and
 * stayWhile on a player who wants to leave a dialog. Both tests tap after a chosen pause and read
 * what the tap achieved, a count of answers or a closed dialog.
 */
import { expect, it } from 'vitest';
import { lockWhile } from '../../src/app/lockWhile';
import { stayWhile } from '../../src/app/stayWhile';
import { GameNode } from '../../src/engine/node';
import { Dialog } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import { wallClock } from '../../src/engine/time/clock';
import { step } from '../support/engine';
import { lift, press } from '../support/player';

it('takes one tap until the answer is there, and none of a double tap that comes after it', async () => {
  const button = stage.addChild(Object.assign(new GameNode(), { width: 100, height: 100 }));
  const answers: (() => void)[] = [];
  button.on('click', () => lockWhile(button, new Promise<void>((answer) => answers.push(answer))), button);
  const tapAfter = (ms: number) => {
    press(button, 0, ms);
    lift(button);
    return answers.length;
  };
  // The second tap finds the first promise still open and starts nothing.
  expect([tapAfter(1000), tapAfter(1000)]).toEqual([1, 1]);
  answers[0]();
  await step(50);
  expect([tapAfter(1000)]).toEqual([2]);
  answers[1]();
  await step(50);
  // Right after an answer a tap 200 ms on is still swallowed, as the tail of a double tap; one 300
  // ms later counts again.
  expect([tapAfter(200), tapAfter(300)]).toEqual([2, 3]);
  button.destroy();
});

it('holds the player until a purchase is answered, but not for ever', async () => {
  const dialog = new Dialog();
  const leave = dialog.addChild(Object.assign(new GameNode(), { width: 100, height: 100 }));
  leave.on('click', dialog.close, dialog);
  dialog.popup({ effect: false });
  const tapAfter = (ms: number) => {
    press(leave, 0, ms);
    lift(leave);
    return dialog.isClose;
  };
  stayWhile(leave, new Promise(() => {}));
  // Even a button that other code enables again must not let the player out.
  leave.disabled = false;
  expect(tapAfter(1000)).toBe(false);
  // The promise never settles, so only the passing of time can free the player and remove the
  // overlay.
  wallClock.advance(22_000);
  expect([tapAfter(1000), screens.find('SmallLoading')]).toEqual([true, undefined]);
});
