/*
 * Ends a round of copying: requests the prize and opens the result. report starts the request and
 * keeps its promise, and fought waits for that same promise, so report has to come first. A
 * textbook's result is shown without that wait. When no prize comes, the player is asked, and a
 * new try runs both steps again.
 */
import { expectScreen, openScreen } from '../../../app/openScreen';
import { WordMode } from '../../../core/rules/wordMode';
import type { WordSource } from '../../../core/rules/wordPlay/sources';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { askAgain } from '../../../widgets/playing/askAgain';
import { awaitReply } from '../../../widgets/playing/awaitReply';
import { endUnit, followResult } from '../../../widgets/results/unitResult';
import type { CopyModeView } from './CopyModeView';

export type Prize = { Coin?: number; Diamond?: number; Exp?: number; AddExp?: number };

/** Asks for the prize while the last fight runs, and shows it when both are over. */
export class CopyEnding {
  costTime = 0;
  /**
   * Holds undefined until report runs, which fought would take for a missing answer.
   */
  private prize = Promise.resolve<Prize | undefined>(undefined);

  constructor(
    private readonly screen: CopyModeView,
    private readonly source: WordSource,
    private readonly stars: number,
  ) {}

  /** All words are done. Textbooks have judged them one by one; islands pay for them as a whole. */
  report(costTime: number) {
    this.costTime = costTime;
    this.prize = this.askForPrize();
    expectScreen(this.source.kind === 'textbook' ? 'MywordResult' : 'NewResultDialog', this.screen);
  }

  protected async askForPrize(): Promise<Prize | undefined> {
    const { source, costTime: CostTime } = this;
    const { wordGameService, gameService } = PbServiceManager;
    const level = { BigId: source.code, SmallId: source.level, CostTime };
    if (source.kind === 'unit') {
      const unit = { ...level, MicroId: source.unit, GameMode: WordMode.Copy };
      const answer = await wordGameService.ResultUp({}, unit);
      // No answer stays undefined and leads to askAgain in fought. An answer without a prize
      // becomes {}, which is truthy and so goes on to the dialog.
      return answer && (answer.Data ?? {});
    }
    if (source.kind !== 'level') return {};
    const answer = await gameService.gameCopyEnd({}, level);
    return answer && (answer.Prize ?? {});
  }

  async fought() {
    const { screen, source } = this;
    if (source.kind === 'textbook') return this.showUnit();
    const prize = await awaitReply(screen, () => this.prize);
    if (!prize) return askAgain(() => this.tryAgain(), screen);
    const dialog = await openScreen('NewResultDialog', WordMode.Copy, { prize, bigId: source.code });
    followResult(screen, dialog);
  }

  private tryAgain() {
    // Has to run before fought, since it replaces the promise that came to nothing. The time is
    // the one kept from the first report, so the wait in between isn't added.
    this.report(this.costTime);
    this.fought();
  }

  private showUnit() {
    const { screen, stars } = this;
    endUnit(screen, screen.conductor.outcome, { mode: WordMode.Copy, stars });
  }
}
