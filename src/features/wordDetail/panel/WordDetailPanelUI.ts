import { list, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';

/** The sheet reaches below the design: on a narrow stage there is room. */
const SHEET = { width: 1300, height: 900 };
const TAB = { width: 190, height: 68 };
const LEFT = 60;
const TOP = 130;
const ROOM = { width: 1180, height: 430 };

const tab = <const V extends string>(name: V, index: number, text: string) =>
  box(
    { var: name, name: `${index}`, x: LEFT + (index - 1) * (TAB.width + 12), y: 44, ...TAB },
    picture('img/newWordGame/tabBtn.png', { name: 'bg', sizeGrid: '30,30,10,30', ...TAB }),
    label({ name: 'tabTxt', text, x: TAB.width / 2, y: 34, ...MIDDLE, size: 30, font: FONT.title }),
  );

const rows = { x: LEFT, y: TOP, ...ROOM, repeatX: 1, spaceY: 10, ...SCROLLS };

/** The ground on which a row stands. */
const ground = (height: number) =>
  node('Rect', { width: ROOM.width - 16, height, radius: 22, fillColor: '#fff0cc' });

const sentence = () =>
  box(
    { width: ROOM.width, height: 116 },
    ground(116),
    button('img/newWordGame/sound_normal.png', { var: 'soundImg', x: 56, y: 58 }),
    styledText({ var: 'sentenceTxt', x: 110, y: 18, width: 900, leading: 5, scaleX: 1.2, scaleY: 1.2 }),
  );

const meaning = () =>
  box(
    { width: ROOM.width, height: 76 },
    ground(76),
    label({ var: 'speechTxt', x: 28, y: 38, anchorY: 0.5, size: 34 }),
  );

const similar = () =>
  box(
    { width: ROOM.width, height: 108 },
    ground(108),
    label({ var: 'enTxt', x: 28, y: 12, size: 34, bold: true, font: FONT.word }),
    label({ var: 'cnTxt', x: 28, y: 60, size: 26, color: COLOR.soft }),
  );

const root = () =>
  box(
    { width: ROOM.width, height: 116 },
    ground(116),
    picture('', { var: 'rootBg', sizeGrid: '18,18,18,18', x: 22, y: 33, width: 96, height: 50 }),
    title({ var: 'rootTxt', x: 70, y: 58, size: 26, edge: COLOR.dark }),
    label({ var: 'itemTxt', x: 144, y: 58, anchorY: 0.5, size: 30, leading: 4 }),
  );

/** A word's record on five pages. The foot of the sheet is the foot of the screen that it slides up over. */
export class WordDetailPanelUI extends viewLayout(
  box(
    { width: 1300, height: 700, pivotX: 650, pivotY: 700, visible: false },
    node('Rect', {
      var: 'bg',
      x: 650,
      y: 350,
      ...MIDDLE,
      fillColor: '#0a2540',
      alpha: 0.62,
      mouseEnabled: true,
    }),
    box(
      { var: 'detailBox', y: 1300 },
      tab('tab1', 1, '例句'),
      tab('tab2', 2, '释义'),
      tab('tab3', 3, '近义词'),
      tab('tab4', 4, '助记'),
      tab('tab5', 5, '词根'),
      picture('img/newWordGame/detailBg.png', {
        sizeGrid: '50,50,50,50',
        y: 106,
        ...SHEET,
        mouseEnabled: true,
      }),
      box({ var: 'box1' }, list({ var: 'sentenceList', ...rows }, sentence())),
      box({ var: 'box2' }, list({ var: 'speechList', ...rows }, meaning())),
      box({ var: 'box3' }, list({ var: 'similarList', ...rows }, similar())),
      box(
        { var: 'box4' },
        label({
          var: 'prefixTxt',
          x: LEFT + 8,
          y: TOP + 4,
          width: ROOM.width,
          size: 30,
          leading: 8,
          wordWrap: true,
        }),
      ),
      box({ var: 'box5' }, list({ var: 'rootList', ...rows, spaceY: 8 }, root())),
      box({ var: 'petBox', x: 1160, y: 540 }),
      label({
        var: 'emptyTxt',
        text: '这个词还没有这部分内容哦',
        x: 650,
        y: 300,
        ...MIDDLE,
        size: 30,
        color: COLOR.soft,
      }),
      button('img/myword/common icon_star_red.png', { var: 'collectBtn', x: 1130, y: 66 }),
      button('img/newWordGame/arrowBtn.png', { var: 'hideBtn', x: 1226, y: 66 }),
    ),
  ),
) {}
