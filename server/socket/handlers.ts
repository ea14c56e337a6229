import type { AreaName, Granted, PathIn, Request, RequestPath } from '../../src/net/protocol';
import type { Accounts } from '../Accounts';
import type { Wars } from '../cardWar/Wars';
import type { Films } from '../content/films';
import type { Reach } from '../http/visitors';
import type { PhoneCodes } from '../login/PhoneCodes';
import type { PaperLists } from '../paper/PaperLists';
import type { WorldBoss } from '../worldBoss/WorldBoss';
import type { OnlinePlayers } from './OnlinePlayers';
import type { Session } from './Session';

/** What operations need beside the player who asks. */
export interface World {
  accounts: Accounts;
  codes: PhoneCodes;
  papers: PaperLists;
  films: Films;
  wars: Wars;
  worldBoss: WorldBoss;
  online: OnlinePlayers;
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
