import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import { restAtFirst } from '../../../engine/pointer';
import { shuffle } from '../../../engine/random';
import { clock } from '../../../engine/time/clock';
import { writeMessage } from '../../../kit/message';
import { fitText } from '../../../kit/runTime/fitText';
import { COLOR } from '../../../kit/style';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { Countdown } from '../../../widgets/countdownRing';
import { ChunkedWord } from './ChunkedWord';
import { ComposeModeViewUI, type Tile } from './ComposeModeViewUI';
import { GappedSentence } from './GappedSentence';

/** Of the meaning, and of the word below it. */
const LARGEST = { meaning: 40, word: 44 };
/** Up to the mark of a tile that was picked. */
const CHUNK_ROOM = 200;
const FLASH = 500;
const PAUSE = 1000;

const OPEN = { tile: 'img/newWordGame/未选中.png', mark: '' };
const RIGHT = { tile: 'img/newWordGame/选中.png', mark: 'img/newWordGame/right.png' };
const WRONG = { tile: 'img/newWordGame/选错.png', mark: 'img/newWordGame/wrongs.png' };
const UNFIT = { ...WRONG, mark: '' };

/**
 * Tells a meaning and lets its English word be put together from chunks, in ten seconds. Its owner moves it in and out and
 * gives it one word at a time.
 */
export class ComposeModeView extends ComposeModeViewUI {
  /** Since the owner last set it to 0. */
  wrongNumber = 0;

  private word = new ChunkedWord('', []);
  private open = false;
  private readonly countdown = new Countdown(this, () => this.timeOver(), true);
  private readonly sentence = new GappedSentence(this.sentenceTxt);

  /** `answered` hears of each word once. */
  constructor(private readonly answered: (isRight: boolean) => void) {
    super();
    this.name = 'ComposeModeView';
    this.soundBtn.on('click', this.speak, this);
    this.answerList.onCellTap = (place) => this.pick(place);
  }

  setWords(word: { En: string; Cn: string }) {
    const chunks = GameData.wordGroupData[word.En] ?? [];
    this.word = new ChunkedWord(word.En, chunks);
    this.open = true;
    writeMessage(this.wordTxt, word.Cn, LARGEST.meaning);
    this.slotsTxt.color = COLOR.soft;
    this.spell(this.word.slots);
    this.answerList.show(shuffle(chunks), (tile, chunk) => {
      clock.cancel(look, tile);
      tile.optionTxt.text = chunk;
      fitText(tile.optionTxt, CHUNK_ROOM);
      look(tile, OPEN);
    });
    for (const cell of this.answerList.shownCells) restAtFirst(cell);
    this.sentence.ask(word);
    this.countdown.start();
  }

  /** Ends the word; the next one starts with `setWords`. */
  dispose() {
    this.stop();
    this.sentence.forget();
  }

  private spell(text: string) {
    writeMessage(this.slotsTxt, text, LARGEST.word);
  }

  private speak() {
    AudioMgr.playRemoteWord(this.word.text.replaceAll(' ', ''));
  }

  private pick(place: number) {
    const tile = this.answerList.cellAt(place);
    if (!this.open || !tile || tile.symbolIcon.visible) return;
    const placed = this.word.place(tile.optionTxt.text);
    if (placed === 'unfit') return flash(tile, UNFIT);
    if (placed === 'wrong') {
      flash(tile, WRONG);
      return this.end(false);
    }
    look(tile, RIGHT);
    this.spell(this.word.slots);
    if (placed === 'complete') this.end(true);
    else SoundUtil.playLocalSound('sound/keyclick.wav');
  }

  /** The player sees the word for a moment, in its sentence, too. */
  private end(isRight: boolean) {
    this.stop();
    if (!isRight) this.wrongNumber++;
    SoundUtil.playLocalSound(isRight ? 'sound/right.wav' : 'sound/wrong.wav');
    this.slotsTxt.color = isRight ? COLOR.right : COLOR.wrong;
    this.spell(this.word.text);
    this.sentence.reveal();
    clock.after(PAUSE, this.answered, this, isRight);
  }

  private timeOver() {
    this.stop();
    this.wrongNumber++;
    this.answered(false);
  }

  private stop() {
    this.open = false;
    this.countdown.stop();
  }
}

function look({ optionImg, symbolIcon }: Tile, { tile, mark }: typeof OPEN) {
  optionImg.skin = tile;
  assign(symbolIcon, { skin: mark, visible: !!mark });
}

/** Gives a tile another look for a moment. */
function flash(tile: Tile, as: typeof OPEN) {
  look(tile, as);
  clock.after(FLASH, look, tile, tile, OPEN);
}
