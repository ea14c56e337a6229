import type { Place } from '../../engine/place';
import type { PointerEvent } from '../../engine/pointer';
import { stage } from '../../engine/stage';
import { Label } from '../../engine/text/label';

/** A finger may move less than this and still tap. */
const DRAG = 5;

const clamp = (value: number, max: number) => Math.min(Math.max(value, 0), max);

/** A text that is larger than its box and can be dragged in it; a tap that did not drag calls `clickCall`. */
export class ScrollText extends Label {
  clickCall: (() => void) | null = null;
  prevX = 0;
  prevY = 0;
  sX = 0;
  sY = 0;
  /** Whether this press has dragged. */
  isMove = false;

  constructor() {
    super();
    this.overflow = 'scroll';
    this.on('down', this.press, this);
  }

  onClickCall(call: () => void) {
    this.clickCall = call;
  }

  offClickCall() {
    this.resetScroll();
    this.clickCall = null;
  }

  resetScroll() {
    this.scrollX = 0;
    this.scrollY = 0;
  }

  private press(event: PointerEvent) {
    const { x, y } = this.fromStage(event.x, event.y);
    this.prevX = this.sX = x;
    this.prevY = this.sY = y;
    this.isMove = false;
    stage.on('move', this.drag, this);
    stage.on('up', this.release, this);
  }

  private drag(event: PointerEvent) {
    const { x, y }: Place = this.fromStage(event.x, event.y);
    this.scrollX = clamp(this.scrollX + this.prevX - x, this.maxScrollX);
    this.scrollY = clamp(this.scrollY + this.prevY - y, this.maxScrollY);
    this.prevX = x;
    this.prevY = y;
    if (Math.abs(x - this.sX) >= DRAG || Math.abs(y - this.sY) >= DRAG) this.isMove = true;
  }

  private release() {
    stage.off('move', this.drag, this);
    stage.off('up', this.release, this);
    if (!this.isMove) this.clickCall?.();
  }
}
