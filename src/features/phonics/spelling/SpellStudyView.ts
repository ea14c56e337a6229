import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import type { View } from '../../../engine/screen';
import { MovingHand } from '../../../figures/MovingHand';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { showMoney } from '../../../widgets/showMoney';
import { ears } from '../../../widgets/speaking/ears';
import { SpellStudyViewUI } from './SpellStudyViewUI';

const PASSED = 100;
/** The levels of letter groups. */
const LEVELS = ['1', '2', '3', '4', '5'] as const;

/** The levels of the spelling course: first the letters, then groups of letters. */
export class SpellStudyView extends SpellStudyViewUI {
  private readonly openOne = oneOver(this);
  /** A hand at the first level that is still to be passed. Letters can't be passed by a player who isn't heard. */
  private readonly hand = new MovingHand(() => {
    const { rates, levels, closeBtn } = this;
    if (!rates.length) return;
    return levels.find((_, i) => rates[i] < PASSED && (i > 0 || !ears.areDeaf)) ?? closeBtn;
  });
  /** How much of each level is passed, in percent. */
  private rates: number[] = [];

  constructor() {
    super();
    this.name = 'SpellStudyView';
    keepFit(this);
    showMoney(this);
    this.closeBtn.on('click', this.close, this);
    const [letters, ...groups] = this.levels;
    letters.on('click', () => this.enter(() => this.openLetters()), this);
    for (const [i, button] of groups.entries())
      button.on('click', () => this.enter(() => this.openGroups(LEVELS[i])), this);
    // The levels ask for the progress, too, when one is passed.
    MessageManager.addMessage('PhonicsKids_Passed', this, this.showPassed);
    PbServiceManager.phonicsKidsService.phonicsKidsPassed(this);
  }

  private get levels() {
    return [this.modeBtn0, this.modeBtn1, this.modeBtn2, this.modeBtn3, this.modeBtn4, this.modeBtn5];
  }

  private showPassed(rates: number[] | null) {
    if (!rates) return;
    for (const [i, level] of this.levels.entries()) {
      const icon = level.child('passIcon');
      if (icon) icon.visible = rates[i] >= PASSED;
    }
    this.rates = rates;
    this.hand.callOn();
  }

  /** In the level it may have turned out that there is no microphone. */
  private async enter(open: () => Promise<View | undefined>) {
    const level = await this.openOne(open);
    level?.once('removed', this.hand.callOn, this);
  }

  private async openLetters() {
    const { phonicsKidsService } = PbServiceManager;
    const level = await patiently(this, phonicsKidsService.phonicsKidsLetter);
    if (level?.Data?.List?.length) return openScreen('SpellLeveView', level.Data);
    Tool.tip('暂无数据');
  }

  private async openGroups(Level: (typeof LEVELS)[number]) {
    const { phonicsKidsService } = PbServiceManager;
    const level = await patiently(this, phonicsKidsService.phonicsKidsGroup, { Level });
    if (level?.Data?.List?.length) return openScreen('WordLevelView', level.Data, Level);
    Tool.tip('暂无数据');
  }
}
