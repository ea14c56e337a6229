/*
 * Checks how pets grow, first with the bare rule for feeding and then through a running server as
 * the demo player. The server tests compare two things: the answer to a request, and the messages
 * pushed beside it, which tell of money, props and strength. What the player owned at login is the
 * starting point for the expected amounts.
 */
import { afterEach, expect, it, test } from 'vitest';
import { feed } from '../../server/rules/pets';
import { startingPet } from '../../src/core/startingPet';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

// The last list holds the levels gained, the new Closeness and the Friendliness left. In the
// second row 4 + 10 = 14 points pay the 10 of the first level and leave 4. At level 200 the rest
// is dropped.
it.each([
  ['stays in its level', { Closeness: 1, Friendliness: 0 }, 9, [0, 1, 9]],
  ['keeps what is left over', { Closeness: 1, Friendliness: 4 }, 10, [1, 2, 4]],
  ['rises by several levels at once', { Closeness: 1 }, 100, [5, 6, 10]],
  ['ends at the highest level', { Closeness: 199, Friendliness: 2200 }, 100, [1, 200, 0]],
])('a fed pet %s', (_, before, points, after) => {
  const pet = { ...startingPet(101), ...before };
  // feed changes the pet itself and must stand first: the array is filled from left to right, and
  // the other two entries read the result.
  expect([feed(pet, points), pet.Closeness, pet.Friendliness]).toEqual(after);
});

test('an evolution takes coins, diamonds, soul stones and rings, and tells what the next one asks for', async () => {
  const { client, login } = await Client.play(await serve(), 'demo');
  const { Pets, Coin, Diamond, Extend } = login.Data.User;
  const [{ PetId, PetLevel, UpNeedProp }] = Pets;
  expect((await client.ask('Pet.Up', { PetId })).Data).toMatchObject({
    PetLevel: PetLevel + 1,
    UpNeedProp: { Level: PetLevel + 2 },
  });
  expect(client.pushed('Money.Change').at(-1)?.Data).toMatchObject({
    TotalCoin: Coin - UpNeedProp.Coin,
    TotalDiamond: Diamond - UpNeedProp.Diamond,
    TotalStone: Extend.Stone - UpNeedProp.Stone,
  });
  const [ring] = client.pushed('Prop.Change').at(-1)?.ChangeProps ?? [];
  expect(ring).toMatchObject({ PropID: 10, Change: -UpNeedProp.NeedProps[0].Num });
  // The two refusals below must push nothing more, neither for a pet that isn't close enough nor
  // for an unknown one.
  const paid = client.pushes.length;
  expect(await client.ask('Pet.Up', { PetId })).toMatchObject({ Code: 500, Msg: '亲密度不达要求' });
  expect((await client.ask('Pet.Up', { PetId: 7 })).Code).toBe(500);
  expect(client.pushes.length).toBe(paid);
});

test('a pet eats what pets eat, as long as there is some', async () => {
  const { client, login } = await Client.play(await serve(), 'demo');
  const [{ PetId, Closeness }] = login.Data.User.Pets;
  const eat = (PropId: number) => client.ask('Pet.AddFriendliness', { PetId, PropId });
  expect((await eat(2005)).Data).toEqual({ Closeness, Friendliness: 100, UpgradeLevel: 0 });
  expect((await eat(2005)).Data).toEqual({ Closeness: Closeness + 1, Friendliness: 50, UpgradeLevel: 1 });
  expect(client.pushed('Prop.Change').at(-1)?.ChangeProps).toMatchObject([{ PropID: 2005, Total: 18 }]);
  expect((await eat(110)).Code).toBe(500);
  // Two meals left 18, so eighteen more empty the stock and the next one is refused.
  for (let left = 18; left > 0; left--) await eat(2005);
  expect((await eat(2005)).Msg).toBe('全鸡套餐不够了：单词大冒险随机掉落');
});

test('a won level puts its piece on the pet once, which makes the player stronger', async () => {
  const { client } = await Client.play(await serve(), 'demo');
  const win = async () => {
    const { Data } = await client.ask('Game.Start', { GameMode: '1', BigId: 1, SmallId: 4 });
    for (const Word of Data.Words) await client.ask('Game.Submit', { Word });
    await client.ask('Game.End');
    return client.pushed('Game.Result').at(-1)?.Prize.Equipment;
  };
  // The wins are awaited one after the other, so the second meets a pet that already wears the
  // piece.
  expect([await win(), await win()]).toEqual(['104', undefined]);
  expect(client.pushed('Account.AddCe').at(-1)?.Data.AddCe).toBe(100);
});
