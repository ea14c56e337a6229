/*
 * Describes the places where bosses live and turns each into a function that draws it. A Place
 * holds colours and lists as data, while behind and front are functions that build their markup
 * only when called. Within each list the order is the depth, as what comes later covers what comes
 * before: sky lights first, then hills and buildings, then whatever floats in the air. BOSS_HOMES
 * wraps the places for scene, and its order carries meaning, so a new place must not be slipped in
 * between.
 */
import { type Place, scene } from './arenas';
import { both, column, corners, floating, hills, peak, volcano, WIDTH, wood } from './backdrops';
import { fade, glow, group, tag } from './drawing';
import { GROWTH, type Growth, shards } from './growth';
import { bush, cloud, scatter, sun, tree } from './scenery';
import { thing } from './things';

/** Strews small things about, far from each other. */
const strewn =
  (...names: string[]): Growth =>
  (x, y, size, chance) =>
    thing(names[Math.floor(chance * names.length)], x, y - size * 0.4, size);

/**
 * One value c sets both size and opacity, so bigger stars are also brighter: with size 3, a c of
 * 0.5 gives a radius of 2.4 and an opacity of 0.65. The factor 380 keeps them in the upper part of
 * the picture.
 */
const stars = (count: number, size = 3) =>
  [...scatter(count, 31)]
    .map(([x, y, c]) =>
      tag('circle', {
        cx: x * WIDTH,
        cy: y * 380,
        r: size * (0.3 + c),
        fill: '#fff',
        opacity: 0.35 + c * 0.6,
      }),
    )
    .join('');

/**
 * The halo appends its own opacity to the colour, so pass a plain colour without one. It reaches
 * 2.4 times the radius: 144 for a moon of 60.
 */
const moon = (x: number, y: number, r: number, color: string) =>
  tag('circle', { cx: x, cy: y, r: r * 2.4, fill: glow([`${color}/.6`, `${color}/0`]) }) +
  tag('circle', { cx: x, cy: y, r, fill: fade(['#fff', color]) }) +
  tag('circle', { cx: x - r * 0.3, cy: y - r * 0.2, r: r * 0.18, fill: '#8f9cd0', opacity: 0.25 }) +
  tag('circle', { cx: x + r * 0.3, cy: y + r * 0.3, r: r * 0.26, fill: '#8f9cd0', opacity: 0.25 });

const pen: Place = {
  sky: ['#ffb45e', '#ffdc94', '#fff4cf'],
  // The fence is made of 14 equal pieces, 100 apart and starting at -10. Each rail is 120 long and
  // so overlaps the next by 20, which closes the fence across the whole width.
  behind: () => [
    sun(930, 120, 46),
    cloud(240, 130, 200, 0.8),
    hills([330, 280, 340, 300, 340], ['#e8b86a', '#d8a04e'], 0.8),
    wood(420, 90, ['#ffc25e', '#e0823a'], 5),
    wood(440, 60, ['#e89a4a', '#b8602e'], 12),
    ...Array.from({ length: 14 }, (_, i) =>
      group(
        { x: i * 100 - 10, y: 446 },
        tag('path', { d: 'M0 0 V-74 L14 -90 L28 -74 V0 Z', fill: fade(['#d99a58', '#8f5a2c']) }),
        tag('rect', { x: -10, y: -54, width: 120, height: 14, rx: 6, fill: '#b87a40' }),
      ),
    ),
  ],
  ground: ['#e8c078', '#c08a4e', '#7a4a2a', '#ffe0a0'],
  growth: GROWTH.sand,
  things: [
    ['chestnut', 96, 504, 90],
    ['ear-of-corn', 214, 500, 84],
    ['brown-mushroom', 1210, 500, 90],
  ],
  front: () => [tree(1250, 470, 270, ['#ffc25e', '#d9692e']), corners(['#b87a44', '#6b3f22'])],
};

/**
 * In growth, strewn multiplies chance by the number of names and rounds down, so chance must stay
 * below 1: with three names 0.5 picks the second, while 1 would point past the end.
 */
const bakery: Place = {
  sky: ['#ff9ccb', '#ffc9df', '#fff3dc'],
  // The outer mountains reach from -40 to 380 and from 900 to 1360, past both edges, so their
  // outer slopes never end inside the picture.
  behind: () => [
    cloud(210, 128, 220, 0.95),
    cloud(840, 110, 170, 0.85),
    peak(170, 440, 420, 250, ['#e0a06a', '#b8703f'], '#fff6fa'),
    peak(1130, 440, 460, 290, ['#d88a9a', '#b05c7a'], '#fff6e0'),
    peak(560, 440, 300, 140, ['#f0b88a', '#d08a5a'], '#ffe0ef'),
    floating(40, '#fff', 5),
  ],
  ground: ['#fff0f6', '#ffc4dc', '#e87fb0', '#fffdf4'],
  growth: strewn('candy', 'cookie', 'doughnut'),
  things: [
    ['lollipop', 84, 490, 260],
    ['soft-ice-cream', 226, 494, 130],
    ['lollipop', 1232, 486, 230],
    ['shortcake', 1120, 500, 110],
  ],
  // The doughnuts follow the corners because they lie on them; the other way round the dunes would
  // cover them.
  front: () => [
    corners(['#a8623f', '#6b3826']),
    thing('doughnut', 70, 650, 84),
    thing('doughnut', 1236, 650, 84),
  ],
};

const bazaar: Place = {
  sky: ['#3b2f8f', '#8a5cc4', '#ffb48a'],
  // The rows of numbers are x, height and width of a house. The dome is a little wider than its
  // wall and rises 1.05 widths above it: the first house has its wall top at 440 - 190 = 250 and
  // its tip at 155.5.
  behind: () => [
    stars(60),
    moon(240, 128, 44, '#ffe9a8'),
    hills([360, 330, 380, 340, 370], ['#a0689a', '#d08a7a'], 0.9),
    ...[
      [120, 190, 90],
      [240, 130, 70],
      [860, 150, 80],
      [1010, 210, 100],
    ].map(([x, height, width]) =>
      group(
        { x, y: 440 },
        tag('rect', { x: -width / 2, y: -height, width, height, fill: fade(['#f0b08a', '#b8687a']) }),
        tag('path', {
          d: `M${-width * 0.56} ${-height} Q${-width * 0.6} ${-height - width * 0.6} 0 ${-height - width * 1.05} Q${width * 0.6} ${-height - width * 0.6} ${width * 0.56} ${-height} Z`,
          fill: fade(['#ffd76a', '#e08a3a']),
        }),
        tag('rect', { x: -12, y: -height * 0.7, width: 24, height: 40, rx: 12, fill: '#ffeaa0' }),
      ),
    ),
  ],
  ground: ['#ffd2a0', '#e8a070', '#8a4f6a', '#fff0c8'],
  growth: GROWTH.sand,
  things: [
    ['cactus', 70, 496, 150],
    ['amphora', 186, 500, 96],
    ['cactus', 1240, 492, 170],
    ['amphora', 1130, 504, 80],
  ],
  front: () => [corners(['#d98a6a', '#7a4068'])],
};

const crater: Place = {
  sky: ['#5a2a50', '#c04a4a', '#ffb060'],
  // The third volcano overlaps the second between about 874 and 993 and is drawn later, so it
  // stands in front.
  behind: () => [
    hills([340, 300, 360, 310, 340], ['#7a3448', '#a04a44'], 0.85),
    volcano(190, 444, 330),
    volcano(800, 440, 210),
    volcano(1150, 444, 300),
    floating(60, '#ffd07a', 5),
  ],
  ground: ['#c05a48', '#7a3a44', '#331c34', '#ffb066'],
  growth: GROWTH.lava,
  things: [['bone', 236, 506, 70]],
  front: () => [
    corners(['#5a3040', '#26162c']),
    shards(66, 664, 120, ['#ffd07a', '#e0482f']),
    shards(1238, 668, 130, ['#ffd07a', '#e0482f']),
  ],
};

const throne: Place = {
  sky: ['#ff8a4a', '#ffc06a', '#fff0b8'],
  behind: () => [
    sun(660, 190, 80),
    peak(120, 444, 380, 300, ['#d0684a', '#9a3f4a'], '#ffd98a'),
    peak(1180, 444, 420, 330, ['#d0684a', '#9a3f4a'], '#ffd98a'),
    peak(360, 440, 260, 170, ['#e88a5a', '#c05a4a'], '#ffe6a8'),
    thing('castle', 850, 330, 230),
    floating(44, '#fff2a0', 5),
  ],
  ground: ['#ffd07a', '#e8843f', '#8f3438', '#fff0b0'],
  growth: GROWTH.lava,
  things: [
    ['fire', 236, 492, 80],
    ['fire', 1076, 490, 80],
  ],
  // i % 3 is 0 for the first and last column, so the outer two are 320 high and the inner two 230.
  // A column added to the list would upset this symmetry.
  front: () =>
    [70, 160, 1146, 1236]
      .map((x, i) => column(x, 494, i % 3 ? 230 : 320, ['#ffd86a', '#c0622f']))
      .concat(corners(['#c0543a', '#6b2430'])),
};

const bunting = (y: number) =>
  tag('path', {
    d: `M0 ${y} Q325 ${y + 90} 650 ${y} T1300 ${y}`,
    fill: 'none',
    stroke: '#fff',
    'stroke-width': 4,
  }) +
  Array.from({ length: 26 }, (_, i) => {
    const x = 25 + i * 50;
    // Follows the string drawn above. Its curve sags by half of the 90 at x 325, and T mirrors the
    // control point, so the second half bows upwards by the same 45; the sine changes sign at 650
    // likewise. Change 90 and 45 together, or the flags leave the string.
    const sag = Math.sin((x / 650) * Math.PI) * 45;
    return tag('path', {
      d: `M${x - 16} ${y + sag} h32 l-16 34 Z`,
      fill: ['#ff6f61', '#ffd24a', '#5cc4f0', '#8fd85a'][i % 4],
    });
  }).join('');

const circus: Place = {
  sky: ['#5a4fd0', '#a88af0', '#ffd8e8'],
  // The rides come before the hills, which cover their feet, and the bunting comes last to hang in
  // front of everything.
  behind: () => [
    stars(40),
    thing('ferris-wheel', 150, 300, 280),
    thing('circus-tent', 900, 310, 290),
    thing('roller-coaster', 1180, 340, 220),
    hills([400, 380, 410, 390, 400], ['#9a7ae0', '#c89ae8'], 0.8),
    bunting(104),
  ],
  ground: ['#ffe0a8', '#ffb87a', '#c8607a', '#fff8d8'],
  growth: strewn('popcorn', 'confetti-ball', 'star'),
  things: [
    ['carousel-horse', 100, 500, 150],
    ['balloon', 232, 420, 110],
    ['balloon', 1090, 380, 100],
    ['drum', 1216, 502, 110],
  ],
  front: () => [corners(['#e0586a', '#8a2f58'])],
};

const orbit: Place = {
  sky: ['#101a54', '#2f4fb0', '#7ab4f0'],
  behind: () => [
    stars(130, 3.4),
    thing('ringed-planet', 190, 170, 190),
    thing('globe-showing-asia-australia', 860, 170, 130),
    thing('satellite', 620, 130, 80),
    thing('comet', 1130, 150, 110),
    hills([390, 350, 400, 360, 390], ['#5a7ac8', '#8fa8e0'], 0.9),
  ],
  ground: ['#e4ecff', '#a8b8e8', '#5a68b0', '#ffffff'],
  // A flat crater made of two ellipses. The inner one is smaller and set lower, so at size 100 the
  // dark rim is 18 thick at the top and 2 at the bottom, which makes it look hollow.
  growth: (x, y, size) =>
    tag('ellipse', { cx: x, cy: y, rx: size, ry: size * 0.32, fill: '#4a5aa0', opacity: 0.32 }) +
    tag('ellipse', {
      cx: x,
      cy: y + size * 0.08,
      rx: size * 0.84,
      ry: size * 0.22,
      fill: '#6f80c8',
      opacity: 0.5,
    }),
  things: [
    ['rocket', 96, 494, 190],
    ['satellite-antenna', 1220, 498, 150],
  ],
  front: () => [corners(['#8fa0e0', '#3f4c98'])],
};

const mist: Place = {
  sky: ['#1c3a8a', '#4a84d8', '#a8e0fa'],
  // The bands of haze follow the woods so that they veil them. Their centres are 340 apart and
  // each reaches 420 to either side, so together they span the full width.
  behind: () => [
    stars(50),
    moon(860, 140, 60, '#d8ecff'),
    wood(420, 110, ['#4f8ad0', '#3568b4'], 8),
    wood(444, 70, ['#6fb0e8', '#4a84d0'], 17),
    ...[300, 350, 400].map((y, i) =>
      tag('ellipse', { cx: 300 + i * 340, cy: y, rx: 420, ry: 26, fill: '#e4f6ff', opacity: 0.3 }),
    ),
    floating(40, '#c4fff4', 6),
  ],
  ground: ['#a8e4f0', '#5aa8d8', '#284f9c', '#e0fbff'],
  growth: GROWTH.jade,
  things: [],
  // The bush ignores the side that both passes, so it is not mirrored; half of it lies beyond each
  // edge.
  front: () => [
    tree(80, 492, 330, ['#6fc4f0', '#2f5cb0']),
    tree(1230, 488, 310, ['#6fc4f0', '#2f5cb0']),
    shards(210, 500, 90, ['#d8fff8', '#4a9af0']),
    shards(1116, 502, 100, ['#e0e0ff', '#6a6af0']),
    both((x) => bush(x, 716, 230, ['#5aa8e0', '#264a9a'])),
  ],
};

/**
 * The coin is named twice in growth to make it more frequent: any chance below 2/3 picks it, and
 * the rest picks the gem.
 */
const vault: Place = {
  sky: ['#2a2440', '#5a4a70', '#d8a860'],
  // The columns leave the stretch between 360 and 940 free, so that the glow drawn before them
  // shines through.
  behind: () => [
    tag('ellipse', {
      cx: 650,
      cy: 300,
      rx: 620,
      ry: 300,
      fill: glow(['#ffe08a/.75', '#ffb84a/.25', '#ffb84a/0']),
    }),
    ...[60, 210, 360, 940, 1090, 1240].map((x, i) =>
      column(x, 444, i % 2 ? 310 : 350, ['#6b5c86', '#2c2444']),
    ),
    floating(50, '#ffe69a', 4.5),
  ],
  ground: ['#7a6688', '#463a5e', '#1c1630', '#ffd87a'],
  growth: strewn('coin', 'coin', 'gem-stone'),
  things: [
    ['money-bag', 80, 500, 130],
    ['trophy', 196, 500, 110],
    ['chest', 1220, 504, 150],
    ['crown', 1096, 500, 80],
  ],
  front: () => [corners(['#ffd86a', '#a8691a'])],
};

/** Where the world bosses live, in their order. */
export const BOSS_HOMES = [pen, bakery, bazaar, crater, throne, circus, orbit, mist, vault].map(
  (place) => () => scene(place),
);
