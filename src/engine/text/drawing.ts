import { CanvasTextMetrics, Text as PixiText, TextStyle } from 'pixi.js';
import { familiesOf, fontOf, type TextLook } from './measure';

export type Align = 'left' | 'center' | 'right';

export const PART = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/** Of a line, in parts of its font's size. */
export const LINE_HEIGHT = 1.25;
/** How far above the baseline the middle of letters lies: Chinese signs, digits and capitals of all our fonts. */
const MIDDLE = 0.365;

/** Of a line, from its top: its letters stand in the middle, and small ones on one line with large ones. */
export const baselineOf = (fontSize: number) => (LINE_HEIGHT / 2 + MIDDLE) * fontSize;

/** Texts of the same look share their style: there are thousands of texts and a few dozen looks. */
const styles = new Map<string, TextStyle>();

function styleOf(look: TextLook, align: Align, lineHeight: number) {
  const { stroke = 0, strokeColor = '#000000' } = look;
  const key = [fontOf(look), look.color, stroke, strokeColor, align, lineHeight].join();
  let style = styles.get(key);
  if (!style) {
    style = new TextStyle({
      fontFamily: familiesOf(look.font),
      fontSize: look.fontSize,
      fontWeight: look.bold ? 'bold' : 'normal',
      fontStyle: look.italic ? 'italic' : 'normal',
      fill: look.color,
      align,
      lineHeight,
      stroke: stroke ? { color: strokeColor, width: stroke, join: 'round' } : undefined,
      // Room for outlines and for letters that reach out of their line, like "j".
      padding: Math.ceil(stroke / 2 + look.fontSize / 10),
    });
    styles.set(key, style);
  }
  return style;
}

export const forgetStyles = () => styles.clear();

/** A text without a style given would make one of its own, only to lose it at once. */
const unstyled = new TextStyle();
export const newText = () => new PixiText({ style: unstyled });

interface Block {
  text: string;
  look: TextLook;
  align?: Align;
  lineHeight?: number;
  /** The left edge of the letters, without their outline. */
  x: number;
  width: number;
  /** The baseline of the first line. */
  baseline: number;
  /** The scale of the node. */
  scale: number;
}

/** Most texts are written at twice their size and halved. All others get twice the pixels, to be as sharp. */
const detail = (scale: number) => (scale > 0 && scale <= 0.5 ? 1 : 2);

/**
 * Sets what a drawn text shows, and its place. The library itself places texts by the highest and lowest letters of
 * their font, so that the same line would stand higher in one font than in another.
 */
export function drawText(drawn: PixiText, { text, look, align = 'left', lineHeight = 0, ...at }: Block) {
  const style = styleOf(look, align, lineHeight);
  const { fontProperties, maxLineWidth } = CanvasTextMetrics.measureText(text || ' ', style);
  const edge = (look.stroke ?? 0) / 2;
  const above = fontProperties.ascent + Math.max(0, (lineHeight - fontProperties.fontSize) / 2);
  drawn.style = style;
  drawn.text = text;
  drawn.resolution = detail(at.scale);
  drawn.position.set(at.x + (at.width - maxLineWidth) * PART[align] - edge, at.baseline - above - edge);
}
