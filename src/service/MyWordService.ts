import { GameData } from '../core/GameData';
import { GRANTED, refuse } from '../net/answers';
import { bookUnits } from '../net/protocol/bookUnits';
import { collection } from '../net/protocol/collection';
import { currentIsland } from '../net/protocol/currentIsland';
import { paper } from '../net/protocol/paper';
import { reviewPlan } from '../net/protocol/reviewPlan';
import type { Frame } from '../net/protocol/schema';
import { wordBooks } from '../net/protocol/wordBooks';
import { wordDetail } from '../net/protocol/wordDetail';
import { shell } from '../net/shell';
import { service } from './service';

/** Everybody hears of the refusal all the same: the books may have changed elsewhere. */
function tellRefusal(reply: Frame) {
  if (reply.Code !== GRANTED) refuse(reply);
}

const noPaper = ({ Code, Msg }: Frame) =>
  Code === GRANTED ? undefined : refuse({ Msg: Msg || '导出PDF失败，请重试' });

/** The player's own words: books, collection, review plan; the page of every word; word lists on paper. */
export class MyWordService extends service(
  { ...wordBooks, ...bookUnits, ...wordDetail, ...currentIsland, ...collection, ...reviewPlan, ...paper },
  {
    bookAdd: tellRefusal,
    bookDel: tellRefusal,
    ExportWordTable: noPaper,
    ExportWordGameWordTable: noPaper,
    ExportMemoWordTable: noPaper,
    NewWordList({ Data, Code }) {
      if (Code === GRANTED) GameData.collectWord = Data ?? [];
    },
    NewWordAdd() {
      shell.tip('已加入收藏本');
      this.NewWordList(this);
    },
    NewWordDel() {
      shell.tip('已移除收藏本');
      this.NewWordList(this);
    },
  },
) {}
