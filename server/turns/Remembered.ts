/** So many are remembered before any is forgotten. */
const MANY = 1000;

/** What is known of others by their name, as long as it makes a difference. */
export class Remembered<Name, Known extends object> {
  private readonly all = new Map<Name, Known>();
  private most = MANY;

  constructor(
    private readonly first: () => Known,
    /** It counts as much as nothing. */
    private readonly isOver: (known: Known) => boolean,
  ) {}

  of(name: Name) {
    if (this.all.size > this.most) this.forget();
    const known = this.all.get(name) ?? this.first();
    this.all.set(name, known);
    return known;
  }

  /** To look at each takes long: it is done each time that there are twice as many. */
  private forget() {
    for (const [name, known] of this.all) if (this.isOver(known)) this.all.delete(name);
    this.most = 2 * this.all.size + MANY;
  }
}
