import { hasStamina } from '../../app/hasStamina';
import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { levelTitle } from '../../core/rules/levelTitle';
import { LevelType } from '../../core/rules/levelType';
import { passedModes, WordMode, wordModes } from '../../core/rules/wordMode';
import { wordSets } from '../../core/rules/wordSets';
import { MessageManager } from '../../net/MessageManager';
import { keepPass } from '../../service/levelResult';
import { PbServiceManager } from '../../service/PbServiceManager';
import { notePlayedLevel } from '../../service/playedLevel';
import { openUnit } from './openUnit';
import { type ModeScreen, playModes } from './playModes';

type Open = (island: number, level: number, monster: number | string) => Promise<ModeScreen | undefined>;

/** Under this number the words of all units of a level are asked. */
const ALL_UNITS = 1;

/** The words are fetched for this very mode: the answers that follow count for it. */
async function wordsOf(island: number, level: number, mode: WordMode) {
  const asked = { BigId: island, SmallId: level, MicroId: ALL_UNITS, GameMode: mode, Merge: 1 };
  return (await patiently({}, PbServiceManager.wordGameService.Words, asked))?.Data;
}

/** These play a whole level in another way than a unit. Most fetch the words themselves. */
const openings: Partial<Record<WordMode, Open>> = {
  [WordMode.Study]: (island, level) => openScreen('NewWordStudyDialog', island, level),
  [WordMode.Copy]: (...level) => openScreen('CopyModeView', ...level),
  async [WordMode.Compose](island, level, monster) {
    const words = await wordsOf(island, level, WordMode.Compose);
    const set = words && wordSets.compose(words, 0);
    return set && openScreen('NewComposeWordView', island, level, monster, set, ALL_UNITS);
  },
  [WordMode.Dictation](island, level, monster) {
    const isGuarded = GameDataController.levelTypeOf(island, level) === LevelType.FinalReview;
    const name = isGuarded ? 'WordBossGameView' : 'WordGameView';
    return openScreen(name, WordMode.Dictation, island, level, monster);
  },
  [WordMode.Reading]: (...level) => openScreen('WordPronunceGameView', WordMode.Reading, ...level),
};

/** All other modes take the words of a level as those of one unit. */
export async function openLevel(mode: WordMode, island: number, level: number) {
  const title = levelTitle(island, level);
  const open = openings[mode];
  if (!open) {
    const words = await wordsOf(island, level, mode);
    return words && openUnit(mode, { place: { island, level, unit: ALL_UNITS }, words, score: 0 }, title);
  }
  const monster = GameDataController.getCoordsDataModule(island, level)?.monsterID ?? -1;
  const screen = await open(island, level, monster);
  if (mode !== WordMode.Reading) screen?.setSourceTxt?.(title);
  return screen;
}

/** The older maps show what was passed in this run. Only the server knows whether this mode was. */
async function notePass(island: number, level: number, mode: WordMode) {
  const { wordGameService } = PbServiceManager;
  const status = await wordGameService.SmallStatus(wordGameService, { BigId: island, SmallId: level });
  const unit = status?.Data.Micros.find(({ MicroId }) => MicroId === ALL_UNITS);
  if (!passedModes(unit?.GameModes).includes(mode)) return;
  keepPass(island, level, mode);
  MessageManager.sendMessage('GAME_UPDATE_BIGLEVEL_MSG');
}

/** Plays a whole level, in one mode after the other. The try-out has its own screens. */
export function playLevel(
  first: WordMode,
  island: number,
  level: number,
  openMode = (mode: WordMode) => openLevel(mode, island, level),
  closed = (mode: WordMode): unknown => notePass(island, level, mode),
) {
  const open = async (mode: WordMode) => {
    if (mode !== WordMode.Study && !hasStamina()) return;
    notePlayedLevel(island, level, mode);
    const screen = await openMode(mode);
    if (screen && wordModes[mode].isSpoken) Tool.getRecordAudio();
    return screen;
  };
  return playModes(first, open, closed);
}
