import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, picture } from '../../../kit/panels';
import { label } from '../../../kit/text';

/** One kind of knowledge about a word: a card that grows with its rows. */
export class DetailVBoxUI extends viewLayout(
  box(
    { width: 400 },
    picture('', { var: 'bg', sizeGrid: '40,20,23,20', width: 400, height: 60 }),
    label({ var: 'titleTxt', x: 14, y: 4, size: 21, bold: true, color: '#ffffff' }),
    node('VBox', { var: 'vBox', x: 14, y: 44, space: 10 }),
    button('img/wordDetail/unfold.png', {
      var: 'moreIcon',
      x: 200,
      width: 96,
      height: 32,
      anchorY: 1,
      // The area is larger than the button looks, for small fingers.
      hitArea: { x: -40, y: -14, width: 176, height: 56 },
      visible: false,
    }),
  ),
) {}

/** A sentence or a word with its voice. */
export class SentenceBoxItemUI extends viewLayout(
  box(
    { width: 372 },
    picture('img/wordDetail/soundIcon.png', {
      var: 'soundImg',
      runtime: 'runTime/ClickRunTime',
      x: -4,
      y: -4,
      width: 44,
      height: 44,
    }),
    node('VBox', { var: 'vBox', x: 48, space: 4 }),
  ),
) {}
