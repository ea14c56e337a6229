/*
 * Presses, slides and taps the small behaviours that a layout can attach to a node: growing,
 * clicking, breathing, flashing and fitting a title. Most of them change over time, so each check
 * follows a step of the clock. The button is made anew from a page for every test, and the stage
 * and the setting for sounds are put back afterwards.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { node } from '../../src/engine/layout/description';
import { viewLayout } from '../../src/engine/layout/layout';
import { stage } from '../../src/engine/stage';
import { GameConfig } from '../../src/features/start/GameConfig';
import { AutoSizeImgRunTime } from '../../src/kit/runTime/AutoSizeImgRunTime';
import { BreathLightRunTime } from '../../src/kit/runTime/BreathLightRunTime';
import type { ButtonRunTime } from '../../src/kit/runTime/ButtonRunTime';
import { ClickRunTime } from '../../src/kit/runTime/ClickRunTime';
import { hearSounds, step } from '../support/engine';
import { lift, move, press, tap } from '../support/player';

GameConfig.init();

const size = { width: 100, height: 60 };

/**
 * The layout names the behaviour by a string, so the type of goBtn does not tell of it; hence the
 * cast below.
 */
class PageUI extends viewLayout(
  node('Box', size, node('Box', { var: 'goBtn', runtime: 'runTime/ButtonRunTime', ...size })),
) {}

const elsewhere = { x: 900, y: 600 };
let button: ButtonRunTime;

beforeEach(() => {
  const page = new PageUI();
  page.show();
  button = page.goBtn as unknown as ButtonRunTime;
});
afterEach(() => {
  stage.destroyChildren();
  GameData.playSound = true;
});

it('makes a button of any node: it grows while pressed, shrinks and clicks when let go', async () => {
  const heard = hearSounds();
  press(button);
  await step(150);
  // Grown, but silent: the sound belongs to letting go, not to pressing.
  expect([button.scaleX, button.scaleY, heard.length]).toEqual([1.1, 1.1, 0]);
  lift(button);
  await step(150);
  expect(button.scaleX).toBe(1);
  expect(heard).toMatchObject([{ path: 'sound/click.wav' }]);
});

it('is silent when the finger slides off, when told to be, and while the effects are off', async () => {
  const heard = hearSounds();
  press(button);
  await step(150);
  move(elsewhere);
  await step(150);
  // The button shrinks as soon as the finger has left it, before it is lifted.
  expect(button.scaleX).toBe(1);
  lift(elsewhere);
  button.playSound = false;
  tap(button);
  // Its own sound is switched on again so that the next silence comes from the general setting
  // alone.
  button.playSound = true;
  GameData.playSound = false;
  tap(button);
  expect(heard).toEqual([]);
});

it('breathes as long as it lives', async () => {
  const light = Object.assign(new BreathLightRunTime(), { scaleTime: 300 });
  await step(500);
  // It swings between two sizes, 300 ms each way: after 500 ms it is near 1.3, at 800 near 1.1 and
  // at 1100 near 1.3 again. The comparison allows 0.05 either way.
  expect(light.scaleX).toBeCloseTo(1.3, 1);
  await step(300);
  expect(light.scaleY).toBeCloseTo(1.1, 1);
  await step(300);
  expect(light.scaleX).toBeCloseTo(1.3, 1);
});

it('flashes at a tap', async () => {
  const icon = stage.addChild(Object.assign(new ClickRunTime(), size));
  tap(icon);
  expect(icon.alpha).toBe(0.5);
  await step(600);
  expect(icon.alpha).toBe(1);
});

it('is as wide as a title of half the size, and a margin', () => {
  const background = new AutoSizeImgRunTime();
  const title = { width: 200, x: 0 };
  background.setLabel(title as never);
  // Half of 200 is 100, and a margin of 80 makes 180; the title starts at 40, half the margin.
  expect([background.width, title.x]).toEqual([180, 40]);
});
