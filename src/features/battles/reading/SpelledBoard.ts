import { GameData } from '../../../core/GameData';
import { SpelledWord } from '../../../core/rules/spelling/SpelledWord';
import { spellingRules } from '../../../core/rules/spelling/spellingRules';
import { type StudyWord, spokenSymbol } from '../../../core/rules/wordPlay/wordSet';
import { ImgUtil } from '../../../figures/ImgUtil';
import type { SpeechScore } from '../../../net/protocol/speech';
import { ReadingBoard } from '../../../widgets/speaking/ReadingBoard';
import { showDisc } from '../../../widgets/speaking/scorePanel';
import { LetterRow } from '../letterCells/LetterRow';
import { writeOnCard } from '../stage/writeOnCard';
import type { ReadingBattleUI } from './ReadingBattleUI';

const RULES = spellingRules('battle', 'web');

/** The word between pet and monster. Its letters hide until it was read well. */
export class SpelledBoard extends ReadingBoard<ReadingBattleUI> {
  private readonly row: LetterRow;
  private cells = new SpelledWord('', RULES);

  constructor(ui: ReadingBattleUI) {
    super(ui, ui.scoreCard, showDisc);
    // The score stands beside the word, which stays in sight.
    ui.soundBtn.visible = false;
    this.row = new LetterRow(ui.charList);
  }

  override show(word: StudyWord, following?: StudyWord) {
    const { wordTxt, speekTxt } = this.ui;
    wordTxt.text = word.word;
    speekTxt.text = spokenSymbol(word, GameData.useUS);
    writeOnCard(this.ui, word.meaning, ImgUtil.hasWordImg(word.word));
    this.cells = new SpelledWord(word.word, RULES);
    // Nobody types here, so there is no cursor.
    this.cells.isDone = true;
    this.row.lay(this.cells);
    super.show(word, following);
    // Until the beep nobody is heard.
    this.ui.startRecord.gray = true;
  }

  override ask() {
    super.ask();
    this.ui.startRecord.gray = false;
  }

  override judge(score: SpeechScore, isPassed: boolean) {
    super.judge(score, isPassed);
    if (!isPassed) return;
    for (const cell of this.cells.cells) cell.typed = cell.right;
    this.row.update();
    this.row.cheer();
  }
}
