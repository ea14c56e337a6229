import { hasStamina } from '../../../app/hasStamina';
import { oneOver } from '../../../app/oneOver';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { LevelType } from '../../../core/rules/levelType';
import { scoreOf } from '../../../core/rules/stars';
import { passedModes, WordMode } from '../../../core/rules/wordMode';
import { storage } from '../../../core/storage';
import type { Screen } from '../../../engine/screen';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { notePlayedLevel } from '../../../service/playedLevel';
import { LevelDetailPanel } from '../../../widgets/levelPanel/LevelDetailPanel';
import { type IslandUnit, type ListedWord, listed } from '../../../widgets/levelPanel/unit';
import { isWon } from '../../../widgets/levelPanel/won';
import { openUnit } from '../../../widgets/playing/openUnit';
import { playModes } from '../../../widgets/playing/playModes';

/** The unit that the player has chosen: its panel, its words, and the modes in which it is played. */
export class ChosenUnit {
  readonly panel = new LevelDetailPanel(({ mode, MicroId }) => this.start(mode, MicroId));
  unit?: IslandUnit;
  /** A word mode of the unit is open, or on its way. */
  isPlaying = false;
  private hasWords = false;
  /** A quiz starts over without naming the one of its units that was played. */
  private playedUnit = 1;
  private readonly openOne;

  constructor(
    private readonly scene: Screen,
    private readonly island: number,
    /** Runs whenever a word mode has closed. `wasWon`: before the player began, and went on from result to result. */
    private readonly played: (wasWon: boolean) => void,
  ) {
    this.openOne = oneOver(scene);
  }

  choose(unit: IslandUnit) {
    this.unit = unit;
    this.playedUnit = 1;
    this.panel.setData(unit);
    this.fetchWords(unit);
  }

  leave() {
    this.unit = undefined;
    this.panel.hide();
  }

  isAt(level: number, unit?: number) {
    return this.unit?.smallId === level && this.unit.MicroId === unit;
  }

  /** Whether the unit has a mode to play next. */
  get leadsOn() {
    return !!this.unit && !!this.panel.next;
  }

  private async fetchWords(unit: IslandUnit) {
    this.setWords([]);
    const { wordGameService, mywordService } = PbServiceManager;
    const { smallId: SmallId, MicroId = 1 } = unit;
    const { SmallType } = unit.levelData;
    const BigId = this.island;
    const words = { BigId, SmallId, MicroId, GameMode: WordMode.Study, Merge: SmallType ? 1 : 0 };
    const answer = await (SmallType === LevelType.FinalReview
      ? mywordService.GetBigWords(this.scene, { BigId })
      : wordGameService.Words(this.scene, words));
    if (answer && unit === this.unit) this.setWords(listed(answer.Data));
  }

  private setWords(words: readonly ListedWord[]) {
    this.hasWords = words.length > 0;
    this.panel.setWords(words);
  }

  start(first: WordMode, MicroId?: number) {
    const unit = MicroId ?? this.unit?.MicroId ?? this.playedUnit;
    const wasWon = !!this.unit && isWon(this.unit);
    const closed = () => {
      this.isPlaying = false;
      this.played(wasWon);
    };
    return playModes(first, (mode) => this.play(mode, unit), closed);
  }

  private async play(mode: WordMode, unit: number) {
    const { unit: chosen } = this;
    if (!chosen) return;
    const screen = await this.openOne(async () => {
      this.isPlaying = true;
      const opened = await this.open(mode, chosen, unit);
      this.isPlaying = !!opened;
      return opened;
    });
    if (screen) this.playedUnit = unit;
    return screen;
  }

  /** The words are fetched for this very mode: the answers that follow count for it. */
  private async open(mode: WordMode, { smallId: level, levelData, GameModes }: IslandUnit, unit: number) {
    if (!hasStamina()) return;
    const { island, scene } = this;
    this.panel.hide();
    Tool.closeGuide();
    Tool.showLoading();
    const asked = { BigId: island, SmallId: level, MicroId: unit, GameMode: mode, Merge: levelData.Merge };
    const answer = await patiently(scene, PbServiceManager.wordGameService.Words, asked);
    if (!answer) return;
    // The list of the panel may have been on its way.
    if (!this.hasWords) this.setWords(listed(answer.Data));
    if (mode === WordMode.Study) {
      notePlayedLevel(island, level);
      storage.setItem('NOW_MICROID', `${unit}`);
    }
    const place = { island, level, unit };
    const score = scoreOf(passedModes(GameModes));
    const name = `${GameDataController.getIslandName(island)} ${level}-${unit}`;
    return openUnit(mode, { place, words: answer.Data, score }, name);
  }
}
