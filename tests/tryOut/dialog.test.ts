/*
 * Taps the buttons of LevelModelDemo and checks which screens open, with which arguments, and
 * whether the dialog itself stays. The screens named in OPENED are swapped for bare dialogs that
 * append their name and constructor arguments to a list, and the tests compare that list. The taps
 * start asynchronous loads, so a step of engine time has to pass before the list is read.
 */
import { expect, it } from 'vitest';
import { setScreens } from '../../src/app/openScreen';
import { GameDataController } from '../../src/core/controller/GameDataController';
import { GameData } from '../../src/core/GameData';
import { WordMode } from '../../src/core/rules/wordMode';
import { Dialog } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import { playedLevel } from '../../src/service/playedLevel';
import { LevelModelDemo } from '../../src/tryOut/LevelModelDemo';
import { step } from '../support/engine';
import { tap } from '../support/player';
import { playWordModes } from '../wordModes/play';

const OPENED = ['WordStudyDemo', 'CopyModeDemo', 'ComposeWordDemo', 'GameRank', 'AddLiveDialog'];

playWordModes();

/** Screens that only keep their name and what they were given. */
function standIns() {
  const shown: unknown[][] = [];
  const named = OPENED.map((name) => {
    class StandIn extends Dialog {
      goesOnWith?: WordMode;
      constructor(...args: unknown[]) {
        super();
        this.name = name;
        this.closeEffect = null;
        shown.push([name, ...args]);
      }
    }
    return [name, { load: async () => StandIn }];
  });
  setScreens(Object.fromEntries(named));
  return shown;
}

function open() {
  const dialog = new LevelModelDemo();
  dialog.popup();
  return dialog;
}

it('has study and ranking open over it, and nothing else at first', async () => {
  const shown = standIns();
  const dialog = open();
  // No meaning pass is recorded for 1, 1 here, unlike in the tests below, and the tap on modeBtn2
  // leaves no entry in the list.
  for (const button of [dialog.modeBtn2, dialog.wordStudyBtn]) {
    tap(button);
    await step(100);
  }
  screens.find('WordStudyDemo')?.close();
  tap(dialog.rankIcon);
  await step(100);
  expect(shown).toEqual([
    ['WordStudyDemo', 1, 1],
    ['GameRank', 2, 1, 1],
  ]);
  expect(dialog.isClose).toBe(false);
});

it('makes way for one mode, however fast the taps come, and plays on with the next', async () => {
  const shown = standIns();
  GameDataController.updateMeaningPassHistoryArr(1, 1);
  const dialog = open();
  // No time passes between the two taps, so the second comes before the first screen has loaded; a
  // single entry shows that it is dropped.
  tap(dialog.modeBtn2);
  tap(dialog.modeBtn2);
  await step(100);
  expect([shown, dialog.isClose]).toEqual([[['CopyModeDemo', 1, 1]], true]);
  const copy = screens.find<Dialog & { goesOnWith?: WordMode }>('CopyModeDemo');
  // goesOnWith decides what follows when the copy screen closes: Compose leads to ComposeWordDemo
  // and becomes the played mode.
  if (copy) copy.goesOnWith = WordMode.Compose;
  copy?.close();
  await step(100);
  expect([shown.at(-1), playedLevel()]).toEqual([
    ['ComposeWordDemo', 1, 1],
    { island: 1, level: 1, mode: WordMode.Compose },
  ]);
});

it('offers stamina to who has too little of it', async () => {
  const shown = standIns();
  GameDataController.updateMeaningPassHistoryArr(1, 1);
  GameData.StaminaRecovery.Stamina = 5;
  const dialog = open();
  tap(dialog.modeBtn2);
  await step(100);
  expect([shown, dialog.isClose]).toEqual([[['AddLiveDialog']], false]);
});
