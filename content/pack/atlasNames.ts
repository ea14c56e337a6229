/** Folders under "img/" whose atlas screens load: each must exist, if need be empty. */
const FOLDERS = `
  login dialog mainview common role entrance setting roleInfo levleup myword phonics fingerTrainLevel eyesave
  worldMap newSpell market worldBoss newWordGame task achieve review cardWar cardWar/home cardWar/game grammarTrain
  petInfo bag ranking fingerPractice fingerTrain friend activity/newbiegift sharegift about wordExport wordGame
  newResult wordDetail studyEntry house main functionShow
  icon/petEvolve icon/pet icon/petHit icon/monster icon/prop icon/role icon/equip icon/fingerPracticePet
  icon/keyboard icon/leftHand icon/rightHand icon/LetterHand
  smallgmae/gamemenu smallgmae/lettergame smallgmae/runninggame smallgmae/runninggame/effect smallgmae/lettersound
  smallgmae/bingogame smallgmae/fishgame smallgmae/jumpgrid smallgmae/jumpgrid/effect smallgmae/biggungame
  smallgmae/biggungame/animate smallgmae/fishinggame smallgmae/fishinggame/fish smallgmae/racegame smallgmae/zoo
  smallgmae/ufogame smallgmae/dragonEgg smallgmae/airship smallgmae/parachute smallgmae/matchgame
  magicBadge magicBook bossGame/bossGameView pkGame wish syncStudy spelling wordGameResult
`
  .trim()
  .split(/\s+/);

/**
 * Paths of atlases, one for each word of the list: `cardWar/home` becomes
 * `res/atlas/img/cardWar/home.atlas`. Spaces and line breaks in the list count alike, so names can
 * be moved between its lines freely. It is trimmed before it is split, or an empty first name
 * would ask for `res/atlas/img/.atlas`. `storyView` is added by itself because it lies outside
 * `img/`.
 */
export const ATLASES = [
  ...FOLDERS.map((folder) => `res/atlas/img/${folder}.atlas`),
  'res/atlas/storyView.atlas',
];
