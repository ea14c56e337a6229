import type { Granted, Request, RequestPath } from '../../src/net/protocol';
import type { Accounts } from '../Accounts';
import type { PhoneCodes } from '../login/PhoneCodes';
import type { PaperLists } from '../paper/PaperLists';
import type { Session } from './Session';

/** What operations need beside the player who asks. */
export interface World {
  accounts: Accounts;
  codes: PhoneCodes;
  papers: PaperLists;
}

/** The operations of one area: each takes the checked fields and gives what its answer carries. */
export type Handlers = {
  [P in RequestPath]?: (
    session: Session,
    fields: Request<P>,
    world: World,
  ) => Granted<P> | Promise<Granted<P>>;
};
