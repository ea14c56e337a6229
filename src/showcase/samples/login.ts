/*
 * Shows the login in its many states, and the dialogs for registering, binding a phone, renaming
 * and resetting a password. Known players are written into storage before the view is made, so
 * that it finds them there. The samples then drive the view as a player would, by setting texts
 * and emitting clicks.
 */
import { GameData } from '../../core/GameData';
import { KeyConfig } from '../../core/KeyConfig';
import { storage } from '../../core/storage';
import { screens } from '../../engine/stack';
import { BindPhoneDialog } from '../../features/login/account/BindPhoneDialog';
import { ChangeNameDialog } from '../../features/login/account/ChangeNameDialog';
import { ResetPassDialg } from '../../features/login/account/ResetPassDialg';
import { LoginView } from '../../features/login/LoginView';
import { QuickRegisterDialog } from '../../features/login/QuickRegisterDialog';
import { forgetToken } from '../../service/knownPlayers';
import { PbServiceManager } from '../../service/PbServiceManager';
import { storeProfile } from '../../service/playerRecords';

function login() {
  const view = new LoginView();
  view.show();
  return view;
}

/** As on a tablet that so many children share. */
function keepPlayers(count: number) {
  // Six names are given; beyond them the index makes one, so index 6 becomes 小勇士13.
  const names = ['小勇士4', '会飞的小鱼', '小勇士12', '爱读书的大熊猫', '小明', '小勇士5'];
  // The first record becomes the last player and the others the earlier ones. The count must be at
  // least 1, since the fields of the last player are read below.
  const [last, ...before] = Array.from({ length: count }, (_, i) => {
    const nickName = names[i] ?? `小勇士${i + 7}`;
    // The token is the index as text, and the faces run 101, 102, 103 and round again.
    return { type: '1', name: `ab${i}`, token: `${i}`, nickName, face: `${101 + (i % 3)}` };
  });
  const known = { loginType: '1', userName: last.name, LoginToken: last.token, nickName: last.nickName };
  // The earlier players are stored as one JSON string. With a count of 1 that is an empty list,
  // which replaces what another sample has kept.
  const kept = { ...known, headImg: last.face, playersBefore: JSON.stringify(before) };
  for (const [key, text] of Object.entries(kept)) storage.setItem(key as keyof typeof kept, text);
}

function shared(count: number) {
  keepPlayers(count);
  login();
}

/** One tap doesn't let the first of them in any more. */
function renewedPassword(count: number) {
  keepPlayers(count);
  // '0' is the token of index 0, the player just kept as the last one. Forgetting it must come
  // before the view is made and clicked.
  forgetToken('0');
  const view = login();
  view.comeBackBtn.emit('click');
}

/**
 * The login stays beneath the dialog, which is returned so that other samples can go on with it.
 */
function register() {
  login();
  const dialog = new QuickRegisterDialog();
  dialog.popup();
  return dialog;
}

export const samples = {
  login,
  loginAccount() {
    const view = login();
    view.hadAccount.emit('click');
    view.agreeBox.emit('click');
  },
  loginKnown: () => shared(1),
  loginShared: () => shared(3),
  loginSharedBySix: () => shared(6),
  /** Further rows are below. */
  loginSharedByClass: () => shared(14),
  loginLoggedOut() {
    keepPlayers(1);
    // Removed after keepPlayers, which writes the token. Name, nickname and face stay in storage.
    storage.removeItem(KeyConfig.LOGIN_TOKEN);
    login();
  },
  loginPassword: () => renewedPassword(3),
  /** The notice has been read. */
  loginPasswordAlone() {
    renewedPassword(1);
    screens.find('AlertDialog')?.close();
  },
  /** A player who overlooks the agreement sees the hint in red. */
  loginHint: () => login().nextBtn.emit('click'),
  /** As debug builds show it. */
  loginDebug() {
    // The flag is on only while the view is made and shown; whatever reads it later finds it off
    // again.
    GameData.IS_DEBUG = true;
    login();
    GameData.IS_DEBUG = false;
  },
  loginCode() {
    const view = login();
    // The agreement is ticked first, or the click on the next button would end at the red hint, as
    // in loginHint.
    view.agreeBox.emit('click');
    view.phoneTxt.text = '13800138000';
    view.nextBtn.emit('click');
  },
  register,
  registerFault() {
    const dialog = register();
    dialog.accountTxt.text = '12345';
    // Emitted by hand, as if the player had just left the field.
    dialog.accountTxt.emit('blur');
  },
  registered: () => register().registerBtn.emit('click'),
  bindPhone: () => new BindPhoneDialog().popup(),
  /** The profile is there as soon as the player is home. */
  ChangeNameDialog() {
    const open = () => new ChangeNameDialog().popup();
    // With a profile in GameData the dialog opens at once. Otherwise it opens after the answer,
    // even when that holds no profile.
    if (GameData.accountInfoModule) return open();
    const { accountService } = PbServiceManager;
    accountService.accountInfo(accountService).then((profile) => {
      if (profile) storeProfile(profile);
      open();
    });
  },
  resetPassword() {
    const dialog = new ResetPassDialg();
    dialog.popup();
    dialog.passwordTxt.text = 'ab';
    dialog.sureBtn.emit('click');
  },
};
