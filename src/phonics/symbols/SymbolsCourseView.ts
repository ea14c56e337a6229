/*
 * Fills a chart of phonetic symbols from one request and keeps it in step with what happens in the
 * dialog of a symbol. The constructor ends in fill, which pairs each symbol with the button named
 * by its Id; from then on a tap leads to open. Key and record stay bound together, so when the
 * dialog closes the record is read again and that one key is recoloured. The two percentages come
 * with the list and again with each updateRate event of the dialog.
 */
import { keepFit } from '../../app/fit';
import { patiently } from '../../app/patiently';
import { GOOD_ENOUGH } from '../../core/rules/spokenWell';
import { symbolVideos } from '../../core/rules/symbolVideos';
import { sounds } from '../../engine/sound/sounds';
import type { Label } from '../../engine/text/label';
import { tween } from '../../engine/time/tween';
import type { ButtonRunTime } from '../../kit/runTime/ButtonRunTime';
import type { PhonicsSymbol, SymbolProgress } from '../../net/protocol/phonicsKids';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { phoneticVoice } from '../../sound/voicePaths';
import { showMoney } from '../../widgets/showMoney';
import { bestOf } from '../SpeakingPanel';
import { SymbolDialog } from './SymbolDialog';
import { SymbolsCourseViewUI } from './SymbolsCourseViewUI';

/** The chart of phonetic symbols: a tap says one and opens it, and those that the player says well are green. */
export class SymbolsCourseView extends SymbolsCourseViewUI {
  constructor() {
    super();
    this.name = 'SymbolsCourseView';
    this.closeBtn.on('click', this.close, this);
    showMoney(this);
    keepFit(this);
    this.fill();
  }

  private async fill() {
    const answer = await patiently(this, PbServiceManager.phonicsKidsService.phonicsKidsSymbol);
    if (!answer?.Data) return;
    this.showProgress(answer.Data);
    for (const symbol of answer.Data.List) {
      const key = this.chartBox.child<ButtonRunTime>(`${symbol.Id}`);
      // A symbol that has no button of its Id in the chart is passed over.
      key?.on('click', this.open, this, key, symbol);
      if (key) showMastery(key, symbol);
    }
  }

  private open(key: ButtonRunTime, symbol: PhonicsSymbol) {
    sounds.stopAll();
    // The name of the key is the Id of its symbol. Without an entry for it the dialog still opens,
    // just without the voice.
    const { phonetic } = symbolVideos.find(({ id }) => id === key.name) ?? {};
    if (phonetic) SoundUtil.playSound(phoneticVoice(`[${phonetic}]`));
    const dialog = new SymbolDialog(symbol);
    dialog.on('updateRate', this.showProgress, this);
    // Taken before the dialog opens: the key bounces only if the best score reached GOOD_ENOUGH
    // meanwhile, not for a symbol that was mastered before.
    const wasMastered = isMastered(symbol);
    dialog.closeHandler = () => {
      showMastery(key, symbol);
      if (!wasMastered && isMastered(symbol)) cheer(key);
    };
    dialog.popup();
  }

  private showProgress({ YRate, FRate }: SymbolProgress) {
    this.yRateTxt.text = `元音：${YRate}%`;
    this.fRateTxt.text = `辅音：${FRate}%`;
  }

  override close() {
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Spell);
  }
}

const isMastered = (symbol: PhonicsSymbol) => bestOf(symbol) >= GOOD_ENOUGH;

/** What is mastered stays so. */
function showMastery(key: ButtonRunTime, symbol: PhonicsSymbol) {
  if (!isMastered(symbol)) return;
  key.skin = 'img/newSpell/mastered.png';
  const text = key.child<Label>('symbolTxt');
  if (text) text.color = '#00ff00';
}

function cheer(key: ButtonRunTime) {
  // Jumps to 0.3 of its size and grows for 600 ms; backOut runs a little past 1 before it settles
  // there.
  key.scale = 0.3;
  tween(key, { scaleX: 1, scaleY: 1 }, 600, { ease: 'backOut' });
}
