import { both } from '../backdrops';
import { CROWD } from '../cardArena';
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect, ribbon } from '../frames';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { scatter } from '../scenery';

const [WIDTH, HEIGHT] = [1300, 700];
const GOLD = ['#fff0a0', '#f2a91c'];

/** The tent seen from inside: its cloth comes down from one pole. */
const cloth = () =>
  Array.from({ length: 17 }, (_, i) => {
    const [from, to] = [i - 8.5, i - 7.5].map((part) => 650 + part * 150);
    const color = i % 2 ? ['#4a2a8c', '#7b4fc4'] : ['#6a3fb0', '#b184ea'];
    return path(`M650 -150 L${from} 330 L${to} 330 Z`, fade(color));
  }).join('');

/** Bulbs on a line that hangs between two poles. */
const bulbs = (from: number, to: number, y: number, sag: number) => {
  const at = (part: number) => [from + (to - from) * part, y + sag * 4 * part * (1 - part)];
  const line = path(`M${from} ${y} Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, 'none', '#3a1f70', 3);
  return (
    line +
    Array.from({ length: 9 }, (_, i) => {
      const [cx, cy] = at((i + 0.5) / 9);
      return (
        tag('circle', { cx, cy: cy + 8, r: 22, fill: glow(['#fff2a8/.7', '#ffd25e/0']) }) +
        tag('circle', { cx, cy: cy + 8, r: 6.5, fill: ['#fff3b0', '#ffd0f0', '#c8f4ff'][i % 3] })
      );
    }).join('')
  );
};

/** Animals who have come to watch, in rows that bend around the ring. */
const crowd = () =>
  [
    { foot: 236, size: 58, step: 84, shift: 20, light: 0.72 },
    { foot: 288, size: 70, step: 96, shift: 62, light: 0.92 },
  ]
    .map(({ foot, size, step, shift, light }, row) => {
      const chance = [...scatter(20, 5 + row)];
      const seats = Array.from({ length: 15 }, (_, i) => i * step + shift - step / 2).filter((x) => x < 1340);
      const bend = (x: number) => foot + 34 * (1 - ((x - 650) / 650) ** 2);
      return (
        path(
          `M-10 ${foot + 2} Q650 ${foot + 70} 1310 ${foot + 2} V420 H-10 Z`,
          fade(row ? ['#7a3a9c', '#4f2280'] : ['#5d2c8c', '#43206e']),
        ) +
        seats
          .map((x, i) =>
            emoji(CROWD[(i * 5 + row * 3) % CROWD.length], x, bend(x) - size * 0.3 - chance[i][0] * 9, size, {
              light,
              turn: chance[i][1] * 16 - 8,
            }),
          )
          .join('')
      );
    })
    .join('');

/** The pit in which the ring lies: its wall carries a lamp for each seat. */
const wall = () =>
  path('M-10 312 Q650 392 1310 312 V372 Q650 452 -10 372 Z', fade(['#ff7a6a', '#c22f4a']), '#8c1c3c', 4) +
  path('M-10 312 Q650 392 1310 312 V324 Q650 404 -10 324 Z', fade(GOLD)) +
  Array.from({ length: 14 }, (_, i) => {
    const x = i * 100;
    return emoji('star', x, 350 + 40 * (1 - ((x - 650) / 650) ** 2), 26);
  }).join('');

/** The ring, lit from above, with the lines of a playing field on its sand. */
const ring = () => {
  const line = { fill: 'none', stroke: '#fffbe8', 'stroke-width': 7, opacity: 0.75 };
  return (
    path('M-10 372 Q650 452 1310 372 V710 H-10 Z', fade(['#ffe6ac', '#ffd08a', '#f5ab5c'])) +
    tag('ellipse', {
      cx: 650,
      cy: 560,
      rx: 690,
      ry: 170,
      fill: glow(['#fffbe0/.9', '#fffbe0/.45', '#fffbe0/0']),
    }) +
    tag('ellipse', { cx: 650, cy: 590, rx: 455, ry: 98, ...line })
  );
};

const spotlight = (x: number, side: number) =>
  path(
    `M${x + side * 40} -20 L${x + side * 60} 520 H${x + side * 400} L${x + side * 110} -20 Z`,
    fade(['#fff8d0/.5', '#fff8d0/0']),
  );

const arena = (): Drawing => ({
  ...drawing(
    WIDTH,
    HEIGHT,
    rect([0, 0, WIDTH, HEIGHT], 0, '#3b1f70'),
    cloth(),
    bulbs(-60, 400, 70, 46),
    bulbs(400, 900, 70, 40),
    bulbs(900, 1360, 70, 46),
    crowd(),
    // The light is on the ring.
    rect([0, 0, WIDTH, 420], 0, fade(['#2a1260/.1', '#2a1260/.55', '#2a1260/.6'])),
    wall(),
    ring(),
    both(spotlight),
  ),
  scale: 1,
  quality: 80,
});

/** The turning circle on which cards are laid. */
const circle = () => {
  const beam = (turn: number) =>
    group(
      { x: 210, y: 210, turn },
      path('M-16 -138 Q0 -142 16 -138 L0 -40 Z', fade(['#fff7c0/.8', '#fff7c0/0'])),
    );
  return drawing(
    420,
    420,
    tag('circle', { cx: 210, cy: 210, r: 206, fill: glow(['#fff4b8/.85', '#ffd96a/.4', '#ffd96a/0']) }),
    ...Array.from({ length: 12 }, (_, i) => beam(i * 30)),
    ...[188, 142].map((r) =>
      tag('circle', {
        cx: 210,
        cy: 210,
        r,
        fill: 'none',
        stroke: '#fff6d0',
        'stroke-width': 5,
        opacity: 0.8,
      }),
    ),
    ...Array.from({ length: 8 }, (_, i) => {
      const angle = (i * Math.PI) / 4;
      return emoji('star', 210 + 165 * Math.cos(angle), 210 + 165 * Math.sin(angle), 26);
    }),
  );
};

/** The banner that says what is played now. */
const banner = (text: string, icon: string, tone: Tone) => () => {
  const { body } = ribbon(tone, 430, 96);
  return drawing(
    520,
    124,
    group({ x: 45, y: 18 }, body),
    emoji(icon, 72, 62, 104),
    letters(text, 286, 80, 48, { edge: TONES[tone][2], line: 9 }),
  );
};

/** The plate of a player: the own one is blue, that of the opponent red. */
const plate = (light: string, full: string, edge: string) => () =>
  drawing(
    150,
    84,
    rect([0, 5, 150, 79], 40, edge),
    rect([2, 2, 146, 74], 37, fade([light, full]), '#fff', 4),
    rect([26, 8, 98, 18], 9, '#fff', undefined, 0, 0.25),
  );

/** The energy of a round. */
const energy = () =>
  drawing(
    128,
    128,
    tag('circle', { cx: 64, cy: 64, r: 63, fill: glow(['#8fe6ff/.9', '#4fb8ff/.5', '#4fb8ff/0']) }),
    tag('circle', {
      cx: 64,
      cy: 64,
      r: 47,
      fill: fade(['#a8efff', '#2b84e8']),
      stroke: '#134a94',
      'stroke-width': 6,
    }),
    tag('ellipse', { cx: 50, cy: 38, rx: 20, ry: 10, fill: '#fff', opacity: 0.6 }),
    emoji('high-voltage', 64, 18, 46),
  );

/** Thrown away. */
const thrown = () =>
  drawing(
    139,
    207,
    rect([0, 0, 139, 207], 18, '#4a0f1c', undefined, 0, 0.6),
    emoji('wastebasket', 69.5, 92, 86),
    letters('不要', 69.5, 172, 34, { edge: '#a8211a', line: 7 }),
  );

/** Light under the side that plays now. */
const light = () =>
  drawing(
    320,
    110,
    tag('ellipse', {
      cx: 160,
      cy: 55,
      rx: 158,
      ry: 54,
      fill: glow(['#fffbd0/.95', '#ffe97a/.7', '#ffe97a/0']),
    }),
    tag('ellipse', {
      cx: 160,
      cy: 55,
      rx: 116,
      ry: 34,
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 5,
      opacity: 0.9,
    }),
  );

/** The clock, around which the time that is left runs. */
const clock = () =>
  drawing(
    116,
    116,
    tag('circle', { cx: 58, cy: 61, r: 54, fill: '#7a4a12' }),
    tag('circle', { cx: 58, cy: 57, r: 53, fill: fade(GOLD), stroke: '#a8650a', 'stroke-width': 3 }),
    tag('circle', { cx: 58, cy: 57, r: 44, fill: '#5a3a8c' }),
  );

/** Two swords in place of the time when none is running. */
const swords = () => drawing(60, 60, emoji('crossed-swords', 30, 30, 56));

/** The ring where two pets fight with cards. */
export const cardWarGame: Pictures = {
  'gamebg.jpg': arena,
  'circle.png': circle,
  'qishi.png': banner('对战开始', 'crossed-swords', 'purple'),
  'chupai.png': banner('怪物出击', 'ogre', 'orange'),
  'mofa.png': banner('魔法时间', 'magic-wand', 'purple'),
  'self.png': plate('#7fd6ff', '#2f7fe0', '#134a94'),
  'other.png': plate('#ffab8f', '#ea4a3f', '#8c1c1c'),
  'energy.png': energy,
  'thrown.png': thrown,
  'light.png': light,
  'clock.png': clock,
  'swords.png': swords,
};
