/*
 * Offers the film and the game of a lesson, and points at the one to take next. Closing the film
 * leads back to this choice, where the hand then lies on the game. While the guide is running, the
 * same dialog waits under the film instead of being opened anew.
 */
import { fitDialog } from '../../../app/fit';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import type { CourseGame } from '../../../core/courseRecords';
import { clock } from '../../../engine/time/clock';
import { tapHere } from '../../../figures/tapHere';
import { say } from '../../../sound/say';
import { endGuide, guideTo, isDue, LetterStep } from './courseGuide';
import { LetterModeSelectUI } from './LetterModeSelectUI';
import { openGame, showStars, starsOf, watchLesson } from './lessons';

const SETTLED = 100;
/** Lessons whose film was opened in this run: then it is time for the game. */
const watched = new Set<number>();

/** Shows the film of a lesson, and then the choice again, which leads on to the game. */
export function watchFirst(lesson: CourseGame) {
  watched.add(lesson.Id);
  watchLesson(lesson).closeHandler = () => new LetterModeSelect(lesson).popup();
}

/** A lesson: first its film, then its game. */
export class LetterModeSelect extends LetterModeSelectUI {
  constructor(private readonly data: CourseGame) {
    super();
    this.name = 'LetterModeSelect';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('拼读模式选择'), this);
    this.learnMode.on('click', this.watch, this);
    this.gameMode.on('click', this.playGame, this);
    showStars(this, starsOf(data));
    // The first case that fits wins: the guide, then a film already opened in this run, then a
    // lesson without stars. A lesson with stars whose film wasn't opened gets no hand.
    if (isDue(LetterStep.Watch)) {
      this.popupEffect = null;
      clock.after(SETTLED, () => guideTo(this.learnMode, LetterStep.Watch), this);
    } else if (watched.has(data.Id)) tapHere(this.gameMode);
    else if (!starsOf(data)) {
      tapHere(this.learnMode);
      say('sound/guide/filmFirst.wav', this);
    }
  }

  private watch() {
    this.endStep();
    if (isDue(LetterStep.Play)) {
      const film = watchLesson(this.data);
      // The dialog may have been closed while the film ran; then there is no button left to point
      // at.
      film.closeHandler = () => this.isClose || guideTo(this.gameMode, LetterStep.Play);
    } else {
      watchFirst(this.data);
      this.close();
    }
  }

  private async playGame() {
    const isGuided = this.endStep();
    this.close();
    const game = await openGame(this.data);
    // `endGuide` closes dialogs and the course screen, so it waits until the game is gone. If no
    // game opened, it isn't called.
    if (isGuided) game?.once('removed', endGuide, game);
  }

  private endStep() {
    // Has to be read before the guide is closed, since the answer tells whether the tap was a
    // guided one.
    const isGuided = !!Tool.guideDialog;
    Tool.closeGuide();
    return isGuided;
  }
}
