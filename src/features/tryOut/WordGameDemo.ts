import type { WordSource } from '../../core/rules/wordPlay/sources';
import { studyWords } from '../../core/rules/wordPlay/wordSet';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import type { WordAnswer } from '../../service/wordAnswers';
import { SoundUtil } from '../../sound/SoundUtil';
import { spellingVoice } from '../../sound/voicePaths';
import { hearKeys } from '../../widgets/typing/hearKeys';
import { endBattle } from '../battles/spelling/endBattle';
import type { Play } from '../battles/spelling/ReviewPlay';
import { WordGameView } from '../battles/spelling/WordGameView';
import { passTryOut, TRY_OUT, tryOutWords } from './tryOutLevel';

/** The spelling battle of the try-out, which no server leads. */
export class WordGameDemo extends WordGameView {
  constructor(mode: number, island: number, level: number) {
    super(mode, island, level, TRY_OUT.monster);
    this.name = 'WordGameDemo';
    hearKeys(this, { alt: () => this.spellOut() });
  }

  /** The Alt key has the word spelled aloud, even where a dictation is silent. */
  private spellOut() {
    const { word } = this.round;
    if (!word || this.isHeld) return;
    clock.cancel(this.hint, this);
    sounds.stopAll();
    SoundUtil.playSound(spellingVoice(word.word));
  }

  protected override playOf(source: WordSource): Play {
    return {
      words: async () => studyWords(tryOutWords),
      /** A player who had to look a word up spells it once more at once, and again at the end. */
      answer: async ({ right }: WordAnswer) => right,
      end: () => {
        passTryOut(this.time);
        this.stop(() => endBattle(this, source, 1));
      },
    };
  }
}
