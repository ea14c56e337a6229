/*
 * Collects a written message and hands it to propose along with the dialog and its button. The
 * same form serves for feedback and complaints; the about argument picks the wording.
 */
import { fitDialog } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { About } from './about';
import { FeedBackDialogUI } from './FeedBackDialogUI';
import { propose } from './propose';

/** Takes a suggestion, or a complaint. */
export class FeedBackDialog extends FeedBackDialogUI {
  constructor(about: About = About.Feedback) {
    super();
    this.name = 'FeedBackDialog';
    fitDialog(this);
    // Feedback needs no branch, because its title and prompt are already in the layout.
    if (about === About.Complaint) {
      this.titleTxt.text = '投诉举报';
      this.nameTxt.prompt = '请在此详细描述您想要投诉的内容';
    }
    this.okBtn.on('click', this.onOkBtnClick, this);
    this.returnBtn.on('click', this.close, this);
  }

  onOkBtnClick() {
    if (this.nameTxt.text) propose(this, this.okBtn, this.nameTxt.text, () => this.thank());
    else Tool.tip('请输入您想要提交的内容');
  }

  /**
   * Passed to propose as the callback, so the form and its text stay until propose calls it.
   */
  private thank() {
    Tool.tip('提交成功');
    this.close();
  }
}
