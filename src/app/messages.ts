import { buildSettings } from '../core/buildSettings';
import type { Asked } from '../core/tables/questions';
import type { Screen } from '../engine/screen';
import { AlertDialog } from './dialogs/AlertDialog';
import { ConfirmDialog } from './dialogs/ConfirmDialog';
import { FunctionShowDialog } from './dialogs/FunctionShowDialog';
import { TipDialog } from './dialogs/TipDialog';
import { WebDialog } from './dialogs/WebDialog';

type Action = (() => void) | null;
type Answer = [label: string, action?: () => void];

let toast: TipDialog | undefined;

/** How every screen reports, asks and explains. */
export const messages = {
  /** What `alert` opened last. */
  alertDialog: undefined as AlertDialog | undefined,
  /** The guide dialog on show, kept here by the screen that opened it. */
  guideDialog: null as Screen | null,

  /** A message with an OK button. An alert that is still open is answered first, as if its button were pressed. */
  alert(text: string, callback?: Action, target?: object | null, autoClose = true) {
    messages.alertDialog?.close();
    messages.alertDialog = new AlertDialog(text, callback, target, autoClose);
    messages.alertDialog.popup();
  },

  /** A question. The first label is that of the cancel button. */
  confirm(
    asked: Asked,
    okCallback?: Action,
    target?: object | null,
    cancelCallback?: Action,
    cancelLabel?: string | null,
    okLabel?: string | null,
    showFinger = false,
    autoClose = true,
    showClose = false,
  ) {
    const labels = [cancelLabel, okLabel] as const;
    const looks = [showFinger, autoClose, showClose] as const;
    new ConfirmDialog(asked, okCallback, target, cancelCallback, ...labels, ...looks).popup();
  },

  /** A question whose yes gives something up, so that this is the left answer. Both say what they do. */
  confirmLoss(asked: Exclude<Asked, string>, lose: Answer, keep: Answer) {
    const question = new ConfirmDialog(asked, keep[1], null, lose[1], lose[0], keep[0]);
    question.popup();
    return question;
  },

  /** Two seconds of a short text. */
  tip(text: string, _style?: number) {
    toast ??= new TipDialog();
    toast.setTip(text);
    toast.show();
  },

  /** Help, one line for each of its topics. */
  state(list: readonly { typename: string; explain: string }[], closed?: Action) {
    const help = new FunctionShowDialog(
      list.map(({ typename, explain }) => `${typename}:${explain}\n`).join(''),
    );
    if (closed) help.closeHandler = closed;
    help.popup();
  },

  showPrivacyPage: () => showLegalPage('隐私政策', '隐私政策'),
  showAgreement: () => showLegalPage('用户协议', '用户服务协议'),

  /** Ends the guide without the step that would follow it. */
  closeGuide() {
    const guide = messages.guideDialog;
    messages.guideDialog = null;
    if (guide) guide.closeHandler = null;
    guide?.close();
  },

  /** The bag and the profile ask for this only where the server sells props, which none does yet. */
  seatAffirm(_propId: string | number, ..._more: unknown[]) {
    messages.confirm('道具兑换未开放');
  },
};

const showLegalPage = (title: string, page: string) =>
  new WebDialog(title, `${buildSettings.webSite}/${encodeURIComponent(page)}.htm`).popup();
