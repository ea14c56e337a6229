/*
 * Pops up one card's picture, which grows into place while a sound plays. The layout gives the
 * picture and the button their names, and the constructor uses these to wire everything up once,
 * so an instance serves a single card.
 */
import { fitDialog } from '../../../app/fit';
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import { layout } from '../../../engine/layout/layout';
import { tween } from '../../../engine/time/tween';
import { pillButton } from '../../../kit/buttons';
import { dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { SoundUtil } from '../../../sound/SoundUtil';

const PICTURES: Record<string, string> = { 'Fingering Veteran': 'f-1', 'Fingering Sergeant': 'f-2' };

class NewCardDialogUI extends layout(
  dialogPanel(
    { title: '新卡片', width: 520, height: 560, closes: false },
    picture('', { var: 'cardImg', x: 260, y: 236, height: 300, width: 220, ...MIDDLE }),
    label({ text: '哇！获得了新的卡片！', x: 260, y: 416, size: 28, color: COLOR.right, ...MIDDLE }),
    pillButton({ var: 'sureBtn', text: '确定', x: 260, y: 497 }),
  ),
) {}

/** The first pass of a practice brings a card. */
export class NewCardDialog extends NewCardDialogUI {
  constructor(card: string) {
    super();
    this.name = 'NewCardDialog';
    fitDialog(this);
    this.sureBtn.on('click', this.close, this);
    // A card without an entry in PICTURES gets the picture f-3, so an unknown name still shows
    // something.
    const name = PICTURES[card] ?? 'f-3';
    // The picture starts at a tenth of its size to give the tween below room to grow; backOut
    // overshoots full size a little before it settles.
    assign(this.cardImg, { skin: `${GameData.ASSETS_URL}/assets/imgs/newcard/${name}.png`, scale: 0.1 });
    tween(this.cardImg, { scaleX: 1, scaleY: 1 }, 1000, { ease: 'backOut' });
    SoundUtil.playLocalSound('sound/getCard.wav');
  }
}
