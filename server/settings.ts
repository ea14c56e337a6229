import { existsSync } from 'node:fs';
import type { Server } from 'node:http';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { easyFault, passwordFault } from '../src/core/rules/accountRules';
import type { Reach } from './http/visitors';

/** Something that whoever starts the server can mend: one sentence tells it. */
export class Trouble extends Error {}

/** Where accounts are kept, unless somebody names another folder. */
export const dataFolder = process.env.CIYU_DATA || fileURLToPath(new URL('../.data', import.meta.url));

/** Whoever has misspelled the folder would believe that all accounts are lost. */
export function tellNewFolder() {
  if (!process.env.CIYU_DATA || existsSync(join(dataFolder, 'records'))) return;
  console.log(`${dataFolder} 里还没有账号，从头开始。要接着以前的玩，请检查 CIYU_DATA 有没有写错
${dataFolder} held no accounts: new ones begin there. To go on with earlier ones, check what CIYU_DATA names`);
}

const MOST = 65_535;

export function portIn(text: string | undefined, otherwise: number) {
  const port = text ? Number(text) : otherwise;
  if (Number.isInteger(port) && port >= 0 && port <= MOST) return port;
  throw new Trouble(`PORT 应该是 ${MOST} 以内的数字，这里却是“${text}”
PORT has to be a number up to ${MOST}, and is "${text}"`);
}

/** The accounts that are there from the start are guarded as those of players are. */
export function passwordIn(text: string | undefined, reach: Reach) {
  const isEasy = () => reach === 'web' && ['player', 'demo'].some((name) => easyFault(text ?? '', name));
  if (!text || !(passwordFault(text) || isEasy())) return text;
  throw new Trouble(`CIYU_PASSWORD 要有 3 到 32 个字母、数字或符号，不能有空格；公开的网站上还要不容易猜到
CIYU_PASSWORD needs 3 to 32 letters, digits or signs without blanks, and has to be hard to guess on the web`);
}

/** A site as browsers name it, which headers can hold. The Chinese names of web pages have letters there; others have none. */
const SITE = /^[a-z][\w.+-]*:\/\/[\w.:[\]-]*$/;

/** Web addresses. A phone app's shell may have one of another kind. */
export const sitesIn = (text = '') =>
  text.split(/[\s,，、]+/).flatMap((written) => {
    if (!written) return [];
    const { protocol, host } = URL.canParse(written) ? new URL(written) : { protocol: '', host: '' };
    const site = `${protocol}//${host}`;
    if (written.includes('://') && SITE.test(site)) return site;
    throw new Trouble(`CIYU_SITES 要写 https://play.example 这样的地址，这里却是“${written}”
CIYU_SITES has to name addresses like https://play.example, and names "${written}"`);
  });

/** How to start once more, in every shell. */
const again = `npm run ${process.env.npm_lifecycle_event ?? 'start'}`;

/** Windows keeps ports for virtual machines, a hundred and more in a row: the next one would be refused as well. */
const farFrom = (port: number) => (port % 50_000) + 2000;

const REASONS: Record<string, (port: number) => string> = {
  EADDRINUSE: (port) => `端口 ${port} 已经被占用。关掉占用它的程序，或者换一个：${again} PORT=${port + 1}
Port ${port} is in use. Stop what runs there, or take another one: ${again} PORT=${port + 1}`,
  EACCES: (port) => `端口 ${port} 留给系统使用，请换一个：${again} PORT=${farFrom(port)}
Port ${port} is kept for the system. Take another one: ${again} PORT=${farFrom(port)}`,
};

/**
 * So many may come at one moment. Whoever comes beside them has to ask again, mostly after a second: that slows a script that
 * opens thousands, and the line stays short for everybody else.
 */
export const MOST_ARRIVING = 1024;

const { userLimits } = process.report.getReport() as {
  userLimits?: { open_files: { soft: number | 'unlimited' } };
};
/** How many files and connections the system lets the game have open at once. Windows names no limit. */
export const FILE_HANDLES = Number(userLimits?.open_files.soft) || Number.POSITIVE_INFINITY;

/** Where those wait who came since the game has ended unexpectedly: `keepUp` has kept it open. */
const { OPEN_PORT } = process.env;

export const listen = (http: Server, port: number, host = '127.0.0.1') =>
  new Promise<void>((ready, failed) => {
    http.once('error', (error: NodeJS.ErrnoException) => {
      const reason = REASONS[error.code ?? '']?.(port);
      failed(reason ? new Trouble(reason) : error);
    });
    http.listen(
      { ...(OPEN_PORT ? { fd: Number(OPEN_PORT) } : { port, host }), backlog: MOST_ARRIVING },
      ready,
    );
  });

/** Ends a start that has failed. What the system refuses, as a folder that can't be written, names itself. */
export function giveUp(error: unknown): never {
  const isPlain = error instanceof Trouble || (error instanceof Error && 'syscall' in error);
  console.error(isPlain ? error.message : error);
  process.exit(1);
}
