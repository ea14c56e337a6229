/*
 * Checks what becomes of a request made through the services: what the asker's promise brings,
 * which events everybody hears and which tips show. The tests send requests over one shared line
 * and hand out the answers themselves, which go to the waiting requests in the order of sending.
 * What askers hear collects in ends. Promises report there only later, so a test awaits settled
 * before it looks.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Owner, release } from '../../src/engine/owner';
import { Dialog } from '../../src/engine/screen';
import { pets } from '../../src/net/protocol/pets';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { service } from '../../src/service/service';
import { openLine } from './line';

const {
  courseGameService,
  friendService,
  gameService,
  grammarTrainService,
  houseService,
  mywordService,
  propService,
} = PbServiceManager;
const REFUSED = { Code: 500, Msg: '不行' };
const tip = ['tip', '不行'];

const line = openLine();
const owner = {};
/** What has come of requests, by who asked. */
let ends: [who: string, answer: unknown][];

/**
 * A request that ends without a frame is noted as undefined; one that never ends leaves no entry,
 * and the tests tell the two apart.
 */
const hear = (who: string, answer: Promise<{ Data?: unknown } | undefined>) =>
  answer.then((frame) => ends.push([who, frame?.Data]));
const ask = (who: string, by: Owner = owner) => hear(who, houseService.recMineAwards(by));
/**
 * setImmediate fires after the promise callbacks that are already waiting, so their entries are in
 * by then.
 */
const settled = () => new Promise(setImmediate);

beforeEach(() => {
  line.end();
  line.forget();
  ends = [];
});

test('each who asks for the same thing hears the answer to the own request, once', async () => {
  ask('first');
  ask('second');
  line.answer({ Data: 1 });
  await settled();
  expect(ends).toEqual([['first', 1]]);
  line.answer({ Data: 2 });
  line.answer({ Data: 3 });
  await settled();
  expect(ends).toEqual([
    ['first', 1],
    ['second', 2],
  ]);
});

test('what costs is one wish until its answer comes, to who asked last; a change of mind is another', async () => {
  const wear = (who: string, PropId: number) => hear(who, propService.useRequest(owner, { PropId }));
  const worn = () => line.sent().map(({ PropId }) => PropId);
  wear('first', 1001);
  wear('other', 1002);
  wear('back', 1001);
  // Only the latest wish still under way is compared: 1001 went out again after 1002, but this
  // repeat sends nothing and takes over the wish, so 'back' ends with undefined and without a tip.
  wear('back again', 1001);
  await settled();
  expect([worn(), ends, line.tips]).toEqual([[1001, 1002, 1001], [['back', undefined]], []]);
  line.answer({ Data: 1 });
  // Answer 1 went to 'first', so the last 1001 is still open: this call joins it, and 'back again'
  // ends with undefined.
  wear('still the last', 1001);
  expect(worn()).toHaveLength(3);
  line.answer({ Data: 2 });
  line.answer({ Data: 3 });
  wear('meant anew', 1001);
  await settled();
  expect(worn()).toHaveLength(4);
  expect(ends.slice(1)).toEqual([
    ['first', 1],
    ['back again', undefined],
    ['other', 2],
    ['still the last', 3],
  ]);
});

test('of a larger record only what the operation names is sent', () => {
  const book = { id: 7, TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上', is_current: 0 };
  mywordService.bookDel(owner, book);
  // bookDel got the whole book, but id and is_current must not arrive; address keeps the three
  // fields that must.
  const { id, is_current, ...address } = book;
  expect(line.sent()).toEqual([{ Path: 'Classification.BookDel', ...address }]);
});

test('a request that gets lost ends too, and gives its place to the next; only quiet ones say nothing', async () => {
  ask('lost');
  line.lose();
  hear('quiet', gameService.SysNoticeList(owner));
  line.lose();
  ask('next');
  line.answer({ Data: 1 });
  await settled();
  expect(ends).toEqual([
    ['lost', undefined],
    ['quiet', undefined],
    ['next', 1],
  ]);
  expect(line.tips).toEqual(['网络异常，请稍后重试']);
});

const told = (name: string, payload: unknown) => [[name, payload]];
const ERROR_NUM = ['GAME_ERROR_NUM_RESPONSE_MSG', undefined];
const frame = (from: object) => expect.objectContaining(from);

test.each([
  ['reply', () => houseService.recMineAwards(owner), [], [tip]],
  ['quiet', () => gameService.SysNoticeList(owner), [], []],
  [
    'dataEvent',
    () => friendService.friendList(owner),
    told('MyFriend_List', 'data'),
    told('MyFriend_List', undefined),
  ],
  [
    'dataEvent under another name',
    () => gameService.gameErrorNum(owner),
    [ERROR_NUM, ['Game_ErrorNum', 'data']],
    [ERROR_NUM, ['Game_ErrorNum', undefined]],
  ],
  [
    'answerEvent',
    () => friendService.friendApplyTo(owner, { FriendId: 8 }),
    told('MyFriend_ApplyTo', frame({ Data: 'data' })),
    told('MyFriend_ApplyTo', frame(REFUSED)),
  ],
  [
    'reply with a name among the events',
    () => grammarTrainService.getCompSubs(owner, { CId: 1 }),
    told('GRAMMARTRAIN_GetCompSubs', 'data'),
    [tip],
  ],
  [
    'grantedData',
    () => mywordService.GetCurrentLearn(owner),
    told('Classification_GetCurrentLearn', 'data'),
    [tip],
  ],
  [
    'grantedAnswer',
    () => courseGameService.GameSubmit(owner, { CourseId: 3, GameName: 'bingo', Star: 2, CostTime: 0 }),
    told('CourseGame_Submit', frame({ Data: 'data' })),
    [tip],
  ],
])(
  '%s: what everybody hears of a yes and of a no; who asked hears of the yes',
  async (_, request, yes, no) => {
    hear('yes', request());
    line.answer({ Data: 'data' });
    // Checked before settled: events go out while answer runs, the asker's promise reports later.
    expect(line.heard).toEqual(yes);
    line.forget();
    hear('no', request());
    line.answer(REFUSED);
    expect(line.heard).toEqual(no);
    await settled();
    // A no gives the asker undefined even where everybody heard the refused frame, as with
    // MyFriend_ApplyTo.
    expect(ends).toEqual([
      ['yes', 'data'],
      ['no', undefined],
    ]);
  },
);

test('who is gone hears nothing, also when they ask on their way out', async () => {
  const [fading, destroyed, dead] = [new Dialog(), new Dialog(), new Dialog()];
  const released = {};
  fading.popup();
  dead.destroy();
  for (const by of [fading, destroyed, dead, released]) ask('gone', by);
  // Closing is enough to silence this asker, though the dialog is not destroyed by then.
  fading.close();
  destroyed.destroy();
  release(released);
  // release ends only what was asked before it; the same object may ask anew. This request is the
  // fifth, behind four whose askers are gone but which still use up answers 0 to 3, so it gets 4.
  ask('released, and back', released);
  for (let answers = 0; answers < 5; answers++) line.answer({ Data: answers });
  await settled();
  expect(fading.destroyed).toBe(false);
  expect(ends).toEqual([['released, and back', 4]]);
});

test('who asked hears of an end when the game fails over the answer', async () => {
  const Failing = service(pets, {
    upRequest() {
      throw new Error('broken');
    },
  });
  hear('up', new Failing().upRequest(owner, { PetId: 101 }));
  // The error leaves through answer, yet the asker's promise still ends, with undefined, and
  // doesn't hang.
  expect(() => line.answer({ Data: {} })).toThrow('broken');
  await settled();
  expect(ends).toEqual([['up', undefined]]);
});
