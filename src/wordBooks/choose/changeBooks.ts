import { Tool } from '../../app/Tool';
import { clock } from '../../engine/time/clock';
import type { Book } from '../../net/protocol/bookRecords';
import { PbServiceManager } from '../../service/PbServiceManager';

/** The server needs a moment to keep a change. */
const UNTIL_KEPT = 300;

/** Whoever shows the book that is learnt hears the answer. */
const askCurrent = () => {
  const { mywordService } = PbServiceManager;
  mywordService.GetCurrentLearn(mywordService);
};

/** Asks first. `learn` hears when the player wants to begin with the book at once. What was begun goes on without the screen. */
export function addBook(book: Book, name: string, learn: () => void) {
  const { mywordService } = PbServiceManager;
  const startLearning = () => {
    mywordService.SetCurrentLearn(mywordService, book);
    learn();
  };
  const add = async (then: () => void) => {
    if (!(await mywordService.bookAdd(mywordService, book))) return;
    Tool.tip('已添加到我的词书');
    clock.after(UNTIL_KEPT, then, mywordService);
  };
  Tool.confirm(
    `确认将"${name}"添加到我的词书？`,
    () => add(startLearning),
    null,
    () => add(askCurrent),
    '仅添加',
    '马上学习',
    false,
    true,
    true,
  );
}

export function deleteBook(book: Book, name: string) {
  const { mywordService } = PbServiceManager;
  Tool.confirm(`删除词书，可能会丢失该词书的学习进度，请谨慎操作，是否仍然删除"${name}"?`, async () => {
    if (!(await mywordService.bookDel(mywordService, book))) return;
    Tool.tip('删除成功');
    clock.after(UNTIL_KEPT, askCurrent, mywordService);
  });
}
