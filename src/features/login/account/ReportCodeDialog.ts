import { fitDialog } from '../../../app/fit';
import { ReportCodeDialogUI } from './ReportCodeDialogUI';

/** The code by which a parent subscribes to the weekly study report. */
export class ReportCodeDialog extends ReportCodeDialogUI {
  /** `code` is a PNG picture as base64 text. */
  constructor(code: string) {
    super();
    this.name = 'ReportCodeDialog';
    fitDialog(this);
    this.reportCode.skin = `data:image/png;base64,${code}`;
    this.closeBtn.on('click', this.close, this);
  }
}
