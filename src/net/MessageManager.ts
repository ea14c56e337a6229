import { type Owner, onRelease } from '../engine/owner';
import type { PayloadOf } from './payloads';

interface Entry {
  target: string;
  func: ((payload: never) => void) | null;
  that: unknown;
}

/** A listener must be able to take what the event carries. Where nobody knows what that is, any will do. */
type Listener<Event extends string> = (
  payload: unknown extends PayloadOf<Event> ? never : PayloadOf<Event>,
) => void;

/** What ends with its owner. */
const owned = new WeakMap<Owner, { key: string; target: string }[]>();

/**
 * The bus between transport, services and screens. Keys are paths of server messages and names of events; `target`
 * is the name of who registers. Registering twice means hearing twice.
 */
class MessageBus {
  private readonly messageDatas = new Map<string, Entry[]>();

  addMessage<Event extends string>(
    key: Event,
    target: string,
    handler: Listener<Event> | null,
    receiver: unknown = null,
  ) {
    if (!key) return;
    const entries = this.messageDatas.get(key);
    const entry = { target, func: handler, that: receiver };
    if (entries) entries.push(entry);
    else this.messageDatas.set(key, [entry]);
  }

  /** The same for as long as its owner lives, whose method it is. */
  listen<Event extends string>(key: Event, target: string, handler: Listener<Event>, owner: Owner) {
    this.addMessage(key, target, handler, owner);
    const entries = owned.get(owner);
    if (entries) entries.push({ key, target });
    else owned.set(owner, [{ key, target }]);
  }

  /** Takes off the oldest registration of this target only. Screens of one name are told apart by their receiver. */
  removeMessage(key: string, target: string, receiver?: unknown) {
    const entries = this.messageDatas.get(key) ?? [];
    const place = entries.findIndex(
      (entry) => entry.target === target && (receiver === undefined || entry.that === receiver),
    );
    if (place >= 0) entries.splice(place, 1);
  }

  /** Calls all who are registered at this moment. An error of one reaches the caller, and the rest hear nothing. */
  sendMessage<Event extends string>(key: Event, payload: PayloadOf<Event> | null = null) {
    for (const { func, that } of [...(this.messageDatas.get(key) ?? [])]) func?.call(that, payload as never);
  }
}

export const MessageManager = new MessageBus();

onRelease((owner) => {
  const entries = owned.get(owner);
  owned.delete(owner);
  for (const { key, target } of entries ?? []) MessageManager.removeMessage(key, target, owner);
});
