import { Refusal } from '../socket/Refusal';

/** So long after each newcomer there is room for another one. */
const PAUSE_MS = 10_000;
/** A whole class of 60 comes at once, with some who try twice. */
const AHEAD_MS = 60 * PAUSE_MS;
/** A device that would have to wait longer gets no place in the queue. */
const LONGEST_MS = 10 * 60_000;

interface Door {
  /** Each newcomer, and each who was told to wait, moves it on by a pause. */
  until: number;
  /** When each device that was told to wait is let in. */
  promised: Map<string, number>;
}

/**
 * How many accounts are opened from one place: nobody fills the server with players who aren't there. Each device is
 * kept one place at a time, so one that asks without a pause only takes turns with the others.
 */
export class Newcomers {
  private readonly doors = new Map<string, Door>();

  constructor(private readonly now: () => number) {}

  letIn(place: string, device: string) {
    const now = this.now();
    // A clock that was ahead tells nothing.
    for (const [other, { until }] of this.doors)
      if (until <= now || until > now + AHEAD_MS + LONGEST_MS) this.doors.delete(other);
    const door = this.doors.get(place) ?? { until: now, promised: new Map() };
    this.doors.set(place, door);
    const time = door.promised.get(device) ?? door.until + PAUSE_MS - AHEAD_MS;
    if (!door.promised.has(device) && time <= now + LONGEST_MS) {
      door.until += PAUSE_MS;
      door.promised.set(device, time);
    }
    if (time > now)
      throw new Refusal(`刚刚有很多人在这里注册，请${Math.ceil((time - now) / 1000)}秒后再试`, 503);
    door.promised.delete(device);
  }
}
