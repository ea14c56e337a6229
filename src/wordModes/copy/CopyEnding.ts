/*
 * Brings together two things that end in either order: the server's answer to the report, and the
 * last fight. The one that comes first leaves a callback, `show` or `end`, and the second one sets
 * off the display. report has to be called before fought, because it clears both callbacks and
 * sets what happens on failure.
 */
import type { WordSource } from '../../core/rules/wordPlay/sources';
import { WordMode } from '../../core/wordMode';
import type { GameNode } from '../../engine/node';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SetOutcome } from '../../service/SetOutcome';
import { awaitAnswer } from '../../util/awaitAnswer';
import { expectScreen, openScreen } from '../../util/openScreen';
import { askAgain } from '../parts/askAgain';
import { awaitOutcome } from '../parts/awaitOutcome';
import { showUnitResult } from '../parts/unitResult';

type Prize = { Coin?: number; Diamond?: number; Exp?: number; AddExp?: number };

/** Asks for the prize while the last fight runs, and shows it when both are over. */
export class CopyEnding {
  readonly outcome: SetOutcome;
  /** Shows what came of the report. */
  private show?: () => void;
  /** The fight is over, and the player waits. */
  private end?: () => void;
  /**
   * Does nothing until report puts the question about another try here.
   */
  private ask = () => {};

  constructor(
    private readonly screen: GameNode & { isClose: boolean; close(): void },
    private readonly source: WordSource,
    private readonly stars: number,
  ) {
    this.outcome = new SetOutcome(source, screen);
  }

  /** All words are done. Textbooks have judged them one by one; islands pay for them as a whole. */
  report(costTime: number) {
    const { source } = this;
    const { bigId, smallId } = source;
    const { wordGameService, gameService } = PbServiceManager;
    // An answer without a prize still opens the result, with an empty one.
    const paid = (prize: Prize = {}) => this.settle(() => this.showPrize(prize));
    const again = () => {
      // report comes first here too: it clears what the failed try left, and fought then waits for
      // the new answer.
      this.report(costTime);
      this.fought();
    };
    this.ask = () => askAgain(again, this.screen);
    const failed = () => this.settle(this.ask);
    // An old `show` would make fought display the former try at once.
    this.show = this.end = undefined;
    expectScreen(source.kind === 'textbook' ? 'MywordResult' : 'NewResultDialog');
    if (source.kind === 'unit')
      wordGameService.ResultUp(
        ...([bigId, smallId, source.unit, WordMode.Copy, costTime] as const),
        ({ Data }) => paid(Data),
        failed,
      );
    else if (source.kind === 'level')
      gameService.gameCopyEnd(bigId, smallId, costTime, ({ Prize }) => paid(Prize), failed);
    else this.settle(() => this.showUnit());
  }

  fought() {
    const told = (done: () => void) => {
      this.end = done;
      // The answer was here before the fight ended, so there is nothing to wait for.
      if (this.show) done();
    };
    awaitAnswer<void>(this.screen, told, () => this.show?.(), this.ask);
  }

  private settle(show: () => void) {
    // An answer that comes after the player has left must not open a result.
    if (this.screen.isClose) return;
    this.show = show;
    // If the fight is still running, `end` is undefined, and `show` waits for fought.
    this.end?.();
  }

  private showPrize(prize: Prize) {
    openScreen('NewResultDialog', WordMode.Copy, { prize, bigId: this.source.bigId });
  }

  private showUnit() {
    const { screen, source, stars, outcome } = this;
    awaitOutcome(screen, outcome, (result) =>
      showUnitResult(screen, { source, mode: WordMode.Copy, stars, result }),
    );
  }
}
