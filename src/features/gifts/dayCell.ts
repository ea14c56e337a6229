import { GameData } from '../../core/GameData';
import type { Reward } from '../../core/reward';
import type { Activity } from '../../core/serverRecords';
import type { MembersOf } from '../../engine/layout/description';
import type { Cell, List } from '../../engine/list/list';
import type { GameNode } from '../../engine/node';
import { ImgUtil } from '../../figures/ImgUtil';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import { pillButton } from '../../kit/buttons';
import { box, MIDDLE, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { say } from '../../sound/say';

export type GiftDay = Activity['ActDetails'][number];
export const [LATER, READY, CLAIMED] = [0, 1, 2];

const FOLDER = 'img/activity/newbiegift';
const MANY_DIAMONDS = 500;
/** This id stands for the suit of the gods, which is another one for each role. */
const GOD_SUIT = 8004;

interface Size {
  width: number;
  height: number;
  icon: number;
}

/** The great gifts of a month have names in place of amounts, and stand beside them. */
const isLow = (height: number) => height < 150;

/** What can be done with the gift is told by a button or a ribbon of this size. */
const STATE = { width: 140, height: 50 };

/** Where the amount of a tall day stands above the lower edge: alone, and over a button. */
const AMOUNT = { alone: 28, raised: 78 };

const tallPlaces = ({ width, height }: Size) => ({
  gift: { x: width / 2, y: height / 2 + 2 },
  day: { x: 14, y: 10 },
  count: title({ var: 'countTxt', x: width / 2, y: height - AMOUNT.alone, size: 28, edge: '#8a4f1d' }),
  stamp: { x: width - 42, y: 42, scale: 0.85 },
  state: { x: width / 2, y: height - 34 },
});

/** The gift on the left; beside it the day, or the button, above the name. */
const lowPlaces = ({ width, height, icon }: Size) => {
  const x = (width + icon) / 2 + 3;
  return {
    gift: { x: 10 + icon / 2, y: height / 2 - 2 },
    day: { x, y: height / 2 - 42, anchorX: 0.5 },
    count: label({ var: 'countTxt', x, y: height / 2 + 20, ...MIDDLE, size: 25, font: FONT.title }),
    // A tick in the corner leaves the gift in sight.
    stamp: { skin: 'img/common/checkbox_s.png', x: width - 26, y: 28, scale: 0.7 },
    state: { x, y: height / 2 - 24 },
  };
};

/** A day with its gift. All of it can be tapped, so its parts take no taps. */
export const dayCell = (size: Size) => {
  const { width, height, icon } = size;
  const at = isLow(height) ? lowPlaces(size) : tallPlaces(size);
  return box(
    { width, height, mouseEnabled: true },
    picture(`${FOLDER}/itembg.png`, { var: 'itembg', sizeGrid: '26,26,32,26', width, height }),
    box({ var: 'aniBox', x: width / 2, y: height / 2 }),
    picture('', { var: 'icon', ...at.gift, width: icon, height: icon, ...MIDDLE }),
    label({ var: 'dayTxt', ...at.day, size: 24, bold: true, color: COLOR.soft }),
    at.count,
    picture(`${FOLDER}/selectImg.png`, {
      var: 'selectImg',
      x: -6,
      y: -6,
      width: width + 12,
      height: height + 8,
      sizeGrid: '32,32,32,32',
      visible: false,
    }),
    picture(`${FOLDER}/clearicon.png`, { var: 'clearImg', ...at.stamp, visible: false, ...MIDDLE }),
    picture(`${FOLDER}/tipimg.png`, { var: 'tomorrowFlag', ...at.state, visible: false, ...MIDDLE }),
    pillButton({
      var: 'rewardBtn',
      text: '领取',
      visible: false,
      // The whole day takes the tap.
      mouseThrough: true,
      ...at.state,
      ...STATE,
      size: 28,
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
  const { rewardBtn, countTxt, dayTxt, height } = cell;
  cell.tomorrowFlag.visible = isNext;
  cell.clearImg.visible = cell.itembg.gray = cell.icon.gray = RecFlag === CLAIMED;
  cell.selectImg.visible = isReady;
  rewardBtn.visible = isReady && !isPreview;
  // The hand reaches over the days beside it.
  cell.zOrder = rewardBtn.visible ? 1 : 0;
  rewardBtn.children.find((part) => part instanceof SkeletonBox)?.destroy();
  if (rewardBtn.visible) tapHere(rewardBtn);
  // Ribbon and button lie where the day or the amount was.
  const isCovered = isNext || rewardBtn.visible;
  if (isLow(height)) dayTxt.visible = !isCovered;
  else countTxt.y = height - (isCovered ? AMOUNT.raised : AMOUNT.alone);
  shine(cell.aniBox, rewardBtn.visible, height / 200);
}

/** Children who don't read yet hear that a gift waits. */
export function callToGift(days: GiftDay[], dialog: GameNode) {
  if (days.some(({ RecFlag }) => RecFlag === READY)) say('sound/guide/gift.wav', dialog);
}

/** The light behind a gift that can be taken. */
export function shine(place: DayCell['aniBox'], isLit: boolean, scale: number) {
  place.destroyChildren();
  if (isLit) place.addChild(new SkeletonBox('newspine/unlimit/guangxiao_1.sk', 'huangse', scale));
}
