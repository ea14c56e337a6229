import type { PropModule } from '../core/records/prop';
import type { WeekBox } from '../core/serverRecords';
import type { ServerEvents } from './protocol';
import type { Friend } from './protocol/friends';

/** Nothing comes with it: what has changed stands in the game's data. */
type News = undefined;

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
  GAME_RESULT_NOTIFY_MSG: object | undefined;
  /** The furthest level: island and level joined by a comma. */
  GAME_REPORT_RESPONSE_MSG: string | undefined;
  GAME_UPDATE_BIGLEVEL_MSG: News;
  FINGER_RESULT_NOTIFY_MSG: News;
}

/** What one screen does and others care about. */
interface ScreenNews {
  /** The connection is gone; the next one is on its way. */
  SOCKET_CLOSE_MSG: News;
  /** The phone has changed its network. */
  NET_CHANGE: News;
  /** A key of the phone's own keyboard. */
  ios_keyinput: string;
  /** The phone's speech engine has judged a recording. */
  GET_RES_SUCC: News;
  EVENT_RECORD_RESULT: unknown;

  /** Which step of the newbie guide is due has changed. */
  showTutorial: News;
  showStudyTip: News;
  /** The account can still be reset. */
  showResetDialog: News;
  openMonthGift: News;
  update_onlineRec: News;

  /** The player looks different now. */
  Dress_Change: News;
  Wings_Change: News;
  /** The player's house has another picture. */
  House_Change: News;
  Update_Risk: News;
  /** Other medals are on show. */
  Update_MedalList: News;
  /** The id of the magic pet. */
  Mochong_Change: number;
  /** The egg has cracked, or the pet has hatched. */
  updateEgg: News;
  /** The celebration of a new level is there, and waits for the end of a battle. */
  levelUpWaits: News;
  /** The player has seen how the egg cracked or hatched. */
  eggShown: News;
  /** Shows the home of this account. */
  changeHouse: number;
  ShowMineGuide: News;
  /** What this friend has sent is being read. */
  hideNoRead: Friend;

  /** The device belongs to this new account now. */
  QUICKREGISTER_SUCCESS: { account: string; password: string };
  /** The answer to the registration logs in. */
  QUICKREGISTER_LOGIN: string;
  BindPhoneSuccess: News;

  /** How the player reviews was chosen anew. */
  reviewModeSelect: News;
  /** A level of the deep sea was spelled to its end, where the player has come to. */
  updateSeven: News;
  /** A book was chosen to be learnt at once: the way there leads over the study entry. */
  backToEntry: News;
  /** A unit of a textbook was practised, or a class of words. */
  CLOSER_BOOKWORD_RESPONSE_MSG: News;
  CLOSER_TYPEWORD_RESPONSE_MSG: News;
}

/** Every message with what it carries. Who adds one writes it down here, and both ends are checked. */
export interface Messages extends ServerEvents, DataChanges, ScreenNews {}
