/*
 * Maps the names of this feature's screens to the set they belong to and to a loader that imports
 * the class on demand. A screen's code is therefore asked for when its load is called, not when
 * this table is read.
 */
import type { Screens } from '../../app/openScreen';

/**
 * satisfies checks the entries against Screens but keeps the exact names as keys.
 */
export const screens = {
  ReviewMain: {
    set: 'review',
    leadsTo: ['ReviewPreviewView'],
    load: async () => (await import('./plan/ReviewMain')).ReviewMain,
  },
  NDJRewardShow: {
    set: 'review',
    load: async () => (await import('./plan/NDJRewardShow')).NDJRewardShow,
  },
  ReviewPreviewView: {
    set: 'review',
    load: async () => (await import('./preview/ReviewPreviewView')).ReviewPreviewView,
  },
  ReviewRuleView: {
    set: 'review',
    load: async () => (await import('./preview/ReviewRuleView')).ReviewRuleView,
  },
  CollectBook: { set: 'review', load: async () => (await import('./lists/CollectBook')).CollectBook },
  StudyRecordView: {
    set: 'review',
    load: async () => (await import('./calendar/StudyRecordView')).StudyRecordView,
  },
  DayWordDialog: {
    set: 'review',
    load: async () => (await import('./calendar/DayWordDialog')).DayWordDialog,
  },
  ReviewBook: { set: 'review', load: async () => (await import('./calendar/ReviewBook')).ReviewBook },
} satisfies Screens;
