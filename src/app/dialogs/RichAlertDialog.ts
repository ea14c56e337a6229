import { LEVEL } from '../../engine/stack';
import { CustomRichLabel, type Run } from '../../kit/CustomRichLabel';
import { fitDialog } from '../fit';
import { RichAlertDialogUI } from './RichAlertDialogUI';

/** Of the page that the lines stand on. */
const MIDDLE = 164;

/** A message whose lines are made of pieces in looks of their own. */
export class RichAlertDialog extends RichAlertDialogUI {
  constructor(lines: readonly (readonly Run[])[], title = '说明') {
    super();
    this.name = 'RichAlertDialog';
    this.level = LEVEL.alert;
    fitDialog(this);
    this.titleTxt.text = title;
    this.okBtn.on('click', this.close, this);
    const { msgBox } = this;
    for (const runs of lines) msgBox.addChild(new CustomRichLabel(runs, 'SimHei', 50, 0, 0.5));
    msgBox.y = MIDDLE - msgBox.height / 2;
  }
}
