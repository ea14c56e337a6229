interface Entry {
  id: number;
  value: number;
}

const byValue = (a: Entry, b: Entry) => b.value - a.value || a.id - b.id;

/** Accounts by a number, the highest first. Every place in it is found without looking at all of them. */
export class Ranking {
  private readonly entries: Entry[];

  constructor(entries: Entry[]) {
    this.entries = entries.sort(byValue);
  }

  /** How many are ahead of somebody with this number. */
  ahead(entry: Entry) {
    let [first, end] = [0, this.entries.length];
    while (first < end) {
      const middle = (first + end) >> 1;
      if (byValue(this.entries[middle], entry) < 0) first = middle + 1;
      else end = middle;
    }
    return first;
  }

  /** How many have a higher number. */
  above = (value: number) => this.ahead({ id: Number.NEGATIVE_INFINITY, value });

  first = (count: number) => this.entries.slice(0, count).map(({ id }) => id);

  add(entry: Entry) {
    this.entries.splice(this.ahead(entry), 0, entry);
  }

  remove(entry: Entry) {
    this.entries.splice(this.ahead(entry), 1);
  }
}
