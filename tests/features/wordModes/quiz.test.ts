/*
 * Plays the matching of words with their meanings, with the real view and a server answered by
 * hand. `play` makes up as many words as are asked for, and `match` takes the first word card and
 * its meaning away, then waits until the picture is gone. It needs a word card that is still
 * visible. `quiz` and `goesOn` belong to the latest `play`.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { screens } from '../../../src/engine/stack';
import { ReviewWordView } from '../../../src/features/wordModes/quiz/ReviewWordView';
import type { CardCell } from '../../../src/features/wordModes/quiz/ReviewWordViewUI';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { leaveHalfway, line, opened, playWordModes, sent, start, trail, turnCard } from './play';

const ENTRANCE = 2200;
/** The voice, a pause and the way out of the picture. */
const SHOWN = 8000;

let quiz: ReviewWordView;
let goesOn: ReturnType<typeof start>;

playWordModes();

beforeEach(() => {
  GameData.gameModesData = [{ BigId: 1, SmallId: 4, Type: 1, GameModes: '1' }] as never;
});

async function play(count: number) {
  const Words = Array.from({ length: count }, (_, i) => `word${i}`);
  const WordsCn = Words.map((_, i) => `词${i}`);
  quiz = new ReviewWordView(1, 4, 104, { wordData: { Words, WordsCn, Symbols: [] } }, 2);
  goesOn = start(quiz);
  await step(ENTRANCE);
}

/**
 * A cell can stand in the grid without being visible, so only visible ones count as cards.
 */
const cards = (grid: 'wordList' | 'cnList') => quiz[grid].shownCells.filter(({ visible }) => visible);
/**
 * Only the digits tie a pair together: 'word3' and '词3' both give '3'.
 */
const numberOf = ({ wordTxt }: CardCell) => wordTxt.text.replace(/\D/g, '');
const meaningOf = (word: CardCell) =>
  cards('cnList').find((cell) => numberOf(cell) === numberOf(word)) as CardCell;

async function match() {
  const [word] = cards('wordList');
  tap(word);
  tap(meaningOf(word));
  await step(SHOWN);
}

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
  // Of eight words six are dealt. The first two matches are filled up from the remaining two;
  // after the third only five pairs are left.
  expect(left).toEqual([6, 6, 6, 6, 6, 6, 5, 5]);
  expect(counts()).toEqual(['4/8', '0', '4/8']);
});

it('puts a wrong pair back and tells nobody', async () => {
  await play(4);
  const [one, other] = cards('wordList');
  tap(one);
  // The second tap puts the card down again, which costs nothing.
  tap(one);
  expect(counts()).toEqual(['0/4', '0', '4/4']);
  tap(one);
  // Two words can't be a pair, so this is the mistake. The right meaning of the first card then
  // stands out.
  tap(other);
  await step(150);
  expect(cards('cnList').filter(({ scaleX }) => scaleX > 1)).toEqual([meaningOf(one)]);
  // Tapped while the wrong pair is still shown, so it must not count, although it would be right.
  tap(meaningOf(one));
  expect(counts()).toEqual(['0/4', '1', '4/4']);
  await step(1000);
  tap(other);
  tap(meaningOf(other));
  // `other` was part of the wrong pair, and is still reported with 0.
  expect([counts(), sent('WordGame.Submit')]).toEqual([['1/4', '1', '3/4'], [`${other.wordTxt.text} 0`]]);
});

it('takes a card that it has just refused, as soon as the wrong pair is back', async () => {
  await play(4);
  const [one, other, third] = cards('wordList');
  // The third tap falls into the time of the wrong pair and is refused. It must leave no trace, or
  // the next tap on that card could put it down instead of taking it.
  for (const card of [one, other, third]) tap(card);
  await step(1000);
  tap(third, 300);
  tap(meaningOf(third));
  expect(counts()).toEqual(['1/4', '1', '3/4']);
});

it('ends with the reward, and can be taken again', async () => {
  await play(2);
  await match();
  line.answer({}, 'WordGame.Submit');
  await match();
  line.answer({ PassFlag: 1, Data: { Coin: 30 } }, 'WordGame.Submit');
  await step(100);
  const [{ args, dialog }] = opened;
  expect(args).toMatchObject([{ star: 3 }, 1, { PassFlag: 1, Coin: 30, specialLvl: true }]);
  dialog.emit('close', WordMode.Compose);
  expect([goesOn, GameData.inBattle]).toEqual([[WordMode.Compose], false]);
  expect(trail(1)).toEqual(['单元小测再来一次']);
});

it('shows the card that it brings before the result', async () => {
  Object.assign(GameData, { coordsData: [{ bigId: 1, smallId: 4, monsterID: '100' }] });
  await play(1);
  await match();
  line.answer({ PassFlag: 1, CardNo: 101004 }, 'WordGame.Submit');
  await step();
  // `turnCard` itself checks that no result is open before the card is put away.
  await turnCard(quiz);
  expect(opened).toHaveLength(1);
});

it('leaves nothing running when it is closed in the middle', async () => {
  await play(3);
  const [word] = cards('wordList');
  tap(word);
  tap(meaningOf(word));
  leaveHalfway(quiz);
  // Longer than `SHOWN`, so the voice and the picture of the pair just found would have had time
  // to show themselves.
  await step(10_000);
  expect([screens.screens, screens.top.children]).toEqual([[], []]);
});
