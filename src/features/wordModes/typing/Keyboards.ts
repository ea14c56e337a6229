import { storage } from '../../../core/storage';
import { assign } from '../../../engine/assign';
import { tappedOnce } from '../../../engine/pointer';
import { MONSTER, PET } from '../../../widgets/playing/fighters';
import type { Keys } from '../../../widgets/typing/hearKeys';
import { Keyboard } from '../../../widgets/typing/Keyboard';
import type { CopyModeViewUI } from '../copy/CopyModeViewUI';
import type { WordModeBaseView } from '../frame/WordModeBaseView';
import { LetterList, type Part } from './LetterList';

/** The key of the player's choice: the whole keyboard, or the letters of the word. */
const CHOICE = 'useKeyboardType';

type Screen = { _baseView: WordModeBaseView } & Pick<
  CopyModeViewUI,
  'keyBox' | 'keys' | 'letterBox' | 'wordKeyList' | 'wordsIdxTxt' | 'switchBtn'
>;

interface Typist extends Keys {
  /** The player has taken one of the word's letters. False when it doesn't belong here. */
  take(letter: string): boolean;
  /** Makes room for the whole keyboard, or takes it back. */
  arrange(isWhole: boolean): void;
}

/** Two ways to type without a real keyboard. The player changes between them, and the device remembers the choice. */
export class Keyboards {
  private readonly whole: Keyboard;
  private readonly letters: LetterList;

  constructor(
    private readonly screen: Screen,
    private readonly typist: Typist,
  ) {
    this.whole = new Keyboard(screen.keys, typist);
    this.letters = new LetterList(screen.wordKeyList, screen.wordsIdxTxt, (letter) => typist.take(letter));
    screen.switchBtn.on('click', this.change, this);
    this.use(this.isWhole);
  }

  get isWhole() {
    return storage.getItem(CHOICE) !== '1';
  }

  /** Another word than the last one is typed. */
  begin() {
    this.whole.setCapitals(false);
    this.letters.begin();
  }

  /** Offers the letters that are left to type; some exercises also point at the key that comes next. */
  offer(part: Part, next = '') {
    this.whole.pointAt(next);
    this.letters.show(part, next);
  }

  /** The letter came from a real keyboard. */
  press(letter: string) {
    this.whole.press(letter);
  }

  /** A tap that meets the button on its way in was none for it. */
  private change() {
    if (this.screen._baseView.isContentMoving) return;
    tappedOnce();
    storage.setItem(CHOICE, this.isWhole ? '1' : '0');
    this.use(this.isWhole);
  }

  private use(isWhole: boolean) {
    const { _baseView: frame, keyBox, letterBox, switchBtn } = this.screen;
    keyBox.visible = isWhole;
    letterBox.visible = !isWhole;
    switchBtn.skin = `img/wordGame/img_key_switch${isWhole ? 1 : 2}.png`;
    frame.showImgPos(!isWhole);
    const room = isWhole ? 'besideKeys' : 'alone';
    assign(frame.petBox, PET[room]);
    assign(frame.monsterAniBox, MONSTER[room]);
    if (isWhole) frame.hideBookTag();
    else frame.showBookTag();
    this.typist.arrange(isWhole);
  }
}
