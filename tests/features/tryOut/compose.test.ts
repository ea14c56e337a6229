/*
 * Plays the trial of composing words from pieces. The offered pieces and the picked places are
 * read from the puzzle, which the tests also ask for a solution, so that they needn't know how the
 * pieces were shuffled. Each word then needs time to snap together and to be voiced and fought
 * over before the next can be tapped.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { ComposeWordDemo } from '../../../src/features/tryOut/ComposeWordDemo';
import { MessageManager } from '../../../src/net/MessageManager';
import { notePlayedLevel } from '../../../src/service/playedLevel';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { line, opened, playWordModes, sent, start, turnCard } from '../wordModes/play';

const ENTRANCE = 1600;
const SNAP = 300;
/** The voices, and where it comes to that the fight. */
const FOUGHT = 12_000;

let game: ComposeWordDemo;

playWordModes();

beforeEach(async () => {
  notePlayedLevel(1, 1, WordMode.Compose);
  game = new ComposeWordDemo(1, 1);
  start(game);
  const Data = [{ Word: 'September', Opt1: 'Sep', Opt2: 'tem', Opt3: 'ber', Opt4: 'hel', OptNum: 3 }];
  line.answer({ Data });
  await step(ENTRANCE);
});

const composed = () => game.puzzle.composed;
const tapPlace = (place: number) => tap(game.tileList.shownCells[place]);
const tapPiece = (piece: string) => tapPlace(composed().offered.indexOf(piece));

async function compose() {
  // Places picked already are passed over, so this also completes a word begun by hand, as after
  // the lone 'Sep' below.
  for (const place of composed().solve(composed().picked))
    if (!composed().picked.includes(place)) tapPlace(place);
  await step(SNAP);
  await step(FOUGHT);
}

it('refuses a wrong piece at once, tells of it once, and asks its word again at the end', async () => {
  // 'ber' can't come first and 'hel' isn't in the word at all, so both are refused. 'Sep' fits,
  // and its second tap adds nothing.
  for (const piece of ['ber', 'hel', 'Sep', 'Sep']) tapPiece(piece);
  expect(composed().picked.map((place) => composed().offered[place])).toEqual(['Sep']);
  await compose();
  await compose();
  await compose();
  expect([composed().word, game._baseView.processTxt.text, opened]).toEqual(['September', '3/3', []]);
  // One report goes out for each word. For September it holds the first wrong piece, 'ber';
  // neither 'hel' nor the later right answer adds another.
  expect(sent('Monite.WordStatUp').map((told) => told.split(' ').slice(1, 3))).toEqual([
    ['September', 'ber'],
    ['kindergarten', 'kindergarten'],
    ['fantastic', 'fantastic'],
  ]);
});

it('ends with a card, then one result; the level counts as composed, and its monster is there again', async () => {
  Object.assign(GameData, { coordsData: [{ bigId: 1, smallId: 1, monsterID: '100' }] });
  for (let words = 3; words; words--) await compose();
  // The message comes on top of the game's own end, and still only one result may open.
  MessageManager.sendMessage('GAME_RESULT_NOTIFY_MSG');
  await turnCard(game);
  expect(opened.map(({ args }) => args)).toEqual([[1, { passCount: 1, bigId: 1 }]]);
  expect([GameData.wordGameResultModule?.coin, GameDataController.checkGroupLevelPass(1, 1)]).toEqual([
    1000,
    true,
  ]);
  expect(game._baseView.monsterBox.visible).toBe(false);
  opened[0].dialog.emit('close', 'again');
  await step(100);
  expect(game._baseView.monsterBox.visible).toBe(true);
});
