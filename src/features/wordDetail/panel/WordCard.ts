import { coverStage, fitScreen } from '../../../app/fit';
import type { WordDetail } from '../../../core/wordRecords';
import type { Image } from '../../../engine/image';
import type { Screen } from '../../../engine/screen';
import { stage } from '../../../engine/stage';
import { stopTweens, tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { writeInRow } from '../../../kit/message';
import { AudioMgr } from '../../../sound/AudioMgr';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import { type CardParts, EXAMPLE, PICTURE_X } from './cardParts';
import { markedSentence } from './markedSentence';
import { WordDetailPanel } from './WordDetailPanel';
import { examplesOf } from './wordRecord';

type CardScreen = Screen & CardParts & { bg: Image };

const SLIDE = 200;
/** It leaves room for a button before the picture. */
const MEANING = { width: 590, size: 40 };

/** Picture and example of the word that a screen shows, and the sheet that tells more of it. */
export class WordCard {
  private readonly picture: WordPicture;
  /** Stands in for a picture. */
  private readonly pet = playersPet();
  readonly sheet: WordDetailPanel;
  private sentence?: string;
  private isPictureOut = true;

  constructor(private readonly ui: CardScreen) {
    this.picture = new WordPicture(ui.wordImg);
    ui.petPlace.addChild(this.pet);
    this.sheet = ui.addChild(new WordDetailPanel());
    this.sheet.x = ui.width / 2;
    this.sheet.y = ui.height;
    ui.sencenSoundBtn.on('click', this.saySentence, this);
    ui.wordImgBtn.on('click', () => this.movePicture(!this.isPictureOut), ui);
    stage.on('resize', this.fit, ui);
    this.fit();
    this.showRecord();
  }

  /** Without a record, nothing is known of the word yet. */
  showRecord(record?: WordDetail) {
    const { sentenceTxt, sencenSoundBtn, meansBtn, moreBtn } = this.ui;
    meansBtn.visible = moreBtn.visible = !!record?.Word;
    const [example] = record ? examplesOf(record) : [];
    this.sentence = example?.En;
    sencenSoundBtn.visible = !!example;
    sentenceTxt.runs =
      record && example ? markedSentence(record.Word, example, EXAMPLE.size, EXAMPLE.meaning) : [];
    if (record?.Word) this.sheet.setData(record);
  }

  private saySentence() {
    if (this.sentence) AudioMgr.playRemoteSentence(this.sentence);
  }

  showMeaning(text: string) {
    writeInRow(this.ui.wordCnTxt, text, MEANING.width, MEANING.size);
  }

  // ---- the picture

  showPicture(word: string, following?: string) {
    const { imgBox, wordImgBtn, petPlace } = this.ui;
    imgBox.visible = wordImgBtn.visible = this.picture.show(word, following);
    petPlace.visible = !imgBox.visible;
  }

  /** A long word needs the place of the picture. */
  placePicture(isOut: boolean) {
    this.isPictureOut = isOut;
    const { imgBox, wordImgBtn } = this.ui;
    stopTweens(imgBox);
    wordImgBtn.skin = `img/newWordGame/showImg${isOut ? '_h' : ''}.png`;
    imgBox.x = this.pictureX;
  }

  private movePicture(isOut: boolean) {
    const { imgBox } = this.ui;
    const { x } = imgBox;
    this.placePicture(isOut);
    imgBox.x = x;
    tween(imgBox, { x: this.pictureX }, SLIDE, { ease: 'quadOut' });
  }

  /** While it is put away, the picture waits beyond the edge of the stage. */
  private get pictureX() {
    return this.isPictureOut ? PICTURE_X : this.ui.wordImgBtn.x + 20;
  }

  private readonly fit = () => {
    const { ui } = this;
    fitScreen(ui);
    coverStage(ui.bg);
    ui.wordImgBtn.x = ui.fromStage(stage.width, 0).x;
    this.placePicture(this.isPictureOut);
  };
}
