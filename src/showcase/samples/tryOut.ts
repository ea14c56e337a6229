import { openScreen } from '../../app/openScreen';
import { keys } from '../../engine/keys';
import { clock } from '../../engine/time/clock';

/** The first letters of the first word are typed. */
async function copy() {
  const screen = await openScreen('CopyModeDemo', 1, 1);
  const type = () => {
    for (const char of 'sept') keys.press({ keyCode: 0, char, repeat: false });
  };
  if (screen) clock.after(2500, type, screen);
}

export const samples = {
  LevelModelDemo: () => openScreen('LevelModelDemo'),
  WordStudyDemo: () => openScreen('WordStudyDemo', 1, 1),
  ListenAndPickDemo: () => openScreen('ListenAndPickDemo', 1, 1),
  CopyModeDemo: copy,
  ComposeWordDemo: () => openScreen('ComposeWordDemo', 1, 1),
  ReadingDemo: () => openScreen('ReadingDemo', 1, 1),
  WordGameDemo: () => openScreen('WordGameDemo', 2, 1, 1),
};
