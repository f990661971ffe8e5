import { buildValues } from '../build/buildValues';

/** The hosts whose links can open the app. */
export const linkHosts: readonly string[] = buildValues.LINK_HOSTS?.split(/[\s,]+/) ?? [];
