/*
 * Opens missing or broken files of each kind and checks that the engine goes on with one warning
 * for each. The warnings are caught by one spy for the whole run, so it is cleared after every
 * test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Image } from '../../src/engine/image';
import { load, loadAtlasMap, loadVersions } from '../../src/engine/load/load';
import { openScene } from '../../src/engine/scene';
import { Animation } from '../../src/engine/skeleton/frameAnimation';
import { Skeleton } from '../../src/engine/skeleton/skeleton';
import { png, step, useFiles } from '../support/engine';

const log = vi.spyOn(console, 'warn').mockImplementation(() => {});
afterEach(() => log.mockClear());

const skeleton = (file: object) => ({ parts: {}, bones: [], slots: [], animations: {}, ...file });
const picture = (skin: string) => Object.assign(new Image(), { skin });
/**
 * Playing starts before the file has arrived, so the failure reaches a figure that already wants
 * to move.
 */
const figure = (url: string) => Object.assign(new Skeleton(), { url }).play('idle');
const clip = (source: string) => Object.assign(new Animation(), { source }).play();

// The content undefined stands for a file that is not there. The others are cut off, of a wrong
// shape, or point to things that do not exist, such as a bone or a part.
it.each<[what: string, content: unknown, open: (path: string) => void]>([
  ['map.scene', { type: 'View', props: {}, child: [{ type: 'Hologram', props: {} }] }, openScene],
  ['text.scene', '{"type": "View",', openScene],
  ['odd.scene', [1, 2], openScene],
  ['gone.png', undefined, picture],
  ['broken.png', 'no picture', picture],
  ['words.json', '{', load],
  ['text.atlas', '{', load],
  ['odd.atlas', { pages: 3 }, load],
  ['pageless.atlas', { pages: ['pageless.atlas.png'], frames: {} }, load],
  ['text.sk', '', figure],
  ['odd.sk', skeleton({ bones: 1 }), figure],
  ['lost.sk', skeleton({ slots: [{ name: 'hat', bone: 'no such bone', part: 'no such part' }] }), figure],
  ['odd.ani', { interval: 5 }, clip],
])('goes on without %s, with one line that names it', async (path, content, open) => {
  // The picture is served for lost.sk, so that its slot is what remains to be reported.
  useFiles({ [path]: content, 'lost.png': png(1, 1) });
  open(path);
  await step(1500);
  // Comparing the whole list of calls catches a second warning as well as a missing one.
  expect(log.mock.calls).toEqual([[expect.stringContaining(path)]]);
});

it('starts without its first two files, or with broken ones', async () => {
  // The text 'null' is valid JSON and gets through the parser, while '[' does not, so both ways of
  // failing are covered.
  useFiles({ 'version.json': 'null', 'fileconfig.json': '[', 'star.png': png(3, 3) });
  loadVersions(() => loadAtlasMap(() => {}));
  await step();
  const star = picture('star.png');
  await step();
  // The picture has its real width, so loading works although neither table could be read.
  expect(star.width).toBe(3);
});
