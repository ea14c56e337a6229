import { Emitter } from '../engine/events';
import type { Owner } from '../engine/owner';
import type { Notices } from './notices';

type Name = keyof Notices & string;
type Value<N extends Name> = undefined extends Notices[N] ? [Notices[N]?] : [Notices[N]];

const notices = new Emitter<{ [N in Name]: [Notices[N]] }>();

/** Notices of services and screens, for news that several care about: a screen and its own parts speak by callbacks. */
export const TestDis = {
  Emit<N extends Name>(name: N, ...value: Value<N>) {
    notices.emit(name, ...(value as never));
  },

  /** The handler ends with its owner, on whom it runs. The same handler again changes nothing. */
  AddNotice<N extends Name>(name: N, owner: Owner, handler: (value: Notices[N]) => void) {
    notices.on(name, handler as never, owner);
  },

  OffNotice<N extends Name>(name: N, owner: Owner, handler: (value: Notices[N]) => void) {
    notices.off(name, handler as never, owner);
  },
};
