/*
 * Checks the films from their scripts to the finished video. The first two tests compare the names
 * the course asks for with the known films, and look for faults in each script without making a
 * video. The last one makes a short film and reads it back, comparing its tracks and the times of
 * its sentences with the timetable of the same script.
 */
import { ALL_FORMATS, BufferSource, EncodedPacketSink, Input } from 'mediabunny';
import { expect, test } from 'vitest';
import { films } from '../../content/films';
import type { Film } from '../../content/films/Film';
import { filmFaults } from '../../content/films/filmFaults';
import { makeFilm } from '../../content/films/make';
import { lengthOf, sentencesOf, timetable } from '../../content/films/timetable';
import { courseGames } from '../../content/phonics/courseGames';
import { letterGroups } from '../../content/texts/letterGroups';
import { symbolVideos } from '../../src/core/rules/symbolVideos';

test('everything that the phonics course shows a film of has one', () => {
  const lessons = courseGames.filter(({ Type }) => Type === '学习');
  // Names are built as the course asks for them: each letter gives two, such as letter/a and
  // write/a, and a symbol's name is its url without the ending.
  const asked = [
    ...lessons.map(({ Id }) => `course/${Id}`),
    'course/letterMusic',
    ...[...'abcdefghijklmnopqrstuvwxyz'].flatMap((letter) => [`letter/${letter}`, `write/${letter}`]),
    ...symbolVideos.map(({ url }) => `symbol/${url.replace('.mp4', '')}`),
    ...letterGroups.flat(2).map(({ letters }) => `group/${letters}`),
  ];
  const known = films();
  expect(asked.filter((name) => !known[name])).toEqual([]);
});

test('every film can be told', () => {
  // Each entry is a function that builds the film, so it has to be called. The name goes before
  // the fault to show which script to mend.
  const faults = Object.entries(films()).flatMap(([name, film]) =>
    filmFaults(film()).map((fault) => `${name}, ${fault}`),
  );
  expect(faults).toEqual([]);
});

/**
 * The Chinese line between two English ones matters: it takes time in the film but must not appear
 * among the sentences.
 */
const short: Film = {
  place: 'sky',
  cast: { fox: { pet: 'huli01', x: 300 } },
  script: [
    { who: 'fox', says: 'Hello!' },
    { who: 'fox', tells: '你好！' },
    { who: 'fox', says: 'Good morning!' },
  ],
};

test('a film is made with pictures and sound as long as its script, and tells when its sentences are said', async () => {
  // The server makes another one in turns with it.
  const [film] = await Promise.all([makeFilm(short), makeFilm({ ...short, script: short.script.slice(1) })]);
  const input = new Input({ source: new BufferSource(film), formats: ALL_FORMATS });
  const steps = await timetable(short);
  const [video, audio] = [await input.getPrimaryVideoTrack(), await input.getPrimaryAudioTrack()];
  const length = lengthOf(steps);
  expect([video?.codec, audio?.codec]).toEqual(['avc', 'aac']);
  // Whoever winds it begins with a picture that stands alone. The file says which those are.
  const pictures = video && new EncodedPacketSink(video);
  // Both lookups ask for the last key picture up to the end of the film, first by what the file
  // marks as one, then with the packet itself checked. Equal times mean that the marks are right.
  const [said, real] = [false, true].map((verifyKeyPackets) =>
    pictures?.getKeyPacket(length, { verifyKeyPackets }),
  );
  expect((await said)?.timestamp).toBe((await real)?.timestamp);
  // A missing track counts as 0 seconds and fails. The 0.15 seconds leave room for pictures and
  // sound that come in whole pieces.
  for (const track of [video, audio])
    expect(Math.abs(((await track?.computeDuration()) ?? 0) - length)).toBeLessThan(0.15);

  const sentences = await sentencesOf(short);
  expect(sentences.map(({ text }) => text)).toEqual(['Hello!', 'Good morning!']);
  const [first, second] = sentences;
  // The Chinese greeting lies between them.
  expect(first.from < first.to && first.to + 0.5 < second.from && second.to < length).toBe(true);
}, 120_000);
