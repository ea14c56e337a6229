import { GameNode } from './node';
import { setRoot } from './place';

const isScreen = (node: GameNode): node is GameNode & { show(): void } => 'closeHandler' in node;

/** Screens are laid out for this size. */
export const DESIGN = { width: 1300, height: 700 };

/** The root of all that is shown. Its size is that of the screen in device pixels; it is never scaled. */
class Stage extends GameNode {
  constructor() {
    super();
    this.setWidth = DESIGN.width;
    this.setHeight = DESIGN.height;
    setRoot(this.display);
  }

  /** Views and dialogs have their own way to take their place among the others. */
  override addChild<T extends GameNode>(child: T, index?: number): T {
    if (!isScreen(child)) return super.addChild(child, index);
    child.show();
    return child;
  }

  /** One `resize` event for each change, with both sizes set; `fitted` comes when all have heard it. */
  resize(width: number, height: number) {
    if (width === this.width && height === this.height) return;
    this.setWidth = width;
    this.setHeight = height;
    this.emit('resize');
    this.emit('fitted');
  }

  override get takesInput() {
    return false;
  }
}

export const stage = new Stage();
