import { expect, it, vi } from 'vitest';
import { setScreens } from '../../src/app/openScreen';
import { offerReports, openReportCode } from '../../src/app/reportCode';
import { GameData } from '../../src/core/GameData';
import { GameNode } from '../../src/engine/node';
import { View } from '../../src/engine/screen';
import { PbHttp } from '../../src/net/PbHttp';

it.each([
  ['sends reports', { Code: 200, Data: 'iVBORw' }, 0, true],
  ['sends none', { Code: 501, Data: '' }, 0, false],
  ['sent them until now', { Code: 501, Data: '' }, 1, true],
])('a server that %s', async (_, answer, ParentId, isOffered) => {
  const load = vi.fn(async () => View);
  setScreens({ ReportCodeDialog: { load } });
  Object.assign(GameData, {
    ParentId,
    STANDBY_URL: 'https://standby.test',
    accountInfoModule: { accountId: 7 },
  });
  vi.spyOn(PbHttp, 'request').mockImplementation((_url, _way, _body, done) => done?.(JSON.stringify(answer)));
  const button = new GameNode();
  offerReports(button);
  openReportCode();
  expect(button.visible).toBe(isOffered);
  await vi.waitFor(() => expect(load).toHaveBeenCalledTimes(answer.Data ? 1 : 0));
});
