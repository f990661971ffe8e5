/*
 * Picks the badges of one item type that are valid today and passes their colors through
 * `toColor`.
 */
import { toColor } from '@corvane/platform';
import type { MenuBadge } from '../../domain/records/menu';
import { inZone } from '../time/inZone';

/** Returns today's badges, by the device's calendar. `itemType` is "CATEGORIES" or "PRODUCTS". */
export function getValidBadges(badges: readonly MenuBadge[] | undefined, itemType: string): MenuBadge[] {
  // Compared from midnight, a badge whose `endDate` is today stays valid all day; compared with
  // the current time, it would already be gone.
  const today = inZone(Date.now()).startOf('day');
  return (badges ?? [])
    .filter((badge) => badge.itemIds?.length > 0 && badge.itemType?.toUpperCase() === itemType)
    .filter(({ startDate }) => !startDate || inZone(startDate) <= today)
    .filter(({ endDate }) => !endDate || today <= inZone(endDate))
    .map((badge) => ({
      ...badge,
      textColor: badge.textColor && toColor(badge.textColor),
      backgroundColor: badge.backgroundColor && toColor(badge.backgroundColor),
    }));
}
