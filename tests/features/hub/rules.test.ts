/*
 * Checks the plain decisions behind the hub, without opening it: whether the guide is due, which
 * gift, weekly task and headline to show, and which medal belongs to a level. Each rule is called
 * with small tables of made-up data.
 */
import { expect, it } from 'vitest';
import { medalOf } from '../../../src/core/tables/adventurerLevels';
import { headlineOf } from '../../../src/features/hub/news/headline';
import { taskToShow } from '../../../src/features/hub/news/weekTasks';
import { giftOfDay } from '../../../src/features/hub/start/giftOfDay';
import { guideIsDue } from '../../../src/features/hub/start/HubGuide';

it.each([
  ['starts for a new player', 0, true],
  ['goes on where it was left', 2005, true],
  ['is over after its tenth step', 2010, false],
  ['is over for good', 2026, false],
  ['has no place in the family edition', 10_000, false],
])('the newbie guide %s', (_, step, due) => expect(guideIsDue(step)).toBe(due));

it.each([
  ['a day of the first week', [2, 1, 0, 0, 0, 0, 0], 'newbiegiftBtn', true],
  ['nothing to claim today', [2, 0, 0, 0, 0, 0, 0], 'newbiegiftBtn', false],
  ['a day of the month', [2, 2, 2, 2, 2, 2, 2, 1], 'dakaBtn', true],
  ['a day that was missed', [2, 1, 2, 2, 2, 2, 2, 1], 'newbiegiftBtn', true],
])('offers the gift of %s', (_, days, button, ready) => {
  const ActDetails = days.map((RecFlag, i) => ({ DetailId: i + 1, RecFlag, Awards: {} }));
  const activity = { Id: 1, ActName: '新手豪礼', ActDetails } as never;
  expect(giftOfDay(activity)).toMatchObject({ button, ready });
  expect(giftOfDay()).toBeUndefined();
});

const task = (Id: number, Finish = 0, Take = 0) => ({ Id, Finish, Take });

// The tasks become an object keyed by Id, and number keys are read in rising order. Tasks 10, 2
// and 3 are thus looked at as 2, 3, 10, and 3 is the first one open. In the second case 1 and 2
// are open too, yet 4 is preferred. A finished task whose reward waits gives way to an open one.
it.each([
  ['the first open one', [task(10), task(2, 1, 1), task(3)], 3],
  ['one that can be done now', [task(1), task(2), task(3, 1, 1), task(4), task(5)], 4],
  ['an open one beside a reward', [task(1, 1), task(2)], 2],
  ['the first of all that are done', [task(1, 1, 1), task(2, 1, 1)], 1],
])('the task of the week: %s', (_, tasks, shown) => {
  const Tasks = Object.fromEntries(tasks.map((each) => [each.Id, each]));
  expect(taskToShow({ Tasks } as never)).toBe(shown);
});

const NOW = Date.parse('2026-12-21T10:00:00Z');
const event = { accountid: 3, RealName: '小红', EventType: 2, CreateTime: '2026-12-21 09:07:00' } as const;
const notice = (day: string) => ({ Title: '新活动', CreateTime: `2026-12-${day} 08:00:00`, Content: '' });

// A notice goes before a visit while it is fresh: two days old still counts, four days no longer
// does.
it.each([
  ['a fresh notice before a visit', [event], [notice('19')], 'notice'],
  ['a visit before an old notice', [event], [notice('17')], 'event'],
  ['an old notice when nobody came', [], [notice('01')], 'notice'],
  ['nothing when there is nothing', [], [], undefined],
])('the headline is %s', (_, events, notices, shown) => {
  const headline = headlineOf(events, notices, NOW);
  expect(headline && ('accountid' in headline ? 'event' : 'notice')).toBe(shown);
});

// Level 0 gets the medal of level 1, and after the ninth the count starts over, so level 10 has
// the first medal again.
it('has a medal for each of nine levels', () =>
  expect([0, 1, 9, 10].map(medalOf)).toEqual([10401, 10401, 10409, 10401]));
