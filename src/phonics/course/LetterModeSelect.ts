import { fitDialog } from '../../app/fit';
import { showHelp } from '../../app/showHelp';
import { Tool } from '../../app/Tool';
import type { CourseGame } from '../../core/courseRecords';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { tapHere } from '../../figures/tapHere';
import { say } from '../../sound/say';
import { endGuide, guideTo, isDue, LetterStep } from './courseGuide';
import { LetterModeSelectUI } from './LetterModeSelectUI';
import { openGame, showStars, starsOf, watchLesson } from './lessons';

const SETTLED = 100;
/** Lessons whose film was opened in this run: then it is time for the game. */
const watched = new Set<number>();

/** A lesson of the letters: first its film, then its game. */
export class LetterModeSelect extends LetterModeSelectUI {
  constructor(private readonly data: CourseGame) {
    super();
    this.name = 'LetterModeSelect';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp('拼读模式选择'), this);
    this.learnMode.on('click', this.watch, this);
    this.gameMode.on('click', this.playGame, this);
    showStars(this, data);
    if (isDue(LetterStep.Watch)) {
      this.popupEffect = null;
      clock.after(SETTLED, () => guideTo(this.learnMode, LetterStep.Watch), this);
    } else if (!starsOf(data)) this.showWay(watched.has(data.Id));
  }

  /** First the film, then the game. */
  private showWay(isWatched: boolean) {
    tapHere(isWatched ? this.gameMode : this.learnMode);
    if (!isWatched) say('sound/guide/filmFirst.wav', this);
  }

  private watch() {
    watched.add(this.data.Id);
    this.endStep();
    const film = watchLesson(this.data);
    if (!isDue(LetterStep.Play)) return this.close();
    film.closeHandler = () => this.isClose || guideTo(this.gameMode, LetterStep.Play);
  }

  private async playGame() {
    const isGuided = this.endStep();
    this.close();
    const game = await openGame(this.data);
    if (isGuided) game?.once('removed', endGuide, game);
  }

  /** The voice of the guide would go on over the film. */
  private endStep() {
    const isGuided = !!Tool.guideDialog;
    Tool.closeGuide();
    if (isGuided) sounds.stopAll();
    return isGuided;
  }
}
