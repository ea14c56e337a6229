import { type Effect, line } from './effect';

/** Buttons, panels and answers. */
export const buttonEffects: Record<string, Effect> = {
  click: { parts: [line('wood', 'E5'), line('drop', 'C5>E5', 0.04, { volume: 0.5 })], volume: 0.5 },
  'keyclick lighten': { parts: [line('wood', 'A5')], volume: 0.4 },
  'menusound studyTab': { parts: [line('marimba', 'G5 C6', 0.06)], volume: 0.5 },
  'foldpanel moreShow item_select': { parts: [line('drop', 'G4>E5', 0.09)], volume: 0.5 },
  bagclick: { parts: [line('pizzicato', 'C5 G5', 0.05)], volume: 0.6 },
  di: { parts: [line('flute', 'A5', 0.16)], volume: 0.6 },

  right: {
    parts: [line('marimba', 'E5 G5 C6', 0.07), line('bell', 'C6', 0.1, { at: 0.14, volume: 0.4 })],
    volume: 0.8,
  },
  'correct correct-answer CorrectAnswer1': {
    parts: [line('bell', 'G5 C6', 0.1), line('marimba', 'G4 C5', 0.1)],
    volume: 0.8,
  },
  CorrectAnswer2: { parts: [line('bell', 'C5 E5 G5', 0.08)], volume: 0.8 },
  CorrectAnswer3: { parts: [line('bell', 'A5 G5 C6', 0.08)], volume: 0.8 },
  CorrectAnswer4: { parts: [line('bell', 'E5 A5 C6', 0.08)], volume: 0.8 },
  'wrong error incorrect incorrect-answer IncorrectAnswer1': {
    parts: [line('marimba', 'E4 C4', 0.14), line('pizzicato', 'E3 C3', 0.14)],
    volume: 0.7,
  },
  IncorrectAnswer2: { parts: [line('marimba', 'D4 A3', 0.14)], volume: 0.7 },
  IncorrectAnswer3: { parts: [line('pizzicato', 'G4 E4 C4', 0.1)], volume: 0.7 },
  IncorrectAnswer4: { parts: [line('drop', 'G4>C4', 0.22)], volume: 0.6 },
};
