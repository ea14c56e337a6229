import type { SpelledWord } from '../../../core/rules/spelling/SpelledWord';
import type { WordSource } from '../../../core/rules/wordPlay/sources';
import { type StudyWord, studyWords } from '../../../core/rules/wordPlay/wordSet';
import type { LightWord } from '../../../core/wordRecords';
import { SetOutcome } from '../../../service/SetOutcome';
import type { WordAnswer } from '../../../service/wordAnswers';
import { endPractice } from '../../../widgets/results/unitResult';
import type { WordGameView } from './WordGameView';

/** Where a battle gets its words, who hears of the answers, and how it ends. */
export interface Play {
  /** Without words the player has been told why. */
  words(): Promise<readonly StudyWord[] | undefined>;
  /** False: the answer wasn't taken, and the word is to be answered again. */
  answer(answer: WordAnswer, spelled: SpelledWord): Promise<boolean>;
  /** All words are done. */
  end(): void;
}

const MOST = 20;

/** Words that the player has met before. Nobody waits for the server to take the answers. */
export class ReviewPlay implements Play {
  private readonly outcome = new SetOutcome(this.source, this.screen);

  constructor(
    private readonly screen: WordGameView,
    private readonly source: WordSource,
    private readonly list: readonly LightWord[],
  ) {}

  async words() {
    return studyWords(this.list.slice(0, MOST));
  }

  async answer(answer: WordAnswer) {
    this.outcome.submit(answer);
    return true;
  }

  end() {
    endPractice(this.screen, this.outcome);
  }
}
