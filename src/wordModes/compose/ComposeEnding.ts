/*
 * Decides what follows a composed set. A review is congratulated at once; other sources wait until
 * the outcome is known, with a tip if that isn't so yet. A passed unit may show a card first, and
 * the result then comes as the card's callback.
 */
import { isTestAccount } from '../../core/rules/testAccount';
import type { WordSource } from '../../core/rules/wordPlay/sources';
import { WordMode } from '../../core/wordMode';
import { SetOutcome, type SetResult } from '../../service/SetOutcome';
import { Tool } from '../../util/Tool';
import { congratulate, showUnitResult } from '../parts/unitResult';
import { NewCard } from './NewCard';
import type { NewComposeWordView } from './NewComposeWordView';

/** All three: the word mode that passes a unit gives them whatever else is open. */
const STARS = 3;

/** What a composed set brings: perhaps the card of the level's monster, then the result. */
export class ComposeEnding {
  private readonly outcome: SetOutcome;

  constructor(
    private readonly screen: NewComposeWordView,
    private readonly source: WordSource,
  ) {
    this.outcome = new SetOutcome(source.kind, screen);
  }

  show() {
    if (this.source.kind === 'review') return congratulate(this.screen);
    if (!this.outcome.isKnown) Tool.tip('正在结算，请稍候…');
    this.outcome.whenKnown((result) => {
      // A missing CardNo becomes NaN and counts as no card, just like 0. Test accounts get one
      // without a number, but still only for a passed unit.
      const hasCard = !!Number(result.CardNo) || isTestAccount();
      const isWon = this.source.kind === 'unit' && result.PassFlag === 1;
      if (isWon && hasCard) this.winCard(() => this.showResult(result));
      else this.showResult(result);
    });
  }

  winCard(done: () => void) {
    const { bigId, smallId } = this.source;
    // The result is handed over as `done` instead of being shown here, so that it doesn't cover
    // the card.
    const card = new NewCard(this.screen, `${bigId}-${smallId}`, done);
    card.capture(() => this.screen._baseView.hideMonster());
  }

  private showResult(result: SetResult) {
    const { screen, source } = this;
    showUnitResult(screen, { source, mode: WordMode.Compose, stars: STARS, result });
  }
}
