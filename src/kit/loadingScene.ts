/*
 * Describes the loading screen as a tree of nodes, drawn in the order in which they stand, so the
 * burrows cover the meadow and the finger covers the burrows. `burrow` builds three alike, 320
 * apart, and puts its number into their names, such as `rat2` and `answerIcon2`, by which code can
 * reach them. A mask clips each hamster at 262 (-60 + 322): with its top resting at 230, at most
 * 32 units show until it is moved up. The bar starts with width 0, and the boat starts at the
 * bar's left end, 35.
 */
import { type Description, node } from '../engine/layout/description';
import { box, picture, SCREEN } from './panels';
import { COLOR, FONT } from './style';
import { label, title } from './text';

/**
 * The edge colour of the instruction at the top.
 */
const SEA = '#1a6fb8';

/** A burrow whose hamster comes up with a picture. The far rim lies behind it, the near one in front. */
const burrow = <const N extends 1 | 2 | 3>(number: N, x: number) =>
  box(
    {
      var: `ratBox${number}`,
      name: `${number}`,
      x,
      y: 400,
      width: 260,
      height: 300,
      pivotX: 130,
      pivotY: 150,
      scaleX: 1.12,
      scaleY: 1.12,
    },
    picture('img/loading/burrow.png', { y: 194 }),
    box(
      { width: 260, height: 300 },
      node('Rect', { renderType: 'mask', y: -60, width: 260, height: 322, fillColor: '#ffffff' }),
      node(
        'Image',
        { var: `rat${number}`, skin: 'img/loading/rat.png', x: 130, y: 230, anchorX: 0.5 },
        picture('', { var: `answerIcon${number}`, x: 100, y: 163, anchorX: 0.5, anchorY: 0.5 }),
      ),
    ),
    picture('img/loading/burrowFront.png', { y: 194 }),
    picture('', { var: `resultIcon${number}`, x: 214, y: 120, anchorX: 0.5, anchorY: 0.5, visible: false }),
  );

/** The small print at the lower edge, which isn't for children. */
const small = { font: FONT.text, color: COLOR.white, size: 13, alpha: 0.6, y: 678 };

/**
 * Adds nothing to see: it ties the scene to its runtime by a path. That path is a plain string, so
 * it has to change together with the name or place of what it points to. The description is
 * written out as an object here, while the nodes around it come from helpers.
 */
const script: Description = { type: 'Script', props: { runtime: 'view/LoadingView' } };

/** The first screen of all: a listening game on a green island while the rest of the game arrives. */
export const loadingScene = box(
  SCREEN,
  script,
  picture('img/loading/bg.jpg', { var: 'bg', x: 650, y: 350, anchorX: 0.5, anchorY: 0.5 }),
  picture('img/loading/meadow.png', { x: 650, y: 218, anchorX: 0.5 }),
  picture('img/loading/home.png', { x: 990, y: 290 }),
  picture('img/loading/logo.png', { x: 16, y: 8, scaleX: 0.66, scaleY: 0.66 }),

  title({ text: '根据听到的单词，选择匹配的图片吧~', size: 30, edge: SEA, x: 650, y: 36 }),
  picture('img/loading/board.png', { sizeGrid: '44,44,56,44', x: 400, y: 66, width: 500, height: 122 }),
  label({
    var: 'wordTxt',
    font: FONT.word,
    size: 72,
    bold: true,
    x: 690,
    y: 120,
    anchorX: 0.5,
    anchorY: 0.5,
  }),
  node('Image', {
    var: 'soundBtn',
    runtime: 'runTime/BreathLightRunTime',
    skin: 'img/loading/horn.png',
    x: 420,
    y: 120,
    anchorX: 0.5,
    anchorY: 0.5,
  }),
  node(
    'Image',
    {
      var: 'cnBg',
      skin: 'img/loading/greenbox.png',
      sizeGrid: '24,24,24,24',
      x: 690,
      y: 194,
      width: 240,
      height: 60,
      anchorX: 0.5,
      anchorY: 0.5,
      visible: false,
    },
    label({ var: 'cnTxt', size: 34, bold: true, x: 120, y: 29, anchorX: 0.5, anchorY: 0.5 }),
  ),

  burrow(1, 330),
  burrow(2, 650),
  burrow(3, 970),
  picture('img/loading/finger.png', { var: 'guideFinger', anchorX: 0.3, visible: false }),

  picture('img/loading/barback.png', { sizeGrid: '0,16,0,16', x: 30, y: 630, width: 1241 }),
  picture('img/loading/bar.png', { var: 'processBar', sizeGrid: '0,13,0,13', x: 35, y: 633, width: 0 }),
  picture('img/loading/boat.png', { var: 'boat', x: 35, y: 636, anchorX: 0.5, anchorY: 0.95 }),
  title({ var: 'processTxt', text: '小船正开往词屿… 0%', size: 22, edge: '#8a4a00', x: 650, y: 646 }),
  label({ var: 'hotVersion', ...small, x: 1270, anchorX: 1 }),
);
