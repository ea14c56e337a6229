/*
 * Sends recordings to a test server, as uploaded files and as Base64 text over the game line, and
 * checks how they are judged, remembered and kept. Where hear is mocked, the test decides what is
 * heard and can tell from the calls whether a recording was judged or an earlier answer given
 * again. Elsewhere the server judges one second of silence itself. The last test works on
 * Recordings directly, without a server.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { wordBooks } from '../../content/words/books';
import { uploads } from '../../server/areas/uploads';
import { boardOf } from '../../server/rules/letterGroups';
import { Recordings } from '../../server/speech/Recordings';
import { writeWav } from '../../server/speech/wav';
import { Client, closeAll, serve, upload } from './client';

/** A sentence takes its time on a busy machine. */
vi.setConfig({ testTimeout: 120_000 });

afterEach(async () => {
  vi.restoreAllMocks();
  await closeAll();
});

test('a recording that could not be judged is judged when it comes again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const server = await serve();
  const { MemberToken } = await Client.play(server, 'player');
  // The first call fails and all later ones give 80.
  vi.spyOn(uploads.game, 'hear')
    .mockRejectedValueOnce(new Error('no memory'))
    .mockResolvedValue({ Score: 80, PhoneScore: { Accuracy: 80, Fluency: 1, Stress: 1, Completion: 1 } });
  // Both attempts carry the same RequestId, so a failure must not be remembered as the answer to
  // it.
  const send = () => upload(server.url, 'game', Buffer.from(''), { MemberToken, Word: 'cat', RequestId: 1 });
  // What the failed attempt returns doesn't matter here, not even whether it throws.
  await send().catch(() => {});
  expect(await send()).toMatchObject({ Code: 200, Score: 80 });
});

const [{ type, edition, grade, units }] = wordBooks;
const unit = { TypeName: type, BookName: edition, Grade: grade, Unit: units[0].name };

test('a phone app that sends its recording hears the same as a page that uploads one', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  // 16,000 samples at a rate of 16,000 are one second, and a new Int16Array is all zeros: silence.
  const file = writeWav({ rate: 16_000, samples: new Int16Array(16_000) });
  const AudioData = file.toString('base64');
  for (const [path, area, fields] of [
    ['word/game', 'WordGame', { Word: 'cat' }],
    ['classification', 'Classification', { ...unit, Word: 'cat' }],
    ['phonics/group', 'PhonicsKidsGroup', { Id: boardOf(1)[0].id, Word: '' }],
    ['phonics/letter', 'PhonicsKidsLetter', { Id: 1 }],
    ['phonics/symbol', 'PhonicsKidsSymbol', { Id: 7 }],
    ['speech', 'Speech', { SId: 100 }],
  ] as const) {
    const uploaded = await upload(server.url, path, file, { MemberToken, ...fields });
    const sent = await client.ask(`${area}.SoundCommit`, { MemberToken, AudioData, ...fields });
    expect(uploaded, path).toMatchObject({ Code: 200 });
    // These two fields are left out of the comparison. JSON.stringify drops a field at any depth
    // when the function returns undefined for it.
    const isKept = (name: string) => ['SoundFile', 'AudioUrl'].includes(name);
    const heard = JSON.stringify(uploaded, (name, value) => (isKept(name) ? undefined : value));
    expect(sent, path).toMatchObject(JSON.parse(heard));
  }
});

test('an upload is judged though the game line has just broken', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  // Cuts the line without a closing handshake. The token from the login must still do for the
  // upload.
  client.socket.terminate();
  const file = writeWav({ rate: 16_000, samples: new Int16Array(16_000) });
  expect(await upload(server.url, 'phonics/letter', file, { MemberToken, Id: 1 })).toMatchObject({
    Code: 200,
  });
});

test('of each player the last answers are kept, and only under numbers', async () => {
  const hear = vi.spyOn(uploads.game, 'hear').mockResolvedValue(undefined);
  const server = await serve();
  const { MemberToken } = await Client.play(server, 'player');
  const isJudged = async (RequestId: number | string) => {
    // Calls of earlier uploads are cleared first, so that only this one is counted.
    hear.mockClear();
    await upload(server.url, 'game', Buffer.from(''), { MemberToken, RequestId });
    return hear.mock.calls.length > 0;
  };
  for (let i = 0; i < 20; i++) await isJudged(i);
  // 19 is still remembered and 0 no longer, so fewer than 20 answers are kept. 19 has to be asked
  // first, as judging 0 anew could push out another.
  expect([await isJudged(19), await isJudged(0)]).toEqual([false, true]);
  // As a number, 400 nines overflow to Infinity, which every other endless number would share. So
  // nothing is remembered under it, and the second upload is judged again.
  const endless = '9'.repeat(400);
  expect([await isJudged(endless), await isJudged(endless)]).toEqual([true, true]);
});

test('one player who records without end takes nobody else their recording', () => {
  const recordings = new Recordings();
  const child = recordings.keep(new Uint8Array(100_000), 'child');
  // 2 << 20 bytes are 2 MiB, so another sends 200 MiB in all. Only the last two of these stay,
  // while the small recording of child, older than all of them, is still there.
  const names = Array.from({ length: 100 }, () => recordings.keep(new Uint8Array(2 << 20), 'another'));
  expect(recordings.get(child)).toBeDefined();
  expect(names.filter((name) => recordings.get(name))).toEqual(names.slice(-2));
  // Each upload goes through all that are kept.
  const empty = Array.from({ length: 1000 }, () => recordings.keep(new Uint8Array(44), 'another'));
  // Recordings this small hardly add up in bytes, so their number must be limited too.
  expect(empty.filter((name) => recordings.get(name)).length).toBeLessThan(300);
});
