/*
 * Wraps the word page in a dialog that silences the music while it is open. The page's own close
 * button closes the dialog, which closes the page first, then itself, and starts the home music.
 */
import type { WordDetail } from '../core/wordRecords';
import { stage } from '../engine/stage';
import { WordDetailsDialogUI } from '../ui/dialog/WordDetailsDialogUI';
import { fitScreen } from '../util/fit';
import { SoundUtil } from '../util/SoundUtil';
import { WordDetailView } from './WordDetailView';

/** The page of a word, opened from any list of words. */
export class WordDetailsDialog extends WordDetailsDialogUI {
  readonly page: WordDetailView;

  constructor(word: WordDetail) {
    super();
    this.name = 'WordDetailsDialog';
    SoundUtil.stopMusic();
    this.page = this.addChild(new WordDetailView(word));
    this.page.closeBtn.on('click', this.close, this);
    stage.on('resize', this.onResize, this);
    this.onResize();
  }

  private onResize() {
    fitScreen(this);
  }

  override close() {
    // A second call ends here, or it would close the page again and restart the music.
    if (this.isClose) return;
    this.page.close();
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
