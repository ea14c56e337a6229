import { TrainingMode } from '../../../core/rules/trainingMode';
import { WordMode } from '../../../core/rules/wordMode';
import type { WordSource } from '../../../core/rules/wordPlay/sources';
import type { GameNode } from '../../../engine/node';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { SetOutcome } from '../../../service/SetOutcome';
import { handIn } from '../../../widgets/playing/handIn';
import type { Round } from '../../../widgets/playing/Round';
import { endPractice, endUnit, showStudied } from '../../../widgets/results/unitResult';

/** How a game of meanings ends: each source of words has its own way. */
export class Ending {
  constructor(
    private readonly screen: GameNode & { isClose: boolean; close(): void },
    private readonly source: WordSource,
    private readonly outcome: SetOutcome,
    private readonly stars: number,
    private readonly round: Round,
  ) {}

  show() {
    switch (this.source.kind) {
      case 'collection':
      case 'review':
      case 'errorBook':
        return endPractice(this.screen, this.outcome);
      case 'classified':
        return this.handIn(this.round.answers);
      default:
        endUnit(this.screen, this.outcome, { mode: WordMode.Meaning, stars: this.stars });
    }
  }

  /** A classified list is paid as a whole. */
  private async handIn(Answer: string[]) {
    const list = { ScId: this.source.level, GameMode: `${TrainingMode.Meaning}`, Answer, UseTime: 0 };
    const { Coin } = await handIn(this.screen, PbServiceManager.wordService.WordTGameSubmit, list);
    MessageManager.sendMessage('CLOSER_TYPEWORD_RESPONSE_MSG');
    showStudied(this.screen, this.outcome, { Coin });
  }
}
