import { Color } from 'pixi.js';
import type { Run } from './richText';

type Style = Omit<Run, 'text'>;

const ENTITIES: Record<string, string> = {
  nbsp: ' ',
  lt: '<',
  gt: '>',
  amp: '&',
  quot: '"',
  '#39': "'",
  '#124': '|',
};
const TOKEN = /<(\/?)(span|b|br)\b([^<>]*)>|&(nbsp|lt|gt|amp|quot|#39|#124);|[^<&]+|[<&]/gi;

/**
 * Reads the little markup of styled text: `span` with a style, `b`, `br` and a few entities. Everything else is text:
 * names of players get here, and nothing in them may count as more.
 */
export function parseMarkup(markup: string): Run[] {
  const runs: Run[] = [];
  const styles: Style[] = [{}];
  const add = (text: string) => {
    runs.push({ ...styles[styles.length - 1], text });
  };
  for (const [token, closes, tag, attributes, entity] of markup.matchAll(TOKEN)) {
    if (entity) add(ENTITIES[entity.toLowerCase()]);
    else if (!tag) add(token);
    else if (tag.toLowerCase() === 'br') add('\n');
    else if (closes) {
      if (styles.length > 1) styles.pop();
    } else {
      const above = styles[styles.length - 1];
      styles.push(
        tag.toLowerCase() === 'b' ? { ...above, bold: true } : { ...above, ...styleOf(attributes) },
      );
    }
  }
  return runs;
}

function styleOf(attributes: string): Style {
  const css = /style\s*=\s*(?:"([^"]*)"|'([^']*)')/i.exec(attributes);
  const style: Style = {};
  for (const rule of (css?.[1] ?? css?.[2] ?? '').split(';')) {
    const [name, value = ''] = rule.split(':').map((part) => part.trim());
    if (name === 'color') style.color = knownColor(value);
    else if (name === 'font-size') style.fontSize = Number.parseFloat(value) || undefined;
    else if (name === 'font-family') style.font = value.replace(/["']/g, '');
    else if (name === 'font-weight') style.bold = value === 'bold' || Number(value) >= 600;
    else if (name === 'text-decoration') style.underline = value.includes('underline');
  }
  return style;
}

function knownColor(value: string) {
  try {
    return new Color(value).toHex();
  } catch {
    return undefined;
  }
}

/** Text of players or of the server, made safe to stand inside markup; also inside that which parts texts by "||". */
export function escapeMarkup(text: string) {
  return text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/\|/g, '&#124;');
}
