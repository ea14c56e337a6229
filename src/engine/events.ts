import { guarded } from './errors';
import type { KeyEvent } from './keys';
import type { GameNode } from './node';
import { isDead, type Owner, onRelease } from './owner';
import type { PointerEvent } from './pointer';

/** What the events of nodes, stage and page bring. A file that raises an event of its own adds it here. */
export interface NodeEvents {
  click: [PointerEvent];
  down: [PointerEvent];
  up: [PointerEvent];
  move: [PointerEvent];
  out: [PointerEvent];
  over: [PointerEvent];
  wheel: [PointerEvent];
  removed: [];
  /** Of the stage. `fitted` comes when all have heard of `resize`; `screens` when a screen came or went. */
  resize: [];
  fitted: [];
  fonts: [];
  screens: [];
  keydown: [KeyEvent];
  keypress: [KeyEvent];
  keyup: [KeyEvent];
  /** Of the page. */
  visibility: [];
  renewed: [];
  online: [];
  /** Of the stack of screens. */
  changed: [screen: GameNode];
  /** Of lists and panels. */
  select: [index: number];
  scroll: [];
  /** Of text fields. */
  input: [text: string];
  focus: [];
  blur: [];
  /** Of figures and films. */
  ready: [];
  missing: [];
  sound: [path: string];
  end: [];
  metadata: [];
  held: [];
  ended: [];
  failed: [];
}

type Name<Events> = keyof Events & string;
type Brought<Events, E extends keyof Events> = Extract<Events[E], unknown[]>;

/** Gets the arguments that it was registered with, then those of the event. */
type Handler<Events, E extends keyof Events, Bound extends unknown[]> = (
  ...args: [...Bound, ...Brought<Events, E>]
) => void;

// biome-ignore lint/suspicious/noExplicitAny: a handler declares the arguments that it was registered with
export type Method = (...args: any[]) => void;

/** Takes back the registration that returned it; harmless when the handler is gone already. */
export type Remove = () => void;

interface Entry {
  method: Method;
  owner: Owner;
  args: unknown[];
  once: boolean;
  gone: boolean;
}

/** Which emitters an owner listens to, so that its release finds them. */
const listeningTo = new WeakMap<Owner, Set<Pick<Emitter, 'offOwner'>>>();

onRelease((owner) => {
  const emitters = listeningTo.get(owner);
  listeningTo.delete(owner);
  for (const emitter of emitters ?? []) emitter.offOwner(owner);
});

/**
 * Events with owners. Handlers run in the order of their registration, within `emit`; a handler taken off during an
 * event no longer runs, and a handler that fails stops no other. The same event, owner and method again replaces the
 * registration and its arguments.
 */
export class Emitter<Events extends object = NodeEvents> {
  private handlers?: Map<string, Entry[]>;

  on<E extends Name<Events>, Bound extends unknown[]>(
    event: E,
    method: Handler<Events, E, Bound>,
    owner: Owner,
    ...args: Bound
  ): Remove {
    return this.add(event, { method, owner, args, once: false, gone: false });
  }

  once<E extends Name<Events>, Bound extends unknown[]>(
    event: E,
    method: Handler<Events, E, Bound>,
    owner: Owner,
    ...args: Bound
  ): Remove {
    return this.add(event, { method, owner, args, once: true, gone: false });
  }

  off(event: Name<Events>, method: Method, owner: Owner) {
    this.drop(event, (entry) => entry.owner === owner && entry.method === method);
  }

  offOwner(owner: Owner) {
    for (const event of [...(this.handlers?.keys() ?? [])])
      this.drop(event, (entry) => entry.owner === owner);
  }

  /** Ends all handlers of an event, or of every event. */
  offAll(event?: Name<Events>) {
    for (const name of event ? [event] : [...(this.handlers?.keys() ?? [])]) this.drop(name, () => true);
  }

  /** Whether any of these events has a handler now. */
  protected hearsAny(events: ReadonlySet<string>) {
    for (const event of this.handlers?.keys() ?? []) if (events.has(event)) return true;
    return false;
  }

  /** Calls each handler on its owner with its own arguments first, then those of the event. */
  emit<E extends Name<Events>>(event: E, ...payload: Partial<Brought<Events, E>>) {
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
    const gone = entries.filter(which);
    const left = entries.filter((entry) => !which(entry));
    if (left.length) this.handlers?.set(event, left);
    else this.handlers?.delete(event);
    for (const entry of gone) {
      entry.gone = true;
      // An owner that outlives this emitter shall not keep it in memory.
      if (!this.isHeardBy(entry.owner)) listeningTo.get(entry.owner)?.delete(this);
    }
  }

  private isHeardBy(owner: Owner) {
    for (const entries of this.handlers?.values() ?? [])
      if (entries.some((entry) => entry.owner === owner)) return true;
    return false;
  }
}
