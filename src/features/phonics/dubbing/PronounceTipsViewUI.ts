/*
 * Lays out the dialog that explains the colours of spoken words and gives advice on speaking.
 * Example and legend take their colours from colorOf, which the dubbing screen uses as well, so a
 * change there reaches all of them.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { colorOf } from './markedWords';

/**
 * Each part carries a score that is passed to colorOf, so the sentence shows three scores side by
 * side.
 */
const EXAMPLE = [
  ['Hello,can you', 80],
  ['speak English,', 60],
  ['please?', 0],
] as const;

/**
 * These scores repeat those of the example, which keeps its parts and the legend in the same
 * colours.
 */
const LEGEND = [
  ['绿色代表优秀', 80],
  ['蓝色代表良好', 60],
  ['橙色表示一般', 0],
] as const;

/**
 * The first line begins further left, at 68 instead of 116, because it also holds the heading
 * before its number. The lines lie 42 apart, from 246 to 372.
 */
const NOTES = [
  '注：1.选择一个比较安静的环境。',
  '2.与麦克风保持适当的距离。',
  '3.朗读时声音响亮清晰。',
  '4.每个句子评分80以上可以通过。',
];

export class PronounceTipsViewUI extends layout(
  dialogPanel(
    { title: '语音小贴士', width: 720, height: 530 },
    node(
      'HBox',
      { x: 360, y: 112, space: 10, centers: true, ...MIDDLE },
      label({ text: '例：', size: 26, bold: true }),
      ...EXAMPLE.map(([text, least]) =>
        label({ text, font: FONT.word, size: 32, bold: true, color: colorOf(least) }),
      ),
    ),
    ...LEGEND.map(([text, least], i) =>
      box(
        { x: 78 + i * 200, y: 184 },
        node('Circle', { radius: 12, fillColor: colorOf(least) }),
        label({ text, x: 20, size: 23, bold: true, color: colorOf(least), anchorY: 0.5 }),
      ),
    ),
    ...NOTES.map((text, i) => label({ text, x: i ? 116 : 68, y: 246 + i * 42, size: 24, anchorY: 0.5 })),
    box({ var: 'petBox', x: 590, y: 400 }),
    pillButton({ var: 'sureBtn', text: '我知道啦', x: 360, y: 478, width: 220 }),
  ),
) {}
