import { isBrowser, links } from '@corvane/platform';
import { isAndroid } from '../device';

const MAPS_PAGE = 'https://www.google.com/maps/place';

/** Shows the place in the phone's maps app, or on a web page with a map. Never rejects. */
export async function openMapForDirections(latitude = 0, longitude = 0, label = ''): Promise<void> {
  const point = `${latitude},${longitude}`;
  const place = encodeURIComponent(label).replaceAll('%2C', ',');
  const openPage = () => links.open(`${MAPS_PAGE}/${place}/@${point}`).catch(() => undefined);
  // Browsers get the web page. For an app link, they would open an empty tab, and not report that no app can open it.
  if (isBrowser) return openPage();

  const link = isAndroid ? `geo:${point}?q=${place}` : `maps:0,0?q=${place}@${point}`;
  try {
    // Ignore what `canOpen` returns: it is false for apps that the manifest doesn't list.
    await links.canOpen(link);
    await links.open(link);
  } catch {
    if (isAndroid) await openPage();
  }
}
