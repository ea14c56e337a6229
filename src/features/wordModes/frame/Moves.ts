import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { Slide, type Way } from './Slide';
import type { WordModeBaseViewUI } from './WordModeBaseViewUI';

type Done = () => void;

const ABOVE = 1300;
const BESIDE = 700;
/** Where monster and book end when the exercise takes more room than the book. */
const STUDY = { monster: 100, book: 330, hasPet: false };
const QUIZ = { monster: 345, book: 640, hasPet: true };

/** How pet, monster, book and the content of the book come in and leave. */
export class Moves {
  /** The entrance runs. */
  isAppearing = false;
  private readonly content = new Slide(this.frame);
  private readonly pet = new Slide(this.frame);
  private readonly monster = new Slide(this.frame);

  constructor(private readonly frame: InstanceType<typeof WordModeBaseViewUI>) {}

  /** The content slides, so that a tap may meet what nobody aimed at. */
  get isContentMoving() {
    return this.isAppearing || this.content.busy;
  }

  /** Pet and monster come from both sides, then the book drops between them. */
  enter(content: GameNode, done?: Done) {
    this.appear([content, this.frame.plBook], { y: -ABOVE }, () => this.showFromAbove(content, done));
  }

  /** The pet leaves again and the monster takes its place, so that the content has more room. */
  enterStudy(content: GameNode, done?: Done) {
    this.enterBeside(content, STUDY, done);
  }

  /** The book becomes a page behind two grids of cards; pet and monster meet beside it. */
  enterQuiz(content: GameNode, done?: Done) {
    this.enterBeside(content, QUIZ, done);
  }

  private enterBeside(content: GameNode, { monster, book, hasPet }: typeof STUDY, done?: Done) {
    const { plBook, petBox, monsterBox } = this.frame;
    plBook.x = book;
    this.appear([content, plBook], { x: BESIDE }, () => {
      if (!hasPet) this.slidePet(petBox.x, petBox.x - BESIDE);
      this.slideMonster(monsterBox.x, monster);
      this.showFromSide(content, done);
    });
  }

  private appear(parts: GameNode[], { x = 0, y = 0 }: Way, bringContent: Done) {
    const { petBox, monsterBox } = this.frame;
    this.isAppearing = true;
    for (const part of parts) assign(part, { x: part.x + x, y: part.y + y });
    this.slidePet(petBox.x - BESIDE, petBox.x, undefined, 1000);
    const arrived = () => {
      bringContent();
      this.isAppearing = false;
    };
    this.slideMonster(monsterBox.x + BESIDE, monsterBox.x, arrived, 1000);
  }

  slidePet(from: number, to: number, done?: Done, ms = 500) {
    this.slide(this.pet, this.frame.petBox, from, to, ms, done);
  }

  slideMonster(from: number, to: number, done?: Done, ms = 500) {
    this.slide(this.monster, this.frame.monsterBox, from, to, ms, done);
  }

  /** Nobody waits for a fighter that isn't there. */
  private slide(slide: Slide, fighter: GameNode, from: number, to: number, ms: number, done?: Done) {
    if (slide.busy) return done?.();
    fighter.x = from;
    slide.by([fighter], { x: to - from, ms: fighter.visible ? ms : 0 }, done);
  }

  hideAbove(content: GameNode, done?: Done, instant = false) {
    this.moveContent(content, { y: -ABOVE, ease: 'backIn' }, done, instant);
  }

  showFromAbove(content: GameNode, done?: Done, instant = false) {
    this.moveContent(content, { y: ABOVE }, done, instant);
  }

  showFromSide(content: GameNode, done?: Done, instant = false) {
    this.moveContent(content, { x: -BESIDE }, done, instant);
  }

  private moveContent(content: GameNode, way: Way, done?: Done, instant = false) {
    this.content.by([content, this.frame.plBook], { ...way, ms: instant ? 0 : 500 }, done);
  }
}
