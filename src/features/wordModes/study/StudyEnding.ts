import { openScreen } from '../../../app/openScreen';
import { WordMode } from '../../../core/rules/wordMode';
import { sourceOf, type TextbookUnit, type WordSource } from '../../../core/rules/wordPlay/sources';
import { wallClock } from '../../../engine/time/clock';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SetOutcome } from '../../../service/SetOutcome';
import { handIn } from '../../../widgets/playing/handIn';
import { endUnit, followResult, type PlayedMode } from '../../../widgets/results/unitResult';

/** A unit of an island, or one of a textbook, which knows its book and the first word not yet studied. */
export type StudyUnit = Partial<TextbookUnit> & {
  bigId: number;
  smallId: number;
  microId?: number;
  /** How many stars a textbook's unit has. */
  score?: number;
};

const isOfBook = (unit: StudyUnit): unit is StudyUnit & TextbookUnit => unit.TypeName !== undefined;

/**
 * Reports the studied words and shows what they brought. Islands hear of a unit when it is done; textbooks hear of each
 * word, and answer the last one with the result.
 */
export class StudyEnding {
  /** The words are done, so nothing keeps the player any more. */
  isOver = false;
  private readonly source: WordSource;
  private readonly outcome: SetOutcome;
  private isReporting = false;
  private time?: number;
  private readonly startTime = wallClock.now();

  constructor(
    private readonly unit: StudyUnit,
    private readonly screen: PlayedMode & { restart(): void },
  ) {
    const { bigId, smallId, microId } = unit;
    this.source = sourceOf(bigId, smallId, isOfBook(unit) ? { unitData: unit } : [], microId);
    this.outcome = new SetOutcome(this.source, screen);
  }

  /** The unit begins anew. */
  forget() {
    this.time = undefined;
    this.isReporting = false;
  }

  wordDone(word: string, costTime: number) {
    if (this.source.kind !== 'textbook' || this.isReporting) return;
    const answered = { word, meaning: '', symbol: '' };
    this.outcome.submit({ word: answered, right: true, costTime, mode: WordMode.Study });
  }

  allDone() {
    if (this.isReporting) return;
    this.isOver = this.isReporting = true;
    if (this.source.kind === 'textbook') this.showOutcome();
    else this.report();
  }

  private showOutcome() {
    endUnit(this.screen, this.outcome, { mode: WordMode.Study, stars: this.unit.score ?? 0 });
  }

  private async report() {
    const { screen } = this;
    const { Data } = await handIn(screen, PbServiceManager.wordGameService.ResultUp, this.studied());
    const game = { prize: Data, bigId: this.unit.bigId };
    const dialog = await openScreen('NewResultDialog', WordMode.Study, game);
    followResult(screen, dialog);
  }

  /** Reports without a result to show, or to wait for. */
  leave() {
    PbServiceManager.wordGameService.ResultUp({}, this.studied());
  }

  private studied() {
    const { bigId, smallId, microId } = this.unit;
    this.time ??= wallClock.now() - this.startTime;
    const place = { BigId: bigId, SmallId: smallId, MicroId: microId };
    return { ...place, GameMode: WordMode.Study, CostTime: this.time };
  }
}
