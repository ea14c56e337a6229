import { GameData } from '../../../core/GameData';

interface Page {
  Id: number;
  VideoUrl?: string;
}

/** These films are as long as a lesson by themselves: the page goes without them. */
const TOO_LONG = ['3036.mp4', '3077.mp4', '3078.mp4', '3079.mp4'];
/** The film of this lesson was made anew. */
const RENEWED = 3081;

/** The web page of a lesson, with its film where it has one. */
export function lessonAddress({ Id, VideoUrl }: Page) {
  const { ASSETS_URL } = GameData;
  const film = Id === RENEWED ? `${ASSETS_URL}/assets/videos/grammar/${RENEWED}.mp4` : VideoUrl;
  const page = `${ASSETS_URL}/assets/html/videoMain.html?content=${ASSETS_URL}/assets/html/${Id}.html`;
  return film && !TOO_LONG.some((name) => film.includes(name)) ? `${page}&video=${film}` : page;
}
