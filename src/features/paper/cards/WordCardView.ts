import { stage } from '../../../engine/stage';
import { fitText } from '../../../kit/runTime/fitText';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { PrintedWord } from '../../../text/paper/cardKinds';
import { CARD_KINDS, type CardRecord, type Choices, chooseEach } from '../../../text/paper/cardKinds';
import { PAGE } from '../sheets/paper';
import { ON_A_PAGE } from '../sheets/wordSheets';
import { WordCardItem } from './WordCardItem';
import { WordCardViewUI } from './WordCardViewUI';

const NAME_ROOM = 70;
/** Where the two columns begin. */
const COLUMNS = [0, 301];
const GAP = 6;
/** From the head of the sheet to its foot. */
const ROOM = PAGE.height - 82;

/** One card for each word, with what the player wants to know of it. */
export class WordCardView extends WordCardViewUI {
  /** What the cards show. */
  readonly shown: Choices = chooseEach(({ isOn }) => (isOn ? 1 : 0));
  private readonly cards: WordCardItem[] = [];

  constructor(
    private readonly words: readonly PrintedWord[],
    title: string,
  ) {
    super();
    this.sourceTxt.text = title;
    this.btnBox.show(CARD_KINDS, (cell, { flag, name }) => {
      cell.nameTxt.text = name;
      fitText(cell.nameTxt, NAME_ROOM);
      cell.selectIcon.visible = !!this.shown[flag];
      cell.gray = !this.shown[flag];
    });
    this.btnBox.onCellTap = (index) => this.switch(CARD_KINDS[index].flag);
    stage.on('fonts', this.fit, this);
  }

  /**
   * Looks words up until this page is full and the other sheets know the parts by sound of theirs. Words that are
   * needed anyway are asked for at once: a slow line delays them only once.
   */
  async fill() {
    const asked = this.words.slice(0, ON_A_PAGE).map((word) => this.lookUp(word));
    for (const [index, word] of this.words.entries()) {
      const record = await (asked[index] ?? this.lookUp(word));
      word.Phonic = record.Phonic;
      const card = new WordCardItem(record, index, this.shown);
      this.cards.push(card);
      this.contentBox.addChild(card);
      this.arrange();
      if (!card.visible && index + 1 >= ON_A_PAGE) return;
    }
  }

  /** When a word can't be looked up, the card shows what its list says of it. */
  private async lookUp(word: PrintedWord): Promise<CardRecord> {
    const { gameWord, getWordThirdLibInfo } = PbServiceManager.mywordService;
    const { Word } = word;
    const [found, entry] = await Promise.all([
      gameWord(this, { Word }),
      getWordThirdLibInfo(this, { word: Word }),
    ]);
    return { ...word, ...entry?.Data, ...(found?.Data?.Word ? found.Data : {}) };
  }

  private switch(flag: keyof Choices) {
    this.shown[flag] = this.shown[flag] ? 0 : 1;
    this.btnBox.refresh();
    for (const card of this.cards) card.draw(this.shown);
    this.arrange();
  }

  private fit() {
    for (const card of this.cards) card.fit();
    this.arrange();
  }

  /** Each card goes where more room is left. From the first card that doesn't fit on, they are for the next page. */
  private arrange() {
    const ends = [0, 0];
    let fits = true;
    for (const card of this.cards) {
      const column = ends[0] <= ends[1] ? 0 : 1;
      card.x = COLUMNS[column];
      card.y = ends[column];
      fits &&= card.y + card.height <= ROOM;
      ends[column] += card.height + GAP;
      card.visible = fits;
    }
  }
}
