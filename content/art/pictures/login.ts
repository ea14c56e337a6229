/*
 * Draws the signs, bubbles, isles and children of the login screen and lists them by file name.
 * Signs with two states are functions of a colour, so the plain picture and its "_r" twin can't
 * differ in shape. An isle is made in two steps: the first call fixes ground, thing and size, and
 * returns the function that draws. It places the thing by its foot, so a castle of 96 with its
 * foot at 118 has its middle at 118 - 48 = 70.
 */
import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, rect } from '../frames';
import { KIDS, kid } from '../kids';
import { cloud, type Ground, island, skyAndSea, sun } from '../scenery';
import { icon, sign, signButton } from '../signs';

/**
 * The plain colour of the input signs. The phone, the message and the eye use it directly, as they
 * have no red form.
 */
const SOFT = '#c08a45';
/**
 * Used for the "_r" forms of the person and the lock.
 */
const RED = '#f0453a';

/** Signs of input rows, as outlines in one colour. */
const person = (color: string) =>
  drawing(
    40,
    40,
    tag('circle', { cx: 20, cy: 13, r: 8, fill: color }),
    tag('path', { d: 'M5 36 q0 -13 15 -13 q15 0 15 13 Z', fill: color }),
  );

/**
 * The shackle ends at 19, and the body, which starts at 17, is drawn over it, so the open ends are
 * hidden. The keyhole is a white dot on top, not a real hole.
 */
const lock = (color: string) =>
  drawing(
    40,
    40,
    tag('path', { d: 'M12 19 v-6 a8 8 0 0 1 16 0 v6', fill: 'none', stroke: color, 'stroke-width': 4.5 }),
    tag('rect', { x: 7, y: 17, width: 26, height: 19, rx: 5, fill: color }),
    tag('circle', { cx: 20, cy: 26, r: 3.4, fill: '#fff' }),
  );

/**
 * Body, screen and button lie on each other in this order. It takes no colour, so the list below
 * can name it without a wrapping function.
 */
const phone = () =>
  drawing(
    40,
    40,
    tag('rect', { x: 10, y: 3, width: 20, height: 34, rx: 5, fill: SOFT }),
    tag('rect', { x: 13, y: 8, width: 14, height: 21, rx: 1.5, fill: '#fff' }),
    tag('circle', { cx: 20, cy: 33, r: 2, fill: '#fff' }),
  );

/** A speech bubble, which hangs from its speaker when it is turned over. */
const bubble = (fill: string, stroke: string) =>
  drawing(
    80,
    64,
    tag('path', {
      d: 'M22 2 h36 a20 20 0 0 1 20 20 v6 a20 20 0 0 1 -20 20 h-10 L40 61 L34 48 h-12 a20 20 0 0 1 -20 -20 v-6 a20 20 0 0 1 20 -20 Z',
      fill,
      stroke,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
  );

/**
 * The flap is an open line without a fill; filled, it would be a triangle that hides part of the
 * envelope.
 */
const message = () =>
  drawing(
    40,
    40,
    tag('rect', { x: 4, y: 8, width: 32, height: 24, rx: 5, fill: SOFT }),
    tag('path', {
      d: 'M9 14 L20 23 L31 14',
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 3.4,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    }),
  );

/** An isle far out, with a thing on it that makes curious. */
const isle = (ground: Ground, thing: string, size: number, foot: number) => () =>
  drawing(190, 170, island(95, 112, 158, ground), emoji(thing, 95, foot - size / 2, size));

/**
 * The curves bend only halfway to their control points, so the eye reaches from 8 to 32 and not
 * from -4 to 44, and the pupil of radius 7 fits inside. The stroke through the closed eye comes
 * last, to lie over the pupil; for the open eye an empty string adds nothing.
 */
const eye = (open: boolean) =>
  drawing(
    48,
    40,
    tag('path', { d: 'M4 20 Q24 -4 44 20 Q24 44 4 20 Z', fill: '#fff', stroke: SOFT, 'stroke-width': 4 }),
    tag('circle', { cx: 24, cy: 20, r: 7, fill: SOFT }),
    open ? '' : tag('path', { d: 'M9 35 L39 5', stroke: SOFT, 'stroke-width': 5, 'stroke-linecap': 'round' }),
  );

/**
 * Isles stand here without an arrow, because calling isle already gives a function. Among the
 * friends the middle child is drawn last and stands a little lower, at 292 and not 286, so it is
 * in front of the other two.
 */
export const login: Pictures = {
  'show.png': () => eye(true),
  'hide.png': () => eye(false),
  'icon.png': () => person(SOFT),
  'icon_r.png': () => person(RED),
  'lock.png': () => lock(SOFT),
  'lock_r.png': () => lock(RED),
  'phone.png': phone,
  'message.png': message,
  /** Sky and sea alone: everything that moves on them is drawn apart. */
  'sea.jpg': () => ({
    ...drawing(1300, 700, skyAndSea(1300, 700, 330), sun(650, 262, 46)),
    scale: 1,
    quality: 82,
  }),
  'cloud.png': () => drawing(210, 104, cloud(105, 97, 196)),
  'isleCastle.png': isle('violet', 'castle', 96, 118),
  'isleCamel.png': isle('sand', 'camel', 78, 122),
  'isleVolcano.png': isle('lava', 'volcano', 92, 122),
  'islePenguin.png': isle('snow', 'penguin', 66, 120),
  'tab.png': () => page(64, 56, '#fffaf0', '#e8c284', 26),
  'input.png': () => page(64, 60, '#fffaf0', '#e8c284', 28),
  'tickbox.png': () => drawing(36, 36, rect([2, 2, 32, 32], 10, '#fffaf0', '#c57d33', 3)),
  'tick.png': () => drawing(36, 36, sign('tick', 18, 17, 40, '#4fae2c', 17)),
  'warning.png': () => icon('warning', 36),
  'friends.png': () =>
    drawing(
      420,
      300,
      kid(KIDS[102], 84, 286, 214),
      kid(KIDS[101], 336, 286, 220),
      kid(KIDS[103], 212, 292, 248),
    ),
  'wechat.png': () =>
    drawing(
      76,
      76,
      tag('circle', {
        cx: 38,
        cy: 38,
        r: 35,
        fill: fade(['#7fe07a', '#2fb24a']),
        stroke: '#fff',
        'stroke-width': 4,
      }),
      emoji('left-speech-bubble', 38, 38, 40, { colour: 0, light: 3 }),
    ),
  'home.png': () => signButton('home', 'blue', 64),
  'bubble.png': () => bubble('#fff3d6', '#c57d33'),
  'bubble_r.png': () => bubble('#ff5a45', '#c22f24'),
};
