import { fitScreen } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { traceVisit } from '../../../app/traceVisit';
import type { CourseGame } from '../../../core/courseRecords';
import { GameData } from '../../../core/GameData';
import { courseNames } from '../../../core/tables/courseNames';
import type { Image } from '../../../engine/image';
import { stage } from '../../../engine/stage';
import type { Label } from '../../../engine/text/label';
import { MovingHand } from '../../../figures/MovingHand';
import { fitText } from '../../../kit/runTime/fitText';
import { markTitle } from '../../../kit/text';
import { MessageManager } from '../../../net/MessageManager';
import type { Reply } from '../../../net/protocol';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { showMoney } from '../../../widgets/showMoney';
import { guideTo, LetterStep } from './courseGuide';
import { LetterModeSelect, watchFirst } from './LetterModeSelect';
import {
  isReview,
  MOST_STARS,
  nextOf,
  openGame,
  showStars,
  starsOf,
  sumStars,
  titleOf,
  watchLesson,
  watchSong,
} from './lessons';
import { PhoncisLetterView } from './PhoncisLetterView';
import { LETTERS, type LessonRow, NAME_WIDTH, PhoncisViewUI } from './PhoncisViewUI';

const HEADER = 90;
const LETTER_LEVEL = 'L1';
/** The backgrounds: five worlds with five places each. */
const [WORLDS, PLACES] = [5, 5];

/** The phonics course: each lesson has a film and a game with three stars. Letters come first. */
export class PhoncisView extends PhoncisViewUI {
  private readonly staticData = GameData.phoincGameData ?? [];
  private L1Data?: CourseGame[];
  private readonly openOne = oneOver(this);
  /** The first lesson without a star. */
  private next?: CourseGame;
  /** To the letters, or to the next lesson: to its film, which a review doesn't have. */
  private readonly hand = new MovingHand(() => {
    const { next, courseList, letterBtn } = this;
    if (next?.Level === LETTER_LEVEL) return letterBtn;
    const row = courseList.cellOf(next);
    return next && isReview(next) ? row?.gameBtn : row;
  });

  constructor() {
    super();
    this.name = 'PhoncisView';
    this.addEvents();
    this.onResize();
    if (this.courseList.scrollBar) this.courseList.scrollBar.barVisible = false;
    this.allgameBtn.visible = !GameData.isZozezePlat;
    showMoney(this);
    this.refresh();
    playMusic();
    traceVisit(this, '打开音标拼读', '关闭音标拼读');
  }

  /** The guide points at things, so they have to stand first. */
  override show() {
    super.show();
    guideTo(this.letterBtn, LetterStep.Letters);
  }

  override close() {
    if (this.isClose) return;
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }

  private addEvents() {
    stage.on('resize', this.onResize, this);
    this.closeBtn.on('click', this.close, this);
    this.explainBtn.on('click', () => showHelp(courseNames.phonics), this);
    this.letterBtn.on('click', this.showLetterView, this);
    this.courseList.on('scroll', this.hand.callOn, this);
    this.allgameBtn.on('click', () => this.openOne(() => openScreen('GameMenuView')), this);
    this.dubBtn.on('click', () => this.openQuietly('PronounceTestView'), this);
    this.practiceBtn.on('click', () => this.openQuietly('SpellStudyView'), this);
    this.spellBtn.on('click', () => this.openQuietly('SymbolsCourseView'), this);
    MessageManager.addMessage('CourseGame_List', this, this.onGameList);
    // Runs whichever screen has started the game.
    MessageManager.addMessage('CourseGame_Submit', this, this.refresh);
  }

  /** The lessons take all of the height that there is. */
  private onResize() {
    fitScreen(this);
    const top = this.fromStage(0, 0).y + HEADER;
    this.courseBox.y = top;
    this.courseList.height = this.fromStage(0, stage.height).y - top - LETTERS;
  }

  private refresh() {
    PbServiceManager.courseGameService.GameList(this);
  }

  // ---- the lessons

  /** The lessons are there also when the server has refused to tell what was won. */
  private onGameList({ PassedNum }: Reply<'CourseGame.List'>) {
    if (PassedNum !== undefined) this.processTxt.text = `${PassedNum}/${this.staticData.length}`;
    if (PassedNum === 0 && !this.next) say('sound/guide/letters.wav', this);
    const last = this.next;
    this.next = nextOf(this.staticData);
    const isLetter = this.next?.Level === LETTER_LEVEL;
    light(this.letterBtn, this.letterTxt, 'letters', isLetter);
    this.L1Data = this.staticData.filter(({ Level }) => Level === LETTER_LEVEL);
    const { starCount, totalCount } = sumStars(this.L1Data);
    showStars(this, Math.floor((MOST_STARS * starCount) / totalCount));
    const others = this.staticData.filter(({ Level }) => Level !== LETTER_LEVEL);
    this.courseList.show(others, (row, lesson, index) => this.showLesson(row, lesson, index));
    this.courseList.onCellTap = (index, hit) => {
      if (hit === 'videoImg') this.showVideo(others[index]);
      else if (hit === 'gameBtn') this.enterGame(others[index]);
      else this.choose(others[index]);
    };
    const { next } = this;
    if (next && next !== last && !isLetter) this.courseList.scrollToIndex(others.indexOf(next));
    this.hand.callOn();
  }

  private showLesson(row: LessonRow, lesson: CourseGame, index: number) {
    const world = Math.floor(index / PLACES) % WORLDS;
    row.bg.skin = `img/phonics/list_bg${world + 1}_${(index % PLACES) + 1}.png`;
    row.playBox.visible = !isReview(lesson);
    row.videoImg.skin = `${GameData.ASSETS_URL}/assets/smallgame/imgs/videocover/${coverOf(lesson)}.jpg`;
    row.titleTxt.text = lesson.Unit;
    row.desTxt.text = titleOf(lesson);
    fitText(row.desTxt, NAME_WIDTH);
    if (GameData.isZozezePlat) row.btnLabel.text = '观看';
    showStars(row, starsOf(lesson));
    row.frameImg.skin = `img/phonics/frame${lesson === this.next ? 'Next' : ''}.png`;
    light(row.gameBtn, row.btnLabel, 'play', lesson === this.next && isReview(lesson));
  }

  private showVideo(lesson: CourseGame) {
    if (isReview(lesson)) Tool.tip('复习课没有视频哦~');
    else if (GameData.isZozezePlat) watchLesson(lesson);
    else watchFirst(lesson);
  }

  private enterGame(lesson: CourseGame) {
    if (GameData.isZozezePlat) this.showVideo(lesson);
    else this.openOne(() => openGame(lesson));
  }

  /** Lets the player choose between film and game, where the lesson has both. */
  private choose(lesson: CourseGame) {
    if (isReview(lesson) || GameData.isZozezePlat) this.enterGame(lesson);
    else new LetterModeSelect(lesson).popup();
  }

  // ---- other ways

  private showLetterView() {
    if (GameData.isZozezePlat) return watchSong();
    if (!this.L1Data) return;
    Tool.closeGuide();
    new PhoncisLetterView(this.L1Data).popup();
  }

  /** There are sounds to listen to, and the player is heard. */
  private openQuietly(name: 'PronounceTestView' | 'SpellStudyView' | 'SymbolsCourseView') {
    this.openOne(async () => {
      SoundUtil.stopMusic();
      const screen = await openScreen(name);
      screen?.once('removed', playMusic, this);
      return screen;
    });
  }
}

const playMusic = () => SoundUtil.playMusic(SoundUtil.MusicEnum.Spell);

/** A button is bright while the hand is on it; else it leaves the eye to the one that leads on. */
function light(button: Image, text: Label, picture: 'letters' | 'play', isCalled: boolean) {
  button.skin = `img/phonics/${picture}${isCalled ? '' : 'Later'}.png`;
  markTitle(text, isCalled);
}

/** Reviews share a picture; the last two levels have another one. */
function coverOf(lesson: CourseGame) {
  if (!isReview(lesson)) return lesson.Id;
  return ['L6', 'L7'].includes(lesson.Level) ? 'review2' : 'review';
}
