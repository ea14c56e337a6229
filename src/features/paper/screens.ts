/*
 * Ties two dialog names to their `set` and a loader, whose dynamic import runs only when it is
 * called.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  ExportPreviewDialog: {
    set: 'wordExport',
    load: async () => (await import('./preview/ExportPreviewDialog')).ExportPreviewDialog,
  },
  ExportHistoryDialog: {
    set: 'wordExport',
    load: async () => (await import('./history/ExportHistoryDialog')).ExportHistoryDialog,
  },
} satisfies Screens;
