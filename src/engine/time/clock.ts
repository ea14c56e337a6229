import { guarded } from '../errors';
import type { Method, Remove } from '../events';
import { isDead, type Owner, onRelease } from '../owner';
import { type Task, Tasks, TINY } from './tasks';
import { atLeastOne, Timers } from './timers';

/** What follows the timers and frame loops of a step, in this order. Only `draw` is left to the page's frames. */
const PHASES = ['tweens', 'animations', 'physics', 'draw'] as const;
export type Phase = (typeof PHASES)[number];

const phases: Record<Phase, ((ms: number) => void)[]> = { tweens: [], animations: [], physics: [], draw: [] };

/** For parts of the engine that move by themselves. `physics` comes once a logical frame, the others also between. */
export function onStep(phase: Phase, move: (ms: number) => void): Remove {
  phases[phase].push(move);
  return () => {
    phases[phase] = phases[phase].filter((other) => other !== move);
  };
}

export function runPhase(phase: Phase, ms: number) {
  for (const move of phases[phase]) guarded(() => move(ms));
}

const SLOW = 1000 / 30;
const FAST = 1000 / 60;

/**
 * The game's own time: it stands still while the page is hidden and never leaps. Frame loops tick 30 times a second,
 * or 60 while somebody asks for it, whatever the display does.
 */
class GameClock extends Timers {
  private readonly loops = new Tasks();
  private readonly hurried = new Set<Owner>();
  private frame = 0;
  private sinceFrame = 0;

  constructor() {
    super();
    onRelease((owner) => this.slow(owner));
  }

  /** Calls the method at every n-th logical frame. */
  everyFrames(n: number, method: Method, owner: Owner, ...args: unknown[]): Remove {
    const interval = atLeastOne(n);
    return this.add(this.loops, { method, owner, args, due: this.frame + interval, interval });
  }

  /** Calls the method once, n logical frames from now. */
  afterFrames(n: number, method: Method, owner: Owner, ...args: unknown[]): Remove {
    return this.add(this.loops, { method, owner, args, due: this.frame + atLeastOne(n), interval: 0 });
  }

  /** 60 logical frames a second until this owner is slow again or released. */
  fast(owner: Owner): Remove {
    if (!isDead(owner)) this.hurried.add(owner);
    return () => this.slow(owner);
  }

  slow(owner: Owner) {
    this.hurried.delete(owner);
  }

  get frameLength() {
    return this.hurried.size ? FAST : SLOW;
  }

  override advance(ms: number) {
    for (let left = ms; left > TINY; ) {
      const length = this.frameLength;
      const part = Math.min(left, Math.max(length - this.sinceFrame, 0));
      left -= part;
      this.sinceFrame += part;
      super.advance(part);
      const full = this.sinceFrame > length - TINY;
      if (full) {
        this.sinceFrame = 0;
        this.loops.run(++this.frame);
      }
      runPhase('tweens', part);
      runPhase('animations', part);
      if (full) runPhase('physics', length);
    }
  }

  protected override drop(which: (task: Task) => boolean) {
    super.drop(which);
    this.loops.drop(which);
  }
}

/** Real time, also while the page is hidden: countdowns, time-outs, reported durations. */
class WallClock extends Timers {
  private start = Date.now();
  private passed?: () => number;

  /** Whole milliseconds since 1970. */
  override now() {
    return Math.round(this.start + this.elapsed());
  }

  /** Sets the date that it is now; for tests. */
  setNow(date: number) {
    this.start = date - this.elapsed();
  }

  /** From now on time passes by itself, as `passed` tells; `catchUp` runs what came due. */
  follow(passed: () => number) {
    this.start = Date.now() - this.time;
    this.passed = passed;
  }

  catchUp() {
    this.advance(this.elapsed() - this.time);
  }

  protected override elapsed() {
    return Math.max(this.time, this.passed?.() ?? 0);
  }
}

export const clock = new GameClock();
export const wallClock = new WallClock();

/** Timers may run that much early. */
const EARLY = 50;

/** Seconds until a `moment` of `wallClock`; a begun second counts. */
export const secondsUntil = (moment: number) =>
  Math.max(0, Math.ceil((moment - wallClock.now() - EARLY) / 1000));
