/*
 * Lays out the card of one thing in the shop and fills it from an `Item`. Whether the thing is
 * owned, worn or sold out decides the background, the line in the middle and the button.
 * `drawItem` sets each of these both ways, so a card can be drawn again for another thing without
 * traces of the last.
 */
import type { PropDataModule } from '../../core/records/prop';
import { costOf, isOnceOnly, isWearable } from '../../core/rules/goods';
import { isWorn } from '../../core/worn';
import type { MembersOf } from '../../engine/layout/description';
import type { Cell } from '../../engine/list/list';
import { ImgUtil } from '../../figures/ImgUtil';
import { pillButton } from '../../kit/buttons';
import { box, MIDDLE, picture } from '../../kit/panels';
import { COLOR, TONE } from '../../kit/style';
import { label, title } from '../../kit/text';
import { costRow, showCost } from './costRow';

/** One thing in the shop. */
export interface Item {
  entry: PropDataModule;
  /** In percent. */
  discount?: number;
  isSold?: boolean;
}

const CARD = { width: 222, height: 230 };

export const itemCell = () =>
  box(
    CARD,
    picture('img/market/itembg1.png', { var: 'bg', sizeGrid: '34,34,42,34', ...CARD }),
    picture('', { var: 'icon', x: 111, y: 47, width: 84, height: 84, ...MIDDLE }),
    box(
      { var: 'badge', x: 142, y: 12 },
      picture('img/market/off.png'),
      title({ var: 'badgeTxt', x: 42, y: 22, size: 25, edge: '#a8211a' }),
    ),
    picture('img/market/clear.png', { var: 'ownedIcon', x: 192, y: 30, width: 46, height: 46, ...MIDDLE }),
    label({ var: 'nameTxt', x: 111, y: 106, ...MIDDLE, size: 25, bold: true }),
    costRow(111, 137, 25),
    label({ var: 'stateTxt', x: 111, y: 136, ...MIDDLE, size: 25, color: COLOR.soft }),
    pillButton({
      var: 'buyBtn',
      textVar: 'buyTxt',
      mouseEnabled: true,
      text: '购买',
      x: 111,
      y: 184,
      width: 172,
      height: 54,
      size: 27,
    }),
  );

/**
 * Taken from the layout itself, so a `var` renamed there shows up as a type error in `drawItem`.
 */
type ItemCell = Cell<MembersOf<ReturnType<typeof itemCell>>>;

/**
 * Things that can be bought again never count as owned, however many the player has.
 */
export const isOwned = ({ moduleId, PropNum }: PropDataModule) => PropNum > 0 && isOnceOnly(moduleId);

export function drawItem(cell: ItemCell, { entry, discount = 0, isSold = false }: Item) {
  const owned = isOwned(entry);
  // An unowned thing of level 3 gets `itembg3`; owned things and those without a level get
  // `itembg1`.
  cell.bg.skin = `img/market/itembg${(!owned && entry.level) || 1}.png`;
  ImgUtil.getPropImg(cell.icon, entry.propId);
  cell.nameTxt.text = entry.propName;
  cell.badge.visible = discount > 0;
  // Tells what is left to pay, in tenths: a discount of 20 reads 8折.
  cell.badgeTxt.text = `${(100 - discount) / 10}折`;
  cell.ownedIcon.visible = owned;
  showCost(cell, costOf(entry, 1, discount));
  // Sold out goes before owned. This text and the price share one place on the card, so the price
  // shows only while the text is empty.
  cell.stateTxt.text = isSold ? '(售罄)' : owned ? '已拥有' : '';
  cell.desSp.visible = !cell.stateTxt.text;
  cell.gray = isSold;
  const worn = isWorn(entry.propId);
  cell.buyTxt.text = worn ? '穿戴中' : owned && isWearable(entry.moduleId) ? '穿戴' : owned ? '查看' : '购买';
  cell.buyBtn.gray = worn;
  const { skin, edge } = owned ? TONE.blue : TONE.orange;
  cell.buyBtn.skin = skin;
  cell.buyTxt.strokeColor = edge;
}
