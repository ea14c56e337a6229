import { hasStamina } from '../../app/hasStamina';
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameModeEnum } from '../../core/PbConst';
import { levelTitle } from '../../core/rules/levelTitle';
import { WordMode } from '../../core/rules/wordMode';
import type { Dialog, View } from '../../engine/screen';
import { notePlayedLevel } from '../../service/playedLevel';

/** The screen of a word mode or a battle, as far as its opener knows it. */
export type ModeScreen = (View | Dialog) & {
  setSourceTxt?(source: string): void;
  setTitle?(title: string): void;
  /** The mode that the player has chosen on the result: who opened this one starts it once it has closed. */
  goesOnWith?: WordMode;
};

type Open = (island: number, level: number, monster: number | string) => Promise<ModeScreen | undefined>;

const { Break: BATTLE } = GameModeEnum;

/** Which screen plays a whole level in a mode. It fetches the words itself. */
const openings: Record<WordMode, Open> = {
  [WordMode.Study]: (island, level) => openScreen('NewWordStudyDialog', island, level),
  [WordMode.Meaning]: (island, level, monster) => openScreen('ListenAndPick', island, level, null, monster),
  [WordMode.Copy]: (...level) => openScreen('CopyModeView', ...level),
  [WordMode.Compose]: (...level) => openScreen('NewComposeWordView', ...level),
  [WordMode.Dictation](island, level, monster) {
    const isGuarded = GameDataController.getGameModesModule(island, level)?.Type === 2;
    return openScreen(isGuarded ? 'WordBossGameView' : 'WordGameView', BATTLE, island, level, monster);
  },
  [WordMode.Reading]: (...level) => openScreen('WordPronunceGameView', BATTLE, ...level),
};

/** Plays a whole level in a mode, and then in those to which its results lead on. */
export async function playLevel(mode: WordMode, island: number, level: number) {
  if (mode !== WordMode.Study && !hasStamina()) return;
  notePlayedLevel(island, level, mode);
  const monster = GameDataController.getCoordsDataModule(island, level)?.monsterID ?? -1;
  const screen = await openings[mode](island, level, monster);
  if (!screen) return;
  screen.closeHandler = () => {
    if (screen.goesOnWith !== undefined) playLevel(screen.goesOnWith, island, level);
  };
  if (mode === WordMode.Reading) Tool.getRecordAudio();
  else screen.setSourceTxt?.(levelTitle(island, level));
  return screen;
}
