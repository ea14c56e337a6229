import { fitDialog } from '../../app/fit';
import { showHelp } from '../../app/showHelp';
import type { CourseGame } from '../../core/courseRecords';
import { tapHere } from '../../figures/tapHere';
import { say } from '../../sound/say';
import { LetterModeSelectUI } from './LetterModeSelectUI';
import { openGame, showStars, starsOf, watchLesson } from './lessons';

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
    if (watched.has(data.Id)) tapHere(this.gameMode);
    else if (!starsOf(data)) {
      tapHere(this.learnMode);
      say('sound/guide/filmFirst.wav', this);
    }
  }

  private watch() {
    watchFirst(this.data);
    this.close();
  }

  private playGame() {
    this.close();
    openGame(this.data);
  }
}
