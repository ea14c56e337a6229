import { GameData } from '../../core/GameData';
import { type Frame, isDoneOnce, isLasting, MOST_AT_ONCE } from '../protocol';
import type { Asked } from '../SocketData';
import { tellAll } from './tellAll';

/** Hears the end of a request, once: the answer, or nothing when it was refused, or got lost. */
export type End = (answer?: Frame, isLost?: boolean) => void;

export interface Pending {
  readonly asked: Asked;
  readonly end?: End;
  readonly isWanted: () => boolean;
  /** The answer would come over the present connection. */
  isSent: boolean;
}

/** After the end of the login there is no next connection. */
export const isLoggedIn = () => !!GameData.MEMBER_TOKEN && !GameData.offLineRes;

const lasts = ({ asked }: Pending) => isLasting(asked.Path) && isLoggedIn();
const changes = ({ asked }: Pending) => isDoneOnce(asked.Path);

/** All requests that have not ended yet, in the order in which they were made. */
export class PendingRequests {
  private all: Pending[] = [];
  /** Numbers of requests go on rising when the page is loaded anew. */
  private lastId = Date.now();

  /**
   * A change gets a number, which it keeps when it is sent again. A question is sent only while `isWanted`: else all
   * screens that were opened and closed on a lost line would be asked for after it.
   */
  add(asked: Asked, end?: End, isWanted = () => true) {
    const { Path } = asked;
    const request: Pending = {
      asked: isDoneOnce(Path) ? { RequestId: ++this.lastId, ...asked } : asked,
      end,
      isWanted: () => isDoneOnce(Path) || !isLasting(Path) || isWanted(),
      isSent: false,
    };
    this.all.push(request);
    return request;
  }

  get isEmpty() {
    return !this.all.length;
  }

  get hasChanges() {
    return this.all.some(changes);
  }

  /**
   * The next request that may go out now. A question about something that was changed before must not overtake the
   * change.
   */
  get next() {
    const next = this.all.find(({ isSent }) => !isSent);
    if (!next || !changes(next)) return next;
    const underway = this.all.filter((each) => each.isSent && changes(each));
    return underway.length < MOST_AT_ONCE ? next : undefined;
  }

  /** The request whose answer has come: answers of one path come in the order of its requests. */
  answered(path: string) {
    const request = this.all.find(({ asked, isSent }) => isSent && asked.Path === path);
    this.all = this.all.filter((each) => each !== request);
    return request;
  }

  /** The connection is gone. Lasting requests go out again over the next one. */
  disconnected() {
    const lost = this.all.filter((each) => each.isSent && !lasts(each));
    for (const each of this.all) each.isSent = false;
    this.lose(lost);
  }

  /** There is no next connection for now. */
  loseFleeting() {
    this.lose(this.all.filter((each) => !lasts(each)));
  }

  lose(lost: Pending[]) {
    this.all = this.all.filter((each) => !lost.includes(each));
    tellAll(lost.map((each) => () => each.end?.(undefined, true)));
  }
}
