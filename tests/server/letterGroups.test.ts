/*
 * Checks how a player reads the words of a letter group aloud. The lists come over the client's
 * line, each recording goes to the server as an upload, and a prize shows both in the answer to
 * the last word and as a Money.Change push. The recordings are spoken words or a silent one. Two
 * tests move the server's clock themselves, because pauses between words and the change of day
 * matter to what is counted.
 */
import { afterEach, expect, test } from 'vitest';
import { writeWav } from '../../server/speech/wav';
import { spoken } from '../support/spoken';
import { Client, closeAll, type Frame, serve, upload } from './client';

afterEach(closeAll);

/**
 * A WAV without any samples: a proper file in which there is nothing to understand.
 */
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
    // One word after another, as the server keeps count of how far the reading has come.
    for (const { Word } of SubJson) judged.push(await read(await spoken(Word)));
    return judged;
  };
  // Not understood, so the reading doesn't move on: all words are still ahead for readAll().
  expect(await read(silence)).toMatchObject({ Result: 0 });
  const judged = await readAll();
  // Whoever didn't hear the answer reads the same word again.
  const last = SubJson.at(-1).Word;
  // Naming the word that ended the group brings its answer back with the same prize, not a new
  // payment.
  expect(await read(await spoken(last), last)).toMatchObject({ PassFlag: 1, Prize: judged.at(-1)?.Prize });
  expect(await words()).toMatchObject({ LastIndex: 0 });
  const [{ Word: first }] = SubJson;
  // Naming the first word twice leaves LastIndex at 1 both times. If a repeat counted as a further
  // word, the second answer would say 2.
  for (let again = 0; again < 2; again++)
    expect(await read(await spoken(first), first)).toMatchObject({ Result: 1, LastIndex: 1 });

  // Every word but the last is just understood, and only the last one carries the PassFlag.
  expect(judged.map(({ Result, PassFlag }) => [Result, PassFlag])).toEqual([
    ...SubJson.slice(1).map(() => [1, undefined]),
    [1, 1],
  ]);
  const coins = client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin);
  expect(judged.at(-1)?.Prize).toEqual({ Coin: coins[0] });
  expect(await standing()).toEqual({ FRate: 1, PassFlag: '1' });

  // Who reads them again wins nothing.
  expect((await readAll()).at(-1)).toMatchObject({ PassFlag: 1, Prize: { Coin: 0 } });
  // A prize of 0 coins sends no push, so the first one remains the only one.
  expect(client.pushed('Money.Change')).toHaveLength(1);
});

test('who is not understood passes a group like everybody; without a voice its prize waits for one', async () => {
  let now = Date.now();
  const server = await serve({ now: () => now });
  const { client, MemberToken } = await Client.play(server, 'player');
  const { List } = (await client.ask('PhonicsKids.Group', { Level: '2' })).Data;
  const another = await spoken('elephant');
  const readAll = async (Id: number, sound: Buffer) => {
    await client.ask('PhonicsKids.GroupWord', { Id });
    // Sends the same recording until the group is decided, since a word that isn't understood has
    // to be tried more than once. Four seconds pass before each try, so haste can't be what costs
    // the prize.
    for (let last: Frame = {}; ; ) {
      now += 4000;
      last = await upload(server.url, 'phonics/group', sound, { MemberToken, Id, Word: '' });
      if (last.PassFlag) return [last.PassFlag, last.Prize.Coin];
    }
  };
  const toPractise = async () => (await client.ask('WordGame.ErrorNum')).Data.ErrorNum;

  const before = await toPractise();
  // Silence passes the group but pays nothing, and it adds no word to practise.
  expect([await readAll(List[0].Id, silence), await toPractise()]).toEqual([[1, 0], before]);
  expect(await readAll(List[0].Id, silence)).toEqual([1, 0]);
  expect((await client.ask('PhonicsKids.Group', { Level: '2' })).Data.List[0].PassFlag).toBe('1');
  // A voice with the wrong word does earn the 100 coins that two silent rounds left untouched. The
  // round after it finds them taken.
  expect(await readAll(List[0].Id, another)).toEqual([1, 100]);
  expect(await readAll(List[0].Id, another)).toEqual([1, 0]);
  const misread = await toPractise();
  expect(misread).toBeGreaterThan(before);
  // Silence on another day doesn't make up for them.
  now += 86_400_000;
  // The next day, a silent round neither pays nor takes the misread words off the list to
  // practise.
  expect([await readAll(List[0].Id, silence), await toPractise()]).toEqual([[1, 0], misread]);
});

test('a group that is read faster than the game asks for it is neither passed nor paid', async () => {
  let now = Date.now();
  const server = await serve({ now: () => now });
  const { client, MemberToken } = await Client.play(server, 'player');
  now += 60_000;
  const { List } = (await client.ask('PhonicsKids.Group', { Level: '2' })).Data;
  // The pause is in milliseconds on the server's clock, which stands still while the recordings
  // are made and sent.
  const readAll = async (Id: number, pause: number) => {
    let last: Frame = {};
    for (const { Word } of (await client.ask('PhonicsKids.GroupWord', { Id })).Data.SubJson) {
      now += pause;
      last = await upload(server.url, 'phonics/group', await spoken(Word), { MemberToken, Id, Word: '' });
    }
    return [last.PassFlag, last.Prize];
  };
  expect(await readAll(List[0].Id, 2000)).toEqual([1, { Coin: 100 }]);
  // Half a second between words gives PassFlag 2 and no coins. The prize isn't used up by that, as
  // the slower round below still gets its 100.
  expect(await readAll(List[1].Id, 500)).toEqual([2, { Coin: 0 }]);
  expect(await readAll(List[1].Id, 2000)).toEqual([1, { Coin: 100 }]);
});
