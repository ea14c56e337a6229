import type { KeyConfig } from './KeyConfig';

/** All that the device keeps. Players have these texts on their devices, so no name may change. */
export type StorageKey =
  | (typeof KeyConfig)[keyof typeof KeyConfig]
  // Who else comes back here with a tap, the place of the last one among them, and whether the game made up the password
  // that it knows.
  | ('playersBefore' | 'playerPlace' | 'isPwdMadeUp')
  // Who has logged out here, as long as the server may not have heard it.
  | 'left'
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

/** What the browser doesn't take is known until the page closes. */
const unkept = new Map<StorageKey, string>();

/** A full storage takes nothing more, and a page with blocked cookies refuses even the look at it. */
function inBrowser<T>(use: (kept: Storage) => T) {
  try {
    return use(window.localStorage);
  } catch {
    return undefined;
  }
}

/** Small texts that outlive a run, where the browser keeps them. */
export const storage = {
  getItem: (key: StorageKey) => unkept.get(key) ?? inBrowser((kept) => kept.getItem(key)) ?? null,

  setItem(key: StorageKey, text: string) {
    const isKept = inBrowser((kept) => {
      kept.setItem(key, text);
      return kept.getItem(key) === text;
    });
    if (isKept) return void unkept.delete(key);
    // What was there before would come back with the next run: one player's name beside the key of another.
    storage.removeItem(key);
    unkept.set(key, String(text));
  },

  removeItem(key: StorageKey) {
    unkept.delete(key);
    inBrowser((kept) => kept.removeItem(key));
  },

  clear() {
    unkept.clear();
    inBrowser((kept) => kept.clear());
  },
};
