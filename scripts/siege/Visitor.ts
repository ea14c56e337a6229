import { randomBytes } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { type RawData, WebSocket } from 'ws';

/** Whatever the game answers. */
export type Answer = Record<string, unknown> & { Code?: number };

export const port = Number(process.env.PORT);
// Nothing goes on when whoever has begun it has ended.
process.once('disconnect', () => process.exit());

const upTo = (most: number) => Math.ceil(Math.random() * most);

/** The network address behind which the class plays. */
export const SCHOOL = '203.0.113.7';
/** One that nobody else has. */
export const elsewhere = () => `${10 + upTo(180)}.${upTo(254)}.${upTo(254)}.${upTo(254)}`;

/** A browser that comes from a network address, as the proxy in front of the game names it. */
export class Visitor {
  private cookie = '';
  private line?: WebSocket;
  private readonly waiting = new Map<string, ((answer: Answer) => void)[]>();
  private asked = Date.now();
  /** Opens the game of the player. */
  token = '';

  constructor(private readonly house = elsewhere()) {}

  private get headers() {
    return { 'X-Forwarded-For': this.house, Cookie: this.cookie };
  }

  /** Asks for a file, or posts something. There is no code in the answer when the connection breaks before. */
  async ask(path: string, posted?: object): Promise<Answer> {
    const body = posted instanceof FormData ? posted : JSON.stringify(posted);
    const method = body ? 'POST' : 'GET';
    try {
      const answer = await fetch(`http://localhost:${port}${path}`, { method, headers: this.headers, body });
      this.cookie = answer.headers.getSetCookie()[0]?.split(';')[0] ?? this.cookie;
      const text = await answer.text();
      return text.startsWith('{') ? JSON.parse(text) : { Code: answer.status };
    } catch {
      return {};
    }
  }

  /** Opens an account and its game. */
  async register() {
    await this.ask('/check_in');
    const [AccountName, LoginPwd] = [`a${randomBytes(8).toString('hex')}`, randomBytes(6).toString('hex')];
    for (;;) {
      const { Code, MemberToken } = await this.ask('/ope/api/accountregister', { AccountName, LoginPwd });
      this.token = `${MemberToken}`;
      if (Code === 200) break;
      await setTimeout(1000);
    }
    await this.play();
    await this.tell('Account.Role', { RoleId: 101 });
    return this;
  }

  /** Opens the game anew, as a page does that has lost its line. */
  async play() {
    this.leave();
    const line = new WebSocket(`ws://localhost:${port}`, { headers: this.headers });
    this.line = line;
    line.on('message', (data) => this.hear(data));
    line.on('close', () => this.line === line && this.leave());
    await new Promise((done, failed) => line.once('open', done).on('error', failed));
    return this.tell('Account.Init', { MemberToken: this.token });
  }

  leave() {
    this.line?.terminate();
    this.line = undefined;
    for (const done of [...this.waiting.values()].flat()) done({});
    this.waiting.clear();
  }

  /** Asks something of the game. There is no code in the answer when the line breaks before. */
  tell(Path: string, fields: object = {}) {
    if (this.line?.readyState !== WebSocket.OPEN) return Promise.resolve<Answer>({});
    this.line.send(JSON.stringify({ Path, RequestId: ++this.asked, ...fields }));
    return new Promise<Answer>((done) => this.waiting.set(Path, [...(this.waiting.get(Path) ?? []), done]));
  }

  private hear(data: RawData) {
    const answer = JSON.parse(`${data}`);
    this.waiting.get(answer.Path)?.shift()?.(answer);
  }
}
