import { GameNode } from '../node';
import { settled, settleLater, type Unsettled } from '../settle';

/** A text is measured and drawn once for all that changed, when somebody asks for its size or it is to be seen. */
export abstract class LateText extends GameNode implements Unsettled {
  private fresh = true;

  /** Finds the lines, and with them its natural size. */
  protected abstract measure(): void;
  protected abstract draw(): void;

  /** Its text, look or size changed, or a font arrived. */
  remeasure() {
    if (this.fresh) {
      this.fresh = false;
      settleLater(this);
    }
    if (this.parent?.arranges) this.parent.childChanged(this);
  }

  settle() {
    if (this.fresh || this.destroyed) return;
    this.fresh = true;
    settled(this);
    this.measure();
    this.placePivot();
    this.tellParent();
    this.draw();
  }

  protected override sized() {
    this.remeasure();
  }

  /** The pivot follows the size, which is measured later. */
  protected override placePivot() {
    if (this.fresh) super.placePivot();
  }
}
