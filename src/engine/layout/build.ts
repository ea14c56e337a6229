import { warn } from '../log';
import type { GameNode } from '../node';
import type { Description } from './description';
import { makeKind } from './kinds';
import { classOf } from './registry';
import type { Script } from './script';
import { Timeline } from './timeline';

type Props = Record<string, unknown>;
/** "@node:7": the node with `compId` 7 of the same layout, earlier or later. */
const REFERENCE = /^@node:(\d+)$/;
/** Properties for the builder, not for the node. */
const FOR_BUILDER = new Set(['var', 'runtime', 'renderType', 'compId']);

/** Builds the children, members and timelines of a layout into a screen. Scenes are named after their files. */
export function buildInto(
  screen: GameNode,
  { props, child, animations, compId }: Description,
  layout = screen.name || screen.constructor.name,
) {
  const build = new Build(screen, layout);
  build.setProps(screen, props);
  if (compId !== undefined) build.nodes.set(compId, screen);
  build.children(screen, child);
  build.finish();
  for (const timeline of animations ?? []) {
    const player = new Timeline(timeline, build.nodes, screen);
    (screen as unknown as Props)[timeline.name] = player;
    if (timeline.action === 2) player.play(0, true);
  }
}

/** Builds one node with all that lies in it; its members become members of the node itself. */
export function buildNode(description: Description, layout = String(description.props.name)): GameNode {
  const node = make(description, layout);
  buildInto(node, description, layout);
  return node;
}

function make({ type, props }: Description, layout: string): GameNode {
  const runtime = props.runtime as string | undefined;
  const NodeClass = runtime ? classOf(runtime) : undefined;
  return NodeClass ? new NodeClass() : makeKind(type, layout);
}

class Build {
  readonly nodes = new Map<number, GameNode>();
  private readonly references: { node: object; key: string; to: number }[] = [];
  private readonly scripts: Script[] = [];

  constructor(
    private readonly screen: GameNode,
    private readonly layout: string,
  ) {}

  setProps(node: object, props: Props) {
    for (const key in props) {
      const value = props[key];
      if (value === undefined || FOR_BUILDER.has(key)) continue;
      if (!(key in node)) warn(`Layout of ${this.layout}: ${node.constructor.name} has no "${key}"`);
      const reference = typeof value === 'string' && value.startsWith('@') && REFERENCE.exec(value);
      if (reference) this.references.push({ node, key, to: Number(reference[1]) });
      else (node as Props)[key] = value;
    }
  }

  children(parent: GameNode, descriptions: readonly Description[] = []) {
    for (const description of descriptions) this.node(parent, description);
  }

  /** Sets the references between nodes, once the whole tree stands. */
  finish() {
    for (const { node, key, to } of this.references) {
      const target = this.nodes.get(to);
      if (target) (node as Props)[key] = target;
      else warn(`Layout of ${this.layout}: no node has the number ${to}`);
    }
    for (const script of this.scripts) script.onBuilt();
  }

  private node(parent: GameNode, description: Description) {
    const { props, type, compId, child } = description;
    if (type === 'Script') return this.script(parent, props);
    if (props.renderType === 'render') {
      (parent as GameNode & { template: () => GameNode }).template = () =>
        buildNode(description, this.layout);
      return;
    }
    const node = make(description, this.layout);
    // Taps tell which part they have hit.
    if (typeof props.var === 'string') node.name = props.var;
    this.setProps(node, props);
    this.member(props.var, node);
    if (compId !== undefined) this.nodes.set(compId, node);
    this.children(node, child);
    parent.addChild(node);
    if (props.renderType === 'mask') parent.mask = node;
  }

  private member(name: unknown, value: object) {
    if (typeof name !== 'string') return;
    // A member named like one of the engine's own would break the screen in ways that are hard to find.
    if (name in this.screen) warn(`Layout of ${this.layout}: the name "${name}" is taken`);
    else (this.screen as unknown as Props)[name] = value;
  }

  private script(parent: GameNode, props: Props) {
    const ScriptClass = classOf(props.runtime as string) as unknown as (new () => Script) | undefined;
    if (!ScriptClass) return;
    const script = new ScriptClass();
    script.owner = parent;
    this.setProps(script, props);
    this.member(props.var, script);
    parent.scripts.push(script);
    this.scripts.push(script);
  }
}
