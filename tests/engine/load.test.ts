/*
 * Follows files and pictures from request to release, with a map of paths in place of the server.
 * Two kinds of use keep a file: loads, which are counted and ended by `free`, and users that show
 * a picture, which end with `release`. Before each test the version table and the atlas map are
 * read again, because paths are looked up through them. Results arrive during `step`, except for
 * what is already there, which is shown at once.
 */
import type { Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { files as readers } from '../../src/engine/load/files';
import { cached, free, has, load, loadAtlasMap, loadVersions, pin } from '../../src/engine/load/load';
import { encodeAddress } from '../../src/engine/load/names';
import { areAllHere, uploadBy } from '../../src/engine/load/picture';
import { showPicture } from '../../src/engine/load/pictures';
import { release } from '../../src/engine/owner';
import { png, step, useFiles } from '../support/engine';
import type { FileMap } from '../support/files';

const ATLAS = 'res/atlas/img/dialog.atlas';
const FRAMES = {
  star: { page: 0, x: 10, y: 10, w: 40, h: 20 },
  trimmed: { page: 0, x: 60, y: 0, w: 10, h: 10 },
};

const log = vi.spyOn(console, 'warn').mockImplementation(() => {});

let fetched: string[] = [];
/**
 * Three cases are built in: `gone.png` is mapped to the atlas but has no frame there,
 * `broken.json` doesn't parse, and `big.png` has another name on the server.
 */
const files: FileMap = {
  'version.json': { 'img/big.png': 'img/big@2x.1a2b.png', 'res/atlas/img/dialog.png': 'dialog@2x.png' },
  'fileconfig.json': {
    'img/dialog/star.png': ATLAS,
    'img/dialog/cap.png': ATLAS,
    'img/dialog/gone.png': ATLAS,
  },
  [ATLAS]: {
    pages: ['res/atlas/img/dialog.png'],
    frames: {
      'star.png': FRAMES.star,
      'cap.png': { ...FRAMES.trimmed, trim: { x: 4, y: 6, w: 100, h: 50 } },
    },
  },
  'dialog@2x.png': png(256, 256),
  'img/big@2x.1a2b.png': png(400, 200),
  'img/other.png': png(30, 30),
  'json/words.json': [{ word: 'apple' }],
  'json/broken.json': '{',
};

beforeEach(async () => {
  fetched = [];
  useFiles(
    new Proxy(files, {
      // Notes each path that is looked up, so a test can count the requests for a file.
      get: (map, path: string) => {
        fetched.push(path);
        return map[path];
      },
    }),
  );
  // The atlas map is loaded in the callback of the versions, so that it comes second.
  loadVersions(() => loadAtlasMap(() => {}));
  await step();
  // Drops the requests of the preparation, so that a test counts its own.
  fetched = [];
});

const sizeOf = (texture?: Texture) => texture && [texture.width, texture.height];

/** What a user is shown, in order; "..." while it waits. */
function viewer() {
  const seen: unknown[] = [];
  const show = (path: string) => {
    const before = seen.length;
    // The viewer itself is handed over as the user, so `release(viewer)` ends its use. The
    // callback may run inside this call, and when it doesn't, the unchanged length shows that the
    // viewer is waiting.
    showPicture(path, viewing, (texture) => seen.push(sizeOf(texture)));
    if (seen.length === before) seen.push('...');
  };
  const viewing = { seen, show };
  return viewing;
}

test('a load ends once, never inside its call, also when files are missing, broken or there already', async () => {
  const done = vi.fn();
  const progress = vi.fn();
  // The second `words.json` is there already, and even then `done` has to wait until `load` has
  // returned.
  for (const path of ['json/words.json', 'json/words.json', 'json/missing.json', 'json/broken.json']) {
    load(path, { done });
    expect(done).not.toHaveBeenCalled();
    await step();
    expect(done).toHaveBeenCalledTimes(1);
    done.mockClear();
  }
  load([{ url: ['json/words.json', 'json/missing.json'], type: 'json' }, 'img/big.png'], { done, progress });
  await step();
  // Three files give steps of a third, and missing ones count as well. A load of several ends with
  // undefined, while a load of one path hands over its content.
  expect(done.mock.calls).toEqual([[undefined]]);
  expect(progress.mock.calls.map(([part]) => part.toFixed(2))).toEqual(['0.33', '0.67', '1.00']);
  expect(progress.mock.calls.at(-1)?.[1]).toBe(JSON.stringify(files['json/words.json']).length + 24);
  expect(cached('json/words.json')).toEqual([{ word: 'apple' }]);
  expect([has('json/missing.json'), has('json/broken.json'), has('img/big.png')]).toEqual([
    false,
    false,
    true,
  ]);
});

test('a load whose owner is gone, or that was silenced, tells nothing', async () => {
  const owner = {};
  const done = vi.fn();
  load('json/words.json', { done, progress: done, owner });
  // Calling what `load` returned silences that load at once.
  load('json/words.json', { done })();
  release(owner);
  load('json/words.json', { done, owner: { destroyed: true } });
  await step();
  expect(done).not.toHaveBeenCalled();
});

test('a file stays until the last load of it is freed', async () => {
  load([ATLAS, 'img/big.png']);
  load(ATLAS);
  await step();
  // The atlas was loaded twice, so the first `free` leaves it and the second removes it, together
  // with its frames. A third one, or one for a path that was never loaded, changes nothing.
  free(ATLAS);
  expect(has('img/dialog/star.png')).toBe(true);
  free(ATLAS);
  free(ATLAS);
  free('never/loaded.png');
  expect(has('img/dialog/star.png')).toBe(false);

  pin('img/big.png');
  free('img/big.png');
  expect(has('img/big.png')).toBe(true);

  const done = vi.fn();
  load('json/words.json', { done });
  // Freed while still on its way: the load is answered with the content, but the file isn't kept.
  free('json/words.json');
  await step();
  expect(done.mock.calls).toEqual([[files['json/words.json']]]);
  expect(has('json/words.json')).toBe(false);
});

test('a shown picture outlives the free of its set, and goes some seconds after its last node', async () => {
  load(ATLAS);
  await step();
  const [first, second] = [viewer(), viewer()];
  first.show('img/dialog/star.png');
  second.show('img/dialog/cap.png');
  free(ATLAS);
  expect(has('img/dialog/star.png')).toBe(true);
  release(first);
  second.show('img/other.png');
  // The atlas lost its last viewer 3 seconds ago and is still there. Showing it again calls off
  // the removal, since it outlasts the next 9 seconds. After the second release 6 seconds are
  // enough to remove it.
  await step(3000);
  first.show('img/dialog/star.png');
  await step(9000);
  expect(has('img/dialog/star.png')).toBe(true);
  release(first);
  await step(6000);
  expect([has('img/dialog/star.png'), has('img/other.png')]).toEqual([false, true]);
});

test('pictures come from their atlas or a single file, in design units, and load by themselves', async () => {
  const paths = ['img/dialog/star.png', 'img/dialog/cap.png', 'img/big.png', 'img/other.png'];
  const viewers = paths.map((path) => {
    const user = viewer();
    user.show(path);
    return user;
  });
  await step();
  const sizes = [
    [20, 10],
    [50, 25],
    [200, 100],
    [30, 30],
  ];
  expect(viewers.map(({ seen }) => seen)).toEqual(sizes.map((size) => ['...', size]));
  // Two of the pictures share the atlas, which is asked for once.
  expect(fetched.filter((path) => path === ATLAS)).toHaveLength(1);
});

test('a picture that was made smaller for its screen keeps its size and the places of its parts', async () => {
  const { picture } = readers;
  readers.picture = async (...file) => {
    const size = await picture(...file);
    // The reader still reports the full size and hands over pixels of half that size, as if they
    // had been reduced for a small screen.
    const half = { width: size.width / 2, height: size.height / 2, close: () => {} };
    return { ...size, pixels: async () => half };
  };
  load(['img/big.png', ATLAS]);
  viewer().show('img/big.png');
  await step();
  const big = cached<Texture>('img/big.png');
  const star = cached<Texture>('img/dialog/star.png');
  expect([sizeOf(big), big?.source.pixelWidth, sizeOf(star)]).toEqual([[200, 100], 200, [20, 10]]);
  // The frame is reckoned against the full page of 256, not against the 128 pixels that are left.
  expect(star?.uvs.x0).toBeCloseTo(FRAMES.star.x / 256);
});

test('a picture has its pixels only while it is shown, and the card alone has them; the next frame waits for them', async () => {
  // Holds the pixels that were handed out and not yet closed, which makes their lifetime
  // countable.
  const held = new Set<object>();
  const { picture } = readers;
  readers.picture = async (...file) => ({
    ...(await picture(...file)),
    async pixels() {
      const pixels = { width: 400, height: 200, close: () => held.delete(pixels) };
      held.add(pixels);
      return pixels;
    },
  });
  const user = viewer();
  load('img/big.png');
  await step();
  // Loading alone brings the file but doesn't unpack its pixels.
  expect(held.size).toBe(0);
  user.show('img/big.png');
  expect(areAllHere()).toBe(false);
  await step();
  expect([areAllHere(), held.size]).toEqual([true, 1]);
  release(user);
  await step(6000);
  // Six seconds after the last viewer the pixels are closed. The file stays, because its load was
  // never freed.
  expect([has('img/big.png'), held.size]).toEqual([true, 0]);

  const taken: number[] = [];
  uploadBy(({ pixelWidth }) => taken.push(pixelWidth));
  user.show('img/big.png');
  await step();
  // With an uploader set, the pixels are closed as soon as it has had them, though the picture is
  // still shown.
  expect([taken, held.size]).toEqual([[400], 0]);
  // The uploader is shared by the whole module, so it is taken out again for the tests that
  // follow.
  uploadBy(undefined);
});

test('only the newest picture of a user shows; a missing one is nothing, with one line in the log', async () => {
  const user = viewer();
  // Asked for one after the other without a pause, the three wait, and just the last is shown.
  for (const path of ['img/big.png', 'img/dialog/star.png', 'img/other.png']) user.show(path);
  await step();
  // `big.png` is there and shows at once. `gone.png` is known to be missing without a wait, while
  // `lost.png` has to be asked for before it turns out to be nothing.
  for (const path of ['img/big.png', '', 'img/dialog/gone.png', 'img/lost.png']) user.show(path);
  await step();
  user.show('img/lost.png');
  const late = viewer();
  late.show('img/other.png');
  late.show('img/big.png');
  release(late);
  await step();
  expect(user.seen).toEqual([
    '...',
    '...',
    '...',
    [30, 30],
    [200, 100],
    undefined,
    undefined,
    '...',
    undefined,
    undefined,
  ]);
  // Both pictures were there already, so there is no waiting, and `release` adds nothing to what
  // was seen.
  expect(late.seen).toEqual([
    [30, 30],
    [200, 100],
  ]);
  // `lost.png` was asked for twice but is logged once, so the two lines are one for each missing
  // picture.
  expect(log.mock.calls.flat().filter((line) => /gone|lost/.test(line))).toHaveLength(2);
});

// A question mark stays when a query such as `size=2` follows, and is escaped inside a name.
// Escapes that are already there, like `%3F`, aren't escaped twice, but a lone percent sign
// becomes `%25`. Data addresses pass unchanged.
test.each([
  ['img/组 5@2x.png', 'img/%E7%BB%84%205@2x.png'],
  ["img/what's up?#1.png", "img/what's%20up%3F%231.png"],
  ['https://host:80/a b/who%3F.wav', 'https://host:80/a%20b/who%3F.wav'],
  ['https://host/a?b.png?size=2&x=%20', 'https://host/a%3Fb.png?size=2&x=%20'],
  ['/assets/100%.png', '/assets/100%25.png'],
  ['data:image/png;base64,a/b+c=', 'data:image/png;base64,a/b+c='],
])('%s is asked for as %s', (path, address) => {
  expect(encodeAddress(path)).toBe(address);
});
