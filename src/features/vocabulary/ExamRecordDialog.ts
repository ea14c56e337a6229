/*
 * Shows the tests a player has taken, one cell of a list for each record. The caller hands over
 * records it already has, and the callback writes each into the labels named by the layout.
 */
import { fitDialog } from '../../app/fit';
import type { TestRecord } from '../../net/protocol/vocabulary';
import { ExamRecordDialogUI } from './ExamRecordDialogUI';

/**
 * Level 3 has no entry: it and any other number read 困难.
 */
const LEVELS: Record<number, string | undefined> = { 1: '简单', 2: '中等' };

/** The vocabulary tests that the player has taken. */
export class ExamRecordDialog extends ExamRecordDialogUI {
  constructor(records: readonly TestRecord[]) {
    super();
    this.name = 'ExamRecordDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.recordList.show(records, (cell, record) => {
      cell.timeTxt.text = `测试时间：${record.CreateTime}`;
      cell.diffTxt.text = `测试难度：${LEVELS[record.Difficulty] ?? '困难'}`;
      cell.totalWordTxt.text = `测试单词数：${record.TotalNum}`;
      cell.rightTxt.text = `正确数：${record.RightNum}`;
      cell.wrongTxt.text = `错误数：${record.errnum}`;
      cell.estimateTxt.text = `${record.EstimateNum}`;
    });
  }
}
