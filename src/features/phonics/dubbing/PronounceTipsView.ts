import { fitDialog } from '../../../app/fit';
import { playersPet } from '../../../figures/playersPet';
import { say } from '../../../sound/say';
import { PronounceTipsViewUI } from './PronounceTipsViewUI';

/** What the colours of spoken words mean, and how to speak so that the game understands. */
export class PronounceTipsView extends PronounceTipsViewUI {
  constructor() {
    super();
    this.name = 'PronounceTipsView';
    fitDialog(this);
    this.petBox.addChild(playersPet(0.9));
    this.sureBtn.on('click', this.close, this);
    this.closeBtn.on('click', this.close, this);
    say('sound/aside/langdu/dubbing.wav', this);
  }
}
