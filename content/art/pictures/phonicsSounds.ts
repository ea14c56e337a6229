/*
 * Draws the pictures for choosing and practising phonetic symbols and spelling: two large way
 * cards, six level cards, keys, recording buttons and small signs. The way cards take their titles
 * from `courseNames`, so the wording follows that table. `key`, `record` and `level` each hold one
 * design, and the entries vary it by colour, text or bird. Every entry is a function, so drawing
 * waits for the call, and its file name is the key by which it is found.
 */
import { courseNames } from '../../../src/core/tables/courseNames';
import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { panel, rect } from '../frames';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { icon, roundButton, signButton } from '../signs';
import { wayCard } from '../wayCard';

/** A key to tap; its name is written on it by the game. */
const key = (fill: string, edge: string, foot: string) =>
  panel(80, 76, { fill, edge, foot, radius: 22, line: 4, depth: 8 });

/**
 * `roundButton` passes one number to the callback, which serves as both x and y of the microphone.
 * The two states of the button differ in tone alone, so they can be swapped without a jump.
 */
const record = (tone: Tone) => roundButton(tone, 132, (c) => emoji('studio-microphone', c, c, 82));

/** A level of the spelling course, and the bird that hatches, grows and learns to fly on the way. */
const level = (text: string, content: string, tone: Tone, bird: string) => {
  // The foot colour is used for the rim below, for the shadow under the bird and for the edges of
  // both texts, so a change of tone keeps them matched.
  const [light, full, foot] = TONES[tone];
  // The order matters: the pale window covers the face, the shadow lies on the window, and the
  // bird stands on the shadow.
  return drawing(
    340,
    236,
    rect([0, 12, 340, 224], 38, foot),
    rect([4, 4, 332, 214], 36, fade([light, full]), '#fff', 6),
    rect([18, 18, 304, 120], 26, '#fffaf0', undefined, 0, 0.85),
    tag('ellipse', { cx: 170, cy: 128, rx: 70, ry: 9, fill: foot, opacity: 0.18 }),
    emoji(bird, 170, 76, 108),
    letters(text, 170, 176, 36, { edge: foot, line: 8 }),
    letters(content, 170, 204, 20, { edge: foot, line: 4 }),
  );
};

/** Letters and phonetic symbols, and the way to them. */
export const phonicsSounds: Pictures = {
  '基础音标弹出.png': () =>
    wayCard(
      courseNames.symbols,
      'green',
      emoji('mouth', 132, 176, 190),
      emoji('ear', 258, 110, 96),
      letters('[æ]', 250, 256, 66, { font: 'word', fill: '#2f7d19' }),
    ),
  '自然拼读弹出.png': () =>
    wayCard(
      courseNames.spelling,
      'orange',
      emoji('input-latin-uppercase', 112, 116, 118),
      emoji('input-latin-lowercase', 240, 128, 118),
      emoji('hatching-chick', 176, 246, 128),
    ),
  '预备级.png': () => level('预备级', '26个字母', 'purple', 'egg'),
  '一级.png': () => level('一级', '字母的发音', 'blue', 'hatching-chick'),
  '二级.png': () => level('二级', '辅音组合', 'green', 'front-facing-baby-chick'),
  '三级.png': () => level('三级', '短元音', 'orange', 'parrot'),
  '四级.png': () => level('四级', '长元音', 'red', 'owl'),
  '五级.png': () => level('五级', '元音组合', 'purple', 'eagle'),
  'pass.png': () => signButton('tick', 'green', 76),
  '音标键.png': () => key('#5fb0f4', '#ffffff', '#175bb0'),
  '音标键选中.png': () => key('#ffb52e', '#ffffff', '#b5600a'),
  'vowel.png': () => key('#ffe3b8', '#ff9a1f', '#b5600a'),
  'consonant.png': () => key('#d9efff', '#2f92f2', '#175bb0'),
  'mastered.png': () => key('#1f7f36', '#b4f283', '#0f5423'),
  '点击录音-未选择.png': () => record('orange'),
  '点击录音-选中.png': () => record('red'),
  '我的声音-未选择.png': () => roundButton('blue', 96, (c) => emoji('ear', c, c, 56)),
  '花.png': () => icon('cherry-blossom', 60),
};
