/*
 * Ties the letter blocks to the physics and to the fingers on the stage. A block that is loosened
 * joins the physics and leaves it again when it is locked into its hole. In between, `take`,
 * `drag` and `drop` follow each finger by its id and tell the `Hands` when a block is taken or let
 * go; what that means for the game is decided there.
 */
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { Physics } from '../../../engine/physics';
import type { PointerEvent } from '../../../engine/pointer';
import { random } from '../../../engine/random';
import type { Screen } from '../../../engine/screen';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/time/tween';
import { HOLES } from './board';
import { LetterBox } from './LetterBox';

/** The rules that decide what becomes of a block. */
export interface Hands {
  taken(letter: string): void;
  dropped(letter: string): void;
}

/** The blocks of all letters: each in its hole, or loose, and then in the player's hands. */
export class Blocks {
  private readonly physics: Physics;
  private readonly boxes = new Map<string, LetterBox>();
  /** What each finger drags. */
  private readonly held = new Map<number, LetterBox>();

  constructor(
    private readonly view: Screen & { boxes: GameNode },
    private readonly hands: Hands,
  ) {
    this.physics = new Physics(view);
    for (const [letter, hole] of Object.entries(HOLES)) {
      const box = assign(view.boxes.addChild(new LetterBox(letter)), hole);
      box.on('down', (event) => this.take(box, event), view);
      this.boxes.set(letter, box);
    }
    this.enclose();
    stage.on('resize', () => this.enclose(), view);
    // Moves and releases are heard on the stage and not on the block, so a finger that slips off
    // its block still drags it and can let it go.
    stage.on('move', (event) => this.drag(event), view);
    stage.on('up', ({ id }) => this.drop(id), view);
  }

  /** The blocks stay on the stage, whatever its shape. */
  private enclose() {
    const { x, y } = this.view.fromStage(0, 0);
    const end = this.view.fromStage(stage.width, stage.height);
    this.physics.enclose({ x, y, width: end.x - x, height: end.y - y });
  }

  find(letter: string) {
    const box = this.boxes.get(letter);
    if (!box) throw new Error(`There is no block of the letter "${letter}"`);
    return box;
  }

  loosen(letter: string) {
    const box = this.find(letter);
    // A block that is loose already must not be added to the physics a second time or get another
    // push.
    if (box.isLoose) return;
    box.isLoose = true;
    box.toTop();
    this.physics.add(box);
    const side = random() < 0.5 ? -1 : 1;
    // The push goes up to 900 to either side and up to 350 upwards, and the spin turns to the same
    // side as the push.
    this.physics.push(box, { x: side * 900 * random(), y: -350 * random() }, side * 400 * random());
  }

  /** The block asks to be taken. */
  hop(letter: string) {
    this.physics.push(this.find(letter), { x: 0, y: -520 }, 0);
  }

  lock(letter: string) {
    const box = this.find(letter);
    // Leaves the physics first, so that nothing moves the block any more once it is set into its
    // hole.
    this.physics.remove(box);
    box.isLoose = false;
    assign(box, { ...HOLES[letter], rotation: 0, scale: 1.3 });
    tween(box, { scaleX: 1, scaleY: 1 }, 500, { ease: 'elasticOut' });
  }

  private take(box: LetterBox, event: PointerEvent) {
    // A block belongs to the first finger that took it; a second finger on it changes nothing.
    if ([...this.held.values()].includes(box)) return;
    this.held.set(event.id, box);
    box.toTop();
    this.drag(event);
    this.hands.taken(box.letter);
  }

  private drag({ id, x, y }: PointerEvent) {
    const box = this.held.get(id);
    if (box) this.physics.pull(box, this.view.fromStage(x, y));
  }

  private drop(id: number) {
    const box = this.held.get(id);
    if (!box) return;
    // The finger and the physics give the block up before `dropped` is told, since the rules may
    // lock it into its hole at once.
    this.held.delete(id);
    this.physics.letGo(box);
    this.hands.dropped(box.letter);
  }
}
