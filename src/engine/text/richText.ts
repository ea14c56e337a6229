/*
 * Breaks runs of differing looks into lines and draws each piece as a text of its own. New runs or
 * properties only mark the node; on settling, `breakLines` builds `lines`, which the size getters
 * and `draw` read. Pieces are placed from the left edge of their line, and alignment is added only
 * in `draw`.
 */
import { Container, Graphics } from 'pixi.js';
import { withProps } from '../props';
import { clustersOf, paragraphsOf, widthOf } from './clusters';
import { type Align, baselineOf, drawText, LINE_HEIGHT, newText, PART } from './drawing';
import { LateText } from './lateText';
import { parseMarkup } from './markup';
import type { Font, TextLook } from './measure';

/** A piece of text in a look of its own; properties that it leaves out follow the node. */
export interface Run {
  text: string;
  color?: string;
  fontSize?: number;
  font?: string;
  bold?: boolean;
  underline?: boolean;
}

interface Placed {
  text: string;
  look: TextLook;
  x: number;
  width: number;
}

interface Line {
  pieces: Placed[];
  width: number;
  /** Of its largest letters. */
  fontSize: number;
}

const RICH = {
  font: 'SimHei' as Font,
  fontSize: 12,
  color: '#000000',
  bold: false,
  align: 'left' as Align,
  leading: 0,
  wordWrap: true,
};

/** One text made of runs that each have their own look. */
export class RichText extends withProps(RICH, LateText) {
  /**
   * Replace the array to change the text: an edit in place goes unnoticed.
   */
  private parts: readonly Run[] = [];
  private lines: Line[] = [];
  /**
   * A container of its own lets `draw` throw away all old pieces without touching other children
   * of the display.
   */
  private readonly drawn = this.display.addChildAt(new Container(), 0);

  get runs() {
    return this.parts;
  }
  set runs(runs: readonly Run[]) {
    this.parts = runs;
    this.changed();
  }
  /** The little markup of `parseMarkup`; never a page's HTML. */
  set innerHTML(markup: string) {
    this.runs = parseMarkup(String(markup ?? ''));
  }

  protected override changed() {
    this.remeasure();
  }

  protected override measure() {
    this.lines = this.breakLines();
  }

  get textWidth() {
    this.settle();
    return Math.max(0, ...this.lines.map(({ width }) => width));
  }
  get textHeight() {
    this.settle();
    // The sum starts at minus one leading because every line adds one. With no lines it stays at
    // that, which `natural` raises to 0.
    return this.lines.reduce(
      (sum, { fontSize }) => sum + fontSize * LINE_HEIGHT + this.props.leading,
      -this.props.leading,
    );
  }
  protected override natural() {
    return { x: 0, y: 0, width: this.textWidth, height: Math.max(0, this.textHeight) };
  }

  /**
   * Only missing properties follow the node: `bold: false` in a run holds even if the node is
   * bold.
   */
  private lookOf({ color, fontSize, font, bold, underline }: Run): TextLook {
    const { props } = this;
    return {
      color: color ?? props.color,
      fontSize: fontSize ?? props.fontSize,
      font: font ?? props.font,
      bold: bold ?? props.bold,
      underline,
    };
  }

  private breakLines(): Line[] {
    const limit = this.props.wordWrap
      ? (this.setWidth ?? Number.POSITIVE_INFINITY)
      : Number.POSITIVE_INFINITY;
    let line: Line = { pieces: [], width: 0, fontSize: 0 };
    const lines = [line];
    const next = () => {
      line = { pieces: [], width: 0, fontSize: 0 };
      lines.push(line);
    };
    // One look object per run: `append` tells by its identity which pieces belong together.
    const runs = this.parts.map((run) => ({ text: run.text, look: this.lookOf(run) }));
    paragraphsOf(runs).forEach((paragraph, row) => {
      if (row) next();
      // A line that gets no pieces still takes its height from here.
      line.fontSize = paragraph[0]?.look.fontSize ?? 0;
      for (const cluster of clustersOf(paragraph, limit)) {
        // With a limit of 100 and 80 taken, a cluster of 20 stays and one of 30 moves down. On an
        // empty line even a wider one stays, or a blank line would come before it.
        if (line.width && line.width + widthOf(cluster) > limit) next();
        // Blanks at the start of a line are dropped, except on the first. Pieces are copied
        // because `append` lengthens them in place.
        for (const part of cluster)
          if (line.width || part.text.trim() || lines.length === 1) append(line, { ...part, x: line.width });
      }
    });
    return this.parts.length ? lines : [];
  }

  protected override draw() {
    // Removing only detaches the old texts; what they hold is freed by destroying them.
    for (const old of this.drawn.removeChildren()) old.destroy();
    const scale = this.scaleX;
    let top = 0;
    for (const { pieces, width: lineWidth, fontSize } of this.lines) {
      const left = (this.width - lineWidth) * PART[this.props.align];
      // Taken from the largest letters, so that small and large pieces stand on one baseline.
      const baseline = top + baselineOf(fontSize);
      for (const { text, look, x, width } of pieces) {
        drawText(this.drawn.addChild(newText()), { text, look, x: left + x, width, baseline, scale });
        if (look.underline) {
          const thick = Math.max(1, look.fontSize / 16);
          const line = new Graphics().rect(left + x, baseline + look.fontSize / 8, width, thick);
          this.drawn.addChild(line.fill(look.color));
        }
      }
      top += fontSize * LINE_HEIGHT + this.props.leading;
    }
  }
}

/** Pieces of one run stay one text, so that it is drawn as a whole. */
function append(line: Line, piece: Placed) {
  const last = line.pieces[line.pieces.length - 1];
  if (last?.look === piece.look) {
    last.text += piece.text;
    last.width += piece.width;
  } else line.pieces.push(piece);
  line.width += piece.width;
  line.fontSize = Math.max(line.fontSize, piece.look.fontSize);
}
