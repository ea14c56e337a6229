/*
 * Plays one eye break through against a fake server line: a first try to leave, the end of
 * playback, then the reward. Open dialogs, claims sent and music volume are compared along the
 * way. They live in shared objects, so beforeEach resets screens, user, stored volume and line
 * first.
 */
import { beforeEach, expect, it } from 'vitest';
import type { ConfirmDialog } from '../../src/app/dialogs/ConfirmDialog';
import { GameData } from '../../src/core/GameData';
import { storage } from '../../src/core/storage';
import { REG } from '../../src/engine/layout/registry';
import { music } from '../../src/engine/sound/sounds';
import { screens } from '../../src/engine/stack';
import { EyeDefendDialog } from '../../src/features/hub/start/EyeDefendDialog';
import { ButtonRunTime } from '../../src/kit/runTime/ButtonRunTime';
import { openLine } from '../service/line';
import { step, useFiles } from '../support/engine';
import { isCalled } from '../support/isCalled';
import { tap } from '../support/player';

REG('runTime/ButtonRunTime', ButtonRunTime);

const CLAIM = 'Account.LockedAwards';
const line = openLine();
const claims = () => line.sent(CLAIM).length;
const names = () => screens.dialogs.map(({ name }) => name);

beforeEach(() => {
  for (const screen of screens.screens) screen.destroy();
  useFiles({});
  GameData.userInfoModule = { roleId: 102 } as never;
  storage.setItem('bgmValue', '70');
  line.forget();
});

it('rewards who watched to the end and was called to leave, once, and asks who leaves before', async () => {
  const dialog = new EyeDefendDialog();
  dialog.popup();
  await step(500);
  expect([dialog.rewardList.shownCells.length, music.volume]).toEqual([3, 0]);

  tap(dialog.closeBtn);
  const question = screens.dialogs.at(-1) as ConfirmDialog;
  expect(question.name).toBe('ConfirmDialog');
  question.okBtn.emit('click');
  await step(500);
  // The ok button of the question keeps the player here: the break stays open and nothing has been
  // claimed.
  expect([names(), claims()]).toEqual([['EyeDefendDialog'], 0]);

  expect(isCalled(dialog.closeBtn)).toBe(false);
  dialog.onPlayEnd();
  expect(isCalled(dialog.closeBtn)).toBe(true);
  tap(dialog.closeBtn);
  // A second close right after the tap must not claim again, so the count below stays 1.
  dialog.onClose();
  line.answer({ Data: { Coin: 50 } }, CLAIM);
  await step(500);
  // 0.7 is the stored bgmValue of 70 out of 100: the music returns once the break is over.
  expect([names(), claims(), music.volume]).toEqual([['RewardDialog'], 1, 0.7]);
});
