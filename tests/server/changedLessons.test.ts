/*
 * Checks that what a child has learnt survives when the lesson files change, and comes back when
 * they change back. serverWith makes a server for a given list of files, and upToDate carries an
 * account over from the server that it was last used with. learner fills an account and seen takes
 * a picture of it to compare, while changes holds the alterations, drawn with repeatable numbers.
 * The later tests build small accounts for single cases: chests, a word with a digit, and moved
 * levels.
 */
import { expect, it } from 'vitest';
import { newPlayer, type Player } from '../../server/player/Player';
import { type Files, type Server, serverWith, today } from './otherLessons';

/** A child who has come far on the islands, was in the deep sea, and learns some books. */
function learner(server: Server) {
  // The levels passed below reach just as far as this: all of islands 1 and 2, and island 3 up to
  // level 26.
  const player: Player = { ...newPlayer('', 0), furthest: [3, 26], island: 3 };
  for (const island of [1, 2, 3])
    for (const level of server.levelsOf(island).filter((each) => island < 3 || each < 27))
      for (const [i] of server.levelUnits(island, level).entries()) {
        const names = server.namesAt(island, level, i + 1);
        for (const mode of [0, 7, 3, 1]) server.pass(player.passes, names, mode);
        // Differs between levels so that records given back to the wrong one are noticed: level 5
        // gets 3 times and a best of 500.
        const record = { times: 1 + (level % 3), best: 100 * level };
        Object.assign(player.records, { [`${names[0]}-1`]: record });
      }
  for (const level of [1, 2, 3]) server.pass(player.passes, server.keptAs(7, level, 1), 0);
  for (const [i, book] of server.wordBooks.slice(0, 3).entries()) {
    // The three books get 3, 4 and 5 units, so that mixing them up would show.
    for (let unit = 0; unit < 3 + i; unit++) server.passIn(player.shelf, book, unit, 0);
    for (const share of [20, 10]) server.openChest(book, player.shelf, player.bookChests, share);
  }
  return player;
}

/** All that a child sees of it. */
const seen = (server: Server, player: Player) => ({
  furthest: player.furthest,
  islands: [1, 2, 3, 4].map((island) =>
    server
      .levelsOf(island)
      .map((level) => [
        server.unitsOf(player.passes, island, level),
        server.levelUnits(island, level).map((_, i) => server.recordOf(player, island, level, i + 1, 1)),
      ]),
  ),
  books: server.wordBooks.map((book) => [
    server.progressIn(player.shelf, book),
    server.trackOf(book, player.shelf, player.bookChests),
  ]),
  words: server.knownWords(player.passes, 0),
});

/** The same numbers each time. */
function numbers(seed: number) {
  // Never zero for the seeds used here, as zero would stay zero in every step. Seed 1 starts at
  // 7920, and the first step gives 382306320.
  let state = seed * 7919 + 1;
  return (below: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % below;
  };
}

type Random = ReturnType<typeof numbers>;

/**
 * Cuts before each line that starts with == and keeps that mark, so joining the pieces gives the
 * same text again.
 */
const unitsIn = (text: string) => text.split(/^(?===)/m);

/** Changes one unit of a text. */
const inUnit = (change: (unit: string, random: Random) => string) => (text: string, random: Random) => {
  const units = unitsIn(text);
  // Leaves out the piece at 0, which is the head of the file, so the text needs at least two
  // pieces.
  const at = 1 + random(units.length - 1);
  return units.with(at, change(units[at], random)).join('');
};

const texts: ((text: string, random: Random) => string)[] = [
  // A unit moves to the end of its file.
  (text, random) => {
    const [head, ...units] = unitsIn(text);
    const at = random(units.length);
    // The added line break makes sure that the moved heading starts a line of its own, even if the
    // file did not end with one.
    return [head, ...units.toSpliced(at, 1), `\n${units[at]}`].join('');
  },
  inUnit((unit) => unit.replace(/^==.*\n/, '')),
  inUnit((unit) => unit.replace('|', '')),
  inUnit((unit, random) => `${unit.trimEnd()}\nnew${'abcdefgh'[random(8)]} | n. 新词${random(999)}\n\n`),
  // The last word comes first.
  inUnit((unit) => unit.replace(/(^==.*\n)([\s\S]*\n)(\S.* \| [\s\S]*)$/m, '$1$3\n$2')),
  () => '',
];

/**
 * Each change gives a new list and leaves the one it got alone, so today can be used again by
 * every test. The first four alter whole files, and the rest put each of the texts above to a file
 * drawn at random.
 */
const changes: ((files: Files, random: Random) => Files)[] = [
  (files, random) => {
    const at = random(files.length);
    const [folder, name, text] = files[at];
    return files.with(at, [folder, `Unit ${name}`, text]);
  },
  (files, random) => {
    const at = random(files.length);
    const [, name, text] = files[at];
    return files.with(at, [1 + random(6), name, text]);
  },
  (files, random) => files.toSpliced(random(files.length), 1),
  (files, random) => {
    const [folder, name, text] = files[random(files.length)];
    return [...files, [folder, `${name} copy.txt`, text]];
  },
  ...texts.map((change) => (files: Files, random: Random) => {
    const at = random(files.length);
    const [folder, name, text] = files[at];
    return files.with(at, [folder, name, change(text, random)]);
  }),
];

it.each([1, 2, 3, 4])('gives all back when lessons were changed and that is undone (%i)', async (seed) => {
  const random = numbers(seed);
  const server = await serverWith(today);
  const player = learner(server);
  const before = seen(server, player);
  let files = today;
  // Every fourth change is certain and the others come with a chance of one in three. Seed 1 is
  // sure to make changes 1, 5 and 9, and the four seeds together cover all ten.
  for (const [i, change] of changes.entries())
    if (i % 4 === seed % 4 || !random(3)) files = change(files, random);
  const changed = await serverWith(files);
  const during = changed.upToDate(player, server.UP_TO_DATE);
  // Without a visible difference here, getting everything back below would prove nothing.
  expect(seen(changed, during)).not.toEqual(before);
  // Nobody reckons rankings anew when lessons have changed.
  expect(seen(changed, during).words).toEqual(before.words);
  expect(seen(server, server.upToDate(during, changed.UP_TO_DATE))).toEqual(before);
});

it.each([1, 7])('pays for each word of a series once, whatever lessons do meanwhile (%i)', async (seed) => {
  const random = numbers(seed);
  const player = newPlayer('', 0);
  const learnt = new Set<string>();
  let [files, paid] = [today, 0];
  for (const part of [0.2, 0.4, 0.6, 0.8, 1]) {
    const server = await serverWith(files);
    const series = server.wordBooks.filter(
      ({ type, edition }) => type === 'primaryschool' && edition === '词屿主题',
    );
    player.shelf.own = series.map(server.keyOf);
    // Counts units over the whole series and uses them up book by book: 12 units with books of 10
    // mean all of the first and 2 of the second.
    let left = Math.ceil(part * series.flatMap(({ units }) => units).length);
    for (const book of series) {
      const units = book.units.slice(0, left);
      left -= units.length;
      for (const unit of units.keys()) server.passIn(player.shelf, book, unit, 0);
      // A set, so a word that stands in several books or is learnt again after a change counts
      // once.
      for (const { word } of units.flatMap(({ words }) => words)) learnt.add(word);
      for (const { Num, RecFlag } of server.trackOf(book, player.shelf, player.bookChests).AwardList) {
        // Two of three chests that could be opened are left for later, so some are opened only
        // after lessons have changed. In the last part all of them are taken.
        if (RecFlag !== server.REACHED || (part < 1 && random(3))) continue;
        server.openChest(book, player.shelf, player.bookChests, Num);
        // Reckons a chest in words: with 200 words and 10 shares it is worth 20.
        paid += server.sizeOf(book) / server.SHARES.length;
      }
    }
    files = changes[random(changes.length)](files, random);
  }
  // A chest is paid whole, so the last one of each book may be off by half.
  expect(Math.abs(paid / learnt.size - 1)).toBeLessThan(0.05);
});

it('lets no old chest pay again for words that are missing when accounts come over, and back later', async () => {
  // Eight endings with two words each give 16 made-up words, from zab to zon.
  const own = [...'bdfgklmn'].map((end) => `za${end} | n. 一\nzo${end} | n. 二\n`).join('');
  const server = await serverWith([...today, [1, '0-own.txt', `== animals\n${own}`]]);
  const [book] = server.wordBooks;
  const [key, units] = [server.keyOf(book), book.units.map(server.namesIn)];
  // An account in form 1, with the first two units passed and the chests 10 and 20 opened. The
  // chests are kept under the book's key together with its number of words.
  const kept = {
    ...newPlayer('', 0),
    shelf: { own: [key], passes: { [key]: { [units[0][0]]: [0], [units[1][0]]: [0] } } },
    bookChests: { [`${key} ${units.flat().length}`]: [10, 20] },
  };
  const without = await serverWith(today);
  // Comes over on a server that lacks the words, so the old chests must be carried along for a
  // book that looks different there.
  const during = without.upToDate(kept, { form: 1 });
  const { shelf, bookChests } = server.upToDate(during, without.UP_TO_DATE);
  const flags = server.trackOf(book, shelf, bookChests).AwardList.map(({ RecFlag }) => RecFlag);
  // The two chests opened before are still marked as taken, and no other has become open to claim.
  expect(flags).toEqual([2, 2, 0, 0, 0, 0, 0, 0, 0, 0]);
});

it('keeps a unit passed whose first word has a slip that begins with a digit', async () => {
  const words = ['3D | adj. 立体的', ...[...'bdfg'].map((end) => `zo${end} | n. 词`)].join('\n');
  const { keptAs, pass, passedAt } = await serverWith([[1, 'own.txt', `== animals\n${words}\n`], ...today]);
  const passes = {};
  for (let level = 1; level < 25; level++)
    for (let unit = 1; unit <= passedAt(passes, 1, level).length; unit++)
      pass(passes, keptAs(1, level, unit), 0);
  // The lists hold what was passed for each unit, so an empty one would be a unit that lost its
  // pass.
  expect([1, 23].flatMap((level) => passedAt(passes, 1, level))).not.toContainEqual([]);
});

it('leads on behind levels that were won when other lessons come before them', async () => {
  const before = await serverWith(today);
  const player: Player = { ...newPlayer('', 0), furthest: [1, 7] };
  const learn = (server: Server, level: number) => {
    for (const names of server.unitNames(1, level)) server.pass(player.passes, names, 0, 7, 3, 1);
  };
  for (let level = 1; level <= 7; level++) learn(before, level);
  const last = today.findLastIndex(([folder]) => folder === 1);
  // The text stays the same and only the name changes, which is to bring the last lessons of the
  // folder to the front.
  const after = await serverWith(today.with(last, [1, '0.txt', today[last][2]]));
  const isWon = (level: number) => after.isLevelPassed(player.passes, 1, level);
  // Fills just the gaps that the new order has opened among the first nine levels, and leaves
  // alone what is won already.
  for (let level = 1; level <= 9; level++) if (!isWon(level)) learn(after, level);
  const [, level] = after.reached({ ...player, furthest: [1, 9] });
  // Levels won earlier now lie behind level 9, and the child is led to the last one before the
  // next gap.
  expect([level > 9, isWon(level), isWon(level + 1)]).toEqual([true, true, false]);
  // The passes gained on the other server are in the same account, yet with the old order the
  // child stands where they stood.
  expect(before.reached(player)).toEqual([1, 7]);
});
