/*
 * Plays the word matching quiz by tapping a word and then its meaning, and checks the table, the
 * counters and what is sent to the server. Words and meanings are made with a shared number, so a
 * helper can find the right partner wherever it was dealt. Play opens a quiz and waits for its
 * entrance, and match solves one pair and waits until its picture has gone. At the end the quiz
 * opens the registered result dialog, which records how it was made.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import type { Cell } from '../../src/engine/list/list';
import type { Label } from '../../src/engine/text/label';
import { TestDis } from '../../src/net/TestDis';
import '../../src/service/PbServiceManager';
import { Dialog } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import { setScreens } from '../../src/util/openScreen';
import { ReviewWordView } from '../../src/wordModes/quiz/ReviewWordView';
import { openLine } from '../service/line';
import { hearSounds, step, useFiles } from '../support/engine';
import { tap } from '../support/player';

const ENTRANCE = 2200;
/** The voice, a pause and the way out of the picture. */
const SHOWN = 8000;

const opened: { args: unknown[]; dialog: Dialog }[] = [];
/**
 * Registered under MywordResult. It keeps its arguments and itself, so a test can read them and
 * send its close event.
 */
class Result extends Dialog {
  constructor(...args: unknown[]) {
    super();
    this.closeEffect = null;
    opened.push({ args, dialog: this });
  }
}

let line: ReturnType<typeof openLine>;
let quiz: ReviewWordView;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  line = openLine();
  hearSounds();
  useFiles({});
  // The array is a constant, so it is emptied in place.
  opened.length = 0;
  setScreens({ MywordResult: { load: async () => Result } });
  GameData.petModuleList = [];
  GameData.gameModesData = [{ BigId: 1, SmallId: 4, Type: 1, GameModes: '1' }] as never;
});

afterEach(async () => {
  for (const screen of screens.screens.reverse()) screen.close();
  // Gives timers that are still running the time to end before the mocks are removed.
  await step(60_000);
  vi.restoreAllMocks();
});

async function play(count: number) {
  const Words = Array.from({ length: count }, (_, i) => `word${i}`);
  const WordsCn = Words.map((_, i) => `词${i}`);
  quiz = new ReviewWordView(1, 4, 104, { wordData: { Words, WordsCn, Symbols: [] } }, 2);
  quiz.popup();
  await step(ENTRANCE);
}

const textOf = (cell: Cell) => cell.child<Label>('wordTxt')?.text ?? '';
const cards = (grid: 'wordList' | 'cnList') => quiz[grid].shownCells.filter(({ visible }) => visible);
/**
 * Both word3 and 词3 become 3, which is how a pair is recognised.
 */
const numberOf = (cell: Cell) => textOf(cell).replace(/\D/g, '');
const meaningOf = (word: Cell) => cards('cnList').find((cell) => numberOf(cell) === numberOf(word)) as Cell;

async function match() {
  const [word] = cards('wordList');
  tap(word);
  tap(meaningOf(word));
  await step(SHOWN);
}

/**
 * Gives the submitted words with their flag, such as "word2 0", and leaves out other requests.
 */
const sent = () =>
  line
    .sent()
    .filter(({ Path }) => Path === 'WordGame.Submit')
    .map(({ Word, WordFlag }) => `${Word} ${WordFlag}`);
const counts = () => {
  const { processTxt, wrongTxt, hpLabel } = quiz._baseView;
  return [processTxt.text, wrongTxt.text, hpLabel.text];
};

it('deals six pairs, and fills the table up while there are more', async () => {
  await play(8);
  const left: number[] = [];
  for (let i = 0; i < 4; i++) {
    left.push(cards('wordList').length, cards('cnList').length);
    await match();
  }
  // Of 8 pairs, 7 and then 6 are left after the first two matches, so the table stays at six.
  // After the third only 5 remain.
  expect(left).toEqual([6, 6, 6, 6, 6, 6, 5, 5]);
  expect(counts()).toEqual(['4/8', '0', '4/8']);
});

it('puts a wrong pair back and tells nobody', async () => {
  await play(4);
  const [one, other] = cards('wordList');
  tap(one);
  // The second tap takes the choice back, which is not counted as a mistake.
  tap(one);
  expect(counts()).toEqual(['0/4', '0', '4/4']);
  tap(one);
  // Another word takes over the choice, so the meaning of the first one is now wrong.
  tap(other);
  tap(meaningOf(one));
  expect(counts()).toEqual(['0/4', '1', '4/4']);
  // The wrong pair needs this time to be put back before its cards are tapped again.
  await step(1100);
  tap(other);
  tap(meaningOf(other));
  // One submission in all: the mistake raised the wrong counter but was not sent.
  expect([counts(), sent()]).toEqual([['1/4', '1', '3/4'], [`${textOf(other)} 0`]]);
});

it('ends with the reward, and can be taken again', async () => {
  const heard: unknown[] = [];
  TestDis.AddNotice('StartMode', { name: 'test' }, (mode) => heard.push(mode));
  await play(2);
  await match();
  line.answer({}, 'WordGame.Submit');
  await match();
  line.answer({ PassFlag: 1, Data: { Coin: 30 } }, 'WordGame.Submit');
  await step(100);
  const [{ args, dialog }] = opened;
  // The Coin from the reply's Data lies beside PassFlag here, in one object.
  expect(args).toMatchObject([{ star: 3 }, 1, { PassFlag: 1, Coin: 30, specialLvl: true }]);
  dialog.emit('close', '再次挑战');
  expect([heard, quiz.isClose, GameData.inBattle]).toEqual([[{ mode: 1, MicroId: 2 }], true, false]);
});

it('leaves nothing running when it is closed in the middle', async () => {
  await play(3);
  const [word] = cards('wordList');
  tap(word);
  tap(meaningOf(word));
  tap(quiz._baseView.closeBtn);
  // Longer than a match takes to be shown, so whatever it had left running would have appeared by
  // now.
  await step(10_000);
  expect([screens.screens, screens.top.children]).toEqual([[], []]);
});
