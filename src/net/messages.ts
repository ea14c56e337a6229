import type { PropModule } from '../core/records/prop';
import type { WeekBox } from '../core/serverRecords';
import type { ServerEvents } from './protocol';

/** A message without a value: the change stands in the game's data. */
type News = null;

/** Raised once the game's data has followed what the server told. */
interface DataChanges {
  ACCOUNT_INIT_RESPONSE_MSG: News;
  ACCOUNT_INFO_RESPONSE_MSG: News;
  ACCOUNT_WEEK_TASK_RESPONSE_MSG: News;
  ACCOUNT_TASK_UPDATE_NOTIFY_MSG: News;
  /** The id of the task. */
  ACCOUNT_TASK_REWARD_RESPONSE_MSG: number;
  ACCOUNT_BOX_REWARD_RESPONSE_MSG: WeekBox;
  COIN_DIAMOND_RESPONSE_MSG: News;
  Update_Ce: News;

  PET_UP_RESPONSE_MSG: News;
  EQUIP_UPATE_MSG: News;
  PROP_CHANGE_NOTIFY_MSG: PropModule[];
  PROP_SHOW_RESPONSE_MSG: News;

  /** The level that has ended: `hearLevelEnd` listens for that of a screen. */
  GAME_RESULT_NOTIFY_MSG: object | null;
  /** The furthest level: island and level joined by a comma. */
  GAME_REPORT_RESPONSE_MSG: string | null;
  GAME_UPDATE_BIGLEVEL_MSG: News;
  FINGER_RESULT_NOTIFY_MSG: News;
}

/** Other messages that all may hear. */
interface OtherNews {
  /** The connection is gone; the next one is on its way. */
  SOCKET_CLOSE_MSG: News;
  /** The speech test of the phone app has judged a recording. */
  EVENT_RECORD_RESULT: unknown;
  /** Other medals are on show. */
  Update_MedalList: News;
  /** A unit of a textbook was practised, or a class of words. */
  CLOSER_BOOKWORD_RESPONSE_MSG: News;
  CLOSER_TYPEWORD_RESPONSE_MSG: News;
}

/** Every message with the value that it carries. A new message is written down here, and both ends are checked. */
export interface Messages extends ServerEvents, DataChanges, OtherNews {}
