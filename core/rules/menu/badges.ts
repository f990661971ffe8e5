import type { MenuBadge } from '../../domain/records/menu';
import { inZone } from '../time/inZone';

const withHash = (colour?: string) => colour && `#${colour}`;

/** The badges in force today, by the device's calendar. `itemType` is "CATEGORIES" or "PRODUCTS". */
export function getValidBadges(badges: readonly MenuBadge[] | undefined, itemType: string): MenuBadge[] {
  const today = inZone(Date.now()).startOf('day');
  return (badges ?? [])
    .filter((badge) => badge.itemIds?.length > 0 && badge.itemType?.toUpperCase() === itemType)
    .filter(({ startDate = '', endDate = '' }) => inZone(startDate) <= today && today <= inZone(endDate))
    .map((badge) => ({
      ...badge,
      textColor: withHash(badge.textColor),
      backgroundColor: withHash(badge.backgroundColor),
    }));
}
