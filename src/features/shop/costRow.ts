/*
 * Builds a price row of two icons with numbers and fills it from the prices of a thing. The first
 * pair shows whichever money applies, despite its name `goldIcon`; the second is only for diamonds
 * beside coins.
 */
import type { Prices } from '../../core/rules/goods';
import type { Image } from '../../engine/image';
import { node } from '../../engine/layout/description';
import type { Label } from '../../engine/text/label';
import { picture } from '../../kit/panels';
import { label } from '../../kit/text';

/** The price of a thing, in a row around its middle. `showCost` fills it. */
export function costRow(x: number, y: number, size: number) {
  const icon = { width: size * 1.4, height: size * 1.4 };
  return node(
    'HBox',
    { var: 'desSp', x, y, anchorX: 0.5, anchorY: 0.5, space: 5, centers: true },
    picture('', { var: 'goldIcon', ...icon }),
    label({ var: 'priceTxt', size, bold: true }),
    picture('img/common/钻石.png', { var: 'diamondIcon', ...icon }),
    label({ var: 'diamondTxt', size, bold: true }),
  );
}

interface Parts {
  goldIcon: Image;
  priceTxt: Label;
  diamondIcon: Image;
  diamondTxt: Label;
}

/** One kind of money; diamonds beside the coins where both are taken. */
export function showCost(parts: Parts, { stone, goldPrice, diamondPrice }: Prices) {
  // Stones go before all else, then diamonds if there is no gold price, else coins. With gold 0
  // and diamonds 30 the first pair shows 30 diamonds; with nothing set it shows 0 coins.
  const [icon, price] = stone
    ? ['spiritStone', stone]
    : diamondPrice && !goldPrice
      ? ['钻石', diamondPrice]
      : ['金币', goldPrice];
  parts.goldIcon.skin = `img/common/${icon}.png`;
  parts.priceTxt.text = `${price}`;
  const isBoth = goldPrice > 0 && diamondPrice > 0;
  parts.diamondIcon.visible = parts.diamondTxt.visible = isBoth;
  parts.diamondTxt.text = `${diamondPrice}`;
}
