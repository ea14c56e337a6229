import { assign } from '../assign';
import { withProps } from '../props';
import { screens } from '../stack';
import { stage } from '../stage';
import { type Align, Label } from './label';
import type { Font } from './measure';

const INPUT = {
  text: '',
  /** Shown while there is no text. */
  prompt: '',
  promptColor: '#a8a8a8',
  font: 'SimHei' as Font,
  fontSize: 24,
  color: '#000000',
  bold: false,
  align: 'left' as Align,
  padding: '',
  type: 'text' as 'text' | 'password' | 'number',
  /** 0: no limit. */
  maxChars: 0,
  editable: true,
  /** Several lines. */
  multiline: false,
};

/** More than any input has room for. Graphics cards take no picture of a text that is much longer than this. */
const DRAWN = { lines: 20, letters: 1000, lettersOfOneLine: 100 };

/** The field of the page that takes the typing while an input has the focus. */
export interface PageField {
  /** The input's text or look was changed by code. */
  update(): void;
  close(): void;
}

let openField: (input: TextInput) => PageField = () => ({ update() {}, close() {} });

/** The browser's start says how a field is laid over the canvas; without one, text is only typed by code. */
export function setPageFields(open: (input: TextInput) => PageField) {
  openField = open;
}

let focused: TextInput | undefined;

/**
 * A text that the player can write. It is drawn like every other text; a field of the page lies over it only while
 * it has the focus. Events: `focus`, `blur`, `input` at each change by the player.
 */
export class TextInput extends withProps(INPUT) {
  private readonly label = this.addChild(new Label());
  private field?: PageField;

  constructor() {
    super();
    this.mouseEnabled = true;
    this.label.valign = 'middle';
    this.on('click', this.tapped, this);
  }

  get focus() {
    return focused === this;
  }
  set focus(focus: boolean) {
    if (focus === this.focus || this.destroyed) return;
    if (!focus) this.leave();
    else if (this.props.editable) this.open();
  }

  /** What the player has written, whole. Returns what the input takes of it: wide digits count as digits. */
  write(text: string): string {
    const { maxChars, type } = this.props;
    const allowed = type === 'number' ? text.normalize('NFKC').replace(/[^\d.-]/g, '') : text;
    const taken = maxChars ? [...allowed].slice(0, maxChars).join('') : allowed;
    if (taken !== this.text) {
      this.text = taken;
      this.emit('input', taken);
    }
    return taken;
  }

  private tapped() {
    this.focus = true;
  }

  private open() {
    focused?.leave();
    focused = this;
    this.field = openField(this);
    this.label.visible = false;
    stage.on('screens', this.covered, this);
    this.emit('focus');
  }

  private leave() {
    focused = undefined;
    this.field?.close();
    this.field = undefined;
    this.label.visible = true;
    stage.off('screens', this.covered, this);
    this.emit('blur');
  }

  /** The field must not show through a dialog that opened above. */
  private covered() {
    if (screens.cover(this)) this.focus = false;
  }

  protected override changed() {
    const { text, prompt, type, multiline } = this.props;
    const drawn = text
      .split('\n', DRAWN.lines)
      .join('\n')
      .slice(0, multiline ? DRAWN.letters : DRAWN.lettersOfOneLine);
    const shown = type === 'password' ? '●'.repeat([...drawn].length) : drawn;
    assign(this.label, {
      text: shown || prompt,
      color: shown ? this.props.color : this.props.promptColor,
      font: this.props.font,
      fontSize: this.props.fontSize,
      bold: this.props.bold,
      align: this.props.align,
      padding: this.props.padding,
      wordWrap: multiline,
      valign: multiline ? 'top' : 'middle',
      overflow: 'hidden',
    });
    this.field?.update();
  }

  /** The text inside never changes the size of the input. */
  override childChanged() {}

  protected override sized() {
    this.label.width = this.width;
    this.label.height = this.height;
    super.sized();
  }

  override destroy() {
    if (this.focus) this.leave();
    super.destroy();
  }
}

export class TextArea extends TextInput {
  constructor() {
    super();
    this.multiline = true;
  }
}
