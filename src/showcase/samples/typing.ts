/*
 * Opens two typing screens by name with fixed arguments, and two dialogs straight from their
 * classes; the callback of the mode dialog does nothing.
 */
import { openScreen } from '../../app/openScreen';
import { ModeSelectDialog } from '../../features/typing/entrance/ModeSelectDialog';
import { FingerReportDialog } from '../../features/typing/report/FingerReportDialog';
import type { Sample } from './index';

export const samples: Record<string, Sample> = {
  FingerPracticeView: () => openScreen('FingerPracticeView', 1, 0),
  FingerTrainView: () => openScreen('FingerTrainView', 4),
  typingParts: () => new ModeSelectDialog({ 1: 100, 2: 75 }, () => {}).popup(),
  typingReport: () => new FingerReportDialog(1).popup(),
};
