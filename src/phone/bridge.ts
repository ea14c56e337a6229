import { GameData } from '../core/GameData';

/** What calls the app's services by their names. */
interface Bridge {
  call(method: string, ...args: unknown[]): void;
}

/** The phone app around the game, which it puts on the page as `nativeShell`. A browser has none. */
interface NativeShell {
  os: 'ios' | 'android';
  createBridge(className: string): Bridge;
  /** Ends the app. */
  exit(): void;
}

const BRIDGE_CLASS = { ios: 'JSBridge', android: 'demo.JSBridge' };

let shell: NativeShell | undefined;
let bridge: Bridge | undefined;

/** Finds the app around the game; tests hand in their own. */
export function findNativeShell(found = (globalThis as { nativeShell?: NativeShell }).nativeShell) {
  shell = found;
  bridge = shell?.createBridge(BRIDGE_CLASS[shell.os]);
  GameData.environment = shell?.os ?? 'web';
}

export const hasNativeShell = () => !!bridge;

export const exitApp = () => shell?.exit();

type IosCall = readonly [selector: string, ...args: unknown[]];

/**
 * Calls a service of the app; nothing happens in a browser. On iOS its name carries a colon for each argument, and a
 * service without arguments still gets the text "true". `ios` is only given where it differs from that, `null` where
 * iOS has no such service.
 */
export function send(
  method: string,
  args: readonly unknown[] = [],
  ios: IosCall | null = [`${method}:`, ...(args.length ? args : ['true'])],
) {
  if (shell?.os !== 'ios') bridge?.call(method, ...args);
  else if (ios) bridge?.call(...ios);
}
