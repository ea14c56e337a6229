/*
 * Plays SpellWordView through whole units and checks what the player sees and what is sent to the
 * server. `play` builds the game, keeps it in `game` and what `start` returns in `goesOn`, and
 * waits out the entrance before a test types. `write` types letters without letting time pass,
 * while `finish` adds the wait after each word that brings on the next prompt. The expectations
 * therefore depend on where time is stepped.
 */
import { beforeEach, expect, it } from 'vitest';
import { alphabet } from '../../../content/tables/keys';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { SpellWordView } from '../../../src/features/wordModes/dictation/SpellWordView';
import { step } from '../../support/engine';
import { key, tap } from '../../support/player';
import { line, opened, playWordModes, sent, start, trail } from './play';

const ENTRANCE = 1600;
const DONE = 1050;
const FIGHT = 4000;

const words = (...list: string[]) => ({ word: list.join('|'), wordCn: list.map(() => '词').join('|') });

let game: SpellWordView;
let goesOn: ReturnType<typeof start>;

playWordModes();

beforeEach(() => {
  GameData.alphabetDataModule = alphabet;
  GameData.environment = 'web';
});

async function play(...args: ConstructorParameters<typeof SpellWordView>) {
  game = new SpellWordView(...args);
  goesOn = start(game);
  await step(ENTRANCE);
}
const playUnit = (monster: number | null, ...list: string[]) => play(words(...list), '', monster, 3, 1, 2);

const write = (letters: string) => {
  for (const char of letters) key(0, char);
};
async function finish(...list: string[]) {
  for (const word of list) {
    write(word);
    await step(DONE);
  }
}
const row = () => [game.putWordTxtBox.text, game.wordTxtBox.text, game.cursorTxtBox.text];

it('hides the word, shows it after a miss to be copied, and asks for it once more', async () => {
  await playUnit(null, 'cat', 'dog');
  write('ca');
  expect(row()).toEqual(['ca', '', 'ca_']);
  // With its third letter `car` is as long as `cat` and is judged a miss: the typed row empties
  // and the answer appears.
  write('r');
  expect([row(), game._baseView.wrongTxt.text]).toEqual([['', 'cat', ''], '1']);
  write('cat');
  expect(row()).toEqual(['', '', '_']);
  // A second miss on the same word leaves the count at 1. The word must be copied and then written
  // from memory again, hence `cat` twice below.
  write('cab');
  expect(game._baseView.wrongTxt.text).toBe('1');
  await finish('cat', 'cat');
  expect([game._baseView.processTxt.text, row()]).toEqual(['1/2', ['', '', '_']]);
  await finish('dog');
  expect(sent('WordGame.Submit')).toEqual(['cat 1', 'dog 0']);
});

it('completes a word once, however often its last letter is pressed', async () => {
  await playUnit(null, 'cat', 'dog');
  write('catttt');
  await step(DONE);
  expect([game._baseView.processTxt.text, sent('WordGame.Submit')]).toEqual(['1/2', ['cat 0']]);
});

it('takes an Enter after a part, a copy or a word as its end, and misses nothing', async () => {
  const enter = () => key(13);
  const wrong = () => game._baseView.wrongTxt.text;
  await playUnit(null, 'an ox', 'cat');
  write('an');
  enter();
  // The miss concerns the second part alone: once `ox` is copied the row is back at `an `, so `an`
  // need not be written again.
  write('ob');
  write('ox');
  enter();
  expect([row()[0], wrong()]).toEqual(['an ', '1']);
  await finish('ox');
  enter();
  expect([game._baseView.processTxt.text, wrong()]).toEqual(['1/2', '1']);
  // Right after a word an Enter is swallowed; a second later the same key on the empty row of
  // `cat` counts as a miss.
  await step(1000);
  enter();
  expect(wrong()).toBe('2');
});

it('is written with the keys on the screen, whose capitals end with the word', async () => {
  await playUnit(null, 'Monday', 'PE', 'a');
  // `x` is taken back before `Monday` has its six letters, so no miss follows. The second entry
  // leaves capitals on, and `a` would fail if they outlasted `PE`.
  for (const word of ['capsLK m capsLK o x del n d a y', 'capsLK p e', 'a']) {
    for (const name of word.split(' ')) tap(game.keys.child(name) ?? game);
    await step(DONE);
  }
  expect([game._baseView.processTxt.text, sent('WordGame.Submit').at(-1)]).toEqual(['3/3', 'a 0']);
});

it('is written with the letters of the word alone, in any order', async () => {
  storage.setItem('useKeyboardType', '1');
  await playUnit(null, 'cat', 'a');
  // A taken letter hides its cell and the delete button shows it again, so the cells are looked up
  // anew for each tap: two after `t`, then three.
  const left = () => game.wordKeyList.shownCells.filter(({ visible }) => visible);
  const take = (letter: string) => {
    const cells = left();
    tap(cells.find(({ charTxt }) => charTxt.text === letter) ?? cells[0]);
  };
  take('t');
  expect([row()[0], left().length]).toEqual(['t', 2]);
  tap(game.delBtn);
  expect([row()[0], left().length]).toEqual(['', 3]);
  for (const letter of 'cat') take(letter);
  await step(DONE);
  expect(game._baseView.processTxt.text).toBe('1/2');
});

it('waits for the result of the last word, and can be tried again when it is lost', async () => {
  await playUnit(104, 'a');
  write('b');
  // Once as the copy after the miss, once from memory. The result opens after the server's answer,
  // and closing it with 2 hands that value on to `goesOn`.
  await finish('a', 'a');
  line.answer({ PassFlag: 2, CostTime: 4000, Data: {} }, 'WordGame.Submit');
  await step(FIGHT);
  const [{ name, args, dialog }] = opened;
  const result = { PassFlag: 2, CostTime: 4000, wordCount: 1 };
  expect([name, ...args]).toMatchObject(['MywordResult', { star: 3 }, 2, result]);
  dialog.emit('close', 2);
  expect(goesOn).toEqual([2]);
  expect(trail(2)).toEqual(['听写模式再来一次', '听写模式结束']);
});

it('passes over a word that has no letters', async () => {
  await playUnit(null, '7', 'a');
  // No key is pressed: time alone takes `7` to 1/2, and it is reported with 0 like a word without
  // a miss.
  await step(DONE);
  expect([game._baseView.processTxt.text, sent('WordGame.Submit')]).toEqual(['1/2', ['7 0']]);
});

// The number picks the request that carries the results; for 3 nothing goes to `Memo.Submit`. `a`,
// missed once, is told as `a 2 2`.
it.each([
  [1, 'Memo.Submit', ['a 2 2', 'b 1 2']],
  [2, 'WordGame.ErrorWordsSubmit', ['a 2 2', 'b 1 2']],
  [3, 'Memo.Submit', []],
])('ends review set %i with praise', async (list, path, told) => {
  await play(words('a', 'b'), '', -1, -1, 666, list);
  write('x');
  await finish('a', 'a', 'b');
  await step(FIGHT);
  line.answer({ Data: { RaffleNum: 0 } }, 'Account.RaffleInfo');
  await step(100);
  expect([sent(path), opened.at(-1)?.name]).toEqual([told, 'NewResultDialog']);
});
