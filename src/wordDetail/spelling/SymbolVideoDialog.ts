/*
 * Shows a symbol as the title of a dialog and plays its film in a page frame laid into the video
 * area. The constructor does all the setting up, and the music is quieted on behalf of the dialog.
 */
import { encodeAddress } from '../../engine/load/names';
import { PageFrame } from '../../engine/pageFrame';
import { SymbolVideoDialogUI } from '../../ui/dialog/SymbolVideoDialogUI';
import { FONT } from '../../ui/kit/style';
import { fitDialog } from '../../util/fit';
import { quietMusic } from '../../util/soundSettings';

export interface SymbolFilm {
  Symbol: string;
  VideoUrl: string;
  Score: number;
  Id: number | string;
}

/** The film that teaches a phonetic symbol. */
export class SymbolVideoDialog extends SymbolVideoDialogUI {
  constructor({ Symbol: symbol, VideoUrl }: SymbolFilm) {
    super();
    this.name = 'SymbolVideoDialog';
    fitDialog(this);
    this.titleTxt.font = FONT.word;
    this.titleTxt.text = symbol;
    this.closeBtn.on('click', this.close, this);
    quietMusic(this);
    // The frame takes its size from videoSp, so it fills the area that the layout reserves.
    const { width, height } = this.videoSp;
    Object.assign(this.videoSp.addChild(new PageFrame()), { width, height, url: encodeAddress(VideoUrl) });
  }
}
