import { afterEach, expect, test } from 'vitest';
import { writeWav } from '../../server/speech/wav';
import { spoken } from '../support/spoken';
import { Client, closeAll, type Frame, serve, upload } from './client';

afterEach(closeAll);

const silence = writeWav({ rate: 16_000, samples: new Int16Array() });

test('the words of a letter group are read one by one, and the group is passed and paid once', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  const groups = async () => (await client.ask('PhonicsKids.Group', { Level: '2' })).Data;
  const { Id } = (await groups()).List.find(({ Letters }: Frame) => Letters === 'sh');
  const words = async () => (await client.ask('PhonicsKids.GroupWord', { Id })).Data;
  const read = (sound: Buffer, Word = '') =>
    upload(server.url, 'phonics/group', sound, { MemberToken, Id, Word });
  const standing = async () => {
    const { FRate, List } = await groups();
    return { FRate, PassFlag: List.find((cell: Frame) => cell.Id === Id).PassFlag };
  };

  expect(await standing()).toEqual({ FRate: 0, PassFlag: '0' });
  const { SubJson } = await words();
  expect(SubJson[0]).toMatchObject({ Word: 'fish', Cn: '鱼', Symbol: '[fɪʃ]' });

  const readAll = async () => {
    const judged: Frame[] = [];
    for (const { Word } of SubJson) judged.push(await read(await spoken(Word)));
    return judged;
  };
  expect(await read(silence)).toMatchObject({ Result: 0 });
  const judged = await readAll();
  // Whoever didn't hear the answer reads the same word again.
  const last = SubJson.at(-1).Word;
  expect(await read(await spoken(last), last)).toMatchObject({ PassFlag: 1, Prize: judged.at(-1)?.Prize });
  expect(await words()).toMatchObject({ LastIndex: 0 });
  const [{ Word: first }] = SubJson;
  for (let again = 0; again < 2; again++)
    expect(await read(await spoken(first), first)).toMatchObject({ Result: 1, LastIndex: 1 });

  expect(judged.map(({ Result, PassFlag }) => [Result, PassFlag])).toEqual([
    ...SubJson.slice(1).map(() => [1, undefined]),
    [1, 1],
  ]);
  const coins = client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin);
  expect(judged.at(-1)?.Prize).toEqual({ Coin: coins[0] });
  expect(await standing()).toEqual({ FRate: 1, PassFlag: '1' });

  // Who reads them again, and this time badly, loses nothing and wins nothing.
  for (let last: Frame = {}; !last.PassFlag; ) {
    last = await read(silence);
    if (last.PassFlag) expect(last).toMatchObject({ PassFlag: 2, Prize: { Coin: 0 } });
  }
  expect(await standing()).toMatchObject({ PassFlag: '1' });
  expect((await readAll()).at(-1)).toMatchObject({ PassFlag: 1, Prize: { Coin: 0 } });
  expect(client.pushed('Money.Change')).toHaveLength(1);
});

test('a group that is read faster than the game asks for it is neither passed nor paid', async () => {
  let now = Date.now();
  const server = await serve({ now: () => now });
  const { client, MemberToken } = await Client.play(server, 'player');
  now += 60_000;
  const { List } = (await client.ask('PhonicsKids.Group', { Level: '2' })).Data;
  const readAll = async (Id: number, pause: number) => {
    let last: Frame = {};
    for (const { Word } of (await client.ask('PhonicsKids.GroupWord', { Id })).Data.SubJson) {
      now += pause;
      last = await upload(server.url, 'phonics/group', await spoken(Word), { MemberToken, Id, Word: '' });
    }
    return [last.PassFlag, last.Prize];
  };
  expect(await readAll(List[0].Id, 2000)).toEqual([1, { Coin: 100 }]);
  expect(await readAll(List[1].Id, 500)).toEqual([2, { Coin: 0 }]);
  expect(await readAll(List[1].Id, 2000)).toEqual([1, { Coin: 100 }]);
});
