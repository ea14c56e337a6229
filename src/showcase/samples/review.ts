/*
 * Shows the screens around reviewing: the plan, the word books, the day's words, the records and
 * their dialogs. Some samples first make the data through the services, by adding or answering
 * words, and then open the screen. Others open it first and send a message of their own after a
 * wait, so that it follows the server's.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { WordMode } from '../../core/rules/wordMode';
import { serverDay } from '../../core/serverNow';
import { assign } from '../../engine/assign';
import { clock } from '../../engine/time/clock';
import { ExitTipDialog } from '../../features/review/calendar/ExitTipDialog';
import { WordListDialog } from '../../features/review/calendar/WordListDialog';
import { MessageManager } from '../../net/MessageManager';
import { WordFlag } from '../../net/protocol/answerFlag';
import { PbServiceManager } from '../../service/PbServiceManager';

const WORDS = ['cat', 'rainbow', 'grandmother', 'umbrella', 'should', 'ice cream'].map((Word) => ({
  Word,
  Cn: '应该',
  Symbol: '',
}));

export const samples = {
  ReviewPreviewView: () => openScreen('ReviewPreviewView'),
  CollectBook: () => openScreen('CollectBook', 2),
  async collectionBook() {
    const { mywordService } = PbServiceManager;
    // Each word is awaited, so all five are added, in this order, before the book opens.
    for (const Word of ['cat', 'rainbow', 'grandmother', 'umbrella', 'run'])
      await mywordService.NewWordAdd(samples, { Word });
    const book = await openScreen('CollectBook', 3);
    // The click waits 900 ms after the opening, on a timer that belongs to the book.
    if (book) clock.after(900, () => book.orderSelect.emit('click', undefined as never), book);
  },
  islandBook: () => openScreen('CollectBook', 4, { title: '单词大冒险-魔法森林', bigId: 1 }),
  ReviewMain: () => openScreen('ReviewMain'),
  async reviewOneDraw() {
    const plan = await openScreen('ReviewMain');
    if (!plan) return;
    // After what the server tells.
    await new Promise<void>((told) => clock.after(900, told, plan));
    // Put in only after the wait, or the server's answer could replace the 42.
    assign(GameData.userInfoModule.extend ?? {}, { RaffleNum: 42 });
    // The message carries no data, so the new number has to stand in GameData before it is sent.
    MessageManager.sendMessage('Account_RaffleInfo', undefined as never);
  },
  NDJRewardShow: () => openScreen('NDJRewardShow'),
  StudyRecordView: () => openScreen('StudyRecordView'),
  async DayWordDialog() {
    const { wordGameService } = PbServiceManager;
    const unit = { BigId: 1, SmallId: 1, MicroId: 1, GameMode: WordMode.Meaning };
    // Without a status the list is empty; then no word is submitted and the dialog opens all the
    // same.
    const words = (await wordGameService.MicroStatus(samples, unit))?.Data.Words ?? [];
    // Each word is submitted as right and awaited, so the last one is in before today's dialog
    // opens.
    for (const { word: Word } of words)
      await wordGameService.WordSubmit(samples, { Word, WordFlag: WordFlag.Right, CostTime: 900 });
    await openScreen('DayWordDialog', serverDay());
  },
  ReviewBook: () => openScreen('ReviewBook', true),
  async reviewBookNone() {
    await openScreen('ReviewBook');
    // Shaped like an answer to Memo.Nums with an empty list. It is sent 500 ms after the opening,
    // so that it comes later than the server's own answer.
    const nothing = { Path: 'Memo.Nums', Code: 200, Data: [], CurrentDay: serverDay() };
    clock.after(500, () => MessageManager.sendMessage('Memo_Nums', nothing), samples);
  },
  WordListDialog: () => new WordListDialog(WORDS).popup(),
  ExitTipDialog: () => new ExitTipDialog(() => {}).popup(),
  ReviewRuleView: () => openScreen('ReviewRuleView'),
};
