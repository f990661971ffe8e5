import { isBrowser, links } from '@corvane/platform';
import { isAndroid } from '../device';

const MAPS_PAGE = 'https://www.google.com/maps/place';

/** Despite the name, shows the place without directions. Resolves even if no map can be opened. */
export async function openMapForDirections(latitude = 0, longitude = 0, label = ''): Promise<void> {
  const point = `${latitude},${longitude}`;
  const place = encodeURIComponent(label).replaceAll('%2C', ',');
  const openPage = () => links.open(`${MAPS_PAGE}/${place}/@${point}`).catch(() => undefined);
  // In a browser, a link to a maps app could open an empty tab, without any error.
  if (isBrowser) return openPage();

  const link = isAndroid ? `geo:${point}?q=${place}` : `maps:0,0?q=${place}@${point}`;
  try {
    // Don't check `canOpen` before, because it returns `false` for installed apps that the manifest doesn't list.
    await links.open(link);
  } catch {
    if (isAndroid) await openPage();
  }
}
