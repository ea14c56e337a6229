import { wallClock } from '../engine/time/clock';
import { Pb } from '../net/Pb';
import { messages } from './messages';

interface DeviceState {
  isLowMemory?: boolean;
  availableMemory?: number;
  usableSpace?: number;
}

interface Warning {
  text: string;
  isDue(state: DeviceState): boolean;
  /** How long the warning isn't repeated. */
  pause: number;
  last: number;
}

/** A figure that the app leaves out never counts as low. */
const atMost = (limit: number, value?: number | null) =>
  value !== undefined && value !== null && value <= limit;

const MEMORY: Warning = {
  text: '设备内存不足，请清理内存后再继续使用。',
  isDue: ({ isLowMemory, availableMemory }) => isLowMemory === true || atMost(300, availableMemory),
  pause: 300_000,
  last: 0,
};

const DISK: Warning = {
  text: '设备磁盘空间不足，请清理磁盘后再继续使用。',
  isDue: ({ usableSpace }) => atMost(1024, usableSpace),
  pause: 600_000,
  last: 0,
};

/** Tells the player, now and then, that the device runs out of room. */
const warnOf = (warning: Warning, name: string) => (json: string) => {
  Pb.log(`${name}>>>>${json}`);
  const state = read(json, name);
  if (!state || !warning.isDue(state) || wallClock.now() - warning.last <= warning.pause) return;
  warning.last = wallClock.now();
  messages.alert(warning.text);
};

function read(json: string, name: string): DeviceState | null {
  try {
    return JSON.parse(json);
  } catch (error) {
    Pb.log(`${name} error>>>>${error}`);
    return null;
  }
}

export const warnOfMemory = warnOf(MEMORY, 'getDeviceMemoryInfoResult');
export const warnOfDisk = warnOf(DISK, 'getDeviceDiskInfoResult');
