import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { homeLevels } from '../../../content/tables/house';
import { props } from '../../../content/tables/props';
import { timeText } from '../../../server/rules/day';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { PropTypeEnum } from '../../../src/core/PbConst';
import { PropModule } from '../../../src/core/records/prop';
import type { Place } from '../../../src/engine/place';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { MyHouseView } from '../../../src/features/house/view/MyHouseView';
import { TestDis } from '../../../src/net/TestDis';
import { LOOKED_AROUND } from '../../../src/widgets/leadBack';
import { openLine } from '../../service/line';
import { whatCalls } from '../../support/child';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;
let tip: ReturnType<typeof vi.spyOn>;

const [ME, FRIEND] = [7, 9];

beforeEach(() => {
  line = openLine();
  tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  setScreens(
    standIns('HouseFunctionShow', 'GetWayDialog', 'ShopDialog', 'MarketAwardDialog', 'RewardDialog'),
  );
  GameData.userInfoModule = { accountId: ME, roleId: 102, extend: {} } as never;
  GameData.myspaceData = homeLevels;
  // Two each of what watering (30), mining (31) and hunting (32) use up, so tests about other
  // things don't run into the tip for a missing tool.
  GameData.propModuleList = [30, 31, 32].map((PropID) => new PropModule({ PropID, Total: 2 } as never));
});
afterEach(() => leaveGame(line));

/**
 * space replaces fields of the house and more replaces fields beside it. Both are spread last, so
 * an explicit undefined removes a default: { MoChong: undefined } gives a house without a pet.
 */
const houseOf = (AccountId: number, space: object = {}, more: object = {}) => ({
  Data: {
    MySpace: {
      HouseId: 2,
      Tree: { Level: 1, Exp: 150, TotalWaterNum: 15 },
      Mine: { Level: 1, RecNum: 0 },
      MoChong: { MoChongId: 3054 },
      ...space,
    },
    UserInfo: { AccountId, RealName: `${AccountId}`, Ce: 5, Level: 3, Exp: 1, RoleId: 102, Pets: [] },
    DressUp: {},
    StealInfo: [],
    ...more,
  },
});

/**
 * The name contains markup on purpose. It has to appear letter by letter in the log and must not
 * be read as formatting.
 */
const VISIT = { accountid: FRIEND, RealName: '<b>小红</b>', EventType: 2, CreateTime: '2026-03-05 09:07:00' };

/**
 * The answers are matched by path, so the order in which the view sends its two requests doesn't
 * matter.
 */
async function visit(space?: object, more?: object) {
  const view = new MyHouseView(ME);
  view.show();
  line.answer(houseOf(ME, space, more), 'MySpace.Info');
  line.answer({ Data: [VISIT] }, 'MySpace.EventLogs');
  await step(100);
  return view;
}

it('in the house of a friend the tree can be watered, and nothing else is touched', async () => {
  const view = await visit();
  const own = () => [view.mineBtn, view.huntBtn, view.msgBox, view.expSp].map(({ visible }) => visible);
  expect([own(), view.myHouseBtn.visible]).toEqual([[true, true, true, true], false]);
  expect(view.msgList.cellAt(0)?.msgTxt.runs.map(({ text }) => text)).toEqual([
    '<b>小红</b>',
    '来帮你浇水了',
  ]);
  tap(view.msgList.cellAt(0)?.visitBtn as never);
  // The own house is told once more before the friend's is there.
  line.answer(houseOf(ME), 'MySpace.Info');
  // An answer for the own house that arrives while the friend's is awaited must not switch the
  // page.
  expect(view.userName.text).toBe(`${ME}`);
  line.answer(houseOf(FRIEND), 'MySpace.Info');
  expect([own(), view.myHouseBtn.visible, view.userName.text]).toEqual([
    [false, false, false, false],
    true,
    `${FRIEND}`,
  ]);
  for (const landmark of [view.windHouse, view.tree, view.mineBox, view.moChongBox])
    landmark.emit('click', null as never);
  tap(view.waterBtn);
  await step(100);
  // Clicks on the four landmarks of a friend open nothing, and watering names the friend in
  // FriendId.
  expect([openings, line.sent('MySpace.Water')]).toEqual([[], [{ Path: 'MySpace.Water', FriendId: FRIEND }]]);
  tap(view.myHouseBtn);
  expect(line.sent().at(-1)).toEqual({ Path: 'MySpace.Info', AccountId: ME });
});

/**
 * Long past, so work in the mine that ends at this time is over.
 */
const OVER = '2020-01-01 00:00:00';
const StealInfo = [1, 2].map((day) => ({
  AccountId: ME,
  Day: `${day}`,
  LastDiamond: 20,
  StealFriendIds: [],
}));

it('a hand calls to what is ready, one after the other, and then back until more is ready', async () => {
  const view = await visit({ Mine: { Level: 1, RecNum: 0, AllowedRecTime: OVER } }, { StealInfo });
  // Follows the hand and returns the path of the latest request, which shows where the hand
  // pointed.
  const next = async () => {
    tap(whatCalls() as Place);
    await step(100);
    return line.sent().at(-1)?.Path;
  };
  expect(await next()).toBe('MySpace.RecMineAwards');
  line.answer({ Data: { RecNum: 0 } }, 'MySpace.RecMineAwards');
  await step(100);
  expect(await next()).toBe('MySpace.GetStealWords');
  // Nobody has learnt words yet.
  line.answer({ Data: [] }, 'MySpace.GetStealWords');
  await step(100);
  expect(await next()).toBe('MySpace.Mining');
  // The new round ends 10 seconds after the hand for leaving is due. That way both are seen one
  // after the other: first the way out, then, 11 seconds later, the ore.
  const AllowedRecTime = timeText(wallClock.now() + LOOKED_AROUND + 10_000);
  line.answer({ Data: { AllowedRecTime, RecNum: 1 } }, 'MySpace.Mining');
  await step(100);
  expect(whatCalls()).toBeUndefined();
  await step(LOOKED_AROUND);
  expect(isCalled(view.closeBtn)).toBe(true);
  await step(11_000);
  expect(await next()).toBe('MySpace.RecMineAwards');
});

it('a hand leads out of a house that does not answer', async () => {
  const view = new MyHouseView(ME);
  view.show();
  line.answer({ Code: 500, Msg: '网络繁忙' }, 'MySpace.Info');
  // Without an answer there is nothing to do in the house, and the hand has to offer the way out
  // or a new player would be stuck.
  await step(LOOKED_AROUND);
  tap(whatCalls() as Place);
  expect(view.isClose).toBe(true);
});

it('new hair is seen in the portrait, too', async () => {
  const view = await visit();
  // Kept before the change, because the skin is replaced when Dress_Change is heard.
  const before = view.photoFrame.skin;
  GameData.DressUp = { Hair: 9310 };
  TestDis.Emit('Dress_Change');
  expect([before, view.photoFrame.skin]).toEqual([
    expect.stringContaining('/102.'),
    expect.stringContaining('/102_9310.'),
  ]);
});

it('closing leads home, also from the house of a friend', async () => {
  const view = await visit();
  const island: number[] = [];
  TestDis.AddNotice('changeHouse', island, (id) => island.push(id));
  view.changeAccount(FRIEND);
  line.answer(houseOf(FRIEND), 'MySpace.Info');
  tap(view.closeBtn);
  // The island must be told the own id although the friend's house was the last one shown.
  expect(island).toEqual([ME]);
});

it('a tree grows with each can, and a refused one leaves the next free', async () => {
  const view = await visit();
  // Taps twice for each answer, so the four requests counted at the end also prove that the second
  // tap is ignored while the first is under way.
  const pour = async (answer: Record<string, unknown>) => {
    tap(view.waterBtn);
    tap(view.waterBtn);
    line.answer(answer, 'MySpace.Water');
    await step(5000);
    return [view.expTxt.text, view.tree.skin, view.fullTxt.visible];
  };
  const grown = (LevelUpState: number) => ({ Data: { UpExp: 10, LevelUpState, TotalWaterNum: 16 } });
  const small = 'img/house/tree_1.png';
  expect(await pour({ Code: 500, Msg: '本周浇水次数已用完' })).toEqual(['150/160', small, false]);
  // 10 more fill the bar from 150 to 160. The next can leaves it at 160/160 and not 170. Growth
  // comes with LevelUpState 1, which starts the next level at 0/300 with a new picture.
  expect(await pour(grown(0))).toEqual(['160/160', small, true]);
  expect(await pour(grown(0))).toEqual(['160/160', small, true]);
  expect(await pour(grown(1))).toEqual(['0/300', 'img/house/tree_2.png', false]);
  expect(line.sent('MySpace.Water')).toHaveLength(4);
});

it('a tree on its last level counts no more, also when it is watered', async () => {
  const view = await visit({ Tree: { Level: 5, Exp: 0, TotalWaterNum: 0 } });
  tap(view.waterBtn);
  line.answer({ Data: { UpExp: 10, LevelUpState: 0, TotalWaterNum: 1 } }, 'MySpace.Water');
  await step(5000);
  // On level 5 there is no next goal, so the text for the last level replaces the count and the
  // note for a full bar stays hidden.
  expect([view.expTxt.text, view.fullTxt.visible]).toEqual(['已满级', false]);
});

it('who lacks a tool sees the page of the house, and above it the way to more', async () => {
  GameData.propModuleList = [];
  GameData.PropInfo = props;
  const view = await visit();
  for (const button of [view.waterBtn, view.mineBtn, view.huntBtn]) {
    tap(button);
    await step(100);
    // The dialogs are closed before the next button is tapped, so each tool starts from the bare
    // page.
    for (const dialog of screens.dialogs) dialog.close();
  }
  expect(tip.mock.calls.flat()).toEqual([
    '浇水桶不够了：每周任务获得',
    '锄头不够了：每周任务获得',
    '派遣卡不够了：商城“其他”购买',
  ]);
  // The order matters: the page of the house opens first and the way to the tool after it, so the
  // latter lies on top. Further arguments of an opening are left out of the comparison.
  expect(openings.map(([name, page]) => [name, page])).toEqual(
    [30, 31, 32].flatMap((propId) => [
      ['HouseFunctionShow', 4],
      ['GetWayDialog', { propId }],
    ]),
  );
  // Nothing beyond the two opening requests was sent, so a missing tool is noticed before the
  // server is asked.
  expect(line.sent().map(({ Path }) => Path)).toEqual(['MySpace.Info', 'MySpace.EventLogs']);
});

it('ore is there when the day in the mine is over, and comes once', async () => {
  const whole = 1440 * 60_000;
  const view = await visit({
    Mine: { Level: 1, RecNum: 1, AllowedRecTime: timeText(wallClock.now() + whole / 4) },
  });
  // A quarter of the day is left, so the bar stands at three quarters, which is 99 wide. The check
  // allows less than 0.5 either way, as the clock moves on during the test.
  expect(view.mineExpMask.width).toBeCloseTo(99, 0);
  tap(view.mineBtn);
  expect(tip).toHaveBeenLastCalledWith('当前已处于开采状态');
  line.answer(houseOf(ME, { Mine: { Level: 1, RecNum: 1, AllowedRecTime: OVER } }), 'MySpace.Info');
  expect([view.mineTimeTxt.text, view.mineEndIcon.visible]).toEqual(['采矿完毕点击领取', true]);
  // The pickaxe takes it as well as the mine does.
  for (const part of [view.mineBtn, view.mineTimeTxt]) tap(part.toStage(5, 5));
  const Props = [{ PropID: 41, PropName: '紫晶碎片', Change: 3, Total: 3 }];
  line.answer({ Data: { RecNum: 2, Props, AddStoneNum: 200 } }, 'MySpace.RecMineAwards');
  await step(100);
  expect(openings).toEqual([['MarketAwardDialog', { propId: 41, propName: '紫晶碎片' }, 3]]);
  // The answer raises RecNum from 1 to 2, which uses up the week's rounds for a mine on level 1.
  expect([view.mineTimeTxt.text, line.sent('MySpace.RecMineAwards').length]).toEqual([
    '本周采矿次数已用完',
    1,
  ]);
});

it('sends the magic pet on a hunt, and shows once what it brings', async () => {
  const finds = { Coin: 120 };
  const view = await visit({}, { MoChongAwards: finds });
  // The finds come with the house itself, so they are shown on arrival without a tap.
  expect(openings).toEqual([['RewardDialog', finds, 'img/main/mochongTitle.png']]);
  for (const screen of screens.dialogs) screen.close();
  const hunt = async (answer: Record<string, unknown>) => {
    tap(view.huntBtn);
    tap(view.huntBtn);
    line.answer(answer, 'MySpace.Hunt');
    await step(100);
    return view.huntTip.visible;
  };
  // The two hunts run one after the other, since the second await starts after the first has
  // ended. The refused one leaves the button usable and the accepted one shows the note.
  expect([await hunt({ Code: 500, Msg: '魔宠还在寻宝' }), await hunt({ Data: {} })]).toEqual([false, true]);
  expect(line.sent('MySpace.Hunt')).toHaveLength(2);
  line.answer(houseOf(ME, { MoChong: undefined }), 'MySpace.Info');
  tap(view.huntBtn);
  // The house without a pet also takes away the note of the hunt that was under way.
  expect([tip.mock.lastCall, view.huntTip.visible]).toEqual([['还没有魔宠哦~'], false]);
  // One that was bought still has to move in.
  GameData.propModuleList?.push(
    new PropModule({ PropID: 3000, Total: 1, ModuleId: PropTypeEnum.MoChong } as never),
  );
  tap(view.huntBtn);
  await step(100);
  // With a pet in the bag the tap no longer ends in a tip but leads to the pet's tab, where it can
  // be chosen.
  expect(openings.at(-1)?.slice(0, 2)).toEqual(['HouseFunctionShow', 4]);
});
