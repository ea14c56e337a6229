import { GameData } from '../../core/GameData';
import { WordMode } from '../../core/wordMode';
import type { GameNode } from '../../engine/node';
import { stage } from '../../engine/stage';
import { MessageEvent } from '../../net/MessageEvent';
import { MessageManager } from '../../net/MessageManager';
import { NewResultDialogUI } from '../../ui/newWordGame/NewResultDialogUI';
import { fitScreen } from '../../util/fit';
import { GuideDialog } from '../../util/GuideDialog';
import { hasStamina } from '../../util/hasStamina';
import { SoundUtil } from '../../util/SoundUtil';
import { Tool } from '../../util/Tool';
import {
  celebrateLevelUp,
  type GamePrize,
  goHomeInGuide,
  showExperience,
  showOutcome,
  showRewards,
} from './summary';

interface EndedGame {
  bigId?: number;
  /** Games of an island give their prize by this name, a meaning game by the next. */
  prize?: GamePrize | null;
  result?: GamePrize | null;
}

const ISLANDS = 6;

/** What the games of an island's unit lead to, and how their screens are told of it. */
const WAYS_ON = {
  [WordMode.Study]: {
    outcome: 'sta',
    next: '词译模式',
    goOn: 'GAME_MEAN_MSG',
    again: 'study_restart',
    againIsFree: true,
  },
  [WordMode.Copy]: {
    outcome: 'vic',
    next: '拼写模式',
    goOn: 'GAME_FILL_MSG',
    again: 'copy_restart',
    againIsFree: false,
  },
} as const;

type WayOn = (typeof WAYS_ON)[keyof typeof WAYS_ON];

/**
 * Ends a game outside of the chain of a textbook: guided study and copying of an island's unit, and meaning games
 * with words from elsewhere. It tells the screen of the game what the player chose.
 */
export class NewResultDialog extends NewResultDialogUI {
  private readonly guideStep = GameData.guideStep;

  constructor(mode: keyof typeof WAYS_ON | WordMode.Meaning, { bigId = 0, prize, result }: EndedGame) {
    super();
    this.name = 'NewResultDialog';
    this.popupEffect = null;
    this.closeEffect = null;
    stage.on('resize', this.onResize, this);
    this.onResize();
    SoundUtil.playLocalSound('sound/new/succ.wav');
    if (mode === WordMode.Meaning) this.endMeaning(result ?? {});
    else this.endUnit(WAYS_ON[mode], bigId, prize ?? {});
    celebrateLevelUp();
  }

  private onResize() {
    fitScreen(this);
  }

  private endUnit({ outcome, next, goOn, again, againIsFree }: WayOn, island: number, prize: GamePrize) {
    showOutcome(this.winAniBox, outcome);
    this.showPrize(prize);
    this.tipsTxt.text = `已开启${next}`;
    this.tipsTxt.visible = true;
    this.middleLabel.text = next;
    this.leftBtn.on('click', () => (againIsFree || hasStamina()) && this.tell(again), this);
    this.middleBtn.on('click', () => this.goOn(goOn, island), this);
    this.rightBtn.on('click', () => this.tell(MessageEvent.CLOSE_WORD_GAME_VIEW_MSG), this);
  }

  private endMeaning(prize: GamePrize) {
    showOutcome(this.winAniBox, 'sta2');
    this.showPrize(prize);
    this.leftBtn.visible = this.rightBtn.visible = false;
    this.middleLabel.text = '退出战斗';
    this.middleBtn.on('click', this.leaveFight, this);
  }

  private showPrize(prize: GamePrize) {
    showExperience(this, prize.Exp || prize.AddExp);
    showRewards(this, prize);
  }

  private goOn(choice: string, island: number) {
    Tool.closeGuide();
    if (island > ISLANDS) return Tool.tip('当前关卡暂不支持组合模式');
    if (hasStamina()) this.tell(choice);
  }

  private tell(choice: string) {
    if (this.isClose) return;
    MessageManager.sendMessage(choice);
    this.close();
  }

  private leaveFight() {
    Tool.closeGuide();
    this.emit('close', 'close');
    this.close();
  }

  override popup() {
    super.popup();
    if (this.guideStep < 8) this.guide(this.middleBtn, 8, false, 3);
    else if (this.guideStep < 9)
      this.guide(this.rightBtn, 9, true, -1).closeHandler = () => goHomeInGuide(this);
  }

  private guide(button: GameNode, step: number, selfClose: boolean, mask: number) {
    const guide = new GuideDialog(button, this.scaleX, step, selfClose, mask);
    Tool.guideDialog = guide;
    guide.popup();
    return guide;
  }
}
