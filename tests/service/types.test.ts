import { test } from 'vitest';
import { list, type MembersOf, node } from '../../src/engine/layout/description';
import { MessageManager } from '../../src/net/MessageManager';
import { dataEvent, op, reply } from '../../src/net/protocol/schema';
import { TestDis } from '../../src/net/TestDis';
import { PbServiceManager } from '../../src/service/PbServiceManager';

const { accountService, houseService } = PbServiceManager;
const owner = {};

const wordList = list(
  { var: 'wordList' },
  node('Box', {}, node('Label', { var: 'wordTxt' }), node('Image', { var: 'soundBtn' })),
);
type WordList = MembersOf<typeof wordList>['wordList'];

/** Nobody calls these. Where one of the lines compiles, the error that it expects is missing, and `npm run check` fails. */
const wrong = {
  messages() {
    // @ts-expect-error: a misspelt name
    MessageManager.sendMessage('showTutorail');
    // @ts-expect-error: likewise
    MessageManager.addMessage('MySpace_Inof', owner, () => {});
    // @ts-expect-error: an account is named by its number
    TestDis.Emit('changeHouse', '7');
    // @ts-expect-error: nothing is no account
    TestDis.Emit('changeHouse');
    // @ts-expect-error: the handler takes a text
    TestDis.AddNotice('changeHouse', owner, (account: string) => account);
  },

  descriptions() {
    // @ts-expect-error: only the asker hears a reply
    op('Pet.Up', {}, reply(), 'PET_UP_RESPONSE_MSG');
    // @ts-expect-error: the game has no such event
    op('Pet.Up', {}, dataEvent(), 'PET_UP_RESPONSE');
  },

  async requests() {
    // @ts-expect-error: no such operation
    houseService.Minning(owner);
    // @ts-expect-error: pushes can't be asked for
    accountService.moneyChange(owner);
    // @ts-expect-error: the fields are missing
    houseService.mySpaceWater(owner);
    // @ts-expect-error: a misspelt field
    houseService.mySpaceWater(owner, { FreindId: 8 });
    // @ts-expect-error: a misspelt field that may stay away
    accountService.accountInfo(owner, { AccountID: 8 });
    // @ts-expect-error: a field of an operation that has none
    houseService.Mining(owner, { AccountId: 8 });
    const answer = await houseService.Mining(owner);
    // @ts-expect-error: it may have been refused
    answer.Data;
    // @ts-expect-error: a misspelt part of the answer
    answer?.Data.RecNumm;
  },

  lists(words: WordList) {
    // @ts-expect-error: no such part in the cell
    words.show(['cat'], (cell) => cell.meaningTxt);
    // @ts-expect-error: a misspelt part
    words.onCellTap = (_, hit) => hit === 'sonudBtn';
  },
};

test('names and shapes that are wrong do not compile', () => void wrong);
