import { GameData } from '../../core/GameData';
import { PbServiceManager } from '../../service/PbServiceManager';
import { operations } from './operations';

/** Keeps what the app's speech engine tells. The recorder uses the app itself, so it hands itself in. */
export interface SpeechRecorder {
  DeviceId: string;
  ChivoxSN: string;
  /** Of the recording that was stopped last. */
  getResult(result: string, path: string): void;
}

let recorder: SpeechRecorder | undefined;

export function setSpeechRecorder(given: SpeechRecorder) {
  recorder = given;
}

export const hearResult = (result: string, path: string) => recorder?.getResult(result, path);

export function hearDevice(DeviceId: string, ChivoxSN: string) {
  if (recorder) Object.assign(recorder, { DeviceId, ChivoxSN });
  operations.nativeLog(`收到信息：${DeviceId}-${ChivoxSN}`);
  const player = GameData.userInfoModule;
  if (player) PbServiceManager.accountService.moniteChivoxSNUp(player.accountId, DeviceId, ChivoxSN);
}
