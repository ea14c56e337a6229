import type { CopiedWord } from '../../core/rules/wordPlay/CopiedWord';
import { storage } from '../../core/storage';
import type { CopyModeViewUI } from '../copy/CopyModeViewUI';
import type { WordModeBaseView } from '../frame/WordModeBaseView';
import { Keyboard } from './Keyboard';
import { LetterList } from './LetterList';

/** What the player types on: the whole keyboard, or the letters of the word. */
const CHOICE = 'useKeyboardType';

type Screen = { _baseView: WordModeBaseView } & Pick<
  CopyModeViewUI,
  'keyBox' | 'keys' | 'letterBox' | 'wordKeyList' | 'wordsIdxTxt' | 'switchBtn'
>;

/** Two ways to type without a real keyboard. The player changes between them, and the device remembers it. */
export class Keyboards {
  private readonly whole: Keyboard;
  private readonly letters: LetterList;

  /** `typed` says whether the letter was the right one; `changed` makes room for the keyboard. */
  constructor(
    private readonly screen: Screen,
    typed: (letter: string) => boolean,
    private readonly changed: (isWhole: boolean) => void,
  ) {
    this.whole = new Keyboard(screen.keys, { typed });
    this.letters = new LetterList(screen.wordKeyList, screen.wordsIdxTxt, typed);
    screen.switchBtn.on('click', this.change, this);
    this.use(storage.getItem(CHOICE) !== '1');
  }

  /** What is left to type. */
  offer(word: CopiedWord) {
    this.whole.pointAt(word.isDone ? '' : word.expected);
    this.letters.show(word.part);
  }

  /** The letter came from a real keyboard. */
  press(letter: string) {
    this.whole.press(letter);
  }

  private change() {
    const isWhole = !this.screen.keyBox.visible;
    storage.setItem(CHOICE, isWhole ? '0' : '1');
    this.use(isWhole);
  }

  private use(isWhole: boolean) {
    const { _baseView: frame, keyBox, letterBox, switchBtn } = this.screen;
    keyBox.visible = isWhole;
    letterBox.visible = !isWhole;
    switchBtn.skin = `img/wordGame/img_key_switch${isWhole ? 1 : 2}.png`;
    frame.showImgPos(!isWhole);
    if (isWhole) frame.hideBookTag();
    else frame.showBookTag();
    this.changed(isWhole);
  }
}
