/*
 * Shows the gifts of a month in two lists, small days and great ones, and claims a day that is
 * ready when its cell is tapped. The days come from the same data as the newbie gift, after its
 * first seven entries, so a DetailId is always 7 more than the day shown. A claim asks the
 * service, draws the days anew and then opens the reward. In preview the same cells are drawn, but
 * nothing can be claimed.
 */
import { fitDialog } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { ImgUtil } from '../../figures/ImgUtil';
import { RoleSkeleton } from '../../figures/RoleSkeleton';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import { Wings } from '../../figures/Wings';
import { PbServiceManager } from '../../service/PbServiceManager';
import {
  CLAIMED,
  callToGift,
  type DayCell,
  type DayList,
  type GiftDay,
  giftLook,
  LATER,
  READY,
  showState,
} from './dayCell';
import { MonthGiftDialogUI } from './MonthGiftDialogUI';
import { inSuit } from './suits';

/** The days before belong to the newbie gift. */
const WEEK = 7;
const FROST_WINGS = 4012;
/**
 * Prop ids from which the three pictures in the explanation beneath the hero are made.
 */
const [RING, FRAME, FRAGMENT] = [10, 803, 20];

const WINGS_DAY = 7;

/** The great gifts by their day; the wings are shown whatever the server names. */
const GREAT: Record<number, { text: (count: string) => string; icon?: string }> = {
  [WINGS_DAY]: { text: () => '冰霜魔翼', icon: 'img/activity/newbiegift/wing2.png' },
  14: { text: (count) => `进化戒指${count}` },
  21: { text: () => '冰雪岛头像框' },
  28: { text: () => '天神套装' },
};
/**
 * This day has no entry in GREAT, so it stays among the small ones and only gets the background of
 * the great.
 */
const LAST = 31;

/** Each week ends with a great gift. */
const SMALL_DAYS = WEEK - 1;
/**
 * DetailId 14 is day 7 and so great; DetailId 15 is day 8 and small.
 */
const isSmall = ({ DetailId }: GiftDay) => !(DetailId - WEEK in GREAT);

/** A gift for each day of a month. It can be looked at before it begins. */
export class MonthGiftDialog extends MonthGiftDialogUI {
  /**
   * showDays comes before showWeek, because the list needs its cells before it can scroll to one.
   */
  constructor(private readonly isPreview = false) {
    super();
    this.name = 'MonthGiftDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.ringImg.skin = ImgUtil.getPropImgUrl(RING);
    this.frameImg.skin = ImgUtil.getPropImgUrl(FRAME);
    this.chipImg.skin = ImgUtil.getPropImgUrl(FRAGMENT);
    const { roleId } = GameData.userInfoModule;
    this.wingAniBox.addChild(new Wings(FROST_WINGS, 0.2));
    this.roleAniBox.addChild(new RoleSkeleton(roleId, inSuit(roleId, 'gods'), 0.9));
    this.showDays();
    this.showWeek();
    if (!isPreview) callToGift(this.days, this);
  }

  /** The data comes anew with each connection. */
  private get data() {
    return GameData.newbieGiftData;
  }

  /**
   * Cuts by position while the day's number comes from DetailId, so the entries must be in order
   * with the newbie days first. Without data there are no days.
   */
  private get days() {
    return this.data?.ActDetails.slice(WEEK) ?? [];
  }

  /**
   * Only the first day still to come is marked as next; a preview marks none. The tap handler is
   * set together with the cells, because its index counts within that list's own days and not
   * within the month.
   */
  private showDays() {
    const { days } = this;
    const next = this.isPreview ? undefined : days.find(({ RecFlag }) => RecFlag === LATER);
    const draw = (cell: DayCell, day: GiftDay) => {
      this.showGift(cell, day);
      showState(cell, day, day === next, this.isPreview);
      if (this.isPreview && day.DetailId - WEEK === WINGS_DAY)
        cell.aniBox.addChild(new SkeletonBox('newspine/unlimit/zmd.sk', '02', 0.3));
    };
    const show = (list: DayList, shown: GiftDay[]) => {
      list.show(shown, draw);
      list.onCellTap = (index) => this.claim(shown[index], list.cellAt(index));
    };
    show(this.sixdayList, days.filter(isSmall));
    show(
      this.bigItemList,
      days.filter((day) => !isSmall(day)),
    );
  }

  /** The list has room for one week; the others are a swipe away. */
  private showWeek() {
    // Goes to the start of the week that holds the first unclaimed small day: index 8 is day 10,
    // and 8 - 8 % 6 = 6 is day 8. When everything is claimed findIndex gives -1 and the list stays
    // where it is.
    const today = this.days.filter(isSmall).findIndex(({ RecFlag }) => RecFlag !== CLAIMED);
    if (!this.isPreview && today > 0) this.sixdayList.scrollToIndex(today - (today % SMALL_DAYS));
  }

  /**
   * A great gift's words and icon go before those from the awards. Day 14 names no icon, so it
   * keeps the one from the awards and puts their count into its text.
   */
  private showGift(cell: DayCell, { DetailId, Awards }: GiftDay) {
    const day = DetailId - WEEK;
    const { icon, text } = giftLook(Awards);
    const great = GREAT[day];
    cell.dayTxt.text = `第${day}天`;
    cell.itembg.skin = `img/activity/newbiegift/${great || day === LAST ? 'ziRectlight' : 'itembg'}.png`;
    cell.icon.skin = great?.icon ?? icon;
    cell.countTxt.text = great?.text(text) ?? text;
  }

  private async claim(day: GiftDay, cell?: DayCell) {
    if (this.isPreview || !this.data || !cell || day.RecFlag !== READY) return;
    const { DetailId } = day;
    // The service is asked with the DetailId that counts the newbie week, not with the day written
    // on the cell.
    const asked = PbServiceManager.activityService.ActRecAwards(this, { ActId: this.data.Id, DetailId });
    const paid = (await lockWhile(cell, asked))?.Data;
    if (!paid) return;
    this.showDays();
    const reward = await openScreen('RewardDialog', paid);
    // Today has nothing more to give: a hand shows the way on.
    if (reward) reward.closeHandler = () => tapHere(this.closeBtn);
  }
}
