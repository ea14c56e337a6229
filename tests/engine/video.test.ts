/*
 * Drives a video through films that the test support stands in for, with time moved by step and
 * browser events raised by hand. Each test collects what the video tells, in order, and compares
 * it with position and playing. What is asked too early, too late or against the will of the
 * browser matters most here.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { page } from '../../src/engine/page';
import { Video } from '../../src/engine/video';
import { step } from '../support/engine';
import { useFilms } from '../support/films';

const EVENTS = ['metadata', 'ready', 'held', 'ended', 'failed'] as const;

/** A video that writes down what it tells. */
function open(url: string) {
  const video = new Video();
  const told: string[] = [];
  for (const event of EVENTS) video.on(event, () => told.push(event), {});
  video.url = url;
  return { video, told };
}

/**
 * Renewed for each test; its entries are in the order in which the films were opened. The name
 * missing is left out of the list on purpose of the failing tests.
 */
let opened: ReturnType<typeof useFilms>;
beforeEach(() => {
  opened = useFilms({ song: { duration: 8, width: 640, height: 360 }, other: {}, live: { duration: 0 } });
});

it('keeps what was asked before it could play, and ends once', async () => {
  const { video, told } = open('song');
  Object.assign(video, { position: 5, volume: 0.3 });
  video.play();
  // The position asked for is reported at once, although the film has told nothing yet.
  expect([video.position, told]).toEqual([5, []]);
  await step(1000);
  expect(told).toEqual(['metadata', 'ready']);
  expect([video.width, video.height, video.film.duration, opened[0].film.volume]).toEqual([640, 360, 8, 0.3]);
  expect(video.position).toBeCloseTo(6, 0);
  await step(5000);
  expect(told).toEqual(['metadata', 'ready', 'ended']);
  expect([video.position, video.playing]).toEqual([8, false]);
  // Playing a film that has ended starts it from the beginning: one second later it stands near 1,
  // not at 8.
  video.play();
  await step(1000);
  expect(video.position).toBeCloseTo(1, 0);
});

it('is told to play within the tap, also before its length is known', () => {
  const { video, told } = open('song');
  const play = vi.spyOn(opened[0].film, 'play');
  video.play();
  // A browser may refuse a play that doesn't come directly from a tap, so the call must reach the
  // film at once and can't wait for metadata.
  expect(play).toHaveBeenCalledOnce();
  // What a browser refuses now is asked again later.
  opened[0].events.held();
  expect([video.playing, told]).toEqual([true, []]);
});

it('tells nothing of a film that was paused at its end, replaced or destroyed', async () => {
  const paused = open('song');
  paused.video.play();
  await step(7000);
  // Seven of the eight seconds have run, so without the pause the end would fall well within the
  // next step.
  paused.video.pause();
  await step(5000);
  expect(paused.told).not.toContain('ended');

  const replaced = open('missing');
  replaced.video.url = 'other';
  await step(100);
  expect(replaced.told).toEqual(['metadata', 'ready']);

  const gone = open('song');
  gone.video.destroy();
  gone.video.play();
  gone.video.url = 'other';
  await step(100);
  expect(gone.told).toEqual([]);
  // The films are song, missing, other and song again; the address given after destroy opens no
  // fifth.
  expect(opened).toHaveLength(4);
});

it('tells a missing file once, and can be given another', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { video, told } = open('missing');
  video.play();
  await step(100);
  expect([told, video.playing]).toEqual([['failed'], false]);
  video.url = 'live';
  video.play();
  // A film of length 0 has no end to reach, so even after 20 seconds no end is told.
  await step(20_000);
  expect(told).toEqual(['failed', 'metadata', 'ready']);
});

it('stands still while the page is hidden, and when the browser holds it', async () => {
  const { video, told } = open('song');
  video.play();
  await step(2000);
  page.hidden = true;
  page.emit('visibility');
  await step(3000);
  page.hidden = false;
  page.emit('visibility');
  await step(1000);
  // Two seconds before and one after: the three hidden ones don't count.
  expect(video.position).toBeCloseTo(3, 0);
  // Once the film runs, a hold by the browser is told and stops it, unlike a refusal before it was
  // ready.
  opened[0].events.held();
  expect([video.playing, told.at(-1)]).toEqual([false, 'held']);
});
