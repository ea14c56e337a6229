import type { Server } from 'node:http';

/** Something that whoever starts the server can mend: one sentence tells it. */
export class Trouble extends Error {}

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

/** Ends a start that has failed. */
export function giveUp(error: unknown): never {
  console.error(error instanceof Trouble ? error.message : error);
  process.exit(1);
}
