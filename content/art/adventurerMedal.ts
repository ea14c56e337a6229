/*
 * Draws a round medal for a level from 1 to 7. The level picks the colours and decides which parts
 * are there; the parts are then stacked from back to front and scaled to the wanted size. Wings,
 * laurel, disc and compass are written around the point 0, 0 and moved to one shared middle, which
 * lets them be turned and mirrored with plain numbers.
 */
import { type Drawing, drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';

/**
 * Both lists are read by position, so the order of their colours counts.
 */
interface Look {
  /** Light, full and dark. */
  metal: [string, string, string];
  /** The colours of what the compass lies on. */
  ground: [string, string];
}

/** From bronze to the crown, in the order of the adventurer's levels. */
const LOOKS: Look[] = [
  { metal: ['#ffd9b0', '#d4834a', '#8a4a22'], ground: ['#fff1e0', '#f2b98a'] },
  { metal: ['#ffffff', '#aebfd2', '#5f7896'], ground: ['#f4fbff', '#b9d6f0'] },
  { metal: ['#fff0a0', '#ffb829', '#a5660c'], ground: ['#e9ffd8', '#86d65a'] },
  { metal: ['#fff0a0', '#ffb829', '#a5660c'], ground: ['#d8f6ff', '#3fa9f0'] },
  { metal: ['#fff0a0', '#ffb829', '#a5660c'], ground: ['#efdcff', '#9a63ec'] },
  { metal: ['#fff0a0', '#ffb829', '#a5660c'], ground: ['#ffdbe4', '#ee4b72'] },
  { metal: ['#fff6c0', '#ffc02e', '#b5600a'], ground: ['#fff3c4', '#ff8a1f'] },
];

/**
 * Lies 12 below the middle of the square, which leaves room above the disc for a crown.
 */
const MIDDLE = { x: 110, y: 122 };

/**
 * Spreads `count` turns evenly over the circle, in degrees: 4 from 45 gives 45, 135, 225 and 315.
 * A count of 0 gives an empty string, which is how level 1 gets no teeth.
 */
const around = (count: number, draw: (turn: number, at: number) => string, from = 0) =>
  Array.from({ length: count }, (_, at) => draw(from + (at * 360) / count, at)).join('');

/**
 * Side -1 mirrors the same path to the left. The group moves it sideways only, so its heights are
 * those of the whole medal: it starts at 138, hidden under the disc, and its tips hang down to
 * 206.
 */
const ribbon = (colors: string[], side: 1 | -1) =>
  group(
    { x: MIDDLE.x, y: 0, scale: 1, scaleX: side },
    tag('path', {
      d: 'M6 150 L34 206 L46 190 L66 194 L40 138 Z',
      fill: fade(colors),
      stroke: '#00000033',
      'stroke-width': 2,
      'stroke-linejoin': 'round',
    }),
  );

/** Long feathers, of which higher levels have more. */
const wing = (feathers: number, side: 1 | -1) =>
  group(
    { ...MIDDLE, scale: 1, scaleX: side },
    ...Array.from({ length: feathers }, (_, i) =>
      tag('path', {
        d: 'M38 0 Q74 -22 104 -10 Q84 14 40 16 Z',
        fill: fade(['#ffffff', '#ffe9b0']),
        stroke: '#d99a2b',
        'stroke-width': 2.5,
        'stroke-linejoin': 'round',
        transform: `rotate(${22 - i * 21})`,
      }),
    ),
  );

/**
 * The transform works from right to left: a leaf is first tilted about its foot, then moved 62
 * out, just past the disc's edge at 57, and then turned to its place. The six places run from 74
 * down to -51 degrees in steps of 25.
 */
const laurel = (side: 1 | -1) =>
  group(
    { ...MIDDLE, scale: 1, scaleX: side },
    ...Array.from({ length: 6 }, (_, i) =>
      tag('path', {
        d: 'M0 0 Q12 -13 26 -4 Q14 9 0 0 Z',
        fill: fade(['#b6ec7a', '#4fa832']),
        stroke: '#2f7d19',
        'stroke-width': 2,
        transform: `rotate(${74 - i * 25}) translate(62 0) rotate(-62)`,
      }),
    ),
  );

/** Shows the way north, half in the light and half in the shade. */
const compass = ([light, full, dark]: Look['metal']) => {
  // Two triangles share the line from tip to middle, one full and one light, which makes the ray
  // look folded. `wide` is both how far the shoulder sticks out and how far it lies from the
  // middle.
  const point = (long: number, wide: number) =>
    tag('path', { d: `M0 ${-long} L${wide} ${-wide} L0 0 Z`, fill: full }) +
    tag('path', { d: `M0 ${-long} L${-wide} ${-wide} L0 0 Z`, fill: light });
  const turned = (turn: number, drawn: string) => tag('g', { transform: `rotate(${turn})` }, drawn);
  // The four short rays come first, so that the long ones lie over them; the white knob comes last
  // and covers the point where they meet.
  return group(
    MIDDLE,
    tag(
      'g',
      { stroke: dark, 'stroke-width': 1.5, 'stroke-linejoin': 'round' },
      [
        around(4, (turn) => turned(turn, point(24, 6)), 45),
        around(4, (turn) => turned(turn, point(37, 9))),
      ].join(''),
    ),
    tag('circle', { cx: 0, cy: 0, r: 6, fill: '#fff', stroke: dark, 'stroke-width': 2.5 }),
  );
};

/**
 * Teeth reach from 50 to 68, and the disc of 57 drawn after them hides their feet. The dark circle
 * 3 lower shows as a thick lower edge. The 16 dots sit at 50, on the rim between the inner face of
 * 43 and the edge.
 */
const disc = ({ metal: [light, full, dark], ground }: Look, teeth: number) =>
  group(
    MIDDLE,
    around(teeth, (turn) =>
      tag('path', {
        d: 'M-9 -50 L0 -68 L9 -50 Z',
        fill: full,
        stroke: dark,
        'stroke-width': 2.5,
        'stroke-linejoin': 'round',
        transform: `rotate(${turn})`,
      }),
    ),
    tag('circle', { cx: 0, cy: 3, r: 57, fill: dark }),
    tag('circle', { cx: 0, cy: 0, r: 57, fill: fade([light, full]), stroke: dark, 'stroke-width': 3 }),
    around(16, (turn) =>
      tag('circle', { cx: 0, cy: -50, r: 2.6, fill: light, transform: `rotate(${turn})` }),
    ),
    tag('circle', { cx: 0, cy: 0, r: 43, fill: glow(ground), stroke: dark, 'stroke-width': 3 }),
    tag('path', {
      d: 'M-34 -20 A40 40 0 0 1 0 -39',
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 6,
      'stroke-linecap': 'round',
      opacity: 0.7,
    }),
  );

/**
 * The side of the square for which the coordinates here are written. Another size is asked for
 * through `size`, not by changing this.
 */
const SIZE = 220;

/** The medal of an adventurer. Each level adds something to it: teeth, laurel, a gem, wings, a crown. */
export function adventurerMedal(level: number, size = SIZE): Drawing {
  // Levels start at 1. Outside 1 to 7 there is no look, and `disc` could not read its colours.
  const look = LOOKS[level - 1];
  // From back to front; a part that the level lacks is an empty string. Level 2 has 12 teeth and
  // no ornament. Level 5 has two feathers a side, laurel, 18 teeth and a gem. Level 7 has four
  // feathers a side, laurel, 22 teeth and the larger crown.
  const parts = [
    level >= 5 ? wing(level - 3, 1) + wing(level - 3, -1) : '',
    ribbon(['#5fb2ff', '#2468c8'], 1) + ribbon(['#ff8a7a', '#d93a2a'], -1),
    level >= 3 ? laurel(1) + laurel(-1) : '',
    disc(look, level >= 2 ? 8 + 2 * level : 0),
    compass(look.metal),
    level >= 6 ? emoji('crown', MIDDLE.x, 46, level === 7 ? 74 : 58) : '',
    level === 4 || level === 5 ? emoji('gem-stone', MIDDLE.x, 56, 40) : '',
    level === 3 ? emoji('star', MIDDLE.x, 58, 36) : '',
  ];
  // Scaling the whole group also scales the line widths: at size 110 everything is drawn at half.
  return drawing(size, size, group({ scale: size / SIZE }, ...parts));
}
