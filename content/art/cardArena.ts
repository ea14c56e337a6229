/*
 * Builds the pictures around a card fight as SVG text: two wide backdrops, the gates that lead in,
 * a podium and an empty card. The small helpers return strings or arrays of strings, and drawing()
 * joins them in the order given, so a later argument lies on top of an earlier one. The colours of
 * the gates and the card come from TONES by tone. Gradients made by fade() and glow() are
 * registered for the picture that is being drawn, so these functions have to run inside the one
 * handed to svgOf().
 */
import { beams, floating, WIDTH } from './backdrops';
import { type Drawing, drawing, fade, glow, tag } from './drawing';
import { emoji } from './emoji';
import { path, rect } from './frames';
import { KIDS, kidFace } from './kids';
import { letters } from './lettering';
import { TONES, type Tone } from './look';
import { cloud } from './scenery';

/** Animals that have come to watch. */
export const CROWD = [
  ...['panda', 'fox', 'rabbit-face', 'frog', 'bear', 'cat-face', 'hatching-chick', 'tiger-face', 'koala'],
  ...['penguin', 'monkey-face', 'pig-face', 'lion', 'dog-face', 'owl', 'hamster'],
];

/** The stands rise towards both sides. */
const standAt = (x: number, y: number) => y - ((x - 650) / 650) ** 2 * 74;

/**
 * The edge is a quadratic curve whose control point lies 74 below y and whose ends lie 74 above
 * it, so it passes through y in the middle. For a width of 1300 this is the same parabola as
 * standAt(): at x 325 both give y - 18.5. Change the 74 in both places, or the crowd leaves its
 * stand.
 */
const stand = (y: number, colors: string[]) =>
  tag('path', { d: `M0 ${y - 74} Q650 ${y + 74} ${WIDTH} ${y - 74} V700 H0 Z`, fill: fade(colors) });

/**
 * Gives an array with one animal per seat, to be spread into drawing(). Draw the stand that
 * belongs in front after it, so that it covers the lower part of the row.
 */
const row = (y: number, size: number, first: number) =>
  Array.from({ length: Math.floor(WIDTH / (size * 1.15)) + 1 }, (_, i) => {
    // An odd `first` moves the row by half a seat: with 3 and size 46 the seats are 52.9 apart and
    // begin at 26.45, while a row with 8 begins at 0.
    const x = (i + (first % 2) / 2) * size * 1.15;
    // The step of 5 shares no factor with the 16 animals, so 16 seats in a row show 16 different
    // ones. The term with 7 moves the seats by -2, 0, 2, -1, 1 and then repeats, which keeps the
    // row uneven but the same on each run.
    return emoji(CROWD[(i * 5 + first) % CROWD.length], x, standAt(x, y) + ((i * 7) % 5) - 2, size);
  });

const PENNANTS = ['#ffd24d', '#ff7a8a', '#5fd0ff', '#9be06b'];

/** Little flags on a line that hangs between two points. */
const pennants = (from: number, to: number, y: number, sag: number) =>
  tag('path', {
    d: `M${from} ${y} Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`,
    fill: 'none',
    stroke: '#fff',
    'stroke-width': 3,
    opacity: 0.8,
  }) +
  Array.from({ length: 9 }, (_, i) => {
    // The middle of each ninth, so no flag hangs on an end of the line.
    const part = (i + 0.5) / 9;
    // Follows the curve of the line, whose lowest point is `sag` beneath its ends: with y 84 and
    // sag 44 the fifth flag hangs at 84 + 176 * 0.25 = 128.
    const top = y + 4 * sag * part * (1 - part);
    return tag('path', {
      d: `M-15 0 H15 L0 32 Z`,
      fill: PENNANTS[i % PENNANTS.length],
      transform: `translate(${from + (to - from) * part} ${top})`,
    });
  }).join('');

/** Where cards are fought with, in front of all who have come to watch. */
export const arena = (): Drawing => ({
  ...drawing(
    WIDTH,
    700,
    tag('rect', { width: WIDTH, height: 460, fill: fade(['#4a3cc0', '#8a68ee', '#ffb9d6']) }),
    floating(46, '#fff7c8', 4),
    cloud(250, 200, 210, 0.35),
    cloud(1060, 180, 230, 0.35),
    pennants(-20, 650, 84, 44),
    pennants(650, 1320, 84, 44),
    stand(330, ['#6a4fd0', '#4a34a8']),
    ...row(322, 46, 3),
    stand(378, ['#8464e2', '#5a40bc']),
    ...row(368, 56, 8),
    stand(436, ['#ffd98a', '#f0a24a']),
    tag('path', { d: `M0 378 Q650 526 ${WIDTH} 378 V390 Q650 538 0 390 Z`, fill: '#fff1c4' }),
    tag('path', {
      d: `M0 420 Q650 560 ${WIDTH} 420 V700 H0 Z`,
      fill: fade(['#ffe9b0', '#ffcf80', '#e89a4a']),
    }),
    tag('ellipse', {
      cx: 650,
      cy: 600,
      rx: 640,
      ry: 110,
      fill: glow(['#fffbe0/.85', '#fffbe0/.4', '#fffbe0/0']),
    }),
    beams('#fff6d0', 0.2),
  ),
  scale: 1,
  quality: 80,
});

/** Blue against red: the two sides wait for each other. */
export const duel = (): Drawing => {
  const half = (colors: string[], d: string) => tag('path', { d, fill: fade(colors) });
  // Fourteen wedges around (x, 350), about 25.7 degrees apart. They are 1100 long so that they
  // reach past the corners, and faint because they lie over both halves.
  const rays = (x: number, color: string) =>
    Array.from({ length: 14 }, (_, i) =>
      tag('path', {
        d: 'M0 0 L-60 -1100 H60 Z',
        fill: color,
        opacity: 0.1,
        transform: `translate(${x} 350) rotate(${(i * 360) / 14})`,
      }),
    ).join('');
  // drawing() sets only the size and the body, so the scale is added here; without it svgOf()
  // would render at twice the size.
  return {
    ...drawing(
      WIDTH,
      700,
      half(['#7fd6ff', '#2f92f2', '#1f5fc4'], 'M0 0 H760 L540 700 H0 Z'),
      half(['#ffb08a', '#f4604f', '#b5303a'], `M760 0 H${WIDTH} V700 H540 Z`),
      rays(650, '#fff'),
      tag('path', { d: 'M760 0 L540 700', stroke: '#fff6d0', 'stroke-width': 12, opacity: 0.9 }),
      tag('circle', { cx: 650, cy: 350, r: 420, fill: glow(['#fffbe0/.85', '#fff2b0/.35', '#fff2b0/0']) }),
      floating(40, '#fff', 5),
    ),
    scale: 1,
    quality: 80,
  };
};

/**
 * Half of this width, 165, is written out in the arch, the glow and the lettering, so these must
 * change along with it.
 */
const GATE = { width: 330, height: 450 };

/** A gate that leads into the fight, with those who wait behind it. */
function gate(name: string, about: string, tone: Tone, ...inside: string[]) {
  const { width, height } = GATE;
  const [light, full, foot] = TONES[tone];
  // An outline with straight sides up to y 165 and a round top that touches `inset`. An inset of 6
  // puts the sides at 6 and 324.
  const arch = (inset: number, bottom: number) =>
    `M${inset} ${bottom} V${165} Q${inset} ${inset} 165 ${inset} Q${width - inset} ${inset} ${width - inset} 165 V${bottom} Z`;
  // The order matters: what stands inside covers the glow, and the name plate from y 314 on covers
  // the open foot of the inner arch at 330.
  return drawing(
    width,
    height,
    path(arch(6, height - 60), foot, foot, 10),
    path(arch(8, height - 60), fade([light, full]), '#fff7dd', 7),
    path(arch(34, 330), fade(['#2a1f78', '#6a4fe0', light]), foot, 6),
    tag('ellipse', {
      cx: 165,
      cy: 210,
      rx: 130,
      ry: 140,
      fill: glow(['#fff/.95', `${light}/.55`, `${light}/0`]),
    }),
    ...inside,
    ...[
      [20, 190],
      [310, 190],
      [20, 290],
      [310, 290],
    ].map(([cx, cy]) => tag('circle', { cx, cy, r: 7, fill: '#fff7dd', stroke: foot, 'stroke-width': 3 })),
    rect([0, 318, width, 118], 26, foot),
    rect([3, 314, width - 6, 108], 24, fade(['#fffaf0', '#ffe7b8']), foot, 5),
    letters(name, 165, 368, 50, { edge: foot, line: 10 }),
    letters(about, 165, 407, 28, { fill: '#6b3d12' }),
  );
}

export const trainingGate = () => gate('训练', '和机器人练一练', 'blue', emoji('robot', 165, 196, 190));

export const matchGate = () =>
  gate(
    '匹配',
    '和小伙伴比一比',
    'red',
    kidFace(KIDS[101], 104, 214, 118),
    kidFace(KIDS[102], 226, 214, 118),
    emoji('crossed-swords', 165, 112, 92),
  );

/** What the player stands on. Its front has room for their badge. */
export const podium = () =>
  drawing(
    540,
    240,
    tag('ellipse', { cx: 270, cy: 192, rx: 268, ry: 46, fill: '#6b3d12', opacity: 0.28 }),
    path('M20 52 H520 L500 186 Q270 236 40 186 Z', fade(['#ff9a1f', '#d9661f']), '#8a4f1d', 5),
    path('M40 176 Q270 226 500 176', 'none', '#ffd98a', 8),
    tag('ellipse', {
      cx: 270,
      cy: 54,
      rx: 254,
      ry: 46,
      fill: fade(['#ffe9a8', '#ffc53d']),
      stroke: '#8a4f1d',
      'stroke-width': 5,
    }),
    tag('ellipse', { cx: 270, cy: 50, rx: 218, ry: 34, fill: fade(['#fffdf0', '#ffedb8']) }),
  );

/** A fighter is shown on a card, in the colour of their side. */
export const fighterCard = (tone: Tone) => {
  const [light, full, foot] = TONES[tone];
  // Only the empty card, without the fighter. The dark block reaches 14 further down than the
  // bright one, which leaves a thick lower edge.
  return drawing(
    270,
    370,
    rect([0, 10, 270, 360], 34, foot),
    rect([4, 4, 262, 352], 30, fade([light, full]), '#fff7dd', 8),
    rect([20, 20, 230, 214], 20, fade(['#fffdf4', '#ffe9b8']), foot, 4),
    tag('circle', { cx: 135, cy: 126, r: 104, fill: glow(['#fff', `${light}/.5`, `${light}/0`]) }),
    rect([20, 246, 230, 94], 20, foot, undefined, 0, 0.55),
  );
};
