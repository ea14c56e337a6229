import { guarded } from './errors';
import { GameNode } from './node';
import type { PointerEvent } from './pointer';
import { Rect } from './shapes';
import { stage } from './stage';

/** What the stack knows of a view or dialog that stands in it. */
export interface Stacked extends GameNode {
  /** Over a dimming mask, and named by `dialogs`. */
  modal: boolean;
  /** Plain dialogs are centred and scaled by the stack; the others place themselves. */
  fitsItself: boolean;
  /** 0 for all screens but those that have to be seen over everything else. */
  level: number;
  close(): void;
}

/** Levels above all other screens and above the top layer, from below. */
export const LEVEL = { loading: 1, alert: 2, toast: 3 };
/** More screens than one run ever opens. */
const PLACES = 1e9;

const DIM = 0.55;

/** Tells of each screen that came, went, hid or showed itself, in whatever way. */
class Layer extends GameNode {
  override childChanged(screen: GameNode) {
    this.emit('changed', screen);
  }
}

/**
 * Views and dialogs share one stack, the newest on top; above it lies the top layer. Each takes its place in
 * the stack by a running number, so a view that opens a dialog while it is being built comes to lie beneath it.
 */
class ScreenStack {
  /** Above the stack, for nodes lifted there: flying things, a video on the full screen. */
  readonly top = new GameNode();
  /** Whether a tap beside the top dialog closes it: one option for the whole game. */
  closesOnMaskTap = false;
  /** Plain dialogs take this scale when they open and after each resize, not when it is merely set. */
  targetScale = 1;

  private readonly layer = new Layer();
  private readonly mask = new Rect();
  private count = 0;
  private dims = true;

  constructor() {
    this.layer.name = 'screens';
    this.top.name = 'top';
    stage.addChild(this.layer);
    this.layer.addChild(this.top);
    this.top.zOrder = PLACES - 1;
    this.mask.fillColor = '#0a2540';
    this.mask.alpha = DIM;
    this.mask.visible = false;
    this.layer.addChild(this.mask);
    // The screens fit themselves first, with their resize handlers; only then the plain dialogs are placed.
    stage.on('fitted', this.fitAll, this);
    this.layer.on('changed', this.changed, this);
    this.layer.on('click', this.tapped, this);
  }

  nextPlace() {
    return ++this.count;
  }

  put(screen: Stacked, place: number) {
    screen.zOrder = screen.level * PLACES + place;
    if (screen.parent !== this.layer) this.layer.addChild(screen);
    this.fit(screen);
    this.update();
  }

  /** The mask follows the screens, so its own changes tell nothing. */
  private changed(screen: GameNode) {
    if (screen !== this.mask) this.update();
  }

  has(screen: GameNode) {
    return screen.parent === this.layer;
  }

  /** From below to the top. */
  get screens(): Stacked[] {
    return this.layer.children.filter((child) => child !== this.mask && child !== this.top) as Stacked[];
  }

  /** The open dialogs, from below to the top. */
  get dialogs(): Stacked[] {
    return this.screens.filter((screen) => screen.modal);
  }

  find<T extends Stacked = Stacked>(name: string): T | undefined {
    return this.screens.find((screen) => screen.name === name) as T | undefined;
  }

  /** Calls the own `close` of every open dialog; views, alerts and the loading overlay stay. */
  closeAll(except?: Stacked) {
    for (const dialog of this.dialogs.reverse())
      if (dialog !== except && !dialog.level) guarded(() => dialog.close());
  }

  /** Whether a solid screen lies above the one that holds this node. */
  cover(node: GameNode) {
    const top = this.screens.filter(({ visible, solid }) => visible && solid).pop();
    let at: GameNode | null = node;
    while (at && at !== top) at = at.parent;
    return !!top && !at;
  }

  /** The mask can be hidden while dialogs stay open. */
  get maskVisible() {
    return this.dims;
  }
  set maskVisible(visible: boolean) {
    this.dims = visible;
    this.update();
  }

  private get topDialog() {
    return this.dialogs.filter((dialog) => dialog.visible).pop();
  }

  private update() {
    stage.emit('screens');
    const below = this.dims ? this.topDialog : undefined;
    this.mask.visible = !!below;
    if (!below) return;
    this.mask.width = stage.width;
    this.mask.height = stage.height;
    this.mask.zOrder = below.zOrder - 0.5;
  }

  private fit(dialog: Stacked) {
    if (dialog.fitsItself) return;
    const { targetScale: scale } = this;
    dialog.scale = scale;
    dialog.x = stage.width / 2 + (dialog.pivotX - dialog.width / 2) * scale;
    dialog.y = stage.height / 2 + (dialog.pivotY - dialog.height / 2) * scale;
  }

  private fitAll() {
    for (const screen of this.screens) this.fit(screen);
    this.update();
  }

  private tapped({ target, x, y }: PointerEvent) {
    const dialog = this.topDialog;
    if (!this.closesOnMaskTap || !dialog || target !== dialog || dialog.level) return;
    const at = dialog.fromStage(x, y);
    if (!dialog.display.getLocalBounds().containsPoint(at.x, at.y)) dialog.close();
  }
}

export const screens = new ScreenStack();
