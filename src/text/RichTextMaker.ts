import { assign } from '../engine/assign';
import { RichText } from '../engine/text/richText';

/** Attributes of a segment, and the style that each one means. Any other letter means nothing. */
const STYLES: Record<string, (value: string) => string> = {
  C: (color) => `color:${color};`,
  S: (size) => `font-size:${size};`,
  F: (family) => `font-family:${family};`,
  U: () => 'text-decoration:underline;',
  W: (weight) => `font-weight:${weight};`,
  D: (line) => `text-decoration:${line};`,
};

/**
 * Short markup for texts of several looks: "C:#e30000&S:30&T:red||and plain". Segments end with "||"; the attributes of
 * each come before its "&T:". Names of players go through `escapeMarkup` first.
 */
export const RichTextMaker = {
  /** For the `innerHTML` of a styled text. */
  parseToHTML: (markup: string) => RichTextMaker.generate(markup),

  parse: (markup: string) => assign(new RichText(), { innerHTML: RichTextMaker.parseToHTML(markup) }),

  generate: (markup: string) => markup.split('||').map(RichTextMaker.handleSingleStr).join(''),

  handleSingleStr(segment: string): string {
    const [attributes, text] = segment.split('&T:');
    if (text === undefined) return `<span>${segment}</span>`;
    const styles = attributes.split('&').map((attribute) => {
      const [key, value = ''] = attribute.split(':');
      return STYLES[key]?.(value) ?? '';
    });
    return `<span style="${styles.join('')}">${text}</span>`;
  },
};
