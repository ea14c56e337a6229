import { existsSync, readFileSync } from 'node:fs';
import type { RequestListener } from 'node:http';
import { join } from 'node:path';
import { pathOf } from './routes';
import { contentOf, sendFile, siteFiles } from './siteFiles';

/** They name all other files of a build. */
const NAMING = ['index.html', 'version.json'];

/**
 * A built page for a server that runs on while another one is built: whoever comes gets the one that goes with what the
 * server knows, until it starts anew, or the old code is gone.
 */
export function steadyPage(site: string): RequestListener {
  const atStart = new Map(NAMING.map((file) => [file, contentOf(join(site, file))]));
  const [code = ''] = /code\/index-[\w-]+\.js/.exec(readFileSync(join(site, 'index.html'), 'utf8')) ?? [];
  const now = siteFiles(site);
  return (request, response) => {
    const file = pathOf(request).slice(1) || 'index.html';
    const content = atStart.get(file);
    if (content && existsSync(join(site, code))) sendFile(response, file, content);
    else now(request, response);
  };
}
