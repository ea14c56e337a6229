/*
 * Puts functions on the global object for the phone app to call. Many of them store what the app
 * reports and then release whoever waits for it through `answer`, under a fixed key; others pass
 * it straight on to recording, warnings or logs. `installCallbacks` has to run before the app
 * calls.
 */
import { GameData } from '../../core/GameData';
import { music } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import { Pb } from '../../net/Pb';
import { TestDis } from '../../net/TestDis';
import { ChishengManager } from '../recording/ChishengManager';
import { musicLevel } from '../soundSettings';
import { warnOfDisk, warnOfMemory } from './deviceWarnings';
import { STUtil } from './STUtil';
import { hearDevice } from './speech';
import { takeStartData } from './startData';
import { answer } from './waiting';

/** What the phone app calls on the page, by these names. All values are texts. */
const callbacks = {
  // The data is taken over before the wait ends, so that whoever continues finds it in place.
  checkWithEngine(...data: Parameters<typeof takeStartData>) {
    takeStartData(...data);
    answer('start');
  },
  sendCodeToApp: (code: string) => answer('weChat', code),
  getPhoneNumber: (value: string) => answer('phoneNumber', value),
  bindPhoneNumber: (value: string) => answer('binding', value),

  reciveDeviceId(id: string) {
    GameData.AndriodDeviceId = id;
    answer('deviceId');
  },
  getUMIDResult(id: string) {
    GameData.UmId = id;
  },
  checkIsXiaomi(code: string) {
    // Code 5 sets both flags; the wait for the store ends with any code.
    if (Number(code) === 5) GameData.isZozezePlat = GameData.isXiaoMiPlat = true;
    answer('store');
  },
  checkIsZozeze: () => answer('store'),

  // Wrapped in an arrow function, so that the method keeps its manager as `this`.
  getResult: (result: string, path: string) => ChishengManager.getResult(result, path),
  getDeviceData: hearDevice,
  isHasSTResult: () => STUtil.isHasSTResult(),
  getSTRecordResult: (json: string) => STUtil.onRecordResult(json),

  getDeviceMemoryInfoResult: warnOfMemory,
  getDeviceDiskInfoResult: warnOfDisk,
  getDeviceBatteryLevelResult() {},
  reaMacResult: (value: string) => Pb.log(`Device reaMacResult>>>>${value}`),

  /** The screen went off (0), or came back. */
  getScreenState(state: string) {
    // A raise may still be pending from half a second ago; without this it would turn the music on
    // after the screen went off.
    clock.cancel(raiseMusic, callbacks);
    if (Number(state) === 0) music.volume = 0;
    else clock.after(500, raiseMusic, callbacks);
  },
  inputKey: (key: string) => TestDis.Emit('ios_keyinput', key),
  logReport: (text: string) => DebugManager.reportError(text, 'native上报'),
};

/**
 * Reads the level when the timer fires, so a setting changed meanwhile or a screen that needs
 * quiet is respected.
 */
function raiseMusic() {
  music.volume = musicLevel();
}

export function installCallbacks() {
  Object.assign(globalThis, callbacks);
}
