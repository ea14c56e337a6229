import type { Friend } from './protocol/friends';

/** A notice without a value. */
type News = undefined;

/**
 * Every notice of `TestDis` with the value that it carries. A new notice is written down here, and both ends are
 * checked.
 */
export interface Notices {
  /** The phone has changed its network. */
  NET_CHANGE: News;
  /** A key of the phone's own keyboard. */
  ios_keyinput: string;
  /** The phone's speech engine has judged a recording. */
  GET_RES_SUCC: News;

  /** Another step of the newbie guide is due. */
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
  /** The hub opens the menu of the player's mine, or of their tree. */
  ShowMineGuide: News;
  ShowTreeMenu: News;
  /** The messages of this friend are being read. */
  hideNoRead: Friend;

  /** A new account is open. `isMadeUp`: the game thought of the password. */
  QUICKREGISTER_SUCCESS: { account: string; password: string; isMadeUp: boolean; token?: string };
  /** The answer to the registration logs in. */
  QUICKREGISTER_LOGIN: string;
  BindPhoneSuccess: News;

  /** The player has chosen another way to review. */
  reviewModeSelect: News;
  /** A level of the deep sea was spelled to its end, where the player has come to. */
  updateSeven: News;
  /** A book was chosen to be learnt at once: the way there leads over the study entry. */
  backToEntry: News;
}
