import { screens as adventure } from './adventure/screens';
import { screens as bag } from './bag/screens';
import { screens as battles } from './battles/screens';
import { screens as cardWar } from './cardWar/screens';
import { screens as classTraining } from './classTraining/screens';
import { screens as exported } from './export/screens';
import { screens as friends } from './friends/screens';
import { screens as gifts } from './gifts/screens';
import { screens as grammar } from './grammar/screens';
import { screens as house } from './house/screens';
import { screens as hub } from './hub/screens';
import { screens as levelUp } from './levelUp/screens';
import { screens as login } from './login/screens';
import { screens as miniGames } from './miniGames/screens';
import { screens as pets } from './pets/screens';
import { screens as phonics } from './phonics/screens';
import { screens as profile } from './profile/screens';
import { screens as review } from './review/screens';
import { screens as role } from './role/screens';
import { screens as shop } from './shop/screens';
import { screens as tasks } from './tasks/screens';
import { screens as tryOut } from './tryOut/screens';
import { screens as typing } from './typing/screens';
import { screens as vocabulary } from './vocabulary/screens';
import { screens as widgets } from './widgets/screens';
import { screens as wordBooks } from './wordBooks/screens';
import { screens as wordDetail } from './wordDetail/screens';
import { screens as wordModes } from './wordModes/screens';
import { screens as worldBoss } from './worldBoss/screens';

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
  ...exported,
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

export type ScreenName = keyof typeof SCREENS;
