import { openWings, WINGS } from '../../skeletons/roles/wings';
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { framed, panel, rect } from '../frames';
import { costume } from '../goods';
import { letters } from '../lettering';
import { cloud, island, skyAndSea, sun } from '../scenery';
import { sign } from '../signs';
import { coin, crystal } from '../treasures';

/** The card on which a day stands, to be stretched. */
const card = (fill: string, edge: string, foot: string) => () =>
  panel(80, 86, { fill, edge, foot, radius: 22, line: 3, depth: 6 });

/** The frame of a day whose gift can be taken. */
const chosen = () =>
  drawing(
    92,
    92,
    rect([6, 6, 80, 80], 24, 'none', '#ffb62e', 11, 0.45),
    rect([6, 6, 80, 80], 24, 'none', '#ff9a1f', 6),
    rect([6, 6, 80, 80], 24, 'none', '#fff6c0', 2.5),
  );

const stamp = () =>
  drawing(
    110,
    110,
    group(
      { x: 55, y: 55, turn: -14 },
      tag('circle', { r: 45, fill: '#fffaf0', opacity: 0.9, stroke: '#3f9c24', 'stroke-width': 5 }),
      tag('circle', { r: 37, fill: 'none', stroke: '#3f9c24', 'stroke-width': 2, 'stroke-dasharray': '5 4' }),
      sign('tick', 0, -12, 44, '#3f9c24', 15),
      letters('已领取', 0, 25, 20, { fill: '#3f9c24' }),
    ),
  );

/** A ribbon where the button of the day will be. */
const tomorrow = () =>
  drawing(
    150,
    52,
    tag('path', { d: 'M4 8 H146 L135 28 L146 48 H4 L15 28 Z', fill: '#2a6fb5' }),
    tag('path', { d: 'M4 3 H146 L135 23 L146 43 H4 L15 23 Z', fill: fade(['#7fd6ff', '#2f92f2']) }),
    letters('明日可领', 75, 32, 27, { edge: '#175bb0', line: 4 }),
  );

/** Three of a kind in a heap. */
const heap = (one: typeof coin, size: number) => () =>
  drawing(
    110,
    110,
    one(36, 68, size),
    one(76, 70, size),
    one(56, 42, size),
    emoji('sparkles', 92, 20, 24),
    emoji('sparkles', 14, 30, 16),
  );

const diamonds = () =>
  drawing(
    110,
    110,
    emoji('gem-stone', 34, 70, 52),
    emoji('gem-stone', 78, 72, 52),
    emoji('gem-stone', 56, 40, 60),
    emoji('sparkles', 96, 18, 24),
  );

/** The shore where the beach suit belongs. */
const shore = () =>
  framed(
    330,
    424,
    skyAndSea(330, 424, 214),
    sun(262, 62, 26),
    cloud(78, 176, 100, 0.9),
    island(276, 214, 76),
    emoji('sailboat', 70, 226, 40),
    tag('path', {
      d: 'M0 318 Q90 282 190 300 T330 286 V424 H0 Z',
      fill: '#fff6d8',
      opacity: 0.8,
    }),
    tag('path', { d: 'M0 330 Q90 294 190 312 T330 298 V424 H0 Z', fill: fade(['#ffe9ae', '#f3c673']) }),
    emoji('palm-tree', 40, 270, 130),
    emoji('beach-with-umbrella', 284, 326, 66),
    emoji('spiral-shell', 40, 394, 30),
    emoji('crab', 292, 392, 34),
  );

/** Where the hero of a month shows what is to be won. */
const heaven = () =>
  framed(
    330,
    360,
    rect([0, 0, 330, 360], 0, fade(['#3f4fc0', '#7f8cf0', '#cfe0ff'])),
    tag('circle', { cx: 165, cy: 180, r: 170, fill: glow(['#fff8d0/0.85', '#fff2b0/0.3', '#fff2b0/0']) }),
    cloud(70, 336, 160, 0.95),
    cloud(262, 342, 170, 0.95),
    cloud(165, 352, 200),
    ...[
      [40, 50, 24],
      [292, 66, 28],
      [28, 190, 18],
      [304, 210, 20],
      [120, 30, 14],
    ].map(([x, y, size]) => emoji('sparkles', x, y, size)),
  );

/** 冰霜魔翼. */
const FROST_WINGS = WINGS[11];
/** How small a figure of the wardrobe is on a day. */
const HERO = 0.167;
const GOD_SUITS = { 101: 1110, 102: 1108, 103: 1110 };

/** The gifts of the first week and of the month after it. */
export const newbieGift: Pictures = {
  'itembg.png': card('#fff8e8', '#e8c284', '#cfa05c'),
  'ziRectlight.png': card('#f1e4ff', '#b78af0', '#8a5fd0'),
  'selectImg.png': chosen,
  'clearicon.png': stamp,
  'tipimg.png': tomorrow,
  'goldicon.png': heap(coin, 58),
  'gemicon.png': heap(crystal, 62),
  'diamondmore.png': diamonds,
  'wing2.png': () => drawing(260, 180, group({ x: 130, y: 108 }, openWings(FROST_WINGS, 1))),
  'bigitembg.png': shore,
  'back_effect.png': heaven,
  ...Object.fromEntries(
    Object.entries(GOD_SUITS).flatMap(([role, suit]) => {
      const draw = costume(suit, Number(role));
      if (!draw) return [];
      const small = { x: 55 - 400 * HERO, y: 107 - 685 * HERO, scale: HERO };
      return [[`ts${role}.png`, () => drawing(110, 110, group(small, draw().body))]];
    }),
  ),
};
