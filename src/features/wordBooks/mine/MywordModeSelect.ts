import { fitDialog } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { isModeOpen, passedModes, WordMode, wordModes } from '../../../core/rules/wordMode';
import type { Image } from '../../../engine/image';
import type { Label } from '../../../engine/text/label';
import { tapHere } from '../../../figures/tapHere';
import type { BookUnitRecord } from '../../../net/protocol/bookRecords';
import { MywordModeSelectUI } from './MywordModeSelectUI';

/** One after the other they open dictation. */
const SPELLING = [WordMode.Copy, WordMode.Compose];

/** Asks how to train a unit. Each mode that is done has its star, and a hand leads to the next one. */
export class MywordModeSelect extends MywordModeSelectUI {
  /** The opener of this dialog starts the mode, and then closes it. */
  constructor({ GameModes = '' }: BookUnitRecord, start: (mode: WordMode) => void) {
    super();
    this.name = 'MywordModeSelect';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    // Without the study there is nothing to choose yet.
    const done = [WordMode.Study, ...passedModes(GameModes)];
    const isDone = ({ mode }: { mode: WordMode }) => done.includes(mode);
    const modes = [
      { button: this.studyBtn, mode: WordMode.Study },
      { button: this.meanBtn, mode: WordMode.Meaning },
      { button: this.spellBtn, mode: SPELLING.find((mode) => !done.includes(mode)) ?? WordMode.Dictation },
    ];
    for (const choice of modes) {
      const { button, mode } = choice;
      const isOpen = isDone(choice) || isModeOpen(mode, done);
      const [icon, star] = ['icon', 'star'].map((name) => button.child<Image>(name));
      const title = button.child<Label>('title');
      if (icon) icon.skin = `img/myword/mode${mode}.png`;
      if (title) title.text = wordModes[mode].name;
      if (star) star.skin = `img/myword/${isOpen ? `star${isDone(choice) ? '' : '_g'}` : 'lock'}.png`;
      button.gray = !isOpen;
      button.on('click', () => (isOpen ? start(mode) : Tool.tip('请先解锁前置模式')), this);
    }
    tapHere(modes.find((choice) => !isDone(choice))?.button ?? this.closeBtn);
  }
}
