import { column, hills, WIDTH } from './backdrops';
import { type Drawing, drawing, fade, tag } from './drawing';
import { emoji } from './emoji';
import { rect } from './frames';
import { letters } from './lettering';
import { cloud, skyAndSea, tree } from './scenery';
import { thing } from './things';

const HEIGHT = 700;
const soft = (...body: string[]) => ({
  ...drawing(WIDTH, HEIGHT, ...body),
  scale: 1 as const,
  quality: 82,
});

/** The bay in which the three islands of grammar lie. */
export const grammarBay = () =>
  soft(
    skyAndSea(WIDTH, HEIGHT, 300),
    cloud(170, 190, 240, 0.9),
    cloud(1150, 170, 260, 0.9),
    cloud(650, 130, 170, 0.7),
  );

/** A string of little flags from one side to the other. */
const bunting = () =>
  tag('path', {
    d: 'M0 96 Q325 190 650 96 Q975 190 1300 96',
    fill: 'none',
    stroke: '#8a5a30',
    'stroke-width': 4,
  }) +
  Array.from({ length: 24 }, (_, i) => {
    const x = 28 + i * 54;
    const y = 96 + 46 * Math.sin(((x % 650) / 650) * Math.PI);
    return tag('path', {
      d: `M${x - 17} ${y} h34 l-17 38 Z`,
      fill: ['#ff7a6b', '#ffd24a', '#6cc04a', '#4fb2ff'][i % 4],
    });
  }).join('');

const ground = (colours: string[]) => hills([430, 400, 420, 396, 430], colours);

/** Each section has its own place: a square of letters, a show ground, and a hall under sun and moon. */
export const grammarPlaces: (() => Drawing)[] = [
  () =>
    soft(
      rect([0, 0, WIDTH, HEIGHT], 0, fade(['#5cc6fb', '#c9f0ff'])),
      cloud(300, 170, 230, 0.9),
      cloud(960, 150, 260, 0.9),
      hills([330, 280, 340, 270, 330], ['#9fdc8a', '#7cc76a']),
      ground(['#a5ec6d', '#5db645']),
      tree(20, 440, 150),
      tree(1240, 440, 200),
      thing('fountain', 130, 380, 200),
    ),
  () =>
    soft(
      rect([0, 0, WIDTH, HEIGHT], 0, fade(['#7f9bf0', '#ffd9c2'])),
      cloud(420, 250, 230, 0.8),
      cloud(900, 230, 210, 0.8),
      hills([340, 300, 350, 290, 340], ['#c9b4f0', '#a58fdd']),
      ground(['#ffe2a0', '#eaa95c']),
      emoji('circus-tent', 110, 330, 270),
      emoji('circus-tent', 1190, 330, 270),
      bunting(),
    ),
  () =>
    soft(
      rect([0, 0, WIDTH, HEIGHT], 0, fade(['#ffd873', '#ffb7a0', '#7a7fe0'], 'right')),
      emoji('sun', 130, 190, 130),
      emoji('crescent-moon', 1170, 190, 110),
      ...[880, 960, 1040, 1240].map((x, i) => emoji('star', x, 120 + (i % 2) * 70, 26)),
      cloud(420, 200, 230, 0.7),
      hills([370, 330, 370, 330, 370], ['#d7c8f5', '#b3a1e6']),
      ground(['#f7e6d2', '#d3b08f']),
      ...[60, 180, 1120, 1240].map((x) => column(x, 470, 250, ['#fffaf0', '#e6d3c4'])),
    ),
];

/** Short enough for two lines on a chapter's stall. */
const LINE = 15;

function inLines(text: string) {
  const lines = [''];
  for (const word of text.split(' ')) {
    const last = lines.length - 1;
    if (lines[last] && `${lines[last]} ${word}`.length > LINE) lines.push(word);
    else lines[last] = `${lines[last]} ${word}`.trim();
  }
  return lines;
}

/** What a chapter is about, as its first example shows it. */
export function chapterSign(pictures: string[]) {
  const size = pictures.length > 1 ? 92 : 108;
  return drawing(
    250,
    112,
    ...pictures.map((name, i) => thing(name, 125 + (i - (pictures.length - 1) / 2) * (size + 8), 56, size)),
  );
}

/** The words of that example. */
export function chapterWords(en: string) {
  const lines = inLines(en);
  return drawing(
    250,
    74,
    ...lines.map((line, i) =>
      letters(line, 125, (lines.length > 1 ? 29 : 44) + 32 * i, 28, { font: 'word', fill: '#1f6fc4' }),
    ),
  );
}
