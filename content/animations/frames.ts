import { type Drawing, drawing, fade, group, type Pictures, tag } from '../art/drawing';
import { letters } from '../art/lettering';
import { thing } from '../art/things';
import { openWings, SMALL_WINGS } from '../skeletons/roles/wings';

/** Wings that are pictures: their numbers, and how many pictures a beat has. */
export const FRAMED_WINGS = SMALL_WINGS.map((_, i) => i + 1);
export const WING_STEPS = 6;

const wings: Pictures = Object.fromEntries(
  SMALL_WINGS.flatMap((kind, i) =>
    Array.from({ length: WING_STEPS }, (_, step): [string, () => Drawing] => [
      `wings${i + 1}-${step + 1}.png`,
      () =>
        drawing(
          280,
          180,
          group(
            { x: 140, y: 108 },
            openWings(kind, 0.82 + 0.16 * Math.cos((step / WING_STEPS) * Math.PI * 2)),
          ),
        ),
    ]),
  ),
);

interface Burst {
  /** The picture that flies out of the middle, and the one that stands there. */
  sparks: string;
  core?: string;
  count?: number;
  size?: number;
  steps?: number;
}

/** Effects that burst once, by the name of their pictures. */
export const BURSTS: Record<string, Burst> = {
  boom: { sparks: 'fire', core: 'collision' },
  poison: { sparks: 'bubbles', core: 'nauseated-face' },
  wind: { sparks: 'dashing-away', core: 'cyclone' },
  smoke: { sparks: 'cloud' },
  hit: { sparks: 'star', core: 'collision' },
  gather: { sparks: 'glowing-star', core: 'open-book', count: 10, size: 210 },
  leaves: { sparks: 'leaf-fluttering-in-wind', core: 'collision' },
  stones: { sparks: 'rock', core: 'collision' },
};
export const BURST_STEPS = 8;

const burst = (
  { sparks, core, count = 7, size = 150 }: Burst,
  step: number,
  steps = BURST_STEPS,
): Drawing => {
  const part = (step + 1) / steps;
  const reach = size * 0.4 * Math.sqrt(part);
  const fading = part > 0.6 ? 1 - (part - 0.6) * 2 : 1;
  return drawing(
    size,
    size,
    group(
      { x: size / 2, y: size / 2, opacity: Math.max(fading, 0.08) },
      ...Array.from({ length: count }, (_, i) => {
        const angle = (i / count) * Math.PI * 2 + part;
        return thing(sparks, Math.cos(angle) * reach, Math.sin(angle) * reach, size * 0.15);
      }),
      core ? thing(core, 0, 0, size * 0.46 * Math.min(1, 0.5 + part)) : '',
    ),
  );
};

/** Each effect has a folder, so that a screen loads only what it shows. */
const bursts: Record<string, Pictures> = Object.fromEntries(
  Object.entries(BURSTS).map(([name, kind]) => [
    `animate/${name}`,
    Object.fromEntries(
      Array.from({ length: BURST_STEPS }, (_, step) => [`${step + 1}.png`, () => burst(kind, step)]),
    ),
  ]),
);

const levelUp: Pictures = Object.fromEntries(
  Array.from({ length: 10 }, (_, step) => [
    `effect_5129_${String(step + 1).padStart(2, '0')}.png`,
    () => ({ ...burst({ sparks: 'sparkling-heart', count: 9, size: 300 }, step, 10), scale: 1 }),
  ]),
);

/** A ring that turns around what is chosen. */
const ring: Pictures = Object.fromEntries(
  [1, 2, 3, 4].map((step) => [
    `ring${step}.png`,
    () =>
      drawing(
        120,
        120,
        tag('circle', {
          cx: 60,
          cy: 60,
          r: 52,
          fill: 'none',
          stroke: '#ffd23a',
          'stroke-width': 7,
          'stroke-dasharray': '28 13',
          'stroke-dashoffset': step * 10,
          'stroke-linecap': 'round',
        }),
      ),
  ]),
);

const ALPHABET = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
export const LETTERS = [...ALPHABET, ...ALPHABET.map((letter) => letter.toLowerCase())];
/** File names of small and capital letters may not differ by their case alone: some disks take them for one file. */
export const letterPicture = (letter: string, step: number) =>
  `${letter.toLowerCase()}_${letter < 'a' ? 'big' : 'small'}_${step}.png`;
const COLORS = [
  ['#ff9fc0', '#d63f7c'],
  ['#ffd05a', '#c9700f'],
  ['#a6e86a', '#3f8f24'],
  ['#7fd6ff', '#1f6fc4'],
  ['#d3b3ff', '#6f3fc4'],
];

/** A letter with eyes: it rests, looks aside, or jumps for joy. */
function letterFriend(letter: string, step: number) {
  const [light, dark] = COLORS[letter.toLowerCase().charCodeAt(0) % COLORS.length];
  const jump = step === 3 ? -12 : 0;
  const eye = (x: number) =>
    tag('circle', { cx: x, cy: 24, r: 9, fill: '#fff', stroke: dark, 'stroke-width': 2 }) +
    (step === 3
      ? tag('path', {
          d: `M${x - 5} 26 Q${x} 18 ${x + 5} 26`,
          fill: 'none',
          stroke: '#2a1830',
          'stroke-width': 3,
          'stroke-linecap': 'round',
        })
      : tag('circle', { cx: x + (step === 2 ? 3 : 0), cy: 25, r: 4.5, fill: '#2a1830' }));
  return drawing(
    100,
    100,
    tag('ellipse', { cx: 50, cy: 92, rx: 26 + jump / 2, ry: 5, fill: '#12304a', opacity: 0.2 }),
    group(
      { y: jump },
      letters(letter, 50, 86, 88, { fill: fade([light, dark]), edge: '#fff', line: 9, font: 'word' }),
      eye(39),
      eye(61),
    ),
  );
}

const letterFriends: Pictures = Object.fromEntries(
  LETTERS.flatMap((letter) =>
    [1, 2, 3].map((step) => [letterPicture(letter, step), () => letterFriend(letter, step)]),
  ),
);

/** The pictures of the frame animations, by folder. */
export const frames: Record<string, Pictures> = {
  frameAnimate: wings,
  petInfo: levelUp,
  ...bursts,
  'animate/particles': { 'star.png': () => drawing(32, 32, thing('star', 16, 16, 32)) },
  'animate/ring': ring,
  'animate/letters': letterFriends,
};
