import { SpelledWord } from '../../core/rules/spelling/SpelledWord';
import { spellingRules } from '../../core/rules/spelling/spellingRules';
import type { StudyWord } from '../../core/rules/wordPlay/wordSet';
import { clock } from '../../engine/time/clock';
import type { SpeechScore } from '../../net/protocol/speech';
import { WordPicture } from '../../widgets/playing/WordPicture';
import { callOut } from '../../widgets/speaking/callOut';
import { showDisc } from '../../widgets/speaking/scorePanel';
import { isReadWell } from '../../widgets/speaking/task';
import { LetterRow } from '../letterCells/LetterRow';
import type { ReadingBattleUI } from './ReadingBattleUI';

const RULES = spellingRules('battle', 'web');

/** What stands between pet and monster: the word with the microphone, or with its score. */
export class ReadingBoard {
  private readonly picture: WordPicture;
  private readonly row: LetterRow;
  private cells = new SpelledWord('', RULES);

  constructor(private readonly ui: ReadingBattleUI) {
    // It stands beside the word, which stays in sight.
    ui.soundBtn.visible = false;
    this.picture = new WordPicture(ui.contentImg);
    this.row = new LetterRow(ui.charList);
    ui.readtips.runs = [
      { text: '温馨提示：听到' },
      { text: '滴声', color: '#e5483b', bold: true },
      { text: '后请开始跟读哦。' },
    ];
  }

  /** Its letters hide until it was read well. */
  show({ word, symbol, meaning }: StudyWord, following?: StudyWord) {
    const { wordTxt, speekTxt, chineseTxt } = this.ui;
    wordTxt.text = word;
    speekTxt.text = symbol;
    chineseTxt.text = meaning;
    this.picture.show(word, following?.word);
    this.cells = new SpelledWord(word, RULES);
    // Nobody types here, so there is no cursor.
    this.cells.isDone = true;
    this.row.lay(this.cells);
    this.ask();
    // Its voice comes first.
    this.ui.recordLabel.text = '';
    this.ui.readtips.visible = true;
  }

  /** The word can be read. */
  ask() {
    this.arrange(true);
    showDisc(this.ui);
  }

  judge(score: SpeechScore, isPassed: boolean) {
    this.arrange(false);
    showDisc(this.ui, score);
    if (isPassed) this.reveal();
    // Nobody praises a word that was taken only for patience, and it isn't tried again either.
    if (isReadWell(score) || !isPassed) this.callOut(isPassed);
  }

  private reveal() {
    for (const cell of this.cells.cells) cell.typed = cell.right;
    this.row.update();
    this.row.cheer();
  }

  private callOut(isPassed: boolean) {
    const { greatImg, recordBox, retryBtn } = this.ui;
    callOut(greatImg, isPassed, () => {
      greatImg.visible = isPassed;
      recordBox.visible = retryBtn.visible = !isPassed;
    });
  }

  private arrange(isAsked: boolean) {
    const { contentBox, scoreCard, micBox, readtips, recordBox, retryBtn, greatImg } = this.ui;
    clock.cancelAll(greatImg);
    contentBox.visible = micBox.visible = isAsked;
    scoreCard.visible = !isAsked;
    for (const part of [readtips, recordBox, retryBtn, greatImg]) part.visible = false;
  }

  /** What was fetched for a next word is given back. */
  end() {
    this.picture.fetchAhead();
  }
}
