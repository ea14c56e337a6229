import type { StudyWord } from '../../core/rules/wordPlay/wordSet';
import type { Image } from '../../engine/image';
import type { MembersOf } from '../../engine/layout/description';
import type { GameNode } from '../../engine/node';
import type { RichText } from '../../engine/text/richText';
import { clock } from '../../engine/time/clock';
import type { SpeechScore } from '../../net/protocol/speech';
import { WordPicture } from '../playing/WordPicture';
import { callOut } from './callOut';
import { ears } from './ears';
import type { microphone } from './microphonePart';
import { isReadWell } from './task';

interface Parts extends MembersOf<ReturnType<typeof microphone>> {
  contentBox: GameNode;
  contentImg: Image;
  readtips: RichText;
  recordBox: GameNode;
  retryBtn: GameNode;
  greatImg: Image;
}

/** A word to read aloud: at first its picture and the microphone, and then its score in their place. */
export class ReadingBoard<UI extends Parts> {
  private readonly picture: WordPicture;

  constructor(
    protected readonly ui: UI,
    private readonly scoreBox: GameNode,
    private readonly showScore: (ui: UI, score?: SpeechScore) => void,
  ) {
    this.picture = new WordPicture(ui.contentImg);
    ui.readtips.runs = [
      { text: '温馨提示：听到' },
      { text: '滴声', color: '#e5483b', bold: true },
      { text: '后请开始跟读哦。' },
    ];
  }

  show({ word }: StudyWord, following?: StudyWord) {
    this.picture.show(word, following?.word);
    this.ask();
    // The voice of the word comes first.
    this.ui.recordLabel.text = '';
    this.ui.readtips.visible = !ears.areDeaf;
  }

  /** The word can be read. */
  ask() {
    this.arrange(true);
    this.showScore(this.ui);
  }

  judge(score: SpeechScore, isPassed: boolean) {
    this.arrange(false);
    this.showScore(this.ui, score);
    // A word that was taken only for patience gets no praise, and isn't tried again either.
    if (isReadWell(score) || !isPassed)
      callOut(this.ui.greatImg, isPassed, () => !isPassed && this.offerRetry());
  }

  /** The buttons stand where the verdict was. */
  private offerRetry() {
    const { greatImg, recordBox, retryBtn } = this.ui;
    greatImg.visible = false;
    recordBox.visible = retryBtn.visible = true;
  }

  private arrange(isAsked: boolean) {
    const { contentBox, micBox, readtips, recordBox, retryBtn, greatImg } = this.ui;
    clock.cancelAll(greatImg);
    contentBox.visible = micBox.visible = isAsked;
    this.scoreBox.visible = !isAsked;
    for (const part of [readtips, recordBox, retryBtn, greatImg]) part.visible = false;
  }

  /** A picture that was fetched for a next word is given back. */
  end() {
    this.picture.fetchAhead();
  }
}
