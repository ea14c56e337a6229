import type { CardPlayer } from '../../src/core/cardRecords';
import { patienceFor, ROBOT, THROWN } from '../../src/core/rules/cardWar';
import type { CardGame } from '../../src/net/protocol/cardWar';
import type { Account } from '../Accounts';
import type { OnlinePlayers } from '../socket/OnlinePlayers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { deckOf } from './cards';
import { fighterOf, type Kind, NOTHING, reward, robotFor } from './fighters';
import { Robot } from './Robot';
import { WAR } from './settings';
import { newSide, type Side, War } from './War';

/** A war with its fighters. */
interface Battle {
  war: War;
  kind: Kind;
  fighters: CardPlayer[];
  /** Players who have said that they are there. */
  ready: Set<number>;
  /** Players with a new page, who see nothing of the war yet. */
  away: Set<number>;
  clock?: NodeJS.Timeout;
}

/** All wars that are fought on this server. */
export class Wars {
  private readonly battles = new Map<number, Battle>();
  private waiting?: Session;
  private readonly robot = new Robot();
  /** The number of the last war. It begins so high that no war is taken for one from before a restart. */
  private count = Date.now();

  /**
   * Against the robot at once, or as soon as another player comes. A player who loses the line has stopped waiting. A
   * player who asks again, or has loaded the page anew, comes back to the opponent they had.
   */
  match(session: Session, kind: Kind, online: OnlinePlayers) {
    this.stopWaiting(session);
    const battle = this.battles.get(session.account.id);
    if (battle) return this.comeBack(session, battle);
    if (kind === 'training') return this.begin(kind, [session]);
    const { waiting } = this;
    const isThere = waiting && online.isOn(waiting);
    this.waiting = isThere ? undefined : session;
    if (isThere) this.begin(kind, [session, waiting]);
  }

  /** The war that a player is in; 0: none. */
  numberFor({ id }: Account) {
    return this.battles.get(id)?.war.id ?? 0;
  }

  stopWaiting({ account }: Session) {
    if (this.waiting?.account === account) this.waiting = undefined;
  }

  private comeBack(session: Session, battle: Battle) {
    const { war, away, fighters } = battle;
    const side = sideOf(war, session.account.id);
    if (isOpen(battle)) {
      away.add(side.id);
      // A page that was loaded anew doesn't show the deal again.
      if (war.phase === 'discard' && war.awaited.includes(side)) {
        war.discard(side, side.hand.slice(0, THROWN));
        this.goOn(battle);
      }
    }
    const Game = isOpen(battle) ? gameOf(battle, side) : { GameId: war.id, Players: fighters };
    session.pushAfterwards('CardGame.MatchSuccess', { Data: { Game } });
  }

  /**
   * Begins the war when all have seen their opponent. Later it only tells whether the war still goes on, and how it
   * stands.
   */
  start({ account }: Session, id: number) {
    const battle = this.battleOf(account.id, id);
    const { war, ready, away } = battle;
    const side = sideOf(war, account.id);
    const goesOn = isOpen(battle);
    ready.add(account.id);
    side.missed = 0;
    if (away.delete(account.id)) war.tellStanding(side);
    if (!goesOn && isOpen(battle)) this.open(battle);
  }

  private open(battle: Battle) {
    for (const side of battle.war.sides)
      side.hear('CardGame.Start', { Data: { Game: { ...gameOf(battle, side), Process: 0 } } });
    this.goOn(battle);
  }

  /** What a player does in a war; `GameId` tells which one is meant. */
  act({ account }: Session, id: number, move: (war: War, side: Side) => void) {
    const battle = this.battleOf(account.id, id);
    if (!isOpen(battle)) throw new Refusal('对战还没有开始');
    move(battle.war, sideOf(battle.war, account.id));
    this.goOn(battle);
  }

  /** Also before it has begun. */
  leave({ account }: Session, id: number) {
    const { war } = this.battleOf(account.id, id);
    war.leave(sideOf(war, account.id));
  }

  close() {
    for (const { clock } of this.battles.values()) clearTimeout(clock);
  }

  private battleOf(account: number, id: number) {
    const battle = this.battles.get(account);
    if (battle?.war.id !== id) throw new Refusal('这场对战已经结束了');
    return battle;
  }

  /** The first of these players has just asked for the war. */
  private begin(kind: Kind, sessions: Session[]) {
    const fighters = sessions.map(fighterOf);
    const sides = sessions.map((session) =>
      newSide(session.account.id, deckOf(session.player.cards), (path, payload) =>
        session.pushAfterwards(path, payload),
      ),
    );
    if (kind === 'training') {
      fighters.push(robotFor(fighters[0]));
      sides.push(newSide(ROBOT, deckOf(sessions[0].player.cards), () => {}));
    }
    const war = new War(++this.count, sides as [Side, Side], (winner) =>
      this.settle(battle, sessions, winner),
    );
    const battle: Battle = { war, kind, fighters, ready: new Set([ROBOT]), away: new Set() };
    for (const { account } of sessions) this.battles.set(account.id, battle);
    const found = { Data: { Game: { GameId: war.id, Players: fighters } } };
    for (const session of sessions) session.pushAfterwards('CardGame.MatchSuccess', found);
    const { versus, grace } = WAR.seconds;
    // Who hasn't come by then sets the other free.
    const callOff = () => {
      for (const side of war.sides) if (!battle.ready.has(side.id)) war.leave(side);
    };
    battle.clock = setTimeout(callOff, 1000 * (versus + grace));
  }

  /** Ends a war, and gives what it changes for each player. One that never began is neither won nor lost. */
  private settle(battle: Battle, sessions: Session[], winner: Side) {
    const { war, kind, clock } = battle;
    for (const { id } of war.sides) this.battles.delete(id);
    clearTimeout(clock);
    return new Map(
      sessions.map((session) => {
        const side = sideOf(war, session.account.id);
        const fought = { round: war.round, known: side.answered.right, opponent: war.other(side).id };
        return [side, isOpen(battle) ? reward(session, kind, side === winner, fought) : NOTHING];
      }),
    );
  }

  /** The robot takes its time, and a player who keeps the other waiting for too long lets the turn pass. */
  private goOn(battle: Battle) {
    const { war } = battle;
    clearTimeout(battle.clock);
    if (war.phase === 'over') return;
    const robot = war.awaited.find(({ id }) => id === ROBOT);
    const asked = Math.max(...war.awaited.map((side) => side.asked));
    const wait = robot ? WAR.seconds.robot : patienceFor(war.phase, asked, WAR.seconds);
    battle.clock = setTimeout(() => {
      if (robot) this.robot.act(war, robot);
      else for (const side of war.awaited) war.letPass(side);
      this.goOn(battle);
    }, 1000 * wait);
  }
}

/** A war begins when both are there. */
const isOpen = ({ war, ready }: Battle) => war.sides.every(({ id }) => ready.has(id));

const sideOf = ({ sides }: War, id: number) => (sides[0].id === id ? sides[0] : sides[1]);

/** A war that goes on, as one side may see it. */
const gameOf = ({ war, kind, fighters }: Battle, { id, hand, deck }: Side): CardGame => ({
  GameId: war.id,
  GameType: kind === 'match' ? 1 : 0,
  Round: war.round,
  LastTime: 0,
  Process: 1,
  Players: fighters.map((fighter) =>
    fighter.AccountId === id ? { ...fighter, HandCards: hand, CardList: [...hand, ...deck] } : fighter,
  ),
});
