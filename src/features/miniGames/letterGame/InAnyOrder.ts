/*
 * Runs the letter game without a lesson. The start button hands all letters to the view; each
 * block dropped over its own hole is put there and counted, and the last one leads after a pause
 * to `sing`. The song and the dance then run side by side, and the end of the song brings the
 * question whether to play again, which goes back to `start` or closes the view.
 */
import { Tool } from '../../../app/Tool';
import { assign } from '../../../engine/assign';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { type Sequence, sequence } from '../../../engine/time/sequence';
import { AGAIN, LEAVE } from '../../../kit/wording';
import { SoundUtil } from '../../../sound/SoundUtil';
import { frameGame } from '../frame/frameGame';
import type { LetterVoice } from '../record/media';
import type { Hands } from './Blocks';
import { HOLES, isOverHole } from './board';
import type { LetterBox } from './LetterBox';
import type { LetterGameView } from './LetterGameView';

const LETTERS = Object.keys(HOLES);

/**
 * Apart from `effect`, because the song needs the same path but is played through `sounds`
 * directly.
 */
const pathOf = (name: string) => `sound/smallgame/lettergame/${name}.wav`;
const effect = (name: string) => SoundUtil.playLocalSound(pathOf(name));

/** How long a letter is sung: some are hurried through, some are held. */
const sung = (letter: string) => ('LMNOP'.includes(letter) ? 200 : 'WY'.includes(letter) ? 500 : 300);

/** Without a lesson all letters fall, and come back in any order. Then they dance to their song. */
export class InAnyOrder implements Hands {
  private putCount = 0;
  private isUpper = true;
  private voice: LetterVoice = 'Letter';
  private dances: Sequence[] = [];

  constructor(private readonly view: LetterGameView) {
    frameGame(view, '字母排序');
    view.starBar.visible = false;
    view.changeBox.visible = true;
    view.startBtn.on('click', () => view.run(LETTERS), view);
    view.uplowBtn.on('click', () => this.changeCase(), view);
    view.soundTypeBtn.on('click', () => this.changeVoice(), view);
  }

  start() {
    // A dance may still be running when the song is over. It is stopped first, and then size and
    // tilt are put back, as it can end in the middle of a turn.
    for (const dance of this.dances) dance.destroy();
    for (const box of this.boxes) assign(box, { scale: 1, rotation: 0 });
    this.putCount = 0;
    this.view.startBtn.visible = true;
  }

  private changeCase() {
    this.isUpper = !this.isUpper;
    this.view.uplowTxt.text = this.isUpper ? '大写字母' : '小写字母';
    // Only the text shown changes. `letter` stays as it is, since blocks and holes are found by
    // it.
    for (const { letterTxt, letter } of this.boxes)
      letterTxt.text = this.isUpper ? letter : letter.toLowerCase();
  }

  private changeVoice() {
    // Tells what the voice becomes, not what it was: coming from 'Sound' it is the name's turn.
    // The change is heard from the next block taken.
    const isName = this.voice === 'Sound';
    this.voice = isName ? 'Letter' : 'Sound';
    this.view.soundTypeTxt.text = isName ? '字母名字' : '字母声音';
  }

  private get boxes(): LetterBox[] {
    return LETTERS.map((letter) => this.view.blocks.find(letter));
  }

  taken(letter: string) {
    this.view.speak(letter, this.voice);
  }

  dropped(letter: string) {
    const { view } = this;
    if (!isOverHole(letter, view.blocks.find(letter))) return;
    view.put(letter);
    // The last letter skips the usual sound and gets the fanfare, with 2500 ms before the song
    // begins.
    if (++this.putCount < LETTERS.length) return effect('starSound');
    effect('fanfare_cellebrate');
    clock.after(2500, () => this.sing(), view);
  }

  /** The song plays also when effects are off, as the letters dance until it ends. */
  private sing() {
    const { view } = this;
    // The player may leave during the song, so the question comes only if the view is still open.
    sounds.play(pathOf('alphabet_song'), { done: () => view.isClose || this.askAgain() });
    // One sequence for all letters, so they swell one after the other, each growing and shrinking
    // for its `sung` time: A takes 600 ms in all, L 400 and W 1000.
    const swell = this.boxes.flatMap((target) =>
      [1.2, 1].map((scale) => ({ target, to: { scaleX: scale, scaleY: scale }, ms: sung(target.letter) })),
    );
    this.dances = [sequence(swell, { done: () => this.rock(), owner: view })];
  }

  private rock() {
    // Here each letter has a sequence of its own, so all rock at once; a round of four turns lasts
    // 1200 ms and ends upright.
    this.dances = this.boxes.map((target) => {
      const turns = [-15, 0, 15, 0].map((rotation) => ({ target, to: { rotation }, ms: 300 }));
      return sequence(turns, { times: 7, owner: this.view });
    });
  }

  private askAgain() {
    const { view } = this;
    Tool.confirm(
      ['letters', '完成了！'],
      () => this.start(),
      null,
      () => view.close(),
      LEAVE,
      AGAIN,
    );
  }
}
