import { layout } from '../../engine/layout/layout';
import { avatar } from '../../kit/avatar';
import { closeButton, pillButton } from '../../kit/buttons';
import { box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';

const SCALE = 1.32;
const ways = { x: 1090, width: 270, height: 84, size: 34 };

export class ShareToFriendDialogUI extends layout(
  box(
    SCREEN,
    box(
      { var: 'shareImg', x: 236, y: 46, width: 500, height: 461, scale: SCALE },
      picture('img/sharegift/sharebg.png'),
      picture('img/sharegift/slogon.png', { x: 250, y: 56, ...MIDDLE }),
      box({ var: 'wingBox', x: 118, y: 318 }),
      box({ var: 'roleBox', x: 118, y: 396 }),
      ...avatar({ face: 'photoFrame', x: 282, y: 164, size: 50 }),
      label({ var: 'uNameTxt', text: 'User Name', x: 326, y: 150, width: 148, size: 23, overflow: 'hidden' }),
      label({ text: '我已经学会了', x: 360, y: 204, anchorX: 0.5, size: 18, color: COLOR.soft }),
      title({ var: 'wordsTxt', x: 360, y: 252, size: 34 }),
      picture('', { var: 'qcodeImg', x: 250, y: 304, width: 126, height: 126 }),
      label({
        ...{
          text: '扫码注册\n下载APP\n免费体验',
          x: 384,
          y: 320,
          width: 92,
          height: 96,
          size: 18,
          leading: 8,
        },
        valign: 'middle',
      }),
    ),
    closeButton({ x: 236 + 500 * SCALE, y: 50 }),
    pillButton({ var: 'toFriendBtn', text: '分享给好友', tone: 'green', y: 250, ...ways }),
    pillButton({ var: 'timelineBtn', text: '分享到朋友圈', tone: 'blue', y: 360, ...ways }),
    pillButton({ var: 'saveImgBtn', text: '保存图片', y: 470, ...ways }),
    label({
      ...{ var: 'onlyHereTxt', visible: false, x: 1090, y: 560, width: 330, anchorX: 0.5, align: 'center' },
      text: '手机现在还扫不开这个码。\n请家长用 npm run share\n重新打开游戏，再来分享。',
      ...{ size: 24, leading: 8, color: '#ffffff' },
    }),
  ),
) {}
