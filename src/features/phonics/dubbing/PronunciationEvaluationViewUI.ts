/*
 * Lays out the dubbing screen: the film in the middle, scores to its right, recording signs to its
 * left, and the sentence above a row of buttons. Some boxes share a place and rely on the view to
 * show one at a time, such as playback and recording, or the plain sentence and its coloured
 * words. The waiting picture comes last, so that it lies over the rest while a recording is
 * judged.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT, TONE, type Tone } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { helpCorner, wayBack } from '../../../kit/topBar';
import { colorOf } from './markedWords';

/**
 * The size before scaling. The view builds its clip with these numbers, and the box around it
 * enlarges the result.
 */
const VIDEO = { width: 461, height: 261 };
/** The film is shown larger than it is measured. */
const LARGER = 1.36;
/**
 * Centres the enlarged film at 650: its width is 461 * 1.36 = 626.96, so it begins at 650 - 313.48
 * = 336.52.
 */
const FILM = { x: 650 - (VIDEO.width * LARGER) / 2, y: 82 };
/**
 * The frame begins this far outside the film and is 28 wider and 34 higher than it, since 6 more
 * are added at the bottom.
 */
const RIM = 14;
/**
 * Greatest width of a sentence, for plain text and coloured words alike. The plate behind is 1180
 * wide, which leaves 50 free on each side; a larger value would also run into the sentence number
 * at 88.
 */
export const WIDEST = 1080;

/**
 * Common height of the whole button row, so the four buttons stay in line when it is moved.
 */
const BUTTONS = 630;

/** A button with a sign, for children who read little. */
const control = <const V extends string, const T extends string>(
  name: V,
  textName: T,
  { text, sign, tone, x }: { text: string; sign: string; tone: Tone; x: number },
) =>
  button(
    TONE[tone].skin,
    { var: name, x, y: BUTTONS, width: 280, height: 80, sizeGrid: '30,36,36,36' },
    picture(`img/pronounce/${sign}.png`, { x: 58, y: 37, ...MIDDLE }),
    title({ var: textName, text, edge: TONE[tone].edge, size: 32, x: 164, y: 36 }),
  );

/**
 * The score only picks the colour of the dot through colorOf; it isn't shown. The height counts
 * from the top of the panel, and the three marks lie 48 apart.
 */
const mark = (text: string, least: number, y: number) =>
  box(
    { y },
    node('Circle', { x: 62, radius: 13, fillColor: colorOf(least) }),
    label({ text, x: 92, size: 26, bold: true, ...MIDDLE, anchorX: 0 }),
  );

/**
 * The names given as var are the fields the view works with, so renaming one here means changing
 * it there. The playback box, the recording box and the waiting box start hidden, and the view
 * switches them as a reading moves on. The waiting picture is 1300 by 700 and takes the mouse,
 * which keeps taps from the buttons below it. The type after the spread replaces the one that box
 * may have set.
 */
export class PronunciationEvaluationViewUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/pronounce/BG.jpg'),
    picture('img/pronounce/视频框.png', {
      x: FILM.x - RIM,
      y: FILM.y - RIM,
      sizeGrid: '24,24,30,24',
      width: VIDEO.width * LARGER + 2 * RIM,
      height: VIDEO.height * LARGER + 2 * RIM + 6,
    }),
    box({ var: 'videoSp', ...FILM, ...VIDEO, scaleX: LARGER, scaleY: LARGER }),
    creamPanel(
      { x: 1010, y: 130, width: 200, height: 258 },
      label({ text: '评分:', x: 24, y: 50, size: 26, bold: true, anchorY: 0.5 }),
      label({
        var: 'star',
        text: '0',
        x: 136,
        y: 48,
        size: 44,
        font: FONT.title,
        color: '#e5641a',
        ...MIDDLE,
      }),
      mark('优', 80, 112),
      mark('良', 60, 160),
      mark('中', 0, 208),
    ),
    box(
      { var: 'recordBox', x: 190, y: 240, visible: false },
      button('img/pronounce/播放录音.png', { var: 'playImg' }),
      title({ text: '播放录音', size: 26, y: 76 }),
    ),
    box(
      { var: 'recordingBtn', x: 190, y: 250, visible: false },
      picture('img/pronounce/组62.png', { sizeGrid: '20,20,20,20', width: 216, height: 130, ...MIDDLE }),
      box({ var: 'wavesBox', y: -24, scaleX: 0.4, scaleY: 0.4 }),
      picture('img/pronounce/mic.png', { y: -24, ...MIDDLE }),
      label({ var: 'remainTxt', text: '正在录音...', size: 24, bold: true, y: 34, ...MIDDLE }),
    ),
    picture('img/pronounce/k.png', {
      x: 650,
      y: 527,
      width: 1180,
      height: 88,
      sizeGrid: '30,30,30,30',
      ...MIDDLE,
    }),
    label({ var: 'placeTxt', x: 88, y: 527, size: 22, color: COLOR.soft, anchorY: 0.5 }),
    label({ var: 'wordTxt', font: FONT.word, bold: true, size: 40, x: 650, y: 525, ...MIDDLE }),
    node('HBox', { var: 'stenceBox', space: 10, x: 650, y: 525, ...MIDDLE }),
    pillButton({
      var: 'previousBtn',
      text: '上一句',
      handFrom: 'left',
      tone: 'blue',
      x: 190,
      y: BUTTONS,
      width: 190,
      height: 72,
    }),
    control('playSound', 'soundTxt', { text: '播放原音', sign: 'horn', tone: 'green', x: 470 }),
    control('startRecord', 'startTxt', { text: '开始录音', sign: 'mic', tone: 'orange', x: 830 }),
    pillButton({ var: 'nextBtn', text: '下一句', tone: 'blue', x: 1110, y: BUTTONS, width: 190, height: 72 }),
    box({ var: 'topsp' }, wayBack('趣味配音'), helpCorner('helpBtn')),
    box(
      { var: 'loadingBox', visible: false },
      picture('img/common/半透明.png', {
        var: 'loadingBg',
        x: 650,
        y: 350,
        width: 1300,
        height: 700,
        ...MIDDLE,
        alpha: 0.7,
        mouseEnabled: true,
      }),
      node('Image', {
        skin: 'img/pronounce/ear.png',
        runtime: 'runTime/BreathLightRunTime',
        x: 650,
        y: 310,
        ...MIDDLE,
      }),
      title({ text: '结果努力生成中，请稍后...', size: 32, x: 650, y: 410 }),
    ),
  ),
  type: 'Dialog',
}) {}
