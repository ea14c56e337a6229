/*
 * Plays the mode in which words are copied letter by letter, with input from the physical
 * keyboard, the drawn keys, the list of letters and the events of phones. The helper play opens
 * the view and waits for its entrance; copy then types whole words and waits until each is dealt
 * with. What is reported depends on the game: a unit sends one result at its end, a textbook unit
 * sends every word, and a whole level fetches its words first. The chosen keyboard is kept in
 * storage, so some tests set it before they open the view.
 */
import { beforeEach, expect, it } from 'vitest';
import { alphabet } from '../../../content/tables/keys';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { storage } from '../../../src/core/storage';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { CopyModeView } from '../../../src/features/wordModes/copy/CopyModeView';
import { TestDis } from '../../../src/net/TestDis';
import { step } from '../../support/engine';
import { key, tap } from '../../support/player';
import { leaveHalfway, line, opened, playWordModes, requests, start } from './play';

/**
 * Milliseconds of engine time: until typing counts, from the last letter of a word to the next
 * word, and until the last fight is over.
 */
const ENTRANCE = 1600;
const DONE = 2050;
const FIGHT = 4000;

const set = (...Words: string[]) => ({
  wordData: { Words, WordsCn: Words.map(() => '词'), Symbols: Words.map(() => '[x]') },
  score: 0,
});
const unitData = { TypeName: 't', BookName: '人教版', Grade: '三年级', Unit: 'Unit 1', GameMode: 3 };

let game: CopyModeView;
let goesOn: ReturnType<typeof start>;

playWordModes();

beforeEach(() => {
  GameData.alphabetDataModule = alphabet;
  // Decides which key events are understood. It is set again before each test because one of them
  // switches to android and ios.
  GameData.environment = 'web';
});

async function play(...args: ConstructorParameters<typeof CopyModeView>) {
  game = new CopyModeView(...args);
  goesOn = start(game);
  await step(ENTRANCE);
}

const write = (letters: string) => {
  // Key codes follow the capital letter, so h is sent as 72 together with the character itself.
  for (const letter of letters) key(letter.toUpperCase().charCodeAt(0), letter);
};
async function copy(...words: string[]) {
  for (const word of words) {
    write(word);
    await step(DONE);
  }
}
const typed = () => game.putWordTxtBox.text;
/**
 * Used letters are hidden rather than removed from the list, so the visible cells are those still
 * to be typed.
 */
const lettersLeft = () => game.wordKeyList.shownCells.filter(({ visible }) => visible);
const tapKey = (letter: string) => {
  const found = game.keys.child(letter);
  if (found) tap(found);
};

it('copies a long phrase on two lines, so that its letters can be read', async () => {
  await play(1, 2, null, set('the dragon boat race at the summer palace in the city'), 1);
  const { wordTxtBox: seen, wordScrollView: view } = game;
  expect(seen.text.split('\n')).toEqual(['the dragon boat race at the', 'summer palace in the city']);
  // The font size alone says nothing about legibility, as a long text may be scaled down; the
  // product is what the player sees.
  expect(seen.fontSize * seen.scaleX).toBeGreaterThan(30);
  expect(seen.height * seen.scaleY).toBeLessThan(view.height + 1);
  write('thedragonboatraceatthesum');
  // Only letters are typed. The spaces and the line break are added by the view, at the same
  // places as in the text above.
  expect(typed()).toBe('the dragon boat race at the\nsum');
});

it('takes the right letters from every keyboard, and passes over the wrong ones', async () => {
  await play(1, 2, null, set('horse'), 1);
  // The x is passed over without blocking the h after it; likewise the e is ignored and the o
  // accepted.
  write('xh');
  tapKey('e');
  tapKey('o');
  expect(typed()).toBe('ho');
  // Events from the ios keyboard mean nothing while the environment is web, so even the right
  // letter r changes nothing.
  TestDis.Emit('ios_keyinput', 'r');
  expect(typed()).toBe('ho');
  tap(game.switchBtn);
  // The letters stand in the order of the word, so after "ho" the first one left is the r and the
  // second is wrong.
  const [next, other] = lettersLeft();
  tap(other);
  expect([typed(), other.bg2.visible]).toEqual(['ho', true]);
  tap(next);
  expect([typed(), lettersLeft().length, storage.getItem('useKeyboardType')]).toEqual(['hor', 2, '1']);
});

it('offers letters that keep their places, and the next one glows', async () => {
  storage.setItem('useKeyboardType', '1');
  await play(1, 2, null, set('please'), 1);
  // Cells, letters and stage positions are noted before the first tap, to compare with them after
  // each. The e occurs twice in the word, and just the cell whose turn it is may glow.
  const places = lettersLeft().map((cell) => [cell, cell.charTxt.text, cell.toStage(0, 0)] as const);
  for (const [cell, letter, place] of places) {
    const glowing = lettersLeft().filter(({ cap }) => cap.skin.includes('wanted'));
    expect([glowing, cell.charTxt.text, cell.toStage(0, 0)]).toEqual([[cell], letter, place]);
    tap(cell);
  }
  expect([typed(), lettersLeft()]).toEqual(['please', []]);
});

it('keeps its keyboard when a tap meets the other one on its way in', async () => {
  await play(1, 2, null, set('horse', 'cat'), 1);
  await copy('horse');
  // Starts an animation of the keyboard area, so that the following tap on the switch meets it in
  // motion and must be ignored.
  game._baseView.hideMainUIByAni(game.mainUI, undefined, false);
  tap(game.switchBtn);
  expect(storage.getItem('useKeyboardType')).not.toBe('1');
});

it.each([
  ['android', () => [36, 43].forEach((code) => void key(code))],
  ['ios', () => ['h', 'O'].forEach((letter) => void TestDis.Emit('ios_keyinput', letter))],
] as const)('understands the keys of %s', async (environment, press) => {
  GameData.environment = environment;
  await play(1, 2, null, set('horse'), 1);
  press();
  expect(typed()).toBe('ho');
});

it('shows which part of a phrase is left in the list of letters', async () => {
  storage.setItem('useKeyboardType', '1');
  await play(1, 2, null, set('ice cream'), 1);
  expect([game.wordsIdxTxt.text, game.wordsIdxTxt.visible]).toEqual(['(1/2)', true]);
  write('ice');
  // The list holds one word at a time: after ice it offers the five letters of cream, and the
  // space is already written.
  expect([game.wordsIdxTxt.text, lettersLeft().length, typed()]).toEqual(['(2/2)', 5, 'ice ']);
});

it('has room on the book for the letters of long words', async () => {
  storage.setItem('useKeyboardType', '1');
  await play(1, 2, null, set('misunderstanding'), 1);
  const { wordKeyList, wordScrollView, _baseView } = game;
  expect(wordKeyList.toStage(0, 0).y).toBeGreaterThanOrEqual(wordScrollView.toStage(0, 84).y);
  expect(wordKeyList.toStage(0, wordKeyList.height).y).toBeLessThan(_baseView.plBook.toStage(0, 530).y);
  // The word has 16 letters. Tapping the first visible cell each time spells it, which also shows
  // that every cell can be reached by a tap.
  for (let left = 16; left; left--) tap(lettersLeft()[0]);
  expect(typed()).toBe('misunderstanding');
});

it('shows all of a long phrase', async () => {
  await play(1, 2, null, set('underground transportation department'), 1);
  // No way left to scroll sideways means that the whole phrase is in view.
  expect(game.wordScrollView.maxScrollX).toBe(0);
});

it('reports a unit once, shows its prize after the last fight, and plays again', async () => {
  await play(1, 2, 104, set('a', 'b', 'c', 'd'), 3);
  await copy('a', 'b', 'c');
  await step(FIGHT);
  // Three of four words are copied, so one point is left and the unit isn't reported yet.
  expect([game._baseView.hpLabel.text, game.wordTxtBox.text]).toEqual(['1/4', 'd']);
  await copy('d');
  expect(requests('WordGame.ResultUp')).toMatchObject([{ BigId: 1, SmallId: 2, MicroId: 3, GameMode: 3 }]);
  line.answer({ Data: { Coin: 20 } }, 'WordGame.ResultUp');
  // The prize has arrived, but the last fight is still running; opening the dialog now would cover
  // it.
  expect(opened).toEqual([]);
  await step(FIGHT);
  expect(opened.map(({ name, args }) => [name, ...args])).toEqual([
    ['NewResultDialog', 3, { prize: { Coin: 20 }, bigId: 1 }],
  ]);
  expect(requests('Monite.WordStatUp')).toHaveLength(4);
  // In a unit the single result replaces reports of each answer, while the statistics still get
  // one entry for each of the four words.
  expect(requests('WordGame.Submit')).toEqual([]);

  opened[0].dialog.emit('close', 'again');
  opened[0].dialog.close();
  // Playing again puts everything back at once, without an entrance to wait for, so the next word
  // can be typed directly.
  expect([game.mainUI.y, game._baseView.hpLabel.text, game.wordTxtBox.text]).toEqual([0, '4/4', 'a']);
  await copy('a');
  expect(game._baseView.processTxt.text).toBe('1/4');
  expect(opened).toHaveLength(1);
});

it('goes on to composing', async () => {
  await play(1, 2, null, set('a'), 3);
  await copy('a');
  line.answer({}, 'WordGame.ResultUp');
  await step(100);
  opened[0].dialog.emit('close', WordMode.Compose);
  expect([goesOn, GameData.inBattle]).toEqual([[WordMode.Compose], false]);
});

it.each([
  { what: 'waits on for a late result', happen: () => {}, reports: 1 },
  {
    what: 'sends a refused one again',
    happen: () => line.answer({ Code: 500 }, 'WordGame.ResultUp'),
    reports: 2,
  },
])('$what', async ({ happen, reports }) => {
  await play(1, 2, null, set('a'), 3);
  await copy('a');
  happen();
  // Long enough for the view to ask the player what to do, after silence as well as after a
  // refusal. Agreeing keeps waiting on the first request in one case and sends a second in the
  // other.
  await step(22_500);
  tap(screens.find<ConfirmDialog>('ConfirmDialog')?.okBtn as GameNode);
  line.answer({ Data: { Coin: 5 } }, 'WordGame.ResultUp');
  await step(100);
  expect([opened.length, requests('WordGame.ResultUp').length]).toEqual([1, reports]);
});

it('resumes a textbook unit, which judges each word and ends with the last', async () => {
  const unit = { ...unitData, Idx: 1 };
  await play(999, -1, 10009, { ...set('a', 'b', 'c'), unitData: unit });
  const { processTxt, hpLabel } = game._baseView;
  // Idx 1 means that a is done: b comes next, and the monster has already lost one of its three
  // points.
  expect([game.wordTxtBox.text, processTxt.text, hpLabel.text]).toEqual(['b', '1/3', '2/3']);
  await copy('b');
  line.answer({}, 'Classification.GameSubmit');
  await copy('c');
  line.answer({ PassFlag: 1, Data: { Coin: 8 } }, 'Classification.GameSubmit');
  await step(FIGHT);
  // Only the two words played now are sent, each with flag 0, and the reply to the last one
  // carries the prize for the result.
  expect(requests('Classification.GameSubmit').map(({ Word, WordFlag }) => [Word, WordFlag])).toEqual([
    ['b', 0],
    ['c', 0],
  ]);
  const [{ name, args, dialog }] = opened;
  expect([name, args]).toMatchObject(['MywordResult', [{ star: 2 }, 3, { PassFlag: 1, Coin: 8 }]]);
  dialog.emit('close', WordMode.Compose);
  expect(goesOn).toEqual([WordMode.Compose]);
});

it('fetches the words of a whole level, and is paid for them', async () => {
  // Without a word set the view has to fetch one, so the entrance is awaited a second time after
  // the answer.
  await play(1, 2);
  expect(requests('Game.Start')).toMatchObject([{ GameMode: '3', BigId: 1, SmallId: 2 }]);
  line.answer({ Data: { Words: ['a'], WordsCn: ['一'], Symbols: ['[a]'] } });
  await step(ENTRANCE);
  await copy('a');
  line.answer({ Prize: { Pass: 1, Coin: 9, Diamond: 0 } }, 'Game.CopyEnd');
  await step(100);
  expect(opened[0].args[1]).toMatchObject({ prize: { Coin: 9 } });
});

it('asks before answers are lost, and goes on for who stays', async () => {
  await play(1, 2, 104, set('a', 'b'), 1);
  write('a');
  tap(game._baseView.closeBtn);
  const question = screens.find<ConfirmDialog>('ConfirmDialog');
  question?.okBtn.emit('click');
  // The OK button stands for staying: the question closes, the game doesn't.
  expect([question?.isClose, game.isClose]).toEqual([true, false]);
});

it('leaves nothing running when it is closed in the middle', async () => {
  await play(1, 2, 104, set('a', 'b'), 1);
  write('a');
  leaveHalfway(game);
  // Lets anything still scheduled for the half-written word run out before checking that no
  // screen, node or battle flag is left.
  await step(3000);
  expect([screens.screens, screens.top.children, GameData.inBattle]).toEqual([[], [], false]);
});
