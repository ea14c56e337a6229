/*
 * Plays the spelling battle in two forms: a review, whose words are handed to the view, and a
 * level, whose words and result come from the server. A right word deals a blow; one given up with
 * Enter is typed over, repeated, and in a review asked again at the end. A level also waits for
 * the reply to each word, so its tests answer 'WordGame.Submit' before going on. Time is moved on
 * by hand, since blows, hints and the guard on Enter all depend on it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import type { TipDialog } from '../../../src/app/dialogs/TipDialog';
import { GameData } from '../../../src/core/GameData';
import { PropModule } from '../../../src/core/records/prop';
import { WordMode } from '../../../src/core/rules/wordMode';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { WordGameView } from '../../../src/features/battles/spelling/WordGameView';
import { AudioMgr } from '../../../src/sound/AudioMgr';
import { keyboard } from '../../../src/widgets/typing/hearKeys';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap, type } from '../../support/player';
import { line, opened, playWordModes, requests, sent, start, written } from '../wordModes/play';

const BLOW = 750;

let game: WordGameView;

playWordModes();

beforeEach(() => {
  GameData.environment = 'web';
});

/**
 * The source decides where answers are told: -1 sends them as 'Memo.Submit', 0 as
 * 'WordGame.ErrorWordsSubmit'. Since the words are given here, no start needs to be answered.
 */
const review = (words: string, source = -1) => {
  const list = words.split(',').map((Word) => ({ Word, Cn: '词', Symbol: '' }));
  game = new WordGameView(2, source, -1, 104, list);
  start(game);
  return step();
};

/** "#" is Enter. */
async function spell(...words: string[]) {
  // Waits after each word until the next one takes keys. In a level the server's reply is needed
  // as well.
  for (const word of words) {
    type(word);
    await step(BLOW);
  }
}
const cells = () => written(game.charList);
const isDone = () => opened.at(-1)?.name === 'NewResultDialog';

it('has every reviewed word fought for, tells of each, and ends with the last blow', async () => {
  await review('cat,ice cream,dog');
  // The second t comes after the word is full and must not become the first letter of "ice cream",
  // whose eight cells are empty.
  type('catt');
  await step(BLOW);
  expect([cells(), game.processTxt.text]).toEqual(['________', '进度：1/3']);
  await spell('icecream', 'dog');
  // All words are done, but the result waits for the last blow and for the reply about the raffle.
  expect([game.processTxt.text, isDone()]).toEqual(['进度：3/3', false]);
  expect(game.totalHpBar.width).toBeLessThan(167 / 2);
  await step(400);
  line.answer({ Data: { RaffleNum: 0 } }, 'Account.RaffleInfo');
  await step(100);
  // The bar ends at a hundredth of its 167, not at zero.
  expect([game.totalHpBar.width.toFixed(2), isDone()]).toEqual(['1.67', true]);
  expect(sent('Memo.Submit')).toEqual(['cat 1 2', 'ice cream 1 2', 'dog 1 2']);
  expect(requests('Monite.SpellTimeUp').map(({ Word }) => Word)).toEqual(['cat', 'icecream', 'dog']);
});

it('has a word that was given up typed over, repeated, and asked again at the end', async () => {
  await review('cat,dog');
  // The first Enter gives cat up and the second adds nothing. The right letters c and t stay, and
  // the wrong u is taken out.
  type('cut##');
  expect([sent('Memo.Submit'), cells()]).toEqual([['cat 2 2'], 'c_t']);
  // Fills the gap, which completes the typing over; the empty cells now ask for the word once
  // more.
  type('a');
  expect(cells()).toBe('___');
  // The repetition of cat. After dog, cat is asked again, which is why the cells are empty at 2/2.
  await spell('cat');
  await spell('dog');
  expect([game.processTxt.text, cells()]).toEqual(['进度：2/2', '___']);
  await spell('cat');
  line.answer({ Data: { RaffleNum: 0 } }, 'Account.RaffleInfo');
  await step(100);
  // The last cat is not told to the server: it keeps the answer 'cat 2 2' from when the word was
  // given up.
  expect([isDone(), sent('Memo.Submit')]).toEqual([true, ['cat 2 2', 'dog 1 2']]);
});

it('takes an Enter after a word as its end, and gives up nothing', async () => {
  await review('cat,dog,cow');
  // Enter gives cat up, and the letters after it type the word over.
  type('#cat');
  await step(1200);
  type('cat');
  await step(150);
  // An Enter 150 ms after the repeated word still belongs to that word, so dog is not given up and
  // counts as right.
  type('#dog');
  await step(BLOW + 900);
  // Still too early: cow must not be given up by this Enter. 200 ms later the same key does it.
  type('#');
  expect(sent('Memo.Submit')).toEqual(['cat 2 2', 'dog 1 2']);
  await step(200);
  type('#');
  expect(sent('Memo.Submit')).toEqual(['cat 2 2', 'dog 1 2', 'cow 2 2']);
});

it('tells the error book of its words, and takes no time for them', async () => {
  await review('cat,dog', 0);
  await spell('cat');
  await step(1000);
  // An error book review leaves its clock at 00:00, though more than a second has passed.
  expect([sent('WordGame.ErrorWordsSubmit'), game.timeTxt.text]).toEqual([['cat 1 2'], '00:00']);
});

it('takes its time from the clock on the wall, however slow the game runs', async () => {
  await review('cat,dog');
  // Only the wall clock moves here, as if the game had hung for a minute. With the second played
  // after it the time is 01:01; counting frames would give 00:01.
  wallClock.advance(60_000);
  await step(1000);
  expect(game.timeTxt.text).toBe('01:01');
});

it('has keys on the screen', async () => {
  await review('cat,dog');
  tap(game.showKey);
  for (const letter of ['c', 'x', 'del', 'a', 't']) tap(game.keys.child(letter) ?? game);
  expect(cells()).toBe('cat');
});

it('shows by itself once more what was repeated wrong', async () => {
  await review('cat,dog');
  // Given up, typed over as cat, then repeated wrong as caa. The mistake can be seen for a while,
  // and then goes without an Enter, while the right letters stay.
  type('#catcaa');
  await step(1000);
  expect(cells()).toBe('caa');
  await step(600);
  expect(cells()).toBe('ca_');
});

it('points at the keys when nothing is typed while they are away, and at Enter when the word has gone wrong', async () => {
  keyboard.isHeard = false;
  await review('cat,dog');
  const enter = game.keys.child('enter');
  const pointedAt = () => [game.showKey, enter].map(isCalled);
  expect(pointedAt()).toEqual([false, false]);
  // With no key heard and the keys hidden, the first help is the button that shows them.
  await step(8000);
  expect(pointedAt()).toEqual([true, false]);
  tap(game.showKey);
  expect(pointedAt()).toEqual([false, false]);
  // A full but wrong word points at Enter at once, without the long wait.
  type('cut');
  expect(pointedAt()).toEqual([false, true]);
  type('#');
  expect(pointedAt()).toEqual([false, false]);
});

it('leads who knows no more letters to Enter, which shows them', async () => {
  await review('horse,dog');
  tap(game.showKey);
  const enter = game.keys.child('enter') ?? game;
  type('h');
  await step(7000);
  // A new letter starts the wait again: 14 seconds have passed in all, but just 7 since the o. At
  // 8 the hint comes.
  type('o');
  await step(7000);
  expect(isCalled(enter)).toBe(false);
  await step(1000);
  expect(isCalled(enter)).toBe(true);
  tap(enter);
  // Once Enter has been used, the hint must not return, however long the player thinks.
  await step(9000);
  expect([cells(), isCalled(enter)]).toEqual(['ho___', false]);
});

it('leads to a letter that only lacks its capital, and to the keys for it, not to Enter', async () => {
  await review('Monday,dog');
  tap(game.showKey);
  // Every letter is right but for its case, so Enter would be the wrong advice: it gives the word
  // up.
  type('monday');
  const [letter] = game.charList.shownCells;
  const enter = game.keys.child('enter');
  const pointedAt = () => [letter, enter].map(isCalled);
  expect(pointedAt()).toEqual([true, false]);
  tap(letter);
  expect(pointedAt()).toEqual([false, false]);
  // After the tap on the first cell the capital goes there, and the other five letters are kept.
  for (const key of ['capsLK', 'm']) tap(game.keys.child(key) ?? game);
  expect(cells()).toBe('Monday');
});

it('shows one letter to who has a magnifier', async () => {
  GameData.propModuleList = [new PropModule({ PropID: 101, Total: 1 })];
  await review('cat,dog');
  type('cu');
  tap(game.propBtn101);
  // The cell chosen for the magnifier loses its wrong u and shows the right letter in gray.
  tap(game.charList.shownCells[1]);
  expect([cells(), game.charList.shownCells[1].grayImg.visible]).toEqual(['c__', true]);
  // The first reply brings the tip, the second the new total: with none left the button turns
  // gray.
  line.answer({ Data: { PropId: 101 } }, 'Prop.Use');
  line.answer({ ChangeProps: [{ PropID: 101, Total: 0, Change: -1 }] }, 'Prop.Change');
  await step();
  expect([
    screens.find<TipDialog>('TipDialog')?.msgTxt.text,
    game.prop101Txt.text,
    game.propBtn101.gray,
  ]).toEqual(['道具使用成功', 'x0', true]);
  // The letter shown does not count as typed, so the a is still needed.
  type('at');
  expect(cells()).toBe('cat');
});

const words = { Words: ['cat', 'dog'], WordsCn: ['猫', '狗'], Symbols: ['', ''] };
const won = { Prize: { Pass: 1, Coin: 5 }, PassHistory: '1,2' };

/**
 * Answers what the view asks at its start. MyPassedNum is 3, so a won level is shown with a
 * passCount of 4. Returns the list in which choices of another exercise arrive.
 */
async function level() {
  game = new WordGameView(2, '1', '2', 104);
  const goesOn = start(game);
  line.answer({ Data: { MyPassedNum: 3 } }, 'Game.PassInfo');
  line.answer({ Data: words }, 'Game.Start');
  await step();
  return goesOn;
}

it('fights for a level as its server leads it, and shows how that ended', async () => {
  await level();
  await spell('cat');
  // The reply for cat is still missing, so these letters are lost and dog has to be typed again
  // below.
  type('dog');
  expect(cells()).toBe('cat');
  line.answer({}, 'WordGame.Submit');
  await step();
  await spell('dog');
  line.answer({}, 'WordGame.Submit');
  await step(400);
  expect(requests('WordGame.Submit').map(({ Word, WordFlag }) => [Word, WordFlag])).toEqual([
    ['cat', 0],
    ['dog', 0],
  ]);
  line.answer({}, 'Game.End');
  line.answer(won, 'Game.Result');
  await step(1600);
  expect(opened.map(({ args }) => args)).toEqual([[2, { bigId: 1, passCount: 4 }]]);

  opened[0].dialog.emit('close', 'again');
  // The second try asks for the words again, and the same view starts at 0/2.
  line.answer({ Data: words }, 'Game.Start');
  await step();
  expect([cells(), game.processTxt.text]).toEqual(['___', '进度：0/2']);
});

it('goes on from its result: without a voice here, or with another exercise', async () => {
  const goesOn = await level();
  line.answer(won, 'Game.Result');
  await step(1600);
  // Set up after the first round, so that its voices are not counted.
  const voice = vi.spyOn(AudioMgr, 'playRemoteWord');
  // Dictation stays in this view but says no word, while Copy is handed on to whoever opened the
  // view.
  opened[0].dialog.emit('close', WordMode.Dictation);
  line.answer({ Data: words }, 'Game.Start');
  await step();
  expect([cells(), goesOn, voice.mock.calls]).toEqual(['___', [], []]);
  line.answer(won, 'Game.Result');
  await step(1600);
  opened[1].dialog.emit('close', WordMode.Copy);
  expect(goesOn).toEqual([WordMode.Copy]);
});

it('shows one result when the server tells the end twice', async () => {
  await level();
  type('cat');
  // Already tells the end of the level. The 'Game.Result' that follows must neither open a second
  // result nor count the level twice: passCount stays 4.
  line.answer({ PassFlag: 1 }, 'WordGame.Submit');
  await step(100);
  line.answer(won, 'Game.Result');
  await step(2500);
  expect(opened.map(({ args }) => args[1])).toEqual([{ bigId: 1, passCount: 4 }]);
  expect(game.isClose).toBe(false);
});

it('asks a word again whose answer was refused', async () => {
  await level();
  await spell('cat');
  // The same word comes back empty, with the count still at 0/2.
  line.answer({ Code: 500, Msg: '稍后再试' }, 'WordGame.Submit');
  await step();
  expect([cells(), game.processTxt.text]).toEqual(['___', '进度：0/2']);
  type('ca');
  expect(cells()).toBe('ca_');
});

it('waits on for an answer that is long on its way, and asks its word only once', async () => {
  await level();
  await spell('cat');
  await step(25_000);
  tap(screens.find<ConfirmDialog>('ConfirmDialog')?.okBtn as GameNode);
  // After OK the view keeps waiting and asks once more. It does not send cat a second time, as the
  // requests below show.
  await step(10_000);
  expect(screens.find('ConfirmDialog')).toBeDefined();
  line.answer({}, 'WordGame.Submit');
  await step(500);
  // The late reply takes the question away by itself.
  expect(screens.find('ConfirmDialog')).toBeUndefined();
  await spell('dog');
  expect(requests('WordGame.Submit').map(({ Word }) => Word)).toEqual(['cat', 'dog']);
});

it('asks what to do when the result of the level does not come', async () => {
  await level();
  for (const word of ['cat', 'dog']) {
    type(word);
    line.answer({}, 'WordGame.Submit');
    await step(BLOW);
  }
  await step(400);
  line.answer({}, 'Game.End');
  // The game has ended but no 'Game.Result' came; after eight seconds the player must not be left
  // waiting without a word.
  await step(8100);
  expect(screens.find('ConfirmDialog')).toBeDefined();
});

it('lets a word be corrected before the result of the level is shown', async () => {
  await level();
  type('#');
  // The level is lost with this reply, yet the word given up is first typed over and repeated. The
  // result opens after the second cat, and dog is not asked.
  line.answer({ PassFlag: 2 }, 'WordGame.Submit');
  await step(1000);
  type('cat');
  expect(opened).toEqual([]);
  type('cat');
  await step(700);
  expect(opened).toHaveLength(1);
});
