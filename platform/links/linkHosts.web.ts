import { buildValues } from '../build/buildValues';

/** Also the host that serves the app. */
export const linkHosts: readonly string[] = [...(buildValues.LINK_HOSTS?.split(/[\s,]+/) ?? []), location.host];
