import type { Player } from '../player/Player';

/** Fields to which play adds for years. Their entries are put, replaced and taken away, but never changed. */
const growing: ReadonlySet<string> = new Set<keyof Player>([
  'passes',
  'records',
  'drills',
  'mistakes',
  'review',
  'collection',
  'diary',
  'shelf',
  'talks',
]);

export const isGrowing = (field: string) => growing.has(field);

type Entries = Record<string, unknown>;

/** Entries that are kept together. */
interface Piece {
  names: Set<string>;
  /** None when it has to be written anew, and `AS_READ` as long as nothing was put into it or taken out. */
  text?: string;
}

/** What is longer goes on in the next piece. So each fits into a page of the database. */
const FULL = 3000;

/** Stands for the text of what nobody has touched since. */
export const AS_READ = '';

const known = new WeakMap<object, GrowingField>();

/** Whoever has an entry in hand can't change it unnoticed. */
export function freeze(value: unknown) {
  if (typeof value !== 'object' || !value) return;
  Object.freeze(value);
  for (const each of Object.values(value)) freeze(each);
}

/**
 * A growing field in pieces, which notes by itself what is touched: after years of play, an answer costs no more than for a
 * newcomer. To all others it is a plain object, though one that can't be cloned.
 */
export class GrowingField {
  readonly entries: Entries;

  private constructor(
    private readonly record: object,
    private readonly all: Entries,
    private readonly pieces: Piece[],
  ) {
    freeze(Object.values(all));
    // Assignments end here, too.
    this.entries = new Proxy(all, {
      defineProperty: (_, name: string, property) => {
        freeze(property.value);
        this.touch(name).add(name);
        return Reflect.defineProperty(all, name, property);
      },
      deleteProperty: (_, name: string) => {
        this.touch(name).delete(name);
        return Reflect.deleteProperty(all, name);
      },
    });
    known.set(this.entries, this);
  }

  /** As it was kept. */
  static read(record: object, texts: string[]) {
    const read: Entries[] = texts.map((text) => JSON.parse(text));
    const pieces = read.map((entries) => ({ names: new Set(Object.keys(entries)), text: AS_READ }));
    return new GrowingField(record, Object.assign({}, ...read), pieces);
  }

  /** What a record has there: its own field, or what somebody has put in place of it. */
  static of(record: object, entries: Entries) {
    const field = known.get(entries);
    if (field?.record === record) return field;
    const names = new Set(Object.keys(entries));
    const own = new GrowingField(record, { ...entries }, [{ names }]);
    if (!field) Object.freeze(entries);
    return own;
  }

  /** The text of each piece. */
  texts() {
    const last = this.pieces[this.pieces.length - 1];
    if (this.textOf(last).length > FULL) this.pieces.splice(-1, 1, ...this.cut(last));
    return this.pieces.map((piece) => this.textOf(piece));
  }

  private textOf(piece: Piece) {
    piece.text ??= JSON.stringify(
      Object.fromEntries(Array.from(piece.names, (name) => [name, this.all[name]])),
    );
    return piece.text;
  }

  private cut({ names }: Piece) {
    const pieces: Piece[] = [];
    let length = FULL;
    for (const name of names) {
      const more = JSON.stringify({ [name]: this.all[name] }).length;
      length += more;
      if (length > FULL) {
        pieces.push({ names: new Set() });
        length = more;
      }
      pieces[pieces.length - 1].names.add(name);
    }
    return pieces;
  }

  /** The names in the piece of this one. A new one comes last, as in every object. */
  private touch(name: string) {
    const piece = this.pieces.find(({ names }) => names.has(name)) ?? this.pieces[this.pieces.length - 1];
    piece.text = undefined;
    return piece.names;
  }
}
