/*
 * Plays one symbol tile and leads to its film. A click stops other sounds, lights the tile, tells
 * the owner through the callback and plays the recording that suits the next symbol. The film
 * record is looked up once, in the constructor; offerFilm then uses it to decide whether the
 * button appears.
 */
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { sounds } from '../../../engine/sound/sounds';
import { tween } from '../../../engine/time/tween';
import { lightUp } from '../../../kit/runTime/lightUp';
import { SoundUtil } from '../../../sound/SoundUtil';
import { phoneticVoice } from '../../../sound/voicePaths';
import { SymbolVideoDialog } from './SymbolVideoDialog';
import { withoutSlashes } from './spelling';
import { SymbolSplitViewUI } from './tiles';
import { soundName } from './voices';

const infoOf = (symbol: string) => GameDataController.getSymbolInfoBySymbol(withoutSlashes(symbol));

/** One phonetic symbol of the word, between slashes. */
export class SymbolSplitView extends SymbolSplitViewUI {
  private readonly film: ReturnType<typeof GameDataController.getVideoUrlByPhonics>;

  constructor(
    private readonly symbol: string,
    private readonly next: string | undefined,
    private readonly tapped: () => void,
  ) {
    super();
    this.film = GameDataController.getVideoUrlByPhonics(symbol);
    this.symboltxt.text = symbol;
    this.on('click', this.say, this);
    this.videoBox.on('click', this.showFilm, this);
  }

  private say() {
    sounds.stopAll();
    lightUp(this);
    this.tapped();
    const { symbol, next } = this;
    // A doubled sound takes its second recording when nothing follows, or when the next type is
    // known and isn't a vowel. If the type is missing, the first one plays.
    const follows = next ? { symbol: next, type: infoOf(next)?.type } : undefined;
    SoundUtil.playSound(phoneticVoice(soundName(symbol, infoOf(symbol)?.isdouble, follows)));
  }

  offerFilm(isTapped: boolean) {
    const { videoBox } = this;
    const shows = isTapped && !!this.film;
    // A button that is already visible keeps its size, so a repeated tap doesn't replay the growth
    // from 0.4.
    if (shows && !videoBox.visible) {
      videoBox.scale = 0.4;
      tween(videoBox, { scaleX: 1, scaleY: 1 }, 260, { ease: 'backOut' });
    }
    videoBox.visible = shows;
  }

  private showFilm() {
    const { symbol } = this;
    const VideoUrl = `${GameData.ASSETS_URL}/assets/phonics/symbol/${withoutSlashes(symbol)}.mp4`;
    new SymbolVideoDialog({ Symbol: symbol, VideoUrl, Score: 0, Id: this.film?.id ?? 0 }).popup();
  }
}
