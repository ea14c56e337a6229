/*
 * Checks that what the tables and word lists promise can be drawn. The ids are gathered by picture
 * folder, turned into the paths the game asks for, and passed to pictureAt, which gives a drawing
 * function or nothing. Words known to have no picture are held to the opposite, so that list and
 * the drawings must change together.
 */
import { describe, expect, it } from 'vitest';
import { svgOf } from '../../content/art/drawing';
import { courseGames } from '../../content/phonics/courseGames';
import { goods } from '../../content/tables/goods';
import { cards } from '../../content/tables/levelTables';
import { medals } from '../../content/tables/medals';
import { levelAwards, surprises } from '../../content/tables/rewards';
import { undrawnWords } from '../../content/tables/undrawnWords';
import { words } from '../../content/words';
import { pictureAt } from '../../server/content/pictures';

const { ClassificationAwards, WordGameAwards } = levelAwards;
/**
 * Awards of both kinds are put in one list. Entries whose PropID is empty or 0 are dropped further
 * down, as they name no picture.
 */
const won = [ClassificationAwards, ...Object.values(WordGameAwards)].flatMap(({ PropIds }) => PropIds);

const undrawn = undrawnWords();

/** What words and tables promise, by the folder of its picture. */
const named: Record<string, (string | number)[]> = {
  'icon/prop': [
    ...Object.keys(goods),
    ...won.map(({ PropID }) => PropID).filter(Boolean),
    ...surprises.always,
    ...surprises.composing,
  ],
  words: words.map(({ word }) => word).filter((word) => !undrawn.includes(word)),
  'icon/achieve': medals.map(({ MedalId }) => MedalId),
  newcard: Object.keys(cards()).map((number) => {
    // Card numbers of six digits or more become island and level without leading zeros: 103012
    // gives "3-12". Shorter numbers stand for themselves.
    const [, island, level] = /^10(\d)0*(\d+)$/.exec(number) ?? [];
    return number.length < 6 ? number : `${island}-${level}`;
  }),
};

describe('pictures from the content server', () => {
  it.each(Object.entries(named))('are drawn for all of %s', (folder, ids) => {
    const missing = ids.filter((id) => {
      const draw = pictureAt(`imgs/${folder}/${id}.${folder === 'words' ? 'jpg' : 'png'}`);
      // A function alone is not enough: it is run, and a drawing with an empty body counts as
      // missing too.
      return !draw || !svgOf(draw).body;
    });
    expect(missing).toEqual([]);
  });

  it('are missing for words that the game knows to have none', () => {
    expect(undrawn).toContain('should');
    // A word that gets a drawing has to leave the list of undrawn words, or this fails.
    expect(undrawn.filter((word) => pictureAt(`imgs/words/${word}.jpg`))).toEqual([]);
  });

  it('tell two garments apart', () => {
    // The three bodies are compared as text in a set, so two equal drawings would leave fewer than
    // 3.
    const shirts = ['9181', '9211', '9241'].map((id) => pictureAt(`imgs/icon/prop/${id}.png`)?.().body);
    expect(new Set(shirts).size).toBe(3);
  });

  it('stand before every lesson of the phonics course', () => {
    const covers = courseGames.filter(({ Id }) => !pictureAt(`smallgame/imgs/videocover/${Id}.jpg`));
    expect(covers).toEqual([]);
    // Shows that the lookup can fail at all; if it drew a cover for just any number, the check
    // above would prove nothing.
    expect(pictureAt('smallgame/imgs/videocover/0.jpg')).toBeUndefined();
  });
});
