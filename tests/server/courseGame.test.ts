/*
 * Plays lessons of the course against a running server and checks what they pay: coins, diamonds,
 * experience and medals. The tests submit stars with CourseGame.Submit and then look at the
 * replies, at the messages pushed to the client and at CourseGame.List. They share lesson 1 and
 * the first game of the table, and reckon with that game's lessons and medal.
 */
import { afterEach, expect, test } from 'vitest';
import { courseGames } from '../../content/phonics/courseGames';
import { levelAwards } from '../../content/tables/rewards';
import { PAID_REPLAYS } from '../../server/rules/courseStars';
import { miniGames } from '../../src/core/tables/miniGames';
import { Client, closeAll, serve, serveWith } from './client';

afterEach(closeAll);

const [{ GameName: played }, ...others] = courseGames;
const lesson = { CourseId: 1, GameName: played, CostTime: 0 };
const MEDAL: number = miniGames[played].medal.id;
const ofGame = courseGames.filter(({ GameName }) => GameName === played);
/**
 * Three stars, the most there are, for each lesson of the game, keyed by lesson.
 */
const allStars = Object.fromEntries(ofGame.map(({ Id }) => [Id, 3]));

test('the best stars of a lesson stay, and only new ones pay, together what a unit does', async () => {
  const { client } = await Client.play(await serve(), 'player');
  const won = [];
  for (const Star of [1, 3, 2, 3])
    won.push((await client.ask('CourseGame.Submit', { ...lesson, Star })).Data);
  const { Coin, Diamond, Exp } = levelAwards.WordGameAwards[0];
  // Of 1, 3, 2 and 3 stars the first two submissions bring new ones, one and then two; their pay
  // must add up to the full award. The last two are replays.
  const [one, rest, ...again] = won;
  expect([one.Coin + rest.Coin, one.Diamond + rest.Diamond, one.Exp + rest.Exp]).toEqual([
    Coin,
    Diamond,
    Exp,
  ]);
  expect([one.Props.length, rest.Props.length]).toEqual([0, 1]);
  for (const { Coin: coins } of again) expect(coins).toBeLessThan(one.Coin / 4);
  expect(client.pushed('Account.AddExp').map(({ Data }) => Data.AddExp)).toEqual(won.map((each) => each.Exp));
  expect(await client.ask('CourseGame.List')).toMatchObject({
    Data: [{ CourseId: 1, Star: 3 }],
    RecMedalIdList: [],
    PassedNum: 1,
  });
  expect((await client.ask('Account.Info')).StudyUpCourse).toBe(1);
});

test('lessons that were won while the line was lost all count, as far as there was time for them', async () => {
  let now = Date.now();
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  // Eleven seconds have passed since the login, and the clock stands still afterwards. They are
  // enough for two lessons but not for a third.
  now += 11_000;
  const stars = [];
  for (const { Id: CourseId } of ofGame.slice(0, 3))
    stars.push((await client.ask('CourseGame.Submit', { ...lesson, CourseId, Star: 3 })).Data.Coin > 0);
  expect(stars).toEqual([true, true, false]);
});

test('only so many replays of a day pay, and new stars always do', async () => {
  const { client } = await Client.play(
    await serveWith({ player: { course: { stars: { 1: 3 }, medals: [] } } }),
    'player',
  );
  // A reply without coins counts as 0.
  const play = async (CourseId: number) =>
    (await client.ask('CourseGame.Submit', { ...lesson, CourseId, Star: 3 })).Data.Coin ?? 0;
  for (let i = 0; i < PAID_REPLAYS; i++) expect(await play(1)).toBeGreaterThan(0);
  // Lesson 1 began with its three stars, so it pays as a replay until the limit; the other lesson
  // is new and pays beyond it.
  expect([await play(1), (await play(ofGame[1].Id)) > 0]).toEqual([0, true]);
});

test.each([
  ['a lesson that there is not', { CourseId: 9999 }],
  [
    'a lesson under the name of another game',
    { GameName: others.find(({ GameName }) => GameName !== played)?.GameName },
  ],
  ['more stars than there are', { Star: 4 }],
])('%s brings nothing', async (_, wrong) => {
  const { client } = await Client.play(await serve(), 'player');
  // The wrong fields come last so that they replace the right ones of the lesson.
  expect((await client.ask('CourseGame.Submit', { ...lesson, Star: 3, ...wrong })).Code).not.toBe(200);
  expect([(await client.ask('CourseGame.List')).Data, client.pushed('Money.Change')]).toEqual([[], []]);
});

test('a medal is paid once, for all stars of its game, and belongs to those that can be shown', async () => {
  // The lessons of the game have three stars but for lesson 1, which has two, so the first claim
  // fails by a single star.
  const server = await serveWith({ player: { course: { stars: { ...allStars, 1: 2 }, medals: [] } } });
  const { client } = await Client.play(server, 'player');
  const claim = (MedalId = MEDAL) => client.ask('CourseGame.RecAwards', { MedalId });
  expect((await claim()).Code).toBe(500);
  await client.ask('CourseGame.Submit', { ...lesson, Star: 3 });
  expect((await claim()).Awards).toEqual({ Coin: 3000, MedalId: MEDAL });
  // Nobody plays the game of the second one in a lesson.
  expect([(await claim()).Code, (await claim(miniGames.UFO.medal.id)).Code, (await claim(1)).Code]).toEqual([
    500, 500, 500,
  ]);
  expect((await client.ask('CourseGame.List')).RecMedalIdList).toEqual([{ MedalId: MEDAL }]);
  expect((await client.ask('Account.UpdateMedalSet', { MedalSet: `${MEDAL}` })).Code).toBe(200);
});
