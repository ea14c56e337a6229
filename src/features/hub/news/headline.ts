import type { SystemNotice } from '../../../core/gameRecords';
import type { HouseEvent } from '../../../net/protocol/house';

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
