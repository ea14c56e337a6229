import { expect, it } from 'vitest';
import { lockWhile } from '../../src/app/lockWhile';
import { GameNode } from '../../src/engine/node';
import { stage } from '../../src/engine/stage';
import { step } from '../support/engine';
import { lift, press } from '../support/player';

it('takes one tap until the answer is there, and none of a double tap that comes after it', async () => {
  const button = stage.addChild(Object.assign(new GameNode(), { width: 100, height: 100 }));
  const answers: (() => void)[] = [];
  button.on('click', () => lockWhile(button, new Promise<void>((answer) => answers.push(answer))), button);
  const tapAfter = (ms: number) => {
    press(button, 0, ms);
    lift(button);
    return answers.length;
  };
  expect([tapAfter(1000), tapAfter(1000)]).toEqual([1, 1]);
  answers[0]();
  await step(50);
  expect([tapAfter(1000)]).toEqual([2]);
  answers[1]();
  await step(50);
  expect([tapAfter(200), tapAfter(300)]).toEqual([2, 3]);
  button.destroy();
});
