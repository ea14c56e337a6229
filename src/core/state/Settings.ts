/** What the player has set; local storage keeps it between runs. */
export class Settings {
  playSound = true;
  playAside = true;
  /** Volume of the effects; 0 silences them. */
  soundSet?: number;
  /** American voices, else British ones. */
  useUS = true;

  /** How the word page shows a word: cut by sounds, by syllables, or whole. One at a time. */
  spellOn = true;
  yinjieOn = false;
  noneOn = false;

  /** Spelling battles play voices only. */
  onlySoundOn = false;
}
