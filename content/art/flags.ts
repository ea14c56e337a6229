import { group, tag } from './drawing';
import { rect } from './frames';

type Way = 'down' | 'across';

/** The cloth is 90 wide and 60 high, from its upper left corner. */
const stripes = (way: Way, ...colours: string[]) =>
  colours
    .map((fill, i) => {
      const [wide, high] = [90 / colours.length, 60 / colours.length];
      return rect(way === 'down' ? [0, i * high, 90, high] : [i * wide, 0, wide, 60], 0, fill);
    })
    .join('');

function star(x: number, y: number, r: number, fill: string, turn = 0) {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [far, angle] = [i % 2 ? r * 0.382 : r, (i * Math.PI) / 5];
    return `${(far * Math.sin(angle)).toFixed(2)} ${(-far * Math.cos(angle)).toFixed(2)}`;
  });
  return group({ x, y, turn }, tag('path', { d: `M${points.join(' L')} Z`, fill }));
}

const line = (d: string, stroke: string, width: number) =>
  tag('path', { d, stroke, 'stroke-width': width, fill: 'none' });

const union = () =>
  rect([0, 0, 90, 60], 0, '#012169') +
  line('M0 0 L90 60 M90 0 L0 60', '#fff', 12) +
  line('M0 0 L90 60 M90 0 L0 60', '#c8102e', 4.5) +
  line('M45 0 V60 M0 30 H90', '#fff', 20) +
  line('M45 0 V60 M0 30 H90', '#c8102e', 12);

const CLOTHS: Record<string, () => string> = {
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
  australia: () =>
    rect([0, 0, 90, 60], 0, '#012169') +
    group({ scale: 0.5 }, union()) +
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
