import type { Fault } from '../slips';
import { likeNames } from './likeNames';
import { drawingNames } from './things';

/** Says that no drawing has this name, what to do, and which names are like it. */
export function undrawn(name: string, [advice, inEnglish]: Fault): Fault {
  const like = likeNames(name, drawingNames(), 6).join(', ');
  return [
    `没有叫“${name}”的图。${advice}${like && `。名字相近的图：${like}`}`,
    `no drawing "${name}"; ${inEnglish}${like && `; like it: ${like}`}`,
  ];
}
