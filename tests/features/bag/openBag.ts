/*
 * Prepares a bag dialog that tests can drive without a server. Before each test a new connection,
 * an emptied list of tips and two known things, 41 and 110, are put in place. A test then opens
 * the bag with the things it should hold, tells of changes over the same connection, and answers
 * the question that comes up.
 */
import { afterEach, beforeEach, vi } from 'vitest';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import type { Prop } from '../../../src/core/serverRecords';
import { screens } from '../../../src/engine/stack';
import { BagDialog } from '../../../src/features/bag/BagDialog';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { standIns } from '../../support/standIn';

/**
 * Set anew before each test. Importers see the new value through the live binding, so don't copy
 * it when a module loads.
 */
export let line: ReturnType<typeof openLine>;
export const tips: string[] = [];

beforeEach(() => {
  line = openLine();
  // Emptied in place, because importers hold this very array.
  tips.length = 0;
  vi.spyOn(Tool, 'tip').mockImplementation((text) => void tips.push(text));
  setScreens(standIns('RewardDialog', 'GetWayDialog', 'WorldMap', 'ShopDialog'));
  GameData.userInfoModule = { accountId: 7, roleId: 102, WingId: 0, extend: {} } as never;
  GameData.DressUp = { Hat: 0 };
  GameData.PropInfo = [
    { Id: '41', Name: '紫晶碎片', Info: '亮晶晶', Remark: '小屋采矿、单词大冒险', MoudleId: '19,0' },
    { Id: '110', Name: '巧克力', Info: '甜甜的', Remark: '商城购买', MoudleId: '6' },
  ];
});
afterEach(() => leaveGame(line));

/** A bag with these things in it. */
export async function openBag(props: Prop[]) {
  // Cleared before the dialog is made, so that nothing of an earlier bag is left in the list.
  GameData.propModuleList = [];
  const bag = new BagDialog();
  bag.popup();
  line.answer({ Props: props }, 'Prop.Show');
  await step(500);
  // Looks the cell up at the time of the call, so a test sees the list as it is after a change.
  // The cast quiets the type checker and checks nothing.
  const cell = (index: number) =>
    bag.propList.cellAt(index) as NonNullable<ReturnType<typeof bag.propList.cellAt>>;
  return { bag, cell };
}

/** The server tells what there is of it now. */
export const changed = (PropID: number, Total: number) =>
  line.answer({ ChangeProps: [{ PropID, Total }] }, 'Prop.Change');

/** The question that the player is asked, answered with the green button or the blue one. */
export async function say(green: boolean) {
  const question = screens.find<ConfirmDialog>('ConfirmDialog');
  if (!question) throw new Error('nothing was asked');
  await step(500);
  tap(green ? question.okBtn : question.cancelBtn);
  await step(500);
  return question.msgTxt.text;
}

export const requests = (path: string) => line.sent(path);
