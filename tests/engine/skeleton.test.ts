/*
 * Plays small skeleton and frame animations from files given in memory and checks poses, pictures
 * and the order of events. Playing may be asked for before the file is there; once it is, 'ready'
 * comes first and 'end' after a pass. Time goes on while a figure is out of sight, but its pose is
 * set only when it can be seen or has reached its end. Figures share a loaded file, while slots
 * and their pictures belong to one figure.
 */
import type { Sprite } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import type { FrameAnimationFile, SkeletonFile } from '../../src/engine/formats';
import { GameNode } from '../../src/engine/node';
import { prepareToDraw } from '../../src/engine/sight';
import { Animation } from '../../src/engine/skeleton/frameAnimation';
import { Skeleton } from '../../src/engine/skeleton/skeleton';
import { stage } from '../../src/engine/stage';
import { png, step, useFiles } from '../support/engine';

/**
 * The hat rests at y = -30 with the red part, 20 wide. Nod lasts 200 and adds 10 to y, so halfway
 * the hat is at -25, turned by 45 degrees and showing the blue part, 8 wide.
 */
const pet: SkeletonFile = {
  parts: { red: [0, 0, 20, 10], blue: [20, 0, 8, 8] },
  bones: [
    { name: 'root', x: 5 },
    { name: 'head', parent: 'root', y: -30 },
  ],
  slots: [
    { name: 'hat', bone: 'head', part: 'red' },
    { name: 'cape', bone: 'root' },
  ],
  skins: { cold: { cape: 'blue' } },
  animations: {
    idle: { duration: 500 },
    nod: {
      duration: 200,
      bones: {
        head: {
          y: [
            [0, 0],
            [200, 10, 'linear'],
          ],
          rotation: [
            [0, 0],
            [200, 90],
          ],
        },
      },
      slots: { hat: { part: [[100, 'blue']] } },
      sounds: [
        [0, 'hello'],
        [150, 'bye'],
      ],
    },
  },
};
/**
 * Each picture stands for 100, so clip one lasts 200 and clip two 100.
 */
const halo: FrameAnimationFile = { interval: 100, clips: { one: ['a.png', 'b.png'], two: ['b.png'] } };

beforeEach(() => {
  const pictures = { 'pet.png': png(40, 20), 'a.png': png(10, 10), 'b.png': png(30, 30) };
  useFiles({ ...pictures, 'pet.sk': pet, 'halo.ani': halo, 'broken.sk': { bones: 1 } });
});

function make(url = 'pet.sk') {
  const skeleton = stage.addChild(new Skeleton());
  // Events are gathered in the order in which they come. The listeners are added before the url is
  // set, so none can be missed.
  const told: string[] = [];
  skeleton.on('end', () => told.push('end'), skeleton);
  skeleton.on('ready', () => told.push('ready'), skeleton);
  skeleton.on('sound', (path: string) => told.push(path), skeleton);
  skeleton.url = url;
  return { skeleton, told };
}

const sprite = (skeleton: Skeleton, slot: string) => skeleton.getSlotByName(slot)?.sprite as Sprite;

it('keeps what was asked before its file was there, and ends once at the end of each pass', async () => {
  const { skeleton, told } = make();
  skeleton.play('nod');
  skeleton.showSkin('cold');
  expect(told).toEqual([]);
  await step(100);
  expect(told).toEqual(['ready']);
  // The cape has no part of its own; the width of 8 comes from the skin asked for before loading.
  expect(sprite(skeleton, 'cape').width).toBe(8);
  await step(400);
  expect(told).toEqual(['ready', 'end']);

  skeleton.play('idle', { loop: true });
  // Idle lasts 500, so a loop of 1100 passes its end twice, at 500 and at 1000.
  await step(1100);
  expect(told).toEqual(['ready', 'end', 'end', 'end']);
  skeleton.stop();
  await step(2000);
  expect(told.length).toBe(4);
});

it('rests behind another screen, and stands in its last pose when it is seen again', async () => {
  const { skeleton } = make();
  const screen = stage.addChild(new GameNode());
  screen.addChild(skeleton);
  await step(100);
  skeleton.play('nod');
  screen.visible = false;
  // The position object is kept and read again later, so it shows the sprite's place at the time
  // of each check.
  const { position } = sprite(skeleton, 'hat');
  await step(100);
  expect(position.y).toBe(-30);
  // In all 300 have passed, more than the 200 of nod. The final pose of -20 is set although the
  // screen is still hidden.
  await step(200);
  expect(position.y).toBe(-20);
});

it('rests beside the stage, and takes its pose in the frame in which it can be seen', async () => {
  const { skeleton } = make();
  await step(100);
  const { position } = sprite(skeleton, 'hat');
  skeleton.x = -200;
  skeleton.play('nod');
  await step(100);
  expect(position.y).toBe(-30);
  skeleton.x = -30;
  // No time passes between the move and this call, so the pose for 100 of 200 must come from
  // prepareToDraw itself.
  prepareToDraw();
  expect(position.y).toBeCloseTo(-25);
});

it.each(['gone.sk', 'broken.sk', 'pet.sk', ''])(
  'lets whoever waits for the end of what is missing go on after a second: "%s"',
  async (url) => {
    const { skeleton, told } = make(url);
    await step(100);
    skeleton.play('no such animation');
    // The wait is counted from play, not from the url: nothing after 900, and one end by 1100.
    await step(900);
    expect(told).not.toContain('end');
    await step(200);
    expect(told.filter((event) => event === 'end')).toHaveLength(1);
  },
);

it('starts again from its own end once a step, however long the step is', async () => {
  const { skeleton, told } = make();
  await step(100);
  // The handler starts the same animation from within its end. At rate 100 a single frame is worth
  // many passes of 200, so without a limit of one end a step this would go round and round.
  skeleton.on('end', () => skeleton.play('nod'), skeleton);
  skeleton.rate = 100;
  skeleton.play('nod');
  await step(100);
  expect(told).toEqual(['ready', 'end', 'end', 'end']);
});

it('pauses before the first frame, goes on, and plays at its rate', async () => {
  const { skeleton, told } = make();
  skeleton.play('nod');
  skeleton.pause();
  await step(600);
  // The file has loaded meanwhile, but the paused figure stays at the start and tells no end.
  expect([told, sprite(skeleton, 'hat').y]).toEqual([['ready'], -30]);
  skeleton.rate = 0.5;
  skeleton.resume();
  // At half rate 200 count as 100, the middle of nod. A further 300 count as 150 and pass the end.
  await step(200);
  expect(sprite(skeleton, 'hat').y).toBeCloseTo(-25);
  expect(sprite(skeleton, 'hat').angle).toBeCloseTo(45);
  await step(300);
  expect(told).toEqual(['ready', 'end']);
});

it('plays a stretch, and tells sounds only when asked and until it is stopped', async () => {
  const { skeleton, told } = make();
  await step(50);
  // The stretch is 80 long and contains 'bye' at 150, which is not told because tellsSounds is
  // still off.
  skeleton.play('nod', { from: 100, to: 180 });
  await step(120);
  expect(told).toEqual(['ready', 'end']);
  skeleton.tellsSounds = true;
  skeleton.play('nod');
  await step(100);
  // Stopped at about 100, nod has told 'hello' from its start but reaches neither 'bye' nor its
  // end.
  skeleton.stop();
  await step(300);
  expect(told).toEqual(['ready', 'end', 'hello']);
});

it('shares a file among figures, whose slots change one by one', async () => {
  const [one, other] = [make().skeleton, make().skeleton];
  await step(50);
  one.getSlotByName('hat')?.replaceSkin('');
  other.getSlotByName('hat')?.replaceSkin('b.png');
  expect(one.getSlotByName('no such slot')).toBeUndefined();
  await step(50);
  const widths = () => [one, other].map((skeleton) => sprite(skeleton, 'hat').texture.width);
  expect(widths()).toEqual([1, 30]);
  // Nod changes the hat's part at 100, but a slot replaced by hand keeps its picture.
  one.play('nod');
  await step(150);
  expect(widths()).toEqual([1, 30]);
  // After reset the slot follows the animation again, which by now shows the blue part, 8 wide.
  one.getSlotByName('hat')?.reset();
  await step(33);
  expect(widths()).toEqual([8, 30]);
  // What an animation changed is gone with it.
  one.play('idle');
  expect(widths()).toEqual([20, 30]);
  // Destroying one figure must not take the shared file from the other, even after a long wait.
  one.destroy();
  await step(6000);
  expect(sprite(other, 'cape')).toBeDefined();
});

it('shows a clip picture by picture, and ends like a skeleton', async () => {
  const animation = new Animation();
  let ends = 0;
  animation.on('end', () => ends++, animation);
  animation.source = 'halo.ani';
  animation.play('one', false);
  await step(100);
  expect(animation.skin).toBe('a.png');
  await step(66);
  expect([animation.skin, ends]).toEqual(['b.png', 0]);
  // Without a loop the clip stays on its last picture and tells one end.
  await step(500);
  expect([animation.skin, ends]).toEqual(['b.png', 1]);
  // Played without a second argument the clip loops, so 250 bring two ends of 100 each and the
  // count goes from 1 to 3.
  animation.play('two');
  await step(250);
  expect(ends).toBe(3);
  animation.play('no such clip', false);
  // A missing clip also tells an end after about a second, so whoever waits for it goes on.
  await step(1200);
  expect(ends).toBe(4);
});
