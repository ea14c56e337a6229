import type { Server } from 'node:http';
import { fileURLToPath } from 'node:url';

/** Something that whoever starts the server can mend: one sentence tells it. */
export class Trouble extends Error {}

/** Where accounts are kept, unless somebody names another folder. */
export const dataFolder = process.env.CIYU_DATA ?? fileURLToPath(new URL('../.data', import.meta.url));

const MOST = 65_535;

export function portIn(text: string | undefined, otherwise: number) {
  const port = text ? Number(text) : otherwise;
  if (Number.isInteger(port) && port >= 0 && port <= MOST) return port;
  throw new Trouble(`PORT has to be a number up to ${MOST}, and is "${text}"`);
}

/** Web addresses as browsers name them. A phone app's shell may have one of another kind. */
export const sitesIn = (text = '') =>
  text.split(/[\s,]+/).flatMap((site) => {
    if (!site) return [];
    if (!/^[\w.+-]+:\/\//.test(site) || !URL.canParse(site))
      throw new Trouble(`CIYU_SITES has to name addresses like https://play.example, and names "${site}"`);
    return /^https?:/.test(site) ? new URL(site).origin : site;
  });

const REASONS: Record<string, (port: number) => string> = {
  EADDRINUSE: (port) => `Port ${port} is in use. Stop what runs there, or set another one: PORT=${port + 1}`,
  EACCES: (port) => `Port ${port} is kept for the system. Start with one above 1023`,
};

export const listen = (http: Server, port: number, host = '127.0.0.1') =>
  new Promise<void>((ready, failed) => {
    http.once('error', (error: NodeJS.ErrnoException) => {
      const reason = REASONS[error.code ?? '']?.(port);
      failed(reason ? new Trouble(reason) : error);
    });
    http.listen(port, host, ready);
  });

/** Ends a start that has failed. What the system refuses, as a folder that can't be written, names itself. */
export function giveUp(error: unknown): never {
  const isPlain = error instanceof Trouble || (error instanceof Error && 'syscall' in error);
  console.error(isPlain ? error.message : error);
  process.exit(1);
}
