/*
 * Checks which sources the dialog names for a prop, and where tapping them leads. The sources are
 * compared for props from the catalogue, from the player's own list and from neither. The second
 * test then follows them through the stack of open screens, with waits so that dialogs can finish
 * opening and closing.
 */
import { expect, it, test } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { ModuleFactory } from '../../../src/core/ModuleFactory';
import { screens } from '../../../src/engine/stack';
import { GetWayDialog } from '../../../src/features/bag/GetWayDialog';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { openings } from '../../support/standIn';
import { line, openBag } from './openBag';

function open(propId: number) {
  const dialog = new GetWayDialog({ propId });
  dialog.popup();
  return { dialog, ways: dialog.wayList.shownCells };
}

const sold = (PropId: number, ModuleId: number, PropType = 8) => ({
  PropId,
  ModuleId,
  PropType,
  PropName: '商品',
});

test.each([
  [41, ['小屋采矿', '单词大冒险']],
  [110, ['商城购买']],
  [22, ['商城碎片区购买']],
  [1106, ['套装碎片合成']],
  [3050, ['魔宠碎片合成']],
  [807, ['商城“其他”购买']],
  [9190, ['商城“形象”购买']],
  [8004, ['礼包获得']],
  [77, []],
])('prop %i is to be had by %j', (propId, texts) => {
  const catalogue = [sold(22, 0, 6), sold(1106, 5), sold(9190, 20, 9), sold(807, 4)];
  // The factory returns the map and the list as a pair, and both are set before the dialog is
  // built.
  [GameData.propDataMap, GameData.propDataList] = ModuleFactory.getPropDatas(catalogue as never);
  GameData.propModuleList = ModuleFactory.getProps([
    { PropID: 3050, PropName: '花儿仔', Total: 1, ModuleId: 7 },
    { PropID: 8004, PropName: '沙滩帽', Total: 1, ModuleId: 20 },
  ]);
  const { dialog, ways } = open(propId);
  expect(ways.map(({ desTxt }) => desTxt.text)).toEqual(texts);
  // Prop 77 has no source and shows no number at all, with a full-width colon. The two props in
  // the player's list show 1, and the rest fall back to 0.
  expect(dialog.numTxt.text).toBe({ 77: '拥有：', 3050: '拥有:1', 8004: '拥有:1' }[propId] ?? '拥有:0');
});

it('leads to the shop over the bag, and to the map with nothing left open', async () => {
  const { bag } = await openBag([]);
  const { ways } = open(110);
  await step(500);
  tap(ways[0]);
  // The second tap must not open the shop twice: openings holds one entry.
  tap(ways[0]);
  await step(500);
  expect([openings, bag.isClose, screens.find('GetWayDialog')]).toEqual([[['ShopDialog']], false, undefined]);

  const { dialog, ways: more } = open(41);
  await step(500);
  tap(more[0]);
  await step(500);
  expect(dialog.isClose).toBe(false);
  // This way waits for the server's answer before it leaves. Then the bag and the dialog both
  // close, and the map opens last.
  tap(more[1].goBtn);
  line.answer({ Data: { BigId: 2 } }, 'WordGame.GetCurrentInfo');
  await step(500);
  expect(screens.screens.map((screen) => screen.name)).toEqual(['StandIn']);
  expect(openings.at(-1)).toEqual(['WorldMap']);
});
