import { wallClock } from '../../engine/time/clock';
import type { Frame } from '../protocol';
import { tellAll } from './tellAll';

/** Hears the end of a request, once: the answer, or nothing when it was refused, or got lost. */
export type End = (answer?: Frame, isLost?: boolean) => void;

/** What is asked of the game server: the path of an operation and its fields. Fields without a value stay away. */
export type Asked = { Path: string } & Record<string, unknown>;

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
  private requests: { asked: Asked; end?: End; repeat?: () => void }[] = [];

  /** When the connection is gone, `repeat` runs in place of `end`. */
  add(asked: Asked, end?: End, repeat?: () => void) {
    const { Path } = asked;
    if (!UNTIMED.some((untimed) => untimed.test(Path))) this.sentAt.set(Path, wallClock.now());
    this.requests.push({ asked, end, repeat });
  }

  /** An answer has come: who waits for it, and how long it took where that is measured. */
  answered(path: string) {
    const place = this.requests.findIndex((request) => request.asked.Path === path);
    const [request] = place < 0 ? [] : this.requests.splice(place, 1);
    const sentAt = this.sentAt.get(path);
    this.sentAt.delete(path);
    return { ...request, duration: sentAt === undefined ? 0 : wallClock.now() - sentAt };
  }

  /** The connection that would have brought the answers is gone. */
  loseAll() {
    const { requests } = this;
    this.requests = [];
    tellAll(requests.map(({ end, repeat }) => repeat ?? (() => end?.(undefined, true))));
  }

  /** Forgets and returns what has waited for too long, for a report. */
  takeUnanswered() {
    const now = wallClock.now();
    const old = [...this.sentAt].filter(([, sentAt]) => now - sentAt > UNANSWERED_AFTER);
    for (const [path] of old) this.sentAt.delete(path);
    return old.map(([path, sentAt]) => ({ interface: path, duration: now - sentAt }));
  }
}
