/*
 * Previews a word list on four kinds of sheet and orders the chosen kind as a PDF. The cards look
 * the words up first, then the other sheets are built from the same word objects and a Carousel
 * lets the player choose. export() orders the file and waits for it. The field `file` decides
 * between two states: unset, the player chooses a sheet; set, only the chosen sheet is shown, with
 * the means to send it.
 */
import { fitScreen } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import { release } from '../../../engine/owner';
import { FADE } from '../../../engine/screen';
import { stage } from '../../../engine/stage';
import { opensOnlyHere } from '../../../net/origin';
import type { ExportedList } from '../../../net/protocol/bookRecords';
import type { PrintedWord } from '../../../text/paper/cardKinds';
import { chooseEach } from '../../../text/paper/cardKinds';
import type { ExportTarget } from '../../../widgets/exportWords';
import type { ListedWord } from '../../../widgets/levelPanel/unit';
import { WordCardView } from '../cards/WordCardView';
import { codePicture } from '../history/QrCodeDialog';
import { sendFile } from '../history/sendFile';
import { CopyTestView, MeanTestView, ReviewCardView } from '../sheets/wordSheets';
import { Carousel } from './Carousel';
import { ExportPreviewDialogUI } from './ExportPreviewDialogUI';
import { awaitFile, orderFile } from './paperFile';

const READY = 1;
const DOT = { lit: 'img/wordExport/greenPoint.png', other: 'img/wordExport/pointBg.png' };

/** Shows the sheets on which a word list can be printed, and gets the chosen one as a file. */
export class ExportPreviewDialog extends ExportPreviewDialogUI {
  private readonly words: readonly PrintedWord[];
  private readonly cards: WordCardView;
  /** Sheets in the order of the ring. `type` is the server's number. */
  private readonly sheets = [
    { page: this.meanTestBox, dot: this.point1, type: 2 },
    { page: this.wordCardBox, dot: this.point2, type: 1 },
    { page: this.wordCopyBox, dot: this.point3, type: 3 },
    { page: this.wordReviewBox, dot: this.point4, type: 4 },
  ] as const;
  /**
   * Must follow `sheets`, as fields are set in order. Index 1 is also the Carousel's middle place,
   * so the cards are in front at first.
   */
  private chosen: (typeof this.sheets)[number] = this.sheets[1];
  /** Stands for the file on its way: its timers and answers end with it. */
  private readonly order = {};
  private file?: ExportedList;

  constructor(
    words: readonly ListedWord[],
    private readonly source: string,
    private readonly target: ExportTarget,
  ) {
    super();
    this.name = 'ExportPreviewDialog';
    this.popupEffect = this.closeEffect = FADE;
    // Copies, because WordCardView.fill() writes Phonic into the words and the caller's list
    // should stay as it was.
    this.words = words.map((word) => ({ ...word }));
    this.cards = this.wordCardBox.addChild(new WordCardView(this.words, source));
    this.addEvents();
    this.onResize();
    // Sets dots and buttons right away, while the sheets are still waiting for the look-ups.
    this.showChosen();
    this.drawSheets();
  }

  private addEvents() {
    stage.on('resize', this.onResize, this);
    this.closeBtn.on('click', this.goBack, this);
    this.historyBtn.on('click', this.openHistory, this);
    this.exportBtn.on('click', this.export, this);
    this.offlineBtn.on('click', this.leaveToServer, this);
    this.sentPdfBtn.on('click', this.send, this);
  }

  private onResize() {
    fitScreen(this);
    const { width, height } = this.bg;
    // The shade behind the waiting panel takes the size that fitScreen has just led to.
    assign(this.exportingBg, { width, height });
    // The buttons in the foot have negative y, so its origin goes to the lower edge of the stage,
    // converted to the dialog's own coordinates.
    this.footBox.y = this.fromStage(0, stage.height).y;
  }

  // ---- the sheets

  /** The other sheets show what the cards have found out. */
  private async drawSheets() {
    const { words, source } = this;
    // The other sheets are built after this, since fill() puts the Phonic they use into these very
    // words.
    await this.cards.fill();
    this.meanTestBox.addChild(new MeanTestView(words, source));
    this.wordCopyBox.addChild(new CopyTestView(words, source));
    this.wordReviewBox.addChild(new ReviewCardView(words, source));
    const pages = this.sheets.map(({ page }) => page);
    // The sheets stay put while an order is running or a file is shown, so the sheet in front
    // remains the one that was ordered.
    const canTurn = () => !this.file && !this.exportingBox.visible;
    const ring = new Carousel(this, pages, canTurn, () => {
      this.chosen = this.sheets.find(({ page }) => page === ring.chosen) ?? this.chosen;
      this.showChosen();
    });
  }

  private showChosen() {
    const { file, chosen } = this;
    for (const sheet of this.sheets) {
      const isChosen = sheet === chosen;
      sheet.page.visible = isChosen || !file;
      sheet.dot.skin = isChosen ? DOT.lit : DOT.other;
    }
    this.cards.btnBox.visible = chosen.page === this.wordCardBox && !file;
    this.pointBox.visible = this.exportBtn.visible = !file;
    this.sentPdfBtn.visible = !!file;
    // The code is left out when the file's address opens only on this device.
    this.qcodeBox.visible = !!file && !opensOnlyHere(file.FileUrl);
    this.qcodeImg.skin = file ? codePicture(file.QRCode) : '';
  }

  // ---- the file

  private async export() {
    const { order, target, words, chosen, cards } = this;
    // The waiting panel doubles as the mark of a running order, so a second tap does nothing.
    if (this.exportingBox.visible) return;
    this.exportingBox.visible = true;
    // Only the cards, type 1, have switches; for the other sheets every choice is sent as false.
    const choices = chosen.type === 1 ? cards.shown : chooseEach(() => false as const);
    const UseUS = GameData.useUS ? 1 : 0;
    const ordered = await orderFile(order, target, words, { CardType: chosen.type, UseUS, ...choices });
    const file =
      ordered &&
      (await awaitFile(order, ordered.Data, (seconds) => {
        this.yujiTxt.text = `(预计${seconds}秒后生成)`;
      }));
    this.exportingBox.visible = false;
    // Status 1 shows the file and any other number but 0 means failure. With 0, or no file at all,
    // an accepted order is still in progress. If the order itself got no answer, nothing is said
    // here.
    if (file?.Status === READY) this.showFile(file);
    else if (file?.Status) Tool.tip('导出PDF失败，请重试');
    else if (ordered) Tool.tip('记录还在生成中，可前往历史文件查看');
  }

  private showFile(file?: ExportedList) {
    this.file = file;
    this.showChosen();
    if (file) Tool.tip('词表PDF，生成成功！');
  }

  /** The player doesn't wait for the file. */
  private leaveToServer() {
    // Released before the panel is hidden, so that this wait is over when the player can export
    // again.
    release(this.order);
    this.exportingBox.visible = false;
    this.newIcon.visible = true;
    Tool.alert('文件离线生成后，可以在‘导出词表’界面右上角的‘历史文件’，查看并下载。');
  }

  private send() {
    if (this.file) sendFile(this.file.FileUrl, this.source, () => Tool.tip('请扫描二维码下载'));
  }

  private openHistory() {
    this.newIcon.visible = false;
    openScreen('ExportHistoryDialog');
  }

  /**
   * Goes back one step: from a finished file to the choice of sheets, and from there out of the
   * dialog.
   */
  private goBack() {
    if (this.file) this.showFile();
    else this.close();
  }

  /**
   * Ends the wait for a file along with the dialog.
   */
  override close() {
    release(this.order);
    super.close();
  }
}
