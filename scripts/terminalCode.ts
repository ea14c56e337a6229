import { squaresOf } from '../content/art/qrCode';

/** The light edge without which cameras find no code. */
const EDGE = 2;
const BLACK_ON_WHITE = '\x1b[30;107m';
const [BLACK, WHITE] = ['\x1b[40m', '\x1b[107m'];
const AS_BEFORE = '\x1b[0m';

/**
 * A code to scan from the terminal. A sign is as high as two squares. Chinese Windows draws such signs twice as wide as
 * blanks, and no camera would know the code: there two blanks make a square.
 */
export function terminalCode(text: string, inBlanks = process.platform === 'win32') {
  const rows = squaresOf(text);
  const isDark = (x: number, y: number) => !!rows[y]?.[x];
  const places = Array.from({ length: rows.length + 2 * EDGE }, (_, i) => i - EDGE);
  const lines = inBlanks
    ? places.map((y) => places.map((x) => (isDark(x, y) ? `${BLACK}  ` : `${WHITE}  `)).join(''))
    : places
        .filter((_, i) => i % 2 === 0)
        .map((y) => places.map((x) => ' ▀▄█'[Number(isDark(x, y)) + 2 * Number(isDark(x, y + 1))]).join(''));
  return lines.map((line) => `${BLACK_ON_WHITE}${line}${AS_BEFORE}`).join('\n');
}
