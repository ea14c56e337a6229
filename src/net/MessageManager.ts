type Handler<T> = (payload: T) => void;

interface Entry {
  target: string;
  func: Handler<never> | null;
  that: unknown;
}

/**
 * The bus between transport, services and screens. Keys are paths of server messages and names of events; `target`
 * is the name of who registers. Registering twice means hearing twice.
 */
class MessageBus {
  private readonly messageDatas = new Map<string, Entry[]>();

  addMessage<T>(key: string, target: string, handler: Handler<T> | null, receiver: unknown = null) {
    if (!key) return;
    const entries = this.messageDatas.get(key);
    const entry = { target, func: handler, that: receiver };
    if (entries) entries.push(entry);
    else this.messageDatas.set(key, [entry]);
  }

  /** Takes off the oldest registration of this target only. */
  removeMessage(key: string, target: string) {
    const entries = this.messageDatas.get(key) ?? [];
    const place = entries.findIndex((entry) => entry.target === target);
    if (place >= 0) entries.splice(place, 1);
  }

  /** Calls all who are registered at this moment. An error of one reaches the caller, and the rest hear nothing. */
  sendMessage(key: string, payload: unknown = null) {
    for (const { func, that } of [...(this.messageDatas.get(key) ?? [])]) func?.call(that, payload as never);
  }
}

export const MessageManager = new MessageBus();
