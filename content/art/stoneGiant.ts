/*
 * Draws a stone giant in parts: a body, six limbs and the gem that belongs in each limb. Limbs and
 * gems are numbered from 1 in the same order and take their colour from one list, so a loose gem
 * matches its place. A limb is drawn either alive with a glowing gem or grey with a hollow, and
 * both use the same outline, so the gem fits the hollow exactly.
 */
import { type Drawing, drawing, fade, glow, group, line, tag } from './drawing';
import { path, rect } from './frames';
import { moss } from './rocks';

/**
 * The colours in full make the gradient; edge serves for the outline and for cracks.
 */
interface Stone {
  full: string[];
  edge: string;
}
const ALIVE: Stone = { full: ['#e4dbf7', '#ac9dd2', '#7566a3'], edge: '#4f4379' };
/** What lies about, and waits for its gem. */
const ASLEEP: Stone = { full: ['#d9dde3', '#a9b0bd', '#7d8596'], edge: '#565d6e' };

/** The gem that shines in each piece of the giant. */
const GEMS = ['#ff6a6a', '#4fb2ff', '#ffc53d', '#5cd65c', '#c77dff', '#ff8fd0'];

const stone = (d: string, { full, edge }: Stone) => path(d, fade(full), edge, 5);

/**
 * Gives only path data, 32 wide and 37 high around x, y, for the caller to colour.
 */
const cut = (x: number, y: number) =>
  `M${x} ${y - 18} L${x + 16} ${y - 4} L${x} ${y + 19} L${x - 16} ${y - 4} Z`;

/**
 * Has no glow, so with its stroke it fits the box of 50 used for a loose gem.
 */
const cutGem = (x: number, y: number, colour: string) =>
  path(cut(x, y), colour, '#ffffff', 4) +
  path(`M${x} ${y - 14} L${x - 12} ${y - 4} L${x - 2} ${y - 2} Z`, '#ffffff99');

/**
 * The glow fades to nothing at radius 32 and lies behind the gem.
 */
const gem = (x: number, y: number, colour: string) =>
  tag('circle', { cx: x, cy: y, r: 32, fill: glow([`${colour}/0.8`, `${colour}/0`]) }) + cutGem(x, y, colour);

/** One of the six gems alone, from 1. */
export const giantGem = (nr: number) => () => drawing(50, 50, cutGem(25, 25, GEMS[nr - 1]));

/** The hollow where the gem belongs. */
const hollow = (x: number, y: number) => path(cut(x, y), '#5f6778', '#eef1f5', 4);

/**
 * Describes the left piece; giantPiece derives the right one.
 */
interface Piece {
  size: [width: number, height: number];
  shape: string;
  /** Cracks, fingers and toes. */
  lines: string;
  gemAt: [x: number, y: number];
}

/** Arms, fists and legs; the right ones are mirrored. */
const ARM: Piece = {
  size: [130, 150],
  shape: 'M30 14 Q88 -2 114 40 Q126 96 92 132 Q52 152 26 118 Q4 60 30 14 Z',
  lines: 'M102 70 L88 78 L92 92 M30 108 L44 112',
  gemAt: [66, 74],
};
const FIST: Piece = {
  size: [120, 116],
  shape: 'M18 34 Q40 2 82 10 Q116 26 110 70 Q98 112 54 108 Q6 100 18 34 Z',
  lines: 'M34 104 Q30 92 36 84 M56 107 Q54 96 58 88 M78 103 Q78 92 82 86',
  gemAt: [64, 54],
};
const LEG: Piece = {
  size: [124, 128],
  shape:
    'M36 12 Q66 0 94 14 Q104 46 98 74 Q120 86 116 110 Q112 122 96 122 H24 Q6 122 8 102 Q12 84 32 76 Q26 42 36 12 Z',
  lines: 'M32 121 Q30 108 36 102 M56 121 Q54 108 60 102 M80 121 Q80 108 86 102',
  gemAt: [66, 54],
};
/**
 * Left and right alternate, and giantPiece relies on it: even numbers are mirrored.
 */
const PIECES = [ARM, ARM, FIST, FIST, LEG, LEG];

/** One of the six pieces, from 1. Asleep it is grey, and its gem is missing. */
export const giantPiece =
  (nr: number, isAlive = true) =>
  (): Drawing => {
    // A number outside 1 to 6 finds no piece, and the destructuring throws.
    const { size, shape, lines, gemAt } = PIECES[nr - 1];
    const [width, height] = size;
    const look = isAlive ? ALIVE : ASLEEP;
    const [x, y] = gemAt;
    const drawn = stone(shape, look) + line(lines, 4, look.edge) + moss(width / 2, 20, 56);
    const isRight = nr % 2 === 0;
    // The gem is drawn outside the mirrored group, so its highlight stays on the same side. Its
    // place must therefore be mirrored by hand: 130 - 66 = 64 for the right arm.
    const at = isRight ? width - x : x;
    return drawing(
      width,
      height,
      isRight ? group({ x: width, scaleX: -1 }, drawn) : drawn,
      isAlive ? gem(at, y, GEMS[nr - 1]) : hollow(at, y),
    );
  };

/**
 * The second row starts two colours later, so equal colours never stand above each other.
 */
const KEYS = ['#ff8a8a', '#ffc45c', '#8fdc6a', '#7fc4ff', '#c79bff'];

/** The keyboard in the giant's belly is where the way into typing begins. */
const keyboard = (x: number, y: number) =>
  group(
    { x, y },
    tag('circle', { r: 92, fill: glow(['#ffe9a0/1', '#ffd05c/0.6', '#ffb35c/0']) }),
    rect([-66, -38, 132, 82], 16, '#2c63ad'),
    rect([-66, -44, 132, 80], 16, fade(['#ffffff', '#dcecff']), '#3f86dd', 5),
    ...[0, 1].flatMap((row) =>
      KEYS.map((_, i) => rect([-54 + i * 22, -34 + row * 22, 19, 18], 5, KEYS[(i + 2 * row) % KEYS.length])),
    ),
    rect([-32, 11, 64, 15], 6, '#a9bdd8'),
  );

/**
 * Pupil and highlight are shifted the same way in both eyes, so the two look in one direction.
 */
const eye = (x: number) =>
  tag('circle', { cx: x, cy: 70, r: 21, fill: '#fff' }) +
  tag('circle', { cx: x + 2, cy: 72, r: 12, fill: '#3a2a66' }) +
  tag('circle', { cx: x + 7, cy: 66, r: 5, fill: '#fff' });

const cheek = (x: number) =>
  tag('ellipse', { cx: x, cy: 100, rx: 13, ry: 8, fill: '#ff9fb6', opacity: 0.75 });

/** Head and belly. */
export const giantBody = () =>
  drawing(
    300,
    330,
    stone('M54 120 Q30 210 70 292 Q150 330 230 292 Q270 210 246 120 Q150 80 54 120 Z', ALIVE),
    stone('M84 20 Q150 -12 216 20 Q244 70 222 120 Q150 150 78 120 Q56 70 84 20 Z', ALIVE),
    line('M206 34 L196 46 L204 56 M66 262 L82 268 L80 282 M236 226 L222 232', 4, ALIVE.edge),
    moss(150, 28, 124),
    moss(90, 142, 66),
    moss(212, 146, 62),
    eye(112),
    eye(188),
    cheek(92),
    cheek(208),
    path('M124 102 Q150 132 176 102 Z', '#7a3450', '#3a2a66', 5),
    keyboard(150, 216),
  );
