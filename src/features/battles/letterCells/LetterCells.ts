import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { InsertTypeEnum, SpelledWord, type Written } from '../../../core/rules/spelling/SpelledWord';
import { type SpellingExercise, spellingRules } from '../../../core/rules/spelling/spellingRules';
import type { Merge } from '../../../engine/layout/description';
import type { GameNode } from '../../../engine/node';
import { page } from '../../../engine/page';
import { clock, wallClock } from '../../../engine/time/clock';
import { SoundUtil } from '../../../sound/SoundUtil';
import { isFirstTime, say } from '../../../sound/say';
import { afterHabit } from '../../../widgets/typing/enterHabit';
import { offerFullScreen } from '../../../widgets/typing/fullScreenKey';
import { hearKeys, type Keys, keyboard } from '../../../widgets/typing/hearKeys';
import { Keyboard } from '../../../widgets/typing/Keyboard';
import type { keyDrawer, letterRow, sideBox } from './cellParts';
import { KeyHint } from './KeyHint';
import { LetterRow } from './LetterRow';
import { Magnifier } from './Magnifier';

type View = GameNode &
  Merge<[ReturnType<typeof letterRow>, ReturnType<typeof keyDrawer>, ReturnType<typeof sideBox>]>;

/** The screen that asks for the words. */
interface Speller {
  /** An answer is on its way, or the game is over: keys mean nothing now. */
  readonly isHeld: boolean;
  /** A character was written. */
  written(led: Written): void;
  /** The player gives up, or asks to see once more what is wrong. */
  entered(): void;
  speak(): void;
  /** The keyboard on the screen comes or goes. */
  arrange(withKeys: boolean): void;
}

/** Letters that are written one by one are larger than those that are read. */
const LARGE = { withKeys: 1.25, alone: 1.55 };
/** Time to see what is wrong, and to put it right. */
const PATIENCE = 1500;
const CASE = 'sound/aside/quanpin/case.wav';

/** Lets the player spell words into a row of cells, with every keyboard that there is. */
export class LetterCells {
  word: SpelledWord;
  readonly row: LetterRow;
  private readonly rules;
  private readonly magnifier: Magnifier;
  private readonly keyboard: Keyboard;
  private readonly hint: KeyHint;
  private readonly showFullScreenKey;
  private enterOpensAt = 0;

  constructor(
    private readonly view: View,
    exercise: SpellingExercise,
    private readonly speller: Speller,
  ) {
    this.rules = spellingRules(exercise, GameData.environment);
    this.word = new SpelledWord('', this.rules);
    this.row = new LetterRow(view.charList);
    this.magnifier = new Magnifier(view, () => this.word.state === InsertTypeEnum.Normal);
    this.keyboard = this.listen();
    this.hint = new KeyHint(view, this.rules.showsAnswer);
    this.showFullScreenKey = offerFullScreen(view.f11);
    this.showKeys(this.needsScreenKeys);
  }

  private get needsScreenKeys() {
    return page.isTouched && !keyboard.isHeard;
  }

  /** Whether the player has anything to type with. */
  get hasKeys() {
    return this.view.keyBox.visible || !this.needsScreenKeys;
  }

  private listen() {
    const { view, rules, speller } = this;
    const keys: Keys = {
      typed: (character) => this.write(character),
      enter: () => this.enter(),
      erase: () => this.goBack(rules.keyErases),
      left: () => this.goBack(false),
      right: () => this.move(() => this.word.move(1)),
      control: () => speller.speak(),
    };
    hearKeys(view, keys);
    view.keys.on('down', () => SoundUtil.playLocalSound('sound/keyclick.wav'), view);
    view.charList.onCellTap = (index) => this.tap(index);
    view.showKey.on('click', () => this.showKeys(true), this);
    view.backKey.on('click', () => this.showKeys(false), this);
    return new Keyboard(view.keys, { ...keys, erase: () => this.goBack(rules.screenKeyErases) });
  }

  showKeys(areShown: boolean) {
    const { keyBox, showKey, backKey } = this.view;
    keyBox.visible = backKey.visible = areShown;
    this.showFullScreenKey(areShown);
    showKey.visible = !areShown;
    this.speller.arrange(areShown);
    this.row.largest = areShown ? LARGE.withKeys : LARGE.alone;
    if (this.word.cells.length) this.row.lay(this.word);
    this.hint.update(this.word);
  }

  ask(word: string) {
    if (this.word.isDone) this.enterOpensAt = afterHabit();
    this.magnifier.putAway();
    this.word = new SpelledWord(word, this.rules);
    this.row.lay(this.word);
    this.keyboard.setCapitals(false);
    this.pointAtKey();
  }

  /** Shows what was wrong. */
  look() {
    this.magnifier.putAway();
    this.word.look();
    this.update();
  }

  /** Shows the right word, with nothing more to type. */
  solve() {
    this.magnifier.putAway();
    this.word.look();
    this.word.isDone = true;
    this.update();
  }

  private update() {
    this.row.update();
    this.pointAtKey();
  }

  /** A player who copies a shown word, or puts capitals right, finds the keys on the keyboard of the screen. */
  private pointAtKey() {
    const { state, cells, cursor, isDone, wrongCase } = this.word;
    const isCopied = state === InsertTypeEnum.Look && !isDone;
    this.keyboard.pointAt(isCopied || cursor === wrongCase ? cells[cursor].right : '');
    this.hint.update(this.word);
  }

  private write(character: string) {
    const { word, speller } = this;
    if (speller.isHeld || word.isDone) return;
    const { cursor: place, wrongCase } = word;
    this.magnifier.putAway();
    const led = word.write(character);
    if (wrongCase < 0 && word.wrongCase >= 0) this.explainCase();
    this.row.write(place);
    if (led === 'repeat') this.enterOpensAt = afterHabit();
    if (led === 'refused' || (!led && word.isFull)) this.row.refuse();
    this.pointAtKey();
    clock.cancel(this.lookAgain, this.view);
    if (word.state === InsertTypeEnum.Repeat) clock.after(PATIENCE, this.lookAgain, this.view);
    speller.written(led);
  }

  private explainCase() {
    Tool.tip('拼对啦，只差大小写！');
    if (isFirstTime(CASE)) say(CASE, this.view);
  }

  /** A player who repeats a word and has it wrong sees it once more without asking. */
  private readonly lookAgain = () => {
    const { state, isFull } = this.word;
    if (state === InsertTypeEnum.Repeat && isFull) this.enter();
  };

  private enter() {
    const { speller, rules } = this;
    const now = wallClock.now();
    if (speller.isHeld || this.word.isDone || now < this.enterOpensAt) return;
    this.enterOpensAt = now + rules.enterPause;
    this.magnifier.putAway();
    speller.entered();
  }

  private goBack(erases: boolean) {
    this.move(() => (erases ? this.word.erase() : this.word.move(-1)));
  }

  private move(how: () => void) {
    if (this.speller.isHeld) return;
    how();
    this.update();
  }

  private tap(index: number) {
    const { word, magnifier, view } = this;
    if (!word.cells[index].typed && !keyboard.isHeard && !view.keyBox.visible) this.showKeys(true);
    if (this.speller.isHeld || !word.canGoTo(index)) return;
    if (magnifier.isPicking) {
      word.reveal(index);
      magnifier.use();
    } else word.cursor = index;
    this.update();
  }
}
