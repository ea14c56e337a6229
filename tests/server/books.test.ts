/*
 * Tests word books from the tables they are built from to the requests that study them. Most tests
 * start a server through reader, send Classification requests and compare the unpacked answers;
 * others call the shelf, chest and upgrade rules directly on a player made by hand. Progress is
 * kept under the words of a unit rather than its place, and many tests rest on this when units
 * move, books grow or a page sends an old address. In the chest flags 0 means not reached, 1 ready
 * and 2 opened.
 */
import { inflateSync } from 'node:zlib';
import { afterEach, expect, test, vi } from 'vitest';
import { words } from '../../content/words';
import { type BookUnit, type WordBook, wordBooks } from '../../content/words/books';
import { handlers } from '../../server/areas';
import { newPlayer, type Player } from '../../server/player/Player';
import { upToDate } from '../../server/player/upToDate';
import { trackOf } from '../../server/rules/bookChests';
import { namesIn } from '../../server/rules/passes';
import { addBook, booksOn, keyOf, type Shelf, sizeOf } from '../../server/rules/shelf';
import { Client, closeAll, type Frame, serveWith } from './client';

afterEach(closeAll);

test('every edition teaches each word once, in units of words that belong together', () => {
  const all = words.map(({ word }) => word).sort();
  for (const edition of ['词屿分级', '词屿主题']) {
    // The books whose grade ends in 总词表 are left out, since they list words of other books again
    // and would break the count of one.
    const books = wordBooks.filter((book) => book.edition === edition && !book.grade.endsWith('总词表'));
    const units = books.flatMap((book) => book.units.map((unit) => unit.words));
    // Comparing sorted lists with their duplicates finds a word that is missing as well as one
    // that is taught twice.
    expect(units.flatMap((unit) => unit.map(({ word }) => word)).sort()).toEqual(all);
    for (const unit of units) {
      expect(new Set(unit.map(({ group }) => group)).size).toBe(1);
      expect(unit.length, unit.map(({ word }) => word).join()).toBeGreaterThanOrEqual(8);
      expect(unit.length, unit.map(({ word }) => word).join()).toBeLessThanOrEqual(12);
    }
  }
});

/**
 * Starts a server with one player and logs in. The clock is optional, so tests about time can pass
 * their own.
 */
async function reader(now?: () => number, player: Partial<Player> = {}) {
  const { client, MemberToken } = await Client.play(await serveWith({ player }, { now }), 'player');
  const ask = async (path: string, fields = {}): Promise<Frame> => {
    const { Data, Compress, ...rest } = await client.ask(`Classification.${path}`, fields);
    // A compressed answer is base64 around deflated JSON. Data is unpacked here, while fields
    // beside it such as PassFlag and Code stay at the top of the frame.
    return { ...rest, Data: Compress ? JSON.parse(`${inflateSync(Buffer.from(Data, 'base64'))}`) : Data };
  };
  return { ask, client, MemberToken };
}

const book = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上' };

test('a book is found, added, learnt and put away', async () => {
  const { ask } = await reader();
  const [{ TypeName }] = (await ask('List')).Data;
  const [{ Name: BookName }] = (await ask('SchoolBookAll', { TypeName })).Data;
  const [{ Name: Grade, Num }] = (await ask('SchoolGrade', { TypeName, BookName })).Data;
  expect({ TypeName, BookName, Grade }).toEqual(book);
  expect((await ask('GetBookWordsCompress', book)).Data).toHaveLength(Num);

  // The search names no stage.
  await ask('BookAdd', { ...book, TypeName: 'all' });
  // The same book again, now with its real stage. The shelf below lists it once, so both requests
  // mean one book.
  await ask('BookAdd', book);
  const other = { ...book, Grade: '一年级下' };
  // Making a book current also puts it on the shelf, without a BookAdd, and ahead of the other
  // one.
  await ask('SetCurrentLearn', other);
  const own = (await ask('BookStatusAllCompress')).Data;
  expect(own).toMatchObject([
    { ...other, is_current: 1 },
    { ...book, is_current: 0, StudyWordNum: 0, TotalWordNum: Num },
  ]);
  expect((await ask('GetCurrentLearn')).Data).toMatchObject({ ...other, Study: 0 });
  await ask('BookDel', other);
  // Putting away the current book leaves none current; the remaining book doesn't take its place.
  expect((await ask('GetCurrentLearn')).Data).toBeUndefined();
  expect((await ask('BookAdd', { ...book, Grade: '十年级' })).Code).toBe(500);
});

/**
 * The first unit of the second book plays the part of a unit that has moved there, while the
 * player has added only the first book.
 */
const moved = wordBooks[1].units[0];
const set = { series: book.BookName, mode: 0, words: moved.words.map(({ word }) => word), startedAt: 0 };

test.each<[string, Partial<Player>, Shelf['passes']]>([
  ['learnt', {}, { [book.BookName]: { [namesIn(moved).join('|')]: '0' } }],
  ['half answered', { bookSets: [{ ...set, answers: [[set.words[0], true]] }] }, {}],
])(
  'a grade to which a unit has moved that was %s stands beside the added ones until it is put away',
  async (_what, player, passes) => {
    // Only the first book is owned. The second appears because of a pass or a half-answered set
    // for one of its units.
    const { ask } = await reader(undefined, { ...player, shelf: { own: [keyOf(wordBooks[0])], passes } });
    const grades = async () => (await ask('BookStatusAllCompress')).Data.map(({ Grade }: Frame) => Grade);
    expect(await grades()).toEqual(['一年级上', '一年级下']);
    const next = { ...book, Grade: '一年级下' };
    // Putting the book away must hide it although the progress that brought it up may remain.
    // Adding it again has to undo that.
    await ask('BookDel', next);
    expect(await grades()).toEqual(['一年级上']);
    await ask('BookAdd', next);
    expect(await grades()).toContain('一年级下');
  },
);

test('a book that is added while it only stands there for a half-answered unit stays', () => {
  const player = newPlayer('', 0);
  player.bookSets = [{ ...set, answers: [[set.words[0], true]] }];
  addBook(player, wordBooks[1]);
  // With the half-answered set gone, nothing but the addition itself keeps the book on the shelf.
  // An addBook that took the book for already there would leave the shelf empty.
  player.bookSets = [];
  expect(booksOn(player)).toEqual([wordBooks[1]]);
});

test('the words of a book are put together and packed once, however often they are asked for', async () => {
  const { client } = await reader();
  const path = 'Classification.GetBookWordsCompress';
  // The spy still runs the real handler and only counts. It sees the calls because the server runs
  // in the same process and uses this handlers object.
  const pack = vi.spyOn(handlers, path);
  const first = await client.ask(path, { ...book, Grade: '三年级上' });
  expect(first.Data).toBeTruthy();
  // The client is asked directly, not through ask, so the packed text itself is compared. One call
  // for two requests shows that the second was answered without the handler.
  expect((await client.ask(path, { ...book, Grade: '三年级上' })).Data).toBe(first.Data);
  expect(pack).toHaveBeenCalledOnce();
});

const [{ name: Unit, words: unitWords }] = wordBooks[0].units;
const texts = unitWords.map(({ word }) => word);
const unit = { ...book, Unit };
const [STUDY, COMPOSE, DICTATION, READING] = [0, 1, 2, 4];

test('a unit is learnt word by word, goes on where it was left, and pays once for each mode', async () => {
  const { ask, client } = await reader();
  // WordFlag 0 is a right answer and 1 a wrong one.
  const submit = (GameMode: number, Word: string, WordFlag = 0) =>
    ask('GameSubmit', { ...unit, GameMode, Word, WordFlag });
  const status = async (GameMode: number) => (await ask('UnitStatus', { ...unit, GameMode })).Data;
  const first = async () => (await ask('UnitListStatusCompress', book)).Data[0];

  // Data holds the unit's words as a JSON text of its own, so it is parsed apart from the other
  // fields.
  const { Data, ...fresh } = await status(STUDY);
  expect(JSON.parse(Data)).toMatchObject(texts.map((Word) => ({ Word })));
  expect(fresh).toMatchObject({ ...unit, Idx: 0, RightWords: '' });
  // PassFlag stays away until the last word of the unit is answered; then it is 1 for passed or 2
  // for not passed.
  for (const word of texts.slice(0, 3)) expect((await submit(STUDY, word)).PassFlag).toBeUndefined();
  expect(await status(STUDY)).toMatchObject({ Idx: 3, RightWords: texts.slice(0, 3).join() });
  expect(await first()).toMatchObject({ studywordnum: 3, score: 0 });

  const end = async (mode: number, flag = 0) => {
    let last: Frame = {};
    for (const word of texts) last = await submit(mode, word, flag);
    return last;
  };
  // The words answered before don't count twice.
  expect(await end(STUDY)).toMatchObject({ PassFlag: 1, Data: { Exp: 36, Stone: 300 } });
  // The second round passes again without a reward, and the dictation with all words wrong fails.
  // The total of 300 stones in the last push, the same as after the first round, shows that
  // neither paid.
  expect(await end(STUDY)).toMatchObject({ PassFlag: 1, Data: {} });
  expect(await end(DICTATION, 1)).toMatchObject({ PassFlag: 2, Data: {} });
  expect(client.pushed('Money.Change').at(-1)?.Data.TotalStone).toBe(300);
  expect(await first()).toMatchObject({ GameModes: '0', score: 1, studywordnum: texts.length });
  // A word that doesn't belong to the unit is refused.
  expect((await submit(STUDY, 'elephant')).Code).toBe(500);

  // Every word of the unit is due once by tomorrow, though it was answered in several rounds and
  // modes.
  const due = await client.ask('Memo.GetMemoPlanCompress', { SourceType: 1, Tomorrow: 1 });
  expect(JSON.parse(`${inflateSync(Buffer.from(due.Data, 'base64'))}`)).toHaveLength(texts.length);
  expect((await client.ask('Memo.TodayProgress')).Data).toMatchObject({ ClassificationNeed: 0, GameNeed: 0 });
});

test('only the time at the words counts, not the hours until a unit is gone on with or played again', async () => {
  let now = Date.now();
  const { ask } = await reader(() => now);
  const submit = async (Word: string) => {
    now += 1000;
    return ask('GameSubmit', { ...unit, GameMode: STUDY, Word, WordFlag: 0 });
  };
  // The first round stops after three words and goes on an hour later; the second plays the unit
  // again in one go. An hour also passes before each opening.
  for (const halves of [[texts.slice(0, 3), texts.slice(3)], [texts]]) {
    let last: Frame = {};
    for (const half of halves) {
      now += 3_600_000;
      await ask('UnitStatus', { ...unit, GameMode: STUDY });
      for (const word of half) last = await submit(word);
    }
    // One second for each word and nothing of the hours between, in both rounds.
    expect(last).toMatchObject({ PassFlag: 1, CostTime: 1000 * texts.length });
  }
});

test('units that were begun together take as long as one after the other', async () => {
  let now = Date.now();
  const { ask } = await reader(() => now);
  const { Data } = await ask('GetBookWordsCompress', book);
  const units: string[] = [...new Set<string>(Data.map(({ Unit }: Frame) => Unit))].slice(0, 3);
  const wordsOf = (Unit: string) => Data.filter((word: Frame) => word.Unit === Unit);
  const study = async (Unit: string, Words: Frame[]) => {
    let last: Frame = {};
    for (const { Word } of Words)
      last = await ask('GameSubmit', { ...book, Unit, GameMode: STUDY, Word, WordFlag: 0 });
    return last.PassFlag;
  };
  // Each unit gets its first word at the same moment, so all three are open before the clock
  // moves.
  for (const Unit of units) await study(Unit, wordsOf(Unit).slice(0, 1));
  now += 7000;
  const passed = [];
  for (const Unit of units) passed.push(await study(Unit, wordsOf(Unit).slice(1)));
  // The seven seconds are enough for one unit. The first one finished uses them up, and the other
  // two end with 2 although all their words were right.
  expect(passed).toEqual([1, 2, 2]);
});

test('who studies a unit sees each word until they know it, and passes however many they missed', async () => {
  const { ask } = await reader();
  const study = async (Word: string, WordFlag: number) =>
    (await ask('GameSubmit', { ...unit, GameMode: STUDY, Word, WordFlag })).PassFlag;
  // The words are answered backwards, and the unit's last word is held back to end it.
  const [last, ...others] = [...texts].reverse();
  await study(others[0], 0);
  for (const word of others.slice(1)) for (const flag of [1, 0]) await study(word, flag);
  const { Data } = await ask('UnitStatus', { ...unit, GameMode: STUDY });
  // Words that were missed first and known later count as done in Idx, but RightWords names just
  // the one that was right at once.
  expect(Data).toMatchObject({ Idx: others.length, RightWords: others[0] });
  // Missing the final word doesn't end the unit; knowing it afterwards does, and it passes in
  // spite of all the misses.
  expect([await study(last, 1), await study(last, 0)]).toEqual([undefined, 1]);
});

test('words of a book are read aloud until they are good enough', async () => {
  // The unit starts as already composed, so that the list of modes at the end shows reading being
  // added to it and not replacing it.
  const passes = { [book.BookName]: { [texts.join('|')]: `${COMPOSE}` } };
  const { ask } = await reader(undefined, { shelf: { own: [], passes } });
  const read = (Word: string, Score: number) =>
    ask('SoundScoreCommit', { ...unit, Word, Score, AudioData: '{}' });
  // A score of 30 isn't enough and doesn't move on: the first good reading below still gives
  // LastIndex 1.
  expect(await read(texts[0], 30)).toMatchObject({ Result: 0 });
  for (const [i, word] of texts.entries()) {
    // The prize and the PassFlag are expected with the last word alone.
    const isLast = i === texts.length - 1;
    expect(await read(word, 90)).toMatchObject({
      Result: 1,
      LastIndex: i + 1,
      LastTotal: texts.length,
      ...(isLast && { PassFlag: 1, Prize: { Stone: 300 } }),
    });
  }
  expect((await ask('UnitListStatusCompress', book)).Data[0].GameModes).toBe(`${COMPOSE},${READING}`);
});

const primary = wordBooks.filter(({ type, grade }) => type === 'primaryschool' && /[上下]$/.test(grade));

test.each(primary.map((each) => [each.edition, each.grade, each] as const))(
  'who has learnt %s %s has reached all its chests, and none of another book',
  (_edition, _grade, learnt) => {
    // Marks every unit as studied, under its joined names, the form in which the shelf keeps
    // passes.
    const passes = Object.fromEntries(learnt.units.map((unit) => [namesIn(unit).join('|'), `${STUDY}`]));
    const shelf = { own: [], passes: { [learnt.edition]: passes } };
    const flags = (of: WordBook) =>
      trackOf(of, shelf, {})
        .AwardList.map(({ RecFlag }) => RecFlag)
        .join('');
    // The remainder wraps round, so the last book is compared with the first.
    const next = primary[(primary.indexOf(learnt) + 1) % primary.length];
    expect([flags(learnt), flags(next)]).toEqual(['1111111111', '0000000000']);
  },
);

test('a chest opens once its share of the book that is learnt is known, and only once', async () => {
  const { ask, client } = await reader();
  const series = { TypeName: book.TypeName, BookName: book.BookName };
  const claim = async (Num: number) => (await ask('RecBookAward', { ...series, Num })).Code;
  const track = async (of = series) => {
    const { AwardList, ...sums } = (await ask('BookAwardList', of)).Data;
    return { ...sums, flags: AwardList.map(({ RecFlag }: Frame) => RecFlag).join('') };
  };
  await ask('BookAdd', book);
  // The book is on the shelf but nothing in it is learnt, so even the first chest is refused.
  expect(await claim(10)).toBe(500);
  const study = async ({ name, words }: BookUnit) => {
    for (const { word: Word } of words)
      await ask('GameSubmit', { ...book, Unit: name, GameMode: STUDY, Word, WordFlag: 0 });
  };
  const learnt = wordBooks[0].units.slice(0, 2);
  for (const unit of learnt) await study(unit);
  const all = wordBooks[0].units.flatMap((each) => each.words).length;
  const StudyNum = learnt.flatMap(({ words }) => words).length;
  const known = { StudyNum, TotalNum: all, Series: { StudyNum } };
  // Two units reach a tenth of the book's words but not a fifth, so only the first of ten chests
  // is ready.
  expect(await track()).toMatchObject({ ...known, flags: '1000000000' });
  // The first claim opens the chest, the second finds it open, and the chest for 20 isn't reached
  // yet.
  expect([await claim(10), await claim(10), await claim(20)]).toEqual([200, 500, 500]);
  // The chest pays ten coins for each word of the whole book, not for each word learnt.
  expect(client.pushed('Money.Change').at(-1)?.Data.ChangeCoin).toBe(10 * all);
  expect((await track()).flags).toBe('2000000000');
  await ask('SetCurrentLearn', { ...book, Grade: '一年级下' });
  // The track follows the current book, so its counts and its flags start from nothing with
  // another grade.
  expect(await track()).toMatchObject({ StudyNum: 0, flags: '0000000000' });
  // A chest that waits in another book of the series is in sight, too, and stays with the series.
  await study(wordBooks[0].units[2]);
  // The third unit brings the first book to its second chest. It shows in the track of the current
  // grade, while the chest opened earlier doesn't.
  expect(await track()).toMatchObject({ StudyNum: 0, flags: '0100000000' });
  const other = wordBooks.find(({ edition }) => edition !== book.BookName) ?? wordBooks[0];
  const themed = { TypeName: other.type, BookName: other.edition, Grade: other.grade };
  await ask('SetCurrentLearn', themed);
  expect(await track(themed)).toMatchObject({ flags: '0000000000' });
  await ask('SetCurrentLearn', { ...book, Grade: '一年级下' });
  expect([await claim(20), await claim(20)]).toEqual([200, 500]);
  // The pay follows the size of the first book, where the chest was earned, though another grade
  // is current.
  expect(client.pushed('Money.Change').at(-1)?.Data.ChangeCoin).toBe(10 * all);
});

test('a unit that is open while books are bound anew is passed where its words are then', async () => {
  const { ask } = await reader();
  const [{ name, words }] = wordBooks[0].units;
  await ask('UnitStatus', { ...book, Unit: name, GameMode: STUDY });
  // The grade and the unit name sent here are not where the words are. The answers have to be
  // placed by the word itself and the unit that is open.
  const old = { ...book, Grade: '一年级下', Unit: 'Unit 99', GameMode: STUDY, WordFlag: 0 };
  const told: Frame[] = [];
  for (const { word: Word } of words) told.push(await ask('GameSubmit', { ...old, Word }));
  expect(told.at(-1)).toMatchObject({ PassFlag: 1 });
  // The pass lands in the first book, under the unit that really holds the words.
  expect((await ask('UnitListStatusCompress', book)).Data[0].GameModes).toBe(`${STUDY}`);
});

test('a word that was never answered is asked when its unit is opened again, and the unit ends', async () => {
  const { ask } = await reader();
  const status = async () => (await ask('UnitStatus', { ...unit, GameMode: STUDY })).Data.Idx;
  const study = async (words: string[]) => {
    let last: Frame = {};
    for (const Word of words) last = await ask('GameSubmit', { ...unit, GameMode: STUDY, Word, WordFlag: 0 });
    return last.PassFlag;
  };
  await study(texts.toSpliced(2, 1));
  // Idx points to the first word without an answer, not to the number of answers. With the third
  // word left out it is 2, although later words were answered.
  expect(await status()).toBe(2);
  // Going on from the gap to the end passes the unit, including the words answered twice.
  expect(await study(texts.slice(2))).toBe(1);
  // Since the unit had ended, these answers belong to a new round. Its first word is unanswered,
  // so Idx is 0.
  await study(texts.slice(4));
  expect(await status()).toBe(0);
});

test.each([
  ['exercise', 'that began another unit once', 'exercise'],
  ['Ferris wheel', 'that was spelled in another way', 'ferris wheel'],
])('a page from before an update answers the unit of "%s", a word %s', async (word, _what, before) => {
  const { ask } = await reader();
  const isHere = ({ words }: BookUnit) => words.some((each) => each.word === word);
  const home = wordBooks.find(({ units }) => units.some(isHere)) ?? wordBooks[0];
  const { name: Unit, words } = home.units.find(isHere) ?? home.units[0];
  const place = { TypeName: home.type, BookName: home.edition, Grade: home.grade, GameMode: STUDY };
  await ask('UnitStatus', { ...place, Unit });
  let last: Frame = {};
  for (const each of words) {
    // One word is sent as the old page knows it; the others keep their present spelling. For the
    // first row both forms are the same, and just the unit name is out of date.
    const Word = each.word === word ? before : each.word;
    last = await ask('GameSubmit', { ...place, Unit: 'Unit 99', Word, WordFlag: 0 });
  }
  expect(last.PassFlag).toBe(1);
});

/** Two books as they were kept before, under the first words of their units. */
const [first, second, third] = wordBooks;
/**
 * The older form of progress: the key is the first word of a unit, and the value a list of modes
 * instead of a text.
 */
const byUnit = (of: WordBook) => Object.fromEntries(of.units.map(({ words }) => [words[0].word, [STUDY]]));
const full = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100];
const list = wordBooks.find(({ grade }) => grade === '高中总词表') ?? first;

// Each row gives old passes, old chests, the books to look at and the flags expected of them. An
// old chest key is a book with its number of words, sometimes with a further mark, or a whole
// series. Opened chests follow the words: in the first row they were kept under the second book
// but the words learnt are the first book's, so all ten show as opened there and none in the
// second.
test.each([
  [
    'of a book that was bound in another way are open where its words are now',
    { [keyOf(second)]: byUnit(first) },
    { [`${keyOf(second)} ${sizeOf(second)}`]: full },
    [first, second],
    ['2222222222', '0000000000'],
  ],
  [
    'of a book that has grown by a word stay open',
    { [keyOf(first)]: byUnit(first) },
    { [`${keyOf(first)} ${sizeOf(first) - 1}`]: full },
    [first],
    ['2222222222'],
  ],
  [
    'that were opened before others stay those',
    { [keyOf(first)]: byUnit(first) },
    { [`${keyOf(first)} ${sizeOf(first)} aB3`]: [30, 100] },
    [first],
    ['1121111112'],
  ],
  [
    // A fifth of the series, as it was then, is more than its first book has now, and less than two.
    'that a whole series had are open in the books whose words they were for',
    Object.fromEntries([first, second, third].map((book) => [keyOf(book), byUnit(book)])),
    { 'primaryschool 词屿分级': [10, 20] },
    [first, second, third],
    ['2222222222', '2211111111', '1111111111'],
  ],
  [
    'of a series are open in the list of its stage, too',
    { [keyOf(list)]: byUnit(list) },
    { 'highschool 词屿分级': full },
    [list],
    ['2222222222'],
  ],
])('chests %s', (_what, passes, chests, books, flags) => {
  // Brings both parts of the player into the present form in one go, since opened chests are
  // placed by the words that the old passes cover.
  const { shelf, bookChests } = upToDate({
    ...newPlayer('', 0),
    shelf: { own: [], passes },
    bookChests: chests,
  });
  const stateOf = (book: WordBook) =>
    trackOf(book, shelf, bookChests)
      .AwardList.map(({ RecFlag }) => RecFlag)
      .join('');
  // Reached chests that were not opened must stay ready to claim: with 30 and 100 opened, the
  // flags read 1121111112.
  expect(books.map(stateOf)).toEqual(flags);
});
