/*
 * Checks how word lessons typed by hand become playable words, and how slips in them are told.
 * Text goes through readLesson, which gives units and slips of the pen, and then its entries go
 * through leaveOut, which finds further faults and takes those words out of play. The first group
 * looks at the data of sound words and at each refusal; the second at slips that must spare the
 * words around them, and at odd spellings that must be read without complaint.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { rootFolder } from '../../content/pack/paths';
import { readText } from '../../content/readText';
import { told } from '../../content/slips';
import { leaveOut } from '../../content/words/check';
import { readLesson } from '../../content/words/read';
import { entriesIn } from '../../content/words/readLessons';
import { inEnglish } from '../support/slips';

/** The words of a lesson that can be played. What keeps others from it is thrown, so that no test overlooks it. */
function read(...lines: string[]) {
  const lesson = readLesson('', ['== food', ...lines].join('\n'));
  // Slips come from two places: reading finds what cannot be understood, and leaveOut finds words
  // that are understood but cannot be played.
  const slips = [...lesson.slips, ...leaveOut(entriesIn([lesson]))];
  if (slips.length) throw new Error(slips.map(inEnglish).join('\n'));
  // The entries are fetched again after leaveOut, because it leaves an entry without its word.
  // Such entries are skipped.
  return entriesIn([lesson]).flatMap(({ word }) => word ?? []);
}

/**
 * Has no picture of its own name set here, so tests that need a clean word add an option such as
 * pic=shortcake.
 */
const cake = 'cake | n. 蛋糕 | c=k a_e=eɪ k=k';
const line = '  I like this cake. / 我喜欢这个蛋糕。';

describe('lessons', () => {
  it('give a word with everything that follows from its sounds', () => {
    // The dots give the chunks. In "ɑː/æ" the British sound stands before the stroke and the
    // American one after it, and without an option the picture is the word's own drawing at 0, 0
    // in size 32.
    const [word] = read('ba·na·na | n. 香蕉 | b=b a=ə n=ˈn a=ɑː/æ n=n a=ə', '  A banana! / 一根香蕉！');
    expect(word).toMatchObject({
      uk: 'bəˈnɑːnə',
      us: 'bəˈnænə',
      chunks: ['ba', 'na', 'na'],
      picture: [['banana', 0, 0, 32]],
    });
    // In "cake" the letters a and e share one sound around the k, so their places are 1 and 3, and
    // k has 2. Places count from 0.
    const [split] = read(`${cake} | pic=shortcake`, line);
    expect(split.sounds.map(({ letters, at }) => [letters, at])).toEqual([
      ['c', [0]],
      ['a_e', [1, 3]],
      ['k', [2]],
    ]);
    // No dots were written here, so the chunks are worked out: the first consonant, then the rest.
    expect(split.chunks).toEqual(['c', 'ake']);
    // The American form gains an r from the letters "ar", though the line gives just one sound.
    expect(read('car | n. 小汽车 | c=k ar=ɑː | pic=automobile', '  My car. / 我的车。')[0]).toMatchObject({
      uk: 'kɑː',
      us: 'kɑːr',
    });
    // The stress may move between accents. With "f=f/ˈf" the American form is stressed on the
    // second syllable, and the mark written at the c is dropped there, leaving one stress in each
    // form.
    expect(
      read('ca·fe | n. 咖啡馆 | c=ˈk a=æ f=f/ˈf e=eɪ | pic=card', '  A cafe! / 一家咖啡馆！')[0],
    ).toMatchObject({
      uk: 'ˈkæfeɪ',
      us: 'kæˈfeɪ',
    });
  });

  // Each row spoils one thing in a lesson that would otherwise do. The last column is a part of
  // the message, so the wording around it may change. A word column may hold several lines, as in
  // the row with a second heading.
  it.each([
    ['a sign that no keyboard has', 'ca,ke | n. 蛋糕', line, 'holds ",", which nobody types'],
    ['what stands for any word', 'ask for sth. | v. 要', line, 'holds "sth.", which nobody types'],
    ['no meaning', 'cake | n. | c=k a_e=eɪ k=k', line, 'no meaning'],
    ['a bar in the meaning', 'cake | n. 蛋糕=饼 | c=k a_e=eɪ k=k', line, 'sign that cuts it'],
    ['small letters in the meaning', 'cake | n. 蛋糕n | c=k a_e=eɪ k=k', line, 'sign that cuts it'],
    ['a letter without a sound', 'cake | n. 蛋糕 | c=k a=eɪ k=k', line, 'no sounds that fit its letters'],
    [
      'a letter that the word lacks',
      'cake | n. 蛋糕 | c=k a_e=eɪ k=k s=s',
      line,
      'no sounds that fit its letters',
    ],
    [
      'a letter that stands once in place of twice',
      'cake | n. 蛋糕 | c=k a_e=eɪ kk=k',
      line,
      'no sounds that fit',
    ],
    ['a symbol that is not taught', 'cake | n. 蛋糕 | c=k a_e=ø k=k', line, 'does not teach'],
    ['pieces that spell another word', `${cake} | cut=C·ake`, line, 'do not spell'],
    ['one piece alone', `${cake} | cut=cake`, line, '2 to 4 pieces'],
    ['no sentence', cake, '', 'no sentence'],
    ['a sentence without the word', cake, '  I like tea. / 我喜欢茶。', 'does not say the word'],
    ['the word inside another one first', cake, '  Cupcake or cake? / 哪一个？', 'does not say the word'],
    ['a long sentence', cake, `  A cake ${'and more '.repeat(7)}. / 很多。`, 'too long'],
    ['a Chinese comma', cake, '  Yes，a cake. / 对，一个蛋糕。', 'holds "，", which its voice'],
    ['markup in a sentence', cake, '  Cake & tea. / 蛋糕和茶。', 'cannot bear'],
    ['no translation', cake, '  I like this cake/pie.', 'no translation'],
    [
      'more than a translation',
      `${cake} | A cake! | 蛋糕！ | Unit 3`,
      '',
      '"Unit 3" follows the translation',
    ],
    [
      'a picture that nobody drew',
      `${cake} | pic=shortcak`,
      line,
      'no drawing "shortcak"; write " | pic=card" at the end of its line to show none; like it: shortcake',
    ],
    ['a picture that spells the word', cake, `${line}\n  + scene: "Cake"`, 'spelled by its picture'],
    ['half a place', cake, `${line}\n  + scene: boy 3 4`, 'needs x, y and size'],
    ['a misspelt look', cake, `${line}\n  + scene: boy trun=4`, 'no look'],
    ['a misspelt option', `${cake} | ct=c·ake`, line, 'unknown option "ct"'],
    ['an empty note', cake, `${line}\n  + aid: `, 'says nothing'],
    ['a note that stands twice', cake, `${line}\n  + like: pie\n  + like: tart`, 'two notes "like"'],
    ['two pictures', cake, `${line}\n  + scene: pie\n  + scene: tart`, 'two notes "scene"'],
    ['a word as its own synonym', cake, `${line}\n  + like: cake`, 'names itself'],
    [
      'a synonym that is an opposite',
      cake,
      `${line}\n  + like: pie\n  + opposite: pie`,
      'another word twice',
    ],
    ['a misspelt form', cake, `${line}\n  + forms: 复数: cakes`, '复数 mice'],
    ['parts without a meaning', cake, `${line}\n  + root: cup（杯子）+ cake`, 'foot（脚）+ ball（球）'],
    ['a misspelt class', `== fod\n${cake}`, line, '== fod: there is no such group'],
  ])('refuse %s', (_, word, sentence, fault) => {
    expect(() => read(word, sentence)).toThrow(fault);
  });

  it('refuse two words with one meaning, and name both', () => {
    // The English differs and only the meaning 蛋糕 is shared. Players who choose a word by its
    // meaning would have two right answers.
    const pie = ['pie | n. 蛋糕 | p=p ie=aɪ', '  I like pie. / 我喜欢派。'];
    expect(() => read(`${cake} | pic=shortcake`, line, ...pie)).toThrow('pie: means the same as "cake"');
  });

  it('say what the picture of a word is put together from', () => {
    const drawn = (scene: string) => read(cake, line, `  + scene: ${scene}`)[0].picture;
    // The three numbers are x, y and size. Looks come after them: a bare one turns into true, and
    // one with a colour and a stroke into a pair, here the colour and 0.5. Text in quotation marks
    // is kept with its marks.
    expect(drawn('boy -4 -2.5 25, "3月" 7 7 18 flip glass=#ff8fc8/.5')).toEqual([
      ['boy', -4, -2.5, 25],
      ['"3月"', 7, 7, 18, { flip: true, glass: ['#ff8fc8', 0.5] }],
    ]);
    // Drawings without numbers share the space: two of them get 16 each, at -8 and 8. The mark
    // with its own place is not counted among them.
    expect(drawn('dog, cat, cross-mark 9 9 9')).toEqual([
      ['dog', -8, 0, 16],
      ['cat', 8, 0, 16],
      ['cross-mark', 9, 9, 9],
    ]);
    // Five copies are laid in two rows, three in the first and two in the second. Only the signs
    // of y are checked, so the exact spacing may change.
    const crowd = drawn('red-apple*5');
    expect(crowd.map(([, , y]) => Math.sign(y))).toEqual([-1, -1, -1, 1, 1]);
    // "card" asks for no picture, and gives an empty list, not a missing one.
    expect(read(`${cake} | pic=card`, line)[0].picture).toEqual([]);
  });
});

describe('a slip of the pen', () => {
  // A sound word that is put behind the spoilt lines, to show that reading recovers after them.
  const good = ['dog | n. 狗 | d=d o=ɒ g=ɡ', '  My dog! / 我的狗！'];
  const cat = 'cat | n. 猫 | c=k a=æ t=t';
  const says = '  A cat! / 一只猫！';

  it.each([
    [
      'no sounds',
      ['cat | n. 猫', says],
      2,
      'cat: has no sounds that fit its letters, run: npx tsx content/words/complete.ts "pets.txt"',
    ],
    [
      'no bar and no class',
      ['cat 猫', says],
      2,
      'cat 猫: write a word as in "cat | n. 猫", and begin a sentence with two blanks',
    ],
    ['no class of word', ['cat | 猫 | c=k a=æ t=t', says], 2, 'cat: "猫" is no part of speech'],
    [
      'no stroke before a translation',
      [cat, '  A cat! 一只猫！'],
      2,
      'cat: "A cat! 一只猫！" has no translation, write " / "',
    ],
    ['a word that is there already', [cat, says, cat, says], 4, 'cat: stands in pets.txt:2 already'],
  ])('is named with its line, and the rest plays: %s', (_, lines, at, what) => {
    // The path lies under the root folder, which is cut from the message, so the slip is told as
    // "pets.txt:2". The file need not exist, since the text is handed over.
    const file = join(rootFolder, 'pets.txt');
    const lesson = readLesson(file, ['== animals', ...lines, ...good].join('\n'));
    const slips = [...lesson.slips, ...leaveOut(entriesIn([lesson]))];
    expect(slips.map(told)).toEqual([expect.stringContaining(`pets.txt:${at} `)]);
    expect(inEnglish(slips[0])).toContain(what);
    expect(entriesIn([lesson]).at(-1)?.word).toMatchObject({ word: 'dog', say: [{ en: 'My dog!' }] });
  });

  // Each row writes the same word and sentence in another way, on one line or two. Reading them
  // through the helper above means that any slip at all fails the row.
  it.each([
    ['bars and equals signs', 'cat ｜ n. 猫 ｜ c＝k a＝æ t＝t', says],
    ['strokes', 'cat | n. 猫 | c=k a=æ／ɑː t=t', '  A cat!／一只猫／狗！'],
    ['blanks', 'cat | n. 猫 |　c=k　a=æ t=t', '　A cat!　/ 一只猫！'],
    ['notes', cat, `${says}\n  ＋ like：pet，kitten（小猫，幼兽）\n　＃ a note`],
    ['one blank', ` ${cat}`, ' A cat! / 一只猫！'],
    ['a tab', cat, '\tA cat! / 一只猫！'],
    ['a numbered list', `1. ${cat}`, '  (1) A cat! / 一只猫！'],
    ['a numbered list in Chinese', `２、${cat}`, '  ① A cat! / 一只猫！'],
    ['a list without bars', '3. “cat” n.猫 | c=k a=æ t=t', says],
    ['phonetics between strokes', "cat /'kæt/ | n. 猫 | c=k a=æ t=t", says],
    ['phonetics in brackets', 'cat 英 [kæt] 美［kæt］n. 猫 | c=k a=æ t=t', says],
    ['several classes', 'cat [kæt]n. & v. 猫 | c=k a=æ t=t', says],
    ['bullets', `•\t${cat}`, '  - A cat! / 一只猫！'],
    ['a spreadsheet', '1\tcat\tn.\t猫 | c=k a=æ t=t', says],
    ['a table', '| cat | [kæt] | n. | 猫 | A cat! | 一只猫！ | c=k a=æ t=t |'],
    ['a spreadsheet with sentences', 'cat\tvt. & n.\t猫\tA cat!\t一只猫！ | c=k a=æ t=t'],
    ['a sentence of a table', cat, '  A cat! | 一只猫！'],
    ['a sentence of a spreadsheet', cat, 'A cat!\t一只猫！'],
    ['a stroke without blanks', cat, '  A cat!/一只猫/狗！'],
    ['classes of other dictionaries', 'cat vt.&vi. 猫 | c=k a=æ t=t', says],
    ['a chat', `🐱 ${cat}`, 'A cat! / 一只猫！'],
    ['quotation marks', '“cat” | n. 猫 | c=k a=æ t=t', says],
    ['wide letters, and a class without a blank', 'ｃａｔ | n．猫 | c=k a=æ t=t', says],
    [
      'what web pages have for blanks',
      '\u00a0cat\u00a0|\u2003n.\u00a0猫 |\u00a0c=k a=æ\u00a0t=t',
      '\u00a0\u00a0A\u200b cat!\u00a0/ 一只猫！',
    ],
  ])('is none in signs of keyboards, lists and web pages that can only be meant so: %s', (_, ...lines) => {
    // The translation may keep "/狗", since just the stroke between English and Chinese divides the
    // line, and later ones belong to the text.
    expect(read(...lines)).toMatchObject([
      { word: 'cat', uk: 'kæt', say: [{ en: 'A cat!', cn: expect.stringMatching(/^一只猫(\/狗)?！$/) }] },
    ]);
  });

  it('is no stroke of the sentence itself', () => {
    // The stroke in "Yes!/No!" lies between English words and the one in "是/不是" between Chinese
    // ones, so neither may end the sentence early.
    const say = [{ en: 'A cat? Yes!/No!', cn: '一只猫？是/不是！' }];
    expect(read(cat, '  A cat? Yes!/No! / 一只猫？是/不是！')).toMatchObject([{ say }]);
  });

  it('is told in Chinese and in English', () => {
    // The last line has neither blanks before it nor a translation, so it is taken for a badly
    // written word, and the advice covers both readings.
    const [slip] = readLesson(join(rootFolder, 'pets.txt'), ['== animals', cat, 'A cat!'].join('\n')).slips;
    // The Chinese message comes first with the file and line, and the English one follows on a
    // line of its own.
    expect(told(slip)).toBe(`pets.txt:3 A cat!：单词要写成“cat | n. 猫”这样，例句前面要空两格
  A cat!: write a word as in "cat | n. 猫", and begin a sentence with two blanks`);
  });

  it.each([
    ['a capital that an editor has put there', '1-pets.txt', 'Cat', '2-animals.txt', 'cat'],
    ['a lesson that somebody added', '0-my-words.txt', 'cat', '1-every-day.txt', 'cat'],
    ['the same for a name', '0-my-words.txt', 'Cat', '1-every-day.txt', 'Cat'],
  ])('throws out no word of the game: %s', (_, newFile, name, file, old) => {
    // The new file is read first in each row, so a rule by which the first one wins would throw
    // out the wrong word. The first letter is taken from the word itself so that its sounds fit
    // "Cat" and "cat" alike.
    const lessons = [
      [newFile, name],
      [file, old],
    ].map(([path, word]) =>
      readLesson(
        path,
        `== animals\n${word} | n. 猫 | ${word[0]}=k a=æ t=t | pic=cat\n  My ${word}! / 我的猫！`,
      ),
    );
    // The slip must fall on the added file and point to the line of the word that stays.
    const [slip] = leaveOut(entriesIn(lessons));
    expect(slip).toMatchObject({ file: newFile, name });
    expect(inEnglish(slip)).toMatch(/: stands in .*:2 already/);
    // The entry of the refused word remains, but without its word; the other keeps its spelling.
    expect(entriesIn(lessons).map(({ word }) => word?.word)).toEqual([undefined, old]);
  });

  it('in the line of a word spoils neither the word before it nor that behind it', () => {
    const lesson = readLesson(
      '',
      ['== animals', cat, says, 'fox 狐狸', '  A fox! / 一只狐狸！', ...good].join('\n'),
    );
    expect(lesson.slips).toHaveLength(1);
    // Each word has one sentence. "A fox!" belongs to the line that could not be read and must not
    // be hung on the cat before it.
    expect(entriesIn([lesson]).map(({ word }) => word?.say)).toMatchObject([
      [{ en: 'A cat!' }],
      [{ en: 'My dog!' }],
    ]);
  });

  it('in a heading is named, and its words play', () => {
    const { slips, units } = readLesson('', ['== animal', ...good].join('\n'));
    expect(slips.map(inEnglish)).toEqual([
      expect.stringContaining('== animal: there is no such group, write one of these: animals, food'),
    ]);
    // The words still need a group to play in, and get "animals", which the misspelt heading comes
    // close to.
    expect(units).toMatchObject([{ group: 'animals', entries: [{ word: { word: 'dog' } }] }]);
  });

  it.each(['==animals', ' == animals', '＝＝　animals', '= animals', 'animals', '== Animals', '== 动物'])(
    'is none in a heading that can only be one: "%s"',
    (heading) => {
      // The heading under test stands between two words, so if it were missed, both would end up
      // under food. The word may stand twice because leaveOut, which refuses doubles, is not run
      // here.
      const { slips, units } = readLesson('', ['== food', ...good, heading, ...good].join('\n'));
      expect(slips).toEqual([]);
      expect(units.map(({ group }) => group)).toEqual(['food', 'animals']);
    },
  );

  it('is none in what word processors make of English signs', () => {
    // The text holds a joined "fl", a hyphen that does not break, a dash and dots in one sign.
    // They have to become plain letters and signs before the sounds are matched. "-=" gives the
    // hyphen an empty sound, so that it too is accounted for.
    const [word] = read(
      'ﬂy-by | n. 飞越 | f=f l=l y=ˈaɪ -= b=b y=aɪ | pic=card',
      '  A ﬂy‑by – wow… / 飞越！',
    );
    expect(word).toMatchObject({ word: 'fly-by', say: [{ en: 'A fly-by - wow...' }] });
  });

  it('that leaves nothing of a lesson is named', () => {
    // An empty lesson would otherwise vanish without a word to its writer.
    expect(readLesson('', '\n').slips.map(inEnglish)).toEqual([expect.stringContaining('has no words')]);
  });

  it('above the first heading is named', () => {
    // The advice is about the missing heading alone; the sentence below the word brings no second
    // slip.
    const { slips } = readLesson('pets.txt', [cat, says, '== animals', ...good].join('\n'));
    expect(slips.map(inEnglish)).toEqual([
      'cat: stands above the first heading, write one before it, as in "== animals"',
    ]);
  });

  it('is none where an editor of Windows marks the text and ends its lines in its own way, or saves Chinese as it used to', () => {
    const file = join(mkdtempSync(join(tmpdir(), 'ciyu-')), 'pets.txt');
    // A byte order mark and line ends of two characters: left in, the first would spoil the
    // heading and the second the end of each translation.
    writeFileSync(file, `\uFEFF${['== animals', ...good].join('\r\n')}`);
    // No text is handed over this time, so the lesson is read from the file.
    const lesson = readLesson(file);
    expect(lesson).toMatchObject({
      slips: [],
      units: [{ entries: [{ word: { say: [{ cn: '我的狗！' }] } }] }],
    });
    // All three rows of bytes must read as the same character. The last two hold the same pair in
    // opposite orders, each behind a mark that tells the order, and the first has no mark to go
    // by.
    for (const saved of ['b9b7', 'fffed772', 'feff72d7']) {
      writeFileSync(file, Buffer.from(saved, 'hex'));
      expect(readText(file)).toBe('狗');
    }
  });
});
