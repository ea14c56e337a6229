/*
 * Plays bingo on a board that grows with each stage. The word at the front of `calls` is the one
 * asked for. A right tap opens its cell, then either celebrates a full line or drops that word and
 * calls the next; a wrong tap costs a try, shows the right card and asks for the same word again.
 * `isLooking` locks the board from a tap until the next chance to answer, and the timed steps rely
 * on that lock.
 */
import type { CourseGame } from '../../../core/courseRecords';
import { commaList, soundsAlike } from '../../../core/rules/courseQuestions/lists';
import { assign } from '../../../engine/assign';
import { buildNode } from '../../../engine/layout/build';
import { randomInt, shuffle } from '../../../engine/random';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { ImgUtil } from '../../../figures/ImgUtil';
import { playersPet } from '../../../figures/playersPet';
import { fitText } from '../../../kit/runTime/fitText';
import { title } from '../../../kit/text';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { Voice } from '../frame/Voice';
import { type BingoCell, BingoGameUI, CELL, FOLDER } from './BingoGameUI';
import { bingoOf } from './lines';

/** Wrong taps in the whole game. */
const MISTAKES = 5;
/**
 * The side of the whole board, whatever the number of cells.
 */
const BOARD = 564;
const SMALLEST = 3;
const MONSTERS = { first: 101, last: 290 };
/** How wide a word may be on its card. */
const WIDEST = 138;
/** How long the player looks at the called word. */
const LOOKS = 1500;
/** How long the monster of a wrong card laughs. */
const PEEKS = 800;
const CELEBRATES = 3000;
/** The letters of a bingo stand in an arch. */
const BINGO = [
  { x: 72, y: 196, rotation: -12 },
  { x: 152, y: 168, rotation: -6 },
  { x: 240, y: 156, rotation: 0 },
  { x: 348, y: 168, rotation: 6 },
  { x: 456, y: 196, rotation: 12 },
];
/**
 * One for each letter, in the same order as the places in `BINGO`.
 */
const COLOURS = ['#e5483b', '#e8731c', '#3f9c24', '#1f6fc4', '#8f5bff'];

const effect = effectsOf('bingogame');

/** Words are called, and each that the player finds opens a cell. A line of open cells is a bingo. */
export class BingoGame extends miniGame(BingoGameUI) {
  private readonly caller = this.callerBox.addChild(playersPet(1.1));
  private readonly voice = new Voice(this);
  private detail!: Stage['Details'][number];
  /** The words in the order in which they are called. */
  private calls: string[] = [];
  /**
   * A word's place here is the index of its cell.
   */
  private words: string[] = [];
  private readonly opened = new Set<number>();
  private mistakes = 0;
  /**
   * Taps on cells are ignored while this is set.
   */
  private isLooking = false;

  constructor(lesson: CourseGame) {
    super('BingoGame', lesson);
    this.reSoundBtn.on('click', this.call, this);
    this.cellList.onCellTap = (index) => this.tap(this.cellList.cellAt(index));
    // Started last, when the button and the board already have their handlers.
    this.game.start();
  }

  /**
   * Cells along one side: 3 at level 1, 4 at level 2.
   */
  private get size() {
    return this.game.level - 1 + SMALLEST;
  }

  protected begin({ Details: [detail] }: Stage) {
    // Mistakes add up over the stages, so only the first one clears them.
    if (this.game.level === 1) this.mistakes = 0;
    this.showTries();
    this.detail = detail;
    this.words = shuffle(commaList(detail.Answer));
    this.calls = shuffle(this.words);
    this.opened.clear();
    this.bingoBox.visible = false;
    this.callBox.visible = false;
    this.layBoard();
    // Holds the board until `next` unlocks it, at level 1 only after the spoken introduction.
    this.isLooking = true;
    if (this.game.level === 1) say('sound/aside/games/listen.wav', this, () => this.next());
    else this.next();
  }

  private get line() {
    return bingoOf(this.opened, this.size);
  }

  protected get isWon() {
    return !!this.line;
  }

  private layBoard() {
    const first = randomInt(MONSTERS.first, MONSTERS.last);
    const { size } = this;
    // The cells keep their own size and the list is scaled to fit: a cell takes up 188 units with
    // 3 in a row, 141 with 4.
    assign(this.cellList, { repeatX: size, repeatY: size, scale: BOARD / (size * CELL) });
    this.cellList.show(this.words, (cell, word, i) => {
      cell.cardImg.skin = `${FOLDER}/card.png`;
      assign(cell.wordTxt, { text: word, visible: true });
      fitText(cell.wordTxt, WIDEST);
      // A bingo leaves its monsters turned by 720 degrees, so the rotation is set back too.
      assign(cell.monsterImg, { visible: false, rotation: 0 });
      ImgUtil.getMonsterImg(cell.monsterImg, first + i);
    });
  }

  private showTries() {
    this.remianTxt.text = `剩余机会：${MISTAKES - this.mistakes}`;
  }

  private next() {
    this.isLooking = false;
    this.callBox.visible = true;
    this.tell();
    this.call();
  }

  /** The called word can be read only once it was answered. */
  private tell(caption = '', word = '') {
    this.panelTxt.text = caption;
    this.calledTxt.text = word;
  }

  private call() {
    const [called] = this.calls;
    if (!called) return;
    // Letters are called by name only in this kind of question at level 1; otherwise their sound
    // is called.
    const isNamed = this.game.level === 1 && this.detail.Title === '听音选字母';
    this.voice.say(called, isNamed ? 'Letter' : 'Sound');
    tween(this.callBox, { scaleX: 1.15, scaleY: 1.15 }, 160, {
      done: () => tween(this.callBox, { scaleX: 1, scaleY: 1 }, 260, { ease: 'backOut' }),
    });
  }

  private tap(cell?: BingoCell) {
    if (!cell || this.isLooking || this.opened.has(cell.index)) return;
    this.isLooking = true;
    const [called] = this.calls;
    // A card whose word sounds like the called one counts as right too, so the opened word may
    // differ from the called word.
    const isRight = soundsAlike(this.detail.Option, this.words[cell.index], called);
    if (isRight) this.uncover(cell);
    else this.miss(cell, called);
  }

  private uncover(cell: BingoCell) {
    // Has to come before `line` is read below, or the cell that completes a line would not count.
    this.opened.add(cell.index);
    cell.cardImg.skin = `${FOLDER}/open.png`;
    cell.wordTxt.visible = false;
    assign(cell.monsterImg, { visible: true, scale: 0.2 });
    tween(cell.monsterImg, { scaleX: 1, scaleY: 1 }, 350, { ease: 'backOut' });
    burst(this, cell.monsterImg, 90);
    this.caller.cheer();
    this.tell('太棒了！', this.words[cell.index]);
    const { line } = this;
    this.voice.after(() => effect(line ? 'bingo-game-win' : 'correct-answer'));
    if (line) this.celebrate(line);
    else clock.after(LOOKS, this.callNext, this);
  }

  /**
   * Only a right answer drops the called word; after a miss it stays in front and is asked again.
   */
  private callNext() {
    this.calls.shift();
    this.next();
  }

  /** A monster laughs on the wrong card. Then the word is called again, and the right card waves. */
  private miss(cell: BingoCell, called: string) {
    // Comes before the effect, which it would otherwise silence as well.
    sounds.stopAll();
    effect('incorrect-answer');
    this.mistakes++;
    this.showTries();
    this.peek(cell);
    clock.after(PEEKS, () => this.showRight(called), this);
    // With these times the right card shows after 800 ms, and the board opens again after 2300 ms.
    clock.after(PEEKS + LOOKS, () => this.tryAgain(), this);
  }

  private tryAgain() {
    // Checked only now, so that the right answer is still shown after the last mistake. The board
    // stays locked when the game ends.
    if (this.mistakes === MISTAKES) return this.game.end();
    this.isLooking = false;
    this.tell();
  }

  private peek(cell: BingoCell) {
    const { monsterImg, wordTxt } = cell;
    wordTxt.visible = false;
    assign(monsterImg, { visible: true, scale: 0.2 });
    tween(monsterImg, { scaleX: 1.15, scaleY: 1.15 }, 300, { ease: 'backOut' });
    cell.rotation = 14;
    const hide = () => {
      monsterImg.visible = false;
      wordTxt.visible = true;
    };
    // Takes as long as the wait before `showRight`, so the word is back on its card by about the
    // time the answer appears.
    tween(cell, { rotation: 0 }, PEEKS, { ease: 'elasticOut', done: hide });
  }

  private showRight(called: string) {
    this.tell('正确答案：', called);
    this.call();
    const closed = this.cellList.shownCells.filter(({ index }) => !this.opened.has(index));
    // The word's own card may have been opened for a word that sounds like it.
    const right =
      closed.find(({ index }) => this.words[index] === called) ??
      closed.find(({ index }) => soundsAlike(this.detail.Option, this.words[index], called));
    // With no closed card left for this word, the caption alone gives the answer.
    if (!right) return;
    right.toTop();
    burst(this, right, 90);
    const rest = () => tween(right, { scaleX: 1, scaleY: 1 }, 200);
    // Swelling takes 1200 ms and shrinking 200, which ends just before the player may tap again.
    tween(right, { scaleX: 1.3, scaleY: 1.3 }, LOOKS - 300, { ease: 'elasticOut', done: rest });
  }

  /** The monsters of the line dance, and its letters fly together above the caller. */
  private celebrate(line: number[]) {
    const cells = line.flatMap((index) => this.cellList.cellAt(index) ?? []);
    for (const cell of cells) {
      tween(cell.monsterImg, { rotation: 720 }, 1200, { ease: 'backOut' });
      tween(cell, { scaleX: 1.1, scaleY: 1.1 }, 600, { ease: 'backOut' });
    }
    this.callBox.visible = false;
    // A new stage only hides the box, so letters of an earlier bingo are still in it.
    this.bingoBox.destroyChildren();
    this.bingoBox.visible = true;
    for (const [i, letter] of [...'BINGO'].entries()) {
      // Spreads five letters over the line: three cells give 0, 1, 1, 2, 2, and four give 0, 1, 2,
      // 2, 3.
      const cell = cells[Math.round((i * (cells.length - 1)) / 4)];
      const shown = buildNode(title({ text: letter, size: 110, edge: COLOURS[i] }), this.name);
      // Read before the scale is set to 0, since the letter has to grow back to the size it was
      // built with.
      const { scaleX } = shown;
      this.bingoBox.addChild(assign(shown, { ...cell.pointIn(this, CELL / 2, CELL / 2), scale: 0 }));
      const end = { ...BINGO[i], scaleX, scaleY: scaleX };
      tween(shown, end, 700, { ease: 'backOut', delay: 100 * i });
    }
    // The last letter sets off after 400 ms and lands at 1100, well before the star flies.
    clock.after(CELEBRATES, () => this.game.flyStar({ x: 900, y: 386 }), this);
  }
}
