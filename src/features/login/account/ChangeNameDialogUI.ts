import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { dialogPanel, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';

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
    pillButton({ var: 'okBtn', textVar: 'okTxt', text: '300', x: 270, y: 310, width: 220 }),
    picture('img/common/钻石.png', { x: 176, y: 285, width: 44, height: 44, mouseEnabled: false }),
  ),
) {}
