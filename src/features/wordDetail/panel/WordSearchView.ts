/*
 * Shows one word with its coloured parts, transcription, meaning, picture and example, and speaks
 * it on opening. The constructor hands the record to the card, which also fills the sheet, and
 * draws the word itself in showWord. That drawing may happen twice: at once, and again when the
 * table of sound colours has loaded. Music is stopped on opening and started again in close.
 */
import { openScreen } from '../../../app/openScreen';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { needTable } from '../../../core/packedTables';
import type { WordDetail } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { FADE } from '../../../engine/screen';
import { RichText, type Run } from '../../../engine/text/richText';
import { tween } from '../../../engine/time/tween';
import { FONT } from '../../../kit/style';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { splitVoice } from '../spelling/voices';
import { coloredParts, coloredSymbol } from './coloredWord';
import { WordCard } from './WordCard';
import { WordSearchViewUI } from './WordSearchViewUI';

/**
 * From the left edge at 84 this ends at 804, just before the picture at 820.
 */
const WIDEST = 720;
const PLAIN = '#434343';

/** One word at a glance: its parts and sounds, what it means, how it looks and how it is used. */
export class WordSearchView extends WordSearchViewUI {
  readonly card = new WordCard(this);

  constructor(private readonly wordData: WordDetail) {
    super();
    this.name = 'WordSearchView';
    this.popupEffect = this.closeEffect = FADE;
    SoundUtil.stopMusic();
    this.closeBtn.on('click', this.close, this);
    this.usLearnSound.on('click', this.sayWord, this);
    this.meansBtn.on('click', () => this.showDetail(2), this);
    this.moreBtn.on('click', () => this.showDetail(1), this);
    this.card.showMeaning(wordData.Cn);
    this.card.showPicture(wordData.Word);
    this.card.showRecord(wordData);
    this.showWord();
    // Until the table is there, the word stands in plain letters. The screen may be closed by the
    // time it arrives, and then nothing is drawn.
    if (!GameData.SplitColorData) needTable('SplitColorData').then(() => this.isClose || this.showWord());
    this.sayWord();
  }

  private showWord() {
    const { wordData, wordBox, symbolBox } = this;
    const sounds = GameDataController.getSplitColorData(wordData.Word);
    // Emptied first, so that a second drawing replaces the first one.
    wordBox.destroyChildren();
    symbolBox.destroyChildren();
    coloredParts(wordData, sounds).forEach((runs, i) => {
      if (i) wordBox.addChild(written([{ text: '·' }], 120));
      const part = wordBox.addChild(written(runs, 120, true));
      // With colours known, a part has one run for each letter; joined, they give its spelling
      // back.
      part.on('click', this.sayPart, this, part, runs.map(({ text }) => text).join(''));
    });
    // Shrinks a long word and never enlarges a short one: a width of 900 gives 0.8.
    wordBox.scale = Math.min(1, WIDEST / wordBox.width);
    symbolBox.addChild(written(coloredSymbol(wordData, GameData.useUS, sounds), 64));
  }

  private sayWord() {
    AudioMgr.playRemoteWord(this.wordData.Word);
  }

  private sayPart(tapped: GameNode, part: string) {
    const { Word } = this.wordData;
    tapped.alpha = 0.5;
    tween(tapped, { alpha: 1 }, 500);
    // A word of a single part is the whole word, which has its own voice.
    if (part === Word) this.sayWord();
    else SoundUtil.playSound(splitVoice(Word, { word: part }));
  }

  /** Shows all that the large dictionary knows, and when that closes, the sheet: one thing at a time. */
  private async showDetail(page: number) {
    const dictionary = await openScreen('WordDetailsDialog', this.wordData);
    // Without a dialog there is nothing to wait for, and the sheet stays shut.
    if (dictionary) dictionary.closeHandler = () => this.card.sheet.show(page);
  }

  override close() {
    // A second call must not start the music again.
    if (this.isClose) return;
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}

/**
 * Drawn at twice the size and halved, so 120 stands as 60. PLAIN is for runs without a colour of
 * their own.
 */
const written = (runs: Run[], fontSize: number, bold = false) =>
  assign(new RichText(), {
    runs,
    fontSize,
    bold,
    font: FONT.word,
    color: PLAIN,
    wordWrap: false,
    scale: 0.5,
  });
