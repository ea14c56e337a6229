/*
 * Checks that numbers, dates, prices and signs are turned into words before a voice reads them.
 * Each row gives a text and the exact wording, most rows mixing forms that look alike, so that the
 * surroundings have to decide. The accent is the second argument; it is fixed for the table and
 * varied in the last test.
 */
import { expect, it } from 'vitest';
import { inWords } from '../../content/words/inWords';

// The neighbours of a number choose its reading. "7.30" is a time after "at", but a decimal when
// "metres" follows; 302 as somebody's number is said digit by digit, 300 as a quantity is not.
// "May 3" is a date, "May 0.5 cm" is none, and "0th" stays as it is. Opening and closing brackets
// and "<" each become one blank, which is why the expected text has runs of blanks, while ">"
// stays.
it.each([
  ["It's 7:00, not 7:05.", "It's seven o'clock, not seven oh five."],
  ['from 7.00 a.m. to 10:30pm', 'from seven a.m. to ten thirty p.m.'],
  ['It is open from ９：００-１７：３０.', "It is open from nine o'clock to seventeen thirty."],
  ['at 7.30, at 7.30 metres', 'at seven thirty, at seven point three zero metres'],
  [
    'April 4, 1 June, 25 Dec. and Oct. 21st',
    'April fourth, the first of June, the twenty-fifth of December and October twenty-first',
  ],
  ['He was born on May 3, 1905.', 'He was born on May third, nineteen oh five.'],
  ['in 1949, 2008 and 2020', 'in nineteen forty-nine, two thousand eight and twenty twenty'],
  ['the 1990s, 2019-2021', 'the nineteen nineties, twenty nineteen to twenty twenty-one'],
  [
    '¥20, ￥12.50, $1, $3.50 or £5',
    'twenty yuan, twelve yuan fifty, one dollar, three dollars fifty or five pounds',
  ],
  [
    '20% of 1,200 people on the 3rd floor',
    'twenty percent of one thousand two hundred people on the third floor',
  ],
  ['1/2, 2/3 and 1 1/2 hours', 'one half, two thirds and one and one half hours'],
  [
    'Call 110 or 138-1234-5670.',
    'Call one one oh or one three eight, one two three four, five six seven oh.',
  ],
  ['-5°C, 20℃', 'minus five degrees Celsius, twenty degrees Celsius'],
  ['1 kg, 1.65 m, 50 km/h', 'one kilogram, one point six five metres, fifty kilometres an hour'],
  ['2 + 3 × 4 = 14, 10-3=7', 'two plus three times four equals fourteen, ten minus three equals seven'],
  ['We won 3:2. 20 people saw it.', 'We won three to two. Twenty people saw it.'],
  [
    'Take the No. 57 bus, 2¼ hours, for a $1 ticket',
    'Take the Number fifty-seven bus, two and one quarter hours, for a one dollar ticket',
  ],
  ['1,2,3 and 1.5-2%', 'one,two,three and one point five to two percent'],
  ['{3} <4> [[5]]', ' three   four>   five  '],
  ['My number is 302, not 300.', 'My number is three oh two, not three hundred.'],
  ['the 1,000th day, the 0th', 'the one thousandth day, the 0th'],
  ['In May 0.5 cm of rain fell.', 'In May zero point five centimetres of rain fell.'],
  ['a 10-year-old with an MP3', 'a ten-year-old with an MP3'],
])('says %s as people do', (text, said) => {
  // The comparison is exact, so blanks, full stops and the capital of "Twenty" at the start of a
  // sentence count too.
  expect(inWords(text, 'en-us')).toBe(said);
});

it('counts as each accent does', () => {
  // The same number differs only by the "and" after the hundreds, which the British voice says.
  expect(inWords('105', 'en-us')).toBe('one hundred five');
  expect(inWords('105', 'en-gb-x-rp')).toBe('one hundred and five');
});
