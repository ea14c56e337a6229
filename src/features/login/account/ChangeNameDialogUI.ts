/*
 * Lays out the renaming dialog: the remaining changes, a name field and a button that carries the
 * price in diamonds. ChangeNameDialog fills msgTxt and accountNameTxt as it is constructed, so the
 * text written here for msgTxt is soon replaced.
 */
import { prices } from '../../../core/tables/prices';
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { COLOR, TONE } from '../../../kit/style';
import { label, title } from '../../../kit/text';

/**
 * The input lies on its picture with a margin of 20 at the sides and 4 above and below: 428 - 40 =
 * 388, 72 - 8 = 64. The price is read once, when this class is defined.
 */
export class ChangeNameDialogUI extends layout(
  dialogPanel(
    { title: '更改名称', titleVar: 'titleTxt', titleImgVar: 'titleImg', width: 540, height: 373 },
    label({ var: 'msgTxt', text: '(每月限修改两次)', x: 270, y: 92, anchorX: 0.5, size: 24 }),
    picture('img/login/input.png', { sizeGrid: '29,31,29,31', x: 56, y: 146, width: 428, height: 72 }),
    node('TextInput', {
      var: 'accountNameTxt',
      prompt: '请输入要改的名称',
      align: 'center',
      x: 76,
      y: 150,
      width: 388,
      height: 64,
      fontSize: 30,
      color: COLOR.dark,
      promptColor: '#c7a06b',
    }),
    button(
      TONE.orange.skin,
      { var: 'okBtn', sizeGrid: '30,36,36,36', x: 270, y: 310, width: 270, height: 70 },
      title({ text: '修改', x: 76, y: 31, size: 32 }),
      picture('img/common/钻石.png', { x: 150, y: 32, width: 44, height: 44, ...MIDDLE }),
      title({ var: 'okTxt', text: `${prices.name.diamonds}`, x: 206, y: 31, size: 30 }),
    ),
  ),
) {}
