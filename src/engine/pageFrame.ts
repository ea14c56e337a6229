import { GameNode } from './node';
import { screens } from './stack';
import { stage } from './stage';

/** The frame element of the page that shows a web page over a node. */
export interface FrameElement {
  show(address: string): void;
  remove(): void;
}

let makeFrame = (_over: GameNode): FrameElement => ({ show() {}, remove() {} });

export function setPageFrames(make: typeof makeFrame) {
  makeFrame = make;
}

/**
 * A web page over the node's rectangle, wherever that goes. It always covers the canvas, so it hides by itself while a
 * screen above its own is open.
 */
export class PageFrame extends GameNode {
  private readonly frame = makeFrame(this);
  private address = '';
  private shown = '';

  constructor() {
    super();
    stage.on('screens', this.refresh, this);
  }

  /** Only http and https; empty hides the page, set again it loads anew. */
  get url() {
    return this.address;
  }
  set url(address: string) {
    this.address = /^https?:\/\//i.test(address) ? address : '';
    this.refresh();
  }

  refresh() {
    if (this.destroyed) return;
    const address = screens.cover(this) ? '' : this.address;
    if (address !== this.shown) this.frame.show(address);
    this.shown = address;
  }

  override destroy() {
    if (!this.destroyed) this.frame.remove();
    super.destroy();
  }
}
