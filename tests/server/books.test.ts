import { inflateSync } from 'node:zlib';
import { afterEach, expect, test } from 'vitest';
import { words } from '../../content/words';
import { wordBooks } from '../../content/words/books';
import { Client, closeAll, type Frame, serve } from './client';

afterEach(closeAll);

test('every edition teaches each word once, in units of words that belong together', () => {
  const all = words.map(({ word }) => word).sort();
  for (const edition of ['词屿分级', '词屿主题']) {
    const books = wordBooks.filter((book) => book.edition === edition && !book.grade.endsWith('总词表'));
    const units = books.flatMap((book) => book.units.map((unit) => unit.words));
    expect(units.flatMap((unit) => unit.map(({ word }) => word)).sort()).toEqual(all);
    for (const unit of units) {
      expect(new Set(unit.map(({ group }) => group)).size).toBe(1);
      expect(unit.length, unit.map(({ word }) => word).join()).toBeGreaterThanOrEqual(8);
      expect(unit.length, unit.map(({ word }) => word).join()).toBeLessThanOrEqual(12);
    }
  }
});

async function reader(name = 'player') {
  const { client, MemberToken } = await Client.play(await serve(), name);
  const ask = async (path: string, fields = {}): Promise<Frame> => {
    const { Data, Compress, ...rest } = await client.ask(`Classification.${path}`, fields);
    return { ...rest, Data: Compress ? JSON.parse(`${inflateSync(Buffer.from(Data, 'base64'))}`) : Data };
  };
  return { ask, client, MemberToken };
}

const book = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上' };

test('a book is found, added, learnt and put away', async () => {
  const { ask } = await reader();
  const [{ TypeName }] = (await ask('List')).Data;
  const [{ Name: BookName }] = (await ask('SchoolBookAll', { TypeName })).Data;
  const [{ Name: Grade, Num }] = (await ask('SchoolGrade', { TypeName, BookName })).Data;
  expect({ TypeName, BookName, Grade }).toEqual(book);
  expect((await ask('GetBookWordsCompress', book)).Data).toHaveLength(Num);

  // The search names no stage.
  await ask('BookAdd', { ...book, TypeName: 'all' });
  await ask('BookAdd', book);
  const other = { ...book, Grade: '一年级下' };
  await ask('SetCurrentLearn', other);
  const own = (await ask('BookStatusAllCompress')).Data;
  expect(own).toMatchObject([
    { ...book, is_current: 0, StudyWordNum: 0, TotalWordNum: Num },
    { ...other, is_current: 1 },
  ]);
  expect((await ask('GetCurrentLearn')).Data).toMatchObject({ ...other, Study: 0 });
  await ask('BookDel', other);
  expect((await ask('GetCurrentLearn')).Data).toBeUndefined();
  expect((await ask('BookAdd', { ...book, Grade: '十年级' })).Code).toBe(500);
});
