/*
 * Lays out the start of the vocabulary test: the wheel with its three levels on the left, the
 * pet's words and the two buttons on the right. The level's name and grades lie over the middle of
 * the wheel but beside it in the tree, so they stay still while it turns. PreEnterWordTestView
 * turns the parts by their var names and replaces the two texts, which start out as those of level
 * 1.
 */
import { courseNames } from '../../core/tables/courseNames';
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { bubbleBeside } from '../../kit/speech';
import { FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { helpCorner, wayBack } from '../../kit/topBar';

/**
 * The point is the wheel's centre on the screen; the discs are placed within its square of 500
 * instead.
 */
const WHEEL = { x: 356, y: 392, size: 500 };
/**
 * How far from the centre of the wheel a disc is placed.
 */
const RIM = 168;
/** What the pet says, and where its lines begin. */
const SPEECH = { x: 780, y: 214 };
/**
 * The lines of text begin 52 to the right of the bubble's x, at 832.
 */
const SAID = SPEECH.x + 52;

/** A level on the rim of the wheel, so many degrees from its top. It turns back by itself, so that it stays upright. */
const disc = <const V extends string>(name: V, text: string, skin: string, angle: number) => {
  // Angles run clockwise from the top, as x takes the sine and y subtracts the cosine. At 120
  // degrees a disc lands at about x = 250 + 145 = 395 and y = 250 + 84 = 334, low on the right. An
  // angle and the matching `top` in LEVELS must add up to a full turn or to none: level 2 sits at
  // 240 and comes up after a turn of 120.
  const turned = (angle * Math.PI) / 180;
  return button(
    skin,
    {
      var: name,
      width: 152,
      height: 152,
      x: WHEEL.size / 2 + RIM * Math.sin(turned),
      y: WHEEL.size / 2 - RIM * Math.cos(turned),
    },
    title({ text, x: 76, y: 114, size: 34, edge: '#7a3f0c' }),
  );
};

/** Where the vocabulary test begins: a wheel to choose how hard it is. */
export class PreEnterWordTestViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/entrance/bg.png'),
    box(
      { var: 'circle', x: WHEEL.x, y: WHEEL.y, width: WHEEL.size, height: WHEEL.size, ...MIDDLE },
      picture('img/entrance/wheel.png', { width: WHEEL.size, height: WHEEL.size }),
      disc('levelCb1', '简单', 'img/entrance/level1.png', 0),
      disc('levelCb2', '中等', 'img/entrance/level2.png', 240),
      disc('levelCb3', '困难', 'img/entrance/level3.png', 120),
    ),
    title({ var: 'textSelect', text: '简单', x: WHEEL.x, y: WHEEL.y - 10, size: 44, edge: '#b5600a' }),
    label({
      var: 'txtGrade',
      text: '1-3年级',
      x: WHEEL.x,
      y: WHEEL.y + 34,
      ...MIDDLE,
      size: 26,
      font: FONT.title,
    }),
    title({ text: '五分钟测试你的词汇量', x: 940, y: 158, size: 50 }),
    picture('img/entrance/blocks.png', { x: 1086, y: 478 }),
    box({ var: 'petBox', x: 716, y: 424 }),
    bubbleBeside({ ...SPEECH, width: 462, height: 196 }),
    label({ text: '测试分为两步：', x: SAID, y: 236, size: 26, bold: true }),
    label({ text: '第一步：选择适合你的出题范围', x: SAID, y: 286, size: 25 }),
    label({ text: '第二步：测试你是否认识这些词汇', x: SAID, y: 334, size: 25 }),
    pillButton({ var: 'startBtn', text: '开始测试', x: 900, y: 486, width: 330, height: 88, size: 42 }),
    pillButton({ var: 'recordBtn', text: '历史成绩', tone: 'blue', x: 900, y: 590, width: 240, size: 32 }),
    box({ var: 'topsp' }, wayBack(courseNames.test, 'titleTxt', 300), helpCorner('helpBtn')),
  ),
) {}
