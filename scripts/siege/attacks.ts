import { connect } from 'node:net';
import { setImmediate, setTimeout } from 'node:timers/promises';
import { elsewhere, port, SCHOOL, Visitor } from './Visitor';

/** So many do something at once, again and again. */
const all = (many: number, act: (i: number) => Promise<unknown>) =>
  Array.from({ length: many }, async (_, i) => {
    for (;;) {
      await act(i).catch(() => setTimeout(20));
      await setImmediate();
    }
  });

/** A connection on which nothing but this is sent, for a while. */
async function hold(text: string, ms: number) {
  const socket = connect(port).on('error', () => {});
  socket.pause().write(text);
  await setTimeout(ms);
  socket.destroy();
}

const request = (path: string, more = '', method = 'GET') =>
  `${method} ${path} HTTP/1.1\r\nHost: localhost:${port}\r\nX-Forwarded-For: ${elsewhere()}\r\n${more}`;

/** Has so many players, each of whom does something again and again. */
const players = (many: number, house: () => string, act: (player: Visitor) => Promise<unknown>) => {
  const known: Visitor[] = [];
  return all(many, async (i) => {
    known[i] ??= await new Visitor(house()).register();
    const { Code } = await known[i].tell('Client.HeartBeat');
    if (!Code) await known[i].play();
    await act(known[i]);
  });
};

const DEAR = ['MyFriend.Recommend', 'Report.CeRank', 'Prop.ShopCompress', 'Account.Info', 'Ach.Info'];
const askAll = (player: Visitor) => Promise.all(DEAR.map((path) => player.tell(path)));

const minuteOfNoise = () => {
  const sound = Buffer.alloc(44 + 2 * 60 * 16_000, Buffer.from([1, 40, 200, 210, 90, 30]));
  sound.write('RIFF\0\0\0\0WAVEfmt \x10\0\0\0\x01\0\x01\0', 'latin1');
  sound.writeUInt32LE(16_000, 24);
  sound.writeUInt32LE(32_000, 28);
  sound.write('\x02\0\x10\0data', 32, 'latin1');
  sound.writeUInt32LE(sound.length - 44, 40);
  return sound;
};

/** What strangers and scripts can do to the game. */
export const attacks = {
  newConnections: () => all(300, () => hold(request('/check_in', '\r\n'), 20)),
  silentConnections: () => all(5000, () => hold(request('/'), 10_000)),
  bodiesWithoutEnd: () =>
    all(1000, () => hold(request('/act_record/', 'Content-Length: 100000\r\n\r\n{', 'POST'), 5000)),
  unreadFilms: () => all(500, () => hold(request('/assets/videos/eyeDefend.mp4', '\r\n'), 5000)),
  codesForNobody: () =>
    all(200, () => {
      const wanted = JSON.stringify({ url: `https://play.example/${Math.random()}`, inviter_id: 9001 });
      const length = `Content-Length: ${wanted.length}\r\n\r\n`;
      return hold(request('/qrcode/invite_register', length + wanted, 'POST'), 50);
    }),
  wrongPasswords: () =>
    all(200, () =>
      new Visitor().ask('/ope/api/account_login', { AccountName: 'player', LoginPwd: `${Math.random()}` }),
    ),
  newAccounts: () => all(100, async () => (await new Visitor().register()).leave()),
  dearQuestions: () => players(100, elsewhere, askAll),
  playersAtTheSchool: () => players(300, () => SCHOOL, askAll),
  comingAndGoing: () => players(100, elsewhere, (player) => player.play()),
  longRecordings() {
    const sound = minuteOfNoise();
    return players(20, elsewhere, (player) => {
      const form = new FormData();
      form.set('MemberToken', player.token);
      form.set('RequestId', `${Date.now()}`);
      form.set('Word', 'cat');
      form.set('AudioData', new Blob([sound]));
      return player.ask('/audio/word/game', form);
    });
  },
};
