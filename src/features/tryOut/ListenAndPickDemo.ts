/*
 * Plays the meaning mode with the fixed words of the try-out. The first answer to a word goes
 * through the base class, and a wrong one sets isMissed, which keeps the word open until a right
 * answer clears it. When the game is over, the answers and the time taken go to the server. If it
 * reports a pass, the prize is made and kept on this side, and the result dialog opens with it,
 * perhaps after a card.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { GrowthState } from '../../core/rules/growthState';
import { WordMode } from '../../core/rules/wordMode';
import { wallClock } from '../../engine/time/clock';
import { PbServiceManager } from '../../service/PbServiceManager';
import { handIn } from '../../widgets/playing/handIn';
import { NewCard } from '../../widgets/results/NewCard';
import { followResult } from '../../widgets/results/unitResult';
import { ListenAndPick } from '../wordModes/meaning/ListenAndPick';
import { passTryOut, TRY_OUT, tryOutWords } from './tryOutLevel';

/** The growth task that the first pass fulfils. */
const FIRST_TASK = 1;

/** The meaning mode of the try-out: a missed word waits for its right meaning, and comes back at the end. */
export class ListenAndPickDemo extends ListenAndPick {
  private isMissed = false;
  private begunAt = wallClock.now();

  constructor(island: number, level: number) {
    super(island, level, tryOutWords, TRY_OUT.monster);
    this.name = 'ListenAndPickDemo';
  }

  protected override get seconds() {
    return 10;
  }

  /** A player who tries the game out finds the way alone. */
  protected override get isGuided() {
    return false;
  }

  override openWord() {
    super.openWord();
    this._baseView.hpBox.visible = true;
  }

  /** Only the first answer counts. */
  protected override judge(isRight: boolean, answer: string, given: string) {
    // For the answers wrong, wrong, right, the first goes to the base class and the other two take
    // the short way below, straight to respond.
    if (!this.isMissed) return super.judge(isRight, answer, given);
    this.isOpen = false;
    this.respond(isRight);
  }

  protected override respond(isRight: boolean) {
    this.isMissed = !isRight;
    // The flag is already down here, so the next word starts as one not yet missed.
    if (isRight) return super.respond(true);
    this.comfort();
    this.isOpen = true;
  }

  // ---- the end

  override async end() {
    const { code: BigId, level: SmallId } = this.source;
    // Counted from the construction or from the last restart, so a second game doesn't include the
    // time of the first.
    const CostTime = wallClock.now() - this.begunAt;
    const played = { BigId, SmallId, Answer: this.conductor.round.answers, CostTime };
    const { Prize } = await handIn(this, PbServiceManager.gameService.meaningEnd, played);
    // Without a pass the dialog opens with no prize, and nothing is kept for the level.
    if (!Prize.Pass) return this.showResult();
    const isFirst =
      GameData.newbieTask?.Tasks.find(({ Id }) => Id === FIRST_TASK)?.Status === GrowthState.Open;
    if (!GameData.newbieComplete) PbServiceManager.accountService.accountNewbieTask(this);
    const prize = passTryOut();
    // The result waits until the card calls back; the two are not shown together.
    if (isFirst) this.winCard(() => this.showResult(prize));
    else this.showResult(prize);
  }

  /** The dialog with the card shows the player's pet. */
  private winCard(done: () => void) {
    const { petModelId } = GameData.getPetModule();
    this.addChild(new NewCard(`${petModelId}-1`, `${petModelId}_1`, done)).present();
  }

  private async showResult(result?: ReturnType<typeof passTryOut>) {
    const dialog = await openScreen('NewResultDialog', WordMode.Meaning, { result, canRestart: true });
    followResult(this, dialog);
  }

  override restart() {
    this.begunAt = wallClock.now();
    // The words of the round just played are used again, in place of a new set.
    this.conductor.begin(this.conductor.round.words);
    this.conductor.reopen();
  }
}
