import { beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { wayToNextLevel } from '../../src/core/rules/experience';
import { waysOn } from '../../src/core/rules/wordPlay/chain';
import { expToRise } from '../../src/core/tables/levelConfig';
import { WordMode } from '../../src/core/wordMode';
import { MessageManager } from '../../src/net/MessageManager';
import { setScreens } from '../../src/util/openScreen';
import { MywordResult } from '../../src/wordModes/results/MywordResult';
import { NewResultDialog } from '../../src/wordModes/results/NewResultDialog';
import { useFiles } from '../support/engine';

beforeEach(() => {
  useFiles({});
  GameData.guideStep = 26;
  GameData.userInfoModule = { roleId: 102 } as never;
});

const PASSED = { PassFlag: 1 };

it.each([
  ['guided study', 0, {}, ['词译模式练习']],
  ['meaning', 7, PASSED, ['抄写模式练习']],
  ['meaning on the last level of an island', 7, { ...PASSED, modeType: 2 }, ['再次挑战']],
  ['meaning, lost', 7, { PassFlag: 0 }, ['再次挑战']],
  ['compose', 1, PASSED, ['听写模式练习', '朗读模式练习']],
  ['compose outside of the chain', 1, { ...PASSED, specialLvl: true }, ['再次挑战']],
  ['compose, lost', 1, {}, ['再次挑战']],
  ['dictation', 2, PASSED, []],
  ['reading aloud', 4, {}, []],
])('%s leads on', (_, mode, ended, ways) => {
  expect(waysOn(mode, ended)).toEqual(ways);
});

it('tells the word mode what was chosen, then that it is gone, and no more', () => {
  const result = new MywordResult({ star: 2 }, 7, PASSED);
  const told: unknown[] = [];
  result.on('close', (choice: unknown) => told.push(choice), {});
  result.popup();
  result.meanBtn.emit('click');
  result.meanBtn.emit('click');
  result.exitBtn.emit('click');
  expect(told).toEqual(['抄写模式练习', 'close']);
});

it('shows no prize of a lost game', () => {
  const { winBox, loseBox, propBox } = new MywordResult({ star: 2 }, 7, { PassFlag: 2, Coin: 5 });
  expect([winBox.visible, loseBox.visible, propBox.visible]).toEqual([false, true, false]);
});

it('counts a gain that lifts the player to the next level', () => {
  const need = expToRise(3);
  expect(wayToNextLevel(3, need - 1).level).toBe(3);
  expect(wayToNextLevel(3, need + 1)).toEqual({ level: 4, share: 1 / expToRise(4) });
});

it.each([
  { way: 'leftBtn', study: 'study_restart', copy: undefined },
  { way: 'middleBtn', study: undefined, copy: undefined },
  { way: 'rightBtn', study: 'CLOSE_WORD_GAME_VIEW_MSG', copy: 'CLOSE_WORD_GAME_VIEW_MSG' },
] as const)('lets a tired player only look again or leave: $way', ({ way, study, copy }) => {
  setScreens({ AddLiveDialog: {} });
  GameData.StaminaRecovery = { ...GameData.StaminaRecovery, Stamina: 5 };
  const told = [WordMode.Study, WordMode.Copy].map((mode) => {
    const send = vi.spyOn(MessageManager, 'sendMessage').mockImplementation(() => {});
    const result = new NewResultDialog(mode as WordMode.Study, { bigId: 1 });
    result[way].emit('click');
    const choice = send.mock.calls[0]?.[0];
    expect(result.isClose).toBe(choice !== undefined);
    send.mockRestore();
    return choice;
  });
  expect(told).toEqual([study, copy]);
});
