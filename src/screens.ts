import { GameData } from './core/GameData';
import type { Screens } from './util/openScreen';

/**
 * Every screen that others open, by the name of its class. Screens never import each other: who opens one that isn't
 * built yet (it has no `load`) needs no change when it arrives.
 */
export const SCREENS = {
  // Login and account
  LoginView: { load: async () => (await import('./login/LoginView')).LoginView },
  QuickRegisterDialog: {
    load: async () => (await import('./login/QuickRegisterDialog')).QuickRegisterDialog,
  },
  BindPhoneDialog: { load: async () => (await import('./login/account/BindPhoneDialog')).BindPhoneDialog },
  ChangeNameDialog: { load: async () => (await import('./login/account/ChangeNameDialog')).ChangeNameDialog },
  ResetPassDialg: { load: async () => (await import('./login/account/ResetPassDialg')).ResetPassDialg },
  NewSettingDialog: {
    set: 'setting',
    load: async () => (await import('./login/settings/NewSettingDialog')).NewSettingDialog,
  },
  ResetAccountDialog: {
    load: async () => (await import('./login/account/ResetAccountDialog')).ResetAccountDialog,
  },
  LogoffDialog: { load: async () => (await import('./login/account/LogoffDialog')).LogoffDialog },
  WishDialog: { load: async () => (await import('./login/account/WishDialog')).WishDialog },
  FeedBackDialog: { load: async () => (await import('./login/account/FeedBackDialog')).FeedBackDialog },
  ReportCodeDialog: { load: async () => (await import('./login/account/ReportCodeDialog')).ReportCodeDialog },
  ParentQcode: { load: async () => (await import('./login/account/ParentQcode')).ParentQcode },
  EyeDefendDialog: {
    set: 'eyedefend',
    quiet: true,
    load: async () => (await import('./util/EyeDefendDialog')).EyeDefendDialog,
  },
  AboutUsDialog: { set: 'aboutUs', load: async () => (await import('./util/AboutUsDialog')).AboutUsDialog },

  // Home
  NewMainScene: {
    set: 'home',
    leadsTo: ['StudyEntryDialog', 'RewardDialog'],
    load: async () => (await import('./hub/NewMainScene')).NewMainScene,
  },
  StudyEntryDialog: {
    set: 'studyEntry',
    leadsTo: ['WorldIsland'],
    load: async () => (await import('./hub/study/StudyEntryDialog')).StudyEntryDialog,
  },

  // Adventure
  WorldMap: {
    set: 'worldmap',
    leadsTo: ['WorldIsland'],
    load: async () => (await import('./adventure/WorldMap')).WorldMap,
  },
  WorldIsland: {
    set: (island: number | string = GameData.setBigID ?? 1) => `island${island}`,
    leadsTo: ['WordStudyModeDialog', 'ListenAndPick'],
    load: async () => (await import('./adventure/island/WorldIsland')).WorldIsland,
  },
  SevenIsland: {},
  IslandConfirmDialog: {
    load: async () => (await import('./adventure/IslandConfirmDialog')).IslandConfirmDialog,
  },
  AddLiveDialog: { load: async () => (await import('./adventure/AddLiveDialog')).AddLiveDialog },

  // Word modes
  WordStudyModeDialog: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog'],
    load: async () => (await import('./wordModes/study/WordStudyModeDialog')).WordStudyModeDialog,
  },
  ReviewWordView: {
    set: 'wordMode',
    load: async () => (await import('./wordModes/quiz/ReviewWordView')).ReviewWordView,
  },
  ListenAndPick: {
    set: 'wordMode',
    leadsTo: ['MywordResult'],
    load: async () => (await import('./wordModes/meaning/ListenAndPick')).ListenAndPick,
  },
  CopyModeView: {
    set: 'wordMode',
    load: async () => (await import('./wordModes/copy/CopyModeView')).CopyModeView,
  },
  NewComposeWordView: {
    set: 'wordMode',
    load: async () => (await import('./wordModes/compose/NewComposeWordView')).NewComposeWordView,
  },
  SpellWordView: { set: 'wordMode' },
  WordPronunceGameDemo: { set: 'wordMode' },
  MywordResult: {
    set: 'newResult',
    load: async () => (await import('./wordModes/results/MywordResult')).MywordResult,
  },
  NewResultDialog: {
    set: 'newResult',
    load: async () => (await import('./wordModes/results/NewResultDialog')).NewResultDialog,
  },

  // Word books, dictionary, review
  SelectBookDialog: { set: 'myword' },
  BookDetailDialog: { set: 'myword' },
  SearchDialog: { set: 'myword', quiet: true },
  WordDetailsDialog: {
    set: 'wordDetail',
    load: async () => (await import('./wordDetail/WordDetailsDialog')).WordDetailsDialog,
  },
  ReviewMain: { set: 'review' },
  ReviewPreviewView: { set: 'review' },
  CollectBook: {},
  ExportPreviewDialog: { set: 'wordExport' },
  PreEnterWordTestView: { set: 'entrance', hidesHub: true },
  StudyRecordView: { set: 'studyRecord' },

  // Courses
  PhoncisView: { set: 'phonics', hidesHub: true },
  SymbolsCourseView: { set: 'newspell' },
  GameMenuView: { set: 'gamemenu' },
  GrammarTrainMainView: { set: 'grammarTrain', hidesHub: true },
  FingerEnterView: { set: 'fingerTrainLevel', hidesHub: true },

  // Playing with others
  CardWarHomeView: { set: 'cardwar', hidesHub: true },
  CardBookView: { set: 'cardwar' },
  WordBossDialog: { set: 'worldBoss' },
  FriendsDialog: { set: 'friend' },

  // House, bag, shop
  MyHouseView: { hidesHub: true },
  HouseFunctionShow: { set: 'house' },
  BagDialog: { set: 'bag' },
  ShopDialog: { set: 'shop' },

  // Role, pets, story
  NewStoryView: { set: 'story', load: async () => (await import('./role/NewStoryView')).NewStoryView },
  RoleView: { set: 'role', load: async () => (await import('./role/RoleView')).RoleView },
  ChangeHeadBoxDialog: {},
  MyTableDialog: {},
  RiskLevelDialog: {},
  BossCageDialog: {},
  LevelUpDialog: { set: 'levelup' },
  PetInfoDialog: { set: 'petinfo' },

  // Tasks and gifts
  RewardDialog: { set: 'reward', load: async () => (await import('./util/RewardDialog')).RewardDialog },
  TaskDialog: { set: 'task' },
  OnlineRewardDialog: { load: async () => (await import('./tasks/OnlineRewardDialog')).OnlineRewardDialog },
  RankingDialog: { set: 'rank' },
  GameRank: { set: 'rank' },
  NewbieGiftDialog: { set: 'newbieGift' },
  MonthGiftDialog: { set: 'newbieGift' },
  ShareGiftDialog: { set: 'shareGift' },
  InviteeRewardDialog: { set: 'shareGift' },
} satisfies Screens;

export type ScreenName = keyof typeof SCREENS;
