/*
 * Checks when the button for reports is shown and what a tap on it leads to. offerReports asks the
 * server and sets the button's visibility, and openReportCode either opens the screen or tells of
 * the failure; PbHttp.request is replaced, so answers come at once.
 */
import { expect, it, vi } from 'vitest';
import { setScreens } from '../../src/app/openScreen';
import { offerReports, openReportCode } from '../../src/app/reportCode';
import { Tool } from '../../src/app/Tool';
import { GameData } from '../../src/core/GameData';
import { GameNode } from '../../src/engine/node';
import { View } from '../../src/engine/screen';
import { PbHttp } from '../../src/net/PbHttp';
import { waitFor } from '../support/waitFor';

// Code 501 hides the buttons, unless ParentId is set: then they stay, although there is no code to
// show and the screen does not open.
it.each([
  ['sends reports', { Code: 200, Data: 'iVBORw' }, 0, true],
  ['sends none', { Code: 501, Data: '' }, 0, false],
  ['sent them until now', { Code: 501, Data: '' }, 1, true],
])('a server that %s is asked once', async (name, answer, ParentId, isOffered) => {
  const load = vi.fn(async () => View);
  setScreens({ ReportCodeDialog: { load } });
  Object.assign(GameData, {
    ParentId,
    STANDBY_URL: `https://${name.replaceAll(' ', '-')}.test`,
    accountInfoModule: { accountId: 7 },
  });
  const asked = vi
    .spyOn(PbHttp, 'request')
    .mockImplementation((_url, _way, _body, done) => done?.(JSON.stringify(answer)));
  // Spying again on a method that is already spied on returns the same spy, with the calls of
  // earlier rows still counted.
  asked.mockClear();
  const buttons = [new GameNode(), new GameNode()];
  for (const button of buttons) offerReports(button);
  expect([asked.mock.calls.length, ...buttons.map(({ visible }) => visible)]).toEqual([
    1,
    isOffered,
    isOffered,
  ]);
  openReportCode();
  await waitFor(() => expect(load).toHaveBeenCalledTimes(answer.Data ? 1 : 0));
});

it('offers reports also when the server could not be asked, and tells so at the tap', () => {
  Object.assign(GameData, {
    ParentId: 0,
    STANDBY_URL: 'https://away.test',
    accountInfoModule: { accountId: 7 },
  });
  // The fifth argument is the callback for failure. Offering stays silent about it and leaves the
  // button visible; the one tip comes from the tap.
  vi.spyOn(PbHttp, 'request').mockImplementation((_url, _way, _body, _done, failed) => failed?.({} as never));
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const button = new GameNode();
  offerReports(button);
  openReportCode();
  expect([button.visible, tip.mock.calls]).toEqual([true, [['订阅请求失败，请重试']]]);
});
