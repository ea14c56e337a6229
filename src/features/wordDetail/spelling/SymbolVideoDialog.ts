/*
 * Opens as a dialog titled with the symbol and shows the film in an embedded page frame.
 */
import { fitDialog } from '../../../app/fit';
import { assign } from '../../../engine/assign';
import { encodeAddress } from '../../../engine/load/names';
import { PageFrame } from '../../../engine/pageFrame';
import { FONT } from '../../../kit/style';
import { quietMusic } from '../../../sound/soundSettings';
import { SymbolVideoDialogUI } from './SymbolVideoDialogUI';

interface SymbolFilm {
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
    // The frame takes its size from the box in the layout, 820 by 461, so resizing that box
    // resizes the film too. The address is encoded before the frame gets it.
    const { width, height } = this.videoSp;
    assign(this.videoSp.addChild(new PageFrame()), { width, height, url: encodeAddress(VideoUrl) });
  }
}
