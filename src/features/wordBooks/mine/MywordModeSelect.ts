import { fitDialog } from '../../../app/fit';
import { passedModes, WordMode } from '../../../core/rules/wordMode';
import type { Image } from '../../../engine/image';
import type { BookUnitRecord } from '../../../net/protocol/bookRecords';
import { MywordModeSelectUI } from './MywordModeSelectUI';

/** Asks how to train a unit. Each mode that is done has its star. */
export class MywordModeSelect extends MywordModeSelectUI {
  /** The opener of this dialog starts the mode, and then closes it. */
  constructor({ GameModes = '' }: BookUnitRecord, start: (mode: WordMode) => void) {
    super();
    this.name = 'MywordModeSelect';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    const done = passedModes(GameModes);
    const modes = [
      { button: this.studyBtn, mode: WordMode.Study },
      { button: this.meanBtn, mode: WordMode.Meaning },
      { button: this.spellBtn, mode: WordMode.Dictation },
    ];
    for (const { button, mode } of modes) {
      const isDone = mode === WordMode.Study || done.includes(mode);
      const star = button.child<Image>('star');
      if (star) star.skin = `img/myword/star${isDone ? '' : '_g'}.png`;
      button.on('click', () => start(mode), this);
    }
  }
}
