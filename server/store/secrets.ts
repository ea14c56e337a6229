import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const work = promisify<string, Buffer, number, Buffer>(scrypt);

/** Two passwords at a time: the disk works on the same few threads, and players wait for it. */
const lanes: Promise<unknown>[] = [Promise.resolve(), Promise.resolve()];

function derive(password: string, salt: Buffer, length: number) {
  const derived = (lanes.shift() as Promise<unknown>).then(() => work(password, salt, length));
  lanes.push(derived.catch(() => {}));
  return derived;
}

/** What is stored of a password: its salt and hash. */
export async function hashPassword(password: string) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await derive(password, salt, 32)).toString('hex')}`;
}

export async function isPassword(password: string, stored: string) {
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'hex'));
  return timingSafeEqual(await derive(password, salt, 32), hash);
}

export const newToken = () => randomBytes(32).toString('base64url');

/** What is stored of a token: nobody can log in with it. */
export const printOf = (token: string) => createHash('sha256').update(token).digest('hex');
