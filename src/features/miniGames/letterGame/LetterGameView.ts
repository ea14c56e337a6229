import { Tool } from '../../../app/Tool';
import type { CourseGame } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import { randomInt } from '../../../engine/random';
import { Particles } from '../../../engine/skeleton/particles';
import type { Channel } from '../../../engine/sound/channel';
import { sounds } from '../../../engine/sound/sounds';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { type Move, sequence } from '../../../engine/time/sequence';
import { EffectUtil } from '../../../figures/EffectUtil';
import { MIDDLE } from '../../../kit/panels';
import { SoundUtil } from '../../../sound/SoundUtil';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import { playersRunner } from '../frame/playersFigure';
import { type LetterVoice, letterSound } from '../record/media';
import { Blocks } from './Blocks';
import { HOLES, JUMPS } from './board';
import { InAnyOrder } from './InAnyOrder';
import { InOrder } from './InOrder';
import { FOLDER, LetterGameViewUI } from './LetterGameViewUI';

/** The feet of the player on the ground, and in a jump. */
const GROUND = 684;
const HIGH = 481;
const BESIDE = 60;
/** Blocks fall out of the board within so long. */
const LATEST = 500;
const TASK = 'sound/aside/letters/fallen.wav';

/** The player runs along a board of letters and knocks them out; then each has to be put back. */
export class LetterGameView extends gameScreen(LetterGameViewUI) {
  readonly holes = new Map(
    Object.entries(HOLES).map(([letter, place]) => {
      const look = { skin: `${FOLDER}/BlockDropOutline.png`, ...place, ...MIDDLE };
      return [letter, assign(this.board.addChild(new Image()), look)];
    }),
  );
  readonly blocks: Blocks;
  private readonly role = this.roleBox.addChild(playersRunner('run', 0.4));
  private readonly sparks = new Particles();
  private voice?: Channel;
  private isExplained = false;

  constructor(lesson?: CourseGame) {
    super();
    this.name = 'LetterGameView';
    const rules = lesson ? new InOrder(this, lesson) : new InAnyOrder(this);
    // The blocks are made after the screen has its fit: their ground is that of the stage.
    this.blocks = new Blocks(this, rules);
    this.addChild(assign(this.sparks, { source: 'smallgame/lettergame/putin.part', mouseEnabled: false }));
    clock.fast(this);
    rules.start();
  }

  /**
   * The player runs from edge to edge, with three jumps against the board. These letters fall; the first time it is
   * said what to do.
   */
  run(letters: string[], done?: () => void) {
    const { roleBox } = this;
    this.startBtn.visible = this.boxes.mouseEnabled = false;
    assign(roleBox, { x: this.fromStage(stage.width, 0).x + BESIDE, y: GROUND, visible: true });
    const to = (place: { x: number } | { y: number }, ms: number, more: Partial<Move> = {}): Move => ({
      target: roleBox,
      to: { ...place },
      ms,
      ...more,
    });
    const jumps = JUMPS.flatMap(({ x, ms }) => [
      to({ x }, ms, { label: 'run' }),
      to({ y: HIGH }, 250, { ease: 'quadOut', label: 'jump' }),
      to({ y: GROUND }, 250, { ease: 'quadIn', label: 'knock' }),
    ]);
    sequence([...jumps, to({ x: this.fromStage(0, 0).x - BESIDE }, 1000, { label: 'run' })], {
      label: (name) => (name === 'knock' ? this.knock(letters) : this.role.changeAni(name)),
      done: () => this.explain(done),
      owner: this,
    });
  }

  /** Blocks that hang above the player fall out. */
  private knock(letters: string[]) {
    SoundUtil.playLocalSound('sound/smallgame/jumpgrid/jump.wav');
    EffectUtil.shake(this.board, true);
    const above = JUMPS.find(({ x }) => x === this.roleBox.x)?.letters ?? '';
    for (const letter of letters)
      if (above.includes(letter)) clock.after(randomInt(0, LATEST), () => this.blocks.loosen(letter), this);
  }

  private explain(done?: () => void) {
    this.roleBox.visible = false;
    this.boxes.mouseEnabled = true;
    if (this.isExplained) return done?.();
    this.isExplained = true;
    SoundUtil.playLocalSound(TASK);
    const understood = () => {
      SoundUtil.stopSound(TASK);
      done?.();
    };
    Tool.alert('不好，字母乱掉了，请你把它们都放回原位吧。', understood);
  }

  speak(letter: string, voice: LetterVoice) {
    this.voice?.stop();
    this.voice = sounds.play(letterSound(letter.toLowerCase(), voice));
  }

  put(letter: string) {
    const { sparks } = this;
    this.blocks.lock(letter);
    assign(sparks, HOLES[letter]);
    sparks.toTop();
    sparks.start();
    clock.after(500, () => sparks.stop(), this);
  }
}
