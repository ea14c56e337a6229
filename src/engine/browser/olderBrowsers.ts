// Children play on tablets that others have handed down. The build writes newer syntax in older words; functions that
// their browsers lack come from here. Those of the language are all that `lib` in tsconfig.json adds to ES2020, which the
// oldest browsers have: what is newer doesn't compile.

type List = unknown[];
type Test = (value: unknown, index: number, list: List) => unknown;

const fromEnd = (list: ArrayLike<unknown>, index: number) => (index < 0 ? list.length + index : index);

const at = {
  at(this: ArrayLike<unknown>, index = 0) {
    return this[fromEnd(this, Math.trunc(index))];
  },
};

/** Also for lists of bytes and other numbers. */
const ofLists = {
  ...at,
  findLast(this: List, test: Test) {
    return this[this.findLastIndex(test)];
  },
  findLastIndex(this: List, test: Test) {
    let index = this.length - 1;
    while (index >= 0 && !test(this[index], index, this)) index--;
    return index;
  },
  toReversed(this: List) {
    return this.slice().reverse();
  },
  toSorted(this: List, order?: (a: unknown, b: unknown) => number) {
    return this.slice().sort(order);
  },
  toSpliced(this: List, ...change: [number, number, ...unknown[]]) {
    const copy = this.slice();
    copy.splice(...change);
    return copy;
  },
  with(this: List, index: number, value: unknown) {
    const copy = this.slice();
    copy[fromEnd(this, index)] = value;
    return copy;
  },
};

const ofTexts = {
  ...at,
  replaceAll(this: string, part: string | RegExp, by: string) {
    if (typeof part !== 'string') return this.replace(part, by);
    return this.replace(new RegExp(part.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'g'), by);
  },
};

const hasOwn = (thing: object, name: PropertyKey) => !!Object.getOwnPropertyDescriptor(thing, name);

function canParse(address: string, base?: string) {
  try {
    return !!new URL(address, base);
  } catch {
    return false;
  }
}

/** What has which functions. */
export const BROUGHT: [object, object][] = [
  [Array.prototype, ofLists],
  [Object.getPrototypeOf(Uint8Array.prototype), ofLists],
  [String.prototype, ofTexts],
  [Object, { hasOwn }],
  [URL, { canParse }],
];

for (const [owner, functions] of BROUGHT)
  for (const [name, value] of Object.entries(functions))
    if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
