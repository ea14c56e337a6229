/*
 * Lays out the panel of visitors: a head with title, arrow and friend button, and below it a
 * scrolling list with one `line` for each visit. VisitLog sets the height from `heightFor` when
 * lines come or the list folds. Until then the panel is as high as its head, which is also the
 * result for no lines.
 */
import { list, type MembersOf, node } from '../../../../engine/layout/description';
import type { Cell } from '../../../../engine/list/list';
import { redDot } from '../../../../kit/badges';
import { button, quietButton } from '../../../../kit/buttons';
import { box, picture, SCROLLS } from '../../../../kit/panels';
import { FONT } from '../../../../kit/style';
import { label, styledText } from '../../../../kit/text';

const WIDTH = 284;
/**
 * The list stands at x 14, so 284 - 28 = 256 leaves 14 free on either side.
 */
const LINE = { width: WIDTH - 28, height: 102 };
/**
 * Lines in sight at once. One visit makes the panel 68 + 102 + 18 = 188 high, two make it 290, and
 * so do three.
 */
const LINES = 2;
const HEAD = 68;

/** The list is as high as its first lines; more lines are scrolled to. */
export const heightFor = (lines: number) => HEAD + (lines ? Math.min(lines, LINES) * LINE.height + 18 : 0);

/**
 * VisitLog fills the texts by these names and knows a tap by `visitBtn`, so a name changed here
 * must change there too.
 */
const line = box(
  LINE,
  node('Rect', { x: 6, width: LINE.width - 12, height: 2, fillColor: '#ecca90' }),
  label({ var: 'timeTxt', x: 10, y: 5, size: 23, color: '#a8743c' }),
  styledText({ var: 'msgTxt', x: 10, y: 34, width: 170, height: 58, fontSize: 24 }),
  quietButton({
    var: 'visitBtn',
    text: '拜访',
    x: LINE.width - 39,
    y: 48,
    width: 72,
    height: 56,
    size: 25,
    mouseEnabled: true,
  }),
);

export type VisitLine = Cell<MembersOf<typeof line>>;

/** The visitors, at the left edge; the list folds up. */
export const visitBox = box(
  { var: 'msgBox', x: 14, y: 116, width: WIDTH, height: HEAD, mouseEnabled: true },
  node('Rect', { var: 'msgPanel', width: WIDTH, height: HEAD, radius: 24, fillColor: '#fffaf0', alpha: 0.8 }),
  label({ text: '小屋动态', x: 22, y: 34, size: 26, font: FONT.title, anchorY: 0.5 }),
  picture('img/dialog/next.png', {
    var: 'msgArrow',
    x: 168,
    y: 34,
    width: 40,
    height: 40,
    anchorX: 0.5,
    anchorY: 0.5,
  }),
  box({ var: 'msgHotArea', switches: true, width: 196, height: HEAD, mouseEnabled: true }),
  button(
    'img/mainview/friend.png',
    { var: 'friendBtn', x: WIDTH - 46, y: 34, width: 64, height: 64 },
    redDot(56, 10, 'friendDot'),
  ),
  list(
    {
      var: 'msgList',
      x: 14,
      y: HEAD,
      width: LINE.width,
      height: LINES * LINE.height,
      repeatX: 1,
      ...SCROLLS,
    },
    line,
  ),
);
