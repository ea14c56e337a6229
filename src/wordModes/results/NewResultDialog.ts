/*
 * Shows how a game ended and turns the player's click into one "close" event. The constructor
 * picks an ending by mode, and that ending fills in outcome, prize and texts and wires the
 * buttons. Nearly every button ends in choose(), directly or through close(), which emits the
 * choice and shuts the dialog. After popup() a player early in the guide is also pointed to a
 * button.
 */
import { hasStamina } from '../../app/hasStamina';
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import type { WordGameResultModule } from '../../core/records/wordGame';
import { WordMode } from '../../core/rules/wordMode';
import { randomInt } from '../../engine/random';
import { clock } from '../../engine/time/clock';
import { notePlayedLevel } from '../../service/playedLevel';
import { SoundUtil } from '../../sound/SoundUtil';
import { showGuide } from '../../widgets/guide/showGuide';
import type { Choice } from '../parts/unitResult';
import { LOST_PAIR, NewResultDialogUI } from './NewResultDialogUI';
import {
  celebrateLevelUp,
  type GamePrize,
  guideHome,
  layGround,
  REWARDS_SEEN,
  showExperience,
  showOutcome,
  showRewards,
} from './summary';

/**
 * Which fields count depends on the mode: prize for study and copying, result for meaning,
 * passCount for a level that was won, smallId for the way back to copying. Absent ids are read as
 * 0.
 */
interface EndedGame {
  bigId?: number;
  smallId?: number;
  /** How often the level was passed in a row. */
  passCount?: number;
  /** Games of an island give their prize by this name, a meaning game by the next. */
  prize?: GamePrize | null;
  result?: GamePrize | null;
}

/**
 * Copying and the next mode are offered up to this island: 6 goes on, 7 only gets a tip.
 */
const ISLANDS = 6;
/** Who has composed a level so often is told to go on to dictation. */
const WELL_PRACTISED = 6;
const LAST_COMFORT = 11;

/** What the games of an island's unit lead to. */
const WAYS_ON = {
  [WordMode.Study]: {
    outcome: 'sta',
    next: WordMode.Meaning,
    name: '词译模式',
    againIsFree: true,
  },
  [WordMode.Copy]: {
    outcome: 'vic',
    next: WordMode.Compose,
    name: '拼写模式',
    againIsFree: false,
  },
} as const;

type WayOn = (typeof WAYS_ON)[keyof typeof WAYS_ON];

/**
 * Ends a game outside of the chain of a textbook: guided study and copying of an island's unit, whole levels that were
 * composed, and meaning games with words from elsewhere. It raises "close" once, with what the player chose.
 */
export class NewResultDialog extends NewResultDialogUI {
  /**
   * Kept from the opening, so that popup() and guideOn() judge by the same step even if GameData
   * changes in between.
   */
  private readonly guideStep = GameData.guideStep;

  constructor(mode: keyof typeof WAYS_ON | WordMode.Meaning | WordMode.Compose, game: EndedGame) {
    super();
    this.name = 'NewResultDialog';
    this.popupEffect = null;
    this.closeEffect = null;
    const { bigId = 0, prize, result } = game;
    layGround(this, bigId);
    const level = GameData.wordGameResultModule;
    // Meaning has no entry in WAYS_ON and is handled first. A composed level is won only if the
    // stored result says pass; with no stored result it counts as lost.
    if (mode === WordMode.Meaning) this.endMeaning(result ?? {});
    else if (mode !== WordMode.Compose) this.endUnit(WAYS_ON[mode], bigId, prize ?? {});
    else if (level?.pass) this.winLevel(level, game);
    else this.loseLevel(game);
    celebrateLevelUp();
  }

  /**
   * Going on costs a stamina check in both modes, while playing again is exempt from it after
   * study.
   */
  private endUnit({ outcome, next, name, againIsFree }: WayOn, island: number, prize: GamePrize) {
    showOutcome(this, outcome);
    this.showPrize(prize);
    this.tipsTxt.text = `已开启${name}`;
    this.tipsTxt.visible = true;
    this.middleLabel.text = name;
    this.leftBtn.on('click', () => (againIsFree || hasStamina()) && this.choose('again'), this);
    this.middleBtn.on('click', () => this.goOn(next, island), this);
    this.rightBtn.on('click', this.close, this);
  }

  private endMeaning(prize: GamePrize) {
    showOutcome(this, 'sta2');
    this.showPrize(prize);
    this.leftBtn.visible = this.rightBtn.visible = false;
    this.middleLabel.text = '退出战斗';
    this.middleBtn.on('click', this.close, this);
  }

  /** The server has told how a whole level ended, and what it brought. */
  private winLevel(level: WordGameResultModule, { passCount = 0 }: EndedGame) {
    const { coin, diamond, addExp, props } = level;
    // Renames the server's fields to the shape that showPrize() shares with the other endings.
    const Props = props.map(({ propId, change }) => ({ PropID: propId, Change: change }));
    showOutcome(this, 'sta3');
    this.showPrize({ Coin: coin, Diamond: diamond, AddExp: addExp, Props });
    // A passCount of 5 plays "again", 6 and more play "unlock".
    SoundUtil.playLocalSound(`sound/aside/zuhe/${passCount >= WELL_PRACTISED ? 'unlock' : 'again'}.wav`);
    this.middleLabel.text = '全拼模式';
    this.leftBtn.on('click', () => hasStamina() && this.choose('again'), this);
    this.middleBtn.on('click', () => hasStamina() && this.choose(WordMode.Dictation), this);
    this.rightBtn.on('click', this.close, this);
  }

  private loseLevel({ bigId = 0, smallId = 0 }: EndedGame) {
    const { win, lose, leftBtn, middleBtn, rightBtn } = this;
    win.visible = rightBtn.visible = false;
    lose.visible = true;
    // With rightBtn hidden, the two buttons left over move to their own places.
    [leftBtn.x, middleBtn.x] = LOST_PAIR;
    showOutcome(this, 'def');
    SoundUtil.playLocalSound(`sound/aside/zuhe/fail_${randomInt(0, LAST_COMFORT)}.wav`);
    this.middleLabel.text = '退出战斗';
    for (const again of [leftBtn, this.goGroupBtn])
      again.on('click', () => hasStamina() && this.choose('again'), this);
    middleBtn.on('click', this.close, this);
    this.goCopyBtn.on('click', () => this.goBackToCopy(bigId, smallId), this);
  }

  /** Copying the words first makes the next try easier. */
  private goBackToCopy(island: number, level: number) {
    if (island > ISLANDS) return Tool.tip('当前关卡暂不支持抄写模式');
    if (!hasStamina()) return;
    // Closes without a choice before the copy screen opens, so whoever listens for "close" isn't
    // told to start another mode as well.
    this.close();
    notePlayedLevel(island, level, WordMode.Copy);
    // Without data for this level, -1 is handed on as the monster.
    const monster = GameDataController.getCoordsDataModule(island, level)?.monsterID ?? -1;
    openScreen('CopyModeView', island, level, monster);
  }

  private showPrize(prize: GamePrize) {
    // An Exp of 0 gives way too: Exp 0 with AddExp 20 shows 20.
    showExperience(this, prize.Exp || prize.AddExp);
    showRewards(this, prize);
  }

  private goOn(next: WordMode, island: number) {
    // The guide goes away even if the tip or missing stamina then keeps the player here.
    Tool.closeGuide();
    if (island > ISLANDS) return Tool.tip('当前关卡暂不支持组合模式');
    if (hasStamina()) this.choose(next);
  }

  private choose(choice?: Choice) {
    // A second click finds the dialog closed, so "close" isn't raised twice. The parent's close()
    // is called below because this class's own close() leads back here.
    if (this.isClose) return;
    Tool.closeGuide();
    this.emit('close', choice);
    super.close();
  }

  override close() {
    this.choose();
  }

  override popup() {
    super.popup();
    if (this.guideStep < GuideStep.Rewards) clock.after(REWARDS_SEEN, this.guideOn, this);
  }

  private guideOn() {
    // Steps before NextMode point to the middle button, later ones to the way home.
    if (this.guideStep < GuideStep.NextMode) showGuide(this.middleBtn, GuideStep.NextMode, { mask: 3 });
    else guideHome(this, this.rightBtn);
  }
}
