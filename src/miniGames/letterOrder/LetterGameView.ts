import { keepCovered } from '../../app/fit';
import { Tool } from '../../app/Tool';
import type { CourseGame } from '../../core/courseRecords';
import { assign } from '../../engine/assign';
import type { Remove } from '../../engine/events';
import { Image } from '../../engine/image';
import type { Place } from '../../engine/place';
import { randomInt } from '../../engine/random';
import { Particles } from '../../engine/skeleton/particles';
import type { Channel } from '../../engine/sound/channel';
import { sounds } from '../../engine/sound/sounds';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { type Move, type Sequence, sequence } from '../../engine/time/sequence';
import { EffectUtil } from '../../figures/EffectUtil';
import { MIDDLE } from '../../kit/panels';
import { SoundUtil } from '../../sound/SoundUtil';
import { gameScreen } from '../../widgets/playing/gameScreen';
import { LessonGame, type Stage } from '../frame/LessonGame';
import { playersRunner } from '../frame/playersRunner';
import { letterRun } from '../record/lists';
import { type LetterVoice, letterSound } from '../record/media';
import { Blocks } from './Blocks';
import { HOLES, isOverHole, JUMPS } from './board';
import { FOLDER, LetterGameViewUI } from './LetterGameViewUI';

/** The feet of the player on the ground, and in a jump. */
const GROUND = 684;
const HIGH = 481;
const BESIDE = 60;
/** Blocks fall out of the board within so long. */
const LATEST = 500;
/** Who needs longer, in seconds, doesn't win the star of the stage; there is time enough in the first. */
const LIMITS = [undefined, 240, 140];
/** A lesson of few letters. */
const SHORT = { id: 4, limits: [undefined, 110, 80] };

const effect = (name: string) => SoundUtil.playLocalSound(`sound/smallgame/${name}.wav`);

/** The player runs along a board of letters and knocks them out. Each has to be put back, in the order of the alphabet. */
export class LetterGameView extends gameScreen(LetterGameViewUI) {
  private readonly game: LessonGame;
  private readonly role = this.roleBox.addChild(playersRunner('run', 0.4));
  private readonly holes = new Map(
    Object.entries(HOLES).map(([letter, place]) => {
      const look = { skin: `${FOLDER}/BlockDropOutline.png`, ...place, ...MIDDLE };
      return [letter, assign(this.board.addChild(new Image()), look)];
    }),
  );
  private readonly blocks: Blocks;
  private readonly sparks = new Particles();
  private letters: string[] = [];
  private playIndex = 0;
  private way?: Sequence;
  private blink?: Sequence;
  private call?: Channel;
  private isLate = false;
  private endLimit?: Remove;

  constructor(lesson: CourseGame) {
    super();
    this.name = 'LetterGameView';
    this.game = new LessonGame(this, lesson, { begin: (stage) => this.begin(stage) });
    // After the screen has its fit: their ground is that of the stage.
    this.blocks = new Blocks(this, {
      taken: (letter) => this.speak(letter, this.game.level === 3 ? 'Sound' : 'Letter'),
      dropped: (letter) => this.judge(letter),
    });
    keepCovered(this.bg);
    this.addChild(assign(this.sparks, { source: 'smallgame/lettergame/putin.part', mouseEnabled: false }));
    this.startBtn.on('click', this.run, this);
    clock.fast(this);
    this.game.start();
  }

  /** The first time the player says when; after that the letters fall at once. */
  private begin({ Details: [{ Answer }] }: Stage) {
    this.letters = letterRun(Answer);
    this.playIndex = 0;
    this.limitTime();
    this.showTarget();
    if (!this.startBtn.visible) this.run();
  }

  private limitTime() {
    const { level, gameData } = this.game;
    const seconds = (gameData.Id === SHORT.id ? SHORT.limits : LIMITS)[level - 1];
    this.endLimit?.();
    this.isLate = false;
    if (seconds) this.endLimit = clock.after(seconds * 1000, () => (this.isLate = true), this);
  }

  private get target() {
    return this.letters[this.playIndex];
  }

  /** Its hole blinks. */
  private showTarget() {
    this.blink?.destroy();
    for (const hole of this.holes.values()) hole.alpha = 1;
    const hole = this.holes.get(this.target);
    if (!hole) return;
    const fade = (alpha: number) => ({ target: hole, to: { alpha }, ms: 300 });
    this.blink = sequence([fade(0.3), fade(1)], { times: 0, owner: this });
  }

  /** From edge to edge, with three jumps against the board. */
  private run() {
    const { roleBox } = this;
    this.startBtn.visible = this.boxes.mouseEnabled = false;
    assign(roleBox, { x: this.fromStage(stage.width, 0).x + BESIDE, y: GROUND, visible: true });
    const to = (place: { x: number } | { y: number }, ms: number, more: Partial<Move> = {}): Move => ({
      ...{ target: roleBox, to: { ...place }, ms },
      ...more,
    });
    const jumps = JUMPS.flatMap(({ x, ms }) => [
      to({ x }, ms, { label: 'run' }),
      to({ y: HIGH }, 250, { ease: 'quadOut', label: 'jump' }),
      to({ y: GROUND }, 250, { ease: 'quadIn', label: 'knock' }),
    ]);
    const away = to({ x: this.fromStage(0, 0).x - BESIDE }, 1000, { label: 'run' });
    this.way?.destroy();
    this.way = sequence([...jumps, away], {
      label: (name) => (name === 'knock' ? this.knock() : this.role.changeAni(name)),
      done: () => this.explain(),
      owner: this,
    });
  }

  /** What hangs above the player falls out. */
  private knock() {
    effect('jumpgrid/jump');
    EffectUtil.shake(this.board, true);
    const above = JUMPS.find(({ x }) => x === this.roleBox.x)?.letters ?? '';
    for (const letter of this.letters)
      if (above.includes(letter)) clock.after(randomInt(0, LATEST), () => this.blocks.loosen(letter), this);
  }

  private explain() {
    this.roleBox.visible = false;
    this.boxes.mouseEnabled = true;
    Tool.alert('不好，字母乱掉了，请你把它们都放回原位吧。', this.callTarget, this);
  }

  /** Later stages have to do without. */
  private callTarget() {
    if (this.game.level === 1) this.speak(this.target, 'Letter');
  }

  private speak(letter: string, voice: LetterVoice) {
    this.call?.stop();
    this.call = sounds.play(letterSound(letter.toLowerCase(), voice));
  }

  private judge(letter: string) {
    const box = this.blocks.find(letter);
    if (letter !== this.target) return this.remind(box);
    if (!isOverHole(letter, box)) return;
    this.blocks.lock(letter);
    this.sparkle(HOLES[letter]);
    this.playIndex++;
    this.showTarget();
    if (!this.target) return this.endStage();
    effect('lettergame/starSound');
    this.callTarget();
  }

  /** When another letter was tried in a hole, the right one asks to be taken. */
  private remind(box: Place) {
    if (!Object.keys(HOLES).some((letter) => isOverHole(letter, box))) return;
    this.blocks.hop(this.target);
    this.callTarget();
  }

  private sparkle(place: Place) {
    const { sparks } = this;
    assign(sparks, place);
    sparks.toTop();
    sparks.start();
    clock.after(500, () => sparks.stop(), this);
  }

  private endStage() {
    if (this.isLate) this.game.end();
    else this.game.flyStar({ x: 650, y: 500 });
  }
}
