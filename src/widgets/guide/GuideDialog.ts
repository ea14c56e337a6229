import { GameData } from '../../core/GameData';
import { load } from '../../engine/load/load';
import type { GameNode } from '../../engine/node';
import { PbServiceManager } from '../../service/PbServiceManager';
import { TalkBox } from './TalkBox';

/** Accounts keep the step of the guide with the way that it started on. */
const REPORTED = { spell: 1000, wordwar: 2000 };

/** One step of the newbie guide. Its words stand in the guide table. */
export class GuideDialog extends TalkBox {
  constructor(
    pointed: GameNode | null | undefined,
    scale: number,
    private readonly tutorialId: number | string,
    selfClose = false,
    showMask = 1,
  ) {
    super(pointed, scale, undefined, selfClose, showMask);
    this.name = 'GuideDialog';
    // Other steps have names instead of numbers, and progress of their own.
    const step = Number(tutorialId);
    if (!pointed || Number.isNaN(step)) return;
    GameData.guideStep = step;
    const Step = REPORTED[GameData.startPoint ?? 'wordwar'] + Math.floor(step);
    PbServiceManager.accountService.accountStepRequest(this, { Step });
  }

  /** Loads the guide table first when it lacks the way that the guide goes. */
  override popup() {
    if (this.words) this.say(this.words);
    else
      load<typeof GameData.guideData>('json/tutorial.json', {
        done: (table) => {
          GameData.guideData = table;
          this.say(this.words);
        },
        owner: this,
      });
  }

  private get words() {
    const { guideData, startPoint } = GameData;
    return startPoint && guideData?.[startPoint]?.[this.tutorialId];
  }
}
