import { oneOver } from '../../app/oneOver';
import { openScreen } from '../../app/openScreen';
import { WordMode } from '../../core/rules/wordMode';
import { LevelModesDialog } from '../../widgets/levelModes/LevelModesDialog';
import { playTryOut } from './playTryOut';
import { TRY_OUT } from './tryOutLevel';

/** The way into the try-out: a level with its own three words, in all word modes. */
export class LevelModelDemo extends LevelModesDialog {
  private readonly openOne = oneOver(this);

  constructor() {
    super(TRY_OUT.island, TRY_OUT.level, TRY_OUT.monster);
    this.name = 'LevelModelDemo';
    this.helpBtn.visible = false;
    this.rankIcon.on('click', this.showRanking, this);
  }

  /** Guided study comes over the dialog, all others take its place. */
  protected async start(mode: WordMode) {
    const screen = await this.openOne(() => playTryOut(mode));
    if (screen && mode !== WordMode.Study) this.close();
  }

  private showRanking() {
    this.openOne(() => openScreen('GameRank', TRY_OUT.island, TRY_OUT.level));
  }
}
