import { assign } from '../../engine/assign';
import { TestDis } from '../../net/TestDis';
import { operations } from '../operations';

/** Recordings that the phone app's speech engine makes and judges. Screens clear it when they open. */
export const ChishengManager = {
  /** Files by sentence, where a screen has several. */
  recordList: [] as string[],
  currentRecord: '',
  /** The result goes to the server as it came. */
  result: undefined as unknown,
  currentIndex: -1,
  isSentTest: false,
  isRecording: false,
  DeviceId: '',
  ChivoxSN: '',

  /** `phonetic` for the symbols of single sounds. */
  startRecord(words: string, phonetic = false) {
    operations.onRecord(true, words, phonetic);
    this.isRecording = true;
  },

  stopRecord() {
    if (!this.isRecording) return;
    operations.onRecord(false, '', false);
    this.isRecording = false;
  },

  playRecord(path?: string) {
    if (this.currentRecord) operations.playRecord(path ?? this.currentRecord);
  },

  /** The app has judged the recording that was stopped. */
  getResult(result: unknown, path: string) {
    this.result = result;
    operations.nativeLog(`录音路径：${path}-索引:${this.currentIndex}`);
    this.currentRecord = path;
    if (this.isSentTest) {
      this.recordList[this.currentIndex] = path;
      operations.nativeLog(`列表：${JSON.stringify(this.recordList)}`);
    }
    TestDis.Emit('GET_RES_SUCC');
  },

  clear() {
    assign(this, {
      recordList: [],
      currentRecord: '',
      result: undefined,
      currentIndex: -1,
      isSentTest: false,
    });
  },
};
