import type { WordMode } from '../../core/rules/wordMode';
import type { Dialog, View } from '../../engine/screen';

/** The screen of a word mode or a battle, as far as its opener knows it. */
export type ModeScreen = (View | Dialog) & {
  setSourceTxt?(source: string): void;
  ground?: string;
  goesOnWith?: WordMode;
};

/** Plays words in a mode, and then in those to which its results lead on. */
export async function playModes(
  mode: WordMode,
  open: (mode: WordMode) => Promise<ModeScreen | undefined>,
  closed: (mode: WordMode) => void,
) {
  const screen = await open(mode);
  if (!screen) return;
  screen.closeHandler = () => {
    closed(mode);
    if (screen.goesOnWith !== undefined) playModes(screen.goesOnWith, open, closed);
  };
  return screen;
}
