import { fitDialog } from '../../app/fit';
import { say } from '../../sound/say';
import { MicrophoneDialogUI } from './MicrophoneDialogUI';

/** The browser keeps the microphone from the game. Children fetch somebody who can change that. */
export class MicrophoneDialog extends MicrophoneDialogUI {
  constructor() {
    super();
    this.name = 'MicrophoneDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.okBtn.on('click', this.close, this);
    say('sound/aside/langdu/microphone.wav', this);
  }
}
