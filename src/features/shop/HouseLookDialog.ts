import { fitDialog } from '../../app/fit';
import { HouseLookDialogUI } from './HouseLookDialogUI';

/** A house as it will stand in the garden. */
export class HouseLookDialog extends HouseLookDialogUI {
  constructor(propId: number) {
    super();
    this.name = 'HouseLookDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.houseImg.skin = `img/house/house${propId}.png`;
    this.closeBtn.on('click', this.close, this);
  }
}
