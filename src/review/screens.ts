/*
 * Lists the review screens with loaders that import each module on demand; `satisfies` checks the
 * entries and keeps their exact names.
 */
import type { Screens } from '../app/openScreen';

export const screens = {
  ReviewPreviewView: {
    set: 'review',
    load: async () => (await import('./preview/ReviewPreviewView')).ReviewPreviewView,
  },
  ReviewRuleView: {
    set: 'review',
    load: async () => (await import('./preview/ReviewRuleView')).ReviewRuleView,
  },
  CollectBook: { set: 'review', load: async () => (await import('./lists/CollectBook')).CollectBook },
} satisfies Screens;
