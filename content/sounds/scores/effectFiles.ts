/** The effects that the game plays, by folder. */
const FILES: Record<string, string> = {
  'sound/': `click right wrong correct hit menusound foldpanel enterwordgame mineclick minesound water changeRole
    enterrolesele getPet keyclick di fly getCard moreShow studyTab dragonbellow bagclick hecheng fenjie petup bellow
    monsterAppear cardAppear`,
  'sound/new/': `open_reward succ fail hit_101_1 hit_101_2 hit_102_1 hit_102_2 hit_103_1 hit_103_2 item_select level_up
    open_gold_egg pet_lovly_up risk_lv_up ${bossFiles()}`,
  'sound/demo/': 'trainsound',
  'sound/cardwar/': `match vs sendCard timeover bossCard normalCard newCard win lose
    magic_100 magic_101 magic_102 magic_103 magic_104 magic_105`,
  'sound/smallgame/airship/': 'speed lighten wrong',
  'sound/smallgame/biggun/': 'attack boom correct getstar shot',
  'sound/smallgame/bingogame/': 'bingo-board bingo-game-win correct-answer incorrect-answer',
  'sound/smallgame/egggame/': 'born correct incorrect',
  'sound/smallgame/fishgame/': 'cut eat error getstar jump',
  'sound/smallgame/fishing/': 'changeHook fishstruggle getstar pullline putline',
  'sound/smallgame/jumpgrid/': 'correct die_m die_w getstar jump',
  'sound/smallgame/lettergame/': 'fanfare_cellebrate starSound alphabet_song',
  'sound/smallgame/matchgame/': `CorrectAnswer1 CorrectAnswer2 CorrectAnswer3 CorrectAnswer4 IncorrectAnswer1
    IncorrectAnswer2 IncorrectAnswer3 IncorrectAnswer4 LevelCompleteMonsterMatch ShutterCloseMonsterMatch
    ShutterOpenMonsterMatch WindowShutShutterFallingMonsterMatch`,
  'sound/smallgame/racegame/': 'correct getpower getstar hit speed_man speed_woman jump_man jump_woman',
  'sound/smallgame/riskgame/': 'coin jewel jump',
  'sound/smallgame/ufogame/': 'aim correct wrong',
  'sound/smallgame/zoo/': `CorrectAnswer1 IncorrectAnswer1 ShutterCloseMonsterMatch ShutterOpenMonsterMatch
    WindowShutShutterFallingMonsterMatch`,
};

/**
 * A function declaration is hoisted, which lets the FILES literal above call it while the module
 * is still loading. Written as a const arrow here, it would throw a ReferenceError at that point.
 */
function bossFiles() {
  // Gives 1 to 9, as i starts at 0. BOSS_NOTES in effects.ts has nine notes and numbers its
  // effects the same way, so both must grow together: a boss10 added only here would find no
  // effect.
  const numbers = Array.from({ length: 9 }, (_, i) => i + 1);
  return numbers.map((boss) => `boss${boss}_atk boss${boss}_spn boss${boss}_die`).join(' ');
}

/**
 * Splits on runs of whitespace, because the longer lists wrap onto indented lines. A list must not
 * start or end with a space, or an empty name would give a path like "sound/.wav". The same name
 * may stand in several folders: the paths differ, but effectOf drops the folder and finds one
 * effect for them.
 */
export const effectFiles = (): string[] =>
  Object.entries(FILES).flatMap(([folder, names]) =>
    names.split(/\s+/).map((name) => `${folder}${name}.wav`),
  );
