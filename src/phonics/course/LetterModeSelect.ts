import { fitDialog } from '../../app/fit';
import { showHelp } from '../../app/showHelp';
import { Tool } from '../../app/Tool';
import type { CourseGame } from '../../core/courseRecords';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { endGuide, guideTo, isDue, LetterStep } from './courseGuide';
import { LetterModeSelectUI } from './LetterModeSelectUI';
import { openGame, showStars, watchLesson } from './lessons';

const SETTLED = 100;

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
    if (!isDue(LetterStep.Watch)) return;
    this.popupEffect = null;
    clock.after(SETTLED, () => guideTo(this.learnMode, LetterStep.Watch), this);
  }

  private watch() {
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
