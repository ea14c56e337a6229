import { afterAll, expect, it, vi } from 'vitest';
import { plainSigns, readText } from '../../content/readText';
import { lessonFiles } from '../../content/words/lessonFiles';
import { newPlayer } from '../../server/player/Player';

const lessons = lessonFiles();

/** The server as it starts with lessons of this kind. */
async function serverWith(change: (text: string, file: string) => string) {
  vi.resetModules();
  vi.doMock('../../content/readText', () => ({
    plainSigns,
    readText: (file: string) => (lessons.includes(file) ? change(readText(file), file) : readText(file)),
  }));
  return {
    ...(await import('../../content/words')),
    ...(await import('../../content/words/books')),
    ...(await import('../../content/words/levels')),
    ...(await import('../../server/rules/bookChests')),
    ...(await import('../../server/rules/drills')),
    ...(await import('../../server/rules/passes')),
    ...(await import('../../server/rules/progress')),
    ...(await import('../../server/rules/shelf')),
  };
}

/** Everything by which the server knows what players have reached, as it stands with lessons of this kind. */
async function known(change: (text: string) => string) {
  const { words, wordBooks, classes, levelsOf, levelUnits, namesAt, namesIn } = await serverWith(change);
  const levels = [1, 2, 3, 4, 5, 6].flatMap((island) =>
    levelsOf(island).map((level) => [island, level] as const),
  );
  const units = levels.flatMap((level) => levelUnits(...level));
  return {
    words: words.length,
    isPlayed: [...units, ...wordBooks.flatMap((book) => book.units.map((unit) => unit.words))].every(
      ({ length }) => length,
    ),
    names: [
      levels.map((level) => levelUnits(...level).map((_, i) => namesAt(...level, i + 1))),
      wordBooks.map(({ units }) => units.map(namesIn)),
      classes.map(namesIn),
    ],
  };
}

afterAll(() => vi.doUnmock('../../content/readText'));

it('keeps all that players have reached while first words, and all words of a unit, have a slip', async () => {
  const whole = await known((text) => text);
  const slipped = await known((text) =>
    text
      .split(/^(?=== )/m)
      // Without its class no word can be played.
      .map((unit, i) => unit.replace(new RegExp('\\| [a-z]+\\. ', i % 9 ? '' : 'g'), '| '))
      .join(''),
  );
  expect(slipped.words).toBeLessThan(whole.words * 0.8);
  expect(slipped).toEqual({ ...whole, words: slipped.words });
});

const FIRST = lessons[0];

it('opens no chest of a word book twice while a lesson has lost a heading', async () => {
  const before = await serverWith((text) => text);
  const { shelf, bookChests } = newPlayer('', 0);
  for (const book of before.wordBooks) {
    const series = before.seriesOf(book);
    shelf.passes[series] ??= {};
    for (const unit of book.units) before.pass(shelf.passes[series], before.namesIn(unit), 0);
    for (const share of before.SHARES) before.openChest(book, shelf, bookChests, share);
  }
  const { wordBooks, trackOf, OPENED } = await serverWith((text, file) =>
    file === FIRST ? text.replace(/^== home\n/m, '') : text,
  );
  const flags = wordBooks.flatMap((book) => trackOf(book, shelf, bookChests).AwardList);
  expect(flags.filter(({ RecFlag }) => RecFlag !== OPENED)).toEqual([]);
});

it('tells of a lesson that has lost its words, and not of all that used them', async () => {
  await serverWith((text, file) => (file === FIRST ? '' : text));
  const { allSlips } = await import('../../content/allSlips');
  expect(allSlips()).toEqual([{ file: FIRST, what: expect.stringContaining('has no words') }]);
});
