import { type ChildProcess, fork } from 'node:child_process';
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { endWith } from '../server/http/exchange';
import { pathOf } from '../server/http/routes';
import { typeOf } from '../server/http/siteFiles';
import type { VersionFile } from '../src/engine/formats';
import { encodeAddress } from '../src/engine/load/names';
import { endOf, patience } from './keepUp.mjs';
import { endUnlessPacked, root } from './setup.mjs';

type Content = string | Uint8Array;

/** What the packer tells: first the names of all files, then the content of each that was asked for. */
type Told = { names: VersionFile } | { path: string; content?: Content };

/** Answers what has not been packed yet when a page asks for it. False: the request is for another handler. */
export type Early = (request: IncomingMessage, response: ServerResponse) => boolean;

/** The client asks again a little later. */
const LATER = 503;

/**
 * Makes everything that the game shows and says, where it changed, while the game is already played: pages get names
 * without versions, and a file that isn't there yet comes as soon as it is made, before all others. Done once these
 * names are known, or nothing had changed.
 */
export async function packBeside(): Promise<Early> {
  const waiting = new Map<string, ServerResponse[]>();
  const isWorthAnother = patience();
  let packer: ChildProcess;
  /** While not all is packed. */
  let early: VersionFile | undefined;
  let packed: VersionFile | undefined;

  const answer = (path: string, status: number, content: Content = '') => {
    const sent = Buffer.from(content);
    for (const response of waiting.get(path) ?? [])
      endWith(
        response.writeHead(status, {
          'Content-Type': typeOf(path),
          'Content-Length': sent.length,
          'Cache-Control': 'no-cache',
        }),
        sent,
      );
    waiting.delete(path);
  };

  const pack = () =>
    new Promise<void>((begun) => {
      const begin = () => {
        packer = startPacker();
        return packer.on('message', (told: Told) => {
          if ('path' in told) return answer(told.path, told.content === undefined ? 404 : 200, told.content);
          early = told.names;
          begun();
        });
      };
      endOf(begin, 'close').then(([code, signal]) => {
        for (const path of [...waiting.keys()]) answer(path, LATER);
        // Children play already, and it goes on from where it was killed, which Windows tells by a code. With 1 it has said why.
        if (early && (signal || Number(code) > 1) && isWorthAnother()) return pack();
        // The keys that end the game can reach it while it ends by itself.
        if (!early && signal !== 'SIGINT') endUnlessPacked(code);
        early = undefined;
        begun();
      });
    });
  await pack();

  return (request, response) => {
    const path = pathOf(request).slice(1).replace('@2x', '');
    if (early && path === 'version.json') {
      response.writeHead(200, { 'Cache-Control': 'no-cache' }).end(JSON.stringify(early));
      return true;
    }
    if (early && Object.hasOwn(early, path)) {
      // A packer that has just died answers with its end.
      if (!waiting.has(path)) packer.send(path, () => {});
      waiting.set(path, [...(waiting.get(path) ?? []), response]);
      return true;
    }
    // A page that was opened before the end goes on with the names that it knows. Browsers keep for long only what came by
    // the others: these mean something else once the next version is packed.
    if (!early) packed ??= versions();
    if (!packed || !Object.hasOwn(packed, path)) return false;
    const Location = `/${encodeAddress(packed[path])}`;
    response.writeHead(307, { Location, 'Cache-Control': 'no-cache' }).end();
    return true;
  };
}

function versions(): VersionFile {
  try {
    return JSON.parse(readFileSync(join(root, 'public/version.json'), 'utf8'));
  } catch {
    return {};
  }
}

function startPacker() {
  const packer = fork(join(root, 'content/pack.ts'), ['beside'], {
    cwd: root,
    execArgv: ['--import', 'tsx'],
    // What it says goes through this process: nothing comes after the last word of a start that has failed.
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    serialization: 'advanced',
  });
  packer.stdout?.pipe(process.stdout);
  packer.stderr?.pipe(process.stderr);
  return packer;
}
