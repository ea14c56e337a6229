/*
 * Checks what the game keeps when a level's result or the answer to a submitted word comes in:
 * passes, prize, equipment and word counts. The level and mode noted by `notePlayedLevel` and
 * `notePlayedMode` decide which history in `GameData` gets the pass, so they have to be noted
 * before the result arrives. The last group runs the same checks on the submit calls of two
 * services.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { ModuleFactory } from '../../src/core/ModuleFactory';
import { hearLevelEnd } from '../../src/service/endingLevel';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { notePlayedLevel, notePlayedMode } from '../../src/service/playedLevel';
import { openLine } from './line';

const line = openLine();
const { fingerService, gameService } = PbServiceManager;
const owner = {};

/**
 * Short names for the lists in `GameData`, so that a test can name the passes it expects in a
 * word.
 */
const HISTORIES = {
  study: 'wordStudyHistoryArr',
  compose: 'normalPassHistoryArr',
  fight: 'fightPassHistoryArr',
  copy: 'copyPassHistoryArr',
  readAloud: 'spellPassHistoryArr',
  meaning: 'meaningHistoryArr',
} as const;

/** The kinds of passes that are noted for island 3, level 12. */
const passes = () =>
  Object.entries(HISTORIES)
    .filter(([, list]) => GameData[list].some(({ bigid, smallid }) => +bigid === 3 && smallid === 12))
    .map(([kind]) => kind);

const events = () => line.heard.map(([event]) => event);

beforeEach(() => {
  for (const list of Object.values(HISTORIES)) GameData[list] = [];
  GameData.petModuleList = ModuleFactory.getPets([{ PetId: 101, PetModelId: 101, PetLevel: 4 }]);
  // Cleared so that a test can tell "no result" from the result of the test before.
  GameData.wordGameResultModule = undefined;
  // Island 3, level 12, in mode 2, which counts as a fight. A test that needs another mode
  // overrides it with `notePlayedMode`.
  notePlayedLevel(3, 12, 2);
  line.forget();
});

const prize = { Pass: 1, Coin: 50, Diamond: 2, AddExp: 6 };

describe('the result of a level', () => {
  // Modes 2 and 6 share the fight list. Of the `Finger.Result` rows only mode 2 notes a pass, but
  // the prize is kept in each row.
  test.each([
    [0, 'Game.Result', ['study']],
    [1, 'Game.Result', ['compose']],
    [2, 'Game.Result', ['fight']],
    [3, 'Game.Result', ['copy']],
    [4, 'Game.Result', ['readAloud']],
    [6, 'Game.Result', ['fight']],
    [7, 'Game.Result', ['meaning']],
    ['', 'Game.Result', []],
    [1, 'Finger.Result', []],
    [2, 'Finger.Result', ['fight']],
    [7, 'Finger.Result', []],
  ] as const)('mode "%s" of %s passes %j', (mode, path, kinds) => {
    notePlayedMode(mode);
    line.answer({ Prize: prize }, path);
    expect(passes()).toEqual(kinds);
    expect(GameData.wordGameResultModule).toMatchObject({ coin: 50, diamond: 2, addExp: 6, pass: true });
  });

  test('a lost level passes nothing, and still has its result', () => {
    line.answer({ Prize: { ...prize, Pass: 0 } }, 'Game.Result');
    expect(passes()).toEqual([]);
    expect(events()).toEqual(['GAME_RESULT_NOTIFY_MSG', 'GAME_REPORT_RESPONSE_MSG']);
  });

  test('that comes late belongs to the level that was left, and not to the one that is played by then', () => {
    const heard: string[] = [];
    hearLevelEnd(() => heard.push('left'), owner);
    gameService.endRequest({});
    // Level 13 begins while the result of level 12 is still on its way.
    notePlayedLevel(3, 13, 1);
    hearLevelEnd(() => heard.push('next'), owner);
    line.answer({ Prize: prize }, 'Game.Result');
    // `passes` looks for level 12 alone, so "fight" shows that the late result went to the old
    // level and its mode 2, not to level 13 and mode 1.
    expect([heard, passes()]).toEqual([['left'], ['fight']]);
    // Closes the first end request before the second is sent. The result after that one reaches
    // the listener of level 13.
    line.answer({}, 'Game.End');
    gameService.endRequest({});
    line.answer({ Prize: prize }, 'Game.Result');
    expect(heard).toContain('next');
  });

  test('a game left before its end has none', () => {
    // A frame with a `PassState` and no prize sets that state, but makes no result and raises no
    // event.
    line.answer({ PassState: 'left' }, 'Game.Result');
    expect(GameData.passStateModule).toBe('left');
    expect([line.heard, GameData.wordGameResultModule]).toEqual([[], undefined]);
  });

  test('moves the player on, and keeps the present of the parents and the words learnt', () => {
    const ParentReward = { RewardName: '风筝', Pic: 'kite.png' };
    const GameWordNum = { StudyNum: 5, TotalNum: 20, CurrentTime: 900, MinTime: 800 };
    // The two extras change places: `ParentReward` comes inside the prize and is kept on
    // `GameData` itself, while `GameWordNum` comes beside the prize and is kept in the result.
    line.answer({ Prize: { ...prize, ParentReward }, GameWordNum, PassHistory: '3,12' }, 'Game.Result');
    expect(GameData).toMatchObject({ nowBigID: 3, ParentReward, wordGameResultModule: { GameWordNum } });
    expect(line.heard.at(-1)).toEqual(['GAME_REPORT_RESPONSE_MSG', '3,12']);
  });
});

describe('a won piece of equipment', () => {
  // `Game.Result` turns 215 into 403 and leaves 999 alone, while `Finger.Result` keeps 215 as it
  // came.
  test.each([
    ['Game.Result', '215', 'equipment3', '403'],
    ['Game.Result', '999', 'equipment3', '999'],
    ['Finger.Result', '404', 'equipment4', '404'],
    ['Finger.Result', '215', 'equipment3', '215'],
  ] as const)('%s gives "%s"', (path, award, slot, name) => {
    line.answer({ Prize: { ...prize, Equipment: award } }, path);
    expect(GameData.wordGameResultModule?.equipment).toBe(name);
    // Only a name that starts with 4 is put on the pet. For the others the slot stays empty,
    // though the result names the piece and the event still goes out.
    expect(GameData.getPetModule()[slot]).toBe(name.startsWith('4') ? name : undefined);
    expect(events()).toContain('EQUIP_UPATE_MSG');
  });
});

describe.each([
  [
    'Game',
    () => gameService.startRequest(owner, { GameMode: '2', BigId: 3, SmallId: 12 }),
    () => gameService.submitRequest(owner, { Word: 'cat' }),
  ],
  [
    'Finger',
    () => fingerService.fingerStartRequest(owner, { GameMode: '4', BigId: 1, SmallId: 1, Difficulty: 5 }),
    () => fingerService.fingerSubmitRequest(owner, { Word: 'cat' }),
  ],
] as const)('%s.Submit', (_, start, submit) => {
  // Five answers with "3" correct make 5 - 3 = 2 errors. `Correct` comes as text and must end up
  // as a number.
  const answers = { Answer: ['a', 'b', 'c', 'd', 'e'], Correct: '3' };
  // Starts a game, answers the start and wipes the record before submitting. The next
  // `line.answer` then belongs to the submit, as that was sent last.
  const begin = (frame: object) => {
    start();
    line.answer({ ...frame });
    line.forget();
    submit();
  };
  const running = { Data: { Words: ['cat'], AnswerIndex: 0, Correct: 0 } };

  test('counts the answers, also those of a refusal', () => {
    begin(running);
    // The code is 500, but the answers in the frame are what counts.
    line.answer({ Code: 500, ...answers });
    expect(GameData.wordGameModule).toMatchObject({ answerIndex: 5, correct: 3, errorCount: 2 });
    expect(line.heard).toEqual([[expect.stringMatching(/SUBMIT_RESPONSE_MSG/), expect.anything()]]);
  });

  test('ignores a word that was answered before', () => {
    begin(running);
    // Code 409 goes before the answers: they are in the frame, yet the index stays 0 and no tip is
    // shown.
    line.answer({ Code: 409, ...answers });
    expect([GameData.wordGameModule?.answerIndex, line.heard]).toEqual([0, []]);
  });

  test('shows a refusal without answers, and changes nothing', () => {
    begin(running);
    line.answer({ Code: 500, Msg: '服务器忙' });
    expect([GameData.wordGameModule?.answerIndex, line.heard]).toEqual([0, [['tip', '服务器忙']]]);
  });

  test('counts nothing without a game', () => {
    begin({});
    // The start brought no data, so there is no game to count in. Even with code 200 and answers,
    // only the text is shown.
    line.answer({ Msg: '没有游戏', ...answers });
    expect([GameData.wordGameModule, line.heard]).toEqual([undefined, [['tip', '没有游戏']]]);
  });
});
