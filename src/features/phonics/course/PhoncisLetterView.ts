/*
 * Shows the letter lessons in two rows that scroll sideways, and keeps a hand on the first one
 * without a star. The constructor splits the lessons, hooks up the events and draws once; each
 * `CourseGame_List` message draws the rows again with the new stars. A tap on a review opens its
 * game directly, while other lessons go through the choice of film or game.
 */
import { fitScreen } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import type { CourseGame } from '../../../core/courseRecords';
import { stage } from '../../../engine/stage';
import { MovingHand } from '../../../figures/MovingHand';
import { MessageManager } from '../../../net/MessageManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { showMoney } from '../../../widgets/showMoney';
import { guideTo, LetterStep } from './courseGuide';
import { LetterModeSelect } from './LetterModeSelect';
import { isReview, nextOf, openGame, showStars, starsOf, titleOf, watchSong } from './lessons';
import { type LessonCard, PhoncisLetterViewUI } from './PhoncisLetterViewUI';

/**
 * Equals the length of `l1ItemBg`, as pictures are matched to lessons by their place in the row.
 */
const IN_FIRST_ROW = 6;
const l1ItemBg = ['abcItem', 'defItem', 'gItem', 'reviewItem', 'jItem', 'lItem'];
const l2ItemBg = [
  ...['oItem', 'reviewItem', 'rItem', 'uItem'],
  ...['xItem', 'reviewItem', 'typeItem', 'reviewItem'],
];

/** The first level of the phonics course: the letters. */
export class PhoncisLetterView extends PhoncisLetterViewUI {
  private readonly rows;
  private readonly openOne = oneOver(this);
  private readonly hand = new MovingHand(() => {
    // When every lesson has a star, `next` is undefined and the hand points at the way out.
    // Otherwise the card is looked for in both rows, since it stands in one of them.
    const { next, l1List, l2List, closeBtn } = this;
    return next ? (l1List.cellOf(next) ?? l2List.cellOf(next)) : closeBtn;
  });
  /** The first lesson without a star. */
  private next?: CourseGame;

  constructor(lessons: CourseGame[]) {
    super();
    this.name = 'PhoncisLetterView';
    this.popupEffect = null;
    // Set before the first `onResize` and `showRows`, which both go through these rows.
    this.rows = [
      { list: this.l1List, lessons: lessons.slice(0, IN_FIRST_ROW), pictures: l1ItemBg },
      { list: this.l2List, lessons: lessons.slice(IN_FIRST_ROW), pictures: l2ItemBg },
    ];
    this.closeBtn.on('click', this.close, this);
    this.homeBtn.on('click', () => showHelp('一阶拼读'), this);
    this.videoBtn.on('click', () => watchSong(), this);
    stage.on('resize', this.onResize, this);
    MessageManager.addMessage('CourseGame_List', this, this.showRows);
    for (const { list } of this.rows) list.on('scroll', this.hand.callOn, this);
    this.onResize();
    this.showRows();
    showMoney(this);
  }

  /** The guide points at the first card, so that has to stand first. */
  override popup() {
    super.popup();
    const first = this.l1List.cellAt(0);
    if (first) guideTo(first, LetterStep.FirstLesson);
  }

  override close() {
    // A second call would otherwise start the music again.
    if (this.isClose) return;
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Spell);
  }

  /** The rows reach to the edge of the stage. */
  private onResize() {
    fitScreen(this);
    this.leBg.width = this.bg.width;
    // The right edge of the stage in the view's own coordinates. At an edge of 1300 a list that
    // begins at x 86 becomes 1214 wide.
    const { x: edge } = this.fromStage(stage.width, 0);
    for (const { list } of this.rows) {
      list.width = edge - list.x;
      if (list.scrollBar) list.scrollBar.barVisible = false;
    }
  }

  /** A hand taps on the first lesson that has no star yet, and its card comes into sight behind the one before. */
  private showRows() {
    // Kept to see whether the next lesson has changed. If it hasn't, the rows aren't scrolled, so
    // a repeated message leaves them where the player has moved them.
    const last = this.next;
    const next = nextOf(this.rows.flatMap(({ lessons }) => lessons));
    this.next = next;
    for (const { list, lessons, pictures } of this.rows) {
      list.show(lessons, (card, lesson, index) => {
        showCard(card, lesson, pictures[index]);
      });
      list.onCellTap = (index) => this.onItemClick(lessons[index]);
      // The index counts within the row: the tenth lesson is number 3 of the second row, counted
      // from 0, and the row scrolls to 2.
      if (next && next !== last && lessons.includes(next)) list.scrollToIndex(lessons.indexOf(next) - 1);
    }
    this.hand.callOn();
  }

  private onItemClick(lesson: CourseGame) {
    Tool.closeGuide();
    if (isReview(lesson)) this.openOne(() => openGame(lesson));
    else new LetterModeSelect(lesson).popup();
  }
}

/**
 * A lesson beyond the end of its picture list passes undefined as the name and so gets the review
 * picture.
 */
function showCard(card: LessonCard, lesson: CourseGame, name = 'reviewItem') {
  card.iconImg.skin = `img/phonics/${name}.png`;
  // Other lessons show their letters.
  card.titleTxt.text = isReview(lesson) ? titleOf(lesson) : '';
  showStars(card, starsOf(lesson));
}
