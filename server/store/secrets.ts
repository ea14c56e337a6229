import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';
import { Refusal } from '../socket/Refusal';
import { Turns } from '../Turns';

const work = promisify<string, Buffer, number, Buffer>(scrypt);
const AT_ONCE = 2;
/** More would wait longer than the game does. Each place has only its next ones here, so they all have their turn. */
const everybody = new Turns(200, AT_ONCE);
/** A whole class comes at once, from one place. */
const MOST_FROM_ONE_PLACE = 60;
const logins = new Turns(MOST_FROM_ONE_PLACE, AT_ONCE);
/** Anybody can make up hundreds of newcomers: they keep nobody of the same school from logging in. */
const newcomers = new Turns(MOST_FROM_ONE_PLACE, AT_ONCE);

/** In milliseconds, without the waiting for a turn. */
let lastTook = 50;

async function reckon(password: string, salt: Buffer) {
  const begun = performance.now();
  const hash = await work(password, salt, 32);
  lastTook = performance.now() - begun;
  return hash;
}

async function derive(password: string, salt: Buffer, turns: Turns, place?: string) {
  const hash = await turns.take(place, async () => everybody.take(everybody, () => reckon(password, salt)));
  if (!hash) throw new Refusal('现在登录的人太多啦，请过一会儿再试', 503);
  return hash;
}

/** What is stored of a password: its salt and hash. Players who are logged in already come from no place. */
export async function hashPassword(password: string, place?: string) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await derive(password, salt, newcomers, place)).toString('hex')}`;
}

/**
 * Where there is no password, the answer takes as long, but neither work nor room in the line: made-up names keep no
 * player out.
 */
export async function isPassword(password: string, stored?: string, place?: string) {
  if (!stored) {
    await logins.wait(place);
    await everybody.wait(everybody);
    return setTimeout(lastTook, false);
  }
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'hex'));
  return timingSafeEqual(await derive(password, salt, logins, place), hash);
}

export const newToken = () => randomBytes(32).toString('base64url');

/** What is stored of a token: nobody can log in with it. */
export const printOf = (token: string) => createHash('sha256').update(token).digest('hex');
