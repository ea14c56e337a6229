import type { WordDetail } from '../../../core/wordRecords';
import type { DictionaryEntry } from '../../../net/protocol/dictionary';
import type { WordDetailViewUI } from '../WordDetailViewUI';
import { type ContentBox, makeBox } from './boxes';
import { loadOrder, saveOrder } from './boxOrder';

const BACKGROUNDS = 4;

/** The picture of a word, and below it all that is known of the word, in the player's order. */
export class ContentColumn {
  readonly order = loadOrder();
  /** False while boxes are still to come. */
  isComplete = false;

  private word?: WordDetail;
  private entry: DictionaryEntry = {};
  /** The boxes built for this word, by kind. */
  private readonly boxes = new Map<number, ContentBox>();
  /** The place in the order of the box that is being drawn. */
  private renderIdx = -1;
  private bgIdx = 1;
  /** The box that has yet to tell that it is drawn. */
  private awaited?: ContentBox;
  private unfolded?: { box: ContentBox; scrollY: number };

  constructor(
    private readonly ui: WordDetailViewUI,
    private readonly onComplete: () => void,
  ) {
    ui.backBtn.on('click', () => this.unfolded?.box.hideMore(), ui);
  }

  /** Empty but for the picture. */
  clear() {
    for (const box of this.boxes.values()) box.destroy();
    this.boxes.clear();
    this.awaited = undefined;
    this.isComplete = false;
    this.leaveMore();
  }

  show(word: WordDetail, entry: DictionaryEntry) {
    this.word = word;
    this.entry = entry;
    this.render();
  }

  /** The new order holds from now on, also for later words. */
  save() {
    saveOrder(this.order);
    this.takeOut();
    this.render();
  }

  private render() {
    this.renderIdx = -1;
    this.bgIdx = 1;
    this.awaited = undefined;
    this.isComplete = false;
    this.renderNext();
  }

  private follow(box: ContentBox) {
    box.drawn = () => box === this.awaited && this.renderNext();
    box.unfolds = () => this.unfold(box);
    box.folded = () => this.putBack();
  }

  /** Boxes of this word that are there already come back at once; a new one is waited for. */
  private renderNext() {
    const { order, boxes, ui, word } = this;
    if (!word) return;
    this.awaited = undefined;
    while (++this.renderIdx < order.length) {
      const { index: type, iconState } = order[this.renderIdx];
      if (!iconState) continue;
      const old = boxes.get(type);
      const box = old ?? makeBox(type, word, this.entry, this.bgIdx);
      if (!box) continue;
      old?.setBgIdx(this.bgIdx);
      ui.contentBox.addChild(box);
      this.bgIdx = (this.bgIdx % BACKGROUNDS) + 1;
      if (old) continue;
      boxes.set(type, box);
      this.follow(box);
      this.awaited = box;
      return;
    }
    this.isComplete = true;
    ui.detailPanel.scrollTo(0, 0);
    this.onComplete();
  }

  private unfold(box: ContentBox) {
    if (!this.isComplete) return;
    const { detailPanel, contentBox, backBtn, sortBtn, imgBg } = this.ui;
    this.unfolded = { box, scrollY: detailPanel.scrollY };
    backBtn.visible = true;
    sortBtn.visible = false;
    this.takeOut();
    imgBg.removeSelf();
    contentBox.addChild(box);
    box.showMore();
    detailPanel.scrollTo(0, 0);
  }

  private putBack() {
    const scrollY = this.unfolded?.scrollY;
    this.leaveMore();
    for (const { index, iconState } of this.order) {
      const box = iconState && this.boxes.get(index);
      if (box) this.ui.contentBox.addChild(box);
    }
    this.ui.detailPanel.scrollTo(0, scrollY);
  }

  private leaveMore() {
    const { backBtn, sortBtn, contentBox, imgBg } = this.ui;
    this.unfolded = undefined;
    backBtn.visible = false;
    sortBtn.visible = true;
    contentBox.addChild(imgBg, 0);
  }

  private takeOut() {
    for (const box of this.boxes.values()) box.removeSelf();
  }
}
