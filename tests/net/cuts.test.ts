import { afterAll, expect, onTestFailed, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { wordBooks } from '../../content/words/books';
import { GameData } from '../../src/core/GameData';
import { LADDER } from '../../src/core/rules/wordMode';
import { wallClock } from '../../src/engine/time/clock';
import { DebugManager } from '../../src/net/DebugManager';
import { PbSocket } from '../../src/net/PbSocket';
import { WordFlag } from '../../src/net/protocol/answerFlag';
import { setShell } from '../../src/net/shell';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { closeAll, logIn, post, serve } from '../server/client';
import { keptAccounts } from '../support/accounts';
import { chance } from '../support/chance';
import { openRelay } from './relay';

const { gameService, mywordService, propService, wordGameService, wordService } = PbServiceManager;
const CUTS = 20;

/** While there is no connection, the waits before the next try pass quickly. */
const hurry = setInterval(() => PbSocket.getStatus() || wallClock.advance(1000), 3);

afterAll(async () => {
  clearInterval(hurry);
  PbSocket.cleanSocket();
  await closeAll();
});

const owner = {};

/** By the server's clock each set takes as long, with cuts and without, and all are played on one day. */
let now = Date.parse('2026-03-03T12:00+08:00');
const takeTime = () => {
  now += 20_000;
};

/** The modes before a level is composed. */
async function learn(SmallId: number) {
  const level = { BigId: 1, SmallId, CostTime: 9000 };
  takeTime();
  await wordGameService.ResultUp(owner, { ...level, GameMode: 0 });
  takeTime();
  await gameService.meaningEnd(owner, { ...level, Answer: [] });
  takeTime();
  await gameService.gameCopyEnd(owner, level);
  takeTime();
}

async function playLevel() {
  await learn(1);
  const level = { GameMode: '1', BigId: 1, SmallId: 1 };
  const game = (await gameService.startRequest(owner, level))?.Data;
  // The first two are answered wrong, with the same text.
  for (const [i, word] of game?.Words.entries() ?? []) {
    await gameService.submitRequest(owner, { Word: i < 2 ? '?' : word });
    expect(GameData.wordGameModule).toMatchObject({ answerIndex: i + 1, correct: Math.max(i - 1, 0) });
  }
  GameData.wordGameResultModule = undefined;
  await gameService.endRequest(owner);
  expect(GameData.wordGameResultModule).toMatchObject({ pass: true });
}

async function playUnit() {
  await learn(2);
  const unit = { BigId: 1, SmallId: 2, MicroId: 1, GameMode: 1 };
  const words = (await wordGameService.Words(owner, unit))?.Data;
  let last: object | undefined;
  for (const [i, { word: Word }] of words?.entries() ?? []) {
    const answer = { Word, WordFlag: i ? WordFlag.Right : WordFlag.Wrong, CostTime: 900 };
    last = await wordGameService.WordSubmit(owner, answer);
  }
  expect(last).toMatchObject({ PassFlag: 1 });
}

/** Closed as a whole: one pass and one prize each round. */
async function study() {
  const unit = { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 0, CostTime: 20_000 };
  takeTime();
  expect(await wordGameService.ResultUp(owner, unit)).toMatchObject({ Code: 200 });
}

/** The first unit of a book in another mode each round, which pays once. */
async function playBook(round: number) {
  takeTime();
  const book = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上' };
  const [{ name: Unit, words }] = wordBooks[0].units;
  let last: object | undefined;
  for (const { word: Word } of words) {
    const answer = { Word, WordFlag: WordFlag.Right, CostTime: 900 };
    last = await mywordService.GameSubmit(owner, {
      ...book,
      Unit,
      GameMode: LADDER[round % LADDER.length],
      ...answer,
    });
  }
  expect(last).toMatchObject({ PassFlag: 1 });
}

/** Each word is judged against the next one, so none may be heard twice. */
async function playClass() {
  const game = (await wordService.wordTGameTitleRequest(owner, { SgId: 1, GameMode: '1' }))?.Data;
  const words = game?.Word.split('|') ?? [];
  for (const [i, Word] of words.entries()) {
    const typed = { ScId: 1, Word, UseTime: 900 * i, Mode: 'T' as const };
    const verdict = (await wordService.subCommitRequest(owner, typed))?.Data;
    expect(verdict).toEqual({ LastIndex: i + 1, Result: 1, ErrNum: 0, RightNum: i + 1 });
  }
}

/** Another word is collected each round, and the one before taken out. What a review begins with is there, too. */
async function collectWord(round: number) {
  const words = wordBooks[0].units.flatMap((unit) => unit.words.map(({ word }) => word));
  const [before, Word] = [round, round + 1].map((i) => words[i % words.length]);
  await mywordService.NewWordAdd(owner, { Word });
  await mywordService.NewWordDel(owner, { Word: before });
  const collected = (await mywordService.NewWordList(owner))?.Data;
  expect(collected?.map((each) => each.Word)).toEqual([Word]);
  const plan = await mywordService.getReviewWords(owner, { SourceType: 1, Tomorrow: 1 });
  expect(plan?.Data.length).toBeGreaterThan(0);
}

/** Chocolate is bought, and eaten. */
async function shop() {
  await propService.buyRequest(owner, { PropId: 110, Num: 2, MoneyType: 1 });
  expect((await propService.useRequest(owner, { PropId: 110 }))?.Code).toBe(200);
}

/** What the server keeps of a player, but for times and for prizes that are a surprise. */
function kept(folder: string, name: string) {
  const [{ player }] = keptAccounts(folder).filter((account) => account.name === name);
  const { coin, diamond, stone, level, exp, stamina, passes, mistakes, review, week, cards, shelf } = player;
  const played: { times: number }[] = Object.values({ ...player.records, ...player.drills });
  const times = played.map((record) => record.times);
  const props = Object.values<number>(player.props).reduce((sum, count) => sum + count, 0);
  return {
    coin,
    diamond,
    stone,
    level,
    exp,
    passes,
    mistakes: Object.keys(mistakes),
    review,
    week,
    cards,
    shelf,
    times,
    props,
    stamina: stamina.amount,
  };
}

test('a level is played through twenty cuts as if there were none', async () => {
  const seed = Number(process.env.SEED) || Math.floor(Math.random() * 1e6);
  onTestFailed(() => console.error(`SEED=${seed} repeats these cuts.`));
  const random = chance(seed);
  vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});
  setShell({ tip: () => {} });
  webSocket.open = (address) => new WebSocket(address) as unknown as Socket;
  const server = await serve({ now: () => now });
  // A greeting takes up to 10 000 bytes, an answer with its reply 200.
  const relay = await openRelay(server.port, () => 12_000 + Math.floor(random() * 4000));

  const play = async (name: string, port: number, goesOn: (round: number) => boolean) => {
    await post(`${server.url}/ope/api/accountregister`, { AccountName: name, LoginPwd: 'secret' });
    PbSocket.cleanSocket();
    GameData.SOCKET_WHOLE_URL = `ws://127.0.0.1:${port}`;
    GameData.MEMBER_TOKEN = (await logIn(server.url, name)).MemberToken;
    let round = 0;
    for (; goesOn(round); round++) {
      await playLevel();
      await playUnit();
      await study();
      await playBook(round);
      await playClass();
      await collectWord(round);
      await shop();
    }
    return round;
  };
  const rounds = await play('unlucky', relay.port, () => relay.cuts() < CUTS);
  await play('lucky', server.port, (round) => round < rounds);
  relay.close();
  await closeAll();
  expect(kept(server.folder, 'unlucky')).toEqual(kept(server.folder, 'lucky'));
});
