import { Allowance } from './Allowance';
import { text } from './plainJson';

/** What others have sent, as one line of the server's log, without anything that could fake another line. */
export const oneLine = (text: string, most = 300) =>
  text.slice(0, most).replace(/[\p{Cc}\u2028\u2029]+/gu, ' ');

export const reportLine = ({ msg, act_key }: Record<string, unknown>) => oneLine(text(msg ?? act_key));

const lines = new Allowance(20, 200);

/**
 * Tells what a visitor has caused, who is known by their place or account: of each a few lines a minute, so that nobody
 * fills the disk.
 */
export function logFor(visitor: string, text: string, ...error: unknown[]) {
  if (lines.take(visitor)) (error.length ? console.error : console.warn)(oneLine(text), ...error);
}
