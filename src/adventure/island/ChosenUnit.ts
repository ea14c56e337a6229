import { GameDataController } from '../../core/rules/GameDataController';
import { passedModes, WordMode } from '../../core/wordMode';
import type { LevelWord } from '../../core/wordRecords';
import type { Screen } from '../../engine/screen';
import { PbServiceManager } from '../../service/PbServiceManager';
import { awaitAnswer } from '../../util/awaitAnswer';
import { hasStamina } from '../../util/hasStamina';
import { LevelDetailPanel } from '../../util/levelPanel/LevelDetailPanel';
import type { IslandUnit, ListedWord } from '../../util/levelPanel/unit';
import { Tool } from '../../util/Tool';
import { listed } from './islandWords';
import { type ModeScreen, openMode } from './launch';

const SCORED = [WordMode.Study, WordMode.Compose, WordMode.Dictation];

/** The unit that the player has chosen: its panel, its words, and the modes in which it is played. */
export class ChosenUnit {
  readonly panel = new LevelDetailPanel(1);
  unit?: IslandUnit;
  private hasWords = false;
  /** A quiz starts over without naming the one of its units that was played. */
  private playedUnit = 1;
  private launching = false;

  constructor(
    private readonly scene: Screen,
    private readonly island: number,
    /** Runs whenever a word mode has closed. */
    private readonly played: () => void,
  ) {}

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

  private fetchWords(unit: IslandUnit) {
    this.setWords([]);
    const show = (words: Parameters<typeof listed>[0]) => {
      if (!this.scene.isClose && unit === this.unit) this.setWords(listed(words));
    };
    const { wordGameService, mywordService } = PbServiceManager;
    const { smallId, MicroId = 1 } = unit;
    const kind = GameDataController.getGameModesModule(this.island, smallId)?.Type ?? 0;
    if (kind === 2) mywordService.GetBigWords(this.island, show);
    else wordGameService.Words(this.island, smallId, MicroId, WordMode.Study, show, kind ? 1 : 0);
  }

  private setWords(words: readonly ListedWord[]) {
    this.hasWords = words.length > 0;
    this.panel.setWords(words);
  }

  /** The words are fetched for this very mode: the answers that follow count for it. */
  start(mode: WordMode, MicroId?: number) {
    const { unit: chosen, island } = this;
    if (this.scene.isClose || this.launching || !chosen || !hasStamina()) return;
    this.launching = true;
    this.panel.hide();
    Tool.closeGuide();
    Tool.showLoading();
    const { smallId: level, levelData, GameModes } = chosen;
    const unit = MicroId ?? chosen.MicroId ?? this.playedUnit;
    const score = passedModes(GameModes).filter((passed) => SCORED.includes(passed)).length;
    awaitAnswer<LevelWord[]>(
      this.scene,
      (done, failed) =>
        PbServiceManager.wordGameService.Words(island, level, unit, mode, done, levelData.Merge, failed),
      async (words) => {
        // The list of the panel may have been on its way; only the newer of the two requests is answered.
        if (!this.hasWords) this.setWords(listed(words));
        this.playedUnit = unit;
        this.launched(await openMode(mode, { island, level, unit, score }, words));
      },
      () => this.launched(),
    );
  }

  /** The mode's screen is up, or none came. */
  private launched(screen?: ModeScreen) {
    this.launching = false;
    if (this.scene.isClose) screen?.close();
    else if (screen) screen.closeHandler = this.played;
  }
}
