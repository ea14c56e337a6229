import type { KeyConfig } from './KeyConfig';

/** All that the device keeps. Players have these texts on their devices, so no name may change. */
export type StorageKey =
  | (typeof KeyConfig)[keyof typeof KeyConfig]
  // Who else comes back here with a tap, the place of the last one among them, and whether the game made up the password
  // that it knows.
  | ('playersBefore' | 'playerPlace' | 'isPwdMadeUp')
  // The sounds, and how words are shown.
  | ('bgmOn' | 'bgmValue' | 'soundOn' | 'useUS' | 'spellOn' | 'yinjieOn' | 'noneOn' | 'onlySoundOn')
  // How the player likes to study.
  | ('reviewMode' | 'useKeyboardType' | 'aniRateMode' | 'aniOnMode' | 'playLetter')
  | ('sortListData' | 'searchHistory' | 'spellTabIdx' | 'tabIdx')
  // What the player has seen already.
  | ('showStudyTip' | 'showEntryGuide' | 'showJcTip' | 'zu_des' | 'qcode' | `cardWar_${string}`)
  | ('skipResetTip' | 'guideEndTime' | 'guideEndAccount')
  // The level that is played, and the battles that are open.
  | ('NOW_BIGID' | 'NOW_SMALLID' | 'NOW_MICROID' | 'NOW_MODE')
  | ('WordPronunceGameView' | 'WordGameView' | 'WordBossGameView' | 'BookWordView');

interface Kept {
  getItem(key: StorageKey): string | null;
  setItem(key: StorageKey, text: string): void;
  removeItem(key: StorageKey): void;
  clear(): void;
}

/** Small texts that outlive a run: the browser's local storage, or a map where there is none. */
export const storage: Kept = browserStorage() ?? memory();

/** A page with blocked cookies refuses even the look at its storage. */
function browserStorage() {
  try {
    return typeof document === 'undefined' ? undefined : window.localStorage;
  } catch {
    return undefined;
  }
}

function memory() {
  const texts = new Map<string, string>();
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => void texts.set(key, String(text)),
    removeItem: (key: string) => void texts.delete(key),
    clear: () => texts.clear(),
  };
}
