/*
 * Opens the vocabulary test from its entrance to its results. The test itself needs a list of
 * questions from the service, while results and records are made up here and shown directly.
 */
import { openScreen } from '../../app/openScreen';
import { clock } from '../../engine/time/clock';
import { ExamRecordDialog } from '../../features/vocabulary/ExamRecordDialog';
import { PbServiceManager } from '../../service/PbServiceManager';

async function test() {
  const { entranceExamService } = PbServiceManager;
  const list = await entranceExamService.vocabularySubs(samples, { Difficulty: 1 });
  // Without a list no screen opens, and callers get the empty value, which is why they check it.
  return list && openScreen('VocabularyTestView', list, 1);
}

/**
 * The wrong answers are derived, so that both counts add up to 40: record(1, 39, 560) has one.
 */
const record = (Difficulty: number, RightNum: number, EstimateNum: number) => ({
  CreateTime: '2026-03-05 17:20:36',
  Difficulty,
  TotalNum: 40,
  RightNum,
  errnum: 40 - RightNum,
  EstimateNum,
});

export const samples = {
  PreEnterWordTestView: () => openScreen('PreEnterWordTestView'),
  vocabularyLevel: async () => (await openScreen('PreEnterWordTestView'))?.levelCb3.emit('click'),
  VocabularyTestView: test,
  async vocabularyAnswered() {
    const screen = await test();
    // Taps the second option, index 1, after the screen has had 300 ms to fill its list.
    if (screen) clock.after(300, () => screen.optionList.onCellTap?.(1, ''), screen);
  },
  VocabularyTestResult: () => openScreen('VocabularyTestResult', { EstimateNum: 620 }),
  vocabularyMuch: () => openScreen('VocabularyTestResult', { EstimateNum: 1200 }),
  vocabularyNone: () => openScreen('VocabularyTestResult', { EstimateNum: 0 }),
  // The levels come as 3, 1, 2 on purpose of showing records that are not in order of difficulty.
  ExamRecordDialog: () =>
    new ExamRecordDialog([record(3, 22, 1850), record(1, 39, 560), record(2, 30, 980)]).popup(),
};
