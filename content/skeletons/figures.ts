import { bosses } from './bosses';
import { effects } from './effects';
import { eggs } from './eggs';
import type { Figure } from './figure';
import { films } from './films';
import { guides } from './guide';
import { homeland } from './homeland';
import { miniGames } from './miniGames';
import { monsters } from './monsters';
import { pets, storyPets } from './pets';
import { praises } from './praise';
import { prizes } from './prizes';
import { bookMonsters, worldBosses } from './rivals';
import { costumes, dressedRoles, roles } from './roles';
import { smallPets } from './smallPets';
import { wings } from './wings';

const under = (folder: string, figures: Record<string, Figure>) =>
  Object.fromEntries(Object.entries(figures).map(([name, figure]) => [`${folder}/${name}`, figure]));

/** All figures by the path that the game asks for, without its ending. */
export const figures = (): Record<string, Figure> => ({
  ...under('newspine/unlimit/pet', pets()),
  ...under('newspine/unlimit', { ...bosses(), ...praises() }),
  ...under('newspine/unlimit/skin', roles()),
  'newspine/skin/chibang': wings(),
  ...under('spine/dress', { ...dressedRoles(), ...costumes() }),
  ...under('spine/smallpet', smallPets()),
  ...under('spine', { ...eggs(), ...storyPets() }),
  ...under('newspine/mybook', bookMonsters()),
  ...under('newspine/unlimit/worldBoss', worldBosses()),
  ...under('newspine/unlimit/story', films()),
  ...under('newspine/unlimit/monster', monsters()),
  ...effects(),
  ...prizes(),
  ...miniGames(),
  ...guides(),
  ...homeland(),
});
