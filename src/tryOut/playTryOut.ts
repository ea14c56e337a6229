/*
 * Opens the screen of a word mode at the one island and level of the try-out. When a screen closes
 * with `goesOnWith` set, that mode starts through the same function, so stamina is checked and the
 * level noted again.
 */
import { hasStamina } from '../app/hasStamina';
import { openScreen } from '../app/openScreen';
import { Tool } from '../app/Tool';
import { GameModeEnum } from '../core/PbConst';
import { WordMode } from '../core/rules/wordMode';
import { notePlayedLevel } from '../service/playedLevel';
import type { ModeScreen } from '../widgets/playing/playLevel';
import { TRY_OUT } from './tryOutLevel';

const { island, level } = TRY_OUT;

/**
 * Functions, so that no screen opens before its mode is chosen. The `Record` type demands an entry
 * for each mode.
 */
const openings: Record<WordMode, () => Promise<ModeScreen | undefined>> = {
  [WordMode.Study]: () => openScreen('WordStudyDemo', island, level),
  [WordMode.Meaning]: () => openScreen('ListenAndPickDemo', island, level),
  [WordMode.Copy]: () => openScreen('CopyModeDemo', island, level),
  [WordMode.Compose]: () => openScreen('ComposeWordDemo', island, level),
  [WordMode.Dictation]: () => openScreen('WordGameDemo', GameModeEnum.Break, island, level),
  [WordMode.Reading]: () => openScreen('ReadingDemo', island, level),
};

/** Plays a mode of the try-out, and then those to which its results lead on. */
export async function playTryOut(mode: WordMode) {
  // Study may start without stamina; other modes stop here, before anything is noted.
  if (mode !== WordMode.Study && !hasStamina()) return;
  notePlayedLevel(island, level, mode);
  const screen = await openings[mode]();
  if (!screen) return;
  screen.closeHandler = () => {
    // Read at closing, since the result isn't known at opening. Comparing with undefined lets even
    // a mode of value 0 lead on.
    if (screen.goesOnWith !== undefined) playTryOut(screen.goesOnWith);
  };
  if (mode === WordMode.Reading) Tool.getRecordAudio();
  return screen;
}
