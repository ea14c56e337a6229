import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import { release } from '../../../engine/owner';
import type { Channel } from '../../../engine/sound/channel';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { type Sequence, sequence } from '../../../engine/time/sequence';
import { tween } from '../../../engine/time/tween';
import type { LoadingScene } from './LoadingScene';
import { nextQuestion, type Question } from './question';

const HIDDEN = 230;
const UP = 20;
/** After so long all hamsters have come up for the first time; then they only settle. */
export const ALL_UP = 950;
const THINKING_TIME = 10_000;

const RIGHT = { mark: 'img/loading/right.png', box: 'img/loading/greenbox.png', color: '#81a269' };
const WRONG = { mark: 'img/loading/wrong.png', box: 'img/loading/wrongbox.png', color: '#b14347' };

interface Burrow {
  box: GameNode;
  rat: GameNode;
  answer: Image;
  result: Image;
}

/** Hear a word and tap the picture that a hamster brings up. Turns follow each other until the game is ended. */
export class ListeningGame {
  private readonly burrows: Burrow[];
  private question!: Question;
  private beckoning?: Sequence;
  /** On a slow line the voice may still be on its way when the next word is asked for. */
  private voice?: Channel;

  constructor(private readonly scene: LoadingScene) {
    const { ratBox1, ratBox2, ratBox3, rat1, rat2, rat3 } = scene;
    const { answerIcon1, answerIcon2, answerIcon3, resultIcon1, resultIcon2, resultIcon3 } = scene;
    this.burrows = [
      { box: ratBox1, rat: rat1, answer: answerIcon1, result: resultIcon1 },
      { box: ratBox2, rat: rat2, answer: answerIcon2, result: resultIcon2 },
      { box: ratBox3, rat: rat3, answer: answerIcon3, result: resultIcon3 },
    ];
    for (const [i, { box }] of this.burrows.entries()) box.on('click', this.choose, this, i);
    scene.soundBtn.on('click', this.speak, this);
    this.nextTurn();
  }

  end() {
    this.hideFinger();
    release(this);
  }

  private nextTurn() {
    this.question = nextQuestion();
    const { word, meaning, pictures } = this.question;
    const { wordTxt, cnTxt, cnBg } = this.scene;
    wordTxt.text = word;
    cnTxt.text = meaning;
    cnBg.visible = false;
    for (const [i, { answer, result }] of this.burrows.entries()) {
      answer.skin = `img/loading/${pictures[i]}.png`;
      result.visible = false;
    }
    this.takeAnswers(true);
    this.popUp();
    this.speak();
  }

  /** One hamster after the other. */
  private popUp() {
    for (const [i, { rat }] of this.burrows.entries()) {
      rat.y = HIDDEN;
      tween(rat, { y: UP }, 500 + 200 * i, { ease: 'backOut', delay: 300 * i, owner: this });
    }
  }

  /** The word is heard whatever the player's switches say: without it the game makes no sense. */
  private speak() {
    this.voice?.stop();
    this.voice = sounds.play(`sound/loading/${this.question.word}.wav`);
  }

  private choose(chosen: number) {
    this.takeAnswers(false);
    const { right } = this.question;
    if (chosen === right) {
      this.judge(chosen, RIGHT);
      sounds.play('sound/right.wav');
      clock.after(1000, this.nextTurn, this);
    } else {
      this.judge(chosen, WRONG);
      sounds.play('sound/wrong.wav');
      clock.after(800, this.showRight, this);
    }
  }

  private judge(chosen: number, { mark, box, color }: typeof RIGHT) {
    const { cnBg, cnTxt } = this.scene;
    this.mark(chosen, mark);
    cnBg.skin = box;
    cnTxt.color = color;
    cnBg.visible = true;
  }

  private showRight() {
    this.mark(this.question.right, RIGHT.mark);
    clock.after(1000, this.nextTurn, this);
  }

  private mark(burrow: number, skin: string) {
    const { result } = this.burrows[burrow];
    result.skin = skin;
    result.visible = true;
    result.scale = 0.4;
    tween(result, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut', owner: this });
    if (burrow === this.question.right) this.cheer(burrow);
  }

  /** The right picture jumps for joy, also when it was missed. */
  private cheer(burrow: number) {
    const { answer } = this.burrows[burrow];
    answer.scale = 0.6;
    tween(answer, { scaleX: 1, scaleY: 1 }, 700, { ease: 'elasticOut', owner: this });
  }

  /** A player who hesitates for long is shown the right picture. */
  private takeAnswers(open: boolean) {
    for (const { box } of this.burrows) box.mouseEnabled = open;
    this.hideFinger();
    if (open) clock.after(THINKING_TIME, this.showFinger, this);
    else clock.cancel(this.showFinger, this);
  }

  private showFinger() {
    const { guideFinger } = this.scene;
    const { x, y } = this.burrows[this.question.right].box;
    const low = y + 100;
    assign(guideFinger, { x, y: low, visible: true });
    const bob = { target: guideFinger, ms: 500, ease: 'sineInOut' } as const;
    const moves = [
      { ...bob, to: { y: low - 20 } },
      { ...bob, to: { y: low } },
    ];
    this.beckoning = sequence(moves, { times: 0, owner: this });
  }

  private hideFinger() {
    this.beckoning?.destroy();
    this.scene.guideFinger.visible = false;
  }
}
