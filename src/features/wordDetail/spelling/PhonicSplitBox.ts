/*
 * Fills a card with letters and their symbol, or a dash without one, and sizes it to them. A tap
 * lights it, tells the owner, then plays a voice named from this sound and the next.
 */
import { stage } from '../../../engine/stage';
import { lightUp } from '../../../kit/runTime/lightUp';
import { SoundUtil } from '../../../sound/SoundUtil';
import { phoneticVoice } from '../../../sound/voicePaths';
import { type LetterSound, PLAIN } from './spelling';
import { PhonicSplitBoxUI } from './tiles';
import { letterSoundName, SILENT } from './voices';

const [NARROW, WIDE] = [54, 82];
const MARGIN = 14;

/** Letters with the sound that they make. */
export class PhonicSplitBox extends PhonicSplitBoxUI {
  constructor(
    private readonly sound: LetterSound,
    private readonly next: LetterSound | undefined,
    private readonly tapped: () => void,
  ) {
    super();
    const { letterTxt, symboltxt } = this;
    letterTxt.text = sound.letter;
    letterTxt.color = sound.colorData?.color ?? PLAIN;
    symboltxt.text = sound.symbol ? `/${sound.symbol}/` : '—';
    this.fit();
    stage.on('fonts', this.fit, this);
    this.on('click', this.say, this);
  }

  private fit() {
    const { letterTxt, symboltxt, bg } = this;
    const widest = Math.max(letterTxt.width, symboltxt.width) / 2 + MARGIN;
    // Half the wider text plus 14 decides: a text 60 wide gives 44, so 54; 100 gives 64, so 82;
    // 160 gives 94 and stays.
    this.width = bg.width = widest > NARROW ? Math.max(WIDE, widest) : NARROW;
    letterTxt.x = symboltxt.x = this.width / 2;
  }

  private say() {
    lightUp(this);
    this.tapped();
    const name = letterSoundName(this.sound, this.next);
    // A silent letter still lights up and calls `tapped`, but plays nothing.
    if (name !== SILENT) SoundUtil.playSound(phoneticVoice(name));
  }
}
