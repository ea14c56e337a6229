import type { StudyWord } from '../../core/rules/wordPlay/wordSet';
import { clock } from '../../engine/time/clock';
import type { PetSkeleton } from '../../figures/PetSkeleton';
import { playersPet } from '../../figures/playersPet';
import type { SpeechScore } from '../../net/protocol/speech';
import { WordPicture } from '../../widgets/playing/WordPicture';
import { callOut } from '../../widgets/speaking/callOut';
import { showScore } from '../../widgets/speaking/scorePanel';
import { isReadWell } from '../../widgets/speaking/task';
import { showWord } from '../../widgets/speaking/wordToRead';
import type { SpellWordReadViewUI } from './SpellWordReadViewUI';

/** The page with the word: before it is read with its picture, afterwards with its score. */
export class ReadingPage {
  private readonly picture: WordPicture;
  private readonly pet: PetSkeleton;

  constructor(private readonly ui: SpellWordReadViewUI) {
    this.picture = new WordPicture(ui.contentImg);
    this.pet = ui.petBox.addChild(playersPet());
    ui.readtips.runs = [
      { text: '温馨提示：听到' },
      { text: '滴声', color: '#ff0501', bold: true },
      { text: '后请开始跟读哦。' },
    ];
  }

  show(word: StudyWord, following?: StudyWord) {
    showWord(this.ui, word);
    this.picture.show(word.word, following?.word);
    this.ask();
    // Its voice comes first.
    this.ui.recordLabel.text = '';
    this.ui.readtips.visible = true;
  }

  /** The word can be read. */
  ask() {
    this.arrange(true);
    showScore(this.ui);
  }

  judge(score: SpeechScore, isPassed: boolean) {
    const { ui } = this;
    this.arrange(false);
    showScore(ui, score);
    // Nobody praises a word that was taken only for patience.
    if (isPassed && !isReadWell(score)) return;
    if (isPassed) this.pet.cheer();
    callOut(ui.greatImg, isPassed, () => {
      ui.recordBox.visible = ui.retryBtn.visible = !isPassed;
    });
  }

  private arrange(isAsked: boolean) {
    const { contentBox, plScore, micBox, readtips, recordBox, retryBtn, greatImg } = this.ui;
    clock.cancelAll(greatImg);
    contentBox.visible = micBox.visible = isAsked;
    plScore.visible = !isAsked;
    for (const part of [readtips, recordBox, retryBtn, greatImg]) part.visible = false;
  }

  /** What was fetched for a next word is given back. */
  end() {
    this.picture.fetchAhead();
  }
}
