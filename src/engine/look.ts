import { ColorMatrixFilter, type Container } from 'pixi.js';

const GRAY = [0.3, 0.59, 0.11, 0, 0, 0.3, 0.59, 0.11, 0, 0, 0.3, 0.59, 0.11, 0, 0, 0, 0, 0, 1, 0];

/** A colour matrix that the canvas renderer can show too, as the nearest CSS filter. */
class MatrixFilter extends ColorMatrixFilter {
  constructor(matrix: readonly number[]) {
    super();
    this.matrix = [...matrix] as ColorMatrixFilter['matrix'];
  }

  getCanvasFilterString() {
    const colors = [0, 1, 2, 5, 6, 7, 10, 11, 12].map((i) => this.matrix[i]);
    if (colors.every((value) => value === 0)) return 'brightness(0)';
    return colors[0] ? 'grayscale(1)' : 'hue-rotate(180deg)';
  }
}

/** The colour filters of one node: grey, and matrices that screens set. */
export class ColorLook {
  gray = false;
  matrices: readonly number[][] = [];

  apply(display: Container) {
    const all = this.gray ? [...this.matrices, GRAY] : this.matrices;
    display.filters = all.map((matrix) => new MatrixFilter(matrix));
  }
}
