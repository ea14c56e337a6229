import { squaresOf } from '../content/art/qrCode';

/** The light edge without which cameras find no code. */
const EDGE = 2;
const BLACK_ON_WHITE = '\x1b[30;107m';
const AS_BEFORE = '\x1b[0m';

/** A code to scan from the terminal. A sign is as high as two squares. */
export function terminalCode(text: string) {
  const rows = squaresOf(text);
  const isDark = (x: number, y: number) => !!rows[y]?.[x];
  const places = Array.from({ length: rows.length + 2 * EDGE }, (_, i) => i - EDGE);
  const lines = places
    .filter((_, i) => i % 2 === 0)
    .map((y) => places.map((x) => ' ▀▄█'[Number(isDark(x, y)) + 2 * Number(isDark(x, y + 1))]).join(''));
  return lines.map((line) => `${BLACK_ON_WHITE}${line}${AS_BEFORE}`).join('\n');
}
