/*
 * Takes the demo player through what can be done with things in a bag: using, wearing, taking off,
 * making from fragments and taking apart. The answers are compared with the changes that the
 * server pushes, which held boils down to the totals that stand at the end. The last test needs no
 * server: it works through the tables of goods and recipes to prove that nothing can be made or
 * bought and then taken apart for a gain.
 */
import { afterEach, expect, test } from 'vitest';
import { partsOf, recipes } from '../../content/tables/craft';
import { type Good, goods } from '../../content/tables/goods';
import { prices } from '../../src/core/tables/prices';
import { Client, closeAll, type Frame, serveWith } from './client';

afterEach(closeAll);

/** The demo player, a girl, with these things in the bag. */
async function playWith(props: Record<number, number>) {
  // The purse starts from known amounts, so that a test can work out the total, such as 20,000 +
  // GoldChange.
  const server = await serveWith({ demo: { props, coin: 20_000, diamond: 0, stone: 0 } });
  return { server, ...(await Client.play(server, 'demo')) };
}

/**
 * Of several entries for one PropID the later wins in fromEntries, so each shows its last Total. A
 * thing that never changed is missing here, not 0.
 */
const held = (client: Client) => {
  const changes = client.pushed('Prop.Change').flatMap(({ ChangeProps }) => ChangeProps);
  return Object.fromEntries(changes.map(({ PropID, Total }: Frame) => [PropID, Total]));
};

test.each([
  [104, 50, 300],
  [105, 50, 150],
  [207, 100, 300],
])('find %i is sold once for %i to %i coins', async (PropId, least, most) => {
  const { client } = await playWith({ [PropId]: 1 });
  const { GoldChange } = (await client.ask('Prop.Use', { PropId })).Data.Switch;
  expect(GoldChange).toBeGreaterThanOrEqual(least);
  expect(GoldChange).toBeLessThanOrEqual(most);
  expect(client.pushed('Money.Change')[0].Data.TotalCoin).toBe(20_000 + GoldChange);
  expect(held(client)[PropId]).toBe(0);
  expect((await client.ask('Prop.Use', { PropId })).Code).toBe(500);
});

test('what is used up, put on and taken off is so after the next login, too', async () => {
  const bag = { 110: 1, 200: 1, 1106: 1, 1401: 1, 3055: 1, 4005: 1, 9255: 1 };
  const { server, client } = await playWith(bag);
  const use = async (PropId: number) => (await client.ask('Prop.Use', { PropId })).Data?.Switch;
  // The awaits inside the array run from left to right, so the five things are used one after the
  // other.
  expect([await use(110), await use(1106), await use(1401), await use(3055), await use(4005)]).toEqual([
    {},
    { ModelId: 4106102, DressUpChange: { Skin: 1106 } },
    { HouseId: 1401 },
    {},
    { WingId: 4005 },
  ]);
  // What 200 gives is read from the answer instead of being fixed here. Its Change can equal the
  // pushed Total only if the bag held none of it before.
  const [{ PropID, Change }] = (await use(200)).Awards;
  expect(held(client)).toMatchObject({ 110: 0, 200: 0, [PropID]: Change });
  // The hat takes the place of the skin that 1106 put on, hence Skin: 0.
  expect(await use(9255)).toEqual({ DressUpChange: { Hat: 9255, Skin: 0 } });
  // A new login shows what the server has kept, not what the first client was told.
  const dressed = (await Client.play(server, 'demo')).login.Data;
  expect(dressed.DressUp).toMatchObject({ Hat: 9255, Hair: 9190 });
  expect(dressed.MySpace).toMatchObject({ HousePicture: 1401, MoChong: { MoChongId: 3055 } });

  const { client: next } = await Client.play(server, 'demo');
  const off = async (PropId: number) => (await next.ask('Prop.TakeOff', { PropId })).Data?.Switch;
  // The second try finds the hat already off and is answered without Data, hence undefined.
  expect([await off(9255), await off(9255), await off(4005)]).toEqual([
    { DressUpChange: { DressUpType: 'Hat', PropId: 0 } },
    undefined,
    {},
  ]);
  expect((await next.ask('Account.Info')).UserInfo).toMatchObject({ WingId: 0, DressUp: { Hat: 0 } });
  // The house of the city's level is never lost.
  expect((await next.ask('Prop.Use', { PropId: 1401 })).Data.Switch).toEqual({ HouseId: 0 });
});

test('nobody wears the clothes of another role, or what they do not have', async () => {
  const { client } = await playWith({ 9240: 1, 1105: 1, 41: 1 });
  // 9240, 1105 and 41 are in the bag, the others are not, so owning a thing is not enough. The id
  // stands beside the code to name the culprit when this fails.
  for (const PropId of [9240, 1105, 9250, 4006, 41, 77])
    expect([PropId, (await client.ask('Prop.Use', { PropId })).Code]).toEqual([PropId, 500]);
  // A refusal must change nothing, so no push may have come.
  expect(client.pushes).toEqual([]);
});

test('fragments make a thing for 5000 coins, and it gives some of them back', async () => {
  const { client } = await playWith({ 21: 12, 9250: 1 });
  const { 21: pets, 22: suits } = (await client.ask('SynDec.SynthesisShow')).Data;
  expect(pets).toContainEqual({ PropId: 3050, PropName: '花儿仔', Level: 3, Num: 12 });
  expect(suits.some(({ PropId }: Frame) => PropId === 9270)).toBe(false);
  const make = (PropId: number) => client.ask('SynDec.Synthesis', { PropId, Num: 1 });
  expect((await make(3050)).Data).toEqual({ Props: [{ PropID: 3050, Change: 1 }] });
  expect([(await make(3050)).Msg, (await make(3051)).Msg, (await make(3150)).Msg]).toEqual([
    '你已经拥有它啦，换一个合成吧~',
    '道具数量不足!',
    '这个物品不能合成',
  ]);
  // One thing was made and three attempts were refused: only the first may cost coins.
  expect(client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([-5000]);

  const apart = (PropId: number, Num: number) => client.ask('SynDec.Decomposition', { PropId, Num });
  const { Data: parts } = await client.ask('SynDec.DecompositionShow');
  expect(parts.map(({ PropId, PropNum }: Frame) => [PropId, PropNum])).toEqual([
    [3050, 1],
    [9250, 1],
  ]);
  expect((await apart(3050, 2)).Code).toBe(500);
  // Making 3050 took all 12 fragments, so the 2 that come back are also the final total of 21.
  expect((await apart(3050, 1)).Data.Props).toEqual([{ PropID: 21, Change: 2 }]);
  expect((await apart(9190, 1)).Code).toBe(500);
  // The list above still offered 9250. Putting it on is what makes the next attempt fail.
  await client.ask('Prop.Use', { PropId: 9250 });
  expect((await apart(9250, 1)).Code).toBe(500);
  expect(held(client)).toMatchObject({ 21: 2, 3050: 0 });
});

test('clothes that come with a role can not be turned into coins, role after role', async () => {
  const { client, login } = await playWith({});
  const { DressUp } = (
    await client.ask('Account.ChangeRole', { AccountId: login.Data.User.AccountId, RoleId: 101 })
  ).Data;
  const piece: number = DressUp.Hat;
  // The piece is taken off first, so that being worn can't be the reason why it is refused.
  await client.ask('Prop.TakeOff', { PropId: piece });
  expect((await client.ask('SynDec.DecompositionShow')).Data).toEqual([]);
  expect((await client.ask('SynDec.Decomposition', { PropId: piece, Num: 1 })).Code).toBe(500);
});

/** In coins, as a level pays them: 500 coins beside 5 diamonds and 50 soul stones. */
const worth = ({ Coin = 0, Diamond = 0, Stone = 0 }) => Coin + 100 * Diamond + 10 * Stone;

test('taking apart never pays as much as making or buying', () => {
  const fragments = (id: number, count: number) => count * worth(goods[id]);
  // The cheapest way to get a good: its price, or the coins for making plus the worth of its
  // fragments. A way worth 0 doesn't exist and is dropped; with none left, Math.min gives
  // Infinity, and no pay is too much.
  const costs = (good: Good) => {
    const recipe = recipes.get(good.PropId);
    const ways = [worth(good), recipe ? prices.craft.coins + fragments(recipe.fragment, recipe.size) : 0];
    return Math.min(...ways.filter(Boolean));
  };
  // A good that can't be taken apart pays 0 and is skipped below.
  const pays = (good: Good) => {
    const { ResolveProp, ...money } = partsOf(good) ?? {};
    return worth(money) + (ResolveProp ? fragments(ResolveProp.PropId, ResolveProp.Num) : 0);
  };
  // Breaking even counts as too dear as well: the pay must stay below the cost.
  const tooDear = Object.values(goods).filter((good) => pays(good) && pays(good) >= costs(good));
  expect(tooDear.map(({ Name }) => Name)).toEqual([]);
});
