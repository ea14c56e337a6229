/*
 * Ties the name of each screen to a function that loads its class. The imports are dynamic, so the
 * module of a screen is fetched when `load` is first called, and later calls get the same module.
 */
import type { Screens } from '../../app/openScreen';

/**
 * Other code opens screens by these keys as strings, `ResetPassDialg` among them, so a key can't
 * be respelled here alone.
 */
export const screens = {
  LoginView: { load: async () => (await import('./LoginView')).LoginView },
  QuickRegisterDialog: {
    load: async () => (await import('./QuickRegisterDialog')).QuickRegisterDialog,
  },
  BindPhoneDialog: { load: async () => (await import('./account/BindPhoneDialog')).BindPhoneDialog },
  ChangeNameDialog: { load: async () => (await import('./account/ChangeNameDialog')).ChangeNameDialog },
  ResetPassDialg: { load: async () => (await import('./account/ResetPassDialg')).ResetPassDialg },
  NewSettingDialog: {
    set: 'setting',
    // Its three tabs are static imports of the dialog and come along with it.
    load: async () => (await import('./settings/NewSettingDialog')).NewSettingDialog,
  },
  ResetAccountDialog: {
    load: async () => (await import('./account/ResetAccountDialog')).ResetAccountDialog,
  },
  LogoffDialog: { load: async () => (await import('./account/LogoffDialog')).LogoffDialog },
  WishDialog: { load: async () => (await import('./account/WishDialog')).WishDialog },
  FeedBackDialog: { load: async () => (await import('./account/FeedBackDialog')).FeedBackDialog },
  ReportCodeDialog: { load: async () => (await import('./account/ReportCodeDialog')).ReportCodeDialog },
  ParentQcode: { load: async () => (await import('./account/ParentQcode')).ParentQcode },
} satisfies Screens;
