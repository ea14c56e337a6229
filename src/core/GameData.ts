import { wallClock } from '../engine/time/clock';
import { ModuleFactory } from './ModuleFactory';
import type { PetModule } from './records/pet';
import { startingPet } from './startingPet';
import { Addresses } from './state/Addresses';
import { Adventure } from './state/Adventure';
import { BuiltInTables } from './state/BuiltInTables';
import { Environment } from './state/Environment';
import { GUIDE_END, Guide } from './state/Guide';
import { KeptReplies } from './state/KeptReplies';
import { LoadedTables } from './state/LoadedTables';
import { NeverFilled } from './state/NeverFilled';
import { Player } from './state/Player';
import { Settings } from './state/Settings';
import { WordGame } from './state/WordGame';
import { storage } from './storage';
import { expToRise } from './tables/levelConfig';

/**
 * The state of the game, read and written by everyone; code that wants other parts to react raises an event. It lives
 * until the page is loaded again. A field declared with `!` is filled by the login or the start of the hub, so the
 * screens after them can rely on it; one with `?` may be empty at any time.
 */
interface GameState
  extends Environment,
    Addresses,
    Settings,
    BuiltInTables,
    LoadedTables,
    Player,
    Adventure,
    WordGame,
    KeptReplies,
    Guide,
    NeverFilled {
  /** The pet that is with the player. */
  getPetModule(): PetModule;
  /** The experience that leads from this level to the next. */
  getUpExpByLevel(level: number): number;
  /** Half an hour after the newbie guide, reminds once that the account can be reset. */
  startResetTimer(): void;
  clearResetTimer(): void;
}

export const GameData: GameState = {
  ...new Environment(),
  ...new Addresses(),
  ...new Settings(),
  ...new BuiltInTables(),
  ...new LoadedTables(),
  ...new Player(),
  ...new Adventure(),
  ...new WordGame(),
  ...new KeptReplies(),
  ...new Guide(),
  ...new NeverFilled(),

  getPetModule() {
    this.petModuleList ??= [ModuleFactory.getPet(startingPet(this.userInfoModule.roleId))];
    return this.petModuleList[0];
  },

  getUpExpByLevel: expToRise,

  startResetTimer() {
    const guideEnd = Number(storage.getItem(GUIDE_END));
    const wait = guideEnd + this.ResetTipTime - wallClock.now();
    if (wait > 0) this.resetTimer = wallClock.after(wait, remindOfReset, this);
  },

  clearResetTimer() {
    this.resetTimer?.();
    this.resetTimer = undefined;
  },
};

let showReminder = () => {};

/** The hub opens the reminder; the app connects the two at start. */
export function onResetReminder(show: () => void) {
  showReminder = show;
}

function remindOfReset() {
  GameData.resetTimer = undefined;
  storage.setItem('skipResetTip', '1');
  showReminder();
}
