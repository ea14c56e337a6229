/*
 * Describes the dialog in which two friends send each other stickers: friends at the left, the
 * talk at the right, and beneath it a bar with an invitation and two buttons. The `var` names are
 * the handles by which the dialog's code fills and switches the parts. The silence, the sticker
 * picker and the nearly transparent hotAreaBox start hidden. hotAreaBox covers talk and bar from
 * 72 to 598, and the buttons and the picker are listed after it so that they lie above it.
 */
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { avatar } from '../../../kit/avatar';
import { button } from '../../../kit/buttons';
import { box, creamPanel, dialogPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { newBadge, personGround, ROWS } from '../rows';

/**
 * The other measures are fixed numbers or follow from TALK, so a change here alone moves nothing
 * inside the dialog.
 */
const SIZE = { width: 1200, height: 626 };
const FRIEND = { width: 272, height: 84 };
const TALK = { x: 336, y: 72, width: 826, height: 436 };
/**
 * 72 + 436 + 10 = 518. The dividing line stands 4 above it at 514, exactly where the picker ends
 * (242 + 272).
 */
const BAR_Y = TALK.y + TALK.height + 10;
const SAID = { width: TALK.width, height: 164 };
/** The last thing said is seen whole above the stickers to answer with. */
const PICKER = {
  x: TALK.x + 20,
  y: TALK.y + SAID.height + 6,
  width: TALK.width - 40,
  height: TALK.height - SAID.height,
};
/**
 * Heights of the talk list without and with the picker. The second, 164, is exactly one row of
 * `said`, so the list then ends at 236 and the picker begins at 242.
 */
export const TALK_HEIGHT = { alone: TALK.height, abovePicker: SAID.height };
const STICKER = { width: 122, height: 118 };

/** Where a message stands: the friend's at the left, the player's own at the right. */
export const SIDES = {
  friend: { face: 60, sticker: 116 },
  own: { face: SAID.width - 60, sticker: SAID.width - 116 - 128 },
};

/**
 * The name is cut at 98 + 172 = 270, just inside the row's 272. The badge ends at 270 too.
 */
const friendRow = box(
  { ...FRIEND, mouseEnabled: true },
  ...personGround(FRIEND, 52),
  label({
    var: 'realName',
    x: 98,
    y: 28,
    anchorY: 0.5,
    size: 23,
    bold: true,
    width: 172,
    overflow: 'hidden',
  }),
  label({ var: 'stateTxt', x: 98, y: 58, anchorY: 0.5, size: 22, color: COLOR.soft }),
  newBadge('noReadBox', 'noReadTxt', { x: 190, y: 42, width: 80 }),
);

/**
 * One message. faceBox and bqIcon have no x here because it depends on who spoke: SIDES holds both
 * values. For the player's own message the sticker starts at 826 - 116 - 128 = 582 and so ends 116
 * from the right, as the friend's starts 116 from the left.
 */
const said = box(
  SAID,
  box(
    { var: 'timeBox', x: SAID.width / 2, y: 2 },
    picture('img/friend/timebg.png', { name: 'ground', sizeGrid: '13,14,13,14', height: 28, anchorX: 0.5 }),
    label({ var: 'timeTxt', y: 14, anchorX: 0.5, anchorY: 0.5, size: 22, color: COLOR.white }),
  ),
  box({ var: 'faceBox', y: 96 }, ...avatar({ x: 0, y: 0, size: 62 })),
  picture('', { var: 'bqIcon', y: 32, width: 128, height: 128 }),
);

/**
 * Stands both in the silence and beside the buttons, so the two read alike.
 */
const INVITATION = '选一个表情，说给好友听吧！';

/** In the place of the talk while nothing was said. */
const silence = box(
  { var: 'silenceBox', x: TALK.x + TALK.width / 2, y: TALK.y, visible: false },
  picture('img/friend/1.png', { y: 176, ...MIDDLE, width: 200, height: 200 }),
  label({ text: INVITATION, y: 322, ...MIDDLE, size: 32, font: FONT.title, color: COLOR.soft }),
);

/**
 * The picture of 112 sits in the middle of a larger cell, which leaves a gap of 5 at the sides and
 * 3 above and below.
 */
const sticker = box(
  { ...STICKER, mouseEnabled: true },
  picture('', {
    var: 'bqIcon',
    x: STICKER.width / 2,
    y: STICKER.height / 2,
    width: 112,
    height: 112,
    ...MIDDLE,
  }),
);

/**
 * Shows two rows of six stickers, 732 by 236, and further rows scroll. Its place leaves the last
 * message in sight.
 */
const stickers = creamPanel(
  { var: 'bqSelectBox', ...PICKER, visible: false, mouseEnabled: true },
  list(
    {
      var: 'selectList',
      x: 24,
      y: 14,
      width: 6 * STICKER.width,
      height: 2 * STICKER.height,
      repeatX: 6,
      ...SCROLLS,
    },
    sticker,
  ),
);

/** To choose a sticker, and to send it. */
const SIGN = { y: BAR_Y + 42, width: 78, height: 78 };

/** What was said with a friend, and the stickers to answer with. */
export class FriendTalkDialogUI extends layout(
  dialogPanel(
    { title: '私聊', titleVar: 'titleTxt', ...SIZE, foot: 28 },
    list({ var: 'friendList', x: 38, y: 76, width: FRIEND.width + 14, height: 510, ...ROWS }, friendRow),
    node('Rect', { x: 330, y: 60, width: 3, height: 538, fillColor: '#f0cf94' }),
    list({ var: 'talkList', ...TALK, repeatX: 1, ...SCROLLS }, said),
    silence,
    node('Rect', { x: TALK.x, y: BAR_Y - 4, width: TALK.width, height: 3, fillColor: '#f0cf94' }),
    node('Rect', {
      var: 'hotAreaBox',
      x: TALK.x,
      y: TALK.y,
      width: TALK.width,
      height: 526,
      fillColor: '#fffaf0',
      alpha: 0.01,
      mouseEnabled: true,
      visible: false,
    }),
    label({
      var: 'inviteTxt',
      text: INVITATION,
      x: TALK.x + 24,
      y: BAR_Y + 42,
      anchorY: 0.5,
      size: 23,
      color: COLOR.soft,
    }),
    button('img/friend/sl_bq.png', { var: 'bqBtn', switches: true, x: TALK.x + TALK.width - 150, ...SIGN }),
    button('img/friend/sl_send.png', {
      var: 'sendBtn',
      switches: true,
      x: TALK.x + TALK.width - 54,
      ...SIGN,
    }),
    stickers,
  ),
) {}
