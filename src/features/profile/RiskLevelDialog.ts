import { keepFit } from '../../app/fit';
import { stayWhile } from '../../app/stayWhile';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { PropEnum } from '../../core/PbConst';
import {
  type AdventurerLevel,
  adventurerLevels,
  HIGHEST_ADVENTURER,
} from '../../core/tables/adventurerLevels';
import { assign } from '../../engine/assign';
import { tween } from '../../engine/time/tween';
import { EffectUtil } from '../../figures/EffectUtil';
import { TestDis } from '../../net/TestDis';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { follow } from '../../widgets/follow';
import { leadBack } from '../../widgets/leadBack';
import { burst } from '../../widgets/playing/burst';
import { showCoins } from '../../widgets/showMoney';
import { BAR, BESIDE, IN_FRONT, PRIVILEGES_Y, RiskLevelDialogUI } from './RiskLevelDialogUI';
import { RiskVipShow } from './RiskVipShow';
import { showPrivilege } from './showPrivilege';

/** Each level after the first one has brought a privilege. */
const privilegesUpTo = (level: number) =>
  Object.values(adventurerLevels).filter((_, at) => at > 0 && at < level);

/** A card has two short lines: the second one begins with what the privilege brings. */
function showOnCard(cell: Parameters<typeof showPrivilege>[0], level: AdventurerLevel) {
  showPrivilege(cell, level);
  cell.vipTxt.text = level.privilege.replace(/(?=金币|种树)/, '\n');
}

/** The adventurer's medals and privileges, which privilege coins buy. */
export class RiskLevelDialog extends RiskLevelDialogUI {
  /** The level whose medal is in the middle; the player may look at others. */
  currentLevel = this.ownLevel;

  constructor() {
    super();
    this.name = 'RiskLevelDialog';
    this.popupEffect = null;
    keepFit(this);
    if (this.vipList.scrollBar) this.vipList.scrollBar.barVisible = false;
    this.closeBtn.on('click', this.close, this);
    leadBack(this, this.closeBtn);
    this.preBtn.on('click', () => this.showMedals(this.currentLevel - 1), this);
    this.nextBtn.on('click', () => this.showMedals(this.currentLevel + 1), this);
    this.lvUpBtn.on('click', this.levelUp, this);
    this.hadVipBtn.on('click', this.showPrivileges, this);
    // The level may also rise when the player has asked for it before this was opened: the next level has another
    // price.
    TestDis.AddNotice('Update_Risk', this, this.showLevel);
    showCoins(this);
    this.showMedals(this.ownLevel);
    follow(this, ['bag'], this.showProgress);
  }

  private showLevel() {
    this.showMedals(this.ownLevel);
    this.showProgress();
  }

  private get ownLevel() {
    return GameData.accountInfoModule.roleLevel;
  }

  /** Shows the medal of a level between its neighbours. */
  private showMedals(level: number) {
    if (!adventurerLevels[level]) return;
    this.currentLevel = level;
    this.preBtn.visible = this.preStand.visible = level > 1;
    this.nextBtn.visible = this.nextStand.visible = level < HIGHEST_ADVENTURER;
    this.medalList.show([level - 1, level, level + 1], (cell, nr, at) => {
      const shown = adventurerLevels[nr];
      const isOwn = nr === this.ownLevel;
      cell.alpha = shown ? 1 : 0;
      const { medal, name } = at === 1 ? IN_FRONT : BESIDE;
      assign(cell.medalBox, medal);
      assign(cell.nameBox, name);
      cell.glow.visible = isOwn;
      EffectUtil.removeRotate(cell.glow);
      if (isOwn) EffectUtil.rotate(cell.glow);
      if (!shown) return;
      cell.titleTxt.text = shown.name;
      cell.medalImg.skin = `img/achieve/${shown.medal}.png`;
    });
    const privileges = privilegesUpTo(level);
    this.vipList.show(privileges, showOnCard);
    // The privilege of this level is the last one.
    this.vipList.scrollToIndex(privileges.length - 1);
    this.noVipTxt.visible = !privileges.length;
  }

  /** The privilege coins, and how much of the next level's price they are. */
  private showProgress() {
    const coins = GameDataController.getPropCountById(PropEnum.Prop999);
    this.stoneTxt.text = `${coins}`;
    const price = adventurerLevels[this.ownLevel + 1]?.price ?? 0;
    const isHighest = this.ownLevel >= HIGHEST_ADVENTURER;
    for (const part of [this.lvUpBtn, this.expBar, this.currentExpTxt, this.totalExpTxt])
      part.visible = !isHighest;
    this.hadVipBtn.y = isHighest ? PRIVILEGES_Y.highest : PRIVILEGES_Y.usual;
    // It can be tapped all the same: the server then says where more coins come from.
    this.lvUpBtn.gray = coins < price;
    this.totalExpTxt.text = `${price}`;
    this.posFlag.x = this.expMask.width = price ? BAR * Math.min(coins / price, 1) : 0;
  }

  private async levelUp() {
    const risen = await stayWhile(this.lvUpBtn, PbServiceManager.accountService.upgradeRoleLevel(this));
    if (!risen) return;
    SoundUtil.playLocalSound('sound/new/risk_lv_up.wav');
    const medal = this.medalList.cellAt(1);
    if (!medal) return;
    tween(assign(medal.medalBox, { scale: 0.3 }), { scale: IN_FRONT.medal.scale }, 500, { ease: 'backOut' });
    burst(this, medal.medalImg, 330);
  }

  private showPrivileges() {
    if (this.ownLevel < 2) return Tool.tip('当前冒险家等级还没有特权哦~');
    new RiskVipShow(privilegesUpTo(this.ownLevel)).popup();
  }
}
