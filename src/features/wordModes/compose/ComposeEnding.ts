/*
 * Ends a composed set along one of two routes. When the screen calls show, a review closes as
 * practice, while other sources wait for their outcome. A level-end notice runs endLevel instead,
 * which reads the verdict from the shared game data and keeps isLocked set until the result dialog
 * has been opened. On both routes a card, if one is won, comes first, and its callback leads on to
 * the result.
 */
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { WordMode } from '../../../core/rules/wordMode';
import type { WordSource } from '../../../core/rules/wordPlay/sources';
import { isTestAccount } from '../../../core/testAccount';
import { hearLevelEnd } from '../../../service/endingLevel';
import type { SetOutcome, SetResult } from '../../../service/SetOutcome';
import { awaitOutcome } from '../../../widgets/results/awaitOutcome';
import { levelCard } from '../../../widgets/results/NewCard';
import { endPractice, followResult, showUnitResult } from '../../../widgets/results/unitResult';
import type { NewComposeWordView } from './NewComposeWordView';

/** What a composed set brings: perhaps the card of the level's monster, then the result. */
export class ComposeEnding {
  isLocked = false;
  /**
   * Set by winCard and kept as long as this object lives, so a second win reported by endLevel
   * goes straight to the result.
   */
  private hasCard = false;
  private passCount = 0;

  constructor(
    private readonly screen: NewComposeWordView,
    private readonly source: WordSource,
    private readonly outcome: SetOutcome,
  ) {
    hearLevelEnd(() => this.endLevel(), screen);
  }

  /** A whole level is judged by the server. Until its result stands there, the player can't leave. */
  endLevel() {
    // A second notice during the lock is dropped; otherwise one win could raise passCount twice.
    if (this.isLocked) return;
    const isWon = !!GameData.wordGameResultModule?.pass;
    this.isLocked = true;
    if (isWon) this.passCount++;
    if (isWon && !this.hasCard) this.winCard(() => this.showLevel());
    else this.showLevel();
  }

  private async showLevel() {
    const { passCount, screen, source } = this;
    const dialog = await openScreen('NewResultDialog', WordMode.Compose, { passCount, bigId: source.code });
    followResult(screen, dialog);
    this.isLocked = false;
  }

  show() {
    if (this.source.kind === 'review') return endPractice(this.screen, this.outcome);
    awaitOutcome(this.screen, this.outcome, (result) => {
      // CardNo counts as a card only if it is a number other than zero: "0", an empty text and a
      // missing value all give none.
      const hasCard = !!Number(result.CardNo) || isTestAccount();
      const isWon = this.source.kind === 'unit' && result.PassFlag === 1;
      if (isWon && hasCard) this.winCard(() => this.showResult(result));
      else this.showResult(result);
    });
  }

  winCard(done: () => void) {
    const { screen, source } = this;
    this.hasCard = true;
    const card = levelCard(screen, source, done);
    card.capture(() => screen._baseView.hideMonster());
    return card;
  }

  private showResult(result: SetResult) {
    const { screen, source } = this;
    showUnitResult(screen, { source, mode: WordMode.Compose, stars: 0, result });
  }
}
