/*
 * Checks the rules of registration on both buses: what a removal takes off, who is reached by a
 * message already under way, and what the death of an owner ends. The buses outlive a test, so
 * each test works under a key of its own and notes what it hears in a fresh list.
 */
import { beforeEach, expect, test } from 'vitest';
import { release } from '../../src/engine/owner';
import { MessageEvent } from '../../src/net/MessageEvent';
import { MessageManager } from '../../src/net/MessageManager';
import { TestDis } from '../../src/net/TestDis';

let heard: unknown[];
let key: string;
let count = 0;
const hear = (name: string) => (payload: unknown) => heard.push([name, payload]);

beforeEach(() => {
  heard = [];
  // The counter is never reset, so handlers left behind by one test can't answer in the next.
  key = `Test.Key${count++}`;
});

test('one removal takes off one registration, the oldest', () => {
  MessageManager.addMessage(key, 'Hub', hear('first'));
  MessageManager.addMessage(key, 'Hub', hear('second'));
  // A registration without a handler must not break the sending; it leaves no entry.
  MessageManager.addMessage(key, 'Shop', null);
  MessageManager.removeMessage(key, 'Hub');
  MessageManager.sendMessage(key);
  expect(heard).toEqual([['second', null]]);
});

test('a message goes to those registered when it was sent', () => {
  MessageManager.addMessage(key, 'Hub', () => {
    MessageManager.removeMessage(key, 'Shop');
    // Each sending adds one more market, which hears from the next sending on. The first adds one
    // too late for 1; the second reaches that one with 2 and adds another, which stays silent
    // here.
    MessageManager.addMessage(key, 'Market', hear('market'));
  });
  MessageManager.addMessage(key, 'Shop', hear('shop'));
  MessageManager.sendMessage(key, 1);
  expect(heard).toEqual([['shop', 1]]);
  MessageManager.sendMessage(key, 2);
  expect(heard).toEqual([
    ['shop', 1],
    ['market', 2],
  ]);
});

test('an error of a handler reaches the sender and ends the message', () => {
  const hub = {
    fail() {
      // The text of the error tells whether the fourth argument of addMessage became the receiver.
      throw new Error(this === hub ? 'on its receiver' : 'astray');
    },
  };
  MessageManager.addMessage(key, 'Hub', hub.fail, hub);
  MessageManager.addMessage(key, 'Shop', hear('shop'));
  expect(() => MessageManager.sendMessage(key)).toThrow('on its receiver');
  expect(heard).toEqual([]);
});

test('of two screens with one name, the one that closes first stops listening', () => {
  const [page, pageAbove] = [{}, {}];
  MessageManager.listen(key, 'WordPage', hear('page'), page);
  MessageManager.listen(key, 'WordPage', hear('page above'), pageAbove);
  // Both pages are registered as WordPage, so only the object given last to listen can tell them
  // apart. Removal by name would take off the oldest, which is the wrong one here.
  release(pageAbove);
  MessageManager.sendMessage(key, 1);
  expect(heard).toEqual([['page', 1]]);
});

test('an empty key registers nothing', () => {
  MessageManager.addMessage('', 'Hub', hear('hub'));
  MessageManager.sendMessage('');
  expect(heard).toEqual([]);
});

test('a notice reaches each owner once, until it is taken off or dies', () => {
  const owner = { name: 'bag', heard: (value: unknown) => heard.push(value) };
  const other = {};
  TestDis.AddNotice(key, owner, owner.heard);
  TestDis.AddNotice(key, owner, owner.heard);
  TestDis.AddNotice(key, other, hear('other'));
  TestDis.Emit(key, 1);
  expect(heard).toEqual([1, ['other', 1]]);
  TestDis.OffNotice(key, owner, owner.heard);
  release(other);
  TestDis.Emit(key, 2);
  // Still the two entries of the first notice: one owner was taken off, the other released.
  expect(heard).toHaveLength(2);
});

test('every event is known by its own name but one', () => {
  const odd = Object.entries(MessageEvent).filter(([name, value]) => name !== value);
  expect(odd).toEqual([['CLEAR_ROOM_ITEM_EVENT', 'MessageEvent.CLEAR_ROOM_ITEM_EVENT']]);
  // The count catches a name that was dropped or added, which the comparison of names and values
  // would let pass.
  expect(Object.keys(MessageEvent)).toHaveLength(168);
});
