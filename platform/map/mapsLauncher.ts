import { isBrowser, os } from '../device/os';
import { links } from '../links/links';
import type { Coordinates } from '../position/position';

export type MapsApp = { id: string; name: string; openDirections(to: Coordinates): Promise<void> };

const APPS = [
  { id: 'apple-maps', name: 'Apple Maps', scheme: 'maps://', route: 'https://maps.apple.com/?dirflg=d&daddr=' },
  {
    id: 'google-maps',
    name: 'Google Maps',
    route: 'https://www.google.com/maps/dir/?api=1&travelmode=driving&destination=',
  },
  { id: 'waze', name: 'Waze', scheme: 'waze://', route: 'https://waze.com/ul?navigate=yes&ll=' },
];

async function isInstalled({ id, scheme }: (typeof APPS)[number]): Promise<boolean> {
  if (id === 'apple-maps') return os === 'ios';
  return !scheme || isBrowser || links.canOpen(scheme).catch(() => false);
}

export const mapsLauncher = {
  /** The apps on this phone that give driving directions. */
  async list(): Promise<MapsApp[]> {
    const installed = await Promise.all(APPS.map(isInstalled));
    return APPS.filter((_, index) => installed[index]).map(({ id, name, route }) => ({
      id,
      name,
      openDirections: ({ latitude, longitude }) => links.open(`${route}${latitude},${longitude}`),
    }));
  },
};
