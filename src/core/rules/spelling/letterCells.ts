/** The place of one character of a word. Blanks have none: they are gaps in the row. */
interface LetterCell {
  readonly right: string;
  /** Stands there from the start. */
  readonly isFixed: boolean;
  /** How many blanks come before it. */
  readonly blanks: number;
  /** Empty until something is typed. */
  typed: string;
  /** Its right character can be seen. */
  isShown: boolean;
}

/** The signs are those that the keyboard on the screen has. */
export const canBeTyped = (character: string, withSigns: boolean) =>
  (withSigns ? /^[a-z'\-.!?,]$/i : /^[a-z]$/i).test(character);

export function cellsOf(word: string, typesSigns: boolean): LetterCell[] {
  const cells: LetterCell[] = [];
  let blanks = 0;
  for (const right of word.trim()) {
    if (right === ' ') {
      blanks++;
      continue;
    }
    const isFixed = !canBeTyped(right, typesSigns);
    cells.push({ right, isFixed, blanks, typed: isFixed ? right : '', isShown: false });
    blanks = 0;
  }
  return cells;
}

export const CELL = { width: 59, height: 90 };
const GAP = 64;

/** Where the cells stand in a row that is shrunk when it gets too wide. */
export function rowOf(cells: readonly LetterCell[], widest: number) {
  let width = 0;
  const places = cells.map(({ blanks }) => {
    const x = width + blanks * GAP;
    width = x + CELL.width;
    return x;
  });
  return { places, width, scale: Math.min(1, widest / width) };
}
