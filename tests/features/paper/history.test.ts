/*
 * Opens the export history against a scripted server line and checks its rows, the way a finished
 * file is handed over, and the repeated asking. A file still being made keeps the dialog asking,
 * and closing it has to stop that.
 */
import { afterAll, expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { ExportHistoryDialog } from '../../../src/features/paper/history/ExportHistoryDialog';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { insideApp, insideBrowser } from '../../support/phoneApp';
import { tap } from '../../support/player';

const line = openLine();
GameConfig.init();
useFiles({});
afterAll(insideBrowser);

const file = (Id: number, Status: number, CardType: number) => ({
  Id,
  Status,
  CardType,
  CardName: '收藏本',
  CreateTime: '2026-03-05 10:00',
  FileUrl: `https://a/${Id}.pdf`,
  QRCode: 'AA',
});
const told = async (...Data: object[]) => {
  line.answer({ Data });
  await step();
};

it('follows the files while they are made, and shows the code where the app is too old to send one', async () => {
  insideApp('ios');
  Object.assign(GameData, { environment: 'ios', appVersion: '1.16' });
  const dialog = new ExportHistoryDialog();
  dialog.popup();
  const rows = () =>
    dialog.historyList.shownCells.map(({ nameTxt, statusTxt, sendBtn }) => [
      ...[nameTxt.text, statusTxt.text, sendBtn.visible],
    ]);
  // Status 0 reads as being made, 2 as failed and 1, further down, as done. The send button is
  // visible for status 1 but not for the other two.
  await told(file(1, 0, 1), file(2, 2, 4));
  expect(rows()).toEqual([
    ['收藏本(单词卡片)', '生成中', false],
    ['收藏本(复习表)', '生成失败', false],
  ]);
  await step(5000);
  await told(file(1, 1, 1));
  expect(rows()).toEqual([['收藏本(单词卡片)', '已生成', true]]);
  tap(dialog.historyList.shownCells[0].sendBtn);
  expect(screens.find('QrCodeDialog')).toMatchObject({ qcodeImg: { skin: 'data:image/png;base64,AA' } });
  dialog.close();
  await step(6000);
  // 6000 is longer than the 5000 after which the second request was answered, so a count of 2
  // shows that closing ended the asking.
  expect(line.sent().length).toBe(2);
});
