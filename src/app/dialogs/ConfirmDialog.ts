import type { Asked, Question } from '../../core/tables/questions';
import { tapHere } from '../../figures/tapHere';
import { writeMessage } from '../../kit/message';
import { COLOR } from '../../kit/style';
import { sayQuestion } from '../../sound/sayQuestion';
import { fitDialog } from '../fit';
import { ConfirmDialogUI } from './ConfirmDialogUI';

type Action = (() => void) | null;

/**
 * A question with two buttons. Children go by the places and colours: on the right, in green, is what goes on or does no
 * harm; on the left, in blue, what refuses or gives something up.
 */
export class ConfirmDialog extends ConfirmDialogUI {
  private readonly question: Question | 'any';

  constructor(
    asked: Asked,
    private readonly callbackFun?: Action,
    private readonly target?: object | null,
    private readonly callbackFun2?: Action,
    /** Of the cancel button. */
    btnName1?: string | null,
    /** Of the OK button. */
    btnName2?: string | null,
    showfinger = false,
    private readonly autoClose = true,
    showClose = false,
  ) {
    super();
    this.name = 'ConfirmDialog';
    fitDialog(this);
    const [question, text] = typeof asked === 'string' ? (['any', asked] as const) : asked;
    this.question = question;
    writeMessage(this.msgTxt, text);
    if (btnName1) this.cancelTxt.text = btnName1;
    if (btnName2) this.okTxt.text = btnName2;
    this.closeBtn.visible = showClose;
    if (showfinger) tapHere(this.okBtn);
    this.okBtn.on('click', this.answer, this, this.callbackFun);
    this.cancelBtn.on('click', this.answer, this, this.callbackFun2);
    this.closeBtn.on('click', this.close, this);
  }

  setType(title: string, kind: 'normal' | 'warn' = 'normal') {
    this.titleTxt.text = title;
    if (kind !== 'warn') return;
    this.titleImg.skin = 'img/dialog/title_warn.png';
    this.titleTxt.strokeColor = '#a3172a';
    this.msgTxt.color = COLOR.warn;
  }

  override popup() {
    super.popup();
    sayQuestion(this.question, this);
  }

  private answer(action?: Action) {
    if (this.isClose) return;
    action?.call(this.target);
    if (this.autoClose) this.close();
  }
}
