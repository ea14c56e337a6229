import { fitDialog } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { assign } from '../../../engine/assign';
import { About } from './about';
import { FeedBackDialog } from './FeedBackDialog';
import { propose } from './propose';
import { WishDialogUI } from './WishDialogUI';

const TITLES = { [About.Feedback]: '反馈', [About.Service]: '联系客服', [About.Complaint]: '投诉举报' };
const HOW_TO_COMPLAIN =
  '02 为了给您营造安全、舒适的使用环境，若在使用过程中遭遇任何骚扰或不良行为，请立即向我们投诉举报，我们将竭诚为您处理。';
const LINES_Y = 162;

/** The ways to the people behind the game: their chat account, and a text to them. */
export class WishDialog extends WishDialogUI {
  constructor(private readonly about: About = About.Feedback) {
    super();
    this.name = 'WishDialog';
    fitDialog(this);
    this.initData();
    this.feedbackBtn.on('click', this.showFeedback, this);
    this.okBtn.on('click', this.onOkBtnClick, this);
    this.returnBtn.on('click', this.close, this);
  }

  private initData() {
    const { about } = this;
    this.titleTxt.text = TITLES[about];
    if (about === About.Complaint) this.rightDesTxt.text = HOW_TO_COMPLAIN;
    if (!this.kefuBox.visible) this.leaveTextAlone();
    // Either there is room to write right here, or a button leads to it.
    this.writeBox.visible = about === About.Feedback;
    this.wayBox.visible = !this.writeBox.visible;
    // Few lines or many, they stand in the middle above the postman.
    if (this.wayBox.visible) assign(this.rightDesTxt, { y: LINES_Y, anchorY: 0.5 });
  }

  /** The only way needs neither a number nor ground of its own. */
  private leaveTextAlone() {
    this.textGround.visible = false;
    this.rightDesTxt.text = this.rightDesTxt.text.replace(/^\d+ /, '');
  }

  showFeedback() {
    new FeedBackDialog(this.about).popup();
  }

  onOkBtnClick() {
    propose(this, this.okBtn, this.nameTxt.text, () => this.thank());
  }

  private thank() {
    Tool.tip('意见提交成功');
    this.close();
  }
}
