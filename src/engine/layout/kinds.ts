/*
 * Ties the type names written in layouts to node classes and makes a bare node from such a name.
 * The builder turns to `makeKind` when a description has no `runtime`, or one that isn't
 * registered.
 */
import { Button } from '../button';
import { Image, Sprite } from '../image';
import { HBox, VBox } from '../list/boxes';
import { List } from '../list/list';
import { Panel } from '../list/panel';
import { warn } from '../log';
import { GameNode } from '../node';
import { Circle, Line, Pie, Polygon, Rect } from '../shapes';
import { Animation } from '../skeleton/frameAnimation';
import { Skeleton } from '../skeleton/skeleton';
import { Label } from '../text/label';
import { RichText } from '../text/richText';
import { TextArea, TextInput } from '../text/textInput';
import { REG } from './registry';

/** What a layout may write as `type`. */
export const KINDS = {
  Box: GameNode,
  Sprite,
  Image,
  Button,
  Label,
  Text: Label,
  HTMLDivElement: RichText,
  TextInput,
  TextArea,
  Animation,
  Skeleton,
  List,
  Panel,
  HBox,
  VBox,
  Rect,
  Circle,
  Line,
  Pie,
  Polygon,
};

REG('engine/Text', Label);
REG('engine/RichText', RichText);

/**
 * The node type behind each name; `node` checks props against it and types named members with it.
 */
export type Kinds = { [K in keyof typeof KINDS]: InstanceType<(typeof KINDS)[K]> };

export function makeKind(type: string, layout: string): GameNode {
  const NodeClass = KINDS[type as keyof typeof KINDS];
  if (!NodeClass) warn(`Layout of ${layout}: there is no node of the type "${type}"`);
  // An unknown type still gives a plain node, so its children have a parent.
  return new (NodeClass ?? GameNode)();
}
