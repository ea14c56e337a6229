import type { Group, Word } from '../words';
import { type Drawing, drawing, fade, glow, group, tag } from './drawing';
import { cloud, scatter } from './scenery';
import { fittedWord } from './wordPictures';

const [WIDE, HIGH] = [640, 320];

type Colors = [light: string, full: string];

const sky = (colors: Colors) => tag('rect', { width: WIDE, height: HIGH, fill: fade(colors) });
const clouds = cloud(86, 92, 130, 0.6) + cloud(560, 74, 150, 0.6);

/** Hills, with a flower here and there. */
const meadow = ([light, full]: Colors) =>
  sky(['#d9f3ff', light]) +
  clouds +
  tag('path', { d: 'M0 214 Q150 150 330 206 T640 184 V320 H0 Z', fill: full, opacity: 0.55 }) +
  tag('path', { d: 'M0 252 Q200 214 380 246 T640 232 V320 H0 Z', fill: full }) +
  [...scatter(12, 11)]
    .map(([x, y, kind]) =>
      group(
        { x: x * WIDE, y: 262 + y * 50, scale: 0.8 + kind * 0.5 },
        tag('circle', { r: 6, fill: '#fff', opacity: 0.8 }),
        tag('circle', { r: 2.6, fill: '#ffd24d' }),
      ),
    )
    .join('');

/** A wall, and a table with a cloth. */
const table = ([light, full]: Colors) =>
  sky([light, light]) +
  Array.from({ length: 11 }, (_, i) =>
    tag('rect', { x: i * 62 - 8, width: 26, height: 232, fill: '#fff', opacity: 0.45 }),
  ).join('') +
  tag('rect', { y: 226, width: WIDE, height: 94, fill: fade([full, full]) }) +
  tag('rect', { y: 226, width: WIDE, height: 9, fill: '#fff', opacity: 0.7 }) +
  Array.from({ length: 17 }, (_, i) =>
    tag('path', { d: `M${i * 40} 320 l20 -22 l20 22 Z`, fill: '#fff', opacity: 0.35 }),
  ).join('');

/** Up in the air. */
const air = ([light, full]: Colors) =>
  sky([full, light]) + clouds + cloud(150, 268, 190, 0.75) + cloud(500, 286, 230, 0.75);

/** Water below, and a horizon. */
const sea = () =>
  sky(['#c9efff', '#effbff']) +
  clouds +
  tag('rect', { y: 176, width: WIDE, height: 144, fill: fade(['#8fe3f2', '#3fa9e0']) }) +
  [204, 236, 272, 304]
    .map((y, i) =>
      tag('path', {
        d: `M${-40 - i * 30} ${y} q30 -12 60 0 ${'t60 0 '.repeat(13)}`,
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 4 + i,
        opacity: 0.45,
      }),
    )
    .join('');

/** Houses far away, and a road. */
const street = ([light, full]: Colors) =>
  sky(['#cfeeff', light]) +
  clouds +
  [40, 118, 196, 416, 494, 572]
    .map((x, i) =>
      tag('rect', {
        x: x - 30,
        y: 150 - (i % 3) * 26,
        width: 62,
        height: 130,
        rx: 6,
        fill: full,
        opacity: 0.45,
      }),
    )
    .join('') +
  tag('rect', { y: 236, width: WIDE, height: 84, fill: fade(['#b9c3d6', '#97a3ba']) }) +
  tag('path', {
    d: 'M20 282 H640',
    stroke: '#fff',
    'stroke-width': 7,
    'stroke-dasharray': '52 36',
    opacity: 0.8,
  });

/** Light behind whoever stands there. */
const stage = ([light, full]: Colors) =>
  sky([light, full]) +
  Array.from({ length: 12 }, (_, i) =>
    tag('path', {
      d: 'M0 0 L-46 -400 H46 Z',
      fill: '#fff',
      opacity: 0.32,
      transform: `translate(320 170) rotate(${i * 30 + 15})`,
    }),
  ).join('') +
  tag('circle', { cx: 320, cy: 165, r: 190, fill: glow(['#fff/.9', '#fff/.5', '#fff/0']) });

/** The scene behind each group of words, in its colours: light above. */
const SCENES: Record<Group, [draw: (colors: Colors) => string, colors: Colors]> = {
  animals: [meadow, ['#effbe0', '#a9dd77']],
  food: [table, ['#fff1cf', '#ffc46e']],
  body: [stage, ['#ffe9e0', '#ffc2ab']],
  home: [table, ['#fdeedd', '#e6b37c']],
  school: [table, ['#e3f1ff', '#8cc3f5']],
  play: [meadow, ['#fff0f8', '#f9a9cf']],
  travel: [street, ['#eefaff', '#9fc6e8']],
  weather: [air, ['#f2f8ff', '#9fc8f8']],
  people: [stage, ['#fff0e6', '#ffcfa8']],
  doing: [meadow, ['#f4ffe9', '#a3de90']],
  'colours and numbers': [stage, ['#f3ecff', '#cfb8fb']],
  feelings: [stage, ['#fffbdc', '#ffe07a']],
  nature: [meadow, ['#effbe0', '#8fd08a']],
  work: [street, ['#fff6e6', '#e8bf8f']],
  world: [sea, ['#effbff', '#3fa9e0']],
  mind: [air, ['#f6f0ff', '#b9a6f2']],
  time: [air, ['#fff1e0', '#ffb98a']],
  qualities: [stage, ['#e6fbf4', '#9fe3cb']],
  'little words': [stage, ['#eef3ff', '#b5c8f7']],
};

const GREEN = SCENES.animals[1];
const BLUE = SCENES.weather[1];
const INDOORS = SCENES.home[1];

/** Words that don't live where their group does. */
const ELSEWHERE: [draw: (colors: Colors) => string, colors: Colors, words: string][] = [
  [sea, BLUE, 'fish|whale|shark|dolphin|ship|boat|sea|island|beach|swim'],
  [air, BLUE, 'plane|rocket|bird|kite|fly|balloon|bee|butterfly'],
  [street, BLUE, 'school'],
  [meadow, GREEN, 'tree|flower|leaf|mountain|stone|wood|fire|tent|farm|park'],
  [
    table,
    INDOORS,
    'eat|drink|sleep|cook|wash|read|write|draw|think|wake up|put on|take off|turn on|turn off|write down|put away|blow out',
  ],
];

function sceneOf({ word, group }: Word) {
  const own = ELSEWHERE.find(([, , words]) => words.split('|').includes(word));
  const [draw, colors] = own ?? SCENES[group];
  return draw(colors);
}

/** What stands on a card keeps this far from its rim. */
const RIM = 17;

/** The picture of a word, as large as it can be. */
export function wordCard(word: Word): Drawing {
  const room: [number, number] = [WIDE - 6 * RIM, HIGH - 2 * RIM];
  return drawing(WIDE, HIGH, sceneOf(word), fittedWord(word, WIDE / 2, HIGH / 2, ...room));
}
