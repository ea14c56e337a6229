import { expect, test, vi } from 'vitest';
import { onUncaught } from '../../src/engine/errors';
import { release } from '../../src/engine/owner';
import { MessageManager } from '../../src/net/MessageManager';

test('a message reaches all who listen, on their owners and as long as these live, also when one fails', () => {
  const failed = vi.fn();
  onUncaught(failed);
  const heard: unknown[] = [];
  const screen = (name: string) => ({
    name,
    hear(payload?: number) {
      heard.push([this.name, payload]);
    },
  });
  const [closing, hub, map] = ['closing', 'hub', 'map'].map(screen);
  const fail = () => {
    release(closing);
    throw new Error('broken');
  };
  MessageManager.listen('changeHouse', fail, {});
  for (const owner of [closing, hub]) MessageManager.listen('changeHouse', owner.hear, owner);
  const stop = MessageManager.listen('showTutorial', map.hear, map);

  MessageManager.sendMessage('changeHouse', 7);
  MessageManager.sendMessage('showTutorial');
  stop();
  MessageManager.sendMessage('showTutorial');
  expect(heard).toEqual([
    ['hub', 7],
    ['map', undefined],
  ]);
  expect(failed).toHaveBeenCalledOnce();
});
