/*
 * Lays out the mode dialog as three equal buttons, which MywordModeSelect fills and wires up.
 */
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

/**
 * The parts carry a name and no var, since all three buttons have the same ones; MywordModeSelect
 * looks them up with button.child. Renaming one here would leave its picture or text unset there.
 */
const mode = <const V extends string>(name: V, x: number) =>
  button(
    'img/myword/infoBg.png',
    // The hand lies beside the star.
    { var: name, x, y: 206, sizeGrid: '30,30,30,30', width: 190, height: 240, handAt: { x: 116, y: 204 } },
    picture('', { name: 'icon', x: 95, y: 78, ...MIDDLE, width: 96, height: 96 }),
    label({ name: 'title', x: 95, y: 156, ...MIDDLE, size: 32, font: FONT.title }),
    picture('img/myword/star_g.png', { name: 'star', x: 95, y: 204, ...MIDDLE, width: 46, height: 46 }),
  );

/**
 * Centred on the panel's 720: 360 is its middle, with 216 to either side.
 */
export class MywordModeSelectUI extends layout(
  dialogPanel(
    { title: '模式选择', width: 720, height: 380, foot: 26 },
    mode('studyBtn', 144),
    mode('meanBtn', 360),
    mode('spellBtn', 576),
  ),
) {}
