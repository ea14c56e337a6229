import type { CourseGame } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import { sequence } from '../../../engine/time/sequence';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import { Calls } from './Calls';
import { LetterSoundViewUI } from './LetterSoundViewUI';
import { Playground } from './Playground';
import { PLACES } from './places';
import { Singer } from './Singer';

/** A choir of all letters. In a lesson the player finds those that are called; without one they sing when touched. */
export class LetterSoundView extends gameScreen(LetterSoundViewUI) {
  readonly singers = Object.entries(PLACES.alphabet).map(([letter, place]) =>
    assign(this.choir.addChild(new Singer(letter)), place),
  );

  constructor(lesson?: CourseGame) {
    super();
    this.name = 'LetterSoundView';
    if (lesson) new Calls(this, lesson).start();
    else new Playground(this);
    this.sweep();
  }

  /** The lamps wander over the choir. */
  private sweep() {
    const { leftBeam, rightBeam } = this;
    const turn = { ms: 4500, ease: 'sineInOut' } as const;
    for (const [beam, far] of [
      [leftBeam, -24],
      [rightBeam, 24],
    ] as const)
      sequence(
        [
          { target: beam, to: { rotation: far }, ...turn },
          { target: beam, to: { rotation: beam.rotation }, ...turn },
        ],
        { times: 0, owner: this },
      );
  }
}
