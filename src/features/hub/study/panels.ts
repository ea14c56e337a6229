import { type Description, node } from '../../../engine/layout/description';
import { button } from '../../../kit/buttons';
import { withName } from '../../../kit/entry';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';

/** How long the bar of an island or a book is when all is learnt. */
export const BAR = 335;

const WITH_NAME = withName(108, 42, 8);

const TOP = 122;
const HEIGHT = 560;

const frame = (width: number) => ({ sizeGrid: '44,44,56,44', width, height: HEIGHT }) as const;

const heading = <const V extends string | undefined = undefined>(text: string, x: number, name?: V) =>
  label({ var: name, text, x, y: 16, anchorX: 0.5, size: 32, font: FONT.title });

const BUBBLE = { skin: 'img/studyEntry/bubble.png', sizeGrid: '24,24,24,24' } as const;
const TAIL = 'img/studyEntry/bubbleTail.png';

/** Words in a bubble. Its tail points down at `x`, `y`. */
export const hint = <const V extends string>(name: V, text: string, x: number, y: number, visible = true) => {
  const width = text.length * 26 + 40;
  return box(
    { var: name, x, y, visible },
    picture(BUBBLE.skin, { sizeGrid: BUBBLE.sizeGrid, x: -width / 2, y: -68, width, height: 52 }),
    picture(TAIL, { x: -18, y: -20 }),
    label({ text, x: 0, y: -42, ...MIDDLE, size: 26, bold: true }),
  );
};

/** The same below what it speaks of: its tail points up. It is flat enough to leave the headings below free. */
export const hintBelow = <const V extends string>(name: V, text: string, x: number, y: number) => {
  const width = text.length * 26 + 40;
  return box(
    { var: name, x, y },
    picture(BUBBLE.skin, { sizeGrid: BUBBLE.sizeGrid, x: -width / 2, y: 12, width, height: 48 }),
    picture(TAIL, { x: -18, y: 16, scaleY: -1 }),
    label({ text, x: 0, y: 36, ...MIDDLE, size: 26, bold: true }),
  );
};

/** The leading button breathes, so that nobody has to look for it. The layout's timeline moves its holder. */
const leading = (skin: string, compId: number) =>
  box({ compId, x: 274, y: 472 }, button(skin, { var: 'go' }));

/** The way on, as large as it can be: what is learnt now, how far it is, and one button. */
export const studyPanel = <const C extends readonly Description[]>(
  look: { title: string; ground: string; change: string; go: string; compId: number },
  ...scene: C
) =>
  node(
    'Image',
    { var: 'panel', skin: 'img/studyEntry/panel.png', ...frame(548), x: 24, y: TOP },
    picture(`img/studyEntry/${look.ground}.png`, { x: 24, y: 62, width: 500, height: 296 }),
    heading(look.title, 274, 'title'),
    ...scene,
    button(`img/studyEntry/${look.change}.png`, {
      var: 'change',
      x: 476,
      y: 112,
      hitArea: withName(76, 30),
      handFrom: 'left',
    }),
    box(
      { var: 'processBox', x: (548 - BAR) / 2, y: 370 },
      progressBar({
        maskVar: 'processMask',
        width: BAR,
        height: 34,
        fill: '#6cc644',
      }),
      title({
        var: 'process',
        x: BAR / 2,
        y: 17,
        size: 24,
        edge: '#4a6b2c',
      }),
    ),
    leading(`img/studyEntry/${look.go}.png`, look.compId),
  );

/** What has to be reviewed today, and the prize draw that reviewing earns. `source` names the kind of words. */
export const reviewPanel = (source: 0 | 1) =>
  node(
    'Image',
    { skin: 'img/studyEntry/panel.png', ...frame(320), x: 624, y: TOP },
    heading('今日复习', 160),
    picture('img/studyEntry/review.png', { x: 160, y: 134, ...MIDDLE }),
    label({
      var: 'count',
      x: 160,
      y: 200,
      anchorX: 0.5,
      size: 40,
      bold: true,
    }),
    picture('img/studyEntry/done.png', {
      var: 'done',
      x: 160,
      y: 146,
      ...MIDDLE,
      width: 182,
      height: 98,
      visible: false,
    }),
    button(
      'img/studyEntry/reviewBtn.png',
      // The hand keeps clear of the arrow beside it, and of the bubble below.
      { var: 'review', name: String(source), x: 160, y: 288, handFrom: 'below', handAt: { x: 234 } },
      picture('img/studyEntry/ribbon.png', { x: 182, y: -20 }),
      title({ var: 'mode', text: '', x: 218, y: -3, size: 25, edge: '#175bb0' }),
    ),
    button('img/studyEntry/draw.png', { var: 'draw', x: 160, y: 460, hitArea: withName(92, 34) }),
    label({ text: '复习规划', x: 160, y: 505, anchorX: 0.5, size: 26, font: FONT.title }),
    hint('drawTip', '可以抽奖啦！', 160, 420, false),
  );

const wordBook = <const V extends string>(name: V, skin: string, text: string, x: number, y: number) =>
  [
    button(`img/studyEntry/${skin}.png`, { var: name, x, y, width: 108, height: 108, hitArea: WITH_NAME }),
    label({ text, x, y: y + 62, anchorX: 0.5, size: 26, font: FONT.title }),
  ] as const;

/** The lists of words, each a book of its own. */
export const bookPanel = node(
  'Image',
  { skin: 'img/studyEntry/panel.png', ...frame(280), x: 996, y: TOP },
  heading('单词本', 140),
  ...wordBook('words', 'wordlist', '单词表', 76, 190),
  ...wordBook('review', 'reviewbook', '复习本', 204, 190),
  ...wordBook('errors', 'errorbook', '错词本', 76, 388),
  ...wordBook('collection', 'collection', '收藏本', 204, 388),
  label({ text: '可选复习模式', x: 140, y: 84, ...MIDDLE, size: 26, color: COLOR.soft }),
);

/** From one panel to the next. */
export const arrows = [598, 970].map((x) =>
  picture('img/studyEntry/arrow.png', { x, y: TOP + HEIGHT / 2, ...MIDDLE, width: 44, height: 50 }),
);
