/*
 * Measures how the game takes in server messages, against parsing and inflating alone. `openLine`
 * puts a fake socket under the game's connection and returns a function that feeds it text as if
 * the server had sent it. `replies` feeds many small messages of a played level, `packed` one
 * large compressed list. Both make their input before `ratio` starts, so that this work is not
 * measured.
 */
import { strToU8, unzlibSync, zlibSync } from 'fflate';
import { GameData } from '../../src/core/GameData';
import { PbSocket } from '../../src/net/PbSocket';
import { type Socket, webSocket } from '../../src/net/socket/webSocket';
import '../../src/service/PbServiceManager';
import { ratio } from './measure';

/** What the game server tells while a level is played. */
const LEVEL = [
  {
    Path: 'Game.Start',
    Data: {
      BigId: 1,
      SmallId: 1,
      GameMode: 1,
      Answer: [],
      AnswerIndex: 0,
      Correct: 0,
      Score: 0,
      Times: 120,
      Words: ['cat', 'dog', 'pig', 'duck', 'hat', 'cup', 'box', 'bed'],
      WordsCn: ['猫', '狗', '猪', '鸭子', '帽子', '杯子', '盒子', '床'],
      Symbols: ['[kæt]', '[dɒg]', '[pɪg]', '[dʌk]', '[hæt]', '[kʌp]', '[bɒks]', '[bed]'],
    },
  },
  ...['cat', 'dog', 'pig', 'duck', 'hat', 'cup', 'box', 'bed'].map((_, i, words) => ({
    Path: 'Game.Submit',
    Answer: words.slice(0, i + 1),
    Correct: i + 1,
  })),
  { Path: 'Account.StaminaChange', Data: { CurrentStamina: 44 } },
  {
    Path: 'Money.Change',
    Data: { TotalCoin: 1200, ChangeCoin: 200, TotalDiamond: 30, ChangeDiamond: 10 },
  },
  { Path: 'Prop.Change', ChangeProps: [{ PropID: 104, Change: 1, Total: 2, PropName: '提示卡' }] },
  { Path: 'Account.AddExp', Data: { CurrentLevel: 3, CurrentExp: 4, AddExp: 12, UpFlag: 0 } },
  {
    Path: 'Game.Result',
    Prize: { Pass: 1, Coin: 200, Diamond: 10, AddExp: 12, Props: [{ PropID: 104, Change: 1 }] },
    PassState: 1,
    PassHistory: '1,1',
    GameWordNum: { StudyNum: 8, TotalNum: 145, CurrentTime: 61_000, MinTime: 0 },
  },
].map((reply, i) => JSON.stringify({ ...reply, Code: 200, RequestTime: 1_767_225_600_000 + i }));

/**
 * `LEVEL` has 14 messages, so these are 714 whole levels and the first 4 messages of another.
 */
const REPLIES = Array.from({ length: 10_000 }, (_, i) => LEVEL[i % LEVEL.length]);

/** 1 MB of words. */
function bigList() {
  const list: object[] = [];
  // The length grows after each push, so `list.at(-1)` is there; the 1 stands for the comma. It
  // counts characters of JSON, not bytes. 7919 and 100003 share no factor, so no word repeats
  // within the first 100003 entries: entry 1 is `word7919`, entry 13 is `word2944`.
  for (let length = 0; length < 1e6; length += JSON.stringify(list.at(-1)).length + 1)
    list.push({
      Word: `word${(list.length * 7919) % 100_003}`,
      Cn: `意思${list.length % 977}`,
      Symbol: '[wɜːd]',
    });
  return list;
}

/**
 * `btoa` wants one character for each byte. They are joined one by one, because so many bytes as
 * arguments of a single `String.fromCharCode` call can exceed the limit of the JavaScript engine.
 */
const base64 = (bytes: Uint8Array) =>
  btoa(bytes.reduce((binary, byte) => binary + String.fromCharCode(byte), ''));

/** The game's connection, from the text of a message to the records that screens read. */
function openLine() {
  const socket = { readyState: 1, send() {}, close() {} } as unknown as Socket;
  // Must be in place before `ensureConnected`, so that the connection gets this socket.
  webSocket.open = () => socket;
  GameData.SOCKET_WHOLE_URL = 'ws://localhost';
  PbSocket.cleanSocket();
  PbSocket.ensureConnected(() => {});
  // No network stands behind the fake socket, so its opening has to be reported by hand.
  socket.onopen?.call(socket as WebSocket, new Event('open'));
  const read = (data: string) => socket.onmessage?.call(socket as WebSocket, { data } as MessageEvent);
  // The account comes first, before any message that is measured.
  read(
    JSON.stringify({
      Path: 'Account.Init',
      Code: 200,
      Data: { User: { AccountId: 1, RoleId: 101 }, Props: [] },
    }),
  );
  return read;
}

/** Messages of the server, next to the bare parser and inflater doing their part of it. */
export const replies = {
  replies() {
    const read = openLine();
    // Ten rounds of ten turns give each side a million messages in measured time, after another
    // million to warm up.
    return ratio(
      () => {
        for (const text of REPLIES) read(text);
      },
      () => {
        for (const text of REPLIES) JSON.parse(text);
      },
      10,
    );
  },

  packed() {
    const read = openLine();
    const packed = zlibSync(strToU8(JSON.stringify(bigList())));
    const text = JSON.stringify({
      Path: 'NewWord.ListCompress',
      Code: 200,
      Compress: true,
      Data: base64(packed),
    });
    // The bare side starts from the packed bytes, so the outer message and its base64 count only
    // for the game.
    return ratio(
      () => read(text),
      () => JSON.parse(new TextDecoder().decode(unzlibSync(packed))),
      10,
    );
  },
};
