import { drawing, tag } from './drawing';

/** The code has so many squares on a side, the one size that is drawn here, and holds 78 bytes of text. */
const SIZE = 33;
const DATA = 80;
const CHECKS = 20;
export const MOST_IN_CODE = 78;
/** What says "lowest protection, first mask" to the reader. */
const FORMAT = 0b111011111000100;

const bitsOf = (value: number, count: number) =>
  Array.from({ length: count }, (_, i) => (value >> (count - 1 - i)) & 1);

/** Length and text, then the filling that the standard asks for. */
function dataOf(text: string) {
  const bytes = [...new TextEncoder().encode(text)];
  if (bytes.length > MOST_IN_CODE) throw new Error(`Too long for a code: ${text}`);
  const bits = [
    ...bitsOf(4, 4),
    ...bitsOf(bytes.length, 8),
    ...bytes.flatMap((byte) => bitsOf(byte, 8)),
    0,
    0,
    0,
    0,
  ];
  const words = Array.from({ length: bits.length / 8 }, (_, i) =>
    bits.slice(i * 8, i * 8 + 8).reduce((word, bit) => word * 2 + bit, 0),
  );
  return Array.from({ length: DATA }, (_, i) => words[i] ?? ((i - words.length) % 2 ? 0x11 : 0xec));
}

/** Multiplies in the field of 256 elements that the checks are reckoned in. */
function times(a: number, b: number) {
  let product = 0;
  for (let bit = 7; bit >= 0; bit--) {
    product = (product << 1) ^ (product & 128 ? 0x11d : 0);
    if ((b >> bit) & 1) product ^= a;
  }
  return product;
}

/** The remainder by which a reader finds and mends what it misread. */
function checksOf(data: number[]) {
  let divisor = [1];
  for (let i = 0, root = 1; i < CHECKS; i++, root = times(root, 2))
    divisor = [...divisor, 0].map((factor, at) => factor ^ (at ? times(divisor[at - 1], root) : 0));
  const rest = [...data, ...Array<number>(CHECKS).fill(0)];
  for (let i = 0; i < data.length; i++) {
    const factor = rest[i];
    divisor.forEach((part, at) => {
      rest[i + at] ^= times(part, factor);
    });
  }
  return rest.slice(data.length);
}

/** The rows of squares from the top; those that are 1 are dark. */
export function squaresOf(text: string) {
  const rows = Array.from({ length: SIZE }, () => Array<number | undefined>(SIZE).fill(undefined));
  const set = (x: number, y: number, dark: boolean | number) => {
    if (rows[y] && x >= 0 && x < SIZE) rows[y][x] = Number(dark);
  };
  const rings = (x: number, y: number, reach: number, light: number[]) => {
    for (let dy = -reach; dy <= reach; dy++)
      for (let dx = -reach; dx <= reach; dx++)
        set(x + dx, y + dy, !light.includes(Math.max(Math.abs(dx), Math.abs(dy))));
  };
  for (let i = 0; i < SIZE; i++) {
    set(6, i, i % 2 === 0);
    set(i, 6, i % 2 === 0);
  }
  for (const [x, y] of [
    [3, 3],
    [SIZE - 4, 3],
    [3, SIZE - 4],
  ])
    rings(x, y, 4, [2, 4]);
  rings(SIZE - 7, SIZE - 7, 2, [1]);
  for (let i = 0; i < 15; i++) {
    const bit = (FORMAT >> i) & 1;
    set(8, i < 6 ? i : i < 8 ? i + 1 : SIZE - 15 + i, bit);
    set(i < 8 ? SIZE - 1 - i : i === 8 ? 7 : 14 - i, 8, bit);
  }
  set(8, SIZE - 8, true);
  const data = dataOf(text);
  const stream = [...data, ...checksOf(data)].flatMap((word) => bitsOf(word, 8));
  // Two columns at a time, from the right, up and down by turns, around what stands already.
  let up = true;
  for (let right = SIZE - 1; right > 0; right -= 2, up = !up) {
    if (right === 6) right--;
    for (let step = 0; step < SIZE; step++)
      for (const x of [right, right - 1]) {
        const y = up ? SIZE - 1 - step : step;
        if (rows[y][x] === undefined) rows[y][x] = (stream.shift() ?? 0) ^ ((x + y) % 2 ? 0 : 1);
      }
  }
  return rows;
}

/** A code that a phone's camera reads as this text. */
export function qrCode(text: string, size = 260) {
  const unit = size / (SIZE + 8);
  const path = squaresOf(text).flatMap((row, y) =>
    row.map((dark, x) => (dark ? `M${x + 4} ${y + 4}h1v1h-1z` : '')),
  );
  return drawing(
    size,
    size,
    tag('rect', { width: size, height: size, rx: unit * 2, fill: '#fff' }),
    tag('path', {
      d: path.join(''),
      fill: '#20140a',
      transform: `scale(${unit})`,
      'shape-rendering': 'crispEdges',
    }),
  );
}
