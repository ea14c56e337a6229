/*
 * Lets the player drag rows into a new order and switch kinds of boxes on or off. It works
 * directly on the array it is given, so changes are in that array at once, before anything is
 * saved. A press on a row's handle starts `lift`, moves of the same finger go to `drag`, and its
 * release goes to `drop`, which changes the array. `letGo` ends the hold and fills the list again
 * from the array.
 */
import { assign } from '../../../engine/assign';
import type { PointerEvent } from '../../../engine/pointer';
import { stage } from '../../../engine/stage';
import type { WordDetailViewUI } from '../WordDetailViewUI';
import { moveItem, type SortItem } from './boxOrder';
import type { SortRow } from './sortPanelUI';

const SHOWN = 'img/wordDetail/showicon.png';
const HIDDEN = 'img/wordDetail/hideicon.png';
const HELD = { scale: 1.05, alpha: 0.8, zOrder: 1 };

/** Changes the order itself, row by row; saving it is up to the page. */
export class SortPanel {
  /**
   * Set only while a row is held. `grip` is the distance from the row's top to the finger, so the
   * row doesn't jump when it is picked up.
   */
  private held?: { cell: SortRow; finger: number; grip: number };

  constructor(
    private readonly ui: WordDetailViewUI,
    private readonly order: SortItem[],
  ) {
    this.fill();
    ui.canelBtn.on('click', this.hide, this);
  }

  show() {
    this.ui.sortBox.visible = true;
  }

  hide() {
    // Ends a drag that is still going on, so that no stage listeners stay behind a hidden panel.
    this.letGo();
    this.ui.sortBox.visible = false;
  }

  private fill() {
    this.ui.sortList.show(this.order, (row, item) => {
      this.draw(row, item);
      row.stateIcon.on('click', this.toggle, this, row);
      row.sortIcon.on('down', this.lift, this, row);
    });
  }

  private draw({ sortLabel, stateIcon }: SortRow, { label, iconState }: SortItem) {
    assign(sortLabel, { text: label, alpha: iconState ? 1 : 0.5 });
    stateIcon.skin = iconState ? SHOWN : HIDDEN;
  }

  private toggle(row: SortRow) {
    // Right after a fill, the row's index is also the item's place in `order`, so the stored item
    // can be changed through it.
    const item = this.order[row.index];
    item.iconState = !item.iconState;
    this.draw(row, item);
  }

  // ---- a row follows the finger that holds it by its handle

  private lift(cell: SortRow, event: PointerEvent) {
    // Otherwise the list would scroll with the row.
    event.stop();
    // A second finger may lift another row; the first one is put back before the new hold begins.
    this.letGo();
    // With the finger at 130 in the content and the row at 122, the grip is 8; moving the finger
    // to 200 then puts the row at 192.
    this.held = { cell, finger: event.id, grip: this.placeOf(event) - cell.y };
    assign(cell, HELD);
    stage.on('move', this.drag, this);
    stage.on('up', this.drop, this);
  }

  private drag(event: PointerEvent) {
    if (!this.held || event.id !== this.held.finger) return;
    const { cell, grip } = this.held;
    const { height } = this.ui.sortList;
    // Keeps the whole row inside the visible part of the list. Scrolled by 61, with a height of
    // 483 and rows of 56, `y` stays between 61 and 488.
    cell.y = Math.min(
      Math.max(this.placeOf(event) - grip, this.scrolled),
      this.scrolled + height - cell.height,
    );
  }

  private drop({ id }: PointerEvent) {
    if (!this.held || id !== this.held.finger) return;
    const { cell } = this.held;
    // The middle of the row decides the slot. With rows of 56 and gaps of 5, a row dropped at 100
    // has its middle at 128, and 128 / 61 rounds down to slot 2.
    const slot = Math.floor((cell.y + cell.height / 2) / (cell.height + this.ui.sortList.spaceY));
    const to = Math.min(Math.max(slot, 0), this.order.length - 1);
    // The array must change before `letGo`, which draws the list from it.
    if (to !== cell.index) moveItem(this.order, cell.index, to);
    this.letGo();
  }

  private letGo() {
    if (!this.held) return;
    assign(this.held.cell, { scale: 1, alpha: 1, zOrder: 0 });
    this.held = undefined;
    // The method and the context must be the same as in `lift`, or the listeners would stay on the
    // stage.
    stage.off('move', this.drag, this);
    stage.off('up', this.drop, this);
    this.fill();
  }

  private get scrolled() {
    return this.ui.sortList.scrollValue;
  }

  /** Where the finger is in the list's content. */
  private placeOf({ x, y }: PointerEvent) {
    // The scroll offset is added because `cell.y` counts from the top of the content, not of the
    // visible part.
    return this.ui.sortList.fromStage(x, y).y + this.scrolled;
  }
}
