import { expect, test } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { addressOf } from '../../src/net/socket/tries';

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
