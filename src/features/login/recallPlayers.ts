import { phoneFault } from '../../core/rules/accountRules';
import type { Face } from '../../core/serverRecords';
import { storage } from '../../core/storage';
import { faceOf } from '../../figures/avatar';
import { LoginType } from '../../net/LoginType';
import { knowsNobody, recall } from '../../service/knownPlayers';
import { askLogin, readReply } from './loginApi';

interface Recalled extends Face {
  AccountName: string;
  LoginToken: string;
  /** None where the page that they came in by has told none. */
  Place?: number;
}

/**
 * Asked before somebody is remembered, and when the game starts. Safari empties a page that nobody has visited for a
 * week, but the server still knows who plays there.
 */
export function recallPlayers() {
  tellLeft();
  if (!knowsNobody()) return;
  const answered = (text: string) => {
    const { Players = [] } = readReply(text) as { Players?: Recalled[] };
    for (const { AccountName: name, LoginToken: token, Place: place = 0, ...face } of Players) {
      const type = phoneFault(name) ? LoginType.ACCOUNT_PASSWORD : LoginType.SMS_CODE;
      recall({ type, name, token, nickName: face.RealName, face: `${faceOf(face)}`, place });
    }
  };
  askLogin('known', {}, answered, () => {});
}

/**
 * Somebody has logged out. Until the server has heard it, it would name the player to this browser, should the page be
 * emptied. It ends no login that came later.
 */
export function tellLeft(done = () => {}) {
  const left = storage.getItem('left');
  if (!left) return;
  const answered = (text: string) => {
    if (readReply(text).Code === 200) storage.removeItem('left');
    done();
  };
  askLogin('logout', JSON.parse(left), answered, done);
}
