import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { achievements } from '../../../content/tables/achievements';
import { medals } from '../../../content/tables/medals';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { GrowthState } from '../../../src/core/rules/growthState';
import type { WeekTasks } from '../../../src/core/serverRecords';
import { screens } from '../../../src/engine/stack';
import { stage } from '../../../src/engine/stage';
import { GrowGuideDialog } from '../../../src/features/tasks/growth/GrowGuideDialog';
import { TaskDialog } from '../../../src/features/tasks/TaskDialog';
import { SkeletonBox } from '../../../src/figures/SkeletonBox';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { opened, openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;

/** Task 3 was claimed; 5 and 8 are finished. */
function week(LiveNum: number): WeekTasks {
  // A finished task has 2 of 2 steps and the others 1 of 2. Only Id 3 (index 2) has been taken, so
  // 5 and 8 are left to be claimed. Each task is worth 10 liveness.
  const tasks = Array.from({ length: 10 }, (_, i) => {
    const done = [3, 5, 8].includes(i + 1);
    const state = { Curr: done ? 2 : 1, Total: 2, Finish: done ? 1 : 0, Take: i === 2 ? 1 : 0 } as const;
    return { Id: i + 1, ...state, LiveNum: 10, Coin: 100 * (i + 1), Diamond: 0, Exp: 0, Props: [] };
  });
  // The chests need 20, 40, 60, 80 and 100 liveness. A week with 15 therefore has no chest ready,
  // and one with 25 has just the first.
  const chests = [1, 2, 3, 4, 5].map((Id) => ({
    Id,
    NeedLiveNum: 20 * Id,
    Take: 0 as const,
    Awards: { Coin: 1000 * Id },
  }));
  const keyed = <T extends { Id: number }>(all: T[]) =>
    Object.fromEntries(all.map((each) => [each.Id, each]));
  return { Tasks: keyed(tasks), Boxs: keyed(chests), LiveNum, Progress: 1 };
}

beforeEach(() => {
  line = openLine();
  // Only screens named here are replaced. One that a test wants for real, such as the preview of a
  // chest, must stay out of this list.
  setScreens(standIns('RewardDialog', 'WorldMap', 'RoleInfoDialog'));
  // One medal is worn from the start, which leaves room for four more in the test of the medals.
  GameData.userInfoModule = { accountId: 7, roleId: 101, extend: { MedalSet: '10001' } } as never;
  GameData.accountInfoModule = { level: 9 } as never;
  GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as never;
  GameData.DressUp = {};
  GameData.achConfig = achievements();
  GameData.medalConfig = medals;
  GameData.weekTask = week(15);
  GameData.newbieTask = undefined;
});
afterEach(() => leaveGame(line));

function open(tab = 0) {
  const dialog = new TaskDialog(tab);
  dialog.popup();
  return dialog;
}

it('lists what can be claimed first, and pays it once', async () => {
  const dialog = open();
  const { taskList } = dialog;
  expect(taskList.shownCells.slice(0, 3).map(({ taskTitle }) => taskTitle.text)).toEqual([
    '拼写模式新通关',
    '本周采矿次数',
    '登录天数',
  ]);
  // The button is held before the first tap, so that both taps hit the same one while the request
  // is still unanswered. The second must send nothing.
  const { btn } = taskList.shownCells[0];
  tap(btn);
  tap(btn);
  expect(line.sent('Account.TaskReward')).toEqual([expect.objectContaining({ TaskId: 5 })]);
  // The answer brings only the task, now taken, and no new liveness. The dialog adds the task's 10
  // to the 15 of the week itself, which gives the 25 expected below.
  const Task = { ...(GameData.weekTask as WeekTasks).Tasks[5], Take: 1 };
  line.answer({ ResultCode: 1, Task }, 'Account.TaskReward');
  await step(50);
  expect([dialog.aliveTxt.text, taskList.shownCells[0].taskTitle.text]).toEqual(['25', '本周采矿次数']);
  expect(openings).toEqual([['RewardDialog', Task]]);
  // The first gift of a week completes a step of the growth guide.
  const step8 = { Id: 8, Title: '每周任务', Cond: '', Status: 1000, Awards: {}, ModuleId: -1 };
  line.answer({ NewbieTask: { Tasks: [step8] } }, 'Account.NewbieTask');
  // The dot is looked at only after the reward has been closed, with the finished step of the
  // guide already received.
  opened()?.close();
  expect(dialog.growDot.visible).toBe(true);
});

// Each row gives the liveness, whether a growth task is done, and the button the hand must point
// at. 25 reaches the 20 of the first chest; 15 reaches none, so the guide comes next, and the way
// out when the guide has nothing either.
it.each([
  ['a chest', 25, false, 'boxBtn1'],
  ['the growth guide', 15, true, 'growBtn'],
  ['the way on after the last gift', 15, false, 'closeBtn'],
])('a hand shows %s once all tasks are paid', (_, liveness, grows, to) => {
  const dialog = open();
  const called = () =>
    (['boxBtn1', 'growBtn', 'closeBtn'] as const).filter((name) => {
      // The chest has a skeleton figure of its own, so there a hand is a second one. On the other
      // two buttons the first figure found is already the hand.
      const [figure, ...others] = dialog[name].children.filter((child) => child instanceof SkeletonBox);
      return name === 'boxBtn1' ? others.length : figure;
    });
  expect(called()).toEqual([]);
  // An empty record of tasks leaves nothing to claim. The dialog is open already and takes no
  // notice of the new data until the 'screens' event below.
  GameData.weekTask = { ...week(liveness), Tasks: {} };
  if (grows) GameData.newbieTask = { Tasks: [{ Id: 1, Status: GrowthState.Done }] } as never;
  stage.emit('screens');
  expect(called()).toEqual([to]);
});

it('leads to where a task is done, and closes when the player is there', async () => {
  const dialog = open();
  // Only cells in view are in `shownCells`, so the list is scrolled and given time to draw before
  // the cell is looked up by its title.
  dialog.taskList.scrollToIndex(4);
  await step(50);
  const cell = dialog.taskList.shownCells.find(({ taskTitle }) => taskTitle.text === '抄写模式新通关');
  tap(cell?.btn as never);
  tap(cell?.btn as never);
  // The way to the map first asks the server where the player is. The map opens and the dialog
  // closes after this answer, and the second tap must not have asked again.
  line.answer({ Data: { BigId: 2 } }, 'WordGame.GetCurrentInfo');
  await step(50);
  expect([openings, dialog.isClose]).toEqual([[['WorldMap']], true]);
  expect(line.sent('WordGame.GetCurrentInfo')).toHaveLength(1);
});

it('shows what is in a chest that is closed, and opens one that is ready, once', async () => {
  // With 25 the first chest (20) is ready and the second (40) is still closed.
  GameData.weekTask = week(25);
  const dialog = open();
  tap(dialog.boxBtn2);
  const preview = screens.find('RewardShowDiaog');
  expect(preview).toBeDefined();
  preview?.close();
  await step(500);
  tap(dialog.boxBtn1);
  tap(dialog.boxBtn1);
  await step(50);
  expect(line.sent('Account.BoxReward')).toEqual([expect.objectContaining({ BoxId: '1' })]);
  // A refusal must leave the chest closed but free to be asked for again. The next tap sends the
  // second request, its success marks the chest as taken, and the last tap sends nothing: two
  // requests, one reward.
  line.answer({ ResultCode: 0 }, 'Account.BoxReward');
  await step(50);
  tap(dialog.boxBtn1);
  await step(50);
  const Box = { ...(GameData.weekTask as WeekTasks).Boxs[1], Take: 1 };
  line.answer({ ResultCode: 1, Box }, 'Account.BoxReward');
  await step(50);
  tap(dialog.boxBtn1);
  await step(50);
  expect([line.sent('Account.BoxReward').length, openings]).toEqual([2, [['RewardDialog', { Coin: 1000 }]]]);
});

it('claims an achievement and asks anew, leads to the others, and shows at most five medals', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const dialog = open(1);
  tap(dialog.tabBtn6);
  // Until 'Ach.Info' is answered the player's medals aren't known, so confirming must not send a
  // set that could replace the one on the server.
  tap(dialog.sureMedalBtn);
  expect(line.sent('Account.UpdateMedalSet')).toEqual([]);
  const own = medals.slice(0, 6).map(({ MedalId }) => ({ MedalConfId: MedalId }));
  // Status 1 waits to be claimed, 0 is still to be reached and 2 is done with. The rows come in
  // that order: 1, 0, 2.
  const chain = (CurrentAchConfId: number, Status: number) => ({ CurrentAchConfId, Status, NextIds: '' });
  const told = {
    Level: 9,
    MedalList: own,
    Statistics: [{ AchType: 1, AchEndNum: 2, AchTotalNum: 262 }],
    RecStatusList: [chain(101002, 2), chain(102010, 0), chain(108005, 1), chain(4711, 1)],
  };
  line.answer({ Data: told }, 'Ach.Info');
  // Medal 10001 is worn already. Four of these five taps fill the set up to five, and the last one
  // only brings the tip.
  for (const cell of dialog.allMedalList.shownCells.slice(1, 6)) tap(cell);
  expect(tip.mock.calls).toEqual([['最多只能展示5枚勋章!']]);
  tap(dialog.sureMedalBtn);
  expect(line.sent('Account.UpdateMedalSet')).toEqual([
    expect.objectContaining({ MedalSet: '10001,10002,10003,10101,10102' }),
  ]);
  tap(dialog.tabBtn1);
  // Four chains were told but three rows appear, as 4711 is left out.
  expect(dialog.allList.shownCells.map(({ infoTxt }) => infoTxt.text)).toEqual([
    '累计拥有5000金币',
    '角色等级达到10级',
    '冒险家等级达到2级',
  ]);
  expect([dialog.expTxt.text, dialog.processTxt0.text]).toEqual(['2/262', '2/262']);
  // The hand leads to the gifts of the week once those here are taken.
  expect(isCalled(dialog.taskTab)).toBe(false);
  tap(dialog.allList.shownCells[0].btn);
  line.answer({ Data: { Coin: 1000 } }, 'Ach.RecAwards');
  await step(50);
  // The answer to a claim holds only the award. The list learns of the next step of the chain by
  // asking for 'Ach.Info' a second time.
  expect(line.sent('Ach.Info')).toHaveLength(2);
  const next = {
    Statistics: [{ AchType: 1, AchEndNum: 3, AchTotalNum: 262 }],
    RecStatusList: [chain(101002, 2), chain(102010, 0), chain(108010, 0)],
  };
  line.answer({ Data: { ...told, ...next } }, 'Ach.Info');
  expect([dialog.expTxt.text, isCalled(dialog.taskTab)]).toEqual(['3/262', true]);
  opened()?.close();
  // Nothing is left to claim, so the first row is now one that leads elsewhere. It opens the
  // role's screen over this dialog, which stays open.
  tap(dialog.allList.shownCells[0].btn);
  await step(50);
  expect([openings, dialog.isClose]).toEqual([[['RewardDialog', { Coin: 1000 }], ['RoleInfoDialog']], false]);
});

it('shows the task that waits for its reward, pays it once, shows the next, and leads on', async () => {
  // Status 0 is still to be done, 1000 waits for its reward and 2000 has been paid.
  const task = (Id: number, Status: 0 | 1000 | 2000) => ({
    Id,
    Title: `任务${Id}`,
    Cond: '',
    Status,
    Awards: { Coin: 100 * Id },
    ModuleId: -1,
  });
  GameData.newbieTask = undefined;
  const guide = new GrowGuideDialog();
  guide.popup();
  // Task 9 is last in the list, yet the guide must choose it, since it alone waits for a reward.
  // Once it is paid, task 2 is the only open one and its sample picture appears.
  line.answer({ NewbieTask: { Tasks: [task(1, 2000), task(2, 0), task(9, 1000)] } }, 'Account.NewbieTask');
  await step(500);
  const showsWayOut = () => isCalled(guide.closeBtn);
  expect(showsWayOut()).toBe(false);
  tap(guide.rewardBtn);
  tap(guide.rewardBtn);
  expect(line.sent('Account.NewbieReward')).toEqual([expect.objectContaining({ TaskId: 9 })]);
  line.answer({ Awards: { Coin: 900 } }, 'Account.NewbieReward');
  await step(50);
  expect([openings, guide.exampleImg.skin, showsWayOut()]).toEqual([
    [['RewardDialog', { Coin: 900 }]],
    'img/growGuide/sample2.png',
    true,
  ]);
  opened()?.close();
  tap(guide.taskList.shownCells[1]);
  tap(guide.goBtn);
  line.answer({ Data: { BigId: 2 } }, 'WordGame.GetCurrentInfo');
  await step(500);
  expect([openings.at(-1), guide.isClose]).toEqual([['WorldMap'], true]);
});

it('leads from the guide back to the tasks, which are open once', async () => {
  setScreens(standIns('TaskDialog'));
  const below = open();
  const task = { Id: 12, Title: '', Cond: '', Status: 0 as const, Awards: {}, ModuleId: -1 };
  GameData.newbieTask = { Tasks: [task] };
  const guide = new GrowGuideDialog(12);
  guide.popup();
  await step(500);
  tap(guide.goBtn);
  await step(500);
  // Task 12 leads to tab 1. The tasks that were open below are closed first, so they never lie on
  // the stack twice, and the guide itself stays.
  expect([openings, below.isClose, guide.isClose]).toEqual([[['TaskDialog', 1]], true, false]);
});
