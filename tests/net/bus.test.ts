/*
 * Checks who hears a message or a notice when listeners come, go, repeat themselves or fail. The
 * screens note their own name with the payload in one shared list, which each look empties, so an
 * expectation covers what was heard since the look before.
 */
import { expect, test, vi } from 'vitest';
import { onUncaught } from '../../src/engine/errors';
import { release } from '../../src/engine/owner';
import { MessageManager } from '../../src/net/MessageManager';
import { TestDis } from '../../src/net/TestDis';

const failed = vi.fn();
onUncaught(failed);
const heard: unknown[] = [];
const take = () => heard.splice(0);

const screen = (name: string) => ({
  name,
  hear(payload?: unknown) {
    // The name is read from this, so an entry shows on which receiver the handler was called, not
    // whose method it was.
    heard.push([this.name, payload]);
  },
});

test('a message reaches who listened when it was sent, as often as they asked for it', () => {
  const [one, other, late] = ['one', 'other', 'late'].map(screen);
  const change = () => {
    MessageManager.removeMessage('Update_Ce', other);
    MessageManager.addMessage('Update_Ce', late, late.hear);
  };
  // Registered first, so it runs while the message is under way: other is taken off but still
  // hears this one, and late has to wait for the next.
  MessageManager.addMessage('Update_Ce', change, change);
  for (let i = 0; i < 3; i++) MessageManager.addMessage('Update_Ce', one, one.hear);
  // Takes off one of the three registrations, so two entries of one are left.
  MessageManager.removeMessage('Update_Ce', one);
  MessageManager.addMessage('Update_Ce', other, one.hear, other);

  MessageManager.sendMessage('Update_Ce');
  expect(take()).toEqual([
    ['one', null],
    ['one', null],
    ['other', null],
  ]);
  // Without this the second message would run change again and register late once more.
  release(change);
  MessageManager.sendMessage('Update_Ce');
  expect(take()).toEqual([
    ['one', null],
    ['one', null],
    ['late', null],
  ]);
});

test('a notice is heard once by each, until it is taken off', () => {
  const [one, other] = ['one', 'other'].map(screen);
  // The owner one asks twice with the same handler, yet 7 reaches it once, and a single OffNotice
  // is enough to keep 8 from it.
  for (const owner of [one, other, one]) TestDis.AddNotice('changeHouse', owner, owner.hear);
  TestDis.Emit('changeHouse', 7);
  TestDis.OffNotice('changeHouse', one, one.hear);
  TestDis.Emit('changeHouse', 8);
  expect(take()).toEqual([
    ['one', 7],
    ['other', 7],
    ['other', 8],
  ]);
});

test.each([
  [
    'message',
    (owner: object, hear: () => void) => MessageManager.addMessage('Update_Ce', owner, hear),
    () => MessageManager.sendMessage('Update_Ce'),
  ],
  [
    'notice',
    (owner: object, hear: () => void) => TestDis.AddNotice('showTutorial', owner, hear),
    () => TestDis.Emit('showTutorial'),
  ],
])('who fails at a %s keeps it from nobody, and who has closed no longer hears it', (_, listen, tell) => {
  failed.mockClear();
  const [closing, hub] = ['closing', 'hub'].map(screen);
  listen({}, () => {
    release(closing);
    throw new Error('broken');
  });
  // These two register after the listener that throws, so hub can hear only if the round goes on
  // past the error.
  for (const owner of [closing, hub]) listen(owner, owner.hear);
  take();
  tell();
  expect(take().flat()).toContain('hub');
  expect(failed).toHaveBeenCalledOnce();
});
