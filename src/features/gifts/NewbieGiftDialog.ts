/*
 * Shows the gifts of the first seven days, six in a list and the last as a large item, and claims
 * the one that is ready on a tap. After a claim the days are drawn anew and the reward opens; what
 * follows when that closes depends on the day. Days one to six point at the close button, while
 * the seventh opens the month's dialog. The wings offer a preview of that month beforehand.
 */
import { AlertDialog } from '../../app/dialogs/AlertDialog';
import { fitDialog } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { FIRST_HAIR } from '../../core/rules/outfit';
import { clock } from '../../engine/time/clock';
import { ImgUtil } from '../../figures/ImgUtil';
import { RoleSkeleton } from '../../figures/RoleSkeleton';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import { TestDis } from '../../net/TestDis';
import { PbServiceManager } from '../../service/PbServiceManager';
import {
  CLAIMED,
  callToGift,
  type DayCell,
  type GiftDay,
  giftLook,
  LATER,
  READY,
  shine,
  showState,
} from './dayCell';
import { NewbieGiftDialogUI } from './NewbieGiftDialogUI';
import { inSuit } from './suits';

const LAST = 7;
/**
 * The tip is shown for one such span and hidden for the next.
 */
const BLINK = 3000;

/** A gift for each of the first seven days. The last one leads over to those of a month. */
export class NewbieGiftDialog extends NewbieGiftDialogUI {
  constructor() {
    super();
    this.name = 'NewbieGiftDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    // The days are looked up at the time of the tap, so this handler stays right after the data
    // has been replaced.
    this.sixdayList.onCellTap = (index) => this.claim(this.days[index]);
    // bigRewardBtn has no handler of its own; the claim hangs on the whole item.
    this.bigItem.on('click', () => this.claim(this.days[LAST - 1]), this);
    this.wingBox.on('click', () => openScreen('MonthGiftDialog', true), this);
    const { roleId } = GameData.userInfoModule;
    this.skinImg.addChild(new RoleSkeleton(roleId, inSuit(roleId, 'beach'), 0.82));
    this.aniBox.addChild(new SkeletonBox('newspine/unlimit/zmd.sk', '02', 0.33));
    clock.every(BLINK, this.blink, this);
    tapHere(this.bigRewardBtn);
    this.showDays();
    callToGift(this.days, this);
  }

  /** The data comes anew with each connection. */
  private get data() {
    return GameData.newbieGiftData;
  }

  /**
   * Keeps the first seven entries; the month's dialog takes those after them. Without data the
   * list is empty and the last day is undefined.
   */
  private get days() {
    return this.data?.ActDetails.slice(0, LAST) ?? [];
  }

  private showDays() {
    const { days } = this;
    // Only the first day still to come counts as next. The comparison is by object, so it must be
    // found in the same data that is drawn.
    const next = days.find(({ RecFlag }) => RecFlag === LATER);
    this.sixdayList.show(days.slice(0, LAST - 1), (cell, day) => {
      this.showGift(cell, day);
      showState(cell, day, day === next);
    });
    const last = days[LAST - 1];
    const isReady = last?.RecFlag === READY;
    this.lastClearImg.visible = last?.RecFlag === CLAIMED;
    this.bigSelectImg.visible = this.bigRewardBtn.visible = isReady;
    // Without data both `last` and `next` are undefined and would be equal, hence the check that
    // there is a last day.
    this.bigTomorrowFlag.visible = !!last && last === next;
    shine(this.bigAniBox, isReady, 1.5);
  }

  private showGift(cell: DayCell, { DetailId, Awards }: GiftDay) {
    // Props of the second day are always shown by the hair of the player's role.
    const hair =
      DetailId === 2 && Awards.Props?.length ? FIRST_HAIR[GameData.userInfoModule.roleId] : undefined;
    // If the role has no entry in FIRST_HAIR, the second day falls back to the look of its awards
    // like the others.
    const { icon, text } = hair ? { icon: ImgUtil.getPropImgUrl(hair), text: 'x1' } : giftLook(Awards);
    cell.dayTxt.text = `第${DetailId}天`;
    cell.icon.skin = icon;
    cell.countTxt.text = text;
  }

  /**
   * Accepts undefined, since the seventh day is missing while there is no data.
   */
  private async claim(day?: GiftDay) {
    if (!this.data || day?.RecFlag !== READY) return;
    const { DetailId } = day;
    // Day 3 is cell 2 of the list. Day 7 would be cell 6, which the list of six lacks, so the
    // large item is locked instead.
    const place = this.sixdayList.cellAt(DetailId - 1) ?? this.bigItem;
    const asked = PbServiceManager.activityService.ActRecAwards(this, { ActId: this.data.Id, DetailId });
    const paid = (await lockWhile(place, asked))?.Data;
    if (!paid) return;
    this.showDays();
    const isLast = DetailId === LAST;
    // The wing is added to what the reward screen shows for the last day; the service's answer
    // itself is left unchanged.
    const reward = await openScreen('RewardDialog', isLast ? { ...paid, BSWing: 1 } : paid);
    // Today has nothing more to give: a hand shows the way on.
    if (reward) reward.closeHandler = () => (isLast ? this.beginMonth() : tapHere(this.closeBtn));
  }

  /**
   * The month's dialog is awaited first, so that the notice comes up after it and this dialog
   * closes last.
   */
  private async beginMonth() {
    TestDis.Emit('openMonthGift');
    await openScreen('MonthGiftDialog');
    const news = '恭喜你成功开启月度打卡活动，更多奖励等你来领！';
    new AlertDialog(news, null, null, true, '活动通知').popup();
    this.close();
  }

  private blink() {
    this.wingTip.visible = !this.wingTip.visible;
  }
}
