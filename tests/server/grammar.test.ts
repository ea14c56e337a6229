/*
 * Tests grammar lessons, the error book and the practice over a chapter as a client goes through
 * them: fetch the questions, answer them, hand them in and look at the prize. The answers are
 * derived from the questions themselves, so the tests hold whatever these ask. What has been paid,
 * failed or passed is kept by the server, so the order of the steps within a test matters.
 */
import { afterEach, expect, test } from 'vitest';
import type { GrammarQuestion } from '../../src/net/protocol/grammar';
import { Client, closeAll, type Frame, serve } from './client';

afterEach(closeAll);

/**
 * Gaps are parted by semicolons and the ways to fill one by bars, so 'a|b;c' becomes 'a;c'.
 */
const firstWay = ({ Answer }: GrammarQuestion) =>
  Answer.split(';')
    .map((gap) => gap.split('|')[0])
    .join(';');

/** Answers to all questions, the first ones of them wrong. */
const answer = (questions: GrammarQuestion[], wrong = 0) => ({
  CostTime: 60_000,
  SubIds: questions.map(({ Id }) => Id),
  Answers: questions.map((question, i) => (i < wrong ? 'wrong' : firstWay(question))),
});

test('a lesson is failed, mended in the error book, and passed; each set pays once', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  const chapter = async () => (await client.ask('Grammar.GetCurriculumScores', { PId: 1000 })).Data[0];
  const errors = async () => (await client.ask('Grammar.GetCurriculumRecordErrs')).Data[0].ErrorNum;
  const { Id: PId, ChildNodes } = await chapter();
  const [{ Id: CId }] = ChildNodes;
  const play = async (Difficulty: number, wrong = 0) => {
    const { Data } = await client.ask('Grammar.GetCurriculumSubs', { CId, Difficulty });
    const { Prize, Code } = await client.ask('Grammar.CurriculumRecordCommit', {
      CId,
      Difficulty,
      ...answer(Data, wrong),
    });
    // A set that is handed in successfully gives its prize; a refused one has none, so the code is
    // returned instead.
    return Prize ?? Code;
  };

  expect(await play(50)).not.toBe(200);
  // Two wrong out of five leave 60 percent, which is not a pass. Both go into the error book.
  expect(await play(25, 2)).toEqual({ Accuracy: 60, Pass: 0, Difficulty: 25, Coin: 0, Diamond: 0 });
  expect(await errors()).toBe(2);
  const book = await client.ask('Grammar.GetRecordErrSubs', { PId });
  expect(book.CurriumList.map(({ Id }: Frame) => Id)).toEqual([CId]);
  const mend = async () =>
    (await client.ask('Grammar.ErrRecordCommit', { CId: null, PId, ...answer(book.Data) })).Prize;
  expect([await mend(), await errors()]).toMatchObject([{ Accuracy: 100, Coin: 20 }, 0]);
  // The same two once more.
  await play(25, 2);
  // The same two questions fail and are mended again, which counts as right but pays nothing the
  // second time.
  expect(await mend()).toMatchObject({ Accuracy: 100, Coin: 0 });

  expect(await play(25)).toMatchObject({ Accuracy: 100, Pass: 1, Coin: 100 });
  expect(await play(25)).toMatchObject({ Accuracy: 100, Pass: 1, Coin: 0 });
  // Seven right out of eight are 87.5 percent, cut to 87, and enough to pass; the 80 percent of
  // the next set are not.
  expect(await play(50, 1)).toMatchObject({ Accuracy: 87, Pass: 1, Coin: 300 });
  expect(await play(100, 2)).toMatchObject({ Accuracy: 80, Pass: 0, Coin: 0 });
  // The lesson shows the hardest set passed, so the failed try at 100 leaves it at 50.
  expect((await chapter()).ChildNodes[0].Difficulty).toBe(50);
});

test('nobody has read the questions of a set in a moment', async () => {
  let now = Date.now();
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const [{ ChildNodes }] = (await client.ask('Grammar.GetCurriculumScores', { PId: 1000 })).Data;
  const play = async ({ Id: CId }: Frame) => {
    const set = { CId, Difficulty: 25 };
    const { Data } = await client.ask('Grammar.GetCurriculumSubs', set);
    return (await client.ask('Grammar.CurriculumRecordCommit', { ...set, ...answer(Data) })).Prize.Coin;
  };
  now += 3000;
  // The clock stands still between the two lessons. Both claim a CostTime of a minute, but the
  // second pays nothing, so the server goes by its own clock.
  expect([await play(ChildNodes[0]), await play(ChildNodes[1])]).toEqual([100, 0]);
});

test('the practice over a chapter asks of all its lessons, and pays once', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  const [{ Id: CId }] = (await client.ask('Grammar.GetCurriculumScores', { PId: 1000 })).Data;
  const { Data } = await client.ask('Grammar.GetCompSubs', { CId });
  // Hands in the same questions each time, so the second call shows that the practice can be
  // passed again without paying again.
  const hand = async () => (await client.ask('Grammar.CompRecordCommit', { CId, ...answer(Data) })).Prize;
  expect(await hand()).toMatchObject({ Pass: 1, Coin: 800 });
  expect(await hand()).toMatchObject({ Pass: 1, Coin: 0 });
  const [chapter] = (await client.ask('Grammar.GetCurriculumScores', { PId: 1000 })).Data;
  expect(chapter.CompStatus).toBe(1);
});
