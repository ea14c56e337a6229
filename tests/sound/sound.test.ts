/*
 * Checks which sounds start, from what address, and when callers learn that they are over. Started
 * sounds are recorded in heard, in the order of starting, and last until the test ends them or
 * something else stops them. Settings and music are shared between the tests, so each one begins
 * with the stored keys removed and the settings applied again.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { storage } from '../../src/core/storage';
import { GameNode } from '../../src/engine/node';
import { release } from '../../src/engine/owner';
import { music } from '../../src/engine/sound/sounds';
import { AudioMgr } from '../../src/sound/AudioMgr';
import { SoundUtil } from '../../src/sound/SoundUtil';
import { say } from '../../src/sound/say';
import { applySoundSettings, flip, quietMusic } from '../../src/sound/soundSettings';
import { phoneticVoice } from '../../src/sound/voicePaths';
import { hearSounds, step } from '../support/engine';

const server = 'https://content.example';
const device = { ...navigator };

let heard: ReturnType<typeof hearSounds>;
const paths = () => heard.map(({ path }) => path.replace(server, ''));

beforeEach(() => {
  heard = hearSounds({ untilEnded: true });
  // Must come before applySoundSettings, which would otherwise take over what an earlier test
  // stored, such as a bgmValue of 80.
  for (const key of ['bgmOn', 'soundOn', 'bgmValue', 'useUS'] as const) storage.removeItem(key);
  GameData.ASSETS_URL = server;
  applySoundSettings();
});
afterEach(() => Object.assign(navigator, device));

test.each<[string, Partial<typeof GameData>, string[]]>([
  ['all on', {}, ['click', 'aside', 'guide', 'letter', 'server', 'voice']],
  ['effects off', { playSound: false }, ['aside', 'guide', 'letter', 'server', 'voice']],
  ['narration off', { playAside: false }, ['click', 'guide', 'letter', 'server', 'voice']],
  ['level 0', { soundSet: 0 }, ['voice']],
])('what is heard with %s; the rest ends at once', (_, switches, expected) => {
  Object.assign(GameData, switches);
  const packed = {
    click: 'sound/click.wav',
    aside: 'sound/aside/zuhe/des.wav',
    guide: 'sound/guide/w1.wav',
    letter: 'sound/smallgame/lettergame/aSound.wav',
    server: `${server}/assets/sounds/story/1.wav`,
  };
  const silent: string[] = [];
  // A sound that may not play calls back at once, inside this loop; one that plays would call back
  // only at its end, which doesn't come here. So silent holds just the names that stayed mute.
  for (const [name, path] of Object.entries(packed))
    SoundUtil.playLocalSound(path, 0.3, () => silent.push(name));
  SoundUtil.playSound('/assets/sounds/words/a.wav');
  expect([...Object.keys(packed), 'voice'].filter((name) => !silent.includes(name))).toEqual(expected);
  // The voice has no callback and can't get into silent, so only this count shows that it really
  // played: at level 0 it is the single sound.
  expect(heard).toHaveLength(expected.length);
});

test('questions, tasks and the words of a game are said though the effects are off; narration goes with them', () => {
  flip('soundOn');
  const lines = [
    'sound/guide/ask/buyStamina.wav',
    `${server}/assets/sounds/words/at.wav`,
    'sound/aside/games/menu.wav',
  ];
  // Both sound/aside paths look alike, but games/menu.wav is said and books/first.wav, as
  // narration, is not.
  for (const line of [...lines, 'sound/aside/books/first.wav']) say(line, new GameNode());
  expect(heard.map(({ path }) => path)).toEqual(lines);
});

// The folder en is the American one for words, but for sentences it is the other one, beside us. A
// question mark must become %3F, or it would begin a query; the space in Ice cream stays. Each row
// holds a function, so that the path is made only after useUS is set.
test.each<[boolean, (done?: () => void) => void, string]>([
  [true, () => AudioMgr.playRemoteWord('Ice cream'), '/assets/sounds/glossary/words/en/Ice cream.wav'],
  [false, () => AudioMgr.playRemoteWord('cat'), '/assets/sounds/glossary/words/uk/cat.wav'],
  [
    true,
    () => AudioMgr.playRemoteSentence('hello'),
    '/assets/sounds/sentence/us/5d41402abc4b2a76b9719d911017c592.wav',
  ],
  [
    false,
    () => AudioMgr.playRemoteSentence('hello'),
    '/assets/sounds/sentence/en/5d41402abc4b2a76b9719d911017c592.wav',
  ],
  [
    true,
    () => AudioMgr.playSound(phoneticVoice('[ʃ]')),
    '/assets/sounds/phonetic/53b9469fe4dfe77546b67e7cb5fdc10e.wav',
  ],
  [true, () => SoundUtil.playSound('/assets/sounds/words/who?.wav'), '/assets/sounds/words/who%3F.wav'],
])('voices (American: %s) %#', (american, play, path) => {
  GameData.useUS = american;
  play();
  expect(paths()).toEqual([path]);
});

test('a voice ends its caller once: at its end, or after 6 s when it never plays', async () => {
  const done = vi.fn();
  AudioMgr.playSound('/assets/sounds/short.wav', () => done('short'));
  AudioMgr.playSound('/assets/sounds/long.wav', () => done('long'));
  // Unlike playLocalSound, playSound does not call back at once for a click that is switched off:
  // its caller waits out the 6 s.
  GameData.playSound = false;
  AudioMgr.playSound('/assets/sounds/点击按钮.wav', () => done('click'));
  await step(1000);
  heard[0].end();
  expect(done.mock.calls).toEqual([['short']]);
  await step(4900);
  expect(done).toHaveBeenCalledTimes(1);
  await step(200);
  // Too late: at 6.1 s the long voice was already given up, so its real end brings no second call.
  heard[1].end();
  expect(done.mock.calls).toEqual([['short'], ['long'], ['click']]);
});

test("nobody hears two voices at once: an explanation gives way to the word, which isn't said over itself", () => {
  say('sound/aside/zuhe/des.wav', new GameNode());
  AudioMgr.playRemoteWord('dog', () => {});
  AudioMgr.playRemoteWord('dog');
  // The second 'dog' started nothing while the first was playing; once that has ended, the word
  // may be said again, as the third sound.
  heard[1].end();
  AudioMgr.playRemoteWord('dog');
  expect(heard.map(({ state }) => state)).toEqual(['stopped', 'ended', 'playing']);
});

test('music follows its switch, and on an iPhone does not even start', () => {
  const HOME = 'sound/bgm/house_bgm.mp3';
  SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  SoundUtil.playLocalMusic('sound/bgm/card_game.mp3', 1);
  expect(heard.map(({ loops, volume, state }) => [loops, volume, state])).toEqual([
    [0, 0.5, 'stopped'],
    [100, 0.5, 'playing'],
  ]);
  storage.setItem('bgmOn', '0');
  SoundUtil.playMusic(HOME);
  // With bgmOn at 0 music still starts, but at volume 0, and becomes the current channel. Once
  // paused, it is not resumed either.
  expect([heard[2].volume, SoundUtil.currSoundChannel?.path]).toEqual([0, HOME]);
  SoundUtil.currSoundChannel?.pause();
  SoundUtil.resumeMusic();
  expect(heard[2].state).toBe('paused');
  Object.assign(navigator, { userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X)' });
  SoundUtil.playMusic('never');
  expect(heard).toHaveLength(3);
});

test('music comes back when the last screen that needs quiet has closed', () => {
  storage.setItem('bgmValue', '80');
  applySoundSettings();
  SoundUtil.playMusic('sound/bgm/house_bgm.mp3');
  const screens = [{}, {}];
  screens.forEach(quietMusic);
  // Applying the settings while screens need quiet must not bring the music back. The volume stays
  // 0 after the first release too, and only the second makes the stored 80 into 0.8.
  applySoundSettings();
  const volumes = [music.volume];
  for (const screen of screens) {
    release(screen);
    volumes.push(music.volume);
  }
  expect(volumes).toEqual([0, 0, 0.8]);
});

test('asks the content server whether a file is there, by its path or its whole address', async () => {
  const asked = vi.fn(async (address: string) => {
    if (address.includes('lost')) throw new Error('no network');
    return { status: address.includes('cat') ? 200 : 404 };
  });
  vi.stubGlobal('fetch', asked);
  const ask = (path: string) => new Promise((answer) => SoundUtil.checkRemoteResource(path, answer));
  const answers = [ask('/a/cat.wav'), ask(`${server}/a/cat.wav`), ask('/a/none.wav'), ask('/a/lost.wav')];
  expect(await Promise.all(answers)).toEqual([true, true, false, false]);
  // The bare path got the server put in front, and the whole address did not get it twice. A fetch
  // that throws counts as not there, like a 404.
  expect(asked.mock.calls[0]).toEqual(asked.mock.calls[1]);
  vi.unstubAllGlobals();
});
