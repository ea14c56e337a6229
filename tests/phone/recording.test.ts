/*
 * Records from a fake microphone and reads the resulting WAV bytes, then checks the error path,
 * the sample conversion and the recorder of the phone app. The browser tests get a recorder
 * through the callback of HZRecorder.get, feed it samples and count open microphones. The phone
 * test puts a fake bridge in place and compares the calls that reach it. A mocked alert is shared
 * by the file and emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { setShell } from '../../src/net/shell';
import { TestDis } from '../../src/net/TestDis';
import { findNativeShell } from '../../src/phone/bridge';
import { ChishengManager } from '../../src/phone/recording/ChishengManager';
import { HZRecorder, type Recorder } from '../../src/phone/recording/HZRecorder';
import { encodeWav, resample } from '../../src/phone/recording/wav';
import { fakeMicrophone, noMicrophone } from '../support/microphone';

const alert = vi.fn();
beforeEach(() => {
  alert.mockClear();
  setShell({ alert });
});

/**
 * Resolves with a recorder whose start was called but not awaited, so a test must let pending
 * promises run before it feeds samples.
 */
const newRecorder = (options = {}) =>
  new Promise<Recorder>((ready) =>
    HZRecorder.get((recorder) => {
      recorder.start();
      ready(recorder);
    }, options),
  );

async function fileOf(recorder: Recorder) {
  return new DataView(await recorder.getBlob().arrayBuffer());
}

test('a recording of 48 kHz becomes a WAV file of 16 kHz, and the microphone is free again', async () => {
  const microphone = fakeMicrophone();
  const recorder = await newRecorder();
  await Promise.resolve();
  // 12 blocks of 4096 samples make 49152. At a third of the rate 16384 remain, which is 32768
  // bytes at 16 bits, and 32812 with the header of 44 bytes. Offset 24 holds the rate, offset 40
  // the size of the data.
  for (let i = 0; i < 12; i++) microphone.hear(new Float32Array(4096).fill(0.5));
  expect(microphone.open).toBe(1);
  const file = await fileOf(recorder);
  expect(microphone.open).toBe(0);
  expect([file.byteLength, file.getUint32(24, true), file.getUint32(40, true)]).toEqual([
    32812, 16000, 32768,
  ]);
  // A second start goes on with the same recording: three more samples at 48 kHz become one, so
  // the file grows by two bytes.
  await recorder.start();
  microphone.hear(new Float32Array(3));
  expect((await fileOf(recorder)).byteLength).toBe(32814);
  expect(microphone.open).toBe(0);
});

test('who does not start a recording leaves no microphone open', async () => {
  const microphone = fakeMicrophone();
  const recorder = await new Promise<Recorder>((ready) => HZRecorder.get(ready));
  await Promise.resolve();
  expect(microphone.open).toBe(0);
  // The promise is kept without awaiting it, so that stop is called before the start is known to
  // be done.
  const started = recorder.start();
  recorder.stop();
  await started;
  expect(microphone.open).toBe(0);
});

test.each([
  ['NotAllowedError', '用户拒绝麦克风权限。'],
  ['NotFoundError', '无法发现指定的硬件设备。'],
  ['OverconstrainedError', '无法发现指定的硬件设备。'],
  ['NotReadableError', '无法打开麦克风。异常信息:NotReadableError'],
])('%s: the player and the screen hear of it, and nothing is thrown', async (name, text) => {
  noMicrophone(name);
  const ready = vi.fn();
  const failed = vi.fn((_message: string) => {});
  await HZRecorder.get(ready, {}, (message) => failed(message));
  // One alert with the translated text, one failure message, and no recorder handed over. The last
  // row of the table shows the fallback, which puts the error's name into the text.
  expect([alert.mock.calls, failed.mock.calls, ready.mock.calls]).toEqual([[[text]], [['no sound']], []]);
});

test('samples as they stand in a file', () => {
  const loud = Float32Array.of(-2, -1, 0, 0.5, 1, 7);
  const wide = new DataView(encodeWav(loud, { rate: 16000, bits: 16 }));
  // Values beyond -1 and 1 are clamped. Negative samples scale by 32768 and positive ones by
  // 32767, so 0.5 gives 16383.5 and is cut to 16383. With 8 bits samples are unsigned and silence
  // lies at 127.
  expect(loud.map((_, i) => wide.getInt16(44 + i * 2, true))).toEqual(
    Float32Array.of(-32768, -32768, 0, 16383, 32767, 32767),
  );
  const narrow = new Uint8Array(encodeWav(loud, { rate: 16000, bits: 8 })).slice(44);
  expect([...narrow]).toEqual([0, 0, 127, 191, 255, 255]);
  // The step is 44100 / 16000, about 2.76, so seven samples yield two, taken at positions 0 and 2.
  // A lower source rate is not stretched: the same array comes back.
  expect([...resample(Float32Array.of(0, 1, 2, 3, 4, 5, 6), 44_100, 16_000)]).toEqual([0, 2]);
  expect(resample(loud, 8000, 16_000)).toBe(loud);
});

test('recordings of the phone app: one stop for each start, and a file for each sentence', () => {
  const call = vi.fn();
  findNativeShell({ os: 'android', createBridge: () => ({ call }), exit() {} });
  const heard = vi.fn();
  TestDis.AddNotice('GET_RES_SUCC', {}, heard);
  ChishengManager.clear();
  // Nothing is recorded yet, so this must not reach the bridge; the expected calls hold a single
  // jsCallPlay, from the later one.
  ChishengManager.playRecord();
  Object.assign(ChishengManager, { isSentTest: true, currentIndex: 2 });
  ChishengManager.startRecord('hello');
  ChishengManager.stopRecord();
  ChishengManager.stopRecord();
  ChishengManager.getResult('{}', 'a.wav');
  ChishengManager.playRecord();
  expect(call.mock.calls.filter(([name]) => name !== 'jsLog')).toEqual([
    ['jsCallRecord', true, 'hello', false],
    ['jsCallRecord', false, '', false],
    ['jsCallPlay', 'a.wav'],
  ]);
  expect([ChishengManager.recordList[2], heard.mock.calls.length]).toEqual(['a.wav', 1]);
  findNativeShell(undefined);
});
