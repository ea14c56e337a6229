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
  private readonly callers = new Map<string, (Lost | undefined)[]>();

  add(path: string, lost?: Lost) {
    if (!UNTIMED.some((untimed) => untimed.test(path))) this.sentAt.set(path, wallClock.now());
    const callers = this.callers.get(path);
    if (callers) callers.push(lost);
    else this.callers.set(path, [lost]);
  }

  /** How long the answer took, where that is measured. */
  answered(path: string) {
    this.callers.get(path)?.shift();
    const sentAt = this.sentAt.get(path);
    this.sentAt.delete(path);
    return sentAt === undefined ? 0 : wallClock.now() - sentAt;
  }

  /** The answer has come, but nobody can read it. */
  lose(path: string, reason: string) {
    const lost = this.callers.get(path)?.[0];
    this.answered(path);
    lost?.(reason);
  }

  /** The connection that would have brought the answers is gone. */
  loseAll(reason: string) {
    const callers = [...this.callers.values()].flat();
    this.callers.clear();
    tellAll(callers.map((lost) => () => lost?.(reason)));
  }

  /** Forgets and returns what has waited for too long, for a report. */
  takeUnanswered() {
    const now = wallClock.now();
    const old = [...this.sentAt].filter(([, sentAt]) => now - sentAt > UNANSWERED_AFTER);
    for (const [path] of old) this.sentAt.delete(path);
    return old.map(([path, sentAt]) => ({ interface: path, duration: now - sentAt }));
  }
}
