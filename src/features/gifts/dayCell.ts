import { GameData } from '../../core/GameData';
import type { Reward } from '../../core/reward';
import type { Activity } from '../../core/serverRecords';
import type { MembersOf } from '../../engine/layout/description';
import type { Cell, List } from '../../engine/list/list';
import { ImgUtil } from '../../figures/ImgUtil';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { pillButton } from '../../kit/buttons';
import { box, MIDDLE, picture } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';

export type GiftDay = Activity['ActDetails'][number];
export const [LATER, READY, CLAIMED] = [0, 1, 2];

const FOLDER = 'img/activity/newbiegift';
/** The days of a month are low, those of a week tall. */
const isLow = (height: number) => height < 100;
/** Where the amount ends. */
const footOfCount = (height: number) => height - (isLow(height) ? 14 : 8);
const MANY_DIAMONDS = 500;
/** This id stands for the suit of the gods, which is another one for each role. */
const GOD_SUIT = 8004;

interface Size {
  width: number;
  height: number;
  icon: number;
  /** A name is longer than a number: the gift stands above it, beside the day. */
  isNamed?: boolean;
}

/** The gift in the middle, its amount or the button below. */
const tallPlaces = ({ width, height }: Size) => {
  const [x, stamp, button] = [width / 2, height / 190, 14 + height / 4.5];
  return {
    gift: { x, y: height / 2 + 3 },
    day: 12 + height / 25,
    count: { x, size: 16 + height / 18 },
    stamp: { x: width - 45 * stamp, y: 45 * stamp, scale: 0.85 * stamp },
    button: { x, y: height - 4 - button / 2, width: 74 + height / 4, height: button },
  };
};

/** The gift beside its amount, or above its name; the button takes the place of the day. */
const lowPlaces = ({ width, height, isNamed }: Size) => ({
  gift: isNamed ? { x: width / 2 + 36, y: height / 2 - 17 } : { x: 27, y: height / 2 + 12 },
  day: 20,
  count: { x: isNamed ? width / 2 : width - 33, size: 22 },
  stamp: { x: width - 13, y: 13, scale: 0.34 },
  button: { x: isNamed ? 49 : width / 2, y: 21, width: 86, height: 34 },
});

/** A day with its gift. All of it can be tapped, so its parts take no taps. */
export const dayCell = (size: Size) => {
  const { width, height, icon } = size;
  const at = isLow(height) ? lowPlaces(size) : tallPlaces(size);
  return box(
    { width, height, mouseEnabled: true },
    picture(`${FOLDER}/itembg.png`, { var: 'itembg', sizeGrid: '26,26,32,26', width, height }),
    box({ var: 'aniBox', x: width / 2, y: height / 2 }),
    picture('', { var: 'icon', ...at.gift, width: icon, height: icon, ...MIDDLE }),
    label({ var: 'dayTxt', x: 12, y: 7, size: at.day, bold: true, color: COLOR.soft }),
    title({ var: 'countTxt', ...at.count, y: footOfCount(height), anchorY: 1, edge: '#8a4f1d' }),
    picture(`${FOLDER}/selectImg.png`, {
      ...{ var: 'selectImg', x: -6, y: -6, width: width + 12, height: height + 8 },
      ...{ sizeGrid: '32,32,32,32', visible: false },
    }),
    picture(`${FOLDER}/clearicon.png`, { var: 'clearImg', ...at.stamp, visible: false, ...MIDDLE }),
    picture(`${FOLDER}/tipimg.png`, { var: 'tomorrowFlag', x: width - 40, y: -4, visible: false, ...MIDDLE }),
    pillButton({
      ...{ var: 'rewardBtn', text: '领取', tone: 'green', visible: false, mouseEnabled: false },
      ...{ ...at.button, size: 18 + height / 20 },
    }),
  );
};

type Parts = MembersOf<ReturnType<typeof dayCell>>;
export type DayCell = Cell<Parts>;
export type DayList = List<Parts>;

/** The picture that stands for a gift: the last part that is in it, of props, soul stones, diamonds and coins. */
export function giftLook({ Props = [], Stone = 0, Diamond = 0, Coin = 0 }: Reward) {
  const things = [
    ...Props.map(({ PropID, Change }) => ({ icon: propIcon(PropID), count: Change })),
    { icon: `${FOLDER}/gemicon.png`, count: Stone },
    { icon: Diamond > MANY_DIAMONDS ? `${FOLDER}/diamondmore.png` : 'img/common/钻石.png', count: Diamond },
    { icon: `${FOLDER}/goldicon.png`, count: Coin },
  ];
  const { icon = '', count = 0 } = things.findLast(({ count }) => count > 0) ?? {};
  return { icon, text: count ? `x${count}` : '' };
}

const propIcon = (id: number) =>
  id === GOD_SUIT ? `${FOLDER}/ts${GameData.userInfoModule.roleId}.png` : ImgUtil.getPropImgUrl(id);

/** `isNext`: the gift can be claimed tomorrow. A player who only looks around is offered nothing. */
export function showState(cell: DayCell, { RecFlag }: GiftDay, isNext: boolean, isPreview = false) {
  const isReady = RecFlag === READY;
  cell.tomorrowFlag.visible = isNext;
  cell.clearImg.visible = cell.itembg.gray = cell.icon.gray = RecFlag === CLAIMED;
  cell.selectImg.visible = isReady;
  const { rewardBtn, countTxt, height } = cell;
  rewardBtn.visible = isReady && !isPreview;
  // The button would hide the amount.
  countTxt.y =
    rewardBtn.visible && !isLow(height) ? rewardBtn.y - rewardBtn.height / 2 + 2 : footOfCount(height);
  shine(cell.aniBox, isReady && !isPreview, cell.height / 200);
}

/** The light behind a gift that can be taken. */
export function shine(place: DayCell['aniBox'], isLit: boolean, scale: number) {
  place.destroyChildren();
  if (isLit) place.addChild(new SkeletonBox('newspine/unlimit/guangxiao_1.sk', 'huangse', scale));
}
