/*
 * Fills a map from picture names to functions that draw switches, chosen and unchosen halves of a
 * pair, pins and emoji signs. Nothing is painted while the module loads; each entry waits until
 * its function is called. Most helpers take a tone from TONES as three colours, light, full and
 * foot, where foot serves for the outline and the lower edge. Shapes overlap in the order in which
 * they are passed, so what lies underneath comes first.
 */
import { type Drawing, drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { TONES, type Tone } from '../look';
import { entry, roundButton, signButton } from '../signs';

/** A switch: the white knob lies on the side that it stands for. */
const toggle = (on: boolean): Drawing => {
  const [light, full, foot] = TONES[on ? 'green' : 'grey'];
  // The two places mirror each other about the middle of the 128 wide picture: 36 + 92 = 128. With
  // its radius of 26 and half its stroke, the knob at 92 ends at 119, inside the track that ends
  // at 126.
  const x = on ? 92 : 36;
  return drawing(
    128,
    72,
    rect([2, 5, 124, 65], 32, foot),
    rect([2, 2, 124, 62], 31, fade([full, light]), foot, 3),
    tag('circle', { cx: x, cy: 35, r: 27, fill: '#00000022' }),
    tag('circle', {
      cx: x,
      cy: 32,
      r: 26,
      fill: fade(['#ffffff', '#f1f4f7']),
      stroke: foot,
      'stroke-width': 2,
    }),
  );
};

/** One half of a pair of which one is chosen; the outer corners are round. */
function half(side: 'left' | 'right', chosen: boolean): Drawing {
  const [light, full, foot] = chosen ? TONES.green : (['#fffaf0', '#f6e6c8', '#c9a878'] as const);
  // Called twice for one picture: first from 9 to 74 in the foot colour, then from 3 to 67 as the
  // face, so a strip of foot shows below. For the face the curve turns at (3 + 67) / 2 = 35. The
  // straight side is where the two halves meet.
  const shape = (top: number, bottom: number) =>
    side === 'left'
      ? `M128 ${top} H34 Q3 ${top} 3 ${(top + bottom) / 2} Q3 ${bottom} 34 ${bottom} H128 Z`
      : `M2 ${top} H96 Q127 ${top} 127 ${(top + bottom) / 2} Q127 ${bottom} 96 ${bottom} H2 Z`;
  return drawing(
    130,
    76,
    tag('path', { d: shape(9, 74), fill: foot }),
    tag('path', { d: shape(3, 67), fill: fade([light, full]), stroke: foot, 'stroke-width': 3 }),
  );
}

const pin = (tone: Tone) => {
  const [light, full, foot] = TONES[tone];
  // The tip comes first because the box, which ends at y 40, must cover its upper edge at y 38.
  // Its point at x 42 is the middle of the width of 84.
  return drawing(
    84,
    52,
    tag('path', { d: 'M32 38 H52 L42 50 Z', fill: foot }),
    rect([2, 2, 80, 38], 19, fade([light, full]), foot, 3),
  );
};

/** A dot of the week's chart, in the middle of its picture. */
const dot = () =>
  drawing(
    30,
    20,
    tag('circle', { cx: 15, cy: 10, r: 8.5, fill: '#fff', stroke: '#ff8a1f', 'stroke-width': 3 }),
  );

const ICONS = {
  level: 'world-map',
  words: 'brain',
  time: 'alarm-clock',
  spelling: 'headphone',
  reading: 'studio-microphone',
  days: 'spiral-calendar',
  cards: 'joker',
  chart: 'chart-increasing',
  goals: 'bullseye',
  music: 'musical-notes',
  sound: 'speaker-high-volume',
  voice: 'speech-balloon',
  reset: 'counterclockwise-arrows-button',
  password: 'key',
  story: 'open-book',
  role: 'performing-arts',
  agreement: 'scroll',
  phone: 'mobile-phone',
  policy: 'shield',
  advice: 'love-letter',
  account: 'identification-card',
};

/**
 * The side is not clear from the names: `changeoff.png` is the left half and `changeon.png` the
 * right. A pair with the left chosen is `changelefton.png` beside `changerightoff.png`. The ICONS
 * come last, so a key there that equals an earlier name would replace that picture.
 */
export const setting: Pictures = {
  'switchOn.png': () => toggle(true),
  'switchOff.png': () => toggle(false),
  'changelefton.png': () => half('left', true),
  'changeoff.png': () => half('left', false),
  'changeon.png': () => half('right', true),
  'changerightoff.png': () => half('right', false),
  'timeline.png': () => drawing(16, 8, tag('rect', { width: 16, height: 8, fill: '#ffb04a' })),
  'point.png': dot,
  'marker.png': () => pin('orange'),
  'tip.png': () =>
    drawing(
      120,
      76,
      tag('path', { d: 'M48 58 H72 L60 74 Z', fill: '#6b3d12' }),
      rect([0, 0, 120, 62], 20, '#6b3d12'),
    ),
  'edit.png': () => roundButton('blue', 60, (c) => emoji('pencil', c, c, 34)),
  'help.png': () => signButton('question', 'blue', 60),
  ...Object.fromEntries(
    Object.entries(ICONS).map(([name, emojiName]) => [`${name}.png`, () => entry(emojiName, 72)]),
  ),
};
