import { fitDialog } from '../../app/fit';
import { isForbidden, reasonOf } from '../../phone/recording/HZRecorder';
import { say } from '../../sound/say';
import { MicrophoneDialogUI } from './MicrophoneDialogUI';

/** There is no microphone, or the browser keeps it from the game. Children fetch somebody who can change that. */
export class MicrophoneDialog extends MicrophoneDialogUI {
  constructor(error: Error, goOn = '多点几次麦克风，就能学下一个词。') {
    super();
    this.name = 'MicrophoneDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.okBtn.on('click', this.close, this);
    this.reasonTxt.text = reasonOf(error);
    this.goOnTxt.text = `现在打不开也没关系：${goOn}`;
    if (!isForbidden(error)) {
      this.helpImg.skin = 'img/pronounce/plug.png';
      this.helpTxt.text = '接上带麦克风的耳机，或者换手机、平板来读吧！';
    }
    say(`sound/aside/langdu/${isForbidden(error) ? 'microphone' : 'plug'}.wav`, this);
  }
}
