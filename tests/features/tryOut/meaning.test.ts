/*
 * Plays the trial of picking the right meaning for a word. The tests read the word from the screen
 * and look its meaning up in a table of their own, so the order of the answers doesn't matter. The
 * server is told at the end, but the result shows a sample prize instead of its answer.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { ListenAndPickDemo } from '../../../src/features/tryOut/ListenAndPickDemo';
import { notePlayedLevel } from '../../../src/service/playedLevel';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { line, opened, playWordModes, requests, start, turnCard } from '../wordModes/play';

const ENTRANCE = 2000;
const JUDGED = 2000;
const FIGHT = 4500;
const MEANINGS: Record<string, string> = { September: '九月', kindergarten: '幼儿园', fantastic: '好极了' };

let game: ListenAndPickDemo;
let goesOn: ReturnType<typeof start>;

playWordModes();

beforeEach(async () => {
  // So early the live mode leads by the hand.
  GameData.guideStep = 5;
  notePlayedLevel(1, 1, WordMode.Meaning);
  game = new ListenAndPickDemo(1, 1);
  goesOn = start(game);
  await step(ENTRANCE);
});

const rows = () => game.answerList.shownCells;
async function pick(right: boolean) {
  const meaning = MEANINGS[game.wordTxt.text];
  // A row with a symbol has been judged already. Leaving it out makes a second wrong pick take
  // another row instead of the same one.
  const row = rows().find(
    ({ optionTxt, symbolIcon }) => !symbolIcon.skin && (optionTxt.text === meaning) === right,
  );
  if (row) tap(row);
  await step(JUDGED);
}

it('waits for the right meaning after a wrong one or a lost time, and asks the word again', async () => {
  await pick(false);
  await pick(false);
  expect(game.wordTxt.text).toBe('September');
  await pick(true);
  expect(game.wordTxt.text).toBe('kindergarten');
  // Nobody picks for ten seconds, so the time for kindergarten runs out. The word still waits for
  // its right meaning afterwards.
  await step(10_000);
  await pick(true);
  await pick(true);
  await step(FIGHT);
  // Both words that were missed come back in their first order, while the progress stays at 3/3.
  for (const word of ['September', 'kindergarten']) {
    expect([game.wordTxt.text, game._baseView.processTxt.text]).toEqual([word, '3/3']);
    await pick(true);
  }
  await step(FIGHT);
  const [{ Answer, ...level }] = requests('Game.MeaningEnd');
  expect(level).toMatchObject({ BigId: 1, SmallId: 1 });
  // Only the first answer to each word is told: a wrong meaning for September, the lost time for
  // kindergarten, and the word itself for fantastic, which was right at once.
  expect(Answer).toEqual([expect.stringMatching(/幼儿园|好极了/), '_timeout_', 'fantastic']);

  line.answer({ Prize: { Pass: 1, Coin: 0, Diamond: 0 } }, 'Game.MeaningEnd');
  await step(100);
  opened[0].dialog.emit('close', 'again');
  opened[0].dialog.close();
  await step(ENTRANCE);
  expect([game.wordTxt.text, game._baseView.processTxt.text]).toEqual(['September', '0/3']);
  await pick(true);
  expect(game.wordTxt.text).toBe('kindergarten');
});

it.each([
  ['a card for who is new', 0],
  ['its result at once for others', 1000],
] as const)('ends with %s, and leads on to copying', async (_, Status) => {
  GameData.newbieTask = { Tasks: [{ Id: 1, Status }] } as typeof GameData.newbieTask;
  for (let words = 3; words; words--) await pick(true);
  await step(FIGHT);
  line.answer({ Prize: { Pass: 1, Coin: 3, Diamond: 0 }, PassHistory: '1,1' }, 'Game.MeaningEnd');
  await step(3000);
  // With the first growth task still open (status 0) a card lies before the result and must be
  // turned. With status 1000 the result is there by itself.
  expect(opened).toHaveLength(Status ? 1 : 0);
  if (!Status) await turnCard(game);
  // The server's 3 coins give way to the sample of 1000.
  expect(opened[0].args).toMatchObject([7, { result: { Coin: 1000 }, canRestart: true }]);
  expect(GameDataController.checkMeaningLevelPass(1, 1)).toBe(true);
  opened[0].dialog.emit('close', WordMode.Copy);
  expect(goesOn).toEqual([WordMode.Copy]);
});
