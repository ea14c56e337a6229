import { exitApp, hasNativeShell, send } from './bridge';
import { waitFor } from './waiting';

type Answer = (value: string) => void;

/** The same name and no arguments on both systems. */
const sendBare = (method: string) => send(method, [], [method]);

/** What the phone app does for the game. In a browser nothing happens: callers take a road of their own there. */
export const operations = {
  hasNativeShell,
  exitApp,

  /** Asks for the start data. The callback runs at once where there is no app to ask. */
  checkEngine(callback?: () => void) {
    if (!hasNativeShell()) return callback?.();
    waitFor('start', callback);
    send('withEngine');
  },

  // ---- speech

  onRecord: (start: boolean, words: string, phonetic = false) =>
    send('jsCallRecord', [start, words, phonetic], ['jsCallRecord:words:', String(start), words]),
  playRecord: (path: string) => send('jsCallPlay', [path]),
  getRecordAudio: () => send('getRecordAudio'),
  isHasST: () => sendBare('isHasST'),
  onSTRecord: (request: string) => send('onSTRecord', [request]),
  onSTStopRecord: () => sendBare('onSTStopRecord'),
  onSTPlayRecord: () => sendBare('onSTPlayRecord'),
  /** Web videos tell when they begin and end; the app needs nothing done for them. */
  setWebviewAudioSession(_value?: unknown) {},
  restoreAudioSession(_value?: unknown) {},

  // ---- login

  wxLogin(callback: Answer) {
    waitFor('weChat', callback);
    send('wxLogin');
  },
  /** Answers "-1" for the login page, "-2" for its WeChat form, else a phone number. */
  checkQickLogin(callback: Answer) {
    waitFor('phoneNumber', callback);
    send('checkQickLogin');
  },
  /** Answers "-1" or "-2" when there is no number. */
  bindPhone(callback: Answer) {
    waitFor('binding', callback);
    send('bindPhone');
  },

  // ---- the device and its store

  getDeviceId(callback?: () => void) {
    waitFor('deviceId', callback);
    send('bindDeviceId', [], ['bindDeviceId:']);
  },
  getDeviceInfo: () => send('getDeviceInfo', [], ['getDeviceInfo:']),
  getDeviceMemoryInfo: () => sendBare('getDeviceMemoryInfo'),
  getDeviceDiskInfo: () => sendBare('getDeviceDiskInfo'),
  getDeviceBatteryLevel: () => sendBare('getDeviceBatteryLevel'),
  reaMac: (value: unknown) => send('reaMac', [value], ['reaMac', value]),
  checkXiaomiPlat(callback?: () => void) {
    waitFor('store', callback);
    send('checkXiaomiPlat', [], null);
  },
  skipToAppstore: () => send('skipToAppstore'),

  // ---- sharing: pictures are PNG data addresses

  saveScreenshotToAlbum: (image: string) => send('saveScreenshot', [image]),
  sendImgToWx: (image: string) => send('sendImgToWX', [image]),
  sendImgToTimeline: (image: string) => send('sendImgToTimeline', [image]),
  downloadAndSendFile: (url: string, fileName: string) =>
    send('downloadAndSend', [url, fileName], ['downloadAndSend:fileName:', url, fileName]),
  launchMiniProgram: (programId: string, accountId: string | number) =>
    send(
      'LaunchMiniProgram',
      [programId, accountId],
      ['LaunchMiniProgram:accountId:', programId, String(accountId)],
    ),

  // ---- counting

  nativeLog: (text: string) => send('jsLog', [text]),
  getUMID: () => send('getUMID', [], null),
  EventReport(event: unknown, extra: unknown, key: unknown, value: unknown) {
    const texts = [event, extra, key, value].map(String);
    send('EventReport', texts, ['EventReport:key:value:', texts[0], texts[2], texts[3]]);
  },
};
