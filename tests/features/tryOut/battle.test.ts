/*
 * Plays the trial battle by typing its three words and waiting out the blow after each. The game
 * gets no help from the server: its result and prize are made up locally, and the test proves that
 * no request for them went out. What is seen is read as a pair, the meaning asked and the
 * progress.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { WordGameDemo } from '../../../src/features/tryOut/WordGameDemo';
import { notePlayedLevel } from '../../../src/service/playedLevel';
import { step } from '../../support/engine';
import { type } from '../../support/player';
import { opened, playWordModes, requests, start } from '../wordModes/play';

const BLOW = 750;
const RESULT = 2000;

let game: WordGameDemo;

playWordModes();

beforeEach(async () => {
  GameData.environment = 'web';
  notePlayedLevel(1, 1, WordMode.Dictation);
  game = new WordGameDemo(2, 1, 1);
  start(game);
  await step();
});

async function spell(letters: string) {
  type(letters);
  await step(BLOW);
}
const seen = () => [game.chineseTxt.text, game.processTxt.text];

it('is fought without the server, and shows a sample of what can be won', async () => {
  // The letter too many comes when the word is already complete, and must not count against the
  // next one.
  await spell('Septemberr');
  expect(seen()).toEqual(['幼儿园', '进度：1/3']);
  await spell('kindergarten');
  await spell('fantastic');
  await step(RESULT);
  const { pass, coin, diamond, GameWordNum } = GameData.wordGameResultModule ?? {};
  expect([pass, coin, diamond, GameWordNum?.StudyNum]).toEqual([true, 1000, 50, 3]);
  expect(GameDataController.checkLevelPassByMonsertId(1, 1)).toBe(true);
  expect(opened.map(({ args }) => args)).toEqual([[2, { bigId: 1, passCount: 1 }]]);
  expect(requests('Game.Start', 'WordGame.Submit', 'Game.End')).toEqual([]);

  opened[0].dialog.emit('close', WordMode.Dictation);
  await step();
  expect(seen()).toEqual(['九月', '进度：0/3']);
});

it('has a word that was looked up spelled again at once, and once more at the end', async () => {
  await spell('september#S');
  await spell('September');
  expect(seen()).toEqual(['九月', '进度：0/3']);
  for (const word of ['September', 'kindergarten', 'fantastic']) await spell(word);
  // The progress is full, but the word that was looked up is still owed. No result may open until
  // it has been spelled once more.
  expect(seen()).toEqual(['九月', '进度：3/3']);
  expect(opened).toEqual([]);
  await spell('September');
  await step(RESULT);
  expect(opened).toHaveLength(1);
});
