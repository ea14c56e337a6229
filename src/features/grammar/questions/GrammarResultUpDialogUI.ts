import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { lampTrack } from './lampTrack';

const won = <const V extends string, const T extends string>(place: V, text: T, skin: string, x: number) =>
  box(
    { var: place, x, y: 302 },
    picture(skin, { width: 48, height: 48, ...MIDDLE }),
    title({ var: text, x: 34, size: 30, anchorX: 0 }),
  );

/** Says how a set of questions went. */
export class GrammarResultUpDialogUI extends layout(
  dialogPanel(
    { title: '胜利', titleVar: 'titleTxt', titleImgVar: 'titleImg', width: 640, height: 480, closes: false },
    box(
      { var: 'resultBox', x: 150, y: 186 },
      node('Circle', { radius: 84, fillColor: '#f3e2bd' }),
      node('Pie', { var: 'accuracyPie', radius: 84, startAngle: -90, endAngle: -90 }),
      node('Circle', { radius: 62, fillColor: COLOR.page }),
      title({ var: 'scheduleTxt', y: -6, size: 36 }),
      label({ text: '正确率', y: 28, size: 22, color: COLOR.soft, ...MIDDLE }),
    ),
    lampTrack({ x: 310, y: 180 }),
    picture('img/grammarTrain/crown_b.png', { var: 'crownImg', x: 430, y: 184, ...MIDDLE }),
    won('coinBox', 'goldTxt', 'img/common/金币.png', 200),
    won('diamondBox', 'diamondTxt', 'img/common/钻石.png', 400),
    label({ var: 'tipTxt', x: 320, y: 312, size: 24, ...MIDDLE }),
    pillButton({ var: 'continueBtn', text: '确定', x: 320, y: 417 }),
  ),
) {}
