/*
 * Plays the trial of reading words aloud, once with judgements handed straight to the game and
 * once through uploads from a player without a microphone. Both show that nobody gets stuck: after
 * enough failed tries a button leads on. The globals stubbed for a test are put back after it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { screens } from '../../../src/engine/stack';
import { ReadingDemo } from '../../../src/features/tryOut/ReadingDemo';
import { notePlayedLevel } from '../../../src/service/playedLevel';
import { step } from '../../support/engine';
import { catchUploads, fakeMicrophone, newVisit, noMicrophone } from '../../support/microphone';
import { tap } from '../../support/player';
import { opened, playWordModes, start } from '../wordModes/play';

const ENTRANCE = 1800;
const FIGHT = 8000;

playWordModes();

let uploads: ReturnType<typeof catchUploads>;

beforeEach(() => {
  uploads = catchUploads();
  newVisit();
  fakeMicrophone();
  Object.assign(GameData, { environment: 'web', SOCEKT_URL: 'game', WEB_PORT: 8000 });
});
afterEach(() => void vi.unstubAllGlobals());

it('leads through its words, though the server only hears each of them', async () => {
  notePlayedLevel(1, 1, WordMode.Reading);
  const game = new ReadingDemo(1, 1);
  start(game);
  await step(ENTRANCE);
  const asked: string[] = [];
  // Whoever can't say a word goes on after some tries.
  for (const Result of [0, 1, 0, 0, 0, 0, 1]) {
    asked.push(game.wordTxt.text);
    game.judge({ Score: 90 * Result, Result });
    await step(FIGHT);
    if (game.nextBtn.visible) tap(game.nextBtn);
    await step(1000);
  }
  // The results are used up word by word: 0, 1 for September, then 0, 0, 0, 0 for kindergarten,
  // which is left by the button, and 1 for fantastic. That makes 2, 4 and 1 tries.
  const tries = ['September', 'kindergarten', 'fantastic'].map(
    (word) => asked.filter((each) => each === word).length,
  );
  expect(tries).toEqual([2, 4, 1]);
  expect(opened.map(({ name, args }) => [name, args[2]])).toMatchObject([
    ['MywordResult', { Coin: 1000, bigId: 1 }],
  ]);
});

it('leads on who has no microphone, too', async () => {
  noMicrophone();
  const game = new ReadingDemo(1, 1);
  start(game);
  await step(ENTRANCE);
  const tapOn = async (tries: number) => {
    tap(game.startRecord);
    for (let i = 0; i < tries; i++) {
      // Each upload needs a step to go out before it can be answered.
      await step();
      uploads.answer({ Score: 0, Result: 0 });
    }
    await step();
  };
  // The first attempt brings up the dialog about the microphone. It must be closed before the four
  // failures that show the button.
  await tapOn(1);
  screens.find('MicrophoneDialog')?.close();
  await step(500);
  await tapOn(4);
  expect(game.nextBtn.visible).toBe(true);
});
