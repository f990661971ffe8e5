import { linkHosts, originOf } from '@corvane/platform';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { getDeepLinkPathFromUri } from './getDeepLinkPathFromUri';
import { LINK_PATHS } from './linkPaths';

const hostOf = (address: string) => originOf(address).replace(/^https?:\/\/(www\.)?/, '');

/** Dishes are shared by their address on the brand's web site. */
const OWN_HOSTS = [...linkHosts.map((host) => `https://${host}`), BuildConfig.WEB_URL].map(hostOf);

/** Other brands have these pages only on their web site. */
const PLACES_OF_ZAQ = [LINK_PATHS.GiftCard, LINK_PATHS.Promos];
const PLACES = Object.values(LINK_PATHS).filter((place) => isBrandIn(BRAND_IDS.ZAQ) || !PLACES_OF_ZAQ.includes(place));

const WEB_ADDRESS = /^https?:/i;
const FILE = /\.(pdf|html?|docx?|png|jpe?g)$/i;

/** The path of an address from content that means a place in the app, as "menu/burgers". Any other page has none. */
export function getPathInApp(address: string): string | undefined {
  if (WEB_ADDRESS.test(address) && !OWN_HOSTS.includes(hostOf(address))) return undefined;

  const path = getDeepLinkPathFromUri(address);
  if (!path || FILE.test(path.replace(/[?#].*/, ''))) return undefined;
  return PLACES.some((place) => path === place || path.startsWith(`${place}/`)) ? path : undefined;
}
