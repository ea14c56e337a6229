/*
 * Shows the album of monster cards by rarity and turns to the page of a tapped card. The server
 * first tells which card numbers the player owns; with them a tab is opened, and its counts and
 * pockets are drawn from the card table. A tap then fetches the words of that card before its page
 * takes the place of the lists. The open tab and the chosen card are shared state, so a reply is
 * shown only while its card is still the chosen one.
 */
import { keepCovered, keepFit } from '../../../app/fit';
import { patiently } from '../../../app/patiently';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { WordCard } from '../../../core/state/LoadedTables';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { COLOR } from '../../../kit/style';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { leaveFor } from '../../../widgets/goTo';
import { leadBack } from '../../../widgets/leadBack';
import { drawCard, isMagic, placeOf } from '../cards/cardFace';
import { CardBookViewUI, FEW, type Pocket } from './CardBookViewUI';
import { CardPage } from './CardPage';
import { cardsOf, figureOf, homeOf, RARITIES, type Rarity } from './collection';

const MUSIC = 'sound/bgm/card_book.mp3';

/** The magic book: all monster cards by their rarity, those of the player in colour. */
export class CardBookView extends CardBookViewUI {
  private owned = new Set<number>();
  /**
   * Stays the open tab when the player owns no card of any rarity; otherwise load picks one.
   */
  private selectType: Rarity = 'SSR';
  private selectCard?: WordCard;
  /** The words of a card are on their way. Another card would get them. */
  private isTurning = false;
  private readonly page = new CardPage(this);
  /** The frame around the chosen card. */
  private frame?: SkeletonBox;

  constructor() {
    super();
    this.name = 'CardBookView';
    keepFit(this);
    keepCovered(this.bg);
    for (const { scrollBar } of [this.cardList, this.itemViewList])
      if (scrollBar) scrollBar.barVisible = false;
    this.closeBtn.on('click', this.close, this);
    leadBack(this, this.closeBtn);
    this.helpBtn.on('click', () => showHelp('魔法书'), this);
    // The trailing false arrives as isCard, so this button brings back the lists, where the chosen
    // card keeps its frame.
    this.hideCardBtn.on('click', this.showPage, this, false);
    this.getBtn.on('click', this.goForCard, this);
    this.typeList.onCellTap = (index) => this.openTab(RARITIES[index]);
    // Both lists are filled from cardsOf(selectType) in the same order, so the index of a pocket
    // finds its card.
    for (const list of [this.cardList, this.fewList])
      list.onCellTap = (index) => this.turnTo(cardsOf(this.selectType)[index]);
    SoundUtil.playLocalMusic(MUSIC);
    this.load();
  }

  private async load() {
    const answer = await patiently(this, PbServiceManager.cardGameService.cardShow);
    if (!answer) return;
    this.owned = new Set(answer.Data);
    // Takes the first of RARITIES with an owned card; a count of 0 is falsy and passed over.
    this.openTab(RARITIES.find((rarity) => this.countOwned(rarity)) ?? this.selectType);
  }

  private countOwned(rarity: Rarity) {
    return cardsOf(rarity).filter(({ CardNo }) => this.owned.has(CardNo)).length;
  }

  private openTab(rarity: Rarity) {
    this.selectType = rarity;
    // Forgetting the card also makes turnTo drop a reply that is still on its way.
    this.selectCard = undefined;
    this.showPage(false);
    this.typeList.show(RARITIES, (tab, name) => {
      const count = this.countOwned(name);
      const all = cardsOf(name).length;
      tab.markImg.skin = `img/cardWar/book/${name}.png`;
      tab.nameTxt.text = `${name}级 ${count}/${all}`;
      tab.fullImg.visible = count === all;
      tab.y = name === rarity ? 0 : 12;
    });
    const cards = cardsOf(rarity);
    // Seven cards go to the scrolling list, six or fewer to the single row. This must be settled
    // before show is called, because shownList chooses by fewList.visible.
    this.cardList.visible = cards.length > FEW;
    this.fewList.visible = this.turnTxt.visible = !this.cardList.visible;
    this.shownList.show(cards, (pocket, card) => this.fill(pocket, card));
    this.shownList.scrollValue = 0;
  }

  private get shownList() {
    return this.fewList.visible ? this.fewList : this.cardList;
  }

  /** A monster that was never won is grey, and its card says where to find it. */
  private fill(pocket: Pocket, card: WordCard) {
    const isOwned = this.owned.has(card.CardNo);
    drawCard(pocket, card.CardNo);
    pocket.faceBox.gray = !isOwned;
    const name = (isOwned ? figureOf(card) : homeOf(card)) || card.CardName;
    // Without a g flag only the first space or dot becomes a line break, which suits the taller
    // name strip of the single row.
    pocket.nameTxt.text = this.fewList.visible ? name.replace(/[ ·]/, '\n') : name;
    pocket.nameTxt.color = isOwned ? COLOR.dark : COLOR.soft;
    pocket.chosenBox.visible = card === this.selectCard;
    if (card !== this.selectCard) return;
    // Made at the first choice and then hung into whichever pocket is chosen, so one frame serves
    // both lists.
    this.frame ??= new SkeletonBox('spine/biankuang.sk', 'da', 0.44);
    pocket.chosenBox.addChild(this.frame);
  }

  private async turnTo(card: WordCard) {
    if (this.isTurning) return;
    this.isTurning = true;
    this.selectCard = card;
    this.shownList.refresh();
    const { CardNo } = card;
    const answer = await patiently(this, PbServiceManager.cardGameService.CardWord, { CardNo });
    // Released before the checks below, so that an empty reply or a change of tab does not block
    // the next tap.
    this.isTurning = false;
    if (!answer || this.selectCard !== card) return;
    this.page.show(card, this.owned.has(CardNo), answer.Data);
    this.showPage(true);
  }

  private showPage(isCard: boolean) {
    this.cardShowBox.visible = isCard;
    this.cardListBox.visible = !isCard;
  }

  /** Leads to the islands, where the card can be won. */
  private goForCard() {
    const { selectCard: card } = this;
    if (!card) return;
    if (this.owned.has(card.CardNo)) return Tool.tip('已拥有这张卡了');
    if (isMagic(card.CardNo)) return;
    // With nowBigID at 3, a card from island 4 brings this tip, while one from island 3 leads on
    // to the map. Magic cards have already returned without a word.
    if (placeOf(card.CardNo).island > GameData.nowBigID) return Tool.tip('还未到达这个岛屿，继续努力吧');
    leaveFor('worldMap', this);
  }

  override close() {
    // Once the book is closed, a further call must not start the home music again.
    if (this.isClose) return;
    super.close();
    SoundUtil.destroyMusic(MUSIC);
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
