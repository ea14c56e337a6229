/*
 * Covers letters to players: claiming what they hold, which ones a full box drops, and how their
 * day is told. The claim is played through a server, while the box and the wording are tested
 * directly on the rules. A letter that holds something unclaimed outlives the limit of 50.
 */
import { afterEach, expect, test } from 'vitest';
import { sendMail } from '../../server/player/mail';
import { newPlayer } from '../../server/player/Player';
import { spokenDay } from '../../server/rules/day';
import { Client, closeAll, type Frame, serveWith } from './client';

afterEach(closeAll);

test('what lies in a letter is paid once', async () => {
  const { client, login } = await Client.play(await serveWith({ demo: { roleLevel: 1, talks: {} } }), 'demo');
  const lettersNow = async (): Promise<Frame[]> => (await client.ask('SysMsg.List')).Data;
  const all = await lettersNow();
  expect(login.Data.MyFriendRedDot).toBe(all.filter(({ RecFlag }) => RecFlag === 0).length);
  const letters = all.filter(({ FromName }) => FromName === '词屿邮差');
  expect(letters.map(({ RecFlag }) => RecFlag)).toEqual([0, 0, 1]);
  const [{ Id, Awards }, , plain] = letters;
  expect(JSON.parse(Awards)).toMatchObject({ Coin: 500, Props: [{ PropID: 30, Change: 2 }, {}, {}] });
  const claim = (id: number) => client.ask('SysMsg.RecAwards', { Id: id });
  // The claims are awaited from left to right: the first pays, the second finds the letter already
  // claimed, and the third asks for a letter with nothing to claim.
  expect([(await claim(Id)).Code, (await claim(Id)).Code, (await claim(plain.Id)).Code]).toEqual([
    200, 500, 500,
  ]);
  expect(client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([500]);
  expect(client.pushed('Prop.Change')[0].ChangeProps[0]).toMatchObject({ PropID: 30, Total: 22 });
  expect((await lettersNow()).find((letter) => letter.Id === Id)?.RecFlag).toBe(1);
});

test('a full box lets go of the oldest letter that holds nothing', () => {
  const player = newPlayer('小明', 0);
  sendMail(player, 0, { text: 'gift', awards: { Coin: 1 } });
  // These make 51 letters with the gift. The gift is the oldest but holds something, so letter 1
  // goes instead, leaving 50 down to 2 and the gift, newest first.
  for (let i = 1; i <= 50; i++) sendMail(player, i, { text: `${i}` });
  expect(player.mail.map(({ text }) => text)).toEqual([
    ...Array.from({ length: 49 }, (_, i) => `${50 - i}`),
    'gift',
  ]);
  expect(new Set(player.mail.map(({ id }) => id)).size).toBe(50);
});

test('no letter is lost that holds something, however many there are', () => {
  const player = newPlayer('小明', 0);
  for (let i = 1; i <= 60; i++) sendMail(player, i, { text: 'gift', awards: { Coin: 1 } });
  // The box is already over its limit with 60 gifts, yet the newest plain letter stays and the
  // plain one before it goes.
  for (const text of ['hello', 'hello again']) sendMail(player, 61, { text });
  expect(player.mail.map(({ text }) => text)).toEqual(['hello again', ...Array(60).fill('gift')]);
  // Once claimed, a gift counts as holding nothing. The next letter makes 62, and twelve go at
  // once.
  for (const letter of player.mail) letter.isClaimed = true;
  sendMail(player, 62, { text: 'last' });
  expect(player.mail).toHaveLength(50);
});

test.each([
  ['2026-01-02T00:05:00', '今天 00:05'],
  ['2026-01-01T23:59:00', '昨天 23:59'],
  ['2025-12-31T23:59:00', '2025年12月31日'],
])('a letter of %s came %s', (at, told) => {
  // The fixed offset frees the test from the machine's time zone. Seven in the morning in Shanghai
  // is still 23:00 of the day before in UTC, so counting days in UTC would call 23:59 today
  // instead of yesterday.
  const inShanghai = (time: string) => Date.parse(`${time}+08:00`);
  expect(spokenDay(inShanghai(at), inShanghai('2026-01-02T07:00:00'))).toBe(told);
});
