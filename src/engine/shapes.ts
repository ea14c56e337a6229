import { Graphics } from 'pixi.js';
import { withProps } from './props';

const SHAPE = {
  fillColor: '',
  lineColor: '',
  lineWidth: 1,
  /** Of a circle, or of a rectangle's corners. */
  radius: 0,
  /** Of a polygon: x and y of each corner. */
  points: [] as readonly number[],
  toX: 0,
  toY: 0,
  /** Of a pie, in degrees clockwise from the right. */
  startAngle: 0,
  endAngle: 360,
};

/** A drawn shape: redrawn when one of its properties changes. */
abstract class Shape extends withProps(SHAPE) {
  private drawing?: Graphics;

  protected abstract trace(drawing: Graphics): void;

  protected override changed() {
    if (this.destroyed) return;
    this.drawing ??= this.display.addChildAt(new Graphics(), 0);
    this.drawing.clear();
    this.trace(this.drawing);
    const { fillColor, lineColor, lineWidth } = this.props;
    if (fillColor) this.drawing.fill(fillColor);
    if (lineColor) this.drawing.stroke({ color: lineColor, width: lineWidth });
  }

  protected override sized() {
    this.changed();
    super.sized();
  }

  override get shape() {
    return this.drawing ?? this.display;
  }
}

export class Rect extends Shape {
  override get opaque() {
    return !!this.props.fillColor && !this.props.radius;
  }
  protected override trace(drawing: Graphics) {
    const { radius } = this.props;
    if (radius) drawing.roundRect(0, 0, this.width, this.height, radius);
    else drawing.rect(0, 0, this.width, this.height);
  }
}

/** Its place is its centre. */
export class Circle extends Shape {
  protected override natural() {
    const { radius } = this.props;
    return { x: -radius, y: -radius, width: 2 * radius, height: 2 * radius };
  }
  protected override trace(drawing: Graphics) {
    drawing.circle(0, 0, this.props.radius);
  }
}

/**
 * A sector around its place. With equal angles nothing is seen. Show a growing pie itself, don't make it a mask: the
 * library doesn't follow the changes of masks.
 */
export class Pie extends Shape {
  protected override natural() {
    const { radius } = this.props;
    return { x: -radius, y: -radius, width: 2 * radius, height: 2 * radius };
  }
  protected override trace(drawing: Graphics) {
    const { radius, startAngle, endAngle } = this.props;
    const radians = Math.PI / 180;
    drawing
      .moveTo(0, 0)
      .arc(0, 0, radius, startAngle * radians, endAngle * radians)
      .closePath();
  }
}

export class Polygon extends Shape {
  protected override trace(drawing: Graphics) {
    drawing.poly([...this.props.points]);
  }
}

/** From its place to `toX`, `toY`, in its own units. */
export class Line extends Shape {
  protected override trace(drawing: Graphics) {
    drawing.moveTo(0, 0).lineTo(this.props.toX, this.props.toY);
  }
}
