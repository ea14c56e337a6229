import { guarded } from '../engine/errors';
import type { Method } from '../engine/events';
import { isDead, type Owner, onRelease } from '../engine/owner';
import type { Messages } from './messages';

type Key = keyof Messages & string;
type Payload<K extends Key> = null extends Messages[K] ? [Messages[K]?] : [Messages[K]];

interface Entry {
  target: Owner;
  func: Method;
  that: object;
}

const messageDatas = new Map<string, readonly Entry[]>();
/** Owners who live and have ever listened. */
const targets = new WeakSet<Owner>();

onRelease((owner) => {
  if (!targets.delete(owner)) return;
  for (const [key, entries] of messageDatas)
    messageDatas.set(
      key,
      entries.filter(({ target }) => target !== owner),
    );
});

/**
 * Tells all who listen, wherever they are, what the server says, and the game's events in `messages.ts`. A screen that
 * asks the server hears the answer itself; all other news go over `TestDis`.
 */
export const MessageManager = {
  /**
   * The handler ends with its target, on which it runs unless it has another receiver. A handler that was added twice
   * is called twice.
   */
  addMessage<K extends Key>(
    key: K,
    target: Owner,
    handler: (payload: Messages[K]) => void,
    receiver: object = target,
  ) {
    if (isDead(target)) return;
    targets.add(target);
    const entry = { target, func: handler, that: receiver };
    messageDatas.set(key, [...(messageDatas.get(key) ?? []), entry]);
  },

  /** Takes back the oldest registration of this target. */
  removeMessage(key: Key, target: Owner) {
    const entries = messageDatas.get(key) ?? [];
    const oldest = entries.find((entry) => entry.target === target);
    messageDatas.set(
      key,
      entries.filter((entry) => entry !== oldest),
    );
  },

  /**
   * Reaches all who listen when the message is sent, in the order in which they began; a handler that fails stops no
   * other.
   */
  sendMessage<K extends Key>(key: K, ...[payload = null as Messages[K]]: Payload<K>) {
    for (const { target, func, that } of messageDatas.get(key) ?? [])
      if (targets.has(target)) guarded(() => func.call(that, payload));
  },
};
