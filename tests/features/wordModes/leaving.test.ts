/*
 * Leaves several word games after the first of two words, and checks whether the player is asked
 * and how many reports reach the server. Each table row supplies a game; the test lets it answer
 * by itself up to `1/2`, then keeps tapping the close button and agreeing to questions until it is
 * closed.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { alphabet } from '../../../content/tables/keys';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { NewComposeWordView } from '../../../src/features/wordModes/compose/NewComposeWordView';
import { CopyModeView } from '../../../src/features/wordModes/copy/CopyModeView';
import { SpellWordView } from '../../../src/features/wordModes/dictation/SpellWordView';
import { ListenAndPick } from '../../../src/features/wordModes/meaning/ListenAndPick';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { line, playWordModes, requests, start } from './play';

playWordModes();
// The flag is global and would outlive the test, leaving later games to answer by themselves.
afterEach(() => {
  GameData.IS_AUTO_ANSWER = false;
});

const lists = { Words: ['tiger', 'apple'], WordsCn: ['老虎', '苹果'], Symbols: [] };
const set = { wordData: lists, score: 0 };
/**
 * The first `OptNum` options, in order, make up the word: `ti` and `ger` give `tiger`.
 */
const GROUPS = [
  { Word: 'tiger', Opt1: 'ti', Opt2: 'ger', Opt3: 'lo', Opt4: 'by', OptNum: 2 },
  { Word: 'apple', Opt1: 'ap', Opt2: 'ple', Opt3: 'up', Opt4: 'pel', OptNum: 2 },
];
const unitData = { TypeName: 't', BookName: 'b', Grade: 'g', Unit: 'u', GameMode: 3 };

const guarded = () => {
  // The guardian is put in place before the view is built, while the answer to `MicroStatus`
  // follows after it, once there is a view to receive it.
  vi.spyOn(GameDataController, 'getGuardian').mockReturnValue({} as never);
  const review = new NewComposeWordView(1, 25, 104, set, 1);
  const Words = lists.Words.map((word, i) => ({ word, Cn: lists.WordsCn[i], Symbol: '' }));
  line.answer({ Data: { Words, Idx: 0, RightWords: '' } }, 'WordGame.MicroStatus');
  return review;
};

/** `counts` are the requests by which the server counts the unit. */
it.each([
  { unit: '词译', open: () => new ListenAndPick(1, 2, lists, null, 1), asks: true, counts: 2 },
  { unit: '抄写', open: () => new CopyModeView(1, 2, null, set, 1), asks: true, counts: 1 },
  { unit: '拼写', open: () => new NewComposeWordView(1, 2, null, set, 1), asks: true, counts: 2 },
  {
    unit: '听写',
    open: () => new SpellWordView({ word: 'tiger|apple', wordCn: '老虎|苹果' }, '', null, 1, 1, 2),
    asks: true,
    counts: 2,
  },
  { unit: '拼写 with the guardian, who waits,', open: guarded, asks: false, counts: 1 },
  {
    unit: '抄写 of a textbook',
    open: () => new CopyModeView(999, -1, null, { ...set, unitData }),
    asks: false,
    counts: 1,
  },
])('$unit asks who leaves only while answers would be lost: $asks', async ({ open, asks, counts }) => {
  Object.assign(GameData, { alphabetDataModule: alphabet, environment: 'web', IS_AUTO_ANSWER: true });
  const game = open();
  start(game);
  await step();
  line.answer({ Data: GROUPS }, 'WordGame.WordGroup');
  // Stopping here leaves one word answered and one open, the state in which leaving can lose
  // something.
  while (game._baseView.processTxt.text !== '1/2') await step(100);
  let questions = 0;
  while (!game.isClose) {
    tap(game._baseView.closeBtn);
    // A question is optional, as rows with `asks: false` close without one. The 400 ms let a
    // dialog go before the next look.
    const question = screens.find<ConfirmDialog>('ConfirmDialog');
    if (question) questions++;
    question?.okBtn.emit('click');
    await step(400);
  }
  // The three requests are counted together, so a row states how many reports are sent and not
  // which of them.
  const told = requests('WordGame.Submit', 'WordGame.ResultUp', 'Classification.GameSubmit');
  expect([questions > 0, told.length]).toEqual([asks, counts]);
});
