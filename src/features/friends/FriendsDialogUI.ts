/*
 * Describes the friends dialog as a tree of nodes and turns it into a base class whose members are
 * the nodes named by `var`. The positions derive from a few shared measures, so a change to the
 * width of a row carries through to both panels. Later children of `frame` lie over earlier ones:
 * the side panel comes first and can hide under the main panel, and the dots come last. The tree
 * gives the state at opening, with the first page visible and the panel wide.
 */
import { type Description, list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button, closeButton, pillButton } from '../../kit/buttons';
import { withName } from '../../kit/entry';
import { box, creamPanel, picture, SCREEN, SCROLLS } from '../../kit/panels';
import { rewardCell } from '../../kit/rewards';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { friendsCard } from '../../widgets/friendsCard';
import { medalRow } from '../../widgets/medalRow';
import {
  AROUND_ROWS,
  applicantRow,
  friendRow,
  letterRow,
  NARROW,
  newDot,
  ROW,
  ROWS,
  strangerRow,
} from './rows';

/** The panel takes the whole width, and leaves room for the side panel when that is out. */
const PANEL = { x: 182, y: 56, width: ROW.width + AROUND_ROWS, height: 616 };
/**
 * A page has room for four whole rows: 4 × 122 + 3 × 8 = 512 of 516.
 */
const INNER = { x: 30, y: 72, height: 516 };
/**
 * With this width `SIDE_X.out` is 1268 − 376 = 892, at the right edge of the wide panel.
 * `SIDE_X.in` is 906 − 376 = 530, where it ends level with the narrowed panel and is covered by
 * it.
 */
const SIDE = { width: 376, height: 568 };
/**
 * 188 + 4 = 192, the axis of both the card and the letter, and the middle of the letter's ground
 * (26 + 332 / 2). `Letters` centres the awards on it too.
 */
export const CENTER = SIDE.width / 2 + 4;

/** Where the side panel stands out, and where it lies under the panel. */
export const SIDE_X = {
  out: PANEL.x + PANEL.width - SIDE.width,
  in: PANEL.x + NARROW + AROUND_ROWS - SIDE.width,
};

/**
 * `name` matches the key of the page in the dialog and also sets the place: '1' to '4' give y 122,
 * 244, 366 and 488, which leaves 10 between tabs of 112. The ground must keep the name 'bg', by
 * which the dialog finds it to change its skin.
 */
const tab = <const V extends string>(named: V, name: string, text: string, sticker: number) => {
  const y = PANEL.y + 66 + (Number(name) - 1) * 122;
  return box(
    { var: named, name, x: 14, y, width: 180, height: 112, mouseEnabled: true },
    picture('img/friend/未选中.png', { name: 'bg', width: 180, height: 112 }),
    picture(`img/friend/${sticker}.png`, { x: 86, y: 40, width: 68, height: 68, anchorX: 0.5, anchorY: 0.5 }),
    label({ text, x: 86, y: 90, anchorX: 0.5, anchorY: 0.5, size: 26, bold: true }),
  );
};

/**
 * Starts hidden, so that nothing is said to be missing before an answer has come. The children
 * keep their tuple type, through which a button inside, such as `findBtn`, still becomes a typed
 * member of the dialog.
 */
const empty = <const V extends string, const C extends readonly Description[] = []>(
  named: V,
  text: string,
  sticker: number,
  ...child: C
) =>
  box(
    { var: named, visible: false },
    picture(`img/friend/${sticker}.png`, { x: ROW.width / 2, y: 190, anchorX: 0.5, anchorY: 0.5 }),
    label({ text, x: ROW.width / 2, y: 272, anchorX: 0.5, size: 25, color: COLOR.soft }),
    ...child,
  );

/** The height of the recommended players: three rows. */
export const RECOMMENDED = 384;

/**
 * All four pages lie on this one spot, so only one of them may be visible at a time. `listBox`
 * starts so, in step with the dialog's first `currentTab`.
 */
const page = { x: INNER.x, y: INNER.y };

/** Players whom the player may ask: found by number, or recommended. */
const strangers = box(
  { var: 'addBox', visible: false, ...page },
  node('Rect', {
    width: ROW.width - 200,
    height: 66,
    radius: 33,
    fillColor: '#ffffff',
    lineColor: '#ecca90',
    lineWidth: 3,
  }),
  picture('img/friend/search.png', { x: 22, y: 13 }),
  node('TextInput', {
    var: 'searchTxt',
    x: 74,
    y: 3,
    width: ROW.width - 300,
    height: 60,
    type: 'number',
    maxChars: 12,
    prompt: '输入对方ID',
    fontSize: 26,
    color: COLOR.dark,
    promptColor: '#c7a06b',
  }),
  pillButton({ var: 'searchBtn', text: '搜索', x: ROW.width - 96, y: 34, width: 156 }),
  label({ text: '注：ID可以点击主页个人头像查看', x: 22, y: 72, size: 24, color: COLOR.soft }),
  list({ var: 'resultBox', y: 108, repeatX: 1 }, strangerRow()),
  box(
    { var: 'recommendBox', y: 108 },
    label({ text: '推荐好友', x: 8, size: 24, bold: true }),
    list({ var: 'recommendList', y: 32, width: ROW.width + 16, height: RECOMMENDED, ...ROWS }, strangerRow()),
    empty('nobodyBox', '暂时没有推荐的好友，输入ID找一找吧', 8),
  ),
);

const cardButton = <const V extends string>(named: V, skin: string, text: string, x: number, y: number) =>
  button(
    skin,
    { var: named, x, y, hitArea: withName(88, 26) },
    label({ text, x: 44, y: 86, anchorX: 0.5, size: 25 }),
  );

/** How much larger than elsewhere the medals on the card are. */
export const WORN = 1.25;

/**
 * Shares the side panel with the letter below: `SidePanel.open` shows one and hides the other. It
 * may start visible, since the side panel itself lies hidden at first.
 */
const card = box(
  { var: 'roleInfoBox' },
  title({ var: 'fname', x: CENTER, y: 36, size: 30 }),
  label({ var: 'fstate', x: CENTER, y: 55, anchorX: 0.5, size: 23, color: COLOR.soft }),
  friendsCard(CENTER - 166, 84),
  box({ var: 'wornBox', y: 367, scale: WORN }, medalRow('wornList', 0, 0)),
  cardButton('talkBtn', 'img/friend/talk.png', '聊天', CENTER - 70, 469),
  cardButton('houseBtn', 'img/friend/visit.png', '去做客', CENTER + 70, 469),
  // This button asks nothing, so it keeps away from the others.
  button('img/friend/delete.png', { var: 'deleteBtn', x: SIDE.width - 38, y: 42, width: 56, height: 56 }),
);

/**
 * The claim button lies inside `awardBox`, so a letter without gifts hides it together with the
 * list. A text higher than 170 scrolls in `msgPanel`.
 */
const letter = box(
  { var: 'msgInfoBox', visible: false },
  title({ var: 'fromTxt', x: CENTER, y: 36, size: 30 }),
  label({ var: 'timeTxt', x: CENTER, y: 59, anchorX: 0.5, size: 24, color: COLOR.soft }),
  picture('img/dialog/innerbg.png', { x: 26, y: 94, width: 332, height: 364, sizeGrid: '30,30,30,30' }),
  node(
    'Panel',
    { var: 'msgPanel', x: 44, y: 110, width: 304, height: 170, ...SCROLLS },
    label({ var: 'msgTxt', width: 294, size: 25, leading: 6, wordWrap: true }),
  ),
  box(
    { var: 'awardBox' },
    label({ text: '附件：', x: 44, y: 286, size: 24, color: COLOR.soft }),
    list({ var: 'awardList', x: CENTER, y: 322, spaceX: 12, spaceY: 12 }, rewardCell()),
    pillButton({ var: 'reciveBtn', textVar: 'reciveTxt', text: '领取', x: CENTER, y: 500, width: 220 }),
  ),
);

/**
 * The widths here are those for full rows. `SidePanel.makeRoom` sets the panel, its ground, the
 * ribbon, the close button and two of the lists anew by the same sums (width − 36, width / 2,
 * width − 8, row + 16), so both places must change together.
 */
export class FriendsDialogUI extends layout(
  box(
    SCREEN,
    box(
      { var: 'frame' },
      creamPanel(
        { var: 'infoBox', x: SIDE_X.in, y: PANEL.y + 34, ...SIDE, mouseEnabled: true },
        card,
        letter,
        button('img/friend/back.png', { var: 'backBtn', x: 46, y: 40 }),
      ),
      tab('tab1', '1', '好友列表', 36),
      tab('tab2', '2', '添加好友', 30),
      tab('tab3', '3', '好友申请', 27),
      tab('tab4', '4', '好友消息', 29),
      creamPanel(
        { var: 'panel', ...PANEL, mouseEnabled: true },
        picture('img/dialog/innerbg.png', {
          var: 'page',
          x: 18,
          y: 58,
          width: PANEL.width - 36,
          height: 540,
          sizeGrid: '30,30,30,30',
        }),
        box(
          { var: 'ribbon', x: PANEL.width / 2 },
          picture('img/dialog/title_orange.png', { anchorX: 0.5, y: -38 }),
          title({ var: 'titleTxt', text: '好友列表', size: 36, y: -6 }),
        ),
        // A hand from the right would call to the button that closes the side panel.
        closeButton({ x: PANEL.width - 8, y: 4, handFrom: 'left' }),
        box(
          { var: 'listBox', ...page },
          list({ var: 'friendList', width: ROW.width + 16, height: INNER.height, ...ROWS }, friendRow()),
          empty(
            ...(['noFriendsBox', '这里还没有好友，快去认识新朋友吧！', 1] as const),
            pillButton({
              var: 'findBtn',
              text: '添加好友',
              tone: 'green',
              x: ROW.width / 2,
              y: 374,
              width: 220,
            }),
          ),
        ),
        strangers,
        box(
          { var: 'msgBox', visible: false, ...page },
          empty('noRequestsBox', '现在没有新的好友申请', 8),
          list({ var: 'msgList', width: ROW.width + 16, height: INNER.height, ...ROWS }, applicantRow()),
        ),
        box(
          { var: 'emailBox', visible: false, ...page },
          empty('noLettersBox', '还没有收到消息', 8),
          list({ var: 'emailList', width: ROW.width + 16, height: INNER.height, ...ROWS }, letterRow()),
        ),
      ),
      newDot('newMsg', 26, PANEL.y + 320),
      newDot('newSysMsg', 26, PANEL.y + 442),
    ),
  ),
) {}
