import type { GrammarChapter, GrammarLesson } from '../../../core/grammarRecords';
import { type Lamp, lampOfLesson, lampSkin, leastKnown } from '../catalogue';

/** A page or a set that can be opened from a chapter. */
export interface Entry {
  kind: 'preview' | 'lesson' | 'practice';
  name: string;
  /** The lesson, or the chapter. */
  id: number;
  icon: string;
  /** How well it is known. */
  lamp?: Lamp;
}

const lessonEntry = (lesson: GrammarLesson): Entry => {
  const lamp = lampOfLesson(lesson);
  const icon = lamp ? lampSkin(lamp, 'b') : 'img/grammarTrain/preview.png';
  return { kind: 'lesson', name: lesson.Name, id: lesson.Id, icon, lamp };
};

/** The preview first, then the lessons, and last the practice over all of them. */
export function entriesOf({ Id, Name, SubFlag, CompStatus, ChildNodes }: GrammarChapter): Entry[] {
  const preview: Entry = {
    kind: 'preview',
    name: `${Name}的预览`,
    id: Id,
    icon: 'img/grammarTrain/preview.png',
  };
  const practice: Entry = {
    kind: 'practice',
    name: '综合练习',
    id: Id,
    icon: 'img/grammarTrain/crown_b.png',
    lamp: CompStatus ? 4 : 1,
  };
  return [preview, ...ChildNodes.map(lessonEntry), ...(SubFlag ? [] : [practice])];
}

/** What comes next in a chapter, until all is known. */
export const nextOf = (entries: readonly Entry[]) => leastKnown(entries, ({ lamp }) => lamp);

/** The chapter with the entry that comes next. */
export const nextChapter = (chapters: readonly GrammarChapter[]) =>
  leastKnown(chapters, (chapter) => nextOf(entriesOf(chapter))?.lamp);
