export const root: string;
export const KEEP_MEMORY: Record<string, string>;
export function stop(line: string): never;
