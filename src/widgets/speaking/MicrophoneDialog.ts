import { fitDialog } from '../../app/fit';
import { isForbidden } from '../../phone/recording/HZRecorder';
import { UNSAFE_PAGE } from '../../phone/recording/microphone';
import { say } from '../../sound/say';
import { MicrophoneDialogUI } from './MicrophoneDialogUI';

/** What helps: a picture, a line for parents, and what the child hears. */
const HELP = {
  allow: { picture: 'allow', text: '点网址旁边的小图标，打开麦克风！', voice: 'microphone' },
  plugIn: { picture: 'plug', text: '接上带麦克风的耳机，或者换手机、平板来读吧！', voice: 'plug' },
  moveOn: { picture: 'computer', voice: 'address', text: '想朗读，请爸爸妈妈在装了游戏的电脑上打开它。' },
};

function helpFor(error: Pick<Error, 'name'>) {
  if (error.name === UNSAFE_PAGE) return HELP.moveOn;
  return isForbidden(error) ? HELP.allow : HELP.plugIn;
}

/** There is no microphone, or the browser keeps it from the game. Children fetch somebody who can change that. */
export class MicrophoneDialog extends MicrophoneDialogUI {
  constructor(error: Pick<Error, 'name'>, goOn = '点一点麦克风，就能学下一个词。') {
    super();
    this.name = 'MicrophoneDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.okBtn.on('click', this.close, this);
    const { picture, text, voice } = helpFor(error);
    this.goOnTxt.text = `现在打不开也没关系：${goOn}`;
    this.helpImg.skin = `img/pronounce/${picture}.png`;
    this.helpTxt.text = text;
    say(`sound/aside/langdu/${voice}.wav`, this);
  }
}
