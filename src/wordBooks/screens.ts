import type { Screens } from '../app/openScreen';

/** Those without `load` aren't built yet. */
export const screens = {
  SelectBookDialog: { set: 'myword' },
  BookDetailDialog: { set: 'myword' },
  SearchDialog: { set: 'myword', quiet: true },
} satisfies Screens;
