import { guarded } from '../errors';
import type { Remove } from '../events';
import { isDead, type Owner, onRelease } from '../owner';
import { clock, onStep } from './clock';
import { curve, type Ease } from './easing';

export interface TweenOptions {
  ease?: Ease;
  /** Milliseconds before it starts, from the values of that moment. */
  delay?: number;
  /** Called after each change. */
  step?: () => void;
  /** Called once at the end; not when the tween is stopped or replaced. */
  done?: () => void;
  /** The tween ends with it, as with its target. */
  owner?: Owner;
}

type Values = Record<string, number>;

const running = new Set<Tween>();

/** Takes numeric properties of one object to other values. Times are those of the game's clock. */
export class Tween {
  private from?: Values;

  constructor(
    readonly target: Owner,
    private readonly to: Values,
    private readonly ms: number,
    private readonly options: TweenOptions,
    private start: number,
    private readonly begins?: () => void,
  ) {
    this.run();
  }

  get end() {
    return this.start + this.ms;
  }

  belongsTo(which: (owner: Owner) => boolean) {
    const { owner } = this.options;
    return which(this.target) || (owner !== undefined && which(owner));
  }

  stop() {
    running.delete(this);
  }

  /** Runs on as if the pause had not been. */
  run(pause = 0) {
    this.start += pause;
    if (!this.belongsTo(isDead)) running.add(this);
  }

  begin() {
    this.begins?.();
    for (const other of running)
      if (other !== this && other.from && other.target === this.target) other.leave(this.to);
    this.from = valuesOf(this.target, this.to);
  }

  /** Another tween takes these properties over. */
  private leave(taken: Values) {
    for (const name of Object.keys(this.to).filter((own) => own in taken)) {
      delete this.to[name];
      if (!Object.keys(this.to).length) this.stop();
    }
  }

  move(now: number) {
    if (now < this.start) return;
    if (!this.from) this.begin();
    if (!running.has(this)) return;
    const part = this.ms > 0 ? Math.min((now - this.start) / this.ms, 1) : 1;
    const { owner = this.target, step, done } = this.options;
    guarded(() => this.write(part));
    if (step) guarded(() => step.call(owner));
    if (part < 1 || !running.delete(this)) return;
    if (done) guarded(() => done.call(owner));
  }

  private write(part: number) {
    const { from = {}, to } = this;
    const way = curve(this.options.ease)(part);
    for (const name in to)
      (this.target as Values)[name] = part < 1 ? from[name] + (to[name] - from[name]) * way : to[name];
  }
}

export const valuesOf = (target: Owner, names: Values): Values =>
  Object.fromEntries(Object.keys(names).map((name) => [name, Number((target as Values)[name]) || 0]));

/**
 * Moves numeric properties of a node, or of any object, within this many milliseconds. It replaces what moves the
 * same properties; other tweens of the target run on.
 */
export function tween<T extends object>(
  target: T,
  to: { [Name in keyof T]?: number },
  ms: number,
  options: TweenOptions = {},
): Remove {
  const made = new Tween(target, { ...to } as Values, ms, options, clock.now() + (options.delay ?? 0));
  if (!options.delay) made.begin();
  return () => made.stop();
}

/** Stops all that moves this target, where it is. */
export function stopTweens(target: Owner) {
  for (const one of running) if (one.target === target) one.stop();
}

onRelease((owner) => {
  for (const one of running) if (one.belongsTo((other) => other === owner)) one.stop();
});

onStep('tweens', () => {
  for (const one of [...running]) if (running.has(one)) one.move(clock.now());
});
