import { GameNode } from './node';
import { screens } from './stack';
import { stage } from './stage';

/** The frame element of the page that shows a web page over a node. */
export interface FrameElement {
  fit(node: GameNode): void;
  show(address: string): void;
  remove(): void;
}

let makeFrame = (): FrameElement => ({ fit() {}, show() {}, remove() {} });

export function setPageFrames(make: () => FrameElement) {
  makeFrame = make;
}

/**
 * A web page over the node's rectangle, refitted with it. It always covers the canvas, so it hides by itself while a
 * screen above its own is open.
 */
export class PageFrame extends GameNode {
  private readonly frame = makeFrame();
  private address = '';
  private shown = '';

  constructor() {
    super();
    stage.on('fitted', this.refresh, this);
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
    const address = this.covered ? '' : this.address;
    if (address !== this.shown) this.frame.show(address);
    this.shown = address;
    this.frame.fit(this);
  }

  private get covered() {
    const top = screens.screens.filter(({ mouseThrough }) => !mouseThrough).pop();
    let at: GameNode | null = this;
    while (at && at !== top) at = at.parent;
    return !!top && !at;
  }

  override destroy() {
    if (!this.destroyed) this.frame.remove();
    super.destroy();
  }
}
