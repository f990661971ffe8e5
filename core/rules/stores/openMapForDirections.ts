import { isBrowser, links } from '@corvane/platform';
import { isAndroid } from '../device';

const MAPS_PAGE = 'https://www.google.com/maps/place';

/** Opens the phone's maps app at the place, or a page with a map. Never fails. */
export async function openMapForDirections(latitude = 0, longitude = 0, label = ''): Promise<void> {
  const point = `${latitude},${longitude}`;
  const place = encodeURIComponent(label).replaceAll('%2C', ',');
  const openPage = () => links.open(`${MAPS_PAGE}/${place}/@${point}`).catch(() => undefined);
  // For an app's link, a browser opens an empty tab and never says that no app took it.
  if (isBrowser) return openPage();

  const link = isAndroid ? `geo:${point}?q=${place}` : `maps:0,0?q=${place}@${point}`;
  try {
    // The answer is not trusted: the system denies knowing apps that the manifest does not list.
    await links.canOpen(link);
    await links.open(link);
  } catch {
    if (isAndroid) await openPage();
  }
}
