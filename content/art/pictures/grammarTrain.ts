/*
 * Draws the halls of grammar: lanterns, houses on islands, chapter signs, stalls and answer
 * plates. Most helpers take their variant first and return the function that paints it later,
 * while the chapter signs are looked up from the course as soon as the module loads. The three
 * houses are strings of shapes in a space of their own, which section enlarges by 1.28 so that
 * their point 176, 236 meets the island's at 200, 268.
 */
import { chapters } from '../../grammar';
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, rect } from '../frames';
import { chapterSign, chapterWords, grammarBay, grammarPlaces } from '../grammarPlaces';
import { letters } from '../lettering';
import { bush, island } from '../scenery';
import { soundButton } from '../signs';
import { thing } from '../things';

/**
 * The lantern recognises this array by identity, not by its colours, so an equal copy would shine.
 */
const GREY = ['#f2f2f2', '#c9c9cf', '#8d8d96'];
/**
 * Light, full and dark colour of each lantern. The position gives the number in the file name, so
 * light1 is the grey one.
 */
const LAMPS = [
  GREY,
  ['#e4ffc2', '#7fdc4f', '#3f8f2c'],
  ['#cfeeff', '#4fb2ff', '#1b66b8'],
  ['#fff3a8', '#ff8fd0', '#8f5bff'],
];

/** A lantern in its light; the grey one doesn't shine. */
const lantern = (size: number, colours: string[]) => () => {
  const [light, full, dark] = colours;
  // All shapes are laid out for 120 and scaled as a group: a size of 60 halves them. The unlit
  // lantern leaves out the glow, and its star loses its colour.
  return drawing(
    size,
    size,
    group(
      { scale: size / 120 },
      colours === GREY
        ? ''
        : tag('circle', { cx: 60, cy: 64, r: 58, fill: glow([`${light}/0.95`, `${full}/0`]) }),
      tag('path', { d: 'M46 22 Q60 2 74 22', fill: 'none', stroke: '#8a4f1d', 'stroke-width': 6 }),
      rect([38, 20, 44, 14], 7, '#c57d33', '#8a4f1d', 3),
      rect([30, 32, 60, 58], 24, fade([light, full]), dark, 5),
      tag('ellipse', { cx: 48, cy: 52, rx: 8, ry: 13, fill: '#fff', opacity: 0.75 }),
      emoji('star', 60, 62, 30, colours === GREY ? { colour: 0, light: 1.1 } : {}),
      rect([38, 86, 44, 14], 7, '#c57d33', '#8a4f1d', 3),
    ),
  );
};

const lamps = Object.fromEntries(
  LAMPS.flatMap((colours, i) => [
    [`light${i + 1}_s.png`, lantern(60, colours)],
    [`light${i + 1}_b.png`, lantern(120, colours)],
  ]),
);

/** A house of words, of sentences, or of times: each on an island of its own, with a board for its name. */
const section = (draw: () => string) => () =>
  drawing(
    400,
    420,
    group({ x: 200, y: 268, scale: 1.28 }, island(0, 0, 258)),
    group({ x: 200 - 1.28 * 176, y: 268 - 1.28 * 236, scale: 1.28 }, draw()),
    rect([50, 336, 300, 74], 24, fade(['#e2a05c', '#c47a3a']), '#8a4f1d', 5),
    rect([72, 346, 256, 8], 4, '#fff', undefined, 0, 0.25),
  );

/**
 * Centred on x, y so that it turns around its middle. The tilt follows from x and stays between -3
 * and 3 degrees: 84 gives -3, 268 gives -1 and 118 gives 3. Moving a block sideways therefore
 * tilts it anew.
 */
const block = (text: string, x: number, y: number, colour: string) =>
  group(
    { x, y, turn: (x % 7) - 3 },
    rect([-25, -25, 50, 50], 10, colour, '#8a4f1d', 3),
    letters(text, 0, 14, 38, { font: 'word', fill: '#ffffff' }),
  );

/**
 * The blocks and the bush come after the fountain, so they stand in front of it. Coordinates are
 * those before section enlarges them: the A at 84, 192 ends up near 82, 212.
 */
const words = () =>
  thing('fountain', 176, 130, 150) +
  block('A', 84, 192, '#ff7a6b') +
  block('B', 268, 190, '#4fb2ff') +
  block('C', 118, 236, '#6cc04a') +
  bush(246, 240, 70);

/**
 * The tent is centred on 176, the middle that section places over the island; the smaller things
 * come later and stand before it.
 */
const sentences = () =>
  emoji('circus-tent', 176, 124, 190) +
  emoji('microphone', 92, 204, 56) +
  emoji('speech-balloon', 262, 62, 66) +
  emoji('chair', 250, 214, 52);

/**
 * Day and night hang at either side of the building, about equally far from 176. The clock has to
 * follow the building, which would cover it.
 */
const times = () =>
  emoji('classical-building', 176, 136, 180) +
  emoji('mantelpiece-clock', 176, 212, 66) +
  emoji('sun', 84, 70, 54) +
  emoji('crescent-moon', 270, 70, 50);

/**
 * The bare arguments mean no edge, a line of 0 and an opacity of 0.4. The stopwatch keeps to the
 * left and leaves the rest of the plate free.
 */
const timer = () =>
  drawing(180, 60, rect([2, 2, 176, 56], 28, '#0a2540', undefined, 0, 0.4), emoji('stopwatch', 34, 29, 42));

/**
 * In here page is the chapter's list of passages and hides the imported function of that name,
 * which draws the option plates below.
 */
const signs = Object.fromEntries(
  chapters.flatMap(({ id, page }) => {
    // Only the first example counts, so a new one put before it changes both signs of the chapter.
    const first = page.find((passage) => passage.kind === 'example');
    // A chapter without an example, or whose first example has no pictures, gets an open book.
    return [
      [`chapter${id}.png`, () => chapterSign(first?.pictures ?? ['open-book'])],
      [`words${id}.png`, () => chapterWords(first?.en ?? '')],
    ];
  }),
);

/** A stall with a striped awning, under which a chapter shows what it is about. */
const stall = (open: boolean) => () =>
  drawing(
    290,
    306,
    rect(
      [14, 30, 262, 262],
      24,
      open ? '#fffaf0' : fade(['#fff6df', '#ffe6b4']),
      open ? '#f07a00' : '#c57d33',
      open ? 8 : 5,
    ),
    ...Array.from({ length: 7 }, (_, i) =>
      tag('path', {
        d: `M${5 + i * 40} 8 h40 v32 a20 20 0 0 1 -40 0 Z`,
        fill: i % 2 ? '#fffaf0' : '#ff7a5c',
        stroke: '#b5532f',
        'stroke-width': 2.5,
      }),
    ),
    rect(
      [14, 236, 262, 60],
      22,
      fade(open ? ['#ffc56b', '#ff9a1f'] : ['#e2a05c', '#c47a3a']),
      open ? '#b5600a' : '#8a4f1d',
      5,
    ),
  );

/** The halls of grammar. */
export const grammarTrain: Pictures = {
  'Background.png': grammarBay,
  ...Object.fromEntries(grammarPlaces.map((draw, i) => [`place${i + 1}.png`, draw])),
  'section1.png': section(words),
  'section2.png': section(sentences),
  'section3.png': section(times),
  '错题.png': () =>
    drawing(100, 130, emoji('notebook-with-decorative-cover', 50, 48, 92), emoji('pencil', 74, 70, 46)),
  'chapter.png': () =>
    drawing(
      262,
      176,
      rect([3, 3, 256, 166], 30, fade(['#ffe9b8', '#ffd07f']), '#c57d33', 5),
      rect([16, 12, 230, 108], 22, '#fffaf0', undefined, 0, 0.8),
    ),
  'stall.png': stall(false),
  'stall_open.png': stall(true),
  ...signs,
  'option.png': () => page(90, 62, '#ffffff', '#e0b066', 24),
  'option_chosen.png': () => page(90, 62, '#ffe9a8', '#f2a51d', 24),
  'option_picked.png': () => page(90, 62, '#e2f8cc', '#55b833', 24),
  'option_wrong.png': () => page(90, 62, '#ffe0d8', '#f4503f', 24),
  'timeBg.png': timer,
  'horn.png': () => soundButton('blue', 62),
  'preview.png': () => drawing(120, 120, emoji('open-book', 60, 60, 110)),
  'crown_b.png': () => drawing(160, 150, emoji('crown', 80, 75, 146)),
  ...lamps,
};
