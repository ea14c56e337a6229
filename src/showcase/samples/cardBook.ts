/*
 * Shows the card book with a chosen collection or chosen words, and a quiz on a bare page. The two
 * book samples swap one method of the shared `cardGameService` for a canned answer, open the
 * screen and then put the real method back. The quiz talks to no service here and is fed directly
 * through `setWords`.
 */
import { openScreen } from '../../app/openScreen';
import { needTable } from '../../core/packedTables';
import { clock } from '../../engine/time/clock';
import { ComposeModeView } from '../../features/cardWar/quiz/ComposeModeView';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SamplePage } from '../SamplePage';

const { cardGameService } = PbServiceManager;

/** Of a player who has begun to collect. */
async function cardBookBegun() {
  const { cardShow } = cardGameService;
  const Data = [100, 101, 102, 103, 104, 105, 101001, 101002, 101003, 101004, 101006, 101025];
  Object.assign(cardGameService, { cardShow: async () => ({ Data }) });
  await openScreen('CardBookView');
  Object.assign(cardGameService, { cardShow });
}

/** The words of a card, one of them with a long meaning. */
async function cardBookWords() {
  const { CardWord } = cardGameService;
  const words = { are: '是（你、我们、你们、他们）', rainbow: '彩虹', cat: '猫' };
  const Data = Object.entries(words).map(([Word, Cn]) => ({ Word, Cn, Symbol: '' }));
  Object.assign(cardGameService, { CardWord: async () => ({ Data }) });
  const book = await openScreen('CardBookView');
  if (book) clock.after(500, () => book.cardList.onCellTap?.(0, ''), book);
  // Put back at 1500 ms, well after the tap at 500 ms, so that a request made by the tap still
  // meets the canned words. The timer belongs to `samples` and so doesn't hang on the book having
  // opened.
  clock.after(1500, () => Object.assign(cardGameService, { CardWord }), samples);
}

export const samples = {
  cardBookBegun,
  cardBookWords,
  async chunkQuiz() {
    await needTable('wordGroupData');
    const page = new SamplePage();
    // The callback names `quiz` before it is assigned, so it may run only after the constructor
    // has returned.
    const quiz = page.addChild(
      new ComposeModeView(() => quiz.setWords({ En: 'as soon as', Cn: '一……就……' })),
    );
    quiz.setWords({ En: 'banana', Cn: '香蕉' });
  },
};
