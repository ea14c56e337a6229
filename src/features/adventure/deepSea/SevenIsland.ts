/*
 * Shows the four books as covers and opens the level list of the one that is tapped. The name of a
 * book's node is its number, which serves the lock test, the lock picture and the request alike.
 * Locks are set from the player's progress at the start and again when a level list closes, so
 * that a book opened by a win there shows it.
 */
import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { progress } from '../../../core/progress';
import type { GameNode } from '../../../engine/node';
import { MovingHand } from '../../../figures/MovingHand';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SevenIslandUI } from './SevenIslandUI';

/** The deep sea: four word books to choose from, each open once the one before it is done. */
export class SevenIsland extends SevenIslandUI {
  private readonly openOne = oneOver(this);
  private readonly hand = new MovingHand(() => this.books.findLast(({ gray }) => !gray));

  constructor() {
    super();
    this.name = 'SevenIsland';
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('海底深渊'), this);
    for (const book of this.books) book.on('click', this.choose, this, book);
    keepFit(this);
    this.showLocks();
    PbServiceManager.gameService.gameErrorNum(this);
  }

  private get books(): GameNode[] {
    return [this.book7, this.book8, this.book9, this.book10];
  }

  /**
   * With the journey at island 8, books 7 and 8 are open, 9 and 10 locked.
   */
  private isLocked = ({ name }: GameNode) => Number(name) > progress.travelOn().island;

  private showLocks() {
    for (const book of this.books) {
      book.gray = this.isLocked(book);
      const lock = this.child(`lock${book.name}`);
      if (lock) lock.visible = book.gray;
    }
    // Comes after the loop, as the hand picks the last book that isn't grey.
    this.hand.callOn();
  }

  private async choose(tile: GameNode) {
    if (this.isLocked(tile)) return Tool.alert('请先通关前置关卡');
    const list = await this.openOne(() => this.openBook(Number(tile.name)));
    // Levels that were won there may have opened the next book.
    if (list) list.closeHandler = () => this.isClose || this.showLocks();
  }

  private async openBook(book: number) {
    // Without an answer no screen opens, and choose gets no list to hang its handler on.
    const levels = await patiently(this, PbServiceManager.wordGameService.BigStatus, { BigId: book });
    return levels && openScreen('LevelSelectView', book, levels.Data);
  }
}
