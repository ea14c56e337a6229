import type { AreaName, Granted, PathIn, PushPath, Request, RequestPath } from '../../src/net/protocol';
import type { Account, Accounts } from '../Accounts';
import type { Wars } from '../cardWar/Wars';
import type { Films } from '../content/films';
import type { Reach } from '../http/visitors';
import type { PhoneCodes } from '../login/PhoneCodes';
import type { PaperLists } from '../paper/PaperLists';
import type { WorldBoss } from '../worldBoss/WorldBoss';
import type { Session } from './Session';

/** The players who play now, beside the one who asks. */
export interface Online {
  has(account: Account): boolean;
  /** Whether the player is still on the line on which they have asked. */
  isOn(session: Session): boolean;
  /** News only for the moment: a player who isn't there never hears of it. */
  tell<P extends PushPath>(account: Account, path: P, payload: Granted<P>): void;
}

/** What operations need beside the player who asks. */
export interface World {
  accounts: Accounts;
  codes: PhoneCodes;
  papers: PaperLists;
  films: Films;
  wars: Wars;
  worldBoss: WorldBoss;
  online: Online;
  reach: Reach;
}

/** Takes the checked fields, and gives what its answer carries. */
export type Answer<P extends RequestPath> = (
  session: Session,
  fields: Request<P>,
  world: World,
) => Granted<P> | Promise<Granted<P>>;

/** An answer to each operation of an area. */
export type Answers<A extends AreaName> = { [P in PathIn<A>]: Answer<P> };
