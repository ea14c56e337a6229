/*
 * Asks for a voice file while fetch is stubbed, and counts how often the page tells 'renewed'.
 * Only a missing file whose entry in version.json now has a different name may cause it.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { files } from '../../src/engine/load/files';
import { page } from '../../src/engine/page';
import { step } from '../support/engine';

/**
 * Both names belong to the entry img/a.webp and differ only in the part before the ending.
 */
const [known, other] = ['img/a.0a1b2c3d.webp', 'img/a.99999999.webp'];
const gone = () => new Response('', { status: 404 });
/**
 * The answers are functions because the body of a Response can be read only once.
 */
const listOf = (file: string) => () => Response.json({ 'img/a.webp': file });
const noLine = () => Promise.reject(new TypeError('no connection'));

afterEach(() => vi.unstubAllGlobals());

// The columns are the file asked for, its answer, the answer for version.json and the expected
// count. When the list cannot be fetched nothing proves a renewal, so the count is 0.
it.each([
  ['a file that has another name by now', known, gone, listOf(other), 1],
  ['a file that nobody has', known, gone, listOf(known), 0],
  ['a file that has gone just before the line', known, gone, noLine, 0],
  ['a voice that was never there', 'audio/hello.mp3', gone, listOf(known), 0],
  ['a file that is there', known, () => new Response('content'), listOf(other), 0],
])('%s', async (_, file, answer, list, times) => {
  const heard = vi.fn();
  const hearer = {};
  const remove = page.on('renewed', heard, hearer);
  vi.stubGlobal('fetch', async (address: string) => (address === 'version.json' ? list() : answer()));
  files.voice(file);
  await step(100);
  expect(heard).toHaveBeenCalledTimes(times);
  remove();
});
