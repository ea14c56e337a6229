/*
 * Shows the games of the course in two ways: a row of cards for the group of the chosen tab, or a
 * list of all games with details of the selected one. The constructor asks for the game list, and
 * the `CourseGame_List` message draws the menu; `CourseGame_Submit` asks for the list again. `tab`
 * and `selected` are the shared state that the drawing code reads, so they are set before a list
 * is refreshed. Stars and claimed medals are computed anew from game data, and they decide where
 * the pointing hand goes.
 */
import { fitScreen } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import type { SmallGame } from '../../../core/tables/smallGameData';
import { stage } from '../../../engine/stage';
import { MovingHand } from '../../../figures/MovingHand';
import { setTone } from '../../../kit/buttons';
import { markTab } from '../../../kit/tabs';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { showMoney } from '../../../widgets/showMoney';
import { type GameCard, type GameItem, GameMenuViewUI } from './GameMenuViewUI';
import { LessonSelectDialog } from './LessonSelectDialog';
import { badgeOf, computeStar, showStarBar } from './lessons';

/**
 * Games without a group are left out. `selected` is a place in this array, and the list of all
 * games is shown in the same order.
 */
const GAMES = Object.values(GameData.smallGameData).filter(({ group }) => group);
/**
 * A `Set` keeps the order of first appearance: groups a, b, a give the tabs a, b and 全部, so `ALL`
 * is 2.
 */
const TABS = [
  ...[...new Set(GAMES.map(({ group }) => group))].map((name) => ({
    name,
    games: GAMES.filter(({ group }) => group === name),
  })),
  { name: '全部', games: GAMES },
];
const ALL = TABS.length - 1;

const pictureOf = ({ pict }: SmallGame) => `img/smallgmae/gamemenu/${pict}.jpg`;

/** All games of the phonics course, by what they train, and a medal for all stars of each. */
export class GameMenuView extends GameMenuViewUI {
  private tab = 0;
  private selected = 0;
  /**
   * Handed over as a function, because the target changes with the tab, the selection and the
   * stars.
   */
  private readonly hand = new MovingHand(() => (this.tab === ALL ? this.nextOfAll : this.nextOfTab));

  constructor() {
    super();
    this.name = 'GameMenuView';
    stage.on('resize', this.onResize, this);
    this.onResize();
    showMoney(this);
    if (this.allList.scrollBar) this.allList.scrollBar.barVisible = false;
    this.closeBtn.on('click', this.close, this);
    this.getBtn.on('click', this.claim, this);
    this.challengeBtn.on('click', () => this.choose(this.game), this);
    this.tabList.onCellTap = (index) => this.changeTab(index);
    this.allList.on('scroll', this.hand.callOn, this);
    MessageManager.addMessage('CourseGame_List', this, this.showMenu);
    MessageManager.addMessage('CourseGame_Submit', this, this.refresh);
    // Comes after both listeners are set, so that no message can arrive unheard.
    this.refresh();
    say('sound/aside/games/menu.wav', this);
  }

  private onResize() {
    fitScreen(this);
    const { allList } = this;
    // The bottom of the stage is turned into this view's own coordinates, after the view has been
    // fitted. With the bottom at 720 and the list at 200, the height is 520.
    allList.height = this.fromStage(0, stage.height).y - allList.y;
  }

  private refresh() {
    PbServiceManager.courseGameService.GameList(this);
  }

  private get game() {
    return GAMES[this.selected];
  }

  private choose(game: SmallGame) {
    new LessonSelectDialog(game).popup();
  }

  // ---- tabs

  private showMenu() {
    this.menuBox.visible = true;
    this.tabList.show(TABS, (cell, { name }, index) => markTab(cell, index === this.tab, name));
    this.medalDot.visible = GAMES.some(hasMedal);
    this.showPage();
  }

  private changeTab(index: number) {
    if (index === this.tab) return;
    SoundUtil.playLocalSound('sound/menusound.wav');
    this.tab = index;
    this.tabList.refresh();
    // Opening the tab of all games selects the next one worth a visit, or the first when nothing
    // is left. Scrolling waits until `showPage` has filled the list.
    if (index === ALL) this.selected = GAMES.indexOf(nextOf(GAMES) ?? GAMES[0]);
    this.showPage();
    if (index === ALL) this.scrollTo(this.game);
  }

  private showPage() {
    const isAll = this.tab === ALL;
    this.allBox.visible = isAll;
    this.gameList.visible = !isAll;
    if (isAll) this.showAll();
    else this.showGroup(TABS[this.tab].games);
  }

  private showGroup(games: SmallGame[]) {
    const { gameList } = this;
    // One column for each game makes a single row. The width is read for centring only after that:
    // a row of 900 in a view of 1300 starts at 200.
    gameList.repeatX = games.length;
    gameList.show(games, showCard);
    gameList.onCellTap = (index) => this.choose(games[index]);
    gameList.x = (this.width - gameList.width) / 2;
    this.hand.callOn();
  }

  /** A hand at the tab of the medals while one waits, at the next game that has stars left, or at the tab where one is. */
  private get nextOfTab() {
    const { gameList, tabList, closeBtn } = this;
    const isWaiting = GAMES.some(hasMedal);
    const card = isWaiting ? undefined : gameList.cellOf(TABS[this.tab].games.find(isUnfinished));
    // The group tabs stand before 全部, so an unfinished game is found under its own group first.
    const tab = tabList.cellOf(isWaiting ? TABS[ALL] : TABS.find((each) => each.games.some(isUnfinished)));
    return card ?? tab ?? closeBtn;
  }

  // ---- all games

  private showAll() {
    this.allList.show(GAMES, (item, game, index) => this.showItem(item, game, index));
    this.allList.onCellTap = (index) => {
      this.selected = index;
      this.allList.refresh();
      this.showSelected();
    };
    this.showSelected();
  }

  private showItem(item: GameItem, game: SmallGame, index: number) {
    item.pictImg.skin = pictureOf(game);
    item.nameTxt.text = game.name;
    item.focusImg.visible = index === this.selected;
    item.newFlag.visible = hasMedal(game);
  }

  private showSelected() {
    const { game } = this;
    this.gameTxt.text = game.name;
    this.badgeImg.skin = badgeOf(game);
    showStarBar(this, game);
    this.getTxt.text = isClaimed(game) ? '已领取' : '领取';
    // Disabled both while stars are missing and after the claim; only the text tells the two
    // apart.
    this.getBtn.disabled = !hasMedal(game);
    setTone(this.challengeBtn, this.challengeTxt, isUnfinished(game) ? 'orange' : 'blue');
    this.hand.callOn();
  }

  /** A hand at what the chosen game has to give, else at the game that comes next. */
  private get nextOfAll() {
    const { game, allList, getBtn, challengeBtn, closeBtn } = this;
    // The chosen game goes first, so it wins among equals. A medal waiting elsewhere still beats
    // stars that are missing here.
    const next = nextOf([game, ...GAMES]);
    if (next === game) return hasMedal(game) ? getBtn : challengeBtn;
    return next ? allList.cellOf(next) : closeBtn;
  }

  /** The row before it stays in sight. */
  private scrollTo(game: SmallGame) {
    const { allList } = this;
    // With 3 games in a row, game 7 scrolls to place 4, one row higher.
    allList.scrollToIndex(GAMES.indexOf(game) - allList.repeatX);
  }

  private async claim() {
    const { badgeId } = this.game;
    if (!badgeId) return;
    const claimed = PbServiceManager.courseGameService.GameRecAwards(this, { MedalId: badgeId });
    const answer = await lockWhile(this.getBtn, claimed);
    // Redraws whether or not an answer came. The selection stays, and only the list moves on to
    // the next game.
    this.showMenu();
    const next = nextOf(GAMES);
    if (next) this.scrollTo(next);
    if (answer) openScreen('RewardDialog', answer.Awards);
  }
}

/**
 * A game with 0 of 0 stars counts as finished, which is why `hasMedal` also asks for a total above
 * 0.
 */
function isUnfinished({ name }: SmallGame) {
  const { starCount, totalCount } = computeStar(name);
  return starCount < totalCount;
}

/**
 * `MedalId` is made a number first, since the strict comparison would fail on a text.
 */
const isClaimed = ({ badgeId }: SmallGame) =>
  GameData.RecMedalIdList.some(({ MedalId }) => Number(MedalId) === badgeId);

/** All of its stars are won, and the medal can be taken. */
const hasMedal = (game: SmallGame) =>
  computeStar(game.name).totalCount > 0 && !isUnfinished(game) && !isClaimed(game);

/** Medals come first, then stars. */
const nextOf = (games: SmallGame[]) => games.find(hasMedal) ?? games.find(isUnfinished);

function showCard(card: GameCard, game: SmallGame) {
  card.pictImg.skin = pictureOf(game);
  card.nameTxt.text = game.name;
  card.desTxt.text = game.des;
  showStarBar(card, game);
}
