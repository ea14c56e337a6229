/*
 * Feeds answers of the server into the account service and checks what it leaves in the shared
 * `GameData`, which events others hear and which tips are shown. `line` stands in for the
 * connection: a request is made through the service and `line.answer` replies to it, or, when
 * given a path, delivers a message nobody has asked for. Before each test a full login is
 * answered, so the tests start from player 7, though fields that a login leaves out may remain
 * from the test before.
 */
import { beforeEach, expect, test } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { storage } from '../../src/core/storage';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { openLine } from './line';

const { accountService } = PbServiceManager;
const owner = {};

const user = {
  AccountId: 7,
  RealName: '小明',
  RoleId: 102,
  Coin: 500,
  Diamond: 20,
  AccountPhone: '13800000000',
  ZoneId: 20,
  Step: 3,
  Extend: {
    Stone: 1,
    RaffleNum: 5,
    RaffleData: { TotalNum: 0, RecStatus: {} },
    MedalSet: '',
    CardGameLevel: 1,
  },
  Pets: [{ PetId: 9, PetModelId: 102, PetLevel: 2, CreateTime: 1 }],
};

/**
 * A complete answer to a login. The first test follows its fields into the game state, partly
 * under other names: `PassHistory` of "3,12" becomes `nowBigID` 3 and `nowSmallID` 12, and the
 * first of `Acts` also becomes `newbieGiftData`.
 */
const login = {
  User: user,
  Props: [{ PropID: 105, Total: 3 }],
  DressUp: { Clothes: 9701 },
  MySpace: { HouseId: 1, Tree: { Level: 1 }, Mine: { Level: 1 } },
  StaminaRecovery: { Stamina: 30, StaminaLimit: 60, RecoveryTime: 0 },
  BuyStaminaNum: 1,
  WeekTask: { Tasks: {}, Boxs: {}, LiveNum: 0, Progress: 0 },
  NewbieTask: { Tasks: [{ Id: 1, Status: 0 }] },
  Acts: [{ Id: 1, ActName: '新手豪礼', ActDetails: [] }],
  RedDots: [25],
  OnlineAwardState: 2,
  MyFriendRedDot: 4,
  ServerTime: 1700000000,
  StealInfo: [],
  Key: 'vector',
  PassHistory: '3,12',
};

const line = openLine();

beforeEach(() => {
  line.end();
  // The login is cloned for each answer, so that a test which changes the game state cannot change
  // the data of the next one.
  line.answer({ Data: structuredClone(login) }, 'Account.Init');
  // What the login itself caused is dropped, so that a test sees only its own events, tips and
  // requests.
  line.forget();
});

test('the login fills the game state before anyone hears of it', () => {
  const heard = line.answer({ Data: structuredClone(login) }, 'Account.Init');
  // The event carries no data, so its listeners have to read `GameData`, which must be filled by
  // then.
  expect(heard).toEqual([['ACCOUNT_INIT_RESPONSE_MSG', undefined]]);
  expect(GameData).toMatchObject({
    userInfoModule: {
      accountId: 7,
      realName: '小明',
      roleId: 102,
      coin: 500,
      diamond: 20,
      extend: user.Extend,
    },
    petModuleList: [{ petId: 9, petLevel: 2 }],
    propModuleList: [{ total: 3 }],
    Mobile: '13800000000',
    ZoneId: 20,
    ExtendData: user.Extend,
    DressUp: login.DressUp,
    MySpace: login.MySpace,
    StaminaRecovery: login.StaminaRecovery,
    BuyStaminaNum: 1,
    weekTask: login.WeekTask,
    newbieTask: login.NewbieTask,
    actData: login.Acts,
    newbieGiftData: login.Acts[0],
    redDots: [25],
    OnlineAwardState: 2,
    freindMsgDot: 4,
    ServerTime: 1700000000,
    Key: 'vector',
    nowBigID: 3,
    nowSmallID: 12,
  });
  // The storage holds text, so the account id comes back as "7".
  expect([storage.getItem('accountId'), storage.getItem('nickName')]).toEqual(['7', '小明']);
});

test('a new connection keeps what its login leaves out, and a login without player changes nothing', () => {
  GameData.userInfoModule.WingId = 4001;
  // This login brings the player but no key, props or history, as after a lost connection. The
  // coins are replaced, while the wing, which `user` does not mention either, stays.
  line.answer({ Data: { User: { ...user, Coin: 900 } } }, 'Account.Init');
  expect(GameData).toMatchObject({
    nowBigID: 3,
    nowSmallID: 12,
    Key: 'vector',
    userInfoModule: { coin: 900, WingId: 4001 },
  });
  expect(GameData.propModuleList).toHaveLength(1);

  // Without a `User` the whole answer is ignored, including the key that it does bring.
  expect(line.answer({ Data: { Key: 'other' } }, 'Account.Init')).toEqual([]);
  expect(line.answer({ Code: 500 }, 'Account.Init')).toEqual([]);
  expect(GameData.Key).toBe('vector');
});

test('only builds that read encrypted answers name their version', () => {
  GameData.IS_DECRYPT = true;
  accountService.greet('token');
  // The flag is shared by all tests in this file, so it is put back before the second greeting,
  // which then goes out without a version.
  GameData.IS_DECRYPT = false;
  accountService.greet('token');
  expect(line.sent()).toEqual([
    { Path: 'Account.Init', MemberToken: 'token', Version: '3.9.13' },
    { Path: 'Account.Init', MemberToken: 'token' },
  ]);
});

test('the first role brings its clothes and the first pet, a refused one nothing', () => {
  accountService.accountRoleRequest(owner, { RoleId: 103 });
  const DressUp = { Clothes: 9702 };
  // The answer names no pet. The service makes one itself from the role: id and model 103, at
  // level 1.
  line.answer({ Data: { RoleId: 103, DressUp } });
  accountService.accountRoleRequest(owner, { RoleId: 101 });
  // A refusal shows its message as a tip and raises no event. The role, clothes and pet checked
  // below are still those of the first request.
  expect(line.answer({ Code: 500, Msg: '请重新选择' })).toEqual([]);
  expect(line.tips).toEqual(['请重新选择']);
  expect(GameData).toMatchObject({ DressUp, userInfoModule: { roleId: 103 } });
  expect(GameData.getPetModule()).toMatchObject({ petId: 103, petModelId: 103, petLevel: 1 });
});

const profile = (AccountId: number, Level: number, HeadPortrait = '') => ({
  UserInfo: {
    AccountId,
    Level,
    HeadPortrait,
    RoleId: 102,
    ModelId: 1102,
    WingId: 5,
    AvatarBox: 801,
    Extend: {},
  },
  RankNum: 4,
  StudyWord: 99,
  StudyTime: 61,
});

/** Refreshes the own profile, and gives the events that follow. */
async function refresh(told: ReturnType<typeof profile>) {
  line.forget();
  // The promise is awaited only after the answer has been given, as it could not be fulfilled
  // before.
  const done = accountService.accountInfoRequest();
  line.answer(told);
  await done;
  return line.heard.map(([event]) => event);
}

test('the own profile reaches the game state when it is refreshed, that of others never', async () => {
  // The profile of a friend goes only to the caller, through the promise. No event tells others of
  // it.
  const friend = accountService.accountInfo(owner, { AccountId: 8 });
  expect(line.answer(profile(8, 50))).toEqual([]);
  expect(await friend).toMatchObject({ UserInfo: { Level: 50 } });

  expect(await refresh(profile(7, 4))).toEqual(['ACCOUNT_INFO_RESPONSE_MSG']);
  // The account id in the answer decides, not the request: a profile of player 8 is dropped even
  // when it comes as the reply to a refresh of one's own, or unasked as in the next step. The
  // level stays 4 and not 50.
  expect(await refresh(profile(8, 50))).toEqual([]);
  expect(line.answer(profile(8, 50), 'AccountId.Info')).toEqual([]);
  expect(GameData).toMatchObject({
    accountInfoModule: { accountId: 7, level: 4, Rank: 4, StudyWord: 99 },
    userInfoModule: { modelId: 1102, WingId: 5, AvatarBox: 801 },
    StudyTime: 61,
  });
  expect(line.answer(profile(7, 5), 'AccountId.Info')).toEqual([['ACCOUNT_INFO_RESPONSE_MSG', undefined]]);
  expect(GameData.accountInfoModule.level).toBe(5);
});

test('the egg follows the level, and the avatar is remembered', () => {
  const egg = [2, 4, 5].map((level) => {
    line.answer(profile(7, level), 'AccountId.Info');
    return GameData.eggState;
  });
  // The egg is still 0 at level 2, and 1 at levels 4 and 5.
  expect(egg).toEqual([0, 1, 1]);
  // With no portrait set, the role id of the profile, 102, is stored in its place. A portrait,
  // once there, takes precedence.
  expect(storage.getItem('headImg')).toBe('102');
  line.answer(profile(7, 5, '12'), 'AccountId.Info');
  expect(storage.getItem('headImg')).toBe('12');
});

test('wealth follows what the server tells', () => {
  line.answer(profile(7, 4), 'AccountId.Info');
  line.answer({ Data: { TotalCoin: 600, TotalDiamond: 30, TotalStone: 7 } }, 'Money.Change');
  // Coins, level and experience come as new totals, but `AddStamina` is added to what there is: 30
  // + 6 = 36. The next message has no such field and must leave the stamina alone.
  line.answer({ Data: { CurrentLevel: 5, CurrentExp: 10, AddStamina: 6 } }, 'Account.AddExp');
  line.answer({ Data: { CurrentLevel: 6, CurrentExp: 0 } }, 'Account.AddExp');
  // A level of 0 means that no new level is told. Level 6 stays, and only the combat power is
  // taken over.
  line.answer({ Data: { CurrentLevel: 0, Ce: 120 } }, 'Account.AddExp');
  expect(GameData).toMatchObject({
    userInfoModule: { coin: 600, diamond: 30, extend: { Stone: 7 } },
    accountInfoModule: { level: 6, exp: 0, ce: 120 },
    StaminaRecovery: { Stamina: 36 },
  });
  // This message gives the stamina itself and not a gain, so 36 becomes 9 and not 45.
  line.answer({ Data: { CurrentStamina: 9 } }, 'Account.StaminaChange');
  expect(GameData.StaminaRecovery.Stamina).toBe(9);
});

test('new combat power is told, but not in a battle', () => {
  line.answer(profile(7, 4), 'AccountId.Info');
  // A gain of 0 is not worth an event or a tip.
  expect(line.answer({ Data: { AddCe: 0, CurrentCe: 3 } }, 'Account.AddCe')).toEqual([]);
  expect(line.answer({ Data: { AddCe: 5, CurrentCe: 105 } }, 'Account.AddCe')).toEqual([
    ['Update_Ce', undefined],
  ]);
  GameData.inBattle = true;
  // In a battle the event is still raised and the new value kept, 110 in the end. Only the tip is
  // held back, so there is one tip for two gains.
  expect(line.answer({ Data: { AddCe: 5, CurrentCe: 110 } }, 'Account.AddCe')).toEqual([
    ['Update_Ce', undefined],
  ]);
  // The flag is cleared again, as the login before the next test does not bring it.
  GameData.inBattle = false;
  expect(line.tips).toEqual(['战力+5']);
  expect(GameData.accountInfoModule.ce).toBe(110);
});

test('a draw tells the number of tickets, also when it is refused', () => {
  // The three replies are a draw, a refusal that still names the tickets left, and an empty
  // answer. The number goes from 5 to 2 and 1, and the empty answer keeps it at 1 instead of
  // clearing it.
  const left = [{ RaffleNum: 2, Data: { Coin: 100 } }, { Code: 500, Msg: '券不足', RaffleNum: 1 }, {}].map(
    (reply) => {
      accountService.Raffle(owner, { RaffleNum: 10 });
      line.answer(reply);
      return GameData.userInfoModule.extend.RaffleNum;
    },
  );
  expect([left, line.tips]).toEqual([[2, 1, 1], ['券不足']]);
});

test('another role is taken over whatever has closed, and a new name also when the answer only says yes', () => {
  accountService.accountChangeRoleRequest(owner, { AccountId: 7, RoleId: 103 });
  // The answer does not repeat the role, so 103 must come from the request. The clothes are
  // replaced as a whole: the hat is there, and the `Clothes` of the login are gone.
  line.answer({ Data: { DressUp: { Hat: 9300 } } });
  accountService.accountEidt(owner, { RealName: '小兰' });
  // The reply holds no name at all, so the name that was asked for is used.
  line.answer();
  const { userInfoModule, accountInfoModule, DressUp } = GameData;
  expect([userInfoModule.roleId, DressUp, accountInfoModule.realName]).toEqual([103, { Hat: 9300 }, '小兰']);
});

test('a new name is counted: the next one costs more', () => {
  line.answer(profile(7, 4), 'AccountId.Info');
  accountService.accountEidt(owner, { RealName: '小红' });
  line.answer({ Data: { RealName: '小红' } });
  expect(GameData).toMatchObject({
    accountInfoModule: { realName: '小红' },
    userInfoModule: { extend: { EditRealNameNum: 1 } },
  });
});

test('a growth task is replaced by its id, an unknown one changes nothing', () => {
  const changed = { Id: 1, Status: 1000 };
  line.answer({ Data: { Id: 2, Status: 1000 } }, 'Account.MainTaskUpdate');
  // The login told only of task 1, so a change to task 2 finds nothing to replace and is not added
  // to the list.
  expect(GameData.newbieTask).toEqual(login.NewbieTask);
  expect(line.answer({ Data: changed }, 'Account.MainTaskUpdate')).toEqual([
    ['Account_MainTaskUpdate', changed],
  ]);
  expect(GameData.newbieTask?.Tasks).toEqual([changed]);
});

test('growth is complete when every task is done, or when none is told; a refusal says nothing about it', () => {
  const complete = [
    { First: 1000, Second: '1000' },
    { First: 1000, Second: 0 },
    login.NewbieTask,
    undefined,
  ].map((NewbieTask) => {
    line.answer({ NewbieTask }, 'Account.NewbieTask');
    return GameData.newbieComplete;
  });
  expect(complete).toEqual([true, false, false, true]);

  // An incomplete state is set first, since the loop has ended with a complete one. The refusal
  // has no `NewbieTask` either, and must not be mistaken for an answer that says all is done.
  line.answer({ NewbieTask: login.NewbieTask }, 'Account.NewbieTask');
  line.answer({ Code: 500 }, 'Account.NewbieTask');
  expect(GameData).toMatchObject({ newbieTask: login.NewbieTask, newbieComplete: false });
});

test('what a server tells of the player by itself is kept before others hear of it', () => {
  const days = { Monday: 30 };
  // The event carries null and not the days, which listeners find in `GameData`. The flag comes as
  // 1 and is kept as true.
  expect(line.answer({ Data: days, ResetFlag: 1 }, 'DayTime.GetWeekDayTime')).toEqual([
    ['DAYTIME_GETWEEKDAYTIME_RESPONSE_MSG', null],
  ]);
  line.answer({ Task: { Id: 3 } }, 'Account.Task');
  expect(GameData).toMatchObject({
    dayTimeGetWeekDayTimeInfoModule: days,
    resetFlag: true,
    accountTaskInfoModule: { task: { Id: 3 } },
  });
});
