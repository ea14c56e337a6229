/*
 * Holds the data tables and game texts against each other and against a few rows known by heart.
 * Most checks gather the entries that break a rule and expect an empty list, so a failure names
 * the culprits. The tables are built from the same content that the game loads, and links between
 * them are followed by id, word or file name. The texts are matched with their pictures and voices
 * in the same way.
 */
import { describe, expect, it } from 'vitest';
import { functionShow } from '../../content/art/pictures/help';
import { isMade } from '../../content/files';
import { tables } from '../../content/tables';
import { achievements } from '../../content/tables/achievements';
import { cards, coords } from '../../content/tables/levelTables';
import { monsterNames } from '../../content/tables/monsters';
import { phonicsTable } from '../../content/tables/phonics';
import { letterMarks, partVoices, soundColours } from '../../content/tables/spelling';
import { guide } from '../../content/texts/guide';
import { help } from '../../content/texts/help';
import { story } from '../../content/texts/story';
import { voices } from '../../content/texts/voices';
import { tryOutWords, words } from '../../content/words';
import type { AchievementRow, LevelPlace } from '../../src/core/state/LoadedTables';
import { LISTED_SETS } from '../../src/core/tables/preloadSets';

describe('data tables', () => {
  it('are all there at login', () => {
    const paths = LISTED_SETS.login.flatMap(({ url }) => url).filter((path) => path.startsWith('json/'));
    const given = tables();
    // Guards the next check, which would pass on an empty list if the login set no longer named
    // its tables in this way.
    expect(paths).toContain('json/ws.json');
    expect(paths.filter((path) => !(path in given))).toEqual([]);
  });

  it('are written as they are, whatever words they have rows for', () => {
    // These tables have words as their keys, and "from" and "make" are words too. Both rows are
    // put in here, and isMade must still not take such a table for something to be made.
    const tables = [letterMarks(), partVoices(), soundColours()].map((table) => ({
      ...table,
      from: [],
      make: [],
    }));
    expect(tables.some(isMade)).toBe(false);
  });

  it('link the achievements of a chain', () => {
    const all = achievements();
    // Nothing found gives undefined in spite of the cast, so a missing id makes the checks below
    // fail. Bid holds the id of the achievement before, as 103059 for 103060, or 0 where a chain
    // begins.
    const find = (id: number) => all.find(({ AchId }) => AchId === id) as AchievementRow;
    expect(new Set(all.map(({ AchId }) => AchId)).size).toBe(all.length);
    expect(find(103060)).toMatchObject({ T: 600_000, Info: '战力突破60万', Bid: 103059 });
    expect(find(108200)).toMatchObject({ T: 200_000, Awards: '1000,100', Mid: 5 });
    // Some chains go on from the one before; finger training stands alone.
    expect([201002, 202002, 302030, 306001].map((id) => find(id).Bid)).toEqual([0, 201005, 301600, 305010]);
    expect(find(501006)).toMatchObject({ Bid: 0, MedalId: 11501, SendFlag: 1 });
  });

  it('give every level a monster with a name and a card', () => {
    const names = new Set(monsterNames().map(({ id }) => id));
    const levels = coords();
    expect(levels.filter(({ monsterID }) => !names.has(monsterID))).toEqual([]);
    expect(levels.filter(({ monsterID }) => monsterID.startsWith('1000'))).toHaveLength(6);
    // The key joins both parts of a level's place: bigId 2 and smallId 5 give 100000 + 2000 + 5 =
    // 102005, the card looked at below. The plus signs turn the ids into numbers first, since text
    // would be strung together.
    const cardOf = ({ bigId, smallId }: LevelPlace) => cards()[100_000 + 1000 * +bigId + +smallId];
    expect(levels.filter((level) => +level.bigId <= 6 && !cardOf(level))).toEqual([]);
    expect(cards()[102005]).toMatchObject({ Level: 'B+', Cost: 4, Remark: '随机抽取当前卡牌中的3个单词' });
  });

  it('colour every letter of every word', () => {
    const colours = soundColours();
    // Letters and symbol are joined into one key, because the same letters can stand for several
    // sounds. The symbols compared with it are the American ones.
    const known = new Set(phonicsTable().map(({ phonics, symbol }) => `${phonics} ${symbol}`));
    for (const { word, sounds } of [...words, ...tryOutWords]) {
      // The pieces have to join up to the word again, and each needs a kind of its own: c+a+k+e
      // has four pieces and so four kinds.
      expect(colours[word].split_spell_en.replaceAll('+', '')).toBe(word);
      expect(colours[word].split_type_en.split('+')).toHaveLength(
        colours[word].split_spell_en.split('+').length,
      );
      expect(sounds.filter(({ letters, us }) => !known.has(`${letters.toLowerCase()} ${us}`))).toEqual([]);
    }
    expect(colours.cake).toMatchObject({ split_spell_en: 'c+a+k+e', split_type_en: '辅音+元音+辅音+省略音' });
    expect(letterMarks().grape).toEqual([
      [2, 4],
      [0, 1],
    ]);
  });

  it('name one voice for parts that sound alike, and another where they differ', () => {
    const voices = partVoices();
    expect(voices['ice cream']).toBe('ice cream');
    // The part after the hyphen sounds alike in both words and must share a voice. In banana the
    // same letters sound in two ways, so one part is "na" and the other "na2".
    expect(voices.teacher.split('-')[1]).toBe(voices.mother.split('-')[1]);
    expect(voices.banana).toBe('ba2-na-na2');
  });
});

describe('texts', () => {
  it('tell the story with a voice of its own for every line', () => {
    const steps = story();
    const lines = steps.filter(({ dialog }) => dialog);
    // Compares whole lists, so a line without a voice fails as well as a voice without a line.
    expect(steps.filter(({ sound }) => sound)).toEqual(lines);
    // Counts the leading numbers of the voice names, so two names that differ only after the
    // number count as the same voice.
    expect(new Set(lines.map(({ sound }) => Number.parseInt(sound ?? '', 10))).size).toBe(lines.length);
    // The player's lines have a voice for each role.
    expect(lines.filter(({ sound }) => !sound?.endsWith('.wav'))).toEqual(
      lines.filter(({ title }) => title === 'rolename'),
    );
  });

  it('have words for every help picture', () => {
    // Cuts off the three characters of the mark and splits the rest at hyphens, so "图示:a-b" asks
    // for a.png and b.png. Sorted lists are compared whole: a picture without words fails, and so
    // does one that is named twice.
    const pictures = Object.values(help).flatMap((text) =>
      typeof text === 'string' && text.startsWith('图示:') ? text.slice(3).split('-') : [],
    );
    expect(pictures.map((name) => `${name}.png`).sort()).toEqual(Object.keys(functionShow).sort());
  });

  it('speak every line of the guide that names a voice as it is written', () => {
    const spoken = voices();
    const bubbles = Object.values(guide()).flatMap((steps) => Object.values(steps));
    // A voice that doesn't exist gives undefined here, which differs from the message, so it is
    // reported like one with other words.
    const others = bubbles.filter(
      ({ sound, msg }) => sound && spoken[`sound/guide/${sound}.wav`]?.text !== msg,
    );
    expect(others).toEqual([]);
  });
});
