/*
 * Pins down the helpers for texts, times, hashes and decryption by examples, mostly tables of
 * input and expected result, with the odd inputs beside the usual ones.
 */
import { createCipheriv, createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { wallClock } from '../../src/engine/time/clock';
import { DataUtil } from '../../src/text/DataUtil';
import { StringUtil } from '../../src/text/StringUtil';
import { TimeFormat } from '../../src/text/TimeFormat';

// The index may be a numeric text. "icecream" has 8 letters, so 8 is already outside and, like -1,
// leaves the text as it was.
test.each([
  [3, 'ice cream'],
  ['0', ' icecream'],
  [8, 'icecream'],
  [-1, 'icecream'],
])('a blank put in at %s', (index, text) => {
  expect(StringUtil.insert('icecream', index, ' ')).toBe(text);
});

// Six underscores are two blanks side by side: the first gets nothing, the second the whole word.
test.each([
  ['I ___ to school ___ day.', 'I go to school every day.', ['go', 'every']],
  ['___ is a ___', 'It is a dog', ['It', 'dog']],
  ['a ______ b', 'a cat b', ['', 'cat']],
  ['the ___ and the ___.', 'the cat and the dog.', ['cat', 'dog']],
])('the blanks of %s', (template, sentence, words) => {
  expect(StringUtil.extractReplacements(template, sentence)).toEqual(words);
});

// A star marks bold runs here. Runs that are empty or only blanks are dropped, yet " c" keeps its
// blank, and a lone "<" is lost.
test.each([
  ['a<b>b</b> c', ['a', '*b', ' c']],
  ['<b></b>  ', []],
  ['a < b', ['a ', ' b']],
  ['<b>one</b><b>two</b>', ['*one', '*two']],
  ['<b>never closed', ['b>never closed']],
])('bold runs of %s', (text, runs) => {
  expect(StringUtil.parseBoldTags(text).map(({ str, bold }) => (bold ? `*${str}` : str))).toEqual(runs);
});

test('values as texts, and texts as JSON', () => {
  expect([0, '', null, undefined].map(StringUtil.getString)).toEqual([0, '', '', '']);
  expect(['123', 'abc', 123].map(StringUtil.isJSON)).toEqual([true, false, false]);
});

// Up to and including 60 the seconds stay as they are, fractions too. Above that they are cut to
// whole ones, and left out when none remain: 120.4 gives 2 minutes.
test.each([
  [75.9, '1分15秒'],
  [120.4, '2分'],
  [60.5, '1分'],
  [60, '60秒'],
  [12.5, '12.5秒'],
  [3, '3秒'],
])('a game of %d seconds took %s', (seconds, text) => {
  expect(DataUtil.getTimingTime(seconds)).toBe(text);
});

// 90,061,000 ms are one day, one hour, one minute and one second. Days are left out when there are
// none.
test.each([
  [90_061_000, true, '1天01时01分01秒'],
  [3_723_000, false, '01时02分'],
  [0, true, '00时00分00秒'],
])('%d ms are left', (ms, withSeconds, text) => {
  expect(TimeFormat.getRemainTimeStr(ms, withSeconds)).toBe(text);
});

// Minutes run on past 59: 3725 seconds are 62 × 60 + 5.
test('clock texts', () => {
  const { mmss } = TimeFormat.TimeEnum;
  expect([59.9, 3725, 6000, null].map((time) => TimeFormat.format(mmss, time))).toEqual([
    '00:59',
    '62:05',
    '100:00',
    '0',
  ]);
});

// Month 2 is March. The clock is set first because differences count from now; a date that has
// passed gives zeros instead of negative numbers.
test('dates are in local time', () => {
  const date = new Date(2024, 2, 5, 9, 7, 3);
  wallClock.setNow(date.getTime());
  expect(DataUtil.getNowFormatDate()).toBe('2024-03-05 9:7:3');
  expect(TimeFormat.getDateString(date)).toBe('2024-03-05 09:07:03');
  expect(TimeFormat.getDateDiff('2024/3/7 12:12:04')).toBe('2天3小时05分钟');
  expect(TimeFormat.getDateDiff('2020/1/1')).toBe('0天0小时00分钟');
});

// Shanghai is eight hours ahead of UTC, so 09:07:03 there is 01:07:03 UTC, whatever the zone of
// the machine.
test('the server tells times of Shanghai', () => {
  expect(TimeFormat.getSeconds('2024-03-05 09:07:03')).toBe(Date.UTC(2024, 2, 5, 1, 7, 3) / 1000);
});

// The curly apostrophe is U+2019, of which Latin-1 keeps just 0x19; hashing it as UTF-8 would give
// another name.
test('voice files are named by the low byte of each character', () => {
  const sentence = 'It’s a dog.';
  const digest = createHash('md5').update(Buffer.from(sentence, 'latin1')).digest('hex');
  expect(DataUtil.hex_md5(sentence)).toBe(digest);
  expect(DataUtil.hex_md5('abc')).toBe('900150983cd24fb0d6963f7d28e17f72');
  expect(DataUtil.hex_md5('')).toBeUndefined();
});

// AES-256 needs a key of 32 bytes and CBC a starting block of 16, so both texts are filled up with
// NUL characters.
test('opens what another program encrypted, and fails for a wrong key', () => {
  const padded = (text: string, length: number) => Buffer.from(text.padEnd(length, '\0'));
  const cipher = createCipheriv('aes-256-cbc', padded('10086', 32), padded('server-key', 16));
  const secret = Buffer.concat([cipher.update('{"Msg":"你好"}'), cipher.final()]).toString('base64');
  expect(DataUtil.aesDecrypt(secret, '10086', 'server-key')).toBe('{"Msg":"你好"}');
  expect(() => DataUtil.aesDecrypt(secret, '10087', 'server-key')).toThrow();
});
