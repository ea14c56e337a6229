import { expect, it, vi } from 'vitest';
import { setScreens } from '../../src/app/openScreen';
import { openReportCode } from '../../src/app/reportCode';
import { Tool } from '../../src/app/Tool';
import { GameData } from '../../src/core/GameData';
import { NO_REPORTS } from '../../src/core/rules/weeklyReport';
import { View } from '../../src/engine/screen';
import { PbHttp } from '../../src/net/PbHttp';

it.each([
  ['a code', { Code: 200, Data: 'iVBORw' }, [1, 0]],
  ['no reports here', { Code: NO_REPORTS }, [0, 1]],
  ['a refusal', { Code: 500, Msg: 'no' }, [0, 0]],
])('who subscribes to the weekly report is answered with %s', async (_, answer, shown) => {
  const load = vi.fn(async () => View);
  const alert = vi.spyOn(Tool, 'alert').mockReset();
  setScreens({ ReportCodeDialog: { load } });
  Object.assign(GameData, { STANDBY_URL: 'https://standby.test', accountInfoModule: { accountId: 7 } });
  vi.spyOn(PbHttp, 'request').mockImplementation((_url, _way, _body, done) => done?.(JSON.stringify(answer)));
  openReportCode();
  await vi.waitFor(() => expect([load.mock.calls.length, alert.mock.calls.length]).toEqual(shown));
});
