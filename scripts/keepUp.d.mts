export function patience(): () => boolean;
