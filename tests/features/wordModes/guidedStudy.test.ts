/*
 * Runs NewWordStudyDialog, in which a word comes as a train whose carriages each speak a piece of
 * it, and checks `wordsInPieces`, which does the cutting. `open` replaces the sound output, builds
 * the dialog from real word records and waits for the train. A test then taps carriages with
 * `listen`, which also ends the sounds, and moves with `next` from the carriages to the details,
 * and from there to the next word or the report. `heard` collects the sounds, and reading it
 * through `voices` empties it.
 */
import { beforeEach, expect, it } from 'vitest';
import { letterMarks, partVoices } from '../../../content/tables/spelling';
import { words } from '../../../content/words';
import { findWord } from '../../../content/words/findWord';
import { exampleSentence, unitWord } from '../../../content/words/records';
import { voiceAt } from '../../../server/content/voices';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { GameData } from '../../../src/core/GameData';
import type { LevelWords } from '../../../src/core/gameRecords';
import { WordMode } from '../../../src/core/rules/wordMode';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { NewWordStudyDialog } from '../../../src/features/wordModes/guidedStudy/NewWordStudyDialog';
import { wordsInPieces } from '../../../src/features/wordModes/guidedStudy/pieces';
import { hearSounds, step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap } from '../../support/player';
import type { Heard } from '../../support/sounds';
import { line, opened, playWordModes, requests, start } from './play';

const ARRIVAL = 1200;
const DEPARTURE = 2300;

/**
 * The lists are parallel: one index means the same word in all four. A text must be in the word
 * list, since the cast quiets the type check alone and `unitWord` would be given nothing to work
 * on.
 */
const level = (...texts: string[]): LevelWords => {
  const list = texts.map((text) => unitWord(findWord(text) as NonNullable<ReturnType<typeof findWord>>));
  return {
    Words: list.map(({ word }) => word),
    WordsCn: list.map(({ Cn }) => Cn),
    Symbols: list.map(({ Symbol: symbol }) => symbol),
    Phonics: list.map(({ Phonic }) => Phonic),
  };
};

let dialog: NewWordStudyDialog;
let goesOn: ReturnType<typeof start>;
let heard: Heard[];

playWordModes();

beforeEach(() => {
  GameConfig.init();
  Object.assign(GameData, {
    StaminaRecovery: { Stamina: 70, StaminaLimit: 70 },
    ASSETS_URL: '',
    wsData: letterMarks(),
    SplitsData: partVoices(),
  });
});

async function open(...texts: string[]) {
  // Sounds last until `end` is called on them, which lets a test tap during a voice. This comes
  // before the dialog is built, so that its first voice is caught.
  heard = hearSounds({ untilEnded: true });
  dialog = new NewWordStudyDialog(1, 4, undefined, level(...texts));
  goesOn = start(dialog);
  await step(ARRIVAL);
}

/** The voices that were begun since the last look, by file name. */
function voices() {
  const names = heard.map(({ path }) => path.split('/').at(-1));
  // Emptied in place, because new sounds are added to this very array; a fresh one put into
  // `heard` would stay empty.
  heard.length = 0;
  return names;
}

const carriage = (index: number) => dialog.splitList.cellAt(index) as GameNode;

/** Taps a carriage and listens to it. */
async function listen(index: number) {
  tap(carriage(index));
  // Ending a voice can begin another, such as the whole word after its last piece. The copy keeps
  // the loop to the sounds that were there before.
  for (const sound of [...heard]) sound.end();
  await step(100);
}

async function next() {
  tap(dialog.nextBtn);
  await step(DEPARTURE);
}

/**
 * A `true` at the end means that the next button is still locked.
 */
const place = () => [dialog.scheduleTxt.text, dialog.detailBox.visible, dialog.nextBtn.disabled];

it('cuts words into what their carriages carry, with a voice for each', () => {
  const pieces = (text: string, island: number) => {
    const [{ pieces: found, cuts, isWhole }] = wordsInPieces(level(text), island);
    // Cuts off the common folder and the four characters of the file ending, so
    // `/assets/sounds/word_split/dog/dog.wav` reads `word_split/dog/dog`.
    const names = found.map(
      ({ text: piece, voice }) => `${piece}: ${voice.slice('/assets/sounds/'.length, -4)}`,
    );
    return [...names, cuts, isWhole];
  };
  // A cut is the index of the last letter before it: `ba|na|na` gives 1 and 3. The repeated piece
  // has a voice of its own each time, `na` and `na-`.
  expect(pieces('banana', 1)).toEqual([
    ...['ba: word_split/banana/ba', 'na: word_split/banana/na', 'na: word_split/banana/na-'],
    ...[[1, 3], false],
  ]);
  expect(pieces('banana', 3)).toEqual([
    ...['ba: word_spell_split/ba2', 'na: word_spell_split/na', 'na: word_spell_split/na2'],
    ...[[1, 3], false],
  ]);
  expect(pieces('ice cream', 2)).toEqual([
    ...['ice: word_split/ice cream/ice', 'cream: word_split/ice cream/cream'],
    ...[[], false],
  ]);
  expect(pieces('dog', 1)).toEqual(['dog: word_split/dog/dog', [], true]);
  // The cut after `look`, at index 8, is listed; the hyphen at index 4 is not, just as the blank
  // in `ice cream` gives no cut.
  expect(pieces('good-looking', 3)).toContainEqual([8]);
});

it('has a voice on the content server for every carriage of every word', () => {
  const all = level(...words.map(({ word }) => word));
  // These two islands cover both voice folders seen above, `word_split` and `word_spell_split`.
  for (const island of [1, 3])
    for (const { word, voice, pieces } of wordsInPieces(all, island))
      for (const path of [voice, ...pieces.map((piece) => piece.voice)])
        expect(voiceAt(path.slice('/assets/sounds/'.length, -4))?.text, `${word}: ${path}`).toBeTruthy();
});

it('plays the carriages from the front, drives out with them and tells about the word', async () => {
  await open('butterfly', 'dog');
  expect([...place(), voices()]).toEqual(['1/2', false, true, ['butterfly.wav']]);
  // The third carriage stays silent before its turn. Below, the second one is silent too while
  // `but.wav` is still sounding.
  tap(carriage(2));
  expect(voices()).toEqual([]);
  tap(carriage(0));
  tap(carriage(1));
  expect(voices()).toEqual(['but.wav']);
  // Nobody has told the end of this one.
  await step(5100);
  // By now the dialog has stopped waiting for the end of `but.wav`; otherwise this carriage would
  // stay silent and the word could not be finished.
  await listen(1);
  await listen(2);
  expect([...place(), voices()]).toEqual(['1/2', false, false, expect.arrayContaining(['butterfly.wav'])]);
  // Once the word is through, a carriage can be heard again, and the whole word is not said after
  // it.
  await listen(0);
  expect(voices()).toEqual(['but.wav']);

  line.answer({ Data: exampleSentence(findWord('butterfly') as never) }, 'Classification.WordCnNearSentence');
  await next();
  expect([...place(), voices()]).toEqual([
    '1/2',
    true,
    false,
    ['click.wav', 'trainsound.wav', 'butterfly.wav'],
  ]);
  expect(dialog.sentenceEn.runs.find(({ color }) => color)?.text).toBe('butterfly');
  await next();
  // `dog` is a single piece and its next button is open from the start, whereas `butterfly` began
  // locked.
  expect([...place(), dialog.preBtn.disabled]).toEqual(['2/2', false, false, false]);
  // An answer without a sentence still opens the details, but with the sentence box hidden.
  line.answer({}, 'Classification.WordCnNearSentence');
  await next();
  expect([dialog.detailBox.visible, dialog.sentenceBox.visible]).toEqual([true, false]);
  // Going back starts the earlier word afresh, with the next button locked until its carriages are
  // played again.
  tap(dialog.preBtn);
  await step(ARRIVAL);
  expect(place()).toEqual(['1/2', false, true]);
});

it('shows whoever does nothing what to tap, and holds nothing else back', async () => {
  await open('dog');
  const hands = () => [isCalled(carriage(0)), isCalled(dialog.nextBtn)];
  expect(hands()).toEqual([false, false]);
  await step(5000);
  expect(hands()).toEqual([true, false]);
  // `dog` could be left at once, yet the hand points to its carriage first and turns to the next
  // button after another 5000 ms of idleness.
  await listen(0);
  expect(hands()).toEqual([false, false]);
  await step(5000);
  expect(hands()).toEqual([false, true]);
  await next();
  expect([dialog.detailBox.visible, ...hands()]).toEqual([true, false, false]);
});

it('sends a report that was refused again, and begins anew from the result', async () => {
  await open('dog');
  // The first step opens the details, the second leaves the only word and thereby sends the
  // report.
  await next();
  await next();
  const reports = () => requests('WordGame.ResultUp');
  expect(reports()).toMatchObject([{ BigId: 1, SmallId: 4, GameMode: 0 }]);
  line.answer({ Code: 500, Msg: '请稍后再试' });
  await step(100);
  expect(line.tips).toEqual(['请稍后再试']);
  // Agreeing to the question repeats the same report, so nothing has to be played again.
  tap(screens.find<ConfirmDialog>('ConfirmDialog')?.okBtn as GameNode);
  await step(300);
  expect(reports()[1]).toEqual(reports()[0]);
  line.answer({ Data: { Coin: 5 }, PassedNum: 1 });
  await step(100);
  expect(opened[0].args).toMatchObject([WordMode.Study, { prize: { Coin: 5 }, bigId: 1 }]);
  opened[0].dialog.emit('close', 'again');
  await step(ARRIVAL);
  expect(place()).toEqual(['1/1', false, false]);
});

it.each([
  ['three pieces', ['butterfly', 'rabbit'], 3],
  ['a single one', ['dog', 'rabbit'], 1],
])('leads a newcomer through a first word of %s', async (_, texts, count) => {
  Object.assign(GameData, {
    guideStep: 4,
    startPoint: 'wordwar',
    guideData: { wordwar: { 5: { msg: '你好' } } },
  });
  await open(...texts);
  screens.find('GuideDialog')?.close();
  await step(100);
  const pointed = () => (dialog as unknown as { guide?: { held?: GameNode } }).guide?.held;
  expect(pointed()).toBe(dialog.wordSoundBtn);
  // While the guide points to another button this tap does not close the dialog; the steps below
  // still find it open.
  tap(dialog.closeBtn);
  tap(dialog.wordSoundBtn);
  for (let i = 0; i < count; i++) {
    expect(pointed()).toBe(carriage(i));
    await listen(i);
  }
  expect(pointed()).toBe(dialog.nextBtn);
  await next();
  expect(pointed()).toBe(dialog.nextBtn);
  await next();
  expect(pointed()).toBe(carriage(0));
  await listen(0);
  // After the first carriage of the second word the close button works again. One report has gone
  // out by then, although `rabbit` is not finished.
  tap(dialog.closeBtn);
  await step(500);
  expect([dialog.isClose, goesOn, requests('WordGame.ResultUp').length]).toEqual([true, [undefined], 1]);
});
