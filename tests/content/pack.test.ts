/*
 * Packs small made-up pictures and tables into a temporary folder and reads the results back as a
 * player's page would. `version.json` is the way in: it leads from the path the game uses to the
 * name of the real file, and `fileconfig.json` leads from a picture to its atlas. Tests that pack
 * twice share one cache and target within their folder, which shows what is kept, replaced or
 * mended. Each test gets a new folder, so nothing is carried over to the next.
 */
import fs, { mkdtempSync, readdirSync, readFileSync, rmSync, statSync, truncateSync } from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Drawing, drawing, group, type Pictures, svgOf, tag } from '../../content/art/drawing';
import { emoji } from '../../content/art/emoji';
import type { Files } from '../../content/files';
import { writeWhole } from '../../content/pack/cache';
import { lackingIn, markPacked } from '../../content/pack/mark';
import { Output } from '../../content/pack/output';
import { Packer, packAll } from '../../content/pack/packAll';
import { paint } from '../../content/pack/painting.mjs';
import type { AtlasFile, AtlasMap, VersionFile } from '../../src/engine/formats';

/**
 * Gives a function, since pictures are drawn only when asked for; `more` overrides fields of the
 * drawing, such as `alone`.
 */
const square = (size: number, fill: string, more?: Partial<Drawing>) => () => ({
  ...drawing(size, size, tag('rect', { width: size, height: size, fill })),
  ...more,
});

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'pack-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

const target = () => join(folder, 'public');
const read = (file: string) => readFileSync(join(target(), file));
const versions = () => JSON.parse(read('version.json').toString()) as VersionFile;
/**
 * Looks the name up anew at each call, because packing changed content again gives it another file
 * name.
 */
const json = <T>(path: string) => JSON.parse(read(versions()[path]).toString()) as T;

const pack = (pictures: Record<string, Pictures>, tables: Files = {}, names: string[] = []) =>
  packAll({
    target: target(),
    cache: join(folder, 'cache'),
    wishes: { names, startText: '', gameText: '' },
    pictures,
    sources: { tables },
    fonts: false,
  });

test('a small picture lies in the atlas of its folder, a large one is a file at twice its size', async () => {
  await pack({
    toy: {
      'red.png': square(20, '#ff0000'),
      'blue.png': square(31, '#0000ff'),
      'big.jpg': square(600, '#00ff00'),
    },
  });
  const home = json<AtlasMap>('fileconfig.json')['img/toy/red.png'];
  expect(home).toBe('res/atlas/img/toy.atlas');
  const { pages, frames } = json<AtlasFile>(home);
  const { x, y, w, h, page } = frames['red.png'];
  // 20 units a side become 40 pixels, as pictures are packed at twice their size.
  expect([w, h]).toEqual([40, 40]);

  const file = versions()[pages[page]];
  expect(file).toMatch(/@2x\.[0-9a-f]{8}\.webp$/);
  const { data } = await sharp(read(file))
    .extract({ left: x, top: y, width: w, height: h })
    .raw()
    .toBuffer({ resolveWithObject: true });
  // With four channels the 40 by 40 cut has 6400 bytes. Half of them, 3200, is the start of row
  // 20, and 80 more bytes are 20 pixels, so this reads the pixel in the middle, away from the
  // edges. The bounds below leave room for slight shifts of colour.
  const [red, green, blue] = data.subarray(data.length / 2 + 80);
  expect(red).toBeGreaterThan(240);
  expect(Math.max(green, blue)).toBeLessThan(15);

  const big = versions()['img/toy/big.jpg'];
  expect(big).toContain('@2x');
  expect(await sharp(read(big)).metadata()).toMatchObject({ width: 1200, height: 1200 });
  // A picture with a file of its own must not be listed under an atlas too.
  expect(json<AtlasMap>('fileconfig.json')['img/toy/big.jpg']).toBeUndefined();
});

test('packing again writes nothing, a change replaces the old file', async () => {
  const files = () => readdirSync(target(), { recursive: true }).map(String).sort();
  await pack({ toy: { 'a.png': square(20, '#123456') } }, { 'json/a.json': { a: 1 } });
  const before = files();
  const written = statSync(join(target(), versions()['res/atlas/img/toy.png'])).mtimeMs;
  await pack({ toy: { 'a.png': square(20, '#123456') } }, { 'json/a.json': { a: 1 } });
  expect(files()).toEqual(before);
  // The same name alone would not show that the file was left alone; an unchanged time of writing
  // does.
  expect(statSync(join(target(), versions()['res/atlas/img/toy.png'])).mtimeMs).toBe(written);

  await pack({ toy: { 'a.png': square(20, '#123456') } }, { 'json/a.json': { a: 2 } });
  // The changed table has a new name, so an equal count means that its old file was removed.
  expect(files()).toHaveLength(before.length);
  expect(json('json/a.json')).toEqual({ a: 2 });
});

test('a file that was cut off or has gone is made whole, and the mark of a whole folder tells both', async () => {
  const pictures = { toy: { 'a.png': square(600, '#123456') } };
  const [mark, stamp] = [join(folder, 'packed'), 'as it was'];
  const packWhole = async () => {
    // The mark is written from what packing returns, so it has to come after the packing.
    markPacked(mark, target(), stamp, await pack(pictures, { 'json/a.json': { a: 1 } }));
  };
  const lacking = () => lackingIn(mark, target(), stamp);
  await packWhole();
  const file = join(target(), versions()['img/toy/a.png']);
  const whole = readFileSync(file);
  // An empty list means that the folder is whole and nothing was lacking when it was packed.
  // `undefined` means that the mark no longer holds, here because the stamp differs.
  expect([lacking(), lackingIn(mark, target(), 'changed')]).toEqual([[], undefined]);
  const icon = join(target(), 'icon/192.png');
  // A file cut to 9 bytes is still there, so looking for names alone would miss it. The icon has a
  // fixed name and is watched as well.
  for (const spoil of [() => truncateSync(file, 9), () => rmSync(file), () => rmSync(icon)]) {
    spoil();
    expect(lacking()).toBeUndefined();
    await packWhole();
    // The mended file has to equal the first one byte for byte.
    expect([lacking(), readFileSync(file).equals(whole)]).toEqual([[], true]);
  }
});

test('a sound that is never spoken twice alike keeps its name until it is made from something else', () => {
  const nameOf = (from: string, content: string) => {
    // A new `Output` each time, so the equal names can't come from something it remembers.
    const output = new Output(target());
    output.add('sound/hello.wav', content, { from });
    return output.fileOf('sound/hello.wav');
  };
  // With `from` given, the name follows what the sound is made from and not its bytes, which may
  // differ each time it is spoken.
  expect(nameOf('hello', 'once')).toBe(nameOf('hello', 'again'));
  expect(nameOf('hello', 'once')).not.toBe(nameOf('hello, louder', 'once'));
});

test('the order of folders changes no file, so players load nothing twice', async () => {
  const [red, blue] = [{ 'a.png': square(20, '#ff0000') }, { 'b.png': square(20, '#0000ff') }];
  await pack({ red, blue });
  const before = versions();
  await pack({ blue, red });
  // The names carry a hash of eight hex digits, so equal names stand for equal files. `toEqual`
  // doesn't mind the order of the keys.
  expect(versions()).toEqual(before);
});

test('files with the same content are there once, under a name that does not hang on the order', async () => {
  const tables = { 'json/b.json': { a: 1 }, 'json/c.json': { a: 2 }, 'json/a.json': { a: 1 } };
  await pack({}, tables);
  const { 'json/a.json': a, 'json/b.json': b, 'json/c.json': c } = versions();
  // `a.json` and `b.json` hold the same and share a file, though `b.json` is given first. Three
  // tables thus leave two files in the folder; `slice(5)` cuts off `json/`.
  expect([b, c]).toEqual([a, expect.stringContaining('json/c.')]);
  expect(readdirSync(join(target(), 'json')).sort()).toEqual([a, c].map((file) => file.slice(5)));
});

test('what is broken is named in a line of its own, and the rest is packed', async () => {
  // The second line of this message stands for a stack trace. The problem expected below has only
  // the first line, so each problem stays one line.
  const broken = () => {
    throw new Error('there is no emoji "blorb"\n  at ...');
  };
  const { problems } = await pack(
    {
      toy: {
        'bad.png': broken,
        'cut.png': () => ({ width: 9, height: 9, body: '<rect' }),
        'good.png': square(9, '#fff'),
      },
    },
    { 'json/bad.json': '{"a": ', 'json/good.json': [] },
  );
  // The three break at different steps: one throws while it is drawn, one gives markup that can't
  // be painted, and one is text that isn't JSON.
  expect(problems).toHaveLength(3);
  expect(problems).toContain('Skipped img/toy/bad.png: there is no emoji "blorb"');
  // Either order will do, since nothing here fixes which problem is told first.
  expect(problems.join()).toMatch(
    /img\/toy\/cut\.png: .*json\/bad\.json: |json\/bad\.json: .*img\/toy\/cut\.png: /,
  );
  expect(Object.keys(json<AtlasMap>('fileconfig.json'))).toEqual(['img/toy/good.png']);
  expect(json('json/good.json')).toEqual([]);
});

test('a picture that code or a table names and nobody drew gets a placeholder; an atlas that is loaded exists', async () => {
  const names = ['img/toy/later.png', 'res/atlas/img/empty.atlas'];
  const { undrawn } = await pack({}, { 'json/a.json': { icon: 'img/bag/stone.png' } }, names);
  expect(undrawn.sort()).toEqual(['img/bag/stone.png', 'img/toy/later.png']);
  expect(Object.keys(json<AtlasMap>('fileconfig.json')).sort()).toEqual(undrawn);
  // No picture lies in this folder, yet the program loads its atlas, so an empty one has to be
  // there.
  expect(json('res/atlas/img/empty.atlas')).toEqual({ pages: [], frames: {} });
});

test('an emoji looks the same on a large picture, where it is drawn apart, and so does what is seen through', async () => {
  // The opacity belongs to the whole shape, so where fill and stroke overlap they must fade as one
  // and not shine through each other.
  const ring = (look: object) => tag('circle', { r: 30, 'stroke-width': 16, opacity: 0.5, ...look });
  const rings = [{ fill: '#f00' }, { fill: 'none', stroke: '#00f' }, { fill: '#f00', stroke: '#00f' }];
  const around = async (width: number, height: number) => {
    const middle = { x: width / 2, y: height / 2 };
    const shown = [emoji('pig-face', 0, 0, 80), ...rings.map((look, i) => group({ x: 9 * i }, ring(look)))];
    const { svg } = svgOf(() => drawing(width, height, group(middle, ...shown)));
    // Cuts the same 80 by 80 around the middle of either size: from 10, 10 on the small picture
    // and from 960, 510 on the large one.
    return sharp(await paint(svg, width, height))
      .extract({ left: width / 2 - 40, top: height / 2 - 40, width: 80, height: 80 })
      .raw()
      .toBuffer();
  };
  const [small, large] = [await around(100, 100), await around(2000, 1100)];
  // The mean difference of a channel value, out of 255; below 4 lets edges differ a little.
  const apart = small.reduce((sum, value, i) => sum + Math.abs(value - large[i]), 0) / small.length;
  // Two empty pictures would be alike too, so something has to be seen.
  expect(small.some((value) => value > 0)).toBe(true);
  expect(apart).toBeLessThan(4);
});

test('a page can open before anything is made, and what it waits for comes before the rest', async () => {
  const pictures = Object.fromEntries(
    Array.from({ length: 60 }, (_, i) => [
      `toy${i}`,
      { 'own.png': square(20 + i, '#00ff00', { alone: true }) },
    ]),
  );
  // Uses `Packer` itself, because `packAll` doesn't let a test step in between preparing and
  // packing.
  const packer = new Packer({
    target: target(),
    cache: join(folder, 'cache'),
    pictures,
    sources: {},
    fonts: false,
    wishes: { names: [], startText: '', gameText: '' },
  });
  // Reads the progress from the first number in the summary.
  const packed = () => Number(/\d+/.exec(packer.summary));
  await packer.prepare();
  // These names are known before any picture is made, so they carry no hash of the content.
  expect(packer.early['img/toy59/own.png']).toBe('img/toy59/own@2x.png');
  const all = packer.pack();
  // Asks for the last of the 60 pictures while all are being packed. If it had to wait its turn,
  // hardly anything would be left to count afterwards.
  const content = await packer.contentOf('img/toy59/own.png');
  const before = packed();
  const icon = await packer.contentOf('icon/192.png');
  await all;
  expect(packer.problems).toEqual([]);
  expect(content).toEqual(read(versions()['img/toy59/own.png']));
  expect([packer.early['icon/192.png'], icon]).toEqual(['icon/192.png', read('icon/192.png')]);
  // More than ten things must still have been unpacked when the picture came.
  expect(before).toBeLessThan(packed() - 10);
});

test('a file comes also when a virus scanner holds it for a moment', () => {
  const { renameSync } = fs;
  const held = Object.assign(new Error('EPERM: operation not permitted'), { code: 'EPERM' });
  fs.renameSync = () => {
    // Puts the real function back before it throws, so only the first try fails and the next one
    // goes through.
    fs.renameSync = renameSync;
    syncBuiltinESMExports();
    throw held;
  };
  // Assigning to `fs` doesn't reach modules that import `renameSync` by name until the exports are
  // synced. The same goes for putting it back.
  syncBuiltinESMExports();
  writeWhole(join(target(), 'toy.json'), '{}');
  expect(read('toy.json').toString()).toBe('{}');
});
