/*
 * Plays a signed-in player against a test server and checks what the shop offers, sells and
 * refuses. A helper starts the server with a fixed purse and a clock that the test moves by hand,
 * then returns small functions that buy, read the last pushed balance or fetch the fragment offer.
 * The order of calls matters: an expected balance follows from the purchases before it, and a
 * daily or weekly limit from how far the clock has moved.
 */
import { afterEach, expect, test } from 'vitest';
import { garments } from '../../content/tables/dress';
import { MoneyEnum, PropTypeEnum } from '../../src/core/PbConst';
import { Client, closeAll, type Frame, serveWith, unpacked } from './client';

afterEach(closeAll);

const { Gold, Diamond } = MoneyEnum;
const DAY = 86_400_000;
/** Wednesday noon in Shanghai. */
const START = Date.UTC(2026, 2, 4, 4);

/** A girl with little money and an almost empty bag. */
async function goShopping(player: object = {}) {
  // The server reads the time through a function, so a test that adds to time.now moves the
  // server's day without waiting.
  const time = { now: START };
  const purse = { coin: 5000, diamond: 90, stone: 5000 };
  const server = await serveWith({ demo: { props: {}, ...purse, ...player } }, { now: () => time.now });
  const { client } = await Client.play(server, 'demo');
  const buy = async (PropId: number, Num = 1, MoneyType: number | '' = '') =>
    (await client.ask('Prop.Buy', { PropId, Num, MoneyType })).Code;
  const money = () => {
    // Balances come from the last Money.Change message, so the three values are undefined until
    // one has arrived.
    const { TotalCoin, TotalDiamond, TotalStone } = client.pushed('Money.Change').at(-1)?.Data ?? {};
    return [TotalCoin, TotalDiamond, TotalStone];
  };
  const offer = async (path = 'Prop.FragInfo') => (await client.ask(path)).Data;
  return { time, client, buy, money, offer };
}

test('the shop shows what this role can wear, with prices, and what the player has', async () => {
  const { client } = await goShopping({ props: { 9191: 1, 101: 7 } });
  const rows: Frame[] = unpacked(await client.ask('Prop.ShopCompress')).PropDatas;
  const clothes = rows.filter(({ ModuleId }) => ModuleId === PropTypeEnum.Dress);
  // The set has to be exactly 102, so a shop without clothes fails here as well.
  expect(new Set(clothes.map(({ PropId }) => garments()[PropId].RoleId))).toEqual(new Set([102]));
  expect(rows.filter(({ GoldPrice, DiamondPrice, Stone }) => !GoldPrice && !DiamondPrice && !Stone)).toEqual(
    [],
  );
  const owned = Object.fromEntries(rows.map(({ PropId, PropNum }) => [PropId, PropNum]));
  expect([owned[101], owned[9191], owned[9282]]).toEqual([7, 1, 0]);
});

test('each purchase takes its price once, and none is made that would be of no use', async () => {
  const { client, buy, money } = await goShopping();
  // Three at 200 coins take 600, so 5000 becomes 4400. The array is filled from left to right, so
  // the balance is read after the purchase is answered.
  expect([await buy(110, 3, Gold), money()]).toEqual([200, [4400, 90, 5000]]);
  // The first takes 2500, from 4400 to 1900. The second gets 608 and takes nothing.
  expect([await buy(9282), await buy(9282), money()]).toEqual([200, 608, [1900, 90, 5000]]);
  expect([await buy(9220, 1, Diamond), money()]).toEqual([200, [1900, 10, 5000]]);
  const refused = {
    'two of the same wings': [1001, 2],
    'clothes of another role': [9211, 1],
    'less than one': [110, -5],
    'too many': [110, 10],
    'more than can be counted': [110, Number.MAX_SAFE_INTEGER],
    'coins for what costs diamonds': [9221, 1, Gold],
    'what the shop does not sell': [10, 1],
  };
  // The name of the case is compared along with the code, so a failure tells which purchase went
  // through.
  for (const [what, [id, count, kind]] of Object.entries(refused))
    expect([what, await buy(id, count, kind)]).not.toEqual([what, 200]);
  expect(money()).toEqual([1900, 10, 5000]);
  // Three entries for three successful purchases: the refused ones must not have changed the bag
  // either.
  const total = client.pushed('Prop.Change').flatMap(({ ChangeProps }) => ChangeProps);
  expect(total.map(({ PropID, Total }: Frame) => [PropID, Total])).toEqual([
    [110, 3],
    [9282, 1],
    [9220, 1],
  ]);
});

test('fragments are sold once a day at the price of their offer, which can be changed three times a week', async () => {
  const { time, buy, money, offer } = await goShopping();
  const { FragList, ResetNum, BuyIds } = await offer();
  expect([FragList.length, ResetNum, BuyIds]).toEqual([6, 0, '']);
  expect((await offer()).FragList).toEqual(FragList);
  const [{ PropId, Stone, Discount }] = FragList;
  expect([await buy(PropId, 2), await buy(PropId)]).toEqual([200, 608]);
  // Each fragment is rounded down before it is multiplied. At 55 stones and 10 percent off, one
  // costs 49 and two cost 98, not 99.
  expect(money()).toEqual([5000, 90, 5000 - 2 * Math.floor((Stone * (100 - Discount)) / 100)]);

  for (const times of [1, 2, 3]) {
    const next = await offer('Prop.FragReset');
    expect([next.ResetNum, next.BuyIds]).toEqual([times, `${PropId}`]);
    // What was bought stays on the new list, so changing the offer does not open it for a second
    // purchase that day.
    expect(next.FragList.map((row: Frame) => row.PropId)).toContain(PropId);
  }
  expect(await offer('Prop.FragReset')).toBeUndefined();
  time.now += DAY;
  // A day later, on Thursday, the fragment can be bought again, but the three changes still count.
  expect(await offer()).toMatchObject({ ResetNum: 3, BuyIds: '' });
  expect(await buy(PropId)).toBe(200);
  // Six days after the start it is Tuesday of the next week, and the count of changes begins at 0.
  time.now += 5 * DAY;
  expect(await offer()).toMatchObject({ ResetNum: 0 });
});
