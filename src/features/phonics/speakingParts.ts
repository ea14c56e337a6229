/*
 * Builds the panel in which the player records a sound, plays it back and sees flowers and a
 * score. SpellLeveViewUI places it through `speakingPanel`, whose argument only sets the position;
 * the size comes from `SPEAKING`. Waves, record button and loading picture share one centre at
 * 214, 92, and the loading picture starts hidden.
 */
import { node } from '../../engine/layout/description';
import { button } from '../../kit/buttons';
import { box, MIDDLE, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';

/**
 * The names of the coloured flowers from left to right, the same as those given to `flower` in the
 * panel. Each lies exactly over a faint grey one without a name, so hiding the coloured one leaves
 * the grey one in its place.
 */
export const FLOWERS = ['flower1', 'flower2', 'flower3'] as const;
/** The panel under the film that shows how the sound is said. */
export const SPEAKING = { width: 640, height: 176 };

/**
 * The waiting text and the result share this spot, at x 320 of 640, so both start hidden and only
 * one should be seen at a time.
 */
const line = { x: SPEAKING.width / 2, y: 14, ...MIDDLE, size: 24 };
/**
 * Captions form one row; each adds the x of what stands above it, such as 416 for the middle
 * flower.
 */
const caption = { y: 158, ...MIDDLE, size: 22, color: COLOR.soft };

/** A place where a flower may grow. */
const flower = <const V extends string>(name: V, x: number) =>
  box(
    { x, y: 92 },
    picture('img/newSpell/花.png', { ...MIDDLE, alpha: 0.25, gray: true }),
    picture('img/newSpell/花.png', { var: name, ...MIDDLE }),
  );

/** The player says something, sees how it was, and hears itself. */
export const speakingPanel = (at: { x: number; y: number }) =>
  box(
    { var: 'readSp', ...at, ...SPEAKING },
    label({
      var: 'loadingTxt',
      text: '结果努力生成中，请稍后...',
      ...line,
      color: COLOR.soft,
      visible: false,
    }),
    label({ var: 'resultTxt', ...line, bold: true, visible: false }),
    button('img/newSpell/我的声音-未选择.png', { var: 'playSoundBtn', x: 58, y: 92, playSound: false }),
    label({ ...caption, text: '我的声音', x: 58 }),
    box({ var: 'wavesBox', x: 214, y: 92, scaleX: 0.45, scaleY: 0.45 }),
    button('img/newSpell/点击录音-未选择.png', {
      var: 'startRecord',
      x: 214,
      y: 92,
      width: 114,
      height: 114,
      playSound: false,
      // The small hand leaves the sign beside it in sight.
      handAt: { scale: 0.75 },
    }),
    box(
      { var: 'loadingBox', x: 214, y: 92, scaleX: 0.9, scaleY: 0.9, visible: false },
      node('Image', { skin: 'img/pronounce/ear.png', runtime: 'runTime/BreathLightRunTime', ...MIDDLE }),
    ),
    title({ var: 'startTxt', text: '点击录音', x: 214, y: 162, size: 26 }),
    flower('flower1', 356),
    flower('flower2', 416),
    flower('flower3', 476),
    label({ ...caption, text: '本次得分', x: 416 }),
    label({
      var: 'scoreTxt',
      text: '0',
      x: 580,
      y: 92,
      ...MIDDLE,
      size: 50,
      font: FONT.title,
      bold: true,
      color: '#c10a07',
    }),
    label({ ...caption, text: '最高记录', x: 580 }),
  );
