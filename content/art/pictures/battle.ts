/*
 * Builds pictures for battles and word modes out of shapes, lettering and emoji, and exports them
 * as tables from a file name to the function that draws it. Small makers fix the size and outline
 * of one kind of picture and take its colours, so the states of an option, a card or a key differ
 * in colour alone. Filling a table draws nothing that is wrapped in a function; the work happens
 * when an entry is called. That delay also lets two tables use helpers declared below them. Some
 * drawers spread a drawing first and then set fields such as scale, alone or quality on top.
 */
import { LADDER, type WordMode, wordModes } from '../../../src/core/rules/wordMode';
import { ARENAS, BATTLEFIELDS, SEASONS } from '../arenas';
import { missile, PETS } from '../creatures';
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, rect } from '../frames';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { modeIcon } from '../modeIcons';
import { bar, icon, roundButton, type Sign, sign, signButton, soundButton } from '../signs';

/**
 * Numbers the places by their position in the list, starting from first, and stores each place as
 * it is without calling it. With the defaults, the place at index 0 becomes bg1.jpg and the one at
 * index 2 becomes bg3.jpg. Reordering a list therefore changes which picture stands behind a name.
 */
const grounds = (places: typeof ARENAS, name = 'bg', first = 1): Pictures =>
  Object.fromEntries(places.map((place, i) => [`${name}${i + first}.jpg`, place]));

/**
 * The seasons start at 2, so their first picture is bg1_2.jpg. The underscore keeps these names
 * apart from the plain bg names, so neither spread overwrites an entry of the other.
 */
export const arenas = { ...grounds(ARENAS), ...grounds(SEASONS, 'bg1_', 2) };
/**
 * These names also start at bg1.jpg, like those of the arenas. The two tables have to stay
 * separate, since in a merged one the later entry would replace the earlier.
 */
export const wordBossGame = grounds(BATTLEFIELDS);

/** A slot of the row of stones, and a stone that has its power. */
const stone = (colors: [string, string, string], filled = true) =>
  drawing(
    56,
    56,
    tag('path', {
      d: 'M28 3 L50 16 V40 L28 53 L6 40 V16 Z',
      fill: filled ? fade([colors[0], colors[1]]) : '#0a3a5e',
      stroke: colors[2],
      'stroke-width': 4,
      'stroke-linejoin': 'round',
      opacity: filled ? 1 : 0.55,
    }),
    filled ? tag('path', { d: 'M28 9 L44 18 L28 27 L12 18 Z', fill: '#fff', opacity: 0.5 }) : '',
  );

/**
 * The part after the slash is the opacity, so the colour runs from solid to clear and the ball has
 * no hard rim. The colour must come without an opacity of its own, because one is appended here.
 * The small white core is drawn second, or the coloured glow would cover it.
 */
const power = (color: string) =>
  drawing(
    90,
    90,
    tag('circle', { cx: 45, cy: 45, r: 44, fill: glow([`${color}/1`, `${color}/0.55`, `${color}/0`]) }),
    tag('circle', { cx: 45, cy: 45, r: 17, fill: glow(['#fff', '#fff/0.2']) }),
  );

/**
 * The outline takes the third shade of the tone, the one other drawers here call foot. The size of
 * the lettering stays 30 and the box 150 wide whatever the text, so a much longer text needs new
 * numbers here.
 */
const tip = (text: string, tone: Tone) =>
  drawing(150, 48, letters(text, 75, 35, 30, { edge: TONES[tone][2], line: 7 }));

/** "n 连击": larger than it is shown, since it jumps. */
const COMBO: Tone[] = ['blue', 'green', 'orange', 'red', 'purple'];
/**
 * The word is lettered twice in the same place: first with a line of 40 in the full shade, then
 * with a line of 20 in the foot shade. The narrower one leaves the outer part of the wider one in
 * sight, which gives two rings, so their order matters. The scale stands after the spread so that
 * it wins over any scale the drawing brings along.
 */
const combo = (count: number) => {
  // The tone changes after every five hits: 1 to 5 are blue, 6 to 10 green, 11 to 15 orange, 16 to
  // 20 red, and from 21 on it stays purple. For 12, (12 - 1) / 5 is 2.2, which is floored to 2,
  // orange. The count must be at least 1, since 0 would give the index -1 and no tone to unpack.
  const [light, full, foot] = TONES[COMBO[Math.min(4, Math.floor((count - 1) / 5))]];
  return {
    ...drawing(
      680,
      300,
      group(
        { x: 350, y: 150, scale: 1.2 },
        tag('path', {
          d: 'M-270 10 L-200 -18 L-250 -70 L-120 -60 L-60 -116 L0 -70 L90 -118 L110 -58 L250 -74 L200 -16 L272 20 L190 38 L226 90 L100 66 L40 114 L-16 72 L-110 106 L-124 56 L-240 78 L-196 34 Z',
          fill: light,
          opacity: 0.85,
        }),
      ),
      letters(String(count), 190, 214, 200, { fill: fade(['#fff', '#fff2b8']), edge: foot, line: 34 }),
      letters('连击', 440, 200, 130, { fill: '#fff', edge: full, line: 40 }),
      letters('连击', 440, 200, 130, { fill: '#fff', edge: foot, line: 20 }),
    ),
    scale: 1 as const,
    alone: true,
  };
};

/**
 * The normal, right and wrong options all pass through here, so they keep one size and one corner
 * radius, and swapping the picture does not shift the layout.
 */
const option = (fill: string, edge: string, foot: string) =>
  panel(96, 84, { fill, edge, foot, radius: 26, line: 4, depth: 7 });
/**
 * Shared by the compose cards and the review frames. The focus ring in the table below repeats
 * these measures by hand: a 120 by 98 rectangle with 6 to spare on each side makes its 132 by 110
 * picture. A change of size here has to be made there too.
 */
const card = (fill: string, edge: string, foot: string) =>
  panel(120, 98, { fill, edge, foot, radius: 20, line: 4, depth: 6 });

/**
 * Only the blank key is drawn. The signs for erase, enter and capitals are pictures of their own,
 * 42 units wide against the 66 of the key, so they fit inside its face.
 */
const key = (fill: string, edge: string, foot: string) =>
  panel(66, 66, { fill, edge, foot, radius: 16, line: 3, depth: 6 });

/** The sign on a key that writes nothing. */
const keySign = (name: Sign) => drawing(42, 42, sign(name, 21, 21, 42, '#6b3d12', 9));

/**
 * The disc has a radius of 25 and half of its white line adds 2, so it reaches 27 of the 28 units
 * from the centre to the border and is not cut off.
 */
const answer = (tone: 'green' | 'red', name: 'tick' | 'cross') =>
  drawing(
    56,
    56,
    tag('circle', { cx: 28, cy: 28, r: 25, fill: TONES[tone][1], stroke: '#fff', 'stroke-width': 4 }),
    sign(name, 28, 28, 36, '#fff', 17),
  );

/** A rung of the ladder of word modes. */
const modeSign = (mode: WordMode) =>
  drawing(
    76,
    82,
    modeIcon(mode, 38, 24, 46),
    letters(wordModes[mode].title, 38, 75, 31, { edge: '#175bb0', line: 6 }),
  );

/** A flag at the edge, in which the current mode stands. */
const modeFlag = () => {
  // The outline for a given top edge: 86 high, with the point halfway down at 43. It starts at x
  // 0, so the left side lies flush with the border of the picture.
  const shape = (y: number) => `M0 ${y} H76 L86 ${y + 43} L76 ${y + 86} H0 Z`;
  const [light, full, foot] = TONES.orange;
  // The same outline is drawn at 8 in the dark shade and then at 2 in the bright one. The 6 units
  // that stick out below look like the thickness of the flag. The lower one ends at 8 + 86 = 94,
  // inside the height of 98.
  return drawing(
    90,
    98,
    tag('path', { d: shape(8), fill: foot, 'stroke-linejoin': 'round' }),
    tag('path', {
      d: shape(2),
      fill: fade([light, full]),
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
  );
};

/** A bookmark that hangs out of the book at its top. */
const bookTag = () =>
  drawing(
    54,
    92,
    tag('path', { d: 'M4 0 H50 V88 L27 70 L4 88 Z', fill: fade(['#ff9a8a', '#f4503f']) }),
    emoji('star', 27, 32, 34),
  );

/**
 * The picture of a blow that lands. Not only battles show it, and other screens need nothing else of these pictures.
 */
const blow = () => ({
  ...drawing(
    260,
    230,
    emoji('collision', 130, 115, 200),
    tag('circle', { cx: 130, cy: 115, r: 100, fill: glow(['#fff', '#fff/0.5', '#fff/0']) }),
  ),
  alone: true,
});

/** The back of a card on which a monster lives. */
export const cardBack = () =>
  drawing(
    300,
    420,
    rect([4, 4, 292, 412], 28, fade(['#8f7bf2', '#4b38b8']), '#fff7dd', 8),
    rect([26, 26, 248, 368], 18, 'none', '#ffd24d', 4),
    tag('circle', { cx: 150, cy: 210, r: 96, fill: glow(['#fff/0.85', '#ffe27a/0.45', '#ffe27a/0']) }),
    emoji('paw-prints', 150, 210, 130),
    ...[
      [62, 64],
      [238, 64],
      [62, 356],
      [238, 356],
    ].map(([x, y]) => emoji('star', x, y, 40)),
  );

/**
 * The notch on the right reaches in to x 110. The sign is therefore placed at 58, midway between
 * the left side at 6 and the notch, and not at 65, the middle of the picture.
 */
const newFlag = () =>
  drawing(
    130,
    70,
    tag('path', {
      d: 'M6 10 H124 L110 35 L124 60 H6 Z',
      fill: fade(['#ff9a8a', '#f4503f']),
      stroke: '#fff',
      'stroke-width': 5,
      'stroke-linejoin': 'round',
    }),
    letters('新', 58, 48, 36, { edge: '#a8211a' }),
  );

/**
 * Three groups of entries are generated: one for each mode of the ladder, five missiles for each
 * key of PETS, and hit1 to hit25 for the combos. On equal names the later entry wins, so a name
 * written by hand must not match a generated one. For the black energy stone only the third colour
 * counts, because an empty slot has a fixed fill and just takes its outline from the list.
 */
export const wordGame: Pictures = {
  ...Object.fromEntries(LADDER.map((mode) => [`mode${mode}.png`, () => modeSign(mode)])),
  'modeflag.png': modeFlag,
  'booktag.png': bookTag,
  'blow.png': blow,
  'horn.png': () => soundButton('blue', 68),
  'hpbar.png': () => bar(24, ['#ff9a8a', '#f4503f']),
  'img_energy_black.png': () => stone(['#0a3a5e', '#0a3a5e', '#ffffff'], false),
  'img_energy_blue.png': () => stone(['#a6ecff', '#2f92f2', '#175bb0']),
  'img_energy_red.png': () => stone(['#ffb0a0', '#f0453a', '#a8211a']),
  'blupower.png': () => power('#3fb4ff'),
  'redpower.png': () => power('#ff5a48'),
  'bluetip.png': () => tip('蓝能量 +1', 'blue'),
  'redtip.png': () => tip('红能量 +1', 'red'),
  'img_frame.png': () =>
    panel(120, 100, { fill: '#fffaf0', edge: '#ffb52e', foot: '#b5600a', radius: 26, line: 7, depth: 8 }),
  'img_placeholder.png': () =>
    drawing(
      320,
      160,
      rect([0, 0, 320, 160], 18, fade(['#dff4ff', '#b8e4fb'])),
      emoji('framed-picture', 160, 82, 100, { opacity: 0.85 }),
    ),
  'img_option_normal.png': () => option('#fffaf0', '#f0b75f', '#c98338'),
  'img_option_right.png': () => option('#dff8c6', '#55b833', '#2f7d19'),
  'img_option_wrong.png': () => option('#ffe0da', '#f4503f', '#a8211a'),
  'img_right.png': () => answer('green', 'tick'),
  'img_wrong.png': () => answer('red', 'cross'),
  'img_key.png': () => key('#fffdf8', '#e2c193', '#b98a4e'),
  'img_key_wanted.png': () => key('#ffe27a', '#f0a52a', '#b5600a'),
  'img_key_wrong.png': () => key('#ffd5cd', '#f4503f', '#a8211a'),
  'img_key_del.png': () => keySign('erase'),
  'img_key_enter.png': () => keySign('enter'),
  'img_key_capsLK.png': () => keySign('capitals'),
  'img_key_tray.png': () =>
    panel(120, 120, { fill: '#f0b75f', edge: '#c57d33', foot: '#8a4f1d', radius: 30, line: 5, depth: 9 }),
  ...Object.fromEntries(
    Object.keys(PETS).flatMap((model) =>
      [1, 2, 3, 4, 5].map((step) => [`${model}_${step}.png`, () => missile(model, step)]),
    ),
  ),
  'img_reset.png': () => signButton('again', 'green'),
  'img_erase.png': () => signButton('erase', 'blue'),
  'img_key_switch1.png': () => roundButton('green', 64, (c) => emoji('input-latin-lowercase', c, c, 38)),
  'img_key_switch2.png': () => roundButton('green', 64, (c) => emoji('keyboard', c, c, 42)),
  'img_compose_normal.png': () => card('#fffdf8', '#f0b75f', '#c98338'),
  'img_compose_green.png': () => card('#dff8c6', '#55b833', '#2f7d19'),
  'img_compose_wrong.png': () => card('#ffe0da', '#f4503f', '#a8211a'),
  '卡背.png': cardBack,
  'new.png': newFlag,
  'img_review_frame_normal.png': () => card('#fffaf0', '#7fc4f2', '#3b86c4'),
  'img_review_frame_normal2.png': () => card('#fff3d6', '#f0b75f', '#c98338'),
  'img_review_frame_right.png': () => card('#dff8c6', '#55b833', '#2f7d19'),
  'img_review_frame_wrong.png': () => card('#ffe0da', '#f4503f', '#a8211a'),
  'img_review_frame_focus.png': () =>
    drawing(
      132,
      110,
      tag('rect', {
        x: 6,
        y: 6,
        width: 120,
        height: 98,
        rx: 24,
        fill: 'none',
        stroke: '#ffd24d',
        'stroke-width': 9,
      }),
      tag('rect', {
        x: 6,
        y: 6,
        width: 120,
        height: 98,
        rx: 24,
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 3,
      }),
    ),
  ...Object.fromEntries(Array.from({ length: 25 }, (_, i) => [`hit${i + 1}.png`, () => combo(i + 1)])),
};

/**
 * The alarm helper is a const declared further down, so it may be read only once the module has
 * finished loading. The arrow function sees to that; drawing the picture while the table is built
 * would throw.
 */
export const newWordGame: Pictures = {
  '警报.png': () => ({
    ...drawing(650, 350, tag('rect', { width: 650, height: 350, fill: alarm() })),
    scale: 1,
    quality: 70,
  }),
};

/** Red at the rims, clear in the middle. */
const alarm = () => glow(['#ff3020/0', '#ff3020/0', '#ff3020/0.25', '#ff2010/0.85']);

/**
 * The skip button is wrapped in an arrow function because skipping is a const declared below this
 * table. Naming it directly, as other entries do with their drawers, would read it too early and
 * throw on load. The rates 1, 2 and 3 appear both in the file names and on the buttons.
 */
export const wordAdvanture: Pictures = {
  'playmode.png': () => signButton('on', 'green', 64),
  'skipmode.png': () => skipping(),
  ...Object.fromEntries(
    [1, 2, 3].map((rate) => [
      `ratex${rate}.png`,
      () => roundButton('blue', 64, (c) => letters(`x${rate}`, c, c + 10, 28, { edge: TONES.blue[2] })),
    ]),
  ),
  'wenhao.png': () => icon('red-question-mark', 60),
  'bubble.png': () => page(72, 60, '#ffffff', '#f0b75f', 26),
};

/**
 * Two play signs of size 38 stand 15 units apart, from c - 7 to c + 8, so they overlap into a
 * double arrow. They are joined into one string because the callback hands back a single piece of
 * markup.
 */
const skipping = () =>
  roundButton(
    'orange',
    64,
    (c) => sign('on', c - 7, c, 38, '#fff', 15) + sign('on', c + 8, c, 38, '#fff', 15),
  );
