/*
 * Finishes a game according to where its words came from. A collection gets a plain message, a
 * classified list is handed in first, review and error book ask for their numbers anew, and the
 * other sources wait for the outcome of their answers before the unit result opens. The result
 * dialogs take the game's screen with them when they close.
 */
import type { Reward } from '../../core/reward';
import type { WordSource } from '../../core/rules/wordPlay/sources';
import { WordMode } from '../../core/wordMode';
import type { GameNode } from '../../engine/node';
import { DebugManager } from '../../net/DebugManager';
import { MessageEvent } from '../../net/MessageEvent';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { SetOutcome } from '../../service/SetOutcome';
import { openScreen } from '../../util/openScreen';
import { awaitOutcome } from '../parts/awaitOutcome';
import { congratulate, followResult, showUnitResult } from '../parts/unitResult';

/** How a game of meanings ends: each source of words has its own way. */
export class Ending {
  constructor(
    private readonly screen: GameNode & { isClose: boolean; close(): void },
    private readonly source: WordSource,
    private readonly outcome: SetOutcome,
    private readonly stars: number,
  ) {}

  /** `answers` are the first ones to each word. */
  show(answers: string[]) {
    const { gameService } = PbServiceManager;
    switch (this.source.kind) {
      case 'collection':
        return congratulate(this.screen);
      case 'classified':
        return this.handIn(answers);
      case 'review':
        gameService.memoNums();
        return this.showStudied();
      case 'errorBook':
        gameService.gameErrorNum();
        return this.showStudied();
      default:
        // The stars came with the words. For this mode showUnitResult() lifts them to at least 2,
        // so 0 is shown as 2.
        awaitOutcome(this.screen, this.outcome, (result) =>
          showUnitResult(this.screen, {
            source: this.source,
            mode: WordMode.Meaning,
            stars: this.stars,
            result,
          }),
        );
    }
  }

  /** A classified list is paid as a whole. */
  private handIn(answers: string[]) {
    // Runs after a reply and after a failure alike; a failure just opens the dialog without a
    // reward. The player may have left before either comes, and then nothing is shown.
    const finished = (result?: Reward) => {
      if (this.screen.isClose) return;
      MessageManager.sendMessage(MessageEvent.CLOSER_TYPEWORD_RESPONSE_MSG);
      this.showStudied(result);
    };
    PbServiceManager.wordService.WordTGameSubmit(
      this.source.smallId,
      '3',
      answers,
      ({ Coin }) => finished({ Coin }),
      () => finished(),
    );
  }

  private async showStudied(result?: Reward) {
    const dialog = await openScreen('NewResultDialog', WordMode.Meaning, {
      result,
    });
    // The screen may have closed while the dialog was opening: followResult() then closes the
    // dialog again. If there is no dialog, it closes the screen.
    followResult(this.screen, dialog, () => {
      DebugManager.addAction('关闭词意模式结果弹窗');
      this.screen.close();
    });
  }
}
