import type { Plugin } from 'vite';

/** The oldest browsers that play, as README.md promises, each with something that those before it can't read. */
const OLDEST = { chrome80: '() => 0 ?? 0', safari15: 'createImageBitmap' };

/** Newer syntax is written in their words. Functions that they lack come from `src/engine/browser/olderBrowsers.ts`. */
export const target = Object.keys(OLDEST);

/** Lets the page tell whoever comes with an older one. Such a browser stops at the second script. */
export const tellTooOld: Plugin = {
  name: 'tell-too-old',
  transformIndexHtml: () => [
    { tag: 'script', children: 'isTooOld = true', injectTo: 'body-prepend' },
    { tag: 'script', children: `isTooOld = ![${Object.values(OLDEST)}]`, injectTo: 'body-prepend' },
  ],
};

/**
 * Regular expressions that the oldest browsers can't read: with looks behind, or with newer flags, within or at the end.
 * A build can write them in no other words, and one of them ends the whole page there.
 */
const UNREADABLE = /\(\?(<[=!]|[ims]*-?[ims]+:)|RegExp\("(\\.|[^"\\])*", "\w*[dv]/;

export const readableExpressions: Plugin = {
  name: 'readable-expressions',
  apply: 'build',
  renderChunk(code) {
    const at = code.search(UNREADABLE);
    if (at >= 0) this.error(`Older browsers can't read this expression: ${code.slice(at, at + 80)}`);
  },
};
