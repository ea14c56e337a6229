/*
 * Reads a lesson's progress from the course records held in GameData and opens what the lesson
 * offers. Stars come from a record's pass data and are summed afresh on each call, so a changed
 * record shows up the next time the bar is drawn. Games are looked up by the lesson's game name,
 * while films go to one of two dialogs, depending on whether there is a native shell.
 */
import { openScreen } from '../../../app/openScreen';
import type { CourseGame } from '../../../core/courseRecords';
import { GameData } from '../../../core/GameData';
import { name2GameClass, type SmallGame } from '../../../core/tables/smallGameData';
import type { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import type { Label } from '../../../engine/text/label';
import { hasNativeShell } from '../../../phone/bridge';
import { VideoDialog } from '../../../widgets/video/VideoDialog';
import { WebVideoDialog } from '../../../widgets/video/WebVideoDialog';

export const MOST_STARS = 3;

export const isReview = ({ Type }: CourseGame) => Type === '复习';
/** The title of a lesson may go on for a second line. */
export const titleOf = ({ Info }: CourseGame) => Info.split('\n')[0];

/**
 * A lesson without pass data or without a star value counts as 0 stars.
 */
export const starsOf = ({ passData }: CourseGame) => Number(passData?.Star ?? 0);

/**
 * The order of the list decides: the first lesson with 0 stars is next, and the result is
 * undefined when each has at least one.
 */
export const nextOf = (lessons: CourseGame[]) => lessons.find((lesson) => !starsOf(lesson));

interface StarRow {
  star1: Image;
  star2: Image;
  star3: Image;
}

export function showStars({ star1, star2, star3 }: StarRow, stars: number) {
  // With 2 stars, the images at 0 and 1 are lit and the one at 2 stays grey.
  for (const [i, star] of [star1, star2, star3].entries())
    star.skin = `img/common/${i < stars ? 'star' : 'star_g'}.png`;
}

export const lessonsOf = (game: string) =>
  (GameData.phoincGameData ?? []).filter(({ GameName }) => GameName === game);

/** The stars won in all of these lessons, and those that there are. */
export const sumStars = (lessons: CourseGame[]) => ({
  starCount: lessons.reduce((sum, lesson) => sum + starsOf(lesson), 0),
  totalCount: lessons.length * MOST_STARS,
});

export const computeStar = (game: string) => sumStars(lessonsOf(game));

export const badgeOf = ({ badge }: SmallGame) => `img/smallgmae/gamemenu/${badge}.png`;

export function showStarBar(
  { starMask, starTxt }: { starMask: GameNode; starTxt: Label },
  { name }: SmallGame,
) {
  const { starCount, totalCount } = computeStar(name);
  starTxt.text = `${starCount}/${totalCount}`;
  // A game without lessons has a total of 0, which becomes the width itself and avoids dividing by
  // zero. With 6 of 12 stars and a parent 200 wide, the mask is 100 wide.
  starMask.width = totalCount && ((starMask.parent?.width ?? 0) * starCount) / totalCount;
}

/** Plays the game of a lesson, which reports its stars itself. */
export const openGame = (lesson: CourseGame) => openScreen(name2GameClass[lesson.GameName], lesson);

/** At its end the film leads back by itself. */
function showFilm(name: string, title: string) {
  const path = `assets/videos/course/${name}.mp4`;
  // The web dialog gets a full address under ASSETS_URL, the other one the bare path.
  const film = hasNativeShell()
    ? new WebVideoDialog(`${GameData.ASSETS_URL}/${path}`, title)
    : new VideoDialog(path, null, title, true);
  if (film instanceof VideoDialog) film.videoElement.on('playEnd', film.close, film);
  film.popup();
  return film;
}

export const watchLesson = ({ Id, Info }: CourseGame) => showFilm(`${Id}`, Info);
export const watchSong = () => showFilm('letterMusic', '字母歌曲');
