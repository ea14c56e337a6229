/*
 * Opens the study dialog on a given tab and at a given step of the newbie guide. One helper sets
 * the shared guide state and the stored tip marks before opening; the book sample then sends an
 * answer of its own.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import { assign } from '../../engine/assign';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';

function open(tab: number, guideStep = 2026) {
  assign(GameData, { guideStep, startPoint: 'wordwar' });
  // The default step 2026 marks both tips as seen. Steps 1 and 19 are not above 20, so they leave
  // the marks as they are.
  if (guideStep > 20) for (const seen of ['showEntryGuide', 'showJcTip'] as const) storage.setItem(seen, '1');
  return openScreen('StudyEntryDialog', tab);
}

const BOOK = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '三年级上', Study: 26, Total: 64 };

export const samples = {
  study: () => open(0),
  async studyFirstTime() {
    const entry = await open(0);
    entry?.helpBtn.emit('click');
  },
  async studyTip() {
    // Not awaited yet: open has already stored the mark when it returns, and the removal must come
    // after that but before waiting for the dialog.
    const opened = open(0);
    storage.removeItem('showJcTip');
    await opened;
  },
  studyNoBook: () => open(1),
  async studyBook() {
    await open(1);
    // The answer to the last question comes last: by then the server has said that it knows of no book.
    await PbServiceManager.mywordService.TodayProgress(samples);
    MessageManager.sendMessage('Classification_GetCurrentLearn', BOOK);
  },
  studyCourses: () => open(2),
  studyGuide: () => open(0, 1),
  studyGuideEnd: () => open(0, 19),
};
