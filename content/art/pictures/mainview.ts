/*
 * Gathers the pictures of the hub: sky and island, buildings by level, round buttons, labels and
 * frames. Much is drawn by imported functions, and this code gives them sizes and file names. Two
 * tables save repetition: one turns a building into five levels, the other turns names into round
 * buttons of 88. The boss has a button of its own, because its face is a drawing and not an emoji;
 * it sits at 44, the middle of 88. The sea starts at 56 of 700, near the top, so that almost the
 * whole picture is water around the island.
 */
import { bossCage, bossFace, cardArena, grammarSchool } from '../attractions';
import { adventureGate, diamondTree, mine } from '../buildings';
import { type Drawing, drawing, fade, glow, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, pill, rect } from '../frames';
import { homeland, surf } from '../homeland';
import { house } from '../houses';
import { letters } from '../lettering';
import { skyAndSea, sun } from '../scenery';
import { entry, entryWith, icon, signButton, titleText } from '../signs';
import { covers } from '../story/covers';
import { life } from './life';

/**
 * Makes five entries from one drawing function: "tree_" gives tree_1.png to tree_5.png. Each entry
 * keeps its own level and draws only when called. The type is taken from the house, so the
 * function for another building must return something that fits it.
 */
const levels = (name: string, draw: (level: number) => ReturnType<typeof house>): Pictures =>
  Object.fromEntries([1, 2, 3, 4, 5].map((level) => [`${name}${level}.png`, () => draw(level)]));

/** Round buttons of the hub, each with one thing on it. */
const ENTRIES = {
  bag: 'backpack',
  task: 'clipboard',
  cards: 'joker',
  test: 'memo',
  record: 'bar-chart',
  ranking: '1st-place-medal',
  typing: 'keyboard',
  friend: 'teddy-bear',
  mall: 'shopping-cart',
  review: 'counterclockwise-arrows-button',
  achieve: 'trophy',
  house: 'house-with-garden',
  setting: 'gear',
  search: 'magnifying-glass-tilted-left',
  gift: 'wrapped-gift',
  checkin: 'spiral-calendar',
  share: 'love-letter',
  service: 'headphone',
  about: 'information',
  jubao: 'loudspeaker',
  online: 'alarm-clock',
  water: 'shower',
  mining: 'pick',
  hunt: 'compass',
};

/** The frame of a story's card. Only the cage of the king shows it, and that screen doesn't need all other pictures. */
const frame = (light: string, edge: string): Drawing => ({
  ...panel(260, 190, { fill: light, edge, foot: '#8a4f1d', radius: 28, line: 7, depth: 8 }),
  alone: true,
});

/** The island lies wholly in the sea, wherever it is moved to. */
const HORIZON = 56;

/**
 * Two strokes share this ellipse: orange at 20, then white at 10 on the same line, which leaves 5
 * of orange on both sides of the white. It has no fill, so the glow behind shows through the
 * middle. The outer edge is at 180 + 10 = 190 from the centre, within the 210 that the canvas
 * allows.
 */
const RING = { cx: 210, cy: 95, rx: 180, ry: 72, fill: 'none' };

/**
 * The order of the spreads decides when two names are equal: the later entry wins, so the covers
 * at the end would replace any picture of the same name. Building files end in a digit, which
 * keeps house1.png apart from the button house.png. The skip button gets its thickness from two
 * circles: the dark one reaches down to 98, the bright one with its edge only to 95, so a dark rim
 * of 3 is left below.
 */
export const mainview: Pictures = {
  'sky.jpg': () => ({
    ...drawing(1300, 700, skyAndSea(1300, 700, HORIZON)),
    scale: 1,
    quality: 82,
  }),
  'sun.png': () => drawing(200, 200, sun(100, 100, 27)),
  'surf.png': surf,
  ...life,
  'island.png': homeland,
  // A shade, not an edge: the island goes on below the buttons.
  'bottom.png': () => drawing(120, 110, rect([0, 0, 120, 110], 0, fade(['#0f4a2a/0', '#0f4a2a/0.6']))),
  ...levels('house', house),
  ...levels('mine', mine),
  ...levels('tree_', diamondTree),
  'adventure.png': adventureGate,
  'cardwar.png': cardArena,
  'grammar.png': grammarSchool,
  'bosscage.png': bossCage,
  ...Object.fromEntries(
    Object.entries(ENTRIES).map(([name, picture]) => [`${name}.png`, () => entry(picture, 88)]),
  ),
  'boss.png': () => entryWith(88, bossFace(44, 44, 38)),
  'menu.png': () => signButton('back', 'blue', 60),
  'gohome.png': () => signButton('home', 'orange', 80),
  'lock.png': () => icon('locked', 40),
  'study.png': () => drawing(80, 80, emoji('open-book', 40, 46, 70), emoji('star', 58, 20, 32)),
  'new.png': () =>
    drawing(
      64,
      34,
      rect([1, 1, 62, 32], 16, fade(['#ff7a6a', '#ee2f2f']), '#fff', 2.5),
      letters('新', 32, 25, 22),
    ),
  'horn.png': () => icon('megaphone', 52),
  'chip.png': () => drawing(60, 42, rect([0, 0, 60, 42], 21, '#0a3a5e', undefined, 0, 0.6)),
  'expbar.png': () => drawing(28, 14, rect([0, 0, 28, 14], 7, fade(['#ffe680', '#ffb52e']))),
  'exptrack.png': () => drawing(36, 18, rect([0, 0, 36, 18], 9, '#0a3a5e', undefined, 0, 0.65)),
  'nameplate.png': () =>
    drawing(80, 80, rect([0, 0, 80, 80], 34, fade(['#2f92d9/0.85', '#1769ad/0.85']), '#ffffff', 3)),
  'bubble.png': () =>
    drawing(
      90,
      90,
      tag('circle', {
        cx: 45,
        cy: 45,
        r: 42,
        fill: glow(['#ffffff/0.1', '#d6f6ff/0.35', '#ffffff/0.85']),
        stroke: '#fff',
        'stroke-width': 2,
      }),
      emoji('gem-stone', 45, 48, 52),
      tag('path', {
        d: 'M18 34 A30 30 0 0 1 36 17',
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 6,
        'stroke-linecap': 'round',
      }),
    ),
  'redrec.png': () => page(48, 34, '#e4fbd0', '#6cc748', 15),
  'grayrec.png': () => page(48, 34, '#a4acb8', '#7f8794', 15),
  'mineupBtn.png': () => pill('blue', 110, 66),
  'waterupBtn.png': () => pill('grey', 110, 66),
  'menuRing.png': () =>
    drawing(
      420,
      190,
      tag('ellipse', {
        cx: 210,
        cy: 95,
        rx: 208,
        ry: 93,
        fill: glow(['#fff6a0/1', '#ffec70/0.9', '#ffe25c/0']),
      }),
      tag('ellipse', { ...RING, stroke: '#f07818', 'stroke-width': 20 }),
      tag('ellipse', { ...RING, stroke: '#ffffff', 'stroke-width': 10 }),
    ),
  'mineend.png': () => drawing(72, 72, emoji('speech-balloon', 36, 36, 70), emoji('sparkles', 36, 33, 34)),
  'txt_online.png': () => titleText('在线奖励', 24, 'orange'),
  'skip.png': () =>
    drawing(
      100,
      100,
      tag('circle', { cx: 50, cy: 52, r: 46, fill: '#175bb0' }),
      tag('circle', {
        cx: 50,
        cy: 48,
        r: 45,
        fill: fade(['#7fd6ff', '#2f92f2']),
        stroke: '#fff',
        'stroke-width': 4,
      }),
      letters('跳过', 50, 60, 33, { edge: '#175bb0' }),
    ),
  'UI1.png': () => frame('#ffe28a', '#ff9a1f'),
  'UI2.png': () => frame('#dfeaf2', '#8fa8bd'),
  ...covers,
};
