import { wallClock } from '../../engine/time/clock';
import { tellAll } from './tellAll';

/** Hears why no answer will come. */
export type Lost = (reason: string) => void;

const UNANSWERED_AFTER = 30_000;

/** Nobody waits for these, or they take long by nature. */
const UNTIMED = [
  /Monite\./,
  /^(Memo\.ExportMemoTable|Classification\.ExportWordTable|WordGame\.ExportWordTable|Client\.HeartBeat)$/,
];

/** Requests that were sent and not answered yet. Answers of one path come in the order of its requests. */
export class PendingRequests {
  /** By path; a later request of the same path counts from its own time. */
  private readonly sentAt = new Map<string, number>();
  /** In the order in which they were sent. */
  private requests: { path: string; lost?: Lost; repeat?: () => void }[] = [];

  /** When the connection is gone, `repeat` runs in place of `lost`. */
  add(path: string, lost?: Lost, repeat?: () => void) {
    if (!UNTIMED.some((untimed) => untimed.test(path))) this.sentAt.set(path, wallClock.now());
    this.requests.push({ path, lost, repeat });
  }

  /** How long the answer took, where that is measured. */
  answered(path: string) {
    const place = this.requests.findIndex((request) => request.path === path);
    if (place >= 0) this.requests.splice(place, 1);
    const sentAt = this.sentAt.get(path);
    this.sentAt.delete(path);
    return sentAt === undefined ? 0 : wallClock.now() - sentAt;
  }

  /** The answer has come, but nobody can read it. */
  lose(path: string, reason: string) {
    const unread = this.requests.find((request) => request.path === path);
    this.answered(path);
    unread?.lost?.(reason);
  }

  /** The connection that would have brought the answers is gone. */
  loseAll(reason: string) {
    const { requests } = this;
    this.requests = [];
    tellAll(requests.map(({ lost, repeat }) => repeat ?? (() => lost?.(reason))));
  }

  /** Forgets and returns what has waited for too long, for a report. */
  takeUnanswered() {
    const now = wallClock.now();
    const old = [...this.sentAt].filter(([, sentAt]) => now - sentAt > UNANSWERED_AFTER);
    for (const [path] of old) this.sentAt.delete(path);
    return old.map(([path, sentAt]) => ({ interface: path, duration: now - sentAt }));
  }
}
