import { type Drawing, drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { rect } from './frames';

type Ground = [light: string, full: string];

const SKY: Ground = ['#bfefff', '#5db8f0'];
const MAGIC: Ground = ['#e6d0ff', '#8a5ce8'];
const GOLD: Ground = ['#fff3b0', '#ffb62e'];

/** The picture side of a card, 300 x 420. */
const face = (ground: Ground, ...inside: string[]) =>
  drawing(300, 420, rect([4, 4, 292, 412], 28, fade(ground), '#fff7dd', 8), ...inside);

/** A card with a figure that has a picture of its own. */
export function cardOf(draw: () => Drawing): Drawing {
  const { width, height, body } = draw();
  const scale = 230 / Math.max(width, height);
  return face(SKY, group({ x: 150 - (width * scale) / 2, y: 200 - (height * scale) / 2, scale }, body));
}

/** Cards that show a thing: those of magic by their number, and those that are given for typing and for trying out. */
const THINGS: Record<string, [sign: string, ground: Ground]> = {
  100: ['crystal-ball', MAGIC],
  101: ['beating-heart', MAGIC],
  102: ['high-voltage', MAGIC],
  103: ['crown', MAGIC],
  104: ['crossed-swords', MAGIC],
  105: ['shield', MAGIC],
  demo: ['wrapped-gift', GOLD],
  'f-1': ['trophy', GOLD],
  'f-2': ['sports-medal', GOLD],
  'f-3': ['keyboard', GOLD],
};

export const isThingCard = (name: string) => Object.hasOwn(THINGS, name);

export function thingCard(name: string): Drawing {
  const [sign, ground] = THINGS[name];
  const rays = Array.from({ length: 12 }, (_, i) =>
    group(
      { x: 150, y: 200, turn: i * 30 },
      tag('path', { d: 'M-14 -150 H14 L0 0 Z', fill: '#fff', opacity: 0.2 }),
    ),
  );
  return face(
    ground,
    ...rays,
    tag('circle', { cx: 150, cy: 200, r: 120, fill: glow(['#fff/0.9', '#fff/0']) }),
    emoji(sign, 150, 200, 170),
    ...[
      [56, 76, 30],
      [244, 96, 24],
      [62, 336, 24],
      [238, 342, 32],
    ].map(([x, y, size]) => emoji('sparkles', x, y, size)),
  );
}
