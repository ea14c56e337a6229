/*
 * Fills the page of one card, each time `show` is called, on a view that is handed in and kept.
 * `show` writes the texts, sets what is gray by ownership, then hands the card's number to
 * `showFigure`. There magic cards part from the others: they get a flat picture, while other cards
 * get the background of their island and a moving skeleton. What one card leaves behind has to be
 * cleared for the next.
 */
import { GameDataController } from '../../../core/controller/GameDataController';
import type { WordCard } from '../../../core/state/LoadedTables';
import type { LightWord } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import { tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { levelMonster } from '../../../widgets/levelMonster';
import { showWords } from '../../../widgets/wordRows/showWords';
import { cardPicture, isMagic, placeOf } from '../cards/cardFace';
import type { CardBookViewUI } from './CardBookViewUI';
import { figureOf, homeOf, kindOf } from './collection';

const POP = 320;

/** The page of one card: its monster at home, and the words that it asks. */
export class CardPage {
  constructor(private readonly ui: CardBookViewUI) {}

  show(card: WordCard, isOwned: boolean, words: readonly LightWord[]) {
    const { ui } = this;
    // Empty for a magic card. Then the card's own name takes the place of the monster's, and the
    // separate name label hides so that the name isn't shown twice.
    const monster = figureOf(card);
    ui.figureTxt.text = monster || card.CardName;
    assign(ui.monsterNameTxt, { text: card.CardName, visible: !!monster });
    ui.homeTxt.text = homeOf(card);
    ui.cardMsg.text = kindOf(card);
    ui.remarkTxt.text = card.Remark;
    assign(ui.totalWordTxt, { text: `共计${words.length}词`, visible: !!words.length });
    ui.noWordsTxt.visible = !words.length;
    // The two grays are opposites: an owned card dims the button, a card not yet owned dims the
    // monster.
    ui.getBtn.gray = isOwned;
    ui.monsterBox.gray = !isOwned;
    this.showFigure(card.CardNo);
    showWords(ui.itemViewList, words);
    ui.itemViewList.scrollValue = 0;
  }

  private showFigure(card: number) {
    const { homeImg, monsterBox, monsterImg, monsterAniBox } = this.ui;
    // The skeleton of the card shown before goes first, or the two would stand in one another.
    monsterAniBox.destroyChildren();
    homeImg.visible = !isMagic(card);
    if (isMagic(card)) assign(monsterImg, { skin: cardPicture(card), scale: 0.7, y: 26 });
    else this.showMonster(card);
    monsterBox.scale = 0.6;
    tween(monsterBox, { scaleX: 1, scaleY: 1 }, POP, { ease: 'backOut' });
  }

  private showMonster(card: number) {
    const { homeImg, monsterImg, monsterAniBox } = this.ui;
    // Card 103012, for example, gives island 3 and level 12, and so the background bg3.jpg.
    const { island, level } = placeOf(card);
    const { id, figure } = levelMonster(island, level);
    const guardian = GameDataController.getGuardian(id);
    homeImg.skin = `img/bg/wordGame/bg${island}.jpg`;
    // A magic card shown earlier may have left its picture here, which would stay beside the
    // skeleton.
    monsterImg.skin = '';
    // Guardians hang on their middle.
    if (guardian)
      monsterAniBox.addChild(new SkeletonBox(`newspine/unlimit/${guardian}.sk`, 'idle', 0.42)).y = -168;
    else if (figure) monsterAniBox.addChild(new SkeletonBox(figure, 'idle', 1.3));
  }
}
