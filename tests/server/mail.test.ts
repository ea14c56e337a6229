import { afterEach, expect, test } from 'vitest';
import { sendMail } from '../../server/player/mail';
import { newPlayer } from '../../server/player/Player';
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
  for (let i = 1; i <= 50; i++) sendMail(player, i, { text: `${i}` });
  expect(player.mail.map(({ text }) => text)).toEqual([
    ...Array.from({ length: 49 }, (_, i) => `${50 - i}`),
    'gift',
  ]);
  expect(new Set(player.mail.map(({ id }) => id)).size).toBe(50);
});
