/*
 * Shows the player's own word books and the learning of a word from them. One helper adds three
 * books through the service before it opens the dialog; the other asks for a unit's status and
 * opens the learning screen with it. The samples then tap options on that screen, right or wrong.
 */
import { openScreen } from '../../app/openScreen';
import { WordMode } from '../../core/rules/wordMode';
import { assign } from '../../engine/assign';
import { clock } from '../../engine/time/clock';
import { MywordModeSelect } from '../../features/wordBooks/mine/MywordModeSelect';
import type { WordLearnView } from '../../features/wordBooks/mine/WordLearnView';
import { PbServiceManager } from '../../service/PbServiceManager';

const SERIES = { TypeName: 'primaryschool', BookName: '词屿分级' };

async function ownBooks() {
  const { mywordService } = PbServiceManager;
  // Each book is awaited, so all three are added, in this order, before the dialog opens.
  for (const Grade of ['一年级上', '一年级下', '三年级上'])
    await mywordService.bookAdd(mywordService, { ...SERIES, Grade });
  return openScreen('MyWordDialog');
}

/**
 * The callback gets the open screen and is skipped when the unit's status or the screen is
 * missing.
 */
async function learn(look?: (screen: WordLearnView) => void) {
  const { mywordService } = PbServiceManager;
  const book = { ...SERIES, Grade: '一年级上' };
  const units = (await mywordService.unitListStatus(samples, book))?.Data ?? [];
  const asked = { ...book, Unit: units[0].unit, GameMode: WordMode.Study };
  const unit = (await mywordService.unitStatus(samples, asked))?.Data;
  const screen = unit && (await openScreen('WordLearnView', unit));
  if (screen && look) look(screen);
}

const showOptions = ({ areaBg }: WordLearnView) => areaBg.emit('click');

/** "None of them" is right where the meaning is missing. */
function choose(screen: WordLearnView, right: boolean) {
  // The options are opened first, because the shown cells are read right after.
  showOptions(screen);
  const { answerList, wordCnTxt } = screen;
  const cells = answerList.shownCells;
  // The right cell is the one whose text equals the meaning on the card; -1 tells that no cell has
  // it.
  const own = cells.findIndex(({ optionTxt }) => optionTxt.text === wordCnTxt.text);
  // Without a match the last cell counts as right: index 3 of four.
  const known = own < 0 ? cells.length - 1 : own;
  // A wrong answer is the cell after the right one, wrapping round. With four cells and 3 as the
  // right one, (3 + 1) % 4 taps cell 0.
  answerList.onCellTap?.(right ? known : (known + 1) % cells.length, '');
}

export const samples = {
  MyWordDialog: ownBooks,
  async myBooksNone() {
    const dialog = await openScreen('MyWordDialog');
    if (!dialog) return;
    // Both lists are hidden at once, while the box follows 600 ms later.
    dialog.bookList.visible = dialog.unitList.visible = false;
    clock.after(600, () => assign(dialog.vitralBox, { visible: true }), dialog);
  },
  async myBooksMode() {
    await ownBooks();
    const unit = { typename: '', bookname: '', grade: '', unit: 'Unit 1', GameModes: '0' };
    new MywordModeSelect(unit, () => {}).popup();
  },
  WordLearnView: () => learn(),
  learnOptions: () => learn(showOptions),
  learnKnown: () => learn((screen) => choose(screen, true)),
  learnMissed: () => learn((screen) => choose(screen, false)),
  learnSheet: () =>
    learn((screen) => {
      choose(screen, true);
      // The sheet follows 900 ms after the right answer, on a timer that belongs to the screen.
      clock.after(900, () => screen.card.sheet.show(1), screen);
    }),
};
