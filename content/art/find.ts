/**
 * Names drawings for the pictures of words: `npx tsx content/art/find.ts boat 苹果`. Without a word it lists them all.
 */
import { words } from '../words';
import { likeNames } from './likeNames';
import { drawingNames } from './things';

const asked = process.argv.slice(2);
const names = drawingNames();
if (!asked.length) console.log(names.join('\n'));

for (const text of asked) {
  const name = text.toLowerCase().replaceAll(' ', '-');
  const same = words.filter(({ word, cn }) => word === text || cn.includes(text));
  console.log(`${text}: ${likeNames(name, names, 24).join(' ') || 'no drawing has such a name'}`);
  for (const { word, cn, picture } of same)
    console.log(`  ${word} ${cn} shows ${picture.map(([name]) => name).join(', ') || 'its meaning'}`);
}
