import { stage } from './stage';

/** What handlers of the stage's `keydown`, `keypress` and `keyup` get. */
export interface KeyEvent {
  /** Of the key; for `keypress` of the character. */
  keyCode: number;
  /** With its case; empty for keys that write none. */
  char: string;
  /** Told again and again while the key is held. */
  repeat: boolean;
}

const ENTER = 13;

/** What the page, or a test, tells of the keyboard. */
export const keys = {
  /** `command`: held with another key it writes nothing. */
  press(key: KeyEvent, command = false) {
    stage.emit('keydown', key);
    if (command) return;
    if (key.char) stage.emit('keypress', { ...key, keyCode: key.char.charCodeAt(0) });
    else if (key.keyCode === ENTER) stage.emit('keypress', key);
  },

  release(key: KeyEvent) {
    stage.emit('keyup', key);
  },
};
