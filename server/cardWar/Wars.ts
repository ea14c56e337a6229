import type { CardPlayer } from '../../src/core/cardRecords';
import { CHOICES, ROBOT } from '../../src/core/rules/cardWar';
import type { Online } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { deckOf } from './cards';
import { fighterOf, type Kind, NOTHING, reward, robotFor } from './fighters';
import { Robot } from './Robot';
import { WAR } from './settings';
import { newSide, type Side, War } from './War';

/** A war with those who fight it. */
interface Battle {
  war: War;
  kind: Kind;
  fighters: CardPlayer[];
  /** Players who are ready to begin. */
  ready: Set<number>;
  isOpen?: boolean;
  clock?: NodeJS.Timeout;
}

/** All wars that are fought on this server. */
export class Wars {
  private readonly battles = new Map<number, Battle>();
  private waiting?: Session;
  private readonly robot = new Robot(Math.random);
  /** Nobody takes a war for one from before a restart. */
  private count = Date.now();

  /** Against the robot at once, or as soon as another player comes. Who loses the line has stopped waiting. */
  match(session: Session, kind: Kind, online: Online) {
    this.forget(session);
    if (kind === 'training') return this.begin(kind, [session]);
    const { waiting } = this;
    const isThere = waiting && online.isOn(waiting);
    this.waiting = isThere ? undefined : session;
    if (isThere) this.begin(kind, [session, waiting]);
  }

  stopWaiting({ account }: Session) {
    if (this.waiting?.account === account) this.waiting = undefined;
  }

  /** Begins when all have seen whom they fight. Later it only tells whether the war still goes on. */
  start({ account }: Session, id: number) {
    const battle = this.battleOf(account.id, id);
    const { war, ready } = battle;
    ready.add(account.id);
    sideOf(war, account.id).missed = 0;
    if (!battle.isOpen && war.sides.every(({ id }) => id === ROBOT || ready.has(id))) this.open(battle);
  }

  private open(battle: Battle) {
    const { war, fighters, kind, ready } = battle;
    battle.isOpen = true;
    for (const side of war.sides) {
      // The others don't wait for long once more.
      if (side.id !== ROBOT && !ready.has(side.id)) side.missed = WAR.missed - 1;
      side.hear('CardGame.Start', {
        Data: {
          Game: {
            ...{ GameId: war.id, GameType: kind === 'match' ? 1 : 0, Round: 1, LastTime: 0, Process: 0 },
            Players: fighters.map((fighter) =>
              fighter.AccountId === side.id ? withCards(fighter, side) : fighter,
            ),
          },
        },
      });
    }
    this.goOn(battle);
  }

  /** What a player does in a war; `GameId` tells which one is meant. */
  act({ account }: Session, id: number, move: (war: War, side: Side) => void) {
    const battle = this.battleOf(account.id, id);
    if (!battle.isOpen) throw new Refusal('对战还没有开始');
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

  /** Who begins anew has left what went on before. */
  private forget(session: Session) {
    this.stopWaiting(session);
    const battle = this.battles.get(session.account.id);
    battle?.war.leave(sideOf(battle.war, session.account.id));
  }

  /** The first of them has just asked for it. */
  private begin(kind: Kind, sessions: Session[]) {
    const fighters = sessions.map(fighterOf);
    const sides = sessions.map((session) =>
      newSide(session.account.id, deckOf(session.player.cards, Math.random), (path, payload) =>
        session.pushAfterwards(path, payload),
      ),
    );
    if (kind === 'training') {
      fighters.push(robotFor(fighters[0]));
      sides.push(newSide(ROBOT, deckOf(sessions[0].player.cards, Math.random), () => {}));
    }
    const war = new War(++this.count, sides as [Side, Side], Math.random, ({ winner }) => {
      for (const { id } of sides) this.battles.delete(id);
      clearTimeout(battle.clock);
      return new Map(
        sessions.map((session) => {
          const side = sideOf(war, session.account.id);
          // Who goes away before it begins has neither won nor lost.
          if (!battle.isOpen) return [side, NOTHING];
          const fought = { round: war.round, known: side.answered.right };
          return [side, reward(session, kind, side === winner, fought)];
        }),
      );
    });
    const battle: Battle = { war, kind, fighters, ready: new Set() };
    for (const { account } of sessions) this.battles.set(account.id, battle);
    const found = { Data: { Game: { GameId: war.id, Players: fighters } } };
    for (const session of sessions) session.pushAfterwards('CardGame.MatchSuccess', found);
    const { versus, grace } = WAR.seconds;
    battle.clock = setTimeout(() => this.open(battle), 1000 * (versus + grace));
  }

  /** The robot takes its time, and who keeps the other waiting for too long lets the turn pass. */
  private goOn(battle: Battle) {
    const { war } = battle;
    clearTimeout(battle.clock);
    if (war.phase === 'over') return;
    const robot = war.awaited.find(({ id }) => id === ROBOT);
    const wait = robot ? WAR.seconds.robot : patience(war);
    battle.clock = setTimeout(() => {
      if (robot) this.robot.act(war, robot);
      else for (const side of war.awaited) war.letPass(side);
      this.goOn(battle);
    }, 1000 * wait);
  }
}

const sideOf = ({ sides }: War, id: number) => (sides[0].id === id ? sides[0] : sides[1]);

const withCards = (fighter: CardPlayer, { hand, deck }: Side): CardPlayer => ({
  ...fighter,
  HandCards: hand,
  CardList: [...hand, ...deck],
});

/** In seconds; the client's own clocks have run out by then. It adds words when there are too few meanings to choose from. */
function patience({ phase, awaited }: War) {
  const { discard, play, magic, word, grace } = WAR.seconds;
  const times = {
    discard,
    play,
    magic,
    answer: word * Math.max(...awaited.map(({ asked }) => asked && Math.max(asked, CHOICES))),
    over: 0,
  };
  return times[phase] + grace;
}
