/*
 * Gathers the figures of the game into one record, keyed by the path each is asked for by. The
 * creature, film, role and thing modules supply them, some as ready values and some through
 * functions, which every call of figures() runs again. Names are put under their folder first,
 * then all groups are spread into one object, where a later entry with the same path would replace
 * an earlier one without notice. The paths carry no ending, because filesOfFigure adds .sk and
 * .png to them.
 */
import { bosses } from './creatures/bosses';
import { monsters } from './creatures/monsters';
import { pets, storyPets } from './creatures/pets';
import { bookMonsters } from './creatures/rivals';
import { smallPets } from './creatures/smallPets';
import { worldBosses } from './creatures/worldBosses';
import type { Figure } from './figure';
import { caged } from './films/cage';
import { firstAct } from './films/firstAct';
import { secondAndThirdAct } from './films/secondAct';
import { miniGames } from './games';
import { dressedRoles, roles } from './roles/roles';
import { wings } from './roles/wings';
import { airship } from './things/airship';
import { medals } from './things/badges';
import { capture } from './things/capture';
import { CHESTS, chest } from './things/chest';
import { diamondTree } from './things/diamondTree';
import { eggs } from './things/eggs';
import { evolution } from './things/evolution';
import { evolutionGround } from './things/evolutionGround';
import { guides } from './things/guide';
import { hatching } from './things/hatching';
import { chosenFrames, here, highlight, lampRing } from './things/highlights';
import { microphone } from './things/microphone';
import { cart } from './things/mineCart';
import { portal } from './things/portal';
import { praise } from './things/praise';
import { machine, prizeBall } from './things/prizeMachine';
import { results } from './things/results';
import { river } from './things/river';
import { can, compass, pick } from './things/tools';
import { carriage, engine } from './things/train';
import { versus } from './things/versus';
import { volcano } from './things/volcano';

/**
 * Only the keys change, the figures are passed on as they are: under('spine', { VS: versus })
 * gives 'spine/VS'. The slash is added here, so a folder is written without one at its end.
 */
const under = (folder: string, figures: Record<string, Figure>) =>
  Object.fromEntries(Object.entries(figures).map(([name, figure]) => [`${folder}/${name}`, figure]));

/**
 * The 0 is a fixed part of the key, so levels 1 to 5 give ShuRen01 to ShuRen05, while a level 10
 * would give ShuRen010.
 */
const trees = () =>
  Object.fromEntries([1, 2, 3, 4, 5].map((level) => [`ShuRen0${level}`, diamondTree(level)]));

/**
 * The keys of CHESTS decide which chests exist, so a new entry there appears here by itself, with
 * 0.2 and 0.9. Only the key 'divine' gets 0.8 and 2; if it were renamed, that chest would quietly
 * take the common pair.
 */
const chests = () =>
  Object.fromEntries(
    Object.entries(CHESTS).map(([name, colors]) => [
      `chest_${name}`,
      name === 'divine' ? chest(colors, 0.8, 2) : chest(colors, 0.2, 0.9),
    ]),
  );

/** All figures by the path that the game asks for, without its ending. */
export const figures = (): Record<string, Figure> => ({
  ...guides(),
  ...miniGames(),
  ...under('newspine/unlimit', {
    ...bosses(),
    ...trees(),
    uieffect_7: praise,
    uieffect_tubiao: results,
    chuansongmen: portal,
    kuangche: cart,
    jinyufeiting: airship,
    huoshan: volcano,
    huatong: microphone,
    guangxiao_1: highlight,
    zmd: lampRing,
    jinhua_c1: evolution,
    jinhua_c3: evolutionGround,
  }),
  ...under('newspine/unlimit/pet', pets()),
  ...under('newspine/unlimit/monster', monsters()),
  ...under('newspine/unlimit/worldBoss', worldBosses()),
  ...under('newspine/unlimit/skin', roles()),
  ...under('newspine/unlimit/story', {
    Diyimu: firstAct(),
    Dierdisanmu: secondAndThirdAct(),
    Diwumu: caged,
  }),
  ...under('newspine/mybook', bookMonsters()),
  'newspine/main/hedao': river,
  'newspine/skin/chibang': wings(),
  ...under('img/house', { JiaoSui: can, KaiKuang: pick, LuoPan: compass }),
  ...under('spine', {
    ...eggs(),
    ...storyPets(),
    ...chests(),
    podan001: hatching(false),
    podan002: hatching(true),
    biankuang: chosenFrames,
    icon: here,
    shoufu: capture,
    huoCheTou: engine,
    huoCheXiang: carriage,
    niudan: machine,
    UI_Box_randomSeed: prizeBall,
    VS: versus,
  }),
  ...under('spine/cardwar', medals()),
  ...under('spine/smallpet', smallPets()),
  ...under('spine/dress', dressedRoles()),
});
