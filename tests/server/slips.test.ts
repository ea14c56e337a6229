import { afterAll, expect, it, vi } from 'vitest';
import { plainSigns, readText } from '../../content/readText';
import { lessonFiles } from '../../content/words/lessonFiles';
import { newPlayer } from '../../server/player/Player';
import type { Place } from '../../server/rules/progress';

const lessons = lessonFiles();

/** What the server knows with lessons of this kind. */
async function serverWith(change: (text: string, file: string) => string) {
  vi.resetModules();
  vi.doMock('../../content/readText', () => ({
    plainSigns,
    readText: (file: string) => (lessons.includes(file) ? change(readText(file), file) : readText(file)),
  }));
  const { levelUnits } = await import('../../content/words/levels');
  const { levelsOf } = await import('../../server/rules/progress');
  const { unitKey } = await import('../../server/rules/unitNames');
  return {
    ...(await import('../../server/player/upToDate')),
    levelsOf,
    unitsOf: levelUnits,
    keysOf: (island: number, level: number) =>
      levelUnits(island, level).map((_, unit) => unitKey(island, level, unit + 1)),
  };
}

/** Everything by which the server keeps what players have reached, as it stands with lessons of this kind. */
async function kept(change: (text: string) => string) {
  const { UP_TO_DATE, levelsOf, unitsOf, keysOf } = await serverWith(change);
  const { words } = await import('../../content/words');
  const { wordBooks } = await import('../../content/words/books');
  const { chestKey } = await import('../../server/rules/bookChests');
  const { classes } = await import('../../server/rules/drills');
  const shelf = await import('../../server/rules/shelf');
  const levels = [1, 2, 3, 4, 5, 6].flatMap((island) =>
    levelsOf(island).map((level) => [island, level] as const),
  );
  const units = levels.flatMap((level) => unitsOf(...level));
  return {
    words: words.length,
    isPlayed: [...units, ...wordBooks.flatMap((book) => book.units.map((unit) => unit.words))].every(
      ({ length }) => length,
    ),
    keys: [
      UP_TO_DATE,
      levels.map((level) => keysOf(...level)),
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
      // Without its class no word can be played.
      .map((unit, i) => unit.replace(new RegExp('\\| [a-z]+\\. ', i % 9 ? '' : 'g'), '| '))
      .join(''),
  );
  expect(slipped.words).toBeLessThan(whole.words * 0.8);
  expect(slipped).toEqual({ ...whole, words: slipped.words });
});

const whole = await serverWith((text) => text);
const FIRST = lessons[0];
/** The first lesson with another heading of its third unit. */
const headed = (head: string) => (text: string) =>
  text
    .split(/^== /m)
    .map((unit, i) => (i ? (i === 3 ? head : '== ') + unit : unit))
    .join('');

it.each([
  ['a heading that is a note', headed('# ')],
  ['no heading', (text: string) => text.replace(/^== home\n/m, '')],
  ['a heading of other signs', headed('-- ')],
  ['a first word without bars', (text: string) => text.replace(/^hat .*/m, 'hat n. 帽子')],
  ['an empty file', () => ''],
])('takes nothing from who plays while a lesson has %s', async (_, spoil) => {
  const passed = (server: typeof whole, levels: number[]) =>
    Object.fromEntries(levels.flatMap((level) => server.keysOf(1, level)).map((key) => [key, [0, 7, 1]]));
  const before = { ...newPlayer('', 0), passes: passed(whole, whole.levelsOf(1).slice(0, 9)) };
  const player = {
    ...before,
    records: Object.fromEntries(
      Object.keys(before.passes).map((key) => [`${key}-0`, { times: 2, best: 30 }]),
    ),
    furthest: [1, 9] as Place,
  };
  const slipped = await serverWith((text, file) => (file === FIRST ? spoil(text) : text));
  const during = slipped.upToDate(structuredClone(player), whole.UP_TO_DATE);
  expect(during).toEqual(player);
  const played = { ...during, passes: { ...passed(slipped, [10]), ...during.passes } };
  const after = whole.upToDate(played, slipped.UP_TO_DATE);
  expect(after).toMatchObject(player);
});

it('opens no chest of a word book twice while a lesson has a slip', async () => {
  const load = async () => ({
    ...(await import('../../content/words/books')),
    ...(await import('../../server/rules/bookChests')),
    ...(await import('../../server/rules/shelf')),
  });
  await serverWith((text) => text);
  const { wordBooks, chestKey, keyOf, unitKey, SHARES } = await load();
  const player = newPlayer('', 0);
  for (const book of wordBooks) {
    player.bookChests[chestKey(book)] = [...SHARES];
    player.shelf.passes[keyOf(book)] = Object.fromEntries(book.units.map((_, i) => [unitKey(book, i), [0]]));
  }
  const slipped = await serverWith((text, file) => (file === FIRST ? headed('# ')(text) : text));
  const { bookChests } = slipped.upToDate(player, whole.UP_TO_DATE);
  const now = await load();
  const open = now.wordBooks.map((book) => bookChests[now.chestKey(book)]?.length);
  expect(open).toEqual(now.wordBooks.map(() => SHARES.length));
});

it('tells of a lesson that has lost its words, and not of all that used them', async () => {
  await serverWith((text, file) => (file === FIRST ? '' : text));
  const { allSlips } = await import('../../content/allSlips');
  expect(allSlips()).toEqual([{ file: FIRST, what: expect.stringContaining('has no words') }]);
});
