import { protocol, type Request, type RequestPath } from './index';
import { type Fields, faultIn, isRecord } from './schema';

type Checked<P extends RequestPath = RequestPath> = { fields: Request<P> } | { refusal: string };

function fieldsAt(path: string): Fields | undefined {
  const entry = protocol.get(path);
  return entry?.use === 'request' ? entry.fields : undefined;
}

export const isRequestPath = (path: unknown): path is RequestPath =>
  typeof path === 'string' && fieldsAt(path) !== undefined;

/**
 * Checks what a client sent for a path: its typed fields, or a refusal that says what is missing or wrong.
 * Only the fields of the operation are handed on, so extra ones change nothing.
 */
export function check<P extends RequestPath>(path: P, sent: unknown): Checked<P> {
  const fields = fieldsAt(path);
  if (!fields) return { refusal: `${path} is no operation` };
  if (!isRecord(sent)) return { refusal: `${path}: the request must be a record` };
  const key = trapIn(sent);
  if (key) return { refusal: `${path}: ${key} is no field name` };
  const fault = faultIn(fields, sent);
  if (fault) return { refusal: `${path}: ${fault}` };
  const known = Object.keys(fields).filter((name) => Object.hasOwn(sent, name));
  return { fields: Object.fromEntries(known.map((name) => [name, sent[name]])) as Request<P> };
}

/** Names that reach into every object when a record is copied or merged by key. */
const TRAPS = ['__proto__', 'constructor', 'prototype'];

function trapIn(sent: object) {
  const left: object[] = [sent];
  for (const next of left) {
    const trap = TRAPS.find((name) => Object.hasOwn(next, name));
    if (trap) return trap;
    const isRecordOrList = (value: unknown) =>
      typeof value === 'object' && value && !ArrayBuffer.isView(value);
    left.push(...Object.values(next).filter(isRecordOrList));
  }
}
