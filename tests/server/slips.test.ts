/*
 * Damages copies of today's lesson files and checks that players lose nothing and that slips are
 * reported where they are. Progress is first made on a server with whole files, then the same
 * player records are read by a server built from damaged ones. These records are the only link
 * between the two servers, so whatever they hold has to make sense without the words that went
 * missing.
 */
import { expect, it } from 'vitest';
import { newPlayer } from '../../server/player/Player';
import { type Files, serverWith, today } from './otherLessons';

const changed = (files: Files, change: (text: string) => string): Files =>
  files.map(([folder, name, text]) => [folder, name, change(text)]);

it('keeps all that players have reached while first words, and all words of a unit, have a slip', async () => {
  const whole = await serverWith(today);
  const { passes, shelf } = newPlayer('', 0);
  for (const unit of whole.lessonUnits) whole.pass(passes, whole.namesIn(unit), 0);
  for (const book of whole.wordBooks)
    for (const unit of book.units.keys()) whole.passIn(shelf, book, unit, 0);
  // Each file is cut before its "=== " headings, which stay with their units. Units 0, 9, 18 and
  // so on lose the class of all their words, the others only that of their first, as when "| n. "
  // becomes "| ".
  const slipped = await serverWith(
    changed(today, (text) =>
      text
        .split(/^(?=== )/m)
        // Without its class no word can be played.
        .map((unit, i) => unit.replace(new RegExp('\\| [a-z]+\\. ', i % 9 ? '' : 'g'), '| '))
        .join(''),
    ),
  );
  const taught = slipped.lessonUnits.flatMap(({ words }) => words);
  // Makes sure that the damage is real: over a fifth of the words must be gone, or the test would
  // prove little.
  expect(taught.length).toBeLessThan(whole.words.length * 0.8);
  expect(new Set(taught).size).toBe(taught.length);
  const passed = [
    ...slipped.lessonUnits.map((unit) => slipped.passedOf(passes, slipped.namesIn(unit))),
    ...slipped.wordBooks.flatMap((book) => book.units.map((_, i) => slipped.passedIn(shelf, book, i))),
  ];
  // The 0 is the time handed to pass and passIn above. A unit that no longer counted as passed
  // would add another value to the set.
  expect(new Set(passed.map(String))).toEqual(new Set(['0']));
});

const [first, ...others] = today;

it('opens no chest of a word book twice while a lesson has lost a heading', async () => {
  const before = await serverWith(today);
  const { shelf, bookChests } = newPlayer('', 0);
  for (const book of before.wordBooks) {
    // Units are passed before the chests are opened, since the chests reward that progress.
    for (const unit of book.units.keys()) before.passIn(shelf, book, unit, 0);
    for (const share of before.SHARES) before.openChest(book, shelf, bookChests, share);
  }
  // Only the line "== home" goes. A unit heading with three signs does not match, because the
  // pattern is tied to the start of the line.
  const { wordBooks, trackOf, OPENED } = await serverWith([
    ...changed([first], (text) => text.replace(/^== home\n/m, '')),
    ...others,
  ]);
  const flags = wordBooks.flatMap((book) => trackOf(book, shelf, bookChests).AwardList);
  expect(flags.filter(({ RecFlag }) => RecFlag !== OPENED)).toEqual([]);
});

it('tells of a lesson that has lost its words, and not of all that used them', async () => {
  await serverWith([...changed([first], () => ''), ...others]);
  // Imported after the server was built, since an import at the top of the file would run before
  // the lessons are changed.
  const { allSlips } = await import('../../content/allSlips');
  expect(allSlips()).toEqual([
    {
      file: `${first[0]}/${first[1]}`,
      fault: expect.arrayContaining([expect.stringContaining('has no words')]),
    },
  ]);
});
