import { readFileSync } from 'node:fs';
import { defineConfig, type HtmlTagDescriptor, type Plugin } from 'vite';
import { readableExpressions, target, tellTooOld } from './scripts/oldestBrowsers.ts';
import { FIRST_PICTURES } from './src/core/tables/firstPictures.ts';
import type { AtlasFile, VersionFile } from './src/engine/formats';

/** The fonts are named in the page itself: a style sheet that doesn't come would keep the whole game from starting. */
const fontsInPage: Plugin = {
  name: 'fonts-in-page',
  transformIndexHtml() {
    const faces = readFileSync('public/font/fonts.css', 'utf8');
    return [{ tag: 'style', children: faces.replaceAll('url("', 'url("/font/'), injectTo: 'head' }];
  },
};

const packed = <Content>(file: string) => JSON.parse(readFileSync(`public/${file}`, 'utf8')) as Content;

/**
 * What the first screen is made of, as files. A page that is built beside the packer names none: as soon as something is
 * packed anew, files have other names, and those before are gone.
 */
function firstFiles() {
  if (process.env.CIYU_PACKED_ANEW) return [];
  const versions = packed<VersionFile>('version.json');
  const filesOf = (paths: readonly string[]) => paths.flatMap((path) => versions[path] ?? []);
  const atlases = filesOf(FIRST_PICTURES.filter((path) => path.endsWith('.atlas')));
  const pages = atlases.flatMap((file) => packed<AtlasFile>(file).pages);
  return filesOf(['fileconfig.json', 'Loading.scene', ...FIRST_PICTURES, ...pages]);
}

const ahead = (rel: string, file: string, as: string): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { rel, as, crossorigin: true, href: `/${encodeURI(file)}` },
});

/**
 * The first screen would ask for its files one after the other, as each names the next. The page names them all, and the
 * parts of the drawing library that a browser needs, so that they come side by side with the code.
 */
const firstScreen: Plugin = {
  name: 'first-screen',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(_, { bundle = {} }) {
      const chunks = Object.values(bundle).filter((part) => part.type === 'chunk');
      const drawing = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith('/browserAll.mjs'));
      const code = drawing ? [drawing.fileName, ...drawing.imports] : [];
      return [
        ...code.map((file) => ahead('modulepreload', file, 'script')),
        ...firstFiles().map((file) => ahead('preload', file, 'fetch')),
      ];
    },
  },
};

/** The development server would open any file of this machine in an editor, for every page and device that asks. */
const noEditor: Plugin = {
  name: 'no-editor',
  configureServer({ middlewares }) {
    middlewares.use('/__open-in-editor', (_request, response) => response.writeHead(404).end());
  },
};

/** What pages are made of. Nothing else is served or watched: accounts, keys and history lie in this folder as well. */
export const pages = ['index.html', 'src', 'content', 'public', 'node_modules', 'scripts/bench'];

export default defineConfig({
  plugins: [fontsInPage, firstScreen, tellTooOld, readableExpressions, noEditor],
  publicDir: 'public',
  // `scripts/settings.mjs` has read the file of settings: there is one way to write them.
  envDir: false,
  server: { fs: { strict: 'extended', allow: pages } },
  oxc: { target },
  optimizeDeps: {
    // Found at the start, so that no page is loaded twice when its code comes to a package later.
    entries: ['index.html', 'src/**/*.ts', 'scripts/bench/page.ts'],
    rolldownOptions: { transform: { target } },
  },
  build: {
    target,
    // The game server has "/assets/" for its voices and pictures.
    assetsDir: 'code',
    // What is packed lies beside the built page, or is brought there by `npm run build`.
    copyPublicDir: false,
    chunkSizeWarningLimit: 900,
  },
});
