/*
 * Shows an on/off choice on a button and keeps it in storage, which is read anew each time, so no
 * field can differ from it.
 */
import { storage } from '../../core/storage';
import { viewLayout } from '../../engine/layout/layout';
import { switchButton } from '../../kit/buttons';
import { box } from '../../kit/panels';

const KEY = 'playLetter';

/** Whether a word is also spelled after it was said. */
export class SpellingSwitch extends viewLayout(
  box(
    { x: 207, y: 346 },
    switchButton({ var: 'switchBtn', textVar: 'switchTxt', text: '', height: 56, size: 24 }),
  ),
) {
  constructor() {
    super();
    this.switchBtn.on('click', this.turn, this);
    this.write();
  }

  get isOn() {
    // Anything but '0' counts as on, also when nothing has been stored yet.
    return storage.getItem(KEY) !== '0';
  }

  private turn() {
    storage.setItem(KEY, this.isOn ? '0' : '1');
    this.write();
  }

  private write() {
    this.switchTxt.text = `字母拼读：${this.isOn ? '开' : '关'}`;
  }
}
