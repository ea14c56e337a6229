import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { inflateSync } from 'node:zlib';
import { vi } from 'vitest';
import { type ClientOptions, WebSocket } from 'ws';
import { levelUnits } from '../../content/words/levels';
import { Films } from '../../server/content/films';
import { type ServerOptions, startServer } from '../../server/main';
import type { Player } from '../../server/player/Player';
import { namesAt } from '../../server/rules/passes';
import type { WordMode } from '../../src/core/rules/wordMode';
import { changeAccounts } from '../support/accounts';
import { expectNoSlips } from '../support/watchedAnswers';

// biome-ignore lint/suspicious/noExplicitAny: tests read whatever the server sends.
export type Frame = Record<string, any>;

// Lists are asked for here, but nobody looks at a film afterwards.
vi.spyOn(Films.prototype, 'soonNeeded').mockReturnValue();

export const freshFolder = () => mkdtempSync(join(tmpdir(), 'ciyu-'));

const HOURS = 3_600_000;

/** Tests answer at once. By this clock they take their time, as a child does, and no test goes on past midnight. */
function unhurried() {
  let looks = 0;
  const isLate = new Date(Date.now() + 8 * HOURS).getUTCHours() >= 20;
  const back = isLate ? 4 * HOURS : 0;
  return () => Date.now() - back + 5000 * looks++;
}

const running: { close(): Promise<void> }[] = [];

export async function serve(options: ServerOptions & { port?: number } = {}) {
  const folder = options.folder ?? freshFolder();
  const server = await startServer({
    password: 'secret',
    ...options,
    folder,
    now: options.now ?? unhurried(),
  });
  running.push(server);
  return { ...server, folder, url: `http://127.0.0.1:${server.port}` };
}

/** With "player" and "demo" as friends. */
export async function serveFriends(options: ServerOptions = {}) {
  const server = await serve(options);
  const { client: player, login } = await Client.play(server, 'player');
  const { client: demo } = await Client.play(server, 'demo');
  await demo.ask('MyFriend.ApplyTo', { FriendId: login.Data.User.AccountId });
  const [{ Id }] = listIn(await player.ask('MyFriend.ApplyListCompress'));
  await player.ask('MyFriend.ApplyStatus', { Id, Status: 1 });
  for (const { socket } of [player, demo]) socket.terminate();
  return server;
}

/** With players, by the names of their accounts, who have more than newcomers do. */
export async function serveWith(players: Record<string, Partial<Player>>, options: ServerOptions = {}) {
  const { folder } = await serve(options);
  await closeAll();
  await changeAccounts(folder, ({ name, player }) => Object.assign(player, players[name]));
  return serve({ ...options, folder });
}

/** A player who has passed these modes in all units of a level. */
export const knows = (modes: WordMode[], island = 1, level = 1) => ({
  passes: Object.fromEntries(
    levelUnits(island, level).map((_, i) => [namesAt(island, level, i + 1).join('|'), modes.join('')]),
  ),
});

export async function closeAll() {
  await Promise.all(running.splice(0).map((each) => each.close()));
  expectNoSlips();
}

/** What came packed. */
export const unpacked = ({ Data }: Frame) => JSON.parse(inflateSync(Buffer.from(Data, 'base64')).toString());
export const listIn: (answer: Frame) => Frame[] = unpacked;

export async function post(url: string, body: unknown, headers = {}): Promise<Frame> {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  return (await fetch(url, { method: 'POST', headers, body: text })).json() as Promise<Frame>;
}

/** Posts as a visitor from another network address does. */
export const postFrom = (place: string, url: string, body: object) =>
  post(url, body, { 'X-Forwarded-For': place });

export const logIn = (url: string, AccountName: string, LoginPwd = 'secret') =>
  post(`${url}/ope/api/account_login`, { AccountName, LoginPwd, SysType: 0, channel_id: 401 });

/** Sends a recording as the page does. */
export async function upload(url: string, path: string, file: Buffer, fields: object): Promise<Frame> {
  const form = new FormData();
  form.append('AudioData', new Blob([new Uint8Array(file)]));
  for (const [name, value] of Object.entries(fields)) form.append(name, `${value}`);
  return (await fetch(`${url}/audio/${path}`, { method: 'POST', body: form })).json() as Promise<Frame>;
}

/** Has a code sent to a phone, which stands in the server's log. */
export async function codeFor(url: string, Mobile: string) {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  await post(`${url}/ope/api/sendsms`, { Mobile });
  const [[line]] = log.mock.calls;
  log.mockRestore();
  return /\d{6}$/.exec(line)?.[0] ?? '';
}

/** A game connection as it is: requests, their answers, and what comes unasked. */
export class Client {
  readonly pushes: Frame[] = [];
  private readonly waiting: { path: string; done: (frame: Frame) => void }[] = [];

  private constructor(readonly socket: WebSocket) {
    socket.on('message', (data) => this.receive(JSON.parse(String(data))));
  }

  static async open(port: number, options?: ClientOptions) {
    const socket = new WebSocket(`ws://127.0.0.1:${port}`, options);
    const client = new Client(socket);
    await new Promise((done, failed) => socket.once('open', done).once('error', failed));
    return client;
  }

  static async play(server: { port: number; url: string }, name: string) {
    const { MemberToken } = await logIn(server.url, name);
    const client = await Client.open(server.port);
    return { client, login: await client.ask('Account.Init', { MemberToken }), MemberToken };
  }

  ask(path: string, fields: object = {}) {
    return this.send(JSON.stringify({ Path: path, ...fields }), path);
  }

  send(text: string, path = '') {
    this.socket.send(text);
    return new Promise<Frame>((done) => this.waiting.push({ path, done }));
  }

  pushed = (path: string) => this.pushes.filter((frame) => frame.Path === path);

  private receive(frame: Frame) {
    const index = this.waiting.findIndex(({ path }) => path === frame.Path);
    if (index < 0) this.pushes.push(frame);
    else this.waiting.splice(index, 1)[0].done(frame);
  }
}
