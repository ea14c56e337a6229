/*
 * Lays out and draws one block of text in a single look. A changed property only marks the label;
 * when it settles, `measure` fills `lines` and `longest`, and `draw` then places the text by them.
 * The size getters settle first, so whoever asks gets numbers that match the current properties.
 * Inside `draw` the same getters are harmless, because the label already counts as settled by
 * then.
 */
import { Graphics, type Text as PixiText } from 'pixi.js';
import { withProps } from '../props';
import { type Align, baselineOf, drawText, LINE_HEIGHT, newText, PART } from './drawing';
import { LateText } from './lateText';
import { type Font, textWidth } from './measure';
import { wrapText } from './wrap';

export type { Align };

const TEXT = {
  text: '',
  font: 'SimHei' as Font,
  fontSize: 12,
  color: '#000000',
  bold: false,
  italic: false,
  underline: false,
  align: 'left' as Align,
  valign: 'top' as 'top' | 'middle' | 'bottom',
  /** The gap between lines. */
  leading: 0,
  /** "top,right,bottom,left" */
  padding: '',
  stroke: 0,
  strokeColor: '#000000',
  wordWrap: false,
  overflow: 'visible' as 'visible' | 'hidden' | 'scroll',
  bgColor: '',
  borderColor: '',
  scrollX: 0,
  scrollY: 0,
};

/**
 * Shared by the labels without padding, so it must not be changed in place.
 */
const NO_GAPS = { top: 0, right: 0, bottom: 0, left: 0 };

/** One block of plain text. It is as large as its text unless it was given a size. */
export class Label extends withProps(TEXT, LateText) {
  private textDisplay?: PixiText;
  private back?: Graphics;
  private window?: Graphics;
  private lines: string[] = [];
  /** The width of the longest line. */
  private longest = 0;
  /** Of the drawn text: its left edge, and the baseline of its first line. */
  private edge = 0;
  private baseline = 0;

  protected override changed() {
    this.remeasure();
  }

  protected override measure() {
    const { props, gaps } = this;
    const text = String(props.text ?? '');
    // Only a width that was given limits the lines; the label's own width follows from them. A
    // given width of 200 with padding "0,10,0,10" leaves 180.
    const room = (this.setWidth ?? 0) - gaps.left - gaps.right;
    const wraps = props.wordWrap && this.setWidth;
    this.lines = wraps ? wrapText(text, room, (line) => textWidth(line, props)) : text.split('\n');
    this.longest = Math.max(0, ...this.lines.map((line) => textWidth(line, props)));
  }

  /** Of the text itself, whatever size the label was given. */
  get textWidth() {
    this.settle();
    return this.longest + this.props.stroke;
  }
  get textHeight() {
    this.settle();
    // `lineHeight` holds the leading too, but there is no gap after the last line. Three lines of
    // 20 with a leading of 4 make 56, plus the outline.
    return this.lines.length * this.lineHeight - this.props.leading + this.props.stroke;
  }
  protected override natural() {
    const { left, right, top, bottom } = this.gaps;
    return { x: 0, y: 0, width: this.textWidth + left + right, height: this.textHeight + top + bottom };
  }

  /** How far a text with `overflow` "scroll" can be scrolled; 0 when all fits. */
  get maxScrollX() {
    return Math.max(0, this.natural().width - this.width);
  }
  get maxScrollY() {
    return Math.max(0, this.natural().height - this.height);
  }

  private get lineHeight() {
    return Math.round(this.props.fontSize * LINE_HEIGHT) + this.props.leading;
  }
  private get gaps() {
    if (!this.props.padding) return NO_GAPS;
    // Sides left out are 0, they don't copy the first: "5,10" means 5 at the top, 10 at the right
    // and nothing elsewhere.
    const [top = 0, right = 0, bottom = 0, left = 0] = this.props.padding.split(',').map(Number);
    return { top, right, bottom, left };
  }

  protected override draw() {
    const { props, gaps, lineHeight } = this;
    // An empty label makes no text object. Once there is one, it is updated even for empty text,
    // or the old words would stay visible.
    if (this.lines.length > 1 || this.lines[0] || this.textDisplay) {
      this.textDisplay ??= this.display.addChildAt(newText(), 0);
      const { width, height } = this.natural();
      const spareX = this.width - width;
      const spareY = this.height - height;
      const top = gaps.top + spareY * PART[props.valign] - this.scrolled(props.scrollY, this.maxScrollY);
      // `edge` is where the outline begins, not the letters. It is kept for the underlines.
      this.edge = gaps.left + spareX * PART[props.align] - this.scrolled(props.scrollX, this.maxScrollX);
      this.baseline = top + props.stroke / 2 + baselineOf(props.fontSize);
      // The outline reaches half its width beyond the letters on either side, so the letters start
      // that much later and their width is taken without it.
      drawText(this.textDisplay, {
        text: this.lines.join('\n'),
        look: props,
        align: props.align,
        lineHeight,
        x: this.edge + props.stroke / 2,
        width: this.textWidth - props.stroke,
        baseline: this.baseline,
        scale: this.scaleX,
      });
    }
    // Must follow the placing above, since the underlines read `edge` and `baseline`.
    this.drawBack();
    this.cut();
  }

  private scrolled(by: number, max: number) {
    return this.props.overflow === 'scroll' ? Math.min(Math.max(by, 0), max) : 0;
  }

  private drawBack() {
    const { bgColor, borderColor, underline } = this.props;
    // A shape that was drawn before has to be cleared even when nothing is left to show.
    if (!bgColor && !borderColor && !underline && !this.back) return;
    this.back ??= this.display.addChildAt(new Graphics(), 0);
    const back = this.back.clear();
    // A shape that is not filled here would be filled with the lines.
    if (bgColor || borderColor) back.rect(0, 0, this.width, this.height);
    if (bgColor) back.fill(bgColor);
    if (borderColor) back.stroke({ color: borderColor, width: 1 });
    if (underline) this.drawUnderlines(back);
  }

  private drawUnderlines(back: Graphics) {
    const { lineHeight, props } = this;
    // Lines differ in width, so each underline is aligned by itself within the widest. At a font
    // size of 32 it lies 4 below the baseline and is 2 thick; small fonts still get a thickness of
    // 1.
    this.lines.forEach((line, row) => {
      const width = textWidth(line, props);
      const x = this.edge + (this.textWidth - width) * PART[props.align];
      const y = this.baseline + row * lineHeight + props.fontSize / 8;
      back.rect(x, y, width, Math.max(1, props.fontSize / 16)).fill(props.color);
    });
  }

  /** A text that fits isn't cut: each mask costs as much as many texts. */
  private get fits() {
    const { width, height } = this.natural();
    return width <= this.width && height <= this.height;
  }

  private cut() {
    const cuts = this.props.overflow !== 'visible' && !this.fits;
    // With a mask from an earlier draw this goes on even if nothing is cut now, to take it off
    // again.
    if (!this.textDisplay || (!cuts && !this.window)) return;
    this.window ??= this.display.addChild(new Graphics());
    this.window.clear().rect(0, 0, this.width, this.height).fill('#ffffff');
    // A shape that masks nothing is drawn like any other child, so the white rectangle must be
    // hidden then.
    this.window.visible = cuts;
    this.textDisplay.mask = cuts ? this.window : null;
  }
}
