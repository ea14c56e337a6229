/*
 * Plays the trial of studying words: a word is cut into syllables, a train fetches the parts, they
 * are listened to, and the details follow before the next word. Cuts and parts rest on the tables
 * put into GameData before the game is made. Animations lock the game for a while, so the helpers
 * wait for the cut, the arrival and the departure. Sounds are gathered in `heard` from before the
 * start.
 */
import { beforeEach, expect, it } from 'vitest';
import { letterMarks, partVoices } from '../../../content/tables/spelling';
import { setScreens } from '../../../src/app/openScreen';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { WordStudyDemo } from '../../../src/features/tryOut/WordStudyDemo';
import { hearSounds, step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { key, tap } from '../../support/player';
import { opened, openings, standIns } from '../../support/standIn';
import { line, playWordModes, start } from '../wordModes/play';

const CUT = 500;
const ARRIVAL = 1200;
const DEPARTURE = 2300;
const PATIENCE = 5000;
const LEFT = 37;
const RIGHT = 39;

let game: WordStudyDemo;
let heard: ReturnType<typeof hearSounds>;

playWordModes();

beforeEach(async () => {
  Object.assign(GameData, {
    environment: 'web',
    guideStep: 2,
    wsData: letterMarks(),
    SplitsData: partVoices(),
  });
  setScreens(standIns('ListenAndPickDemo'));
  heard = hearSounds();
  game = new WordStudyDemo(1, 1);
  start(game);
  await step(100);
});

const block = (place: number) => game.blocks.wordList.cellAt(place) as GameNode;
async function cut(...places: number[]) {
  // A tap cuts behind the letter at that place, counted from 0. In September, 2 is the p and 5 the
  // m, which gives Sep, tem and ber.
  for (const place of places) tap(block(place));
  await step(CUT + ARRIVAL);
}
async function listen() {
  for (const carriage of game.splitList.shownCells) {
    tap(carriage);
    await step(100);
  }
}
async function next() {
  tap(game.nextBtn);
  await step(DEPARTURE);
}
const shown = () => [game.scheduleTxt.text, game.blocks.visible, game.detailBox.visible];
const red = () =>
  game.blocks.wordList.shownCells.flatMap(({ letterTxt }, place) =>
    letterTxt.color === '#ff0000' ? [place] : [],
  );

it('has a word cut between its syllables before the train fetches them', async () => {
  // A cut behind the e would split the first syllable, so it is refused with a sound.
  await cut(1);
  expect(heard.at(-1)?.path).toBe('sound/wrong.wav');
  // The second tap on the same place must not pass for the missing cut, so the train stays away
  // until 5 is cut as well.
  await cut(2, 2);
  expect([red(), game.trainBox.visible]).toEqual([[1, 4], false]);
  await cut(5);
  expect([shown(), game.splitList.shownCells.map(({ txt }) => txt.text)]).toEqual([
    ['1/3', false, false],
    ['Sep', 'tem', 'ber'],
  ]);
  // Emptied in place, since the game's sounds go on being gathered in this same array.
  heard.length = 0;
  await listen();
  expect(heard.map(({ path }) => path).filter((path) => path.includes('demo'))).toEqual([
    ...['sound/demo/Sep.wav', 'sound/demo/tem.wav', 'sound/demo/ber.wav', 'sound/demo/september.wav'],
  ]);
});

it('shows where to cut next to a player who waits, also after the first cut', async () => {
  const { blocks } = game;
  // Gives false while no hand is shown, and otherwise where it points, so one value tells both.
  const points = () => isCalled(blocks.pointer) && blocks.pointer.x;
  const middle = (place: number) => block(place).pointIn(blocks, 0, 0).x;
  // The wait starts anew after the first cut: the hand goes away with each tap and returns at the
  // next place only after the full patience.
  for (const place of [2, 5]) {
    await step(PATIENCE);
    expect(points()).toBeCloseTo(middle(place), 0);
    tap(block(place));
    await step(CUT);
    expect(points()).toBe(false);
  }
});

it('turns no page while the train leaves, and begins a word anew before it goes back', async () => {
  key(RIGHT);
  await step(ARRIVAL);
  key(RIGHT);
  await step(100);
  // None of these keys may count while the train is leaving. If they did, the page would no longer
  // be the details of the first word.
  for (const code of [RIGHT, LEFT, RIGHT]) key(code);
  await step(DEPARTURE);
  expect(shown()).toEqual(['1/3', false, true]);
  key(RIGHT);
  await cut(2);
  expect(shown()).toEqual(['2/3', true, false]);
  // With a cut made, the first key back only clears the word, and the red marks go. The second
  // one, on an untouched word, turns back to the first.
  key(LEFT);
  expect([shown()[0], red()]).toEqual(['2/3', []]);
  key(LEFT);
  expect(shown()[0]).toBe('1/3');
});

it('leads on to the meanings, or once more through the words, and tells nobody', async () => {
  for (const cuts of [
    [2, 5],
    [2, 5],
    [2, 5, 8],
  ]) {
    await cut(...cuts);
    await listen();
    // The first step leads from the train to the details, the second from there to the next word.
    await next();
    await next();
  }
  const question = () => screens.find('ConfirmDialog') as unknown as Record<'okBtn' | 'cancelBtn', GameNode>;
  // Cancelling leads on to the meanings and leaves the study open beneath; okay begins the words
  // again.
  tap(question().cancelBtn);
  await step(100);
  expect([openings[0], game.isClose]).toEqual([['ListenAndPickDemo', 1, 1], false]);
  expect(GameDataController.checkWordStudyPass(1, 1)).toBe(true);
  opened()?.close();
  await step(500);
  tap(game.nextBtn);
  await step(500);
  tap(question().okBtn);
  await step(500);
  expect(shown()).toEqual(['1/3', true, false]);
  game.close();
  // Looking up sentences is the one request allowed. The check comes after closing, so that
  // leaving the study is covered too.
  expect(line.sent().filter(({ Path }) => Path !== 'Classification.WordCnNearSentence')).toEqual([]);
});
