import type { SourceKind, WordSource } from '../../../core/rules/wordPlay/sources';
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

const BEGIN_ANEW: SourceKind[] = ['unit', 'level', 'classified'];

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

    /** Words that got their first answer. */
    protected get answered() {
      return this.conductor.round.answered;
    }

    /**
     * Levels and lists of a class begin anew, where other sets go on from where they were left. For a unit only first
     * answers count; a whole level also waits until its missed words are right.
     */
    protected override get losesAnswers() {
      const { source, conductor, answered } = this;
      const { right, words } = conductor.round;
      const counted = source.kind === 'level' ? right : answered;
      return BEGIN_ANEW.includes(source.kind) && answered > 0 && counted < words.length;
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
