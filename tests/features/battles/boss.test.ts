/*
 * Fights the word boss with typed keys, server replies given by hand and time moved on by the
 * test. A level begins when its words are answered to 'WordGame.MicroStatus'; an answered word
 * then goes out as 'WordGame.Submit'. The next word needs both the reply and the end of the blow
 * or lesson, so many tests change the order of these two. The rest cover ends told in more than
 * one way, replies that are late or refused, and keys on the screen.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { GameData } from '../../../src/core/GameData';
import type { GameNode } from '../../../src/engine/node';
import { page } from '../../../src/engine/page';
import { screens } from '../../../src/engine/stack';
import { WordBossGameView } from '../../../src/features/battles/boss/WordBossGameView';
import { keyboard } from '../../../src/widgets/typing/hearKeys';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { key, tap, type } from '../../support/player';
import { line, opened, playWordModes, requests, start, turnCard, written } from '../wordModes/play';

/** The throw lands after 650 ms, and the guardian stands again 400 ms later. */
const HIT = 600;
/**
 * 650 + 400 = 1050 ms, with 100 ms to spare, so the whole blow is over after this wait.
 */
const BLOW = 1150;
/** So long the guardian flies away under a rain of stars. */
const VICTORY = 1700;
/** After a miss the right word is seen for so long. */
const LESSON = 1600;

let game: WordBossGameView;

playWordModes();

beforeEach(() => {
  GameData.environment = 'web';
});

/** A level of which the player has answered some words. */
async function play(words: string, Idx = 0, RightWords = '') {
  // The view must be started before its words are answered. Words are split at commas, so one may
  // hold a blank or an apostrophe. Idx counts the words already answered, and RightWords names
  // those that were right.
  game = new WordBossGameView(2, '1', '25', '10001');
  start(game);
  const Words = words.split(',').map((word) => ({ word, Cn: '词', Symbol: '' }));
  line.answer({ Data: { Words, Idx, RightWords } }, 'WordGame.MicroStatus');
  await step();
}
const enter = () => key(13);
const answer = async (reply = {}) => {
  line.answer(reply, 'WordGame.Submit');
  await step();
};
const cells = () => written(game.charList);
/** What the cells show that was not typed. */
const shown = () =>
  game.charList.shownCells.map(({ grayImg, realTxt }) => (grayImg.visible ? realTxt.text : '.')).join('');
/**
 * In these tests flag 0 goes with a word that was typed right, and 1 with one given up or run out
 * of time.
 */
const told = () => requests('WordGame.Submit').map(({ Word, WordFlag }) => `${Word} ${WordFlag}`);

it('goes on where the player left the level', async () => {
  // Three words are answered and two of them, a and c, were right, so 3 - 2 = 1 miss is shown and
  // the fourth word, dog, has three empty cells.
  await play('a,b,c,dog,e,f,g,h,i,j', 3, 'a,c');
  expect([cells(), game.smallLevelTxt.text, game.missNumTxt.text]).toEqual([
    '___',
    '闯关进度：3/10',
    '错误：1',
  ]);
  // The two right answers of the earlier visit have already shortened the bar, without a blow in
  // this one.
  expect(game.totalHpBar.width).toBeCloseTo(385 * 0.81);
});

it.each([
  ['the reply', BLOW, 0],
  ['the blow', 0, BLOW],
])('shows the next word when %s has come last', async (_, before, after) => {
  await play("o'clock,dog");
  // The word is full after seven characters. The second k must not slip into the next word.
  type("o'clockk");
  await step(before);
  // Whichever of the two came first, the old word stays until the other has come too.
  expect(cells()).toBe("o'clock");
  await answer();
  await step(after);
  expect([cells(), game.smallLevelTxt.text, told()]).toEqual(['___', '闯关进度：1/2', ["o'clock 0"]]);
});

it('shows the right word for a moment after a miss, by the player or by the clock', async () => {
  await play('ice cream,dog,cat');
  type('ic');
  enter();
  // The blank in "ice cream" has no cell: eight cells are left, two typed and six empty, which the
  // report fills with question marks.
  expect([cells(), requests('Monite.WordStatUp')[0]]).toMatchObject([
    'ic______',
    { Word: 'icecream', Answer: 'ic??????' },
  ]);
  expect(shown()).toEqual('..ecream');
  await answer();
  // Keys do nothing while the right word is shown, even though the server has already replied.
  type('x');
  expect(cells()).toBe('ic______');
  await step(LESSON);
  expect([cells(), game.timeTxt.text]).toEqual(['___', '00:20']);
  // A little more than the 20 seconds of the clock. At 00:00 the word is not yet sent; it goes out
  // within the next second, and counts as the second miss.
  await step(20_050);
  expect([game.timeTxt.text, told()]).toEqual(['00:00', ['ice cream 1']]);
  await step(1000);
  await answer();
  await step(LESSON);
  expect([game.timeTxt.text, game.missNumTxt.text, told()]).toEqual([
    '00:20',
    '错误：2',
    ['ice cream 1', 'dog 1'],
  ]);
});

it('frees the keys when an answer was refused', async () => {
  await play('cat,dog');
  type('cat');
  await step(BLOW);
  // A refused answer leaves the word where it was: same cells, now empty, and still 0 of 2.
  // Without this the child could type no more.
  await answer({ Code: 500, Msg: '稍后再试' });
  type('ca');
  expect([cells(), game.smallLevelTxt.text]).toEqual(['ca_', '闯关进度：0/2']);
});

it('takes the answer that the child has seen, however long it is on its way', async () => {
  await play('cat,dog');
  type('c');
  enter();
  // Long enough for a dialog to ask about the missing reply. The word typed meanwhile must not
  // replace the miss that was already sent.
  await step(25_000);
  type('cat');
  tap(screens.find<ConfirmDialog>('ConfirmDialog')?.okBtn as GameNode);
  await step(1000);
  // The late reply still belongs to the miss, so 'cat 1' was sent once and the next word takes
  // keys.
  await answer();
  await step();
  expect([cells(), game.missNumTxt.text, told()]).toEqual(['___', '错误：1', ['cat 1']]);
  type('do');
  expect(cells()).toBe('do_');
});

it.each([
  ['before the hit', 0, BLOW],
  ['after the blow', BLOW, 0],
])('ends with its result when that comes %s', async (_, before, after) => {
  await play('cat');
  type('cat');
  await step(before);
  await answer({ PassFlag: 1, Data: { Coin: 9 } });
  // With the result before the hit, the blow, the hit and the flight all lie ahead; otherwise the
  // blow is already past.
  await step(after + HIT + VICTORY);
  // The result gets the server's PassFlag and Coin in one object with the ids of the level, as
  // numbers although the view was given strings.
  expect(opened.map(({ name, args }) => [name, args[0], args[2]])).toMatchObject([
    ['MywordResult', { star: 3 }, { PassFlag: 1, Coin: 9, bigId: 1, smallId: 25 }],
  ]);
});

it('shows the card that a guardian leaves before the result', async () => {
  Object.assign(GameData, { coordsData: [{ bigId: 1, smallId: 25, monsterID: '100' }] });
  await play('cat');
  type('cat');
  await answer({ PassFlag: 1, CardNo: 101025 });
  await step(BLOW + HIT + VICTORY);
  // The card comes after the victory. Turning it leads on to the one result.
  await turnCard(game);
  expect(opened).toHaveLength(1);
});

it('shows one result when the server tells the end twice', async () => {
  await play('cat');
  enter();
  // Both this reply and 'Game.Result' end the level. The first one leads to the result, after the
  // lesson for the word given up, and the second must open nothing more.
  await answer({ PassFlag: 2 });
  line.answer({ Prize: { Pass: 0 } }, 'Game.Result');
  await step(LESSON + 100);
  expect(opened.map(({ name }) => name)).toEqual(['MywordResult']);
});

it('follows a result that comes by itself, and can be fought again', async () => {
  await play('cat');
  line.answer({ Prize: { Pass: 0 } }, 'Game.Result');
  await step(100);
  expect(opened.map(({ name }) => name)).toEqual(['WordGameResultDialog']);
  // The same view asks for its level again, which makes the second request.
  opened[0].dialog.emit('close', 'again');
  expect(requests('WordGame.MicroStatus')).toHaveLength(2);
});

it('says nothing of a lost result once it came late', async () => {
  await play('cat');
  enter();
  // The last word is answered without a PassFlag, so the view is left waiting for 'Game.Result'.
  await answer();
  line.answer({ Prize: { Pass: 0 } }, 'Game.Result');
  await step(100);
  opened[0].dialog.emit('close', 'again');
  // Time for a wait left over from the first try to run out. It must have been ended by the
  // result, or it would raise an alert in the second.
  await step(9000);
  expect(screens.find('AlertDialog')).toBeUndefined();
});

it('leaves a new try alone when the last answer of the one before is still on its way', async () => {
  await play('cat');
  type('cat');
  line.answer({ Prize: { Pass: 0 } }, 'Game.Result');
  await step(100);
  opened[0].dialog.emit('close', 'again');
  opened[0].dialog.close();
  line.answer({ Data: { Words: [{ word: 'dog', Cn: '词', Symbol: '' }] } }, 'WordGame.MicroStatus');
  await step(100);
  type('do');
  // This reply belongs to cat of the first try. Taken for dog, it would clear the typed 'do' or
  // count a word as done.
  await answer();
  await step(BLOW);
  expect([cells(), game.smallLevelTxt.text]).toEqual(['do_', '闯关进度：0/1']);
  await step(9000);
  expect(screens.find('AlertDialog')).toBeUndefined();
});

it('brings the keys to who has only fingers, and waits while they are away', async () => {
  keyboard.isHeard = false;
  vi.spyOn(page, 'isTouched', 'get').mockReturnValue(true);
  await play('cat');
  expect(game.keyBox.visible).toBe(true);
  // With the keys hidden the clock stands at 00:20 through five seconds. A tap on a cell brings
  // them back, and the clock runs on from there.
  tap(game.backKey);
  await step(5000);
  expect(game.timeTxt.text).toBe('00:20');
  tap(game.charList.shownCells[1]);
  expect(game.keyBox.visible).toBe(true);
  await step(1000);
  expect(game.timeTxt.text).toBe('00:19');
});

it('calls nobody to give a word up, which the clock does', async () => {
  await play('cat');
  tap(game.showKey);
  type('c');
  await step(9000);
  expect(isCalled(game.keys.child('enter') ?? game)).toBe(false);
});

it('takes back with the key on the screen', async () => {
  await play('cat');
  tap(game.showKey);
  // The first del takes the wrong x away; the second leaves the right c standing.
  for (const name of ['c', 'x', 'del', 'del']) tap(game.keys.child(name) ?? game);
  expect(cells()).toBe('c__');
});

it('tells the server when the player leaves', async () => {
  await play('cat');
  tap(game.returnBtn);
  expect(requests('Game.End')).toHaveLength(1);
});
