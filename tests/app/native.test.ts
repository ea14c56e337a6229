/*
 * Checks the talk between the game and the app around it in both directions. Calls made on Tool
 * and STUtil must arrive at the bridge under the name and with the arguments that each system
 * expects, and answers, which the tests speak through app.say, must end in GameData, in a waiting
 * callback, in a warning or in the music volume. insideBrowser and insideApp decide what
 * surroundings the code finds. GameData, storage, music and the clock are shared by all tests
 * here, so a test sets what it relies on before it looks.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { Tool } from '../../src/app/Tool';
import { GameData } from '../../src/core/GameData';
import { storage } from '../../src/core/storage';
import { music } from '../../src/engine/sound/sounds';
import { wallClock } from '../../src/engine/time/clock';
import { TestDis } from '../../src/net/TestDis';
import { STUtil } from '../../src/phone/STUtil';
import { step } from '../support/engine';
import { insideApp, insideBrowser } from '../support/phoneApp';

// The old spies go first: restoring after the console has been silenced would bring its output
// back. A plain browser is the starting point, so a test that needs an app has to call insideApp
// itself.
beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  insideBrowser();
  Object.assign(GameData, { withEngine: false, isZozezePlat: false, isXiaoMiPlat: false });
});

/**
 * A row holds the call and what the bridge receives on iOS and on Android. An iOS name has one
 * colon for each argument, and its arguments arrive as text: onRecord(true, 'cat') gives 'true'
 * there, while Android gets the boolean and a further false. Undefined for iOS means that nothing
 * may be sent at all.
 */
const calls: [name: string, call: () => void, ios: unknown[] | undefined, android: unknown[]][] = [
  [
    'an operation without arguments',
    () => Tool.skipToAppstore(),
    ['skipToAppstore:', 'true'],
    ['skipToAppstore'],
  ],
  ['a bare one', () => Tool.getDeviceDiskInfo(), ['getDeviceDiskInfo'], ['getDeviceDiskInfo']],
  ['one with an argument', () => Tool.playRecord('a.wav'), ['jsCallPlay:', 'a.wav'], ['jsCallPlay', 'a.wav']],
  [
    'a recording',
    () => Tool.onRecord(true, 'cat'),
    ['jsCallRecord:words:', 'true', 'cat'],
    ['jsCallRecord', true, 'cat', false],
  ],
  [
    'a count',
    () => Tool.EventReport('__login', '', 'userid', 7),
    ['EventReport:key:value:', '__login', 'userid', '7'],
    ['EventReport', '__login', '', 'userid', '7'],
  ],
  [
    'a file to send',
    () => Tool.downloadAndSendFile('https://a.test/w.pdf', 'w.pdf'),
    ['downloadAndSend:fileName:', 'https://a.test/w.pdf', 'w.pdf'],
    ['downloadAndSend', 'https://a.test/w.pdf', 'w.pdf'],
  ],
  ['an id that iOS has not', () => Tool.getUMID(), undefined, ['getUMID']],
];

// The same function runs under both systems, so the system must be looked up at the time of the
// call and not once at loading. Both lists are compared at the end, which also shows that the
// second call does not land in the iOS list.
test.each(calls)('%s reaches each system by its own name', (_, call, onIos, onAndroid) => {
  const ios = insideApp('ios');
  call();
  const android = insideApp('android');
  call();
  expect([ios.calls, android.calls]).toEqual([onIos ? [onIos] : [], [onAndroid]]);
  expect([ios.bridgeClass, android.bridgeClass]).toEqual(['JSBridge', 'demo.JSBridge']);
});

// Nothing is awaited: checkEngine has to call back before it returns, as no app will ever answer.
// The login callback stays silent.
it('goes on at once in a browser, and asks nobody there', () => {
  const heard: string[] = [];
  Tool.checkEngine(() => heard.push('start'));
  Tool.wxLogin(() => heard.push('code'));
  expect([heard, GameData.withEngine, GameData.environment]).toEqual([['start'], false, 'web']);
});

// The second question replaces the first, so '-1' reaches the second callback alone. That one asks
// again while it is being answered, so the old callback must be let go before it is called, or the
// new one would be lost with it. '138' goes to the new one, and '139' finds nobody.
it('answers only the latest who asks, and only once', () => {
  const app = insideApp('android');
  const heard: string[] = [];
  Tool.checkQickLogin((value) => heard.push(`first ${value}`));
  Tool.checkQickLogin((value) => {
    heard.push(value);
    Tool.checkQickLogin((next) => heard.push(`next ${next}`));
  });
  for (const value of ['-1', '138', '139']) app.say('getPhoneNumber', value);
  expect(heard).toEqual(['-1', 'next 138']);
});

// Versions compare part by part as numbers: 3.9.13 is above 3.9.9, though as text it would come
// first. A version of two parts, 1.16, is enough for iOS.
test.each([
  ['ios', '1.16', true],
  ['ios', '1.16.1', true],
  ['ios', '1.15.9', false],
  ['android', '3.9.13', true],
  ['android', '3.9.9', false],
] as const)('%s %s: encrypted answers %s', (os, version, encrypted) => {
  const app = insideApp(os);
  const ready = vi.fn();
  Tool.checkEngine(ready);
  // Inside an app the start has to wait for the answer, unlike in a browser.
  expect(ready).not.toHaveBeenCalled();
  app.say('checkWithEngine', '1', version, '202');
  expect(ready).toHaveBeenCalledOnce();
  expect(GameData).toMatchObject({
    isWxInstall: true,
    appVersion: version,
    channelId: '202',
    adToken: '',
    IS_DECRYPT: encrypted,
    withEngine: true,
  });
  // An answer without a channel must clear the '202' of the answer before it, not leave it
  // standing.
  app.say('checkWithEngine', '0', version);
  expect([GameData.isWxInstall, GameData.channelId]).toEqual([false, '']);
});

it('warns of a full device now and then', () => {
  wallClock.setNow(Date.parse('2024-03-05'));
  const alert = vi.spyOn(Tool, 'alert').mockImplementation(() => {});
  const app = insideApp('android');
  // Moves the clock on, reports a state and returns the number of warnings so far, not whether
  // this report caused one.
  const memory = (state: object, after = 0) => {
    wallClock.advance(after);
    app.say('getDeviceMemoryInfoResult', JSON.stringify(state));
    return alert.mock.calls.length;
  };
  // 301 is still enough, a report without the number is ignored, and 300 brings the first warning.
  expect([memory({ availableMemory: 301 }), memory({}), memory({ availableMemory: 300 })]).toEqual([0, 0, 1]);
  const low = { availableMemory: 900, isLowMemory: true };
  // isLowMemory counts even with 900 available. Exactly 300,000 ms after the first warning it is
  // still too early; one millisecond later the second one comes.
  expect([memory(low, 300_000), memory(low, 1)]).toEqual([1, 2]);
  // Unreadable text must neither throw nor warn. For the disk 1025 is enough and 1024 is not, and
  // its warning is not held back by the memory warning just given.
  app.say('getDeviceDiskInfoResult', 'nonsense');
  app.say('getDeviceDiskInfoResult', '{"usableSpace":1025}');
  expect(alert).toHaveBeenCalledTimes(2);
  app.say('getDeviceDiskInfoResult', '{"usableSpace":1024}');
  expect(alert).toHaveBeenLastCalledWith('设备磁盘空间不足，请清理磁盘后再继续使用。');
});

it('knows the reduced store, its keys, and a screen that goes dark', async () => {
  const app = insideApp('android');
  const heard: unknown[] = [];
  Tool.checkXiaomiPlat(() => heard.push('store'));
  app.say('checkIsXiaomi', '5');
  TestDis.AddNotice('ios_keyinput', app, (key) => heard.push(key));
  app.say('inputKey', 'a');
  expect([heard, GameData.isZozezePlat, GameData.isXiaoMiPlat]).toEqual([['store', 'a'], true, true]);

  // The stored value is a percentage: 30 becomes a volume of 0.3 at the end.
  storage.setItem('bgmValue', '30');
  app.say('getScreenState', '0');
  expect(music.volume).toBe(0);
  // The screen lights up and goes dark again before the sound is back. Silence comes at once but
  // sound with a delay, so the second '0' must call off the pending return; otherwise the music
  // would play behind a dark screen after the step.
  app.say('getScreenState', '1');
  app.say('getScreenState', '0');
  await step(600);
  expect(music.volume).toBe(0);
  app.say('getScreenState', '1');
  await step(600);
  expect(music.volume).toBe(0.3);
});

// The app's word that the plug-in is there makes canUse true, and the second isHasST sends nothing
// more, so the bridge sees that question once. The apostrophe is dropped from the text to be
// spoken, and an unreadable result does no harm.
it('tests speech with the plug-in, once the app has said that it is there', () => {
  const app = insideApp('ios');
  STUtil.isHasST();
  expect(STUtil.canUse()).toBe(false);
  app.say('isHasSTResult');
  STUtil.isHasST();
  GameData.useUS = true;
  STUtil.onRecord("it's me");
  app.say('getSTRecordResult', 'nonsense');
  expect(STUtil.canUse()).toBe(true);
  expect(app.calls).toEqual([
    ['isHasST'],
    [
      'onSTRecord:',
      '{"word":"its me","coreType":"sent.eval.promax","dictType":"IPA88","dictDialect":"en_us"}',
    ],
  ]);
});
