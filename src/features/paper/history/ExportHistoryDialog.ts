/*
 * Lists the exported files with their states and lets the player send the finished ones. load()
 * asks the server, showFiles() draws the answer, and a timer starts load() again, so a file in
 * progress changes its state while the dialog is open.
 */
import { fitDialog } from '../../../app/fit';
import { wallClock } from '../../../engine/time/clock';
import type { ExportedList } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { ExportHistoryDialogUI } from './ExportHistoryDialogUI';
import { QrCodeDialog } from './QrCodeDialog';
import { sendFile } from './sendFile';

const REFRESH = 5000;
/**
 * Indexed by CardType; 1 to 4 are the `type` numbers of the sheets in ExportPreviewDialog.
 */
const KINDS = ['', '(单词卡片)', '(自测表)', '(抄写表)', '(复习表)'];
const STATES = [
  { text: '生成中', color: '#ff0000' },
  { text: '已生成', color: '#418602' },
];
const FAILED = { text: '生成失败', color: '#ff0000' };
const READY = 1;

/** The word lists that the player has put on paper last. */
export class ExportHistoryDialog extends ExportHistoryDialogUI {
  constructor() {
    super();
    this.name = 'ExportHistoryDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.load();
  }

  /**
   * The next request is timed only after this one is answered, so they don't overlap. Without an
   * answer the old rows stay.
   */
  private async load() {
    const answer = await PbServiceManager.mywordService.WordCardHistory(this);
    if (answer) this.showFiles(answer.Data ?? []);
    wallClock.after(REFRESH, this.load, this);
  }

  private showFiles(files: readonly ExportedList[]) {
    this.emptyBox.visible = !files.length;
    // Set anew with each answer, so that the index points into the files now shown.
    this.historyList.onCellTap = (index, part) => {
      if (part === 'sendBtn') this.send(files[index]);
    };
    this.historyList.show(files, (cell, { CreateTime, CardName, CardType, Status }) => {
      // Status 0 and 1 have their own entries; any other number counts as failed.
      const { text, color } = STATES[Status] ?? FAILED;
      cell.timeTxt.text = CreateTime;
      cell.nameTxt.text = `${CardName}${KINDS[CardType] ?? ''}`;
      cell.statusTxt.text = text;
      cell.statusTxt.color = color;
      cell.sendBtn.visible = Status === READY;
    });
  }

  private send({ FileUrl, CardName, QRCode }: ExportedList) {
    sendFile(FileUrl, `${CardName}`, () => new QrCodeDialog(QRCode, '我的词表', '请扫描二维码下载').popup());
  }
}
