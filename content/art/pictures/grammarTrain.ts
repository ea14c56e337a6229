import { chapters } from '../../grammar';
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, rect } from '../frames';
import { letters } from '../lettering';
import { bush, cloud, island } from '../scenery';
import { thing } from '../things';

const GREY = ['#f2f2f2', '#c9c9cf', '#8d8d96'];
const LAMPS = [
  GREY,
  ['#e4ffc2', '#7fdc4f', '#3f8f2c'],
  ['#cfeeff', '#4fb2ff', '#1b66b8'],
  ['#fff3a8', '#ff8fd0', '#8f5bff'],
];

/** A lantern in its light; the grey one doesn't shine. */
const lantern = (size: number, colours: string[]) => () => {
  const [light, full, dark] = colours;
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

/** A hall in the clouds, open to the evening sky. */
const hall = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#58b8f5', '#a9e2ff', '#fff0cf'])),
    cloud(150, 190, 260, 0.9),
    cloud(1130, 170, 280, 0.9),
    cloud(640, 130, 180, 0.7),
    ...[0, 1, 2].map((i) =>
      tag('path', {
        d: `M0 ${520 + i * 62} Q325 ${470 + i * 62} 650 ${520 + i * 62} T1300 ${510 + i * 62} V700 H0 Z`,
        fill: ['#fff9e8', '#ffefc9', '#ffe2a6'][i],
      }),
    ),
  ),
  scale: 1 as const,
  quality: 82,
});

/** A house of words, of sentences, or of times: each on an island of its own. */
const section = (draw: () => string) => () =>
  drawing(
    352,
    400,
    rect([6, 6, 340, 388], 40, fade(['#ffffff/0.85', '#fff6df/0.9']), '#c57d33', 6),
    island(176, 236, 300),
    draw(),
    rect([34, 306, 284, 62], 31, fade(['#ffc56b', '#ff9a1f']), '#b5600a', 4),
  );

const block = (text: string, x: number, y: number, colour: string) =>
  group(
    { x, y, turn: (x % 7) - 3 },
    rect([-25, -25, 50, 50], 10, colour, '#8a4f1d', 3),
    letters(text, 0, 14, 38, { font: 'word', fill: '#ffffff' }),
  );

const words = () =>
  thing('fountain', 176, 130, 150) +
  block('A', 84, 192, '#ff7a6b') +
  block('B', 268, 190, '#4fb2ff') +
  block('C', 118, 236, '#6cc04a') +
  bush(246, 240, 70);

const sentences = () =>
  emoji('circus-tent', 176, 124, 190) +
  emoji('microphone', 92, 204, 56) +
  emoji('speech-balloon', 262, 62, 66) +
  emoji('chair', 250, 214, 52);

const times = () =>
  emoji('classical-building', 176, 136, 180) +
  emoji('mantelpiece-clock', 176, 212, 66) +
  emoji('sun', 84, 70, 54) +
  emoji('crescent-moon', 270, 70, 50);

const timer = () =>
  drawing(180, 60, rect([2, 2, 176, 56], 28, '#0a2540', undefined, 0, 0.4), emoji('stopwatch', 34, 29, 42));

/** The last thing that a chapter's page shows: no two pages end alike. */
const signs = Object.fromEntries(
  chapters.map(({ id, page }) => {
    const pictures = page.flatMap((passage) => (passage.kind === 'example' ? passage.pictures : []));
    const last = pictures.at(-1) ?? 'open-book';
    return [`chapter${id}.png`, () => drawing(100, 100, emoji(last, 50, 50, 94))];
  }),
);

/** The halls of grammar. */
export const grammarTrain: Pictures = {
  'Background.png': hall,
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
  ...signs,
  'option.png': () => page(90, 62, '#ffffff', '#e0b066', 24),
  'option_chosen.png': () => page(90, 62, '#ffe9a8', '#f2a51d', 24),
  'option_picked.png': () => page(90, 62, '#e2f8cc', '#55b833', 24),
  'option_wrong.png': () => page(90, 62, '#ffe0d8', '#f4503f', 24),
  'timeBg.png': timer,
  'crown.png': () => drawing(60, 60, emoji('crown', 30, 30, 56)),
  'crown_b.png': () => drawing(160, 150, emoji('crown', 80, 75, 146)),
  ...lamps,
};
