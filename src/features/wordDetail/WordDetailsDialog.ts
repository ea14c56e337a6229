/*
 * Shows one word page as a dialog: music stops before the page is built and starts again on
 * closing, which the page's own close button sets off.
 */
import { fitDialog } from '../../app/fit';
import type { WordDetail } from '../../core/wordRecords';
import { SoundUtil } from '../../sound/SoundUtil';
import { WordDetailsDialogUI } from './WordDetailsDialogUI';
import { WordDetailView } from './WordDetailView';

/** The page of a word, opened from any list of words. */
export class WordDetailsDialog extends WordDetailsDialogUI {
  readonly page: WordDetailView;

  constructor(word: WordDetail) {
    super();
    this.name = 'WordDetailsDialog';
    fitDialog(this);
    SoundUtil.stopMusic();
    this.page = this.addChild(new WordDetailView(word));
    this.page.closeBtn.on('click', this.close, this);
  }

  override close() {
    // A repeated call ends here and doesn't start the music again.
    if (this.isClose) return;
    this.page.hush();
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
