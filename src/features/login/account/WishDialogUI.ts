import { layout } from '../../../engine/layout/layout';
import { closeButton, pillButton } from '../../../kit/buttons';
import { box, dialogPanel, picture } from '../../../kit/panels';
import { label } from '../../../kit/text';
import { codeCard, writingSheet } from './feedbackParts';

const LINES = { size: 24, leading: 8, wordWrap: true } as const;

export class WishDialogUI extends layout(
  dialogPanel(
    { title: '反馈', titleVar: 'titleTxt', width: 960, height: 540, foot: 36, closes: false },
    label({ ...LINES, text: '01 添加客服微信，有问题随时联系我们哦', x: 64, y: 88, width: 300 }),
    box({ var: 'kefuBox' }, codeCard({ name: 'kfCode' }, { x: 64, y: 184, size: 248 })),
    label({
      ...LINES,
      ...{ var: 'rightDesTxt', text: '02 在线征集反馈意见，被采纳后会有专属奖励相送哦' },
      ...{ x: 436, y: 88, width: 460 },
    }),
    box(
      { var: 'wayBox', x: 666 },
      picture('img/mainview/service.png', {
        ...{ y: 314, width: 108, height: 108, anchorX: 0.5, anchorY: 0.5 },
      }),
      pillButton({ var: 'feedbackBtn', text: '立即填写', y: 420, width: 240, height: 72, size: 32 }),
    ),
    box(
      { var: 'writeBox', x: 436, y: 184 },
      writingSheet('nameTxt', '写下您宝贵的意见', { x: 0, y: 0, width: 460, height: 196 }),
      pillButton({ var: 'okBtn', text: '完成', x: 230, y: 242 }),
    ),
    closeButton({ var: 'returnBtn', x: 952, y: 4 }),
  ),
) {}
