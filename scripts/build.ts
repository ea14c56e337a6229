// npm run build: makes the site to publish in dist/. Until it is whole, players go on with the one before.
import { execFileSync } from 'node:child_process';
import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, type Plugin } from 'vite';
import { packingTurn } from '../content/pack/paths';
import { waitForTurn } from '../content/pack/turn.mjs';
import { renewSite } from './renewSite';

const LICENCES = 'licences.txt';
const linkToLicences: Plugin = {
  name: 'link-to-licences',
  transformIndexHtml: () => [{ tag: 'link', attrs: { rel: 'license', href: `/${LICENCES}` } }],
};

// What is packed stays as it is until the site has it.
await waitForTurn(packingTurn);
const draft = mkdtempSync(join(tmpdir(), 'ciyu-site-'));
try {
  await build({ plugins: [linkToLicences], logLevel: 'warn', build: { outDir: draft, emptyOutDir: true } });
  execFileSync(process.execPath, ['--import', 'tsx', 'scripts/licences.ts', join(draft, LICENCES)]);
  renewSite('dist', [draft, 'public']);
  console.log('The site is in dist/');
} catch (error) {
  if (!/ENOSPC|No space left/i.test(`${error}`)) throw error;
  console.error(
    'The disk is full. Make room and build again; until then players go on with the site as it was',
  );
  process.exitCode = 1;
} finally {
  await rm(draft, { recursive: true, maxRetries: 3 });
}
