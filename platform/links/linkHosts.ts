import { buildValues } from '../build/buildValues';

/** The hosts whose links open the app. */
export const linkHosts: readonly string[] = buildValues.LINK_HOSTS?.split(/[\s,]+/) ?? [];
