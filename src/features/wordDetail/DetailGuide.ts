import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import type { GameNode } from '../../engine/node';
import type { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import { showGuide } from '../../widgets/guide/showGuide';
import type { WordDetailViewUI } from './WordDetailViewUI';

/** Leads new players through their first words: a finger on the next button, then the step about more. */
export class DetailGuide {
  /** It leads from word to word: nothing but the next button works. */
  isInGuide = false;
  private fingerSpn?: SkeletonBox;
  /** Ways aside, grey and dead. */
  private locked: GameNode[] = [];

  constructor(
    private readonly ui: WordDetailViewUI,
    private readonly otherTabs: () => GameNode[],
  ) {}

  /** Begins at the end of each word, as long as the step hasn't come. After it the finger holds nobody any more. */
  begin() {
    const { guideStep } = GameData;
    if (guideStep < GuideStep.MoreOfWord) this.lead();
    else if (guideStep === GuideStep.MoreOfWord && !this.ui.nextBtn.disabled) this.pointOn();
  }

  /** Points again, also after the step itself, while it is the last one. */
  again() {
    if (GameData.guideStep <= GuideStep.MoreOfWord) this.lead();
  }

  showFinger() {
    if (this.isInGuide && this.fingerSpn) this.fingerSpn.visible = true;
  }

  /** The next button was pressed: all other buttons work again, after the step about more. */
  goOn() {
    this.isInGuide = false;
    if (this.fingerSpn) this.fingerSpn.visible = false;
    this.lock([]);
    if (GameData.guideStep >= GuideStep.MoreOfWord) return;
    const { moreImg, preBtn, nextBtn } = this.ui;
    const guide = showGuide(moreImg, GuideStep.MoreOfWord, { mask: 3, beside: this.ui });
    if (!guide) return;
    this.lock([...this.otherTabs(), preBtn, nextBtn]);
    guide.closeHandler = () => this.lock([]);
  }

  private lead() {
    const { btnBox, preBtn, sortBtn, moreImg } = this.ui;
    // A page of its own has no next word to lead to.
    if (!btnBox.visible) return;
    this.isInGuide = true;
    this.lock([...this.otherTabs(), preBtn, sortBtn, moreImg]);
    this.pointOn();
  }

  private pointOn() {
    this.fingerSpn ??= tapHere(this.ui.nextBtn);
    this.fingerSpn.visible = true;
  }

  private lock(nodes: GameNode[]) {
    for (const node of this.locked) node.disabled = false;
    for (const node of nodes) node.disabled = true;
    this.locked = nodes;
  }
}
