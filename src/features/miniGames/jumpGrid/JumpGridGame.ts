/*
 * Leads the player over seven rows of three cells each. `begin` sets up a stage and `ask` fills
 * one row; a tap then goes from `choose` through `jump` to `pass`, which asks the next row, or to
 * `fail`, which ends the game after a look at the right cell. `currentRow` and `isJumping` decide
 * which taps count. Once all rows are passed, a tap on the star goes through `reach` to the flight
 * of the star and the change of stage.
 */
import { keepCovered } from '../../../app/fit';
import type { CourseGame } from '../../../core/courseRecords';
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import type { Place } from '../../../engine/place';
import { sounds } from '../../../engine/sound/sounds';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { tapHere } from '../../../figures/tapHere';
import { SoundUtil } from '../../../sound/SoundUtil';
import { burst } from '../../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { passBy } from '../frame/passBy';
import { playersRunner } from '../frame/playersFigure';
import { sayTask } from '../frame/sayTask';
import type { Row } from '../record/row';
import { apex, CELLS, END, START } from './board';
import { GridView } from './GridView';
import { FOLDER, JumpGridGameUI } from './JumpGridGameUI';
import { ROWS, rowsOf, tapSound } from './rows';

/**
 * Cells per row. They lie in one array, row by row, so cell 7 is in row 2 (7 / 3 rounded down) and
 * lane 1, both counted from 0.
 */
const LANES = 3;
/** The trap that makes the player fall, in each stage. */
const TRAPS = ['boom', 'poison', 'wind'];
/** Each half of a jump. */
const HALF = 500;
/** How long the right leaf is praised, before the next row is asked. */
const REJOICES = 400;
/** After a fall the right cell is said again, and looked at for so long. */
const LAMENTS = 700;
/**
 * Counted from the landing, as `LAMENTS` is: the sound starts again at 700 ms, which leaves 1800
 * ms before the game ends.
 */
const SEEN = 2500;
const JUMP = 'sound/smallgame/jumpgrid/jump.wav';

const effect = effectsOf('jumpgrid');

/** From leaf to leaf across the pond: one of three bears the player, the others are traps. A single miss ends the game. */
export class JumpGridGame extends miniGame(JumpGridGameUI) {
  private readonly role = this.roleBox.addChild(playersRunner());
  private readonly cells = CELLS.map(({ size, ...place }) =>
    assign(this.gridBox.addChild(new GridView(size)), place),
  );
  private readonly hand = tapHere(this.endStar);
  private rows: Row[] = [];
  /** The row that is asked; all of them are passed when it is `ROWS`. */
  private currentRow = 0;
  /**
   * Taps on cells and on the star are ignored while this is true. `pass` clears it on landing, but
   * after a fall or the jump to the star it stays set until `begin`.
   */
  private isJumping = false;

  constructor(lesson: CourseGame) {
    super('JumpGridGame', lesson);
    keepCovered(this.interimMask);
    for (const [i, cell] of this.cells.entries()) cell.on('click', () => this.choose(i), this);
    this.endStar.on('click', this.reach, this);
    this.reSoundBtn.on('click', this.speak, this);
    passBy(this, this.guestImg, 150);
    this.effectAni.source = 'smallgame/jumpgrid/FailAni.ani';
    this.effectAni.on('end', () => (this.effectAni.visible = false), this);
    // Comes last, because `begin` works with the cells, the hand and the figure, and these fields
    // are set only after `super` has returned.
    this.game.start();
  }

  protected begin({ Details }: Stage) {
    const { level } = this.game;
    this.rows = rowsOf(Details, level === 1 ? 'Letter' : 'Sound');
    this.bg.skin = `${FOLDER}/bg${level}.jpg`;
    this.guestImg.skin = `${FOLDER}/guest${level}.png`;
    for (const cell of this.cells) cell.rest(`${FOLDER}/pad${level}.png`);
    assign(this.roleBox, { ...START, alpha: 1 });
    assign(this.endStar, { visible: true, gray: true });
    this.hand.visible = false;
    this.role.changeAni('idle');
    this.isJumping = false;
    this.currentRow = 0;
    this.ask();
  }

  private get row(): Row | undefined {
    return this.rows[this.currentRow];
  }

  protected get isWon() {
    return !this.row;
  }

  private cellsOf(row: number) {
    return this.cells.slice(row * LANES, (row + 1) * LANES);
  }

  private ask() {
    const { row } = this;
    if (!row) return;
    // The cells come up after 0, 70 and 140 ms. A row with fewer than three choices leaves a cell
    // without a word, which `choose` ignores.
    for (const [lane, cell] of this.cellsOf(this.currentRow).entries())
      cell.ask(row.choices[lane] ?? '', row.pictured, lane * 70);
    this.targetTxt.text = row.title;
    this.reSoundBtn.visible = !!row.sound;
    if (this.currentRow) clock.after(REJOICES, this.speak, this);
    else sayTask(row.title, this, () => this.speak());
  }

  private speak() {
    // When all rows are passed there is no current row, and the button repeats the sound of the
    // last one.
    const { sound } = this.row ?? this.rows[ROWS - 1];
    if (!sound) return;
    sounds.stopAll();
    sounds.play(sound, { loops: 2 });
  }

  private choose(index: number) {
    const { row } = this;
    if (this.isJumping || !row || Math.floor(index / LANES) !== this.currentRow) return;
    const cell = this.cells[index];
    if (!cell.word) return;
    this.isJumping = true;
    // A quick tap can come within the 400 ms before the row is spoken; the pending call would then
    // talk into the jump.
    clock.cancel(this.speak, this);
    sounds.stopAll();
    SoundUtil.playLocalSound(tapSound(row.title, cell.word) ?? JUMP);
    // Has to be compared before the jump, because `showMine` empties the word of the cell.
    const isRight = cell.word === row.right;
    const land = () => (isRight ? this.pass(cell) : this.fail(cell));
    if (isRight || this.game.level > 1) this.jump(cell, land);
    else this.showMine(cell, () => this.jump(cell, land));
  }

  /** In the first stage the trap is seen before the jump, too late. */
  private showMine(cell: GridView, done: () => void) {
    cell.clear();
    assign(this.mineImg, { x: cell.x, y: cell.y + 30, scale: 0, visible: true });
    tween(this.mineImg, { scaleX: 1, scaleY: 1 }, 1000, { ease: 'backOut', done });
  }

  /**
   * The box moves sideways for 1000 ms while it rises for 500 and falls for 500, so `land` runs
   * when both are over. From y 361 to a cell at y 222 it rises to 172; to one at y 508 it rises
   * only to 311, as the target lies below the start.
   */
  private jump(to: Place, land: () => void) {
    const { roleBox } = this;
    this.role.changeAni('jump', false);
    const fall = () => tween(roleBox, { y: to.y }, HALF, { ease: 'quadIn', done: land });
    tween(roleBox, { x: to.x }, 2 * HALF);
    tween(roleBox, { y: apex(roleBox, to) }, HALF, { ease: 'quadOut', done: fall });
  }

  private pass(cell: GridView) {
    effect('correct');
    this.role.changeAni('idle');
    // The neighbours are looked up by `currentRow`, so they have to sink before it moves on.
    for (const other of this.cellsOf(this.currentRow)) if (other !== cell) other.sink();
    cell.clear();
    cell.dip();
    burst(this, cell);
    this.isJumping = false;
    this.currentRow++;
    if (this.row) return this.ask();
    this.endStar.gray = false;
    this.hand.visible = true;
  }

  /** While the player sits there, the right cell shows itself. */
  private fail(cell: GridView) {
    this.mineImg.visible = false;
    cell.clear();
    cell.dip();
    assign(this.effectAni, { x: cell.x, y: cell.y - 30, visible: true });
    this.effectAni.play(TRAPS[this.game.level - 1], false);
    effect(GameData.accountInfoModule.roleId === 102 ? 'die_w' : 'die_m');
    const right = this.cellsOf(this.currentRow).find(({ word }) => word === this.row?.right);
    if (right) burst(this, right);
    right?.wave();
    this.role.changeAni('fall', false);
    // The player may sit in front of the right cell.
    tween(this.roleBox, { alpha: 0.3 }, 300, { delay: LAMENTS });
    clock.after(LAMENTS, this.speak, this);
    clock.after(SEEN, () => this.game.end(), this);
  }

  private reach() {
    if (this.isJumping || !this.isWon || !this.endStar.visible) return;
    this.isJumping = true;
    this.hand.visible = false;
    SoundUtil.playLocalSound(JUMP);
    this.jump(END, () => {
      this.role.changeAni('idle');
      this.endStar.visible = false;
      const { x, y } = this.endStar;
      const sound = 'sound/smallgame/jumpgrid/getstar.wav';
      this.game.flyStar({ x, y, sound }, () => this.interimScene());
    });
  }

  /** The player runs on into the next world. */
  private interimScene() {
    if (this.game.level === 3) return this.game.goOn();
    const { interimMask, roleBox } = this;
    this.role.changeAni('run');
    // `goOn` is called only once the mask is opaque, so that what it changes on the stage stays
    // hidden until the mask fades.
    const uncover = () => {
      this.game.goOn();
      const done = () => (interimMask.visible = false);
      tween(interimMask, { alpha: 0 }, 1000, { delay: 500, done });
    };
    const cover = () => {
      interimMask.visible = true;
      interimMask.toTop();
      tween(interimMask, { alpha: 1 }, 1000, { done: uncover });
    };
    // The goal is 100 beyond the right edge of the stage, converted to the view's own coordinates,
    // so the figure leaves the picture whatever the width of the stage.
    tween(roleBox, { x: this.fromStage(stage.width, 0).x + 100 }, 1000, { done: cover });
  }
}
