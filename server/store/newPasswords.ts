import { Trouble } from '../settings';
import { openKept } from './Database';
import { hashPassword } from './secrets';

/** Where another process leaves passwords, by the number of the account. The server takes them at the next login. */
export const NEW_PASSWORDS = 'newPasswords';

export interface NewPassword {
  hash: string;
}

/** Gives the account with this name, or phone, a new password, whether or not its server runs. */
export async function givePassword(folder: string, login: string, password: string) {
  const database = openKept(folder);
  try {
    const wanted = login.toLowerCase();
    const id = [...database.ids('accounts')].find((each) => {
      const { name, phone } = JSON.parse(database.read('accounts', each, ''));
      return name.toLowerCase() === wanted || phone === login;
    });
    if (!id) throw new Trouble(`Nobody in ${folder} is called "${login}"`);
    const text = JSON.stringify({ hash: await hashPassword(password) } satisfies NewPassword);
    await database.write([{ kind: NEW_PASSWORDS, id, part: '', text }]);
  } finally {
    await database.close();
  }
}
