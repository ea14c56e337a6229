/*
 * Shows the phonics course and its menu of games, with stars already won. The course opens first,
 * then the list of won games is awaited, and only then are the stars written into the lessons in
 * GameData. The menu and the dialogs build on that path.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { LessonSelectDialog } from '../../features/phonics/course/LessonSelectDialog';
import { LetterModeSelect } from '../../features/phonics/course/LetterModeSelect';
import { PbServiceManager } from '../../service/PbServiceManager';

/** What the player has won is told when the course opens. */
async function course() {
  const view = await openScreen('PhoncisView');
  const told = await PbServiceManager.courseGameService.GameList(samples);
  // Stars go by index, 0 to 3 and round again, so index 5 gets 1; a 动物园 lesson gets 3. From index
  // 30 on, lessons keep what they had.
  for (const [i, lesson] of (GameData.phoincGameData ?? []).entries())
    if (i < 30) lesson.passData = { CourseId: lesson.Id, Star: lesson.GameName === '动物园' ? 3 : i % 4 };
  // The screen is returned only when the list was answered; callers skip their clicks otherwise.
  return told && view;
}

async function menu(tab = 0) {
  await course();
  const view = await openScreen('GameMenuView');
  // Asked again, so that the tab is tapped after an answer that follows the menu's opening.
  await PbServiceManager.courseGameService.GameList(samples);
  view?.tabList.onCellTap?.(tab, '');
  return view;
}

const ALL = 6;

export const samples = {
  async PhoncisView() {
    const view = await course();
    // The stars were written after the screen had opened, so the list has to be drawn again.
    view?.courseList.refresh();
  },
  PhoncisLetterView: async () => (await course())?.letterBtn.emit('click', {} as never),
  async LetterModeSelect() {
    await samples.PhoncisLetterView();
    // Takes the second lesson; the course run above has awaited the data.
    const [, lesson] = GameData.phoincGameData ?? [];
    new LetterModeSelect(lesson).popup();
  },
  GameMenuView: () => menu(),
  gameMenuTwo: () => menu(1),
  gameMenuAll: () => menu(ALL),
  async LessonSelectDialog() {
    await menu();
    new LessonSelectDialog(GameData.smallGameData.海钓王).popup();
  },
};
