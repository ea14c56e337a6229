/*
 * Draws one word as a card: the word and its sounds on the head line, below them the blocks that
 * the choices ask for, on paper as high as all this needs. The constructor sets the texts first,
 * because draw ends in fit, which measures them.
 */
import { assign } from '../../engine/assign';
import { fitText } from '../../kit/runTime/fitText';
import { column, styledRow } from '../../wordDetail/boxes/rows';
import { spelled } from '../sheets/wordSheets';
import { blocksOf, type CardRecord, type Choices } from './cardKinds';
import { CARD, WordCardItemUI } from './WordCardViewUI';

/** Paper and edge; neighbours differ. */
const COLORS = [
  ['#fff8ea', '#ffb347'],
  ['#eff8ff', '#6cc3f5'],
  ['#f3fbec', '#8fd46a'],
  ['#fff2f7', '#f79cc0'],
];
const FOOT = 7;
const ROOM = CARD.width - 2 * CARD.x;
const SIZE = 24;

export class WordCardItem extends WordCardItemUI {
  constructor(
    private readonly record: CardRecord,
    index: number,
    shown: Choices,
  ) {
    super();
    // The remainder starts the pairs again: of four, index 4 takes the first and index 5 the
    // second.
    const [paper, edge] = COLORS[index % COLORS.length];
    this.bg.fillColor = paper;
    this.edge.fillColor = edge;
    this.wordTxt.text = spelled(record);
    this.symbolTxt.text = record.Symbol ?? '';
    fitText(this.wordTxt, ROOM);
    this.draw(shown);
  }

  draw(shown: Choices) {
    const { contentBox, symbolTxt } = this;
    symbolTxt.visible = !!shown.hasSymbol;
    // Lets draw be called again with other choices; without this the new blocks would join the old
    // ones.
    contentBox.destroyChildren();
    for (const { title, lines } of blocksOf(this.record, shown)) {
      const heading = title ? [[{ str: title, color: '#000000', bold: true }]] : [];
      contentBox.addChild(column(...[...heading, ...lines].map((line) => styledRow(line, ROOM, SIZE))));
    }
    this.fit();
  }

  /** Its texts have another size now. The sounds stand on what the word leaves of its line. */
  fit() {
    const { wordTxt, symbolTxt, contentBox } = this;
    const x = wordTxt.x + wordTxt.box().width + 10;
    // A word that reaches too far right leaves a width of 0, not a negative one.
    assign(symbolTxt, { x, width: 2 * Math.max(0, CARD.width - 10 - x) });
    this.height = this.bg.height = this.edge.height = CARD.y + contentBox.height + FOOT;
  }
}
