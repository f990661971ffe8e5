import { isBrowser, os } from '../device/os';
import { links } from '../links/links';
import type { Coordinates } from '../position/position';

/** Without `from`, the maps app chooses the start. */
export type Trip = { to: Coordinates; title: string; from?: Coordinates };

export type MapsApp = { id: string; name: string; openDirections(trip: Trip): Promise<void> };

const point = ({ latitude, longitude }: Coordinates) => `${latitude},${longitude}`;

const APPS = [
  {
    id: 'apple-maps',
    name: 'Apple Maps',
    scheme: 'maps://',
    route: ({ to, title, from }: Trip) =>
      `https://maps.apple.com/?dirflg=d&daddr=${point(to)}&q=${encodeURIComponent(title)}${from ? `&saddr=${point(from)}` : ''}`,
  },
  {
    id: 'google-maps',
    name: 'Google Maps',
    route: ({ to, from }: Trip) =>
      `https://www.google.com/maps/dir/?api=1&travelmode=driving&destination=${point(to)}${from ? `&origin=${point(from)}` : ''}`,
  },
  {
    id: 'waze',
    name: 'Waze',
    scheme: 'waze://',
    // Waze chooses the start itself.
    route: ({ to }: Trip) => `https://waze.com/ul?navigate=yes&ll=${point(to)}`,
  },
];

async function isInstalled({ id, scheme }: (typeof APPS)[number]): Promise<boolean> {
  if (id === 'apple-maps') return os === 'ios';
  return !scheme || isBrowser || links.canOpen(scheme).catch(() => false);
}

export const mapsLauncher = {
  /** Google Maps is always included, because its links also open as web pages. */
  async list(): Promise<MapsApp[]> {
    const installed = await Promise.all(APPS.map(isInstalled));
    return APPS.filter((_, index) => installed[index]).map(({ id, name, route }) => ({
      id,
      name,
      openDirections: (trip) => links.open(route(trip)),
    }));
  },
};
