import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { DetailVBoxUI } from './DetailVBoxUI';

const FOOT = 16;
const FOOT_WITH_MORE = 40;
/** Boxes are built one after the other, so that none of them holds the game up. */
const DRAWN_AFTER = 30;
const FOLDED_AFTER = 50;

/** A card of the word page: its first few items, or all of them when it is unfolded. */
export abstract class DetailBox<Item> extends DetailVBoxUI {
  /** The maker of the box is told when it stands there, when it is to unfold, and when it has folded up again. */
  drawn = () => {};
  unfolds = () => {};
  folded = () => {};

  constructor(
    title: string,
    private readonly items: readonly Item[],
    bgIdx: number,
    private readonly few = 3,
  ) {
    super();
    this.titleTxt.text = title;
    this.setBgIdx(bgIdx);
    this.moreIcon.on('click', () => this.unfolds(), this);
    this.fill(false);
    stage.on('fonts', this.fit, this);
    clock.after(DRAWN_AFTER, this.tellDrawn, this);
  }

  protected abstract row(item: Item): GameNode;

  setBgIdx(bgIdx: number) {
    this.bg.skin = `img/wordExport/bg${bgIdx}.png`;
  }

  showMore() {
    this.fill(true);
  }

  /** Folds the box up. Unless told otherwise it also leaves the page, which puts it back in its place. */
  hideMore(notify = true) {
    this.fill(false);
    if (notify) clock.after(FOLDED_AFTER, this.tellFolded, this);
  }

  private fill(all: boolean) {
    const { vBox, moreIcon, items, few } = this;
    const shown = all ? items : items.slice(0, few);
    vBox.destroyChildren();
    for (const item of shown) vBox.addChild(this.row(item));
    moreIcon.visible = shown.length < items.length;
    this.fit();
  }

  private fit() {
    const { vBox, bg, moreIcon } = this;
    const height = vBox.y + vBox.height + (moreIcon.visible ? FOOT_WITH_MORE : FOOT);
    this.height = bg.height = height;
    moreIcon.y = height - 6;
  }

  private tellDrawn() {
    this.drawn();
  }

  private tellFolded() {
    this.removeSelf();
    this.folded();
  }
}
