import type { CourseGame } from '../../../core/courseRecords';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import { type GameView, LessonGame, type Stage } from './LessonGame';

/** A mini game over its own layout: it builds a stage in `begin`, and `game` leads through the lesson. */
export function miniGame<Layout extends GameView>(LayoutClass: new () => Layout) {
  abstract class MiniGame extends gameScreen<GameView>(LayoutClass) {
    protected readonly game: LessonGame;

    constructor(name: string, lesson: CourseGame) {
      super();
      this.name = name;
      this.game = new LessonGame(this, lesson, {
        begin: (stage) => this.begin(stage),
        isWon: () => this.isWon,
      });
    }

    /** Builds a stage, also when the lesson is played again. `game.level` says which stage it is. */
    protected abstract begin(stage: Stage): void;

    /** The goal of the stage is reached: nothing can take its star away any more. */
    protected abstract readonly isWon: boolean;
  }
  return MiniGame as unknown as abstract new (
    name: string,
    lesson: CourseGame,
  ) => MiniGame & Layout;
}
