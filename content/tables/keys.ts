import type { KeyPlace } from '../../src/core/state/LoadedTables';
import { tablesIn } from '../written';

const table = tablesIn('tables/keys.txt');

/** The keys that can be typed: where the hand is drawn for them, the finger, and their codes. */
export const alphabet: KeyPlace[] = table('keys', 'id name #x #y finger #keyCode #andriodCode');

/** Where the letter keys stand on the keyboard of finger practice. */
export const keyboard: Omit<KeyPlace, 'andriodCode'>[] = table(
  'finger practice',
  'id name #x #y finger #keyCode',
);
