import { afterEach, beforeEach, expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { giftLook } from '../../../src/features/gifts/dayCell';
import { MonthGiftDialog } from '../../../src/features/gifts/MonthGiftDialog';
import { NewbieGiftDialog } from '../../../src/features/gifts/NewbieGiftDialog';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { opened, openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;

/** The first days were claimed, the next one is ready. */
function days(claimed: number) {
  // With 2 claimed, days 1 and 2 have flag 2, day 3 has 1 and the rest 0. Coins grow with the day,
  // so a count tells which day it came from.
  const ActDetails = Array.from({ length: 38 }, (_, i) => ({
    DetailId: i + 1,
    Awards: { Coin: 100 * (i + 1) },
    RecFlag: i < claimed ? (2 as const) : i === claimed ? (1 as const) : (0 as const),
  }));
  GameData.newbieGiftData = { Id: 1, ActName: '新手豪礼', ActDetails };
}

beforeEach(() => {
  line = openLine();
  setScreens(standIns('RewardDialog', 'MonthGiftDialog'));
  GameData.userInfoModule = { accountId: 7, roleId: 101 } as never;
});
afterEach(() => leaveGame(line));

const claims = () => line.sent().map(({ DetailId }) => DetailId);

/** A hand shows the way on. */
const isShownOut = ({ closeBtn }: NewbieGiftDialog | MonthGiftDialog) => isCalled(closeBtn);

it('claims a ready day once, wherever it is tapped, and no other; a refused one stays ready', async () => {
  days(2);
  const dialog = new NewbieGiftDialog();
  dialog.popup();
  const cells = dialog.sixdayList.shownCells;
  // Three digits for each cell: claimed, ready, tomorrow. '010' is the day that can be claimed
  // now.
  const looks = () =>
    cells.map(({ clearImg, rewardBtn, tomorrowFlag }) =>
      [clearImg, rewardBtn, tomorrowFlag].map(({ visible }) => (visible ? 1 : 0)).join(''),
    );
  expect(looks()).toEqual(['100', '100', '010', '001', '000', '000']);
  // A claimed day, tomorrow's and the big one send nothing. The ready day is tapped on the cell
  // and on its button, yet claimed once.
  for (const cell of [cells[1], cells[3], dialog.bigItem, cells[2], cells[2].rewardBtn]) tap(cell);
  expect(claims()).toEqual([3]);
  line.answer({ Code: 500, Msg: '稍后再试' });
  await step(50);
  tap(cells[2].rewardBtn);
  // The connection came back meanwhile, and the server told of the days again.
  days(2);
  line.answer({ Data: { Coin: 300 } });
  await step(50);
  // The second 3 is the new try after the refusal. Day 3 ends as claimed although the list was
  // replaced while the claim was under way.
  expect([claims(), openings, looks()[2]]).toEqual([[3, 3], [['RewardDialog', { Coin: 300 }]], '100']);
  opened()?.close();
  await step(500);
  expect(isShownOut(dialog)).toBe(true);
});

it('the wings on the last day only show the month; the last gift opens it', async () => {
  days(6);
  const dialog = new NewbieGiftDialog();
  dialog.popup();
  tap(dialog.wingBox);
  await step(50);
  // The argument true opens the month for looking only.
  expect([openings, claims()]).toEqual([[['MonthGiftDialog', true]], []]);
  opened()?.close();
  await step(500);
  tap(dialog.bigItem);
  line.answer({ Data: { Coin: 700 } });
  await step(50);
  // The server sends only coins; BSWing is added by the dialog for the reward screen.
  expect(openings.slice(1)).toEqual([['RewardDialog', { Coin: 700, BSWing: 1 }]]);
  opened()?.close();
  await step(500);
  // The month opens after the reward is closed, this time without the argument, so gifts can be
  // claimed there.
  expect(openings.slice(2)).toEqual([['MonthGiftDialog']]);
  expect([dialog.isClose, screens.find('AlertDialog') !== undefined]).toEqual([true, true]);
  expect(line.heard.map(([what]) => what)).toContain('openMonthGift');
});

it('the month shows its great gifts apart, and who only looks claims nothing', async () => {
  // The month starts after the seven days of the first week, so day 14 of the list is its 7th and
  // is ready here.
  days(13);
  const preview = new MonthGiftDialog(true);
  preview.popup();
  const texts = preview.bigItemList.shownCells.map(
    ({ dayTxt, countTxt }) => `${dayTxt.text} ${countTxt.text}`,
  );
  // Day 14 of the month is day 21 of the list, and 100 * 21 gives the x2100.
  expect(texts).toEqual(['第7天 冰霜魔翼', '第14天 进化戒指x2100', '第21天 冰雪岛头像框', '第28天 天神套装']);
  tap(preview.bigItemList.shownCells[0]);
  preview.close();
  await step(500);
  const dialog = new MonthGiftDialog();
  dialog.popup();
  const [great] = dialog.bigItemList.shownCells;
  // The tap in the preview sent nothing although that day was ready. Great days are missing from
  // the small list, so its cell 6 is day 8 of the month, tomorrow's.
  expect([claims(), great.rewardBtn.visible, dialog.sixdayList.cellAt(6)?.tomorrowFlag.visible]).toEqual([
    [],
    true,
    true,
  ]);
  tap(great);
  line.answer({ Data: { Coin: 5 } });
  await step(50);
  expect([claims(), openings, great.clearImg.visible]).toEqual([[14], [['RewardDialog', { Coin: 5 }]], true]);
  opened()?.close();
  await step(500);
  expect(isShownOut(dialog)).toBe(true);
});

// Coins written after props win over them. A count of 0 is passed over, so Stone 3 stays the last
// thing, and the diamond picture changes above 500.
it.each([
  [{ Props: [{ PropID: 31, Change: 2 }], Coin: 9 }, /goldicon/, 'x9'],
  [{ Props: [{ PropID: 31, Change: 2 }] }, /prop\/31\./, 'x2'],
  [{ Props: [{ PropID: 8004, Change: 1 }] }, /ts101/, 'x1'],
  [{ Diamond: 500 }, /钻石/, 'x500'],
  [{ Diamond: 501 }, /diamondmore/, 'x501'],
  [{ Stone: 3, Diamond: 0 }, /gemicon/, 'x3'],
])('%j is shown by its last thing', (awards, icon, text) => {
  expect(giftLook(awards)).toEqual({ icon: expect.stringMatching(icon), text });
});
