/*
 * Fills one word card and makes it as high as its contents. The constructor sets colours, spelling
 * and sounds once; draw() rebuilds the blocks for the current choices and ends in fit().
 * WordCardView calls draw() after a switch and fit() after new fonts, and arranges the cards each
 * time, since their heights may have changed.
 */
import { GameData } from '../../../core/GameData';
import { spokenSymbol } from '../../../core/rules/wordPlay/wordSet';
import { fitText } from '../../../kit/runTime/fitText';
import { blocksOf, CARD_COLORS, type CardRecord, type Choices } from '../../../text/paper/cardKinds';
import { column, styledRow } from '../../wordDetail/boxes/rows';
import { spelled } from '../sheets/wordSheets';
import { CARD, WordCardItemUI } from './WordCardViewUI';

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
    const [paper, edge] = CARD_COLORS[index % CARD_COLORS.length];
    this.bg.fillColor = paper;
    this.edge.fillColor = edge;
    this.wordTxt.text = spelled(record);
    const { Symbol: symbol = '', SymbolUs: symbolUs } = record;
    this.symbolTxt.text = spokenSymbol({ symbol, symbolUs }, GameData.useUS);
    fitText(this.wordTxt, ROOM);
    this.draw(shown);
  }

  draw(shown: Choices) {
    const { contentBox, symbolTxt } = this;
    symbolTxt.visible = !!shown.hasSymbol;
    // The old blocks go first, or each switch would add another set below them.
    contentBox.destroyChildren();
    for (const { title, lines } of blocksOf(this.record, shown)) {
      const heading = title ? [[{ str: title, color: '#000000', bold: true }]] : [];
      contentBox.addChild(column(...[...heading, ...lines].map((line) => styledRow(line, ROOM, SIZE))));
    }
    this.fit();
  }

  /** The texts have another size now. The sounds stand on the rest of the word's line. */
  fit() {
    const { wordTxt, symbolTxt, contentBox } = this;
    // A word 100 wide puts the sounds at 12 + 100 + 10 = 122 with 160 left; one of 268 would leave
    // -8, hence the floor of 0.
    symbolTxt.x = wordTxt.x + wordTxt.box().width + 10;
    fitText(symbolTxt, Math.max(0, CARD.width - 10 - symbolTxt.x));
    this.height = this.bg.height = this.edge.height = CARD.y + contentBox.height + FOOT;
  }
}
