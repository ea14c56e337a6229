/*
 * Checks the quiz in which a word is put together from chunks. The quiz stands alone on the stage,
 * gets its chunks from `GameData` and reports each outcome through the callback, which the tests
 * collect in `heard`. Example sentences are held back until a test delivers them, so they can come
 * late or for a word that is no longer shown. Time is stepped by hand, as the limit and the pause
 * before the report are part of what is checked.
 */
import { afterEach, expect, it } from 'vitest';
import { type ExampleSentence, onSentenceAsked } from '../../../src/core/controller/exampleSentence';
import { GameData } from '../../../src/core/GameData';
import { stage } from '../../../src/engine/stage';
import { ComposeModeView } from '../../../src/features/cardWar/quiz/ComposeModeView';
import { hearSounds, step } from '../../support/engine';
import { tap } from '../../support/player';

const sounds = hearSounds();
/**
 * The chunks that build the word stand among others that don't belong. Each set has its own trap:
 * 'strawber' is longer than 'apple', 'na' is needed twice, and 'e' begins 'elephant' but leads
 * nowhere.
 */
const chunks = {
  apple: ['ap', 'ple', 'ta', 'strawber'],
  banana: ['ba', 'na', 'na', 'yel'],
  'leave out': ['leave', 'out', 'on', 'off'],
  elephant: ['el', 'e', 'phant', 'li'],
};
GameData.wordGroupData = chunks;

/** Sentences that are on their way, by word. */
const asked = new Map<string, (sentence?: ExampleSentence) => void>();
// Keeps the callback by word instead of answering. A word that is asked again replaces the earlier
// callback.
onSentenceAsked((word, _, done) => asked.set(word, done));
const tell = (word: string, Sentence: string) => asked.get(word)?.({ Sentence, Cn: '' });

let quiz: ComposeModeView;
let heard: boolean[];

/** A word whose chunks have just come takes no tap yet. */
async function ask(En: keyof typeof chunks) {
  // Emptied here since the callback writes to whatever array `heard` holds at that time.
  heard = [];
  quiz = stage.addChild(new ComposeModeView((isRight) => heard.push(isRight)));
  quiz.setWords({ En, Cn: '' });
  await step(450);
}
afterEach(() => quiz.destroy());

const tiles = () => quiz.answerList.shownCells;
const sentence = () =>
  quiz.sentenceTxt.visible ? quiz.sentenceTxt.runs.map(({ text }) => text).join('') : undefined;

/** Takes the first tile with this chunk that isn't placed yet. */
function pick(chunk: string) {
  // Skipping placed tiles makes the second 'na' of 'banana' go to the other tile with the same
  // text.
  const tile = tiles().find(({ optionTxt, symbolIcon }) => optionTxt.text === chunk && !symbolIcon.visible);
  if (!tile) throw new Error(`No ${chunk} is left`);
  tap(tile);
  return tile;
}

// A chunk that fits by length but not by spelling ends the word: 'ta' after 'ap' is such a
// mistake. One that can't lead to the word at all is let go, so 'strawber' costs nothing, and
// neither does 'e', after which 'lephant' would have to be built.
it.each([
  { word: 'apple', taps: ['ap', 'ple'], isRight: true },
  { word: 'apple', taps: ['ple'], isRight: false },
  { word: 'apple', taps: ['ap', 'ta'], isRight: false },
  // It would fit in nowhere, so it is no mistake.
  { word: 'apple', taps: ['strawber', 'ap', 'strawber', 'ple'], isRight: true },
  // Nothing could follow on "e", although the word begins with it.
  { word: 'elephant', taps: ['e', 'el', 'e', 'phant'], isRight: true },
  { word: 'banana', taps: ['ba', 'na', 'na'], isRight: true },
  { word: 'leave out', taps: ['leave', 'out'], isRight: true },
] as const)('$taps for $word: $isRight', async ({ word, taps, isRight }) => {
  await ask(word);
  for (const chunk of taps) pick(chunk);
  await step(900);
  // The whole word is shown after a mistake too, and the outcome isn't reported yet: the player
  // gets time to read it.
  expect([heard, quiz.slotsTxt.text]).toEqual([[], word]);
  // Runs beyond the time limit as well, so a timer left running would add a second report.
  await step(10_000);
  expect([heard, quiz.wrongNumber]).toEqual([[isRight], isRight ? 0 : 1]);
});

it('a chunk that is too long flashes, and a placed one hears no more taps', async () => {
  await ask('apple');
  const [long, first] = [pick('strawber'), pick('ap')];
  // The skin is copied now because the flash is over 600 ms later, when the same tile is compared
  // again.
  const { skin } = long.optionImg;
  tap(first);
  await step(600);
  expect([skin, long.optionImg.skin]).toEqual(['img/newWordGame/选错.png', 'img/newWordGame/未选中.png']);
  // 'ap' was tapped twice and stands there once; the second tap doesn't take it back either.
  expect([quiz.slotsTxt.text, first.symbolIcon.visible, heard]).toEqual(['ap___', true, []]);
});

it('time runs out once, and not for a quiz that was put away', async () => {
  await ask('apple');
  await step(5100);
  // Ten seconds are given: after 5.1 of them 5 are shown, and 5 more bring the one report of a
  // failure.
  expect([quiz.timeTxt.text, quiz.circleImg.skin]).toEqual(['5s', 'img/newWordGame/circle2.png']);
  await step(5000);
  expect([heard, quiz.wrongNumber]).toEqual([[false], 1]);
  // The time is over, so this tap must leave the five gaps as they are.
  pick('ap');
  expect(quiz.slotsTxt.text).toBe('_____');
  quiz.setWords({ En: 'banana', Cn: '' });
  quiz.dispose();
  // Longer than the full limit of the second word. Its timer must have ended with `dispose`, or
  // `heard` would grow to 2.
  await step(11_000);
  expect(heard).toHaveLength(1);
});

it('shows a sentence with a gap, and fills it when the word is over', async () => {
  await ask('apple');
  tell('apple', 'Apples are <b>sweet</b>.');
  // The gap has five strokes for 'apple' though the sentence has 'Apples'; the ending is hidden
  // with it so that it gives nothing away. Tags in the sentence are shown as plain text.
  expect(sentence()).toBe('_____\u00a0 are <b>sweet</b>.');
  // 'ple' can't begin the word, so this one mistake ends it and the gap is filled.
  pick('ple');
  expect(sentence()).toBe('Apples\u00a0 are <b>sweet</b>.');
  quiz.setWords({ En: 'banana', Cn: '' });
  // A late sentence for the previous word must not appear under the new one. The next has come for
  // the right word but doesn't contain it, so no gap could be made and none is shown.
  tell('apple', 'I like apples.');
  tell('banana', 'There is no such fruit here.');
  expect(sentence()).toBeUndefined();
});

it('says the word by the name of its file', async () => {
  await ask('leave out');
  GameData.useUS = false;
  tap(quiz.soundBtn);
  // The blank of 'leave out' is dropped in the file's name, and the folder follows `useUS`.
  expect(sounds.at(-1)?.path).toContain('/words/uk/leaveout.wav');
});
