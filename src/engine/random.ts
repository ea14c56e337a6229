let source: () => number = Math.random;

/** Tests put a source of their own here; without one, chance is real again. */
export function setRandom(next: () => number = Math.random) {
  source = next;
}

/** From 0 up to, but never, 1. */
export const random = () => source();

/** A whole number from `low` to `high`, both included. */
export const randomInt = (low: number, high: number) => low + Math.floor(source() * (high - low + 1));

/** Any thing of a list, each with equal chance. */
export const oneOf = <T>(list: readonly T[], chance = source) => list[Math.floor(chance() * list.length)];

/** The same things in a new list, in any order with equal chance. */
export function shuffle<T>(list: readonly T[], chance = source): T[] {
  const mixed = [...list];
  for (let i = mixed.length - 1; i > 0; i--) {
    const other = Math.floor(chance() * (i + 1));
    [mixed[i], mixed[other]] = [mixed[other], mixed[i]];
  }
  return mixed;
}
