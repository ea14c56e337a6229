import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { wallClock } from '../../engine/time/clock';
import { fitDialog } from '../fit';
import { noticeText } from '../maintenance/notice';
import { followPanel } from './followPanel';
import { UpdateDialogUI } from './UpdateDialogUI';

export const NOTICE_TITLE = '系统维护公告';

/** News of the game: a picture (type 1) or a text. The notice of a maintenance counts down to its end. */
export class UpdateDialg extends UpdateDialogUI {
  constructor(type: number, data: string | { Content: string }, title = '近期更新说明') {
    super();
    this.name = 'UpdateDialg';
    fitDialog(this);
    this.titleTxt.text = title;
    this.pet.url = 'newspine/unlimit/pet/huli01.sk';
    this.pet.play('idle', { loop: true });
    this.closeBtn.on('click', this.close, this);
    this.textBox.visible = type !== 1;
    this.imgBox.visible = type === 1;
    if (typeof data === 'string') this.write(data);
    else this.imgBox.addChild(assign(new Image(), { skin: data.Content }));
    if (title === NOTICE_TITLE) wallClock.every(1000, this.countDown, this);
    followPanel(this);
  }

  /** A text that fits is written large, in the middle of the page. */
  private write(text: string) {
    const { desTxt, textBox, mainPanel } = this;
    assign(desTxt, { text, fontSize: 2 * 32, align: 'center' });
    if (textBox.height > mainPanel.height) assign(desTxt, { fontSize: 2 * 25, align: 'left' });
    textBox.y = Math.max(0, (mainPanel.height - textBox.height) / 2);
  }

  private countDown() {
    const text = noticeText();
    if (text) this.write(text);
    else this.close();
  }
}
