import { keepFit } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { eggAt } from '../../core/rules/egg';
import { tween } from '../../engine/time/tween';
import { playersPet } from '../../figures/playersPet';
import { playersRole } from '../../figures/playersRole';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import type { DataOf } from '../../net/protocol';
import { TestDis } from '../../net/TestDis';
import { SoundUtil } from '../../sound/SoundUtil';
import { frameOf, type RewardItem, rewardItems, showRewardRow } from '../../widgets/rewards/rewardCells';
import { LevelUpDialogUI } from './LevelUpDialogUI';

type Growth = DataOf<'Account.AddExp'>;

const BADGE = 'newspine/unlimit/uieffect_tubiao.sk';

/** Players below this level are shown the way on. The first words already bring two levels. */
const NEWCOMER = 3;

/** Levels that nobody has been told of yet: one may follow the other within a battle. */
const untold: Growth[] = [];

/**
 * Celebrates a new level and its gifts. The dialog may be made long before it pops up: battles show it at their end.
 */
export class LevelUpDialog extends LevelUpDialogUI {
  constructor(private readonly data: Growth) {
    super();
    this.name = 'LevelUpDialog';
    this.popupEffect = null;
    this.closeEffect = null;
    untold.push(data);
    keepFit(this);
    this.levelTxt.text = `${data.CurrentLevel}`;
    this.levelTxt.alpha = 0;
    this.closeBtn.visible = false;
    this.closeBtn.on('click', this.close, this);
  }

  /** Again while it is open: to the front. */
  override popup() {
    super.popup();
    const isNew = !this.aniBox.children.length;
    if (isNew) this.celebrate(untold.splice(0, untold.indexOf(this.data) + 1));
    SoundUtil.playLocalSound('sound/new/level_up.wav');
    if (eggGrowsTo(this.data.CurrentLevel ?? 0) && GameData.petModuleList)
      openScreen('EggHatchDialog', GameData.getPetModule().petModelId);
  }

  private celebrate(levels: Growth[]) {
    this.aniBox.addChild(new SkeletonBox(BADGE, 'up', 0.45, false, this.shown));
    tween(this.levelTxt, { alpha: 1 }, 1000, { delay: 500 });
    this.roleBox.addChild(playersRole(1.45, 'Cheer'));
    this.petBox.addChild(playersPet(1.4)).cheer(true);
    const gifts = giftsOf(levels);
    showRewardRow(this.giftList, gifts, 650);
    for (const [order, cell] of this.giftList.shownCells.entries()) {
      cell.scale = 0;
      tween(cell, { scaleX: 1, scaleY: 1 }, 320, { ease: 'backOut', delay: 900 + order * 150 });
    }
  }

  /** Only now it can be closed. */
  private shown = () => {
    const [badge] = this.aniBox.children as SkeletonBox[];
    badge.changeAni('up_idle');
    this.closeBtn.visible = true;
    if ((this.data.CurrentLevel ?? 0) <= NEWCOMER) tapHere(this.closeBtn);
  };

  override close() {
    if (GameData.lvUpDialog === this) GameData.lvUpDialog = undefined;
    super.close();
  }
}

/** Whether this level cracks the egg, or lets it hatch. */
function eggGrowsTo(level: number) {
  const { eggState: before } = GameData;
  if (before < 0 || eggAt(level) === before) return false;
  GameData.eggState = eggAt(level);
  TestDis.Emit('updateEgg');
  return true;
}

function giftsOf(levels: Growth[]): RewardItem[] {
  const sum = (of: (growth: Growth) => number | undefined) =>
    levels.reduce((total, growth) => total + (of(growth) ?? 0), 0);
  const stamina = sum(({ AddStamina }) => AddStamina);
  return [
    ...rewardItems({
      Coin: sum(({ Awards }) => Awards?.Coin),
      Diamond: sum(({ Awards }) => Awards?.Diamond),
      Props: levels.flatMap(({ Awards }) =>
        (Awards?.Props ?? []).map(({ PropId, Change }) => ({ PropID: PropId, Change })),
      ),
    }),
    ...(stamina ? [{ icon: 'img/common/alive.png', text: `x${stamina}`, frame: frameOf() }] : []),
  ];
}
