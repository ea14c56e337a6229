/*
 * Runs Reading from the opening of the microphone to its outcome, with uploads, microphone, server
 * connection and phone app under the test's control. read() starts a reading and pushes both its
 * callbacks and its final outcome to told, so that list shows the whole course in order. A full
 * reading counts 3, 2, 1, 0, turns to judging, uploads, and passes the reply through commit to get
 * a score, or ends with a reason. Tests move time with step, and a reply needs a further step
 * before its outcome appears.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { GameNode } from '../../src/engine/node';
import { screens } from '../../src/engine/stack';
import { wallClock } from '../../src/engine/time/clock';
import { PbSocket } from '../../src/net/PbSocket';
import { setShell } from '../../src/net/shell';
import type { MicrophoneDialog } from '../../src/widgets/speaking/MicrophoneDialog';
import { Reading } from '../../src/widgets/speaking/Reading';
import { hearSounds, step } from '../support/engine';
import { catchUploads, fakeMicrophone, newVisit, noMicrophone } from '../support/microphone';
import { insideApp, insideBrowser } from '../support/phoneApp';

interface Score {
  Score: number;
}

const alert = vi.fn();
let uploads: ReturnType<typeof catchUploads>;
let microphone: ReturnType<typeof fakeMicrophone>;
/** What the screen was told, and how it ended. */
let told: unknown[];
let button: GameNode;
/**
 * Readings are kept here so that afterEach can cancel those still running; their timers could
 * otherwise reach into the next test.
 */
const begun: Reading<Score>[] = [];

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  alert.mockClear();
  setShell({ alert });
  uploads = catchUploads();
  newVisit();
  microphone = fakeMicrophone();
  told = [];
  button = new GameNode();
  // The upload address is made from the socket host with port 8000, and MEMBER_TOKEN travels along
  // as the MemberToken field.
  Object.assign(GameData, {
    SOCEKT_URL: 'wss://game',
    WEB_PORT: 8000,
    MEMBER_TOKEN: 'me',
    withEngine: false,
  });
});
afterEach(async () => {
  for (const reading of begun.splice(0)) reading.cancel();
  screens.find('MicrophoneDialog')?.close();
  await step(500);
  insideBrowser();
  GameData.withEngine = false;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const commit = vi.fn(async (found: unknown): Promise<Score | undefined> => found as Score);

function read(text = 'cat', more = {}) {
  const upload = { path: '/audio/game', fields: { Word: text } } as const;
  const reading = new Reading<Score>(
    { text, upload, commit, ...more },
    {
      button,
      asked: () => told.push('asked'),
      opened: () => {},
      listening: (left) => told.push(left),
      judging: () => told.push('judging'),
    },
  );
  begun.push(reading);
  reading.outcome.then((outcome) => told.push(outcome));
  return reading;
}
/**
 * 128 equal samples have a level equal to their value, so loud can be compared directly with
 * reading.level.
 */
const speak = (loud = 0.5) => microphone.hear(new Float32Array(128).fill(loud));

test('the page records for three seconds, uploads, and brings the score', async () => {
  const reading = read();
  await step();
  speak();
  expect(reading.level).toBeCloseTo(0.5);
  await step(3100);
  expect(told).toEqual([3, 2, 1, 0, 'judging']);
  expect([microphone.open, uploads.sent]).toMatchObject([
    0,
    [{ address: 'https://game:8000/audio/game', fields: { MemberToken: 'me', Word: 'cat' } }],
  ]);
  uploads.answer({ Code: 200, Score: 88 });
  await step();
  expect(told.at(-1)).toEqual({ score: { Code: 200, Score: 88 } });
});

test('a page that hangs in the last second counts down to nothing, and no further', async () => {
  const reading = read();
  await step(2100);
  // The clock jumps past the end in one go; the countdown must go from 1 to a single 0 and not
  // below.
  wallClock.advance(4000);
  await step();
  reading.cancel();
  expect(told).toEqual([3, 2, 1, 0, 'judging']);
});

// Cases without a third value speak at 0.5, so their silence comes from the reply and not from the
// level. Three failed uploads with about a second between them end as lost, an abort ends the
// reading at once, and 16 seconds without a reply are too late.
test.each([
  ['silence', () => uploads.answer({ Score: 0, Result: 0 }), 0.002],
  ['silence', () => uploads.answer({ Data: { SuggestedScore: 0, Words: [] } }), 0.002],
  ['silence', () => uploads.answer({ Score: 0, Result: 0, IsSilent: true })],
  ['silence', () => uploads.answer({ Phone: { SuggestedScore: 0 } })],
  ['unjudged', () => uploads.answer({ Code: 400 })],
  ['unjudged', () => uploads.answer('<html>')],
  [
    'lost',
    async () => {
      for (let i = 0; i < 3; i++) {
        uploads.fail();
        await step(1100);
      }
    },
  ],
  ['cancelled', () => uploads.fail('onabort')],
  ['late', () => step(16_000)],
])('a reading ends without a score: %s', async (reason, happen, loud = 0.5) => {
  const reading = read();
  await step();
  speak(loud);
  // Stopping after 1.1 seconds cuts the countdown at 2, so 1 and 0 are not told.
  await step(1100);
  reading.stop();
  await step();
  await happen();
  await step();
  expect(told).toEqual([3, 2, 'judging', { reason }]);
  await step(20_000);
  expect(told).toHaveLength(4);
});

const badlyRead = { SuggestedScore: 40, Words: [{ Word: 'cat', PronAccuracy: 40 }] };

// At 0.002 the voice is as soft as in the silent cases, but each of these replies shows that
// something was recognised: Result 1, a non-empty Words list or a score above 0.
test.each([{ Result: 1 }, { Data: badlyRead }, { Phone: { SuggestedScore: 82 } }])(
  'a soft voice that was heard gets its score: %o',
  async (reply) => {
    read();
    await step();
    speak(0.002);
    await step(3100);
    uploads.answer(reply);
    await step();
    expect(told.at(-1)).toEqual({ score: reply });
  },
);

test('who was too soft hears what to do, and a hand shows where, until the next try', async () => {
  const heard = hearSounds();
  read();
  await step(3100);
  uploads.answer({ Score: 0, Result: 0 });
  await step();
  expect([heard.map(({ path }) => path), button.children.length]).toEqual([
    ['sound/aside/langdu/louder.wav'],
    1,
  ]);
  read();
  expect(button.children).toEqual([]);
});

test('after a restart of the server a reading is sent once the game is connected again', async () => {
  // The mock holds back the connection, and the test plays it by calling the callback of the last
  // call.
  const connect = vi.mocked(PbSocket.ensureConnected).mockImplementation(() => {});
  const drop = vi.spyOn(PbSocket, 'cleanSocket');
  read();
  await step();
  speak();
  await step(3100);
  expect(uploads.sent).toEqual([]);
  connect.mock.lastCall?.[0]();
  await step();

  // That connection only looked sound.
  uploads.answer({ Code: 402 });
  await step();
  // Code 402 makes the reading drop the socket and ask for a connection again, before it sends the
  // recording a second time.
  expect([uploads.sent.length, drop.mock.calls.length]).toEqual([1, 1]);
  connect.mock.lastCall?.[0]();
  await step();
  uploads.answer({ Code: 200, Score: 88 });
  await step();
  expect([uploads.sent.length, told.at(-1)]).toEqual([2, { score: { Code: 200, Score: 88 } }]);
});

test('a recording that gets lost on its way is sent again, and is known by its number', async () => {
  read();
  await step();
  speak();
  await step(3100);
  uploads.fail();
  await step(1100);
  uploads.answer({ Code: 200, Score: 88 });
  await step();
  const [first, second] = uploads.sent.map(({ fields }) => fields.RequestId);
  // Both uploads carry the same RequestId, so the two can be recognised as one recording.
  expect([uploads.sent.length, second, told.at(-1)]).toEqual([2, first, { score: { Code: 200, Score: 88 } }]);
});

test('the player waits for a whole class to be heard, as long as the server is there', async () => {
  const status = vi.spyOn(PbSocket, 'getStatus').mockReturnValue(true);
  const readWord = async () => {
    read();
    await step();
    speak();
    await step(3100);
  };
  await readWord();
  // 50 seconds are far beyond the 16 that end a reading as late in the test of endings above;
  // while getStatus is true the wait goes on, and once it is false the reading is late within a
  // second.
  await step(50_000);
  uploads.answer({ Code: 200, Score: 88 });
  await step();
  expect(told.at(-1)).toEqual({ score: { Code: 200, Score: 88 } });
  await readWord();
  await step(50_000);
  expect(told.at(-1)).toBe('judging');
  status.mockReturnValue(false);
  await step(1000);
  expect(told.at(-1)).toEqual({ reason: 'late' });
});

test('a connection that comes too late sends nothing of what was given up', async () => {
  const connect = vi.mocked(PbSocket.ensureConnected).mockImplementation(() => {});
  read();
  await step(20_000);
  expect(told.at(-1)).toEqual({ reason: 'late' });
  connect.mock.lastCall?.[0]();
  await step();
  expect(uploads.sent).toEqual([]);
});

test.each([
  ['NotAllowedError', /打开麦克风/],
  ['NotFoundError', /接上带麦克风的耳机/],
  ['UnsafePage', /在装了游戏的电脑上/],
])('%s: the player learns once what to do about the microphone', async (name, help) => {
  noMicrophone(name);
  const tryToRead = async (task = {}) => {
    read('cat', task);
    await step();
    uploads.answer({ Score: 0, Result: 0 });
    await step();
    return (screens.find('MicrophoneDialog') as MicrophoneDialog | undefined)?.helpTxt.text;
  };
  expect(await tryToRead()).toMatch(help);
  expect([told, alert.mock.calls]).toEqual([['judging', { reason: 'noMicrophone' }], []]);
  screens.find('MicrophoneDialog')?.close();
  await step(500);
  // The second try for the same task opens no dialog; a task with another goOn explains it again.
  expect(await tryToRead()).toBeUndefined();
  // Elsewhere the way on is another one.
  expect(await tryToRead({ goOn: '先听一听吧！' })).toMatch(help);
});

test('whoever knows that there is no microphone needs one tap for all tries after which the server leads on', async () => {
  noMicrophone('NotFoundError');
  const answer = async (Result: number) => {
    uploads.answer({ Score: Result, Result });
    await step();
  };
  read();
  await step();
  await answer(0);
  read();
  await step();
  // After the explanation one reading keeps uploading by itself until Result is 1; the two zeros
  // are not told.
  for (const Result of [0, 0, 1]) await answer(Result);
  expect(told.filter((each) => each !== 'judging')).toEqual([
    { reason: 'noMicrophone' },
    { score: { Score: 1, Result: 1 } },
  ]);
  // Each of the four uploads is a new try with its own RequestId, unlike a recording sent again.
  expect(new Set(uploads.sent.map(({ fields }) => fields.RequestId)).size).toBe(4);
});

test('while the browser asks for the microphone the player is told, and a tap goes on without one', async () => {
  let allow = () => {};
  const allowed = new Promise<void>((yes) => {
    allow = yes;
  });
  microphone = fakeMicrophone({ allowed });
  const heard = hearSounds();
  const goOn = async () => {
    await step();
    uploads.answer({ Score: 0, Result: 0 });
    await step();
  };
  const reading = read();
  // The question is told between 400 and 600 ms, so a browser that answers quickly causes no
  // prompt.
  await step(400);
  expect(told).toEqual([]);
  await step(200);
  expect([told, heard.map(({ path }) => path)]).toEqual([['asked'], ['sound/aside/langdu/allow.wav']]);
  // stop ends the wait for permission, and the reading is judged without a recording.
  reading.stop();
  await goOn();
  expect(told.splice(0)).toEqual(['asked', 'judging', { reason: 'noMicrophone' }]);
  // Nobody waits for the same question twice.
  read('cat', { goOn: '先听一听吧！' });
  await step(600);
  await goOn();
  expect(told.splice(0)).toEqual(['judging', { reason: 'noMicrophone' }]);
  allow();
  await step();
  // The permission comes after both readings are over, so no microphone may stay open for them.
  expect(microphone.open).toBe(0);
  read();
  await step();
  expect([microphone.open, told]).toEqual([1, [3]]);
});

test('who is never answered goes on without a microphone, and the network is not blamed', async () => {
  fakeMicrophone({ allowed: new Promise(() => {}) });
  read();
  await step(31_000);
  uploads.answer({ Score: 0, Result: 0 });
  await step();
  expect(told).toEqual(['asked', 'judging', { reason: 'noMicrophone' }]);
});

test('a microphone that gives nothing at all is taken for none at the second try, a soft voice never', async () => {
  const reasons = async (...loud: number[]) => {
    for (const each of loud) {
      read();
      await step();
      speak(each);
      await step(3100);
      uploads.answer({ Score: 0, Result: 0 });
      await step();
    }
    return told.splice(0).flatMap((each) => (each as { reason?: string }).reason ?? []);
  };
  const isExplained = () => !!screens.find('MicrophoneDialog');
  expect(await reasons(0.002, 0.002, 0.002)).toEqual(['silence', 'silence', 'silence']);
  expect(isExplained()).toBe(false);
  // Samples of exactly 0 are taken for silence once and for no microphone the second time, while
  // 0.002 stays silence three times over.
  expect(await reasons(0, 0)).toEqual(['silence', 'noMicrophone']);
  expect(isExplained()).toBe(true);
});

test('who leaves in the middle hears nothing, and no microphone stays open', async () => {
  const reading = read();
  await step(1000);
  expect(microphone.open).toBe(1);
  reading.cancel();
  await step(20_000);
  expect([microphone.open, uploads.sent, told]).toEqual([0, [], [3]]);
});

test('who leaves while a recording is on its way takes it back', async () => {
  const reading = read();
  await step(1000);
  speak();
  await step(3000);
  expect(uploads.open).toHaveLength(1);
  // cancel aborts the open upload; sent stays at 1, so the abort does not count as a failure to be
  // retried.
  reading.cancel();
  await step(1000);
  expect([uploads.open, uploads.sent.length]).toEqual([[], 1]);
});

test('the engine of the phone app listens, and nobody else, however late the app tells of its speech test', async () => {
  const app = insideApp('android');
  GameData.withEngine = true;
  const commitTest = vi.fn(async () => ({ Score: 1 }));
  read('a', { commitTest });
  await step(500);
  // This result arrives while the reading still records, so it is ignored; the score comes from
  // the one after the stop call.
  app.say('getResult', 'of an earlier reading', 'old.wav');
  // The speech test is announced in the middle of the first reading, which still ends through
  // getResult; the second one uses it.
  app.say('isHasSTResult');
  await step(2600);
  app.say('getResult', { Score: 70 }, 'new.wav');
  await step();
  expect(app.calls.filter(([name]) => name === 'jsCallRecord')).toEqual([
    ['jsCallRecord', true, 'ax', false],
    ['jsCallRecord', false, '', false],
  ]);
  expect(told.slice(-2)).toEqual(['judging', { score: { Score: 70 } }]);

  read('a', { commitTest });
  await step(3100);
  const found = { result: { overall: 79.6 } };
  app.say('getSTRecordResult', JSON.stringify(found));
  await step();
  // commitTest gets the parsed result and the overall value rounded, 79.6 to 80, and what it
  // returns becomes the score.
  expect(commitTest.mock.calls).toEqual([[found, 80]]);
  expect(told.at(-1)).toEqual({ score: { Score: 1 } });
});
