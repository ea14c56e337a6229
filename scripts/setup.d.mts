export const root: string;
export const KEEP_MEMORY: Record<string, string>;
export function stop(line: string): never;
export function endUnlessPacked(code: number | null): void;
