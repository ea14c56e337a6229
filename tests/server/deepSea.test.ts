/*
 * Walks the demo player through levels of book 7 and checks what the server tells on the way. The
 * helper play fetches the words of a level with wordsOf and submits them one by one, marking the
 * first few as missed if asked to; the last reply tells whether the level is passed.
 */
import { afterEach, expect, test } from 'vitest';
import { newPlayer } from '../../server/player/Player';
import { countKnown } from '../../server/rules/progress';
import { Goal } from '../../src/core/rules/weekGoals';
import { WordMode } from '../../src/core/rules/wordMode';
import { Client, closeAll, type Frame, listIn, serveWith } from './client';

afterEach(closeAll);

/**
 * A new player's week replaces the demo player's, so that the goals start from nothing.
 */
const { week } = newPlayer('', 0);

test('a book of the deep sea tells of its themes and passes, moves on when spelled, which counts as dictation, and asks mistakes again', async () => {
  const { client, login } = await Client.play(await serveWith({ demo: { week } }), 'demo');
  expect(login.Data.PassHistory).toBe('6,37');
  const wordsOf = async (SmallId: number, GameMode: number): Promise<string[]> => {
    const set = { BigId: 7, SmallId, MicroId: 1, GameMode };
    return listIn(await client.ask('WordGame.WordsCompress', set)).map(({ word }) => word);
  };
  const play = async (level: number, mode: number, missed = 0) => {
    const words = await wordsOf(level, mode);
    let last: Frame = {};
    for (const [i, Word] of words.entries())
      last = await client.ask('WordGame.Submit', { Word, WordFlag: i < missed ? 1 : 0, CostTime: 900 });
    return { words, last };
  };
  expect((await play(1, 7)).last).toMatchObject({ PassFlag: 1, PassHistory: '6,37' });
  // Mode 7 leaves the place in the game at 6,37; mode 1, the spelling, moves it to 7,1.
  expect((await play(1, 1)).last).toMatchObject({ PassFlag: 1, PassHistory: '7,1' });
  expect(client.pushed('Account.TaskUpdate').at(-1)?.Data).toMatchObject({ Id: Goal.Dictation });
  expect(countKnown({ '7-1-1|whale': `${WordMode.Compose}` }, WordMode.Dictation)).toBe(1);
  const { Data } = await client.ask('WordGame.BigStatus', { BigId: 7 });
  expect(Data).toHaveLength(39);
  expect(Data[0]).toMatchObject({ Theme: '动物', Micros: [{ MicroId: 1, GameModes: '7,1' }] });

  // Level 6 is read before any mistakes are made in level 2; afterwards it must begin with the two
  // missed words, followed by its own.
  const own = await wordsOf(6, 1);
  const { words } = await play(2, 1, 2);
  expect(await wordsOf(6, 1)).toEqual([...words.slice(0, 2), ...own]);

  // The calendar of reviews has a column for each island, and none for the deep sea.
  const { Data: due } = await client.ask('Memo.Nums');
  expect(due).not.toEqual([]);
  expect(due.map(({ Source }: Frame) => Source)).not.toContain(7);
});
