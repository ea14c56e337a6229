import { Refusal } from '../socket/Refusal';
import type { Visitor } from './LoginApi';

/** A device that would have to wait longer gets no place in the queue. */
const LONGEST_MS = 10 * 60_000;

interface Queue {
  /** When all who came would have come one after the other, with those who were told to wait. */
  until: number;
  /** When each device that was told to wait is let in. */
  promised: Map<string, number>;
}

interface Limits {
  /** So many from one place are let in at once. */
  room: number;
  /** So long after each there is room for another one. */
  pauseMs: number;
  /** Why others have to wait. */
  crowd: string;
}

/**
 * Slows down what one place could do without end, as opening accounts for players who aren't there. Each device is kept
 * one turn at a time, so one that asks without a pause only takes turns with the others.
 */
export class Turnstile {
  private readonly queues = new Map<string, Queue>();

  constructor(
    private readonly limits: Limits,
    private readonly now: () => number,
  ) {}

  /** Takes a turn. Whoever sits at this machine needs none. */
  letIn({ place, device, isKnown, isAtHome }: Visitor) {
    if (isAtHome) return;
    const { room, pauseMs, crowd } = this.limits;
    const now = this.now();
    // A clock that was ahead tells nothing.
    for (const [other, { until }] of this.queues)
      if (until <= now || until > now + room * pauseMs + LONGEST_MS) this.queues.delete(other);
    const queue = this.queues.get(place) ?? { until: now, promised: new Map() };
    this.queues.set(place, queue);
    // All who don't bring the name that their browser was given wait as one.
    const who = isKnown ? device : '';
    const time = queue.promised.get(who) ?? queue.until - (room - 1) * pauseMs;
    if (!queue.promised.has(who) && time <= now + LONGEST_MS) {
      queue.until += pauseMs;
      queue.promised.set(who, time);
    }
    if (time > now) throw new Refusal(`${crowd}，请${Math.ceil((time - now) / 1000)}秒后再试`, 503);
    queue.promised.delete(who);
  }

  /** Leaves the turn to others. */
  giveBack({ place }: Visitor) {
    const queue = this.queues.get(place);
    if (queue) queue.until -= this.limits.pauseMs;
  }
}
