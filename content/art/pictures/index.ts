import { frames } from '../../animations/frames';
import type { Pictures } from '../drawing';
import { about } from './about';
import { achieve } from './achieve';
import { achievements } from './achievements';
import { airship } from './airship';
import { bag } from './bag';
import { arenas, newWordGame, wordAdvanture, wordBossGame, wordGame } from './battle';
import { biggungame } from './biggungame';
import { bingogame } from './bingogame';
import { bookChoice } from './bookChoice';
import { bookTrack } from './bookTrack';
import { cardBook } from './cardBook';
import { cardWar } from './cardWar';
import { cardWarGame } from './cardWarGame';
import { cardWarHome } from './cardWarHome';
import { cardWarResult } from './cardWarResult';
import { common } from './common';
import { deepSea, deepSeaLevels } from './deepSea';
import { dialog } from './dialog';
import { dragonEgg } from './dragonEgg';
import { dubbing } from './dubbing';
import { entrance } from './entrance';
import { equip } from './equip';
import { exportSheets } from './exportSheets';
import { eyesave } from './eyesave';
import { fishgame } from './fishgame';
import { fishinggame } from './fishinggame';
import { friend } from './friend';
import { gameMenu } from './gameMenu';
import { grammarTrain } from './grammarTrain';
import { growGuide } from './growGuide';
import { functionShow } from './help';
import { house } from './house';
import { houseView } from './houseView';
import { monsterIcons, petHits, petIcons } from './icons';
import { jumpgrid } from './jumpgrid';
import { gauge, letterCells } from './letterCells';
import { lettergame } from './lettergame';
import { lettersound } from './lettersound';
import { levelUp } from './levelUp';
import { loading } from './loading';
import { login } from './login';
import { main, mainNew } from './main';
import { mainview } from './mainview';
import { market } from './market';
import { matchgame } from './matchgame';
import { modelDialog } from './modelDialog';
import { newbieGift } from './newbieGift';
import { parachute } from './parachute';
import { petInfo } from './petInfo';
import { phonics } from './phonics';
import { phonicsSounds } from './phonicsSounds';
import { pronounce } from './pronounce';
import { meaningQuiz } from './quiz';
import { racegame } from './racegame';
import { railway } from './railway';
import { historyRecords } from './ranking';
import { reviewLists } from './reviewLists';
import { reviewPlan } from './reviewPlan';
import { role } from './role';
import { roleInfo } from './roleInfo';
import { runninggame } from './runninggame';
import { setting } from './setting';
import { shareGift } from './shareGift';
import { levelMaps, smallLevel } from './smallLevel';
import { story } from './story';
import { myword, newResult, studyEntry } from './study';
import { task } from './task';
import { fingerPractice, fingerTrain, fingerTrainLevel } from './typing';
import { ufogame } from './ufogame';
import { wordCard, wordSheet } from './wordCard';
import { wordDetail, wordExport } from './wordDetail';
import { wordsTypeDialog } from './wordsType';
import { worldBoss, worldBossHomes } from './worldBoss';
import { worldMap } from './worldMap';
import { zoo } from './zoo';

/** Every folder under "img/" and its pictures. */
export const pictures: Record<string, Pictures> = {
  loading,
  login,
  dialog,
  common,
  main,
  mainview,
  role,
  worldMap,
  'main/new': mainNew,
  bg: levelMaps,
  'bg/wordGame': arenas,
  'bg/worldBoss': worldBossHomes,
  worldBoss,
  wordBossGame,
  wordGame: { ...wordGame, ...gauge },
  newWordGame: { ...newWordGame, ...meaningQuiz, ...railway, ...wordSheet, ...deepSeaLevels },
  deepSea,
  wordAdvanture: { ...wordAdvanture, ...letterCells },
  phonics,
  pronounce: { ...pronounce, ...dubbing },
  newSpell: phonicsSounds,
  review: { ...reviewLists, ...reviewPlan },
  entrance,
  setting,
  roleInfo,
  achieve: { ...achieve, ...achievements },
  story,
  studyEntry,
  myword: { ...myword, ...bookChoice, ...bookTrack, ...wordCard },
  wordDetail,
  wordExport: { ...wordExport, ...exportSheets },
  newResult,
  levleup: levelUp,
  friend,
  functionShow,
  grammarTrain,
  fingerTrainLevel,
  fingerPractice,
  fingerTrain,
  growGuide,
  task,
  historyRecords,
  modelDialog,
  smallLevel,
  wordsTypeDialog,
  market,
  bag,
  house,
  houseView,
  cardWar,
  'cardWar/game': cardWarGame,
  'cardWar/home': cardWarHome,
  'cardWar/result': cardWarResult,
  'cardWar/book': cardBook,
  'smallgmae/biggungame': biggungame,
  'smallgmae/fishgame': fishgame,
  'smallgmae/jumpgrid': jumpgrid,
  'smallgmae/bingogame': bingogame,
  'smallgmae/dragonEgg': dragonEgg,
  'smallgmae/airship': airship,
  'smallgmae/fishinggame': fishinggame,
  'smallgmae/matchgame': matchgame,
  'smallgmae/parachute': parachute,
  'smallgmae/zoo': zoo,
  'smallgmae/racegame': racegame,
  'smallgmae/gamemenu': gameMenu,
  'smallgmae/lettergame': lettergame,
  'smallgmae/lettersound': lettersound,
  'smallgmae/runninggame': runninggame,
  'smallgmae/ufogame': ufogame,
  about,
  eyesave,
  'icon/monster': monsterIcons,
  'icon/pet': petIcons,
  'icon/petHit': petHits,
  'icon/equip': equip,
  'activity/newbiegift': newbieGift,
  sharegift: shareGift,
  ...frames,
  petInfo: { ...frames.petInfo, ...petInfo },
};
