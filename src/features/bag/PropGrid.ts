import { assign } from '../../engine/assign';
import { ImgUtil } from '../../figures/ImgUtil';
import { MovingHand } from '../../figures/MovingHand';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { SoundUtil } from '../../sound/SoundUtil';
import { frameOf } from '../../widgets/rewards/rewardCells';
import type { BagDialogUI, PropCell } from './BagDialogUI';
import { GRID } from './places';

/** One kind of thing in its cell. */
export interface Thing {
  propId: number;
  propName?: string;
  level?: number | string;
  total: number;
  isWorn?: boolean;
}

const LEAST = 20;

/** Cells with things, and empty ones after them, so that the bag never looks bare. */
export class PropGrid {
  private things: readonly Thing[] = [];
  /** The prop id of the chosen thing, or 0. */
  chosen = 0;
  /** Until a request is done, nothing else is chosen. */
  isLocked = false;
  /** To the first thing that can be used: what is worn could only be taken off. */
  private readonly hand = new MovingHand(() => {
    const first = this.chosen ? -1 : this.things.findIndex(({ isWorn }) => !isWorn);
    return this.ui.propList.cellAt(first);
  });

  constructor(
    private readonly ui: BagDialogUI,
    picked: (index: number) => void,
  ) {
    ui.aniBox.addChild(new SkeletonBox('spine/biankuang.sk', 'xiao', 0.45));
    ui.propList.onCellTap = (index) => {
      if (this.things[index] && !this.isLocked) picked(index);
    };
    ui.propList.on('scroll', this.hand.callOn, this);
  }

  show(things: readonly Thing[]) {
    this.things = things;
    const empty = Array(Math.max(LEAST - things.length, 0)).fill(undefined);
    this.ui.propList.show<Thing | undefined>([...things, ...empty], this.draw);
    this.hand.callOn();
  }

  choose(propId: number) {
    this.chosen = propId;
    if (propId) {
      SoundUtil.playLocalSound('sound/bagclick.wav');
      SoundUtil.playLocalSound('sound/new/item_select.wav');
    }
    this.ui.propList.refresh();
    this.hand.callOn();
  }

  private readonly draw = (cell: PropCell, thing?: Thing) => {
    cell.mouseEnabled = !!thing;
    cell.emptyIcon.visible = !thing;
    cell.itemBg.visible = cell.iconImg.visible = !!thing;
    cell.countTxt.text = thing?.total ? `x${thing.total}` : '';
    cell.dressTip.visible = !!thing?.isWorn;
    cell.itemBg.skin = frameOf(thing?.level);
    if (thing) cell.iconImg.skin = ImgUtil.getPropImgUrl(thing.propId);
    this.mark(cell, !!thing && thing.propId === this.chosen);
  };

  /** The frame lies in the chosen cell, and scrolls along. */
  private mark(cell: PropCell, isChosen: boolean) {
    const { aniBox } = this.ui;
    if (isChosen) cell.addChild(aniBox, cell.indexOf(cell.countTxt));
    else if (aniBox.parent !== cell) return;
    aniBox.visible = isChosen;
    assign(aniBox, { x: GRID.cell / 2, y: GRID.cell / 2 });
  }
}
