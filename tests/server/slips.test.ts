import { afterAll, expect, it, vi } from 'vitest';
import { readText } from '../../content/readText';
import { lessonFiles } from '../../content/words/lessonFiles';

const lessons = lessonFiles();

/** Everything by which the server keeps what players have reached, as it stands with lessons of this kind. */
async function kept(change: (text: string) => string) {
  vi.resetModules();
  vi.doMock('../../content/readText', () => ({
    readText: (file: string) => (lessons.includes(file) ? change(readText(file)) : readText(file)),
  }));
  const { words } = await import('../../content/words');
  const { wordBooks } = await import('../../content/words/books');
  const { levelUnits } = await import('../../content/words/levels');
  const { UP_TO_DATE } = await import('../../server/player/upToDate');
  const { chestKey } = await import('../../server/rules/bookChests');
  const { classes } = await import('../../server/rules/drills');
  const { levelsOf } = await import('../../server/rules/progress');
  const shelf = await import('../../server/rules/shelf');
  const { unitKey } = await import('../../server/rules/unitNames');
  const islands = [1, 2, 3, 4, 5, 6].flatMap((island) => levelsOf(island).map((level) => [island, level]));
  const units = islands.map(([island, level]) => levelUnits(island, level));
  return {
    words: words.length,
    isPlayed: [...units.flat(), ...wordBooks.flatMap((book) => book.units.map((unit) => unit.words))].every(
      ({ length }) => length,
    ),
    keys: [
      UP_TO_DATE,
      islands.map(([island, level], i) => units[i].map((_, unit) => unitKey(island, level, unit + 1))),
      wordBooks.map((book) => [chestKey(book), book.units.map((_, unit) => shelf.unitKey(book, unit))]),
      classes.map(({ key }) => key),
    ],
  };
}

afterAll(() => vi.doUnmock('../../content/readText'));

it('keeps all that players have reached while first words, and all words of a unit, have a slip', async () => {
  const whole = await kept((text) => text);
  const slipped = await kept((text) =>
    text
      .split(/^(?=== )/m)
      .map((unit, i) => (i % 9 ? unit.replace('|', '｜') : unit.replaceAll('|', '｜')))
      .join(''),
  );
  expect(slipped.words).toBeLessThan(whole.words * 0.8);
  expect(slipped).toEqual({ ...whole, words: slipped.words });
});
