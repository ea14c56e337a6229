/*
 * Shapes two small answer bodies from what the caller passes in, the current time included.
 */
import type { Maintenance } from '../../src/core/state/Environment';
import { isoText } from '../rules/day';

/**
 * Only the maintenance part varies; the version part is fixed.
 */
export const checkIn = (maintenance: Record<string, Maintenance>) => ({
  code: 0,
  data: { maintenance_info: maintenance, version_info: { is_expire: false, hotfix_version: '1.1' } },
});

export const shanghaiTime = (now: number) => ({ datetime: isoText(now) });
