/*
 * Checks that follow draws at once and again when server news changes the data of a followed kind.
 * Messages go in through line.answer and change GameData, and the draw callback reads it back;
 * PbServiceManager is imported just for its side effects. Each test starts from a fresh purse, an
 * empty bag and the starting pet.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { ModuleFactory } from '../../src/core/ModuleFactory';
import { startingPet } from '../../src/core/startingPet';
import { release } from '../../src/engine/owner';
import { MessageManager } from '../../src/net/MessageManager';
import '../../src/service/PbServiceManager';
import { follow } from '../../src/widgets/follow';
import { openLine } from '../service/line';
import { leaveGame } from '../support/leaveGame';

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  line = openLine();
  GameData.userInfoModule = { accountId: 7, coin: 1, diamond: 1, extend: { Stone: 1 } } as never;
  GameData.StaminaRecovery = { Stamina: 1, StaminaLimit: 90 } as typeof GameData.StaminaRecovery;
  GameData.propModuleList = [];
  GameData.petModuleList = [ModuleFactory.getPet(startingPet(102))];
});
afterEach(() => leaveGame(line));

const purse = () => [GameData.userInfoModule.coin, GameData.StaminaRecovery.Stamina];
const bag = () => GameData.propModuleList.map(({ total }) => total);
const pets = () => GameData.getPetModule().closeness;
const money = { TotalCoin: 5, ChangeCoin: 4, TotalDiamond: 1, ChangeDiamond: 0 };

it.each([
  ['purse', purse, 'Money.Change', { Data: money }, [5, 1]],
  ['purse', purse, 'Account.StaminaChange', { Data: { CurrentStamina: 9 } }, [1, 9]],
  ['bag', bag, 'Prop.Change', { ChangeProps: [{ PropID: 101, Total: 3, Change: 3 }] }, [3]],
  ['bag', bag, 'Prop.Show', { Props: [{ PropID: 101, Total: 4 }] }, [4]],
  ['pets', pets, 'Pet.Up', { Data: { ...startingPet(102), Closeness: 8 } }, 8],
] as const)(
  'what shows the %s is drawn at once, and once more for news of it',
  (kind, look, path, told, after) => {
    // This object serves as the key under which the subscription is kept and later released.
    const owner = {};
    const drawn: unknown[] = [];
    const before = look();
    follow(owner, [kind], () => drawn.push(look()));
    line.answer(told, path);
    // The second value proves that GameData is already updated when the callback runs: for
    // Money.Change it goes from [1, 1] to [5, 1].
    expect(drawn).toEqual([before, after]);
    release(owner);
    line.answer(told, path);
    expect(drawn).toHaveLength(2);
  },
);

it('a login that tells everything anew is drawn once', () => {
  let drawn = 0;
  follow({}, ['purse', 'bag', 'pets'], () => drawn++);
  MessageManager.sendMessage('ACCOUNT_INIT_RESPONSE_MSG');
  // One draw comes from follow itself and one from the login, although three kinds are followed.
  expect(drawn).toBe(2);
});
