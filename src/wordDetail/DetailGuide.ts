import { GameData } from '../core/GameData';
import { GuideStep } from '../core/guideStep';
import type { SkeletonBox } from '../figures/SkeletonBox';
import { tapHere } from '../figures/tapHere';
import { showGuide } from '../widgets/guide/showGuide';
import type { WordDetailViewUI } from './WordDetailViewUI';

/** Leads new players through their first words: a finger on the next button, then the step about more. */
export class DetailGuide {
  /** While it leads, only its own button works. */
  isInGuide = false;
  private fingerSpn?: SkeletonBox;

  constructor(private readonly ui: WordDetailViewUI) {}

  /** At the end of each word, as long as the step hasn't come. */
  begin() {
    if (GameData.guideStep < GuideStep.MoreOfWord) this.lead();
  }

  /** Also after the step itself, while it is the last one. */
  again() {
    if (GameData.guideStep <= GuideStep.MoreOfWord) this.lead();
  }

  showFinger() {
    if (this.isInGuide && this.fingerSpn) this.fingerSpn.visible = true;
  }

  /** The next button was pressed. */
  goOn() {
    if (this.fingerSpn) this.fingerSpn.visible = false;
    if (GameData.guideStep >= GuideStep.MoreOfWord) return;
    showGuide(this.ui.moreImg, GuideStep.MoreOfWord, { mask: 3, beside: this.ui });
    this.isInGuide = false;
  }

  private lead() {
    const { nextBtn, btnBox } = this.ui;
    // A page of its own has no next word to lead to.
    if (!btnBox.visible) return;
    this.isInGuide = true;
    this.fingerSpn ??= tapHere(nextBtn);
    this.fingerSpn.visible = true;
  }
}
