import { readFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';

/** The fonts are named in the page itself: a style sheet that doesn't come would keep the whole game from starting. */
const fontsInPage: Plugin = {
  name: 'fonts-in-page',
  transformIndexHtml() {
    const faces = readFileSync('public/font/fonts.css', 'utf8');
    return [{ tag: 'style', children: faces.replaceAll('url("', 'url("/font/'), injectTo: 'head' }];
  },
};

/** What pages are made of. Nothing else is served or watched: accounts, keys and history lie in this folder as well. */
export const pages = ['index.html', 'src', 'content', 'public', 'node_modules', 'scripts/bench'];

export default defineConfig({
  plugins: [fontsInPage],
  publicDir: 'public',
  server: { fs: { strict: 'extended', allow: pages } },
  // Found at the start, so that no page is loaded twice when its code comes to a package later.
  optimizeDeps: { entries: ['index.html', 'src/**/*.ts', 'scripts/bench/page.ts'] },
  // The game server has "/assets/" for its voices and pictures.
  build: { target: 'es2022', assetsDir: 'code', chunkSizeWarningLimit: 900 },
});
