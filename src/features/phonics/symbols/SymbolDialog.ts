import { fitDialog } from '../../../app/fit';
import { GOOD_ENOUGH } from '../../../core/rules/spokenWell';
import { chartSymbols, symbolToWord } from '../../../core/tables/symbolChart';
import { assign } from '../../../engine/assign';
import { MovingHand } from '../../../figures/MovingHand';
import { FONT } from '../../../kit/style';
import type { PhonicsSymbol, SymbolProgress } from '../../../net/protocol/phonics';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { ears } from '../../../widgets/speaking/ears';
import { CustomVideo } from '../../../widgets/video/CustomVideo';
import { bestOf, SpeakingPanel } from '../SpeakingPanel';
import { SymbolDialogUI } from './SymbolDialogUI';

declare module '../../../engine/events' {
  interface NodeEvents {
    /** The player has said a symbol: how many it masters now, in percent. */
    updateRate: [progress: SymbolProgress];
  }
}

export const isSaid = (symbol: PhonicsSymbol) => bestOf(symbol) >= GOOD_ENOUGH;

/** Teaches one phonetic symbol: a film shows how it is said, and the player says it. */
export class SymbolDialog extends SymbolDialogUI {
  /** From a symbol that was said well, or can only be looked at, a hand leads back to the others. */
  private readonly hand = new MovingHand(() =>
    isSaid(this.symbol) || ears.areDeaf ? this.closeBtn : undefined,
  );

  constructor(private readonly symbol: PhonicsSymbol) {
    super();
    this.name = 'SymbolDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    assign(this.titleTxt, { font: FONT.word, bold: true, fontSize: 84, stroke: 10 });
    const text = chartSymbols.find(({ id }) => id === symbol.Id)?.label ?? symbol.Symbol;
    // At this size the brackets would touch the symbol in them.
    this.titleTxt.text = text.replace(/[[\]]/g, ' $& ').trim();

    const { width, height } = this.videoSp;
    const film = this.videoSp.addChild(new CustomVideo(width, height));
    film.setUrl(symbol.VideoUrl);
    new SpeakingPanel(this, {
      path: '/audio/phonics/symbol',
      text: ({ Symbol: text }: PhonicsSymbol) => symbolToWord[text] ?? text,
      phonetic: true,
      commit: (found) => PbServiceManager.phonicsKidsService.KidsSymbolSoundCommit(this, found),
      film,
      judged: (_, { FRate, YRate }) => {
        if (FRate > 0 || YRate > 0) this.emit('updateRate', { FRate, YRate });
        this.hand.callOn();
      },
      goOn: this.hand.callOn,
    }).show(symbol);
    this.hand.callOn();
  }
}
