import { openScreen } from '../../app/openScreen';
import { levelTitle } from '../../core/rules/levelTitle';
import { WordMode } from '../../core/rules/wordMode';
import { MessageManager } from '../../net/MessageManager';
import { openLevel, playLevel } from '../../widgets/playing/playLevel';
import type { ModeScreen } from '../../widgets/playing/playModes';
import { TRY_OUT } from './tryOutLevel';

const { island, level } = TRY_OUT;

/** All other modes are played with the words of the level where the try-out stands. */
const openings: Partial<Record<WordMode, () => Promise<ModeScreen | undefined>>> = {
  [WordMode.Study]: () => openScreen('WordStudyDemo', island, level),
  [WordMode.Meaning]: () => openScreen('ListenAndPickDemo', island, level),
  [WordMode.Copy]: () => openScreen('CopyModeDemo', island, level),
  [WordMode.Compose]: () => openScreen('ComposeWordDemo', island, level),
  [WordMode.Dictation]: () => openScreen('WordGameDemo', WordMode.Dictation, island, level),
  [WordMode.Reading]: () => openScreen('ReadingDemo', island, level),
};

/** Plays a mode of the try-out, and then those to which its results lead on. */
export const playTryOut = (first: WordMode) =>
  playLevel(
    first,
    island,
    level,
    async (mode) => {
      const screen = await (openings[mode]?.() ?? openLevel(mode, island, level));
      screen?.setSourceTxt?.(levelTitle(island, level));
      return screen;
    },
    () => MessageManager.sendMessage('GAME_UPDATE_BIGLEVEL_MSG'),
  );
