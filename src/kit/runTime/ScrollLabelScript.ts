import { assign } from '../../engine/assign';
import { Script } from '../../engine/layout/script';
import type { Panel } from '../../engine/list/panel';
import { type Align, Label } from '../../engine/text/label';
import type { Font } from '../../engine/text/measure';

interface LabelStyle {
  color?: string;
  font?: Font;
  fontSize?: number;
  bold?: boolean;
  align?: Align;
  /** For both axes. */
  scale?: number;
  stroke?: number;
  strokeColor?: string;
}

const DEFAULT_SIZE = 30;
/** One label holds so much of a text, counted by `weight`. */
const CHUNK = 512;

const isChinese = (sign: string) => sign >= '\u4e00' && sign <= '\u9fa5';

/** Shows a text of any length in a row: as several labels, since one picture of it would be too large. */
export class ScrollLabelScript extends Script {
  defaultFont: LabelStyle = {};
  text = '';
  /** Of all labels made, as they are shown. */
  width = 0;
  /** The panel around the row. */
  declare scrollView?: Panel;
  declare scrollViewX?: number;
  declare scrollViewY?: number;

  override onBuilt() {
    if (!this.scrollView) return;
    this.scrollView.scroller.barVisible = false;
    this.scrollViewX ??= this.scrollView.x;
    this.scrollViewY ??= this.scrollView.y;
  }

  setDefaultFont(style: LabelStyle) {
    this.defaultFont = style;
  }

  setText(text: string, style?: LabelStyle) {
    this.owner.destroyChildren();
    this.scrollView?.scroller.stop();
    this.scrollView?.scrollTo(0, 0);
    this.width = 0;
    this.text = '';
    this.addText(text, style);
  }

  addText(text: string, style?: LabelStyle) {
    this.text += text;
    for (const chunk of this.splitText(text, style?.fontSize)) {
      const label = this.addLabel(chunk, style);
      this.width += label.width * label.scaleX;
    }
  }

  splitText(text: string, size = DEFAULT_SIZE): string[] {
    const chunks: string[] = [];
    let chunk = '';
    let weight = 0;
    for (const sign of text) {
      const weighs = isChinese(sign) ? 2 * size : size;
      if (chunk && weight + weighs > CHUNK) {
        chunks.push(chunk);
        chunk = '';
        weight = 0;
      }
      chunk += sign;
      weight += weighs;
    }
    return chunk ? [...chunks, chunk] : chunks;
  }

  createLabel(style: LabelStyle = this.defaultFont): Label {
    const { color = '#000000', font = 'Arial', fontSize = DEFAULT_SIZE, bold = false, ...given } = style;
    return assign(new Label(), { color, font, fontSize, bold, ...given });
  }

  addLabel(text: string, style?: LabelStyle): Label {
    const label = this.createLabel(style);
    label.text = text;
    return this.owner.addChild(label);
  }

  /** A short text stands centred where the panel was; a long one fills it and scrolls. */
  fixCenter() {
    const { scrollView } = this;
    if (scrollView) scrollView.x = (this.scrollViewX ?? 0) + (scrollView.width - this.getShowWidth()) / 2;
  }

  getShowWidth() {
    return this.scrollView ? Math.min(this.width, this.scrollView.width) : this.width;
  }
  getWidth() {
    return this.width;
  }
  getHeight() {
    return this.owner.height;
  }
  setVisible(visible: boolean) {
    this.owner.visible = visible;
  }
}
