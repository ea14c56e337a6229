/*
 * Spells words key by key and checks the cells, the cursor and what the typing led to. Each case
 * makes a SpelledWord from the rules of an exercise and an environment, then sends it a string of
 * keys through type(). The word keeps its state between calls, so several checks in a row follow
 * one player through giving up, filling the gaps and repeating.
 */
import { describe, expect, it } from 'vitest';
import { rowOf } from '../../../src/core/rules/spelling/letterCells';
import { InsertTypeEnum, SpelledWord } from '../../../src/core/rules/spelling/SpelledWord';
import { type SpellingExercise, spellingRules } from '../../../src/core/rules/spelling/spellingRules';

const spell = (
  text: string,
  exercise: SpellingExercise = 'battle',
  environment: 'web' | 'ios' | 'android' = 'web',
) => new SpelledWord(text, spellingRules(exercise, environment));

/** Types: "<" takes back, "{" and "}" move the cursor, "#" gives up. Tells what each character led to. */
function type(word: SpelledWord, keys: string) {
  const led: string[] = [];
  for (const key of keys) {
    if (key === '<') word.erase();
    else if (key === '{') word.move(-1);
    else if (key === '}') word.move(1);
    else if (key === '#') word.look();
    else led.push(word.write(key) ?? '');
  }
  // Letters that lead to nothing leave an empty text, which is dropped: "cat" gives just 'right',
  // not two blanks before it.
  return led.filter(Boolean).join(' ');
}

describe('a word in cells', () => {
  // At an empty cell "<" just steps back: after "ca" the first one leaves both letters and goes to
  // 1, the second takes the a and goes to 0. In the last cell the cursor stays, so a further
  // letter replaces the one there, as in "cuto". Spaces get no cell, while signs and digits stand
  // there from the start and are skipped.
  it.each([
    // The word, what is typed, what stands in the cells, where the cursor is, and what it led to.
    ['cat', 'cat', 'cat', 2, 'right'],
    ['cat', 'cattt', 'cat', 2, 'right'],
    ['cat', 'cuto', 'cuo', 2, ''],
    ['cat', 'ca<', 'ca?', 1, ''],
    ['cat', 'ca<<', 'c??', 0, ''],
    ['cat', 'ca<<<<', '???', 0, ''],
    ['cat', 'cut{a', 'cat', 1, 'right'],
    ['ice cream', 'icecream', 'icecream', 7, 'right'],
    ['ice cream', 'ice cream', 'icecream', 7, 'right'],
    ["o'clock", 'oclock', "o'clock", 6, 'right'],
    ["o'clock", "o'clock", "o'clock", 6, 'right'],
    ["o'clock", 'oc{{', "o'c????", 0, ''],
    ["o'clock", 'oc{}', "o'c????", 3, ''],
    ['Mr.', 'Mx', 'Mx.', 1, ''],
    ['(be) on', 'beon', '(be)on', 5, 'right'],
    ['2000', 'x', '2000', 0, 'right'],
    ['Apple', 'apple', 'apple', 4, ''],
  ])('takes for "%s" the keys %s', (text, keys, answer, cursor, led) => {
    const word = spell(text);
    expect([type(word, keys), word.answer, word.cursor]).toEqual([led, answer, cursor]);
  });

  // Whether capitals count depends on both: a boss asks for them on ios but not on android, a
  // battle on ios does not. In a boss the apostrophe has to be typed, but the digit 5 is still
  // given.
  it.each([
    ['battle', 'ios', 'Apple', 'apple', 'right'],
    ['boss', 'ios', 'Apple', 'apple', ''],
    ['boss', 'android', 'Apple', 'apple', 'right'],
    ['boss', 'web', "o'clock", 'oclock', ''],
    ['boss', 'web', "o'clock", "o'clock", 'right'],
    ['textbook', 'web', 'T-shirt', 'T-shirt', 'right'],
    ['boss', 'web', 'the 5 senses', 'thesenses', 'right'],
  ] as const)('is spelled in a %s on %s: %s as %s', (exercise, environment, text, keys, led) => {
    expect(type(spell(text, exercise, environment), keys)).toBe(led);
  });

  it('shows what was wrong, has it typed over, and then the whole word again', () => {
    const word = spell('cat');
    type(word, 'cut#');
    // Only the wrong letter is shown; the c and the t keep their cells, and the cursor goes to the
    // gap.
    expect(word.cells.map(({ typed, isShown }) => (isShown ? '*' : typed))).toEqual(['c', '*', 't']);
    expect([word.state, word.cursor]).toEqual([InsertTypeEnum.Look, 1]);
    expect(type(word, 'a')).toBe('repeat');
    expect([word.answer, word.cursor, word.state]).toEqual(['???', 0, InsertTypeEnum.Repeat]);
    // Who doesn't know it yet looks again.
    expect(type(word, 'co#at')).toBe('repeat');
    // Giving up during the repeat costs another round: "at" fills what "co" left open and the
    // cells are emptied again. It takes a whole word without a look to end with 'repeated'.
    expect(type(word, 'cat')).toBe('repeated');
  });

  // A refused letter leaves cell and cursor as they are. With "}r" the second gap is filled first,
  // and the cursor goes back to the one at 1. In the last row "or" already empties the cells, so
  // the "se" that ends the first "horse" must be passed over and not land in the new round.
  it.each([
    // What is typed after "hause" was given up: "h**se" is left of "horse".
    ['eee', 'h??se', 1, 'refused refused refused'],
    ['ho', 'ho?se', 2, 'refused'],
    ['}r', 'h?rse', 1, ''],
    ['horhorse', 'horse', 4, 'refused repeat repeated'],
    ['horsehorse', 'horse', 4, 'refused repeat repeated'],
  ])('refuses what is copied wrong, and goes on to the next gap: %s', (keys, answer, cursor, led) => {
    const word = spell('horse');
    type(word, 'hause#');
    expect([type(word, keys), word.answer, word.cursor]).toEqual([led, answer, cursor]);
  });

  // The whole word has to be there and be right but for case, else the result is -1. If several
  // letters qualify, the cursor chooses: in "MONDAY" those from 1 to 5 do, and moving from 5 to 4
  // changes the index with it.
  it.each([
    ['Monday', 'monday', 0],
    ['Monday', 'mondax', -1],
    ['Monday', 'monda', -1],
    ['Monday', 'MONDAY', 5],
    ['Monday', 'MONDAY{', 4],
    ['Monday', 'Monday', -1],
  ])('knows which letter of "%s" is right but for its case: %s', (text, keys, index) => {
    const word = spell(text);
    type(word, keys);
    expect(word.wrongCase).toBe(index);
  });

  // In a battle just the typed i can be gone to, not the empty cells or the given apostrophe. In a
  // boss the apostrophe is typed like a letter, so its cell is open too.
  it('lets the cursor be put on letters, or on any cell, but on no sign that stands there', () => {
    const cells = (exercise: SpellingExercise) => {
      const word = spell("it's", exercise);
      type(word, 'i');
      return word.cells.map((_, i) => word.canGoTo(i));
    };
    expect(cells('battle')).toEqual([true, false, false, false]);
    expect(cells('boss')).toEqual([true, true, true, true]);
  });

  it('can have a letter shown, which is then to be typed', () => {
    const word = spell('cat');
    type(word, 'cu');
    // Showing a letter empties its cell and takes the cursor from 2 back to 1. Unlike after giving
    // up, the word then ends with 'right' and needs no repeat.
    word.reveal(1);
    expect([word.answer, word.cursor, word.cells[1].isShown]).toEqual(['c??', 1, true]);
    expect(type(word, 'at')).toBe('right');
  });
});

// A cell takes 59 and a space 64 more: "ice cream" is 8 * 59 + 64 = 536 wide. Only a row wider
// than the limit is scaled, so 20 letters, 1180 wide, shrink at 1000 and keep their size at 1214.
it.each([
  ['cat', 1000, [0, 59, 118], 177, 1],
  ['ice cream', 1000, [0, 59, 118, 241, 300, 359, 418, 477], 536, 1],
  ['a'.repeat(16), 1000, undefined, 944, 1],
  ['a'.repeat(20), 1000, undefined, 1180, 1000 / 1180],
  ['a'.repeat(20), 1214, undefined, 1180, 1],
])('lays out "%s" in a row of %i', (text, widest, places, width, scale) => {
  const row = rowOf(spell(text).cells, widest);
  expect([row.width, row.scale]).toEqual([width, scale]);
  if (places) expect(row.places).toEqual(places);
});
