import { timeText } from '../rules/day';
import { Trouble } from '../settings';
import { type Database, openKept } from './Database';
import { hashPassword } from './passwords';

/** Where another process leaves passwords, by the number of the account. The server takes one when its player is heard of. */
export const NEW_PASSWORDS = 'newPasswords';

export interface NewPassword {
  hash: string;
}

/** Gives a player a new password, whether or not the server runs. `wanted`: any name of theirs, the phone, or the number. */
export async function givePassword(folder: string, wanted: string, password: string) {
  const database = openKept(folder);
  try {
    const found = whoIs(wanted, playersIn(database));
    const [player, ...others] = found;
    if (!player)
      throw new Trouble(`${folder} 里没有叫“${wanted}”的玩家
Nobody in ${folder} is called "${wanted}"`);
    if (others.length)
      throw new Trouble(`有几个“${wanted}”，请用编号指定：
Several are called "${wanted}". Name one by number:
${found.map(line).join('\n')}`);
    const text = JSON.stringify({ hash: await hashPassword(password) } satisfies NewPassword);
    await database.write([{ kind: NEW_PASSWORDS, id: player.id, part: '', text }]);
    return player;
  } finally {
    await database.close();
  }
}

type Known = ReturnType<typeof playersIn>[number];

/** All who can log in. */
function playersIn(database: Database) {
  const read = (kind: string, id: number) => JSON.parse(database.read(kind, id, ''));
  return Array.from(database.ids('accounts'), (id) => {
    const { name: login, phone, password, player } = read('accounts', id);
    const { name, level, seenAt, createTime } = read('players', id) ?? player;
    return { id, login, phone, password, name, level, seenAt: seenAt ?? createTime };
  }).filter(({ phone, password }) => phone || password);
}

/** A number is for one alone, also when somebody calls themselves so. */
function whoIs(wanted: string, players: Known[]) {
  const numbered = players.filter(({ id }) => `${id}` === wanted);
  if (numbered.length) return numbered;
  const isWanted = (name?: string) => name?.toLowerCase() === wanted.toLowerCase();
  return players.filter(({ login, name, phone }) => [login, name, phone].some(isWanted));
}

const line = ({ id, login, name, level, seenAt }: Known) =>
  `${id}  ${name} (${login}), level ${level}, last seen ${timeText(seenAt).slice(0, 16)}`;
