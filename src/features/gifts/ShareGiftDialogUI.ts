/*
 * Lays out the page about invitations: a picture of friends at the left and two panels at the
 * right, one above the other. The upper one tells the reward and holds the button, the lower one
 * shows three sums.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { helpCorner, wayBack } from '../../kit/topBar';

/**
 * Shared by both panels to keep their edges in line; they differ only in y and height.
 */
const PANEL = { x: 540, width: 720 };

/** One sum of all invitations. */
const sum = <const V extends string>(textVar: V, nr: number, caption: string) =>
  box(
    { x: 60 + nr * 206, y: 78 },
    picture('img/dialog/list_bg.png', { sizeGrid: '30,30,30,30', width: 188, height: 118 }),
    title({ var: textVar, text: '0', x: 94, y: 44, size: 38 }),
    label({ text: caption, x: 94, y: 78, anchorX: 0.5, size: 22, color: COLOR.soft }),
  );

/**
 * Both buttons lie in this one place, so only one may be visible at a time. The dialog switches
 * them together, depending on whether a reward is due.
 */
const payButton = { x: 570, y: 166, width: 220, height: 76 };

/**
 * The sums stand 206 apart and are 188 wide, so the third ends at 60 + 2 * 206 + 188 = 660 within
 * the panel's 720. The reward text given here is that for one friend, the same the dialog writes
 * while nothing is due.
 */
export class ShareGiftDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    picture('img/sharegift/friends.png', { x: 36, y: 146 }),
    creamPanel(
      { ...PANEL, y: 112, height: 262 },
      label({ text: '活动1：成功邀请好友注册创角获得奖励', x: 40, y: 26, size: 28, bold: true }),
      label({ text: '好友复习时答对30个单词，就能领取', x: 40, y: 64, size: 22, color: COLOR.soft }),
      picture('img/common/金币.png', { x: 80, y: 138, width: 76, height: 76, ...MIDDLE }),
      picture('', { var: 'chipImg', x: 170, y: 138, width: 76, height: 76, ...MIDDLE }),
      label({
        var: 'inviteRewardTxt',
        text: '金币30000+万能碎片x10',
        x: 40,
        y: 188,
        size: 26,
        color: COLOR.soft,
      }),
      pillButton({ var: 'inviteBtn', text: '立即邀请', ...payButton }),
      pillButton({ var: 'getRewardBtn', text: '领取奖励', tone: 'green', visible: false, ...payButton }),
    ),
    creamPanel(
      { ...PANEL, y: 410, height: 232 },
      picture('img/dialog/title_orange.png', { x: 130, y: 14, scale: 0.62, ...MIDDLE }),
      title({ text: '我的成就', x: 130, y: 12, size: 26 }),
      sum('registSuccTxt', 0, '邀请注册'),
      sum('rewardGoldTxt', 1, '奖励金币'),
      sum('rewardChipTxt', 2, '奖励碎片'),
    ),
    box({ var: 'topsp' }, wayBack('邀请有礼', 'titleTxt'), helpCorner('explainBtn')),
  ),
) {}
