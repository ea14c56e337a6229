/*
 * Checks the player's space within the hub: mine, tree, visits to friends, and the bubbles of
 * diamonds that open by answering words. A test changes the server's answer for the space, mostly
 * through show or wakeUp, and the hub fetches it anew; single messages then change parts of what
 * is shown. Times are written with timeText from the clock of the test, so countdowns are exact to
 * the second or so. Many tests press twice in a row to make sure that a request goes out once.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { homeLevels } from '../../../content/tables/house';
import { timeText } from '../../../server/rules/day';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { PropEnum } from '../../../src/core/PbConst';
import { Goal } from '../../../src/core/rules/weekGoals';
import type { GameNode } from '../../../src/engine/node';
import { PointerEvent } from '../../../src/engine/pointer';
import { screens } from '../../../src/engine/stack';
import type { Label } from '../../../src/engine/text/label';
import { wallClock } from '../../../src/engine/time/clock';
import { MyHouseView } from '../../../src/features/house/view/MyHouseView';
import type { NewMainScene } from '../../../src/features/hub/NewMainScene';
import { upgradeOf } from '../../../src/features/hub/space/landmarks';
import { TaskDialog } from '../../../src/features/tasks/TaskDialog';
import { SkeletonBox } from '../../../src/figures/SkeletonBox';
import { TestDis } from '../../../src/net/TestDis';
import { LOOKED_AROUND } from '../../../src/widgets/leadBack';
import type { MeanModeView } from '../../../src/widgets/MeanModeView';
import { hearSounds, step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';
import { comeHome, leave, logIn, NOW } from './home';
import { sent, server, tell, tip } from './server';

useFiles({ 'json/myspace_conf.json': homeLevels });
hearSounds();

afterEach(async () => {
  await leave();
  tip.mockClear();
});

/**
 * Hands the click straight to the node, whatever lies above it on the stage. Tests that care about
 * what a finger would really hit use tap instead.
 */
const click = (node: GameNode) => node.emit('click', new PointerEvent(node, 0, 0, 0));

/** The player's own space, or that of account 9, with these parts changed. */
async function show({
  owner = 7,
  ...parts
}: {
  owner?: number;
  HouseId?: number;
  Mine?: object;
  Tree?: object;
  StealInfo?: object[];
}) {
  // The changed copy becomes the new answer, so changes add up from one call to the next within a
  // test. StealInfo is the exception: it lies beside MySpace and is empty again unless it is
  // given.
  const { Data } = structuredClone(server['MySpace.Info']) as { Data: Record<string, object> };
  const { StealInfo = [], ...space } = parts;
  // Replaces whole parts: a Mine passed here keeps none of the former fields.
  Object.assign(Data.MySpace, space);
  Object.assign(Data.UserInfo, { AccountId: owner });
  server['MySpace.Info'] = { Data: { ...Data, StealInfo } };
  // The hub asks for the space of this owner on the event, and the 100 ms leave room for the
  // answer.
  TestDis.Emit('changeHouse', owner);
  await step(100);
}

// Leaving level 2 takes 6 minings, a house of level 3 and 150,000 coins. The second case lacks the
// house and the third a single coin. Level 5 has no next level, so there is no count and no price.
it.each([
  { level: 2, done: 6, house: 3, coins: 200_000, shown: ['6/6', '3/3', 150_000, true] },
  { level: 2, done: 6, house: 2, coins: 200_000, shown: ['6/6', '2/3', 150_000, false] },
  { level: 2, done: 6, house: 3, coins: 149_999, shown: ['6/6', '3/3', 150_000, false] },
  { level: 5, done: 90, house: 4, coins: 900_000, shown: ['--', '4/5', undefined, false] },
])(
  'a mine of level $level after $done minings, house $house, $coins coins',
  ({ level, done, house, coins, shown }) => {
    GameData.accountInfoModule = { level: 20 } as never;
    GameData.userInfoModule = { coin: coins } as never;
    const space = {
      HouseId: house,
      Mine: { Level: level, RecNum: 0, TotalRecNum: done },
      Tree: { Level: 1, Exp: 0, TotalWaterNum: 0 },
    };
    const upgrade = upgradeOf(homeLevels.MineConfigList, level, 'minings', space);
    expect([upgrade.done.text, upgrade.house.text, upgrade.price, upgrade.possible]).toEqual(shown);
  },
);

it('mines, calls at the end, pays once, and can begin again', async () => {
  const hub = await comeHome();
  const says = () => hub.mineTimeTxt.text;
  expect(says()).toBe('未开始采矿');
  // The end is given as a time, not as a duration, and the label counts down to it.
  const end = timeText(wallClock.now() + 3000);
  server['MySpace.Mining'] = { Data: { AllowedRecTime: end, RecNum: 1, TotalRecNum: 0 } };
  click(hub.mineCollectBtn);
  await step(100);
  // 100 ms of the 3 s are gone, so the label may read 3 or 2 seconds, depending on how it rounds.
  expect(says()).toMatch(/^距采矿结束：00时00分0[23]秒$/);
  click(hub.mineCollectBtn);
  expect(tip).toHaveBeenLastCalledWith('当前已处于开采状态');
  await step(4000);
  expect([says(), hub.mineEndIcon.visible]).toEqual(['采矿完毕点击领取', true]);

  server['MySpace.RecMineAwards'] = { Data: { AddStoneNum: 200, RecNum: 1, TotalRecNum: 1 } };
  // The signs that call are beside the mine.
  tap(hub.mineTimeTxt.toStage(0, 10));
  tap(hub.mineTimeTxt.toStage(0, 10));
  await step(100);
  // Two taps in a row have claimed once. The mine is then idle, as before the first mining.
  expect([says(), hub.mineEndIcon.visible, sent('MySpace.RecMineAwards').length]).toEqual([
    '未开始采矿',
    false,
    1,
  ]);
  expect(screens.find('RewardDialog')).toBeDefined();
  click(hub.mineCollectBtn);
  // One request from the start and one from now; the click while the mine was at work has sent
  // none.
  expect(sent('MySpace.Mining')).toHaveLength(2);
});

it.each([-2, 2])(
  'a mine ends by the time of its server, by which the device is %i days off',
  async (days) => {
    // With 2 days the server is behind the device, with -2 ahead of it. Measured by the device's
    // own clock, the mine would be over long ago or busy for two more days instead of one minute.
    const serverTime = NOW - days * 86_400_000;
    const hub = await comeHome({ login: { ServerTime: new Date(serverTime).toISOString() } });
    const Mine = { Level: 1, RecNum: 1, AllowedRecTime: timeText(serverTime + 60_000) };
    await show({ Mine });
    expect(hub.mineTimeTxt.text).toMatch(/^距采矿结束：00时00分/);
    await step(60_000);
    expect(hub.mineTimeTxt.text).toBe('采矿完毕点击领取');
  },
);

it('a guest sees what a friend has, helps with the tree, and finds the way home', async () => {
  const hub = await comeHome();
  const bars = () => [hub.selfBox, hub.bottomSp, hub.goHomeBtn].map(({ visible }) => visible);
  const over = timeText(wallClock.now() - 1000);
  await show({ owner: 9, Mine: { Level: 2, RecNum: 1, AllowedRecTime: over } });
  // A guest reads that the mining is over, without the call to collect it, and clicking on the
  // mine opens its box but asks nothing of the server.
  expect([bars(), hub.mineTimeTxt.text]).toEqual([[false, false, true], '采矿完毕']);
  expect(hub.mineEndIcon.visible).toBe(true);
  click(hub.mineArea);
  click(hub.mineCollectBtn);
  expect(hub.mineNextBox.visible).toBe(false);
  expect([hub.mineMsgBox.visible, sent('MySpace.Mining'), sent('MySpace.RecMineAwards')]).toEqual([
    true,
    [],
    [],
  ]);

  server['MySpace.Water'] = { Code: 500, Msg: '水壶不足' };
  click(hub.waterBtn);
  click(hub.waterBtn);
  await step(100);
  // Two clicks, one request, and it names the friend whose tree it is. The refusal reaches the
  // guest as a tip.
  expect(sent('MySpace.Water')).toEqual([{ Path: 'MySpace.Water', FriendId: 9 }]);
  expect(tip).toHaveBeenLastCalledWith('水壶不足');

  // After this time in a friend's space the button for the way home begins to call.
  await step(LOOKED_AROUND);
  expect(isCalled(hub.goHomeBtn)).toBe(true);
  const ofFriend = server['MySpace.Info'];
  server['MySpace.Info'] = { Code: 500, Msg: '网络繁忙' };
  click(hub.goHomeBtn);
  await step(100);
  // The way home was refused, so the hub must go on showing the friend's space with its button
  // home, instead of a mixture of both.
  expect(bars()).toEqual([false, false, true]);
  server['MySpace.Info'] = ofFriend;
  const later = timeText(wallClock.now() + 60_000);
  await show({ owner: 7, Mine: { Level: 1, RecNum: 1, AllowedRecTime: later } });
  // The friend's finished mine showed its sign; the player's own is still at work, so the sign
  // must go with the change of space.
  expect([bars(), hub.mineEndIcon.visible]).toEqual([[true, true, false], false]);
  // With the next friend there is time again.
  await show({ owner: 9 });
  expect(isCalled(hub.goHomeBtn)).toBe(false);
});

it.each(['the hub', 'the tasks'])('leads from %s to the mine, with its menu behind', async (from) => {
  setScreens(standIns('HouseFunctionShow'));
  const task = { Id: Goal.Mining, Curr: 0, Total: 2, Finish: 0, Take: 0 };
  const hub = await comeHome({ login: { WeekTask: { Tasks: { [Goal.Mining]: task }, Boxs: {} } } });
  const tasks = new TaskDialog();
  if (from === 'the tasks') tasks.popup();
  // Both ways must end alike: the hub's own task button, and the button in the first row of the
  // task dialog, which is popped up in that case only.
  tap(from === 'the hub' ? hub.doTaskBtn : tasks.taskList.shownCells[0].btn);
  await step(500);
  expect([openings, hub.mineMsgBox.visible]).toEqual([[['HouseFunctionShow', 2, undefined, 'leave']], true]);
});

it('offers no mining while the mine is at work', async () => {
  const tasks = [Goal.Mining, Goal.Watering].map((Id) => [Id, { Id, Curr: 0, Total: 2, Finish: 0, Take: 0 }]);
  const hub = await comeHome({ login: { WeekTask: { Tasks: Object.fromEntries(tasks), Boxs: {} } } });
  // Kept before the mine starts, to compare. Both tasks are open throughout; just the state of the
  // mine moves the offer from mining to watering.
  const offered = [hub.taskTitleTxt.text];
  await show({ owner: 7, Mine: { Level: 1, RecNum: 1, AllowedRecTime: timeText(wallClock.now() + 60_000) } });
  expect([...offered, hub.taskTitleTxt.text]).toEqual(['本周采矿次数', '本周浇树次数']);
});

it('work is grey until its tool is there', async () => {
  const hub = await comeHome();
  click(hub.treeArea);
  const shown = () => [hub.waterBtn.gray, hub.moreCansBtn.visible, hub.cansTxt.text];
  expect(shown()).toEqual([true, true, 'x0']);
  // The message about the watering cans must reach the menu while it is open, with no new request
  // for the space.
  tell('Prop.Change', { ChangeProps: [{ PropID: PropEnum.WateringCan, Total: 2, Change: 2 }] });
  expect(shown()).toEqual([false, false, 'x2']);
});

// The tree is full in all four cases. Watering still makes sense in one: the player's own tree,
// too few coins to let it grow, and a weekly task not yet finished. With the coins, with the task
// done or at a friend's, the button is grey.
it.each([
  { whose: 'their own', owner: 7, coin: 900_000, done: 0, grey: true },
  { whose: 'their own', owner: 7, coin: 0, done: 0, grey: false },
  { whose: 'their own', owner: 7, coin: 0, done: 1, grey: true },
  { whose: "a friend's", owner: 9, coin: 0, done: 0, grey: true },
])('water for $whose full tree, coins $coin, task $done: grey $grey', async ({ owner, coin, done, grey }) => {
  const Tasks = { [Goal.Watering]: { Id: Goal.Watering, Curr: 0, Total: 2, Finish: done, Take: 0 } };
  const hub = await comeHome({ login: { WeekTask: { Tasks, Boxs: {} } } });
  tell('Prop.Change', { ChangeProps: [{ PropID: PropEnum.WateringCan, Total: 2, Change: 2 }] });
  GameData.myspaceData = homeLevels;
  GameData.userInfoModule.coin = coin;
  await show({ owner, HouseId: 5, Tree: { Level: 1, Exp: 0, TotalWaterNum: 500 } });
  TestDis.Emit('ShowTreeMenu');
  const { waterBtn, waterTxt } = hub;
  expect([waterBtn.gray, waterTxt.text.includes('满'), isCalled(waterBtn)]).toEqual([grey, grey, !grey]);
  click(waterBtn);
  // The first click is enough to end the call.
  expect(isCalled(waterBtn)).toBe(false);
});

it('a tree that grows while it is watered can be watered again', async () => {
  const hub = await comeHome();
  server['MySpace.Water'] = { Data: { TotalWaterNum: 5 } };
  // The can goes on pouring.
  const play = vi.spyOn(SkeletonBox.prototype, 'changeAni').mockImplementation(() => {});
  click(hub.waterBtn);
  await step(100);
  tell('MySpace.TreeUp');
  click(hub.waterBtn);
  // Restored before the checks, so that a failing one does not leave the change to later tests.
  play.mockRestore();
  // The growth has to put the can away by itself. If it waited for the end of the pouring, the
  // second click would send nothing.
  expect([hub.treeLvTxt.text, hub.kattleBox.visible]).toEqual(['钻石树 2 级', false]);
  expect(sent('MySpace.Water')).toHaveLength(2);
  // The space was shown anew before this answer came again.
  tell('MySpace.TreeUp', { Level: 2 });
  // The message before named no level and raised the tree from 1 to 2. This one names level 2,
  // which the tree has already, and must not raise it once more.
  expect(hub.treeLvTxt.text).toBe('钻石树 2 级');
});

it.each([
  ['MySpace.Mining', 'mineArea', 'mineCollectBtn'],
  ['MySpace.MineUp', 'mineArea', 'mineUpBtn'],
  ['MySpace.TreeUp', 'treeArea', 'treeUpBtn'],
] as const)('%s is asked for once until its answer is there', async (path, area, button) => {
  const hub = await comeHome();
  // Levels, coins, house, two minings and five waterings are all provided, so that the buttons are
  // not held back for want of something.
  GameData.myspaceData = homeLevels;
  tell('Money.Change', { Data: { TotalCoin: 1_000_000, TotalDiamond: 0 } });
  const Mine = { Level: 1, RecNum: 0, TotalRecNum: 2 };
  await show({ HouseId: 2, Mine, Tree: { Level: 1, TotalWaterNum: 5 } });
  const press = () => {
    // The menu closes with each tap.
    click(hub[area]);
    tap(hub[button]);
  };
  server[path] = { Code: 500, Msg: '网络繁忙' };
  // Both presses happen before the answer, which comes no earlier than the next microtask. The
  // second must send nothing, and once the refusal is there the third must go out: a failed
  // request may not block the button.
  press();
  press();
  expect(sent(path)).toHaveLength(1);
  await step(100);
  press();
  expect(sent(path)).toHaveLength(2);
});

/**
 * Day tells the bubbles apart, so it is made from the amount. A bubble with 0 left is not shown.
 */
const bubble = (LastDiamond: number) => ({
  AccountId: 7,
  Day: `day ${LastDiamond}`,
  LastDiamond,
  StealFriendIds: [],
});

/**
 * Lets a test find the right meaning from the word alone.
 */
const meaningOf = (word: string) => `${word}的意思`;

/** Picks the right meaning, or a wrong one first. */
async function answer(hub: NewMainScene, right = true) {
  const panel = hub.child<MeanModeView>('MeanModeView');
  const { text } = panel?.wordTxt ?? { text: '' };
  const cells = panel?.answerList.shownCells ?? [];
  // A cell is right when its text is the meaning of the word on the panel. For a wrong answer
  // another cell is clicked first, and the right one directly after it.
  const isRight = ({ optionTxt }: (typeof cells)[number]) => optionTxt.text === meaningOf(text);
  if (!right) click(cells.find((cell) => !isRight(cell)) as GameNode);
  click(cells.find(isRight) as GameNode);
  await step(600);
  return [text, cells.length];
}

it('opens a bubble for words that were all answered right, the wrong one again at the end', async () => {
  const hub = await comeHome();
  await show({ StealInfo: [bubble(5), bubble(0), bubble(8)] });
  const shown = () => hub.bubbleBox.children.map(({ visible }) => visible).slice(0, 3);
  // The empty bubble in the middle is hidden but keeps its place, so the third is still child 2
  // when it is clicked.
  expect(shown()).toEqual([true, false, true]);
  const words = ['cat', 'dog'].map((Word) => ({ Word, Cn: meaningOf(Word) }));
  server['MySpace.GetStealWords'] = { Data: words };
  server['MySpace.RecStealAward'] = { Data: { Awards: { Diamond: 8 }, Steal: { LastDiamond: 0 } } };
  click(hub.bubbleBox.children[2]);
  await step(700);
  expect(await answer(hub, false)).toEqual(['cat', 2]);
  expect((await answer(hub))[0]).toBe('dog');
  // Both words have been seen, but cat was wrong at first and has to come again, so no reward may
  // be asked for yet.
  expect(sent('MySpace.RecStealAward')).toEqual([]);
  expect((await answer(hub))[0]).toBe('cat');
  await step(600);
  // cat counts as an error although it was right in the end; dog was right at once. The request
  // names the bubble by its day.
  expect(sent('MySpace.RecStealAward')).toEqual([
    { Path: 'MySpace.RecStealAward', FriendId: 7, Day: 'day 8', ErrorWords: ['cat'], RightWords: ['dog'] },
  ]);
  expect([shown(), hub.operateMask.visible]).toEqual([[true, false, false], false]);
});

it('shows what a friend has left in a bubble as soon as they took their share', async () => {
  const hub = await comeHome();
  await show({ StealInfo: [bubble(5), bubble(8)] });
  // Same Day as the second bubble, with 6 left instead of 8. The first bubble must keep its 5.
  tell('MySpace.Picked', { Data: { ...bubble(8), LastDiamond: 6 } });
  const left = hub.bubbleBox.children.slice(0, 2).map((each) => each.child<Label>('remainTxt')?.text);
  expect(left).toEqual(['5', '6']);
});

/** A day later the server greets the player anew, and tells of these bubbles when it is asked. */
async function wakeUp(...StealInfo: object[]) {
  const { Data } = server['MySpace.Info'] as { Data: object };
  server['MySpace.Info'] = { Data: { ...Data, StealInfo } };
  // The clock moves before the login, which sends the new time as that of the server.
  wallClock.setNow(wallClock.now() + 86_400_000);
  logIn();
  await step(100);
}
/**
 * The amounts on the visible bubbles, from left to right in the order of the children.
 */
const ripe = (hub: NewMainScene) =>
  hub.bubbleBox.children.flatMap((each) => (each.visible ? each.child<Label>('remainTxt')?.text : []));

it('shows the diamonds of each new day, to who is busy elsewhere when they are back', async () => {
  const hub = await comeHome();
  await show({ StealInfo: [bubble(5)] });
  await wakeUp(bubble(5), bubble(8));
  expect(ripe(hub)).toEqual(['5', '8']);
  const tasks = new TaskDialog();
  tasks.popup();
  await wakeUp(bubble(5), bubble(8), bubble(9));
  // The new bubble, 9, is not shown while the dialog is open. Closing it must bring the bubble
  // without another login.
  expect(ripe(hub)).toEqual(['5', '8']);
  tasks.close();
  await step(100);
  expect(ripe(hub)).toEqual(['5', '8', '9']);
});

it('opens the bubble that was meant, when a new day has moved it meanwhile', async () => {
  const hub = await comeHome();
  await show({ StealInfo: [bubble(5), bubble(8)] });
  server['MySpace.GetStealWords'] = { Data: [{ Word: 'cat', Cn: meaningOf('cat') }] };
  server['MySpace.RecStealAward'] = { Data: { Awards: { Diamond: 8 }, Steal: { LastDiamond: 0 } } };
  // The bubble of 8 is at index 1 here. The new day puts it at index 0 and the one of 9 in its
  // place, so a reward booked by index would empty the wrong one.
  click(hub.bubbleBox.children[1]);
  await step(700);
  await wakeUp(bubble(8), bubble(9));
  await answer(hub);
  await step(600);
  expect(ripe(hub)).toEqual(['9']);
});

it('sends a newcomer off to learn first: the diamonds of the first day ask words that were learnt', async () => {
  const hub = await comeHome();
  await show({ StealInfo: [bubble(5)] });
  server['MySpace.GetStealWords'] = { Data: [] };
  click(hub.bubbleBox.children[0]);
  await step(100);
  // An empty list of words leads to advice in place of questions, and the mask must be lifted or
  // the hub could not be used.
  expect([tip.mock.lastCall?.[0], hub.operateMask.visible]).toEqual([
    expect.stringContaining('先去学'),
    false,
  ]);
});

it('says a word again whose time is over, still waits for its meaning, and tells why it comes back', async () => {
  const hub = await comeHome();
  await show({ StealInfo: [bubble(5)] });
  server['MySpace.GetStealWords'] = { Data: ['cat', 'dog'].map((Word) => ({ Word, Cn: meaningOf(Word) })) };
  click(hub.bubbleBox.children[0]);
  await step(700);
  // Listening begins once the question is up, so the sound noted below is the word being said
  // again.
  const heard = hearSounds();
  await step(10_000);
  expect(heard.map(({ path }) => path.split('/').pop())).toEqual(['cat.wav']);
  // The time ran out, yet the same word is still asked: it is not passed over, but its late answer
  // makes it come back, which the tip explains.
  expect((await answer(hub))[0]).toBe('cat');
  expect(tip.mock.lastCall?.[0]).toContain('答对啦！刚才超时了');
});

it('helps more each time a word comes back, so that slow readers come to the end, too', async () => {
  const hub = await comeHome();
  await show({ StealInfo: [bubble(5)] });
  const words = ['cat', 'dog', 'pig'].map((Word) => ({ Word, Cn: meaningOf(Word) }));
  server['MySpace.GetStealWords'] = { Data: words };
  click(hub.bubbleBox.children[0]);
  await step(700);
  const help: unknown[] = [];
  // The 20 only ends the loop should the words never run out; nine rounds are expected.
  while (hub.operateMask.visible && help.length < 20) {
    const cells = hub.child<MeanModeView>('MeanModeView')?.answerList.shownCells ?? [];
    const called = cells.find(isCalled);
    help.push([cells.filter(({ gray }) => gray).length, called?.optionTxt.text]);
    // Longer than the time for a word, so each answer is late.
    await step(11_000);
    await answer(hub);
    await step(600);
  }
  const pointed = words.map(({ Cn }) => [1, Cn]);
  // Three words in three passes: first no help, then one wrong meaning greyed out, then also the
  // right one pointed at. After the third pass the words do not come back although they were late
  // again, and the reward is asked for once.
  expect(help).toEqual([...Array(3).fill([0, undefined]), ...Array(3).fill([1, undefined]), ...pointed]);
  expect(sent('MySpace.RecStealAward')).toHaveLength(1);
});

it('shows what was done in the house view, when the player comes back from there', async () => {
  const hub = await comeHome();
  await show({ StealInfo: [bubble(5)] });
  const seen = () => [hub.mineTimeTxt.text.slice(0, 5), hub.bubbleBox.children[0].visible];
  expect(seen()).toEqual(['未开始采矿', true]);
  const house = new MyHouseView(7);
  house.show();
  await step(100);
  const Mine = { Level: 1, RecNum: 1, AllowedRecTime: timeText(wallClock.now() + 60_000) };
  const { Data } = server['MySpace.Info'] as { Data: { MySpace: object } };
  // Changed while the house view covers the hub. No message tells of it, so the hub can know only
  // by asking again when the view closes: the mine is then at work and the bubble is gone.
  server['MySpace.Info'] = { Data: { ...Data, MySpace: { ...Data.MySpace, Mine }, StealInfo: [] } };
  click(house.closeBtn);
  await step(100);
  expect(seen()).toEqual(['距采矿结束', false]);
});
