import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { box, picture } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

/** Letters of the word that belong together. */
export class ColorWordViewUI extends viewLayout(
  box(
    { height: 84 },
    picture('', { var: 'bg', sizeGrid: '20,20,24,20', height: 84 }),
    node('HBox', { var: 'letters', y: 0 }),
  ),
) {}

/** One spelling part of the word. Neighbours overlap by the margins of their pictures. */
export class ColorWordBoxUI extends viewLayout(
  box({ height: 84 }, node('HBox', { var: 'hBox', space: -10 })),
) {}

export class SplitLineUI extends viewLayout(
  box(
    { width: 26, height: 84 },
    node('Circle', { x: 15, y: 28, radius: 3, fillColor: '#d9b98a' }),
    node('Circle', { x: 15, y: 42, radius: 3, fillColor: '#d9b98a' }),
    node('Circle', { x: 15, y: 56, radius: 3, fillColor: '#d9b98a' }),
  ),
) {}

/** Letters above their sound. */
export class PhonicSplitBoxUI extends viewLayout(
  box(
    { height: 84 },
    picture('img/wordDetail/soundcard.png', { var: 'bg', sizeGrid: '42,16,18,16', height: 84 }),
    label({ var: 'letterTxt', y: 22, size: 27, font: FONT.word, bold: true, anchorX: 0.5, anchorY: 0.5 }),
    label({ var: 'symboltxt', y: 59, size: 25, font: FONT.word, anchorX: 0.5, anchorY: 0.5 }),
  ),
) {}

/** One phonetic symbol; above the one tapped last a button leads to its film. */
export class SymbolSplitViewUI extends viewLayout(
  box(
    { width: 72, height: 62 },
    picture('img/wordDetail/symbolcard.png', { width: 72, height: 62 }),
    label({
      var: 'symboltxt',
      x: 36,
      y: 28,
      size: 28,
      font: FONT.word,
      color: COLOR.dark,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    picture('img/wordDetail/film.png', {
      var: 'videoBox',
      width: 59,
      height: 48,
      x: 36,
      y: 16,
      anchorX: 0.5,
      anchorY: 1,
      visible: false,
      mouseEnabled: true,
    }),
  ),
) {}
