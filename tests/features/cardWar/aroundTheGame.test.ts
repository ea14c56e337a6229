import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type Screens, setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { page } from '../../../src/engine/page';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { CardWarHomeView } from '../../../src/features/cardWar/home/CardWarHomeView';
import { CardMatchView } from '../../../src/features/cardWar/match/CardMatchView';
import { CardwarRankDialog } from '../../../src/features/cardWar/ranking/CardwarRankDialog';
import { CardGameResult } from '../../../src/features/cardWar/result/CardGameResult';
import { GameConfig } from '../../../src/features/start/GameConfig';
import type { SkeletonBox } from '../../../src/figures/SkeletonBox';
import { MessageManager } from '../../../src/net/MessageManager';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { type opened, openings, standIns } from '../../support/standIn';

GameConfig.init();
useFiles({});
hearSounds();
setScreens(standIns('CardMatchView', 'CardWarGameView', 'CardGameResult') as Screens);

/**
 * The account that the player and one of the two fighters share; by it a screen can tell which
 * side is its own.
 */
const OWN = 7;
let line: ReturnType<typeof openLine>;
beforeEach(() => {
  line = openLine();
  // There are no figures here.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Built anew for each test, because the news of a war's end changes score and level in place,
  // and the result tests write their own starting values into it.
  const extend = { CardGameLevel: 1, CardGameScore: 640 };
  // An undefined `matchData` means that no opponent is known. A game left there by an earlier test
  // would let the next matching screen start as if somebody had been found.
  Object.assign(GameData, {
    accountInfoModule: { accountId: OWN, realName: '小七', level: 3, ce: 90 },
    userInfoModule: { accountId: OWN, roleId: 101, extend },
    matchData: undefined,
    DressUp: {},
  });
});
afterEach(() => leaveGame(line));

const fighter = (AccountId: number) => ({
  AccountId,
  RealName: `P${AccountId}`,
  Level: 5,
  Ce: 80,
  CardGameScore: 1200,
  HeadPortrait: '',
  RoleId: 102,
  AvatarBox: '',
});
/**
 * The player stands second here, so a screen that took the first entry for its own side would show
 * the wrong names.
 */
const Game = { GameId: 31, Players: [fighter(9), fighter(OWN)] };
/**
 * The list grows over the whole test: a second request shows up as length 2, not as a new list
 * with one entry.
 */
const sent = (path: string) => line.sent().filter(({ Path }) => Path === `CardGame.${path}`);

// The button for a real opponent sends `GameType` '1' and, as the end of the test shows, the robot
// button leads to the matching screen with '0'.
it('opens the matching only when the server lets the player match, and asks once', async () => {
  const home = new CardWarHomeView();
  home.show();
  tap(home.matchBtn);
  // Neither this second tap nor the one on the robot button may send a thing while the first
  // request has no reply, so one `Match` is expected from three taps.
  tap(home.matchBtn);
  tap(home.robotBtn);
  expect(sent('Match')).toMatchObject([{ GameType: '1' }]);
  line.answer({ Code: 500, Msg: '你还没有卡牌' });
  await step(100);
  // A refusal shows the server's own message, opens nothing and draws attention to the robot
  // button, which needs no cards to be owned in this test. The mark goes away once that button has
  // led on.
  expect([line.tips, openings, isCalled(home.robotBtn)]).toEqual([['你还没有卡牌'], [], true]);
  home.robotBtn.emit('click');
  line.answer();
  await step(100);
  expect([openings, isCalled(home.robotBtn)]).toEqual([[['CardMatchView', '0']], false]);
});

it('has its music again after the player has looked for an opponent in vain', async () => {
  const heard = hearSounds({ untilEnded: true });
  // Counts the copies that are playing instead of asking whether there is one: music started a
  // second time on top of the first would give 2.
  const music = () =>
    heard.filter(({ path, state }) => path.endsWith('card_game.mp3') && state === 'playing').length;
  new CardWarHomeView().show();
  await step(100);
  expect(music()).toBe(1);
  // The real screen is shown over the home screen, which must fall silent meanwhile and start its
  // music again when the waiting is given up.
  const waiting = new CardMatchView('1');
  waiting.show();
  await step(100);
  expect(music()).toBe(0);
  tap(waiting.closeBtn);
  await step(100);
  expect(music()).toBe(1);
});

it('shows both who have met, says that the player is ready, and leads into the game', async () => {
  const view = new CardMatchView('1');
  view.show();
  await step(500);
  line.answer({ Data: { Game } }, 'CardGame.MatchSuccess');
  await step(1000);
  // Found already, though the cards still turn.
  tap(view.closeBtn);
  // From the moment an opponent is found, closing has no effect: the screen stays and no
  // `OutMatch` is sent, since the other player is already bound to this game.
  expect([view.isClose, sent('OutMatch')]).toEqual([false, []]);
  // Long enough for the turning cards to come to rest. After that the screen reports with
  // `StartSyn` and the `GameId` 31 it was given.
  await step(8000);
  const names = [view.selfBox, view.otherBox].map(
    (side) => (side.children[0] as typeof view.other).nameTxt.text,
  );
  // The own line comes from the account record, level 3 and its name. Had it been taken from the
  // game's list, it would read 'lv5 P7'.
  expect(names).toEqual(['lv3 小七', 'lv5 P9']);
  expect(sent('StartSyn')).toMatchObject([{ GameId: 31 }]);
  // The game opens on the server's `Start`, not on the player's own `StartSyn`, and receives the
  // very game that was sent. The matching screen closes itself in the same go.
  line.answer({ Data: { Game } }, 'CardGame.Start');
  await step(100);
  expect([openings, view.isClose]).toEqual([[['CardWarGameView', Game]], true]);
});

/**
 * `mode` is what the home screen hands over: '1' for a real opponent, '0' for the robot. The short
 * step lets the screen settle before a test acts on it.
 */
async function waitFor(mode: '0' | '1') {
  const view = new CardMatchView(mode);
  view.show();
  await step(100);
  return view;
}

/**
 * A score of 0 and no upgrade leave the player's record as it was, so tests can end a war without
 * touching score or rank.
 */
const endWar = () => line.answer({ Data: { PassFlag: 1, Awards: { Score: 0 }, Upgrade: 0 } }, 'CardGame.End');
const find = () => line.answer({ Data: { Game } }, 'CardGame.MatchSuccess');

it('is left by who waits alone, and by who has waited for the game in vain', async () => {
  const alone = await waitFor('1');
  tap(alone.closeBtn);
  // Leaving needs no reply from the server. Note the type: `OutMatch` carries the number 1,
  // whereas `Match` carries the string '1'.
  expect([alone.isClose, sent('OutMatch')]).toMatchObject([true, [{ GameType: 1 }]]);

  // Puts the game in place before the screen exists, as if the opponent had been found already.
  // The close button is therefore hidden at first.
  GameData.matchData = Game as typeof GameData.matchData;
  const forgotten = await waitFor('0');
  expect(forgotten.closeBtn.visible).toBe(false);
  // After 32 seconds without a `Start`, the way out is open again. It now sends `OutGame` with the
  // game's number rather than `OutMatch`, because there is a game to give up.
  await step(32_000);
  tap(forgotten.closeBtn);
  expect([forgotten.isClose, sent('OutGame')]).toMatchObject([true, [{ GameId: 31 }]]);
});

it('goes on looking by itself, until the line is gone for good', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const deserted = await waitFor('1');
  // One that was left before.
  endWar();
  // The end that came before this belongs to no opponent met here and must not start a new search.
  // The same news after this line does, since now it means that the opponent didn't come.
  find();
  expect(sent('Match')).toEqual([]);
  endWar();
  expect(sent('Match')).toEqual([{ Path: 'CardGame.Match', GameType: '1' }]);
  line.answer();
  await step(100);
  // The new search gets a fresh matching screen with the same mode, and the old one closes. That
  // happens on the reply, not when the request is sent.
  expect([openings, deserted.isClose]).toEqual([[['CardMatchView', '1']], true]);
  expect(tip.mock.calls).toEqual([['对手没有来，继续帮你找！']]);

  const cutOff = await waitFor('1');
  MessageManager.sendMessage('SOCKET_CLOSE_MSG');
  await step(1100);
  // The second entry is the new request after the lost line; the first one is still in the list
  // from the search above.
  expect(sent('Match')).toHaveLength(2);
  line.lose();
  await step();
  // When the line is lost for good, the screen closes without opening another, so the count stays
  // at the 1 from before.
  expect([openings.length, cutOff.isClose]).toEqual([1, true]);
});

// The order of the news matters here: start and end both arrive ahead of the refused `StartSyn`.
// Taken alone, that refusal would begin a new search; after a war that has its result it must not.
it('leads to the result alone when the war was over before its game could be seen', async () => {
  await waitFor('1');
  find();
  MessageManager.sendMessage('SOCKET_CLOSE_MSG');
  await step(1100);
  expect(sent('StartSyn')).toHaveLength(1);
  // All that was missed comes before the answer.
  line.answer({ Data: { Game: { ...Game, Process: 0 } } }, 'CardGame.Start');
  endWar();
  line.answer({ Code: 500, Msg: '这场对战已经结束了' }, 'CardGame.StartSyn');
  // Coming back to the page and a long wait are two further occasions to ask again. Neither may
  // send a `Match` once the result is there.
  page.emit('visibility');
  await step(15_000);
  expect(sent('Match')).toEqual([]);
  expect(openings.map(([name]) => name)).toEqual(['CardWarGameView', 'CardGameResult']);
  // `openings` still lists the game, as it was opened for a moment. What counts is the stack: the
  // game has to be gone from it, or the player would find a finished war beneath the result.
  expect(screens.screens.map((screen) => (screen as ReturnType<typeof opened>)?.standsFor)).toEqual([
    'CardGameResult',
  ]);
});

/**
 * The flag has to be set before the event, because whoever hears the event reads `hidden` to learn
 * which way the change went.
 */
function look(away: boolean) {
  page.hidden = away;
  page.emit('visibility');
}

function loseLine() {
  MessageManager.sendMessage('SOCKET_CLOSE_MSG');
  // Moves the wall clock without stepping the engine, so what is expected afterwards can't depend
  // on frames being drawn.
  wallClock.advance(1100);
}

it.each([false, true])(
  'says once that the player is there, also where it draws slowly, and only when the page is seen (away: %s)',
  async (away) => {
    await waitFor('1');
    look(away);
    find();
    wallClock.advance(15_000);
    if (away) loseLine();
    // On a seen page, 15 seconds of clock time are enough for one `StartSyn`. On a hidden page
    // there is none, even after the line was lost and renewed.
    expect(sent('StartSyn')).toHaveLength(away ? 0 : 1);
    look(false);
    // Being seen makes up for the missing report in the hidden case, and repeats nothing in the
    // other, although the event is sent there too. Both cases end with one message.
    expect(sent('StartSyn')).toEqual([{ Path: 'CardGame.StartSyn', GameId: 31 }]);
    line.answer({ Code: 500, Msg: '这场对战已经结束了' });
    await step();
    // The refusal says that this war is over without a result having come, so the search begins
    // again.
    expect(sent('Match')).toHaveLength(1);
  },
);

it('goes on waiting for who only looked away, and looks anew, once, when the war ended meanwhile', async () => {
  await waitFor('1');
  look(true);
  look(false);
  // A look away during plain waiting leaves the running search untouched: a second `Match` would
  // be one too many.
  expect(sent('Match')).toEqual([]);
  look(true);
  find();
  wallClock.advance(15_000);
  endWar();
  loseLine();
  // Found, ended and cut off while hidden: nothing is sent yet, neither a report for the dead game
  // nor a new search.
  expect([sent('StartSyn'), sent('Match')]).toEqual([[], []]);
  look(false);
  // A line lost right after the new search has begun is the trap here: it must not add a second
  // `Match` to the one just sent.
  loseLine();
  expect([sent('StartSyn').length, sent('Match').length]).toEqual([0, 1]);
});

// Differs from a mere look away in that the screen is first shown on a hidden page. It can't know
// what it missed, so it searches as soon as it is seen.
it('looks anew for who was away when the opponent came and went before the screen was there', async () => {
  look(true);
  await waitFor('1');
  expect(sent('Match')).toEqual([]);
  look(false);
  expect(sent('Match')).toHaveLength(1);
});

it('leaves it to the game to ask how a running war stands: that is told only once', async () => {
  // The news arrives before there is a matching screen and is still found by it. `Process` 1 marks
  // a war that is under way, which opens the game directly; a `StartSyn` from here would use up
  // the one answer.
  line.answer({ Data: { Game: { ...Game, Process: 1 } } }, 'CardGame.MatchSuccess');
  await waitFor('1');
  page.emit('visibility');
  await step(2500);
  expect([sent('StartSyn'), openings.map(([name]) => name)]).toEqual([[], ['CardWarGameView']]);
});

/** What is seen in the box of the badge. */
const badges = (view: CardGameResult) =>
  view.medalBox.children
    .filter(({ visible }) => visible)
    .map((figure) => (figure as SkeletonBox).skeleton.url.split('/').at(-1));

// `level` and `score` are the values before the war. An empty `shown` means that the resting badge
// is there from the start. On the way up, level 0 with `Upgrade` 1 gives 1 and rests on the same
// badge as the plain win at level 1. One loss has its `Score` as a string, since both forms must
// add up as numbers.
it.each([
  { end: 'a win', level: 1, score: 640, Score: 25, Upgrade: 0, shown: [], rests: 'baiyin' },
  { end: 'a loss', level: 1, score: 640, Score: '-15', Upgrade: 0, shown: [], rests: 'baiyin' },
  {
    end: 'the way up',
    level: 0,
    score: 490,
    Score: 25,
    Upgrade: 1,
    shown: ['shengli_baiyin.sk'],
    rests: 'baiyin',
  },
  {
    end: 'the way down',
    level: 4,
    score: 2505,
    Score: -15,
    Upgrade: -1,
    shown: ['jiangji_bojin.sk'],
    rests: 'bojin',
  },
  {
    end: 'the top',
    level: 6,
    score: 9000,
    Score: 25,
    Upgrade: 1,
    shown: ['shengji_quesheng.sk'],
    rests: 'quesheng',
  },
])(
  'shows what $end makes of score and rank, counted once',
  async ({ level, score, Score, Upgrade, shown, rests }) => {
    const extend = GameData.userInfoModule.extend as NonNullable<typeof GameData.userInfoModule.extend>;
    Object.assign(extend, { CardGameLevel: level, CardGameScore: score });
    const Data = {
      LastBloods: {},
      PassFlag: Number(Score) > 0 ? 1 : 0,
      Awards: { Score, Coin: 100 },
      Upgrade,
    };
    // The end has to belong to a game that was announced, so the meeting is told first.
    line.answer({ Data: { Game } }, 'CardGame.MatchSuccess');
    // Told again after a lost line.
    for (let i = 0; i < 2; i++) line.answer({ Data }, 'CardGame.End');
    // The record has already been changed by the news when the result is built. With 640 and 25
    // the screen must show 665; adding the award once more here, or for the repeated news, would
    // give 690.
    const result = new CardGameResult(Data);
    result.popup();
    const change = Number(Score);
    const resting = [`daiji_${rests}.sk`];
    // Read before time moves: a change of rank shows its own figure first, and within four seconds
    // the resting one takes its place.
    expect(badges(result)).toEqual(shown.length ? shown : resting);
    await step(4000);
    expect(badges(result)).toEqual(resting);
    expect([result.scoreBox.alpha, result.scoreTxt.text]).toEqual([1, `${score + change}分`]);
    expect(result.changTxt.text).toBe(change < 0 ? '(-15)' : '(+25)');
    // Awards hold a score and coins, yet one reward is listed: the score has its own text and
    // isn't an item.
    expect(result.rewardList.length).toBe(1);
    let closed = 0;
    result.on('close', () => closed++, result);
    tap(result.exitBtn);
    // A second tap while the dialog is closing must not announce the close again, or what follows
    // it would run twice.
    tap(result.exitBtn);
    expect(closed).toBe(1);
  },
);

it('tells who was away for too long why the war is lost', () => {
  const end = { LastBloods: {}, PassFlag: 0, Awards: { Score: -15 }, Upgrade: 0 };
  // The dialogs aren't opened: the text is in place once the constructor is done.
  const comforts = [false, true].map((HasLeft) => new CardGameResult({ ...end, HasLeft }).petTxt.text);
  expect(comforts).toEqual([expect.stringContaining('没关系'), '你离开太久啦，这一局算输哦']);
});

it('shows the score that the server keeps, also when the login after a lost line has told it already', () => {
  const { extend } = GameData.userInfoModule;
  line.answer({ Data: { Game } }, 'CardGame.MatchSuccess');
  // Carries the final values next to the award. Adding 25 to 640 would give 665 and level 2, but
  // the server's own 640 and level 1 win.
  const Data = { Awards: { Score: 25 }, Upgrade: 1, CardGameScore: 640, CardGameLevel: 1 };
  line.answer({ Data }, 'CardGame.End');
  expect(extend).toEqual({ CardGameLevel: 1, CardGameScore: 640 });
});

it('ranks by score, with the own place below', async () => {
  // `Rid` is the place and `Num` the score. The spread also brings a `CardGameScore` of 1200 to
  // both players, so rows that differ show that the rank's name follows `Num`.
  const row = (Rid: number, AccountId: number, Num: number) => ({
    ...fighter(AccountId),
    Rid,
    Num,
    ModelId: 102,
  });
  const dialog = new CardwarRankDialog();
  dialog.popup();
  // The own entry comes twice, in the list and as `MyRank`, and is shown in both places. The add
  // button is missing in the separate row below, though not in the list.
  line.answer({ Data: { MyRank: row(2, OWN, 640), RankList: [row(1, 9, 2600), row(2, OWN, 640)] } });
  await step(50);
  const texts = [...dialog.rankList.shownCells, ...dialog.selfList.shownCells].map((cell) => [
    cell.nameTxt.text,
    cell.levelTxt.text,
    cell.wordTxt.text,
    cell.addBtn.visible,
  ]);
  expect(texts).toEqual([
    ['P9', '段位：钻石', '积分：2600', true],
    ['P7', '段位：白银', '积分：640', true],
    ['P7', '段位：白银', '积分：640', false],
  ]);
});
