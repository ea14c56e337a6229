/** Finds things by keys of theirs. Where several have the same key, it leads to the one that came first. */
export class Lookup<Thing> {
  private readonly things = new Map<string, Thing>();

  constructor(private readonly keysOf: (thing: Thing) => string[]) {}

  find = (key: string) => this.things.get(key);

  add(thing: Thing) {
    for (const key of this.keysOf(thing)) if (!this.things.has(key)) this.things.set(key, thing);
  }

  /** Its keys have to be those with which it came. */
  remove(thing: Thing) {
    for (const key of this.keysOf(thing)) if (this.things.get(key) === thing) this.things.delete(key);
  }
}
