import type { Texture } from 'pixi.js';
import { assign } from './assign';
import { Image } from './image';
import { partOf } from './picturePart';
import { Label } from './text/label';
import type { Font } from './text/measure';

const NOTHING = { x: 0, y: 0, width: 0, height: 0 };
const STATE = { up: 0, over: 1, down: 2 };

/** A picture with a text that tells whether it is pressed: its states lie one below the other in its picture. */
export class Button extends Image {
  private readonly title = this.addChild(new Label());
  /** The colour of the text in each state; the last colour holds for states without one. */
  private colors = ['#000000'];
  private states = 1;
  private state = STATE.up;
  private sheet?: Texture;
  private part?: Texture;

  constructor() {
    super();
    assign(this.title, { align: 'center', valign: 'middle' });
    this.on('over', this.enter, this, STATE.over);
    this.on('down', this.enter, this, STATE.down);
    this.on('up', this.enter, this, STATE.over);
    this.on('out', this.enter, this, STATE.up);
  }

  /** How many states the picture holds: up, over, down. */
  get stateNum() {
    return this.states;
  }
  set stateNum(states: number) {
    this.states = Math.max(1, states);
    this.showTexture(this.sheet);
  }

  get label() {
    return this.title.text;
  }
  set label(text: string) {
    this.title.text = text;
  }
  set labelSize(size: number) {
    this.title.fontSize = size;
  }
  set labelFont(font: Font) {
    this.title.font = font;
  }
  set labelBold(bold: boolean) {
    this.title.bold = bold;
  }
  set labelAlign(align: Label['align']) {
    this.title.align = align;
  }
  set labelStroke(width: number) {
    this.title.stroke = width;
  }
  set labelStrokeColor(color: string) {
    this.title.strokeColor = color;
  }
  /** "#ffffff,#ffff00,#cccccc" */
  get labelColors() {
    return this.colors.join();
  }
  set labelColors(colors: string) {
    this.colors = colors.split(',');
    this.enter(this.state);
  }

  private enter(state: number) {
    this.state = state;
    this.title.color = this.colors[Math.min(state, this.colors.length - 1)];
    if (this.states > 1) this.showTexture(this.sheet);
  }

  protected override showTexture(sheet: Texture | undefined) {
    const before = this.part;
    this.sheet = sheet;
    this.part = undefined;
    if (sheet && this.states > 1 && !this.destroyed) {
      const { width } = sheet;
      const height = sheet.height / this.states;
      this.part = partOf(sheet, { x: 0, y: height * Math.min(this.state, this.states - 1), width, height });
    }
    super.showTexture(this.part ?? sheet);
    before?.destroy();
  }

  /** The text takes the button's size, never the other way round. */
  override childChanged() {}
  protected override sized() {
    super.sized();
    if (this.title) assign(this.title, { width: this.width, height: this.height });
  }
  protected override natural() {
    return this.sheet ? super.natural() : NOTHING;
  }

  override destroy() {
    super.destroy();
    this.part?.destroy();
  }
}
