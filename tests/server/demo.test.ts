/*
 * Signs in as the demo player on a fresh server and checks that reviews, mistakes, new words,
 * friends and passed lessons are there from the start, in believable numbers.
 */
import { afterEach, expect, it } from 'vitest';
import { Client, closeAll, listIn, serve } from './client';

afterEach(closeAll);

// In UTC+8 these are one second past midnight on New Year's Day and one minute before the end of a
// leap day.
it.each(['2026-12-31T16:00:01Z', '2028-02-29T15:59:00Z'])(
  'who tries the game on its first day, at %s, finds a life in it',
  async (start) => {
    const { client, login } = await Client.play(await serve({ now: () => Date.parse(start) }), 'demo');
    const { GameNeed, ClassificationNeed } = (await client.ask('Memo.TodayProgress')).Data;
    expect(Math.min(GameNeed, ClassificationNeed)).toBeGreaterThan(0);
    expect(GameNeed + ClassificationNeed).toBeLessThan(50);
    expect(login.Data.User.Extend.RaffleNum).toBeGreaterThanOrEqual(100);
    expect((await client.ask('WordGame.ErrorNum')).Data.ErrorNum).toBeGreaterThan(3);
    expect(listIn(await client.ask('NewWord.ListCompress')).length).toBeGreaterThan(3);
    const friends = listIn(await client.ask('MyFriend.ListCompress'));
    expect(friends.filter(({ UnReadNum }) => UnReadNum > 0).length).toBeGreaterThan(1);
    expect((await client.ask('CourseGame.List')).PassedNum).toBeGreaterThan(5);
  },
);
