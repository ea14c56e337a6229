import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterEach, expect, test, vi } from 'vitest';
import { RecordFolder } from '../../server/store/RecordFolder';
import { Client, closeAll, freshFolder, logIn, serve } from './client';

afterEach(closeAll);

test('players are as they were after a restart, and their tokens still open the game', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  await client.ask('Account.Role', { RoleId: 102 });
  await client.ask('Prop.BuyStamina');
  await closeAll();

  const { port, url } = await serve({ folder: server.folder });
  const back = await Client.open(port);
  const { Data } = await back.ask('Account.Init', { MemberToken });
  expect(Data.User).toMatchObject({ RoleId: 102, ModelId: 102, Coin: 190, Pets: [{ PetModelId: 102 }] });
  expect(Data).toMatchObject({ BuyStaminaNum: 1, StaminaRecovery: { Stamina: 80 } });
  expect((await logIn(url, 'player')).Code).toBe(200);
});

test('no password or token stands on the disk', async () => {
  const server = await serve();
  const { MemberToken } = await Client.play(server, 'player');
  await closeAll();
  const folder = join(server.folder, 'accounts');
  const texts = readdirSync(folder).map((name) => readFileSync(join(folder, name), 'utf8'));
  expect(texts.join()).not.toContain('secret');
  expect(texts.join()).not.toContain(MemberToken);
});

test('a crash in the middle of a write, or a damaged file, costs only the last change', async () => {
  const folder = freshFolder();
  const records = new RecordFolder<{ coin: number }>(folder);
  await records.save(7, { coin: 1 });
  await records.save(7, { coin: 2 });
  writeFileSync(join(folder, '7.json.new'), '{"coin":');
  expect(new RecordFolder(folder).load()).toEqual([{ coin: 2 }]);

  const silent = vi.spyOn(console, 'error').mockImplementation(() => {});
  writeFileSync(join(folder, '7.json'), '{"coin":');
  expect(new RecordFolder(folder).load()).toEqual([{ coin: 1 }]);
  expect(silent).toHaveBeenCalled();
  silent.mockRestore();
});

test('changes that come while a write runs are written too', async () => {
  const folder = freshFolder();
  const records = new RecordFolder<{ coin: number }>(folder);
  const record = { coin: 0 };
  for (record.coin = 1; record.coin < 50; record.coin++) records.save(7, record);
  await records.settle();
  expect(new RecordFolder(folder).load()).toEqual([{ coin: 50 }]);
});
