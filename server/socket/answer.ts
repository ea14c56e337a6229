import { promisify } from 'node:util';
import { deflate, type ZlibOptions } from 'node:zlib';
import type { RequestPath } from '../../src/net/protocol';
import { check, isRequestPath } from '../../src/net/protocol/check';
import { handlers } from '../areas';
import { logFor } from '../log';
import { spelledNow } from '../rules/spelledAnew';
import type { World } from './handlers';
import { failure } from './Refusal';
import type { Session } from './Session';
import { tableText } from './tableText';

type Handle = (session: Session, fields: unknown, world: World) => object | Promise<object>;

/** Large tables that never change: packing one takes longer than all else. */
const SAME_FOR_ALL = new Set<string>([
  'Classification.GetAllBooksCompress',
  'Classification.GetBookWordsCompress',
  'WordGame.GetBigWordsCompress',
] satisfies RequestPath[]);
const packed = new Map<string, Promise<object>>();

/** A page that was open when a word was spelled anew asks for it, and sends it, as it was. */
const asSpelledNow = (fields: object) =>
  'Word' in fields && typeof fields.Word === 'string' ? { ...fields, Word: spelledNow(fields.Word) } : fields;

/**
 * Answers one request of a player. Nothing that a client sends ends the server or its connection. Who has left meanwhile may
 * get no answer.
 */
export async function answer(session: Session, path: string, sent: object, world: World) {
  const handle = isRequestPath(path) && (handlers[path] as Handle | undefined);
  if (!handle) return { Code: 404, Msg: '没有这个操作' };
  const checked = check(path, sent);
  if ('refusal' in checked) {
    logFor(`${session.account.id}`, `Refused: ${checked.refusal}`);
    return { Code: 400, Msg: '请求内容有误' };
  }
  const fields = asSpelledNow(checked.fields);
  const grant = async () => compressed(path, await handle(session, fields, world));
  const key = SAME_FOR_ALL.has(path) ? `${path} ${JSON.stringify(fields)}` : '';
  try {
    const granted = packed.get(key) ?? grant();
    if (key) packed.set(key, granted);
    return { Code: 200, ...(await granted) };
  } catch (error) {
    packed.delete(key);
    return failure(error, `${session.account.id}`, path);
  }
}

/** On another core: a long table takes 25 ms. */
const pack = promisify<Buffer, ZlibOptions, Buffer>(deflate);
/** In bytes: after each piece it waits for this thread, so a table is one or two. */
const PIECES = { chunkSize: 256 << 10 };

/** Word tables travel packed; their paths say so. */
async function compressed(path: RequestPath, granted: { Data?: object }) {
  if (!path.endsWith('Compress') || !granted.Data) return granted;
  const Data = (await pack(tableText(granted.Data), PIECES)).toString('base64');
  return { ...granted, Data, Compress: true };
}
