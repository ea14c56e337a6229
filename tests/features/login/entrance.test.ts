/*
 * Checks which state of the login follows on which step, as a table. Rows are steps, columns are
 * the states of `STATES`, and a cell tells what `next` makes of the two. A step that doesn't count
 * must give back the very same object, not an equal one, since the dot stands for identity.
 */
import { expect, it } from 'vitest';
import { type Entrance, loginOf, next, type Step } from '../../../src/features/login/entrance';

const ann = { name: 'ann', secret: '123456' };
const ben = { name: 'ben', secret: '654321' };

/**
 * The order must match the cells of `TABLE`, which are compared by position.
 */
const STATES: Entrance[] = [
  { at: 'untouched' },
  { at: 'form' },
  { at: 'checking', login: ann },
  { at: 'asked', login: ann },
  { at: 'slow', login: ann },
  { at: 'letIn', login: ann },
  { at: 'greeted', login: ann },
];

/**
 * Name and state in one text, as 'ann slow'. A state without a login shows its name alone, as
 * 'form'.
 */
const shown = (now: Entrance) => [loginOf(now)?.name, now.at].filter(Boolean).join(' ');

/** What follows on each state. A dot: the step doesn't count. */
const TABLE: [what: string, step: Step, after: string[]][] = [
  // untouched, form, checking, asked, slow, letIn, greeted
  ['somebody types', { is: 'typed' }, ['form', 'form', 'form', 'form', 'form', '.', '.']],
  ['a new player begins', { is: 'newcomer' }, [...Array(5).fill('untouched'), '.', '.']],
  ['ben begins', { is: 'begun', login: ben }, [...Array(5).fill('ben checking'), '.', '.']],
  [
    'ann begins again',
    { is: 'begun', login: { ...ann } },
    ['ann checking', 'ann checking', '.', '.', 'ann asked', '.', '.'],
  ],
  [
    'ann tries another password',
    { is: 'begun', login: { ...ann, secret: '1' } },
    ['ann checking', 'ann checking', '.', '.', 'ann checking', '.', '.'],
  ],
  ['the login of ben is sent', { is: 'sent', login: ben }, [...Array(5).fill('ben asked'), '.', '.']],
  ['something else needs the server', { is: 'begun' }, [...Array(5).fill('checking'), '.', '.']],
  ['it takes long', { is: 'slow' }, ['.', '.', '.', 'ann slow', '.', '.', '.']],
  ['ann is refused', { is: 'refused' }, ['.', '.', 'form', 'form', 'form', 'form', '.']],
  ['ann is accepted', { is: 'accepted' }, ['.', '.', '.', 'ann letIn', 'ann letIn', '.', '.']],
  ['the line breaks', { is: 'lineLost' }, ['.', '.', '.', '.', '.', 'ann slow', '.']],
  ['the game greets ann', { is: 'greeted' }, ['.', '.', '.', ...Array(3).fill('ann greeted'), '.']],
];

// The rows for ann pass a copy of her login, so logins are compared by content. While she is
// 'slow', the same login leads back to 'asked', but another password to 'checking'.
it.each(TABLE)('%s', (_, step, after) => {
  const reached = STATES.map((now) => {
    const then = next(now, step);
    return then === now ? '.' : shown(then);
  });
  expect(reached).toEqual(after);
});

it('who only asked whether the server is there has the form back when it is not', () => {
  expect(next({ at: 'checking' }, { is: 'refused' })).toEqual({ at: 'form' });
});

it('who begins again waits for the answer to the first try', () => {
  const slow: Entrance = { at: 'slow', login: ann };
  // `toBe` asks for the first object itself: the equal copy of the second try doesn't replace it.
  expect(loginOf(next(slow, { is: 'begun', login: { ...ann } }))).toBe(ann);
});
