/*
 * Joins the screen lists of the features and the widgets into one table, and derives from it the
 * type of the names that may be used. The lists are spread into one flat object, so a name has to
 * be unique across all of them: if two lists held the same key, the later spread would silently
 * replace the earlier one. A new list needs both its import and its spread here, or its screens
 * are missing from the table and from the type.
 */
import { screens as adventure } from './features/adventure/screens';
import { screens as bag } from './features/bag/screens';
import { screens as battles } from './features/battles/screens';
import { screens as cardWar } from './features/cardWar/screens';
import { screens as classTraining } from './features/classTraining/screens';
import { screens as friends } from './features/friends/screens';
import { screens as gifts } from './features/gifts/screens';
import { screens as grammar } from './features/grammar/screens';
import { screens as house } from './features/house/screens';
import { screens as hub } from './features/hub/screens';
import { screens as levelUp } from './features/levelUp/screens';
import { screens as login } from './features/login/screens';
import { screens as miniGames } from './features/miniGames/screens';
import { screens as paper } from './features/paper/screens';
import { screens as pets } from './features/pets/screens';
import { screens as phonics } from './features/phonics/screens';
import { screens as profile } from './features/profile/screens';
import { screens as review } from './features/review/screens';
import { screens as role } from './features/role/screens';
import { screens as shop } from './features/shop/screens';
import { screens as story } from './features/story/screens';
import { screens as tasks } from './features/tasks/screens';
import { screens as tryOut } from './features/tryOut/screens';
import { screens as typing } from './features/typing/screens';
import { screens as vocabulary } from './features/vocabulary/screens';
import { screens as wordBooks } from './features/wordBooks/screens';
import { screens as wordDetail } from './features/wordDetail/screens';
import { screens as wordModes } from './features/wordModes/screens';
import { screens as worldBoss } from './features/worldBoss/screens';
import { screens as widgets } from './widgets/screens';

/**
 * Every screen that others open, by the name of its class. Features name their own in `screens.ts`, and never import
 * those of others.
 */
export const SCREENS = {
  ...adventure,
  ...bag,
  ...battles,
  ...cardWar,
  ...classTraining,
  ...paper,
  ...gifts,
  ...house,
  ...friends,
  ...grammar,
  ...hub,
  ...levelUp,
  ...login,
  ...miniGames,
  ...pets,
  ...phonics,
  ...profile,
  ...review,
  ...role,
  ...shop,
  ...story,
  ...tasks,
  ...tryOut,
  ...typing,
  ...vocabulary,
  ...widgets,
  ...wordBooks,
  ...wordDetail,
  ...wordModes,
  ...worldBoss,
};

/**
 * The union of all keys above, so a name that isn't in the table is a compile error where this
 * type is asked for. It works because SCREENS has no annotation: typed as a record of strings, it
 * would widen this to string.
 */
export type ScreenName = keyof typeof SCREENS;
