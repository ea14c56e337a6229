/*
 * Opens the try-out screens, one for each word mode used here, and the level model. One sample
 * goes further and types into the copy screen once it has had time to settle.
 */
import { openScreen } from '../../app/openScreen';
import { WordMode } from '../../core/rules/wordMode';
import { keys } from '../../engine/keys';
import { clock } from '../../engine/time/clock';
import { playTryOut } from '../../features/tryOut/playTryOut';

/** The first letters of the first word are typed. */
async function copyStarted() {
  const screen = await playTryOut(WordMode.Copy);
  const type = () => {
    // The key code is 0 because the character alone says what is typed. Four presses follow each
    // other without a pause.
    for (const char of 'sept') keys.press({ keyCode: 0, char, repeat: false });
  };
  // The screen owns the timer, and nothing is typed if it didn't open.
  if (screen) clock.after(2500, type, screen);
}

export const samples = {
  LevelModelDemo: () => openScreen('LevelModelDemo'),
  WordStudyDemo: () => playTryOut(WordMode.Study),
  ListenAndPickDemo: () => playTryOut(WordMode.Meaning),
  CopyModeDemo: () => playTryOut(WordMode.Copy),
  tryOutCopyStarted: copyStarted,
  ComposeWordDemo: () => playTryOut(WordMode.Compose),
  ReadingDemo: () => playTryOut(WordMode.Reading),
  WordGameDemo: () => playTryOut(WordMode.Dictation),
};
