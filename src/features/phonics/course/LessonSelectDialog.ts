/*
 * Lets the player pick one of the lessons that a game plays. The constructor fills the dialog
 * once: it looks up the lessons, finds the first that still lacks stars, and marks and scrolls to
 * it. A tap on a start button then opens that lesson's game, and the dialog closes if this
 * succeeds.
 */
import { fitDialog } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import type { CourseGame } from '../../../core/courseRecords';
import type { SmallGame } from '../../../core/tables/smallGameData';
import { setTone } from '../../../kit/buttons';
import { fitText } from '../../../kit/runTime/fitText';
import { say } from '../../../sound/say';
import { LessonSelectDialogUI } from './LessonSelectDialogUI';
import {
  badgeOf,
  lessonsOf,
  MOST_STARS,
  openGame,
  showStarBar,
  showStars,
  starsOf,
  titleOf,
} from './lessons';

/**
 * A title begins at x 28 in its row, so it ends by 398, before the stars at 440.
 */
const TITLE_WIDTH = 370;

/** The lessons that a game plays, with their stars. */
export class LessonSelectDialog extends LessonSelectDialogUI {
  private readonly openOne = oneOver(this);

  constructor(game: SmallGame) {
    super();
    this.name = 'LessonSelectDialog';
    fitDialog(this);
    if (this.lessonList.scrollBar) this.lessonList.scrollBar.barVisible = false;
    this.closeBtn.on('click', this.close, this);
    this.badgeImg.skin = badgeOf(game);
    showStarBar(this, game);
    say(`sound/game/${game.pict}.wav`, this);
    const lessons = lessonsOf(game.name);
    // With stars of 3, 2 and 0 out of 3 this is the second lesson. It is undefined once all are
    // full, and then no button turns orange.
    const next = lessons.find((lesson) => starsOf(lesson) < MOST_STARS);
    this.lessonList.show(lessons, (row, lesson) => {
      row.titleTxt.text = titleOf(lesson);
      fitText(row.titleTxt, TITLE_WIDTH);
      showStars(row, starsOf(lesson));
      setTone(row.startBtn, row.startTxt, lesson === next ? 'orange' : 'green');
    });
    // The lesson before it stays in sight.
    if (next) this.lessonList.scrollToIndex(lessons.indexOf(next) - 1);
    this.lessonList.onCellTap = (index, hit) => hit === 'startBtn' && this.start(lessons[index]);
  }

  private async start(lesson: CourseGame) {
    // Without a result the dialog stays open, and the player can choose again.
    if (await this.openOne(() => openGame(lesson))) this.close();
  }
}
