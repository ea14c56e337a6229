/*
 * Checks that the storage works within a run whatever the browser does, and what is left of it for
 * the next run. Each case puts another window in place, with the token 'old' kept from before or
 * with no access at all.
 */
import { expect, test, vi } from 'vitest';
import { storage } from '../../src/core/storage';

const refuse = () => {
  throw new DOMException('', 'QuotaExceededError');
};

/** What a browser kept in an earlier run. */
const earlier = (more = {}) => {
  const kept = new Map([['LoginToken', 'old']]);
  return {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, text: string) => void kept.set(key, text),
    removeItem: (key: string) => void kept.delete(key),
    clear: () => kept.clear(),
    ...more,
  };
};

test.each([
  ['keeps all', { localStorage: earlier() }, 'new'],
  ["doesn't tell what it keeps", { localStorage: earlier({ getItem: refuse }) }, null],
  ['is full', { localStorage: earlier({ setItem: refuse }) }, null],
  [
    'is broken',
    { localStorage: earlier({ getItem: refuse, setItem: refuse, removeItem: refuse, clear: refuse }) },
    null,
  ],
  [
    'lets nobody look at its storage',
    {
      // Here the mere reading of the property throws, before any method can be called.
      get localStorage() {
        return refuse();
      },
    },
    null,
  ],
])('a browser that %s', async (_name, window, next) => {
  vi.stubGlobal('window', window);
  storage.setItem('LoginToken', 'new');
  expect(storage.getItem('LoginToken')).toBe('new');

  // Loading the module afresh forgets what it held in memory, so the second copy sees what the
  // browser kept. A full browser must give null there and not 'old', or an outdated token would
  // come back.
  vi.resetModules();
  const { storage: nextRun } = await import('../../src/core/storage');
  expect(nextRun.getItem('LoginToken')).toBe(next);

  storage.removeItem('LoginToken');
  expect(storage.getItem('LoginToken')).toBeNull();
  storage.setItem('LoginToken', 'new');
  storage.clear();
  expect(storage.getItem('LoginToken')).toBeNull();
});
