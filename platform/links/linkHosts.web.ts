import { buildValues } from '../build/buildValues';

/** The hosts whose links open the app. In a browser, the app's own is one of them. */
export const linkHosts: readonly string[] = [...(buildValues.LINK_HOSTS?.split(/[\s,]+/) ?? []), location.host];
