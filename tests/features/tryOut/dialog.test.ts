import { beforeEach, expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { LevelModelDemo } from '../../../src/features/tryOut/LevelModelDemo';
import { playedLevel } from '../../../src/service/playedLevel';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { opened, openings, standIns } from '../../support/standIn';
import { playWordModes } from '../wordModes/play';

const TITLE = ['魔法森林/01关'];
const OPENED = ['WordStudyDemo', 'CopyModeDemo', 'ComposeWordDemo', 'GameRank', 'AddLiveDialog'];

playWordModes();
beforeEach(() => setScreens(standIns(...OPENED)));

function open() {
  const dialog = new LevelModelDemo();
  dialog.popup();
  return dialog;
}

it('has study and ranking open over it, and nothing else at first', async () => {
  const dialog = open();
  // The first button is the copy mode, which stays shut until the meanings of the level were
  // passed. Its tap leaves no trace in `openings`.
  for (const button of [dialog.modeBtn2, dialog.wordStudyBtn]) {
    tap(button);
    await step(100);
  }
  opened()?.close();
  tap(dialog.rankIcon);
  await step(100);
  expect(openings).toEqual([['WordStudyDemo', 1, 1], TITLE, ['GameRank', 1, 1]]);
  expect(dialog.isClose).toBe(false);
});

it('makes way for one mode, however fast the taps come, and plays on with the next', async () => {
  GameDataController.updateMeaningPassHistoryArr(1, 1);
  const dialog = open();
  tap(dialog.modeBtn2);
  // The second tap comes before the dialog is gone, and must not open the mode twice.
  tap(dialog.modeBtn2);
  await step(100);
  expect([openings, dialog.isClose]).toEqual([[['CopyModeDemo', 1, 1], TITLE], true]);
  const copying = opened();
  if (copying) copying.goesOnWith = WordMode.Compose;
  copying?.close();
  await step(100);
  expect([openings.at(-2), playedLevel()]).toEqual([
    ['ComposeWordDemo', 1, 1],
    { island: 1, level: 1, mode: WordMode.Compose },
  ]);
});

it('offers stamina to who has too little of it', async () => {
  GameDataController.updateMeaningPassHistoryArr(1, 1);
  GameData.StaminaRecovery.Stamina = 5;
  const dialog = open();
  tap(dialog.modeBtn2);
  await step(100);
  expect([openings, dialog.isClose]).toEqual([[['AddLiveDialog']], false]);
});
