import { afterEach, expect, it, test } from 'vitest';
import { firstClothes } from '../../server/player/newcomers';
import { newPlayer, type Player } from '../../server/player/Player';
import { growthTask } from '../../server/rules/growthTasks';
import { newHome } from '../../server/rules/home';
import { WordMode } from '../../src/core/rules/wordMode';
import { Client, closeAll, type Frame, serve } from './client';

afterEach(closeAll);

const passed = (mode: WordMode) => ({ passes: { cat: `${mode}` } });
const pet = (more: object) => ({
  pets: [{ PetId: 1, PetModelId: 101, PetLevel: 1, CreateTime: 0, ...more }],
});
const home = newHome();
const bag = (things: number[]) => ({ props: Object.fromEntries(things.map((id) => [id, 1])) });
const firstSuit = Object.values(firstClothes(101));
const newcomer = { ...newPlayer('', 0), ...bag(firstSuit) };

/** By task: a player who has just done it. */
const DONE: Record<number, Partial<Player>> = {
  1: { level: 2 },
  2: passed(WordMode.Meaning),
  3: passed(WordMode.Copy),
  4: passed(WordMode.Compose),
  5: passed(WordMode.Reading),
  6: { cards: [1, 2, 3] },
  7: { level: 3 },
  8: { week: { ...newPlayer('', 0).week, hasPaid: true } },
  9: { raffle: { tickets: 10, spent: 0, opened: [] } },
  10: bag([...firstSuit, 9210]),
  11: { level: 7 },
  12: { achieved: [101001] },
  13: { roleLevel: 2 },
  14: pet({ Closeness: 2 }),
  15: { home: { ...home, tree: { ...home.tree, watered: 1 } } },
  16: { level: 11 },
  17: { shelf: { own: [], passes: { book: {} } } },
  18: { level: 4 },
  19: { friends: [1] },
  20: { drills: { a: {} as never } },
  21: { level: 15 },
  22: { level: 16 },
  23: pet({ PetLevel: 2 }),
  24: { level: 17 },
  25: { level: 11 },
};

it.each(Object.entries(DONE))('task %s is done by playing, and not before', (id, has) => {
  const status = (player: Player) => growthTask(player, Number(id))?.Status;
  expect([status(newcomer), status({ ...newcomer, ...has })]).toEqual([0, 1000]);
});

test('a task pays once; a new level tells of what it has opened', async () => {
  const { client } = await Client.play(await serve(), 'demo');
  const claim = async (TaskId: number) => (await client.ask('Account.NewbieReward', { TaskId })).Code;
  expect([await claim(11), await claim(11), await claim(99)]).toEqual([200, 500, 500]);
  expect(client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([500]);
  const { NewbieTask } = await client.ask('Account.NewbieTask');
  expect(NewbieTask.Tasks.find(({ Id }: Frame) => Id === 11).Status).toBe(2000);
});
