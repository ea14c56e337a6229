/*
 * Drives the house, pet, prop and task services over a faked connection and checks what an answer
 * does to the game's data and which events and tips it causes. A test calls a service method or
 * lets a push come in, hands a frame to `line.answer`, which gives back the events that followed,
 * and then reads `GameData`. Both the line and `GameData` are shared by the tests, so a test first
 * sets the fields it is going to look at.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { ModuleFactory } from '../../src/core/ModuleFactory';
import type { User } from '../../src/core/serverRecords';
import { DebugManager } from '../../src/net/DebugManager';
import { MessageManager } from '../../src/net/MessageManager';
import { TestDis } from '../../src/net/TestDis';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { openLine } from './line';

const { houseService, petService, propService, taskService } = PbServiceManager;
const refused = { Code: 500, Msg: '不行' };
const line = openLine();
const owner = {};

beforeEach(() => {
  // An answer goes to the oldest open request of its path, so a leftover one would catch the next
  // test's answer. It is ended before `forget`, which then also wipes what the ending wrote down.
  line.end();
  line.forget();
});

test('a house level rises by one, never above 5, before anybody hears of it', () => {
  GameData.MySpace = { HouseId: 4, Tree: { Level: 1, Exp: 0, TotalWaterNum: 0 } };
  const levels: number[] = [];
  // Reads the level while the event is going out, so a model changed only afterwards would show up
  // as a 4.
  MessageManager.addMessage('MySpace_HouseUp', owner, () => levels.push(GameData.MySpace.HouseId));
  // The first answer lifts 4 to 5, the second leaves 5 as it is, and both are heard. The refusal
  // is not, hence two entries for three answers.
  for (const reply of [{}, {}, refused]) {
    houseService.HouseUp(owner);
    line.answer(reply);
  }
  expect(levels).toEqual([5, 5]);
  expect(GameData.MySpace.HouseId).toBe(5);
});

test('a space without its data is reported, and opens nowhere', () => {
  const report = vi.spyOn(DebugManager, 'reportError').mockReturnValue();
  const opened = vi.fn();
  MessageManager.addMessage('MySpace_Info', owner, opened);
  houseService.mySpaceInfo(owner, { AccountId: 7 });
  // The code is still 200, as `answer` fills it in. Only the data is absent, and that alone must
  // lead to the report.
  line.answer({});
  expect(report).toHaveBeenCalledOnce();
  expect(opened).not.toHaveBeenCalled();
});

test('an evolved pet takes the first place, a refusal leaves it', () => {
  GameData.petModuleList = ModuleFactory.getPets([
    { PetId: 101, PetLevel: 1 },
    { PetId: 102, PetLevel: 1 },
  ]);
  // Each request is answered before the next goes out. The refusal therefore meets a pet that
  // already has level 2, and [2, 1] in the second row shows that the list was kept.
  const outcomes = [{ Data: { PetId: 101, PetLevel: 2 } }, refused].map((reply) => {
    petService.upRequest(owner, { PetId: 101 });
    return [line.answer(reply).length, GameData.petModuleList?.map((pet) => pet.petLevel)];
  });
  expect(outcomes).toEqual([
    [1, [2, 1]],
    [0, [2, 1]],
  ]);
});

// No request is open here, so the frames come in as pushes. For 608 a text of the server goes
// before the built-in one, and for 612 the number in `Data` is put into the text: 30 gives 返还30金币.
test.each([
  ['Prop.Buy', { Code: 608 }, '库存不足'],
  ['Prop.Buy', { Code: 608, Msg: '今日已售罄' }, '今日已售罄'],
  ['Prop.Buy', { Code: 612, Data: 30 }, '库存不足，返还30金币'],
  ['Prop.Buy', refused, '不行'],
  ['Prop.Buy', { Data: {} }, undefined],
  ['Prop.Use', { Code: 612, Data: 30 }, '库存不足，返还30金币'],
  ['Prop.Use', refused, '不行'],
])('%s answered with %j shows %s', (path, reply, text) => {
  const isBought = !text;
  expect(line.answer(reply, path).map(([name]) => name)).toEqual(isBought ? ['PROP_BUY_RESPONSE_MSG'] : []);
  expect(line.tips).toEqual(text ? [text] : []);
});

/** It changes the model, and lies over the clothes. */
const SKIN = { ModelId: 4106102, DressUpChange: { Skin: 1106 } };

// The columns are the prop, its `Switch`, the event, the place to look and the value expected
// there. A skin sets its `ModelId`, not the prop's id. A `HouseId` of 0 counts as a value and does
// not fall back to 1401, whereas an empty `Switch` leaves the prop's own 3054. A new hat joins the
// hair and does not replace it.
test.each([
  [4002, { WingId: 4002 }, 'Wings_Change', () => GameData.userInfoModule.WingId, 4002],
  [1106, SKIN, 'Dress_Change', () => GameData.userInfoModule.modelId, 4106102],
  [1401, { HouseId: 1401 }, 'House_Change', () => GameData.MySpace.HousePicture, 1401],
  [1401, { HouseId: 0 }, 'House_Change', () => GameData.MySpace.HousePicture, 0],
  [3054, {}, 'Mochong_Change', () => GameData.MySpace.MoChong?.MoChongId, 3054],
  [9225, { DressUpChange: { Hat: 9225 } }, 'Dress_Change', () => GameData.DressUp, { Hair: 1, Hat: 9225 }],
])(
  'prop %i changes the looks of the player before anybody hears of it',
  (PropId, Switch, news, look, now) => {
    // User, space and clothes are made anew for each row, or the look left by one row could pass
    // for the result of the next.
    GameData.userInfoModule = ModuleFactory.getUserInfo({ AccountId: 1 } as User);
    GameData.MySpace = { HouseId: 4, Tree: { Level: 1, Exp: 0, TotalWaterNum: 0 } };
    GameData.DressUp = { Hair: 1 };
    const seen: unknown[] = [];
    TestDis.AddNotice(news as 'Dress_Change', owner, () => seen.push(look()));
    propService.useRequest(owner, { PropId });
    // The order counts: the event for the look goes out before the general response.
    expect(line.answer({ Data: { PropId, Switch } }).map(([name]) => name)).toEqual([
      news,
      'PROP_USE_RESPONSE_MSG',
    ]);
    expect(seen).toEqual([now]);
  },
);

test('what is taken off is a piece of clothes, or else the wings', () => {
  GameData.userInfoModule.WingId = 4002;
  GameData.DressUp = { Hat: 9225 };
  const off = (PropId: number, Switch: object) => {
    propService.TakeOff(owner, { PropId });
    return line.answer({ Data: { Switch } }).map(([name]) => name);
  };
  // `DressUpType` names the slot and the 0 empties it. The wings keep their 4002.
  expect(off(9225, { DressUpChange: { DressUpType: 'Hat', PropId: 0 } })).toEqual(['Dress_Change']);
  expect([GameData.DressUp, GameData.userInfoModule.WingId]).toEqual([{ Hat: 0 }, 4002]);
  // Without a `DressUpChange` the answer is taken to mean the wings.
  expect(off(4002, {})).toEqual(['Wings_Change']);
  expect(GameData.userInfoModule.WingId).toBe(0);
});

test('the bag follows what the server tells, and one event tells of all changes', () => {
  propService.propShowRequest(owner);
  line.answer({ Props: [{ PropID: 1, Total: 5 }] });
  // Prop 1 falls from 5 to 4 and prop 2 is new, yet a single event carries both changes.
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
  expect(line.answer({}, 'Prop.Change')).toEqual([]);
  propService.propShowRequest(owner);
  // A refused list must not empty the bag: the totals stay 4 and 1.
  line.answer(refused);
  expect(GameData.propModuleList.map((prop) => prop.total)).toEqual([4, 1]);
});

test('only a paid claim changes the tasks of the week, and only its caller hears a yes', async () => {
  const task = { Id: 3, Take: 1, LiveNum: 10 };
  GameData.weekTask = undefined;
  // As long as the tasks of the week are unknown, an update has nothing to change and raises no
  // event.
  expect(line.answer({ Data: task }, 'Account.TaskUpdate')).toEqual([]);
  line.answer({ WeekTask: { Tasks: {}, Boxs: {}, LiveNum: 0, Progress: 0 } }, 'Account.WeekTask');
  // A failed reload leaves the loaded week in place, and the claims below build on it.
  line.answer({ Code: 404 }, 'Account.WeekTask');

  // Both answers have code 200, and `ResultCode` alone tells unpaid from paid. The promise is kept
  // unawaited, because it settles only after `line.answer` has run.
  const [unpaid, paid] = [0, 1].map((ResultCode) => {
    const claim = taskService.taskRewardRequest(owner, { TaskId: 3 });
    return { claim, events: line.answer({ ResultCode, Task: task }) };
  });
  expect([unpaid.events, await unpaid.claim]).toEqual([[], undefined]);
  expect(paid.events).toEqual([['ACCOUNT_TASK_REWARD_RESPONSE_MSG', 3]]);
  expect(await paid.claim).toMatchObject({ Task: task });

  taskService.boxRewardRequest(owner, { BoxId: '1' });
  line.answer({ ResultCode: 1, Box: { Id: 1, Take: 1 } });
  // `LiveNum` went from 0 to 10 although task 3 was answered twice, since only the paid claim
  // counts.
  expect(GameData.weekTask).toEqual({
    Tasks: { 3: task },
    Boxs: { 1: { Id: 1, Take: 1 } },
    LiveNum: 10,
    Progress: 1,
  });
});
