import { Allowance } from '../Allowance';
import { dayOf, MINUTE_MS } from '../rules/day';
import { Refusal } from '../socket/Refusal';

/** So long after each newcomer there is room for another one. */
const PAUSE_MS = 10_000;
/** Two classes of 60 come at once, or one whose children all try twice. */
const AHEAD_MS = 120 * PAUSE_MS;
/** A device that would have to wait longer gets no place in the queue. */
const LONGEST_MS = 10 * MINUTE_MS;
/** So long a child needs to think of a name. A script has one at once. */
const THINKING_MS = MINUTE_MS;
/** More newcomers than the largest school has. */
const MOST_A_DAY = 2000;

interface Door {
  /** Each newcomer, and each who was told to wait, moves it on by a pause. */
  until: number;
  /** When each device that was told to wait is let in. */
  promised: Map<string, number>;
}

/**
 * How many accounts are opened from one place: nobody fills the server with players who aren't there. Each device is
 * kept one place at a time, so one that asks without a pause only takes turns with the others.
 *
 * A script can be any number of devices, but none that was there before it. So there is a door for each doubling of the
 * seconds since a device was given its name: nobody waits for those that came much later, or for longer than until the
 * next door. Only once there were more in a day than can be children, one door is left for all.
 */
export class Newcomers {
  private readonly doors = new Map<string, Door>();
  private readonly today: Allowance;

  constructor(private readonly now: () => number) {
    this.today = new Allowance(MOST_A_DAY, Number.POSITIVE_INFINITY, () => dayOf(now()));
  }

  /**
   * `device` is the name that the browser was given, and `since` when. Who has none stands at the door of very old ones.
   * Gives the place in line for the password: a time, the later the more have just come by the same door, and the sooner the
   * longer the device has been there. Behind them all come those without a name.
   */
  letIn(house: string, device: string, since = 0) {
    const now = this.now();
    const age = this.today.isLeft(house) ? Math.max(0, now - since) : Number.POSITIVE_INFINITY;
    const doublings = Math.floor(Math.log2(1 + age / 1000));
    const door = this.doorAt(`${house} ${doublings}`, now);
    const time = door.promised.get(device) ?? door.until + PAUSE_MS - AHEAD_MS;
    if (!door.promised.has(device) && time <= now + LONGEST_MS) {
      door.until += PAUSE_MS;
      door.promised.set(device, time);
    }
    if (time > now) {
      const nextDoor = since + 1000 * (2 ** (doublings + 1) - 1);
      const seconds = Math.ceil((Math.min(time, nextDoor) - now) / 1000);
      throw new Refusal(`刚刚有很多人在这里注册，请${seconds}秒后再试`, 503);
    }
    door.promised.delete(device);
    this.today.take(house);
    return since ? time - Math.min(now - since, THINKING_MS) : time + AHEAD_MS;
  }

  private doorAt(name: string, now: number) {
    // A clock that was ahead tells nothing.
    for (const [other, { until }] of this.doors)
      if (until <= now || until > now + AHEAD_MS + LONGEST_MS) this.doors.delete(other);
    const door = this.doors.get(name) ?? { until: now, promised: new Map() };
    this.doors.set(name, door);
    return door;
  }
}
