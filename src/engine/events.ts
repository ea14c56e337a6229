import { guarded } from './errors';
import { isDead, type Owner, onRelease } from './owner';

// biome-ignore lint/suspicious/noExplicitAny: a handler declares the arguments that it was registered with
export type Method = (...args: any[]) => void;

/** Takes back the registration that returned it; harmless when that is gone already. */
export type Remove = () => void;

interface Entry {
  method: Method;
  owner: Owner;
  args: unknown[];
  once: boolean;
  gone: boolean;
}

/** Which emitters an owner listens to, so that its release finds them. */
const listeningTo = new WeakMap<Owner, Set<Emitter>>();

onRelease((owner) => {
  const emitters = listeningTo.get(owner);
  listeningTo.delete(owner);
  for (const emitter of emitters ?? []) emitter.offOwner(owner);
});

/**
 * Events with owners. Handlers run in the order of their registration, within `emit`; one taken off during an
 * event no longer runs, and one that fails stops no other. The same event, owner and method again replaces the
 * registration and its arguments.
 */
export class Emitter {
  private handlers?: Map<string, Entry[]>;

  on(event: string, method: Method, owner: Owner, ...args: unknown[]): Remove {
    return this.add(event, { method, owner, args, once: false, gone: false });
  }

  once(event: string, method: Method, owner: Owner, ...args: unknown[]): Remove {
    return this.add(event, { method, owner, args, once: true, gone: false });
  }

  off(event: string, method: Method, owner: Owner) {
    this.drop(event, (entry) => entry.owner === owner && entry.method === method);
  }

  offOwner(owner: Owner) {
    for (const event of [...(this.handlers?.keys() ?? [])])
      this.drop(event, (entry) => entry.owner === owner);
  }

  /** Ends all handlers of an event, or of every event. */
  offAll(event?: string) {
    if (event) return this.drop(event, () => true);
    // An owner that outlives this emitter shall not keep it in memory.
    for (const entries of this.handlers?.values() ?? [])
      for (const { owner } of entries) listeningTo.get(owner)?.delete(this);
    for (const name of [...(this.handlers?.keys() ?? [])]) this.drop(name, () => true);
  }

  /** Whether any of these events has a handler now. */
  protected hearsAny(events: ReadonlySet<string>) {
    for (const event of this.handlers?.keys() ?? []) if (events.has(event)) return true;
    return false;
  }

  /** Calls each handler on its owner with its own arguments first, then those of the event. */
  emit(event: string, ...payload: unknown[]) {
    const entries = this.handlers?.get(event);
    if (!entries) return;
    for (const entry of [...entries]) {
      if (entry.gone) continue;
      if (entry.once) this.drop(event, (other) => other === entry);
      guarded(() => entry.method.call(entry.owner, ...entry.args, ...payload));
    }
  }

  private add(event: string, entry: Entry): Remove {
    if (isDead(entry.owner)) return () => {};
    this.handlers ??= new Map();
    let entries = this.handlers.get(event);
    if (!entries) {
      entries = [];
      this.handlers.set(event, entries);
    }
    const same = entries.findIndex((old) => old.owner === entry.owner && old.method === entry.method);
    if (same >= 0) {
      entries[same].gone = true;
      entries[same] = entry;
    } else entries.push(entry);
    let emitters = listeningTo.get(entry.owner);
    if (!emitters) {
      emitters = new Set();
      listeningTo.set(entry.owner, emitters);
    }
    emitters.add(this);
    return () => this.drop(event, (other) => other === entry);
  }

  private drop(event: string, which: (entry: Entry) => boolean) {
    const entries = this.handlers?.get(event);
    if (!entries) return;
    const left = entries.filter((entry) => {
      const goes = which(entry);
      if (goes) entry.gone = true;
      return !goes;
    });
    if (left.length) this.handlers?.set(event, left);
    else this.handlers?.delete(event);
  }
}
