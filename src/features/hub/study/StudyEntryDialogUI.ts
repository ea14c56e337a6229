/*
 * Describes the whole entrance as one tree of nodes and turns it into the class that the dialog
 * extends. The panels come from shared helpers with general names such as go or title; named gives
 * each copy its own, and these become the fields that the dialog and its helpers use. The three
 * tab boxes take up the same space, so one of them at a time has to be shown. The timeline finds
 * the nodes it moves by their compId.
 */
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { named } from '../../../engine/layout/named';
import { backButton, button } from '../../../kit/buttons';
import { withName } from '../../../kit/entry';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { tab } from '../../../kit/tabs';
import { label } from '../../../kit/text';
import { arrows, bookPanel, hint, hintBelow, reviewPanel, studyPanel } from './panels';

const TAB = { width: 180, height: 66 };

/**
 * The name is the tab's place, which the dialog turns back into a number at a tap. The tabs start
 * at 0, 188 and 376, so the last one ends at 556, the width of tabBox: 3 * 180 and two gaps of 8.
 */
const page = <const V extends string>(named: V, text: string, at: number) =>
  tab({
    var: named,
    name: String(at),
    text,
    x: at * (TAB.width + 8),
    y: 4,
    ...TAB,
    size: 30,
    handFrom: 'below',
  });

/**
 * The tabs have a box of their own because the help moves them as one into guideTabBox. The tip
 * points to x 388, near the middle of the second tab, which runs from 112 + 188 = 300 to 480.
 */
const topBar = box(
  { var: 'topsp' },
  box(
    { var: 'top_left' },
    box(
      { var: 'tabBox', x: 112, y: 12, width: 3 * TAB.width + 16, height: 76 },
      page('tab0', '单词大冒险', 0),
      page('tab1', '教材单词', 1),
      page('tab2', '更多内容', 2),
    ),
    backButton({ x: 56, y: 50 }),
    hintBelow('jcTipBox', '这里可以选择合适的教材学习哦~', 388, 78),
  ),
  box(
    { var: 'top_right' },
    button('img/studyEntry/report.png', { var: 'dingyueBtn', x: -220, y: 50 }),
    button('img/studyEntry/about.png', { var: 'aboutBtn', x: -136, y: 50 }),
    button('img/common/问题.png', { var: 'helpBtn', x: -52, y: 50, width: 72, height: 72 }),
  ),
);

/** Nodes that the timeline moves. */
const [ISLAND, GO, GO_TO_BOOK] = [1, 2, 3];

/**
 * The title is empty because IslandPanel writes it. What stands beside the leading button is
 * gathered in dmxBeside, so that the help can fade it with one alpha and put its picture there.
 */
const adventure = box(
  { var: 'adventureBox' },
  named(
    studyPanel(
      { title: '', ground: 'sea', change: 'map', go: 'challageBtn', compId: GO },
      picture('img/studyEntry/area1.png', {
        var: 'islandImg',
        compId: ISLAND,
        x: 274,
        y: 218,
        ...MIDDLE,
        width: 350,
        height: 280,
        mouseEnabled: true,
      }),
    ),
    {
      panel: 'dmxGoImg',
      title: 'islandTxt',
      change: 'changeIslandBtn',
      processBox: 'dmxProcessBox',
      processMask: 'dmxProcessMask',
      process: 'dmxProcessTxt',
      go: 'dmxBtn',
    },
  ),
  box(
    { var: 'dmxBeside' },
    ...arrows,
    named(reviewPanel(0), {
      count: 'jrDmxReviewTxt',
      done: 'dmxComIcon',
      review: 'dmxfxBtn',
      mode: 'modeTxt',
      drawTip: 'dmxFxBox',
      draw: 'lotBtn',
    }),
    named(bookPanel, {
      words: 'dmxZbBtn',
      review: 'dmxFxBookBtn',
      errors: 'dmxCcBtn',
      collection: 'dmxscBtn',
    }),
  ),
);

/**
 * Both tabs use the same arrows and bookPanel, so a change to those shows in both. The tip points
 * to x 298, y 542, a little above the holder of the leading button, which stands at 24 + 274 = 298
 * and 122 + 472 = 594.
 */
const textbook = box(
  { var: 'bookBox' },
  named(
    studyPanel(
      { title: '请选择教材', ground: 'desk', change: 'books', go: 'addBookBtn', compId: GO_TO_BOOK },
      picture('img/studyEntry/cover.png', {
        var: 'emptyImg',
        x: 274,
        y: 188,
        ...MIDDLE,
        width: 160,
        height: 206,
        mouseEnabled: true,
      }),
      picture('', {
        var: 'bookcoverImg',
        x: 274,
        y: 212,
        ...MIDDLE,
        width: 200,
        height: 267,
        mouseEnabled: true,
      }),
      button('img/studyEntry/unitTraining.png', {
        var: 'unitTrainingBtn',
        x: 76,
        y: 112,
        hitArea: withName(76, 30),
      }),
      label({ text: '单元练习', x: 76, y: 150, anchorX: 0.5, size: 26, font: FONT.title }),
      label({ text: '换词书', x: 476, y: 150, anchorX: 0.5, size: 26, font: FONT.title }),
      label({ var: 'noSelectTxt', text: '暂未选择教材', x: 274, y: 304, anchorX: 0.5, size: 28, bold: true }),
    ),
    {
      panel: 'jcGoImg',
      title: 'jcTxt',
      change: 'bookChangeBtn',
      processBox: 'jcProcessBox',
      processMask: 'jcProcessMask',
      process: 'jcProcessTxt',
      go: 'jcBtn',
    },
  ),
  hint('jcxzTip', '点击这里，进入选择教材~', 298, 542),
  box(
    { var: 'jcBeside' },
    ...arrows,
    named(reviewPanel(1), {
      count: 'jrJcReviewTxt',
      done: 'jcComIcon',
      review: 'ncFxBtn',
      mode: 'jcModeTxt',
      drawTip: 'jcLotTIp',
      draw: 'jcLotBtn',
    }),
    named(bookPanel, { words: 'jcZbBtn', review: 'jcFxBookBtn', errors: 'jcCcBtn', collection: 'jcScBtn' }),
  ),
);

const CARD = { width: 288, height: 192 };

/**
 * The cards are set 304 apart, their width and a gap of 16. The lower row starts half a step
 * further in, at 194 + 152 = 346, so both rows have their middle at 650.
 */
const course = <const V extends string>(name: V, skin: string, x: number, y: number) =>
  button(`img/studyEntry/${skin}.png`, { var: name, x, y, ...CARD });

const more = box(
  { var: 'otherBox' },
  course('pdBtn', 'phonics', 194, 270),
  course('ybBtn', 'symbols', 498, 270),
  course('yfBtn', 'grammar', 802, 270),
  course('zfBtn', 'typing', 1106, 270),
  course('fyBtn', 'dictionary', 346, 500),
  course('csBtn', 'test', 650, 500),
  course('pdyxBtn', 'games', 954, 500),
  picture('img/common/star.png', { x: 780, y: 418, ...MIDDLE, width: 56, height: 56 }),
);

/**
 * The pictures get no x here, since HelpPage sets it at each layout: 624, where the review panel
 * begins, or 324 when no button leads on. The box for the tabs comes after the dark ground so that
 * they stand out from it.
 */
const help = box(
  { var: 'guideBox', visible: false },
  node('Rect', {
    var: 'guideBg',
    x: 650,
    y: 350,
    width: 1300,
    height: 700,
    ...MIDDLE,
    fillColor: '#0a2540',
    alpha: 0.7,
    mouseEnabled: true,
  }),
  // One at a time, in the place of the panels beside the leading button.
  box(
    { var: 'helpPages', y: 122 },
    picture('img/studyEntry/helpAdventure.png', { var: 'dmxImg' }),
    picture('img/studyEntry/helpBook.png', { var: 'jcImg' }),
    picture('img/studyEntry/helpMore.png', { var: 'otherImg' }),
    picture('img/studyEntry/helpTap.png', { var: 'tapImg' }),
  ),
  box({ var: 'guideTabBox' }),
);

/**
 * Five values fall on frames 0, 12, 24, 36 and 48, which is 2.4 seconds at 20 frames a second. The
 * first and the last should be equal, or a repeated run would jump.
 */
const keys = (values: readonly number[]) =>
  values.map((value, at) => ({ index: at * 12, value, tween: true, tweenMethod: 'sineInOut' }));

/**
 * Width and height get the same values, so the shape is kept. A button swells twice in the time in
 * which the island rises once, from 218 to 212, and sinks back.
 */
const breathes = (target: number) => ({
  target,
  keyframes: { scaleX: keys([1, 1.06, 1, 1.06, 1]), scaleY: keys([1, 1.06, 1, 1.06, 1]) },
});

/**
 * Later parts lie over earlier ones, from the backdrop up to the help, which has to stay last to
 * darken the rest. The island's keyframes start at 218, its y in the layout; whoever moves the
 * picture has to move them, too.
 */
export class StudyEntryDialogUI extends viewLayout({
  ...box(SCREEN, backdrop('img/studyEntry/studybg.jpg'), adventure, textbook, more, topBar, help),
  animations: [
    {
      name: 'living',
      id: 1,
      frameRate: 20,
      action: 2,
      nodes: [
        { target: ISLAND, keyframes: { y: keys([218, 215, 212, 215, 218]) } },
        breathes(GO),
        breathes(GO_TO_BOOK),
      ],
    },
  ],
}) {}
