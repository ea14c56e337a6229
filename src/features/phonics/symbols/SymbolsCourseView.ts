/*
 * Brings the chart of symbols to life with the player's own progress. `fill` fetches the symbols
 * once, ties each to its key and colours those already mastered. A tap speaks the symbol and opens
 * its dialog on the same symbol object, so when the dialog closes the key can be judged anew from
 * it. The guiding hand reads the fetched list and the set of opened symbols each time it looks for
 * its next target.
 */
import { keepFit } from '../../../app/fit';
import { patiently } from '../../../app/patiently';
import { soundsRight } from '../../../core/rules/spokenWell';
import { symbolVideos } from '../../../core/rules/symbolVideos';
import { chartSymbols } from '../../../core/tables/symbolChart';
import { assign } from '../../../engine/assign';
import { sounds } from '../../../engine/sound/sounds';
import type { Label } from '../../../engine/text/label';
import { tween } from '../../../engine/time/tween';
import { MovingHand } from '../../../figures/MovingHand';
import type { ButtonRunTime } from '../../../kit/runTime/ButtonRunTime';
import type { PhonicsSymbol, SymbolProgress } from '../../../net/protocol/phonics';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { phoneticVoice } from '../../../sound/voicePaths';
import { showMoney } from '../../../widgets/showMoney';
import { ears } from '../../../widgets/speaking/ears';
import { bestOf } from '../SpeakingPanel';
import { isSaid, SymbolDialog } from './SymbolDialog';
import { SymbolsCourseViewUI } from './SymbolsCourseViewUI';

/** The chart of phonetic symbols: a tap says a symbol and opens it, and symbols that the player says well are green. */
export class SymbolsCourseView extends SymbolsCourseViewUI {
  private symbols: PhonicsSymbol[] = [];
  /**
   * Holds the very objects of the fetched list, and counts only where the player can't be heard.
   */
  private readonly seen = new Set<PhonicsSymbol>();
  /** A hand taps on the first symbol that the player hasn't said yet, or seen if nobody hears them, and at last back. */
  private readonly hand = new MovingHand(() => {
    // With hearing, a symbol is done when it was said well enough; without it, opening the symbol
    // once will do.
    const isDone = (symbol: PhonicsSymbol) => isSaid(symbol) || (ears.areDeaf && this.seen.has(symbol));
    const done = new Set(this.symbols.filter(isDone).map(({ Id }) => Id));
    // Goes by the order of the chart, whatever order the server's list has.
    const next = chartSymbols.find(({ id }) => !done.has(id));
    return next ? this.keyOf({ Id: next.id }) : this.closeBtn;
  });

  constructor() {
    super();
    this.name = 'SymbolsCourseView';
    this.closeBtn.on('click', this.close, this);
    showMoney(this);
    keepFit(this);
    // Not waited for: the chart appears at once, and its keys answer to taps only after the
    // symbols have arrived.
    this.fill();
  }

  private async fill() {
    const answer = await patiently(this, PbServiceManager.phonicsKidsService.phonicsKidsSymbol);
    if (!answer?.Data) return;
    this.showProgress(answer.Data);
    this.symbols = answer.Data.List;
    for (const symbol of this.symbols) {
      // A symbol may have no key on the chart; it then gets neither a handler nor a colour.
      const key = this.keyOf(symbol);
      key?.on('click', this.open, this, key, symbol);
      if (key) showMastery(key, symbol);
    }
    this.hand.callOn();
  }

  /**
   * The chart names each key after its symbol's number, as text.
   */
  private keyOf({ Id }: { Id: number }) {
    return this.chartBox.child<ButtonRunTime>(`${Id}`);
  }

  private open(key: ButtonRunTime, symbol: PhonicsSymbol) {
    // Must come before the symbol is spoken, or it would cut that off as well.
    sounds.stopAll();
    this.seen.add(symbol);
    // The key's name is the symbol's number as text, which is how this table is searched. Without
    // an entry nothing is spoken, and the dialog opens all the same.
    const { phonetic } = symbolVideos.find(({ id }) => id === key.name) ?? {};
    if (phonetic) SoundUtil.playSound(phoneticVoice(`[${phonetic}]`));
    const dialog = new SymbolDialog(symbol);
    dialog.on('updateRate', this.showProgress, this);
    // Noted before the dialog opens, so that only a symbol mastered during this visit is cheered,
    // and not one that was green already.
    const wasMastered = isMastered(symbol);
    dialog.closeHandler = () => {
      showMastery(key, symbol);
      if (!wasMastered && isMastered(symbol)) cheer(key);
      this.hand.callOn();
    };
    dialog.popup();
  }

  /**
   * Serves both the first answer and the dialog's later reports, which carry the same two rates.
   */
  private showProgress({ YRate, FRate }: SymbolProgress) {
    this.yRateTxt.text = `元音：${YRate}%`;
    this.fRateTxt.text = `辅音：${FRate}%`;
  }

  /**
   * Leaving the chart, by whatever way calls `close`, puts the spelling music on.
   */
  override close() {
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Spell);
  }
}

/**
 * A stricter or looser measure than `isSaid` may apply here: this one decides the green colour,
 * the other where the hand points.
 */
const isMastered = (symbol: PhonicsSymbol) => soundsRight(bestOf(symbol));

/** A symbol that was mastered stays so. */
function showMastery(key: ButtonRunTime, symbol: PhonicsSymbol) {
  if (!isMastered(symbol)) return;
  key.skin = 'img/newSpell/mastered.png';
  const text = key.child<Label>('symbolTxt');
  if (text) assign(text, { color: '#ffffff', strokeColor: '#0f5423', stroke: 6 });
}

/**
 * The key shrinks at once to 0.3 and grows back within 600 ms, going slightly beyond full size
 * before it settles.
 */
function cheer(key: ButtonRunTime) {
  key.scale = 0.3;
  tween(key, { scaleX: 1, scaleY: 1 }, 600, { ease: 'backOut' });
}
