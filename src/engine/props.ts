import { GameNode } from './node';

type NodeClass<N> = abstract new () => N;

/** A node class with properties that can be set at any time; `changed` hears of each new value. */
export function withProps<P extends object, N extends GameNode = GameNode>(
  defaults: P,
  Base = GameNode as unknown as NodeClass<N>,
) {
  abstract class WithProps extends (Base as NodeClass<GameNode>) {
    protected readonly props: P = Object.create(defaults);
    protected abstract changed(key: keyof P): void;
  }
  for (const key of Object.keys(defaults) as (keyof P)[]) {
    Object.defineProperty(WithProps.prototype, key, {
      get(this: WithProps) {
        return this.props[key];
      },
      set(this: WithProps, value: P[typeof key]) {
        if (this.props[key] === value || this.destroyed) return;
        this.props[key] = value;
        this.changed(key);
      },
    });
  }
  return WithProps as unknown as NodeClass<WithProps & N & P>;
}
