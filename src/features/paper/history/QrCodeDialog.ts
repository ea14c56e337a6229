import { fitDialog } from '../../../app/fit';
import { layout } from '../../../engine/layout/layout';
import { codeCard } from '../../../kit/codeCard';
import { dialogPanel } from '../../../kit/panels';
import { label } from '../../../kit/text';

/** The picture of a code, as the server writes it. */
export const codePicture = (code: string) => `data:image/png;base64,${code}`;

class QrCodeDialogUI extends layout(
  dialogPanel(
    { title: '历史文件', titleVar: 'nameTxt', width: 460, height: 490, foot: 32 },
    codeCard({ name: 'qcodeImg' }, { x: 84, y: 84, size: 260 }),
    label({ var: 'desTxt', text: '扫码获取pdf文件', x: 230, y: 396, anchorX: 0.5, size: 28, bold: true }),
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
