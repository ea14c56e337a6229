import { keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { studyWords } from '../../../core/rules/wordPlay/wordSet';
import { clock } from '../../../engine/time/clock';
import { ImgUtil } from '../../../figures/ImgUtil';
import { playersPet } from '../../../figures/playersPet';
import type { GroupWords } from '../../../net/protocol/phonics';
import type { SpeechScore } from '../../../net/protocol/speech';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { isFirstTime } from '../../../sound/say';
import { quietMusic } from '../../../sound/soundSettings';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import { showMoney } from '../../../widgets/showMoney';
import { ears } from '../../../widgets/speaking/ears';
import { ReadingBoard } from '../../../widgets/speaking/ReadingBoard';
import { ReadingSet } from '../../../widgets/speaking/ReadingSet';
import { showScore } from '../../../widgets/speaking/scorePanel';
import { isReadWell, type Task } from '../../../widgets/speaking/task';
import { showWord } from '../../../widgets/speaking/wordToRead';
import { SpellWordReadViewUI, WORD_Y } from './SpellWordReadViewUI';

declare module '../../../engine/events' {
  interface NodeEvents {
    /** The words of a letter group were read. */
    pass: [groupId: number];
  }
}

/** A new word is looked at before it is said. */
const LOOK = 500;
/** The verdict is heard before the word. */
const VERDICT = 1000;
/** The verdict and the score are seen before the next word. */
const SCORE_SEEN = 2000;

/** What the beep means. */
const BEEP = 'sound/aside/langdu/beep.wav';

/** The words of a letter group are read aloud, one after the other. */
export class SpellWordReadView extends gameScreen(SpellWordReadViewUI) {
  readonly board = new ReadingBoard(this, this.plScore, showScore);
  private readonly pet = this.petBox.addChild(playersPet());
  private readonly set = new ReadingSet<SpeechScore>(this);
  /** Without a microphone the group can only be looked at. */
  private isHeard = false;

  constructor(
    { SubJson, LastIndex }: GroupWords,
    private readonly groupId: number,
  ) {
    super();
    this.name = 'SpellWordReadView';
    keepFit(this);
    quietMusic(this);
    showMoney(this);
    Tool.getRecordAudio();
    this.closeBtn.on('click', this.goBack, this);
    // A player who knows what to do needn't hear the word out.
    this.startRecord.on('click', () => this.set.step === 'new' && this.set.read(), this);
    this.set.words = studyWords(SubJson);
    this.begin(LastIndex < SubJson.length ? LastIndex : 0);
  }

  private begin(place: number) {
    this.set.done = place;
    this.isHeard = place > 0;
    this.showCount();
    this.next();
  }

  private next() {
    if (!this.set.next()) return this.close();
    const { word } = this.set;
    showWord(this, word);
    this.contentFrame.visible = ImgUtil.hasWordImg(word.word);
    this.wordBox.y = this.contentFrame.visible ? WORD_Y.below : WORD_Y.alone;
    clock.after(LOOK, this.introduce, this);
  }

  private introduce() {
    if (this.set.step !== 'new') return;
    if (!ears.areDeaf && isFirstTime(BEEP)) SoundUtil.playLocalSound(BEEP, 1, () => this.speak());
    else this.speak();
  }

  private showCount() {
    const { done, words } = this.set;
    this.smallLevelTxt.text = `进度：${done}/${words.length}`;
  }

  // ---- one word

  speak() {
    clock.cancel(this.introduce, this);
    this.set.lead();
  }

  task(text: string): Task<SpeechScore> {
    const { groupId: Id } = this;
    const { MEMBER_TOKEN: MemberToken } = GameData;
    return {
      text,
      upload: { path: '/audio/phonics/group', fields: { Id, Word: text } },
      commit: (AudioData) =>
        PbServiceManager.phonicsKidsService.KidsGroupSoundCommit(this, {
          Id,
          Word: text,
          MemberToken,
          AudioData,
        }),
    };
  }

  judge(score: SpeechScore) {
    const isPassed = score.Result !== 0;
    this.isHeard ||= !this.set.microphone.reading?.isEmpty;
    this.board.judge(score, isPassed);
    if (isReadWell(score)) this.pet.cheer();
    if (!isPassed) return clock.after(VERDICT, () => this.set.comfort(), this);
    // By the end the server may have begun the group anew.
    this.set.pass((score.PassFlag ? score.LastTotal : score.LastIndex) ?? this.set.done + 1, score);
    this.showCount();
    if (score.PassFlag === 1) this.tellPass();
    clock.after(SCORE_SEEN, score.PassFlag ? () => this.showResult(score) : this.next, this);
  }

  /** A player who leaves before the result has passed all the same. */
  private tellPass() {
    PbServiceManager.phonicsKidsService.phonicsKidsPassed(PbServiceManager);
    this.emit('pass', this.groupId);
  }

  private async showResult(score: SpeechScore) {
    const result = await openScreen('SynchroResultView', score, this.isHeard);
    if (result) result.closeHandler = () => (result.isAgain ? this.begin(0) : this.close());
  }

  override close() {
    if (this.isClose) return;
    this.set.stop();
    this.board.end();
    super.close();
  }
}
