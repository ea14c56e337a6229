import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Need, SoonestFirst } from '../../content/pack/soonestFirst';
import type { Account, Accounts } from '../Accounts';
import { uploads } from '../areas/uploads';
import { HttpRefusal, send, sendJson, whileThere } from '../http/exchange';
import { type Form, readForm } from '../http/form';
import { spelledNow } from '../rules/spelledAnew';
import { LOGIN_EXPIRED, Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { UNREADABLE } from './hearSent';
import { Recordings } from './Recordings';
import type { Upload } from './Upload';
import { beginningOf, LONGEST } from './wav';

/** In bytes: a minute of speech. Of a page that hung, more comes than is listened to. */
const LONGEST_FORM = 2 << 20;
/** In bytes: more than any word, name or token has. */
const LONGEST_TEXT = 500;
/** Recordings of one player, beside the one that is being judged. A reader waits for the score, so there is hardly ever one. */
const MOST_WAITING = 4;
/** Of one player. Only the last recording comes again. */
const ANSWERS_KEPT = MOST_WAITING + 1;
const TOO_FAST = '读得太快啦，等一下再读吧！';

interface Sent {
  /** Of all who wait for the score: a recording whose line broke comes again on another one. */
  needs: Need[];
  judged: Promise<object>;
}

/** The recordings of one player, judged one after the other. */
class Reader {
  /** The last ones, by their numbers: one whose answer got lost comes again, and counts once. */
  private readonly known = new Map<number, Sent>();
  private readonly line = new SoonestFirst(1);

  isTooFast = (id: number) => !this.known.has(id) && this.line.length >= MOST_WAITING;

  /** What `judge` says, which hears whether anybody still waits for it. */
  answer(id: number, response: ServerResponse, judge: (isThere: () => boolean) => Promise<object>) {
    return whileThere(response, 0, (need) => {
      const before = this.known.get(id);
      const needs = before?.needs ?? [];
      needs.push(need);
      response.once('close', () => {
        needs.splice(needs.indexOf(need), 1);
        this.line.forgetAbsent();
      });
      if (before) return before.judged;
      const judged = this.line.take(needs, () => judge(() => needs.length > 0));
      if (Number.isSafeInteger(id)) this.remember(id, { needs, judged });
      return judged;
    });
  }

  private remember(id: number, sent: Sent) {
    this.known.set(id, sent);
    // A fault of ours may be over when the recording comes again.
    sent.judged.catch(() => this.known.delete(id));
    if (this.known.size > ANSWERS_KEPT) this.known.delete([...this.known.keys()][0]);
  }
}

/** Takes the recordings of the page recorder, and tells how well they were read. */
export class SpeechApi {
  private readonly recordings = new Recordings();
  private readonly readers = new WeakMap<Account, Reader>();

  constructor(
    private readonly sessionOf: (memberToken: string) => Session | undefined,
    private readonly accounts: Accounts,
  ) {}

  /** `path` stands below "/audio/". */
  async answer(path: string, request: IncomingMessage, response: ServerResponse) {
    const recording = this.recordings.get(path);
    if (recording) return send(response, 200, 'audio/wav', recording);
    const upload = Object.hasOwn(uploads, path) && (uploads as Record<string, Upload<unknown, object>>)[path];
    if (!upload || request.method !== 'POST') throw new HttpRefusal(404, 'There is no such upload');

    const form = needed(await readForm(request, LONGEST_FORM), upload);
    const session = this.sessionOf(text(form, 'MemberToken'));
    if (!session) return sendJson(response, { Code: 402, Msg: LOGIN_EXPIRED });
    const reader = this.readerOf(session.account);
    const id = Number.parseInt(text(form, 'RequestId'), 10);
    if (reader.isTooFast(id)) return sendJson(response, { Code: 429, Msg: TOO_FAST });
    if (response.destroyed) return;
    const judge = (isThere: () => boolean) => this.judge(session, form, upload, isThere);
    sendJson(response, await reader.answer(id, response, judge));
  }

  private readerOf(account: Account) {
    const reader = this.readers.get(account) ?? new Reader();
    this.readers.set(account, reader);
    return reader;
  }

  private async judge<Heard>(
    session: Session,
    form: Form,
    { hear, keep, count }: Upload<Heard, object>,
    isThere: () => boolean,
  ) {
    const file = form.get('AudioData') ?? Buffer.alloc(0);
    const field = (name: string) => spelledNow(text(form, name));
    try {
      const heard = await hear(file, field, { session, isThere });
      if (!heard) throw new Refusal(UNREADABLE, 400);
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

/** Copies what is listened to and read of a form: all of it would fill the memory while recordings wait. */
const needed = (form: Form, { isSentence }: Upload<unknown, object>): Form =>
  new Map(
    [...form].map(([name, part]) => [
      name,
      name === 'AudioData'
        ? beginningOf(part, isSentence ? LONGEST.sentence : LONGEST.word)
        : Buffer.from(part.subarray(0, LONGEST_TEXT)),
    ]),
  );

const text = (form: Form, name: string) => form.get(name)?.toString() ?? '';
