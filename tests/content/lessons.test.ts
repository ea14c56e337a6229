import { describe, expect, it } from 'vitest';
import { checkWords } from '../../content/words/check';
import { readLessons } from '../../content/words/read';

const read = (...lines: string[]) => checkWords(readLessons(['== food', ...lines].join('\n')));

const cake = 'cake | n. 蛋糕 | c=k a_e=eɪ k=k';
const line = '  I like this cake. / 我喜欢这个蛋糕。';

describe('lessons', () => {
  it('give a word with everything that follows from its sounds', () => {
    const [word] = read('ba·na·na | n. 香蕉 | b=b a=ə n=ˈn a=ɑː/æ n=n a=ə', '  A banana! / 一根香蕉！');
    expect(word).toMatchObject({
      uk: 'bəˈnɑːnə',
      us: 'bəˈnænə',
      chunks: ['ba', 'na', 'na'],
      picture: [['banana', 0, 0, 32]],
    });
    const [split] = read(`${cake} | pic=shortcake`, line);
    expect(split.sounds.map(({ letters, at }) => [letters, at])).toEqual([
      ['c', [0]],
      ['a_e', [1, 3]],
      ['k', [2]],
    ]);
    expect(split.chunks).toEqual(['c', 'ake']);
    expect(read('car | n. 小汽车 | c=k ar=ɑː | pic=automobile', '  My car. / 我的车。')[0]).toMatchObject({
      uk: 'kɑː',
      us: 'kɑːr',
    });
    expect(
      read('ca·fe | n. 咖啡馆 | c=ˈk a=æ f=f/ˈf e=eɪ | pic=card', '  A cafe! / 一家咖啡馆！')[0],
    ).toMatchObject({
      uk: 'ˈkæfeɪ',
      us: 'kæˈfeɪ',
    });
  });

  it.each([
    ['a sign that no keyboard has', 'ca,ke | n. 蛋糕 | c=k', line, 'cannot be typed'],
    ['no meaning', 'cake | n. | c=k a_e=eɪ k=k', line, 'no meaning'],
    ['a bar in the meaning', 'cake | n. 蛋糕=饼 | c=k a_e=eɪ k=k', line, 'sign that cuts it'],
    ['small letters in the meaning', 'cake | n. 蛋糕n | c=k a_e=eɪ k=k', line, 'sign that cuts it'],
    ['a letter without a sound', 'cake | n. 蛋糕 | c=k a=eɪ k=k', line, 'do not cover'],
    ['a letter that the word lacks', 'cake | n. 蛋糕 | c=k a_e=eɪ k=k s=s', line, 'do not cover'],
    ['a symbol that is not taught', 'cake | n. 蛋糕 | c=k a_e=ø k=k', line, 'does not teach'],
    ['pieces that spell another word', `${cake} | cut=C·ake`, line, 'do not spell'],
    ['one piece alone', `${cake} | cut=cake`, line, '2 to 4 pieces'],
    ['no sentence', cake, '', 'no sentence'],
    ['a sentence without the word', cake, '  I like tea. / 我喜欢茶。', 'does not say the word'],
    ['the word inside another one first', cake, '  Cupcake or cake? / 哪一个？', 'does not say the word'],
    ['a long sentence', cake, `  A cake ${'and more '.repeat(7)}. / 很多。`, 'too long'],
    ['a curly apostrophe', cake, '  It’s a cake. / 这是蛋糕。', 'cannot bear'],
    ['markup in a sentence', cake, '  Cake & tea. / 蛋糕和茶。', 'cannot bear'],
    ['no translation', cake, '  I like this cake.', 'no translation'],
    [
      'a picture that nobody drew',
      `${cake} | pic=shortcak`,
      line,
      'no drawing "shortcak"; like it: shortcake',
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
    ['a misspelt class', `== fod\n${cake}`, line, 'no group'],
  ])('refuse %s', (_, word, sentence, fault) => {
    expect(() => read(word, sentence)).toThrow(fault);
  });

  it('refuse two words with one meaning, and name both', () => {
    const pie = ['pie | n. 蛋糕 | p=p ie=aɪ', '  I like pie. / 我喜欢派。'];
    expect(() => read(cake, line, ...pie)).toThrow('pie: same word or meaning as "cake"');
  });

  it('say what the picture of a word is put together from', () => {
    const drawn = (scene: string) => read(cake, line, `  + scene: ${scene}`)[0].picture;
    expect(drawn('boy -4 -2.5 25, "3月" 7 7 18 flip glass=#ff8fc8/.5')).toEqual([
      ['boy', -4, -2.5, 25],
      ['"3月"', 7, 7, 18, { flip: true, glass: ['#ff8fc8', 0.5] }],
    ]);
    expect(drawn('dog, cat, cross-mark 9 9 9')).toEqual([
      ['dog', -8, 0, 16],
      ['cat', 8, 0, 16],
      ['cross-mark', 9, 9, 9],
    ]);
    const crowd = drawn('red-apple*5');
    expect(crowd.map(([, , y]) => Math.sign(y))).toEqual([-1, -1, -1, 1, 1]);
    expect(read(`${cake} | pic=card`, line)[0].picture).toEqual([]);
  });
});
