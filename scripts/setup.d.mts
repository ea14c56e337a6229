export const root: string;
export const KEEP_MEMORY: Record<string, string>;
