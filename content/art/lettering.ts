import { createRequire } from 'node:module';
import { convertSVGTextToPath, GlobalFonts } from '@napi-rs/canvas';
import { group, tag } from './drawing';

const require = createRequire(import.meta.url);
const TITLE = 'zcool-kuaile/files/zcool-kuaile-chinese-simplified-400';
/** Phonetic symbols lie in parts of their own. */
const WORD = ['latin', 'latin-ext', 'greek'].map((part) => `arimo/files/arimo-${part}-700`);
/** Each sign is drawn by the first file that has it. */
const FONTS = {
  title: [TITLE],
  text: ['noto-sans-sc/files/noto-sans-sc-chinese-simplified-700'],
  word: WORD,
  /** A Chinese title with English letters that children can read. */
  mixed: [...WORD, TITLE],
};
type Font = keyof typeof FONTS;

/** Half the room for the longest text. */
const MIDDLE = 4500;

const ready = new Set<Font>();
const outlines = new Map<string, string>();

/** Texts become outlines, so that a picture looks the same whatever fonts a machine has. Size 100, at 0. */
function outline(text: string, font: Font, anchor: 'start' | 'middle') {
  const key = `${font} ${anchor} ${text}`;
  let paths = outlines.get(key);
  if (paths === undefined) {
    const families = FONTS[font].map((file, i) => [`art ${font} ${i}`, file]);
    if (!ready.has(font))
      for (const [family, file] of families)
        GlobalFonts.registerFromPath(require.resolve(`@fontsource/${file}-normal.woff2`), family);
    ready.add(font);
    const plain = tag(
      'text',
      {
        // Letters of a second font would get lost to the left of the picture.
        x: MIDDLE,
        'text-anchor': anchor,
        'font-family': families.map(([family]) => `'${family}'`).join(),
        'font-size': 100,
      },
      escaped(text),
    );
    const svg = convertSVGTextToPath(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * MIDDLE}" height="200">${plain}</svg>`,
    ).toString();
    paths = [...svg.matchAll(/<path[^>]*>/g)]
      .map(([path]) =>
        path
          .replace(/ fill="[^"]*"/, '')
          .replace(/(?<=translate\()[^ ]+/, (x) => (Number(x) - MIDDLE).toFixed(2))
          .replace(/\/?>$/, '/>'),
      )
      .join('');
    outlines.set(key, paths);
  }
  return paths;
}

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

interface Look {
  fill?: string;
  /** A line around the letters. */
  edge?: string;
  line?: number;
  font?: Font;
  turn?: number;
  /** Begins at x. */
  left?: boolean;
  /** Another colour for the letter at a place. */
  marked?: (place: number) => string | undefined;
}

/** A text with its middle (or its left end) at x and its foot at y. */
export function letters(text: string, x: number, y: number, size: number, look: Look = {}) {
  const { fill = '#fff', edge, line = size / 6, font = 'title', turn, left, marked } = look;
  const paths = outline(text, font, left ? 'start' : 'middle');
  // Each letter is a path, and a blank is none.
  const places = [...text].flatMap((sign, i) => (sign === ' ' ? [] : [i]));
  let next = 0;
  const coloured = marked
    ? paths.replace(/<path/g, (path) => {
        const colour = marked(places[next++]);
        return colour ? `<path fill="${colour}"` : path;
      })
    : paths;
  const around = {
    fill: edge,
    stroke: edge,
    'stroke-width': (line * 100) / size,
    'stroke-linejoin': 'round',
  };
  return group(
    { x, y, scale: size / 100, turn },
    edge ? tag('g', around, paths) : '',
    tag('g', { fill }, coloured),
  );
}
