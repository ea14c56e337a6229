/*
 * Draws a car race through the desert from layers: a sky, then strips of hills, roadside, road and
 * foreground, then the car in separate parts so that wheels, flames and wind can change on their
 * own. The table at the end ties file names to functions, and a picture is drawn when its function
 * is called. `sky`, `jet`, `wind` and `pedal` take their settings first and return such a
 * function, while `wheel`, `bubble` and `dial` draw at once and therefore stand behind an arrow in
 * the table. Dial and needle are separate pictures whose measures must agree.
 */
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { endless } from '../endless';
import { path, rect } from '../frames';
import { KIDS } from '../kids';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { cloud, scatter, shade, sun } from '../scenery';
import { icon, roundButton, sign, soundButton } from '../signs';

/**
 * `body` is a function so that sun, clouds and stars are made when the picture is asked for, not
 * when the table is built. `scale` and `quality` follow the spread, so they win over fields of the
 * same name from `drawing`; `as const` keeps the type of `scale` at the literal 1 instead of any
 * number.
 */
const sky = (colors: string[], body: () => string[]) => () => ({
  ...drawing(1300, 700, rect([0, 0, 1300, 700], 0, fade(colors)), ...body()),
  scale: 1 as const,
  quality: 82,
});

/**
 * The spread turns what `scatter` yields into an array that has `map`. The third number sets size
 * and brightness together: 0 gives radius 1 at opacity 0.5, and 1 gives radius 3.4 at full
 * opacity. The factor 420 keeps stars out of the lower part of the sky, where the hills stand.
 */
const stars = () =>
  [...scatter(70, 9)].map(([x, y, r]) =>
    tag('circle', { cx: x * 1300, cy: y * 420, r: 1 + r * 2.4, fill: '#fff', opacity: 0.5 + r * 0.5 }),
  );

/**
 * The crescent lies between two arcs with the same tips, and its lit side faces the lower left.
 * The tips are about 81 apart, more than twice 38, so SVG enlarges the inner arc to a half circle
 * with a radius of about 40. Moving a tip therefore changes the thickness too.
 */
const moon = () =>
  tag('circle', { cx: 1010, cy: 150, r: 150, fill: glow(['#fff6c8/0.6', '#fff6c8/0']) }) +
  path('M1000 104 A46 46 0 1 0 1054 164 A38 38 0 0 1 1000 104 Z', '#fff6d8');

/** A flat mountain of red rock, in bands. */
function mesa(x: number, width: number, high: number) {
  // `x` is the middle and `high` counts upwards from the foot at 200, which fits the strip of 202
  // in `hills`. The slopes run 44 further out than `width` on both sides: `mesa(170, 170, 128)`
  // has its top at 72, its walls at 85 and 255, and its foot from 41 to 299.
  const [left, right, foot] = [x - width / 2, x + width / 2, 200];
  const top = foot - high;
  return (
    path(
      `M${left - 44} ${foot} Q${left - 6} ${top + high * 0.5} ${left} ${top + 8} Q${left + 4} ${top} ${left + 16} ${top} H${right - 16} Q${right - 4} ${top} ${right} ${top + 8} Q${right + 6} ${top + high * 0.5} ${right + 44} ${foot} Z`,
      fade(['#f5a878', '#e0805c', '#d9765a']),
    ) +
    [0.24, 0.46]
      .map((part) => rect([left + 6, top + high * part, width - 12, 7], 3, '#fff1d8', undefined, 0, 0.3))
      .join('') +
    path(
      `M${right - 30} ${top + 4} Q${right - 22} ${top + high * 0.5} ${right + 4} ${foot} H${right + 44} Q${right + 6} ${top + high * 0.5} ${right} ${top + 8} Z`,
      '#b85a4c55',
    )
  );
}

/**
 * The sand comes last because it has to cover the feet of the mountains. It begins and ends at
 * height 176, so one strip meets the next without a step, and no mountain reaches over the left or
 * right end; keep both true when moving one.
 */
const hills = () =>
  endless(
    1300,
    202,
    mesa(170, 170, 128),
    mesa(330, 90, 84),
    mesa(720, 240, 150),
    mesa(1090, 130, 100),
    path('M0 176 Q160 130 330 168 T650 164 T980 170 T1300 176 V204 H0 Z', fade(['#ffd98f', '#f5bd6a'])),
  );

/**
 * `y` is the ground, not the middle of the picture. With `y` 170 and `size` 130 the emoji is
 * centred at 107.6, so its foot sinks slightly into the shade, which is drawn first to lie
 * beneath.
 */
const cactus = (x: number, y: number, size: number) =>
  shade(x, y, size * 0.6) + emoji('cactus', x, y - size * 0.48, size);

/**
 * The stone is drawn 100 wide around the middle of its foot and then scaled, so `size` is its
 * width and `x`, `y` the point where it stands. A size of 190 enlarges everything by 1.9, the
 * shadow included.
 */
const rock = (x: number, y: number, size: number) =>
  group(
    { x, y, scale: size / 100 },
    tag('ellipse', { cy: 2, rx: 58, ry: 9, fill: '#7a4a22', opacity: 0.25 }),
    path('M-50 0 Q-48 -40 -18 -46 Q10 -66 30 -38 Q52 -30 50 0 Z', fade(['#e6a884', '#b56a52'])),
    path('M-18 -46 Q10 -66 30 -38 Q6 -34 -18 -46 Z', '#ffffff44'),
  );

/** What stands beside the road. */
const roadside = () =>
  endless(
    1700,
    190,
    path('M0 150 Q210 104 430 146 T850 140 T1280 146 T1700 150 V192 H0 Z', fade(['#ffe2a0', '#f7c877'])),
    cactus(120, 170, 130),
    rock(300, 176, 90),
    cactus(520, 164, 96),
    shade(800, 172, 90),
    emoji('palm-tree', 800, 92, 166),
    rock(900, 178, 60),
    cactus(1130, 172, 150),
    cactus(1220, 176, 84),
    emoji('camel', 1460, 128, 104, { flip: true }),
    shade(1460, 176, 100),
  );

/** Sand, the road with its line, and sand again, far below the lower edge of any screen. */
const road = () =>
  endless(
    960,
    500,
    rect([-2, 0, 966, 500], 0, fade(['#f7c877', '#f2b765', '#e8a452', '#dc9445'])),
    rect([-2, 104, 966, 196], 0, '#c98a48'),
    rect([-2, 112, 966, 180], 0, fade(['#8a93ab', '#757f9a', '#656f8a'])),
    ...[0, 1, 2, 3].flatMap((i) => [
      rect([i * 240 + 20, 222, 120, 12], 6, '#fff', undefined, 0, 0.9),
      rect([i * 240, 106, 120, 9], 0, '#fff'),
      rect([i * 240 + 120, 106, 120, 9], 0, '#ff7a6b'),
      rect([i * 240, 288, 120, 13], 0, '#fff'),
      rect([i * 240 + 120, 288, 120, 13], 0, '#ff7a6b'),
    ]),
    ...[...scatter(26, 4)].map(([x, y, size]) =>
      tag('ellipse', {
        cx: x * 960,
        cy: y > 0.35 ? 318 + y * 150 : 20 + y * 200,
        rx: 5 + size * 12,
        ry: 2 + size * 3,
        fill: '#b5773a',
        opacity: 0.4,
      }),
    ),
  );

/** Cactuses and stones so near that they fly by. */
const front = () =>
  endless(2300, 220, rock(260, 190, 190), cactus(1130, 210, 210), rock(1300, 200, 130), rock(2000, 196, 170));

/** The car without its wheels, which turn. The driver sits behind it. */
function carFrame(color: string, dark: string) {
  const stripe = '#fff';
  // The order is from back to front: the body hides the lower ends of the spoiler's strut and of
  // the windscreen, and the number needs its white disc beneath it. The outline of the body dips
  // to 128 between them; through this gap the driver behind the car can be seen.
  return drawing(
    327,
    218,
    path('M28 96 L6 62 H70 L64 96 Z', fade([color, dark]), dark, 4),
    rect([0, 48, 84, 18], 9, fade(['#ffe27a', '#ffb62e']), '#b5780f', 4),
    path('M206 96 L226 52 L238 52 L226 100 Z', '#c8f0ffcc', '#5a7fa8', 5),
    path(
      'M20 158 Q8 96 48 92 H96 Q112 128 152 128 H184 Q206 126 214 96 Q290 92 314 138 Q324 164 300 168 H40 Q24 168 20 158 Z',
      fade([color, color, dark]),
      dark,
      5,
    ),
    path('M30 132 Q120 152 314 142 L312 156 Q120 166 28 146 Z', stripe),
    path('M222 104 Q276 102 300 128 Q262 116 222 118 Z', '#ffffff77'),
    tag('circle', { cx: 302, cy: 136, r: 12, fill: '#fff6b8', stroke: dark, 'stroke-width': 4 }),
    tag('circle', { cx: 172, cy: 148, r: 22, fill: '#fff', stroke: dark, 'stroke-width': 4 }),
    letters('1', 172, 159, 30, { edge: dark }),
  );
}

/**
 * Every radius follows from half the size, so both wheels keep the same proportions; only the
 * widths of lines and bars stay fixed.
 */
const wheel = (size: number) => {
  const c = size / 2;
  // The four bars cross the whole wheel and the rim then covers their middle, which leaves eight
  // marks on the tyre. At size 116 the rim has a radius of about 36 and the five bolts sit 22 from
  // the centre.
  return drawing(
    size,
    size,
    tag('circle', { cx: c, cy: c, r: c - 2, fill: '#39415a', stroke: '#232940', 'stroke-width': 3 }),
    ...[0, 45, 90, 135].map((turn) =>
      group({ x: c, y: c, turn }, rect([-4, -c + 3, 8, size - 6], 3, '#566080')),
    ),
    tag('circle', {
      cx: c,
      cy: c,
      r: c * 0.62,
      fill: fade(['#f4f7ff', '#aab6d6']),
      stroke: '#232940',
      'stroke-width': 3,
    }),
    ...[0, 72, 144, 216, 288].map((turn) =>
      group({ x: c, y: c, turn }, tag('circle', { cy: -c * 0.38, r: c * 0.12, fill: '#5a6a98' })),
    ),
    tag('circle', { cx: c, cy: c, r: c * 0.16, fill: '#ffb62e' }),
  );
};

/**
 * Slightly wider than the car, 330 against 327, and kept apart from it so that the car can move
 * without its shadow.
 */
const carShadow = () =>
  drawing(330, 44, tag('ellipse', { cx: 165, cy: 22, rx: 162, ry: 20, fill: '#1a2140', opacity: 0.35 }));

/** The flame that the exhaust spits, wider and narrower. */
const jet = (long: number, wide: number) => () =>
  drawing(
    150,
    80,
    path(
      `M146 ${40 - wide * 0.6} Q${100 - long * 0.3} ${40 - wide} ${140 - long} 40 Q${100 - long * 0.3} ${40 + wide} 146 ${40 + wide * 0.6} Z`,
      fade(['#ffb62e/0.2', '#ff7a2e', '#ff9a1f', '#ffe27a'], 'right'),
    ),
    path(
      `M146 ${40 - wide * 0.3} Q${120 - long * 0.2} ${40 - wide * 0.4} ${140 - long * 0.55} 40 Q${120 - long * 0.2} ${40 + wide * 0.4} 146 ${40 + wide * 0.3} Z`,
      fade(['#fff3a0', '#ffffff'], 'right'),
    ),
  );

/** Streaks of wind along the car. */
const wind = (late: number) => () =>
  drawing(
    360,
    200,
    ...[20, 62, 104, 150, 184].map((y, i) =>
      rect(
        [((i * 97 + late * 120) % 240) - 10, y, 130 - ((i * 31) % 50), 6],
        3,
        fade(['#ffffff/0.9', '#ffffff/0'], 'right'),
      ),
    ),
  );

/** The light that the lamp throws at night. */
const beam = () =>
  drawing(420, 190, path('M0 74 L420 0 V190 L0 96 Z', fade(['#fff6b8/0.75', '#fff6b8/0'], 'right')));

/**
 * `more` is drawn last and so lies above the gloss. The ellipse with half its stroke reaches 98.5
 * of 100 sideways and 63.5 of 65 upwards; a thicker edge would be cut off.
 */
const bubble = (colors: string[], edge: string, ...more: string[]) =>
  drawing(
    200,
    130,
    tag('ellipse', { cx: 100, cy: 65, rx: 96, ry: 61, fill: fade(colors), stroke: edge, 'stroke-width': 5 }),
    tag('ellipse', {
      cx: 66,
      cy: 26,
      rx: 34,
      ry: 9,
      fill: '#fff',
      opacity: 0.8,
      transform: 'rotate(-14 66 26)',
    }),
    tag('circle', { cx: 160, cy: 96, r: 7, fill: '#fff', opacity: 0.7 }),
    ...more,
  );

/**
 * Returns markup, not a picture, to be passed to `bubble` as `more`. The place fits the bubble's
 * 200 by 130 only: the badge ends at 194.5 on the right and 1.5 below the top.
 */
const mark = (name: 'tick' | 'cross', tone: Tone) => {
  const [light, full, foot] = TONES[tone];
  return (
    tag('circle', { cx: 168, cy: 28, r: 25, fill: fade([light, full]), stroke: foot, 'stroke-width': 3 }) +
    sign(name, 168, 28, 38)
  );
};

/**
 * Handle and spout come first, so that the body of the can covers the ends where they join it.
 */
const can = () =>
  drawing(
    104,
    116,
    path('M30 20 V10 H62 V20', 'none', '#8f1d16', 9),
    path('M72 24 L92 4 L102 12 L86 32 Z', fade(['#ffe27a', '#ffb62e']), '#a86a0f', 3),
    rect([8, 20, 84, 92], 14, fade(['#ff8a7a', '#e5383b']), '#8f1d16', 5),
    rect([18, 28, 64, 10], 5, '#fff', undefined, 0, 0.4),
    path('M50 46 Q74 74 50 98 Q26 74 50 46 Z', fade(['#fff3a0', '#ffc52e']), '#a86a0f', 3),
  );

/** A dial without its needle, from "empty" at the left to "full" at the right. */
function dial(name: string, colors: string[]) {
  // Gives a point on a circle around 75, 78 as text for a path. Zero degrees point straight up and
  // positive ones to the right; the 90 is taken off because cosine and sine count from the right.
  // `at(0, 56)` is 75 22.
  const at = (degrees: number, r: number) => {
    const turn = ((degrees - 90) * Math.PI) / 180;
    return `${75 + r * Math.cos(turn)} ${78 + r * Math.sin(turn)}`;
  };
  // The colours share 170 degrees equally, from -85 to 85. Five of them get 34 each, so the first
  // runs from -85 to -51 and the last from 51 to 85. The flag for a large arc can stay 0, since
  // even a single colour stays below 180 degrees.
  const arcs = colors.map((color, i) => {
    const wide = 170 / colors.length;
    return path(`M${at(-85 + i * wide, 56)} A56 56 0 0 1 ${at(-85 + (i + 1) * wide, 56)}`, 'none', color, 13);
  });
  return drawing(
    150,
    92,
    path(
      'M6 86 V76 A69 69 0 0 1 144 76 V86 Q144 90 140 90 H10 Q6 90 6 86 Z',
      fade(['#3b4468', '#232940']),
      '#fff',
      4,
    ),
    ...arcs,
    emoji(name, 75, 50, 28),
  );
}

/**
 * It points straight up, and its pivot is the knob at 8, 54, not the middle of the picture. With
 * the knob on the dial's centre at 75, 78 the tip reaches 51 outwards, just into the coloured
 * band, which begins at 49.5.
 */
const needle = () =>
  drawing(
    16,
    62,
    path('M8 3 L13 54 H3 Z', '#fff', '#ff5a4a', 3),
    tag('circle', { cx: 8, cy: 54, r: 7, fill: '#ff5a4a' }),
  );

/**
 * The emoji moves up by 14 and the text down by 50 from `c`, so both find room on one button. The
 * edge of the letters takes the third colour of the tone, as the edge of `mark` does.
 */
const pedal = (tone: Tone, picture: string, text: string) => () =>
  roundButton(
    tone,
    140,
    (c) => emoji(picture, c, c - 14, 70) + letters(text, c, c + 50, 34, { edge: TONES[tone][2] }),
  );

/**
 * The radius of 32 is half the height of 64, which makes both ends full half circles.
 */
const panel = () => drawing(480, 76, rect([4, 6, 472, 64], 32, fade(['#4f7fd6', '#2f55a8']), '#fff', 5));

/** The task hangs over the road like the sign of a finish. */
const banner = () =>
  drawing(
    520,
    80,
    rect([4, 8, 512, 66], 20, fade(['#ff8a7a', '#e5383b']), '#8f1d16', 5),
    ...[0, 1, 2, 3, 4, 5].flatMap((i) =>
      [20, 466].map((x) =>
        rect(
          [x + (i % 2) * 17, 18 + Math.floor(i / 2) * 16, 17, 16],
          0,
          i % 4 === 0 || i % 4 === 3 ? '#fff' : '#232940',
        ),
      ),
    ),
  );

/** A road through the desert, by day, in the evening and at night. */
export const racegame: Pictures = {
  'sky1.jpg': sky(['#4fc0f5', '#9fe4ff', '#fff3d0', '#ffe6a8'], () => [
    sun(1010, 130, 44),
    cloud(240, 150, 200),
    cloud(690, 96, 150, 0.9),
    cloud(1180, 230, 130, 0.8),
  ]),
  'sky2.jpg': sky(['#6f5fd0', '#e57fa8', '#ffb07a', '#ffe09a'], () => [
    sun(1010, 210, 56),
    cloud(240, 150, 200, 0.5),
    cloud(690, 96, 150, 0.4),
  ]),
  'sky3.jpg': sky(['#171a52', '#2b2f7d', '#5a4a9a', '#8f6aa8'], () => [...stars(), moon()]),
  'hills.png': hills,
  'roadside.png': roadside,
  'terrain-surface-desert2.png': road,
  'front.png': front,
  'carframe1.png': () => carFrame(KIDS[101].color, '#2f7fc4'),
  'carframe2.png': () => carFrame(KIDS[102].color, '#d04a80'),
  'carframe3.png': () => carFrame(KIDS[103].color, '#4f9a2f'),
  'bigwheel.png': () => wheel(116),
  'smallwheel.png': () => wheel(88),
  'shadow.png': carShadow,
  'dizzy.png': () => icon('dizzy', 84),
  'jet1.png': jet(130, 26),
  'jet2.png': jet(104, 32),
  'jet3.png': jet(138, 20),
  'wind1.png': wind(0),
  'wind2.png': wind(2),
  'wind3.png': wind(1),
  'light.png': beam,
  'bubble.png': () => bubble(['#ffffff/0.96', '#d8f4ff/0.94', '#a8e2ff/0.94'], '#5ab4e8'),
  'bubble_right.png': () => bubble(['#f4ffe0', '#c4f29a'], '#5fae3a', mark('tick', 'green')),
  'bubble_wrong.png': () => bubble(['#fff0ec', '#ffc4b8'], '#e0604f', mark('cross', 'red')),
  'racemode_distance.png': can,
  'fuel.png': () => dial('fuel-pump', ['#ff5a4a', '#ffb62e', '#ffe27a', '#8fdc6a', '#5fc24a']),
  'speed.png': () => dial('dashing-away', ['#8fd8ff', '#5ab4f5', '#7a8ff5', '#c07af0', '#ff7ab0']),
  'arrow.png': needle,
  'jump.png': pedal('green', 'kangaroo', '跳'),
  'boost.png': pedal('orange', 'rocket', '冲'),
  'panel.png': panel,
  'sign.png': banner,
  'horn.png': () => soundButton('blue', 76),
};
