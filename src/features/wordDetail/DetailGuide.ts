import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import type { GameNode } from '../../engine/node';
import type { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import { showGuide } from '../../widgets/guide/showGuide';
import type { WordDetailViewUI } from './WordDetailViewUI';

/** Leads new players through their first words: a finger on the next button, then the step about more. */
export class DetailGuide {
  private fingerSpn?: SkeletonBox;
  /** While the guide leads, the ways aside are grey and dead. */
  private locked: GameNode[] = [];

  constructor(
    private readonly ui: WordDetailViewUI,
    private readonly otherTabs: () => GameNode[],
  ) {}

  get isInGuide() {
    return this.locked.length > 0;
  }

  /** Begins at the end of each word, as long as the step hasn't come. */
  begin() {
    if (GameData.guideStep < GuideStep.MoreOfWord) this.lead();
  }

  /** Points again, also after the step itself, while it is the last one. */
  again() {
    if (GameData.guideStep <= GuideStep.MoreOfWord) this.lead();
  }

  showFinger() {
    if (this.isInGuide && this.fingerSpn) this.fingerSpn.visible = true;
  }

  /** The next button was pressed: all other buttons work again. */
  goOn() {
    if (this.fingerSpn) this.fingerSpn.visible = false;
    this.lock([]);
    if (GameData.guideStep >= GuideStep.MoreOfWord) return;
    showGuide(this.ui.moreImg, GuideStep.MoreOfWord, { mask: 3, beside: this.ui });
  }

  private lead() {
    const { nextBtn, btnBox, preBtn, sortBtn, moreImg } = this.ui;
    // A page of its own has no next word to lead to.
    if (!btnBox.visible) return;
    this.lock([...this.otherTabs(), preBtn, sortBtn, moreImg]);
    this.fingerSpn ??= tapHere(nextBtn);
    this.fingerSpn.visible = true;
  }

  private lock(nodes: GameNode[]) {
    for (const node of this.locked) node.disabled = false;
    for (const node of nodes) node.disabled = true;
    this.locked = nodes;
  }
}
