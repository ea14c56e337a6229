import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    /** The folder of the built pages. */
    site: string;
  }
}

const PAGES = 'tests/browser/pages';

/** The game and the pages of the tests are built once for all of them, with what only development has. */
export async function setup(project: TestProject) {
  const site = mkdtempSync(join(tmpdir(), 'ciyu-site-'));
  const pages = readdirSync(PAGES).map((page) => [page.replace('.ts', ''), join(PAGES, page)]);
  await build({
    logLevel: 'error',
    mode: 'development',
    build: {
      outDir: site,
      minify: false,
      rolldownOptions: {
        input: { index: 'index.html', ...Object.fromEntries(pages) },
        output: {
          // Tests ask for their pages by name; the game's code changes its name with each build.
          entryFileNames: ({ name }) => (name === 'index' ? 'code/[name]-[hash].js' : '[name].js'),
        },
      },
    },
  });
  project.provide('site', site);
  return () => rmSync(site, { recursive: true, force: true });
}
