import { WordMode } from '../../../core/rules/wordMode';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';
import { assign } from '../../../engine/assign';
import { writeMessage } from '../../../kit/message';
import { showScore } from '../../../widgets/speaking/scorePanel';
import { LINE, showWord } from '../../../widgets/speaking/wordToRead';
import { C_MODEL_TIP } from '../frame/modeTips';
import type { WordScore } from './readingTask';
import { showSounds } from './SoundTable';
import { verdict } from './verdict';
import type { WordPronunceGameDemo } from './WordPronunceGameDemo';
import { VERDICT, WORD_AT } from './WordPronunceGameViewUI';

/** A word without a picture has room to be this much larger. */
const LARGE = 1.25;
/** Said above the score, in place of how to use the microphone. */
const JUDGED = '看看你读得怎么样';

/** The content of the book: a word with the microphone, or with its score. */
export class Board {
  constructor(private readonly screen: WordPronunceGameDemo) {}

  show(word: StudyWord, following?: StudyWord) {
    showWord(this.screen, word);
    this.screen._baseView.showImg(word.word, following?.word);
    this.ask();
  }

  /** The microphone is the one thing to tap. */
  ask() {
    const { screen } = this;
    this.arrange(true);
    screen.decTxt.text = '待评分';
    showScore(screen);
  }

  judge(score: WordScore, isAccepted: boolean) {
    const { screen } = this;
    const { test } = score;
    this.arrange(false);
    showScore(screen, score);
    this.sayVerdict(verdict(score), test ? VERDICT.heading : VERDICT.disc);
    if (test) showSounds(screen.plScoreSTList, test);
    screen.plScore.visible = !test;
    screen.plScoreST.visible = !!test;
    screen.nextBtn.visible = isAccepted;
    screen.retryBtn.visible = !isAccepted;
  }

  /** While pet and monster fight, no button leads on. */
  hold(isHeld: boolean) {
    const { nextBtn, retryBtn } = this.screen;
    nextBtn.disabled = retryBtn.disabled = isHeld;
  }

  private sayVerdict(text: string, { size, ...look }: typeof VERDICT.disc) {
    const { decTxt, scoreTxt, comfortTxt } = this.screen;
    assign(decTxt, { ...look, strokeColor: scoreTxt.strokeColor });
    writeMessage(decTxt, text, size);
    // The verdict tells the points and the comfort as well.
    scoreTxt.visible = comfortTxt.visible = false;
  }

  private arrange(isAsked: boolean) {
    const { screen } = this;
    const { micBox, decTxt, recordBox, plScore, plScoreST, nextBtn, retryBtn } = screen;
    const { hasImg } = screen._baseView;
    const isAlone = isAsked && !hasImg;
    const large = Math.min(LARGE, LINE / screen.soundBox.width);
    const y = !isAsked ? WORD_AT.judged : isAlone ? WORD_AT.alone : WORD_AT.asked;
    assign(screen.wordBox, { y, scale: isAlone ? large : 1 });
    for (const part of [plScore, plScoreST, nextBtn, retryBtn]) part.visible = false;
    screen._baseView.wordImgBg.visible = isAsked && hasImg;
    screen._baseView.setModelTip(isAsked ? C_MODEL_TIP[WordMode.Reading] : JUDGED);
    micBox.visible = isAsked;
    decTxt.visible = recordBox.visible = !isAsked;
  }
}
