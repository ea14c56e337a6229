import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, rect } from '../frames';
import { KIDS, kid } from '../kids';
import { icon, sign, signButton } from '../signs';

const SOFT = '#c08a45';
const RED = '#f0453a';

/** Signs of input rows, as outlines in one colour. */
const person = (color: string) =>
  drawing(
    40,
    40,
    tag('circle', { cx: 20, cy: 13, r: 8, fill: color }),
    tag('path', { d: 'M5 36 q0 -13 15 -13 q15 0 15 13 Z', fill: color }),
  );

const lock = (color: string) =>
  drawing(
    40,
    40,
    tag('path', { d: 'M12 19 v-6 a8 8 0 0 1 16 0 v6', fill: 'none', stroke: color, 'stroke-width': 4.5 }),
    tag('rect', { x: 7, y: 17, width: 26, height: 19, rx: 5, fill: color }),
    tag('circle', { cx: 20, cy: 26, r: 3.4, fill: '#fff' }),
  );

const eye = (open: boolean) =>
  drawing(
    48,
    40,
    tag('path', { d: 'M4 20 Q24 -4 44 20 Q24 44 4 20 Z', fill: '#fff', stroke: SOFT, 'stroke-width': 4 }),
    tag('circle', { cx: 24, cy: 20, r: 7, fill: SOFT }),
    open ? '' : tag('path', { d: 'M9 35 L39 5', stroke: SOFT, 'stroke-width': 5, 'stroke-linecap': 'round' }),
  );

export const login: Pictures = {
  'show.png': () => eye(true),
  'hide.png': () => eye(false),
  'icon.png': () => person(SOFT),
  'icon_r.png': () => person(RED),
  'lock.png': () => lock(SOFT),
  'lock_r.png': () => lock(RED),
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
  'bubble.png': () =>
    drawing(
      80,
      64,
      tag('path', { d: 'M34 48 L40 62 L48 48 Z', fill: '#ff7a5c' }),
      rect([0, 0, 80, 50], 20, '#ff7a5c'),
    ),
};
