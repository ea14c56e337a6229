import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { BACKDROP, box, picture } from '../../kit/panels';
import { title } from '../../kit/text';

const CARD = { width: 300, height: 420, anchorX: 0.5, anchorY: 0.5 };

/** A card that was won, above everything: first its back, then its front. */
export class NewCardUI extends viewLayout(
  box(
    {},
    box({ var: 'captureBox', x: 1095, y: 500 }),
    box(
      { var: 'cardBox', visible: false },
      node('Rect', { ...BACKDROP, var: 'cardShade', fillColor: '#0a2540', alpha: 0.8, mouseEnabled: true }),
      box({ var: 'cardRays', x: 650, y: 330 }),
      picture('', { ...CARD, var: 'cardFront', x: 650, y: 330, visible: false }),
      // The card is no button: those take their size back when the finger leaves, and it would never turn over.
      picture('img/wordGame/卡背.png', { ...CARD, var: 'cardBack', x: 650, y: 330 }),
      title({ var: 'cardTip', text: '点击翻开', x: 650, y: 590, size: 36 }),
      picture('img/wordGame/new.png', { var: 'cardNew', x: 512, y: 132, anchorX: 0.5, anchorY: 0.5 }),
      title({ var: 'cardName', x: 650, y: 62, size: 46 }),
      pillButton({ var: 'cardOkBtn', text: '确定', x: 650, y: 618, width: 220 }),
    ),
  ),
) {}
