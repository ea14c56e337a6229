/*
 * Lays out the entrance to grammar: three section buttons in a row, a button for wrong answers,
 * and a legend of four lamps below. The members that the view works with get their names here
 * through `var`. The numbers in the legend come from `grammarSets`, so the text follows the rules
 * of the game.
 */
import { grammarSets } from '../../core/rules/grammar';
import { courseNames } from '../../core/tables/courseNames';
import { SECTIONS } from '../../core/tables/grammarSections';
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { purseAndHelp, wayBack } from '../../kit/topBar';
import { type Lamp, lampSkin } from './catalogue';

/**
 * Pictures are numbered from 1 but sections from 0, so index 0 takes `section1.png`. The islands
 * stand 386 apart, at x 206, 592 and 978.
 */
const section = <const V extends string>(place: V, index: number) =>
  button(
    `img/grammarTrain/section${index + 1}.png`,
    // The hand lies beside the name, and not under the next island.
    { var: place, x: 206 + 386 * index, y: 306, handAt: { x: 300, y: 384 } },
    title({ text: SECTIONS[index].name, x: 200, y: 372, size: 42, edge: '#7a3f0c' }),
  );

/**
 * The part about diamonds is left out when a set gives none.
 */
const told = ({ count, pass, reward: { Coin, Diamond } }: (typeof grammarSets)[25]) =>
  `共${count}道题，正确率${pass}%，\n奖励为${Coin}金币${Diamond ? `、${Diamond}钻石` : ''}`;

/**
 * The order counts: a line's place plus one is the number of its lamp, so the third line gets lamp
 * 3.
 */
const LEGEND: [name: string, text: string][] = [
  ['未开始', '快去开启挑战吧！'],
  ['中等', told(grammarSets[25])],
  ['卓越', told(grammarSets[50])],
  ['超群', told(grammarSets[100])],
];

/**
 * Boxes of 316 stand 320 apart, which leaves a gap of 4; the last one runs from x 972 to 1288.
 */
const level = ([name, text]: (typeof LEGEND)[number], i: number) =>
  box(
    { x: 12 + 320 * i, y: 540 },
    node('Rect', { width: 316, height: 146, radius: 24, fillColor: COLOR.page, alpha: 0.94 }),
    picture(lampSkin((i + 1) as Lamp, 'b'), { x: 44, y: 38, width: 72, height: 72, ...MIDDLE }),
    label({ text: name, x: 88, y: 18, size: 32, font: FONT.title, color: '#b5600a' }),
    label({ text, x: 20, y: 72, width: 292, size: 24, leading: 4 }),
  );

/** Three islands of grammar, and what their lamps mean. */
export class GrammarTrainMainViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/Background.png'),
    section('wordsBtn', 0),
    section('sentencesBtn', 1),
    section('tensesBtn', 2),
    button(
      'img/grammarTrain/错题.png',
      { var: 'errorBtn', x: 1240, y: 250 },
      title({ text: '错题', x: 50, y: 108, size: 26 }),
    ),
    ...LEGEND.map(level),
    box({ var: 'topsp' }, wayBack(courseNames.grammar, undefined, 260), purseAndHelp('helpBtn')),
  ),
) {}
