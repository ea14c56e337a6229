/*
 * Sets up the hub for a test at a fixed time and clears it away again. comeHome resets the clock,
 * the list of requests and a few fields of GameData, puts the answers in place and lets the server
 * greet the player before the scene is shown. logIn can be called again later to act out a new
 * connection, and leave destroys the screens so that the next test finds none.
 */
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { NewMainScene } from '../../../src/features/hub/NewMainScene';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { step } from '../../support/engine';
import { asked, type Reply, server, tell } from './server';

GameConfig.init();

export const NOW = new Date('2026-12-21T10:00:00+08:00').getTime();
/**
 * Counts from NOW, not from the present time of the clock. A test that logs in again after 61
 * minutes must pass nextPoint 70 to leave 9 minutes.
 */
const at = (minutes: number) => new Date(NOW + minutes * 60_000).toISOString();

const person = {
  AccountId: 7,
  AccountName: 'xiaoming',
  RealName: '小明',
  RoleId: 102,
  Coin: 500,
  Diamond: 20,
};

interface Player {
  step?: number;
  level?: number;
  stamina?: number;
  /** Minutes until the next point. */
  nextPoint?: number;
  login?: Reply;
  /** What the server has to tell beside, by path. */
  news?: Record<string, Reply>;
  /** The server doesn't tell who it is. */
  unknown?: boolean;
}

/** What the server tells at each opening of the connection. */
export function logIn({ stamina = 50, nextPoint = 10, login = {} }: Player = {}) {
  tell('Account.Init', {
    Data: {
      User: { ...person, Extend: {}, Pets: [{ PetId: 102, PetModelId: 102, PetLevel: 1 }] },
      Props: [],
      StaminaRecovery: { Stamina: stamina, StaminaLimit: 50, RecoveryTime: at(nextPoint) },
      WeekTask: { Tasks: {}, Boxs: {} },
      NewbieTask: { Tasks: [] },
      Acts: [],
      RedDots: [],
      OnlineAwardState: 0,
      MyFriendRedDot: 0,
      WarId: 0,
      ServerTime: new Date(wallClock.now()).toISOString(),
      PassHistory: '1,1',
      ...login,
    },
  });
}

/** A player who has just come home. */
export async function comeHome(player: Player = {}) {
  const { step: guide = 2026, level = 20 } = player;
  wallClock.setNow(NOW);
  asked.length = 0;
  Object.assign(GameData, { isInGuide: true, portType: 0, accountInfoModule: undefined });
  const UserInfo = { ...person, Level: level, Exp: 3, Ce: 900, RoleLevel: 2, HeadPortrait: '', Step: guide };
  const space = { HouseId: 1, Tree: { Level: 1, TotalWaterNum: 0 }, Mine: { Level: 1, RecNum: 0 } };
  // Answers are merged into the shared table, so one that a test has put under another path stays.
  // The player's news comes last and wins over the defaults.
  Object.assign(server, {
    'Account.Info': { UserInfo: { ...UserInfo, Extend: {} } },
    'MyFriend.ApplyListCompress': { Data: [] },
    'MySpace.Info': {
      Data: { MySpace: space, UserInfo: { ...UserInfo, Pets: [] }, DressUp: {}, StealInfo: [] },
    },
    'MySpace.EventLogs': { Data: [] },
    'SysNotice.List': { Data: [] },
    'InviteeReward.GetInviteeRewards': { Data: { is_claimed: 1 } },
    ...player.news,
  });
  if (player.unknown) server['Account.Info'] = undefined;
  logIn(player);
  const hub = new NewMainScene();
  hub.show();
  // These 4 s have passed on the clock when a test begins: a point due in one minute then shows
  // 00:56.
  await step(4000);
  return hub;
}

export async function leave() {
  for (const screen of screens.screens.reverse()) screen.destroy();
  await step(500);
}
