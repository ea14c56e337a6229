import { Container, Matrix } from 'pixi.js';
import { Emitter } from './events';
import { ColorLook } from './look';
import { release } from './owner';
import { type Box, fromLocal, matrixTo, type Place, rectOf, toLocal, transform } from './place';
import { settleAll } from './settle';

const POINTER_EVENTS = new Set(['click', 'down', 'up', 'move', 'over', 'out', 'wheel']);

/** Stands in for what a destroyed node drew, so that late writes to the node go nowhere. */
const nowhere = new Container();

/**
 * A node of the scene tree. `x`, `y` place its pivot (or its anchor, a fraction of its size) in the parent;
 * `width` and `height` are never scaled; angles are degrees. What is removed can come back; only `destroy` ends it.
 */
export class GameNode extends Emitter {
  /** What the drawing library shows for this node. Only the engine touches it. */
  display: Container = this.makeDisplay();
  /** Where the children are drawn: the node itself, or a part of it that moves on its own. */
  protected inner = this.makeInner();
  name = '';
  parent: GameNode | null = null;
  /** In drawing order. */
  readonly children: GameNode[] = [];
  destroyed = false;
  /** Behaviour that a layout attached. */
  readonly scripts: object[] = [];

  /** Not set: takes input when it has a pointer handler. `false` also shuts out the children. */
  mouseEnabled?: boolean;
  /** Only the children are hit, never the node's own area. */
  mouseThrough = false;
  /** The area that is hit in place of `width` x `height`, tested after the children. */
  hitArea?: Box;

  protected setWidth?: number;
  protected setHeight?: number;
  private pivot = { x: 0, y: 0 };
  private anchor?: { x?: number; y?: number };
  private z = 0;
  private colorLook?: ColorLook;
  private maskChild?: GameNode;

  protected makeDisplay(): Container {
    return new Container();
  }
  protected makeInner(): Container {
    return this.display;
  }

  // ---- tree

  addChild<T extends GameNode>(child: T, index = this.children.length): T {
    if (this.destroyed || child.destroyed) return child;
    if (child.parent) child.parent.detach(child);
    child.parent = this as GameNode;
    const last = this.children[this.children.length - 1];
    if (index >= this.children.length && (last?.z ?? 0) <= child.z) {
      this.children.push(child);
      this.inner.addChild(child.display);
    } else {
      this.children.splice(Math.max(index, 0), 0, child);
      this.sortChildren();
    }
    this.childChanged(child);
    return child;
  }

  childAt(index: number): GameNode | undefined {
    return this.children[index];
  }

  child<T extends GameNode = GameNode>(name: string): T | undefined {
    return this.children.find((child) => child.name === name) as T | undefined;
  }

  indexOf(child: GameNode) {
    return this.children.indexOf(child);
  }

  /** The child hears of it as `removed`; not when it only changes its parent. */
  removeChild(child: GameNode) {
    if (child.parent !== this) return;
    this.detach(child);
    this.childChanged(child);
    child.emit('removed');
  }

  removeByName(name: string) {
    const child = this.child(name);
    if (child) this.removeChild(child);
  }

  removeSelf() {
    this.parent?.removeChild(this);
  }

  toTop() {
    this.parent?.addChild(this);
  }

  toBottom() {
    this.parent?.addChild(this, 0);
  }

  destroyChildren() {
    for (const child of [...this.children]) child.destroy();
  }

  destroy() {
    if (this.destroyed) return;
    this.destroyed = true;
    this.destroyChildren();
    this.removeSelf();
    release(this);
    this.offAll();
    const gone = this.display;
    this.display = this.inner = nowhere;
    gone.destroy({ children: true, context: true });
  }

  /** Takes the node into another parent without moving it on the screen. Returns what puts it back as it was. */
  moveInto(parent: GameNode, index?: number): () => void {
    const { parent: oldParent, x, y, scaleX, scaleY, rotation } = this;
    const oldIndex = oldParent?.indexOf(this);
    const place = transform(matrixTo(this.display, parent.inner), this.pivot, this.display.scale);
    parent.addChild(this, index);
    Object.assign(this, place);
    return () => {
      if (this.destroyed || !oldParent || oldParent.destroyed) return;
      oldParent.addChild(this, oldIndex);
      Object.assign(this, { x, y, scaleX, scaleY, rotation });
    };
  }

  get zOrder() {
    return this.z;
  }
  set zOrder(value: number) {
    this.z = value;
    this.parent?.sortChildren();
  }

  private detach(child: GameNode) {
    this.children.splice(this.children.indexOf(child), 1);
    child.parent = null;
    if (!child.destroyed) child.display.removeFromParent();
  }

  /** Equal orders keep the order of adding. The displays follow, above what the node draws itself. */
  private sortChildren() {
    const { children, inner } = this;
    if (children.some((child) => child.z !== 0)) children.sort((a, b) => a.z - b.z);
    const own = inner.children.length - children.filter((child) => child.display.parent === inner).length;
    for (let i = 0; i < children.length; i++) {
      const { display } = children[i];
      if (inner.children[own + i] !== display)
        inner.addChildAt(display, Math.min(own + i, inner.children.length));
    }
  }

  /** The attached behaviour of this class. */
  script<T extends object>(ScriptClass: abstract new () => T): T | undefined {
    return this.scripts.find((script) => script instanceof ScriptClass) as T | undefined;
  }

  // ---- place and look

  get x() {
    return this.display.position.x;
  }
  set x(value: number) {
    this.display.position.x = value;
  }
  get y() {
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
    this.parent?.childChanged(this);
  }
  get scaleY() {
    return this.display.scale.y;
  }
  set scaleY(value: number) {
    this.display.scale.y = value;
    this.parent?.childChanged(this);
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
    this.parent?.childChanged(this);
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
  /** A distance kept from the parent's left edge. */
  set left(value: number) {
    this.x = value + this.display.pivot.x * this.scaleX;
  }

  protected placePivot() {
    const { anchor } = this;
    if (anchor?.x !== undefined) this.pivot.x = anchor.x * this.width;
    if (anchor?.y !== undefined) this.pivot.y = anchor.y * this.height;
    this.display.pivot.set(this.pivot.x, this.pivot.y);
  }

  // ---- size

  get width() {
    return this.setWidth ?? this.naturalWidth();
  }
  set width(value: number) {
    this.setWidth = value;
    this.sized();
  }
  get height() {
    return this.setHeight ?? this.naturalHeight();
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

  /** The size of a node that was given none: here the extent of its visible children. */
  protected naturalWidth(): number {
    return this.extent((box) => box.x + box.width);
  }
  protected naturalHeight(): number {
    return this.extent((box) => box.y + box.height);
  }

  /** The size changed, by hand or by what the node shows. */
  protected sized() {
    if (this.anchor) this.placePivot();
    this.parent?.childChanged(this);
  }

  /** Puts its children into a row, column or grid. */
  get arranges() {
    return false;
  }

  /** A child came, went, hid, or changed its size. */
  childChanged(_child: GameNode) {
    if (this.setWidth === undefined || this.setHeight === undefined) this.sized();
  }

  private extent(edge: (box: Box) => number) {
    let far = 0;
    for (const child of this.children) if (child.visible) far = Math.max(far, edge(child.box()));
    return far;
  }

  /** The node's rectangle in its parent, as turned and scaled. */
  box(): Box {
    settleAll();
    this.display.updateLocalTransform();
    return rectOf(this.display.localTransform, this.width, this.height);
  }

  // ---- coordinates

  /** A point of this node, in another one or on the stage. */
  pointIn(other: GameNode | null, x: number, y: number): Place {
    return fromLocal(this.display, other?.display, x, y);
  }
  toStage(x = 0, y = 0): Place {
    return fromLocal(this.display, undefined, x, y);
  }
  fromStage(x: number, y: number): Place {
    return toLocal(this.display, x, y);
  }
  /** The node's rectangle on the stage, or in another node, as turned and scaled. */
  rectIn(other: GameNode | null = null): Box {
    return rectOf(this.matrixIn(other), this.width, this.height);
  }
  /** The same for what is seen of the node: a figure without a set size stands around its place. */
  drawnIn(other: GameNode | null = null): Box {
    settleAll();
    const { x, y, width, height } = this.display.getLocalBounds();
    if (this.setWidth !== undefined || !width) return this.rectIn(other);
    return rectOf(this.matrixIn(other).append(new Matrix().translate(x, y)), width, height);
  }
  matrixIn(other: GameNode | null = null): Matrix {
    return matrixTo(this.display, other?.display);
  }

  // ---- input and colours

  /** True for nodes that a tap can mean; all others are as air. */
  get takesInput() {
    if (this.mouseEnabled !== undefined) return this.mouseEnabled;
    return this.handledEvents().some((event) => POINTER_EVENTS.has(event));
  }

  /** Keeps every tap from what lies beneath, over the whole stage. */
  get solid() {
    return false;
  }

  /** The part of the node, in its own units, outside which its children cannot be seen or hit. */
  get clip(): Box | undefined {
    return this.maskChild?.box();
  }

  /** A child whose shape shows where this node can be seen. */
  get mask(): GameNode | null {
    return this.maskChild ?? null;
  }
  set mask(child: GameNode | null) {
    this.maskChild = child ?? undefined;
    this.display.mask = child?.shape ?? null;
  }
  /** What counts of this node when it is a mask. */
  get shape(): Container {
    return this.display;
  }

  private get look() {
    this.colorLook ??= new ColorLook();
    return this.colorLook;
  }
  /** Only a look: a grey node still takes taps. */
  get gray() {
    return this.colorLook?.gray ?? false;
  }
  set gray(value: boolean) {
    if (value === this.gray) return;
    this.look.gray = value;
    this.look.apply(this.display);
  }
  /** Colour matrices of 4 rows of 5 numbers. */
  get filters(): readonly number[][] {
    return this.colorLook?.matrices ?? [];
  }
  set filters(matrices: readonly number[][] | null) {
    if (!matrices?.length && !this.colorLook) return;
    this.look.matrices = matrices ?? [];
    this.look.apply(this.display);
  }
  /** Grey, and dead to taps. */
  get disabled() {
    return this.gray && this.mouseEnabled === false;
  }
  set disabled(value: boolean) {
    this.gray = value;
    this.mouseEnabled = value ? false : undefined;
  }
}
