/*
 * Checks how the server makes word pictures into a cache folder and hands them out. The spies
 * narrow the words to two files and count the looks at items, while the mocked stamp tells whether
 * the sources have changed. Both tests share the spies and nothing restores them in between, so
 * the second sets its own items.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, expect, test, vi } from 'vitest';
import * as items from '../../server/content/items';
import * as sources from '../../server/content/wordFiles';
import { waitFor } from '../support/waitFor';
import { closeAll, freshFolder, serve } from './client';

const FILES = ['imgs/words/cat.jpg', 'imgs/words/dog.jpg'];
const made = vi.spyOn(items, 'itemAt');
vi.spyOn(sources, 'wordFiles').mockReturnValue(FILES);
const stamp = vi.spyOn(sources, 'stampOfSources').mockResolvedValue('old');

afterAll(closeAll);

test('what lessons show is made once, before anybody asks, and goes when the words have changed', async () => {
  const cache = freshFolder();
  const kept = () => readdirSync(join(cache, 'content/made'));
  /** How many were looked at for it. */
  const start = async () => {
    made.mockClear();
    const server = await serve({ cache });
    await server.content.makeAhead();
    // Counted before the fetches, so that the check after them shows that handing out a picture
    // looks at no item again.
    const looks = made.mock.calls.length;
    for (const path of FILES) expect((await fetch(`${server.url}/assets/${path}`)).status).toBe(200);
    expect(made).toHaveBeenCalledTimes(looks);
    return looks;
  };
  expect([await start(), kept().length, await start()]).toEqual([2, 2, 0]);

  // The spy still calls through here. Taken after the next line, these would be the changed items.
  const [cat, dog] = FILES.map((path) => items.itemAt(path) as items.Item);
  made.mockImplementation((path) => (path === FILES[0] ? { ...cat, from: ['drawn anew'] } : dog));
  stamp.mockResolvedValue('new');
  const before = kept();
  expect([await start(), kept().length]).toEqual([2, 2]);
  expect(kept()).not.toEqual(before);
});

test('a picture that a whole class wants at once keeps no other one waiting', async () => {
  const begun: string[] = [];
  let end = () => {};
  const ended = new Promise<void>((done) => {
    end = done;
  });
  const make = (path: string) => async () => {
    begun.push(path);
    await ended;
    return Buffer.from(path);
  };
  made.mockImplementation((path) => ({ type: 'image/png', from: [path], make: make(path) }));
  const { url } = await serve({ cache: freshFolder() });
  const asked = [...Array(20).fill(FILES[0]), FILES[1]].map((path) => fetch(`${url}/assets/${path}`));
  // Nothing is finished until end() is called, so the dog must begin while the cat is still being
  // made. Exact equality also means that twenty requests for the cat began it once.
  await waitFor(() => expect(begun.toSorted()).toEqual(FILES));
  end();
  expect((await Promise.all(asked)).map(({ status }) => status)).toEqual(Array(21).fill(200));
});
