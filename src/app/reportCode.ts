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

/** The server has no reports. */
const NONE = 501;

/** `answered` hears the code by which a parent subscribes to the weekly study report; none where no reports are sent. */
function askForCode(answered: (code?: string) => void, failed: () => void) {
  const read = (text: string) => {
    const { Code, Data } = parsed(text) ?? {};
    if (Number(Code) === 200 && Data) answered(Data);
    else if (Number(Code) === NONE) answered();
    else failed();
  };
  PbHttp.request(codeAddress(GameData.accountInfoModule.accountId), 'get', '', read, failed);
}

function parsed(text: string): { Code?: number; Data?: string } | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export function openReportCode() {
  const failed = () => Tool.tip('订阅请求失败，请重试');
  askForCode((code) => (code ? openScreen('ReportCodeDialog', code) : failed()), failed);
}

/** Whether a server sends reports, as soon as it has told. */
const sending = new Map<string, boolean>();

/** The button goes where no reports are sent: there is nothing to subscribe to. A subscription stays in sight. */
export function offerReports(button: GameNode) {
  const show = (isOffered: boolean) => {
    button.visible = isOffered || !!GameData.ParentId;
  };
  const server = GameData.STANDBY_URL;
  show(!!sending.get(server));
  if (sending.has(server) || !GameData.accountInfoModule) return;
  askForCode(
    (code) => {
      sending.set(server, !!code);
      show(!!code);
    },
    () => show(true),
  );
}
