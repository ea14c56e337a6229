import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Accounts } from '../Accounts';
import { uploads } from '../areas/uploads';
import { HttpRefusal, readBody, send, sendJson } from '../http/exchange';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { Turns } from '../Turns';
import { UNREADABLE } from './hearSent';
import { Recordings } from './Recordings';
import type { Upload } from './Upload';

/** A minute of speech. */
const LONGEST = 2 << 20;
const ANSWERS_KEPT = 500;
/**
 * Recordings of one player, with the one that is being judged. A reader waits for the score, so there is hardly ever a
 * second.
 */
const MOST_WAITING = 5;
const TOO_FAST = '读得太快啦，等一下再读吧！';
/** Takes the recordings of the page recorder, and tells how well they were read. */
export class SpeechApi {
  private readonly recordings = new Recordings();
  /** Results of the last recordings: a recording whose answer got lost comes again, and counts once. */
  private readonly judged = new Map<string, Promise<object>>();
  private readonly turns = new Turns(MOST_WAITING);

  constructor(
    private readonly sessionOf: (memberToken: string) => Session | undefined,
    private readonly accounts: Accounts,
  ) {}

  /** `path` stands below "/audio/". */
  async answer(path: string, request: IncomingMessage, response: ServerResponse) {
    const recording = this.recordings.get(path);
    if (recording) return send(response, 200, 'audio/wav', recording);
    const upload = Object.hasOwn(uploads, path) && (uploads as Record<string, Upload<unknown>>)[path];
    if (!upload || request.method !== 'POST') throw new HttpRefusal(404, 'There is no such upload');

    const form = await readForm(request);
    const session = this.sessionOf(text(form.get('MemberToken')));
    if (!session) return sendJson(response, { Code: 402, Msg: '登录状态已过期，请重新登录！' });
    const id = text(form.get('RequestId'));
    const key = `${session.account.id} ${id}`;
    const judged =
      (id && this.judged.get(key)) ||
      this.turns.take(session.account, () => this.judge(session, form, upload));
    if (!judged) return sendJson(response, { Code: 429, Msg: TOO_FAST });
    if (id) {
      this.judged.set(key, judged);
      // A fault of ours may be over when the recording comes again.
      judged.catch(() => this.judged.delete(key));
      if (this.judged.size > ANSWERS_KEPT) this.judged.delete([...this.judged.keys()][0]);
    }
    sendJson(response, await judged);
  }

  private async judge<Heard>(session: Session, form: FormData, { hear, keep, count }: Upload<Heard>) {
    const audio = form.get('AudioData');
    const file = audio instanceof Blob ? Buffer.from(await audio.arrayBuffer()) : Buffer.alloc(0);
    const field = (name: string) => text(form.get(name));
    try {
      const heard = await hear(file, field, session);
      if (!heard) return { Code: 400, Msg: UNREADABLE };
      const name = this.recordings.keep(keep?.(heard) ?? file, session.account);
      const address = `${session.site}/audio/${name}`;
      const result = count(session, field, heard, address);
      await this.accounts.keep(session.account);
      return { Code: 200, ...result };
    } catch (error) {
      if (error instanceof Refusal) return { Code: error.code, Msg: error.message };
      throw error;
    }
  }
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');

async function readForm(request: IncomingMessage) {
  const body = await readBody(request, LONGEST);
  try {
    const type = request.headers['content-type'] ?? '';
    return await new Response(new Uint8Array(body), { headers: { 'Content-Type': type } }).formData();
  } catch {
    throw new HttpRefusal(400, 'The upload must be a form');
  }
}
