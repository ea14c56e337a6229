/*
 * Shows the preview of word sheets for export, the history of exports and the QR code. One helper
 * opens the preview and clicks its buttons one at a time on a timer; another taps cells on the
 * first card instead. The previews share the same 24 words, split from lines of word and meaning.
 */
import { openScreen } from '../../app/openScreen';
import { clock } from '../../engine/time/clock';
import type { WordCardView } from '../../features/paper/cards/WordCardView';
import { QrCodeDialog } from '../../features/paper/history/QrCodeDialog';
import { serverCode } from '../serverCode';

const WORDS = [
  ...['cat 猫', 'rainbow 彩虹', 'grandmother 奶奶；外婆', 'umbrella 雨伞', 'run 跑', 'apple 苹果'],
  ...[
    'responsibility 责任',
    'water 水',
    'happy 快乐的',
    'school 学校',
    'friend 朋友',
    'congratulations 恭喜',
  ],
  ...['bread 面包', 'green 绿色的', 'elephant 大象', 'teacher 老师', 'window 窗户', 'flower 花'],
  ...['sing 唱歌', 'jump 跳', 'orange 橙子；橙色的', 'river 河', 'winter 冬天', 'kitchen 厨房'],
].map((line) => {
  // The line is cut at its space, so neither part may hold one: 'cat 猫' gives cat and 猫.
  const [Word, Cn] = line.split(' ');
  return { Word, Cn };
});

const preview = () =>
  openScreen('ExportPreviewDialog', WORDS, '魔法森林 2-1', { BigId: 1, SmallId: 2, MicroId: 1 });

/** The sheets are there once all cards are; then they are turned, one by one. */
async function turned(...sides: ('meanTestBox' | 'wordCopyBox' | 'wordReviewBox' | 'exportBtn')[]) {
  const dialog = await preview();
  if (!dialog) return;
  const next = () => {
    // A side is taken from the list only when the review box has children; until then nothing is
    // clicked and nothing used up. pointBox is never reached, as next runs only while a side is
    // left.
    if (dialog.wordReviewBox.children.length)
      dialog[sides.shift() ?? 'pointBox'].emit('click', undefined as never);
    // Looks again after 600 ms while sides are left. With two sides the second click falls 600 ms
    // after the first, and no timer follows it.
    if (sides.length) clock.after(600, next, dialog);
  };
  next();
}

async function withAllKinds() {
  // Without a dialog or a first card the taps below do nothing.
  const cards = (await preview())?.wordCardBox.childAt(0) as WordCardView | undefined;
  for (const i of [3, 4, 5, 6, 7]) cards?.btnBox.onCellTap?.(i, '');
}

export const samples = {
  ExportPreviewDialog: preview,
  exportAllKinds: withAllKinds,
  exportMeanTest: () => turned('meanTestBox'),
  exportCopyTest: () => turned('wordCopyBox'),
  exportReview: () => turned('wordCopyBox', 'wordReviewBox'),
  exporting: () => turned('exportBtn'),
  ExportHistoryDialog: () => openScreen('ExportHistoryDialog'),
  // The code is awaited first, because the dialog takes it ready-made.
  QrCodeDialog: async () => new QrCodeDialog(await serverCode(), '我的词表', '请扫描二维码下载').popup(),
};
