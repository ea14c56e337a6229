import { Container, type Matrix } from 'pixi.js';
import { Emitter } from './events';
import { type Box, fromLocal, matrixTo, type Place, rectOf, toLocal } from './place';
import { settleAll } from './settle';

/**
 * Where something lies in its parent, and how large it is. `x`, `y` place its pivot, or its anchor, a fraction of its
 * size; `width` and `height` are never scaled; angles are degrees.
 */
export abstract class Placed extends Emitter {
  /** What the drawing library shows for it. Only the engine touches it. */
  display: Container = this.makeDisplay();

  protected setWidth?: number;
  protected setHeight?: number;
  private pivot = { x: 0, y: 0 };
  private anchor?: { x?: number; y?: number };
  private leftGap?: number;

  protected makeDisplay(): Container {
    return new Container();
  }

  /** Its size or scale changed, or it hid or showed itself. */
  protected abstract tellParent(): void;

  // ---- place and look

  get x() {
    settleAll();
    return this.display.position.x;
  }
  set x(value: number) {
    this.display.position.x = value;
  }
  get y() {
    settleAll();
    return this.display.position.y;
  }
  set y(value: number) {
    this.display.position.y = value;
  }
  get scaleX() {
    return this.display.scale.x;
  }
  set scaleX(value: number) {
    this.display.scale.x = value;
    if (this.leftGap !== undefined) this.placePivot();
    this.tellParent();
  }
  get scaleY() {
    return this.display.scale.y;
  }
  set scaleY(value: number) {
    this.display.scale.y = value;
    this.tellParent();
  }
  /** Both scales at once. */
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
  get rotation() {
    return this.display.angle;
  }
  set rotation(value: number) {
    this.display.angle = value;
  }
  get skewY() {
    return (this.display.skew.y * 180) / Math.PI;
  }
  set skewY(value: number) {
    this.display.skew.y = (value * Math.PI) / 180;
  }
  get alpha() {
    return this.display.alpha;
  }
  set alpha(value: number) {
    this.display.alpha = value;
  }
  get visible() {
    return this.display.visible;
  }
  set visible(value: boolean) {
    if (this.display.visible === value) return;
    this.display.visible = value;
    this.tellParent();
  }

  get pivotX() {
    return this.pivot.x;
  }
  set pivotX(value: number) {
    this.pivot.x = value;
    this.placePivot();
  }
  get pivotY() {
    return this.pivot.y;
  }
  set pivotY(value: number) {
    this.pivot.y = value;
    this.placePivot();
  }
  get anchorX() {
    return this.anchor?.x ?? 0;
  }
  set anchorX(value: number) {
    this.anchor = { ...this.anchor, x: value };
    this.placePivot();
  }
  get anchorY() {
    return this.anchor?.y ?? 0;
  }
  set anchorY(value: number) {
    this.anchor = { ...this.anchor, y: value };
    this.placePivot();
  }
  /** A distance kept from the parent's left edge, wherever the pivot is. */
  set left(value: number) {
    this.leftGap = value;
    this.placePivot();
  }

  protected placePivot() {
    const { anchor, pivot, leftGap } = this;
    if (anchor) {
      const { x, y, width, height } = this.area;
      if (anchor.x !== undefined) pivot.x = x + anchor.x * width;
      if (anchor.y !== undefined) pivot.y = y + anchor.y * height;
    }
    this.display.pivot.set(pivot.x, pivot.y);
    if (leftGap !== undefined) this.x = leftGap + pivot.x * this.scaleX;
  }

  // ---- size

  get width() {
    return this.setWidth ?? this.natural().width;
  }
  set width(value: number) {
    this.setWidth = value;
    this.sized();
  }
  get height() {
    return this.setHeight ?? this.natural().height;
  }
  set height(value: number) {
    this.setHeight = value;
    this.sized();
  }
  /** Gives up a set size, so that the natural one holds again. */
  autoSize(axis: 'width' | 'height' | 'both' = 'both') {
    if (axis !== 'height') this.setWidth = undefined;
    if (axis !== 'width') this.setHeight = undefined;
    this.sized();
  }

  /** What it covers when no size is set. */
  protected abstract natural(): Box;

  /** The size changed, by hand or by what is shown. */
  protected sized() {
    if (this.anchor) this.placePivot();
    this.tellParent();
  }

  /** What it covers and where it can be hit, in its own units. */
  get area(): Box {
    const { setWidth, setHeight } = this;
    if (setWidth !== undefined && setHeight !== undefined)
      return { x: 0, y: 0, width: setWidth, height: setHeight };
    const { x, y, width, height } = this.natural();
    return {
      ...(setWidth === undefined ? { x, width } : { x: 0, width: setWidth }),
      ...(setHeight === undefined ? { y, height } : { y: 0, height: setHeight }),
    };
  }

  // ---- coordinates

  /** Its rectangle in its parent, as turned and scaled. */
  box(): Box {
    settleAll();
    this.display.updateLocalTransform();
    return rectOf(this.display.localTransform, this.area);
  }
  /** A point of this node, in another one or on the stage. */
  pointIn(other: Placed | null, x: number, y: number): Place {
    return fromLocal(this.display, other?.display, x, y);
  }
  toStage(x = 0, y = 0): Place {
    return fromLocal(this.display, undefined, x, y);
  }
  fromStage(x: number, y: number): Place {
    return toLocal(this.display, x, y);
  }
  /** Its rectangle on the stage, or in another node, as turned and scaled. */
  rectIn(other: Placed | null = null): Box {
    return rectOf(this.matrixIn(other), this.area);
  }
  /** The rectangle of all that is seen of the node, also beside its own area. */
  drawnIn(other: Placed | null = null): Box {
    settleAll();
    const { x, y, width, height } = this.display.getLocalBounds();
    if (this.setWidth !== undefined || !width) return this.rectIn(other);
    return rectOf(this.matrixIn(other), { x, y, width, height });
  }
  matrixIn(other: Placed | null = null): Matrix {
    return matrixTo(this.display, other?.display);
  }
}
