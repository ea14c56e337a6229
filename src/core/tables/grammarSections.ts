/** The sections of the grammar course, in the order of their buttons. */
export const SECTIONS = [
  { id: 1000, name: '词汇广场' },
  { id: 1001, name: '句型看台' },
  { id: 1002, name: '时态大厅' },
] as const;

export type SectionId = (typeof SECTIONS)[number]['id'];
