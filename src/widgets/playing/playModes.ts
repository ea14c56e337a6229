import { hasStamina } from '../../app/hasStamina';
import { Tool } from '../../app/Tool';
import { WordMode, wordModes } from '../../core/rules/wordMode';
import type { Dialog, View } from '../../engine/screen';
import { notePlayedLevel } from '../../service/playedLevel';

/** The screen of a word mode or a battle, as far as its opener knows it. */
export type ModeScreen = (View | Dialog) & {
  setSourceTxt?(source: string): void;
  ground?: string;
  setTitle?(title: string): void;
  goesOnWith?: WordMode;
};

interface Level {
  island: number;
  level: number;
  open(mode: WordMode): Promise<ModeScreen | undefined>;
  closed?(mode: WordMode): void;
}

/** Plays a level in a mode, and then in those to which its results lead on. */
export async function playModes(mode: WordMode, played: Level) {
  if (mode !== WordMode.Study && !hasStamina()) return;
  notePlayedLevel(played.island, played.level, mode);
  const screen = await played.open(mode);
  if (!screen) return;
  screen.closeHandler = () => {
    played.closed?.(mode);
    if (screen.goesOnWith !== undefined) playModes(screen.goesOnWith, played);
  };
  if (wordModes[mode].isSpoken) Tool.getRecordAudio();
  return screen;
}
