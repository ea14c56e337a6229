import { Emitter, type Remove } from '../engine/events';
import type { Owner } from '../engine/owner';
import type { Messages } from './messages';

type Name = keyof Messages & string;
type Payload<M extends Name> = undefined extends Messages[M] ? [Messages[M]?] : [Messages[M]];

const listeners = new Emitter<{ [M in Name]: [Messages[M]] }>();

/**
 * Tells all who listen, wherever they are. For what several screens care about: a screen and its own parts speak by
 * callbacks, and who asks the server hears the answer itself.
 */
export const MessageManager = {
  /** Ends with its owner, on whom the handler runs. */
  listen<M extends Name>(message: M, handler: (payload: Messages[M]) => void, owner: Owner): Remove {
    return listeners.on(message, handler as never, owner);
  },

  sendMessage<M extends Name>(message: M, ...payload: Payload<M>) {
    listeners.emit(message, ...(payload as never));
  },
};
