import { fitDialog } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { LevelType } from '../../../core/rules/levelType';
import { isModeOpen, isUnitClosed, passedModes, WordMode } from '../../../core/rules/wordMode';
import type { Image } from '../../../engine/image';
import { tapHere } from '../../../figures/tapHere';
import type { BookUnitRecord } from '../../../net/protocol/bookRecords';
import { MywordModeSelectUI } from './MywordModeSelectUI';

/** Asks how to train a unit. Each mode that is done has its star, and a hand leads to the next one. */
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
      const isOpen = isDone || isModeOpen(mode, done);
      const star = button.child<Image>('star');
      if (star) star.skin = `img/myword/${isOpen ? `star${isDone ? '' : '_g'}` : 'lock'}.png`;
      button.gray = !isOpen;
      button.on('click', () => (isOpen ? start(mode) : Tool.tip('请先解锁前置模式')), this);
    }
    this.callOn(done);
  }

  /** The result of the meanings leads on to the modes that aren't offered here. */
  private callOn(done: readonly WordMode[]) {
    if (!isUnitClosed(done, LevelType.Ordinary)) tapHere(this.meanBtn);
    else tapHere(done.includes(WordMode.Dictation) ? this.closeBtn : this.spellBtn);
  }
}
