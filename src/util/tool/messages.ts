import type { Screen } from '../../engine/screen';
import { AlertDialog } from '../AlertDialog';
import { ConfirmDialog } from '../ConfirmDialog';
import { TipDialog } from '../TipDialog';

type Action = (() => void) | null;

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
    text: string,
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
    new ConfirmDialog(text, okCallback, target, cancelCallback, ...labels, ...looks).popup();
  },

  /** Two seconds of a short text. */
  tip(text: string, _style?: number) {
    toast ??= new TipDialog();
    toast.setTip(text);
    toast.show();
  },
};
