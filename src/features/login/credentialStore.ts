import { KeyConfig } from '../../core/KeyConfig';
import { storage } from '../../core/storage';

const DATABASE = 'ciyu';
const STORE = 'credentials';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

/**
 * The password of the last login, which fills the form the next time. It lies in the browser's database, encrypted
 * with a key that the browser uses but never hands out. Where a browser has neither, as on a page without https, it is
 * known until the page closes.
 */
export const credentialStore = {
  /** Empty when there is none. A password that older versions kept in clear moves here. */
  read: () =>
    inTurn(async () => {
      const plain = storage.getItem(KeyConfig.PASSWORD);
      if (plain === null) return unsealed || open();
      storage.removeItem(KeyConfig.PASSWORD);
      await seal(plain).catch(ignore);
      return plain;
    }),

  /** `isMadeUp`: the game thought of it, and the player may never have read it. */
  write: (password: string, isMadeUp = false) =>
    inTurn(async () => {
      if (isMadeUp) storage.setItem('isPwdMadeUp', '1');
      else storage.removeItem('isPwdMadeUp');
      unsealed = password;
      await seal(password);
      unsealed = '';
    }),

  /** Empty when the player has chosen the password. */
  readMadeUp: async () => (storage.getItem('isPwdMadeUp') ? credentialStore.read() : ''),

  clear: () =>
    inTurn(async () => {
      unsealed = '';
      storage.removeItem(KeyConfig.PASSWORD);
      storage.removeItem('isPwdMadeUp');
      await access('readwrite', (records) => records.delete('password'));
    }),
};

let unsealed = '';
let last: Promise<unknown> = Promise.resolve();

/** Runs the requests in their order; one that fails leaves the form empty. */
function inTurn<T>(work: () => Promise<T>): Promise<T | ''> {
  const done = last.then(work).catch(ignore);
  last = done;
  return done;
}

const ignore = () => '' as const;

async function seal(password: string) {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(password);
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key(), text);
  await access('readwrite', (records) => records.put({ iv, data } satisfies Sealed, 'password'));
}

async function open() {
  const sealed = await access<Sealed | undefined>('readonly', (records) => records.get('password'));
  if (!sealed) return '';
  const { iv, data } = sealed;
  return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await key(), data));
}

async function key() {
  const known = await access<CryptoKey | undefined>('readonly', (records) => records.get('key'));
  if (known) return known;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await access('readwrite', (records) => records.put(made, 'key'));
  return made;
}

/** One step in the database, done when it is on the disk. */
async function access<T>(mode: IDBTransactionMode, step: (records: IDBObjectStore) => IDBRequest<T>) {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await outcome(opening);
  try {
    return await outcome(step(database.transaction(STORE, mode).objectStore(STORE)));
  } finally {
    database.close();
  }
}

const outcome = <T>(request: IDBRequest<T>) =>
  new Promise<T>((done, failed) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => failed(request.error);
  });
