import type { GameNode } from '../../../engine/node';
import { SoundUtil } from '../../../sound/SoundUtil';
import { SentenceBoxItemUI } from './DetailVBoxUI';

/** The room beside the sound button. */
export const SPOKEN_WIDTH = 322;

/** Lines that are said when their button or they themselves are tapped: small children can't read them yet. */
export class SpokenRow extends SentenceBoxItemUI {
  constructor(voices: readonly string[], ...lines: GameNode[]) {
    super();
    for (const line of lines) this.vBox.addChild(line);
    // A single line stands beside the middle of the button.
    if (lines.length === 1) this.vBox.y = 7;
    this.soundImg.on('click', () => say(voices), this);
    this.vBox.on('click', () => this.soundImg.emit('click'), this);
  }
}

/** One voice after the other. */
function say([voice, ...others]: readonly string[]) {
  SoundUtil.playSound(voice, others.length ? () => say(others) : undefined);
}
