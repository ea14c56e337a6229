/** A piece of the stone giant is grey until its part of the course is passed. */
export const pieceSkin = (part: number, isPassed: boolean) =>
  `img/fingerTrainLevel/part${part}_${isPassed ? 'n' : 'g'}.png`;
