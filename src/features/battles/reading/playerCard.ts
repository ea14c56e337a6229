/*
 * Describes the card with the player's avatar, name and three amounts, and fills it from GameData.
 * playerCard only lays out the parts; showPlayer writes to them, so it needs a screen in which
 * they are already built.
 */
import { GameData } from '../../../core/GameData';
import { type MembersOf, node } from '../../../engine/layout/description';
import { showAvatar } from '../../../figures/avatar';
import { amount } from '../../../kit/amounts';
import { avatar } from '../../../kit/avatar';
import { box } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { showMoney } from '../../../widgets/showMoney';

const DARK = '#0b3f6e';
/**
 * The three amounts share this left edge and scale, and add only their own y, 50 apart: 82, 132,
 * 182.
 */
const PURSE = { x: 26, scaleX: 0.86, scaleY: 0.86 };

/** Over the pet: the name of its player, and what the player owns. */
export const playerCard = () =>
  box(
    { x: 128, y: 92 },
    node('Rect', { y: 4, width: 264, height: 76, radius: 38, fillColor: DARK, alpha: 0.62 }),
    ...avatar({ face: 'logoImg', x: 44, y: 42, size: 66 }),
    title({ var: 'nameTxt', x: 98, y: 42, width: 154, size: 26, anchorX: 0, edge: DARK, overflow: 'hidden' }),
    box({ ...PURSE, y: 82 }, amount({ textVar: 'eneryTxt', skin: 'img/common/alive.png', x: 0 })),
    box({ ...PURSE, y: 132 }, amount({ textVar: 'goldTxt', skin: 'img/common/金币.png', x: 0 })),
    box({ ...PURSE, y: 182 }, amount({ textVar: 'stoneTxt', skin: 'img/common/钻石.png', x: 0 })),
  );

/**
 * The parameter type is derived from playerCard, so a var renamed there fails here at compile
 * time.
 */
export function showPlayer(ui: MembersOf<ReturnType<typeof playerCard>>) {
  showAvatar(ui.logoImg, ui.headBox);
  ui.nameTxt.text = GameData.userInfoModule.realName;
  showMoney(ui);
}
