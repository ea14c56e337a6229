/*
 * Draws a scene with a floor and the houseImg picture, whose skin HouseLookDialog sets. Its anchor
 * is at the bottom middle, so a house of any height stands at y 486.
 */
import { layout } from '../../engine/layout/layout';
import { dialogPanel, MIDDLE, picture } from '../../kit/panels';

export class HouseLookDialogUI extends layout(
  dialogPanel(
    { title: '购买预览', width: 760, height: 560, foot: 24 },
    picture('img/market/houseBg.png', { x: 380, y: 268, width: 692, height: 396, ...MIDDLE }),
    picture('img/market/houseFloor.png', { x: 380, y: 466, width: 692, height: 120, ...MIDDLE }),
    picture('', { var: 'houseImg', x: 380, y: 486, anchorX: 0.5, anchorY: 1 }),
  ),
) {}
