import { randomInt } from '../../engine/random';
import { say } from '../../sound/say';
import { NewComposeWordView } from '../wordModes/compose/NewComposeWordView';
import { passTryOut, TRY_OUT, tryOutWords } from './tryOutLevel';

const PIECES_AT = 453;

/** The compose mode of the try-out: a piece that doesn't fit is refused at once, and its word comes back. */
export class ComposeWordDemo extends NewComposeWordView {
  /** The first piece that was wrong in this word. */
  private missedPiece?: string;

  constructor(island: number, level: number) {
    super(island, level, TRY_OUT.monster, { wordData: tryOutWords });
    this.name = 'ComposeWordDemo';
    // There is nothing to take back, and the pieces have the room of the button.
    this.resetBtn.visible = false;
    this.tileList.x = PIECES_AT;
    this.puzzle.missed = (piece) => this.miss(piece);
  }

  private miss(piece: string) {
    say(`sound/aside/zuhe/wrong_${randomInt(0, 8)}.wav`, this);
    if (!this.conductor.round.isRepeated) this.missedPiece ??= piece;
  }

  protected override count(_isRight: boolean, lastPiece: string) {
    const { missedPiece } = this;
    this.missedPiece = undefined;
    super.count(!missedPiece, missedPiece ?? lastPiece);
  }

  override end() {
    passTryOut();
    this.ending.endLevel();
  }
}
