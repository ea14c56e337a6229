import { atDusk, CARD_HOMES } from './arenas';
import { type Drawing, define, drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { rect } from './frames';
import { shade } from './scenery';

type Ground = [light: string, full: string];

const SKY: Ground = ['#bfefff', '#5db8f0'];
const MAGIC: Ground = ['#e6d0ff', '#8a5ce8'];
const GOLD: Ground = ['#fff3b0', '#ffb62e'];

const [WIDTH, HEIGHT] = [300, 420];

/** The picture side of a card. */
function face(...inside: string[]) {
  const whole = (fill: string, edge?: string) => rect([4, 4, WIDTH - 8, HEIGHT - 8], 28, fill, edge, 8);
  const clip = define((id) => tag('clipPath', { id }, whole('#fff')));
  return drawing(
    WIDTH,
    HEIGHT,
    tag('g', { 'clip-path': `url(#${clip})` }, ...inside),
    whole('none', '#fff7dd'),
  );
}

const plain = (ground: Ground) => rect([0, 0, WIDTH, HEIGHT], 0, fade(ground));

const rays = (opacity: number) =>
  Array.from({ length: 12 }, (_, i) =>
    group(
      { x: 150, y: 200, turn: i * 30 },
      tag('path', { d: 'M-26 -280 H26 L0 0 Z', fill: '#fff', opacity }),
    ),
  );

/** A card with a figure that has a picture of its own. */
export function cardOf(draw: () => Drawing): Drawing {
  const { width, height, body } = draw();
  const scale = 230 / Math.max(width, height);
  return face(
    plain(SKY),
    group({ x: 150 - (width * scale) / 2, y: 200 - (height * scale) / 2, scale }, body),
  );
}

/** Where the monster stands, and how large its island is drawn around it. */
const FOOT = 372;
const FAR = 0.64;
/** How large monsters are drawn within the frame over their card. The picture of a guardian leaves more room around it. */
const SIZE = { monster: 268, guardian: 350 };

/** A monster at home: at the left or the right of its island. The guardian comes at dusk, in a light of its own. */
export function monsterCard(draw: () => Drawing, island: number, isLeft: boolean, isGuardian: boolean) {
  const { width, height, body } = draw();
  const scale = SIZE[isGuardian ? 'guardian' : 'monster'] / Math.max(width, height);
  const place = CARD_HOMES[island - 1];
  const home = (isGuardian ? atDusk(place) : place)();
  const light = tag('circle', {
    cx: 150,
    cy: 220,
    r: 190,
    fill: glow(['#fff3b0/.95', '#ffd24d/.5', '#ffd24d/0']),
  });
  return face(
    group(
      { x: isLeft ? -16 : WIDTH + 16 - home.width * FAR, y: HEIGHT - home.height * FAR, scale: FAR },
      home.body,
    ),
    ...(isGuardian ? [...rays(0.22), light] : []),
    shade(150, FOOT, 190, 0.25),
    group({ x: 150 - (width * scale) / 2, y: FOOT - height * scale * 0.88, scale }, body),
  );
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
  return face(
    plain(ground),
    ...rays(0.2),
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
