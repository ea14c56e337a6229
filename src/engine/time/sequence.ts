import { guarded } from '../errors';
import type { Owner } from '../owner';
import { clock } from './clock';
import type { Ease } from './easing';
import { Tween, valuesOf } from './tween';

/** One step of a sequence: the next one begins where it ends. */
export interface Move {
  target: object;
  to: Record<string, number>;
  ms: number;
  ease?: Ease;
  /** Told when the move begins. */
  label?: string;
}

interface SequenceOptions {
  /** How often all is played; 0 for without end. Each pass starts from the values of the first. */
  times?: number;
  label?: (name: string) => void;
  /** After each pass. */
  pass?: () => void;
  /** After the last pass. */
  done?: () => void;
  owner?: Owner;
}

/** Movements one after the other, in exact time. Starts with the next step; ends with its owner. */
export class Sequence {
  private readonly home: Record<string, number>[] = [];
  private current!: Tween;
  private index = 0;
  private passes = 0;
  private pausedAt?: number;
  private over = false;

  constructor(
    private readonly moves: readonly Move[],
    private readonly options: SequenceOptions,
  ) {
    this.play(clock.now());
  }

  pause() {
    this.pausedAt ??= clock.now();
    this.current.stop();
  }

  resume() {
    if (this.pausedAt === undefined || this.over) return;
    this.current.run(clock.now() - this.pausedAt);
    this.pausedAt = undefined;
  }

  /** Ends the sequence where it is; nothing more is told. */
  destroy() {
    this.over = true;
    this.current.stop();
  }

  private play(start: number) {
    const { target, to, ms, ease } = this.moves[this.index];
    const { owner } = this.options;
    const options = { ease, owner, done: () => this.next() };
    this.current = new Tween(target, { ...to }, ms, options, start, () => this.begin());
    if (this.pausedAt !== undefined) this.current.stop();
  }

  private begin() {
    if (this.index === 0) this.goHome();
    const { label } = this.moves[this.index];
    if (label) guarded(() => this.options.label?.(label));
  }

  private goHome() {
    for (const [i, { target, to }] of this.moves.entries()) {
      if (this.passes) Object.assign(target, this.home[i]);
      else this.home[i] = valuesOf(target, to);
    }
  }

  private next() {
    const { end } = this.current;
    const { times = 1, pass, done } = this.options;
    this.index = (this.index + 1) % this.moves.length;
    if (this.index === 0) {
      this.passes++;
      if (pass) guarded(pass);
      if (!this.over && this.passes === times) {
        this.over = true;
        if (done) guarded(done);
      }
    }
    if (!this.over) this.play(end);
  }
}

export const sequence = (moves: readonly Move[], options: SequenceOptions = {}) =>
  new Sequence(moves, options);
