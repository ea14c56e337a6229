import type { WordSource } from '../../../core/rules/wordPlay/sources';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';
import type { GameNode } from '../../../engine/node';
import type { Dialog } from '../../../engine/screen';
import { AudioMgr } from '../../../sound/AudioMgr';
import { refreshLists } from '../../../widgets/results/refreshLists';
import { endPractice, endUnit } from '../../../widgets/results/unitResult';
import { type StepTraits, wordMode } from '../frame/wordMode';
import { Conductor } from './Conductor';

type ExerciseLayout = Dialog & { plBg: GameNode; mainUI?: GameNode; soundBtn: GameNode };

interface ExerciseTraits extends StepTraits {
  source: WordSource;
  monsterId?: number | string | null;
}

/** A word mode that the conductor plays: its words are heard, answered, and lead to the result of their source. */
export function exercise<Layout extends ExerciseLayout>(LayoutClass: new () => Layout) {
  abstract class ExerciseView extends wordMode<ExerciseLayout>(LayoutClass) {
    readonly source: WordSource;
    readonly conductor: Conductor;
    /** The word can be answered. */
    protected isOpen = false;
    /** The score of the unit so far. */
    protected stars = 3;

    constructor({ source, monsterId, ...traits }: ExerciseTraits) {
      super(traits);
      this.source = source;
      const { content } = this;
      this.conductor = new Conductor(this, { source, mode: traits.mode, content, monsterId });
      this._baseView.hideClockTime();
      this.soundBtn.on('click', this.speak, this);
    }

    /** The content of the book. */
    protected get content() {
      return this.mainUI as GameNode;
    }

    /** A unit of an island begins anew; other sets go on from where they were left. */
    protected override get losesAnswers() {
      const { source, conductor } = this;
      const isOfIsland = source.kind === 'unit' || source.kind === 'level';
      return isOfIsland && conductor.round.answered > 0 && !conductor.round.isDone;
    }

    abstract showWord(word: StudyWord, following?: StudyWord): void;

    openWord() {
      if (this.isClose) return;
      this.isOpen = true;
      this.speak();
    }

    speak() {
      const { word } = this.conductor;
      if (word) AudioMgr.playRemoteWord(word.word);
    }

    end() {
      const { source, conductor, stars } = this;
      const isJudged = source.kind === 'unit' || source.kind === 'textbook';
      if (isJudged) endUnit(this, conductor.outcome, { mode: conductor.mode, stars });
      else endPractice(this, conductor.outcome);
    }

    override close() {
      if (this.isClose) return;
      refreshLists(this, this.source.kind);
      super.close();
    }
  }
  return ExerciseView as unknown as abstract new (
    traits: ExerciseTraits,
  ) => ExerciseView & Layout;
}
