import { fitScreen } from '../../app/fit';
import { stage } from '../../engine/stage';
import { ReviewRuleViewUI } from './ReviewPreviewViewUI';

/** How the pauses between two reviews grow, in one picture. */
export class ReviewRuleView extends ReviewRuleViewUI {
  constructor() {
    super();
    this.name = 'ReviewRuleView';
    this.closeBtn.on('click', this.close, this);
    stage.on('resize', this.onResize, this);
    this.onResize();
  }

  private onResize() {
    fitScreen(this);
  }
}
