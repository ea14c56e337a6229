/*
 * Maps sample names to functions that each open one account dialog. Some first set GameData to the
 * state they want to show, and that change stays after the dialog is closed.
 */
import { GameData } from '../../core/GameData';
import { FeedBackDialog } from '../../features/login/account/FeedBackDialog';
import { LogoffDialog } from '../../features/login/account/LogoffDialog';
import { ParentQcode } from '../../features/login/account/ParentQcode';
import { ReportCodeDialog } from '../../features/login/account/ReportCodeDialog';
import { ResetAccountDialog } from '../../features/login/account/ResetAccountDialog';
import { WishDialog } from '../../features/login/account/WishDialog';
import { serverCode } from '../serverCode';

export const samples = {
  /** Right after the newbie guide, so with an egg. */
  resetAccount() {
    // Set before the dialog is built, so that its constructor already meets this state.
    GameData.eggState = 0;
    new ResetAccountDialog().popup();
  },
  logoff: () => new LogoffDialog().popup(),
  /** Of an account that was opened by phone. */
  logoffByPhone() {
    // Account name and phone number are made the same, again before the dialog exists.
    GameData.userInfoModule.accountName = GameData.Mobile = '13800138000';
    new LogoffDialog().popup();
  },
  wish: () => new WishDialog(1).popup(),
  wishService: () => new WishDialog(2).popup(),
  wishComplaint: () => new WishDialog(3).popup(),
  feedback: () => new FeedBackDialog().popup(),
  // The code is fetched first, since the dialog takes it in its constructor.
  ReportCodeDialog: async () => new ReportCodeDialog(await serverCode()).popup(),
  parentCode: () => new ParentQcode().popup(),
};
