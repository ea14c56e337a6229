/*
 * Draws the adventure map and the sea around an island's levels, with the signs that lie on them.
 * The islands, their growth, floors and names come from shared tables, and one area and one title
 * are made for each theme in ISLANDS. The chart and the route are separate pictures of the same
 * size, so that the dots can be laid over the sea. Nothing is random: waves are placed by
 * arithmetic on their index, so drawing again gives the same picture.
 */
import { ISLAND_SPOTS } from '../../../src/core/tables/islandSpots';
import { monsterOf } from '../../skeletons/creatures/monsters';
import { portrait } from '../../skeletons/figure';
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { FLOORS, floor } from '../floors';
import { ribbon } from '../frames';
import { friend } from '../gameScenes/parts';
import { GROWTH } from '../growth';
import { ISLANDS, type Theme } from '../islands';
import { letters } from '../lettering';
import { cloud, island, scatter, shade } from '../scenery';
import { entry, signButton } from '../signs';
import { thing } from '../things';

/** Creatures that the emoji set knows only by their faces, standing at x, foot. */
const WHOLE: Record<string, (x: number, foot: number, height: number) => string> = {
  // A creature listed here is drawn whole, standing on its foot line; area falls back to an emoji,
  // placed by its centre, for those that are not. The arguments are passed on as they come.
  fox: (...at) => friend('102', ...at),
  frog: (x, foot, height) =>
    group({ x, y: foot, scale: height / 190 }, portrait(monsterOf(1, 'frog'), { eyes: 'eyes-glad' })),
};

/** An island of the adventure with what lives on it. */
export const area = ({ ground, mark, things, creature }: Theme) =>
  drawing(
    300,
    240,
    island(150, 160, 264, ground),
    ...[...scatter(13, 4)].map(([a, b, c]) => GROWTH[ground](56 + a * 190, 146 + b * 34, 11, c)),
    shade(118, 150, 110) + thing(mark, 118, 92, 128),
    thing(things[1], 214, 122, 70),
    thing(things[2], 52, 142, 44),
    WHOLE[creature]?.(180, 192, 90) ?? emoji(creature, 198, 166, 66),
  );

/**
 * Gives an array, not one string, so callers spread it into the parts of a background.
 */
const waves = (count: number, opacity: number) =>
  Array.from({ length: count }, (_, i) => {
    // Large steps wrapped at the width scatter the waves without chance: index 4 gives 1588, which
    // wraps to 288. As 397 and 1300 share no factor, no x repeats within 1300 waves.
    const x = (i * 397) % 1300;
    // The same trick for the height, with results from 24 to 683; index 4 gives 844, which wraps
    // to 184 and becomes 208.
    const y = 24 + ((i * 211) % 660);
    // A crest and a trough of 28 each; the "t" mirrors the first bend, so the wave runs on
    // smoothly over 56.
    return tag('path', {
      d: `M${x} ${y} q14 -9 28 0 t28 0`,
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linecap': 'round',
      opacity,
    });
  });

/**
 * Gives the full-size pictures one size, scale and quality. It paints no ground itself, which is
 * why the route can use it and still be see-through.
 */
const background = (...body: string[]) => ({
  ...drawing(1300, 700, ...body),
  scale: 1 as const,
  quality: 82,
});

/** The sea of the adventure, seen from above: shallow and bright in the middle, deep where the last island lies. */
const chart = () =>
  background(
    tag('rect', { width: 1300, height: 700, fill: fade(['#6fdcf4', '#39b6ea', '#1c80cf']) }),
    tag('ellipse', {
      cx: 660,
      cy: 360,
      rx: 560,
      ry: 270,
      fill: glow(['#b4fbf4/0.75', '#7beaf0/0.35', '#7beaf0/0']),
    }),
    tag('ellipse', {
      cx: 524,
      cy: 640,
      rx: 330,
      ry: 150,
      fill: glow(['#10336f/0.55', '#10336f/0.3', '#10336f/0']),
    }),
    ...waves(46, 0.28),
    emoji('whale', 96, 330, 84),
    emoji('dolphin', 1214, 640, 72),
    emoji('compass', 1216, 200, 84, { opacity: 0.95 }),
    cloud(30, 96, 240, 0.9),
    cloud(1280, 70, 230, 0.9),
    cloud(1296, 560, 170, 0.6),
    cloud(10, 690, 210, 0.8),
  );

/** Dots from island to island, a smooth curve through all of them. */
const route = () => {
  // The route passes 40 below the listed spots. At least one spot is needed, as the path starts
  // from the first.
  const spots = ISLAND_SPOTS.map(([x, y]) => [x, y + 40]);
  // Holds the index within the list, so the first and last stretch, which lack a nebouring spot on
  // one side, use the end spot itself.
  const at = (i: number) => spots[Math.min(Math.max(i, 0), spots.length - 1)];
  // The first spot is dropped, so x and y are the end of a stretch and index i is its start.
  const steps = spots.slice(1).map(([x, y], i) => {
    // In turn: the spot before the start, the start, and the spot after the end.
    const [[ax, ay], [bx, by], [cx, cy]] = [at(i - 1), at(i), at(i + 2)];
    // Each control point lies a fifth of the way along the line between the neighbours of its
    // spot. With spots 0,0 then 100,0 then 200,50 then 300,50 the middle stretch is C140 10 160 40
    // 200 50. The next stretch leaves 200,50 in the very direction in which this one arrives, so
    // the curve has no corner there.
    return `C${bx + (x - ax) / 5} ${by + (y - ay) / 5} ${x - (cx - bx) / 5} ${y - (cy - by) / 5} ${x} ${y}`;
  });
  // Dashes of 2 with round ends become dots: at width 13 they are 15 long with 17 between. Both
  // lines keep the same pattern, so their dots stay paired.
  const line = (color: string, width: number, opacity: number) =>
    tag('path', {
      d: `M${spots[0].join(' ')} ${steps.join(' ')}`,
      fill: 'none',
      stroke: color,
      'stroke-width': width,
      'stroke-dasharray': '2 30',
      'stroke-linecap': 'round',
      opacity,
    });
  // The dark line goes first and 4 lower, as a shadow under the white dots.
  return background(group({ y: 4 }, line('#0c4f93', 15, 0.35)), line('#ffffff', 13, 0.95));
};

/** Around the levels of an island: its own sea, with light on the water and clouds below. */
const sea =
  ({ waters }: Theme) =>
  () =>
    background(
      tag('rect', { width: 1300, height: 700, fill: fade(waters) }),
      tag('ellipse', {
        cx: 700,
        cy: 300,
        rx: 700,
        ry: 330,
        fill: glow(['#ffffff/0.4', '#ffffff/0.14', '#ffffff/0']),
      }),
      ...waves(40, 0.24),
      cloud(150, 210, 260, 0.5),
      cloud(1190, 330, 260, 0.45),
      cloud(420, 640, 200, 0.35),
      cloud(900, 120, 190, 0.4),
    );

/** A round sign for what can be done on an island. */
const sign = (name: string) => () => entry(name, 76);

const title = (name: string) => {
  // The ribbon reports its own size, and the picture and the centre of the name follow it rather
  // than the 220 asked for.
  const { width, height, body } = ribbon('blue', 220, 54);
  return drawing(width, height, body, letters(name, width / 2, 35, 32, { edge: '#175bb0' }));
};

/**
 * Later spreads win over earlier ones. Titles and floors both use names that start with "island",
 * so a key in FLOORS must not equal the number of an island, or its floor would replace that
 * title. Seas are made for the first six themes, areas and titles for all of them.
 */
export const worldMap: Pictures = {
  'bg.jpg': chart,
  'route.png': route,
  'cloud.png': () => drawing(250, 130, cloud(125, 118, 230, 0.75)),
  ...Object.fromEntries(ISLANDS.slice(0, 6).map((theme, i) => [`sea${i + 1}.jpg`, sea(theme)])),
  'export.png': sign('printer'),
  'words.png': sign('open-book'),
  'progress.png': sign('bar-chart'),
  'here.png': sign('round-pushpin'),
  ...Object.fromEntries(
    ISLANDS.flatMap((theme, i) => [
      [`area${i + 1}.png`, () => area(theme)],
      [`island${i + 1}.png`, () => title(theme.name)],
    ]),
  ),
  ...Object.fromEntries(FLOORS.map((key) => [`island${key}.png`, () => floor(key)])),
  'pre.png': () => signButton('back', 'blue', 72),
  'next.png': () => signButton('on', 'blue', 72),
  'posflag.png': () => drawing(80, 92, emoji('triangular-flag', 44, 46, 86)),
  'ship.png': () =>
    drawing(
      200,
      166,
      thing('sailboat', 100, 86, 164),
      tag('ellipse', { cx: 100, cy: 158, rx: 84, ry: 8, fill: '#dffaff', opacity: 0.9 }),
    ),
  /** Holds the number of a level, and is as long as it has to be. */
  'pole.png': () => drawing(8, 80, tag('rect', { width: 8, height: 80, rx: 4, fill: '#a9713a' })),
  'number.png': () =>
    drawing(
      110,
      60,
      tag('path', { d: 'M8 14 H102 L92 34 L102 54 H8 L18 34 Z', fill: '#b5600a' }),
      tag('path', { d: 'M16 6 H94 V46 H16 Z', fill: fade(['#ffd05a', '#ff9a1f']) }),
    ),
};
