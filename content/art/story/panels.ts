/*
 * Draws the pictures of a comic as functions without arguments that return a Drawing, gathered in
 * one map under a key of page and place. Each picture gives its width, background colours and SVG
 * pieces to panel, which adds the frame and clips the inside. Pieces are painted in argument
 * order, so a later one covers an earlier one. Their positions count from the outer corner of the
 * panel, not from the inner edge of its rim.
 */
import { cake } from '../../skeletons/films/firstAct';
import { bubble } from '../../skeletons/films/isles';
import { skin } from '../../skeletons/roles/kidFaces';
import { type Drawing, define, drawing, fade, glow, group, tag } from '../drawing';
import { emoji } from '../emoji';
import { letters } from '../lettering';
import { bush, cloud, scatter, shade, sun, tree } from '../scenery';
import { thing } from '../things';
import { chief, eagerPet, happyWordy, pet, petEyes, wordy } from './cast';

/**
 * The frame, the meadow and the seas follow this height, but the figures stand at literal y
 * values, so a new height means placing them again.
 */
const HIGH = 430;
/**
 * Width of the white border on each side. Anything a scene puts into the outer 11 units is clipped
 * away.
 */
const RIM = 11;

/** One picture of a comic page, on white paper. */
function panel(width: number, colors: string[], ...inside: string[]): Drawing {
  // A panel 530 wide gets a picture of 508 by 408 that starts at (11, 11). The drawing itself is 8
  // wider and 10 higher than the panel, which leaves room for the shadow shifted by 4 and 8.
  const paper = { x: RIM, y: RIM, width: width - 2 * RIM, height: HIGH - 2 * RIM, rx: 16 };
  const clip = define((id) => tag('clipPath', { id }, tag('rect', paper)));
  return drawing(
    width + 8,
    HIGH + 10,
    tag('rect', { x: 4, y: 8, width, height: HIGH, rx: 24, fill: '#12304a', opacity: 0.28 }),
    tag('rect', { width, height: HIGH, rx: 24, fill: '#fffdf6' }),
    tag('g', { 'clip-path': `url(#${clip})` }, tag('rect', { ...paper, fill: fade(colors) }), ...inside),
  );
}

/**
 * T mirrors the control point of Q, so a rise on the left turns into a dip on the right. With
 * width 530 and from 282 the line starts at y 296, is pulled up towards (159, 262), passes (318,
 * 282) and is pulled down towards (477, 302). The shape then closes along the bottom of the panel.
 */
const meadow = (width: number, from: number, colors = ['#b6ef78', '#5cb53f']) =>
  tag('path', {
    d: `M0 ${from + 14} Q${width * 0.3} ${from - 20} ${width * 0.6} ${from} T${width} ${from} V${HIGH} H0 Z`,
    fill: fade(colors),
  });

const says = (text: string, x: number, y: number, scale = 1) => group({ x, y, scale }, bubble(text).draw());

/**
 * Three puffs shrink and climb to the right: radii 17, 13 and 9, each 26 further on and 5 higher
 * than the one before.
 */
const puffs = (x: number, y: number) =>
  [0, 1, 2]
    .map((i) => tag('circle', { cx: x + i * 26, cy: y - i * 5, r: 17 - i * 4, fill: '#fff', opacity: 0.85 }))
    .join('');

const speed = (x: number, y: number) =>
  tag('path', {
    d: `M${x} ${y} h64 M${x + 14} ${y + 30} h70 M${x - 4} ${y + 60} h58`,
    stroke: '#fff',
    'stroke-width': 7,
    'stroke-linecap': 'round',
    opacity: 0.85,
  });

/**
 * Width of the first two panels. Scenery that takes a width follows it, while the figures have
 * fixed x values.
 */
const LONG = 530;

/**
 * Each shade precedes the figure that stands on it, and the speed lines and puffs precede the
 * cake, so they stay behind it.
 */
const calling = () =>
  panel(
    LONG,
    ['#6fd0fb', '#e6fbff'],
    sun(452, 74, 26),
    cloud(120, 100, 130, 0.9),
    meadow(LONG, 282),
    tree(492, 300, 150),
    bush(22, 306, 90),
    shade(140, 382, 150),
    thing('jumping-boy', 140, 282, 208),
    says('Cake!', 206, 156, 1.15),
    shade(372, 388, 170),
    speed(440, 262),
    puffs(440, 380),
    group({ x: 364, y: 286, scale: 1.42, turn: -8 }, cake.draw()),
    emoji('blossom', 262, 396, 30),
    emoji('tulip', 40, 392, 38),
  );

/**
 * Two seas make the depth. The opaque one from y 258 lies behind the fish, and the one from y 360
 * is painted over it at 0.88, so whatever reaches below that line shows only faintly. The boat,
 * the bubbles and the duck come later and stay in front. Nine half waves of 66 units make 594,
 * enough to cross the 530 of the panel.
 */
const polite = () =>
  panel(
    LONG,
    ['#7fd6ff', '#e6fbff'],
    sun(70, 72, 26),
    cloud(300, 70, 120, 0.9),
    tag('path', {
      d: `M0 258 q33 -16 66 0 ${'t66 0 '.repeat(8)} V${HIGH} H0 Z`,
      fill: fade(['#5fdcf0', '#2fabe2', '#1579c4']),
    }),
    emoji('tropical-fish', 196, 268, 236, { turn: 6 }),
    // The monster lifts its hat.
    emoji('top-hat', 132, 112, 100, { turn: -26 }),
    emoji('ribbon', 150, 334, 78, { turn: 12 }),
    tag('path', {
      d: `M0 360 q33 -16 66 0 ${'t66 0 '.repeat(8)} V${HIGH} H0 Z`,
      fill: '#2fabe2',
      opacity: 0.88,
    }),
    says('Good morning!', 366, 172, 0.84),
    thing('sailboat', 462, 250, 84),
    emoji('bubbles', 70, 330, 70),
    emoji('duck', 420, 344, 84, { flip: true }),
  );

const WIDE = 370;
/**
 * Picked by i % 5, which is also the column in rainOfLetters, so each column of letters has one
 * edge colour.
 */
const COLORS = ['#ff7fb0', '#ffc93a', '#5fc4ff', '#8ae06a', '#c08aff'];

/**
 * The letters stand on a loose grid of five columns, and the scattered numbers push each one off
 * its place, size it and turn it. Letter 16, for example, falls in column 1 of row 3, at x 110 + a
 * * 20 and y 262 + b * 26. The string holds 17 letters to match the 17 asked of scatter; a higher
 * count would index past its end and give undefined.
 */
const rainOfLetters = () =>
  panel(
    WIDE,
    ['#5a4aa8', '#b07ad0', '#ffc0a8'],
    ...[...scatter(17, 23)].map(([a, b, c], i) =>
      letters(
        'abcdehkmnoprstuwy'[i],
        40 + (i % 5) * 70 + a * 20,
        64 + Math.floor(i / 5) * 66 + b * 26,
        34 + c * 22,
        {
          font: 'word',
          fill: '#fff',
          edge: COLORS[i % 5],
          line: 9,
          turn: c * 70 - 35,
        },
      ),
    ),
    meadow(WIDE, 330, ['#8fd06a', '#3f8f4a']),
    shade(92, 384, 110),
    shade(278, 384, 110),
    shade(186, 408, 130),
    wordy('sun', 92, 346, { turn: -8 }),
    wordy('moon', 278, 346, { turn: 8 }),
    wordy('fish', 186, 360, { scale: 1.25 }),
  );

/**
 * The word has to follow the thought balloon, which would otherwise cover it. In the same way the
 * bowl comes after the cook, and the loaves after the shelf at y 116.
 */
const baker = () =>
  panel(
    WIDE,
    ['#ffe9c4', '#ffcf94'],
    tag('rect', { y: 300, width: WIDE, height: 140, fill: fade(['#d99a5a', '#a8663a']) }),
    tag('rect', { x: 30, y: 116, width: 148, height: 13, rx: 5, fill: '#a8663a' }),
    emoji('bread', 70, 90, 56),
    emoji('baguette-bread', 134, 88, 58),
    thing('window', 298, 84, 100),
    emoji('thought-balloon', 214, 96, 110),
    letters('flour?', 214, 100, 25, { font: 'word', fill: '#c0602a' }),
    emoji('man-cook', 118, 246, 214),
    emoji('bowl-with-spoon', 150, 362, 108),
    shade(284, 392, 140),
    emoji('ewe', 280, 318, 168, { flip: false }),
    says('Baa!', 292, 238, 0.66),
  );

/**
 * An upturned bowl around its own origin. The strands start near y 0 and hang as far as y 58; the
 * bowl is painted after them and hides their upper ends, so they seem to come from inside it.
 */
const noodles = (x: number, y: number) =>
  group(
    { x, y },
    tag('path', {
      d: 'M-44 0 q-8 26 2 44 M-26 2 q6 30 -2 54 M28 2 q8 24 0 42 M46 0 q-6 28 4 58',
      fill: 'none',
      stroke: '#ffe08a',
      'stroke-width': 8,
      'stroke-linecap': 'round',
    }),
    tag('path', {
      d: 'M-58 4 Q-56 -50 0 -52 Q56 -50 58 4 Q0 16 -58 4 Z',
      fill: fade(['#ff6a7a', '#d42f4a']),
    }),
    tag('rect', { x: -22, y: -62, width: 44, height: 14, rx: 6, fill: '#b0243c' }),
    tag('path', { d: 'M-40 -18 Q0 -30 40 -18', fill: 'none', stroke: '#ffd76a', 'stroke-width': 6 }),
  );

/**
 * Both clouds share one group opacity, so they fade as a single layer and no darker patch appears
 * where they might overlap. The rain uses two of the three scattered numbers and is painted before
 * the meadow, which hides the drops that fall below its line. The bowl comes after the chief, so
 * that it lies on top of him.
 */
const wetChief = () =>
  panel(
    WIDE,
    ['#5f7fb8', '#9fb8dc', '#c9d8ea'],
    tag('g', { opacity: 0.9 }, cloud(100, 84, 190), cloud(284, 70, 170)),
    ...[...scatter(44, 9)].map(([a, b]) =>
      tag('path', {
        d: `M${a * WIDE} ${70 + b * 320} l-7 24`,
        stroke: '#eef6ff',
        'stroke-width': 4,
        'stroke-linecap': 'round',
        opacity: 0.8,
      }),
    ),
    meadow(WIDE, 352, ['#8fc07a', '#4f8f5a']),
    tag('ellipse', { cx: 186, cy: 398, rx: 134, ry: 16, fill: '#bfe0ff', opacity: 0.8 }),
    chief(176, 396, { scale: 1.02 }),
    noodles(176, 188),
    emoji('thought-balloon', 300, 140, 116),
    emoji('umbrella', 300, 128, 52),
  );

/**
 * Width of the eight panels on the second and third page. Their centre, 138, is written out in the
 * scenes and in near, so changing this number alone would push the figures off the middle.
 */
const NARROW = 276;

/**
 * Each row is x, y and size, set for a panel of 276. The small middle tree comes last and so
 * stands in front of the two at the sides.
 */
const forest = (dark = false) =>
  [
    [34, 250, 190],
    [246, 246, 200],
    [140, 226, 130],
  ]
    .map(([x, y, size]) => tree(x, y, size, dark ? ['#5f9a8a', '#2f5f66'] : ['#8fe08a', '#2f8f57']))
    .join('');

/**
 * The outer ends lie 16 higher than the inner ones, which makes a frown. At (138, 226) the left
 * stroke runs from (94, 214) to (126, 230), and the right one mirrors it.
 */
const brows = (x: number, y: number) =>
  tag('path', {
    d: `M${x - 44} ${y - 12} L${x - 12} ${y + 4} M${x + 44} ${y - 12} L${x + 12} ${y + 4}`,
    stroke: '#3a2040',
    'stroke-width': 9,
    'stroke-linecap': 'round',
  });

/**
 * The brows are placed in panel coordinates and do not follow the figure. Whoever moves or scales
 * it must move them too, and they have to stay after it to lie on its face.
 */
const nameless = () =>
  panel(
    NARROW,
    ['#4f6f9a', '#8fb0b8'],
    forest(true),
    meadow(NARROW, 262, ['#7fb08a', '#3f7a5a']),
    shade(138, 362, 170),
    emoji('anger-symbol', 222, 176, 62),
    wordy('', 138, 290, { scale: 1.9 }),
    brows(138, 226),
  );

/** Two hands of somebody who looks at the page, as they come in from below. */
const arm = (x: number, y: number, side: number, turn: number) =>
  group(
    { x, y, scaleX: side, scale: 1, turn },
    tag('path', { d: 'M-24 30 L-30 190 H40 L26 30 Z', fill: fade(['#ffffff', '#cfe0f5']) }),
    tag('path', { d: 'M-28 52 H30', stroke: '#5fb2f0', 'stroke-width': 9 }),
    tag('path', {
      d: 'M-22 34 C-34 8 -28 -22 -14 -30 C-6 -36 0 -28 0 -20 C4 -36 16 -36 18 -20 C26 -32 36 -26 34 -10 C46 -14 48 0 38 12 C34 26 28 36 22 38 Z',
      fill: skin(),
      stroke: '#e09a80',
      'stroke-width': 2.5,
      'stroke-linejoin': 'round',
    }),
  );

/**
 * The word is cut into three sounds at x 74, 138 and 202, the middle one 26 higher, and the list
 * of edge colours has one entry for each. The arms mirror each other about x 138: side -1 flips
 * the second, and its turn changes sign as well. They come after the book, so the hands lie over
 * it.
 */
const readOut = () =>
  panel(
    NARROW,
    ['#7fd0f0', '#eafce0'],
    forest(),
    meadow(NARROW, 240),
    shade(138, 268, 130),
    wordy('', 138, 214, { scale: 1.5 }),
    ...['b', 'oo', 'k'].map((sound, i) =>
      letters(sound, 74 + i * 64, 100 - (i % 2) * 26, 48, {
        font: 'word',
        fill: '#fff',
        edge: ['#ff7fb0', '#f2952a', '#2f9cf0'][i],
        line: 10,
      }),
    ),
    emoji('open-book', 138, 340, 176, { hue: 60 }),
    arm(54, 364, 1, 18),
    arm(222, 364, -1, -18),
  );

/** The monster of the forgotten word, which knows its name again. */
const monsterCard = (x: number, y: number, scale: number, turn = 0, asleep = false) =>
  group(
    { x, y, scale, turn },
    tag('rect', { x: -72, y: -98, width: 144, height: 200, rx: 18, fill: '#b8690f', opacity: 0.5 }),
    tag('rect', {
      x: -72,
      y: -102,
      width: 144,
      height: 200,
      rx: 18,
      fill: fade(['#fff6c8', '#ffcf6a']),
      stroke: '#fff',
      'stroke-width': 7,
    }),
    tag('circle', { cy: -14, r: 62, fill: glow(['#fff/.95', '#fff/0']) }),
    happyWordy(0, -6),
    asleep ? lids(0, -27) : '',
    letters('book', 0, 78, 36, { font: 'word', fill: '#fff', edge: '#d9662a', line: 9 }),
  );

/**
 * Discs of radius 14 at 17 to either side blot out the open eyes, and an arc 22 wide, centred on
 * each disc, draws the closed lid. The place fits the face that monsterCard sets at (0, -6), so
 * the two move together. Although monsterCard stands above this constant, it can use it, because
 * no panel is drawn while the module loads.
 */
const lids = (x: number, y: number) =>
  [-17, 17].map((at) => tag('circle', { cx: x + at, cy: y + 5, r: 14, fill: '#b59cf0' })).join('') +
  tag('path', {
    d: `M${x - 28} ${y + 6} q11 9 22 0 M${x + 6} ${y + 6} q11 9 22 0`,
    fill: 'none',
    stroke: '#3a2050',
    'stroke-width': 4.5,
    'stroke-linecap': 'round',
  });

/**
 * Twelve wedges stand 30 degrees apart. Each is 68 wide at a distance of 330, about 12 degrees,
 * which leaves gaps of some 18 degrees between them. From the three centres used here 330 reaches
 * past the farthest corner of the picture, so the blunt ends are clipped away.
 */
const beams = (x: number, y: number, color: string) =>
  Array.from({ length: 12 }, (_, i) =>
    group({ x, y, turn: i * 30 }, tag('path', { d: 'M0 0 L-34 -330 H34 Z', fill: color, opacity: 0.32 })),
  ).join('');

/**
 * The glow lies between the beams and the card, so it softens the point where the wedges meet.
 */
const becomesCard = () =>
  panel(
    NARROW,
    ['#7a5ce8', '#d9a0ff'],
    beams(138, 214, '#fff6c0'),
    tag('circle', { cx: 138, cy: 214, r: 160, fill: glow(['#fff/.9', '#fff/0']) }),
    monsterCard(138, 214, 1.3, -7),
    emoji('sparkles', 48, 78, 60),
    emoji('sparkles', 230, 360, 66),
    emoji('star', 232, 66, 36, { turn: 16 }),
    emoji('star', 42, 372, 32, { turn: -10 }),
  );

/**
 * The three letters grow as they rise to the left: size 30 at (132, 134), 43 at (102, 100) and 56
 * at (72, 66). The book is painted last so that it can cover the lower edge of the card, at about
 * y 332, as if the card were tucked into it.
 */
const snoring = () =>
  panel(
    NARROW,
    ['#23286a', '#5f58b8', '#b08ad8'],
    ...[...scatter(22, 3)].map(([a, b, c]) =>
      tag('circle', { cx: a * NARROW, cy: b * 200, r: 1.5 + c * 2, fill: '#fff', opacity: 0.8 }),
    ),
    emoji('crescent-moon', 214, 78, 74),
    ...['z', 'z', 'Z'].map((z, i) =>
      letters(z, 132 - i * 30, 134 - i * 34, 30 + i * 13, {
        font: 'word',
        fill: '#fff',
        edge: '#7a5ce8',
        line: 8,
        turn: -12,
      }),
    ),
    monsterCard(138, 236, 0.98, 0, true),
    emoji('open-book', 138, 330, 236, { hue: 60 }),
  );

/**
 * The order matters to three panels: it runs from left to right in kneeling and from top to bottom
 * in eyes, and pickMe puts the middle name in front.
 */
const FRIENDS = ['leidian01', 'huli01', 'long01'];

/**
 * The second friend is drawn last because it stands lowest and largest, and so must overlap the
 * other two.
 */
const pickMe = () =>
  panel(
    NARROW,
    ['#ffe27a', '#ffb4a0'],
    beams(138, 300, '#fff'),
    meadow(NARROW, 316),
    says('Me!', 66, 102, 0.66),
    says('Me!', 210, 102, 0.66),
    eagerPet(FRIENDS[0], 66, 282, { scale: 0.92 }),
    eagerPet(FRIENDS[2], 202, 282, { scale: 0.92 }),
    eagerPet(FRIENDS[1], 132, 400, { scale: 1.08 }),
  );

/**
 * The hands come after the pets, reaching in from below in front of them. They are a mirrored pair
 * about x 138, as in readOut.
 */
const kneeling = () =>
  panel(
    NARROW,
    ['#8fdcff', '#f4fff0'],
    cloud(70, 84, 110, 0.9),
    cloud(220, 120, 90, 0.9),
    meadow(NARROW, 214),
    ...[
      [48, 250],
      [232, 246],
      [138, 330],
    ].map(([x, y]) => emoji('blossom', x, y, 24)),
    pet(FRIENDS[0], 62, 276, { scale: 0.74 }),
    pet(FRIENDS[1], 140, 266, { scale: 0.74 }),
    pet(FRIENDS[2], 216, 276, { scale: 0.74 }),
    arm(66, 344, 1, 14),
    arm(210, 344, -1, -14),
  );

/** One face across the whole panel, so near that only its eyes are seen. */
const near = (name: string, y: number) => {
  // Each face needs a strip of its own, 64 above and 64 below y. For y 79 that is 15 to 143.
  const clip = define((id) =>
    tag('clipPath', { id }, tag('rect', { x: 0, y: y - 64, width: NARROW, height: 128 })),
  );
  // At a scale of 3.6 the face may be larger than its strip; without this clip it could spill into
  // the neighbouring ones.
  return tag('g', { 'clip-path': `url(#${clip})` }, petEyes(name, 138, y, 3.6));
};

/**
 * The centres lie 136 apart and the strips are 128 high, so gaps of 8 remain, from 143 to 151 and
 * from 279 to 287. The two lines of width 9 at y 147 and 283 just cover them in the colour of the
 * paper.
 */
const eyes = () =>
  panel(
    NARROW,
    ['#fff', '#fff'],
    near(FRIENDS[0], 79),
    near(FRIENDS[1], 215),
    near(FRIENDS[2], 351),
    tag('path', { d: `M0 147 H${NARROW} M0 283 H${NARROW}`, stroke: '#fffdf6', 'stroke-width': 9 }),
  );

/** The leaping friend is all light: the next page shows whom the child has chosen. */
const leap = () =>
  panel(
    NARROW,
    ['#ff9fc0', '#ffe0a0'],
    beams(138, 170, '#fff'),
    tag('circle', { cx: 138, cy: 170, r: 150, fill: glow(['#fff/1', '#fffbe0/.8', '#fff/0']) }),
    tag('path', {
      d: 'M92 128 Q84 84 112 96 Q138 82 164 96 Q192 84 184 128 Q196 160 172 178 Q214 170 216 186 Q206 204 176 200 Q180 228 200 246 Q178 258 158 232 Q138 238 118 232 Q98 258 76 246 Q96 228 100 200 Q70 204 60 186 Q62 170 104 178 Q80 160 92 128 Z',
      fill: '#fff',
      stroke: '#ffd76a',
      'stroke-width': 5,
      'stroke-linejoin': 'round',
    }),
    emoji('red-heart', 52, 96, 42, { turn: -14 }),
    emoji('red-heart', 226, 80, 52, { turn: 14 }),
    emoji('red-heart', 232, 232, 32, { turn: 8 }),
    arm(58, 330, 1, 12),
    arm(218, 330, -1, -12),
  );

/** Panels by page and place. */
export const panels = {
  漫画1_1: calling,
  漫画1_2: polite,
  漫画1_3: rainOfLetters,
  漫画1_4: baker,
  漫画1_5: wetChief,
  漫画2_1: nameless,
  漫画2_2: readOut,
  漫画2_3: becomesCard,
  漫画2_4: snoring,
  漫画3_1: pickMe,
  漫画3_2: kneeling,
  漫画3_3: eyes,
  漫画3_4: leap,
};
