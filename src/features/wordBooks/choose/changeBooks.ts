import { ConfirmDialog } from '../../../app/dialogs/ConfirmDialog';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import { clock } from '../../../engine/time/clock';
import { MessageManager } from '../../../net/MessageManager';
import type { Book, CurrentBook } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { Offer } from './card';

/** The server needs a moment to keep a change. */
const UNTIL_KEPT = 300;

/** Every screen with the learnt book hears the answer. */
const askCurrent = () => {
  const { mywordService } = PbServiceManager;
  mywordService.GetCurrentLearn(mywordService);
};

/** Every screen with the learnt book shows this one at once: the server's answer may take a while. */
export async function learnBook(book: Book, progress: Pick<CurrentBook, 'Study' | 'Total'>) {
  const { mywordService } = PbServiceManager;
  MessageManager.sendMessage('Classification_GetCurrentLearn', { ...book, ...progress });
  if (!(await mywordService.SetCurrentLearn(mywordService, book))) askCurrent();
}

/**
 * Asks first. `learn` hears when the player wants to begin with the book at once. A change that was begun goes on
 * without the screen.
 */
export function addBook(book: Offer, name: string, learn: () => void) {
  const { mywordService } = PbServiceManager;
  const startLearning = () => {
    learnBook(book, { Study: 0, Total: book.words });
    learn();
  };
  const add = async (then: () => void) => {
    if (!(await patiently(mywordService, mywordService.bookAdd, book))) return;
    Tool.tip('已添加到我的词书');
    clock.after(UNTIL_KEPT, then, mywordService);
  };
  // Both buttons add the book; only the one that closes doesn't.
  new ConfirmDialog(
    ['learnBook', `确认将"${name}"添加到我的词书？`],
    () => add(startLearning),
    null,
    () => add(askCurrent),
    '仅添加',
    '马上学习',
    true,
    true,
    true,
  ).popup();
}

export function deleteBook(book: Book, name: string) {
  const { mywordService } = PbServiceManager;
  const remove = async () => {
    if (!(await patiently(mywordService, mywordService.bookDel, book))) return;
    Tool.tip('删除成功');
    clock.after(UNTIL_KEPT, askCurrent, mywordService);
  };
  const question = `删除词书，可能会丢失该词书的学习进度，请谨慎操作，是否仍然删除"${name}"?`;
  Tool.confirmLoss(['deleteBook', question], ['删除', remove], ['留着']);
}
