import { GameData } from '../../core/GameData';
import { wallClock } from '../../engine/time/clock';
import { TimeFormat } from '../../text/TimeFormat';

/** The server writes "2024-03-05 09:07:03" in its own time, wherever the player is. Shanghai has no summer time. */
export const inShanghai = (time: string) => Date.parse(`${time}+08:00`.replace(' ', 'T'));

/** Only the first entry of the maintenance plan counts. */
export const firstNotice = () => Object.values(GameData.CheckInData.maintenance_info ?? {})[0];

/** What the players read, with the time that is left; nothing when the announced end has passed. */
export function noticeText() {
  const notice = firstNotice();
  const left = notice && inShanghai(notice.end_time) - wallClock.now();
  return left > 0 ? `${notice.content}\n剩余：${TimeFormat.getRemainTimeStr(left)}` : undefined;
}
