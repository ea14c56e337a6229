/*
 * Checks that the clock of three different games stands still while another dialog lies over them.
 * Each entry of the table starts its game and returns a function that reads the visible state,
 * which the one test compares before, during and after the break.
 */
import { expect, it } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { Dialog } from '../../src/engine/screen';
import { WordBossGameView } from '../../src/features/battles/boss/WordBossGameView';
import { FingerTrainView } from '../../src/features/typing/battle/FingerTrainView';
import { MeanModeView } from '../../src/widgets/MeanModeView';
import { step } from '../support/engine';
import { line, playWordModes, start } from './wordModes/play';

playWordModes();

/** Each opens a game, and tells how much time is left in it. */
const games: Record<string, () => () => unknown> = {
  'the typing battle': () => {
    const game = new FingerTrainView(4);
    start(game);
    line.answer({ Data: { Words: ['horse', 'cow'], Times: 30 } }, 'Finger.Start');
    // The places of the words are read besides the clock, since they must stand still as well.
    return () => [game.timeTxt.text, game.fieldBox.children.map(({ x }) => Math.round(x))];
  },
  'the guardian of an island': () => {
    const game = new WordBossGameView(2, '1', '25', '10001');
    start(game);
    line.answer({ Data: { Words: [{ word: 'horse', Cn: '马', Symbol: '' }] } }, 'WordGame.MicroStatus');
    return () => game.timeTxt.text;
  },
  'a question of the great boss': () => {
    // The question is a part of a screen and no dialog itself, so a plain one carries it.
    const [game, question] = [new Dialog(), new MeanModeView('boss', () => {})];
    game.addChild(question);
    start(game);
    question.setWords([{ En: 'horse', Cn: '马' }]);
    return () => [question.timeTxt.text, Math.round(question.pie.endAngle)];
  },
};

it.each(Object.keys(games))('%s waits while a break for the eyes lies over it', async (name) => {
  GameData.environment = 'web';
  const look = games[name]();
  await step(2500);
  const rest = new Dialog();
  rest.popup();
  // The first look waits until the break has been up for a moment.
  await step(600);
  const before = look();
  await step(40_000);
  expect(look()).toEqual(before);
  rest.close();
  await step(1500);
  expect(look()).not.toEqual(before);
});
