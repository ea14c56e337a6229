/*
 * Turns a table of service calls into tests, each of which asks twice: once for a granted answer,
 * once for a refusal. Callbacks, events and tips all land in the one list `line.heard`, so a
 * single comparison covers who was told, with what and in which order.
 */
import { beforeEach, expect, test } from 'vitest';
import { openLine } from './line';

export const line = openLine();

/** The caller's two ears. Each is written down like an event. */
export const done = (answer?: unknown) => line.heard.push(['done', answer]);
export const failed = () => line.heard.push(['failed']);

export const data = { some: 'data' };
const prize = { Coin: 5 };
export const granted = { Code: 200, Data: data, Prize: prize };
export const refused = { Code: 500, Msg: '不行' };
/**
 * A heard frame also carries the `Path` that `answer` adds, so it is matched by the given fields
 * only.
 */
export const frame = (from: object) => expect.objectContaining(from);
export const tip = ['tip', '不行'];

/** Who hears what of an answer with code 200, and of a refusal. */
export const event = {
  withFrame: (name: string) => [[[name, frame(granted)]], [[name, frame(refused)]]],
  withData: (name: string) => [[[name, data]], [[name, undefined]]],
  withPrize: (name: string) => [[[name, prize]], [[name, undefined]]],
  withFrameOrTip: (name: string) => [[[name, frame(granted)]], [tip, ['failed']]],
  withDataOrTip: (name: string) => [[[name, data]], [tip, ['failed']]],
  alone: (name: string) => [[[name, undefined]], [[name, undefined]]],
};
export const caller = {
  getsFrame: [[['done', frame(granted)]], [['done', frame(refused)]]],
  getsData: [[['done', data]], [['done', undefined]]],
  getsFrameOrTip: [[['done', frame(granted)]], [tip, ['failed']]],
  getsDataOrTip: [[['done', data]], [tip, ['failed']]],
};

/** An operation: what it sends, and who hears what of the answers. */
export type Case = [path: string, fields: object, ask: () => void, heard: unknown[][][]];

export function testOperations(cases: Case[]) {
  beforeEach(line.forget);

  test.each(cases)('%s %j', (Path, fields, ask, [onGranted, onRefused]) => {
    ask();
    expect(line.sent()).toEqual([{ Path, ...fields }]);
    line.answer(granted);
    expect(line.heard).toEqual(onGranted);

    // The first answer closed its request, so the call is made again, and the emptied list holds
    // nothing but the refusal's effects.
    line.forget();
    ask();
    line.answer(refused);
    expect(line.heard).toEqual(onRefused);
  });
}
