/*
 * Plays whole wars on the real battle screen, with the server's part spoken by the tests. Helpers
 * deal the cards, throw two away, tap cards and answer the words; others send the server's news
 * about attacks, rounds, magic and the end. What the player did is judged by `moves`, the messages
 * that went out, and by the texts on the screen. News must come in the order of a real war, with
 * enough stepped time between them for the scenes to play. The remaining tests cover what disturbs
 * that order: time running out, repeated news, a lost line and a war that ends early.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { cards } from '../../../content/tables/levelTables';
import { setScreens } from '../../../src/app/openScreen';
import type { CardPlayer } from '../../../src/core/cardRecords';
import { GameData } from '../../../src/core/GameData';
import { AccountInfoModule } from '../../../src/core/records/account';
import { storage } from '../../../src/core/storage';
import { CardWarGameView } from '../../../src/features/cardWar/game/CardWarGameView';
import type { Ending } from '../../../src/features/cardWar/game/Scene';
import { MessageManager } from '../../../src/net/MessageManager';
import { isCalled } from '../../support/isCalled';
import '../../../src/service/PbServiceManager';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { opened, openings, standIns } from '../../support/standIn';

// Buttons that give way to a finger, as in the game.
GameConfig.init();

const [OWN, OTHER] = [7, 100_000];
/** Of cost 1, 1, 3 and 2. */
const [EASY, PLAIN, DEAR, LATER] = [101_001, 101_002, 101_004, 102_001];
/**
 * Magic cards lie in the hand under the same numbers that `cast` uses as `EffectId`.
 */
const [HEAL, POWER, TAKE, SHIELD] = [101, 102, 103, 105];
const WORDS = ['cat', 'dog', 'pig', 'cow'].map((Word) => ({ Word, Cn: `${Word}的意思` }));

let line: ReturnType<typeof openLine>;
let game: CardWarGameView;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  line = openLine();
  hearSounds();
  useFiles({});
  // Nothing remembered from an earlier test may decide what hints this player gets.
  storage.clear();
  setScreens(standIns('CardGameResult'));
  GameData.accountInfoModule = new AccountInfoModule({ AccountId: OWN });
  GameData.userInfoModule = { accountId: OWN } as typeof GameData.userInfoModule;
  Object.assign(GameData, { CardsData: cards(), randomWord: WORDS });
});
afterEach(() => leaveGame(line));

/**
 * Both sides begin with 8 blood; the losses expected later are counted from there.
 */
const player = (AccountId: number): CardPlayer => ({
  AccountId,
  HeadPortrait: '',
  RoleId: 101,
  AvatarBox: '',
  Level: 3,
  RealName: '小岛主',
  Ce: 100,
  CardGameScore: 0,
  Blood: 8,
  PetInfo: { PetModelId: 101, PetLevel: 1 },
});

/** The cards are dealt, and lie there; or the player comes back to a war that goes on. */
async function deal(HandCards = [DEAR, LATER, EASY, PLAIN, HEAL], Process = 0) {
  // `CardList` holds the hand and two more cards. The own player is put second, so the screen has
  // to find its side by account.
  const own = { ...player(OWN), HandCards, CardList: [...HandCards, EASY, EASY] };
  game = new CardWarGameView({
    GameId: 5,
    GameType: 0,
    Round: 1,
    LastTime: 0,
    Process,
    Players: [player(OTHER), own],
  });
  game.show();
  await step(4000);
}

/**
 * News goes out under its own path, whereas a bare `line.answer()` replies to the request that is
 * waiting.
 */
const tell = (path: string, Data: object = {}) => line.answer({ Data }, `CardGame.${path}`);
/**
 * `Data` is spread last, so a test names just the fields it is about and overrides the quiet
 * defaults.
 */
const nextRound = (Data: object = {}) =>
  tell('NextRound', { LastBloods: {}, Cards: [], LastCardNum: 9, StartAccountId: 0, ...Data });
const attack = (words = WORDS.slice(0, 2)) =>
  tell('Out', { CardNos: [EASY], Words: { Words: words, GameMode: 0 } });
const end = (own: number, other: number) =>
  tell('End', { LastBloods: { [OWN]: own, [OTHER]: other }, PassFlag: Number(own > 0), Upgrade: 0 });

/** The moves that the server was told, without the number of the game. */
const moves = () =>
  line.sent().map(({ Path, GameId, ...fields }) => [`${Path}`.split('.')[1], ...Object.values(fields)]);

/** On the visible edge of a card: others may lie over its middle. */
const tapCard = (card: number) => {
  // A card that isn't in the hand makes this helper throw, which some tests use as proof that a
  // card is gone.
  const found = game.handCardList.children.find((each) => (each as { cardNO?: number }).cardNO === card);
  if (!found) throw new Error(`No ${card} in the hand`);
  tap(found.toStage(119, 60));
};

/** Throws the first two away, and gets these. */
async function begin(hand: number[]) {
  // The two cards to be thrown away come first in the deal, so the helper can tap them by
  // position. The wanted hand follows from the server afterwards.
  await deal([DEAR, LATER, ...hand.slice(0, 3)]);
  for (const card of game.dealtBox.children.slice(0, 2)) tap(card);
  tap(game.sureCardBtn);
  line.answer();
  // One move is on record from here on, the `ChooseCardsSyn`. Tests that look at later moves cut
  // it off with `slice(1)`.
  tell('ChooseCards', { HandCards: hand });
  await step(2500);
}

/** Answers all words that are asked. */
async function answer(isRight: boolean) {
  const panel = game.quizBox.children[0] as unknown as {
    visible: boolean;
    wordTxt: { text: string };
    answerList: { shownCells: (Parameters<typeof tap>[0] & { optionTxt: { text: string } })[] };
  };
  let answered = 0;
  // Ends when the panel hides. The limit of nine keeps a panel that stays open from holding the
  // test forever.
  for (; panel.visible && answered < 9; answered++) {
    const { text } = panel.wordTxt;
    // The right meaning is the word with its fixed ending, so any other option serves as a wrong
    // answer.
    const cell = panel.answerList.shownCells.find(
      ({ optionTxt }) => (optionTxt.text === `${text}的意思`) === isRight,
    );
    if (cell) tap(cell);
    await step(1200);
  }
  return answered;
}

it('a war is fought by taps and won, and its result leads out of it', async () => {
  await begin([EASY, PLAIN, HEAL]);
  tapCard(EASY);
  tap(game.outCardBtn);
  line.answer();
  attack();
  await step(5000);
  // Two words are too few to choose from, so a third one joins them.
  expect(await answer(true)).toBe(3);
  line.answer();
  nextRound({ LastBloods: { [OWN]: 8, [OTHER]: 6 }, Cards: [DEAR, LATER] });
  await step(9000);
  // The second round brings two energy, which is just enough for `LATER` with its cost of 2.
  expect([game.costTxt.text, game.roundTxt.text]).toEqual(['2/2', '第2回合']);
  tapCard(LATER);
  tap(game.outCardBtn);
  // No wrong answer means a `BloodSyn` of 0: the message is sent even when there is nothing to
  // lose, as the round waits for it.
  expect(moves()).toEqual([
    ['ChooseCardsSyn', [DEAR, LATER]],
    ['OutCardsSyn', [EASY]],
    ['BloodSyn', 0],
    ['OutCardsSyn', [LATER]],
  ]);
  end(8, -1);
  await step(9000);
  expect(openings.map(([name, ending]) => [name, (ending as Ending).PassFlag])).toEqual([
    ['CardGameResult', 1],
  ]);
  // Closing the result has to close the game beneath it too, or the player would land in a
  // finished war.
  opened()?.close();
  expect(game.isClose).toBe(true);
});

it('a double tap chooses a card, and a later one gives it back', async () => {
  await deal();
  const [first, second] = game.dealtBox.children;
  // Two taps on a card count as one choice; if the second took it back, the button would stand at
  // 0. Later a single tap is enough to give a card back.
  for (const card of [first, second]) for (const pause of [1000, 150]) tap(card, pause);
  expect(game.sureTxt.text).toBe('弃牌 2/2');
  tap(first);
  expect(game.sureTxt.text).toBe('弃牌 1/2');
});

it('who comes back in the middle of a war goes on with the hand and the energy that are left', async () => {
  await deal([EASY, PLAIN, DEAR], 1);
  line.answer();
  // `Standing` tells what a returning player can't have seen. Round 4 with 2 energy left reads
  // '2/4', so `PLAIN` at cost 1 can still be played.
  nextRound({ HandCards: [EASY, PLAIN, DEAR], Standing: { Round: 4, Cost: 2 } });
  await step(2000);
  expect([game.roundTxt.text, game.costTxt.text]).toEqual(['第4回合', '2/4']);
  tapCard(PLAIN);
  tap(game.outCardBtn);
  // Coming back sends `StartSyn` by itself, and no cards are thrown away a second time.
  expect(moves()).toEqual([['StartSyn'], ['OutCardsSyn', [PLAIN]]]);
});

it('wrong answers cost blood, and an end in the middle of the fight brings one result', async () => {
  await begin([EASY, PLAIN, HEAL]);
  // Without a chosen card the button must do nothing: no tip and no move.
  tap(game.outCardBtn);
  expect(line.tips).toEqual([]);
  tapCard(EASY);
  tap(game.outCardBtn);
  attack();
  await step(5000);
  expect(await answer(false)).toBe(3);
  // Three words, three mistakes, three blood.
  expect(moves().at(-1)).toEqual(['BloodSyn', -3]);
  nextRound({ LastBloods: { [OWN]: 3, [OTHER]: 8 } });
  await step(500);
  // Arrives half a second into the round's scene, and twice. The result must still open once,
  // after the scene.
  end(-2, 8);
  end(-2, 8);
  await step(12_000);
  expect(openings.length).toBe(1);
  const plate = game.selfInfoBox.children[0] as unknown as { hpTxt: { text: string } };
  // Blood of -2 is shown as 0, while the flying number keeps the full loss: from 8 to 3 and from 3
  // to -2 are both -5.
  expect([plate.hpTxt.text, game.selfFlyHp.text]).toEqual(['0', '-5']);
  const told = moves().length;
  // A minute is longer than a turn, so a clock still running after the end would show itself by a
  // further move.
  await step(60_000);
  expect(moves().length).toBe(told);
});

// The words are on the screen but unanswered when the war ends. Their time must not run out into a
// `BloodSyn` for a game that is over.
it('the end stops words that are asked, and they count no more', async () => {
  await begin([EASY, PLAIN, HEAL]);
  attack();
  await step(5000);
  const told = moves().length;
  end(0, 8);
  await step(40_000);
  expect([moves().length, openings.length]).toEqual([told, 1]);
});

const magicTurn = () => tell('Magic', { StartAccountId: OWN });
/**
 * `AddNum` changes its meaning with the effect: for `TAKE` it is the number of the card that is
 * taken.
 */
const cast = (EffectId: number, AddNum: number | string = 0, SendAccountId = OWN) =>
  tell('MagicOut', { MagicCards: [{ EffectId, SendAccountId, AddNum }] });

it('a magic turn is over once, also when its time runs out while a card has its effect', async () => {
  // A second `HEAL` stays in the hand, so the turn isn't over for lack of cards when the first is
  // played.
  await begin([HEAL, HEAL, EASY]);
  magicTurn();
  await step(1000);
  tapCard(HEAL);
  tap(game.outCardBtn);
  line.answer();
  // Brings the turn close to its limit before the effect is told; the time then runs out while the
  // card is still at work.
  await step(28_500);
  cast(HEAL);
  await step(10_000);
  // Both the end of the effect and the end of the time could close the turn. One `OutMagicCardSyn`
  // shows that they don't both do it.
  expect(moves().slice(1)).toEqual([['OutMagicCards', HEAL], ['OutMagicCardSyn']]);
  expect([game.skipBtn.visible, game.outCardBtn.visible]).toEqual([false, false]);
});

it('magic goes on until nothing is left to cast, and changes energy and hands', async () => {
  await begin([POWER, SHIELD, EASY]);
  magicTurn();
  await step(1000);
  tapCard(SHIELD);
  tapCard(EASY);
  // Neither the shield nor an ordinary card can be cast in this turn, so the button stays gray
  // after both taps.
  expect(game.outCardBtn.gray).toBe(true);
  tapCard(POWER);
  tap(game.outCardBtn);
  cast(POWER);
  await step(8000);
  // With `POWER` gone nothing castable is left, and the turn is ended without a tap.
  expect(moves().slice(1)).toEqual([['OutMagicCards', POWER], ['OutMagicCardSyn']]);
  // It is still the first round, yet there are two energy now: the card's effect. That is also why
  // `LATER`, at cost 2, can be played further down.
  expect(game.costTxt.text).toBe('2/2');
  // Cast by the opponent: `EASY` leaves the own hand, and the next news sets the hand that
  // remains.
  cast(TAKE, EASY, OTHER);
  tell('ChooseCards', { HandCards: [SHIELD, LATER] });
  await step(8000);
  expect(() => tapCard(EASY)).toThrow();
  tapCard(LATER);
  expect(game.outCardBtn.gray).toBe(false);
});

// One energy is there in the first round. `DEAR` costs 3, `HEAL` is magic, so `PLAIN` is played;
// with `LATER` at 2 in its place nothing can be paid and an empty list is sent.
it.each([
  ['throws the first two cards away', [], ['ChooseCardsSyn', [DEAR, LATER]]],
  ['plays the first card that can be paid', [DEAR, HEAL, PLAIN], ['OutCardsSyn', [PLAIN]]],
  ['passes when none can be paid', [DEAR, HEAL, LATER], ['OutCardsSyn', []]],
])('who lets the time run out %s', async (_, hand, move) => {
  if (hand.length) await begin(hand);
  else await deal();
  // Longer than the time for a choice, with no tap at all.
  await step(33_000);
  expect(moves().at(-1)).toEqual(move);
  expect(game.waitTip.text).toContain('等待对手');
});

it('news that are heard again change nothing, and what the server had decided alone is so', async () => {
  await deal([DEAR, LATER, EASY, PLAIN, HEAL]);
  // The line was away: the server has thrown cards away, and the round has passed.
  tell('ChooseCards', { Step: 2, HandCards: [EASY, PLAIN, HEAL] });
  // `Step` numbers the news of a war. The round below comes twice with the same 4, and counting it
  // again would lead to the third round.
  tell('Out', { Step: 3, CardNos: [EASY], Words: { Words: WORDS, GameMode: 0 } });
  for (let again = 0; again < 2; again++)
    nextRound({ Step: 4, LastBloods: { [OWN]: 6 }, Cards: [LATER], HandCards: [PLAIN, HEAL, LATER] });
  await step(15_000);
  expect(game.roundTxt.text).toBe('第2回合');
  // The server has already chosen and fought for the player, so nothing of it may be sent late,
  // not even the blood for the words.
  expect(moves()).toEqual([]);
  expect(() => tapCard(EASY)).toThrow();
  tapCard(LATER);
  tap(game.outCardBtn);
  // The hand is the one the server told last: `EASY` is gone, and `LATER` can be paid with the two
  // energy of round 2.
  expect(moves()).toEqual([['OutCardsSyn', [LATER]]]);
});

it('who only waits for the opponent asks for a new line when theirs is lost', async () => {
  await begin([EASY, PLAIN, HEAL]);
  tapCard(EASY);
  tap(game.outCardBtn);
  line.answer();
  const askedAfterLoss = async () => {
    // Clears the record first, so the result holds just what the loss of the line has caused.
    line.forget();
    MessageManager.sendMessage('SOCKET_CLOSE_MSG');
    await step(1500);
    return moves();
  };
  expect(await askedAfterLoss()).toEqual([['StartSyn']]);
  // They have logged in elsewhere.
  GameData.offLineRes = 304;
  expect(await askedAfterLoss()).toEqual([]);
  // `GameData` outlives the test, so the mark has to be taken back for those that follow.
  GameData.offLineRes = undefined;
});

it('a war that the server knows nothing of any more lets its player go', async () => {
  await begin([EASY, PLAIN, HEAL]);
  tapCard(EASY);
  tap(game.outCardBtn);
  // The refused move makes the game ask how the war stands, and the refusal of that question
  // settles it: there is nothing to go back to.
  line.answer({ Code: 500, Msg: '这场对战已经结束了' });
  await step();
  line.answer({ Code: 500 }, 'CardGame.StartSyn');
  await step(500);
  // Read after the refusal, when the alert is there. The game closes once the alert has been
  // closed.
  const alert = (await import('../../../src/app/Tool')).Tool.alertDialog;
  alert?.close();
  await step(500);
  expect(game.isClose).toBe(true);
});

it('shows a newcomer to throw away the cards of which there are most', async () => {
  // The hint goes first to the third card and, after it is tapped, to the second, so it doesn't
  // follow the order of the deal.
  await deal([101_025, 102_001, 101_001, 100, 101_004]);
  const pointed = () => game.dealtBox.children.findIndex(isCalled);
  const first = pointed();
  tap(game.dealtBox.children[first]);
  expect([first, pointed()]).toEqual([2, 1]);
});
