import { Container } from 'pixi.js';
import { GameNode } from '../node';
import type { Box } from '../place';
import { settleAll, settleLater, type Unsettled } from '../settle';
import { Scroller } from './scroller';

/** A window onto its children, scrolled by drag and wheel: either way, or only the ways that have a bar's skin. */
export class Panel extends GameNode implements Unsettled {
  /** The bar itself is drawn in the game's look. */
  vScrollBarSkin = '';
  hScrollBarSkin = '';

  readonly scroller = new Scroller(
    this,
    this.inner,
    () => this.content,
    () => ({
      x: !!this.hScrollBarSkin || !this.vScrollBarSkin,
      y: !!this.vScrollBarSkin || !this.hScrollBarSkin,
    }),
    () => this.emit('scroll'),
  );

  protected override makeInner() {
    return this.display.addChild(new Container());
  }

  /** The size of all that lies in it. */
  get content() {
    const { x, y, width, height } = this.natural();
    return { width: x + width, height: y + height };
  }

  get scrollX() {
    settleAll();
    return this.scroller.at.x;
  }
  get scrollY() {
    settleAll();
    return this.scroller.at.y;
  }
  /** How far it can be scrolled; 0 when all fits. */
  get maxScrollX() {
    return this.scroller.max.x;
  }
  get maxScrollY() {
    return this.scroller.max.y;
  }
  scrollTo(x = 0, y = 0) {
    this.scroller.scrollTo(x, y);
  }
  refresh() {
    this.scroller.refresh();
  }

  protected override sized() {
    super.sized();
    this.scroller?.refresh();
  }
  override childChanged(child: GameNode) {
    super.childChanged(child);
    settleLater(this);
  }
  settle() {
    this.scroller.refresh();
  }
  override get clip(): Box {
    return { x: 0, y: 0, width: this.width, height: this.height };
  }
}
