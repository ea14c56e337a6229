/** Pictures of the very first screen, which shows while all else loads. */
export const FIRST_PICTURES = ['img/loading/bg.jpg', 'img/loading/meadow.png', 'res/atlas/img/loading.atlas'];
