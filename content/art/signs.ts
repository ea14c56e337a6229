import { type Drawing, drawing, fade, group, tag } from './drawing';
import { emoji, type Look } from './emoji';
import { pill, rect } from './frames';
import { letters } from './lettering';
import { TONES, type Tone } from './look';
import { thing } from './things';

/** A drawing made of one thing that fills it. */
export const icon = (name: string, size = 64, look?: Look): Drawing =>
  drawing(size, size, thing(name, size / 2, size / 2, size * 0.97, look));

const line = (d: string, color: string, width: number) =>
  tag('path', {
    d,
    fill: 'none',
    stroke: color,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  });

/** Simple signs in a box of 100, drawn as one line. */
const SIGNS = {
  tick: 'M22 54 L42 74 L80 30',
  cross: 'M28 28 L72 72 M72 28 L28 72',
  back: 'M58 22 L30 50 L58 78',
  on: 'M42 22 L70 50 L42 78',
  up: 'M22 62 L50 34 L78 62',
  down: 'M22 38 L50 66 L78 38',
  plus: 'M50 24 V76 M24 50 H76',
  minus: 'M24 50 H76',
  question: 'M33 36 C34 14 68 16 67 37 C66 52 50 50 50 64 M50 80 V81',
  info: 'M50 24 V25 M50 44 V76',
  play: 'M40 30 L70 50 L40 70 Z M46 44 L55 50 L46 56 Z',
  pause: 'M38 28 V72 M62 28 V72',
  again: 'M68 30 A28 28 0 1 0 78 52 M72 14 V33 H53',
  home: 'M22 50 L50 24 L78 50 M32 46 V76 H68 V46',
  menu: 'M24 30 H76 M24 50 H76 M24 70 H76',
  erase: 'M30 26 H84 Q92 26 92 34 V66 Q92 74 84 74 H30 L8 50 Z M48 40 L68 60 M68 40 L48 60',
  enter: 'M82 24 V56 H20 M38 36 L18 56 L38 76',
  capitals: 'M50 14 L84 50 H66 V68 H34 V50 H16 Z M34 84 H66',
} as const;

export type Sign = keyof typeof SIGNS;

export const sign = (name: Sign, x: number, y: number, size: number, color = '#fff', width = 14) =>
  group({ x: x - size / 2, y: y - size / 2, scale: size / 100 }, line(SIGNS[name], color, width));

/** A button that says in one sign and one word what it does. */
export const wayOn = (text: string, mark: Sign, tone: Tone, width: number, height: number) => {
  const { body, ...size } = pill(tone, width, height);
  const [middle, edge] = [(height - 7) / 2, TONES[tone][2]];
  return drawing(
    size.width,
    size.height,
    body,
    tag('circle', { cx: middle + 4, cy: middle, r: middle * 0.66, fill: '#fff' }),
    sign(mark, middle + 4, middle, middle * 1.15, edge, 17),
    letters(text, width / 2 + middle * 0.72, middle + height * 0.14, height * 0.4, { edge }),
  );
};

/** A round button with a foot; `draw` puts something in its middle. */
export function roundButton(tone: Tone, size: number, draw: (middle: number) => string): Drawing {
  const [light, full, foot] = TONES[tone];
  const c = size / 2;
  const r = c - 4;
  return drawing(
    size,
    size,
    tag('circle', { cx: c, cy: c + 2.5, r: r + 1, fill: foot }),
    tag('circle', {
      cx: c,
      cy: c - 1.5,
      r,
      fill: fade([light, full]),
      stroke: '#fff',
      'stroke-width': size / 20,
    }),
    tag('ellipse', { cx: c, cy: c - r * 0.52, rx: r * 0.56, ry: r * 0.2, fill: '#fff', opacity: 0.35 }),
    draw(c - 1.5),
  );
}

export const signButton = (name: Sign, tone: Tone = 'orange', size = 64) =>
  roundButton(tone, size, (c) => sign(name, c, c, size * 0.62, '#fff', 13));

/** The button to tap for hearing something. */
export const soundButton = (tone: Tone, size: number) =>
  roundButton(tone, size, (c) =>
    group(
      { x: c, y: c, scale: size / 108 },
      tag('path', {
        d: 'M-27 -11 h13 l20 -17 v56 l-20 -17 h-13 Z',
        fill: '#fff',
        stroke: '#fff',
        'stroke-width': 5,
        'stroke-linejoin': 'round',
      }),
      line('M15 -11 q8 11 0 22 M25 -20 q15 20 0 40', '#fff', 6),
    ),
  );

/** A white coin with an emoji in it: entries of the hub and tools. */
export const entry = (name: string, size = 92, look?: Look) =>
  entryWith(size, emoji(name, size / 2, size / 2 - 1, size * 0.66, look));

/** The white coin of an entry with anything in it. */
export function entryWith(size: number, body: string): Drawing {
  const c = size / 2;
  return drawing(
    size,
    size,
    tag('circle', { cx: c, cy: c + 2, r: c - 2, fill: '#b9782e' }),
    tag('circle', {
      cx: c,
      cy: c - 1,
      r: c - 3,
      fill: fade(['#fff3cf', '#ffd98a']),
      stroke: '#fff',
      'stroke-width': 5,
    }),
    body,
  );
}

/** A board of wood, to write on. */
export const woodSign = (width: number) =>
  drawing(
    width,
    76,
    rect([4, 10, width - 8, 62], 23, fade(['#e2a05c', '#c47a3a']), '#8a4f1d', 5),
    rect([25, 18, width - 50, 8], 4, '#fff', undefined, 0, 0.25),
  );

/** The red dot that says "new". */
export const redDot = (size = 26): Drawing =>
  drawing(
    size,
    size,
    tag('circle', {
      cx: size / 2,
      cy: size / 2,
      r: size / 2 - 2,
      fill: fade(['#ff7a6a', '#ee2f2f']),
      stroke: '#fff',
      'stroke-width': 3,
    }),
    tag('ellipse', {
      cx: size / 2,
      cy: size * 0.33,
      rx: size * 0.2,
      ry: size * 0.1,
      fill: '#fff',
      opacity: 0.6,
    }),
  );

/** A picture that is a title by itself. */
export function titleText(text: string, size: number, tone: Tone = 'orange'): Drawing {
  const width = text.length * size * 1.06 + size * 0.5;
  return drawing(
    width,
    size * 1.45,
    letters(text, width / 2, size * 1.06, size, { edge: TONES[tone][2], line: size / 4.5 }),
  );
}

/** A bar, or its track, to be stretched as a nine-slice. */
export const bar = (height: number, colors: [string, string], edge?: string): Drawing =>
  drawing(
    height * 2,
    height,
    rect([1, 1, height * 2 - 2, height - 2], height / 2 - 1, fade(colors), edge, 2),
    rect([height * 0.45, height * 0.17, height * 1.1, height * 0.2], height * 0.1, '#fff', undefined, 0, 0.4),
  );

/** The dark track that a bar runs in. */
export const track = (height: number): Drawing =>
  drawing(height * 2, height, rect([0, 0, height * 2, height], height / 2, '#0a3a5e', undefined, 0, 0.55));
