import { fitDialog } from '../../../app/fit';
import { layout } from '../../../engine/layout/layout';
import { dialogPanel, picture } from '../../../kit/panels';
import { label } from '../../../kit/text';

/** The picture of a code, as the server writes it. */
export const codePicture = (code: string) => `data:image/png;base64,${code}`;

class QrCodeDialogUI extends layout(
  dialogPanel(
    { title: '历史文件', titleVar: 'nameTxt', width: 440, height: 440, foot: 84 },
    picture('', { var: 'qcodeImg', x: 110, y: 94, width: 220, height: 220 }),
    label({ var: 'desTxt', text: '扫码获取pdf文件', x: 220, y: 380, anchorX: 0.5, anchorY: 0.5 }),
  ),
) {}

/** A code that leads to a file, for another device to read. */
export class QrCodeDialog extends QrCodeDialogUI {
  constructor(code: string, title: string, text: string) {
    super();
    this.name = 'QrCodeDialog';
    fitDialog(this);
    this.qcodeImg.skin = codePicture(code);
    this.nameTxt.text = title;
    this.desTxt.text = text;
    this.closeBtn.on('click', this.close, this);
  }
}
