/*
 * Plays the mode in which words are put together from pieces, from its entrance to the result
 * dialog. A test starts the view with play, which answers the request for pieces; then it taps
 * pieces, lets engine time run and compares the screen with the requests sent over line. Waiting
 * matters as much as tapping: an answer needs SNAP to be judged and JUDGED until the next word
 * stands there, and a longer wait brings help that changes what taps do. Level, unit, review and
 * guardian games differ in the numbers and word sets given to the view.
 */
import { expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { WordGameResultModule } from '../../../src/core/records/wordGame';
import { WordMode } from '../../../src/core/rules/wordMode';
import { screens } from '../../../src/engine/stack';
import { ComposedWord } from '../../../src/features/wordModes/compose/ComposedWord';
import { NewComposeWordView } from '../../../src/features/wordModes/compose/NewComposeWordView';
import { MessageManager } from '../../../src/net/MessageManager';
import { hearSounds, step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap } from '../../support/player';
import { leaveHalfway, line, opened, playWordModes, sent, start, trail, turnCard } from './play';

/**
 * These are milliseconds of engine time, passed by step.
 */
const ENTRANCE = 1600;
const SNAP = 300;
const JUDGED = 7000;

/**
 * The first OptNum options make up the word in order, the others are there to mislead. The space
 * in "look at" belongs to no piece.
 */
const chunks = (Word: string, ...options: string[]) => ({
  Word,
  Opt1: options[0],
  Opt2: options[1],
  Opt3: options[2],
  Opt4: options[3],
  OptNum: 2,
});
const GROUPS = [
  chunks('tiger', 'ti', 'ger', 'lo', 'by'),
  chunks('look at', 'look', 'at', 'an', 'Look'),
  chunks('banana', 'ban', 'ana', 'and', 'a'),
  chunks('apple', 'ap', 'ple', 'up', 'pel'),
];
const set = (...Words: string[]) => ({
  wordData: { Words, WordsCn: Words.map(() => '词'), Symbols: Words.map(() => '') },
  score: 0,
});
const unitData = { TypeName: 't', BookName: 'b', Grade: 'g', Unit: 'u', GameMode: 1 };

let game: NewComposeWordView;
let goesOn: ReturnType<typeof start>;

playWordModes();

async function play(...args: ConstructorParameters<typeof NewComposeWordView>) {
  game = new NewComposeWordView(...args);
  // The view asks for the pieces when it starts, so the reply is given before the entrance runs;
  // afterwards the tiles can be tapped.
  goesOn = start(game);
  line.answer({ Data: GROUPS });
  await step(ENTRANCE);
}

const composed = () => game.puzzle.composed;
const tapPiece = (piece: string) => {
  // Tiles lie in the order of the offered pieces, so the place of a text in that list is also its
  // cell.
  const tile = game.tileList.cellAt(composed().offered.indexOf(piece));
  if (tile) tap(tile);
};

async function answer(right: boolean) {
  const places = composed().solve();
  // A wrong answer is the right pieces in reverse, such as ger and ti for tiger. This needs words
  // of at least two different pieces.
  for (const place of right ? places : places.reverse()) game.puzzle.tap(place);
  await step(SNAP);
}

it('asks a missed word again after three new ones, and tells the server only its first answer', async () => {
  await play(1, 2, null, set('tiger', 'look at', 'banana', 'apple'), 1);
  const asked: string[] = [];
  for (const right of [true, false, true, true, true]) {
    asked.push(composed().word);
    await answer(right);
    line.answer({}, 'WordGame.Submit');
    await step(JUDGED);
  }
  // The word missed in second place returns in fourth, between banana and apple, so five questions
  // are asked for four words.
  expect(asked).toEqual(['tiger', 'look at', 'banana', 'look at', 'apple']);
  // The final 1 marks a miss. The second, right answer to "look at" isn't submitted, which leaves
  // four reports for five answers.
  expect(sent('WordGame.Submit')).toEqual(['tiger 0', 'look at 1', 'banana 0', 'apple 0']);
  expect(sent('Monite.WordStatUp')[1]).toContain('look at look');
  expect([game._baseView.processTxt.text, game._baseView.wrongTxt.text]).toEqual(['4/4', '1']);
});

it.each([
  { missed: 1, left: '0/4' },
  // The server will call it lost.
  { missed: 2, left: '1/4' },
])(
  'leaves the monster at $left after $missed missed words that came right later',
  async ({ missed, left }) => {
    await play(1, 2, 102, set('tiger', 'look at', 'banana', 'apple'), 1);
    // The misses come first. With two of them six answers are given: two wrong, then four right
    // ones that cover all the words.
    for (let asked = 0; asked < 4 + missed; asked++) {
      const isRight = asked >= missed;
      await answer(isRight);
      // Whoever waits longer is led, and can't miss.
      await step(isRight ? JUDGED + 6000 : JUDGED);
    }
    expect([game._baseView.hpLabel.text, game.conductor.round.isDone]).toEqual([left, true]);
  },
);

it('shows and says the right word after a wrong one, then comforts', async () => {
  await play(1, 2, null, set('tiger', 'apple'), 1);
  const heard = hearSounds();
  await answer(false);
  expect(game.wordTxt.text).toBe('tiger');
  // Only the last two sounds are compared, since the taps and the judgement may make others before
  // them.
  expect(heard.slice(-2).map(({ path }) => path.split('/').pop())).toEqual(['tiger.wav', 'TryAgain.wav']);
});

it('takes back the last piece only, and nothing once the word is complete', async () => {
  await play(1, 2, null, set('banana'), 1);
  // The second tap on ana takes it back, so only ban is left picked; the reset then removes that
  // one.
  for (const piece of ['ana', 'ana', 'ban']) tapPiece(piece);
  expect(composed().picked).toHaveLength(1);
  tap(game.resetBtn);
  expect(composed().picked).toEqual([]);
  // The word is complete after ban and ana. The two further taps and the reset must change
  // nothing, and the answer is sent once.
  for (const piece of ['ban', 'ana', 'ana', 'and']) tapPiece(piece);
  tap(game.resetBtn);
  await step(SNAP);
  expect([composed().isRight, game.wordTxt.text]).toEqual([true, 'banana']);
  expect(sent('WordGame.Submit')).toEqual(['banana 0']);
});

/** The piece on which a hand taps, or the button that takes them back. */
const called = () => {
  // When no tile is pointed at, findIndex gives -1 and the lookup below gives undefined, which the
  // tests read as no help.
  const place = game.tileList.shownCells.findIndex(isCalled);
  return isCalled(game.resetBtn) ? 'reset' : composed().offered[place];
};
/**
 * Time without a tap after which the hand appears: nothing is shown after 7900 ms, but it is there
 * after 8100.
 */
const STUCK = 8000;

it('leads a player who stands still through the rest of the word, also back from a wrong piece', async () => {
  await play(1, 2, null, set('banana', 'tiger'), 1);
  tapPiece('and');
  await step(STUCK - 100);
  expect(called()).toBe(undefined);
  await step(200);
  // The wrong piece has to go first, so the hand points at the reset button before it leads to ban
  // and ana.
  expect(called()).toBe('reset');
  tap(game.resetBtn);
  expect(called()).toBe('ban');
  tapPiece('ban');
  expect(called()).toBe('ana');
  tapPiece('ana');
  await step(SNAP);
  expect([composed().isRight, called()]).toEqual([true, undefined]);
  await step(JUDGED);
  // Help doesn't carry over to the next word; the player gets the full waiting time again before
  // the hand shows ti.
  expect([composed().word, called()]).toEqual(['tiger', undefined]);
  await step(STUCK);
  expect(called()).toBe('ti');
});

it('lets nobody who is led go astray, wherever the taps go', async () => {
  await play(1, 2, null, set('banana', 'tiger'), 1);
  tapPiece('and');
  await step(STUCK);
  // What was wrong before can still be taken back from its own tile.
  for (const piece of ['ana', 'and', 'a', 'ana', 'ban', 'ban', 'a', 'and', 'ana']) tapPiece(piece);
  await step(SNAP);
  expect([composed().isRight, game._baseView.wrongTxt.text]).toEqual([true, '0']);
});

it('makes a word easier each time that it was missed, also in the try after a lost one', async () => {
  // Reports two kinds of help: whether some tiles are faded, and which piece the hand points at.
  const help = () => [game.tileList.shownCells.some(({ alpha }) => alpha < 1), called()];
  const seen: unknown[] = [];
  const miss = async () => {
    seen.push(help());
    await answer(false);
    await step(JUDGED);
  };
  await play(1, 2, null, set('apple'), 1);
  await miss();
  await miss();
  await answer(true);
  await step(JUDGED);
  game.close();
  await play(1, 2, null, set('apple'), 1);
  await miss();
  // Counted over both tries: with no miss or one there is no help, with two some tiles are faded,
  // and with three the hand also shows the first piece at once. The second try starts with two
  // misses, so the count outlives the closed view.
  expect([...seen, help()]).toEqual([
    [false, undefined],
    [false, undefined],
    [true, undefined],
    [true, 'ap'],
  ]);
});

it.each([
  { word: 'look at', pieces: ['look', 'at'], right: true },
  { word: 'look at', pieces: ['Look', 'at'], right: false },
  { word: 'tiger', pieces: ['ti', 'lo'], right: false },
])('takes $pieces for "$word": $right', ({ word, pieces, right }) => {
  const one = new ComposedWord(
    word,
    GROUPS.find(({ Word }) => Word === word),
  );
  for (const piece of pieces) one.toggle(one.offered.indexOf(piece));
  expect([one.isComplete, one.isRight]).toEqual([true, right]);
});

// Covers a single letter, a very short word, hyphens and spaces. Tapping the word's own solution
// must always complete it correctly.
it('cuts a word itself for which the server has no pieces', () => {
  for (const word of ['I', 'ox', 'merry-go-round', 'a lot of']) {
    const one = new ComposedWord(word);
    for (const place of one.solve()) one.toggle(place);
    expect([word, one.isComplete, one.isRight]).toEqual([word, true, true]);
  }
});

it('shows the card that was won, then the result, and goes on with the next mode', async () => {
  const coordsData = [{ bigId: 1, smallId: 2, monsterID: '100' }];
  Object.assign(GameData, { nowBigID: 1, nowSmallID: 1, coordsData });
  await play(1, 2, 104, set('tiger'), 4);
  await answer(true);
  line.answer({ PassFlag: 1, PassHistory: '1,2', CardNo: 101002, Data: { Coin: 20 } }, 'WordGame.Submit');
  await step(20_000);
  // Even after 20 seconds no result is open, because it waits for the card to be turned; the
  // position on the map has already moved on to 2.
  expect([opened, GameData.nowSmallID]).toEqual([[], 2]);
  await turnCard(game);
  expect(opened).toHaveLength(1);
  expect(opened[0].args).toMatchObject([{ star: 3 }, 1, { PassFlag: 1, Coin: 20 }]);
  opened[0].dialog.emit('close', WordMode.Dictation);
  expect([goesOn, GameData.inBattle]).toEqual([[WordMode.Dictation], false]);
  expect(trail(2)).toEqual(['拼写模式跳转到听写模式', '拼写模式结束']);
});

// With Idx 2 and only tiger right, "look at" counts as missed: banana is next, one is wrong and
// the monster has lost one of four. With Idx 4 all words were played, so the unit begins afresh.
it.each([
  { Idx: 2, boss: 10009, shown: ['banana', '2/4', '1', '3/4'] },
  // An island's guardian has this number too.
  { Idx: 4, boss: 10006, shown: ['tiger', '0/4', '0', '4/4'] },
])('resumes a textbook unit at $Idx', async ({ Idx, boss, shown }) => {
  const words = set('tiger', 'look at', 'banana', 'apple');
  await play(999, -1, boss, { ...words, unitData: { ...unitData, Idx, RightWords: 'tiger' } });
  const { processTxt, wrongTxt, hpLabel } = game._baseView;
  expect([composed().word, processTxt.text, wrongTxt.text, hpLabel.text]).toEqual(shown);
});

it('asks the server where a long final review was left', async () => {
  game = new NewComposeWordView(1, 25, 10001, set('apple'), 1);
  game.popup();
  const Words = ['tiger', 'apple'].map((word) => ({ word, Cn: '词', Symbol: '' }));
  line.answer({ Data: { Words, Idx: 1, RightWords: 'tiger' } }, 'WordGame.MicroStatus');
  // The list has to be taken in before the request for its pieces can be answered. It replaces the
  // word handed to the constructor: Idx 1 skips tiger and starts with apple.
  await step();
  line.answer({ Data: GROUPS });
  await step(ENTRANCE);
  expect([composed().word, game._baseView.processTxt.text]).toEqual(['apple', '1/2']);

  // Another try has words of its own.
  game.restart();
  line.answer({ Data: { Words: [{ word: 'pen', Cn: '词', Symbol: '' }] } }, 'WordGame.MicroStatus');
  await step();
  line.answer({ Data: GROUPS });
  await step(ENTRANCE);
  expect([composed().word, game._baseView.processTxt.text]).toEqual(['pen', '0/1']);
});

it('ends a review with the words that were played and the tickets won, and refreshes its lists', async () => {
  GameData.userInfoModule = { accountId: 7, extend: { RaffleNum: 5 } } as never;
  await play(666, -1, -1, { wordData: set('tiger').wordData });
  await answer(false);
  await step(2500);
  await answer(true);
  // The tickets are asked for at a moment that varies, so time runs in small steps until the
  // request is out, with a limit that keeps a failure from looping forever.
  for (let ms = 0; ms < JUDGED + 6000 && !line.sent('Account.RaffleInfo').length; ms += 100) await step(100);
  expect(sent('Memo.Submit')).toEqual(['tiger 2 1']);
  line.answer({ Data: { RaffleNum: 6 } }, 'Account.RaffleInfo');
  await step(100);
  const words = [{ word: 'tiger', isRight: false }];
  // One ticket is the difference between the 5 the player had and the 6 now reported. The word
  // stays marked as wrong, because its first answer counts, not the later right one.
  expect(opened.at(-1)?.args[1]).toMatchObject({ result: { Raffle: 1 }, words });
  game.close();
  expect(line.sent('Memo.Nums')).toHaveLength(1);
});

it('holds the player until the result of a whole level stands there, and starts again from it', async () => {
  await play(1, 2, null, set('tiger', 'apple'), 1);
  await answer(true);
  GameData.wordGameResultModule = new WordGameResultModule({ Pass: 0 });
  MessageManager.sendMessage('GAME_RESULT_NOTIFY_MSG');
  // Closing is refused between the last answer and the result. Once the round has been started
  // again, the same button works, as the end of the test shows.
  tap(game._baseView.closeBtn);
  await step(500);
  expect(game.isClose).toBe(false);
  expect(opened[0].args).toMatchObject([1, { passCount: 0, bigId: 1 }]);
  opened[0].dialog.emit('close', 'again');
  opened[0].dialog.close();
  await step(JUDGED);
  expect([composed().word, composed().picked, game._baseView.processTxt.text]).toEqual(['tiger', [], '0/2']);
  tap(game._baseView.closeBtn);
  await step(500);
  expect(game.isClose).toBe(true);
});

it('leaves nothing running when it is closed in the middle', async () => {
  await play(1, 2, 104, set('tiger', 'apple'), 1);
  await answer(true);
  leaveHalfway(game);
  // Gives forgotten timers and animations time to fire; any that touched the closed view would
  // leave a screen or a node behind, or fail.
  await step(10_000);
  expect([screens.screens, screens.top.children, GameData.inBattle]).toEqual([[], [], false]);
});
