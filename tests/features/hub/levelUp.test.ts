/*
 * Checks when the dialog for a new level appears if the level rose during a battle. Two things
 * have to come together, the loaded files of the dialog and the result of the battle, and the test
 * tries both orders. The files load only when arrive is called.
 */
import { afterEach, expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { Dialog } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { MywordResult } from '../../../src/widgets/results/MywordResult';
import { step, useFiles } from '../../support/engine';
import { comeHome, leave } from './home';
import { tell } from './server';

useFiles({});

class LevelUp extends Dialog {
  override name = 'LevelUpDialog';
}

/** Its files are there. */
let arrive = () => {};
setScreens({
  LevelUpDialog: {
    load: () =>
      new Promise((here) => {
        arrive = () => here(LevelUp);
      }),
  },
});

afterEach(async () => {
  Object.assign(GameData, { inBattle: false, lvUpDialog: undefined });
  await leave();
});

it('celebrates a level that rose in a battle with its result, also when a slow line brings that first', async () => {
  await comeHome();
  const celebrated = () => !!screens.find('LevelUpDialog');
  GameData.inBattle = true;
  tell('Account.AddExp', { Data: { CurrentLevel: 21, CurrentExp: 0, UpFlag: 1 } });
  // First order: the files are there before the result, so the dialog must wait for MywordResult.
  arrive();
  await step(1000);
  expect(celebrated()).toBe(false);
  new MywordResult({ star: 2 }, WordMode.Meaning, { PassFlag: 1 }).popup();
  await step(1000);
  expect(celebrated()).toBe(true);
  screens.find('LevelUpDialog')?.close();
  GameData.lvUpDialog = undefined;
  await step(500);

  // Second order: the result is already up, and now the files are late. The dialog must appear as
  // soon as they arrive, without another result.
  tell('Account.AddExp', { Data: { CurrentLevel: 22, CurrentExp: 0, UpFlag: 1 } });
  await step(1000);
  expect(celebrated()).toBe(false);
  arrive();
  await step(100);
  expect(celebrated()).toBe(true);
});
