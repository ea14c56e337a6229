import { GameData } from '../core/GameData';
import { NO_REPORTS } from '../core/rules/weeklyReport';
import { PbHttp } from '../net/PbHttp';
import { openScreen } from './openScreen';
import { Tool } from './Tool';

const PORT = '8123';
const NOT_YET = '学习周报现在还不能订阅。\n孩子的学习时长和进度，\n可以在“个人中心”里查看。';

/** The standby server makes these codes on a port of its own; the server of this machine has only one. */
function codeAddress(accountId: number) {
  const address = new URL('/v1/api/getseceneimg', GameData.STANDBY_URL);
  if (!['localhost', '127.0.0.1'].includes(address.hostname)) address.port = PORT;
  address.searchParams.set('seceneId', String(accountId));
  return address.href;
}

/** Shows the code by which a parent subscribes to the weekly study report. */
export function openReportCode() {
  const failed = () => Tool.tip('订阅请求失败，请重试');
  PbHttp.request(codeAddress(GameData.accountInfoModule.accountId), 'get', '', showCode, failed);
}

function showCode(text: string) {
  const { Code, Data } = read(text) ?? {};
  if (Number(Code) === 200 && Data) openScreen('ReportCodeDialog', Data);
  if (Number(Code) === NO_REPORTS) Tool.alert(NOT_YET);
}

function read(text: string): { Code?: number; Data?: string } | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
