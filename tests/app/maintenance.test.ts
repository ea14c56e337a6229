/*
 * Checks how the game learns of maintenance and of outdated apps, and what it then shows.
 * Tool.checkIn asks the server for a plan and, if there is one, a public clock for the time; its
 * callback hears whether the game is closed. The notices read GameData.CheckInData, so their tests
 * fill that in directly. The request spy answers from two variables that a test must set before it
 * checks in.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import type { AlertDialog } from '../../src/app/dialogs/AlertDialog';
import type { ConfirmDialog } from '../../src/app/dialogs/ConfirmDialog';
import type { UpdateDialg } from '../../src/app/dialogs/UpdateDialg';
import { Tool } from '../../src/app/Tool';
import { GameData } from '../../src/core/GameData';
import { screens } from '../../src/engine/stack';
import { wallClock } from '../../src/engine/time/clock';
import { PbHttp } from '../../src/net/PbHttp';
import { step, useFiles } from '../support/engine';
import { insideApp, insideBrowser } from '../support/phoneApp';
import { tap } from '../support/player';

/** What the server and the public clock answer; nothing when they are silent, an error when they fail. */
let server: string | Error | undefined;
/**
 * beforeEach silences this clock but leaves the server as it was, so each test that checks in sets
 * its own server answer.
 */
let publicClock: string | Error | undefined;
let asked: string[];

// Answers come at once, within the call. An undefined answer calls neither done nor failed, which
// leaves the request hanging as on a dead line.
vi.spyOn(PbHttp, 'request').mockImplementation((url, _method, _body, done, failed) => {
  const path = new URL(url).pathname;
  asked.push(path);
  const answer = path === '/check_in' ? server : publicClock;
  if (answer instanceof Error) failed?.(answer.message);
  else if (answer !== undefined) done?.(answer);
});

const plan = { start_time: '2024-03-05 10:00:00', end_time: '2024-03-05 12:00:00', content: '服务器升级' };
const answer = (data: object, code: unknown = 0) => JSON.stringify({ code, data });
/**
 * Plan b began in 2020, yet the row for the very start of plan a expects false. So b must not
 * decide while a is there.
 */
const maintained = answer({
  maintenance_info: { a: plan, b: { ...plan, start_time: '2020-01-01 00:00:00' } },
});
/** "10:00:01" in Shanghai. */
const shanghai = (time: string) => `2024-03-05T${time}+08:00`;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
  useFiles({});
  insideBrowser();
  for (const screen of screens.screens) screen.destroy();
  Object.assign(GameData, { channelId: '', appVersion: '', CheckInData: {} });
  // The device stands an hour before the start. A check that falls back on it therefore finds no
  // maintenance, and a true in the table must come from the public clock.
  wallClock.setNow(Date.parse(shanghai('09:00:00')));
  asked = [];
  publicClock = undefined;
});

async function checkIn() {
  const heard: boolean[] = [];
  Tool.checkIn((maintained) => heard.push(maintained));
  await step(1000);
  return heard;
}

// The start must have passed: 10:00:00 is not enough, 10:00:01 is. The announced end is not a
// limit, as 15:00 still counts. Offsets are respected: 21:00:01-05:00 is 02:00:01 UTC on the next
// day, which is 10:00:01 in Shanghai.
test.each([
  ['the public clock is past the start', maintained, shanghai('10:00:01'), true],
  ['it is the very start', maintained, shanghai('10:00:00'), false],
  ['the same moment is told by a clock elsewhere', maintained, '2024-03-04T21:00:01-05:00', true],
  ['the work takes longer than announced', maintained, shanghai('15:00:00'), true],
  ['the public clock is silent, the device before the start', maintained, undefined, false],
  ['the public clock tells nonsense', maintained, 'noon', false],
  ['the plan has no times', answer({ maintenance_info: { a: {} } }), shanghai('11:00:00'), false],
  ['the code is a text', answer({ maintenance_info: { a: plan } }, '0'), shanghai('11:00:00'), true],
])('maintenance, when %s', async (_, given, datetime, expected) => {
  server = given;
  // An undefined time stays undefined here, so the clock is silent and doesn't answer with an
  // empty object.
  publicClock = datetime && JSON.stringify({ datetime });
  expect(await checkIn()).toEqual([expected]);
  // Both fields were emptied in beforeEach; the check fills them with zeros.
  expect(GameData.channelId + (GameData.appVersion ?? '')).toBe('00');
});

test.each([
  ['nothing is planned', answer({ maintenance_info: {} })],
  ['the server refuses', answer({ maintenance_info: { a: plan } }, 1)],
  ['the answer is no JSON', 'Bad gateway'],
  ['the answer is empty', 'null'],
  ['the server is out of reach', new Error('timeout')],
])('no maintenance, and no clock is asked, when %s', async (_, given) => {
  server = given;
  // Left over from an earlier check. A failed or refused one must clear it, or the player would be
  // sent to the store on old news.
  GameData.CheckInData = { version_info: { is_expire: true } };
  expect(await checkIn()).toEqual([false]);
  expect(asked).toEqual(['/check_in']);
  expect(GameData.CheckInData.version_info).toBeUndefined();
});

it('shows the time that is left, counts down and closes at the end', async () => {
  GameData.CheckInData = { maintenance_info: { a: plan } };
  // Three seconds before the end at 12:00:00, hence 00时00分03秒 below.
  wallClock.setNow(Date.parse(shanghai('11:59:57')));
  Tool.showMaintenance();
  const notice = screens.find<UpdateDialg>('UpdateDialg');
  expect([notice?.titleTxt.text, notice?.desTxt.text]).toEqual([
    '系统维护公告',
    '服务器升级\n剩余：00时00分03秒',
  ]);
  // Slightly over a second, so that one tick of the countdown has surely happened.
  await step(1010);
  expect(notice?.desTxt.text).toContain('00时00分02秒');
  await step(3000);
  expect(notice?.isClose).toBe(true);
});

it('also says why when the announced end has passed', () => {
  GameData.CheckInData = { maintenance_info: { a: plan } };
  // An hour past the end there is nothing to count down, so a plain alert with the reason takes
  // the place of the countdown.
  wallClock.setNow(Date.parse(shanghai('13:00:00')));
  Tool.showMaintenance();
  expect(screens.find<AlertDialog>('AlertDialog')?.msgTxt.text).toBe('服务器升级');
});

const expired = { version_info: { is_expire: true } };

it('sends old apps to their store, and lets only those for Android be left', async () => {
  GameData.CheckInData = expired;
  const ios = insideApp('ios');
  expect(Tool.showForeceUpdate()).toBe(true);
  const alert = screens.find<AlertDialog>('AlertDialog') as AlertDialog;
  await step(500);
  tap(alert.okBtn);
  tap(alert.okBtn);
  // Each tap leads to the store again and the alert stays, so an old app can't be played by coming
  // back from the store.
  expect([ios.calls.length, alert.isClose]).toEqual([2, false]);
  alert.destroy();

  const android = insideApp('android');
  Tool.showForeceUpdate();
  const question = screens.find<ConfirmDialog>('ConfirmDialog') as ConfirmDialog;
  await step(500);
  tap(question.okBtn);
  tap(question.cancelBtn);
  // Ok goes to the store and cancel ends the app. Neither closes the question, so the game below
  // stays out of reach.
  expect([android.calls, android.ended, question.isClose]).toEqual([[['skipToAppstore']], true, false]);
});

it('forces no update in a browser, nor for a newer script', () => {
  GameData.CheckInData = expired;
  expect(Tool.showForeceUpdate()).toBe(false);
  insideApp('android');
  // A higher hotfix_version alone forces nothing; is_expire decides.
  GameData.CheckInData = { version_info: { is_expire: false, hotfix_version: '9.9' } };
  expect([Tool.showForeceUpdate(), screens.dialogs.length]).toEqual([false, 0]);
});
