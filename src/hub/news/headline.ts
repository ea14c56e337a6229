import type { SystemNotice } from '../../core/gameRecords';
import type { HouseEvent } from '../../net/protocol/house';

const DAY = 86_400_000;
const FRESH = 3 * DAY;

/** The notice bar shows a fresh notice before a visit, and a visit before an old notice. */
export function headlineOf(events: readonly HouseEvent[], notices: readonly SystemNotice[], now: number) {
  const [event] = events;
  const [notice] = notices;
  const isFresh = notice && now - Date.parse(notice.CreateTime.split(' ')[0]) <= FRESH;
  return notice && (isFresh || !event) ? notice : event;
}

export const isEvent = (record: HouseEvent | SystemNotice): record is HouseEvent => 'accountid' in record;

/** What somebody did on the player's island, by `EventType`. */
const DEEDS: Record<number, string> = { 2: '来帮你浇水了', 3: '收取了你的钻石' };

export const eventText = ({ RealName, EventType }: HouseEvent) =>
  RealName + (DEEDS[EventType] ?? '来过你的小岛');

/** "3-5 9:07" */
export function eventTime({ CreateTime }: HouseEvent) {
  const time = new Date(CreateTime.replaceAll('-', '/'));
  const minutes = `${time.getMinutes()}`.padStart(2, '0');
  return `${time.getMonth() + 1}-${time.getDate()} ${time.getHours()}:${minutes}`;
}
