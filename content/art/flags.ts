/*
 * Draws flags as SVG text, out of stripes, stars and strokes that are painted in the order in
 * which they are joined. Each cloth is a function, so it is put together only when its flag is
 * asked for. The table at the end names each one after its country and wraps it: an inner svg cuts
 * off what runs over the cloth, which lets strokes start outside it, as at -6 -4 for South Africa.
 * Behind the cloth lie a white rim of 3 units and a darker plate 2 units lower, and all of it is
 * moved by -45, -30 to bring the middle to 0, 0.
 */
import { group, tag } from './drawing';
import { rect } from './frames';

/**
 * The direction in which the stripes follow one another, not the one they run in: 'down' gives
 * level bars, 'across' upright ones.
 */
type Way = 'down' | 'across';

/** The cloth is 90 wide and 60 high, from its upper left corner. */
const stripes = (way: Way, ...colours: string[]) =>
  colours
    .map((fill, i) => {
      // All stripes are equally thick, so a thicker one is made by naming its colour twice. Three
      // colours going down are 20 high each; the four of Spain are 15 each, which makes its yellow
      // 30.
      const [wide, high] = [90 / colours.length, 60 / colours.length];
      return rect(way === 'down' ? [0, i * high, 90, high] : [i * wide, 0, wide, 60], 0, fill);
    })
    .join('');

/**
 * Ten points, one every 36 degrees from straight up, by turns on the full radius and on 0.382 of
 * it, which is where the edges of a five-pointed star cross. With r = 9 the path begins 0 -9, then
 * 2.02 -2.78.
 */
function star(x: number, y: number, r: number, fill: string, turn = 0) {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [far, angle] = [i % 2 ? r * 0.382 : r, (i * Math.PI) / 5];
    return `${(far * Math.sin(angle)).toFixed(2)} ${(-far * Math.cos(angle)).toFixed(2)}`;
  });
  // The points lie around 0, 0, so that the star turns about its own middle and not about the
  // corner of the cloth.
  return group({ x, y, turn }, tag('path', { d: `M${points.join(' L')} Z`, fill }));
}

/**
 * Takes the colour before the width, the other way round than the line of './drawing'. Without
 * fill 'none' an open path would be filled black.
 */
const line = (d: string, stroke: string, width: number) =>
  tag('path', { d, stroke, 'stroke-width': width, fill: 'none' });

/**
 * Each cross is painted twice, and the narrower red leaves white at both sides: 4 units along the
 * upright one, (20 - 12) / 2. The diagonals come first, so that the upright cross covers the place
 * where they meet.
 */
const union = () =>
  rect([0, 0, 90, 60], 0, '#012169') +
  line('M0 0 L90 60 M90 0 L0 60', '#fff', 12) +
  line('M0 0 L90 60 M90 0 L0 60', '#c8102e', 4.5) +
  line('M45 0 V60 M0 30 H90', '#fff', 20) +
  line('M45 0 V60 M0 30 H90', '#c8102e', 12);

/** The wheel of India. */
const spokes = (x: number, y: number, r: number, count: number, stroke: string) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i * 2 * Math.PI) / count;
    return line(
      `M${x} ${y} L${(x + r * Math.sin(angle)).toFixed(2)} ${(y - r * Math.cos(angle)).toFixed(2)}`,
      stroke,
      0.5,
    );
  }).join('');

/** Three bars in a corner of Korea's flag; 0 is a broken one. They lie across the line from the middle. */
const trigram = (x: number, y: number, bars: string) =>
  group(
    { x: 45 + x * 26, y: 30 + y * 17.3, turn: x * y * 33.7 + 90 },
    [...bars]
      .map((bar, i) => {
        // The rows lie at -3.6, 0 and 3.6, and a stroke of 2.5 leaves 1.1 between them. The four
        // trigrams in use read the same from both ends, so it does not matter on which side the
        // first bar falls.
        const high = (i - 1) * 3.6;
        return line(
          bar === '1' ? `M-7.5 ${high} H7.5` : `M-7.5 ${high} H-0.8 M0.8 ${high} H7.5`,
          '#000',
          2.5,
        );
      })
      .join(''),
  );

/**
 * The viewBox shrinks the whole cloth to half its size, for the upper left quarter of another
 * flag.
 */
const canton = () => tag('svg', { width: 45, height: 30, viewBox: '0 0 90 60' }, union());

const CLOTHS: Record<string, () => string> = {
  // The third number turns a small star until one of its points faces the large one. A star looks
  // the same after every 72 degrees: from 30, 6 the large one lies at about 239 degrees, and 239 -
  // 3 * 72 = 23.
  china: () =>
    rect([0, 0, 90, 60], 0, '#ee1c25') +
    star(15, 15, 9, '#ff0') +
    [
      [30, 6, 23],
      [36, 12, 46],
      [36, 21, 0],
      [30, 27, 20],
    ]
      .map(([x, y, turn]) => star(x, y, 3, '#ff0', turn))
      .join(''),
  // The blue field is 32.3 high to end with the seventh stripe, 7 * 60 / 13. Rows of six and five
  // stars alternate, 5 * 6 + 4 * 5 = 50, and the short ones are moved by 3.3, half a step.
  usa: () =>
    stripes('down', ...Array.from({ length: 13 }, (_, i) => (i % 2 ? '#fff' : '#b31942'))) +
    rect([0, 0, 40, 32.3], 0, '#0a3161') +
    Array.from({ length: 9 }, (_, row) =>
      Array.from({ length: row % 2 ? 5 : 6 }, (_, i) =>
        star(3.4 + i * 6.6 + (row % 2) * 3.3, 3.2 + row * 3.23, 1.6, '#fff'),
      ),
    )
      .flat()
      .join(''),
  uk: union,
  canada: () =>
    rect([0, 0, 90, 60], 0, '#fff') +
    rect([0, 0, 22.5, 60], 0, '#d52b1e') +
    rect([67.5, 0, 22.5, 60], 0, '#d52b1e') +
    tag('path', {
      d: 'M45 8 L49 16 L54 13 L52 26 L58 20 L60 24 L67 23 L64 31 L67 33 L56 42 L57 46 L46 44 V54 H44 V44 L33 46 L34 42 L23 33 L26 31 L23 23 L30 24 L32 20 L38 26 L36 13 L41 16 Z',
      fill: '#d52b1e',
    }),
  // Here the third number is the radius of a star, not its turn as for China.
  australia: () =>
    rect([0, 0, 90, 60], 0, '#012169') +
    canton() +
    star(22.5, 45, 8, '#fff') +
    [
      [67, 50, 5],
      [56, 27, 5],
      [67, 10, 5],
      [78, 23, 5],
      [72, 32, 3],
    ]
      .map(([x, y, r]) => star(x, y, r, '#fff'))
      .join(''),
  japan: () => rect([0, 0, 90, 60], 0, '#fff') + tag('circle', { cx: 45, cy: 30, r: 18, fill: '#bc002d' }),
  france: () => stripes('across', '#000091', '#fff', '#e1000f'),
  germany: () => stripes('down', '#000', '#d00', '#ffce00'),
  italy: () => stripes('across', '#008c45', '#f4f9ff', '#cd212a'),
  russia: () => stripes('down', '#fff', '#0039a6', '#d52b1e'),
  spain: () => stripes('down', '#aa151b', '#f1bf00', '#f1bf00', '#aa151b'),
  india: () =>
    stripes('down', '#f93', '#fff', '#128807') +
    tag('circle', { cx: 45, cy: 30, r: 8, fill: 'none', stroke: '#000080', 'stroke-width': 1.4 }) +
    spokes(45, 30, 8, 24, '#000080'),
  // A red half with two arcs of half the radius lies on a full blue disc, which makes the curved
  // border. Number and String only settle the type of the mixed list.
  korea: () =>
    rect([0, 0, 90, 60], 0, '#fff') +
    group(
      { x: 45, y: 30, turn: 33.7 },
      tag('circle', { r: 15, fill: '#0f64cd' }) +
        tag('path', {
          d: 'M-15 0 A15 15 0 0 1 15 0 A7.5 7.5 0 0 0 0 0 A7.5 7.5 0 0 1 -15 0 Z',
          fill: '#cd2e3a',
        }),
    ) +
    [
      [-1, -1, '111'],
      [1, 1, '000'],
      [1, -1, '010'],
      [-1, 1, '101'],
    ]
      .map(([x, y, bars]) => trigram(Number(x), Number(y), String(bars)))
      .join(''),
  thailand: () => stripes('down', '#a51931', '#f4f5f8', '#2d2a4a', '#2d2a4a', '#f4f5f8', '#a51931'),
  // The crescent is a white disc under a red one of the same size, 4.5 further right; that red has
  // to match the stripe. The stars lie over the red disc and so come last.
  singapore: () =>
    stripes('down', '#ee2536', '#fff') +
    tag('circle', { cx: 20, cy: 15, r: 11, fill: '#fff' }) +
    tag('circle', { cx: 24.5, cy: 15, r: 11, fill: '#ee2536' }) +
    Array.from({ length: 5 }, (_, i) => {
      const angle = (i * 2 * Math.PI) / 5;
      return star(28 + 6 * Math.sin(angle), 15.5 - 6 * Math.cos(angle), 2.6, '#fff');
    }).join(''),
  egypt: () =>
    stripes('down', '#ce1126', '#fff', '#000') +
    tag('path', {
      d: 'M45 22 L47 24 L52 22.5 V33 L48.5 35 L50.5 38 H39.5 L41.5 35 L38 33 V22.5 L43 24 Z',
      fill: '#c09300',
    }),
  brazil: () =>
    rect([0, 0, 90, 60], 0, '#009739') +
    tag('path', { d: 'M45 5 L83 30 L45 55 L7 30 Z', fill: '#fedd00' }) +
    tag('circle', { cx: 45, cy: 30, r: 14, fill: '#012169' }) +
    line('M31.5 27 Q46 24 58 34.5', '#fff', 2.6) +
    [
      [40, 33],
      [45, 37],
      [50, 38],
      [37, 37],
      [43, 41],
      [49, 25],
    ]
      .map(([x, y]) => star(x, y, 1.5, '#fff'))
      .join(''),
  mexico: () =>
    stripes('across', '#006341', '#fff', '#c8102e') +
    line('M38 32 A7.5 7.5 0 0 0 52 32', '#4d8a3a', 2) +
    tag('path', {
      d: 'M40 24 Q44 20 48 22 L51 24 L48 25 Q52 28 49 33 L45 35 L41 33 Q43 29 40 24 Z',
      fill: '#8a5a2b',
    }),
  'new-zealand': () =>
    rect([0, 0, 90, 60], 0, '#012169') +
    canton() +
    [
      [68, 12, 4],
      [77, 23, 3.5],
      [58, 26, 4],
      [68, 47, 5],
    ]
      .map(([x, y, r]) => star(x, y, r + 1.4, '#fff') + star(x, y, r, '#c8102e'))
      .join(''),
  'south-africa': () =>
    stripes('down', '#e03c31', '#001489') +
    line('M-6 -4 L36 30 L-6 64 M36 30 H90', '#fff', 20) +
    tag('path', { d: 'M0 10 L26 30 L0 50 Z', fill: '#ffb81c' }) +
    line('M-6 -4 L36 30 L-6 64 M36 30 H90', '#007749', 12) +
    tag('path', { d: 'M0 14 L20 30 L0 46 Z', fill: '#000' }),
};

/** Of countries that children learn about: each in a box of 100 around its middle. */
export const flags = Object.fromEntries(
  Object.entries(CLOTHS).map(([country, cloth]) => [
    `flag-${country}`,
    () =>
      group(
        { x: -45, y: -30 },
        rect([-3, -1, 96, 66], 5, '#5a3a1a', undefined, 0, 0.25),
        rect([-3, -3, 96, 66], 5, '#fff'),
        tag('svg', { width: 90, height: 60 }, cloth()),
      ),
  ]),
);
