import { fitDialog } from '../../../app/fit';
import { storage } from '../../../core/storage';
import { ParentQcodeUI } from './ParentQcodeUI';

/** The code of the public account, which parents follow. */
export class ParentQcode extends ParentQcodeUI {
  constructor() {
    super();
    this.name = 'ParentQcode';
    fitDialog(this);
    this.sureBtn.on('click', this.close, this);
    storage.setItem('qcode', '1');
  }
}
