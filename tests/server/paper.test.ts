/*
 * Orders printed word lists as a player's client does and reads the PDFs back as text. The usual
 * path is that a client logs in, sends an order to one of the export calls, asks the history until
 * the newest list is no longer in the making, and fetches the file from its link. Two tests go
 * below the server and look at the drawing itself, and one prints in a process of its own. Servers
 * are closed after each test, but a folder can be handed to a new server, which is how restarts
 * are played through.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, readdirSync, truncateSync, utimesSync } from 'node:fs';
import { join, parse } from 'node:path';
import { createCanvas } from '@napi-rs/canvas';
import { afterEach, expect, test } from 'vitest';
import { words } from '../../content/words';
import { wordBooks } from '../../content/words/books';
import { islandWords, levelUnits } from '../../content/words/levels';
import type { Word } from '../../content/words/Word';
import { type Pen, writeModel } from '../../server/paper/ink';
import { splitWord } from '../../server/paper/page';
import { tableSheet, tables } from '../../server/paper/tables';
import { BASE_LINE, WRITING_LINES } from '../../src/text/paper/tables';
import { pagesOf } from '../support/pdfText';
import { Client, closeAll, type Frame, freshFolder, post, serve } from './client';

afterEach(closeAll);

const [CARDS, TEST, COPYING, REVIEW] = [1, 2, 3, 4];
const [MAKING, READY, FAILED] = [0, 1, 2];

/**
 * Cards ask for the extras with the number 1, while the other sheets turn them off with false, so
 * the server has to understand both kinds of value.
 */
const FIELDS = 'hasPhrase hasExamples hasCiGen hasTransform hasSymbol hasCn hasEnglishExplain hasSynonym';
const sheet = (CardType: number) => ({
  CardType,
  ...Object.fromEntries(FIELDS.split(' ').map((field) => [field, CardType === CARDS ? 1 : false])),
});
const picked = (list: Word[], CardType: number, CardCustom?: string) => ({
  CardName: 3,
  CardCustom,
  Word: list.map(({ word }) => word),
  ...sheet(CardType),
});

/**
 * The newest list comes first, and the tests rely on that wherever they take the first entry or
 * compare with reversed links.
 */
const history = async (client: Client): Promise<Frame[]> =>
  (await client.ask('Account.WordCardHistory')).Data;

/** The newest list, once it is made. */
async function made(client: Client): Promise<Frame> {
  // Each round waits for an answer from the server, which paces the asking. For a player without
  // lists, list is undefined and reading its Status throws.
  const [list] = await history(client);
  return list.Status === MAKING ? made(client) : list;
}

async function print(client: Client, path: string, fields: object) {
  const { Code, Data } = await client.ask(path, fields);
  expect(Code).toBe(200);
  const list = await made(client);
  // made looks at whatever list is newest, so the Id proves that it is the one just ordered and
  // not a later order of the same player.
  expect(list).toMatchObject({ Id: Data.Id, Status: READY });
  return { list, file: await fetch(list.FileUrl) };
}

const read = async (file: Response) => pagesOf(Buffer.from(await file.arrayBuffer()));

/** Each text after the one before it. */
function expectInOrder(text: string, parts: string[]) {
  let at = 0;
  for (const part of parts) {
    // A missing part gives -1, which is below at. The search starts behind the last hit, so a part
    // that stands too early isn't found either, and a word that is listed twice must be printed
    // twice.
    const found = text.indexOf(part, at);
    expect(found, part).toBeGreaterThanOrEqual(at);
    at = found + part.length;
  }
}

// A count of undefined leaves the number of pages open. The function lists the texts that must be
// printed for a word, in their order on the sheet.
test.each([
  ['word cards', CARDS, undefined, (word: Word) => [splitWord(word), `/${word.uk}/`, word.cn]],
  ['American word cards', CARDS, undefined, (word: Word) => [splitWord(word), `/${word.us}/`, word.cn]],
  ['a test', TEST, 17, (word: Word) => [splitWord(word)]],
  ['a copying sheet', COPYING, 22, (word: Word) => [word.word, word.cn]],
  ['a review sheet', REVIEW, 14, (word: Word) => [splitWord(word), word.cn]],
])('%s of 300 words holds each of them, page by page', async (what, type, count, textsOf) => {
  const { client } = await Client.play(await serve(), 'player');
  const list = words.slice(500, 800);
  // The wording of the case decides here: one that begins with "American" sends UseUS 1, the
  // others send 0. Renaming a case can therefore change what it orders.
  const { file } = await print(client, 'Memo.ExportMemoTable', {
    ...picked(list, type),
    UseUS: Number(what.startsWith('American')),
  });
  const pdf = Buffer.from(await file.arrayBuffer());
  expect(pdf.length).toBeLessThan(1 << 20);
  const pages = pagesOf(pdf);
  if (count) expect(pages).toHaveLength(count);
  for (const [i, page] of pages.entries()) expect(page).toContain(`第 ${i + 1} 页 / 共 ${pages.length} 页`);
  // The pages are joined first, because the words run on from one page to the next.
  expectInOrder(pages.join(''), list.flatMap(textsOf));
});

const [book] = wordBooks;
const address = { TypeName: book.type, BookName: book.edition, Grade: book.grade };
const [, second] = book.units;

// MicroId counts from 1 and the array of units from 0, so MicroId 2 belongs to levelUnits(2,
// 1)[1]. Without a MicroId the units of the level are taken together, and SmallId 25 brings the
// words of the whole island.
test.each([
  ['a unit of a book', 'Classification', { ...address, Unit: second.name }, second.words, second.name],
  [
    'a book',
    'Classification',
    { ...address, Unit: '' },
    book.units.flatMap((unit) => unit.words),
    book.grade,
  ],
  [
    'a unit of an island',
    'WordGame',
    { BigId: 2, SmallId: 1, MicroId: 2 },
    levelUnits(2, 1)[1],
    '水下管道城 1-2',
  ],
  ['a quiz', 'WordGame', { BigId: 1, SmallId: 4 }, levelUnits(1, 4).flat(), '魔法森林 4'],
  ['an island', 'WordGame', { BigId: 1, SmallId: 25, MicroId: 1 }, islandWords(1), '魔法森林'],
])('%s brings its own words and title', async (_what, area, fields, expected, title) => {
  const { client } = await Client.play(await serve(), 'player');
  const { list, file } = await print(client, `${area}.ExportWordTable`, { ...fields, ...sheet(REVIEW) });
  expect(list.CardName.endsWith(title)).toBe(true);
  const pages = await read(file);
  expectInOrder(pages.join(''), [list.CardName, ...expected.map(splitWord)]);
  const last = expected[expected.length - 1];
  // The row number of the last word must equal the number of expected words, and the footer, which
  // begins with 第, must follow at once. With 12 words, a thirteenth row anywhere would either
  // raise that number or stand before the footer.
  expect(pages.at(-1)).toContain(`${expected.length}${splitWord(last)}${last.cn}第`);
});

test('no word of a printed test has its answer in its own row, not even one alone on the last page', () => {
  const asked: [word: Word, beside: Word][] = [];
  // Takes the place of the real drawing and notes which word shares a row with which.
  const drawWord: (typeof tables)[2]['drawWord'] = (_pen, _y, word, _nr, beside) =>
    void asked.push([word, beside]);
  // Whatever is read from this pen is a function that returns an empty object, which is enough as
  // long as the pages only call it.
  const pen = new Proxy({}, { get: () => () => ({}) }) as Pen;
  // One word more than a page has rows leaves a single word on the second page, where no other
  // word is at hand to stand beside it.
  const { pages } = tableSheet({ ...tables[2], drawWord }, words.slice(0, tables[2].rows + 1));
  for (const draw of pages) draw(pen);
  // Without this count, a record that stayed empty would pass the check below.
  expect(asked).toHaveLength(tables[2].rows + 1);
  expect(asked.filter(([word, beside]) => word === beside)).toEqual([]);
});

test('a model to copy reaches just from line to line, and a long one is as high', () => {
  const [top, middle, base, foot] = WRITING_LINES;
  // Ten pixels make one unit of the sheet, so the tolerance of 0.4 below is four pixels.
  const SCALE = 10;
  const canvas = createCanvas(160 * SCALE, 52 * SCALE);
  const pen = canvas.getContext('2d');
  pen.scale(SCALE, SCALE);
  // x reaches from the middle line to the base, l and d go up to the top, g and y go down to the
  // foot. The long word has strokes both ways and must still fill the whole height.
  for (const [word, from, to] of [
    ['xx', middle, base],
    ['lid', top, base],
    ['gym', middle, foot],
    ['photographically', top, foot],
  ] as const) {
    pen.clearRect(0, 0, 160, 52);
    writeModel(pen, word, 10, BASE_LINE, 110);
    const { data, width } = pen.getImageData(0, 0, canvas.width, canvas.height);
    // A pixel has four bytes and the last is its opacity, so at / 4 is the pixel's number plus
    // 0.75, which the rounding down below removes. The numbers rise row by row, so the first inked
    // pixel lies in the highest row with ink and the last one in the lowest.
    const inked = [...data.keys()].filter((at) => at % 4 === 3 && data[at] > 127).map((at) => at / 4);
    const ends = [inked[0], inked[inked.length - 1]].map((at) => Math.floor(at / width) / SCALE);
    expect(Math.abs(ends[0] - from), word).toBeLessThan(0.4);
    expect(Math.abs(ends[1] - to), word).toBeLessThan(0.4);
  }
});

test('a word that the lessons have dropped is left out', async () => {
  const { client } = await Client.play(await serve(), 'player');
  // The numbering closes the gap: cat is third in the order but second on the page.
  const list = { ...picked([], REVIEW), Word: ['dog', 'dropped', 'cat'] };
  const [page] = await read((await print(client, 'Memo.ExportMemoTable', list)).file);
  expectInOrder(page, ['1dog', '2cat', '第 1 页']);
  expect(page).not.toContain('dropped');
});

test('no list is written from memory that was given back: it could end the whole game', () => {
  // The import is relative to the current folder, which therefore has to be the root of the
  // project.
  const work = `const { make } = await import('./server/paper/print.ts');
    await make({ title: '词表', words: ['cat'], CardType: ${REVIEW} });`;
  // Linux takes large pieces back at once then, and ends who still reads them.
  const env = { ...process.env, MALLOC_MMAP_THRESHOLD_: '131072' };
  // A crash in native code would take the test runner along, so the work has a process of its own.
  // If a signal ends that process, its status is null and signal holds the name.
  const { status, signal } = spawnSync(
    process.execPath,
    ['--import', 'tsx', '--input-type=module', '-e', work],
    { env },
  );
  expect([status, signal]).toEqual([0, null]);
});

test('an order whose answer was lost with the line is carried out once', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  // The same RequestId goes out twice, and the second answer must repeat the Data of the first
  // instead of starting another list.
  const order = { ...picked(words.slice(0, 3), TEST), RequestId: 1 };
  // It ends before the server knows that the client has heard.
  client.socket.on('message', () => client.socket.terminate());
  const { Data } = await client.ask('Memo.ExportMemoTable', order);
  const back = await Client.open(server.port);
  await back.ask('Account.Init', { MemberToken });
  expect(await back.ask('Memo.ExportMemoTable', order)).toMatchObject({ Code: 200, Data });
  expect((await history(back)).map(({ Id }) => Id)).toEqual([Data.Id]);
});

test('what makes no list is refused, and a wild title stays a title', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  // No words, unknown words, too many words, an unknown kind of sheet, and places that don't
  // exist. As cat is a real word, the 2001 of them can only fail by their number.
  const refused: [string, object][] = [
    ['Memo.ExportMemoTable', picked([], TEST)],
    ['Memo.ExportMemoTable', { ...picked([], TEST), Word: ['../cat', '__proto__'] }],
    ['Memo.ExportMemoTable', { ...picked([], TEST), Word: Array(2001).fill('cat') }],
    ['Memo.ExportMemoTable', { ...picked(words.slice(0, 2), TEST), CardType: 5 }],
    ['WordGame.ExportWordTable', { BigId: 1, SmallId: 26, MicroId: 1, ...sheet(TEST) }],
    ['WordGame.ExportWordTable', { BigId: 1, SmallId: 1, MicroId: 99, ...sheet(TEST) }],
    ['Classification.ExportWordTable', { ...address, Unit: '__proto__', ...sheet(TEST) }],
  ];
  for (const [path, fields] of refused) expect((await client.ask(path, fields)).Code).not.toBe(200);
  // A refused order must not leave an entry in the history either.
  expect(await history(client)).toEqual([]);

  // Holds a path upwards, a line break and quotes that matter in a header, a sign that turns the
  // direction of writing, half a surrogate pair, on which encodeURIComponent throws, and 500 more
  // characters to test the length.
  const wild = `../../词表\r\nX: "1"\u202e\ud800${'长'.repeat(500)}`;
  const { file } = await print(client, 'Memo.ExportMemoTable', picked(words.slice(0, 2), TEST, wild));
  expect(file.headers.get('content-type')).toBe('application/pdf');
  const name = decodeURIComponent(file.headers.get('content-disposition') ?? '');
  expect(name).toMatch(/^inline; filename\*=UTF-8''[\p{L}\p{N} .]*词表 X 1 长+ 自测表\.pdf$/u);
  expect(name.length).toBeLessThan(100);
  // fetch resolves plain dots in a path by itself, but leaves ..%2F as it is, so the server really
  // gets to see it.
  expect((await fetch(`${server.url}/lists/..%2Faccounts%2F10001.json`)).status).toBe(404);
});

test('only the last ten files of a player are kept, and they go with the account', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  const { client: other } = await Client.play(server, 'demo');
  const files = () => readdirSync(join(server.folder, 'paper'));
  const links: string[] = [];
  for (let i = 0; i < 11; i++)
    links.push((await print(client, 'Memo.ExportMemoTable', picked(words.slice(0, 3), TEST))).list.FileUrl);
  await print(other, 'Memo.ExportMemoTable', picked(words.slice(0, 3), TEST));
  const kept = await history(client);
  // Eleven were ordered: links[0] is gone, and the other ten come back with the newest first.
  expect(kept.map(({ FileUrl }) => FileUrl)).toEqual(links.slice(1).reverse());
  // Whoever waits for a file asks each second.
  expect(JSON.stringify(kept).length).toBeLessThan(20_000);
  expect(await history(other)).toHaveLength(1);
  expect((await fetch(links[0])).status).toBe(404);
  // Ten files of the player and one of the other, which is the one that remains once the account
  // is deleted.
  expect(files()).toHaveLength(11);

  const account = { AccountName: 'player', LoginPwd: 'secret', Mobile: '', Remark: '' };
  expect((await client.ask('Account.Del', account)).Code).toBe(200);
  expect((await fetch(links[10])).status).toBe(404);
  expect(files()).toHaveLength(1);
});

test('when the lists of all are too much for the disk, those of players who have learnt least go', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  const { client: other } = await Client.play(server, 'demo');
  const order = picked(words.slice(0, 3), TEST);
  const { list: large } = await print(client, 'Memo.ExportMemoTable', order);
  // The last ones may still be printed.
  for (let i = 0; i < 10; i++) await print(other, 'Memo.ExportMemoTable', order);
  await closeAll();
  const folder = join(server.folder, 'paper');
  // The link ends with the name of the file without its extension, so the extension is cut off
  // before comparing.
  const [file] = readdirSync(folder).filter((name) => large.FileUrl.endsWith(parse(name).name));
  // It takes no room, as most of it is empty.
  truncateSync(join(folder, file), 1 << 30);
  // A time of 0 makes the file, which now counts 1 GiB, by far the oldest as well.
  utimesSync(join(folder, file), 0, 0);

  const again = await serve({ folder: server.folder });
  const { client: back } = await Client.play(again, 'demo');
  await print(back, 'Memo.ExportMemoTable', order);
  const { client: owner } = await Client.play(again, 'player');
  // The file needn't be gone when the order is answered, so the folder is looked at repeatedly.
  await expect.poll(() => readdirSync(folder)).not.toContain(file);
  // The other player has ordered eleven lists by now, of which the last ten are kept. The owner of
  // the large file has lost the entry together with the file.
  expect([await history(owner), await history(back)].map(({ length }) => length)).toEqual([0, 10]);
});

test('who wants a page waits for the list that is being made, and for no other long one', async () => {
  const server = await serve();
  await post(`${server.url}/ope/api/accountregister`, { AccountName: 'third', LoginPwd: 'secret' });
  const [first, second, third] = await Promise.all(
    ['player', 'demo', 'third'].map(async (name) => (await Client.play(server, name)).client),
  );
  const order = (client: Client, count: number) =>
    client.ask('Memo.ExportMemoTable', picked(words.slice(0, count), COPYING));
  // An answer means only that the order was taken. The first list keeps the server busy, the
  // second waits, and the three words ordered last must overtake it.
  for (const client of [first, second]) await order(client, 1000);
  await order(third, 3);
  // The entries are awaited from left to right, so the second player's list is looked at only once
  // the third player's is ready.
  expect([(await made(third)).Status, (await history(second))[0].Status]).toEqual([READY, MAKING]);
  expect((await made(second)).Status).toBe(READY);
});

test('a longer list is made although others order one page after another', async () => {
  const server = await serve();
  await post(`${server.url}/ope/api/accountregister`, { AccountName: 'third', LoginPwd: 'secret' });
  const [child, ...others] = await Promise.all(
    ['player', 'demo', 'third'].map(async (name) => (await Client.play(server, name)).client),
  );
  const order = (client: Client, count: number) =>
    client.ask('Memo.ExportMemoTable', picked(words.slice(0, count), COPYING));
  let pages = 0;
  let isMade = false;
  // They don't even wait until the last page is there.
  const crowd = others.map(async (client) => {
    // Refused orders don't count and are sent again. If the child's list had to wait for the
    // crowd, the limit of 100 would let it through in the end, and the last check would fail.
    while (!isMade && pages < 100) if ((await order(client, 1)).Code === 200) pages++;
  });
  await order(child, 200);
  expect((await made(child)).Status).toBe(READY);
  isMade = true;
  await Promise.all(crowd);
  expect(pages).toBeLessThan(100);
});

test('a file outlives the server; one that was being made when it died has failed', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  await print(client, 'Memo.ExportMemoTable', picked(words.slice(0, 3), TEST));
  const long = picked(words.slice(0, 1000), CARDS);
  expect((await client.ask('Memo.ExportMemoTable', long)).Data.PredictTime).toBeGreaterThan(1);
  const crashed = freshFolder();
  // Copied while the long list is in the making, the folder looks as if the server had died at
  // that moment.
  cpSync(server.folder, crashed, { recursive: true });
  // Everybody else plays on, but a second list has to wait.
  expect((await client.ask('Memo.ExportMemoTable', long)).Code).not.toBe(200);
  expect((await history(client))[0].Status).toBe(MAKING);
  await closeAll();

  const { client: back } = await Client.play(await serve({ folder: crashed }), 'player');
  const [failed, ready] = await history(back);
  expect([failed.Status, ready.Status]).toEqual([FAILED, READY]);
  expect(await read(await fetch(ready.FileUrl))).toHaveLength(1);
  // A failed list doesn't block its owner, unlike the one still in the making that held up the
  // second order above.
  await print(back, 'Memo.ExportMemoTable', picked(words.slice(0, 3), TEST));
});
