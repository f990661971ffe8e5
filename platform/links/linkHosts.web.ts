import { buildValues } from '../build/buildValues';

/** The hosts whose links can open the app. In a browser, these include the host that serves the app. */
export const linkHosts: readonly string[] = [...(buildValues.LINK_HOSTS?.split(/[\s,]+/) ?? []), location.host];
