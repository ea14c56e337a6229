/*
 * Puts a table of functions on the global object, where the phone app can call them by name. They
 * pass their texts on: to whoever waits through `answer`, to the speech managers, to the device
 * warnings, or as events through `TestDis`. The little state kept here is a flag that folds bursts
 * of network changes into one event. The timers are registered with `callbacks` as their owner,
 * which is also how the pending one for the music is cancelled.
 */
import { GameData } from '../core/GameData';
import { assign } from '../engine/assign';
import { music } from '../engine/sound/sounds';
import { clock, wallClock } from '../engine/time/clock';
import { DebugManager } from '../net/DebugManager';
import { Pb } from '../net/Pb';
import { TestDis } from '../net/TestDis';
import { operations } from '../phone/operations';
import { ChishengManager } from '../phone/recording/ChishengManager';
import { STUtil } from '../phone/STUtil';
import { takeStartData } from '../phone/startData';
import { answer } from '../phone/waiting';
import { PbServiceManager } from '../service/PbServiceManager';
import { musicLevel } from '../sound/soundSettings';
import { warnOfDisk, warnOfMemory } from './deviceWarnings';

/** What the phone app calls on the page, by these names. All values are texts. */
const callbacks = {
  // The start data is handed over before the answer, so that whoever goes on at 'start' can
  // already rely on it.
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
    // The code comes as text and is compared as a number. Any code but 5 leaves both flags as they
    // were, and the answer goes out either way.
    if (Number(code) === 5) GameData.isZozezePlat = GameData.isXiaoMiPlat = true;
    answer('store');
  },
  checkIsZozeze: () => answer('store'),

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
    // A raise still pending is dropped first. Otherwise a screen that comes back and goes off
    // again within 500 ms would get its music back while dark.
    clock.cancel(raiseMusic, callbacks);
    if (Number(state) === 0) music.volume = 0;
    else clock.after(500, raiseMusic, callbacks);
  },
  /** Comes in bursts while a phone changes its network. */
  networkChanged() {
    // Calls within 1000 ms of the one that was let through are dropped and don't lengthen the
    // wait: of calls at 0, 400 and 1200 ms, those at 0 and 1200 emit.
    if (networkIsChanging) return;
    networkIsChanging = true;
    wallClock.after(1000, settleNetwork, callbacks);
    TestDis.Emit('NET_CHANGE');
  },
  inputKey: (key: string) => TestDis.Emit('ios_keyinput', key),
  logReport: (text: string) => DebugManager.reportError(text, 'native上报'),
};

let networkIsChanging = false;

function settleNetwork() {
  networkIsChanging = false;
}

function raiseMusic() {
  // The level is read when the timer fires, so a setting changed during the wait counts.
  music.volume = musicLevel();
}

/** The speech engine of the device, which the server keeps for each player. */
function hearDevice(DeviceId: string, ChivoxSN: string) {
  // Kept even when no player is there yet; the server is told only if there is one.
  assign(ChishengManager, { DeviceId, ChivoxSN });
  operations.nativeLog(`收到信息：${DeviceId}-${ChivoxSN}`);
  const player = GameData.userInfoModule;
  const device = { AccountId: player?.accountId, DeviceId, ChivoxSN };
  if (player) PbServiceManager.accountService.moniteChivoxSNUp(callbacks, device);
}

export function installCallbacks() {
  Object.assign(globalThis, callbacks);
}
