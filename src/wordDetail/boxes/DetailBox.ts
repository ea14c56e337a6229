import type { GameNode } from '../../engine/node';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { TestDis } from '../../net/TestDis';
import { DetailVBoxUI } from '../../ui/common/DetailVBoxUI';

const FOOT = 16;
const FOOT_WITH_MORE = 40;
/** Boxes are built one after the other, so that none of them holds the game up. */
const DRAWN_AFTER = 30;
const FOLDED_AFTER = 50;

interface Kind {
  /** One of `SortType`. */
  type: number;
  title: string;
}

/** A card of the word page: its first rows, or all of them when it is unfolded. */
export abstract class DetailBox<Data> extends DetailVBoxUI {
  constructor(
    private readonly kind: Kind,
    readonly data: Data,
    private bgIdx: number,
  ) {
    super();
    this.titleTxt.text = kind.title;
    this.setBgIdx(bgIdx);
    this.moreIcon.on('click', this.onMoreClick, this);
    this.fill(false);
    stage.on('fonts', this.fit, this);
    clock.after(DRAWN_AFTER, this.tellDrawn, this);
  }

  protected abstract rows(all: boolean): GameNode[];

  /** Whether unfolding it can show more. */
  protected get hasMore() {
    return false;
  }

  setBgIdx(bgIdx: number) {
    this.bgIdx = bgIdx;
    this.bg.skin = `img/wordExport/bg${bgIdx}.png`;
  }

  showMore() {
    this.fill(true);
  }

  /** Folds up. Unless told otherwise it also leaves the page, which puts it back in its place. */
  hideMore(notify = true) {
    this.fill(false);
    if (notify) clock.after(FOLDED_AFTER, this.tellFolded, this);
  }

  private fill(all: boolean) {
    const { vBox, moreIcon } = this;
    vBox.destroyChildren();
    for (const row of this.rows(all)) vBox.addChild(row);
    moreIcon.visible = !all && this.hasMore;
    this.fit();
  }

  private fit() {
    const { vBox, bg, moreIcon } = this;
    const height = vBox.y + vBox.height + (moreIcon.visible ? FOOT_WITH_MORE : FOOT);
    this.height = bg.height = height;
    moreIcon.y = height - 6;
  }

  private onMoreClick() {
    const { data, kind, bgIdx } = this;
    TestDis.Emit('DetailBoxMoreClick', { data, boxIdx: kind.type, bgIdx });
  }

  private tellDrawn() {
    TestDis.Emit('DetailBoxRenderComplete', this.kind.type);
  }

  private tellFolded() {
    this.removeSelf();
    TestDis.Emit('DetailBoxHideMore', this.kind.type);
  }
}
