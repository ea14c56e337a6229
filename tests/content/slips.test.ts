/*
 * Checks that the written content has no slips, and that a repeated heading in a text file changes
 * nothing in what is read.
 */
import { afterAll, expect, it, vi } from 'vitest';
import { allSlips } from '../../content/allSlips';
import * as reading from '../../content/readText';
import { told } from '../../content/slips';

it('has no slip in what people write for the game', () => {
  expect(allSlips().map(told)).toEqual([]);
});

/** All that the game reads of texts and tables, when their headings are written in this way. */
async function madeWith(heading: string) {
  // Modules loaded before would keep the reader they were given, so each run has to load the
  // tables afresh.
  vi.resetModules();
  vi.doMock('../../content/readText', () => ({
    ...reading,
    readText: (file: string) =>
      /[\\/](tables|texts|phonics)[\\/]/.test(file)
        ? reading.readText(file).replace(/^== .*/gm, heading)
        : reading.readText(file),
  }));
  const { tables } = await import('../../content/tables');
  const { voices } = await import('../../content/texts/voices');
  return JSON.stringify([tables(), voices()]);
}

afterAll(() => vi.doUnmock('../../content/readText'));

it('loses nothing where a heading stands twice', async () => {
  // $& puts the matched heading back, so the first run changes nothing and the second writes it
  // twice. The runs must follow one another, as both replace the same module.
  const [whole, doubled] = [await madeWith('$&'), await madeWith('$&\n$&')];
  expect(doubled === whole).toBe(true);
});
