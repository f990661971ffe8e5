import { buildValues } from '../build/buildValues';

/** The hosts whose links can open the app, such as "order.zaq.example". */
export const linkHosts: readonly string[] = buildValues.LINK_HOSTS?.split(/[\s,]+/) ?? [];
