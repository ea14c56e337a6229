/*
 * Shows the shop and the dialogs that belong to it. Most samples run through one helper, which
 * asks for the account info, opens the shop and, after a fixed delay, hands it to a callback that
 * taps something or lays a dialog over it. The guide step is assigned before that helper runs.
 */
import { openScreen } from '../../app/openScreen';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import { askToWear } from '../../features/shop/askToWear';
import { HouseLookDialog } from '../../features/shop/HouseLookDialog';
import { MarketBuyDialog } from '../../features/shop/MarketBuyDialog';
import type { ShopDialog } from '../../features/shop/ShopDialog';
import { PbServiceManager } from '../../service/PbServiceManager';

/** What the shop asks for has come. */
const STOCKED = 700;

/**
 * The node goes along as the event's target, for listeners that look there for what was tapped. A
 * missing node is skipped.
 */
const tapped = (node?: GameNode) => node?.emit('click', { target: node } as never);

async function shop(then: (shop: ShopDialog) => void = () => {}) {
  await PbServiceManager.accountService.accountInfoRequest();
  const opened = await openScreen('ShopDialog');
  // The shop is both the owner of the timer and the argument of the callback. If the screen didn't
  // open, the callback never runs.
  if (opened) clock.after(STOCKED, then, opened, opened);
}

/**
 * The buy function handed to the dialog does nothing, so a sample can't spend anything through it.
 * An id without an entry leaves just the shop on show.
 */
const purchase = (propId: number) =>
  shop(() => {
    const entry = GameDataController.getPropDataModule(propId);
    if (entry) new MarketBuyDialog(entry, { buy: async () => {} }).popup();
  });

export const samples = {
  ShopDialog: () => shop(),
  shopWings: () =>
    shop(({ typeList, propList }) => {
      typeList.onCellTap?.(8, '');
      propList.onCellTap?.(2, '');
    }),
  shopThings: () => shop(({ diamondBtn }) => tapped(diamondBtn)),
  shopFragments: () => shop(({ chipBtn }) => tapped(chipBtn)),
  shopGuide() {
    assign(GameData, { guideStep: 18, startPoint: 'wordwar' });
    return shop();
  },
  MarketBuyDialog: () => purchase(101),
  buyDream() {
    assign(GameData.userInfoModule, { coin: 320, diamond: 35 });
    return purchase(4006);
  },
  wearQuestion: () =>
    shop(() => {
      const entry = GameDataController.getPropDataModule(4006);
      if (entry) askToWear(entry, () => {});
    }),
  HouseLookDialog: () => new HouseLookDialog(1401).popup(),
};
