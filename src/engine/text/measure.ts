import { DOMAdapter } from 'pixi.js';

/** The families that are packed. */
export type Font = 'SimHei' | 'YouSheBiaoTiHei' | 'Arial' | 'consola' | 'handwriting';

/** How a piece of text looks. Sizes are the node's own units. */
export interface TextLook {
  font: string;
  fontSize: number;
  color: string;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  stroke?: number;
  strokeColor?: string;
}

let context: { font: string; measureText(text: string): { width: number } } | undefined;
let family = '';
const widths = new Map<string, number>();

const fallbacks = new Map<string, string>();

/** What a font lacks comes from our others: Chinese signs in an English one, phonetic symbols in a Chinese one. */
export const familiesOf = (font: string) => [...new Set([font, 'SimHei', 'Arial']), 'sans-serif'];

function familyList(font: string) {
  let list = fallbacks.get(font);
  if (!list) {
    const [generic, ...named] = familiesOf(font).reverse();
    list = [...named.reverse().map((name) => `"${name}"`), generic].join();
    fallbacks.set(font, list);
  }
  return list;
}

export const fontOf = ({ font, fontSize, bold, italic }: Omit<TextLook, 'color'>) =>
  `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${fontSize}px ${familyList(font)}`;

/** The width of one line, without its outline. */
export function textWidth(text: string, look: TextLook): number {
  const font = fontOf(look);
  const key = `${font}\n${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    context ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d') as unknown as typeof context;
    if (!context) return 0;
    if (family !== font) context.font = family = font;
    width = context.measureText(text).width;
    if (widths.size > 5000) widths.clear();
    widths.set(key, width);
  }
  return width;
}

/** A font arrived: all that was measured without it counts no longer. */
export function forgetWidths() {
  widths.clear();
  family = '';
}
