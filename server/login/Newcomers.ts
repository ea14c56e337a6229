import { Refusal } from '../socket/Refusal';

/** A whole class comes at once, with some who try twice. */
const AT_ONCE = 60;
/** So long after each newcomer there is room for another one. */
const PAUSE_MS = 10_000;

/** How many accounts are opened from one place: nobody fills the server with players who aren't there. */
export class Newcomers {
  /** For each place, when all who came from there would have come one after the other. */
  private readonly until = new Map<string, number>();

  constructor(private readonly now: () => number) {}

  letIn(place: string) {
    const now = this.now();
    const latest = now + AT_ONCE * PAUSE_MS;
    const known = this.until.get(place) ?? now;
    // A clock that was ahead tells nothing.
    const until = (known > latest ? now : Math.max(known, now)) + PAUSE_MS;
    if (until > latest)
      throw new Refusal(`刚刚有很多人在这里注册，请${Math.ceil((until - latest) / 1000)}秒后再试`, 503);
    this.until.set(place, until);
    for (const [other, end] of this.until) if (end <= now) this.until.delete(other);
  }
}
