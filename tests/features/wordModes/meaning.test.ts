/*
 * Plays the choosing of a word's meaning with the real view, against a server whose answers the
 * tests give by hand. `play` opens the game and waits out its entrance, `pick` taps a row, and
 * `answer` also waits until the next word takes taps. What the game reported is read back through
 * `sent`, as the word and its verdict. In `WordGame.Submit` 0 stands for right and 1 for wrong.
 * `game` and `goesOn` belong to the latest `play`, which has to come before any tap.
 */
import { expect, it, vi } from 'vitest';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { LevelType } from '../../../src/core/rules/levelType';
import { WordMode } from '../../../src/core/rules/wordMode';
import { Dialog } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { ListenAndPick } from '../../../src/features/wordModes/meaning/ListenAndPick';
import { COLOR } from '../../../src/kit/style';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { leaveHalfway, line, opened, playWordModes, sent, start } from './play';

const ENTRANCE = 2000;
/**
 * Milliseconds from an answer until the next word can be answered. 1600 would be too early: the
 * word is written by then, but takes no tap yet.
 */
const JUDGED = 1950;

const MEANINGS: Record<string, string> = { cat: '猫', dog: '狗', pig: '猪', cow: '牛' };
const lists = (...Words: string[]) => ({ Words, WordsCn: Words.map((word) => MEANINGS[word]), Symbols: [] });
/**
 * The same words in the other form, one record for each, as the review and the error book are
 * given them here.
 */
const records = (...words: string[]) => words.map((Word) => ({ Word, Cn: MEANINGS[Word], Symbol: '[x]' }));
const unitData = { TypeName: 't', BookName: '人教版', Grade: '三年级', Unit: 'Unit 1', GameMode: 7 };

let game: ListenAndPick;
let goesOn: ReturnType<typeof start>;

playWordModes();

async function play(...args: ConstructorParameters<typeof ListenAndPick>) {
  game = new ListenAndPick(...args);
  goesOn = start(game);
  await step(ENTRANCE);
}

/**
 * Finds the row by its text: for 'cat', `pick(true)` taps '猫' and `pick(false)` the first row that
 * says anything else. Where no such row is shown, nothing is tapped.
 */
const pick = (right: boolean) => {
  const meaning = MEANINGS[game.wordTxt.text];
  const row = game.answerList.shownCells.find(({ optionTxt }) => (optionTxt.text === meaning) === right);
  if (row) tap(row);
};

async function answer(right: boolean) {
  pick(right);
  await step(JUDGED);
}

it('asks a missed word again, and tells the server only its first answer', async () => {
  await play(1, 2, lists('cat', 'dog', 'pig', 'cow'), null, 1);
  const asked: string[] = [];
  // Five answers for four words: 'dog' is missed, lets 'pig' go first and then comes back. Its
  // second answer is right but isn't reported.
  for (const right of [true, false, true, true, true]) {
    asked.push(game.wordTxt.text);
    pick(right);
    // The second tap comes at once and must change nothing: 'cat' is still reported as 0 and 'dog'
    // as 1.
    pick(!right);
    line.answer({}, 'WordGame.Submit');
    await step(JUDGED);
  }
  expect(asked).toEqual(['cat', 'dog', 'pig', 'dog', 'cow']);
  expect(sent('WordGame.Submit')).toEqual(['cat 0', 'dog 1', 'pig 0', 'cow 0']);
  expect([game._baseView.processTxt.text, game._baseView.wrongTxt.text]).toEqual(['4/4', '1']);
});

it('takes no tap for an answer that was begun before the word was there', async () => {
  await play(1, 2, lists('cat', 'dog'), null, 1);
  pick(true);
  // 'dog' is already written now, but the wrong tap is refused. 400 ms later the right one counts,
  // so the report says 'dog 0' and not 'dog 1'.
  await step(1600);
  expect(game.wordTxt.text).toBe('dog');
  pick(false);
  await step(400);
  pick(true);
  expect(sent('WordGame.Submit')).toEqual(['cat 0', 'dog 0']);
});

it('lets the right answer of a missed word stand out, and no other', async () => {
  await play(1, 2, lists('cat', 'dog', 'pig', 'cow'), null, 1);
  pick(false);
  await step(150);
  const isRight = game.answerList.shownCells.map((cell) => cell === game.rightRow);
  expect(game.answerList.shownCells.map(({ scaleX }) => scaleX > 1)).toEqual(isRight);
  const coloured = () => game.answerList.shownCells.map(({ optionTxt }) => optionTxt.color === COLOR.right);
  expect(coloured()).toEqual(isRight);
  // Of the three rows one grows and takes the colour, and one steps back.
  expect(game.answerList.shownCells.filter(({ alpha }) => alpha < 1)).toHaveLength(1);
  await step(JUDGED);
  // The next word must begin with plain rows; a colour or a faded row that stayed would give a
  // false hint.
  expect(coloured()).toEqual([false, false, false]);
  expect(game.answerList.shownCells.map(({ alpha }) => alpha)).toEqual([1, 1, 1]);
});

it('helps more each time the same word is missed, and tells the server no more than before', async () => {
  await play(1, 2, lists('cat', 'dog', 'pig'), null, 1);
  const help: unknown[] = [];
  // 'pig' is missed four times before it is right. Its first two turns bring no help, the third
  // lets one option step back, and from the fourth on the finger points instead.
  for (const right of [true, true, false, false, false, false, true]) {
    await step(300);
    const steppedBack = game.answerList.shownCells.filter(({ alpha }) => alpha < 1).length;
    help.push([steppedBack, game.guideFinger.visible]);
    // Whatever steps back, it must not be the right answer.
    expect(game.rightRow?.alpha).toBe(1);
    await answer(right);
  }
  const none = [0, false];
  expect(help).toEqual([none, none, none, none, [1, false], [0, true], [0, true]]);
  expect(sent('WordGame.Submit')).toEqual(['cat 0', 'dog 0', 'pig 1']);
});

it('waits for the reward of the last word, shows it, and goes on with the next mode', async () => {
  await play(1, 2, { ...lists('cat'), score: 3 }, null, 4);
  await answer(true);
  // All words are answered, but the reward stands in the reply of the server, so nothing may open
  // before that has come.
  expect([opened, game.isClose]).toEqual([[], false]);
  line.answer({ PassFlag: 1, Data: { Coin: 20, Exp: 6 } }, 'WordGame.Submit');
  await step(100);
  const [{ name, args, dialog }] = opened;
  expect([name, args]).toMatchObject(['MywordResult', [{ star: 3 }, 7, { PassFlag: 1, Coin: 20, Exp: 6 }]]);
  // The mode chosen in the result is handed on: the game closes with it, and `start` notes it in
  // `goesOn`.
  dialog.emit('close', WordMode.Copy);
  expect([goesOn, GameData.inBattle]).toEqual([[WordMode.Copy], false]);
});

it.each([
  ['three for no mistake', [true, true], 3],
  ['two for one', [true, false, true], 2],
])('the last review of an island brings the stars of its answers: %s', async (_, answers, star) => {
  // Fixes the kind of level, so that the test doesn't depend on level data. The `score: 1` given
  // below must not become the stars: one mistake brings 2, none brings 3.
  vi.spyOn(GameDataController, 'levelTypeOf').mockReturnValue(LevelType.FinalReview);
  await play(1, 25, { ...lists('cat', 'dog'), score: 1 }, null, 1);
  for (const [i, right] of answers.entries()) {
    await answer(right);
    // Only the first answers to the two words are reported. A third answer belongs to the repeated
    // word and has no request that could be answered.
    if (i < 2) line.answer(i ? { PassFlag: 1 } : {}, 'WordGame.Submit');
  }
  await step(100);
  expect(opened[0].args[0]).toEqual({ star });
});

it('asks how long to wait for a late result, and shows it whenever it comes', async () => {
  await play(1, 2, lists('cat'), null, 1);
  await answer(true);
  await step(25_000);
  // The question stands in place of the result. The late reply then takes it away by itself,
  // without a tap of the player.
  expect([opened, !!screens.find('ConfirmDialog')]).toEqual([[], true]);
  line.answer({ PassFlag: 1, Data: { Coin: 20 } }, 'WordGame.Submit');
  await step(500);
  expect(opened[0].args[2]).toMatchObject({ PassFlag: 1, Coin: 20 });
  expect(screens.find('ConfirmDialog')).toBeUndefined();
});

it('counts a word as wrong when its time is over, which stands still under a break for the eyes', async () => {
  await play(1, 2, lists('cat', 'dog', 'pig'), null, 1);
  const rest = new Dialog();
  rest.popup();
  // Far longer than a word may take. If the clock ran on under the other screen, 'cat' would be
  // lost before the rest is over.
  await step(60_000);
  rest.close();
  // A word has about 20 seconds: after 15 the warning shows, and 5.1 more end it.
  await step(15_000);
  expect(game._baseView.waringImg.visible).toBe(true);
  await step(5_100);
  // Comes too late: the word has already been reported as wrong, and stays so.
  pick(true);
  expect(sent('WordGame.Submit')).toEqual(['cat 1']);
  expect([game._baseView.wrongTxt.text, game._baseView.waringImg.visible]).toEqual(['1', false]);
  await step(JUDGED);
  expect(game.wordTxt.text).toBe('dog');
});

it.each([
  {
    source: 'review',
    bigId: -1,
    paths: ['Memo.Submit'],
    told: ['cat 2 7', 'cat 1 7'],
    reports: 0,
    prize: { Raffle: 2 },
  },
  {
    source: 'error book',
    bigId: 0,
    paths: ['WordGame.ErrorWordsSubmit'],
    told: ['cat 2 7', 'cat 1 7'],
    reports: 0,
  },
])(
  'tells the $source every answer, and shows what they brought',
  async ({ bigId, paths, told, reports, prize }) => {
    // The prize of the review is a difference: 5 raffles are known before and the server tells 7
    // afterwards, which makes 2. The error book brings none.
    GameData.userInfoModule = { accountId: 7, extend: { RaffleNum: 5 } } as never;
    await play(bigId, -1, records('cat', 'dog'));
    // 'cat' is missed, 'dog' is right, and 'cat' comes back. Unlike on an island, the repeated
    // answer is reported too: here 2 stands for wrong and 1 for right, followed by the account 7.
    for (const right of [false, true, true]) {
      await answer(right);
      line.answer({}, paths[0]);
    }
    line.answer({ Data: { RaffleNum: 7 } }, 'Account.RaffleInfo');
    await step(100);
    expect(sent(...paths)).toEqual([told[0], `dog 1 7`, told[1]]);
    expect(sent('Monite.WordStatUp')).toHaveLength(reports + 1);
    // One of the two was missed at first.
    const words = [
      { word: 'cat', isRight: false },
      { word: 'dog', isRight: true },
    ];
    expect(opened[0]).toMatchObject({
      name: 'NewResultDialog',
      args: [WordMode.Meaning, { result: prize, stars: 2, words }],
    });
    expect(screens.find('TipDialog')).toBeUndefined();
  },
);

it('resumes a textbook unit', async () => {
  // Two words are done and only 'cat' was right, so 'dog' counts as the one mistake. The game goes
  // on with the third word, 'pig', and 2 of 4 lives are left.
  const unit = { ...unitData, Idx: 2, RightWords: 'cat' };
  await play(999, -1, { ...lists('cat', 'dog', 'pig', 'cow'), unitData: unit }, 10009);
  const frame = game._baseView;
  expect([game.wordTxt.text, frame.processTxt.text, frame.wrongTxt.text, frame.hpLabel.text]).toEqual([
    ...['pig', '2/4', '1', '2/4'],
  ]);
  pick(false);
  expect(sent('Classification.GameSubmit')).toEqual(['t 人教版 三年级 Unit 1 7 pig 1']);
  expect(sent('Monite.WordStatUp')).toEqual(['7 pig wrong 猪 人教版三年级 Unit 1 1 7']);
});

it('hands in a classified list as a whole, missed words and all, and again where it was refused', async () => {
  await play(99, 12, lists('cat', 'dog'));
  // The missed 'dog' doesn't come back here: after one answer for each word the list is handed in
  // with a single request.
  await answer(true);
  await answer(false);
  const { Answer, ScId } = line.sent().find(({ Path }) => Path === 'WordTGame.Submit') ?? {};
  expect([ScId, (Answer as string[])[0]]).toEqual([12, 'cat']);
  line.answer({ Code: 500 }, 'WordTGame.Submit');
  await step(500);
  expect(opened).toEqual([]);
  // Agreeing sends the list again. Only the reply to this second request opens the result, with
  // its 8 coins.
  tap((screens.find('ConfirmDialog') as ConfirmDialog).okBtn);
  await step(500);
  line.answer({ Coin: 8 }, 'WordTGame.Submit');
  await step(100);
  const [{ args, dialog }] = opened;
  expect(args[1]).toMatchObject({ result: { Coin: 8 } });
  dialog.emit('close');
  expect(goesOn).toEqual([undefined]);
});

it('leads a beginner by the hand', async () => {
  // `playWordModes` sets 20, a player who knows the game. This must be set before `play`.
  GameData.guideStep = 9;
  await play(1, 1, lists('cat', 'dog', 'pig'), null, 1);
  // Longer than a word may take, yet the clock still shows 20 afterwards.
  await step(25_000);
  pick(false);
  await step(100);
  expect(game.rightRow?.scaleX).toBeGreaterThan(1);
  // Neither the wrong pick nor the way out has an effect on the course: nothing is sent and the
  // game stays open. Only the right row leads on, and the word then counts as right.
  tap(game._baseView.closeBtn);
  expect([sent('WordGame.Submit'), game._baseView.timeTxt.text, game.isClose]).toEqual([[], '20', false]);
  expect(game.guideFinger.visible).toBe(true);
  pick(true);
  expect(sent('WordGame.Submit')).toEqual(['cat 0']);
});

it('fights with three stones, and with those that are left at the end', async () => {
  await play(1, 2, lists('cat', 'dog', 'pig', 'cow'), 104, 1);
  // Each right answer brings a stone, and the third starts the fight, which takes 3 of the 4 lives
  // and uses up all stones. `JUDGED` is too short for that, so 4000 ms more are needed.
  for (let i = 0; i < 3; i++) await answer(true);
  await step(4000);
  expect([game._baseView.hpLabel.text, game.wordTxt.text, game._baseView.getPowerCount()]).toEqual([
    ...['1/4', 'cow', 0],
  ]);
  // The last word brings a single stone. The fight must not wait for three, or the monster would
  // keep its last life.
  await answer(true);
  await step(4000);
  expect(game._baseView.hpLabel.text).toBe('0/4');
});

it('lets who has answered all words leave without a question while missed ones come back', async () => {
  await play(1, 2, lists('cat', 'dog', 'pig'), null, 1);
  // Each word has had its first answer, so the server knows all it will be told, and nothing would
  // be lost by leaving. `leaveHalfway` shows the other case, where the game asks first.
  for (const right of [false, false, true]) await answer(right);
  expect([sent('WordGame.Submit').length, game.wordTxt.text]).toEqual([3, 'cat']);
  tap(game._baseView.closeBtn);
  await step(500);
  expect([game.isClose, screens.screens]).toEqual([true, []]);
});

it('leaves nothing running when it is closed in the middle', async () => {
  await play(1, 2, lists('cat', 'dog', 'pig'), 104, 1);
  pick(true);
  // Leaves while the answer is still being judged. Three seconds are more than `JUDGED`, so a
  // timer that was left over would show itself. The answer that was sent stays sent.
  leaveHalfway(game);
  await step(3000);
  expect([screens.screens, screens.top.children, GameData.inBattle]).toEqual([[], [], false]);
  expect(sent('WordGame.Submit')).toEqual(['cat 0']);
});

it('says so when there are no words', async () => {
  // Without a list the words are asked for by the two numbers. When that is refused there is
  // nothing to play, and the game closes by itself.
  await play(3, 4);
  expect(line.sent().at(-1)).toMatchObject({ Path: 'Game.Words', BigId: 3, SmallId: 4 });
  line.answer({ Code: 500 });
  await step();
  expect(game.isClose).toBe(true);
});
