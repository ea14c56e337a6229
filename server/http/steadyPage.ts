import { cpSync, existsSync, mkdtempSync, readFileSync } from 'node:fs';
import type { RequestListener } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathOf } from './routes';
import { siteFiles } from './siteFiles';

/** They name all other files of a build. */
const NAMING = ['index.html', 'version.json'];

/**
 * A built page for a server that runs on while another one is built: whoever comes gets the one that goes with what the
 * server knows, until it starts anew, or the old code is gone.
 */
export function steadyPage(site: string): RequestListener {
  const atStart = mkdtempSync(join(tmpdir(), 'ciyu-page-'));
  for (const file of NAMING) cpSync(join(site, file), join(atStart, file));
  const [code = ''] = /code\/index-[\w-]+\.js/.exec(readFileSync(join(site, 'index.html'), 'utf8')) ?? [];
  const [old, now] = [siteFiles(atStart), siteFiles(site)];
  return (request, response) => {
    const file = pathOf(request).slice(1) || 'index.html';
    const answer = NAMING.includes(file) && existsSync(join(site, code)) ? old : now;
    answer(request, response);
  };
}
