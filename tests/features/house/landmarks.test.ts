/*
 * Checks the dialog with the tabs for city, mine, tree and magic pet, in the own house and in a
 * friend's. Each test puts a house into GameData, opens a tab and reads the cells that are shown.
 * Upgrades go out on the line and change GameData once they are answered, after which the open
 * dialog has to show the new level. Tabs are opened by numbers from 1, whereas the cells of the
 * tab list count from 0.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { homeLevels, magicPets } from '../../../content/tables/house';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { ModuleFactory } from '../../../src/core/ModuleFactory';
import { PropTypeEnum } from '../../../src/core/PbConst';
import type { House, Space } from '../../../src/core/serverRecords';
import type { Place } from '../../../src/engine/place';
import { screens } from '../../../src/engine/stack';
import { HouseFunctionShow } from '../../../src/features/house/landmarks/HouseFunctionShow';
import { goTo } from '../../../src/widgets/goTo';
import { LOOKED_AROUND } from '../../../src/widgets/leadBack';
import { openLine } from '../../service/line';
import { whatCalls } from '../../support/child';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';

let line: ReturnType<typeof openLine>;

/**
 * levels holds city, mine and tree in this order. The one number done serves both as the mine's
 * count and as the tree's, so a test should look at just one of them. Without a pet id the house
 * has no MoChong.
 */
const space = (levels: number[], done: number, MoChongId?: number): Space => ({
  HouseId: levels[0],
  Mine: { Level: levels[1], RecNum: 0, TotalRecNum: done },
  Tree: { Level: levels[2], Exp: 0, TotalWaterNum: done },
  MoChong: MoChongId ? { MoChongId } : undefined,
});

beforeEach(() => {
  line = openLine();
  // Tips are collected on the line instead of being shown, so tests can compare them in their
  // order. The void drops the number that push returns.
  vi.spyOn(Tool, 'tip').mockImplementation((text) => void line.tips.push(text));
  GameData.myspaceData = homeLevels;
  GameData.MoChongData = magicPets;
  // Later tests count on these values: the city, level 3, can be upgraded with 40,000 coins, and
  // level 22 with role level 3 falls short of a pet's second growth.
  GameData.userInfoModule = { accountId: 7, coin: 40_000 } as never;
  GameData.accountInfoModule = { level: 22, roleLevel: 3 } as never;
  GameData.propModuleList = [];
  GameData.MySpace = space([3, 2, 4], 0);
});
afterEach(() => leaveGame(line));

const houseOf = (AccountId: number, MySpace: Space) => ({ MySpace, UserInfo: { AccountId } }) as House;

async function open(tab: number, house?: House) {
  const dialog = new HouseFunctionShow(tab, house);
  dialog.popup();
  await step(500);
  return dialog;
}

/**
 * Reduces the dialog to what a player reads. A fact gets ' > ' and the later value when there is
 * one, and a goal counts as reached when its picture ends in '_s.png'. The price is the text for
 * the last level if that is visible, otherwise the price on a usable button, otherwise false.
 */
const look = ({ factList, goalList, tagTxt, topTxt, upBtn, upPrice }: HouseFunctionShow) => ({
  facts: factList.shownCells.map(
    ({ factTxt, laterTxt }) => `${factTxt.text}${laterTxt.text && ` > ${laterTxt.text}`}`,
  ),
  goals: goalList.shownCells.map(({ goalTxt, checkImg }) => [goalTxt.text, checkImg.skin.endsWith('_s.png')]),
  tag: tagTxt.text,
  price: topTxt.visible ? topTxt.text : upBtn.visible && !upBtn.disabled && upPrice.text,
});

// The mine has a price although 200000 is more than the 40,000 coins at hand, so a lack of coins
// doesn't disable the button. The tree starts on level 2 and two taps lead to level 4. Its facts
// set 30 against 50, and there is no price, because a level looked at in advance can't be bought.
it.each([
  [
    'a city on its last level',
    1,
    space([5, 1, 1], 0),
    0,
    {
      facts: ['主城 5 级', '体力值上限：70', '精灵最高形态：5'],
      goals: [['角色等级：30', false]],
      tag: '现在',
      price: '已满级',
    },
  ],
  [
    'a mine that may grow',
    2,
    space([4, 3, 1], 20),
    0,
    {
      facts: ['矿山 3 级', '每周采矿次数：3', '采矿所需时长：24小时', '每次产出矿石:300'],
      goals: [
        ['单词主城4级', true],
        ['采矿次数：20/15', true],
      ],
      tag: '现在',
      price: '200000',
    },
  ],
  [
    'a tree two levels on',
    3,
    space([3, 1, 2], 8),
    2,
    {
      facts: ['钻石树 4 级', '每日产出次数:1 > 1', '帮好友浇水次数:2 > 4', '每次产出钻石:30 > 50'],
      goals: [
        ['单词主城5级', false],
        ['浇水次数：8/60', false],
      ],
      tag: '以后',
      price: false,
    },
  ],
])('%s is told of', async (_, tab, own, steps, expected) => {
  GameData.MySpace = own;
  const dialog = await open(tab);
  for (let i = 0; i < steps; i++) tap(dialog.nextArrow);
  expect(look(dialog)).toEqual(expected);
});

it('who is sent to the mine by a task is called to the work, not to what costs', async () => {
  // goTo opens the dialog through the table of screens, so the real class has to be entered there.
  setScreens({ HouseFunctionShow: { load: async () => HouseFunctionShow } });
  await goTo('mine');
  await step(500);
  tap(whatCalls() as Place);
  await step(500);
  // Following the hand closed the dialog and sent no upgrade.
  expect([line.sent(), screens.screens]).toEqual([[], []]);
});

it('who has looked around is led back, also from the magic pet, unless there is one to choose', async () => {
  // own is declared further down as a const. That works because test bodies run after the whole
  // module has been evaluated.
  own(3000);
  const dialog = await open(1);
  tap(dialog.tabList.shownCells[3]);
  const called = () => [isCalled(dialog.petList.cellAt(0)), isCalled(dialog.closeBtn)];
  // While a pet can be chosen the hand points to it, not to the way out. Once it has moved in, the
  // hand is gone until the time in LOOKED_AROUND has passed.
  expect(called()).toEqual([true, false]);
  tap(whatCalls() as Place);
  line.answer({ Data: { PropId: 3000, Switch: {} } }, 'Prop.Use');
  await step(100);
  expect(called()).toEqual([false, false]);
  await step(LOOKED_AROUND);
  tap(whatCalls() as Place);
  await step(500);
  expect(screens.screens).toEqual([]);
});

it('looks ahead up to the last level, and back to its own', async () => {
  const dialog = await open(3);
  const level = () => dialog.factList.shownCells[0].factTxt.text;
  // The tree starts on level 4 of 5. The first tap back and the second tap forward hit the two
  // ends and must change nothing.
  const seen = [dialog.preArrow, dialog.nextArrow, dialog.nextArrow, dialog.preArrow, dialog.preArrow].map(
    (arrow) => {
      tap(arrow);
      return level();
    },
  );
  expect(seen).toEqual(['钻石树 4 级', '钻石树 5 级', '钻石树 5 级', '钻石树 4 级', '钻石树 4 级']);
});

it('is upgraded once however often it is tapped, and then asks for the next level', async () => {
  GameData.MySpace = space([3, 2, 4], 6);
  const dialog = await open(2);
  tap(dialog.upBtn);
  // The way over another tab doesn't free the button.
  tap(dialog.tabList.shownCells[0]);
  tap(dialog.tabList.shownCells[1]);
  tap(dialog.upBtn);
  line.answer({ Code: 500, Msg: '金币不足' });
  await step(100);
  // One request for two taps, even with a change of tabs between them. The refusal brings its
  // message and makes the button usable again at the old price.
  expect([line.sent(), line.tips, look(dialog).price]).toEqual([
    [{ Path: 'MySpace.MineUp' }],
    ['金币不足'],
    '150000',
  ]);
  tap(dialog.upBtn);
  line.answer({});
  await step(100);
  expect(line.tips.at(-1)).toBe('矿山升级成功!');
  // The upgrade uses up the count: 6 rounds in the mine become 0, so the next level starts from
  // 0/15.
  expect(GameData.MySpace.Mine).toMatchObject({ Level: 3, TotalRecNum: 0 });
  expect(look(dialog)).toMatchObject({
    facts: expect.arrayContaining(['矿山 3 级']),
    goals: [
      ['单词主城4级', false],
      ['采矿次数：0/15', false],
    ],
    price: '200000',
  });
});

it('tells everybody that the city has grown', async () => {
  const dialog = await open(1);
  tap(dialog.upBtn);
  line.answer({});
  await step(100);
  // Other parts of the game learn of the new city through this event, so changing GameData alone
  // would not do.
  expect(line.heard).toContainEqual(['MySpace_HouseUp', expect.anything()]);
  expect([GameData.MySpace.HouseId, look(dialog).facts[0]]).toEqual([4, '主城 4 级']);
});

it('asks for the price of the next level when one that was paid before it was opened arrives', async () => {
  GameData.MySpace = space([1, 1, 1], 99);
  const first = await open(1);
  tap(first.upBtn);
  // The answer is still outstanding when the dialog that paid is closed. It has to reach the
  // second dialog, which was opened on the old level.
  first.close();
  const dialog = await open(1);
  const { price } = look(dialog);
  line.answer({});
  await step(100);
  expect(look(dialog)).toMatchObject({ facts: expect.arrayContaining(['主城 2 级']) });
  // The old price was read before the answer came in. If it stayed, the button would ask for level
  // 2 again.
  expect(look(dialog).price).not.toBe(price);
});

it("a friend's house is only there to look at", async () => {
  const dialog = await open(1, houseOf(9, space([1, 1, 1], 0, 3255)));
  const { preArrow, nextArrow, upBtn, coinsBox, lvupBtn, ownedBox, petBox, tabList } = dialog;
  // The friend's city is on level 1 and the own one on level 3, so this text shows which of the
  // two houses was taken.
  expect(look(dialog).facts[0]).toBe('主城 1 级');
  expect([preArrow, nextArrow, upBtn, coinsBox].filter(({ visible }) => visible)).toEqual([]);
  tap(tabList.shownCells[3]);
  expect([petBox.visible, lvupBtn.visible, ownedBox.visible]).toEqual([true, false, false]);
});

it('the own house is shown where none is at hand', async () => {
  const dialog = await open(1);
  expect([dialog.mySpace, look(dialog).facts[0]]).toEqual([GameData.MySpace, '主城 3 级']);
});

it('a house without a magic pet says so, and stays on its page', async () => {
  const dialog = await open(4);
  tap(dialog.tabList.shownCells[2]);
  tap(dialog.tabList.shownCells[3]);
  // Opening on the pet's tab gives the first tip and tapping that tab gives the second. The tap
  // leaves the tree's page as it was.
  expect(line.tips).toEqual(['你还没有魔宠', '你还没有魔宠']);
  expect([dialog.petBox.visible, dialog.titleTxt.text]).toEqual([false, '钻石树']);
});

/**
 * Puts one piece of each id into the bag. They are marked as MoChong, since the dialog has to tell
 * pets from other props.
 */
const own = (...ids: number[]) => {
  GameData.propModuleList = ModuleFactory.getProps(
    ids.map((PropID) => ({ PropID, Total: 1, ModuleId: PropTypeEnum.MoChong })),
  );
};

it('a magic pet that was bought moves into a house without one', async () => {
  own(3000, 3052);
  const dialog = await open(4);
  expect([line.tips, dialog.petList.length]).toEqual([[], 2]);
  tap(dialog.petList.shownCells[1]);
  line.answer({ Data: { PropId: 3052, Switch: {} } });
  await step(100);
  expect([GameData.MySpace.MoChong?.MoChongId, dialog.titleTxt.text]).toEqual([3052, '魔宠进阶']);
  // From now on there are its forms, which can't be chosen.
  tap(dialog.petList.shownCells[1]);
  // The same cell now stands for a form of the pet, so the second tap must not send another
  // Prop.Use.
  expect(line.sent()).toEqual([{ Path: 'Prop.Use', PropId: 3052 }]);
});

it('a magic pet grows when all is there that it takes', async () => {
  GameData.MySpace = space([3, 2, 4], 0, 3052);
  own(3052);
  const dialog = await open(4);
  const forms = () => dialog.petList.shownCells.map(({ petName, icon }) => [petName.text, icon.gray]);
  // Forms not yet reached are grey. With one pet owned there is nothing to switch to, and the box
  // for it stays hidden.
  expect([forms(), dialog.ownedBox.visible]).toEqual([
    [
      ['鸟儿仔', false],
      ['猫鹦鹉', true],
      ['眼罩鹦鹉', true],
    ],
    false,
  ]);
  tap(dialog.lvupBtn);
  tap(dialog.lvupBtn);
  line.answer({});
  await step(100);
  expect(line.sent()).toEqual([{ Path: 'Prop.Upgrade', PropId: 3052 }]);
  expect(line.heard).toContainEqual(['Mochong_Change', 3152]);
  // After growing from 3052 to 3152, the list begins with the form just reached. The next step
  // lacks level (22 of 30), role level (3 of 4) and coins (50000 needed), so the following tap
  // ends in a tip and no request.
  expect([forms()[0], dialog.needLevelTxt.text, dialog.riskLevelTxt.text, dialog.needGoldTxt.text]).toEqual([
    ['猫鹦鹉', false],
    '22/30',
    '3/4',
    '消耗：50000',
  ]);
  tap(dialog.lvupBtn);
  expect([line.sent().length, line.tips.at(-1)]).toEqual([1, '不满足升级条件']);
});

it('a magic pet grows up to its last form, without a pause between', async () => {
  GameData.MySpace = space([3, 2, 4], 0, 3052);
  // The coins must last for both growths, and the second alone takes 50000.
  GameData.userInfoModule.coin = 90_000;
  GameData.accountInfoModule = { level: 60, roleLevel: 7 } as never;
  own(3052);
  const dialog = await open(4);
  for (let grown = 0; grown < 2; grown++) {
    expect([dialog.nextFormBox.visible, dialog.lastFormTxt.visible]).toEqual([true, false]);
    tap(dialog.lvupBtn);
    line.answer({});
    await step(500);
  }
  // The second request has to name the form reached by the first. An id kept from the opening
  // would send 3052 twice.
  expect(line.sent().map(({ PropId }) => PropId)).toEqual([3052, 3152]);
  expect([dialog.nextFormBox.visible, dialog.lastFormTxt.visible]).toEqual([false, true]);
});

it('another magic pet moves in', async () => {
  GameData.MySpace = space([3, 2, 4], 0, 3255);
  own(3255, 3000);
  const dialog = await open(4);
  // This cell is the pet that already lives here, so the tap sends nothing. The two taps on the
  // other one give a single request.
  tap(dialog.ownedList.shownCells[0]);
  tap(dialog.ownedList.shownCells[1]);
  tap(dialog.ownedList.shownCells[1]);
  line.answer({ Data: { PropId: 3000, Switch: {} } });
  await step(100);
  expect(line.sent()).toEqual([{ Path: 'Prop.Use', PropId: 3000 }]);
  expect([dialog.petList.shownCells[0].petName.text, line.tips.at(-1)]).toEqual(['蘑菇仔', '魔宠切换成功!']);
});
