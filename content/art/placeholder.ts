import { type Drawing, drawing } from './drawing';
import { rect } from './frames';
import { letters } from './lettering';

/** Stands in for a picture that nobody has drawn yet: a soft box with its name. */
export function placeholder(path: string): Drawing {
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/\.\w+$/, '');
  const [width, height] = path.endsWith('.jpg') ? [650, 350] : [96, 96];
  const size = Math.min(18, (width - 12) / Math.max(name.length * 0.56, 1));
  return {
    ...drawing(
      width,
      height,
      rect([2, 2, width - 4, height - 4], 16, '#ffe7b8', '#e0b070', 2, 0.85),
      letters(name, width / 2, height / 2 + size / 3, size, { fill: '#a8743c', font: 'text' }),
    ),
    scale: path.endsWith('.jpg') ? 1 : 2,
  };
}
