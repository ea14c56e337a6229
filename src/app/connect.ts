import { GameData } from '../core/GameData';
import { setShell } from '../net/shell';
import { findNativeShell, hasNativeShell } from '../phone/bridge';
import { installCallbacks } from './callbacks';
import { maintenance } from './maintenance/maintenance';
import { messages } from './messages';
import { reloadWhenSaved } from './whenSaved';

/** Called once at start: what lies below can speak to the player, and the phone app to the game. */
export function connectTool() {
  setShell({
    alert(text, done, untilRead) {
      messages.alert(text, done);
      // The next alert doesn't know of this one, and so doesn't answer it.
      if (untilRead) messages.alertDialog = undefined;
    },
    tip: messages.tip,
    reload: reloadWhenSaved,
    checkIn: () =>
      new Promise((told) => maintenance.checkIn((maintained) => told({ maintenance: maintained }))),
  });
  findNativeShell();
  if (hasNativeShell()) installCallbacks();
  else GameData.IS_DECRYPT = !GameData.IS_DEBUG;
}
