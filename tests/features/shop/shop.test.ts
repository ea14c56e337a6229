import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { garments } from '../../../content/tables/dress';
import { guide } from '../../../content/texts/guide';
import { timeText } from '../../../server/rules/day';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { assign } from '../../../src/engine/assign';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import type { MarketBuyDialog } from '../../../src/features/shop/MarketBuyDialog';
import { ShopDialog } from '../../../src/features/shop/ShopDialog';
import { RoleSkeleton } from '../../../src/figures/RoleSkeleton';
import { Wings } from '../../../src/figures/Wings';
import { MessageManager } from '../../../src/net/MessageManager';
import type { TalkBox } from '../../../src/widgets/guide/TalkBox';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;
let tips: string[];
const [HAIR, HAT, SHOES, SCARF, WINGS, SKIN, POTION] = [9190, 9195, 9193, 9196, 4002, 1106, 110];

/**
 * The name is the id as text, so `names` and `card` can tell from a shown cell which item it
 * holds. `given` is spread last and overrides the defaults.
 */
const row = (PropId: number, given: object) => ({
  Id: PropId,
  PropId,
  PropName: `${PropId}`,
  PropType: 9,
  ModuleId: 20,
  PropNum: 0,
  Level: 2,
  GoldPrice: 0,
  DiamondPrice: 0,
  Stone: 0,
  ...given,
});

const stock = [
  row(HAIR, { GoldPrice: 200, PropNum: 1 }),
  row(HAT, { GoldPrice: 500 }),
  row(SHOES, { DiamondPrice: 50 }),
  row(SCARF, { GoldPrice: 10 }),
  row(WINGS, { GoldPrice: 90, ModuleId: 2 }),
  row(SKIN, { DiamondPrice: 9, PropType: 8, ModuleId: 5 }),
  row(POTION, { GoldPrice: 30, PropType: 8, ModuleId: 1 }),
];

beforeEach(() => {
  line = openLine();
  tips = [];
  vi.spyOn(Tool, 'tip').mockImplementation((text) => void tips.push(text));
  setScreens(standIns('RewardDialog'));
  // The purse is chosen for the prices: 100 coins pay for three potions at 30 but not four, and a
  // hat at 500 is out of reach until a test raises the sum.
  const player = { accountId: 7, roleId: 102, coin: 100, diamond: 60, extend: { Stone: 300 } };
  assign(GameData, {
    userInfoModule: player as never,
    accountInfoModule: { roleId: 102 } as never,
    DressUp: { Hair: HAIR },
    DressConfig: garments(),
    propModuleList: [],
    guideStep: 2026,
    startPoint: 'wordwar',
  });
});
afterEach(() => leaveGame(line));

async function open() {
  const shop = new ShopDialog();
  shop.popup();
  // Can only be answered once `popup` has asked for the stock.
  line.answer({ Data: { PropDatas: stock } }, 'Prop.ShopCompress');
  await step(100);
  return shop;
}

const names = ({ propList }: ShopDialog) => propList.shownCells.map(({ nameTxt }) => Number(nameTxt.text));
const card = ({ propList }: ShopDialog, id: number) => {
  const cell = propList.shownCells.find(({ nameTxt }) => nameTxt.text === `${id}`);
  // Names the missing item, which says more than a failed tap on nothing.
  if (!cell) throw new Error(`${id} isn't on this shelf`);
  return cell;
};
const kind = ({ typeList }: ShopDialog, index: number) => {
  const cell = typeList.cellAt(index);
  if (cell) tap(cell);
};
/**
 * Looked up afresh at every call, so `undefined` means that no purchase is open at that moment.
 */
const purchase = () => screens.find<MarketBuyDialog>('MarketBuyDialog');

it('sorts clothes by kind, and the rest on a shelf of its own', async () => {
  const shop = await open();
  // Positions in the list of kinds, in the order of the expected shelves. The last one has no
  // goods and must come out empty, not keep the wings shown before it.
  const shown = [0, 1, 4, 7, 8, 2].map((index) => {
    kind(shop, index);
    return names(shop);
  });
  expect(shown).toEqual([[HAIR], [HAT], [SHOES], [SCARF], [WINGS], []]);
  // Goods of type 8 share this shelf, where kinds have no use, so their list is hidden.
  tap(shop.diamondBtn);
  expect([names(shop), shop.typeList.visible]).toEqual([[SKIN, POTION], false]);
});

it('shows the player in all that is tried on, and asks the server for nothing', async () => {
  // These spies still call the real methods; they merely record what is put on.
  const [clothes, wings] = [vi.spyOn(RoleSkeleton.prototype, 'wear'), vi.spyOn(Wings.prototype, 'wear')];
  const shop = await open();
  const before = line.sent().length;
  // Pairs each kind's position with its item: 0 with the hair, 1 with the hat, 4 with the shoes.
  for (const [index, id] of [HAIR, HAT, SHOES].map((id, at) => [[0, 1, 4][at], id])) {
    kind(shop, index);
    tap(card(shop, id));
  }
  kind(shop, 8);
  tap(card(shop, WINGS));
  // What was tried on earlier stays on, so the last call holds the three pieces together. Wings
  // are drawn by a figure of their own and are checked apart.
  expect(clothes).toHaveBeenLastCalledWith({ Hair: HAIR, Hat: HAT, Shoes: SHOES, Skin: 0 });
  expect(wings).toHaveBeenLastCalledWith(WINGS);
  expect([line.sent().length, purchase()]).toEqual([before, undefined]);
});

it('buys only after a yes, and nobody leaves as if it were cancelled before the answer is there', async () => {
  // Keeps the question from opening, so that its yes can be called by hand below.
  const ask = vi.spyOn(Tool, 'confirm').mockImplementation(() => {});
  assign(GameData.userInfoModule, { coin: 600 });
  const shop = await open();
  kind(shop, 1);
  // The buttons are tapped in a row on the same dialog, with no time passing between them.
  const buy = async (...buttons: ('cancelBtn' | 'okBtn' | 'closeBtn')[]) => {
    tap(card(shop, HAT).buyBtn);
    await step(400);
    const dialog = purchase();
    for (const button of buttons) if (dialog) tap(dialog[button]);
    await step(400);
  };
  await buy('cancelBtn');
  expect(line.sent('Prop.Buy')).toEqual([]);
  // The first yes sends the request. The second must not send another, and the two ways out must
  // not close the dialog while the answer is pending.
  await buy('okBtn', 'okBtn', 'closeBtn', 'cancelBtn');
  expect(line.sent('Prop.Buy')).toEqual([{ Path: 'Prop.Buy', PropId: HAT, Num: 1, MoneyType: 1 }]);
  await step(300);
  expect([!!purchase(), !!screens.find('SmallLoading')]).toEqual([true, true]);
  line.answer({ Data: { ChangeStone: 0 } }, 'Prop.Buy');
  await step(400);
  expect([!!purchase(), !!screens.find('SmallLoading')]).toEqual([false, false]);
  expect(card(shop, HAT).buyTxt.text).toBe('穿戴');
  // The second argument of the question is what runs on a yes.
  const [[question, yes]] = ask.mock.calls;
  yes?.();
  expect([question, line.sent('Prop.Use')]).toEqual([
    ['wear', '购买成功，是否立即穿戴？'],
    [{ Path: 'Prop.Use', PropId: HAT }],
  ]);
  line.answer({ Data: { PropId: HAT, Switch: { DressUpChange: { Hat: HAT } } } }, 'Prop.Use');
  await step(100);
  // The answer names the hat alone, so it has to be merged into the outfit: the hair stays.
  expect([tips, GameData.DressUp]).toEqual([['切换装扮成功!'], { Hair: HAIR, Hat: HAT }]);
});

it('puts on again what a skin has covered, and nothing that can be seen', async () => {
  // The hair is worn but hidden by the skin, so its button still has something to do. Without the
  // skin it can be seen, and the same tap sends nothing more.
  GameData.DressUp = { Hair: HAIR, Skin: SKIN };
  const shop = await open();
  tap(card(shop, HAIR).buyBtn);
  expect(line.sent('Prop.Use')).toEqual([{ Path: 'Prop.Use', PropId: HAIR }]);
  GameData.DressUp = { Hair: HAIR };
  shop.propList.refresh();
  tap(card(shop, HAIR).buyBtn);
  expect(line.sent('Prop.Use')).toHaveLength(1);
});

it('counts useful things, and tells when the money is short', async () => {
  const shop = await open();
  tap(shop.diamondBtn);
  const buy = async (more: number) => {
    tap(card(shop, POTION));
    await step(400);
    const dialog = purchase();
    if (!dialog) return;
    // At a count of 1 this changes nothing, so `more` taps on the plus give `more` + 1: three taps
    // make 4, at 4 × 30 = 120, which is 20 above the purse.
    tap(dialog.reduceBtn);
    for (let i = 0; i < more; i++) tap(dialog.addBtn);
    const told = [dialog.countTxt.text, dialog.priceTxt.text, dialog.lackTxt.text.slice(0, 6)];
    tap(dialog.okBtn);
    await step(400);
    return told;
  };
  expect([await buy(3), tips, line.sent('Prop.Buy')]).toEqual([
    ['4', '120', '还差20金币'],
    ['金币不足！'],
    [],
  ]);
  expect(await buy(2)).toEqual(['3', '90', '']);
  expect(line.sent('Prop.Buy')).toEqual([{ Path: 'Prop.Buy', PropId: POTION, Num: 3, MoneyType: 1 }]);
  line.answer({ Data: {} }, 'Prop.Buy');
  await step(100);
  // The answer carried no prize, so the dialog's content comes from the purchase itself: the item
  // and the count of 3.
  expect(openings).toEqual([['RewardDialog', { Props: [{ PropID: POTION, Change: 3 }] }]]);
});

it('sells once, and shows one prize, though the player left the silent purchase and bought again', async () => {
  const shop = await open();
  tap(shop.diamondBtn);
  const buy = async () => {
    tap(card(shop, POTION));
    await step(400);
    const dialog = purchase();
    if (dialog) tap(dialog.okBtn);
    return dialog;
  };
  const left = await buy();
  // Long enough without an answer that the dialog lets itself be closed, which it refuses shortly
  // after the request.
  await step(22_000);
  if (left) tap(left.closeBtn);
  await step(400);
  await buy();
  await step(1000);
  // The first request may still be answered, so buying again waits for it instead of sending a
  // second one.
  expect([line.sent('Prop.Buy').length, purchase()?.sleeps]).toEqual([1, true]);
  line.answer({ Data: {} }, 'Prop.Buy');
  await step(400);
  expect([openings.length, purchase()]).toEqual([1, undefined]);
  // Clears the topmost dialog, so that the next purchase starts from the shop. With the first one
  // settled, a new request must go out.
  screens.dialogs.at(-1)?.close();
  await step(400);
  await buy();
  expect(line.sent('Prop.Buy')).toHaveLength(2);
});

it('offers fragments at the price of the day, each once, and others when asked', async () => {
  const shop = await open();
  tap(shop.chipBtn);
  // The offer hasn't arrived yet, so the tap can't show its shelf.
  expect(shop.chipBox.visible).toBe(false);
  const fragment = (PropId: number, Discount: number) => ({
    ...row(PropId, { ModuleId: 0, PropType: 6, Stone: 100 }),
    Discount,
  });
  const NextTime = timeText(wallClock.now() + 90_000);
  // Fragment 21 is listed as bought. Fragment 20 costs 100 less 25 percent, so 75, which the badge
  // words as 7.5 parts of ten.
  const offer = { FragList: [fragment(20, 25), fragment(21, 0)], BuyIds: '21', ResetNum: 1, NextTime };
  line.answer({ Data: offer }, 'Prop.FragInfo');
  await step(100);
  tap(shop.chipBtn);
  const look = () =>
    shop.propList.shownCells.map(({ priceTxt, stateTxt, badge, badgeTxt }) => [
      stateTxt.text || priceTxt.text,
      badge.visible && badgeTxt.text,
    ]);
  expect(look()).toEqual([
    ['75', '7.5折'],
    ['(售罄)', false],
  ]);
  expect(shop.refreshCountTxt.text).toBe('1/3');
  // A little less than 90 seconds remain, so the minute is certain but the seconds are left open.
  expect(shop.refreshTimeTxt.text).toMatch(/^下次自动刷新：00时01分\d\d秒$/);
  tap(card(shop, 21).buyBtn);
  expect([tips, purchase()]).toEqual([['该商品已售罄'], undefined]);

  tap(card(shop, 20).buyBtn);
  await step(400);
  const dialog = purchase();
  expect(dialog?.priceTxt.text).toBe('75');
  if (dialog) tap(dialog.okBtn);
  expect(line.sent('Prop.Buy')).toEqual([{ Path: 'Prop.Buy', PropId: 20, Num: 1, MoneyType: 2 }]);
  line.answer({ Data: { ChangeStone: -75 } }, 'Prop.Buy');
  await step(500);
  expect(look()[0][0]).toBe('(售罄)');
  // Closes what the purchase has left on top of the shop, and spares the shop itself.
  for (const screen of screens.dialogs.reverse()) if (screen !== shop) screen.close();
  await step(300);

  // A refusal, then a success, with two taps each. Two requests in total show that a tap during a
  // pending one is ignored, and that a refusal frees the button.
  for (const answer of [{ Code: 500, Msg: '没有次数了' }, { Data: { ...offer, BuyIds: '', ResetNum: 2 } }]) {
    tap(shop.refreshBtn);
    tap(shop.refreshBtn);
    line.answer(answer, 'Prop.FragReset');
    await step(100);
  }
  expect([line.sent('Prop.FragReset').length, shop.refreshCountTxt.text, look()[0][0]]).toEqual([
    2,
    '2/3',
    '75',
  ]);
  // Runs past the 90 seconds: the countdown must stop at zero and not go below it.
  await step(100_000);
  expect(shop.refreshTimeTxt.text).toBe('下次自动刷新：00时00分00秒');
  // The new day has come.
  MessageManager.sendMessage('ACCOUNT_INIT_RESPONSE_MSG');
  line.answer({ Data: { ...offer, FragList: offer.FragList.slice(1) } }, 'Prop.FragInfo');
  await step(100);
  expect(look()).toHaveLength(1);
});

// The last column is the tip expected; `undefined` stands for a role that may wear the skin.
it.each([
  [102, ['预览', '购买'], undefined],
  [101, ['预览', '购买'], '性别不符！'],
])('role %i looks at a skin that only girls wear', async (roleId, labels, told) => {
  // Changes the role here but not in `userInfoModule`, so the check must follow this one.
  assign(GameData.accountInfoModule, { roleId });
  const clothes = vi.spyOn(RoleSkeleton.prototype, 'wear');
  const shop = await open();
  tap(shop.diamondBtn);
  tap(card(shop, SKIN));
  await step(400);
  const dialog = purchase();
  expect([dialog?.leftLabel.text, dialog?.rightLabel.text]).toEqual(labels);
  // For a skin this button previews instead of cancelling. A role that may wear it sees it on, and
  // the dialog closes; the other gets the tip, and the dialog stays.
  if (dialog) tap(dialog.cancelBtn);
  await step(400);
  expect([tips[0], !!purchase()]).toEqual([told, !!told]);
  expect(clothes.mock.calls).toEqual(told ? [] : [[{ Hair: HAIR, Skin: SKIN }]]);
});

it('leads a new player on after a look around', async () => {
  assign(GameData, {
    guideStep: 18,
    guideData: guide(),
  });
  const shop = await open();
  // Fetched before time passes, since the guide moves on to step 19 during the wait.
  const bubble = screens.find<TalkBox>('GuideDialog');
  await step(30_000);
  expect([GameData.guideStep, shop.isClose]).toEqual([19, false]);
  // The countdown waits for this tap: 30 seconds without it left the shop open. It then takes
  // about 20 seconds, so 19.5 shows the last second and one more closes the shop.
  if (bubble) tap(bubble.confirmBox);
  await step(19_500);
  expect([shop.guideTxt.text, shop.isClose]).toEqual(['倒计时：1s', false]);
  await step(1000);
  expect(shop.isClose).toBe(true);
});
