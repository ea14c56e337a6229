import { list, type MembersOf } from '../../../engine/layout/description';
import type { Cell } from '../../../engine/list/list';
import { button, pillButton } from '../../../kit/buttons';
import { box, creamPanel, picture, SCROLLS } from '../../../kit/panels';
import { bubbleBeside } from '../../../kit/speech';
import { label, title } from '../../../kit/text';

const tab = <const V extends string>(name: V, caption: string, x: number) =>
  box(
    { var: name, x, y: 14, width: 148, height: 56, mouseEnabled: true },
    picture('img/common/tab_focus.png', {
      var: `${name}Focus`,
      sizeGrid: '24,40,26,40',
      width: 148,
      height: 56,
    }),
    title({ var: `${name}Txt`, text: caption, x: 75, y: 26, size: 24 }),
  );

/** A line shows an event, a notice, or nothing. */
const line = box(
  { width: 296, height: 70 },
  picture('img/common/itembg.png', { var: 'lineBg', sizeGrid: '20,20,20,20', width: 296, height: 64 }),
  label({ var: 'msgTxt', x: 14, y: 6, width: 196, size: 22, overflow: 'hidden' }),
  label({ var: 'timeTxt', x: 14, y: 34, size: 22, color: '#a8743c' }),
  pillButton({ var: 'visitBtn', text: '前往', tone: 'blue', x: 250, y: 31, width: 80, height: 50, size: 22 }),
  picture('img/mainview/horn.png', { var: 'hornImg', x: 8, y: 8, width: 46, height: 46 }),
  label({ var: 'updateTxt', x: 60, y: 18, width: 176, size: 22, overflow: 'hidden' }),
  button('img/dialog/next.png', { var: 'dtailBtn', x: 264, y: 31, width: 48, height: 48 }),
);

export type MessageLine = Cell<MembersOf<typeof line>>;

/** Where the lines begin, how far each is from the next, and the room below the last one. */
export const LINES = { top: 80, step: 74, foot: 26 };
/** The room of the pet that says something below few lines. */
export const TELLER = 146;

/**
 * What happened on the player's island, and what is new in the game; it slides in from the left edge. Its page is as
 * high as what there is to tell.
 */
export const messageBox = box(
  { var: 'msgBox', x: -360, width: 360, visible: false },
  creamPanel({ var: 'msgPage', width: 328, mouseEnabled: true }),
  box(
    { var: 'tellerBox', visible: false },
    box({ var: 'tellerPet', x: 72, y: 122 }),
    bubbleBeside({ x: 110, width: 204, height: 116 }),
    label({
      var: 'tellerTxt',
      x: 146,
      y: 12,
      width: 154,
      height: 82,
      size: 22,
      leading: 5,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
  ),
  tab('msgTab', '词城动态', 16),
  tab('updateTab', '更新日志', 164),
  list({ var: 'msgList', x: 16, y: LINES.top, width: 296, repeatX: 1, spaceY: 4, ...SCROLLS }, line),
  button('img/mainview/menu.png', { var: 'msgArrow', switches: true, x: 328, width: 64, height: 64 }),
);
