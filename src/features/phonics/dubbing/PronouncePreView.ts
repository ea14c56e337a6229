/*
 * Plays the complete film in a dialog and then leads on to dubbing it. The sentences, scores and
 * sound file that came in through the constructor are passed on unchanged when the start button is
 * tapped. Going to full screen hides the dialogs around the film, and leaving it brings them back.
 */
import { fitDialog } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { screens } from '../../../engine/stack';
import { MovingHand } from '../../../figures/MovingHand';
import type { FilmSentence, SentenceScore } from '../../../net/protocol/dubbing';
import { CustomVideo } from '../../../widgets/video/CustomVideo';
import { keyOf } from './keyOf';
import { PronouncePreViewUI } from './PronouncePreViewUI';

/** Shows the whole film before it is dubbed. */
export class PronouncePreView extends PronouncePreViewUI {
  private readonly video = this.videoSp.addChild(new CustomVideo(this.videoSp.width, this.videoSp.height));
  private readonly hand = new MovingHand(() => this.startBtn);

  constructor(
    private readonly sbId: number,
    private readonly subList: FilmSentence[],
    private readonly statusData: { SubStatus?: SentenceScore[] },
    private readonly soundFile: string,
    name: string,
  ) {
    super();
    this.name = 'PronouncePreView';
    fitDialog(this);
    this.titleTxt.text = name;
    this.closeBtn.on('click', this.close, this);
    this.startBtn.on('click', this.start, this);
    this.video.on('playEnd', this.hand.callOn, this);
    this.video.on('full-set', this.showOnlyFilm, this);
    this.video.setUrl(keyOf(soundFile));
  }

  /**
   * The list of films may not be open, so an empty find is skipped.
   */
  private showOnlyFilm(isFull: boolean) {
    screens.maskVisible = !isFull;
    for (const screen of [this, screens.find('PronounceTestView')]) if (screen) screen.visible = !isFull;
  }

  /** Whoever has opened this also hears when the dubbing is over. */
  private async start() {
    // The close handler is read before this dialog closes and moves to the dubbing screen once
    // that has opened; if none opens, nothing is handed on.
    const { closeHandler, sbId, subList, statusData, soundFile } = this;
    this.close();
    const dubbing = await openScreen('PronunciationEvaluationView', sbId, subList, statusData, soundFile);
    if (dubbing) dubbing.closeHandler = closeHandler;
  }

  override close() {
    // Once the dialog is closed, a further call must not destroy the video again.
    if (this.isClose) return;
    this.video.destroy();
    super.close();
  }
}
