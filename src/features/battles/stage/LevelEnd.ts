import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { hearLevelEnd } from '../../../service/endingLevel';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { askAgain } from '../../../widgets/playing/askAgain';
import { awaitReply } from '../../../widgets/playing/awaitReply';

const LONGEST_WAIT = 8000;

/** The server tells by itself how a level has ended: in the middle of it, or soon after it was asked. */
export class LevelEnd {
  /** The result of this try is there. */
  isKnown = false;

  constructor(
    private readonly screen: GameNode & { isClose: boolean; close(): void },
    private readonly known: () => void,
  ) {
    hearLevelEnd(() => this.tell(), screen);
  }

  /** The result stands in the game's data. Some servers tell it twice: with the last answer, and by itself. */
  tell() {
    if (this.isKnown) return;
    this.isKnown = true;
    clock.cancel(this.miss, this.screen);
    this.known();
  }

  /** All words are done. A player who waits for the result in vain may ask once more. */
  async ask() {
    const ended = await awaitReply(this.screen, PbServiceManager.gameService.endRequest);
    if (this.isKnown) return;
    if (ended) clock.after(LONGEST_WAIT, this.miss, this.screen);
    else this.miss();
  }

  private readonly miss = () => askAgain(() => this.ask(), this.screen);
}
