/*
 * Lays out the panel that tells of one prop: picture in a frame, name, count and description. The
 * texts are placeholders, which StuffTipsView replaces before it makes the panel visible.
 */
import { viewLayout } from '../../engine/layout/layout';
import { closeButton } from '../../kit/buttons';
import { box, picture } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';

/**
 * StuffTipsView places the panel by its width and height. The icon of 72 sits centred in the frame
 * of 96, hence 24 + 12 = 36.
 */
export class StuffTipsViewUI extends viewLayout(
  box(
    { width: 428, height: 237 },
    picture('img/dialog/msgbg.png', {
      sizeGrid: '34,34,34,34',
      width: 428,
      height: 237,
      mouseEnabled: true,
    }),
    picture('img/common/itemBg1.png', { var: 'itembg', x: 24, y: 24, width: 96, height: 96 }),
    picture('', { var: 'propIcon', x: 36, y: 36, width: 72, height: 72 }),
    title({ var: 'nameTxt', text: '物品名称', x: 140, y: 50, anchorX: 0, size: 30 }),
    label({ var: 'numTxt', text: '拥有：', x: 140, y: 80, size: 22, color: COLOR.soft }),
    label({
      var: 'desTxt',
      text: '描述：',
      x: 28,
      y: 134,
      width: 372,
      height: 80,
      size: 22,
      leading: 4,
      wordWrap: true,
    }),
    closeButton({ x: 414, y: 14, width: 52, height: 52 }),
  ),
) {}
