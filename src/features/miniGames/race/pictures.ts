export const FOLDER = 'img/smallgmae/racegame';
