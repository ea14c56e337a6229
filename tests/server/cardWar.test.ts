/*
 * Plays card wars through real client connections and checks what the server pushes and awards.
 * The tests log clients in, have them ask for a match, and then either hand them to fight, which
 * answers push after push until the war ends, or send single moves themselves. Two things are
 * shared and changed along the way: the times in WAR.seconds, and the list of pushes of each
 * client, which fight empties from the front and which tests clear before they count anew.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { cardOf, isMagic } from '../../server/cardWar/cards';
import { WAR } from '../../server/cardWar/settings';
import { EffectType, energyOf } from '../../src/core/rules/cardWar';
import { waitFor } from '../support/waitFor';
import { Client, closeAll, type Frame, listIn, serve } from './client';

/**
 * Keeps the usual times. Tests put a new object into WAR.seconds and leave this one as it is, so
 * that assigning it back is enough to restore them.
 */
const { seconds } = WAR;
beforeEach(() => {
  WAR.seconds = { ...seconds, robot: 0 };
});
afterEach(async () => {
  WAR.seconds = seconds;
  await closeAll();
});

/**
 * The client can be replaced in the middle of a war by interrupted, so fight reads it from here
 * each time and keeps no copy of its own.
 */
interface Fighter {
  client: Client;
  id: number;
  /** Of so many words that are asked. */
  missedOf(asked: number): number;
  /** Before the first words are answered. */
  interrupted?(): Promise<void>;
}

/** Plays a whole war as the game does, led by what the server tells, and gives its end. */
async function fight(fighter: Fighter): Promise<Frame> {
  // What the fighter knows of the war. The number comes with MatchSuccess and the hand with Start,
  // and both the round and the hand are renewed by NextRound.
  let [GameId, round, hand] = [0, 1, [] as number[]];
  const send = (operation: string, fields: object = {}) =>
    fighter.client.ask(`CardGame.${operation}`, { GameId, ...fields });
  // Plays the first card that is not magic and that the energy of this round can pay for, taking
  // it out of the hand. If there is none, the move is sent with an empty list, since the war waits
  // for a move either way.
  const play = () => {
    const energy = energyOf(round);
    const at = hand.findIndex((card) => !isMagic(card) && cardOf(card).Cost <= energy);
    return send('OutCardsSyn', { CardNos: at < 0 ? [] : hand.splice(at, 1) });
  };
  for (;;) {
    // Pushes are taken one at a time in the order they came, as each answer depends on the state
    // left by those before.
    await waitFor(() => expect(fighter.client.pushes).not.toEqual([]));
    const { Path, Data } = fighter.client.pushes.shift() as Frame;
    if (Path === 'CardGame.End') return Data;
    if (Path === 'CardGame.MatchSuccess') {
      GameId = Data.Game.GameId;
      await send('StartSyn');
    } else if (Path === 'CardGame.Start') {
      // The first two cards go back in the answer and the others stay in the hand, which is what
      // play chooses from when ChooseCards comes.
      const { HandCards } = Data.Game.Players.find(({ AccountId }: Frame) => AccountId === fighter.id);
      hand = HandCards.slice(2);
      await send('ChooseCardsSyn', { CardNos: HandCards.slice(0, 2) });
    } else if (Path === 'CardGame.ChooseCards') await play();
    else if (Path === 'CardGame.Out') {
      // Happens once a war at most, as it is cleared right after. The words in Data were told on
      // the old line, while the answer below goes out on whichever client is there by then.
      await fighter.interrupted?.();
      fighter.interrupted = undefined;
      await send('BloodSyn', { BloodChange: -fighter.missedOf(Data.Words.Words.length) });
    } else if (Path === 'CardGame.NextRound') {
      // A round told in Standing wins over counting, which would be wrong for someone who did not
      // hear every round.
      round = Data.Standing?.Round ?? round + 1;
      hand = [...Data.HandCards];
      // If an account is named in StartAccountId, no card is played yet. The named fighter first
      // passes on magic at the end of this loop.
      if (!Data.StartAccountId) await play();
    }
    // A Duoka from the other side takes the card AddNum out of this hand: with 8 taken, [5, 8, 9]
    // becomes [5, 9]. It comes after the branches above, so that a hand renewed by the same push
    // is the one that changes.
    for (const { EffectId, SendAccountId, AddNum } of Data?.MagicCards ?? [])
      if (EffectId === EffectType.Duoka && SendAccountId !== fighter.id) hand.splice(hand.indexOf(AddNum), 1);
    if (Data?.StartAccountId === fighter.id) await send('OutMagicCardSyn');
  }
}

type Server = Awaited<ReturnType<typeof serve>>;

async function enter(server: Server, name: string, missedOf: Fighter['missedOf']): Promise<Fighter> {
  const { client, login } = await Client.play(server, name);
  return { client, id: login.Data.User.AccountId, missedOf };
}

/** These look for an opponent, until the last of them meets one. Gives the number of their war. */
async function meet(...clients: Client[]): Promise<number> {
  // Each request is answered before the next is sent, so the earlier clients are already waiting
  // when the last one asks.
  for (const client of clients) await client.ask('CardGame.Match', { GameType: '1' });
  // Reading the pushes this way leaves them in the list, so fight can still come upon them
  // afterwards.
  const found = () => clients.at(-1)?.pushed('CardGame.MatchSuccess') ?? [];
  await waitFor(() => expect(found()).toHaveLength(1));
  return found()[0].Data.Game.GameId;
}

test('training is won by who knows all words, and lost, with a comfort, by who knows only the first one', async () => {
  const player = await enter(await serve(), 'player', () => 0);
  await player.client.ask('CardGame.Match', { GameType: '0' });
  expect(await fight(player)).toMatchObject({ PassFlag: 1, Awards: { Score: 10, Coin: 50 }, Upgrade: 0 });
  await player.client.ask('CardGame.Match', { GameType: '0' });
  // Whoever claims more mistakes than there were words loses only those.
  const missed = [2];
  // The first call takes the 2 from the list, and each later one finds it empty and claims 1000.
  player.missedOf = () => missed.pop() ?? 1000;
  const { LastBloods, ...lost } = await fight(player);
  expect(lost).toMatchObject({ PassFlag: 0, Awards: { Score: 0, Coin: 2 } });
  // If the claims were taken at their word, the end would lie near -1000. A bound is checked since
  // the exact value depends on the number of words asked.
  expect(LastBloods[player.id]).toBeGreaterThan(-20);
});

test('two players are matched, and who loses the line goes on when it is back', async () => {
  const server = await serve();
  const [one, other] = [
    await enter(server, 'player', () => 0),
    await enter(server, 'demo', (asked) => asked),
  ];
  // Cuts the line without a farewell and logs the same account in again. Since the new client is
  // put into the fighter, the running fight goes on with it.
  one.interrupted = async () => {
    one.client.socket.terminate();
    one.client = (await Client.play(server, 'player')).client;
  };
  for (const { client } of [one, other]) await client.ask('CardGame.Match', { GameType: '1' });
  // Both must play at the same time, because each waits for pushes that follow from the other's
  // moves.
  const [won, lost] = await Promise.all([fight(one), fight(other)]);
  expect([won.PassFlag, won.Awards.Score, lost.PassFlag, lost.Awards.Score]).toEqual([1, 25, 0, -15]);
  const { Data } = await one.client.ask('Report.CardGameRank');
  const others = Data.RankList.map(({ Num }: { Num: number }) => Num);
  // Equal scores share the best place: in 40, 25, 25, 10 both players with 25 are at place 2, as
  // indexOf finds the first of them.
  expect(Data.MyRank).toMatchObject({ Rid: others.indexOf(25) + 1, Num: 25 });
  expect(others).toEqual(others.toSorted((a: number, b: number) => b - a));
});

test('who loads the page anew comes back into the war, and answers the words that were asked', async () => {
  const server = await serve();
  const [one, other] = [
    await enter(server, 'player', () => 0),
    await enter(server, 'demo', (asked) => asked),
  ];
  const standing: Frame[] = [];
  one.interrupted = async () => {
    one.client.socket.terminate();
    one.client = (await Client.play(server, 'player')).client;
    // A new page knows nothing of what was told before.
    one.client.pushes.length = 0;
    const { client } = one;
    // Even a wish for training, type 0, leads back into the war that is going on, which shows in
    // Process being 1 below.
    await client.ask('CardGame.Match', { GameType: '0' });
    await waitFor(() => expect(client.pushed('CardGame.MatchSuccess')).toHaveLength(1));
    const { GameId, Process } = client.pushed('CardGame.MatchSuccess')[0].Data.Game;
    expect(Process).toBe(1);
    // The MatchSuccess was dealt with here. Left in the list, it would make fight start the war a
    // second time.
    client.pushes.length = 0;
    await client.ask('CardGame.StartSyn', { GameId });
    await waitFor(() => expect(client.pushed('CardGame.Out')).toHaveLength(1));
    // Takes the pushes out as well as keeping them. fight is still busy with the first Out and
    // would otherwise answer the same words twice.
    standing.push(...client.pushes.splice(0));
  };
  for (const { client } of [one, other]) await client.ask('CardGame.Match', { GameType: '1' });
  const [won, lost] = await Promise.all([fight(one), fight(other)]);
  expect(standing.map(({ Path }) => Path)).toEqual(['CardGame.NextRound', 'CardGame.Out']);
  expect([won.PassFlag, lost.PassFlag]).toEqual([1, 0]);
});

test('who is silent for two turns has lost', async () => {
  // With no time for turns but half a second of grace, the war gets past a silent player quickly.
  WAR.seconds = { ...WAR.seconds, discard: 0, play: 0, word: 0, grace: 0.5 };
  const server = await serve();
  const [here, gone] = [await enter(server, 'player', () => 0), await enter(server, 'demo', () => 0)];
  // The one who leaves does confirm the start, so the war begins and the silence counts as lost
  // turns, unlike in the next test.
  await gone.client.ask('CardGame.StartSyn', { GameId: await meet(here.client, gone.client) });
  expect(await fight(here)).toMatchObject({ PassFlag: 1, HasLeft: true, Awards: { Score: 0 } });
  const [{ Data }] = gone.client.pushed('CardGame.End');
  expect(Data).toMatchObject({ PassFlag: 0, HasLeft: true, Awards: { Score: -15 } });
});

test('a war begins when both are there: who does not come has lost nothing, and the other meets the next one', async () => {
  // Builds on the usual times, so the robot's wait of zero from beforeEach does not hold here.
  WAR.seconds = { ...seconds, versus: 0, grace: 0.3 };
  const server = await serve();
  const [here, away] = [
    (await Client.play(server, 'player')).client,
    (await Client.play(server, 'demo')).client,
  ];
  await here.ask('CardGame.StartSyn', { GameId: await meet(here, away) });
  for (const client of [here, away]) {
    await waitFor(() => expect(client.pushed('CardGame.End')).toHaveLength(1));
    expect(client.pushed('CardGame.End')[0].Data.Awards).toEqual({ Score: 0, Coin: 0 });
    expect(client.pushed('CardGame.Start')).toEqual([]);
    client.pushes.length = 0;
  }
  // The second war needs the usual times again, or it could end before both have confirmed.
  WAR.seconds = seconds;
  await here.ask('CardGame.Match', { GameType: '1' });
  // Who was away meets nobody before they ask.
  expect([...here.pushes, ...away.pushes]).toEqual([]);
  // One client is enough here, since the other has been waiting since its request above.
  const GameId = await meet(away);
  for (const client of [here, away]) await client.ask('CardGame.StartSyn', { GameId });
  for (const client of [here, away])
    await waitFor(() => expect(client.pushed('CardGame.Start')).toHaveLength(1));
});

test('who loses the line while waiting is drawn into no war, and a war begins once', async () => {
  const server = await serve();
  const match = async ({ client }: Fighter) => client.ask('CardGame.Match', { GameType: '1' });
  const gone = await enter(server, 'player', () => 0);
  // This wish must vanish with the line. Otherwise demo, who asks first in the loop below, would
  // meet it at once, and the check before the second request would fail.
  await match(gone);
  gone.client.socket.terminate();
  const players = [await enter(server, 'player', () => 0), await enter(server, 'demo', () => 0)];
  for (const player of players.toReversed()) {
    for (const { client } of players) expect(client.pushed('CardGame.MatchSuccess')).toEqual([]);
    await match(player);
  }
  const [{ client }] = players;
  await waitFor(() => expect(client.pushed('CardGame.MatchSuccess')).toHaveLength(1));
  const { GameId } = client.pushed('CardGame.MatchSuccess')[0].Data.Game;
  // Nobody plays before the other one can.
  expect((await client.ask('CardGame.ChooseCardsSyn', { GameId, CardNos: [] })).Msg).toBe('对战还没有开始');
  // Both confirm twice, and each of the four requests must be answered with 200, yet only one
  // Start may come of them.
  for (let time = 0; time < 2; time++)
    for (const each of players)
      expect((await each.client.ask('CardGame.StartSyn', { GameId })).Code).toBe(200);
  expect((await client.ask('CardGame.StartSyn', { GameId: GameId - 1 })).Code).toBe(500);
  expect(client.pushed('CardGame.Start')).toHaveLength(1);
});

test('who asks again, since the answer got lost with the line, waits like anybody else', async () => {
  const server = await serve();
  const { client: before, MemberToken } = await Client.play(server, 'player');
  const wish = { GameType: '1', RequestId: 1 };
  // The server still hears them.
  before.socket.pause();
  // Not awaited, because the paused socket never reads the answer. The pause below gives the
  // server time to take the wish in before the line is cut.
  before.ask('CardGame.Match', wish);
  await new Promise((passed) => setTimeout(passed, 200));
  before.socket.terminate();
  const client = await Client.open(server.port);
  await client.ask('Account.Init', { MemberToken });
  // The same RequestId as before, now on a new line: it must be accepted and must leave the player
  // waiting there, as the match at the end shows.
  expect((await client.ask('CardGame.Match', wish)).Code).toBe(200);
  // The game greets each new day.
  await client.ask('Account.Init', { MemberToken });
  const other = await enter(server, 'demo', () => 0);
  await other.client.ask('CardGame.Match', { GameType: '1' });
  await waitFor(() => expect(client.pushed('CardGame.MatchSuccess')).toHaveLength(1));
});

test('who gives up at once brings the other neither points nor coins, and before the war begins nothing at all', async () => {
  // The server takes its time from here, so minutes between two wars pass without waiting.
  let now = Date.now();
  const server = await serve({ now: () => now });
  const players = [await enter(server, 'player', () => 0), await enter(server, 'demo', () => 0)];
  const [one, other] = players.map(({ client }) => client);
  // Plays one war in which the other gives up after begin has run, and gives what the first player
  // is awarded for it.
  const prizeAfter = async (begin: (GameId: number) => Promise<unknown>) => {
    one.pushes.length = 0;
    for (const { client } of players) await client.ask('CardGame.Match', { GameType: '1' });
    await waitFor(() => expect(one.pushed('CardGame.MatchSuccess')).toHaveLength(1));
    const { GameId } = one.pushed('CardGame.MatchSuccess')[0].Data.Game;
    await begin(GameId);
    await other.ask('CardGame.OutGame', { GameId });
    await waitFor(() => expect(one.pushed('CardGame.End')).toHaveLength(1));
    return one.pushed('CardGame.End')[0].Data.Awards;
  };
  expect(await prizeAfter(async () => {})).toEqual({ Score: 0, Coin: 0 });
  const start = (GameId: number) =>
    Promise.all([one, other].map((each) => each.ask('CardGame.StartSyn', { GameId })));
  expect(await prizeAfter(start)).toEqual({ Score: 0, Coin: 0 });
  // Takes both through one full round without cards or mistakes. Each step is sent for both before
  // the next one, as the war moves on only when both are done.
  const passRound = async (GameId: number) => {
    await start(GameId);
    for (const client of [one, other]) {
      await waitFor(() => expect(client.pushed('CardGame.Start')).toHaveLength(1));
      const { Players } = client.pushed('CardGame.Start')[0].Data.Game;
      // Only the player's own entry carries HandCards, which is how it is found without an id.
      const CardNos = Players.find(({ HandCards }: Frame) => HandCards).HandCards.slice(0, 2);
      await client.ask('CardGame.ChooseCardsSyn', { GameId, CardNos });
    }
    for (const client of [one, other]) await client.ask('CardGame.OutCardsSyn', { GameId, CardNos: [] });
    for (const client of [one, other]) await client.ask('CardGame.BloodSyn', { GameId, BloodChange: 0 });
    // The Start of this war must not be counted in the next one. The other client's list is
    // cleared by prizeAfter.
    other.pushes.length = 0;
  };
  other.pushes.length = 0;
  now += 60_000;
  expect(await prizeAfter(passRound)).toEqual({ Score: 25, Coin: 100 });
  // Two more wars follow, 20 and then 0 seconds later by this clock. Only the last is checked: so
  // soon after the others, even a full round earns nothing.
  now += 20_000;
  await prizeAfter(passRound);
  expect(await prizeAfter(passRound)).toEqual({ Score: 0, Coin: 0 });
});

test('who logs in again hears which war goes on, and can give it up before the other has waited', async () => {
  const server = await serve();
  const players = [await enter(server, 'player', () => 0), await enter(server, 'demo', () => 0)];
  const [here, gone] = players.map(({ client }) => client);
  for (const client of [here, gone]) await client.ask('CardGame.Match', { GameType: '1' });
  gone.socket.terminate();
  const back = await Client.play(server, 'demo');
  // The login answer itself names the war, so a player who heard no push can still leave it. After
  // the war it is 0.
  const { WarId } = back.login.Data;
  await back.client.ask('CardGame.OutGame', { GameId: WarId });
  await waitFor(() => expect(here.pushed('CardGame.End')).toHaveLength(1));
  expect(here.pushed('CardGame.End')[0].Data.PassFlag).toBe(1);
  expect((await Client.play(server, 'demo')).login.Data.WarId).toBe(0);
});

test('a card tells its words, and magic has none', async () => {
  const { client } = await Client.play(await serve(), 'player');
  const ask = (CardNo: number) => client.ask('CardGame.CardWordCompress', { CardNo });
  expect([listIn(await ask(101001)).length, listIn(await ask(100)).length]).toEqual([8, 0]);
  // No such card exists, which is an error and not an empty list as for magic.
  expect((await ask(101099)).Code).toBe(500);
});

test('who was away hears in its order what has happened, and their last move is made once', async () => {
  // Only grace leaves any time, so the war runs to its end by itself while one player hears
  // nothing.
  WAR.seconds = { versus: 0, discard: 0, play: 0, magic: 0, word: 0, grace: 1, robot: 0 };
  const server = await serve();
  const here = await enter(server, 'player', () => 0);
  const away = await Client.play(server, 'demo');
  const war = { GameId: await meet(here.client, away.client) };
  for (const { client } of [here, away]) await client.ask('CardGame.StartSyn', war);
  const heard = async (client: Client, path: string) => {
    await waitFor(() => expect(client.pushed(path)).toHaveLength(1));
    return client.pushed(path)[0].Data.Game;
  };
  // Builds the move from the cards told at the start and gives it a RequestId, so that it can be
  // sent again unchanged.
  const discard = async (client: Client) => {
    const { GameId, Players } = await heard(client, 'CardGame.Start');
    const { HandCards } = Players.find((player: Frame) => player.HandCards);
    return { RequestId: 1, GameId, CardNos: HandCards.slice(0, 2) };
  };
  // Has to be made before the socket is paused, since it needs the Start push.
  const move = await discard(away.client);
  // The server still hears them.
  away.client.socket.pause();
  away.client.ask('CardGame.ChooseCardsSyn', move);
  await here.client.ask('CardGame.ChooseCardsSyn', await discard(here.client));
  // Waits until the whole war is over, so that everything in between has been missed on the paused
  // line.
  await heard(here.client, 'CardGame.End');
  away.client.socket.terminate();
  const client = await Client.open(server.port);
  await client.ask('Account.Init', { MemberToken: away.MemberToken });
  // The war has ended by now, so a move made anew would have no place in it. The repeated one is
  // still answered with 200.
  expect(await client.ask('CardGame.ChooseCardsSyn', move)).toMatchObject({ Code: 200 });
  const missed = client.pushes.filter(({ Path }) => Path.startsWith('CardGame.'));
  // Steps must follow each other without a gap or a repeat: if the first is 4, the next ones are 5
  // and 6.
  expect(missed.map(({ Data }) => Data.Step)).toEqual(missed.map((_, i) => missed[0].Data.Step + i));
  expect(missed.map(({ Path }) => Path)).toContain('CardGame.ChooseCards');
  expect(missed.at(-1)?.Path).toBe('CardGame.End');
});
