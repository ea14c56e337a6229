import { expect, test, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { ModuleFactory } from '../../src/core/ModuleFactory';
import { DebugManager } from '../../src/net/DebugManager';
import { AccountService } from '../../src/service/AccountService';
import { AchievementService } from '../../src/service/AchievementService';
import { ActivityService } from '../../src/service/ActivityService';
import { CardGameService } from '../../src/service/CardGameService';
import { FriendService } from '../../src/service/FriendService';
import { HouseService } from '../../src/service/HouseService';
import { PetService } from '../../src/service/PetService';
import { PropService } from '../../src/service/PropService';
import { TaskService } from '../../src/service/TaskService';
import { WorldBossService } from '../../src/service/WorldBossService';
import {
  type Case,
  caller,
  done,
  event,
  failed,
  frame,
  granted,
  line,
  refused,
  testOperations,
  tip,
} from './hearing';

const account = new AccountService();
const achievements = new AchievementService();
const activities = new ActivityService();
const cards = new CardGameService();
const friends = new FriendService();
const house = new HouseService();
const pets = new PetService();
const props = new PropService();
const tasks = new TaskService();
const boss = new WorldBossService();

const justDone = [[['done', undefined]], [tip, ['failed']]];

const cases: Case[] = [
  // Account.
  [
    'Account.ChangeRole',
    { AccountId: 7, RoleId: 102 },
    () => account.accountChangeRoleRequest(7, 102),
    event.alone('ACCOUNT_CHANGE_ROLE_RESPONSE_MSG'),
  ],
  [
    'Account.Step',
    { Step: 2001 },
    () => account.accountStepRequest(2001),
    event.alone('ACCOUNT_STEP_RESPONSE_MSG'),
  ],
  [
    'Account.EditRealName',
    { RealName: '小红' },
    () => account.accountEidt('小红', done),
    [
      [
        ['done', frame(granted)],
        ['Account_EditRealName', granted.Data],
      ],
      [
        ['done', frame(refused)],
        ['Account_EditRealName', undefined],
      ],
    ],
  ],
  [
    'Account.EditAccountPwd',
    { AccountName: 'red', LoginPwd: 'secret' },
    () => account.EditAccountPwd('red', 'secret', done, failed),
    caller.getsFrameOrTip,
  ],
  [
    'Account.Del',
    { AccountName: 'red', LoginPwd: 'secret', Mobile: '138', Remark: '' },
    () => account.AccountDel('red', 'secret', '138', '', done),
    caller.getsFrame,
  ],
  ['Account.LockedAwards', {}, () => account.LockedAwards(done), caller.getsData],
  ['Account.AddCoin', { Coin: 5 }, () => account.addCoin(5, done, failed), caller.getsFrameOrTip],
  [
    'Account.RecRaffleNumAward',
    { RaffleNum: 300 },
    () => account.RecRaffleNumAward(300, done, failed),
    [
      [
        ['Account_RecRaffleNumAward', granted.Data],
        ['done', granted.Data],
      ],
      [tip, ['failed']],
    ],
  ],
  ['Report.CeRank', {}, () => account.ceRank(), event.withData('Report_CeRank')],
  [
    'Monite.SpellTimeUp',
    { AccountId: 7, BigId: 1, Word: 'cat', TotalTime: 900, WordTime: 600, LetterTime: 200 },
    () =>
      account.spellTimeUpRequest({
        AccountId: 7,
        BigId: 1,
        Word: 'cat',
        TotalTime: 900,
        WordTime: 600,
        LetterTime: 200,
      }),
    [[], []],
  ],

  // Tasks, achievements, activities.
  [
    'Ach.RecAwards',
    { AchConfId: 101001 },
    () => achievements.achRecAwards(101001),
    event.withData('Ach_RecAwards'),
  ],
  [
    'Act.RecAwards',
    { ActId: 1, DetailId: 2 },
    () => activities.ActRecAwards(1, 2, done, failed),
    caller.getsDataOrTip,
  ],
  [
    'InviterReward.ClaimReward',
    { rewardType: 100 },
    () => activities.InviterRewardClaimReward(100, done, failed),
    caller.getsFrameOrTip,
  ],

  // Card war and world boss.
  ['CardGame.Match', { GameType: '0' }, () => cards.CardMatch('0', done), caller.getsFrame],
  [
    'CardGame.OutCardsSyn',
    { GameId: 5, CardNos: [] },
    () => cards.OutCardsSyn(5, [], done, failed),
    justDone,
  ],
  ['CardGame.OutMagicCards', { GameId: 5, CardNo: 100 }, () => cards.OutMagicCards(5, 100), [[], [tip]]],
  [
    'CardGame.CardWordCompress',
    { CardNo: 101001 },
    () => cards.CardWord(101001, done, failed),
    caller.getsDataOrTip,
  ],
  [
    'WorldBoss.Submit',
    { Title: 'cat', Answer: 'timeout', CostTime: 10, BossNo: 1 },
    () => boss.BossSubmit('cat', 'timeout', 10, 1),
    [[['WorldBoss_Submit', granted.Data]], [tip]],
  ],

  // Friends and house.
  ['MyFriend.ListCompress', {}, () => friends.friendList(), event.withData('MyFriend_List')],
  ['MyFriend.ApplyTo', { FriendId: 8 }, () => friends.friendApplyTo(8), event.withFrame('MyFriend_ApplyTo')],
  ['MyFriend.Recommend', {}, () => friends.RecommendList(done, failed), caller.getsDataOrTip],
  ['MySpace.Water', { FriendId: 8 }, () => house.mySpaceWater(8, done), caller.getsFrame],
  ['MySpace.RecMineAwards', {}, () => house.recMineAwards(), event.withFrame('MySpace_RecMineAwards')],
  [
    'MySpace.RecStealAward',
    { FriendId: 8, Day: '2024-1-2', ErrorWords: [], RightWords: ['cat'] },
    () => house.RecStealAward(8, '2024-1-2', [], ['cat'], done, failed),
    caller.getsDataOrTip,
  ],

  // Pets and props.
  [
    'Pet.AddFriendliness',
    { PetId: 101, PropId: 2001 },
    () => pets.addFriendliness(101, 2001),
    event.withFrame('Pet_AddFriendliness'),
  ],
  ['Prop.BuyStamina', {}, () => props.BuyStamina(done, failed), justDone],
  ['Prop.FragInfo', {}, () => props.fragInfoBox(), event.withData('Prop_FragInfo')],
  ['SynDec.Synthesis', { PropId: 9, Num: 1 }, () => props.Synthesis(9, done), caller.getsFrame],
];

testOperations(cases);

test('a house level rises by one, never above 5, before anybody hears of it', () => {
  GameData.MySpace = { HouseId: 4, Tree: { Level: 1, Exp: 0, TotalWaterNum: 0 } };
  const levels: number[] = [];
  for (let times = 0; times < 2; times++) {
    house.HouseUp(() => levels.push(GameData.MySpace.HouseId));
    expect(line.answer()).toEqual([['MySpace_HouseUp', expect.anything()]]);
  }
  house.HouseUp(() => levels.push(0));
  line.answer(refused);
  expect(levels).toEqual([5, 5]);
  expect(GameData.MySpace.HouseId).toBe(5);
});

test('a house without data is reported', () => {
  const report = vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});
  house.mySpaceInfo(7);
  expect(line.answer()).toEqual([['MySpace_Info', undefined]]);
  house.mySpaceInfo(7);
  line.answer(granted);
  expect(report).toHaveBeenCalledTimes(1);
});

test('an evolved pet takes the first place, a refusal leaves it', () => {
  GameData.petModuleList = ModuleFactory.getPets([
    { PetId: 101, PetLevel: 1 },
    { PetId: 102, PetLevel: 1 },
  ]);
  const levels = [{ Data: { PetId: 101, PetLevel: 2 } }, refused].map((reply) => {
    pets.upRequest(101);
    expect(line.answer(reply).map(([name]) => name)).toEqual([
      'PET_UP_RESPONSE_MSG',
      'HOME_PET_UP_RESPONSE_MSG',
    ]);
    return GameData.petModuleList?.map((pet) => pet.petLevel);
  });
  expect(levels).toEqual([
    [2, 1],
    [2, 1],
  ]);
  expect(line.tips).toEqual(['不行']);
});

test.each([
  ['Prop.Buy', { Code: 608 }, '库存不足', []],
  ['Prop.Buy', { Code: 608, Msg: '今日已售罄' }, '今日已售罄', []],
  ['Prop.Buy', { Code: 612, Data: 30 }, '库存不足，返还30金币', []],
  ['Prop.Buy', refused, '不行', []],
  ['Prop.Buy', granted, undefined, ['PROP_BUY_RESPONSE_MSG']],
  ['Prop.Use', { Code: 612, Data: 30 }, '库存不足，返还30金币', []],
  ['Prop.Use', refused, undefined, ['PROP_USE_RESPONSE_MSG']],
])('%s answered with %j shows %s', (path, reply, text, events) => {
  expect(line.answer(reply, path).map(([name]) => name)).toEqual(events);
  expect(line.tips).toEqual(text ? [text] : []);
});

test.each([
  ['a use that the stock cannot serve', { Code: 612 }, () => props.useRequest(104, failed)],
  ['a purchase', refused, () => props.buyRequest(104, 1, 1, failed)],
  ['a claimed task', { ResultCode: 0 }, () => tasks.taskRewardRequest(3, failed)],
  ['a claimed growth task', refused, () => account.newbieTaskReward(3, failed)],
  ['a boss', refused, () => boss.BossInfo(failed)],
])('%s: a refusal that no event tells of unlocks who asked', (_, reply, ask) => {
  ask();
  line.answer(reply);
  expect(line.heard.filter(([what]) => what !== 'tip')).toEqual([['failed']]);
});

test('changed props reach the bag, and one event tells of all', () => {
  GameData.propModuleList = ModuleFactory.getProps([{ PropID: 1, Total: 5 }]);
  const [[name, changed]] = line.answer(
    {
      ChangeProps: [
        { PropID: 1, Total: 4 },
        { PropID: 2, Total: 1 },
      ],
    },
    'Prop.Change',
  );
  expect([name, changed]).toEqual(['PROP_CHANGE_NOTIFY_MSG', [expect.anything(), expect.anything()]]);
  expect(GameData.propModuleList.map((prop) => prop.total)).toEqual([4, 1]);
  expect(line.answer({}, 'Prop.Change')).toEqual([]);
});

test('only a paid claim changes the tasks of the week', () => {
  const task = { Id: 3, Take: 1 };
  GameData.weekTask = undefined;
  expect(line.answer({ Data: task }, 'Account.TaskUpdate')).toEqual([]);

  line.answer({ WeekTask: { Tasks: {}, Boxs: {}, LiveNum: 0, Progress: 0 } }, 'Account.WeekTask');
  expect(line.answer({ ResultCode: 0, Task: task }, 'Account.TaskReward')).toEqual([]);
  expect(line.answer({ ResultCode: 1, Task: task }, 'Account.TaskReward')).toEqual([
    ['ACCOUNT_TASK_REWARD_RESPONSE_MSG', 3],
  ]);
  line.answer({ ResultCode: 1, Box: { Id: 1, Take: 1 } }, 'Account.BoxReward');
  expect(GameData.weekTask).toEqual({
    Tasks: { 3: task },
    Boxs: { 1: { Id: 1, Take: 1 } },
    LiveNum: 0,
    Progress: 1,
  });
});
