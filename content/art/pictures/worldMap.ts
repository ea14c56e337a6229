import { drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { FLOORS, floor } from '../floors';
import { ribbon } from '../frames';
import { ISLANDS, type Theme } from '../islands';
import { letters } from '../lettering';
import { cloud, island, shade } from '../scenery';
import { thing } from '../things';

/** An island of the adventure with what lives on it. */
export const area = ({ ground, mark, things, creature }: Theme) =>
  drawing(
    300,
    240,
    island(150, 160, 264, ground),
    shade(118, 150, 110) + thing(mark, 118, 92, 128),
    thing(things[1], 214, 122, 70),
    thing(things[2], 52, 142, 44),
    emoji(creature, 198, 166, 66),
  );

/** The sea of the adventure, seen from above. */
const chart = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#7fe0f2', '#36b0e6', '#1b7fcb']) }),
    ...Array.from({ length: 46 }, (_, i) => {
      const x = (i * 397) % 1300;
      const y = 24 + ((i * 211) % 660);
      return tag('path', {
        d: `M${x} ${y} q14 -9 28 0 t28 0`,
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 4,
        'stroke-linecap': 'round',
        opacity: 0.28,
      });
    }),
    tag('path', {
      d: 'M190 560 C300 420 380 520 470 400 S640 240 760 300 S980 480 1060 320 S1150 170 1210 130',
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 8,
      'stroke-dasharray': '4 26',
      'stroke-linecap': 'round',
      opacity: 0.7,
    }),
    emoji('compass', 1190, 600, 120, { opacity: 0.9 }),
    emoji('whale', 90, 230, 90),
    cloud(40, 90, 240, 0.9),
    cloud(1270, 60, 260, 0.9),
    cloud(1290, 420, 180, 0.7),
    cloud(20, 660, 220, 0.8),
  ),
  scale: 1 as const,
  quality: 82,
});

const title = (name: string) => {
  const { width, height, body } = ribbon('blue', 220, 54);
  return drawing(width, height, body, letters(name, width / 2, 33, 27, { edge: '#175bb0' }));
};

export const worldMap: Pictures = {
  'bg.jpg': chart,
  ...Object.fromEntries(
    ISLANDS.flatMap((theme, i) => [
      [`area${i + 1}.png`, () => area(theme)],
      [`island${i + 1}.png`, () => title(theme.name)],
    ]),
  ),
  ...Object.fromEntries(FLOORS.map((key) => [`island${key}.png`, () => floor(key)])),
  'posflag.png': () =>
    drawing(80, 96, shade(40, 88, 40), group({ x: 6, y: 2 }, emoji('triangular-flag', 38, 44, 82))),
  'ship.png': () => drawing(120, 120, emoji('sailboat', 60, 60, 116)),
  'number.png': () =>
    drawing(
      110,
      60,
      tag('path', { d: 'M8 14 H102 L92 34 L102 54 H8 L18 34 Z', fill: '#b5600a' }),
      tag('path', { d: 'M16 6 H94 V46 H16 Z', fill: fade(['#ffd05a', '#ff9a1f']) }),
    ),
};
