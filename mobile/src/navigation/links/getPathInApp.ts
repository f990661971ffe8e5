import { linkHosts, originOf } from '@corvane/platform';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { getDeepLinkPathFromUri } from './getDeepLinkPathFromUri';
import { LINK_PATHS } from './linkPaths';

const getHost = (address: string) => originOf(address).replace(/^https?:\/\/(www\.)?/, '');

/** Includes the web site, because shared links to dishes lead there. */
const OWN_HOSTS = [...linkHosts.map((host) => `https://${host}`), BuildConfig.WEB_URL].map(getHost);

/** Other brands open these paths in the browser. */
const ZAQ_PATHS = [LINK_PATHS.GiftCard, LINK_PATHS.Promos];
const BRAND_PATHS = Object.values(LINK_PATHS).filter((place) => isBrandIn(BRAND_IDS.ZAQ) || !ZAQ_PATHS.includes(place));

const HTTP_URL = /^https?:/i;
const FILE_EXTENSION = /\.(pdf|html?|docx?|png|jpe?g)$/i;

/** Returns a path such as "menu/burgers", or `undefined` if the app can't open the URL itself. */
export function getPathInApp(url: string): string | undefined {
  if (HTTP_URL.test(url) && !OWN_HOSTS.includes(getHost(url))) return undefined;

  const path = getDeepLinkPathFromUri(url);
  if (!path || FILE_EXTENSION.test(path.replace(/[?#].*/, ''))) return undefined;
  return BRAND_PATHS.some((place) => path === place || path.startsWith(`${place}/`)) ? path : undefined;
}
