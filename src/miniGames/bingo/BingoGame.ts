/*
 * Runs a bingo board whose cells carry the words of one stage in a shuffled order, while the same
 * words are called in another. A tap goes to uncover or miss, and both lead back to next after a
 * pause, until a line is complete or the mistakes are used up. isLooking locks the board from a
 * tap until next, so a word gets one answer at a time. Wrong taps add up over the stages, while
 * the board and its open cells start afresh in each.
 */
import type { CourseGame } from '../../core/courseRecords';
import { assign } from '../../engine/assign';
import { buildNode } from '../../engine/layout/build';
import { randomInt, shuffle } from '../../engine/random';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { EffectUtil } from '../../figures/EffectUtil';
import { ImgUtil } from '../../figures/ImgUtil';
import { playersPet } from '../../figures/playersPet';
import { title } from '../../kit/text';
import { burst } from '../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { commaList, soundsAlike } from '../record/lists';
import { itemSound } from '../record/media';
import { type BingoCell, BingoGameUI, CELL, FOLDER } from './BingoGameUI';
import { bingoOf } from './lines';

/** Wrong taps in the whole game. */
const MISTAKES = 5;
const BOARD = 564;
const SMALLEST = 3;
/**
 * Bounds for the number of the first cell's monster. The other cells count on from it, so a board
 * can show numbers beyond last.
 */
const MONSTERS = { first: 101, last: 290 };
/** So long the player looks at what was called. */
const LOOKS = 1500;
const CELEBRATES = 3000;
const COLOURS = ['#e5483b', '#e8731c', '#3f9c24', '#1f6fc4', '#8f5bff'];

const effect = effectsOf('bingogame');

/** Words are called, and each that the player finds opens a cell. A line of open cells is a bingo. */
export class BingoGame extends miniGame(BingoGameUI) {
  private readonly caller = this.callerBox.addChild(playersPet(1.1));
  private detail!: Stage['Details'][number];
  /** In the order in which they are called. */
  private calls: string[] = [];
  /**
   * In the order of the cells: a cell's index is also the index of its word. It must keep its
   * length while calls shrinks.
   */
  private words: string[] = [];
  /**
   * Indexes of the cells found so far, which bingoOf searches for a line.
   */
  private readonly opened = new Set<number>();
  private mistakes = 0;
  private isLooking = false;

  constructor(lesson: CourseGame) {
    super('BingoGame', lesson);
    this.reSoundBtn.on('click', this.call, this);
    this.cellList.onCellTap = (index) => this.tap(this.cellList.cellAt(index));
    this.game.start();
  }

  private get size() {
    // Level 1 plays on 3 by 3 cells, level 2 on 4 by 4.
    return this.game.level - 1 + SMALLEST;
  }

  protected begin({ Details: [detail] }: Stage) {
    if (this.game.level === 1) this.mistakes = 0;
    this.showTries();
    this.detail = detail;
    this.words = shuffle(commaList(detail.Answer));
    // uncover takes words off the front of calls, so this relies on shuffle giving an array apart
    // from words.
    this.calls = shuffle(this.words);
    this.opened.clear();
    this.bingoBox.visible = false;
    this.layBoard();
    this.next();
  }

  private layBoard() {
    const first = randomInt(MONSTERS.first, MONSTERS.last);
    const { size } = this;
    // The scale makes up for the number of cells: size * CELL * scale comes to 564 at each level.
    assign(this.cellList, { repeatX: size, repeatY: size, scale: BOARD / (size * CELL) });
    this.cellList.show(this.words, (cell, word, i) => {
      // Takes back what uncover and celebrate did to a cell, in case it is shown again.
      cell.cardImg.skin = `${FOLDER}/card.png`;
      assign(cell.wordTxt, { text: word, visible: true });
      assign(cell.monsterImg, { visible: false, rotation: 0 });
      ImgUtil.getMonsterImg(cell.monsterImg, first + i);
    });
  }

  private showTries() {
    this.remianTxt.text = `剩余机会：${MISTAKES - this.mistakes}`;
  }

  private next() {
    this.isLooking = false;
    this.calledTxt.text = '';
    this.call();
  }

  private call() {
    // The word stays in the list, so the button can repeat it, and after a miss it is called once
    // more.
    const [called] = this.calls;
    if (!called) return;
    const voice = this.game.level === 1 && this.detail.Title === '听音选字母' ? 'Letter' : 'Sound';
    sounds.play(itemSound(called, voice));
    tween(this.callBox, { scaleX: 1.15, scaleY: 1.15 }, 160, {
      done: () => tween(this.callBox, { scaleX: 1, scaleY: 1 }, 260, { ease: 'backOut' }),
    });
  }

  private tap(cell?: BingoCell) {
    if (!cell || this.isLooking || this.opened.has(cell.index)) return;
    this.isLooking = true;
    const [called] = this.calls;
    const isRight = soundsAlike(this.detail.Option, this.words[cell.index], called);
    if (isRight) this.uncover(cell);
    else this.miss(cell, called);
  }

  private uncover(cell: BingoCell) {
    effect('correct-answer');
    // Now the word is done, and next will call the one behind it.
    this.calls.shift();
    this.opened.add(cell.index);
    cell.cardImg.skin = `${FOLDER}/open.png`;
    cell.wordTxt.visible = false;
    assign(cell.monsterImg, { visible: true, scale: 0.2 });
    tween(cell.monsterImg, { scaleX: 1, scaleY: 1 }, 350, { ease: 'backOut' });
    burst(this, cell.monsterImg, 90);
    this.caller.cheer();
    this.calledTxt.text = this.words[cell.index];
    const line = bingoOf(this.opened, this.size);
    if (line) this.celebrate(line);
    else clock.after(LOOKS, this.next, this);
  }

  /** The word is shown, and called again. */
  private miss(cell: BingoCell, called: string) {
    effect('incorrect-answer');
    EffectUtil.shake(cell, true);
    this.mistakes++;
    this.showTries();
    // The fifth miss ends the game before next is planned, so the board stays locked.
    if (this.mistakes === MISTAKES) return this.game.end();
    this.calledTxt.text = called;
    clock.after(LOOKS, this.next, this);
  }

  /** The letters drop onto the line, one after the other, and its monsters dance. */
  private celebrate(line: number[]) {
    effect('bingo-game-win');
    // Drops an index for which the list has no cell.
    const cells = line.flatMap((index) => this.cellList.cellAt(index) ?? []);
    for (const { monsterImg } of cells) tween(monsterImg, { rotation: 720 }, 1200, { ease: 'backOut' });
    // The middle of a cell, in the coordinates of the whole game, where the letters are placed.
    const at = (cell: BingoCell) => cell.pointIn(this, CELL / 2, CELL / 2);
    const [from, to] = [at(cells[0]), at(cells[cells.length - 1])];
    this.bingoBox.destroyChildren();
    this.bingoBox.visible = true;
    for (const [i, letter] of [...'BINGO'].entries()) {
      // Five letters have four gaps, so the first and last sit on the ends of the line. From x 100
      // to x 500 they stand at 100, 200, 300, 400 and 500.
      const x = from.x + ((to.x - from.x) * i) / 4;
      const y = from.y + ((to.y - from.y) * i) / 4;
      const shown = buildNode(title({ text: letter, size: 110, edge: COLOURS[i], x, y }), this.name);
      // The title may come with a scale of its own; it is kept here before the letter is shrunk to
      // 0, and is what the letter grows back to.
      const { scaleX } = shown;
      this.bingoBox.addChild(assign(shown, { scale: 0, alpha: 0 }));
      tween(shown, { scaleX, scaleY: scaleX, alpha: 1 }, 500, { ease: 'backOut', delay: 100 * i });
    }
    // Nothing unlocks the board in the meantime, so no tap can disturb the celebration.
    clock.after(CELEBRATES, () => this.game.flyStar({ x: 900, y: 386 }), this);
  }
}
