import { fitDialog } from '../../app/fit';
import { isForbidden, reasonOf } from '../../phone/recording/HZRecorder';
import { say } from '../../sound/say';
import { MicrophoneDialogUI } from './MicrophoneDialogUI';

/** There is no microphone, or the browser keeps it from the game. Children fetch somebody who can change that. */
export class MicrophoneDialog extends MicrophoneDialogUI {
  constructor(error: Error) {
    super();
    this.name = 'MicrophoneDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.okBtn.on('click', this.close, this);
    this.reasonTxt.text = reasonOf(error);
    if (!isForbidden(error)) {
      this.helpImg.skin = 'img/pronounce/plug.png';
      this.helpTxt.text = '接上带麦克风的耳机，或者换手机、平板来读吧！';
    }
    say(`sound/aside/langdu/${isForbidden(error) ? 'microphone' : 'plug'}.wav`, this);
  }
}
