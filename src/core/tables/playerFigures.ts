const byRole = (path: string, ...numbers: [number, number, number]) => ({
  101: path + numbers[0],
  102: path + numbers[1],
  103: path + numbers[2],
});

/** The player in the mini games: the figure of each role. */
export const playerFigures = {
  runner: byRole('spine/renwu_00', 1, 3, 2),
  rocket: byRole('spine/smallgame/airship/Bike', 2, 1, 3),
  gunner: byRole('spine/smallgame/biggun/rw0', 3, 2, 1),
  angler: byRole('spine/smallgame/fishing/ren0', 3, 1, 2),
  driver: byRole('spine/smallgame/racegame/ren0', 3, 1, 2),
  parachutist: byRole('spine/smallgame/parachute/ren0', 3, 1, 2),
};

/** What the clips of the parachutist are called. */
export const parachutistClips = (role: number) =>
  role === 102 ? { idle: 'idol', falls: 'luo2', cheers: 'le' } : { idle: 'idoi', falls: 'luo', cheers: 'le' };

/** A figure is a picture and what moves it. */
export const figure = (name: string) => [`${name}.png`, `${name}.sk`];

/** The files of the player in a game, whatever their role. */
export const player = (game: keyof typeof playerFigures) =>
  Object.values(playerFigures[game]).flatMap(figure);
