import { keepFit } from '../../../app/fit';
import { ReviewRuleViewUI } from './ReviewPreviewViewUI';

/** How the pauses between two reviews grow, in one picture. */
export class ReviewRuleView extends ReviewRuleViewUI {
  constructor() {
    super();
    this.name = 'ReviewRuleView';
    this.closeBtn.on('click', this.close, this);
    keepFit(this);
  }
}
