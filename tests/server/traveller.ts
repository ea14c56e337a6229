/*
 * Plays an island as a child would, for tests that need a whole journey. `cross` looks up which
 * game is open next, `play` fetches its words, checks that they can be answered and sends the
 * answers, until no open game is left. Both work on the one client, and `play` moves the shared
 * clock on before each game. Where the player stands changes when an answer brings a
 * `PassHistory`, and `place` tells it.
 */
import { expect } from 'vitest';
import { POINT_MS } from '../../src/core/rules/staminaRecovery';
import { MODE_COST, WordMode } from '../../src/core/rules/wordMode';
import { CopiedWord } from '../../src/core/rules/wordPlay/CopiedWord';
import { DictatedWord } from '../../src/core/rules/wordPlay/DictatedWord';
import type { LevelWord, WordChunks } from '../../src/core/wordRecords';
import { ComposedWord } from '../../src/features/wordModes/compose/ComposedWord';
import { meaningOptions } from '../../src/features/wordModes/meaning/meaningOptions';
import type { LevelStatus } from '../../src/net/protocol/adventure';
import { modeRows } from '../../src/widgets/levelPanel/modeRows';
import { Client, type Frame, type serve, unpacked } from './client';

/**
 * Types nothing but the letters, so the word must be done without keys for spaces or hyphens:
 * "ice-cream" has to be done after eight letters.
 */
function canType(word: string, written: CopiedWord | DictatedWord) {
  for (const letter of word.replace(/[^a-z]/gi, '')) written.type(letter);
  return written.isDone;
}

/** Whether a child who knows the word finds its answer. */
const canAnswer: Partial<Record<WordMode, (word: LevelWord, chunks: WordChunks) => boolean>> = {
  [WordMode.Meaning]: ({ word, Cn, options = [] }) =>
    meaningOptions({ word, meaning: Cn, symbol: '' }, options).options.length === 3,
  [WordMode.Copy]: ({ word }) => canType(word, new CopiedWord(word)),
  [WordMode.Compose]: ({ word }, chunks) => new ComposedWord(word, chunks).solve().length > 0,
  [WordMode.Dictation]: ({ word }) => canType(word, new DictatedWord(word)),
};

/** Somebody who takes up what each level of an island offers. `clock` tells the server the time. */
export async function traveller(server: Awaited<ReturnType<typeof serve>>, clock: { now: number }) {
  const { client, login, MemberToken } = await Client.play(server, 'player');
  let [island, level] = login.Data.PassHistory.split(',').map(Number);

  async function play(GameMode: WordMode, unit: { BigId: number; SmallId: number; MicroId?: number }) {
    // Time goes on by as much as the stamina for one game needs to come back, so a long journey
    // does not run out of it.
    clock.now += MODE_COST * POINT_MS;
    const words: LevelWord[] = unpacked(await client.ask('WordGame.WordsCompress', { ...unit, GameMode }));
    const chunks = GameMode === WordMode.Compose ? (await client.ask('WordGame.WordGroup', unit)).Data : [];
    // Modes without an entry in `canAnswer` give undefined, not false, and so count as answerable.
    const unanswerable = words.filter((word, i) => canAnswer[GameMode]?.(word, chunks[i]) === false);
    // One comparison of the whole list, so that a failure also names the level, the mode and the
    // words concerned.
    expect([unit, GameMode, words.length > 0, unanswerable]).toEqual([unit, GameMode, true, []]);
    if (GameMode === WordMode.Study || GameMode === WordMode.Copy)
      return client.ask('WordGame.ResultUp', { ...unit, GameMode, CostTime: clock.now });
    // The answers are sent without waiting for one another. The last one's reply stands for the
    // result of the game.
    const answers = words.map(({ word: Word }) =>
      GameMode === WordMode.Reading
        ? client.ask('WordGame.SoundScoreCommit', { Word, Score: 90, MemberToken, AudioData: '' })
        : client.ask('WordGame.Submit', { Word, WordFlag: 0, CostTime: 900 }),
    );
    const last = (await Promise.all(answers)).at(-1) as Frame;
    if (last.PassHistory) [island, level] = last.PassHistory.split(',').map(Number);
    return last;
  }

  /** Gives the levels as they stand at the end. */
  async function cross(BigId: number) {
    const status = async (): Promise<LevelStatus[]> =>
      (await client.ask('WordGame.BigStatus', { BigId })).Data;
    const levels = await status();
    for (const levelData of levels) {
      const { SmallId, Micros } = levelData;
      for (const part of Micros) {
        const next = () =>
          modeRows({ bigId: BigId, smallId: SmallId, levelData, ...part }).find(
            ({ isOpen, isPassed }) => isOpen && !isPassed,
          );
        for (let row = next(); row; row = next()) {
          const { mode, MicroId = part.MicroId } = row.start;
          // Some replies carry the coins in `Prize`, others in `Data` itself.
          const { Data, Prize = Data } = await play(mode, { BigId, SmallId, MicroId });
          expect([SmallId, MicroId, mode, Prize?.Coin > 0]).toEqual([SmallId, MicroId, mode, true]);
          // A row may start another part than the one whose rows are looked through, and the mode
          // is noted where it was played. Without this note `next` would find the same row again.
          // An empty list and mode 2 give "2", and with mode 3 after it "2,3".
          const played = Micros.find((each) => each.MicroId === MicroId) ?? part;
          played.GameModes = [played.GameModes, mode].filter((kept) => kept !== '').join();
        }
      }
    }
    // The notes kept here must agree with what the server has kept by itself.
    expect(await status()).toEqual(levels);
    return levels;
  }

  return { client, cross, place: () => ({ island, level }) };
}
