/*
 * Logs clients in to a test server and checks what a player may wear, what a rise in level costs
 * and brings, and how much of a player others get to see. Each test starts its own server with the
 * accounts it needs and reads the answers to its questions, in one case also the messages that the
 * server pushes unasked.
 */
import { afterEach, expect, test } from 'vitest';
import { Client, closeAll, type Frame, serve, serveWith } from './client';

afterEach(closeAll);

const DAY = 86_400_000;

test('frames are worn by who owns them, and pictures by who has come so far', async () => {
  const server = await serveWith({ demo: { props: { 803: 1 } } });
  const { client } = await Client.play(server, 'demo');
  const { Data } = await client.ask('Prop.MyList', { ModuleId: 4 });
  expect([Data.AllPropList.length, Data.MyPropList]).toEqual([9, [{ ModuleId: 4, PropID: 803 }]]);

  // All values are sent without waiting in between, yet the codes come back in the order of the
  // values, as Promise.all keeps it.
  const codes = (path: string, field: string, values: (string | number)[]) =>
    Promise.all(values.map(async (value) => (await client.ask(path, { [field]: value })).Code));
  // The bag was given only 803. 800 is accepted all the same, while 801 is refused.
  expect(await codes('Account.EditAvatarBox', 'AvatarBox', [801, 30, 800, 803])).toEqual([
    500, 500, 200, 200,
  ]);
  const codesOf = (keys: (string | number)[]) => codes('Account.EditHeadPortrait', 'HeadPortrait', keys);
  expect(new Set(await codesOf(['102-4', '101', '7-1', '1-26', '../1']))).toEqual(new Set([500]));
  expect(await codesOf([102, '102-2', '1-25', '6-37'])).toEqual([200, 200, 200, 200]);
  // The values went out together, so this also needs them to be handled in the order they were
  // sent: 803 and '6-37' came last.
  expect((await client.ask('Account.Info')).UserInfo).toMatchObject({ AvatarBox: 803, HeadPortrait: '6-37' });
  // The own face, also as older pages ask for it, follows role and hair.
  for (const own of ['', 102]) {
    // Another picture is put on first, or the empty name afterwards would prove nothing.
    expect(await codesOf(['102-2', own])).toEqual([200, 200]);
    expect((await client.ask('Account.Info')).UserInfo.HeadPortrait).toBe('');
  }
});

test('an adventurer rises for privilege coins, and gets the privileges of the week by letter, each once', async () => {
  // The server reads its time from this variable, so adding to it lets a week pass at once.
  let now = Date.UTC(2025, 2, 3, 4);
  const server = await serveWith({ player: { props: { 999: 1100 } } }, { now: () => now });
  const { client, MemberToken } = await Client.play(server, 'player');
  const gifts = async () => {
    const letters: Frame[] = (await client.ask('SysMsg.List')).Data;
    return letters.map(({ Awards }) => JSON.parse(Awards));
  };
  const cans = [{ PropID: 30, Change: 2 }];
  // The newest letter comes first: the cans belong to the step to level 2, the coins and diamonds
  // to the step to level 3.
  const bySteps = [
    { Coin: 900, Diamond: 90, Props: [] },
    { Coin: 0, Diamond: 0, Props: cans },
  ];

  expect((await client.ask('Account.UpgradeRoleLevel')).Data).toEqual({ RoleLevel: 2 });
  expect((await client.ask('Account.UpgradeRoleLevel')).Data).toEqual({ RoleLevel: 3 });
  // Each letter lights the dot of the friends, where letters lie.
  expect(client.pushed('MyFriend.RecMessage')).toHaveLength(2);
  // Of 1100 privilege coins the first rise takes 400 and leaves 700, the second takes 660 and
  // leaves 40, too few for a third.
  expect(client.pushed('Prop.Change').map(({ ChangeProps: [{ Total }] }) => Total)).toEqual([700, 40]);
  expect(await client.ask('Account.UpgradeRoleLevel')).toMatchObject({
    Code: 500,
    Msg: '特权币不够了：每周任务获得',
  });
  // In the same week this may add no letter. Seven days later it brings one, which holds the gifts
  // of both steps together.
  await client.ask('Account.Init', { MemberToken });
  expect(await gifts()).toEqual(bySteps);
  now += 7 * DAY;
  await client.ask('Account.Init', { MemberToken });
  expect(await gifts()).toEqual([{ Coin: 900, Diamond: 90, Props: cans }, ...bySteps]);
});

test('nobody rises above the highest level', async () => {
  const { client } = await Client.play(await serve(), 'demo');
  expect((await client.ask('Account.UpgradeRoleLevel')).Msg).toBe('已经是最高等级了');
});

test('others learn neither by which name a player logs in, nor what they own; only friends when they study', async () => {
  const server = await serveWith({ demo: { friends: [] } });
  const { client: player, login } = await Client.play(server, 'player');
  const { client: demo } = await Client.play(server, 'demo');
  const { AccountId } = login.Data.User;
  const days = async () => (await demo.ask('Account.Info', { AccountId })).WeekDayTimeReport.length;
  const own = (await player.ask('Account.Info')).UserInfo;
  expect(own).toMatchObject({ AccountName: 'player', Coin: login.Data.User.Coin });
  for (const answer of [
    await demo.ask('Account.Info', { AccountId }),
    await demo.ask('MySpace.Info', { AccountId }),
  ]) {
    // One answer has UserInfo under Data, the other at its top.
    const { UserInfo } = answer.Data ?? answer;
    expect(UserInfo).toMatchObject({ AccountId, Level: own.Level, Extend: { MedalSet: '' } });
    // Searching the answer as text finds a field at any depth. The quotes around Coin and Diamond
    // limit the match to exactly these names, while a word like Stone is also found inside a
    // longer one.
    expect(JSON.stringify(answer)).not.toMatch(
      /AccountName|"Coin"|"Diamond"|Stone|Raffle|CreateTime|EditRealName|RecAward|StudyTime|ContinuousLogin/,
    );
  }
  expect(await days()).toBe(0);
  const recommended: Frame[] = (await demo.ask('MyFriend.Recommend')).Data;
  expect(new Set(recommended.map(({ Ltmsg }) => Ltmsg))).toEqual(new Set(['在线']));
  await demo.ask('MyFriend.ApplyTo', { FriendId: AccountId });
  // Each applies to the other, and that alone has to make them friends: there is no separate step
  // of accepting.
  await player.ask('MyFriend.ApplyTo', { FriendId: (await demo.ask('Account.Info')).UserInfo.AccountId });
  expect(await days()).toBeGreaterThan(0);
});
