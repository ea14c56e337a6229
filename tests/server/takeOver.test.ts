/*
 * Writes 400 players straight into the database of a stopped server, in an older form, then starts
 * servers on the same folder. The rankings must come to hold these players, and one of them must
 * be able to log in at once. Servers and `keepAsBefore` take turns with the folder, so each is
 * closed before the other opens it.
 */
import { afterEach, expect, test } from 'vitest';
import type { Player } from '../../server/player/Player';
import { type Change, Database } from '../../server/store/Database';
import { printOf } from '../../server/store/secrets';
import { waitFor } from '../support/waitFor';
import { Client, closeAll, type Frame, serve } from './client';

afterEach(closeAll);

const KIDS = 400;
const FIRST = 20_000;

/** Keeps players as older servers do: with nothing beside account and player, under a form of their own. */
async function keepAsBefore(folder: string, changes: (kid: number) => Partial<Player>) {
  const database = new Database(folder);
  // Account 10001 is the model for the rest. Its `standing` is dropped and not put back, while its
  // token is replaced below by the print of a text such as `token20000`, with which the last test
  // logs in.
  const { memberToken, standing, ...account } = JSON.parse(database.read('accounts', 10_001, ''));
  const player = JSON.parse(database.read('players', 10_001, ''));
  // The ids run from 20000 to 20399 at each call, so a second call writes the same players again.
  const texts = Array.from({ length: KIDS }, (_, kid): Change[] => {
    const id = FIRST + kid;
    const own = {
      ...account,
      id,
      name: `kid${id}`,
      loginTokens: [],
      memberToken: printOf(`token${id}`),
      lessons: { ...account.lessons, form: 0 },
    };
    return [
      { kind: 'accounts', id, part: '', text: JSON.stringify(own) },
      { kind: 'players', id, part: '', text: JSON.stringify({ ...player, roleId: 101, ...changes(kid) }) },
    ];
  });
  await database.write(texts.flat());
  await database.close();
}

test('who was kept by an older server stands in all rankings soon, also when a server ended before or came between', async () => {
  const { folder } = await serve();
  await closeAll();
  // With 50 seconds, kid 0 has a best time of 50,000 and kid 399 one of 449,000. Times played and
  // minutes studied grow with the number too, so the fastest list begins with kid 0 and the other
  // two with kid 399.
  const write = (seconds: number) => (kid: number) => ({
    name: `kid${kid}`,
    records: { '1-cat-2': { times: 1 + kid, best: 1000 * (seconds + kid) } },
    studied: { '2026-12-01': 60_000 * (100_000 + kid) },
  });
  const expectAll = async (best: number) => {
    const { client } = await Client.play(await serve({ folder }), 'player');
    const record = async (RankType: string): Promise<Frame[]> =>
      (await client.ask('WordGame.RecordRank', { RankType, BigId: 1, SmallId: 1, MicroId: 1 })).Data.RankList;
    const fastest = Array.from({ length: 100 }, (_, i) => best + 1000 * i);
    // Asked again until it fits, as the server answers before the rankings are filled.
    await waitFor(async () => expect((await record('1')).map(({ sumtime }) => sumtime)).toEqual(fastest));
    const hardest: Frame[] = (await client.ask('Report.GameNumRank')).Data.RankList;
    for (const [i, { RealName }] of hardest.entries()) expect(RealName).toBe(`kid${KIDS - 1 - i}`);
    expect((await record('2'))[0]).toMatchObject({ realname: `kid${KIDS - 1}`, paynum: KIDS });
    await closeAll();
  };
  await keepAsBefore(folder, write(50));
  // Ends in the midst of it.
  await serve({ folder });
  await closeAll();
  await expectAll(50_000);
  // The server between has ranked these players already; times that are 20 seconds shorter show
  // whether it is their new records that count.
  await keepAsBefore(folder, write(30));
  await expectAll(30_000);
});

test('who was kept by an older server plays on at once', async () => {
  const { folder } = await serve();
  await closeAll();
  await keepAsBefore(folder, () => ({}));
  const client = await Client.open((await serve({ folder })).port);
  expect(await client.ask('Account.Init', { MemberToken: `token${FIRST}` })).toMatchObject({ Code: 200 });
});
