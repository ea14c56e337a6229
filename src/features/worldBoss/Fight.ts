/*
 * Plays one fight from the first question to its outcome. Rounds repeat in run: up to three words
 * are asked, each answer goes to the server, and then one side strikes. The game record that comes
 * back from a submission feeds the next question and decides whether to go on, so the end of a
 * fight rests on the server's numbers. The dialog hears of new numbers through counted and of the
 * pet's landed blow through hit, which lets its health bar fall with the blow and not with the
 * answer.
 */
import { patiently } from '../../app/patiently';
import { GameData } from '../../core/GameData';
import { TRIES } from '../../core/rules/worldBoss';
import { assign } from '../../engine/assign';
import { restAtFirst } from '../../engine/pointer';
import { moved, passed } from '../../engine/time/awaited';
import { playersPet } from '../../figures/playersPet';
import type { BossGame } from '../../net/protocol/worldBoss';
import { PbServiceManager } from '../../service/PbServiceManager';
import { type MeaningAnswer, MeanModeView } from '../../widgets/MeanModeView';
import { showBlow } from '../../widgets/playing/blow';
import { flyUp, strike } from '../../widgets/playing/petBlow';
import type { BossFigure } from './BossFigure';
import { PLACES, type WordBossDialogUI } from './WordBossDialogUI';

/** After so many answers one of the two strikes. */
const ROUND = 3;
const SLIDE = 500;
const FLIGHT = 1500;
/** How long the player sees the judgement of an answer. */
const JUDGED = 500;
const FLYING_FROM = 235;

const POWER = {
  none: 'img/worldBoss/power0.png',
  right: 'img/worldBoss/power1.png',
  wrong: 'img/worldBoss/power2.png',
};

/** How a fight ends: the boss is beaten or runs away from a player without tries, or the server doesn't go on with it. */
export type Outcome = 'beaten' | 'fled' | 'brokenOff';

interface Answered {
  isRight: boolean;
  answer: MeaningAnswer;
}

/** Asks for words; after every three the pet strikes with all that were known, or the boss when none was. */
export class Fight {
  private readonly pet = playersPet();
  private readonly panel: MeanModeView;
  /**
   * The panel is built once with a callback that looks this field up at each answer, so ask can
   * put in a new listener for every question. Until the first question an answer goes nowhere.
   */
  private heard: (answered: Answered) => void = () => {};

  /** `counted` hears how things stand after each answer, `hit` when a blow has landed. */
  constructor(
    private readonly ui: WordBossDialogUI,
    private readonly boss: BossFigure,
    private readonly counted: (game: BossGame, damage: number) => void,
    private readonly hit: () => void,
  ) {
    ui.petAniBox.addChild(this.pet);
    const panel = new MeanModeView('boss', (isRight, answer) => this.heard({ isRight, answer }));
    this.panel = ui.stageBox.addChild(assign(panel, { y: PLACES.panel.away, visible: false }));
  }

  async run(start: BossGame): Promise<Outcome> {
    let game: BossGame | undefined = start;
    this.panel.visible = true;
    for (;;) {
      this.showPowers([]);
      const answers: boolean[] = [];
      while (answers.length < ROUND) {
        const { isRight, answer } = await this.ask(game, !answers.length);
        game = await this.submit(game, answer);
        if (!game) return this.end('brokenOff');
        answers.push(isRight);
        this.showPowers(answers);
        // A round can end short: with the last try spent on its second answer, the strike counts
        // just those two.
        if (isOver(game)) break;
      }
      await moved(this.panel, { y: PLACES.panel.away }, SLIDE, { ease: 'backIn' });
      // Right, wrong, right makes known 2, and "-2" flies up; three wrong answers make 0, and the
      // boss strikes.
      const known = answers.filter((isRight) => isRight).length;
      await (known ? this.petStrikes(known) : this.bossStrikes());
      // Beaten is checked before the tries, so a last try that takes the last word still wins.
      if (game.LastNum <= 0) return this.end('beaten');
      if (game.SubmitNum >= TRIES) return this.end('fled');
    }
  }

  // ---- words

  private ask({ Words }: BossGame, comesIn: boolean) {
    // The listener is in place before the words are set, so no answer can come too early for it.
    const answered = new Promise<Answered>((heard) => {
      this.heard = heard;
    });
    this.panel.setWords(Words);
    if (comesIn) {
      moved(this.panel, { y: PLACES.panel.shown }, SLIDE, { ease: 'backOut' });
      for (const row of this.panel.answerList.shownCells) restAtFirst(row, SLIDE);
    }
    return answered;
  }

  /** Nothing comes of an answer that the server refuses, or never gets. */
  private async submit({ BossNo }: BossGame, answer: MeaningAnswer) {
    const { BossSubmit } = PbServiceManager.worldBossService;
    // The request and the pause run side by side: a quick reply still waits for JUDGED, a slow one
    // isn't held up any longer.
    const asked = patiently(this.ui, BossSubmit, { ...answer, BossNo });
    const [told] = await Promise.all([asked, passed(JUDGED, this.ui)]);
    if (told) this.counted(told.Data.Game, told.Data.DamageNum);
    return told?.Data.Game;
  }

  private showPowers(answers: boolean[]) {
    // Slots without an answer come out undefined: [true] becomes one right mark and two empty
    // ones.
    const powers = Array.from({ length: ROUND }, (_, i) => answers[i]);
    this.ui.powerList.show(powers, ({ powerImg }, isRight) => {
      powerImg.skin = isRight === undefined ? POWER.none : isRight ? POWER.right : POWER.wrong;
    });
  }

  // ---- blows

  private async petStrikes(known: number) {
    const { ui, boss, pet } = this;
    await new Promise<void>((landed) => strike(pet, GameData.getPetModule(), landed));
    this.showPowers([]);
    flyUp(ui.flyHpTxt, `-${known}`, FLYING_FROM);
    showBlow(ui.bossAniBox, ui.groundImg);
    this.hit();
    boss.cry('spn');
    await boss.does('hit');
  }

  private async bossStrikes() {
    const { ui, boss, pet } = this;
    boss.cry('atk');
    await moved(ui.bossBox, { x: PLACES.boss.striking }, SLIDE, { ease: 'quintIn' });
    await boss.does('attack');
    pet.underAttack();
    showBlow(ui.petAniBox, ui.groundImg);
    await moved(ui.bossBox, { x: PLACES.boss.fighting }, SLIDE, { ease: 'quintOut' });
  }

  private async end(outcome: Outcome) {
    const { ui, boss, panel } = this;
    panel.dispose();
    // Only a broken-off fight ends in the middle of a round, with the panel still in view; run has
    // already slid it away before the other two outcomes.
    if (outcome === 'brokenOff') await moved(panel, { y: PLACES.panel.away }, SLIDE, { ease: 'backIn' });
    if (outcome === 'beaten') {
      boss.cry('die');
      await boss.does('die');
    }
    if (outcome === 'fled') {
      boss.flee();
      await moved(ui.bossBox, { x: PLACES.boss.gone }, FLIGHT, { ease: 'quintIn' });
    }
    panel.visible = false;
    return outcome;
  }
}

const isOver = ({ LastNum, SubmitNum }: BossGame) => LastNum <= 0 || SubmitNum >= TRIES;
