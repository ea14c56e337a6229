import { hasStamina } from '../../app/hasStamina';
import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameModeEnum } from '../../core/PbConst';
import { levelTitle } from '../../core/rules/levelTitle';
import { passedModes, WordMode } from '../../core/rules/wordMode';
import { wordSets } from '../../core/rules/wordSets';
import type { Dialog, View } from '../../engine/screen';
import { MessageManager } from '../../net/MessageManager';
import { keepPass } from '../../service/levelResult';
import { PbServiceManager } from '../../service/PbServiceManager';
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

/** Under this number the words of all units of a level are asked. */
const ALL_UNITS = 1;

/** They are fetched for this very mode: the answers that follow count for it. */
async function wordsOf(island: number, level: number, mode: WordMode) {
  const asked = { BigId: island, SmallId: level, MicroId: ALL_UNITS, GameMode: mode, Merge: 1 };
  return (await patiently({}, PbServiceManager.wordGameService.Words, asked))?.Data;
}

/** Which screen plays a whole level in a mode. Most fetch the words themselves. */
const openings: Record<WordMode, Open> = {
  [WordMode.Study]: (island, level) => openScreen('NewWordStudyDialog', island, level),
  async [WordMode.Meaning](island, level, monster) {
    const words = await wordsOf(island, level, WordMode.Meaning);
    const set = words && wordSets.meaning(words, 0);
    return set && openScreen('ListenAndPick', island, level, set, monster, ALL_UNITS);
  },
  [WordMode.Copy]: (...level) => openScreen('CopyModeView', ...level),
  async [WordMode.Compose](island, level, monster) {
    const words = await wordsOf(island, level, WordMode.Compose);
    const set = words && wordSets.compose(words, 0);
    return set && openScreen('NewComposeWordView', island, level, monster, set, ALL_UNITS);
  },
  [WordMode.Dictation](island, level, monster) {
    const isGuarded = GameDataController.getGameModesModule(island, level)?.Type === 2;
    return openScreen(isGuarded ? 'WordBossGameView' : 'WordGameView', BATTLE, island, level, monster);
  },
  [WordMode.Reading]: (...level) => openScreen('WordPronunceGameView', BATTLE, ...level),
};

/** The older maps show what was passed in this run. Whether this mode was, the server knows. */
async function notePass(island: number, level: number, mode: WordMode) {
  const { wordGameService } = PbServiceManager;
  const status = await wordGameService.SmallStatus(wordGameService, { BigId: island, SmallId: level });
  const unit = status?.Data.Micros.find(({ MicroId }) => MicroId === ALL_UNITS);
  if (!passedModes(unit?.GameModes).includes(mode)) return;
  keepPass(island, level, mode);
  MessageManager.sendMessage('GAME_UPDATE_BIGLEVEL_MSG');
}

/** Plays a whole level in a mode, and then in those to which its results lead on. */
export async function playLevel(mode: WordMode, island: number, level: number) {
  if (mode !== WordMode.Study && !hasStamina()) return;
  notePlayedLevel(island, level, mode);
  const monster = GameDataController.getCoordsDataModule(island, level)?.monsterID ?? -1;
  const screen = await openings[mode](island, level, monster);
  if (!screen) return;
  screen.closeHandler = () => {
    notePass(island, level, mode);
    if (screen.goesOnWith !== undefined) playLevel(screen.goesOnWith, island, level);
  };
  if (mode === WordMode.Reading) Tool.getRecordAudio();
  else screen.setSourceTxt?.(levelTitle(island, level));
  return screen;
}
