/*
 * Opens the ranking of one level and checks its rows, its two tabs and the profile of a tapped
 * player. Answers are laid into the shared `server` table by the name of the request, and `sent`
 * reads back what was asked. `open` lays the ranking there before it shows the screen, because the
 * screen asks as it opens. The player is account 1, so a row with `stuid` 1 is their own.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import type { RankRow } from '../../../src/core/gameRecords';
import { screens } from '../../../src/engine/stack';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { GameRank } from '../../../src/features/tasks/ranking/GameRank';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { asked, sent, server, tip } from '../hub/server';

GameConfig.init();
useFiles({});
hearSounds();

/**
 * A value for rows without a time: it reads as passed in the list, and as no time yet in the
 * player's own row.
 */
const UNTIMED = 100_000_000;
const row = (stuid: number, sumtime: number, more: Partial<RankRow> = {}): RankRow => ({
  rankno: 0,
  realname: `P${stuid}`,
  sumtime,
  paynum: 4,
  currschool: '',
  headportrait: '',
  avatarbox: '',
  modelid: 101,
  stuid,
  ...more,
});

beforeEach(() => {
  for (const screen of screens.screens) screen.close();
  // Emptied in place, because the array belongs to the helper and is shared with it.
  asked.length = 0;
  GameData.accountInfoModule = { accountId: 1 } as typeof GameData.accountInfoModule;
});

async function open(RankList: RankRow[], MyRank = row(1, UNTIMED)) {
  server['WordGame.RecordRank'] = { Data: { RankList, MyRank } };
  const rank = new GameRank(1, 2, 3);
  rank.popup();
  await step(400);
  return rank;
}

it('shows places, times and faces, and the own place below', async () => {
  const shown = [37_549, 60_000, 61_000, 120_000].map((time, i) => row(i + 2, time));
  const faces = [row(9, UNTIMED, { headportrait: 'http://old/face', modelid: 1102 })];
  const { historyList, selfInfoBox } = await open([...faces, ...shown]);
  const texts = historyList.shownCells.map(({ placeTxt, sumTime }) => [placeTxt.text, sumTime.text]);
  // The first three places have no number as text. Times are cut, not rounded: 37549 ms gives
  // 37.54 seconds. Parts that are zero are left out, so 120000 ms is two minutes without seconds.
  expect(texts).toEqual([
    ['', '已通过'],
    ['', '时间: 37.54秒'],
    ['', '时间: 60秒'],
    ['4', '时间: 1分1秒'],
    ['5', '时间: 2分'],
  ]);
  // Model 1102 leads to picture 102, and the portrait address in the row is not used.
  expect(historyList.cellAt(0)?.faceImg.skin).toMatch(/avatar\/102\.png$/);
  const [own] = selfInfoBox.shownCells;
  expect([own.placeTxt.text, own.sumTime.text]).toEqual(['未上榜', '时间：暂无']);
});

it('asks for the other ranking, once, and shows no answer that comes too late', async () => {
  const rank = await open([row(2, 1000)]);
  server['WordGame.RecordRank'] = undefined;
  for (const tab of [rank.timeTypeBtn, rank.countTypeBtn, rank.countTypeBtn]) tap(tab);
  await step(100);
  const level = { BigId: 1, SmallId: 2, MicroId: 3 };
  // Opening asks for type 1. Of the three taps, the one on the tab already chosen and the second
  // one on the other tab ask nothing.
  expect(sent('WordGame.RecordRank')).toMatchObject([
    { RankType: '1', ...level },
    { RankType: '2', ...level },
  ]);
  // The row of the first ranking must not stay under the other tab.
  expect(rank.historyList.length).toBe(0);
});

it('shows who was tapped last, and asks that player to be a friend', async () => {
  const rank = await open([row(1, 1000), row(7, 2000)]);
  const profile = { BigId: '0', RealName: '小雨', WingId: 0, RoleId: 102, DressUp: {} };
  server['Account.Info'] = { UserInfo: profile, StudyWord: 30 };
  // Both rows are tapped without waiting. The request for friendship further down goes to 7, the
  // second of them.
  for (const index of [0, 1]) tap(rank.historyList.cellAt(index) ?? rank);
  await step(300);
  expect([rank.titleTxt.text, rank.islandTxt.text]).toEqual(['小雨', '魔法森林']);
  server['MyFriend.ApplyTo'] = { Msg: '申请已发送' };
  tap(rank.addFriendBtn);
  await step(50);
  expect(sent('MyFriend.ApplyTo')).toMatchObject([{ FriendId: 7 }]);
  expect(tip).toHaveBeenLastCalledWith('申请已发送');

  // Row 0 is the player's own: a tip answers, and the count of requests stays at one.
  tap(rank.historyList.cellAt(0) ?? rank);
  await step(300);
  tap(rank.addFriendBtn);
  expect(tip).toHaveBeenLastCalledWith('不能添加自己');
  expect(sent('MyFriend.ApplyTo')).toHaveLength(1);
});
