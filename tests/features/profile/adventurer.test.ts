/*
 * Checks the dialog in which a player buys the next adventurer level with privilege coins. The
 * open helper fills GameData with a level and a purse before it builds the dialog, and seen sums
 * up the medals and privileges on display. Purchases go out over the fake line, and the tests feed
 * back purse and level as separate frames, sometimes late or with a refusal.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { RiskLevelDialog } from '../../../src/features/profile/RiskLevelDialog';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  line = openLine();
  GameData.userInfoModule = { accountId: 7, coin: 5 } as never;
  GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as typeof GameData.StaminaRecovery;
});
afterEach(() => leaveGame(line));

/**
 * The coins are the total of prop 999. Level and purse must be in GameData before the dialog is
 * built, since it is opened straight from them.
 */
function open(level: number, coins: number) {
  GameData.accountInfoModule = { accountId: 7, roleLevel: level } as never;
  GameData.propModuleList = [{ propId: 999, total: coins }] as never;
  const hall = new RiskLevelDialog();
  hall.popup();
  return hall;
}

/** The medals in sight, the player's own in brackets, and how many privileges are listed. */
const seen = ({ medalList, vipList }: RiskLevelDialog) => [
  medalList.shownCells
    .filter(({ alpha }) => alpha)
    .map(({ medalImg, glow }) => {
      // The level is read from the digit after 1040 in the medal's skin, so a skin with 10403
      // gives 3.
      const level = /1040(\d)/.exec(medalImg.skin)?.[1];
      return glow.visible ? `(${level})` : level;
    })
    .join(' '),
  vipList.length,
];

// The bar is 450 wide when full: 500 of 880 coins give about 255.7, and 5000 of 1980 stay at 450.
// Level 7 has no next price, so button, bar and price are hidden.
it.each([
  { level: 1, coins: 0, medals: ['(1) 2', 0], bar: 0, price: '400' },
  { level: 3, coins: 500, medals: ['2 (3) 4', 2], bar: (450 * 500) / 880, price: '880' },
  { level: 6, coins: 5000, medals: ['5 (6) 7', 5], bar: 450, price: '1980' },
  { level: 7, coins: 9, medals: ['6 (7)', 6], bar: 0, price: undefined },
])('level $level with $coins privilege coins', ({ level, coins, medals, bar, price }) => {
  const hall = open(level, coins);
  expect([seen(hall), hall.stoneTxt.text]).toEqual([medals, `${coins}`]);
  expect(hall.expMask.width).toBeCloseTo(bar);
  for (const part of [hall.lvUpBtn, hall.expBar, hall.totalExpTxt]) expect(part.visible).toBe(!!price);
  if (price) expect([hall.totalExpTxt.text, hall.lvUpBtn.gray]).toEqual([price, coins < Number(price)]);
});

it('looking at other medals changes nothing of the player', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const hall = open(1, 100);
  tap(hall.preBtn);
  expect(seen(hall)).toEqual(['(1) 2', 0]);
  // Nine taps are more than there are medals, so leafing has to stop at the last pair. The price
  // stays at the 400 of the player's own level 1.
  for (let i = 0; i < 9; i++) tap(hall.nextBtn);
  expect([seen(hall), hall.totalExpTxt.text]).toEqual([['6 7', 6], '400']);
  tap(hall.hadVipBtn);
  expect(tip).toHaveBeenCalledWith('当前冒险家等级还没有特权哦~');
});

it('rises once for one price, however often it is tapped, and tells of it', async () => {
  const hall = open(4, 1080);
  tap(hall.lvUpBtn);
  // The first request is still unanswered, so this tap must not send a second one.
  tap(hall.lvUpBtn);
  expect(line.sent()).toEqual([{ Path: 'Account.UpgradeRoleLevel' }]);
  line.answer({ ChangeProps: [{ PropID: 999, Total: 0 }] }, 'Prop.Change');
  line.answer({ Data: { RoleLevel: 5 } }, 'Account.UpgradeRoleLevel');
  await step(600);
  expect([seen(hall), hall.stoneTxt.text, hall.totalExpTxt.text]).toEqual([['4 (5) 6', 4], '0', '1600']);
  expect(line.heard.map(([what]) => what)).toContain('Update_Risk');

  // The purse is empty now and the server refuses. Afterwards the button is gray for lack of coins
  // but not disabled, so it isn't left locked by the failed request.
  tap(hall.lvUpBtn);
  line.answer({ Code: 500, Msg: '特权币不够了' });
  await step();
  expect([line.tips, seen(hall)[0], hall.lvUpBtn.disabled, hall.lvUpBtn.gray]).toEqual([
    ['特权币不够了'],
    '4 (5) 6',
    false,
    true,
  ]);
});

it('asks for the price of the next level when one that was paid before it was opened arrives', async () => {
  const first = open(4, 5000);
  tap(first.lvUpBtn);
  // The first dialog is gone before its answer comes; the second was opened at level 4 and must
  // still move on to level 5 and its price of 1600.
  first.close();
  const hall = open(4, 5000);
  line.answer({ Data: { RoleLevel: 5 } }, 'Account.UpgradeRoleLevel');
  await step();
  expect([seen(hall)[0], hall.totalExpTxt.text]).toEqual(['4 (5) 6', '1600']);
});

it('shows coins and stamina as they change', () => {
  const hall = open(1, 0);
  line.answer({ Data: { TotalCoin: 70, TotalDiamond: 3 } }, 'Money.Change');
  line.answer({ Data: { CurrentStamina: 4 } }, 'Account.StaminaChange');
  // The limit of 90 comes from beforeEach, as the frame brings only the current stamina. The 3
  // diamonds don't count as privilege coins.
  expect([hall.goldTxt.text, hall.eneryTxt.text, hall.stoneTxt.text]).toEqual(['70', '4/90', '0']);
});
