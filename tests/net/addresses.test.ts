/*
 * Checks how the settings in GameData become the socket's address, by host or as a whole, and the
 * web address for recordings. Each row overwrites the shared settings before it asks.
 */
import { expect, test } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { addressOf } from '../../src/net/socket/tries';
import { speechAddress } from '../../src/phone/recording/speechAddress';

// A bare name gets wss and an IP address ws, unless the setting brings its own scheme. Where one
// kind of address is not set, the other is used for both; a host with port 0 counts as not set, so
// the last row has no address at all.
test.each([
  ['game.test/', 9000, 'other.test/play/', 'wss://game.test:9000', 'wss://other.test/play'],
  ['ws://game.test', 9000, 'ws://other.test', 'ws://game.test:9000', 'ws://other.test'],
  ['127.0.0.1', 9000, undefined, 'ws://127.0.0.1:9000', 'ws://127.0.0.1:9000'],
  ['', 0, 'other.test', 'wss://other.test', 'wss://other.test'],
  ['game.test', 0, undefined, undefined, undefined],
])('host %s with port %i, and %s', (SOCEKT_URL, SOCKET_PORT, SOCKET_WHOLE_URL, byHost, byWhole) => {
  Object.assign(GameData, { SOCEKT_URL, SOCKET_PORT, SOCKET_WHOLE_URL });
  expect(addressOf({ by: 'host', wait: 0 })).toBe(byHost);
  expect(addressOf({ by: 'whole', wait: 0 })).toBe(byWhole);
});

test.each([
  ['game.test', 'https://game.test:9000/audio/game'],
  ['wss://game.test/', 'https://game.test:9000/audio/game'],
  ['ws://192.168.1.5', 'http://192.168.1.5:9000/audio/game'],
  ['localhost', 'http://localhost:9000/audio/game'],
])('recordings for the server at %s go to %s', (SOCEKT_URL, address) => {
  Object.assign(GameData, { SOCEKT_URL, WEB_PORT: 9000 });
  expect(speechAddress('/audio/game')).toBe(address);
});
