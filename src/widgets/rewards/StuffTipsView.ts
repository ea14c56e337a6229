import { GameDataController } from '../../core/controller/GameDataController';
import type { GameNode } from '../../engine/node';
import { stage } from '../../engine/stage';
import { ImgUtil } from '../../figures/ImgUtil';
import { frameOf } from './rewardCells';
import { StuffTipsViewUI } from './StuffTipsViewUI';

const MIDDLE = 650;

/** What a prop is and how many the player has, beside the picture that was tapped. It lies in the screen it serves. */
export class StuffTipsView extends StuffTipsViewUI {
  constructor() {
    super();
    this.name = 'StuffTipsView';
    this.visible = false;
    this.closeBtn.on('click', this.onClose, this);
  }

  /** Nothing changes for a prop that the player never had. */
  setData({ propId }: { propId: number | string }, tapped: GameNode) {
    const prop = GameDataController.getPropModule(propId);
    if (!prop) return;
    this.itembg.skin = frameOf(prop.level);
    this.propIcon.skin = ImgUtil.getPropImgUrl(propId);
    this.nameTxt.text = prop.propName ?? '';
    this.numTxt.text = `拥有:${GameDataController.getPropCountById(propId)}`;
    this.desTxt.text = GameDataController.getPropMsgById(propId)?.Info ?? prop.propName ?? '';
    this.placeBeside(tapped);
    this.visible = true;
  }

  onClose() {
    this.visible = false;
  }

  dispose() {
    this.closeBtn.off('click', this.onClose, this);
  }

  private placeBeside(tapped: GameNode) {
    const { x, y, width } = tapped.rectIn(this.parent);
    const room = stage.rectIn(this.parent);
    this.x = x < MIDDLE ? x + width : x - this.width;
    this.y = Math.min(y, room.y + room.height - this.height);
  }
}
