import { GameData } from '../core/GameData';
import type { GameNode } from '../engine/node';
import { PbHttp } from '../net/PbHttp';
import { openScreen } from './openScreen';
import { Tool } from './Tool';

const PORT = '8123';

/** A standby server makes these codes on a port of its own; one server for everything has only one. */
function codeAddress(accountId: number) {
  const address = new URL('/v1/api/getseceneimg', GameData.STANDBY_URL);
  if (GameData.STANDBY_URL !== GameData.BASE_URL) address.port = PORT;
  address.searchParams.set('seceneId', String(accountId));
  return address.href;
}

/** `got` hears the code by which a parent subscribes to the weekly study report, where the server has one. */
function askForCode(got: (code: string) => void, failed?: () => void) {
  const answered = (text: string) => {
    const { Code, Data } = read(text) ?? {};
    if (Number(Code) === 200 && Data) got(Data);
  };
  PbHttp.request(codeAddress(GameData.accountInfoModule.accountId), 'get', '', answered, failed);
}

function read(text: string): { Code?: number; Data?: string } | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export function openReportCode() {
  askForCode(
    (code) => openScreen('ReportCodeDialog', code),
    () => Tool.tip('订阅请求失败，请重试'),
  );
}

/** Not every server sends reports: the button is seen only where there is something to subscribe to, or a subscription. */
export function offerReports(button: GameNode) {
  button.visible = !!GameData.ParentId;
  if (button.visible || !GameData.accountInfoModule) return;
  askForCode(() => {
    button.visible = true;
  });
}
