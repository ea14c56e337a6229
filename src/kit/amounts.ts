import { node } from '../engine/layout/description';
import { box, picture } from './panels';
import { title } from './text';

/** How much of something the player has: `textVar` is the number beside its icon. */
export const amount = <const T extends string>(of: {
  textVar: T;
  skin: string;
  x: number;
  width?: number;
}) => {
  const { textVar, skin, x, width = 164 } = of;
  return box(
    { x, y: 42 },
    node('Rect', { y: -21, width, height: 42, radius: 21, fillColor: '#0b3f6e', alpha: 0.62 }),
    picture(skin, { x: 8, width: 54, height: 54, anchorX: 0.5, anchorY: 0.5 }),
    title({ var: textVar, text: '0', x: width / 2 + 14, size: 27, edge: '#0b3f6e' }),
  );
};

/** Stamina, coins and something else in the right corner, beside a help button. `showMoney` or `showCoins` fills them. */
export const purseWith = (skin: string) =>
  [
    amount({ textVar: 'eneryTxt', skin: 'img/common/alive.png', x: -690, width: 170 }),
    amount({ textVar: 'goldTxt', skin: 'img/common/金币.png', x: -482, width: 180 }),
    amount({ textVar: 'stoneTxt', skin, x: -264, width: 170 }),
  ] as const;

export const purse = purseWith('img/common/钻石.png');
